/*
 * Lets the camera sway by an effect on its transform actor, whose reach is dist times a strength
 * that a tween moves. The presets set reach and speed, then start the strength at 0 again. The
 * effect sits on the camera and not on this component's actor, so destroy has to remove it.
 */
namespace Qvx.Game;

/// <summary>Each preset begins from rest, or the view would jump.</summary>
public class LogicMapCavernCamBreath : ActorComponent
{
    const float CRASHED = 800;

    public readonly Point dist = new(20, 10);
    public EffectRotate? effectRotate = EffectRotate.addToActorAdvanced(CameraFlash.mainCamera.actorForTransform, 0, 0, 0.5f, 0.2f);
    /// <summary>How strong it is.</summary>
    public TweenNumberComponent? tween = new() { value = 0, gotoValue = 1, ease = 0.05f };

    public override void start()
    {
        // A second start would add the same tween to the actor again.
        if (started) return;
        base.start();
        actor!.addComponent(tween!);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        effectRotate!.xDistance = dist.x * tween!.value;
        effectRotate.yDistance = dist.y * tween.value;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The tween has an actor only if start has run. Once both fields are null, presets and
        // strength changes do nothing.
        if (tween is { actor: not null }) tween.destroyAndRemoveFromActor();
        if (effectRotate is { destroyed: false }) effectRotate.destroyAndRemoveFromActor();
        tween = null;
        effectRotate = null;
    }

    /// <summary>
    /// Dies down from the present strength, without a jump.
    /// </summary>
    public void stopBreath() => setStrength(tween?.value ?? 0, 0);
    public void startBreath() => setStrength(0, 1);
    /// <summary>
    /// Begins at three times the normal reach and settles to the goal already set; after stopBreath
    /// that goal is 0, so it fades out altogether.
    /// </summary>
    public void fastToNormal() => setStrength(3, tween?.gotoValue ?? 1);

    public void setForIndustryCloseToMe() => breathe(10, 10, 1, 1.5f);
    public void setForLastBoss2Intro() => breathe(10, 10, 3, 4.5f);
    public void setForBoatGamePlay() => setForLastBoss2Intro();
    public void setForIntenseMoment() => setForLastBoss2Intro();
    public void setForPortalOpen() => setForLastBoss2Intro();
    public void startFriendGoodbye() => breathe(5, 10, 0.1f, 0.5f);
    public void setForInsane() => startFriendGoodbye();
    public void setForNormal() => startFriendGoodbye();

    public void crashPlayer()
    {
        if (destroyed) return;
        setForIndustryCloseToMe();
        // The calm preset that follows also begins at strength 0, so the sway swells anew.
        CallbackTimerEffect.addWaitCallFctToActor(actor!, setForNormal, CRASHED, true);
    }

    void breathe(float x, float y, float speedX, float speedY)
    {
        if (effectRotate == null) return;
        dist.setTo(x, y);
        (effectRotate.speedRotX, effectRotate.speedRotY) = (speedX, speedY);
        startBreath();
    }

    void setStrength(float value, float gotoValue)
    {
        if (tween != null) (tween.value, tween.gotoValue) = (value, gotoValue);
    }
}
