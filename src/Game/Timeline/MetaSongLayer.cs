/*
 * Holds a song's entries in layers while it is being written, and converts the layers to and from
 * dictionaries. A group owns the layers, a layer owns its entries, and each entry points back to
 * its layer through metaLayer. MetaSong merges the layers into its ordered list, so a change here
 * shows there only after refreshAllSpawnInOrder.
 */
namespace Qvx.Game;

/// <summary>Entries that belong together while a song is written.</summary>
public class MetaSongLayer(int index)
{
    public MetaSong? metaSong;
    public List<MetaSpawn> metaSpawns = [];
    public int index = index;
    public bool isMute;
    public readonly MetaSongLayerInput metaLayerInput = new();

    /// <summary>
    /// Does not take the entry out of an earlier layer; setLayerOfMetaSpawn does that first.
    /// </summary>
    public void addSpawn(MetaSpawn entry)
    {
        if (hasSpawn(entry)) return;
        metaSpawns.Add(entry);
        entry.metaLayer = this;
    }

    /// <summary>
    /// The entry keeps its metaLayer, through which MetaSong.addSpawnLayerByOwnRef can put it back.
    /// </summary>
    public void removeSpawn(MetaSpawn entry) => metaSpawns.Remove(entry);
    public bool hasSpawn(MetaSpawn entry) => metaSpawns.Contains(entry);
    /// <summary>
    /// The time must match exactly; of several entries at that time the first in the list is
    /// returned.
    /// </summary>
    public MetaSpawn? getSpawnAt(float ms) => metaSpawns.Find(entry => entry.getTimeline().time() == ms);

    public void RefreshReferences(MetaSong song)
    {
        metaSong = song;
        foreach (var entry in metaSpawns)
        {
            entry.metaLayer = this;
            entry.RefreshReferences();
        }
    }

    public Dictionary<string, object?> encode()
    {
        var dictionary = new Dictionary<string, object?>();
        for (var i = 0; i < metaSpawns.Count; i++) dictionary["spawn" + i] = metaSpawns[i].encode();
        dictionary["metaLayerInput"] = metaLayerInput.encode();
        return dictionary;
    }

    /// <summary>Entries of unknown types are left out; the numbering of the keys goes on over them.</summary>
    public void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        metaSpawns = [];
        // Reading ends at the first missing key: with spawn0, spawn1 and spawn3, only two are
        // read. encode therefore numbers without gaps.
        for (var i = 0; dictionary.child("spawn" + i) is { } spawn; i++)
        {
            var entry = MetaSpawn.createWithDict(spawn);
            if (entry.isNull()) Log.Warn($"No spawn type \"{spawn.text("modelSpawn")}\"");
            else addSpawn(entry);
        }
        metaLayerInput.decode(dictionary.child("metaLayerInput"));
    }
}

/// <summary>How an author records entries into a layer.</summary>
public class MetaSongLayerInput
{
    public ModelSongLayerInput modelInput = ModelSongLayerInputEnum.RECORD_BY_KEY;
    public MetaSpawn? metaSpawn;
    public int keyCode = ModelSongLayerInput.getDefaultKey(0);
    public bool recordEveryFrame;

    /// <summary>
    /// A key code of -1 means no key, which only prevents recording by key.
    /// </summary>
    public bool canRecord => !modelInput.isNull && (!modelInput.isEquals(ModelSongLayerInputEnum.RECORD_BY_KEY) || keyCode != -1);
    public bool recordEveryFrameWhenMouseDown => recordEveryFrame;
    public bool recordEveryClickOnly => !recordEveryFrame;

    public Dictionary<string, object?> encode() => new()
    {
        ["keyCode"] = keyCode,
        ["recordEveryFrame"] = recordEveryFrame,
        ["modelInput"] = modelInput.id,
        ["metaSpawn"] = metaSpawn == null ? "" : metaSpawn.encode(),
    };

    public void decode(Dictionary<string, object?>? dictionary)
    {
        // Replaced even when there is no dictionary, while the other settings then keep their
        // values.
        metaSpawn = new MetaSpawn(ModelSpawnEnum.NULL);
        if (dictionary == null) return;
        if (dictionary.text("keyCode") is { } key) keyCode = FlashUtils.myParseInt(key);
        metaSpawn.decode(dictionary.child("metaSpawn"));
        recordEveryFrame = FlashUtils.myParseBool(dictionary.text("recordEveryFrame"));
        modelInput = ModelSongLayerInputEnum.getFromId(dictionary.text("modelInput"));
        if (modelInput.isNull) modelInput = ModelSongLayerInputEnum.RECORD_BY_KEY;
    }
}

/// <summary>The layers of a song, numbered in order.</summary>
public class MetaSongLayerGroup(MetaSong song)
{
    public readonly List<MetaSongLayer> metaLayers = [];
    public MetaSong metaSong = song;

    public MetaSongLayer addNewLayer()
    {
        var layer = new MetaSongLayer(metaLayers.Count);
        addLayer(layer);
        return layer;
    }

    public void addLayer(MetaSongLayer layer)
    {
        layer.metaSong = metaSong;
        metaLayers.Add(layer);
    }

    public void removeLayer(MetaSongLayer layer)
    {
        metaLayers.Remove(layer);
        // Each index must equal the layer's place in the list, because setLayerOfMetaSpawnWithMod
        // looks up neighbours by it.
        for (var i = 0; i < metaLayers.Count; i++) metaLayers[i].index = i;
    }

    /// <summary>
    /// The cast turns a negative index into a huge one, so a single comparison rejects both ends:
    /// -1 becomes 4294967295 and gives null.
    /// </summary>
    public MetaSongLayer? getAt(int i) => (uint)i < metaLayers.Count ? metaLayers[i] : null;

    public void setLayerOfMetaSpawn(MetaSpawn entry, MetaSongLayer layer)
    {
        if (entry.metaLayer == layer) return;
        entry.metaLayer?.removeSpawn(entry);
        layer.addSpawn(entry);
    }

    public void setLayerOfMetaSpawnWithMod(MetaSpawn entry, int mod)
    {
        // Past the first or last layer the entry stays where it is: from index 2 of three layers,
        // a mod of 1 asks for 3 and finds none.
        if (entry.metaLayer != null && getAt(entry.metaLayer.index + mod) is { } layer) setLayerOfMetaSpawn(entry, layer);
    }

    public void RefreshReferences(MetaSong song)
    {
        metaSong = song;
        foreach (var layer in metaLayers) layer.RefreshReferences(song);
    }
}
