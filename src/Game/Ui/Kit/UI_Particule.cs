namespace Qvx.Game;

/// <summary>A small animation within a screen, played once and used again. Apart from the screens: who leaves a list makes the next one miss a step.</summary>
public class UI_Particule : Actor
{
    static readonly ActorPool<UI_Particule> m_pool = new();

    UI_Particule() => UIBase.uiFxManager.add(this);

    public static int PoolSize() => m_pool.Size;

    public static UI_Particule createParticule(DisplayObjectContainer container, ModelFlashAnimation anim, float x, float y)
    {
        var particle = m_pool.Unpool() ?? new UI_Particule();
        particle.renderComponent = RenderComponent.addToActorAgain(particle, container, anim);
        particle.setPos(x, y);
        particle.refresh();
        return particle;
    }

    public override void start()
    {
        base.start();
        renderComponent!.animView.addEndCallback(new Callback(destroy));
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
        UIBase.uiFxManager.remove(this);
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        UIBase.uiFxManager.add(this);
    }
}
