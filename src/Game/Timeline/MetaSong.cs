namespace Qvx.Game;

/// <summary>The timeline of a level: everything that happens in its song, in the order in which it must be created.</summary>
public class MetaSong
{
    public const int DEFAULT_LAYERS = 3;

    public string songName = "";
    public string artistName = "";
    public string linkToArtistWeb = "";

    /// <summary>Only songs that are being written have layers; a stored one has its entries in order.</summary>
    public MetaSongLayerGroup? metaLayerGroup;
    public List<MetaSpawn>? allSpawnsInOrder;
    public readonly List<MetaSpawn> allCheckPoints = [];
    public ModelStoryCheckpoint? modelSong;

    public MetaSong(ModelStoryCheckpoint? level = null)
    {
        modelSong = level;
        metaLayerGroup = new MetaSongLayerGroup(this);
        for (var i = 0; i < DEFAULT_LAYERS; i++) metaLayerGroup.addNewLayer();
    }

    /// <summary>A stored song: its order and numbers stay as they were written.</summary>
    public MetaSong(List<MetaSpawn> spawnsInOrder) => allSpawnsInOrder = spawnsInOrder;

    public void removeSpawn(MetaSpawn entry) => entry.metaLayer?.removeSpawn(entry);
    public void addSpawnLayerByOwnRef(MetaSpawn entry) => entry.metaLayer?.addSpawn(entry);
    public void removeAllSpawnOfModel(ModelSpawn type) => allSpawnsInOrder?.RemoveAll(entry => entry.modelSpawn.isEquals(type));

    public List<MetaSpawn> getAllCheckPoint() => allCheckPoints;
    public bool isFirstCheckPoint(MetaSpawn entry) => allCheckPoints.Count > 0 && allCheckPoints[0] == entry;
    public bool isLastCheckPoint(MetaSpawn entry) => allCheckPoints.Count > 0 && allCheckPoints[^1] == entry;

    /// <summary>Milliseconds at which the level is over, or −1 without a level.</summary>
    public float getEndOfSong()
    {
        if (modelSong == null) return -1;
        var manual = modelSong.getLengthOfSpecialSongManual();
        if (manual != -1) return manual;
        return allCheckPoints.Count == 0 ? modelSong.getLenght() : allCheckPoints[^1].getTimeline().time();
    }

    /// <summary>Turns what a stored song holds as catalogue indices back into rows.</summary>
    public void RefreshReferences()
    {
        if (allSpawnsInOrder == null) return;
        dropBrokenEntries(allSpawnsInOrder);
        foreach (var entry in allSpawnsInOrder) entry.RefreshReferences();
        feedCheckPointList();
    }

    void dropBrokenEntries(List<MetaSpawn> entries)
    {
        var dropped = entries.RemoveAll(entry => entry.metaParams.metaTimeline == null);
        if (dropped == 0) return;
        Log.Warn($"{dropped} entries without a timeline left out of \"{songName}\"");
        numberEntries(entries);
    }

    static void numberEntries(List<MetaSpawn> entries)
    {
        for (var i = 0; i < entries.Count; i++) entries[i].idInSong = i;
    }

    void feedCheckPointList()
    {
        allCheckPoints.Clear();
        foreach (var entry in allSpawnsInOrder!)
            if (entry.modelSpawn.isCheckPoint)
                allCheckPoints.Add(entry);
    }

    public void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        metaLayerGroup = new MetaSongLayerGroup(this);
        for (var i = 0; dictionary.child("layer" + i) is { } layer; i++) metaLayerGroup.addNewLayer().decode(layer);
        songName = dictionary.text("songName") ?? songName;
        artistName = dictionary.text("artistName") ?? artistName;
        linkToArtistWeb = dictionary.text("linkToArtistWeb") ?? linkToArtistWeb;
        refreshAllSpawnInOrder();
    }

    /// <summary>Builds the ordered list, the numbers and the checkpoints from the layers.</summary>
    public void refreshAllSpawnInOrder()
    {
        allSpawnsInOrder = [];
        foreach (var layer in metaLayerGroup!.metaLayers) allSpawnsInOrder.InsertRange(0, layer.metaSpawns);
        EnemyGroupCreator.extractInMetaSong(this);
        sortByTimeAndSetIndex();
        feedCheckPointList();
    }

    /// <summary>Each time is read once and ties keep their order, so that every machine numbers the entries alike.</summary>
    void sortByTimeAndSetIndex()
    {
        FlashUtils.SetParserRandom(0);
        allSpawnsInOrder = [.. allSpawnsInOrder!.OrderBy(entry => entry.getTimeline().timeWithWarning())];
        numberEntries(allSpawnsInOrder);
    }
}
