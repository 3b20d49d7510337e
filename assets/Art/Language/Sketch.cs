using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>A flat picture, told from back to front.</summary>
sealed class Sketch
{
    readonly List<VectorShape> shapes = [];
    public float Detail { get; init; } = 1;

    public Sketch() { }
    public Sketch(VectorPath path, uint fill) => Fill(path, fill);

    public VectorPicture Picture => new([.. shapes]) { Detail = Detail };

    public Sketch Add(VectorShape shape)
    {
        shapes.Add(shape);
        return this;
    }

    public Sketch Fill(VectorPath path, uint colour) => Add(new VectorShape(path) { Fill = colour });
    public Sketch Line(VectorPath path, uint colour, float width, bool inside = true) =>
        Add(new VectorShape(path) { Stroke = colour, StrokeWidth = width, StrokeInside = inside, StrokeRound = !inside });
    public Sketch Cut(VectorPath path) => Add(new VectorShape(path) { Cut = true });

    /// <summary>It hurts: solid, with a bright rim.</summary>
    public Sketch Strike(VectorPath path, float rim = 5, bool glows = true) =>
        Add(new VectorShape(path) { Fill = Palette.Strike, Glow = glows ? Alpha(Body, 0.5f) : 0, Stroke = Rim, StrokeWidth = rim });

    /// <summary>It will hurt exactly here: a dashed cutting line. What songs show larger is drawn finer, so that all marks look alike.</summary>
    public Sketch Warning(VectorPath path, float line = 4, float phase = 0, float shownAt = 1) =>
        Add(new VectorShape(path)
        {
            Fill = Wash, Hatch = Hatching, HatchPhase = phase, HatchWidth = 4 / shownAt, HatchSpacing = 14 / shownAt,
            Stroke = Cutline, StrokeWidth = line / shownAt, DashOn = 14 / shownAt, DashOff = 8 / shownAt,
        });

    /// <summary>Asleep, or over.</summary>
    public Sketch Rest(VectorPath path) => Fill(path, Palette.Rest);

    /// <summary>A card with its edge straight below.</summary>
    public Sketch Card(VectorPath path, uint face, uint edge, float thickness)
    {
        for (var y = thickness; y > 0; y -= 2) Fill(path.At(0, y), edge);
        return Fill(path, face);
    }
}
