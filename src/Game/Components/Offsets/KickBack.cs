namespace Qvx.Game;

/// <summary>A push that shrinks away. The offset added last is taken back before the next is added, so that several add up.</summary>
public abstract class KickBack : ActorComponent
{
    const float NOTHING_LEFT = 0.1f;

    public float kickbackForceX, kickbackForceY;
    /// <summary>The offset in the position now.</summary>
    public float kickbackAppliedX, kickbackAppliedY;
    public readonly Point kickbackEase = new(0.9f, 0.9f);

    protected abstract void move(float x, float y);

    public override void start()
    {
        base.start();
        apply();
    }

    void apply() => move(kickbackAppliedX = kickbackForceX, kickbackAppliedY = kickbackForceY);

    void takeBack()
    {
        move(-kickbackAppliedX, -kickbackAppliedY);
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

/// <summary>At full force in the middle of its time. When time runs back it is over at its beginning.</summary>
public abstract class KickBackElastic : ActorComponent
{
    public float kickbackForceX, kickbackForceY;
    /// <summary>The offset in the position now.</summary>
    public float kickbackAppliedX, kickbackAppliedY;
    public float kickbackTime = 30;
    public float prct;
    public float prctMod = 1;

    protected abstract void move(float x, float y);

    public override void start()
    {
        base.start();
        prctMod = 1 / kickbackTime;
    }

    public override void update()
    {
        base.update();
        takeBack();
        var share = 2 * (prct < 0.5f ? prct : 1 - prct);
        move(kickbackAppliedX = kickbackForceX * share, kickbackAppliedY = kickbackForceY * share);
        prct += prctMod * GameSpeed.speed;
        if (prct is >= 1 or < 0) destroyAndRemoveFromActor();
    }

    void takeBack()
    {
        move(-kickbackAppliedX, -kickbackAppliedY);
        kickbackAppliedX = kickbackAppliedY = 0;
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}
