using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// A friend that was turned into a bag of tools. It follows people about and weeps, draws a crane, saws and gears out of itself, each once before any comes
/// again, and then hugs with everything it has. In the end it is worn out and small, and a thousand elbows reach for it: only close to it one is safe.
/// </summary>
static class CloseToMeLevel
{
    const string BAG = "bag", ORBS = "1 shootOrb, 2 shootOrb, 3 shootOrb, 4 shootOrb";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    /// <summary>So long after a message the bag's art lands on its beat.</summary>
    const float CRANE_INTRO = 14.16f, SLAM = 3.11f, HUG = 18.24f;

    static readonly SongBody ARM = Bodies.Elbow;

    /// <summary>Arms find whoever stands where nothing else comes.</summary>
    static readonly (float Beat, float Place)[]
        LYING =
        [
            (104, 540), (120, 620), (140, 700), (146, 670), (180, 200), (184, 200), (188, 200), (192, 660), (196, 700), (200, 140), (204, 700),
            (208, 200), (212, 140), (216, 700), (220, 200), (228, 520), (234, 140), (242, 60), (250, 680), (258, 700), (266, 700), (274, 60),
            (331, 40), (331, 415), (334, 670),
        ],
        UPRIGHT =
        [
            (104, 980), (120, 980), (140, 720), (184, 100), (188, 940), (192, 300), (196, 140), (200, 300), (204, 140), (212, 300), (216, 140),
            (234, 300), (242, 940), (250, 140), (258, 100), (266, 100), (274, 920), (327, 250), (327, 328), (327, 690), (331, 40),
        ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        sob(level, isHard);
        reach(level, isHard);
        draw(level, isHard);
        weep(level, isHard);
        rest(level, isHard);
        hug(level, isHard);
        close(level, isHard);
        foreach (var (beat, y) in LYING) across(level, isHard ? beat : alone(beat), y);
        foreach (var (beat, x) in UPRIGHT) upright(level, isHard ? beat : alone(beat), x);
        // where good players would rest; all are gone before the next checkpoint
        if (isHard) foreach (var beat in new[] { 34, 66, 98, 128, 144, 160, 208 }) search(level, beat);
        foreach (var beat in isHard ? new[] { 172, 284, 322 } : [284]) across(level, beat, 70);
        if (!isHard)
        {
            // the last ones wave it goodbye
            foreach (var beat in new[] { 326, 331 })
            {
                across(level, beat, -10);
                upright(level, beat, beat == 326 ? 960 : 985);
            }
            foreach (var beat in new[] { 280, 326 }) across(level, beat, 580);
        }
        // the map plays from here on, very slowly, and listens
        for (var beat = 142f; beat < 180; beat++) level.Pulse(beat, 3);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Newcomers have enough to do where the bag itself strikes: the arms wait until it rests.</summary>
    static float alone(float beat) => beat switch { 120 => 130, 228 => 220, 234 => 254, 242 => 222, _ => beat };

    static void enter(LevelSheet level, float beat) => level.Boss(beat, Spawn.BOSS_CLOSE_TO_ME, BAG);

    /// <summary>The bag fades at a checkpoint, and comes again right after it.</summary>
    static void checkpoint(LevelSheet level, float beat, float away = 2.5f)
    {
        level.Checkpoint(beat);
        enter(level, beat + away);
    }

    /// <summary>It follows, slowly enough to walk away from.</summary>
    static void go(LevelSheet level, float beat, float x, float y, float hold = 6) => level.Slide(beat, BAG, x, y, hold, ModelEaseEnum.EASE_IN_OUT_SINE);

    /// <summary>Arms from the left and the right come together at this height, or as near as they are let, and may press closer.</summary>
    static void across(LevelSheet level, float beat, float y, float from = MID_X, float to = MID_X, float size = 1, float warn = 4, float press = 0)
    {
        var length = ARM.Width * size;
        level.Body(beat, ARM, from - length / 2, y, length, 0, press, warn, 0.75f, isMarked: false);
        // who moves looks where it goes by itself
        level.Body(beat, ARM, to + length / 2, y, length, 180, press, warn, 0.75f, press > 0 ? 0 : 180, isMarked: false);
    }

    /// <summary>The same from above and below.</summary>
    static void upright(LevelSheet level, float beat, float x, float from = MID_Y, float to = MID_Y, float size = 0.6f, float warn = 4)
    {
        var length = ARM.Width * size;
        level.Body(beat, ARM, x, from - length / 2, length, warn: warn, turn: 90);
        level.Body(beat, ARM, x, to + length / 2, length, warn: warn, turn: 270);
    }

    /// <summary>A long arm from above feels its way through the room, and then one from below comes back. Neither reaches all the way.</summary>
    static void search(LevelSheet level, float beat)
    {
        // the sleeve ends outside, also when the view shakes
        const float length = 500, inside = length / 2 - 30, aside = 90, speed = 170;
        level.Body(beat, ARM, aside, inside, length, speed: speed, warn: 2, turn: 90, isMarked: false);
        level.Body(beat + 4, ARM, LevelSheet.WIDTH - aside, LevelSheet.HEIGHT - inside, length, 180, speed, 2, turn: 270, isMarked: false);
    }

    /// <summary>Something weeps in the dark.</summary>
    static void sob(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["intro 1"]);
        across(level, start + 8, 130);
        upright(level, start + 12, 250);
        across(level, start + 16, 590);
        enter(level, start + 20);
        level.Act(level["intro 1"], BAG, "1 shootTears, 3 shootTears", fromBar: 6);
        var verse = level["verse 1"];
        level.Act(verse, BAG, isHard ? "1 shootTears, 2 shootTears, 3 shootTears, 4 shootTears" : "1 shootTears, 3 shootTears", bars: isHard ? 1 : 5);
        start = level.Start(verse);
        go(level, start + 1, 330, 300);
        go(level, start + 9, 640, 480);
        go(level, start + 17, MID_X, MID_Y, 4);
        level.Tell(start + 24 - SLAM, BAG, "animSaw");
        for (var i = 0; i < 3; i++) across(level, start + 6 + i * 8, i % 2 == 0 ? 620 : 100);
    }

