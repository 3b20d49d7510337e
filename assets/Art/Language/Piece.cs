using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A child of a symbol and its way through the frames. It begins at the origin, at its own size.</summary>
sealed class Piece(int frames, string name)
{
    static readonly DrawnKey START = new(1, 0, 0, 1, 1, 0, 1, null);

    readonly List<DrawnKey> keys = [START];
    int first = 1, last = frames;

    public string Name => name;
    public int Picture { get; init; } = -1;
    public string? Clip { get; init; }
    public MetaTextFieldInfo? Text { get; init; }
    public float Width { get; init; }
    public float Height { get; init; }
    public IReadOnlyList<DrawnKey> Keys => keys;
    public int First => first;
    public int Last => last;

    // words about the latest key
    Piece change(Func<DrawnKey, DrawnKey> how)
    {
        keys[^1] = how(keys[^1]);
        return this;
    }

    public Piece At(float x, float y) => change(key => key with { X = x, Y = y });
    public Piece Scale(float scale) => Scale(scale, scale);
    public Piece Scale(float x, float y) => change(key => key with { ScaleX = x, ScaleY = y });
    public Piece Turn(float degrees) => change(key => key with { Rotation = degrees });
    public Piece Alpha(float alpha) => change(key => key with { Alpha = alpha });
    public Piece Colour(uint colour, float share = 1) => change(key => key with { Tint = colour & 0xFFFFFF, TintPrct = share });

    /// <summary>There only for a while.</summary>
    public Piece During(int from, int to)
    {
        (first, last) = (from, to);
        if (keys.Count == 1) keys[0] = keys[0] with { Frame = from };
        return this;
    }

    public Piece From(int frame) => During(frame, last);
    public Piece Until(int frame) => During(first, frame);

    /// <summary>The next key. What follows tells how things are then; on the way there they change by the easing.</summary>
    public Piece To(int frame, Ease ease = Ease.EaseInOutSine) => add(frame, ease);

    /// <summary>Nothing changes until that frame.</summary>
    public Piece Hold(int frame) => add(frame);

    /// <summary>Whoever is needed elsewhere before it has finished hurries: it never jumps.</summary>
    Piece add(int frame, Ease? ease = null)
    {
        var then = keys[^1] with { Frame = frame, Ease = null };
        while (keys.Count > 1 && keys[^1].Frame > frame) keys.RemoveAt(keys.Count - 1);
        keys[^1] = keys[^1] with { Ease = ease ?? keys[^1].Ease };
        keys.Add(then);
        return this;
    }

    internal Box boundsIn(Document document)
    {
        if (Picture >= 0) return VectorRaster.Bounds(document.pictureAt(Picture), withGlow: false);
        if (Text != null) return new Box(0, 0, Width, Height);
        return Clip!.StartsWith("COL_OBJECT", StringComparison.Ordinal) ? new Box(-25, -25, 50, 50) : document.Get(Clip).Bounds;
    }

    internal DrawnTrack build(Document document, ModelFlaAsset asset)
    {
        var record = new MetaDisplayObject { name = name, modelFlaAsset = asset };
        if (Picture >= 0) record.shapeObjectInfo.idInSpriteCollection = Picture;
        else if (Text != null) (record.textFieldInfo, record.width, record.height) = (Text, Width, Height);
        else (record.theClassName, record.theClassId) = (Clip!, document.placeOf(Clip!));
        return new DrawnTrack(record, first, last, [.. keys]);
    }
}
