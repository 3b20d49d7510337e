namespace Qvx.Game;

/// <summary>A bar of spikes that begins to come out at its time, whatever its entry says of a warning, and hurts once it is out.</summary>
public class LastTile_Spike : OnTheRun_Spike
{
    const int OUT = 61;

    public static new Spawn create() => new LastTile_Spike();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        metaSpawn.getTimeline().setWarning(0);
        base.applyParams(m);
    }

    // its frames count steps
    protected override void followMusic() { }

    public override void onWarningTimeComplete()
    {
        logicGoto?.quickGoto(1);
        base.onWarningTimeComplete();
    }

    public override bool canAttack() => !destroyed && renderComponent?.animView.anim is { } clip && clip.currentFrame > OUT;

    public static void foretell(Forecast ahead) =>
        ahead.danger.band(ahead.x, ahead.y, ahead.turn, ahead.size * 0.4f, 0, ahead.lasts, length: ahead.size * 7.5f);

    public override void foretell(Foretold danger, float from, float to) =>
        danger.band(px, py, rotationOffset, radius * scale, 61 - renderComponent!.animView.getCurrentFrame(), Foretold.FOREVER, length: 780 * scale);
}
