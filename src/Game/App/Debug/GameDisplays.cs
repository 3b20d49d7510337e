/*
 * Supplies the text of debug panels for player slots, pool sizes, loaded asset bundles and recent
 * log messages. Each class hands its layout numbers to DebugDisplay and returns its text from
 * write. The first three read live state at each call, while the log panel gathers messages as
 * Log.Written raises them and write returns the text joined so far. That panel has to be destroyed
 * to stop listening.
 */
using System.Text;

namespace Qvx.Game;

public class PlayerManagerDebugger() : DebugDisplay(16, 600, 11)
{
    protected override string write()
    {
        var text = new StringBuilder("PlayerManager\n");
        for (var i = 0; i < PlayerManager.instance.metaPlayers.length; i++)
        {
            var slot = PlayerManager.instance.metaPlayers[i];
            text.Append($"Player {i + 1} ({slot.modelPlayerType.id}) Contr.Type= {slot.modelPlayerControlType.getText()}");
            // The controller id is printed only for slots whose control type is a controller.
            if (slot.modelPlayerControlType.isController()) text.Append($", Contr.ID= {slot.m_controllerId}");
            text.Append($", joysticks={slot.inputPlayer.joysticks.Count}, clientId={slot.clientId}, onlineId={slot.onlinePlayerId}");
            text.Append($", onlinePlayerBp={slot.onlinePlayerBp}, onlineLvlLoaded={slot.onlineLevelIsLoaded}\n");
        }
        return text.ToString();
    }
}

public class PoolDebugger() : DebugDisplay(16, 20)
{
    const string HEADER = "Pool Debugger\n";

    protected override string write() => HEADER
        + $"RenderComponent: {RenderComponent.GetPoolSize()}\n"
        + $"PhysicComponent: {PhysicComponent.GetPoolSize()}\n"
        + $"CollisionCircleComponent: {CollisionCircleComponent.PoolSize()}\n"
        + $"TimelineSpawnComponent: {TimelineSpawnComponent.PoolSize()}\n"
        + $"ShadowRenderComponent: {ShadowRenderComponent.GetPoolSize()}\n"
        + $"EffectScaleBackTo1: {EffectScaleBackTo1.PoolSize()}\n"
        + $"LogicDestroyOutsideOfCamBounds: {LogicDestroyOutsideOfCamBounds.PoolSize()}\n"
        + $"LogicFadeInAlphaToDestroy: {LogicFadeInAlphaToDestroy.PoolSize()}\n"
        + $"LogicSlowDownFadeOut: {LogicSlowDownFadeOut.PoolSize()}\n"
        + $"LogicListenToSpawnMsg: {LogicListenToSpawnMsg.PoolSize()}\n"
        + $"SpriteCache: {FlashDisplayObjectCache.GetCacheSizeStr()}\n"
        + $"FlashAnimationCache: {AnimationManager.factoryCache.PoolSize()}\n"
        + $"SpawnPoolManager: {SpawnPoolManager.PoolManagerSize()}\n"
        + $"GameEffectPlayOnce: {GameEffectPlayOnce.PoolSize()}\n"
        + $"UI_Particule: {UI_Particule.PoolSize()}\n"
        + $"FxSquareAppearOptimized: {FxSquareAppearOptimized.PoolSize()}\n"
        + $"FxDNALineParticle: {FxDNALineParticle.PoolSize()}\n";
}

public class AssetBundleDebugger() : DebugDisplay(740, 20, 9)
{
    protected override string write() =>
        "AssetBundles loaded\n" + string.Concat(AssetManager.GetBundleList().Select(bundle => bundle.name + "\n"));
}

/// <summary>The last messages of the log. Warnings and errors stand out enough where they are.</summary>
public class OnScreenLogQVX : DebugDisplay
{
    /// <summary>
    /// The display made last; each constructor call replaces it.
    /// </summary>
    public static OnScreenLogQVX? instance;

    readonly List<string> logList = [];
    readonly int logDisplayMax = 12;
    string myLog = "";

    public OnScreenLogQVX() : base(16, 330)
    {
        instance = this;
        Log.Written += listen;
    }

    public override void destroy()
    {
        base.destroy();
        // The event holds a reference to this display, so without this line it would be kept alive
        // and go on receiving messages.
        Log.Written -= listen;
    }

    void listen(LogLevel level, string text)
    {
        // Messages that come before the display has an actor, or while that actor is disabled, are
        // dropped and not shown later.
        if (actor?.enabled == true) HandleLog(text, "", level);
    }

    public void HandleLog(string logString, string stackTrace, LogLevel type)
    {
        if (type == LogLevel.Info) AddMessage(" [Log] : " + logString);
    }

    public void AddMessage(string message)
    {
        // loading writes from the background
        lock (logList)
        {
            // The count is tested before the new entry goes in, so the list settles at 13: with 12
            // entries nothing is removed and one is added, with 13 the oldest makes room.
            if (logList.Count > logDisplayMax) logList.RemoveAt(0);
            logList.Add("\n" + message);
            // Joined once per message and under the lock, so write can hand out a finished,
            // immutable string without locking or walking the list.
            myLog = string.Concat(logList);
        }
    }

    protected override string write() => myLog;
}
