namespace Qvx.Studio;

/// <summary>One attack that begins to hurt, and how much of it was to be seen.</summary>
sealed class Strike
{
    public required int Figure { get; init; }
    public required string Kind { get; init; }
    /// <summary>Steps of the recording: when it begins, when it is looked at, and when its mark must lie there.</summary>
    public required int Begins { get; init; }
    public required int Looked { get; init; }
    public required int Marked { get; set; }
    /// <summary>When it is looked at.</summary>
    public required HurtingShape[] Shapes { get; init; }
    public required HurtingArea Area { get; init; }

    /// <summary>The part of it that is solid crimson, when it has struck.</summary>
    public float Solid { get; set; } = 1;
    /// <summary>Dots that one can walk to without touching crimson.</summary>
    public int Open { get; set; }
    /// <summary>The part of it that was hatched before, and that was crimson already.</summary>
    public float Hatched { get; set; } = 1;
    public float Known { get; set; } = 1;

    /// <summary>How far it reaches into the view.</summary>
    public float Reach => Shapes.Max(shape =>
        MathF.Min(MathF.Min(shape.Bounds.Right, shape.Bounds.Bottom), MathF.Min(Canvas.WIDTH - shape.Bounds.X, Canvas.HEIGHT - shape.Bounds.Y)));
}
