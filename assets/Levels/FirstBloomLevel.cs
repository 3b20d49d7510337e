using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The first boss: petals, then teeth. Half of each part smells sweet, the other half bites. It throws petals, comes down and stabs the ground, throws its
/// blade away and sinks, comes back as a flower of blades until one of them hits it, and rages until it comes apart.
/// </summary>
static class FirstBloomLevel
{
    const string BOSS = "boss1";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    /// <summary>Beats from a word until the blow that it brings.</summary>
    const float LANDS = 5.72f, THROWS = 5.33f, GROWS = 6.4f, IS_HIT = 4.8f, STRIKES_UP = 1.42f;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        foreach (var name in new[] { "drop 2", "build 2", "build 3" }) level.Checkpoint(level.Start(level[name]));
        bud(level, isHard);
        teeth(level, isHard);
        fan(level, isHard);
        fall(level, isHard);
        flower(level, isHard);
        petals(level, isHard);
        rage(level, isHard);
        end(level, isHard);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>A new form comes to where it is marked, and hurts a beat and a half later.</summary>
    static void enter(LevelSheet level, float beat, ModelSpawn form, float y = MID_Y)
    {
        level.Mark(beat + 1.4f, Side.DOWN, MID_X, 230, 4.4f);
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
        level.Act(build, BOSS, "1 EarShot", bars: isHard ? 1 : 2);
        // good players see the ears whirl once, and let go of all they have
        if (isHard)
        {
            level.Tell(level.Start(build) + 6, BOSS, "SwingEars");
            level.Tell(level.Start(build) + 6.5f, BOSS, "TripleShot");
        }
        level.Tell(level.End(build) - LANDS, BOSS, "AnimToIdle");
        markStab(level, level.End(build));
    }

    /// <summary>It stabs the ground; whoever looks up has room. Then it nods to the beat, and its blades trim the hedge.</summary>
    static void teeth(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        var start = level.Start(drop);
        level.Tell(start + 1.5f, BOSS, "StopDownAttack");
        level.Act(drop, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 2, bars: 5);
        // good players are stabbed again, the others get petals
        if (isHard)
        {
            markStab(level, start + 20);
            level.Tell(start + 20, BOSS, "AttackDown");
            level.Tell(start + 20.9f, BOSS, "StopDownAttack");
        }
        else level.Act(drop, BOSS, "2 EarShot", fromBar: 2, bars: 4);
        trim(level, start + 14, Side.DOWN, Side.UP);
        rays(level, start + 12, 8, isHard);
        level.Tell(level.End(drop) - 4, BOSS, "AttackUpAnim");
    }

    static void markStab(LevelSheet level, float beat) => level.Mark(beat + 1.6f, Side.DOWN, MID_X, 320, 4);

    /// <summary>Blades fly along the edges: who keeps to the middle lives.</summary>
    static void trim(LevelSheet level, float beat, params ReadOnlySpan<ModelSide> ways)
    {
        foreach (var way in ways)
        {
            level.Blade(beat, way, way == Side.UP ? 95 : way == Side.DOWN ? 1185 : 75);
            beat += 4;
        }
    }

