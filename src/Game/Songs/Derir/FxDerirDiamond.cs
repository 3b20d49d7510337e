/*
 * Swings a ball by an EffectRotateWithTween whose speeds and distances come from the spawn
 * parameters, and lets the tween's value also scale the ball and its trail. During the warning it
 * only grows; afterwards each update sizes the view and then attacks heroes within a disc of that
 * size.
 */
namespace Qvx.Game;

/// <summary>A ball that sweeps on two waves around its place.</summary>
public class FxDerirDiamond : GrowingBall
{
    const float RADIUS = 12;

    public readonly EffectRotateWithTween effectRotate;
    public bool canDamage;

    public FxDerirDiamond() => effectRotate = addComponent(new EffectRotateWithTween());

    public static Spawn create() => new FxDerirDiamond();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        effectRotate.speedRotX = m.getNumberStr("speedRotX");
        effectRotate.speedRotY = m.getNumberStr("speedRotY");
        effectRotate.xDistance = m.getNumberStr("xDistance");
        effectRotate.yDistance = m.getNumberStr("yDistance");
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var sweep = effectRotate.tween.value;
        logicCreate.scale = scale * sweep * 1.5f;
        if (!canDamage)
        {
            grow();
            return;
        }
        view.setScale(scale * sweep * 2);
        // The radius is read from the clip after setScale() above, so the disc that hurts follows
        // the drawn size.
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, RADIUS * clip!.scaleX, 0, 0);
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        canDamage = true;
    }

    /// <summary>It hurts while it fades.</summary>
    public override void onOutroTimeComplete()
    {
        // canDamage stays true, so update() goes on attacking until the fade destroys the ball.
        LogicFadeInAlphaToDestroy.addToActor(this).wait = 0;
        logicCreate.enabled = false;
    }

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 60 * scale, from, Foretold.FOREVER);
}
