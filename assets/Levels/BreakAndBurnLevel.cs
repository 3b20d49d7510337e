using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second fight against the press. It weeps, and cards fall about it; it swells and turns into a blade, and then into the whole press, in the middle of
/// a mouth whose teeth are the edges of the view. It breathes: in the light there are teeth at the edges, in the dark blades in the middle, and everybody
/// runs in and out. In the end it eats them.
/// </summary>
static class BreakAndBurnLevel
{
    const string PRESS = "press";
    const float MID_X = LevelSheet.WIDTH / 2;

    /// <summary>Where its mouth would leave somebody alone.</summary>
    static readonly (float Beat, bool IsUpright, float Place)[] TEETH =
    [
        (113, true, 100), (341, false, 610),
        (17, false, 570), (101, true, 120), (104, false, 570), (107, true, 90), (110, false, 570), (115, false, 540), (119, false, 300),
        (124, false, 180), (131, false, 540), (134, true, 1110), (143, false, 540), (293, false, 570), (299, false, 600), (361, false, 570),
    ], MORE_TEETH =
    [
        (113, false, 250), (316, false, 580),
        (101, false, 570), (104, false, 210), (109, true, 90), (293, false, 570), (299, false, 600), (305, false, 570), (378, true, 630),
    ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(new LevelSheet(score), isHard) { Lives = Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE };
        // each of them begins with another form
        foreach (var name in new[] { "verse 1", "verse 3" }) script.Level.Checkpoint(script.Level.Start(script.Level[name]));
        script.Level.Checkpoint(score.Bars * score.BeatsPerBar);
        weep(script);
        swell(script);
        bite(script);
        embrace(script);
        rage(script);
        swallow(script);
        if (isHard)
            foreach (var name in new[] { "drop 1", "drop 2", "verse 1", "verse 2", "drop 4", "drop 5", "drop 6", "drop 7" })
                script.On(script.Level[name], Role.Bass, 3, lance);
        script.Level.Slabs(220, isHard ? MORE_TEETH : TEETH);
        return script.Level;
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
        enter(level, beat + 4, "showBackgroundIntro", "animMouthAtkFirst");
    }

    /// <summary>The light goes, and two beats later there are blades in the middle.</summary>
    static void breatheOut(LevelSheet level, float from, float until)
    {
        level.Tell(from, PRESS, "setAllBlack");
        level.Mark(from + 2, Side.UP, MID_X, 260, 4);
        level.Tell(from + 2, PRESS, "spinWiggle");
        for (var beat = from + 4; beat < until; beat += 2) level.Tell(beat, PRESS, "pulse");
        level.Tell(until, PRESS, "stopWiggle");
    }

    /// <summary>It leaps up, sings, and its teeth are back.</summary>
    static void breatheIn(LevelSheet level, float beat)
    {
        level.Tell(beat, PRESS, "showBackgroundIntro");
        level.Tell(beat + 0.5f, PRESS, "animKarvoskToOrganic");
    }

    /// <summary>It falls out of the dark, and weeps. What it strikes with is its grief: matches that burn down.</summary>
    static void weep(Script script)
    {
        var level = script.Level;
        enter(level, 1);
        foreach (var name in new[] { "drop 1", "drop 2" })
        {
            script.On(level[name], Role.Lead, script.Pick(6, 3), match);
            level.Act(level[name], PRESS, "1 pulse");
        }
        script.On(level["intro 1"], Role.Lead, script.Pick(12, 8), match, fromBar: 4);
    }

    /// <summary>It runs away and comes back, and with each blow there is more of it.</summary>
    static void swell(Script script)
    {
        var level = script.Level;
        enter(level, level.Start(level["verse 1"]) + 0.5f);
        script.On(level["verse 1"], Role.Lead, script.Pick(6, 3), match);
        script.On(level["verse 2"], Role.Bass, script.Pick(5, 2.5f), column);
        level.Tell(level.Start(level["verse 2"]), PRESS, "stopCrying");
        var build = level["build 1"];
        level.Tell(level.Start(build), PRESS, "setBackgroundSpeed_2");
        level.Tell(level.Start(build) + 8, PRESS, "animTransform");
        script.On(build, Role.Snare, script.Pick(5, 2.5f), column);
    }

    /// <summary>First the blade, and with its third blow it stands in the middle and is whole.</summary>
    static void bite(Script script)
    {
        var level = script.Level;
        float start = level.Start(level["drop 3"]);
        level.Mark(start + 4, Side.UP, MID_X, 190, 4);
        enter(level, start + 3, "showBackgroundIntro", "animTransformKarvosk");
        level.Tell(start + 12, PRESS, "animMouthAtkFirst");
        // its way down, and the place where it will stand
        level.Mark(start + 18, Side.UP, MID_X, 190, 8);
        level.Act(level["drop 4"], PRESS, script.IsHard ? "4 animMunchNoMove, 2 animMunchNoMove" : "4 animMunchNoMove");
        script.On(level["drop 3"], Role.Snare, script.Pick(5, 2.5f), column);
        script.On(level["drop 4"], Role.Lead, script.Pick(4, 2), slab);
        level.Act(level["drop 4"], PRESS, "1 attackWeaponSpread");
    }

    /// <summary>A breath of its own, then the blade, the dark, and the light.</summary>
    static void embrace(Script script)
    {
        var level = script.Level;
        // a breath: it is the small box again, and weeps in the dark
        var pause = level["break 1"];
        level.Tell(level.Start(pause), PRESS, "setAllBlack");
        enter(level, level.Start(pause) + 2, "setAllBlack");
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
        breatheIn(level, light);
        level.Act(level["drop 5"], PRESS, "1 attackWeaponSpread", fromBar: 2);
        string[] eggs = ["upMc4", "downMc1", "upMc1", "downMc4"];
        for (var i = 0; i < eggs.Length; i++) level.Tell(light + 6 + i * 6, PRESS, "popEgg_" + eggs[i]);
        breatheOut(level, dark, dark + 20);
        for (var beat = dark + 6; beat < dark + 20; beat += 4) level.Tell(beat, PRESS, "attackWeaponSpreadCenter");
        breatheIn(level, dark + 22);
        fallIn(level, last);
        breatheOut(level, last + 14, last + 22);
        breatheIn(level, last + 23);
        if (!script.IsHard) return;
        script.On(level["drop 5"], Role.Lead, 4, column, fromBar: 2);
        script.On(level["drop 7"], Role.Snare, 4, column, fromBar: 3);
        level.Tell(dark + 24, PRESS, "attackAllSide");
        level.Tell(dark + 30, PRESS, "attackAllSideStop");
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

    static void match(LevelSheet level, Stroke s) => Motifs.Match(level, s);

    /// <summary>Two columns, one on each side of whoever stands in the middle.</summary>
    static void column(LevelSheet level, Stroke s)
    {
        var way = s.Elsewhere * 420;
        level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.UP, 130 + way, s.Size(560), s.Warn);
        level.Beam(s.Beat, s.IsEven ? Side.UP : Side.DOWN, LevelSheet.WIDTH - 130 - (way + 210) % 420, s.Size(560), s.Warn);
    }

    /// <summary>One more, and it crosses the others.</summary>
    static void lance(LevelSheet level, Stroke s) => level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, 140 + s.Elsewhere * 440, 300, s.Warn);

    static void slab(LevelSheet level, Stroke s) =>
        level.Flood(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, 130 + s.Elsewhere * 460, s.Size(150), s.Warn + 1, 1);
}
