namespace Qvx.Game;

/// <summary>A push that shrinks away.</summary>
public class EffectKickBack : ActorComponent
{
    const float NOTHING_LEFT = 0.1f;

    public float kickbackForceX, kickbackForceY;
    /// <summary>The offset in the actor's position now.</summary>
    public float kickbackAppliedX, kickbackAppliedY;
    public readonly Point kickbackEase = new(0.9f, 0.9f);
    public readonly CallbackGroup onStart = new();

    public static EffectKickBack addToActor(Actor actor, float kickBackX, float kickBackY) =>
        actor.addComponent(new EffectKickBack { kickbackForceX = kickBackX, kickbackForceY = kickBackY });

    public override void start()
    {
        base.start();
        apply();
        onStart.call();
    }

    void apply()
    {
        actor!.px += kickbackAppliedX = kickbackForceX;
        actor.py += kickbackAppliedY = kickbackForceY;
    }

    void takeBack()
    {
        if (actor == null) return;
        actor.px -= kickbackAppliedX;
        actor.py -= kickbackAppliedY;
        kickbackAppliedX = kickbackAppliedY = 0;
    }

    public override void update()
    {
        base.update();
        kickbackForceX *= kickbackEase.x;
        kickbackForceY *= kickbackEase.y;
        takeBack();
        apply();
        if (MathF.Abs(kickbackAppliedX) < NOTHING_LEFT && MathF.Abs(kickbackAppliedY) < NOTHING_LEFT) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}

/// <summary>A push that grows and shrinks over a fixed time, at the game's speed.</summary>
public class EffectKickBackElastic : ActorComponent
{
    public float kickbackForceX, kickbackForceY;
    /// <summary>The offset in the actor's position now.</summary>
    public float kickbackAppliedX, kickbackAppliedY;
    public float kickbackTime = 30;
    public float prct;
    public float prctMod = 1;

    public static EffectKickBackElastic addToActor(Actor actor, float kickBackX, float kickBackY, float time) =>
        actor.addComponent(new EffectKickBackElastic { kickbackForceX = kickBackX, kickbackForceY = kickBackY, kickbackTime = MathF.Max(1, time) });

    public override void start()
    {
        base.start();
        kickbackAppliedX = kickbackAppliedY = 0;
        prctMod = 1 / kickbackTime;
    }

    public override void update()
    {
        base.update();
        takeBack();
        var k = prct < 0.5f ? 2 * prct : 2 * (1 - prct);
        actor!.px += kickbackAppliedX = kickbackForceX * k;
        actor.py += kickbackAppliedY = kickbackForceY * k;
        prct += prctMod * GameSpeed.speed;
        if (prct is >= 1 or < 0) destroyAndRemoveFromActor();
    }

    void takeBack()
    {
        if (actor == null) return;
        actor.px -= kickbackAppliedX;
        actor.py -= kickbackAppliedY;
        kickbackAppliedX = kickbackAppliedY = 0;
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}