    /// <summary>Broad rays cross behind it, from one side and then from the other.</summary>
    static void rays(LevelSheet level, float beat, int count, bool isHard, float apart = 2)
    {
        float[] heights = [220, 50, 305, 135, 390];
        for (var i = 0; i < count; i++) level.Beam(beat + i * apart, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i % heights.Length], 260, isHard ? 2.25f : 4);
    }

    /// <summary>It sways and draws thorns into itself, and grows with each.</summary>
    static void fan(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        var start = level.Start(drop);
        enter(level, start + 0.3f, Spawn.BOSS_1);
        level.Tell(start + 2, BOSS, "Idle2");
        level.Tell(start + 2, BOSS, "Move");
        level.Tell(start + 2, BOSS, "EarSpeed");
        level.Act(drop, BOSS, "2 EarShot", fromBar: 1, bars: 5);
        level.Act(drop, BOSS, isHard ? "1 Beam, 2 Beam, 3 Beam" : "1 Beam, 3 Beam", fromBar: 1, bars: 5);
        rays(level, start + 8, 8, isHard);
        level.Beam(start + 13, Side.RIGHT, 450, 260);
        level.Tell(level.End(drop) - 6, BOSS, "LittleBoom");
        var rest = level["break 1"];
        level.Tell(level.Start(rest) + 1, BOSS, "Idle");
        foreach (var beat in new[] { 2, 5 }) level.Tell(level.Start(rest) + beat, BOSS, "EarShot");
        // one sees it reach back for the last bar
        level.Tell(level.End(rest) - 4 - THROWS, BOSS, "ShootArm");
        level.Mark(level.End(rest) - 4, Side.LEFT, MID_Y - 92, 95, 3);
        level.Mark(level.End(rest) - 4, Side.DOWN, MID_X - 120, 230, 3);
    }

    /// <summary>Without its blade only the head is left. It sinks past the window again and again, and shoots sideways.</summary>
    static void fall(LevelSheet level, bool isHard)
    {
        var verse = level["verse 1"];
        for (var i = 0; i < verse.Bars / 2; i++) sink(level, level.Start(verse) + i * 8, i, isHard);
        // and looks in while all is quiet
        for (var i = 0; i < 2; i++) sink(level, level.Start(level["break 2"]) + i * 8, i, false);
    }

    static void sink(LevelSheet level, float beat, int count, bool isHard)
    {
        level.Boss(beat, Spawn.BOSS_1_HEADGOINGDOWN, BOSS, 0);
        const float falls = 141;
        foreach (var shot in isHard || count % 2 == 1 ? new[] { 2, 3, 4 } : [2, 4])
        {
            level.Mark(beat + shot + 0.1f, Side.RIGHT, shot * falls, 24, 1.1f);
            level.Tell(beat + shot, BOSS, "shoot");
        }
    }

    /// <summary>All blades out. The last one comes from the left with the next drop, and it is its own.</summary>
    static void flower(LevelSheet level, bool isHard)
    {
        var build = level["build 2"];
        enter(level, level.Start(build) + 2, Spawn.BOSS_1_SPIN);
        var drop = level["drop 3"];
        level.Tell(level.Start(drop) - GROWS, BOSS, "GrowArm");
        level.Mark(level.Start(drop), Side.DOWN, MID_X, 350, 4);
        level.Act(drop, BOSS, "3 HeadBang", bars: 4);
        if (isHard) level.Tell(level.Start(drop) + 12, BOSS, "SwingArmQuick");
        rays(level, level.Start(drop) + 4, 4, isHard, 4);
        foreach (var beat in new[] { 10, 14, 18, 22 }) level.Beam(level.Start(drop) + beat, Side.RIGHT, 450, 260);
        level.Tell(isHard ? level.End(drop) - 12 : level.Start(drop) + 12, BOSS, "SlowDownArm");
        level.Tell(level.End(drop) - 10, BOSS, "GotoCenter");
        level.Tell(level.End(drop) - IS_HIT, BOSS, "GetHit");
    }

    /// <summary>Petals again, and now with teeth between them.</summary>
    static void petals(LevelSheet level, bool isHard)
    {
        var drop = level["drop 4"];
        var start = level.Start(drop);
        level.Tell(start + 5, BOSS, "GotoCenter2");
        // the flower folds; for good players it snaps shut, and opens as shears
        if (isHard)
        {
            level.Tell(start + 6, BOSS, "CloseArmsQuicker");
            enter(level, start + 7, Spawn.BOSS_1);
        }
        else
        {
            level.Tell(start + 6, BOSS, "CloseArms");
            level.Mark(start + 8, Side.DOWN, MID_X, 230, 3);
        }
        level.Tell(start + 9, BOSS, "EarInit");
        level.Tell(start + 10, BOSS, "EarSpeed");
        level.Tell(start + 16, BOSS, "EarShot");
        if (!isHard) level.Tell(start + 28, BOSS, "EarShot");
        if (isHard) trim(level, start + 10, Side.UP, Side.DOWN);
        rays(level, start + 16, 8, isHard);
        foreach (var (beat, x) in new[] { (10, 100), (12, 190), (14, 280) }) level.Beam(start + beat, Side.DOWN, x, 260);
        foreach (var (beat, y) in new[] { (27, 370), (31, 90) }) level.Beam(start + beat, Side.RIGHT, y, 300);
        // the floor stays free below the blades
        if (isHard) strikeUp(level, level.End(drop) - 2);
        else level.Beam(start + 29, Side.RIGHT, 490, 300);
    }

    /// <summary>It shows its teeth, strikes up, and spreads both blades: who stays below is safe.</summary>
    static void strikeUp(LevelSheet level, float beat)
    {
        level.Tell(beat - 3, BOSS, "Play_200");
        level.Tell(beat - STRIKES_UP, BOSS, "AttackUp");
        level.Mark(beat, Side.DOWN, MID_X, 230, 3);
        level.Mark(beat + 0.8f, Side.RIGHT, MID_Y, 130, 3);
    }

    /// <summary>A laser from side to side, and then it is everywhere at once: it falls, shakes the ground, and shines like a fan.</summary>
    static void rage(LevelSheet level, bool isHard)
    {
        var build = level["build 3"];
        level.Mark(level.Start(build) + 8, Side.RIGHT, 580, 140, 4);
        level.Boss(level.Start(build) + 8, Spawn.BOSS_1_LAZER_ANIM, BOSS, 540, warn: 3);

        level.Beam(level.Start(build) + 13, Side.RIGHT, 60, 260);

        var drop = level["drop 5"];
        level.Tell(level.Start(drop) - 1, BOSS, "Karvosk");
        (float X, float Late)[] falls = [(320, 0), (960, 0.5f), (640, 0), (640, 0), (960, 0), (320, 0.5f), (640, 0), (640, 0)];
        rays(level, level.Start(drop) - 6, 19, isHard);
        foreach (var beat in new[] { 9, 15, 25 }) level.Beam(level.Start(drop) + beat, Side.LEFT, 360, 260);
        foreach (var (beat, x) in new[] { (5, 240), (13, 80), (17, 340), (21, 140), (29, 80) }) level.Beam(level.Start(drop) + beat, Side.DOWN, x, 300);
        for (var bar = 0; bar < drop.Bars; bar++)
        {
            var start = level.Start(drop) + bar * 4;
            if (bar is 2 or 5)
            {
                shine(level, start, isHard);
                continue;
            }
            // it falls 225 a beat, and is down with the next bar
            var (x, late) = falls[bar];
            level.Tell(start + 0.5f, BOSS, $"Goto_{x}_{(int)(70 + 225 * late)}");
            level.Tell(start + 1 + late, BOSS, "DownShoot");
            level.Tell(start + 4, BOSS, "BumpBottom");
        }
    }

    /// <summary>It trembles in the middle, and rays go up from it like a fan: who stays below is safe.</summary>
    static void shine(LevelSheet level, float beat, bool isHard)
    {
        // for good players it climbs there in two hops
        level.Tell(beat + 0.5f, BOSS, isHard ? "Goto_640_540" : "Goto_640_440");
        if (isHard)
        {
            level.Tell(beat + 1, BOSS, "UpRecover");
            level.Tell(beat + 1.5f, BOSS, "Up");
        }
        level.Tell(beat + 1, BOSS, "Shake");
        level.Tell(beat + 2, BOSS, "Rainbow");
    }

    /// <summary>Once more from side to side, and it comes apart.</summary>
    static void end(LevelSheet level, bool isHard)
    {
        var last = level["drop 6"];
        var start = level.Start(last);
        // the lower it hangs, the more room there is above its laser
        level.Tell(start, BOSS, isHard ? "Goto_640_470" : "Goto_640_500");
        level.Tell(start + 1, BOSS, "Lazer");
        level.Mark(start + 2, Side.RIGHT, 620, 100, 3);
        if (isHard) level.Tell(start + 5, BOSS, "Lazer");
        // good players see it throw a blade once more; for the others it only comes once more
        if (isHard)
        {
            level.Mark(start + 11.1f, Side.DOWN, MID_X, 220, 3);
            level.Tell(start + 11, BOSS, "JumpBackToIdle");
        }
        else enter(level, start + 10, Spawn.BOSS_1);
        level.Tell(start + 17, BOSS, "EarSpeed");
        foreach (var beat in new[] { 19, 23 }) level.Tell(start + beat, BOSS, "EarShot");
        level.Tell(start + 17, BOSS, "Idle");
        level.Act(last, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 4, bars: 2);
        level.Beam(start + 8, Side.DOWN, 330, 260);
        rays(level, start + 14, 6, isHard);
        // one sees it lose its screw, and wave
        level.Tell(level.End(last) - 8, BOSS, "Ending");
    }
}
