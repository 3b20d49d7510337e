/*
 * Grows a spiked ball on the spot while its warning runs, then moves it around that place and
 * hurts heroes through a circle. applyParams hands the speeds and distances of the two waves to
 * effectRotate, whose tween value also scales the ball and its trail. onWarningTimeComplete sets
 * canDamage, and this flag moves update from the fading in to the attack. It stays set through the
 * outro, until the fade destroys the ball.
 */
namespace Qvx.Game;

/// <summary>A spiked ball that grows while it warns, and then sweeps on two waves around its place.</summary>
public class FxDerirDiamond : EffectSpawn
{
    const float SMALL = 0.1f, RADIUS = 12;

    public readonly EffectRotateWithTween effectRotate;
    public readonly LogicRotate logicRotate;
    public readonly LogicCreateParticleTrail logicCreate;
    public float scale = 1;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_10_ANIM;
    public bool canDamage;

    public FxDerirDiamond()
    {
        show(layers.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        effectRotate = addComponent(new EffectRotateWithTween());
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.rotateSpeed = -2;
        logicCreate = addComponent(new LogicCreateParticleTrail { enabled = false });
        hide();
    }

    public static Spawn create() => new FxDerirDiamond();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        effectRotate.speedRotX = m.getNumberStr("speedRotX");
        effectRotate.speedRotY = m.getNumberStr("speedRotY");
        effectRotate.xDistance = m.getNumberStr("xDistance");
        effectRotate.yDistance = m.getNumberStr("yDistance");
        scale = m.getNumberStr("size") * 0.01f;
        // The fallback is the present look, so a group without a visual leaves it as it was.
        view.setAnim(modelAnim = m.getFlashAnimStr("visual", modelAnim));
        hide();
        refresh();
    }

    void hide()
    {
        view.setScale(SMALL);
        clip!.alpha = 0;
        clip.visible = false;
        clip.SetVisualColEnabledRecur(false);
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
        var sweep = effectRotate.tween.value;
        // The trail follows the sweep as well: it is three quarters as large as the ball, 1.5
        // against 2.
        logicCreate.scale = scale * sweep * 1.5f;
        if (canDamage)
        {
            view.setScale(scale * sweep * 2);
            // The radius is read after the new scale is set, so the circle keeps to the drawn
            // size: a scaleX of 1.5 gives 18.
            CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, RADIUS * clip!.scaleX, 0, 0);
            // Leaves before the alpha is written, or the warning formula would undo the fade at
            // the end.
            return;
        }
        var warned = 1 - timeline.getTimeLeftWarningPrct();
        clip!.alpha = warned;
        view.setScale(timeline.isBeforeWarning() ? SMALL : scale * warned);
    }

    public override void onWarningTimeComplete()
    {
        EffectShake.addToActor(this, 20, 20);
        EffectFadeOut.addToActor(this, 25, 0xFFFFFF);
        logicRotate.rotateSpeed = 4;
        logicCreate.enabled = canDamage = true;
        clip!.alpha = 1;
        clip.SetVisualColEnabledRecur(true);
    }

    /// <summary>It hurts while it fades.</summary>
    public override void onOutroTimeComplete()
    {
        LogicFadeInAlphaToDestroy.addToActor(this).wait = 0;
        logicCreate.enabled = false;
    }
}
