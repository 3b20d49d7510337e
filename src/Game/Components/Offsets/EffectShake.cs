namespace Qvx.Game;

/// <summary>A steady random shake; a paused game stands still.</summary>
public class EffectShakeConstant : ActorComponent
{
    /// <summary>Of the whole picture: large things that jump in every step are light that flickers.</summary>
    const float CALM = 0.15f;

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
        var strength = AppearLooks.isCalm && actor == CameraFlash.mainCamera?.actorForTransform ? CALM : 1;
        shakeAppliedX = strength * draw(shakeForceX);
        shakeAppliedY = strength * draw(shakeForceY);
        applyShake();
    }

    /// <summary>For whoever compares two plays: nothing else may differ from one machine to another.</summary>
    public static bool areOff;

    static float draw(float force) => areOff ? 0 : (MathFlash.random() * force - force * 0.5f) * GameSpeed.speed;

    void takeBack() => actor?.moveBy(-shakeAppliedX, -shakeAppliedY);

    public void applyShake()
    {
        actor!.moveBy(shakeAppliedX, shakeAppliedY);
        onShakeApplied.call();
    }

    /// <summary>After somebody has set the actor down: what was added before is gone, and must not be taken back.</summary>
    public void ResetShakeApplied() => shakeAppliedX = shakeAppliedY = 0;

    public override void destroy()
    {
        base.destroy();
        takeBack();
        ResetShakeApplied();
    }
}

/// <summary>A shake that dies away.</summary>
public class EffectShake : EffectShakeConstant
{
    public float speedFadeX = 0.9f, speedFadeY = 0.9f;

    /// <param name="fade">What is left of it a step later.</param>
    public static EffectShake addToActor(Actor actor, float shakeX, float shakeY, float fade = 0.9f) =>
        actor.addComponent(new EffectShake { shakeForceX = shakeX, shakeForceY = shakeY, speedFadeX = fade, speedFadeY = fade });

    public override void update()
    {
        base.update();
        shakeForceX = fade(shakeForceX * speedFadeX);
        shakeForceY = fade(shakeForceY * speedFadeY);
        if (shakeForceX == 0 && shakeForceY == 0) destroyAndRemoveFromActor();
    }

    internal static float fade(float force) => force < 1 ? 0 : force;
}
