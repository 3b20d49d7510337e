namespace Qvx.Game;

/// <summary>One behaviour of an actor. A subclass calls the base first in its own update, which starts it when needed.</summary>
public class ActorComponent
{
    public Actor? actor;
    public bool enabled = true;
    public bool started;
    public bool destroyed;
    public string debugInfo = "";

    public virtual void start() => started = true;

    public virtual void update()
    {
        if (!started) start();
    }

    public virtual void refresh() { }
    public virtual void destroy() => destroyed = true;
    public virtual void destroyAndRemoveFromActor() => actor?.removeComponent(this);
}

/// <summary>For deeds too small for a component of their own.</summary>
public class LogicActorCallback : ActorComponent
{
    public readonly CallbackGroup onStart = new();
    public readonly CallbackGroup onUpdate = new();
    public readonly CallbackGroup onDestroy = new();

    public override void start()
    {
        base.start();
        onStart.call();
    }

    public override void update()
    {
        base.update();
        onUpdate.call();
    }

    public override void destroy()
    {
        base.destroy();
        onDestroy.call();
    }
}
