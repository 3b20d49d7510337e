/*
 * Builds the vector pictures of the test card from two outline helpers and a few paths drawn by
 * hand. Each picture is a list of shapes around the origin, so that it can be scaled and turned in
 * place. The pictures are found by their index, which ties the constants to the order of the
 * array.
 */
namespace Qvx.Studio;

/// <summary>A few pictures in the looks of the game, one for each thing that the rasteriser can do.</summary>
static class TestCardArt
{
    /// <summary>
    /// Places in PICTURES: whoever inserts or moves a picture there has to renumber these.
    /// </summary>
    public const int SQUARE = 0, SPIKES = 1, WARNING = 2, RING = 3, CARD = 4, BOX = 5, FACE = 6;

    public static readonly VectorPicture[] PICTURES =
    [
        new([new VectorShape(box(-40, -40, 80, 80)) { Fill = 0xFF45C4FF, Stroke = 0xFFFFF2DC, StrokeWidth = 5 }]),
        new([
            new VectorShape(star(11, 48, 32)) { Fill = 0xFFFF1F62, Stroke = 0xFFFFD0DC, StrokeWidth = 5, Glow = 0x80D70153 },
            new VectorShape(star(30, 16, 16)) { Fill = 0xFF8A0A42 },
        ]),
        new([new VectorShape(box(-60, -40, 120, 80)) { Fill = 0x1ED70153, Hatch = 0xFFF0487E, Stroke = 0xFFFF7FA3, StrokeWidth = 4,
            DashOn = 14, DashOff = 8 }]),
        new([new VectorShape(star(40, 44, 44)) { Fill = 0xFF63E88B }, new VectorShape(star(40, 24, 24)) { Cut = true }]),
        new([new VectorShape(new VectorPath().MoveTo(-60, -40).LineTo(60, -40).LineTo(60, 12).QuadTo(60, 40, 32, 40).LineTo(-60, 40)
            .Close()) { Fill = 0xFFFFF2DC }]),
        new([new VectorShape(box(-40, -40, 80, 80)) { Fill = 0xFFFFC933 }]),
        new([
            new VectorShape(star(40, 40, 40)) { Fill = 0xFFFFA23A, Stroke = 0xFFC9650A, StrokeWidth = 4 },
            new VectorShape(new VectorPath().MoveTo(-16, 8).QuadTo(0, 26, 16, 8)) { Stroke = 0xFF07232C, StrokeWidth = 5, StrokeRound = true },
            new VectorShape(box(-16, -14, 8, 12)) { Fill = 0xFF07232C },
            new VectorShape(box(8, -14, 8, 12)) { Fill = 0xFF07232C },
        ]),
    ];

    static VectorPath box(float x, float y, float width, float height) =>
        new VectorPath().MoveTo(x, y).LineTo(x + width, y).LineTo(x + width, y + height).LineTo(x, y + height).Close();

    /// <summary>
    /// Corners alternate between the two radii, so star(11, 48, 32) has 22 corners, the first at
    /// (0, -48). With equal radii it stands in for a circle: star(40, 40, 40) is a polygon of 80
    /// sides.
    /// </summary>
    static VectorPath star(int points, float outer, float inner)
    {
        var path = new VectorPath();
        for (var i = 0; i < points * 2; i++)
        {
            // Two corners to a point, so half a turn divided by the points lies between
            // neighbours.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            var radius = i % 2 == 0 ? outer : inner;
            if (i == 0) path.MoveTo(sin * radius, -cos * radius);
            else path.LineTo(sin * radius, -cos * radius);
        }
        return path.Close();
    }
}
