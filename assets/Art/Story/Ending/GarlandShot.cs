/*
 * Cuts a strip of five coloured cards into a row of figures, one on each entry of SNIPS, then
 * brings the players and the guest up under their own pictures. Draw lays the background, has
 * drawCell animate each column and drawShears pass over them, and adds the dancers last. Card,
 * figure and shears never refer to each other; they meet only through the beats in SNIPS and the
 * columns of xOf, so a change to either moves them together.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The shears once cut four dancers out. Now they cut a garland, a figure a beat, and it has five; each finds itself.</summary>
static class GarlandShot
{
    /// <summary>
    /// LEFT is the centre of the first cell, not its edge: figure 2 of 0 to 4 lands on MID_X, and
    /// the row spans 5 * 216 = 1080.
    /// </summary>
    const float CELL = 216, LEFT = MID_X - 2 * CELL, STRIP_Y = 256, HIGH = 210, FLOOR = 650, PRESS = 0.64f;
    static readonly Land land = Land.Paradise;
    /// <summary>
    /// Both tables go by cell: 0 to 3 are players 1 to 4, and 4 is the guest. SNIPS indexes them
    /// too, so it must not grow longer than they are.
    /// </summary>
    static readonly uint[] COLOURS = [Player[1], Player[2], Player[3], Player[4], GuestArt.ROSE],
        EDGES = [PlayerEdge[1], PlayerEdge[2], PlayerEdge[3], PlayerEdge[4], GuestArt.EDGE];

    /// <summary>
    /// Takes fractions as well: 0.5 is the border between the first two cells, which is where the
    /// shears stand.
    /// </summary>
    static float xOf(float figure) => LEFT + figure * CELL;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("GARLAND", 3);
        shot.Paint(land.Middle);
        shot.Disc(MID_X, 330, 440, land.Far);
        shot.Floor(FLOOR - 40, land.Top);
        shot.Flat(-60, FLOOR - 40, WIDE, 10, land.Edge);
        for (var i = 0; i < SNIPS.Length; i++) drawCell(shot, i);
        drawShears(shot);
        for (var player = 1; player <= 4; player++)
        {
            // The players arrive on beats 6, 6.5, 7 and 7.5, each under its own figure. The later
            // leaps are 0.08 of a beat apart, so that they ripple.
            var x = xOf(player - 1);
            var hero = shot.Hero(player, x, 900, 1.05f).Leaps(5.5f + player * 0.5f, x, FLOOR, 40, 18);
            for (var beat = 9; beat < 12; beat++) hero.Leaps(beat + player * 0.08f, x, FLOOR, 70, 16);
        }
        // The origin is the guest's middle, so its scaled foot distance is taken off: 654 - 64 =
        // 590 puts its feet at 654.
        const float stands = FLOOR + 4 - LastGuest.FOOT * PRESS;
        shot.Press(xOf(4), FLOOR + 480, PRESS, "0 up 8 up 8.4 fits~ 10 fits" + Sway(10.4f, 12, 0.5f, "fitslaugh", "fitsback"))
            .Hold(On(7.4f)).To(On(8) - 6, Ease.EaseOutQuad).At(xOf(4), stands - 50).To(On(8), Ease.EaseInQuad).At(xOf(4), stands);
        return shot;
    }

    /// <summary>Striped card at first; then the next in the row, and what is not needed falls.</summary>
    static void drawCell(Symbol shot, int i)
    {
        var (x, snip) = (xOf(i), On(SNIPS[i]));
        // Two units wider than the cell, so neighbouring cards overlap and show no gap. It ends a
        // tick before the figure starts.
        shot.Put(new Sketch().Card(Outline.Box(CELL + 2, HIGH), COLOURS[i], EDGES[i], 8)).Until(snip - 1).At(x, STRIP_Y);
        var rest = new Sketch(Cuts.Out("0 0, 90 -6, 70 40 ~0.1, 10 34"), COLOURS[i]);
        foreach (var side in new[] { -1, 1 })
            shot.Put(rest).During(snip, snip + 40).At(x + side * 50 - 40, STRIP_Y + side * 70).To(snip + 40, Ease.EaseInQuad)
                .At(x + side * 120 - 40, FLOOR + 90).Turn(side * 140);
        var figure = shot.Put(drawFigure(shot.Document, i)).From(snip).At(x, STRIP_Y).Scale(1.1f, 0.94f).To(snip + 5, Ease.EaseOutQuad).Scale(0.96f, 1.05f)
            .To(snip + 11).Scale(1);
        for (var beat = 6; beat < 12; beat++)
        {
            // Each figure hops two ticks after its left neighbour, so a wave runs along the row;
            // the fifth is 8 ticks late.
            var hop = On(beat) + i * 2;
            figure.Hold(hop).To(hop + 9, Ease.EaseOutQuad).At(x, STRIP_Y - 26).Turn(beat % 2 == 0 ? 5 : -5).To(hop + 18, Ease.EaseInQuad).At(x, STRIP_Y)
                .Turn(0);
        }
    }

    /// <summary>Holds its neighbours by the hand.</summary>
    static Symbol drawFigure(Document book, int i) => book.Once("REEL_CUT" + i, figure =>
    {
        // The arms reach one unit past the cell border, 109 against 108, so that hands overlap. A
        // figure at either end has no neighbour there and passes its body again, which adds
        // nothing to the joined outline.
        var last = SNIPS.Length - 1;
        VectorPath body = i < last ? Outline.Player(i + 1, 84) : LastGuest.Cut.At(0, 22, 0, 0.62f, 0.62f),
            left = i > 0 ? Outline.Bar(-CELL / 2 - 1, -8, 60, 18) : body, right = i < last ? Outline.Bar(CELL / 2 - 59, -8, 60, 18) : body;
        figure.Put(new Sketch().Card(Curves.Join(body, left, right), COLOURS[i], EDGES[i], 8));
    });

    /// <summary>A snip a beat, from above; then they look at what they have made.</summary>
    static void drawShears(Symbol shot)
    {
        const float high = STRIP_Y - 156;
        // The "rest!" poses close the blades on beats 1 to 5. These are literals, so they have to
        // be changed along with SNIPS.
        var shears = shot.Plays(ShearsArt.Build(shot.Document, true),
            "0 wide 0.7 wide 1 rest! 1.4 wide 1.7 wide 2 rest! 2.4 wide 2.7 wide 3 rest! 3.4 wide 3.7 wide 4 rest! 4.4 wide 4.7 wide 5 rest! 6 look 7 "
                + "breath" + Sway(8, 12, 0.5f, "wide", "rest"))
            .At(-160, high).Scale(0.52f).To(On(0.7f), Ease.EaseOutQuad).At(xOf(0.5f), high);
        for (var i = 0; i < SNIPS.Length; i++)
        {
            // By lowers the shears by 26, and the At that follows gives the height back. Dip and
            // move take 24 ticks, so snips must lie at least that far apart.
            var snip = On(SNIPS[i]);
            shears.Hold(snip - 4).To(snip, Ease.EaseInQuad).By(0, 26).Hold(snip + 6);
            if (i < SNIPS.Length - 1) shears.To(snip + 20).At(xOf(i + 1.5f), high);
            // out of the way, to look at it
            else shears.To(snip + 24).At(1236, 100).Scale(0.36f);
        }
    }
}
