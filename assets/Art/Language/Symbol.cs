namespace Qvx.Assets;

/// <summary>One symbol: its children from back to front along its frames.</summary>
sealed class Symbol(Document document, string id, int frames)
{
    readonly List<Piece> parts = [];
    readonly List<(string Name, int Frame)> labels = [];
    readonly SortedSet<int> stops = [];
    Box? bounds;
    bool isButton;

    public Document Document => document;
    public string Id => id;
    public int Frames => frames;
    public IReadOnlyList<Piece> Parts => parts;
    public IReadOnlyList<(string Name, int Frame)> Labels => labels;

    /// <summary>Something new in front of what is there.</summary>
    public Piece Put(Sketch picture, string? name = null) => add(new Piece(frames, name ?? "p" + parts.Count) { Picture = document.add(picture.Picture) });
    public Piece Put(string symbol, string? name = null) => add(new Piece(frames, name ?? "p" + parts.Count) { Clip = symbol });
    public Piece Put(Symbol symbol, string? name = null) => Put(symbol.Id, name);

    /// <summary>
    /// A text around its middle line; a name that begins with AUTO_ shows that entry of the text table.
    /// What is too long gets a little smaller, and breaks if there is room for more lines.
    /// </summary>
    public Piece Text(
        string name, float size, float width, uint colour, string align = "l", string text = "", string font = "bold", int lines = 1) =>
        add(new Piece(frames, name)
        {
            Text = new MetaTextFieldInfo { text = text, textSize = (int)size, textAlign = align, fontName = font },
            Width = width, Height = size * 1.4f * lines
        })
            .At(align == "c" ? -width / 2 : align == "r" ? -width : 0, -size * 0.7f * lines).Colour(colour);

    /// <summary>Hits whatever is within, whatever is drawn.</summary>
    public Piece HitCircle(float radius, string name = "colCircle") => Put(document.Hitting(true), name).Scale(radius / 25);
    public Piece HitBox(float width, float height, string name = "colBox") => Put(document.Hitting(false), name).Scale(width / 50, height / 50);

    /// <summary>Clips of one group are joined: along the lines between them it hits as wide as they are.</summary>
    public Piece Link(float radius, string name, int group = 1) => Put(document.Linking(), $"_LinkCol_{group}_{name}").Scale(radius / 25);

    Piece add(Piece part)
    {
        parts.Add(part);
        return part;
    }

    public Symbol Label(string name, int frame)
    {
        labels.Add((name, frame));
        return this;
    }

    public Symbol Stop(params ReadOnlySpan<int> at)
    {
        foreach (var frame in at) stops.Add(frame);
        return this;
    }

    /// <summary>Where the states of a button begin, after "up". The game plays a press from "down" to the frame before "over".</summary>
    public const int OUT = 3, DOWN = 12, OVER = 21, SELECTED = 34, BUTTON_FRAMES = 45;

    /// <summary>Reacts to the mouse, and can be chosen.</summary>
    public Symbol Button()
    {
        isButton = true;
        return Label("up", 1).Label("out", OUT).Label("down", DOWN).Label("over", OVER).Label("selected", SELECTED)
            .Stop(OUT - 1, DOWN - 1, OVER - 1, SELECTED - 1, BUTTON_FRAMES);
    }

    /// <summary>All that it ever covers, without its glow: code takes the size of what hits from here.</summary>
    public Box Bounds
    {
        get
        {
            if (bounds is { } known) return known;
            bounds = default(Box);
            float left = float.MaxValue, top = float.MaxValue, right = float.MinValue, bottom = float.MinValue;
            foreach (var part in parts)
            {
                var inner = part.boundsIn(document);
                if (inner.Width <= 0 && inner.Height <= 0) continue;
                foreach (var key in part.Keys)
                    foreach (var (x, y) in new[] { (inner.X, inner.Y), (inner.X + inner.Width, inner.Y), (inner.X, inner.Y + inner.Height),
                        (inner.X + inner.Width, inner.Y + inner.Height) })
                    {
                        var angle = key.Rotation * MathF.PI / 180;
                        float px = x * key.ScaleX, py = y * key.ScaleY;
                        float wx = px * MathF.Cos(angle) - py * MathF.Sin(angle) + key.X, wy = px * MathF.Sin(angle) + py * MathF.Cos(angle) + key.Y;
                        (left, top, right, bottom) = (MathF.Min(left, wx), MathF.Min(top, wy), MathF.Max(right, wx), MathF.Max(bottom, wy));
                    }
            }
            return (bounds = left > right ? default : new Box(left, top, right - left, bottom - top)).Value;
        }
    }

    internal MetaMovieClip build(ModelFlaAsset record, int place)
    {
        var box = Bounds;
        return new DrawnClip(frames, [.. parts.Select(part => part.build(document, record))], stops, new Rectangle(box.X, box.Y, box.Width, box.Height))
        {
            theClassName = id,
            theClassId = place,
            modelFlaAsset = record,
            isButton = isButton,
            width = box.Width,
            height = box.Height,
            frameLabels = [.. labels.Select(label => label.Name)],
            frameLabelsId = [.. labels.Select(label => label.Frame)],
        };
    }
}
