using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second fight against the press. It weeps, and cards fall about it; it swells and turns into a blade, and then into the whole press, in the middle of
/// a mouth whose teeth are the edges of the view. In the end it eats everybody.
/// </summary>
static class BreakAndBurnLevel
{
    const string PRESS = "press";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        // each of them begins with another form
        string[] checkpoints = ["verse 1", "drop 3", "verse 3", "drop 5", "drop 7"];
        var script = new Script(score, isHard, [.. checkpoints.Select(name => score.MsAt(score.Sections.First(section => section.Name == name).FirstBar, 0))])
        {
            Lives = Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE,
        };
        weep(script);
        swell(script);
        bite(script);
        embrace(script);
        rage(script);
        swallow(script);
        if (isHard)
            foreach (var name in new[] { "drop 1", "drop 2", "verse 1", "verse 2", "drop 4", "drop 5", "drop 6", "drop 7" })
                script.On(script.Level[name], Role.Bass, 3, lance);
        closeIn(script.Level, isHard);
        return script.End(petals, slab);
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
        enter(level, beat + 0.5f, "showBackgroundIntro", "animMouthAtkFirst");
        level.Mark(beat + 6, Side.UP, MID_X, 190, 5);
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
        enter(level, start + 0.5f, "showBackgroundIntro", "animTransformKarvosk");
        level.Tell(start + 10, PRESS, "animMouthAtkFirst");
        // its way down, and the place where it will stand
        level.Mark(start + 16, Side.UP, MID_X, 190, 6);
        level.Act(level["drop 4"], PRESS, script.IsHard ? "4 animMunchNoMove, 2 animMunchNoMove" : "4 animMunchNoMove");
        script.On(level["drop 3"], Role.Snare, script.Pick(5, 2.5f), column);
        script.On(level["drop 4"], Role.Lead, script.Pick(4, 2), slab);
        level.Act(level["drop 4"], PRESS, "1 attackWeaponSpread");
    }

    /// <summary>Eggs hatch, slime drips, and then it grows arms to hold everybody. They are blades.</summary>
    static void embrace(Script script)
    {
        var level = script.Level;
        var pause = level["break 1"];
        level.Tell(level.Start(pause) + 2, PRESS, "popEgg_leftMc1");
        level.Tell(level.Start(pause) + 14, PRESS, "popEgg_rightMc1");
        if (script.IsHard) level.Tell(level.Start(pause) + 22, PRESS, "popEgg_upMc1");
        script.On(pause, Role.Lead, script.Pick(10, 7), petals);
        float start = level.Start(level["verse 3"]), build = level.Start(level["build 2"]);
        fallIn(level, start);
        level.Tell(start + 1, PRESS, "startSlug");
        level.Tell(start + 10, PRESS, "spinWiggle");
        level.Act(level["verse 3"], PRESS, "1 pulse", fromBar: 4);
        script.On(level["verse 3"], Role.Bass, script.Pick(16, 10), petals, fromBar: 5);
        level.Act(level["build 2"], PRESS, "1 pulse, 3 pulse", bars: 6);
        level.Tell(build + 8, PRESS, "attackAllSide");
        level.Tell(build + 26, PRESS, "attackAllSideStop");
        level.Tell(build + 24, PRESS, "stopWiggle");
        script.On(level["build 2"], Role.Snare, script.Pick(20, 8), petals);
    }

    /// <summary>It bites in time, and slabs come down on both sides of it.</summary>
    static void rage(Script script)
    {
        var level = script.Level;
        foreach (var name in new[] { "drop 5", "drop 7" }) fallIn(level, level.Start(level[name]));
        level.Act(level["drop 6"], PRESS, "1 animMouthAtk", bars: 1);
        level.Act(level["drop 7"], PRESS, "2 animMunch, 4 animMunch", fromBar: 2);
        foreach (var name in new[] { "drop 5", "drop 6", "drop 7" }) level.Act(level[name], PRESS, "1 pulse, 3 attackWeaponSpread", fromBar: 2);
        script.On(level["drop 5"], Role.Lead, script.Pick(5, 2.5f), column, fromBar: 2);
        script.On(level["drop 6"], Role.Lead, script.Pick(4, 2), slab);
        script.On(level["drop 7"], Role.Snare, script.Pick(5, 2.5f), column);
        script.On(level["drop 7"], Role.Lead, script.Pick(10, 7), petals);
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

    /// <summary>Nobody rests between two teeth at the sides.</summary>
    static void closeIn(LevelSheet level, bool isHard)
    {
        const float wide = 190;
        const string often = "....x...........|................", seldom = often + "|................";
        var i = 0;
        foreach (var name in new[] { "drop 1", "drop 2", "verse 1", "verse 2", "drop 3", "drop 4", "break 1", "drop 5", "drop 6", "drop 7" })
            foreach (var (_, beat) in level.Hits(level[name], isHard ? often : seldom, fromBar: 1))
                level.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, i++ % 2 == 0 ? wide / 2 - 20 : LevelSheet.WIDTH - wide / 2 + 20, wide, 5);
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

    /// <summary>Sparks from a corner.</summary>
    static void petals(LevelSheet level, Stroke s)
    {
        var isLeft = s.Elsewhere < 0.5f;
        float x = isLeft ? 200 : LevelSheet.WIDTH - 200, y = MID_Y + (s.IsEven ? -150 : 150);
        level.Hole(s.Beat, x, y, 150, 0, s.Warn, 1.5f);
        for (var spark = 0; spark < 4; spark++) level.Ball(s.Beat + 1, x, y, 45 + spark * 90 + s.Index * 20, 2.6f + s.Heat, 18);
    }
}
