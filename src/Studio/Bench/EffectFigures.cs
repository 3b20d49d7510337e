/*
 * Measures steps of the game while effects create or move many pieces. For sudden crowds, worst
 * calls a prepare method with the step number, then steps the game, and keeps the longest time.
 * For steady crowds, saws and lines return an action that BenchCommand repeats. Both ways start
 * from HazardFigures.loadScene and spawn through create.
 */
using System.Diagnostics;

namespace Qvx.Studio;

/// <summary>The largest crowds that effects of songs make.</summary>
public static class EffectFigures
{
    const int OUTRO = 5000, ALIVE = 300;

    /// <summary>
    /// The fractal gets 320 steps, 20 more than ALIVE, so that its end falls inside the measured
    /// span.
    /// </summary>
    public static readonly BenchCommand.Figure[] ALL =
    [
        new("effects.fractal", "ms for the longest step of a fractal of 1,500 pieces, its end included", () => worst(fractal, ALIVE + 20)),
        new("effects.squares", "ms for the longest step while 3,300 squares appear within 28", () => worst(squares, 60)),
        new("effects.walls", "ms for the longest step while a king sends out walls of squares, a row of each a step", () => worst(walls, 60)),
        new("effects.steady", "ms a step for 100 pieces of lines, 95th percentile", () => BenchCommand.TailMs(lines(), 100, 100)),
        new("effects.steady.bytes", "bytes a step for the same, median", () => BenchCommand.MedianBytes(lines(), 100, 100)),
        new("effects.saws", "ms a step while four saws throw 20 chips in each on expert, 95th percentile", () => BenchCommand.TailMs(saws(), 150, 100)),
        new("effects.saws.bytes", "bytes a step for the same, median", () => BenchCommand.MedianBytes(saws(), 150, 100)),
    ];

    /// <summary>The second time, when pools are full and all is compiled.</summary>
    static double worst(Action<int> prepare, int steps)
    {
        var game = HazardFigures.loadScene();
        var longest = 0d;
        for (var go = 0; go < 2; go++)
        {
            // Cleared at the start of each go, so only the second go is returned; the first just
            // fills pools and compiles.
            longest = 0;
            for (var step = 0; step < steps; step++)
            {
                var start = Stopwatch.GetTimestamp();
                // Runs inside the timed span, so creating the pieces counts as part of the step.
                prepare(step);
                game.step();
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            // Removes what is left of this go, so that the second begins with no enemies from the
            // first.
            GameScene.instance.enemyManager.destroy();
        }
        return longest;
    }

    static void fractal(int step)
    {
        if (step == 0) create(ModelSpawnEnum.FX_CHAOS_GAME, 640, 360, OUTRO);
    }

    static void squares(int step)
    {
        // 28 steps of 118 make 3304 squares, in rows from x 100 to 1153 and y 100 to 586. The
        // other 32 of the 60 steps add none.
        const int aStep = 118, burst = 28;
        if (step >= burst) return;
        for (var i = 0; i < aStep; i++) create(ModelSpawnEnum.FX_SQUARE_APPEAR_STAY_PREPARADISE, 100 + i * 9, 100 + step * 18, OUTRO);
    }

    static void walls(int step)
    {
        if (step == 0) create(ModelSpawnEnum.FX_VARDUM_MID_BOSS, 640, 360, OUTRO);
        // The message waits for step 1, when the king has been through one game step; getFirst has
        // to find him by then.
        if (step == 1) GameScene.instance.enemyManager.getFirst<FxVardumMidBoss>()!.receiveMessage("squares3");
    }

    /// <summary>They are told again before they rest.</summary>
    static Action saws()
    {
        const int again = 220;
        var game = HazardFigures.loadScene();
        // Set after loadScene, which resets the statics, and before the spawn is created.
        MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.EXPERT;
        var bag = create(ModelSpawnEnum.BOSS_CLOSE_TO_ME, 640, 360, OUTRO);
        var step = 0;
        return () =>
        {
            // True on calls 2 and 222. With 100 warm-up calls the second falls on measured call
            // 122, so the saws are at work again before the 150 end.
            if (step++ % again == 1) bag.receiveMessage("animSaw");
            game.step();
        };
    }

    static Action lines()
    {
        const int rods = 10;
        var game = HazardFigures.loadScene();
        // Ten rods with num 10 make the 100 pieces. The outro is a hundred times the usual one, so
        // that they outlast the measurement.
        for (var i = 0; i < rods; i++) create(ModelSpawnEnum.FX_LINE_ROUND_SPIKES, 100 + i * 110, 100, OUTRO * 100, ("num", "10"), ("rotationSpeed", "1"));
        return game.step;
    }

    static Spawn create(ModelSpawn type, int x, int y, float outro, params (string Key, string Value)[] values)
    {
        var entry = MetaSpawn.createInTime(type, 0);
        entry.getTimeline().setWarning(0);
        entry.getTimeline().setOutro(outro);
        entry.metaParams.setX(x);
        entry.metaParams.setY(y);
        entry.metaParams.getMetaParamStr("customChoice").setValue("ENEMY_APPEAR_ROUND_SPIKES_1");
        // Applied last, so a value passed by the caller replaces a default set above under the
        // same key.
        foreach (var (key, value) in values) entry.metaParams.getMetaParamStr(key).setValue(value);
        return entry.createSpawn()!;
    }
}
