namespace Qvx.Game;

/// <summary>One entry of a song: what appears, and with which parameters.</summary>
public class MetaSpawn
{
    public static readonly MetaSpawn NULL_META = new(ModelSpawnEnum.NULL);

    public MetaSongLayer? metaLayer;
    public ModelSpawn modelSpawn;
    public MetaSpawnParamGroup metaParams;
    public int modelSpawnIndex;

    /// <summary>The place among all entries of the song. Seeds the entry's random draws, so it is the same on every machine.</summary>
    public int idInSong;
    public int randomOffset;

    public MetaSpawn(ModelSpawn type)
    {
        modelSpawn = type;
        modelSpawnIndex = type.indexInEnum;
        metaParams = new MetaSpawnParamGroup(type);
    }

    /// <summary>As read from a stored song; <see cref="RefreshReferences"/> finds the type.</summary>
    public MetaSpawn(int modelSpawnIndex, MetaSpawnParamGroup metaParams)
    {
        modelSpawn = ModelSpawnEnum.NULL;
        this.modelSpawnIndex = modelSpawnIndex;
        this.metaParams = metaParams;
    }

    public static MetaSpawn createInTime(ModelSpawn type, float time)
    {
        var entry = new MetaSpawn(type);
        entry.getTimeline().setTime(time);
        return entry;
    }

    /// <summary>For what a spawn makes by itself: draws of its own, and the same on every machine.</summary>
    public MetaSpawn child(int number) => new(modelSpawn) { idInSong = idInSong, randomOffset = number };

    public MetaSpawnTimeline getTimeline() => metaParams.getTimeline();
    public ModelParamTimeline getTimelineParam() => modelSpawn.modelParamTimeline;
    public bool hasAdvancedParams() => modelSpawn.modelParams.length > 0;
    public bool isFirstCheckPoint(MetaSong? song) => song != null && song.isFirstCheckPoint(this);
    public bool isLastCheckPoint(MetaSong? song) => song != null && song.isLastCheckPoint(this);
    public bool isNull() => modelSpawn.isNull;

    public void RefreshReferences()
    {
        if (modelSpawnIndex != -1) modelSpawn = ModelSpawnEnum.getFromIndex(modelSpawnIndex);
        metaParams.RefreshReferences();
    }

    /// <summary>Makes the actor and binds it to this entry; null while nothing makes its type.</summary>
    public Spawn? createSpawn()
    {
        var spawn = modelSpawn.createActor();
        spawn?.initWithMetaspawn(this);
        return spawn;
    }

    public Spawn? createSpawnPreview()
    {
        var spawn = createSpawn();
        spawn?.previewMode();
        return spawn;
    }

    /// <summary>Creates the spawn once the actor's clock has run on for the delay, whatever becomes of the actor.</summary>
    public void AddCreateSpawnCallback(Actor actor, float delay) =>
        TimerBasedOnMusic.addWaitCallbackToNewActor(actor, new CallbackWithReturn<Spawn?>(createSpawn), delay);

    public Dictionary<string, object?> encode() => new() { ["modelSpawn"] = modelSpawn.id, ["params"] = metaParams.encode() };

    public Dictionary<string, object?> encodeForLevelEditor()
    {
        var dictionary = encode();
        dictionary["layerId"] = metaLayer == null ? "-1" : metaLayer.index;
        return dictionary;
    }

    public void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        modelSpawn = ModelSpawnEnum.getFromId(dictionary.text("modelSpawn"));
        modelSpawnIndex = modelSpawn.indexInEnum;
        metaParams.decode(modelSpawn, dictionary.child("params"));
    }

    public static MetaSpawn createWithDict(Dictionary<string, object?>? dictionary)
    {
        var entry = new MetaSpawn(ModelSpawnEnum.NULL);
        entry.decode(dictionary);
        return entry;
    }

    /// <summary>The type and every value, but neither the place in the song nor the layer.</summary>
    public static MetaSpawn clone(MetaSpawn source) => createWithDict(source.encode());

    public MetaSpawn cloneWithRef()
    {
        var copy = clone(this);
        copy.metaLayer = metaLayer;
        return copy;
    }

    public void copyWithRef(MetaSpawn source)
    {
        decode(source.encode());
        metaLayer = source.metaLayer;
    }
}
