namespace Qvx.Game;

/// <summary>A push of one display object that shrinks away.</summary>
public class EffectKickBackUI : ActorComponent
{
    public DisplayObject visual = null!;
    public float kickbackForceX, kickbackForceY, kickbackAppliedX, kickbackAppliedY;
    public readonly Point kickbackEase = new(0.9f, 0.9f);

    public static EffectKickBackUI addToActor(Actor actor, DisplayObject visual, float kickBackX, float kickBackY) =>
        actor.addComponent(new EffectKickBackUI { visual = visual, kickbackForceX = kickBackX, kickbackForceY = kickBackY });

    public override void start()
    {
        base.start();
        apply();
    }

    void apply()
    {
        visual.x += kickbackAppliedX = kickbackForceX;
        visual.y += kickbackAppliedY = kickbackForceY;
    }

    void takeBack()
    {
        visual.x -= kickbackAppliedX;
        visual.y -= kickbackAppliedY;
        kickbackAppliedX = kickbackAppliedY = 0;
    }

    public override void update()
    {
        base.update();
        kickbackForceX *= kickbackEase.x;
        kickbackForceY *= kickbackEase.y;
        takeBack();
        apply();
        if (MathF.Abs(kickbackAppliedX) < 0.1f && MathF.Abs(kickbackAppliedY) < 0.1f) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}

/// <summary>A push of one display object that grows and shrinks over a fixed time.</summary>
public class EffectKickBackElasticUI : ActorComponent
{
    public DisplayObject visual = null!;
    public float kickbackForceX, kickbackForceY, kickbackAppliedX, kickbackAppliedY;
    public float kickbackTime = 30;
    public float prct;
    public float prctMod = 1;

    public static EffectKickBackElasticUI addToActor(Actor actor, DisplayObject visual, int kickBackX, int kickBackY, float time) =>
        actor.addComponent(new EffectKickBackElasticUI
            { visual = visual, kickbackForceX = kickBackX, kickbackForceY = kickBackY, kickbackTime = MathF.Max(1, time) });

    public override void start()
    {
        base.start();
        prctMod = 1 / kickbackTime;
    }

    void takeBack()
    {
        visual.x -= kickbackAppliedX;
        visual.y -= kickbackAppliedY;
        kickbackAppliedX = kickbackAppliedY = 0;
    }

    public override void update()
    {
        base.update();
        takeBack();
        var k = prct < 0.5f ? 2 * prct : 2 * (1 - prct);
        visual.x += kickbackAppliedX = kickbackForceX * k;
        visual.y += kickbackAppliedY = kickbackForceY * k;
        prct += prctMod * GameSpeed.speed;
        if (prct is >= 1 or < 0) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}
