/*
 * Does all its work inside applyParams: it resolves the entry's target into a list of components,
 * gives the actor behind each one its own TrailEffect, and destroys itself.
 */
namespace Qvx.Game;

/// <summary>Gives a trail to whom it addresses and is gone.</summary>
public class SpawnTrailEffect : Spawn
{
    readonly MetaSpawnTarget metaSpawnTarget = new();

    public static Spawn create() => new SpawnTrailEffect();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var parameters = metaSpawn.metaParams;
        metaSpawnTarget.decodeStr(parameters.getString(ModelParamEnum.TARGET));
        var listeners = new List<ActorComponent>();
        metaSpawnTarget.appendListOfTarget(listeners);
        applyEffectToAll(listeners, (int)parameters.getNumberStr("Lenght"), (int)parameters.getNumberStr("Distance"), parameters.getBoolStr("Position/Ease"));
        destroy();
    }

    static void applyEffectToAll(List<ActorComponent> list, int lenght, int distance, bool positionEase)
    {
        // Components without an actor are skipped. Negative numbers become 0, because TrailEffect
        // sizes its ring as tailNbr * frameBackTime + 1, which must not fall below one point.
        foreach (var listener in list)
            listener.actor?.addComponent(new TrailEffect { tailNbr = Math.Max(0, lenght), frameBackTime = Math.Max(0, distance), positionEase = positionEase });
    }
}
