/*
 * Spawns spider effects for a song: one walks straight across, one hangs on a growing thread and
 * then falls, and two play a clip and end with it. Constructors choose layer, look and components;
 * applyParams then brings in the song's speed and angle, or draws a place. SpiderLittleRope
 * borrows SpiderLittle.wayOf for its velocity and keeps physics disabled until
 * onWarningTimeComplete switches it on. It also owns a second effect, the thread, which it moves,
 * stretches and destroys along with itself.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A small pair of dividers. It walks straight on until it has left the view.</summary>
public class SpiderLittle : EffectSpawn
{
    // drawn from above, its head down
    const int FACING = -90;

    public SpiderLittle()
    {
        show(layers.enemyVisual, FX_SPIDER_WALK_2);
        view.sendToBack();
        physicComponent = PhysicComponent.addToActor(this);
        addComponent(new LogicRotateBasedOnVelocity { offset = FACING });
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new SpiderLittle();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        (physicComponent!.vx, physicComponent.vy) = wayOf(m);
        refresh();
    }

    /// <summary>Its velocity, as a song tells it.</summary>
    public static (float X, float Y) wayOf(MetaSpawnParamGroup m)
    {
        // Angles are in degrees and y grows downwards: speed 5 at angle 90 gives (0, 5), straight
        // down.
        float speed = m.getNumber(ModelParamEnum.SPEED), angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        return (speed * MyMath.myCos(angle), speed * MyMath.mySin(angle));
    }
}

/// <summary>One that waits while its thread grows, and then falls along it.</summary>
public class SpiderLittleRope : EffectSpawn
{
    const int FACING = 90, LONGEST = 15;
    const float PULL = 0.1f;

    GameEffect? fxFil;

    public SpiderLittleRope()
    {
        show(layers.backFxVisual, FX_SPIDER_WARNING);
        physicComponent = PhysicComponent.addToActor(this);
        // The velocity set in applyParams serves only for facing during the warning; with physics
        // enabled it would move off at once.
        physicComponent.enabled = false;
        addComponent(new LogicRotateBasedOnVelocity { offset = FACING });
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new SpiderLittleRope();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var (vx, vy) = SpiderLittle.wayOf(m);
        // it looks where it will fall to
        (physicComponent!.vx, physicComponent.vy) = (vx, vy);
        (physicComponent.gravX, physicComponent.gravY) = (PULL * vx, PULL * vy);
        // If params are applied again, the earlier thread has to go first; once the field is
        // overwritten, nothing here could destroy it.
        fxFil?.destroy();
        fxFil = GameEffect.createFx(layers.backFxVisual, FX_SPIDER_FIL, px, py);
        fxFil.renderComponent!.animView.rotation = MyMath.GetRotationFromVelocity(vx, vy);
        stretch(0);
    }

    void stretch(float length)
    {
        if (fxFil?.renderComponent?.animView.anim?.firstChild is { } thread) thread.scaleX = length;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        fxFil?.setPos(px, py);
        // The thread's scale follows the elapsed share of the warning: with 0.6 left it is 0.4 *
        // 15 = 6.
        if (timeline.isInWarningTime()) stretch((1 - timeline.getTimeLeftWarningPrct()) * LONGEST);
    }

    public override void onWarningTimeComplete()
    {
        // Comes before enabling, so that the fall does not start with the velocity kept for
        // facing. The pull is a tenth of that velocity and points the same way, along the thread.
        physicComponent!.stopMovement();
        physicComponent.enabled = true;
        renderComponent!.setAnim(FX_SPIDER_WALK);
        var puff = GameEffectPlayOnce.createStaticFx(layers.backFxVisual, HERO_DASH_ANIM, px, py);
        puff.renderComponent!.animView.setScale(0.5f);
        puff.renderComponent.animView.anim!.alpha = 0.5f;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxFil?.destroy();
    }
}

/// <summary>It looks in from above, and is gone again.</summary>
public class SpiderAngry : EffectSpawn
{
    const int BORDER = 100, ABOVE = 30;

    public SpiderAngry()
    {
        show(layers.enemyVisual, FX_SPIDER_ANGRY);
        view.isLooping = false;
        endWithClip();
    }

    public static Spawn create() => new SpiderAngry();

    /// <summary>Its place is always drawn, whatever the song says.</summary>
    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Replaces the position left by the base call. Draws 0 and 1 are separate, and the second
        // puts it 0 to 30 above the top edge.
        px = CameraFlash.mainCamera.getRandomXInBoundsAwayFromBorder(draw(0), BORDER);
        py = CameraFlash.mainCamera.boundsFOV.top - ABOVE * draw(1);
        refresh();
    }
}

/// <summary>Little ones hold up a sign.</summary>
public class SpiderAnimPancarte : EffectSpawn
{
    public SpiderAnimPancarte()
    {
        show(layers.foreFxVisual, FX_SPIDERS_PANCARTE_ANIM);
        endWithClip();
    }

    public static Spawn create() => new SpiderAnimPancarte();
}
