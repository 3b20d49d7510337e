using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// A friend that was turned into a bag of tools. It weeps, draws a crane, saws and gears out of itself, each once before any comes again, and then hugs
/// with everything it has. In the end it is worn out, and small again.
/// </summary>
static class CloseToMeLevel
{
    const string BAG = "bag";
    /// <summary>So long after a message the bag's art lands on its beat.</summary>
    const float CRANE_INTRO = 14.16f, SLAM = 3.11f, HUG = 18.24f;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        sob(level, isHard);
        reach(level, isHard);
        draw(level, isHard);
        weep(level, isHard);
        rest(level, isHard);
        hug(level, isHard);
        last(level, isHard);
        // the map plays from here on, very slowly, and listens
        for (var beat = 142f; beat < 180; beat++) level.Pulse(beat, 3);
        level.Hedge("verse 1", "build 1", "drop 1", "drop 2", "break 1", "build 2", "drop 5");
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        // whoever waits is hugged
        new Watchman(level, Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE).Walk(squeeze);
        return level;
    }

    static void squeeze(LevelSheet level, Stroke s) =>
        level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.RIGHT, s.IsEven ? s.AnyX : s.AnyY, 400, s.Warn);

    static void enter(LevelSheet level, float beat) => level.Boss(beat, Spawn.BOSS_CLOSE_TO_ME, BAG);

    /// <summary>The bag fades at a checkpoint, and comes again right after it.</summary>
    static void checkpoint(LevelSheet level, float beat)
    {
        level.Checkpoint(beat);
        enter(level, beat + 2.5f);
    }

    /// <summary>Arms from both sides: two beams that come together, a beat apart.</summary>
    static void embrace(LevelSheet level, float beat, bool isUpright, int closer = 0)
    {
        var (near, far, size) = isUpright ? (110f + closer * 150, 1170f - closer * 150, 300) : (70f + closer * 90, 650f - closer * 90, 220);
        level.Beam(beat, isUpright ? Side.DOWN : Side.RIGHT, near, size);
        level.Beam(beat + 1, isUpright ? Side.UP : Side.LEFT, far, size);
    }

    /// <summary>Something weeps in the dark.</summary>
    static void sob(LevelSheet level, bool isHard)
    {
        var intro = level["intro 1"];
        foreach (var (i, beat) in level.Hits(intro, "x...............", fromBar: 1, bars: 3)) embrace(level, beat, i % 2 == 1);
        enter(level, level.Start(intro) + 20);
        level.Act(intro, BAG, "1 shootTears, 3 shootTears", fromBar: 6);
        var verse = level["verse 1"];
        level.Act(verse, BAG, isHard ? "1 shootTears, 2 shootTears, 3 shootTears, 4 shootTears" : "1 shootTears, 3 shootTears");
        foreach (var (i, beat) in level.Hits(verse, isHard ? "........x......." : "........x.......|................", bars: 7))
            embrace(level, beat, i % 2 == 0, i / 2 % 3);
    }

    /// <summary>It finds out how far its arms go.</summary>
    static void reach(LevelSheet level, bool isHard)
    {
        var build = level["build 1"];
        checkpoint(level, level.Start(build));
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
        level.Tell(level.Start(drop) + 0.5f, BAG, "animPhase_2");
        level.Act(drop, BAG, isHard ? "1 shootTears, 2 shootTears, 3 shootTears, 4 shootTears" : "1 shootTears, 2 shootTears, 3 shootTears", bars: 3);
        if (isHard)
            foreach (var (i, beat) in level.Hits(drop, "........x.......", bars: 3)) embrace(level, beat, i % 2 == 1, i);
        pick(level, level.Start(drop) + 14);
        drop = level["drop 2"];
        pick(level, level.Start(drop));
        pick(level, level.Start(drop) + 16);
    }

    /// <summary>It is sorry, and weeps harder and harder.</summary>
    static void weep(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        level.Tell(level.Start(verse), BAG, "animPhase_3");
        level.Tell(level.Start(verse) + 15, BAG, "animPhase_4");
        level.Act(verse, BAG, isHard ? "1 shootTears, 2 shootTears, 3 shootTears, 4 shootOrb" : "1 shootTears, 3 shootTears, 4 shootOrb", bars: 7);
        foreach (var (i, beat) in level.Hits(verse, "........x.......|................", bars: isHard ? 7 : 3)) embrace(level, beat, i % 2 == 0, i % 3);
    }

    /// <summary>For a while it only smokes. But there are gears in it.</summary>
    static void rest(LevelSheet level, bool isHard)
    {
        var pause = level["break 1"];
        var start = level.Start(pause);
        checkpoint(level, start);
        level.Tell(start + 4, BAG, "animTired");
        level.Act(pause, BAG, isHard ? "1 orbShoot, 3 orbShoot" : "1 orbShoot", fromBar: 1, bars: 3);
        level.Tell(start + 16 - SLAM, BAG, "animGear");
        level.Tell(start + 25, BAG, "animTired");
    }

    /// <summary>A thousand elbows: it turns one way for a drop, and the other way for the next.</summary>
    static void hug(LevelSheet level, bool isHard)
    {
        level.Tell(level.Start(level["drop 3"]) - HUG, BAG, "animAtkRound");
        foreach (var (i, beat) in level.Hits(level["build 2"], isHard ? "x.......x......." : "x...............", bars: 3))
            embrace(level, beat, i % 2 == 0, i % 3);
        foreach (var name in new[] { "drop 3", "drop 4" })
        {
            level.Act(level[name], BAG, isHard ? "1 shootOrb, 2 shootOrb, 3 shootOrb" : "1 shootOrb, 3 shootOrb", fromBar: 1, bars: 6);
            if (isHard)
                foreach (var (i, beat) in level.Hits(level[name], "x...............|................", fromBar: 2, bars: 5))
                    level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, i % 2 == 0 ? 90 : 1190, 260);
        }
    }

    /// <summary>All that is left in it. Then it is worn out and small, and nobody hurts anybody.</summary>
    static void last(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 5"]);
        checkpoint(level, start + 6);
        level.Tell(start + 12 - SLAM, BAG, "animSaw");
        level.Tell(start + 18, BAG, "animCrane");
        if (isHard) level.Act(level["drop 5"], BAG, "1 shootOrb, 3 shootOrb", fromBar: 5, bars: 2);
        var end = level.Start(level["outro 1"]);
        level.Tell(end - 1, BAG, "animTired");
        level.Boss(end, Spawn.BOSS_CLOSE_TO_ME_END, "ending");
    }
}
