/*
 * Measures reading a song, spawning enemies and testing collisions. Each method prepares its data
 * once and returns the action that BenchCommand repeats. The enemy figures use a scene without the
 * full game loop, so they call the work under test directly instead of stepping a game.
 */
using Qvx.Engine;
using Qvx.Game;

namespace Qvx.Studio;

public static class TimelineFigures
{
    const int ENTRIES = 3000;

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("song.read", "ms for a song of 3000 entries", () => BenchCommand.MedianMs(readSong())),
        new("spawns.burst", "ms to create and end 50 enemies at once", () => BenchCommand.MedianMs(burst())),
        new("collisions.step", "ms for 1500 enemies that attack 4 heroes", () => BenchCommand.MedianMs(attackers(1500), warmUp: 2000)),
        new("collisions.bytes", "bytes for 1500 enemies that attack 4 heroes", () => BenchCommand.Bytes(attackers(1500))),
    ];

    static Action readSong()
    {
        var song = new MetaSong();
        for (var i = 0; i < ENTRIES; i++)
        {
            // Goes through the spawn types at index 1 to 20 in turn, at times 50 apart.
            var entry = MetaSpawn.createInTime(ModelSpawnEnum.getFromIndex(i % 20 + 1), i * 50);
            entry.metaParams.setX(i % 1280);
            song.metaLayerGroup!.getAt(0)!.addSpawn(entry);
        }
        song.refreshAllSpawnInOrder();
        // Written once, so the action times only reading and restoring references.
        var file = SongFile.write(song);
        return () => SongFile.read(file).RefreshReferences();
    }

    static void loadScene()
    {
        GameStatics.reset();
        var game = new MainGame(new KarvoskFlashManager(new Host(new HostOptions { HasWindow = false })));
        game.init();
        game.gameSceneManager.loadScene(new GameScene());
    }

    static Action burst()
    {
        loadScene();
        var entry = MetaSpawn.createInTime(ModelSpawnEnum.BOMB, 1000);
        return () =>
        {
            // All 50 enemies share one entry; destroying them ends the call with none left over
            // for the next.
            for (var i = 0; i < 50; i++) new Ball().initWithMetaspawn(entry);
            GameScene.instance.enemyManager.destroy();
        };
    }

    static Action attackers(int count)
    {
        loadScene();
        for (var i = 0; i < 4; i++)
        {
            var hero = new Actor();
            // Heroes stand at x 0, 300, 600 and 900 on y 0, and the enemies in a row at y 300, one
            // unit apart.
            hero.setPos(i * 300, 0);
            Hero.allCollisionEnemy.push(CollisionCircleComponent.addToActor(hero));
        }
        var circles = new CollisionCircleComponent[count];
        for (var i = 0; i < count; i++)
        {
            circles[i] = new Ball().circleColComponent!;
            circles[i].actor!.setPos(i, 300);
        }
        return () =>
        {
            // Only the circles are updated, so movement and drawing stay out of the result.
            foreach (var circle in circles) circle.update();
        };
    }

    sealed class Ball : Enemy
    {
        /// <summary>
        /// Left empty so that no random place is chosen, and each run measures the same layout.
        /// </summary>
        public override void setRandomPos() { }
    }
}
