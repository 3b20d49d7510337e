/*
 * Fades or slows an actor over a number of updates. For a fade, attach prepares the component,
 * update counts the wait down and then lowers alpha, and onFaded decides what the end means. The
 * pooled kinds go back to their pool in destroy, so a reference kept after that may point to a
 * component serving another actor.
 */
namespace Qvx.Game;

/// <summary>Waits, then fades the actor's clip out.</summary>
public class LogicFadeInAlpha : ActorComponent
{
    public float wait, alpha, alphaFadeSpeed;
    /// <summary>The wait stops with the game.</summary>
    public bool useGameSpeed;

    public LogicFadeInAlpha() => Init();

    public static LogicFadeInAlpha addToActor(Actor actor) => attach(actor, new LogicFadeInAlpha());

    protected static T attach<T>(Actor actor, T fade) where T : LogicFadeInAlpha
    {
        // A component from the pool still carries the values of its last owner.
        fade.Init();
        // Begins at the clip's present alpha, so a half transparent clip does not flash up first.
        if (actor.renderComponent?.animView.anim is { } clip) fade.alpha = clip.alpha;
        return actor.addComponent(fade);
    }

    public void Init()
    {
        wait = 60;
        alpha = 1;
        alphaFadeSpeed = 0.05f;
        useGameSpeed = true;
    }

    public override void update()
    {
        base.update();
        if (wait > 0)
        {
            wait -= useGameSpeed ? GameSpeed.forward : 1;
            return;
        }
        // From 1 at 0.05 an update, the fade takes about 20 updates once the wait is over.
        alpha -= alphaFadeSpeed;
        if (alpha <= 0) onFaded();
        else if (actor!.renderComponent?.animView.anim is { } clip) clip.alpha = alpha;
    }

    /// <summary>It stays attached; its owner removes it and gives the alpha back.</summary>
    protected virtual void onFaded() => destroy();
}

/// <summary>Waits, fades the actor's clip out and ends the actor.</summary>
public class LogicFadeInAlphaToDestroy : LogicFadeInAlpha
{
    static readonly ActorComponentPool<LogicFadeInAlphaToDestroy> m_pool = new();

    public static int PoolSize() => m_pool.Size;
    public static new LogicFadeInAlphaToDestroy addToActor(Actor actor) => attach(actor, m_pool.Unpool() ?? new LogicFadeInAlphaToDestroy());

    protected override void onFaded() => actor!.destroy();

    public override void destroy()
    {
        // A second call would pool the same component twice, and two actors could then share it.
        if (destroyed) return;
        base.destroy();
        m_pool.Pool(this);
    }
}

/// <summary>Slows its actor down.</summary>
public class LogicSlowDownFadeOut : ActorComponent
{
    static readonly ActorComponentPool<LogicSlowDownFadeOut> m_pool = new();

    public readonly Point ease = new(0.95f, 0.95f);

    public static int PoolSize() => m_pool.Size;

    public static LogicSlowDownFadeOut addToActor(Actor actor)
    {
        var brake = m_pool.Unpool() ?? new LogicSlowDownFadeOut();
        // The point is readonly but its coordinates are not, so a former owner's changes are
        // undone here.
        brake.ease.x = brake.ease.y = 0.95f;
        return actor.addComponent(brake);
    }

    public override void update()
    {
        base.update();
        if (actor!.physicComponent is not { } physic) return;
        // At 0.95 about half the speed is left after 14 updates.
        physic.vx *= ease.x;
        physic.vy *= ease.y;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_pool.Pool(this);
    }
}
