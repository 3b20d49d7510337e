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

    /// <summary>Where its mouth would leave somebody alone. On hard other things are there already.</summary>
    static readonly (float Beat, bool IsUpright, float Place)[] TEETH =
    [
        (131, true, 550), (138, false, 310), (144, true, 1110), (150, true, 150), (156, false, 550), (162, false, 550), (167, true, 310), (172, false, 550),
        (178, true, 30), (183, true, 550), (188, false, 310), (207, true, 150), (212, true, 1110), (217, true, 70), (226, false, 570), (232, true, 30),
        (239, true, 1110), (245, false, 570), (252, false, 570),
    ], HARD_TEETH =
    [
        (78, true, 30), (170, false, 550), (181, false, 550), (217, true, 30), (225, true, 150), (255, true, 1070), (349, true, 570), (362, true, 550),
        (373, true, 1110), (391, true, 550), (399, true, 550), (408, true, 570), (421, true, 550), (432, true, 70), (443, true, 550),
    ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(new LevelSheet(score), isHard) { Lives = Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE };
        // each of them begins with another form
        foreach (var name in new[] { "verse 2", "break 1", "drop 5" }) script.Level.Checkpoint(script.Level.Start(script.Level[name]));
        script.Level.Checkpoint(score.Bars * score.BeatsPerBar);
        weep(script);
        swell(script);
        bite(script);
        embrace(script);
        rage(script);
        swallow(script);
        string[] crossed = isHard
            ? ["drop 1", "drop 2", "verse 1", "verse 2", "drop 4", "drop 5", "drop 6", "drop 7"]
            : ["drop 2", "build 1", "drop 4", "drop 7"];
        foreach (var name in crossed) script.On(script.Level[name], Role.Bass, script.Pick(5, 3), lance);
        script.Level.Slabs(220, isHard ? HARD_TEETH : TEETH);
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
            script.On(level[name], Role.Lead, script.Pick(6, 3), match);
            level.Act(level[name], PRESS, "1 pulse, 1 attackWeaponSpread", fromBar: name == "drop 1" ? 2 : 0);
            hatch(level, level.Start(level[name]) + 6, 6, name == "drop 1" ? ["upMc0", "downMc5", "upMc4"] : ["downMc1", "upMc5", "downMc3", "upMc1"]);
        }
        stretch(level, level.Start(level["drop 2"]) + 14, level.End(level["drop 2"]) - 2);
        script.On(level["intro 1"], Role.Lead, script.Pick(12, 8), match, fromBar: 4);
    }

    /// <summary>It runs away and comes back, and with each blow there is more of it.</summary>
    static void swell(Script script)
    {
        var level = script.Level;
        dropIn(level, level.Start(level["verse 1"]) + 0.5f, hasTeeth: false);
        script.On(level["verse 1"], Role.Lead, script.Pick(6, 3), match);
        script.On(level["verse 2"], Role.Bass, script.Pick(5, 2.5f), column);
        // and again
        dropIn(level, level.Start(level["verse 2"]) + 0.5f, hasTeeth: false);
        level.Tell(level.Start(level["verse 2"]) + 12, PRESS, "stopCrying");
        stretch(level, level.Start(level["verse 2"]) + 6, level.End(level["verse 2"]) - 2);
        var build = level["build 1"];
        markTeeth(level, level.Start(build) + 5);
        level.Tell(level.Start(build) + 1, PRESS, "showBackgroundIntro");
        level.Tell(level.Start(build) + 2, PRESS, "setBackgroundSpeed_2");
        level.Tell(level.Start(build) + 8, PRESS, "animTransform");
        script.On(build, Role.Snare, script.Pick(5, 2.5f), column);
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
        script.On(level["drop 3"], Role.Snare, script.Pick(5, 2.5f), column, fromBar: script.Pick(6, 2));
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
        if (!script.IsHard) return;
        stretch(level, light + 16, dark - 2);
        script.On(level["drop 5"], Role.Lead, 4, column, fromBar: 3);
        script.On(level["drop 7"], Role.Snare, 3, column, fromBar: 3);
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
}
