/*
 * Builds the vector pictures that the drawing tests share; Filled and Rimmed centre their box on
 * the origin, so the matrix given to Draw says where the middle of the picture lands.
 */
namespace Qvx.Tests.Engine;

static class Shapes
{
    public static VectorPath Box(float x, float y, float width, float height) =>
        new VectorPath().MoveTo(x, y).LineTo(x + width, y).LineTo(x + width, y + height).LineTo(x, y + height).Close();

    public static VectorPicture Filled(uint colour, float side) => new([new VectorShape(Box(-side / 2, -side / 2, side, side)) { Fill = colour }]);

    /// <summary>Not a plain box, so it goes through an atlas.</summary>
    public static VectorPicture Rimmed(uint fill, uint rim, float side) =>
        new([new VectorShape(Box(-side / 2, -side / 2, side, side)) { Fill = fill, Stroke = rim, StrokeWidth = 4 }]);
}
