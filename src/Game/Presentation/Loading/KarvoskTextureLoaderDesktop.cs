namespace Qvx.Game;

/// <summary>All documents that the game has touched, one entry a row of their table.</summary>
public class KarvoskTextureLoaderDesktop(AtlasPages pages)
{
    readonly Dictionary<string, MetaFla> metaFlas = [];

    /// <summary>Null for the null row.</summary>
    public MetaFla? getMetaFlaFromModel(ModelFla? row)
    {
        if (row == null || row.isNull) return null;
        if (!metaFlas.TryGetValue(row.id!, out var entry)) metaFlas.Add(row.id!, entry = new MetaFla(row, pages));
        return entry;
    }

    public void unloadFla(ModelFla row) => getMetaFlaFromModel(row)?.unloadAtlas();

    public void unloadAll()
    {
        foreach (var entry in metaFlas.Values) entry.unloadAtlas();
    }

    /// <summary>Gives back what loading has left behind. It takes a picture or two: call it while the curtain is closed.</summary>
    public void tidy()
    {
        // runs that nobody sees are soon over
        if (AssetManager.isSteady) return;
        ModelSound.enterPlace();
        pages.Tidy();
        Memory.Tidy();
    }

    /// <summary>Pictures alone, in the background, for whoever walks through a land.</summary>
    public void tidyOnTheWay()
    {
        if (!AssetManager.isSteady) pages.TidyWhenGrown();
    }

    public bool isAtlasLoaded(ModelFla row) => getMetaFlaFromModel(row)?.isAtlasLoaded == true;
}
