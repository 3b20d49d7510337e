/*
 * Draws the main menu's round window as one symbol, with its origin in the middle of the glass.
 * Sky, sun, sea and sand go into one sketch, from back to front, each clipped to the rim. The
 * palm, the drum and the player are put on top without clipping, so their own size and place must
 * keep them inside.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>The round window of the main menu, through which one sees the island.</summary>
static class WindowArt
{
    /// <summary>Where its middle stands on the menu.</summary>
    public const float X = 990, Y = 300;
    const float RADIUS = 268;
    const uint SKY = 0xFF1C8F8C, SEA = 0xFF14787B, NEAR_SEA = 0xFF0D5D63, SAND = 0xFFFFE0A0, SAND_EDGE = 0xFFC99A52, LEAF = 0xFF0A4C54;

    public static Symbol Draw(Document book)
    {
        var rim = Outline.Circle(RADIUS);
        var view = new Sketch();
        // The clip is needed: the water reaches 420 to either side, while the glass ends at 268.
        void see(VectorPath path, uint colour) => view.Add(new VectorShape(path) { Fill = colour, Within = rim });
        see(rim, SKY);
        see(Outline.Circle(108).At(106, -64), Cream);
        see(water(30, 26, 0), SEA);
        see(Outline.Ellipse(170, 62).At(-30, 122), SAND_EDGE);
        see(Outline.Ellipse(170, 62).At(-30, 100), SAND);
        see(water(170, 30, 30), NEAR_SEA);

        var window = book.Symbol("MENU_WINDOW");
        // Larger than the view by 14, which leaves a ring as the frame.
        window.Put(new Sketch(Outline.Circle(RADIUS + 14), Ground));
        window.Put(view);
        window.Put(drawPalm()).At(-110, 92);
        // the piece stands on its drum
        window.Put(drawDrum()).At(62, 96);
        window.Put(book.Player(1, 34)).At(62, 60);
        return window;
    }

    /// <summary>
    /// A row of hanging arcs, each four waves wide and sagging by half a wave: water(30, 26, 0) has
    /// arcs 104 wide and 13 deep. A shift cuts the first arc short, so that the two waters do not
    /// run in step.
    /// </summary>
    static VectorPath water(float y, float wave, float shift)
    {
        var path = new VectorPath().MoveTo(-320, y);
        for (var x = -320 - shift; x < 320; x += wave * 4) path.QuadTo(x + wave * 2, y + wave, x + wave * 4, y);
        return path.LineTo(420, 300).LineTo(-420, 300).Close();
    }

    /// <summary>
    /// The lid comes last and covers the upper edge of the side; the zigzag's upper points follow
    /// just below its curve.
    /// </summary>
    static Sketch drawDrum() => new Sketch(Outline.Ellipse(62, 23).At(0, 26), PlayerEdge[1]).Fill(Outline.Box(124, 26).At(0, 13), PlayerEdge[1])
        .Line(new VectorPath().MoveTo(-58, 14).LineTo(-40, 40).LineTo(-20, 24).LineTo(0, 46).LineTo(20, 24).LineTo(40, 40).LineTo(58, 14), Player[1], 3, false)
        .Fill(Outline.Ellipse(62, 23), Player[1]).Fill(Outline.Ellipse(53, 18), Cream);

    static Sketch drawPalm()
    {
        var palm = new Sketch(new VectorPath().MoveTo(-7, 0).QuadTo(-2, -90, -26, -150).LineTo(-18, -152).QuadTo(12, -90, 8, 0).Close(), LEAF);
        foreach (var (turn, reach) in new[] { (-172f, 78f), (-135f, 66f), (-78f, 52f), (-40f, 68f), (4f, 84f), (48f, 58f), (142f, 60f) })
        {
            var leaf = new VectorPath().MoveTo(0, 0).QuadTo(reach * 0.5f, -reach * 0.24f, reach, 0).QuadTo(reach * 0.5f, reach * 0.1f, 0, 0).Close();
            // Leaves that point left are flipped, or their arched side would hang down: -172 is
            // flipped, -78 is not.
            palm.Fill(leaf.At(-22, -152, turn, 1, MathF.Abs(turn) > 90 ? -1 : 1), LEAF);
        }
        return palm;
    }
}
