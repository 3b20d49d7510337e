namespace Qvx.Game;

/// <summary>A thing that belongs to one song and hurts by its art. While its entry warns it is there already, dull and harmless.</summary>
public abstract class Prop : EffectSpawn
{
    protected const uint WHITE = 0xFFFFFF;

    public override void start()
    {
        base.start();
        if (isAsleep) setAwake(clip, false);
    }

    public override void onWarningTimeComplete() => setAwake(clip, true);

    /// <summary>Inside the clip, so that it leaves the colours of sleep alone.</summary>
    protected void whiten(int steps) => EffectFadeOut.addToActorWithSpecificMc(this, clip?.firstChild, steps, WHITE);

    protected void fadeAway(float wait = 0)
    {
        if (getComponent<LogicFadeInAlphaToDestroy>() != null) return;
        LogicFadeInAlphaToDestroy.addToActor(this).wait = wait;
        if (wait == 0) clip?.SetVisualColEnabledRecur(false);
    }

    protected static void puff(DisplayObjectContainer layer, float x, float y, float scale = 1) =>
        GameEffectPlayOnce.createStaticFx(layer, ModelFlashAnimationEnum.HERO_DASH_ANIM, x, y).renderComponent!.animView.setScale(scale);
}

/// <summary>Lets small things out of its actor, one every few steps.</summary>
public abstract class LogicEmit : ActorComponent
{
    const int AT_ONCE = 5;

    public readonly SimpleTimer simpletimer = new();

    protected LogicEmit(int every) => setPause(every);

    public void setPause(int steps)
    {
        simpletimer.waitMax = steps;
        simpletimer.reset();
    }

    public override void update()
    {
        base.update();
        checkToEmit();
    }

    public void checkToEmit()
    {
        simpletimer.update();
        if (!simpletimer.isCompleted()) return;
        simpletimer.reset();
        emit(1);
    }

    /// <summary>So many times as fast as usual.</summary>
    protected abstract void emit(float force);

    public void explode()
    {
        for (var i = 0; i < AT_ONCE; i++) emit(AT_ONCE);
    }

    /// <summary>Decoration, or something small that hurts by its art: it shrinks away as it flies.</summary>
    protected static void let(DisplayObjectContainer layer, ModelFlashAnimation look, float x, float y, float vx, float vy)
    {
        var piece = GameEffect.createFx(layer, look, x, y);
        piece.addComponent(new EffectScaleGotoLinear());
        piece.physicComponent = PhysicComponent.addToActor(piece);
        (piece.physicComponent.vx, piece.physicComponent.vy) = (vx, vy);
    }
}
