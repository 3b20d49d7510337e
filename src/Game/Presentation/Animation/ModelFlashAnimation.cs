namespace Qvx.Game;

/// <summary>A row of the table of animations: one symbol of a document.</summary>
public class ModelFlashAnimation(string id, ModelFla? modelFla = null, int index = -1) : ModelBase(id)
{
    public static readonly ModelFlashAnimation NULL_ = new("");

    public readonly ModelFla? modelFla = modelFla;
    /// <summary>Place in the table, and number of its clip pool.</summary>
    public int index = index;
    /// <summary>Held loosely: documents come and go, rows stay.</summary>
    readonly WeakReference<MetaMovieClip?> record = new(null);

    /// <summary>The table's first row shows nothing.</summary>
    public bool isEmpty() => index == 0;

    /// <summary>Loads the document on the spot when nobody did before. Null when there is no such symbol.</summary>
    public MetaMovieClip? getMetaDisplayObject()
    {
        var document = KarvoskFlashManager.instance?.metaFlaGroup.getMetaFlaFromModel(modelFla)?.modelFlaAsset;
        if (document == null) return null;
        // a document that was unloaded comes back with new records
        if (!record.TryGetTarget(out var symbol) || symbol.modelFlaAsset != document) record.SetTarget(symbol = document.getMetaDisplayObject(id!));
        return symbol;
    }

    /// <summary>A fresh clip, not from the pool.</summary>
    public FlashAnimation createFlashInstance() => AnimationManager.factoryCache.createFlashInstance(this);
}
