namespace Qvx.Game;

/// <summary>Sends its text to whom it addresses, within the step that creates it, and is gone.</summary>
public class SpawnMessage : Spawn
{
    readonly MetaSpawnTarget metaSpawnTarget = new();

    public static Spawn create() => new SpawnMessage();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        metaSpawnTarget.decodeStr(metaSpawn.metaParams.getString(ModelParamEnum.TARGET));
        var listeners = new List<ActorComponent>();
        metaSpawnTarget.appendListOfTarget(listeners);
        sendMessageToAll(listeners, metaSpawn.metaParams.getString(ModelParamEnum.TEXT));
        destroy();
    }

    public static void sendMessageToAll(List<ActorComponent> list, string msg)
    {
        // an earlier receiver may end a later one, and what it makes next may get its listener from the pool
        var owners = list.ConvertAll(listener => new Held(listener.actor));
        for (var i = 0; i < list.Count; i++)
            if (list[i] is LogicListenToSpawnMsg { destroyed: false } listener && listener.actor == owners[i].target)
                listener.receiveMessage(msg);
    }

    public static Spawn? findInstanceOf(Type type) => GameScene.instance.enemyManager.getFirst(type) as Spawn;
}
