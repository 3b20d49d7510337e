/*
 * Grows a spiked ball on the spot while its warning runs, then lets it accelerate in one direction
 * with a trail of puffs. applyParams sets the pull, the size and the look; start makes the clip
 * visible, though still at alpha 0 and with its colliders off. update then fades and grows it by
 * the share of the warning that has passed. onWarningTimeComplete is the switch that turns on
 * physics, trail and colliders together, after which update only holds the full size.
 */
namespace Qvx.Game;

/// <summary>A spiked ball that grows while it warns, and then speeds away. It hurts by its art.</summary>
public class FxCitySkiesDiamond : EffectSpawn
{
    const float SMALL = 0.1f, TRAIL = 1.5f, TRAIL_FALLS = 0.9f;

    public float scale = 1;
    public readonly LogicRotate logicRotate;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_10_ANIM;
    public readonly LogicCreateParticleTrail logicCreate;

    public FxCitySkiesDiamond()
    {
        show(layers.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.enabled = false;
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.rotateSpeed = -2;
        logicCreate = addComponent(new LogicCreateParticleTrail { enabled = false });
        logicCreate.callbackOnEmit.addCallback(new Callback(onEmitParticle));
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        hide();
    }

    public static Spawn create() => new FxCitySkiesDiamond();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        float angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET), speed = m.getNumber(ModelParamEnum.SPEED);
        // SPEED goes into gravity and not into velocity, so the ball gathers pace; the pull waits
        // unused until physicComponent is enabled.
        physicComponent!.gravX = MyMath.myCos(angle) * speed;
        physicComponent.gravY = MyMath.mySin(angle) * speed;
        // SIZE is in hundredths: 50 gives a scale of 0.5, which the ball reaches by the end of the
        // warning before it jumps to twice that, 1.
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        modelAnim = m.getFlashAnimStr("visual", ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_10_ANIM);
        refresh();
        hide();
    }

    void hide()
    {
        view.setScale(SMALL);
        clip!.alpha = 0;
        clip.visible = false;
        clip.SetVisualColEnabledRecur(false);
    }

    public override void refresh()
    {
        if (destroyed) return;
        renderComponent?.setAnim(modelAnim);
        base.refresh();
    }

    public override void start()
    {
        base.start();
        clip!.visible = true;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        logicCreate.scale = scale * TRAIL;
        if (timeline.isWarningTimeComplete())
        {
            view.setScale(2 * scale);
            return;
        }
        var warned = 1 - timeline.getTimeLeftWarningPrct();
        clip!.alpha = warned;
        // With a quarter of the warning left, warned is 0.75, and so are the alpha and the share
        // of the scale.
        view.setScale(timeline.isBeforeWarning() ? SMALL : scale * warned);
    }

    public override void onWarningTimeComplete()
    {
        EffectShake.addToActor(this, 20, 20);
        EffectFadeOut.addToActor(this, 25, 0xFFFFFF);
        logicRotate.rotateSpeed = 4;
        logicCreate.enabled = physicComponent!.enabled = true;
        clip!.alpha = 1;
        clip.SetVisualColEnabledRecur(true);
    }

    void onEmitParticle()
    {
        if (logicCreate.lastFx?.physicComponent is not { } puff) return;
        // A puff takes nine tenths of the ball's pull and starts with a random part of it on each
        // axis, so it follows the same way but lags behind.
        float pullX = physicComponent!.gravX, pullY = physicComponent.gravY;
        (puff.gravX, puff.gravY) = (pullX * TRAIL_FALLS, pullY * TRAIL_FALLS);
        (puff.vx, puff.vy) = (pullX * MathFlash.random(), pullY * MathFlash.random());
    }
}