    /// <summary>It finds out how far its arms go.</summary>
    static void reach(LevelSheet level, bool isHard)
    {
        var build = level["build 1"];
        level.Tell(level.End(build) - CRANE_INTRO, BAG, "animCraneIntro");
        if (isHard) level.Act(build, BAG, "1 orbShoot", fromBar: 2);
    }

    /// <summary>It rummages, shows what it has found, and strikes with it.</summary>
    static void pick(LevelSheet level, float beat)
    {
        level.Tell(beat, BAG, "animSelect");
        level.Tell(beat + 2, BAG, "animHasSelected");
        level.Tell(beat + 7 - SLAM, BAG, "animPlaySelected");
    }

    static void draw(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        var start = level.Start(drop);
        checkpoint(level, start);
        level.Tell(start + 3, BAG, "animPhase_2");
        level.Act(drop, BAG, "1 shootTears, 2 shootTears, 3 shootTears", fromBar: 1, bars: 1);
        // it is ashamed of what it has in it, and saws
        level.Tell(start + 11 - SLAM, BAG, "animSaw");
        // newcomers see the end of the first before it rummages again
        int[] picks = isHard ? [17, 33, 48] : [17, 36, 49];
        foreach (var at in picks) pick(level, start + at);
        for (var i = 0; i < 7; i++) edge(level, start + 8 + i * 8, i);
    }

    /// <summary>Nobody hides from it in a corner.</summary>
    static void edge(LevelSheet level, float beat, int turn) =>
        upright(level, beat, turn % 2 == 0 ? 40 + turn % 4 * 35 : LevelSheet.WIDTH - 5 - turn % 4 * 35, MID_Y + 40, MID_Y - 40, 0.9f);

