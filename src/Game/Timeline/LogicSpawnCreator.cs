namespace Qvx.Game;

/// <summary>Walks along the timeline with the music and creates each entry when its warning starts.</summary>
public class LogicSpawnCreator(MetaSong? metaSong) : ActorComponent
{
    /// <summary>More than these are passed over, unless the song cannot do without them.</summary>
    public const int MAX_PER_FRAME = 50;

    readonly VectorFlash<ModelSpawn> ignoreList = new();

    public MetaSong? metaSong = metaSong;
    public DynamicMusic? sfxView;
    public int indexOfNext;
    public LogicLoopMusic? logicLoop;

    public override void update()
    {
        base.update();
        if (sfxView != null) checkForSpawn();
    }

    public void checkForSpawn()
    {
        if (metaSong?.allSpawnsInOrder is not { } entries) return;
        var position = sfxView!.position;
        for (var i = 0; indexOfNext < entries.Count && isDue(entries[indexOfNext], position); i++)
        {
            var entry = entries[indexOfNext++];
            if ((i < MAX_PER_FRAME || !entry.modelSpawn.canBeSkipped) && canCreateSpawn(entry)) entry.createSpawn();
        }
    }

    static bool isDue(MetaSpawn entry, float position) => position >= entry.getTimeline().timeWithWarning();

    public bool canCreateSpawn(MetaSpawn entry) => !isOutsideOfLoop(entry) && !isInIgnoreList(entry);
    public bool isOutsideOfLoop(MetaSpawn entry) => logicLoop is { isLooping: true } loop && !loop.contains(entry);
    public void addToIgnoreList(ModelSpawn modelSpawn) => ignoreList.push(modelSpawn);

    public bool isInIgnoreList(MetaSpawn entry)
    {
        for (var i = 0; i < ignoreList.length; i++)
            if (entry.modelSpawn.isEquals(ignoreList[i]))
                return true;
        return false;
    }

    /// <summary>Moves the music alone: what lies between is created at once, or again.</summary>
    public void putMusicToWithoutSkipping(float time)
    {
        if (sfxView == null || !enabled) return;
        sfxView.position = MathF.Max(0, time);
        sfxView.play();
    }

    public void putMusicTo(float time)
    {
        putMusicToWithoutSkipping(time);
        skipCallbackToCurrentPosition();
    }

    /// <summary>Passes over what is due already, but stops at what an active loop plays again.</summary>
    public void skipCallbackToCurrentPosition() => skip(logicLoop is { isLooping: true } ? logicLoop : null);
    public void skipCallbackToCurrentPositionNoLoopCheck() => skip(null);

    void skip(LogicLoopMusic? loop)
    {
        indexOfNext = 0;
        if (sfxView == null || metaSong?.allSpawnsInOrder is not { } entries) return;
        var position = sfxView.position;
        while (indexOfNext < entries.Count && isDue(entries[indexOfNext], position) && loop?.contains(entries[indexOfNext]) != true) indexOfNext++;
    }

    public void play()
    {
        indexOfNext = 0;
        putMusicTo(MathF.Truncate(sfxView?.position ?? 0));
    }

    public void stop() => sfxView?.stop();

    /// <summary>After a rewind some are spared: those whose flag says so.</summary>
    public static void destroyAllEnemies(bool exceptFlagged)
    {
        if (MainGame.instance.gameSceneManager.gameScene is { } scene)
        {
            clear(scene.enemyManager, exceptFlagged);
            clear(scene.fxManager, exceptFlagged);
        }
        SpawnPoolManager.ClearPools();
    }

    static void clear(ActorObjectManager manager, bool exceptFlagged)
    {
        if (exceptFlagged) manager.destroyExceptFlagged();
        else manager.destroy();
    }

    public override void destroy()
    {
        base.destroy();
        metaSong = null;
    }
}
