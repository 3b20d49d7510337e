namespace Qvx.Game;

/// <summary>Whom a spawn addresses: "all", "by name_" and a name, or "by type_" and the id of a spawn type.</summary>
public class MetaSpawnTarget
{
    const string NOBODY = "none";

    readonly List<Actor> spawns = [];

    public string name = NOBODY;
    public ModelTarget modelTarget = ModelTargetEnum.TARGET_ALL;

    public static MetaSpawnTarget createFromStr(string? text)
    {
        var target = new MetaSpawnTarget();
        target.decodeStr(text);
        return target;
    }

    /// <summary>Whom a spawn addresses by its entry. "All" are all the others.</summary>
    public static IEnumerable<Actor> getActors(Spawn asker)
    {
        var listeners = new List<ActorComponent>();
        createFromStr(asker.metaSpawn.metaParams.getString(ModelParamEnum.TARGET)).appendListOfTarget(listeners);
        return listeners.Select(listener => listener.actor).OfType<Actor>().Where(actor => actor != asker);
    }

    /// <summary>Whether the song speaks to this one with an entry.</summary>
    public static bool isAddressed(MetaSpawn entry, Spawn spawn)
    {
        var target = createFromStr(entry.metaParams.getString(ModelParamEnum.TARGET));
        return target.modelTarget.isType() ? spawn.metaSpawn.modelSpawn.isEquals(target.getModelSpawnType())
            : !target.modelTarget.isName() || spawn.logicListen.name == target.name;
    }

    public void clear()
    {
        modelTarget = ModelTargetEnum.TARGET_ALL;
        name = NOBODY;
    }

    /// <summary>A text of any other form addresses everybody, also one whose name contains "_".</summary>
    public void decodeStr(string? text)
    {
        clear();
        if (text?.Split('_') is not [var kind, var addressed]) return;
        modelTarget = ModelTargetEnum.getFromId(kind);
        name = addressed;
    }

    public string encodeStr() => modelTarget.id + "_" + name;

    public ModelSpawn getModelSpawnType() => modelTarget.isType() ? ModelSpawnEnum.getFromId(name) : ModelSpawnEnum.NULL;

    public void appendListOfTarget(List<ActorComponent> output)
    {
        if (modelTarget.isType())
        {
            addAllOfType(output);
            return;
        }
        feedAllLogicListenComponent(output);
        if (modelTarget.isName()) trimNotOfName(output, name);
    }

    /// <summary>Every listener of the scene, in the order of its managers.</summary>
    public static void feedAllLogicListenComponent(List<ActorComponent> output)
    {
        foreach (var manager in GameScene.instance.allManagers) manager.appendAllInstanceOfComponent(typeof(LogicListenToSpawnMsg), output);
    }

    public static void trimNotOfName(List<ActorComponent> output, string name) =>
        output.RemoveAll(component => component is not LogicListenToSpawnMsg listener || listener.name != name);

    /// <summary>The listeners of the spawns that entries of one type made.</summary>
    public void addAllOfType(List<ActorComponent> output)
    {
        var type = getModelSpawnType();
        foreach (var actor in getAllSpawns())
            if (actor is Spawn { destroyed: false } spawn && spawn.metaSpawn.modelSpawn.isEquals(type))
                output.Add(spawn.logicListen);
    }

    public List<Actor> getAllSpawns()
    {
        spawns.Clear();
        GameScene.instance.enemyManager.appendAllInstanceOf(typeof(Spawn), spawns);
        return spawns;
    }
}
