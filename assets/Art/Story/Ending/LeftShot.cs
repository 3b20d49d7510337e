using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>It takes off its tie, lays it down neatly, and goes. Somebody has seen it, and comes out again.</summary>
static class LeftShot
{
    const float FLOOR = 570, TIE_X = 420, TIE_Y = 610, HOLE_X = 190, HOLE_Y = 250, HOLE = 88;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("LEFT", 2);
        shot.Paint(GateShot.SKY);
        shot.Flat(-60, -60, 460, 800, GateShot.WALL);
        shot.Flat(400, -60, 10, 800, 0xFF0B2A34);
        shot.Floor(FLOOR, GateShot.GROUND);
        // light falls through the smallest hole
        shot.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(HOLE_X - 60, HOLE_Y + 64, HOLE_X + 64, HOLE_Y - 60, TIE_X + 230, TIE_Y, TIE_X - 230,
            TIE_Y), Alpha(GateShot.LIGHT, 0.1f))
            .Fill(Outline.Ellipse(230, 42).At(TIE_X, TIE_Y), Alpha(GateShot.LIGHT, 0.26f)));
        shot.Disc(HOLE_X, HOLE_Y, HOLE, GateShot.LIGHT);

        int lies = On(1.5f), straight = On(2.5f), goes = On(3);
        // it bows, and the tie stays below
        shot.Press(620, 630, 1.05f, 1, lies, $"1 sinks {On(0.6f)} ashamed {lies - 4} bow~ {lies} bow", true);
        var bare = shot.Press(620, 630, 1.05f, lies + 1, 2 * BAR, $"{lies + 1} bow {On(2)} handlow {straight} handlow {goes} sinks~ {On(3.4f)} turns "
            + Acting.Round(On(3.8f), On(7.6f), 15, "trudgea", "trudgeb") + $"{2 * BAR} trudgea");
        bare.Hold(On(3.5f)).To(On(7.9f), Ease.EaseInOutSine).At(1170, FLOOR - 22).Scale(0.4f);
        shot.Put(TieShot.Tie(book)).From(lies + 1).At(590, 608).Scale(1.05f).Turn(-18).To(On(1.9f)).At(TIE_X + 30, TIE_Y - 12).Scale(1.9f, 1.7f).Turn(14)
            .Hold(On(2.2f)).To(straight, Ease.EaseOutBack).At(TIE_X, TIE_Y - 14).Turn(0).Hold(On(7.4f)).To(On(7.7f), Ease.EaseOutQuad).By(0, -40).Turn(-6);

        // it peeps out of its hole, comes down, and looks after who went
        int peeps = On(5);
        var small = shot.Hero(4, 0, 0, 0.9f).From(peeps).At(HOLE_X, HOLE_Y + 30).Scale(0).To(peeps + 10, Ease.EaseOutBack).Scale(0.94f).Hold(On(5.7f))
            .To(On(5.9f)).At(HOLE_X + 16, HOLE_Y + 26).Turn(10).Hold(On(6.1f));
        small.Leaps(On(6.7f), TIE_X - 160, TIE_Y + 40, 30, 16, -10).Leaps(On(7.4f), TIE_X, TIE_Y + 52, 60, 14);
        return shot;
    }
}
