using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The first boss: petals, then teeth. It opens in the middle and throws petals, comes down and stabs the ground, spins with all its blades until
/// one of them hits it, and rages until it comes apart.
/// </summary>
static class FirstBloomLevel
{
    const string BOSS = "boss1";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    /// <summary>Thorns where it does not reach.</summary>
    static readonly (float Beat, bool IsUpright, float Place)[] THORNS =
    [
        (30, false, 325), (34, false, 355), (38, false, 325), (52, false, 565), (180, false, 115), (265, true, 955), (268, true, 145),
        (272, true, 1165), (273, false, 385), (277, false, 85), (280, false, 505), (285, false, 115), (289, false, 85), (294, false, 85), (298, false, 85),
        (302, false, 115), (305, false, 355),
    ], MORE_THORNS =
    [
        (30, false, 325), (34, false, 235), (37, false, 115), (265, true, 85), (267, false, 595), (272, false, 100), (277, false, 85), (281, false, 85),
        (293, false, 85), (303, false, 115),
    ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        bud(level, isHard);
        teeth(level, isHard);
        fan(level, isHard);
        spin(level, isHard);
        thorns(level, isHard);
        fall(level);
        rage(level, isHard);
        // a last flower, while nothing else moves
        if (isHard) level.Nova(level.Start(level["break 2"]) + 12);
        level.Slabs(210, isHard ? MORE_THORNS : THORNS);
        foreach (var name in new[] { "drop 3", "build 3" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>A new form comes to where it is marked.</summary>
    static void enter(LevelSheet level, float beat, ModelSpawn form, float y = MID_Y)
    {
        level.Mark(beat + 0.1f, Side.DOWN, MID_X, 230, 3);
        level.Boss(beat, form, BOSS, y);
    }

    /// <summary>Something opens. Its ears turn, and throw a petal each, a bar apart and then half a bar.</summary>
    static void bud(LevelSheet level, bool isHard)
    {
        var intro = level["intro 1"];
        enter(level, level.Start(intro) + 8, Spawn.BOSS_1);
        level.Tell(level.Start(intro) + 14, BOSS, "EarInit");
        level.Tell(level.Start(intro) + 15, BOSS, "EarSpeed");
        level.Act(intro, BOSS, "1 EarShot", fromBar: 5);
        var build = level["build 1"];
        level.Act(build, BOSS, "1 EarShot", bars: 1);
        level.Tell(level.Start(build) + 8, BOSS, "SwingEars");
        level.Tell(level.Start(build) + 8.5f, BOSS, isHard ? "TripleShot" : "EarShot");
        level.Tell(level.End(build) - 5.5f, BOSS, "AnimToIdle");
    }

    /// <summary>It stabs the ground; whoever looks up has room. Then it nods to the beat, and rays cross behind it.</summary>
    static void teeth(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        level.Tell(level.Start(drop) + 1, BOSS, "StopDownAttack");
        level.Act(drop, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 3, bars: 4);
        float[] heights = [110, 610, 230, 490, 110, 610, 230, 490];
        foreach (var (i, beat) in level.Hits(drop, "x...............", fromBar: 3, bars: 4))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i % heights.Length], 140);
        level.Tell(level.End(drop) - 4, BOSS, isHard ? "AttackUp" : "AttackUpAnim");
    }

    /// <summary>It sways and draws thorns into itself, and grows with each.</summary>
    static void fan(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        level.Tell(level.Start(drop), BOSS, "Idle2");
        level.Act(drop, BOSS, isHard ? "1 Beam, 2 Beam, 3 Beam" : "1 Beam, 3 Beam", bars: 5);
        level.Tell(level.Start(drop) + 1, BOSS, "Move");
        level.Tell(level.End(drop) - 6, BOSS, "LittleBoom");
        level.Tell(level.Start(level["break 1"]) + 1, BOSS, "Idle");
        level.Tell(level.Start(level["break 1"]) + 4, BOSS, "ShootArm");
    }

    /// <summary>All blades out. One of them comes from the left, and it is its own.</summary>
    static void spin(LevelSheet level, bool isHard)
    {
        var verse = level["verse 1"];
        var start = level.Start(verse);
        enter(level, start + 4, Spawn.BOSS_1_SPIN);
        level.Tell(start + 5.5f, BOSS, "GrowArm");
        level.Act(verse, BOSS, "3 HeadBang", fromBar: 2, bars: 2);
        if (isHard) level.Tell(start + 12, BOSS, "SwingArmQuick");
        level.Tell(start + 16, BOSS, "SlowDownArm");
        level.Tell(start + 16, BOSS, "GotoCenter");
        level.Tell(start + 19, BOSS, "GetHit");
        var build = level["build 2"];
        level.Tell(level.Start(build), BOSS, "GotoCenter2");
        level.Tell(level.Start(build) + 4, BOSS, isHard ? "CloseArmsQuicker" : "CloseArms");
    }

    /// <summary>Petals again, and now with teeth between them.</summary>
    static void thorns(LevelSheet level, bool isHard)
    {
        var drop = level["drop 3"];
        var start = level.Start(drop);
        enter(level, start + 3.5f, Spawn.BOSS_1);
        level.Tell(start + 4, BOSS, "EarInit");
        level.Tell(start + 4.5f, BOSS, "EarSpeed");
        level.Act(drop, BOSS, "1 EarShot", fromBar: 2, bars: isHard ? 3 : 5);
        foreach (var (i, beat) in level.Hits(drop, "....x...........", fromBar: 3, bars: 4))
            level.Wall(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, i % 2 == 0 ? 90 : 630, 90);
        level.Tell(level.End(drop) - 3, BOSS, "EarShot");
        level.Tell(level.End(drop) - 2, BOSS, "Play_200");
    }

    /// <summary>Only the head is left. It sinks past the window again and again, and shoots sideways.</summary>
    static void fall(LevelSheet level)
    {
        var drop = level["drop 4"];
        for (var bar = 0; bar < drop.Bars - 1; bar += 2)
        {
            var start = level.Start(drop) + bar * 4;
            level.Boss(start, Spawn.BOSS_1_HEADGOINGDOWN, BOSS, 0);
            foreach (var beat in new[] { 2f, 4 }) level.Tell(start + beat, BOSS, "shoot");
        }
        // and looks in while all is quiet
        foreach (var beat in new[] { 0, 8 }) level.Boss(level.Start(level["break 2"]) + beat, Spawn.BOSS_1_HEADGOINGDOWN, BOSS, 0);
    }

    /// <summary>A laser from side to side, and then it is everywhere at once, until it comes apart.</summary>
    static void rage(LevelSheet level, bool isHard)
    {
        var build = level["build 3"];
        enter(level, level.Start(build) + 4, Spawn.BOSS_1_LAZER_ANIM, 260);
        level.Tell(level.Start(build) + 8, BOSS, "Goto_640_200");
        level.Tell(level.Start(build) + 9, BOSS, "Shake");
        level.Tell(level.Start(build) + 12, BOSS, "Rainbow");

        var drop = level["drop 5"];
        level.Tell(level.Start(drop) - 1, BOSS, "Karvosk");
        (float X, float Y)[] places = [(320, 160), (960, 160), (640, 120), (320, 200)];
        for (var i = 0; i < places.Length; i++)
        {
            var start = level.Start(drop) + i * 8;
            level.Tell(start, BOSS, $"Goto_{places[i].X}_{places[i].Y}");
            level.Tell(start + 1, BOSS, "DownShoot");
            level.Tell(start + 3, BOSS, "UpRecover");
            level.Tell(start + 4, BOSS, "Up");
            level.Tell(start + 5, BOSS, isHard ? "DownShoot_fast" : "HeadBang");
            level.Tell(start + 6.5f, BOSS, "BumpBottom");
        }

        var last = level["drop 6"];
        // the lower it hangs, the more room there is above its laser
        level.Tell(level.Start(last), BOSS, isHard ? "Goto_640_440" : "Goto_640_360");
        if (isHard) level.Tell(level.Start(last) + 1, BOSS, "Lazer");
        // good players see it throw a blade once more; the others get a last stab
        if (isHard)
        {
            level.Mark(level.Start(last) + 11, Side.DOWN, MID_X, 220, 3);
            level.Tell(level.Start(last) + 11, BOSS, "JumpBackToIdle");
        }
        else
        {
            enter(level, level.Start(last) + 11, Spawn.BOSS_1);
            level.Tell(level.Start(last) + 13, BOSS, "AttackDown");
            level.Tell(level.Start(last) + 14, BOSS, "StopDownAttack");
        }
        level.Tell(level.Start(last) + 17, BOSS, "Idle");
        level.Act(last, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 4, bars: 2);
        foreach (var (i, beat) in level.Hits(last, "....x.......x...", fromBar: 4, bars: 2))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, i % 2 == 0 ? 120 : 600, 140);
        // one sees it lose its screw, and wave
        level.Tell(level.End(last) - 8, BOSS, "Ending");
    }
}
