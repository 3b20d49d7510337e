namespace Qvx.Game;

/// <summary>Where a child is on a frame, and how it gets to the next key.</summary>
public readonly record struct DrawnKey(int Frame, float X, float Y, float ScaleX, float ScaleY, float Rotation, float Alpha, EasingFloat.Ease? Ease)
{
    /// <summary>0xRRGGBB and how much of it shows.</summary>
    public uint Tint { get; init; }
    public float TintPrct { get; init; }

    /// <summary>Where it is on the way to the next key, which keeps its own frame.</summary>
    public DrawnKey Towards(in DrawnKey next, float way) => this with
    {
        X = X + (next.X - X) * way,
        Y = Y + (next.Y - Y) * way,
        ScaleX = ScaleX + (next.ScaleX - ScaleX) * way,
        ScaleY = ScaleY + (next.ScaleY - ScaleY) * way,
        Rotation = Rotation + (next.Rotation - Rotation) * way,
        Alpha = Alpha + (next.Alpha - Alpha) * way,
        TintPrct = TintPrct + (next.TintPrct - TintPrct) * way,
    };
}

/// <summary>One child of a clip, from its first frame to its last.</summary>
public sealed class DrawnTrack(MetaDisplayObject record, int first, int last, DrawnKey[] keys)
{
    public readonly MetaDisplayObject record = record;
    public readonly int first = first, last = last;
    public readonly DrawnKey[] keys = keys;

    internal bool isThere(int frame) => frame >= first && frame <= last;

    /// <summary>Whether the child moves between two frames without a key between them.</summary>
    internal bool moves(int from)
    {
        var i = keyAt(from);
        return i + 1 < keys.Length && keys[i].Ease != null && from >= keys[i].Frame
            && keys[i] != keys[i + 1] with { Frame = keys[i].Frame, Ease = keys[i].Ease };
    }

    int keyAt(int frame)
    {
        var i = 0;
        while (i + 1 < keys.Length && keys[i + 1].Frame <= frame) i++;
        return i;
    }

    internal DrawnKey at(int frame)
    {
        var i = keyAt(frame);
        var key = keys[i];
        if (i + 1 == keys.Length || key.Ease is not { } ease || frame <= key.Frame) return key;
        var next = keys[i + 1];
        return key.Towards(next, EasingFloat.GetEasingFunction(ease)!(0, 1, (frame - key.Frame) / (float)(next.Frame - key.Frame)));
    }

    internal MetaDisplayObject place(int frame)
    {
        var key = at(frame);
        ref var matrix = ref record.transform.matrix;
        var (sin, cos) = key.Rotation == 0 ? (0, 1) : (MyMath.mySin(key.Rotation), MyMath.myCos(key.Rotation));
        (matrix.a, matrix.b, matrix.c, matrix.d) = (cos * key.ScaleX, sin * key.ScaleX, -sin * key.ScaleY, cos * key.ScaleY);
        (matrix.tx, matrix.ty) = (key.X, -key.Y);
        ref var colour = ref record.transform.colorTransform;
        (colour.flashTintR, colour.flashTintG, colour.flashTintB) = ((key.Tint >> 16 & 255) / 255f, (key.Tint >> 8 & 255) / 255f, (key.Tint & 255) / 255f);
        (colour.tintPrct, colour.alpha) = (key.TintPrct, key.Alpha);
        return record;
    }
}

/// <summary>A symbol that keeps its keys alone. Frames are worked out when they are asked for, so a long scene costs no more than its moves.</summary>
public sealed class DrawnClip : MetaMovieClip
{
    readonly int frames;
    readonly HashSet<int> stops;
    readonly Rectangle bounds;
    readonly MetaDisplayObject[] children;
    // stretches of frames that hold the same, or in which something moves
    readonly int[] starts;
    readonly bool[] moving;

    public readonly DrawnTrack[] tracks;

    public DrawnClip(int frames, DrawnTrack[] tracks, IEnumerable<int> stops, Rectangle bounds)
    {
        this.frames = frames;
        this.tracks = tracks;
        this.stops = [.. stops];
        this.bounds = bounds;
        name = "instance";
        children = new MetaDisplayObject[tracks.Length];
        starts = [.. tracks.SelectMany(track => track.keys.Select(key => key.Frame).Append(track.first).Append(track.last + 1)).Append(1)
            .Where(frame => frame >= 1 && frame <= frames).Distinct().Order()];
        moving = Array.ConvertAll(starts, start => Array.Exists(tracks, track => track.isThere(start) && track.moves(start)));
    }

    public IReadOnlyCollection<int> stopFrames => stops;
    public override int numFrames => frames;
    public override bool stopsAt(int frame) => stops.Count > 0 && stops.Contains(frame);
    public override Rectangle boundsAt(int frame) => bounds;

    public override int contentOf(int frame)
    {
        var i = Array.BinarySearch(starts, frame);
        if (i < 0) i = ~i - 1;
        return moving[i] ? frame : starts[i];
    }

    public override ReadOnlySpan<MetaDisplayObject> childrenAt(int frame)
    {
        var count = 0;
        foreach (var track in tracks)
            if (track.isThere(frame))
                children[count++] = track.place(frame);
        return children.AsSpan(0, count);
    }
}
