/*
 * Holds a growing ball back while it warns, then lets it accelerate in the direction its
 * parameters give. applyParams stores the pull as gravity, but physics stays off until
 * onWarningTimeComplete turns it on.
 */
namespace Qvx.Game;

/// <summary>A ball that speeds away. It hurts by its art.</summary>
public class FxCitySkiesDiamond : GrowingBall
{
    const float TRAIL = 1.5f, TRAIL_FALLS = 0.9f;

    public FxCitySkiesDiamond()
    {
        physicComponent!.enabled = false;
        logicCreate.callbackOnEmit.addCallback(new Callback(onEmitParticle));
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new FxCitySkiesDiamond();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        float angle = m.getNumber(ModelParamEnum.ROTATION_OFFSET), speed = m.getNumber(ModelParamEnum.SPEED);
        physicComponent!.gravX = MyMath.myCos(angle) * speed;
        physicComponent.gravY = MyMath.mySin(angle) * speed;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        logicCreate.scale = scale * TRAIL;
        // Growth by grow ends with the warning; from then on the size is set to twice scale.
        if (timeline.isWarningTimeComplete()) view.setScale(2 * scale);
        else grow();
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        physicComponent!.enabled = true;
    }

    void onEmitParticle()
    {
        if (logicCreate.lastFx?.physicComponent is not { } puff) return;
        // Each puff is pulled like the ball but a little more weakly: a gravX of 2 gives it 1.8,
        // and a random part of 2 as its first speed.
        float pullX = physicComponent!.gravX, pullY = physicComponent.gravY;
        (puff.gravX, puff.gravY) = (pullX * TRAIL_FALLS, pullY * TRAIL_FALLS);
        (puff.vx, puff.vy) = (pullX * MathFlash.random(), pullY * MathFlash.random());
    }
}
