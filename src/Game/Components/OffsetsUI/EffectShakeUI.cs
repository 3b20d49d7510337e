/*
 * Shakes a display object's position or rotation by random whole numbers. In each update the last
 * offset is taken back, a new one is drawn from the force and added, and destroy() takes out the
 * one that remains. EffectShakeUI and EffectShakeRotateUI then shrink the force and remove
 * themselves when it has run out. All of them draw through EffectShakeConstantUI.draw(), so
 * EffectShakeConstant.areOff stills them together.
 */
namespace Qvx.Game;

/// <summary>A steady shake of one display object, by whole units, at any game speed.</summary>
public class EffectShakeConstantUI : ActorComponent
{
    public float shakeForceX, shakeForceY;
    public int shakeAppliedX, shakeAppliedY;
    public DisplayObject visual = null!;

    public static EffectShakeConstantUI addToActorConstant(Actor actor, DisplayObject visual, int shakeX, int shakeY) =>
        actor.addComponent(new EffectShakeConstantUI { visual = visual, shakeForceX = shakeX, shakeForceY = shakeY });

    public override void update()
    {
        base.update();
        takeBack();
        shakeAppliedX = draw(shakeForceX);
        shakeAppliedY = draw(shakeForceY);
        visual.moveBy(shakeAppliedX, shakeAppliedY);
    }

    /// <summary>
    /// Force 10 and a random 0.2 give 2 - 5 = -3; a random 0.99 gives 4.9, so 4. Floor keeps the
    /// steps equally wide, where a plain cast would round towards zero from both sides and favour
    /// 0.
    /// </summary>
    internal static int draw(float force) => EffectShakeConstant.areOff ? 0 : (int)Math.Floor((double)MathFlash.random() * force - force * 0.5);

    void takeBack()
    {
        visual.moveBy(-shakeAppliedX, -shakeAppliedY);
        shakeAppliedX = shakeAppliedY = 0;
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}

/// <summary>A shake of one display object that dies away.</summary>
public class EffectShakeUI : EffectShakeConstantUI
{
    public float speedFadeX = 0.9f, speedFadeY = 0.9f;

    public static EffectShakeUI addToActor(Actor actor, DisplayObject visual, int shakeX, int shakeY) =>
        actor.addComponent(new EffectShakeUI { visual = visual, shakeForceX = shakeX, shakeForceY = shakeY });

    /// <summary>
    /// At 1 the shake never fades; at 0 it ends after one update.
    /// </summary>
    public void setFade(float n) => speedFadeX = speedFadeY = n;

    public override void update()
    {
        // Shakes before the force fades, so the first shake has the full force.
        base.update();
        // What falls below 1 becomes 0: a force of 10 is gone after 22 updates. A negative force
        // is below 1 too and ends after one.
        shakeForceX = EffectShake.fade(shakeForceX * speedFadeX);
        shakeForceY = EffectShake.fade(shakeForceY * speedFadeY);
        // Waits for both axes, so the weaker one may rest while the other still shakes.
        if (shakeForceX == 0 && shakeForceY == 0) destroyAndRemoveFromActor();
    }
}

/// <summary>A rattle by whole degrees that dies away.</summary>
public class EffectShakeRotateUI : ActorComponent
{
    public float rotateForce;
    public int rotateApplied;
    public float speedFadeRot = 0.9f;
    public DisplayObject visual = null!;

    public static EffectShakeRotateUI addToActor(Actor actor, DisplayObject visual, float rotationForce)
    {
        // Checked in debug only, but visual must be set in any case, as update() and destroy()
        // write to it unchecked.
        if (VersionInfo.isDebug && visual == null) throw new ArgumentNullException(null, "EffectShakeRotateUI :: visual should not be null");
        return actor.addComponent(new EffectShakeRotateUI { visual = visual!, rotateForce = rotationForce });
    }

    public override void update()
    {
        base.update();
        visual.rotation -= rotateApplied;
        visual.rotation += rotateApplied = EffectShakeConstantUI.draw(rotateForce);
        rotateForce *= speedFadeRot;
        // A force of 20 falls below 1 after 29 updates; removal then also takes the last angle
        // out.
        if (rotateForce < 1) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        visual.rotation -= rotateApplied;
        rotateApplied = 0;
    }
}
