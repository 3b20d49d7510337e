namespace Qvx.Assets;

/// <summary>Where a part of a figure is.</summary>
readonly record struct Spot(float X, float Y, float ScaleX = 1, float ScaleY = 1, float Turn = 0)
{
    /// <summary>Something that hangs on it.</summary>
    public Spot Then(Spot child)
    {
        var (sin, cos) = MathF.SinCos(Turn * MathF.PI / 180);
        var (childSin, childCos) = MathF.SinCos(child.Turn * MathF.PI / 180);
        float x = child.X * ScaleX, y = child.Y * ScaleY;
        // a squashed parent squashes what lies across it the other way
        float along = MathF.Sqrt(ScaleX * ScaleX * childCos * childCos + ScaleY * ScaleY * childSin * childSin);
        float across = MathF.Sqrt(ScaleX * ScaleX * childSin * childSin + ScaleY * ScaleY * childCos * childCos);
        return new Spot(X + x * cos - y * sin, Y + x * sin + y * cos, along * child.ScaleX, across * child.ScaleY, Turn + child.Turn);
    }
}

/// <summary>One card of a figure. Its joint is its origin. A pose moves it by the numbers under its name: turn, .x, .y, .wide and .long.</summary>
sealed class Limb(string name, VectorPath? outline, Sketch picture, Limb? parent, float x, float y, float turn = 0)
{
    readonly List<(string Joint, float Share)> joints = [(name, 1)];
    float lag;
    Func<Pose, Spot>? placed;

    public string Name => name;
    /// <summary>What a rim goes around.</summary>
    public VectorPath? Outline => outline;
    public Sketch Picture => picture;
    public Limb? Parent => parent;
    public readonly List<VectorPath> Holes = [];
    /// <summary>Lower ones are painted first.</summary>
    public int Depth { get; private set; } = parent?.Depth ?? 0;
    /// <summary>Shows through a hole in its parent.</summary>
    public bool IsInHole { get; init; }
    public bool IsSoft { get; private set; }

    /// <summary>It comes after the others by so many frames, as tails and sleeves do.</summary>
    public Limb Late(float frames)
    {
        lag = frames;
        return this;
    }

    /// <summary>Turned by another joint too, so that one number moves a whole row.</summary>
    public Limb With(string joint, float share = 1)
    {
        joints.Add((joint, share));
        return this;
    }

    /// <summary>Painted before what it hangs on, or after it.</summary>
    public Limb Under()
    {
        Depth--;
        return this;
    }

    public Limb Over()
    {
        Depth++;
        return this;
    }

    /// <summary>It does not hurt, whatever it hangs on.</summary>
    public Limb Soft()
    {
        IsSoft = true;
        return this;
    }

    /// <summary>A darker or brighter flat on it, never beyond its edge.</summary>
    public Limb Shade(VectorPath path, uint colour)
    {
        picture.Add(new VectorShape(path) { Fill = colour, Within = outline });
        return this;
    }

    public Limb Shade(string path, uint colour) => Shade(Cuts.Out(path), colour);

    /// <summary>Another rule for where it is than the usual numbers.</summary>
    public Limb Placed(Func<Pose, Spot> how)
    {
        placed = how;
        return this;
    }

    Spot place(Pose pose)
    {
        if (placed != null) return placed(pose);
        var angle = turn;
        foreach (var (joint, share) in joints) angle += pose[joint] * share;
        return new Spot(x + pose[name + ".x"], y + pose[name + ".y"], 1 + pose[name + ".wide"], 1 + pose[name + ".long"], angle);
    }

    /// <summary>Its way through all frames on that of its parent. Eyes look where the figure looks, however its head is turned.</summary>
    public Spot[] Way(Movement movement, Spot[] on, Spot[] root)
    {
        var way = new Spot[on.Length];
        for (var i = 0; i < way.Length; i++)
        {
            var own = place(movement.At(i + 1 - lag));
            way[i] = IsInHole ? (on[i].Then(new Spot(x, y)) with { Turn = root[i].Turn }).Then(own) : on[i].Then(own);
        }
        return way;
    }
}
