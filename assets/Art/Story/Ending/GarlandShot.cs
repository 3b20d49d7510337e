using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The shears once cut four dancers out. Now they cut a garland, a figure a beat, and it has five.</summary>
static class GarlandShot
{
    const int FIGURES = 5;
    const float CELL = 216, LEFT = 640 - 2 * CELL, STRIP_Y = 300, HIGH = 210, FLOOR = 640;
    static readonly Land land = Land.Paradise;
    static readonly uint[] COLOURS = [Player[1], Player[2], Player[3], Player[4], GuestArt.ROSE], EDGES = [PlayerEdge[1], PlayerEdge[2], PlayerEdge[3],
        PlayerEdge[4], GuestArt.EDGE];

    static float xOf(int figure) => LEFT + figure * CELL;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("GARLAND", 3);
        shot.Paint(land.Middle);
        shot.Disc(640, 330, 440, land.Far);
        shot.Floor(FLOOR - 30, land.Top);
        shot.Flat(-60, FLOOR - 30, WIDE, 10, land.Edge);

        for (var i = 0; i < FIGURES; i++)
        {
            var (x, snip) = (xOf(i), On(i + 1));
            var cell = book.Once("REEL_CELL" + i, card => card.Put(new Sketch().Card(Outline.Box(CELL + 2, HIGH), COLOURS[i], EDGES[i], 8)));
            shot.Put(cell).Until(snip - 1).At(x, STRIP_Y);
            // what is not needed falls
            foreach (var side in new[] { -1, 1 })
                shot.Put(new Sketch(Cuts.Out("0 0, 90 -6, 70 40 ~0.1, 10 34"), COLOURS[i])).During(snip, snip + 40)
                    .At(x + side * 50 - 40, STRIP_Y + side * 70).To(snip + 40, Ease.EaseInQuad).At(x + side * 120 - 40, FLOOR + 60).Turn(side * 140);
            var cut = shot.Put(drawFigure(book, i)).From(snip).At(x, STRIP_Y).Scale(1.1f, 0.94f).To(snip + 5, Ease.EaseOutQuad).Scale(0.96f, 1.05f)
                .To(snip + 11).Scale(1);
            for (var beat = Math.Max(6, i + 2); beat < 12; beat++)
                cut.Hold(On(beat) + i * 2).To(On(beat) + i * 2 + 10, Ease.EaseOutQuad).At(x, STRIP_Y - 26).Turn(beat % 2 == 0 ? 5 : -5)
                    .To(On(beat) + i * 2 + 20, Ease.EaseInQuad).At(x, STRIP_Y).Turn(0);
        }

        // a snip a beat, from above
        var line = "1 wide ";
        for (var i = 0; i < FIGURES; i++) line += $"{On(i + 1) - 10} wide {On(i + 1)} rest! {On(i + 1) + 12} wide ";
        var shears = shot.Act(ShearsArt.Build(book, true), 1, 3 * BAR, line + $"{On(6)} lookr {On(7)} breath {On(8)} wide "
            + Acting.Round(On(9), On(11), BEAT / 2, "wide", "rest") + $"{3 * BAR} wide").At(-160, 170).Scale(0.52f).To(On(0.8f), Ease.EaseOutQuad)
            .At(xOf(0) + CELL / 2, 150);
        for (var i = 0; i < FIGURES; i++)
            shears.Hold(On(i + 1) - 4).To(On(i + 1), Ease.EaseInQuad).At(xOf(i) + CELL / 2, 176).Hold(On(i + 1) + 6).To(On(i + 1) + 20, Ease.EaseInOutSine)
                .At(xOf(i + 1) + (i == FIGURES - 1 ? -20 : CELL / 2), i == FIGURES - 1 ? 70 : 150);

        // and each finds itself
        for (var player = 1; player <= 4; player++)
        {
            var hero = shot.Hero(player, xOf(player - 1), 860, 1.05f).Leaps(On(5 + player * 0.5f), xOf(player - 1), FLOOR + 10, 40, 16);
            for (var beat = 9; beat <= 12; beat++) if (On(beat) + player * 2 < 3 * BAR - 16) hero.Leaps(On(beat) + player * 2, xOf(player - 1), FLOOR
                + 10, 70, 16);
        }
        const float size = 0.84f;
        shot.Press(xOf(4), FLOOR + 360, size, 1, 3 * BAR, $"1 up {On(8)} up {On(8.5f)} knows~ {On(9.2f)} smiles~ "
            + Acting.Round(On(9.6f), On(11.7f), BEAT / 2, "laughs", "laughsb") + $"{3 * BAR} laughs", true)
            .Hold(On(7.3f)).To(On(8) - 6, Ease.EaseOutQuad).At(xOf(4), FLOOR + 10 - 150 * size).To(On(8), Ease.EaseInQuad).At(xOf(4), FLOOR + 14 - 100 * size);
        return shot;
    }

    /// <summary>Holds its neighbours by the hand.</summary>
    static Symbol drawFigure(Document book, int i) => book.Once("REEL_CUT" + i, figure =>
    {
        var outline = i < 4 ? Outline.Player(i + 1, 84) : PressMoods.Cut.At(0, 22, 0, 0.62f, 0.62f);
        var hands = new List<VectorPath> { outline };
        if (i > 0) hands.Add(Outline.Bar(-CELL / 2 - 1, -8, 60, 18));
        if (i < FIGURES - 1) hands.Add(Outline.Bar(CELL / 2 - 59, -8, 60, 18));
        figure.Put(new Sketch().Card(Curves.Join([.. hands]), COLOURS[i], EDGES[i], 8));
    });
}
