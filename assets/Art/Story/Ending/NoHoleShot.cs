using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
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
        shot.Put(new Sketch { Detail = 0.6f }.Fill(Cuts.Out("-60 0, 190 -330 ~0.2, 90 0 ~-0.1"), 0xFF2E1840)).At(1130, FLOOR + 8).Scale(-1.2f, 1.2f);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        shot.Spot(560, FLOOR + 40, 260);
        var press = shot.Press(760, FLOOR + 60, 0.94f, 1, 2 * BAR, $"1 hopes {On(0.6f)} searches~ {On(1.3f)} searchesr {On(2)} sinks~ {On(2.8f)} sinks "
            + $"{On(3.2f)} turns "
            + Acting.Round(On(3.6f), On(7.4f), 14, "trudgea", "trudgeb") + $"{2 * BAR} turns");
        press.Hold(On(3.4f)).To(On(7.6f), Ease.EaseInOutSine).At(1120, FLOOR - 20).Scale(0.4f);

        int leaves = On(5), x = 0;
        var (sin, cos) = MathF.SinCos(TURN * MathF.PI / 180);
        shot.Put(FeastCard.With(book, 1, 2, 3)).At(CARD_X, CARD_Y).Scale(SIZE).Turn(TURN).Hold(leaves).To(leaves + 5, Ease.EaseOutQuad).Turn(TURN + 3)
            .To(leaves + 16).Turn(TURN);
        float holeX = CARD_X + FeastCard.Place(4) * SIZE * cos, holeY = CARD_Y + FeastCard.Place(4) * SIZE * sin;
        shot.Put(FeastCard.Seated(book, 4)).Until(leaves).At(holeX, holeY).Scale(SIZE).Turn(TURN).Hold(On(4)).To(On(4.3f)).Turn(TURN + 14).To(On(4.7f))
            .Turn(TURN - 10)
            .To(leaves).Turn(TURN);
        var small = shot.Hero(4, 0, 0, SIZE).From(leaves).At(holeX, holeY)
            .To(leaves + 12, Ease.EaseOutQuad).At(holeX + 90, holeY - 130).Scale(SIZE * 0.92f, SIZE * 1.1f)
            .To(leaves + 24, Ease.EaseInQuad).At(holeX + 180, FLOOR + 40 - 50).Scale(SIZE * 0.9f);
        foreach (var beat in new[] { 6f, 6.7f, 7.4f }) small.Leaps(On(beat), 640 + ++x * 120, FLOOR + 40 - x * 14, 46, 14);
        return shot;
    }
}
