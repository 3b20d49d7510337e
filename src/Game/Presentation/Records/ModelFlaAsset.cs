namespace Qvx.Game;

/// <summary>All symbols of one document; a symbol's place is its class id.</summary>
public class ModelFlaAsset
{
    public string docName = "";
    public MetaMovieClip[] allSymbols = [];
    public VectorPicture[] pictures = [];
    /// <summary>The pictures on the atlas pages, while the document is loaded.</summary>
    public SpriteAtlas? atlas;

    public MetaMovieClip? getMetaDisplayObject(int classId) => (uint)classId < (uint)allSymbols.Length ? allSymbols[classId] : null;

    public MetaMovieClip? getMetaDisplayObject(string className) => Array.Find(allSymbols, symbol => symbol.theClassName == className);
}

/// <summary>A row of the table of documents.</summary>
public class ModelFla(int index, string id, bool isHD) : ModelBase(id)
{
    public readonly int index = index;
    public readonly bool isHD = isHD;

    public string getAssetBundlePath() => "modelfla/" + id;
}
