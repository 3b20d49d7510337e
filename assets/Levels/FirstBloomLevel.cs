using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The first boss: petals, then teeth. Beside the shears flowers open that smile, let their petals fly, and bite. The shears come down and stab the ground,
/// throw their blade away and sink, come back as a flower of blades until one of them hits it, and rage until they come apart.
/// </summary>
static class FirstBloomLevel
{
    const string BOSS = "boss1";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    /// <summary>Where flowers grow.</summary>
    const float LEFT = 170, RIGHT = LevelSheet.WIDTH - LEFT, HIGH = 180, LOW = LevelSheet.HEIGHT - HIGH;
    /// <summary>Where the shears stab the ground, and bars run from.</summary>
    const float STABS_LEFT = MID_X - 198, STABS_RIGHT = MID_X + 203, STAB_FLOOR = LevelSheet.HEIGHT + 15;
    /// <summary>Beats from a word until the blow that it brings.</summary>
    const float LANDS = 5.72f, THROWS = 5.33f, GROWS = 3.7f, IS_HIT = 4.8f, STRIKES_UP = 1.42f;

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
    static void enter(LevelSheet level, float beat, ModelSpawn form, float y = MID_Y, float half = 230)
    {
        level.Mark(beat + 1.4f, Side.DOWN, MID_X, half, 4.4f);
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
        // good players see the ears whirl once, and let go of all they have
        if (isHard)
        {
            level.Tell(level.Start(build) + 6, BOSS, "SwingEars");
            level.Tell(level.Start(build) + 6.5f, BOSS, "TripleShot");
        }
        blossom(level, level.Start(build), LEFT, HIGH, isHard);
        level.Tell(level.End(build) - LANDS, BOSS, "AnimToIdle");
        markStab(level, level.End(build));
        level.MarkBars(level.End(build), STABS_RIGHT, STAB_FLOOR, isLeftward: false);
        if (isHard) level.MarkBars(level.End(build) + 0.9f, STABS_LEFT, STAB_FLOOR, isLeftward: true);
    }

    /// <summary>It stabs the ground; whoever looks up has room. Then it nods to the beat.</summary>
    static void teeth(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        var start = level.Start(drop);
        // on normal some steps before the second stab, or on some machines it would come unmarked
        level.Tell(start + (isHard ? 1.5f : 0.6f), BOSS, "StopDownAttack");
        level.Act(drop, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 2, bars: 5);
        // good players are stabbed again
        if (isHard)
        {
            markStab(level, start + 24);
            level.MarkBars(start + 24, STABS_LEFT, STAB_FLOOR, isLeftward: true);
            level.Tell(start + 24, BOSS, "AttackDown");
            level.Tell(start + 24.9f, BOSS, "StopDownAttack");
        }
        else blossom(level, start + 22, RIGHT, LOW, isHard);
        blossoms(level, start + 6, isHard, (RIGHT, HIGH), (LEFT, HIGH));
        level.Tell(level.End(drop) - 4, BOSS, "AttackUpAnim");
        if (isHard)
            foreach (var beat in new[] { 3, 19, 28 }) snapTwice(level, start + beat);
    }

    static void markStab(LevelSheet level, float beat) => level.Mark(beat + 1.6f, Side.DOWN, MID_X, 320, 4);

    /// <summary>A flower opens, and its petals fly. Then it is a mouth, all of a sudden, but where it hurt anyway, and spits out the rest of them.</summary>
    static void blossom(LevelSheet level, float beat, float x, float y, bool isHard)
    {
        const float wide = 400, warn = 5, smiles = 3, leaps = 5;
        // what comes first lies below: the teeth are there all the time, and nothing looks hatched while it hurts
        let(level, beat + smiles, x, y, 0.5f, smiles + warn + 0.3f, isHard);
        if (isHard)
        {
            // for good players it comes off its stalk
            level.Mark(beat + leaps, Side.RIGHT, y, wide / 2, 4);
            level.Body(beat + leaps, Bodies.Maw, x, y, wide, x < MID_X ? 0 : 180, 240, leaps + warn + 0.2f, isMarked: false);
        }
        level.Body(beat + smiles, Bodies.Maw, x, y, wide, warn: smiles + warn + 0.2f, hold: isHard ? leaps - smiles : 4);
        let(level, beat, x, y, 0, warn + 0.1f, isHard);
        level.Body(beat, Bodies.Bloom, x, y, wide, warn: warn, hold: smiles);
    }

    /// <summary>It snaps from one side, and at once from the other, where one has fled.</summary>
    static void snapTwice(LevelSheet level, float beat)
    {
        snap(level, beat, LEFT, 250, 0);
        snap(level, beat + 2, RIGHT, 500, 180);
    }

    static void snap(LevelSheet level, float beat, float x, float y, float way) => level.Body(beat, Bodies.Maw, x, y, 400, way, 450, warn: 1.75f);

