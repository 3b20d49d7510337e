/*
 * Draws one ball along a line into the boss, driven by a single tween whose value stands for the
 * way already covered. start builds the ball, its tween and the line; after a wait set by the
 * difficulty the tween gets its ease. Each refresh then places and scales ball and line by what is
 * left of the way. When the tween reaches 1, swallow makes the boss grow and removes this
 * component, and destroy takes ball and line along.
 */
namespace Qvx.Game;

/// <summary>A spiked ball that is drawn in from afar along a line; the boss swallows it and grows.</summary>
public class Boss1ChargingBeam(float randomNumber) : ActorComponent
{
    const int FROM = 1280;
    const float LINE_SCALE = 1.3168725f, LARGEST_BOSS = 2;

    public readonly float randomNumber = randomNumber;
    /// <summary>
    /// The one number sets both direction and pace: 0.25 gives a quarter turn here and a speed of
    /// 1.25 in start.
    /// </summary>
    public readonly float rotation = randomNumber * 360;
    public readonly Point v = new();
    public float speed = 1;
    public RoundSpikes spike = null!;
    public TweenEaseOutNumberComponent tweenNumber = null!;
    public RenderComponent renderComponent = null!;

    Spawn boss => (Spawn)actor!;
    MovieClip? line => renderComponent.animView.anim;

    public static Boss1ChargingBeam addToActor(Spawn boss, float randomNumber) => boss.addComponent(new Boss1ChargingBeam(randomNumber));

    public override void start()
    {
        base.start();
        (v.x, v.y) = (MyMath.myCos(rotation), MyMath.mySin(rotation));
        speed = randomNumber + 1;
        spike = new RoundSpikes { hasFxOnStart = false };
        // Only refresh may move the ball, so its own velocity is cleared. It also begins 1280 from
        // the boss, where a check against the camera's bounds could end it early.
        spike.physicComponent!.vx = spike.physicComponent.vy = 0;
        spike.logicDestroyOutSideOfCamBounds?.destroyAndRemoveFromActor();
        tweenNumber = TweenEaseOutNumberComponent.addToActor(spike);
        tweenNumber.gotoValue = 1;
        tweenNumber.callbackOnReach = new Callback(swallow);
        renderComponent = RenderComponent.addToActor(boss, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.FX_LINECHARGING_ANIM);
        renderComponent.animView.rotation = rotation;
        // speed is read when the wait ends, so a change made before then still counts.
        TimerBasedOnMusic.addWaitCallFctToActor(boss, () => tweenNumber.ease = speed * 0.04f, BossMoves.byDifficulty(1000, 500, 300));
        DangerZone.refreshDangerZone();
        refresh();
    }

    public override void update()
    {
        base.update();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (!started || destroyed || spike.destroyed) return;
        // Falls from 1 to 0. At 0.5 with speed 1.2 the ball is 640 away at scale 1.2 * (1.5 + 0.5)
        // = 2.4; on arrival it has shrunk to 0.6 and is fully transparent.
        var left = 1 - tweenNumber.value;
        spike.setPos(boss.px + v.x * FROM * left, boss.py + v.y * FROM * left);
        spike.setScale(speed * (3 * left + 0.5f));
        if (spike.renderComponent!.animView.anim is { } ball) ball.alpha = left;
        if ((line?.getChildByName("beamMc") as MovieClip)?.firstChild is not { } ray) return;
        ray.scaleX = LINE_SCALE * left;
        ray.scaleY = line!.scaleX;
    }

    void swallow()
    {
        EffectShake.addToActor(boss, 2, 2);
        var view = boss.renderComponent!.animView;
        // Each ball adds 0.015, so a boss at scale 1 reaches the limit of 2 with the 67th.
        view.setScale(MathF.Min(view.scaleX + 0.015f, LARGEST_BOSS));
        BossMoves.blink(boss, 3, 0.5f);
        // A squash still running is taken over and set back, so balls in quick succession do not
        // pile up effects.
        var squash = boss.getComponent<EffectSquash>() ?? EffectSquash.addToActor(boss);
        (squash.numRevolution, squash.rot, squash.speedRot, squash.xScaleMax, squash.yScaleMax) = (1, 0, 60, 0.1f, -0.1f);
        destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Ball and line exist only after start. The line hangs on the boss and would stay there if
        // it were not removed here.
        if (!started) return;
        renderComponent.destroyAndRemoveFromActor();
        spike.destroy();
    }
}
