/*
 * Prepares a spiked ball that is hidden, with its collision shapes off, until its warning is over.
 * The constructor attaches physics, rotation and a disabled particle trail, applyParams takes size
 * and look from the spawn, and start makes the clip visible. Subclasses call grow during the
 * warning, and onWarningTimeComplete then switches on collision and trail and reverses the spin.
 */
namespace Qvx.Game;

/// <summary>A spiked ball that grows out of nothing while it warns. Where it flies then is up to its kind.</summary>
public abstract class GrowingBall : EffectSpawn
{
    const float SMALL = 0.1f;

    public readonly LogicRotate logicRotate;
    public readonly LogicCreateParticleTrail logicCreate;
    public float scale = 1;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_10_ANIM;

    protected GrowingBall()
    {
        show(layers.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.rotateSpeed = -2;
        logicCreate = addComponent(new LogicCreateParticleTrail { enabled = false });
        hide();
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The size comes as a percentage: 150 becomes a scale of 1.5.
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        modelAnim = m.getFlashAnimStr("visual", modelAnim);
        refresh();
        // Hidden again because refresh has just set the look anew, and the clip must still start
        // small, transparent and without collision.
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

    /// <summary>For every step before the strike.</summary>
    protected void grow()
    {
        // With 0.25 of the warning left this is 0.75, so alpha is 0.75 and a ball of scale 2 is
        // drawn at 1.5.
        var warned = 1 - timeline.getTimeLeftWarningPrct();
        clip!.alpha = warned;
        view.setScale(timeline.isBeforeWarning() ? SMALL : scale * warned);
    }

    public override void onWarningTimeComplete()
    {
        EffectShake.addToActor(this, 20, 20);
        EffectFadeOut.addToActor(this, 25, 0xFFFFFF);
        logicRotate.rotateSpeed = 4;
        logicCreate.enabled = true;
        clip!.alpha = 1;
        clip.SetVisualColEnabledRecur(true);
    }
}
