/*
 * An attack turned inside out: targets that touch the circle are spared and the others are hit.
 * applyParams sets the scale, which drives both the art and the radius of the hole. Once the
 * warning is complete, update goes through checkToDmg to attackInvert, which reads the present
 * size of the hole from a child of the clip. The optional shake starts at the strike and ends with
 * the outro.
 */
namespace Qvx.Game;

/// <summary>From the strike on everything is hit that is not inside a circle. The art closes in from all edges.</summary>
public class CircleFromEdges : Spawn
{
    /// <summary>Of the safe circle at scale 1.</summary>
    const float RADIUS = 218;
    const int SHAKE = 25, SHAKE_CAMERA = 50;

    /// <summary>
    /// Stays 0 until applyParams has run, so the constructor's refresh shows the art at no size. A
    /// SIZE of 150 becomes 1.5.
    /// </summary>
    public float scale;
    public bool shakeOnIdle;
    public EffectShakeConstant? effectShake;

    public CircleFromEdges()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_CIRCLE_FROM_EDGES);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.CIRCLE_FROM_EDGES);
        LogicWaitBehind.addToActor(this);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new CircleFromEdges();

    FlashAnimationView view => renderComponent!.animView;

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        shakeOnIdle = m.getBool(ModelParamEnum.SHAKE_ON_IDLE);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.setScale(scale);
        base.refresh();
    }

    public override void onWarningTimeComplete()
    {
        if (!shakeOnIdle) return;
        // The shake of the art is kept in the field because destroyShake must end it; the one on
        // the camera is not held here.
        effectShake = EffectShakeConstant.addToActorConstant(this, SHAKE, SHAKE);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE_CAMERA, SHAKE_CAMERA);
    }

    public override void onOutroTimeComplete() => destroyShake();

    public void destroyShake()
    {
        effectShake?.destroyAndRemoveFromActor();
        effectShake = null;
    }

    public override void update()
    {
        base.update();
        if (!destroyed) checkToDmg();
    }

    public void checkToDmg()
    {
        if (timeline.isWarningTimeComplete()) attackInvert(this, Hero.allCollisionEnemy);
    }

    public void attackInvert(Actor attacker, VectorFlash<CollisionCircleComponent> targets)
    {
        // The art decides the hole: without a loaded clip or a child of this name nobody is hit.
        if (view.anim?.getChildByName("hitZoneMc") is not { } zone) return;
        // At scale 0.5 with the child at 1.2 the radius is 0.5 * 218 * 1.2 = 130.8.
        var radius = scale * RADIUS * zone.scaleX;
        if (CollisionLines.isOn || CollisionCircleComponent.witness != null) showSlabs(targets, radius);
        // A null result means no contact with the circle, so a target that overlaps its rim is
        // still spared. The loop looks at destroyed each time because a hit may end this spawn.
        for (var i = 0; i < targets.length && !destroyed; i++)
            if (targets[i] is { enabled: true, actor.destroyed: false } target && target.isCollidingWithCircle(px, py, radius, 0, 0).isNull)
                target.onHitByTarget(attacker);
    }

    /// <summary>Whoever watches what hurts sees slabs around the hole.</summary>
    void showSlabs(VectorFlash<CollisionCircleComponent> targets, float radius)
    {
        const float half = 1000;
        // 24 slabs, 15 degrees apart. Each centre lies 1000 beyond the rim, so the inner edge
        // touches it; 1000 / 25 = 40 is the half size in the units of the rectangle test.
        for (var angle = 0; angle < 360; angle += 15)
            CollisionRectangleComponent.show(this, targets, px + MyMath.myCos(angle) * (radius + half), py + MyMath.mySin(angle) * (radius + half),
                half / 25, half / 25, angle);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        // IsOutside turns the disc round, so that the forecast marks what lies beyond the radius.
        danger.add(new(px, py, 0, 0, 218 * scale, 0, from, to, 0) { IsOutside = true });
    }
}