    static void let(LevelSheet level, float beat, float x, float y, float turned, float warn, bool isHard)
    {
        const float from = 160;
        var count = isHard ? 10 : 8;
        for (var i = 0; i < count; i++)
        {
            var way = (i + turned) * 360 / count;
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
            petal(level, beat, x + cos * from, y + sin * from, way, isHard, warn);
        }
    }

    static void petal(LevelSheet level, float beat, float x, float y, float way, bool isHard, float warn = 4, float wide = 130) =>
        // whatever goes to the left is mirrored
        level.Body(
            beat, Bodies.Petal, x, y, wide, way, isHard ? 170 : 150, warn, turn: MathF.Cos(way * MathF.PI / 180) < -0.01f ? way - 180 : way, isMarked: false);

    /// <summary>Every other petal of a row falls, and a bar later those between.</summary>
    static void shed(LevelSheet level, float beat, int rows, bool isHard)
    {
        const int row = 10;
        for (var i = 0; i < rows * row; i++)
            if ((i + i / row) % 2 == 0)
                petal(level, beat + i / row * 4, (i % row + 0.5f) * LevelSheet.WIDTH / row, 30, 90, isHard, wide: 185);
    }

    /// <summary>One after the other, two bars apart, beside the shears.</summary>
    static void blossoms(LevelSheet level, float beat, bool isHard, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
        {
            blossom(level, beat, x, y, isHard);
            beat += 8;
        }
    }

    /// <summary>It sways and draws thorns into itself, and grows with each.</summary>
    static void fan(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        var start = level.Start(drop);
        enter(level, start + 0.3f, Spawn.BOSS_1);
        level.Tell(start + 2, BOSS, "Idle2");
        level.Tell(start + (isHard ? 2 : 12), BOSS, "Move");
        level.Tell(start + 2, BOSS, "EarSpeed");
        if (isHard) level.Act(drop, BOSS, "2 EarShot", fromBar: 1, bars: 4);
        level.Act(drop, BOSS, isHard ? "1 Beam, 3 Beam" : "1 Beam", fromBar: 1, bars: 5);
        blossoms(level, start + 4, isHard, (LEFT, HIGH), (RIGHT, LOW));
        level.Tell(level.End(drop) - 6, BOSS, "LittleBoom");
        if (isHard) snapTwice(level, level.End(drop) - 6);
        var rest = level["break 1"];
        level.Tell(level.Start(rest) + 1, BOSS, "Idle");
        // on hard the drop has thrown enough of them
        if (!isHard) level.Tell(level.Start(rest) + 4, BOSS, "EarShot");
        // one sees it reach back for the last bar
        level.Tell(level.End(rest) - 4 - THROWS, BOSS, "ShootArm");
        level.Mark(level.End(rest) - 4, Side.LEFT, MID_Y - 92, 95, 4);
        level.Mark(level.End(rest) - 4, Side.DOWN, MID_X - 120, 230, 4);
    }

    /// <summary>Without its blade only the head is left. It sinks past the window again and again, and shoots sideways.</summary>
    static void fall(LevelSheet level, bool isHard)
    {
        var verse = level["verse 1"];
        for (var i = 0; i < verse.Bars / 2; i++) sink(level, level.Start(verse) + i * 8, isHard);
        blossom(level, level.Start(verse) + 8, LEFT, MID_Y, isHard);
        blossom(level, level.Start(verse) + 24, RIGHT, MID_Y, isHard);
        // and looks in while all is quiet
        for (var i = 0; i < 2; i++) sink(level, level.Start(level["break 2"]) + i * 8, false);
    }

    static void sink(LevelSheet level, float beat, bool isHard)
    {
        level.Boss(beat, Spawn.BOSS_1_HEADGOINGDOWN, BOSS, 0);
        const float falls = 141;
        foreach (var shot in isHard ? new[] { 2, 3, 4 } : [2, 4])
        {
            level.Mark(beat + shot + 0.1f, Side.RIGHT, shot * falls, 24, 3);
            level.Tell(beat + shot, BOSS, "shoot");
        }
    }

    /// <summary>All blades out. The last one comes from the left with the next drop, and it is its own.</summary>
    static void flower(LevelSheet level, bool isHard)
    {
        var build = level["build 2"];
        if (isHard) snapTwice(level, level.Start(build) + 2);
        // two fly ahead, along the edges
        level.Blade(level.Start(build) + 5, Side.DOWN, 1185);
        level.Blade(level.Start(build) + 7, Side.UP, 95);
        enter(level, level.Start(build) + 8, Spawn.BOSS_1_SPIN, half: 350);
        var drop = level["drop 3"];
        level.Tell(level.Start(drop) - GROWS, BOSS, "GrowArm");
        level.Mark(level.Start(drop), Side.DOWN, MID_X, 350, 7);
        // only for good players it also walks about
        if (isHard)
        {
            level.Act(drop, BOSS, "3 HeadBang", bars: 4);
            // the first time that it swells with all its blades out
            level.Mark(level.Start(drop) + 6, Side.DOWN, MID_X, 460, 3);
        }
        else level.Tell(level.Start(drop) + 3, BOSS, "GotoCenter2");
        if (isHard) level.Tell(level.Start(drop) + 12, BOSS, "SwingArmQuick");
        level.Tell(isHard ? level.End(drop) - 12 : level.Start(drop) + 6, BOSS, "SlowDownArm");
        level.Tell(level.End(drop) - 10, BOSS, "GotoCenter");
        level.Tell(level.End(drop) - IS_HIT, BOSS, "GetHit");
        level.Mark(level.End(drop) - 3.5f, Side.RIGHT, MID_Y, 80, 4);
        // the blow throws it back into the middle
        if (isHard) level.Mark(level.End(drop) + 2.5f, Side.DOWN, MID_X, 350, 3);
        shed(level, level.Start(drop) + 8, isHard ? 5 : 4, isHard);
        if (isHard) snapTwice(level, level.End(drop) - 8);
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
        // the first one stays where it is: the shears are on their way
        blossom(level, start + 4, LEFT, LOW, isHard: false);
        blossom(level, start + 12, RIGHT, HIGH, isHard);
        if (isHard) snapTwice(level, start + 20);
        else petal(level, start + 20, 470, 30, 90, isHard);
        // the floor stays free below the blades
        strikeUp(level, level.End(drop) - 2);
    }

