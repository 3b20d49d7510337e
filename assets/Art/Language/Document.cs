namespace Qvx.Assets;

/// <summary>The symbols of one document as they are drawn.</summary>
sealed class Document(ModelFla row)
{
    readonly List<Symbol> symbols = [];
    readonly Dictionary<string, int> places = [];
    readonly List<VectorPicture> pictures = [];

    public ModelFla Row => row;
    public IReadOnlyList<Symbol> Symbols => symbols;

    /// <summary>A symbol that code asks for by its row.</summary>
    public Symbol Symbol(ModelFlashAnimation animation, int frames = 1) =>
        animation.modelFla == row ? Symbol(animation.id!, frames)
            : throw new ArgumentException($"{animation.id} belongs to {animation.modelFla?.id}, not to {row.id}");

    /// <summary>A symbol that others are made of.</summary>
    public Symbol Symbol(string id, int frames = 1)
    {
        var symbol = new Symbol(this, id, frames);
        places.Add(id, symbols.Count);
        symbols.Add(symbol);
        return symbol;
    }

    public bool Has(string id) => places.ContainsKey(id);
    public Symbol Get(string id) => symbols[places[id]];
    internal int placeOf(string id) => places.TryGetValue(id, out var place) ? place : throw new ArgumentException($"{row.id} has no symbol {id}");

    internal int add(VectorPicture picture)
    {
        pictures.Add(picture);
        return pictures.Count - 1;
    }

    internal VectorPicture pictureAt(int i) => pictures[i];

    /// <summary>What code hits with: a circle of radius 25 and a box of 50, sized by their placement.</summary>
    internal string Hitting(bool isCircle)
    {
        var id = isCircle ? "COL_OBJECT_CIRCLE" : "COL_OBJECT_RECTANGLE";
        if (!Has(id)) Symbol(id);
        return id;
    }

    /// <summary>The end of a line that hits: a clip as wide as a circle of radius 25, in which nothing shows.</summary>
    internal string Linking()
    {
        const string id = "LINK_END";
        if (!Has(id)) Symbol(id).Put(new Sketch(Outline.Circle(25), Palette.Ink)).Alpha(0);
        return id;
    }

    public ModelFlaAsset Build()
    {
        var record = new ModelFlaAsset { docName = row.id!, pictures = [.. pictures] };
        record.allSymbols = [.. symbols.Select((symbol, place) => symbol.build(record, place))];
        return record;
    }
}
