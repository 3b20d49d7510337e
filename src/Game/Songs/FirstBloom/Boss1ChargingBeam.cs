namespace Qvx.Game;

/// <summary>A spiked ball that is drawn in from afar along a line; the boss swallows it and grows.</summary>
public class Boss1ChargingBeam(float randomNumber) : ChargingBeam(randomNumber)
{
    const float LARGEST_BOSS = 2;

    public float speed = 1;
    public TweenEaseOutNumberComponent tweenNumber = null!;

    public static Boss1ChargingBeam addToActor(Spawn boss, float randomNumber) => boss.addComponent(new Boss1ChargingBeam(randomNumber));

    public override void start()
    {
        base.start();
        speed = randomNumber + 1;
        tweenNumber = TweenEaseOutNumberComponent.addToActor(spike);
        tweenNumber.gotoValue = 1;
        tweenNumber.callbackOnReach = new Callback(swallow);
        TimerBasedOnMusic.addWaitCallFctToActor(boss, () => tweenNumber.ease = speed * 0.04f, BossMoves.byDifficulty(1000, 500, 300));
        DangerZone.refreshDangerZone();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (!started || destroyed || spike.destroyed) return;
        var left = 1 - tweenNumber.value;
        placeAt(left);
        spike.setScale(speed * (3 * left + 0.5f));
        if (spike.renderComponent!.animView.anim is { } ball) ball.alpha = left;
    }

    void swallow()
    {
        EffectShake.addToActor(boss, 2, 2);
        var view = boss.renderComponent!.animView;
        view.setScale(MathF.Min(view.scaleX + 0.015f, LARGEST_BOSS));
        BossMoves.blink(boss, 3, 0.5f);
        var squash = boss.getComponent<EffectSquash>() ?? EffectSquash.addToActor(boss);
        (squash.numRevolution, squash.rot, squash.speedRot, squash.xScaleMax, squash.yScaleMax) = (1, 0, 60, 0.1f, -0.1f);
        destroyAndRemoveFromActor();
    }
}
