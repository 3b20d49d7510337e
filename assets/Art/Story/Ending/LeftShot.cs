using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>It takes off its tie, lays it down neatly, and goes. Somebody has seen it, and comes out again.</summary>
static class LeftShot
{
    const float FLOOR = 570, TIE_X = 420, TIE_Y = 610, HOLE_X = 190, HOLE_Y = 250, LIES = 1.5f, PEEPS = 5;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("LEFT", 2);
        GateShot.Wall(shot, 400, FLOOR);
        // light falls through the smallest hole
        shot.Put(new Sketch { Detail = 0.5f }
            .Fill(Outline.Polygon(HOLE_X - 60, HOLE_Y + 64, HOLE_X + 64, HOLE_Y - 60, TIE_X + 230, TIE_Y, TIE_X - 230, TIE_Y), Alpha(GateShot.LIGHT, 0.1f))
            .Fill(Outline.Ellipse(230, 42).At(TIE_X, TIE_Y), Alpha(GateShot.LIGHT, 0.26f)));
        shot.Disc(HOLE_X, HOLE_Y, 88, GateShot.LIGHT);

        shot.Press(620, 630, 1.05f, "0 sinks 0.6 ashamed 1.3 bow~", to: LIES);
        shot.Press(620, 630, 1.05f, "1.5 bow 2 handlow 2.6 handlow 3 sinks~ 3.4 turns" + Sway(3.8f, 7.9f, 0.5f, "trudgea", "trudgeb"), hasTie: false,
            from: LIES)
            .Hold(On(3.5f)).To(On(5), Ease.EaseInSine).By(170, 0).To(2 * BAR, Ease.Linear).By(430, 0).Colour(GateShot.GROUND, 0.24f);
        // a little to the left; so
        shot.Put(TieShot.Tie(book)).From(On(LIES)).At(590, 608).Scale(1.05f).Turn(-18).To(On(1.9f)).At(TIE_X + 30, TIE_Y - 12).Scale(1.9f, 1.7f).Turn(14)
            .Hold(On(2.2f)).To(On(2.5f), Ease.EaseOutBack).At(TIE_X, TIE_Y - 14).Turn(0)
            .Hold(On(7.4f)).To(On(7.7f), Ease.EaseOutQuad).By(0, -40).Turn(-6);

        // it peeps out of its hole, comes down, and looks after who went
        shot.Hero(4, 0, 0, 0.9f).From(On(PEEPS)).At(HOLE_X, HOLE_Y + 30).Scale(0).To(On(PEEPS) + 10, Ease.EaseOutBack).Scale(0.94f)
            .Hold(On(5.7f)).To(On(5.9f)).At(HOLE_X + 16, HOLE_Y + 26).Turn(10)
            .Leaps(6.7f, TIE_X - 160, TIE_Y + 40, 30, 16, -10).Leaps(7.4f, TIE_X, TIE_Y + 52, 60, 14);
        return shot;
    }
}
