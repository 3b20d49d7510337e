namespace Qvx.Game;

/// <summary>The everyday particle: plays once, ends, and waits in a pool for its next turn.</summary>
public class GameEffectPlayOnce : GameEffect
{
    static readonly ActorPool<GameEffectPlayOnce> m_pool = new();

    Callback m_destroyCallback = null!;
    PhysicComponent? lastPhysic;

    public static int PoolSize() => m_pool.Size;

    public override void Init()
    {
        base.Init();
        m_destroyCallback ??= new Callback(destroy);
    }

    public static GameEffectPlayOnce createStaticFx(DisplayObjectContainer visualContainer, ModelFlashAnimation animId, float x, float y)
    {
        var effect = m_pool.Unpool() ?? new GameEffectPlayOnce();
        effect.renderComponent = RenderComponent.addToActorAgain(effect, visualContainer, animId);
        effect.setPos(x, y);
        effect.refresh();
        return effect;
    }

    /// <summary>Lets it fly, with the component of its last life if it had one.</summary>
    public PhysicComponent addPhysic()
    {
        physicComponent = lastPhysic;
        return physicComponent = PhysicComponent.addToActorAgain(this);
    }

    public override void start()
    {
        base.start();
        renderComponent!.animView.addEndCallback(m_destroyCallback);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_pool.Pool(this);
    }

    public override void OnPool()
    {
        base.OnPool();
        // while scenes change, GameScene.instance is the next one already
        MainGame.instance.gameSceneManager.gameScene?.fxManager.remove(this);
        lastPhysic = physicComponent ?? lastPhysic;
        physicComponent = null;
        collisionComponent = null;
        doNotDestroyFlag = false;
        name = "";
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        Init();
    }
}
