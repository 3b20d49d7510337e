/*
 * Measures the press as it attacks, enters and comes under fire. Each method loads a fresh scene
 * through HazardFigures.loadScene, which resets the game statics, so the boss must be created
 * after it. The returned action then plays one step, with its messages or shots, for
 * BenchCommand.TailMs to repeat.
 */
using Qvx.Game;

namespace Qvx.Studio;

/// <summary>The press with all that it has: many small parts, each of which moves by itself.</summary>
public static class BossFigures
{
    /// <summary>
    /// Of 600 sorted times TailMs takes index 600 * 0.95 = 570, so 29 slower steps lie above the
    /// result.
    /// </summary>
    const int MANY = 600;

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("boss.jaws", "ms a step for the press with jaws, arms, slime and scraps, 95th percentile", () => BenchCommand.TailMs(jaws(), MANY, 300)),
        new("boss.arch", "ms a step for the press under fire behind its arch, 95th percentile", () => BenchCommand.TailMs(underFire(null), MANY, 300)),
        new("boss.enters", "ms in which it comes with its jaws", () => BenchCommand.TailMs(enters(), 40, 10)),
        new("boss.ring", "ms a step for the same in its ring", () => BenchCommand.TailMs(underFire("createForegroundTillItsOverRound"), MANY, 300)),
    ];

    static Action jaws()
    {
        const int beat = 20;
        var game = HazardFigures.loadScene();
        var boss = (BossFinal2)BossFinal2.create();
        foreach (var word in new[] { "showBackgroundIntro", "startSlug", "spinWiggle", "attackAllSide" }) boss.receiveMessage(word);
        var step = 0;
        return () =>
        {
            // The first test sees the count before it rises, the second after: pulses come on
            // calls 1, 21, 41, attacks on calls 80, 160, each just before a pulse.
            if (step++ % beat == 0) boss.receiveMessage("pulse");
            if (step % (4 * beat) == 0) boss.receiveMessage("attackWeaponSpreadCenter");
            game.step();
        };
    }

    static Action enters()
    {
        var game = HazardFigures.loadScene();
        return () =>
        {
            BossFinal2.create();
            game.step();
        };
    }

    /// <summary>Four heroes shoot past everything, so that it stays as it is.</summary>
    static Action underFire(string? ring)
    {
        const int pause = 5, heroes = 4;
        var game = HazardFigures.loadScene();
        var boss = (BossFinal2)BossFinal2.createTillItsOver();
        if (ring != null) boss.receiveMessage(ring);
        var step = 0;
        return () =>
        {
            // Every fifth call fires four shots side by side, at 900, 920, 940 and 960.
            if (step++ % pause == 0)
                for (var i = 0; i < heroes; i++)
                    WeaponComponent.shootAmmo(typeof(FullPowerAmmo), Enemy.allCollision, 900 + i * 20, 300, 0, -10);
            game.step();
        };
    }
}
