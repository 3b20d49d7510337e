/*
 * Measures hazards in a real game scene, from a burst of 50 to a standing crowd of 2000. loadScene
 * builds the scene with art and heroes, and other benches use it too. create fills it with a mix
 * of kinds, half-asleep or live, held in place. burst times creating and destroying, while steady
 * creates once and hands out the game's own step.
 */
using Qvx.Game;

namespace Qvx.Studio;

public static class HazardFigures
{
    const int FEW = 50, CROWD = 2000;
    const float LONG = 100_000;

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("hazards.burst", "ms to create, start and end 50 hazards at once", () => BenchCommand.MedianMs(burst())),
        new("hazards.step", "ms a step for 50 hazards", () => BenchCommand.MedianMs(steady(FEW), 60, 60)),
        new("hazards.bytes", "bytes a step for the same", () => BenchCommand.Bytes(steady(FEW), 60, 60)),
        new("hazards.crowd", "ms a step for 2,000 of all kinds, 95th percentile", () => BenchCommand.TailMs(steady(CROWD), 300, 300)),
        new("hazards.crowd.bytes", "bytes a step for the same, median", () => BenchCommand.MedianBytes(steady(CROWD), 120, 120)),
    ];

    /// <summary>
    /// The lambdas in ALL read this only when a figure runs, so it may stand below them. Except
    /// also drops duplicates, and a kind added to the table joins the mix unless it is listed here.
    /// </summary>
    static readonly ModelSpawn[] KINDS =
    [
        .. HazardSpawns.TABLE.Select(row => ModelSpawnEnum.getFromId(row.Key))
            // a message, a group and what moves others or the camera are gone at once
            .Except(
            [
                ModelSpawnEnum.SQUARE_WAVE_MSG, ModelSpawnEnum.BEAM_GROUP, ModelSpawnEnum.PIVOT_ROTATE, ModelSpawnEnum.PIVOT_ROTATE_POS,
                ModelSpawnEnum.APPLY_EASING, ModelSpawnEnum.SEND_TO_BACK_FRONT, ModelSpawnEnum.EFFECT_GRAV, ModelSpawnEnum.EFFECT_VELOCITY,
                ModelSpawnEnum.EFFECT_CAM_BEAT, ModelSpawnEnum.EFFECT_CAM_SHAKE, ModelSpawnEnum.EFFECT_CAM_POS, ModelSpawnEnum.EFFECT_CAM_MOVE,
                ModelSpawnEnum.CAM_BREATH,
                // after five seconds each would be 176 shots
                ModelSpawnEnum.EXPLODING_SPIKES_BIG,
            ]),
    ];

    /// <summary>Awake they would add their shots.</summary>
    static readonly ModelSpawn[] SHOOTING =
    [
        ModelSpawnEnum.SQUARE_CORNER_WAVE, ModelSpawnEnum.TRIANGLE_SHOOT, ModelSpawnEnum.EXPLODING_SPIKES,
    ];

    internal static GameLoop loadScene()
    {
        GameStatics.reset();
        var game = new GameLoop(new Host(new HostOptions { HasWindow = false }));
        GalleryHazards.useArt(game.vqzFlash);
        game.mainGame.gameSceneManager.loadScene(new GameScene());
        // An actor of its own carries the collision logic, and the step after it lets the new
        // scene run once before heroes are added.
        new Actor().addComponent(new LogicAutoCollision());
        game.step();
        for (var i = 0; i < 4; i++)
        {
            var hero = new Actor();
            // Far below the hazards, which lie between y 100 and 599, so the heroes take part
            // without standing among them.
            hero.setPos(i * 300, 5000);
            Hero.allCollisionEnemy.push(CollisionCircleComponent.addToActor(hero));
        }
        return game;
    }

    /// <summary>Every second one hurts, the others warn. They stay where they are.</summary>
    static void create(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var type = KINDS[i % KINDS.Length];
            // The state alternates by whole rounds through KINDS: with 40 kinds, entries 0 to 39
            // would warn and 40 to 79 would be live. Kinds in SHOOTING warn in every round.
            var isWarning = i / KINDS.Length % 2 == 0 || Array.IndexOf(SHOOTING, type) >= 0;
            // A warning of LONG before a time of LONG begins at 0, so the hazard shows at once but
            // strikes far beyond the run.
            var entry = MetaSpawn.createInTime(type, isWarning ? LONG : 0);
            entry.getTimeline().setWarning(isWarning ? LONG : 0);
            entry.getTimeline().setOutro(LONG);
            entry.metaParams.setX(100 + i * 37 % 1080);
            entry.metaParams.setY(100 + i * 53 % 500);
            entry.metaParams.setSide(ModelSideEnum.RIGHT);
            // Spawns that come back null or have no physics are left as they are.
            if (entry.createSpawn() is { physicComponent: { } physic }) physic.enabled = false;
        }
        // burst never steps the game, so new hazards have to be started by hand.
        GameScene.instance.startNewChildren();
    }

    static Action burst()
    {
        loadScene();
        return () =>
        {
            create(FEW);
            // Both managers are emptied, so that each call begins without hazards from the last.
            GameScene.instance.enemyManager.destroy();
            GameScene.instance.fxManager.destroy();
        };
    }

    static Action steady(int count)
    {
        var game = loadScene();
        create(count);
        return game.step;
    }
}
