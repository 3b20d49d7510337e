namespace Qvx.Game;

/// <summary>Marks a set piece that a rewind must bring back.</summary>
public class LogicCloneThisOnRewind : ActorComponent
{
    public Spawn? parent;

    public static LogicCloneThisOnRewind addToActor(Spawn spawn) => spawn.addComponent(new LogicCloneThisOnRewind { parent = spawn });
}

/// <summary>One song has set pieces that outlive their moment: they come back after a rewind as they stood at the checkpoint.</summary>
public class LogicCloneObjectsOnRewind(ActorNormalLevelLogic logic) : ActorComponent
{
    public readonly List<MetaSpawn> listToClone = [];
    public readonly ActorNormalLevelLogic logic = logic;

    public static LogicCloneObjectsOnRewind addToActor(ActorNormalLevelLogic director) => director.addComponent(new LogicCloneObjectsOnRewind(director));

    bool isNeeded => logic.getCurrentModelSong().isEquals(ModelSoundTrackEnum.CITY_SKIES);

    public void onCheckpoint()
    {
        if (!isNeeded) return;
        listToClone.Clear();
        List<ActorComponent> marks = [];
        GameScene.instance.enemyManager.appendAllInstanceOfComponent(typeof(LogicCloneThisOnRewind), marks);
        foreach (var mark in marks)
            if (mark is LogicCloneThisOnRewind { parent: { } parent })
                listToClone.Add(parent.metaSpawn.cloneWithRef());
        Log.Info("[LogicCloneObjectsOnRewind] Copied items to clone");
    }

    public void onRewindFinished()
    {
        if (!isNeeded || listToClone.Count == 0) return;
        foreach (var entry in listToClone) entry.createSpawn();
        Log.Info("[LogicCloneObjectsOnRewind] Cloned items from last checkpoint!");
    }
}
