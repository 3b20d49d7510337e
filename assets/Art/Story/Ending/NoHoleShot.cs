using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Four holes, and none has its shape. It goes back into the dark; the smallest would rather lose its own hole.</summary>
static class NoHoleShot
{
    const float FLOOR = 580, CARD_X = 250, CARD_Y = 480, SIZE = 0.94f, TURN = -7;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("NO_HOLE", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Put(RuinsShot.Blade(400, 230, RuinsShot.WRECK)).At(1130, FLOOR + 8).Scale(-1, 1);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        shot.Spot(560, FLOOR + 40, 260);
        // it sits down in the row, as if it were the fifth; but there the card has ended, and it slides down its edge
        const float size = 0.8f, stands = FLOOR + 60 - LastGuest.FOOT * size, rowX = 716, rowY = 410;
        shot.Press(830, FLOOR + 60, size, "0 hopes 0.4 crouch 0.7 fits 1.8 fits 2 startled! 2.8 startled 3.2 sinks~ 3.7 turns"
            + Sway(4, 8, 0.5f, "trudgea", "trudgeb"), hasTie: false)
            .Hold(On(0.5f)).To(On(0.75f), Ease.EaseOutQuad).At(770, rowY - 70).To(On(1), Ease.EaseInQuad).At(rowX, rowY).Turn(TURN)
            .Hold(On(2)).To(On(2.8f), Ease.EaseInQuad).At(rowX + 16, stands).To(On(3)).Turn(0)
            // out of the light
            .Hold(On(3.9f)).To(On(5), Ease.Linear).At(890, stands).Colour(RuinsShot.DEEP, 0.1f).To(2 * BAR, Ease.Linear).At(1240, stands)
                .Colour(RuinsShot.DEEP, 0.34f);
        shot.Tock(1, rowX - 100, rowY);

        var leaves = On(LEAVES_HOLE);
        var (sin, cos) = MathF.SinCos(TURN * MathF.PI / 180);
        float place = FeastCard.Place(4) * SIZE, holeX = CARD_X + place * cos, holeY = CARD_Y + place * sin;
        shot.Put(FeastCard.With(book, 1, 2, 3)).At(CARD_X, CARD_Y).Scale(SIZE).Turn(TURN)
            .Hold(leaves).To(leaves + 5, Ease.EaseOutQuad).Turn(TURN + 3).To(leaves + 16).Turn(TURN);
        // it cannot sit still
        shot.Put(FeastCard.Seated(book, 4)).Until(leaves).At(holeX, holeY).Scale(SIZE).Turn(TURN)
            .Hold(On(4)).To(On(4.3f)).Turn(TURN + 14).To(On(4.7f)).Turn(TURN - 10).To(leaves).Turn(TURN);
        shot.Hero(4, 0, 0, SIZE).From(leaves).At(holeX, holeY)
            .To(leaves + 12, Ease.EaseOutQuad).At(holeX + 90, holeY - 130).Scale(SIZE * 0.92f, SIZE * 1.1f)
            .To(leaves + 24, Ease.EaseInQuad).At(holeX + 180, FLOOR - 10).Scale(SIZE * 0.9f)
            .Leaps(6.4f, 780, FLOOR + 40, 46, 14).Leaps(7, 880, FLOOR + 44, 46, 14).Leaps(7.6f, 980, FLOOR + 44, 46, 14);
        return shot;
    }
}
