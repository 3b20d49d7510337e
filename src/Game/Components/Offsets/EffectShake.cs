namespace Qvx.Game;

/// <summary>A steady random shake; a paused game stands still.</summary>
public class EffectShakeConstant : ActorComponent
{
    public float shakeForceX, shakeForceY;
    /// <summary>The offset in the actor's position now.</summary>
    public float shakeAppliedX, shakeAppliedY;
    public readonly CallbackGroup onShakeApplied = new();

    public static EffectShakeConstant addToActorConstant(Actor actor, int shakeX, int shakeY) =>
        actor.addComponent(new EffectShakeConstant { shakeForceX = Math.Abs(shakeX), shakeForceY = Math.Abs(shakeY) });

    public override void update()
    {
        base.update();
        takeBack();
        shakeAppliedX = (MathFlash.random() * shakeForceX - shakeForceX * 0.5f) * GameSpeed.speed;
        shakeAppliedY = (MathFlash.random() * shakeForceY - shakeForceY * 0.5f) * GameSpeed.speed;
        applyShake();
    }

    protected void takeBack()
    {
        if (actor == null) return;
        actor.px -= shakeAppliedX;
        actor.py -= shakeAppliedY;
    }

    public void applyShake()
    {
        actor!.px += shakeAppliedX;
        actor.py += shakeAppliedY;
        onShakeApplied.call();
    }

    /// <summary>For an owner that has just placed the actor anew.</summary>
    public void ResetShakeApplied() => shakeAppliedX = shakeAppliedY = 0;

    public override void destroy()
    {
        if (!destroyed) takeBack();
        ResetShakeApplied();
        base.destroy();
    }
}

/// <summary>A shake that dies away.</summary>
public class EffectShake : EffectShakeConstant
{
    public float speedFadeX = 0.9f, speedFadeY = 0.9f;

    public static EffectShake addToActor(Actor actor, float shakeX, float shakeY) =>
        actor.addComponent(new EffectShake { shakeForceX = shakeX, shakeForceY = shakeY });

    public override void update()
    {
        base.update();
        shakeForceX = fade(shakeForceX, speedFadeX);
        shakeForceY = fade(shakeForceY, speedFadeY);
        if (shakeForceX == 0 && shakeForceY == 0) destroyAndRemoveFromActor();
    }

    static float fade(float force, float speed) => force * speed < 1 ? 0 : force * speed;
}
