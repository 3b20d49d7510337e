/*
 * Turns records into nodes and takes nodes back into one queue per kind. CreateNewSymbol picks the
 * queue, takes a spare node or makes one, and loads it; a clip builds its first frame while
 * loading, which comes back here for its children. CacheDisplayObject goes the other way, down
 * through the children that timelines made.
 */
namespace Qvx.Game;

/// <summary>Builds nodes from document records, and keeps spare ones of each kind for the whole run.</summary>
public static class FlashDisplayObjectCache
{
    public static readonly MetaMovieClip metaDisplayObjectEmpty = MetaMovieClip.create();

    static readonly Queue<ShapeObject> shapes = new(100);
    static readonly Queue<MovieClip> clips = new();
    static readonly Queue<ButtonSelect> buttons = new();
    static readonly Queue<TextField> texts = new();

    public static DisplayObject CreateNewSymbol(MetaDisplayObject record)
    {
        if (record.isTextField) return load(take(texts), record);
        if (record.isShape) return load(take(shapes), record);
        // Texts and pictures load from the record itself. Other records only refer to a symbol, so
        // the node is loaded from that symbol and bears its name until the caller sets another.
        var symbol = record.modelFlaAsset?.getMetaDisplayObject(record.theClassId);
        if (symbol == null)
        {
            Log.Error($"{record.modelFlaAsset?.docName}: {record.name} names no symbol ({record.theClassName}), shown as nothing");
            symbol = metaDisplayObjectEmpty;
        }
        return symbol.isButton ? load(take(buttons), symbol) : load(take(clips), symbol);
    }

    static T take<T>(Queue<T> pool) where T : DisplayObject, new()
    {
        if (!pool.TryDequeue(out var node)) return new T();
        node.isCached = false;
        return node;
    }

    static DisplayObject load(DisplayObject node, MetaDisplayObject record)
    {
        node.LoadFromMeta(record);
        return node;
    }

    /// <summary>Takes back a node and what its timeline put below it. Children that code added are only taken off.</summary>
    public static void CacheDisplayObject(DisplayObject node)
    {
        // Keeps a node from entering its queue twice, which would later hand it to two owners.
        if (!node.isCached)
        {
            switch (node)
            {
                case TextField text: texts.Enqueue(text); break;
                case ShapeObject shape: shapes.Enqueue(shape); break;
                case ButtonSelect button: buttons.Enqueue(button); break;
                // it has a pool of its own, where it keeps its children
                case FlashAnimation: node.Clear(); return;
                case MovieClip clip: clips.Enqueue(clip); break;
            }
            node.Clear();
            node.isCached = true;
        }
        if (node is not DisplayObjectContainer container) return;
        // Each pass removes the first child, so the loop ends when none is left.
        while (container.firstChild is { } child)
        {
            var isInternal = child.isInternal;
            container.removeChild(child);
            if (isInternal) CacheDisplayObject(child);
        }
    }

    /// <summary>
    /// Tops up to count rather than adding count: with 30 spare and a count of 100, it makes 70.
    /// </summary>
    public static void preloadShapes(int count)
    {
        while (shapes.Count < count) shapes.Enqueue(new ShapeObject { isCached = true });
    }

    public static string GetCacheSizeStr() => $"{texts.Count}/{shapes.Count}/{buttons.Count}/{clips.Count}";
    public static int GetShapeCacheSize() => shapes.Count;
}
