namespace Qvx.Game;

/// <summary>Ends its actor once it has fallen past a height.</summary>
public class LogicDestroyOnReachY : ActorComponent
{
    public float yToReach = 200;
    public Callback? callbackOnReach;
    /// <summary>Off: only this component goes.</summary>
    public bool destroyActorOnReach = true;

    public override void update()
    {
        base.update();
        if (actor!.py < yToReach) return;
        if (destroyActorOnReach) actor.destroy();
        else destroyAndRemoveFromActor();
        callbackOnReach?.call();
    }
}

/// <summary>Ends its actor once it has left a rectangle, at once or with a fade.</summary>
public class LogicDestroyOutsideOfBounds : ActorComponent
{
    public Rectangle bounds = new();
    public bool destroyWithFadeOut;
    public float fadeOutSpeed = 0.05f;

    public static LogicDestroyOutsideOfBounds addToActor(Actor actor, Rectangle bounds, bool fadeOutDestroy, float fadeOutSpeed) =>
        actor.addComponent(new LogicDestroyOutsideOfBounds { bounds = bounds.clone(), destroyWithFadeOut = fadeOutDestroy, fadeOutSpeed = fadeOutSpeed });

    public bool isOutsideOfBounds(Actor actor) => !bounds.contains(actor.px, actor.py);

    public override void update()
    {
        base.update();
        if (!isOutsideOfBounds(actor!)) return;
        if (!destroyWithFadeOut)
        {
            actor!.destroy();
            return;
        }
        var fade = LogicFadeInAlphaToDestroy.addToActor(actor!);
        fade.wait = 0;
        fade.alphaFadeSpeed = fadeOutSpeed;
        destroyAndRemoveFromActor();
    }
}
