namespace Qvx.Engine;

public enum PathVerb : byte { Move, Line, Quad, Cubic, Close }

/// <summary>An outline in stage units, y down, around the registration point of its picture.</summary>
public sealed class VectorPath
{
    public readonly List<PathVerb> Verbs = [];
    public readonly List<float> Points = [];

    public VectorPath MoveTo(float x, float y) => add(PathVerb.Move, x, y);
    public VectorPath LineTo(float x, float y) => add(PathVerb.Line, x, y);
    public VectorPath QuadTo(float cx, float cy, float x, float y) => add(PathVerb.Quad, cx, cy, x, y);
    public VectorPath CubicTo(float c1x, float c1y, float c2x, float c2y, float x, float y) => add(PathVerb.Cubic, c1x, c1y, c2x, c2y, x, y);
    public VectorPath Close() => add(PathVerb.Close);

    VectorPath add(PathVerb verb, params ReadOnlySpan<float> points)
    {
        Verbs.Add(verb);
        Points.AddRange(points);
        return this;
    }
}

/// <summary>One outline with its looks. Colours are 0xAARRGGBB; alpha 0 means none.</summary>
public sealed record VectorShape(VectorPath Path)
{
    public uint Fill { get; init; }
    public uint Stroke { get; init; }
    public float StrokeWidth { get; init; }
    /// <summary>Lines lie inside the outline, so what is seen is what hits.</summary>
    public bool StrokeInside { get; init; } = true;
    /// <summary>Ends and corners of the line.</summary>
    public bool StrokeRound { get; init; }
    public float DashOn { get; init; }
    public float DashOff { get; init; }
    public float DashPhase { get; init; }
    /// <summary>Lines at 45 degrees, rising to the right, clipped to the outline.</summary>
    public uint Hatch { get; init; }
    public float HatchWidth { get; init; } = 4;
    public float HatchSpacing { get; init; } = 14;
    public float HatchPhase { get; init; }
    public uint Glow { get; init; }
    public float GlowBlur { get; init; } = 14;
    /// <summary>Only what lies within this outline is seen, as of a lid over an eye.</summary>
    public VectorPath? Within { get; init; }
    /// <summary>Cuts the outline out of what lies below it in the same picture.</summary>
    public bool Cut { get; init; }
}

/// <summary>A flat picture: shapes from back to front. It becomes one sprite of an atlas when its document loads.</summary>
public sealed record VectorPicture(VectorShape[] Shapes)
{
    /// <summary>Below 1 for huge flat pieces that need no fine edge: they take less room in the atlas.</summary>
    public float Detail { get; init; } = 1;
}