    /// <summary>It is sorry, and weeps harder and harder.</summary>
    static void weep(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        var start = level.Start(verse);
        level.Tell(start, BAG, "animPhase_3");
        level.Tell(start + 15, BAG, "animPhase_4");
        level.Act(verse, BAG, isHard ? "1 shootTears, 2 shootTears, 3 shootTears, 4 shootOrb" : "1 shootTears, 3 shootTears, 4 shootOrb", bars: isHard ? 1 : 5);
        go(level, start + 1, 950, 420);
        go(level, start + 9, 330, 420);
        go(level, start + 17, MID_X, 310);
        for (var i = 0; i < 3; i++) across(level, start + 6 + i * 8, i % 2 == 0 ? 100 : 620);
    }

    /// <summary>For a while it only smokes. But there are gears in it.</summary>
    static void rest(LevelSheet level, bool isHard)
    {
        var pause = level["break 1"];
        var start = level.Start(pause);
        checkpoint(level, start + 4, isHard ? 2.5f : 4);
        level.Tell(start + (isHard ? 8 : 8.25f), BAG, "animTired");
        level.Act(pause, BAG, isHard ? "1 orbShoot, 3 orbShoot" : "1 orbShoot", fromBar: 2, bars: 2);
        go(level, start + 9, MID_X, 290);
        level.Tell(start + 20 - SLAM, BAG, "animSaw");
        go(level, start + 30, MID_X, MID_Y);
        for (var i = 0; i < 13; i++) edge(level, start + 10 + i * 8, i);
    }

    /// <summary>A thousand elbows: it turns one way for a drop, and the other way for the next.</summary>
    static void hug(LevelSheet level, bool isHard)
    {
        var turns = level.Start(level["drop 3"]);
        level.Tell(turns - HUG, BAG, "animAtkRound");
        // it means well, but there are saws in it
        level.Tell(level.Start(level["drop 4"]) + 20 - SLAM, BAG, "animSaw");
        // good players have less room to go round with it, until its last saw needs that room
        if (isHard) for (var i = 0; i < 5; i++) across(level, turns + 10 + i * 8, i % 2 == 0 ? 90 : 630);
        // while it takes a breath, others try first
        float[] rows = [60, 500, 190, 660];
        for (var i = 0; i < rows.Length; i++) across(level, turns - 20 + i * 5, rows[i]);
        foreach (var name in new[] { "drop 3", "drop 4" })
        {
            // newcomers first see how it turns
            var from = isHard ? 1 : name == "drop 4" ? 2 : 3;
            level.Act(level[name], BAG, isHard ? ORBS + ", 1.5 shootOrb, 3.5 shootOrb" : ORBS, fromBar: from, bars: (name == "drop 3" ? 7 : 3) - from);
        }
    }

    /// <summary>It is small and wanders about, and arms reach for it from everywhere, again and again. They never touch it.</summary>
    static void close(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 5"]);
        var end = level.Start(level["outro 1"]);
        checkpoint(level, start);
        level.Boss(start + 4, Spawn.BOSS_CLOSE_TO_ME_END, "ending");
        level.Tell(start + 5, BAG, "animTired");
        (float X, float Y)[] places = [(MID_X, MID_Y), (565, 300), (700, 420), (715, 300), (580, 400), (MID_X, MID_Y)];
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y) = places[i];
            // good players have farther to go with it
            if (isHard) x += x - MID_X;
            var beat = start + 8 + i * 5;
            if (i > 0) go(level, beat - 5, x, y, 3);
            embrace(level, beat, x, isHard ? 155 : 178);
        }
    }

    /// <summary>All that there are, from both sides.</summary>
    static void embrace(LevelSheet level, float beat, float x, float room)
    {
        // closer together in the middle: as even as a fence, so many stripes hurt the eyes
        float[] rows = [12, 114, 216, 318, 392, 494, 596, 698];
        foreach (var row in rows) across(level, beat, row, x - room, x + room, size: 1.5f, warn: 5, press: 12);
    }
}
