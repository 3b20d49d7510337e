namespace Qvx.Game;

/// <summary>A row of the table of animations: one symbol of a document.</summary>
public class ModelFlashAnimation(string id, ModelFla? modelFla = null, int index = -1) : ModelBase(id)
{
    public static readonly ModelFlashAnimation NULL_ = new("");

    public readonly ModelFla? modelFla = modelFla;
    /// <summary>Place in the table, and number of its clip pool.</summary>
    public int index = index;

    /// <summary>The table's first row shows nothing.</summary>
    public bool isEmpty() => index == 0;

    public MetaMovieClip? getMetaDisplayObject() =>
        KarvoskFlashManager.instance?.metaFlaGroup.getMetaFlaFromModel(modelFla)?.modelFlaAsset?.getMetaDisplayObject(id!);
}
