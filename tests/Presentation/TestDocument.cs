/*
 * Builds small clip documents from strings, so that tests need no asset files. Calls to add fill
 * one shared record, and show turns a finished symbol into a live clip whose children childrenOf
 * can list. A symbol has to be added before the frames that name it, because child looks it up
 * among those already there.
 */
namespace Qvx.Tests.Presentation;

/// <summary>Documents written in a line: a symbol is its frames, a frame the names of its children from back to front, "name:SYMBOL" for a clip.</summary>
class TestDocument
{
    readonly List<MetaMovieClip> symbols = [];
    public readonly ModelFlaAsset record = new() { docName = "TEST" };

    public MetaMovieClip add(string className, params string[] frames)
    {
        // theClassId is the place in the list, and allSymbols is rebuilt in that same order below,
        // so the id is also an index there.
        var symbol = new MetaMovieClip { name = "instance", theClassName = className, theClassId = symbols.Count, modelFlaAsset = record };
        foreach (var frame in frames)
        {
            // a frame written twice in a row is held
            if (symbol.numFrames == 0 || frame != frames[symbol.numFrames - 1])
                symbol.metaMovieClipFrames.Add(new MetaMovieClipFrame
                {
                    metaDisplayObjects = frame.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                    .Select(child).ToArray()
                });
            // Held frames share one entry: "a", "a", "b" give the indexes 0, 0, 1.
            symbol.frameToMetaId.Add(symbol.metaMovieClipFrames.Count - 1);
            symbol.stopOnEnter.Add(false);
        }
        symbols.Add(symbol);
        record.allSymbols = [.. symbols];
        return symbol;
    }

    MetaDisplayObject child(string text)
    {
        var parts = text.Split(':');
        var result = new MetaDisplayObject { name = parts[0], modelFlaAsset = record };
        // A name that no earlier add has made gives the class id -1. A symbol cannot hold itself,
        // as it joins the list last.
        if (parts.Length == 1) result.shapeObjectInfo.idInSpriteCollection = 0;
        else result.theClassId = symbols.FindIndex(symbol => symbol.theClassName == (result.theClassName = parts[1]));
        return result;
    }

    public static MovieClip show(MetaMovieClip symbol)
    {
        var clip = new MovieClip();
        clip.LoadFromMeta(symbol);
        return clip;
    }

    public static string childrenOf(DisplayObjectContainer container)
    {
        var names = new List<string>();
        for (var child = container.firstChild; child != null; child = child.nextSibling) names.Add(child.name);
        return string.Join(' ', names);
    }
}
