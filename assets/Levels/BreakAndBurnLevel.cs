using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second fight against the press. It weeps, and cards fall about it; it swells and turns into a blade, and then into the whole press, in the middle of
/// a mouth whose teeth are the edges of the view. It breathes: in the light there are teeth at the edges, in the dark blades in the middle, and everybody
/// runs in and out. Its matches sing to that, on a stage. In the end it eats them.
/// </summary>
static class BreakAndBurnLevel
{
    const string PRESS = "press";
    const float MID_X = LevelSheet.WIDTH / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(new LevelSheet(score), isHard) { Lives = Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE };
        // each of them begins with another form
        foreach (var name in new[] { "verse 1", "break 1", "drop 5" }) script.Level.Checkpoint(script.Level.Start(script.Level[name]));
        script.Level.Checkpoint(score.Bars * score.BeatsPerBar);
        weep(script);
        swell(script);
        bite(script);
        embrace(script);
        rage(script);
        swallow(script);
        perform(script);
        return script.Level;
    }

    /// <summary>A frame where its teeth will be.</summary>
    static void markTeeth(LevelSheet level, float beat)
    {
        const float reach = 96, warn = 5;
        foreach (var (side, place) in new[] { (Side.RIGHT, 0f), (Side.RIGHT, LevelSheet.HEIGHT), (Side.DOWN, 0), (Side.DOWN, LevelSheet.WIDTH) })
            level.Mark(beat, side, place, reach, warn);
    }

    /// <summary>Small again, it drops in from above, and its teeth come after it.</summary>
    static void dropIn(LevelSheet level, float beat, bool hasTeeth = true)
    {
        level.Mark(beat + 3, Side.UP, MID_X, 170, 3);
        if (hasTeeth) markTeeth(level, beat + 13);
        if (hasTeeth) enter(level, beat);
        else enter(level, beat, "setAllBlack");
    }

    /// <summary>Made anew, it takes the place of the one before; a moment later it strikes its pose.</summary>
    static void enter(LevelSheet level, float beat, params ReadOnlySpan<string> words)
    {
        level.Boss(beat, Spawn.BOSS_FINAL_BOSS_2, PRESS);
        for (var i = 0; i < words.Length; i++) level.Tell(beat + 0.2f + i * 0.1f, PRESS, words[i]);
    }

    /// <summary>Three blows on its way down to the middle.</summary>
    static void fallIn(LevelSheet level, float beat)
    {
        level.Mark(beat + 10, Side.UP, MID_X, 190, 9);
        markTeeth(level, beat + 8);
        enter(level, beat + 4, "showBackgroundIntro", "animMouthAtkFirst");
    }

    /// <summary>The light goes, and two beats later there are blades in the middle.</summary>
    static void breatheOut(LevelSheet level, float from, float until)
    {
        level.Tell(from, PRESS, "setAllBlack");
        level.Mark(from + 2, Side.UP, MID_X, 260, 4);
        stretch(level, from + 2, until);
    }

    /// <summary>Arms of blades turn around it, and beat with the bar.</summary>
    static void stretch(LevelSheet level, float from, float until)
    {
        level.Tell(from, PRESS, "spinWiggle");
        for (var beat = from + 2; beat < until; beat += 2) level.Tell(beat, PRESS, "pulse");
        level.Tell(until, PRESS, "stopWiggle");
    }

    /// <summary>What comes out of a tooth crawls straight on.</summary>
    static void hatch(LevelSheet level, float beat, float every, params ReadOnlySpan<string> teeth)
    {
        for (var i = 0; i < teeth.Length; i++) level.Tell(beat + i * every, PRESS, "popEgg_" + teeth[i]);
    }

    /// <summary>It leaps up, sings, and its teeth are back.</summary>
    static void breatheIn(LevelSheet level, float beat)
    {
        markTeeth(level, beat + 9);
        level.Tell(beat, PRESS, "showBackgroundIntro");
        level.Tell(beat + 0.5f, PRESS, "animKarvoskToOrganic");
    }

    /// <summary>It falls out of the dark, and weeps. What it strikes with is its grief: matches that burn down.</summary>
    static void weep(Script script)
    {
        var level = script.Level;
        dropIn(level, 1);
        foreach (var name in new[] { "drop 1", "drop 2" })
        {
            level.Act(level[name], PRESS, "1 pulse, 1 attackWeaponSpread", fromBar: name == "drop 1" ? 2 : 0);
            hatch(level, level.Start(level[name]) + 6, 6, name == "drop 1" ? ["upMc0", "downMc5", "upMc4"] : ["downMc1", "upMc5", "downMc3", "upMc1"]);
        }
        stretch(level, level.Start(level["drop 2"]) + 14, level.End(level["drop 2"]) - 2);
        if (!script.IsHard) script.On(level["intro 1"], Role.Lead, 12, match, fromBar: 4);
    }

    /// <summary>It runs away and comes back, and with each blow there is more of it.</summary>
    static void swell(Script script)
    {
        var level = script.Level;
        dropIn(level, level.Start(level["verse 1"]) + 0.5f, hasTeeth: false);
        // and again
        dropIn(level, level.Start(level["verse 2"]) + 0.5f, hasTeeth: false);
        level.Tell(level.Start(level["verse 2"]) + 12, PRESS, "stopCrying");
        stretch(level, level.Start(level["verse 2"]) + 6, level.End(level["verse 2"]) - 2);
        var build = level["build 1"];
        markTeeth(level, level.Start(build) + 5);
        level.Tell(level.Start(build) + 1, PRESS, "showBackgroundIntro");
        level.Tell(level.Start(build) + 2, PRESS, "setBackgroundSpeed_2");
        level.Tell(level.Start(build) + 8, PRESS, "animTransform");
    }

    /// <summary>First the blade, and with its third blow it stands in the middle and is whole.</summary>
    static void bite(Script script)
    {
        var level = script.Level;
        float start = level.Start(level["drop 3"]);
        level.Mark(start + 4, Side.UP, MID_X, 190, 4);
        markTeeth(level, start + 7);
        enter(level, start + 3, "showBackgroundIntro", "animTransformKarvosk");
        level.Tell(start + 12, PRESS, "animMouthAtkFirst");
        // its way down, and the place where it will stand
        level.Mark(start + 18, Side.UP, MID_X, 190, 8);
        level.Act(level["drop 4"], PRESS, script.IsHard ? "4 animMunchNoMove, 2 animMunchNoMove" : "4 animMunchNoMove");
        if (script.IsHard) stretch(level, level.Start(level["drop 4"]) + 12, level.End(level["drop 4"]) - 4);
        hatch(level, level.Start(level["drop 4"]), 6, "upMc0", "downMc5", "upMc5", "downMc0", "upMc1");
        level.Act(level["drop 4"], PRESS, "1 attackWeaponSpread");
    }

    /// <summary>A breath of its own, then the blade, the dark, and the light.</summary>
    static void embrace(Script script)
    {
        var level = script.Level;
        // a breath: it is the small box again, and weeps in the dark
        var pause = level["break 1"];
        level.Tell(level.Start(pause), PRESS, "setAllBlack");
        dropIn(level, level.Start(pause) + 2, hasTeeth: false);
        script.On(pause, Role.Lead, script.Pick(12, 7), match);
        float start = level.Start(level["verse 3"]), build = level.Start(level["build 2"]);
        fallIn(level, start);
        breatheOut(level, start + 16, start + 27);
        breatheIn(level, start + 28);
        level.Tell(build, PRESS, "popEgg_leftMc1");
        level.Tell(build + 2, PRESS, "startSlug");
        level.Tell(build + 6, PRESS, "popEgg_rightMc1");
        breatheOut(level, build + 14, build + 26);
    }

    /// <summary>In and out, and quicker each time.</summary>
    static void rage(Script script)
    {
        var level = script.Level;
        float light = level.Start(level["drop 5"]), dark = level.Start(level["drop 6"]), last = level.Start(level["drop 7"]);
        // whoever comes back meets it here
        level.Mark(light + 5, Side.UP, MID_X, 190, 5);
        markTeeth(level, light + 13);
        enter(level, light + 4, "showBackgroundIntro", "animKarvoskToOrganic");
        level.Act(level["drop 5"], PRESS, "1 attackWeaponSpread", fromBar: 2);
        hatch(level, light + 6, 6, "upMc4", "downMc1", "upMc1", "downMc4");
        breatheOut(level, dark, dark + 20);
        for (var beat = dark + 6; beat < dark + 20; beat += 4) level.Tell(beat, PRESS, "attackWeaponSpreadCenter");
        breatheIn(level, dark + 22);
        fallIn(level, last);
        breatheOut(level, last + 14, last + 22);
        breatheIn(level, last + 23);
        if (script.IsHard) stretch(level, light + 16, dark - 2);
    }

    /// <summary>Strips pull everybody towards its mouth. In the story this is the end; elsewhere it only burps.</summary>
    static void swallow(Script script)
    {
        var level = script.Level;
        var start = level.Start(level["outro 1"]);
        level.Tell(start, PRESS, "animToOutro");
        level.Tell(start + 4, PRESS, "animMouthOutro");
        level.Vines(start + 4, 8);
        level.Tell(start + 12, PRESS, "animMouthOutroLast");
        level.Tell(start + 12.5f, PRESS, "youHaveBeen");
    }

    /// <summary>As tall as its note is high.</summary>
    static void match(LevelSheet level, Stroke s)
    {
        var tall = 430 + s.Pitch * 250;
        level.Body(s.Beat, Bodies.Match, s.AnyX, LevelSheet.HEIGHT - tall / 2 + 10, Bodies.Match.Width * tall / Bodies.Match.Height, warn: s.Warn, hold: 2);
    }

    /// <summary>The chorus: scales across the stage where the press leaves it free, and elsewhere a canon on both sides of it.</summary>
    static void perform(Script script)
    {
        var level = script.Level;
        (string, int[])[] scales = script.IsHard
            ? [("intro 1", [20]), ("drop 1", [10, 22]), ("drop 2", [4, 18]), ("verse 1", [8, 20]), ("verse 2", [6, 18]), ("drop 5", [20])]
            : [("drop 1", [19]), ("drop 2", [16]), ("drop 5", [17])];
        foreach (var (name, beats) in scales)
            foreach (var beat in beats)
                scale(level, level.Start(level[name]) + beat, beat % 4 != 0, script.Pick(4, 1.5f), script.Pick(4, 3), script.Pick(260, 340));
        // faster than anybody strolls
        (string, int, float)[] runs =
        [
            ("drop 1", 30, 3), ("verse 1", 25, 2), ("verse 2", 12, 2), ("verse 2", 25, 2), ("build 1", 26, 2), ("drop 3", 31, 3), ("verse 3", 3, 2),
            ("build 2", 5, 2), ("drop 5", 13, 2), ("drop 6", 26, 2), ("drop 7", 27, 2),
        ];
        if (script.IsHard)
            foreach (var (name, beat, warn) in runs) scale(level, level.Start(level[name]) + beat, beat % 2 != 0, 1, warn, rises: 450);
        (string, int, int, float)[] canons = [("build 1", 4, 6, 110), ("drop 4", 0, 5, 140), ("drop 7", 8, 4, 30)];
        // on normal the press lands alone
        (string, int, int, float)[] more = script.IsHard
            ? [("drop 3", 8, 5, 25), ("verse 3", 8, 4, 0), ("build 2", 8, 4, 110), ("drop 6", 4, 4, 140)]
            : [("verse 2", 8, 5, 40), ("build 2", 4, 3, 110)];
        foreach (var (name, beat, calls, shift) in canons.Concat(more)) canon(level, level.Start(level[name]) + beat, calls, script.Pick(4, 3), shift);
        tutti(level, level.Start(level["drop 4"]) + 27, true, script.Pick(610, 590), script.Pick(270, 205));
        // whoever stands still is found
        float calm = level.Start(level["verse 1"]);
        if (script.IsHard) tutti(level, calm + 17, true, 480, 385);
        else
        {
            tutti(level, level.Start(level["drop 1"]) + 12, false, 430, 190);
            tutti(level, calm + 8, false, 480, 385);
            tutti(level, level.Start(level["verse 3"]) + 13, true, 430);
            tutti(level, calm + 15, true, 480, 385);
            foreach (var beat in new[] { level.Start(level["drop 2"]) + 6, calm + 27 }) tutti(level, beat, true, 610, 270);
            foreach (var beat in new[] { level.Start(level["verse 2"]) + 4, level.Start(level["drop 3"]) + 29, level.Start(level["drop 6"]) + 25 })
                tutti(level, beat, false, 445, 200);
            sing(level, calm + 28, 150, true, 4);
            foreach (var beat in new[] { calm + 22, level.Start(level["drop 3"]) + 23, level.Start(level["drop 5"]) + 10 })
                tutti(level, beat, true, 385, 70);
        }
        // two faint, head to head
        foreach (var x in new[] { 380, LevelSheet.WIDTH - 380 })
            level.Body(calm + 31, Bodies.Match, x, 585, warn: 6, hold: 1, turn: x < MID_X ? 90 : -90);
    }

    /// <summary>Four voices, one after another: each is struck, and shoots up. Where one has been there is room.</summary>
    static void scale(LevelSheet level, float beat, bool fromLeft, float every, float warn, float wide = 340, float rises = 300)
    {
        const int voices = 4;
        for (var voice = 0; voice < voices; voice++)
            level.Body(
                beat + voice * every, Bodies.Match, ((fromLeft ? voice : voices - 1 - voice) + 0.5f) * LevelSheet.WIDTH / voices,
                LevelSheet.HEIGHT - 50, wide, 270, rises, warn);
    }

    /// <summary>
    /// Two choirs, one on each side of it: the outer voices burn, then the inner ones, and everybody steps to and fro. In a long one, small ones hang below
    /// it, and two stand in the corners. In the end all are heard once more, or two faint.
    /// </summary>
    static void canon(LevelSheet level, float beat, int calls, float every, float shift)
    {
        const float small = 170, away = 250, faints = 130, corner = 45;
        float outer = 410 + shift, inner = 232 + shift * 0.8f, hold = every * (every < 4 ? 0.85f : shift < 50 ? 0.7f : 0.5f);
        for (var call = 0; call < calls; call++)
        {
            foreach (var side in new[] { -1, 1 })
                sing(level, beat + call * every, MID_X + side * (call % 2 == 0 ? outer : inner), (call + call / 2) % 2 == 1, every < 4 ? 4 : 5, hold);
            if (calls > 4 && call % 2 == 0)
                foreach (var x in new[] { MID_X - away, MID_X, MID_X + away })
                    level.Body(beat + call * every, Bodies.Match, x, LevelSheet.HEIGHT - 195, small, warn: 4, hold: 1, turn: 180);
            if (calls > 4 && call == 1)
                foreach (var x in new[] { corner, LevelSheet.WIDTH - corner }) sing(level, beat + every, x, shift < 100, 4);
        }
        if (shift < 50) tutti(level, beat + calls * every + 1, shift == 0);
        else
            foreach (var x in new[] { faints, LevelSheet.WIDTH - faints })
                level.Body(beat + calls * every + 1, Bodies.Match, x, 370, warn: 5, hold: 1, turn: x < MID_X ? 90 : -90);
    }

    /// <summary>The last note belongs to all four.</summary>
    static void tutti(LevelSheet level, float beat, bool hangs, float outer = 470, float inner = 205)
    {
        foreach (var side in new[] { -1, 1 })
        {
            sing(level, beat, MID_X + side * outer, hangs, 6);
            sing(level, beat, MID_X + side * inner, !hangs, 6);
        }
    }

    /// <summary>From the floor to the ceiling.</summary>
    static void sing(LevelSheet level, float beat, float x, bool hangs, float warn, float hold = 1) =>
        level.Body(beat, Bodies.Match, x, warn: warn, hold: hold, turn: hangs ? 180 : 0);
}
