namespace Qvx.Game;

/// <summary>A world to play in: a camera and six managers of actors, stepped in a fixed order.</summary>
public class GameScene
{
    /// <summary>The scene made last, also after it was destroyed.</summary>
    public static GameScene instance = null!;

    public ActorObjectManager enemyManager = null!;
    public ActorObjectManager heroManager = null!;
    public ActorObjectManager itemManager = null!;
    public ActorObjectManager ammoManager = null!;
    public ActorObjectManager fxManager = null!;
    public ActorObjectManager logicManager = null!;
    public readonly VectorFlash<ActorObjectManager> allManagers = new(6);
    public CameraFlash camera = null!;
    public bool enabled = true;
    public bool destroyed;
    float m_gameSpeedBeforePause = 1;

    public GameScene() => instance = this;

    public bool IsPaused => !enabled;
    /// <summary>Others are ahead in the same song, and it is played on until it is where they are.</summary>
    public virtual bool isBehind => false;
    /// <summary>Nobody plays in it: it only turns behind a menu.</summary>
    public virtual bool isMenu => false;
    /// <summary>For how many steps a device must rest before whoever plays alone goes on with another one; null where that one is a friend's.</summary>
    public virtual int? handsOverAfter => null;

    public virtual void start()
    {
        camera = new CameraFlash(MainGame.instance);
        enemyManager = createManagers("Enemies");
        heroManager = createManagers("Heroes");
        itemManager = createManagers("items");
        ammoManager = createManagers("ammos");
        logicManager = createManagers("Logics");
        fxManager = createManagers("FXs");
        camera.start();
    }

    public ActorObjectManager createManagers(string debugName)
    {
        var manager = new ActorObjectManager { debugName = debugName };
        allManagers.push(manager);
        return manager;
    }

    public void update()
    {
        postUpdate();
        if (destroyed) return;
        camera.refresh();
        camera.actorForTransform.refresh();
    }

    public void postUpdate()
    {
        if (destroyed) return;
        camera.update();
        for (var i = 0; i < allManagers.length; i++) allManagers[i].update();
    }

    /// <summary>Starts what was added after its manager's turn.</summary>
    public void startNewChildren()
    {
        if (destroyed) return;
        for (var i = 0; i < allManagers.length; i++) allManagers[i].startNewChildren();
    }

    public virtual void destroy()
    {
        camera.destroy();
        for (var i = 0; i < allManagers.length; i++) allManagers[i].destroy();
        destroyed = true;
    }

    /// <summary>Takes an enemy that goes to a pool out of the scene in play. While scenes change, instance is the next one already.</summary>
    public static void letGo(Actor enemy)
    {
        MainGame.instance.gameSceneManager.gameScene?.enemyManager.remove(enemy);
        enemy.doNotDestroyFlag = false;
        enemy.name = "";
    }

    /// <summary>Stops the world and its clips; the screens go on.</summary>
    public void pause(bool b)
    {
        // a second pause must not store the speed of the first
        if (b && enabled)
        {
            m_gameSpeedBeforePause = GameSpeed.speed;
            GameSpeed.speed = 0;
        }
        else if (!b)
        {
            GameSpeed.speed = m_gameSpeedBeforePause;
            m_gameSpeedBeforePause = 1;
        }
        enabled = !b;
        var container = CameraFlash.mainCamera.gameVisualContainer.container!;
        container.skipEnterFrame = b;
        container.SetSkipEnterFrameRecur(b);
    }

    public void refreshAll()
    {
        for (var i = 0; i < allManagers.length; i++) allManagers[i].refresh();
    }

    public List<Actor> findActors(Type theClass)
    {
        List<Actor> found = [];
        foreach (var manager in allManagers) manager.appendAllInstanceOf(theClass, found);
        return found;
    }

    public Actor? findActorByName(string name)
    {
        foreach (var manager in allManagers)
            if (manager.findActorByName(name) is { } found)
                return found;
        return null;
    }

    public virtual Actor? getRandomHero()
    {
        var heroes = heroManager.actorList;
        return heroes.Count == 0 ? null : heroes[MathFlash.floorInt(MathFlash.random() * heroes.Count)];
    }

    public VectorFlash<Hero> GetAllHero()
    {
        var heroes = new VectorFlash<Hero>();
        foreach (var actor in heroManager.actorList) heroes.push((Hero)actor);
        return heroes;
    }
}

/// <summary>The base of every level.</summary>
public class GameplayScene : GameScene;
