/*
 * Measures broad costs of the running game: start-up, actor updates, level loading and random
 * formulas. BenchCommand calls each figure's delegate only when that figure is picked. Set-up such
 * as crowd runs once inside that delegate, before the warm-up, so just the returned action is
 * repeated and measured. levelReady is the exception, since it times a single load itself and has
 * no warm-up.
 */
using Qvx.Game;

namespace Qvx.Studio;

public static class AppFigures
{
    static readonly StartVariant START = new("Bench", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    /// <summary>
    /// formulas makes 1000 evaluations a call, so its milliseconds times 1000 are nanoseconds for
    /// one: 0.25 ms a call gives 250 ns. Its bytes are divided by 1000 for the same reason.
    /// </summary>
    public static readonly BenchCommand.Figure[] ALL =
    [
        new("game.start", "ms from nothing to the first screen, without pictures", () => BenchCommand.MedianMs(startGame, runs: 10, warmUp: 3)),
        new("actors.update", "ms for 4000 actors with 6 components each", () => BenchCommand.MedianMs(crowd(4000).update)),
        new("actors.churn", "bytes for adding and removing 200 a step", () => BenchCommand.Bytes(churn())),
        new("level.ready", "ms until the documents, timeline and music of a level are there", levelReady),
        new("formula.random", "ns for a formula with a random term", () => BenchCommand.MedianMs(formulas) * 1000),
        new("formula.random.bytes", "bytes for a formula with a random term", () => BenchCommand.Bytes(formulas) / 1000),
    ];

    static void startGame()
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        // Both objects are disposed within the timed call, the game before the host it runs on.
        using var game = new SteadyGame(host, START).startUp();
    }

    static double levelReady()
    {
        GameStatics.reset();
        using var host = new Host(new HostOptions { IsOffscreen = true });
        _ = new GameLoop(host);
        var isReady = false;
        // The clock starts once host and loop exist, so their construction is not counted.
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(
            ModelStoryCheckpointEnum.getFromSoundtrack(ModelSoundTrackEnum.CHRONOS), new Callback(() => isReady = true));
        while (!isReady) host.RunSteps(1);
        // Finish comes before the clock is read, so picture work that is still pending counts as
        // loading.
        host.Atlases.Finish();
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static ActorObjectManager crowd(int count)
    {
        var manager = new ActorObjectManager();
        for (var i = 0; i < count; i++)
        {
            var actor = new Actor();
            for (var j = 0; j < 6; j++) actor.addComponent<ActorComponent>(j == 0 ? new PhysicComponent() : new LogicActorCallback());
            manager.add(actor);
        }
        return manager;
    }

    static Action churn()
    {
        var manager = crowd(2000);
        var pool = new ActorPool<Actor>();
        var components = new ActorComponentPool<PhysicComponent>();
        return () =>
        {
            for (var i = 0; i < 200; i++)
            {
                // Reading by index while actors are destroyed relies on actorList keeping its
                // order until manager.update runs below.
                var oldest = manager.actorList[i];
                if (oldest.getComponent<PhysicComponent>() is { } physics) components.Pool(physics);
                oldest.destroy();
                pool.Pool(oldest);
            }
            manager.update();
            for (var i = 0; i < 200; i++)
            {
                // Pools are filled by the loop above, so new objects are made only when a pool has
                // none to give.
                var actor = pool.Unpool() ?? new Actor();
                actor.addComponent(components.Unpool() ?? new PhysicComponent());
                manager.add(actor);
            }
        };
    }

    // one value of a song after the other, as spawns read them; a thousand evaluations
    static void formulas()
    {
        // The factors for both formula figures in ALL rest on 500 rounds of two; change them
        // together.
        for (var i = 0; i < 500; i++)
        {
            FlashUtils.getResultOfFormula("100+random(200)");
            FlashUtils.getResultOfFormula("-(40+random(360))/2");
        }
    }
}