    /// <summary>It shows its teeth, strikes up, and spreads both blades: who stays below is safe.</summary>
    static void strikeUp(LevelSheet level, float beat)
    {
        level.Tell(beat - 3, BOSS, "Play_200");
        level.Tell(beat - STRIKES_UP, BOSS, "AttackUp");
        level.Mark(beat, Side.DOWN, MID_X, 230, 3);
        level.Mark(beat + 0.8f, Side.RIGHT, MID_Y, 130, 4);
    }

    /// <summary>A laser from side to side, and then it is everywhere at once: it falls, shakes the ground, and shines like a fan.</summary>
    static void rage(LevelSheet level, bool isHard)
    {
        var build = level["build 3"];
        level.Mark(level.Start(build) + 8, Side.RIGHT, 640, 140, 4);
        level.Boss(level.Start(build) + 8, Spawn.BOSS_1_LAZER_ANIM, BOSS, 600, warn: 3);

        blossom(level, level.Start(build), LEFT, MID_Y, isHard);

        var drop = level["drop 5"];
        level.Tell(level.Start(drop) - 1, BOSS, "Karvosk");
        // they grow where it shines, and nowhere else
        blossom(level, level.Start(drop) + 8, LEFT, HIGH, isHard: false);
        blossom(level, level.Start(drop) + 20, RIGHT, HIGH, isHard: false);
        // good players meet a mouth below it as it falls
        if (isHard) snap(level, level.Start(drop) + 26, RIGHT, 500, 180);
        (float X, float Late)[] falls = [(320, 0), (960, 0.5f), (640, 0), (320, 0), (640, 0.5f), (640, 0), (640, 0), (960, 0)];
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
            level.Mark(start + 1.1f + late, Side.RIGHT, 55 + 225 * late, 60, 3);
            level.Tell(start + 1 + late, BOSS, "DownShoot");
            level.MarkBars(start + 4, MID_X, LevelSheet.HEIGHT, isLeftward: true);
            level.MarkBars(start + 4, MID_X, LevelSheet.HEIGHT, isLeftward: false);
            level.Tell(start + 4, BOSS, "BumpBottom");
        }
    }

    /// <summary>It trembles in the middle, and rays go up from it like a fan: who stays below is safe.</summary>
    static void shine(LevelSheet level, float beat, bool isHard)
    {
        // for good players it climbs there in two hops
        level.Tell(beat + 0.5f, BOSS, isHard ? "Goto_640_420" : "Goto_640_320");
        if (isHard)
        {
            level.Tell(beat + 1, BOSS, "UpRecover");
            level.Tell(beat + 1.5f, BOSS, "Up");
        }
        level.Tell(beat + 1, BOSS, "Shake");
        level.Tell(beat + 2, BOSS, "Rainbow");
        // until the last ray is gone
        level.Mark(beat + 4, Side.RIGHT, 225, 225, 5);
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
        shed(level, start + 3, isHard ? 3 : 2, isHard);
        // good players see it throw a blade once more; for the others it only comes once more
        if (isHard)
        {
            level.Mark(start + 11.1f, Side.DOWN, MID_X, 220, 3);
            level.Tell(start + 11, BOSS, "JumpBackToIdle");
        }
        else enter(level, start + 10, Spawn.BOSS_1);
        level.Tell(start + 17, BOSS, "EarSpeed");
        if (isHard) level.Tell(start + 19, BOSS, "EarShot");
        level.Tell(start + 17, BOSS, "Idle");
        level.Act(last, BOSS, "1 HeadBang, 3 HeadBang", fromBar: 4, bars: 2);
        if (isHard) blossom(level, start + 14, LEFT, MID_Y, isHard);
        blossom(level, start + 22, RIGHT, MID_Y, isHard);
        if (isHard) snapTwice(level, start + 21);
        // one sees it lose its screw, and wave
        level.Tell(level.End(last) - 8, BOSS, "Ending");
    }
}
