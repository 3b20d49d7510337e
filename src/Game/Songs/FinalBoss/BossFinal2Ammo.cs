/*
 * Flies a shot that starts at ten times its velocity and eases back to it, turning and growing as
 * it goes. Whoever makes it sets velocity and flags before start(), which reads them once;
 * update() does the rest.
 */
namespace Qvx.Game;

/// <summary>It shoots out, slows down to its velocity, and grows on the way. It hurts nobody.</summary>
public class BossFinal2Ammo : Ammo
{
    const int BURST = 10;
    const float START_SCALE = 0.33f, GROWS = 0.02f, SLOWS = 0.2f;

    /// <summary>The velocity that it comes down to.</summary>
    public readonly Point startPos = new();
    public bool speedUpOnStart = true, scaleUp = true;
    public readonly EffectRotate effectRotate;
    /// <summary>Degrees a step.</summary>
    public float rotateAnimSpeed = 5;

    public BossFinal2Ammo()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.BOSS_FINAL_BOSS_2_AMMO_ANIM);
        view.gotoAndPlayRandomFrame();
        view.setScale(START_SCALE);
        physicComponent = PhysicComponent.addToActor(this);
        effectRotate = EffectRotate.addToActorAdvanced(this, 5, 5, 5, 5);
    }

    protected override bool hurtsByCircle => false;
    FlashAnimationView view => renderComponent!.animView;

    public override void start()
    {
        base.start();
        var physic = physicComponent!;
        view.rotation = MyMath.GetRotationFromVelocity(physic.vx, physic.vy);
        if (!speedUpOnStart) return;
        startPos.setTo(physic.vx, physic.vy);
        // A velocity of 3 starts at 30, then each update takes away a fifth of the excess: 24.6,
        // then 20.28.
        physic.vx *= BURST;
        physic.vy *= BURST;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // From 0.33 this takes 34 steps and ends just above 1.
        if (scaleUp && view.scaleX < 1) view.setScale(view.scaleX + GROWS);
        view.rotation += rotateAnimSpeed;
        // Without the burst the velocity is left to the physics, so gravity can bend the flight.
        if (!speedUpOnStart) return;
        physicComponent!.vx += (startPos.x - physicComponent.vx) * SLOWS;
        physicComponent.vy += (startPos.y - physicComponent.vy) * SLOWS;
    }
}
