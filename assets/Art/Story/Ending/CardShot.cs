using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>They show it where they come from: one after the other sits down in its hole. Somebody looks through the last one.</summary>
static class CardShot
{
    const float FLOOR = 640, X = 560, Y = 350, SIZE = 1.16f, TURN = -3, PRESS = 1.2f;
    static readonly float[] SITS = [0, 4, 8, 10, 12];

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CARD", 4);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(800, 330, 400, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        drawPress(shot);

        // folded in three, then open
        var half = book.Once("FEAST_CARD_FOLDED", card =>
            card.Put(new Sketch().Card(Outline.Card(FeastCard.WIDTH / 2, FeastCard.HEIGHT, 0, 0, 0, 0), CreamEdge, 0xFFB89468, 10)
            .Fill(Outline.Bar(-FeastCard.WIDTH / 4, -FeastCard.HEIGHT / 2, 12, FeastCard.HEIGHT), Cream)));
        shot.Put(half).Until(On(1.5f)).At(-260, Y).Scale(SIZE).Turn(-10).To(On(1), Ease.EaseOutQuad).At(X - 190, Y).Turn(TURN).To(On(1.5f))
            .Scale(SIZE, SIZE * 1.04f);
        shot.Put(FeastCard.Holes(book)).From(On(1.5f)).At(X - 200, Y).Scale(SIZE * 0.5f, SIZE * 1.04f).Turn(TURN)
            .To(On(2), Ease.EaseOutBack).At(X, Y).Scale(SIZE).Hold(On(SITS[1]));
        for (var player = 1; player <= 4; player++)
        {
            var (sin, cos) = MathF.SinCos(TURN * MathF.PI / 180);
            float place = FeastCard.Place(player) * SIZE, holeX = X + place * cos, holeY = Y + place * sin, start = 130 + player * 150;
            var sits = On(SITS[player]);
            // they come with the card
            var hero = shot.Hero(player, start - 700, FLOOR + 34, 1.05f).Until(sits).HopsTo(1, On(1) + player * 5, start, FLOOR + 34 - 53 * 1.05f, 14, 50);
            hero.Leaps(On(2) + player * 4, start, FLOOR + 34, 30, 12);
            if (player == 4) hero.Leaps(On(9), start + 60, FLOOR + 34, 26, 14).Leaps(On(10), start + 170, FLOOR + 34, 40, 16);
            hero.Hold(sits - 24).To(sits - 18, Ease.EaseOutQuad).Scale(1.3f, 0.8f).By(0, 14)
                .To(sits - 8, Ease.EaseOutQuad).At(holeX, holeY - 130).Scale(1.2f, 1.36f).Turn(TURN - 180)
                .To(sits, Ease.EaseInQuad).At(holeX, holeY).Scale(SIZE * 1.06f).Turn(TURN - 360);
            shot.Put(FeastCard.Seated(book, player)).From(sits).At(holeX, holeY).Turn(TURN).Scale(SIZE * 1.2f, SIZE * 0.9f)
                .To(sits + 5, Ease.EaseOutQuad).Scale(SIZE * 0.95f, SIZE * 1.05f).To(sits + 11).Scale(SIZE);
            shot.Put(book.Once("REEL_TOCK", puff => puff.Sparks(240, Cream), Puffs.FRAMES)).During(sits, sits + Puffs.FRAMES - 1).At(holeX, holeY);
        }
        return shot;
    }

    /// <summary>Its eye behind the last free hole; then that is taken, and it looks over the edge.</summary>
    static void drawPress(Symbol shot)
    {
        float hole = X + FeastCard.Place(4) * SIZE, taken = SITS[4];
        var press = shot.Press(hole - 46 * PRESS + 330, FLOOR, PRESS, 1, 4 * BAR,
            $"1 notices {On(2)} notices {On(2.4f)} curious~ {On(7)} searches {On(8.5f)} curious {On(9.5f)} peeks~ {On(10.4f)} peeksl {On(11.2f)} peeksr "
                + $"{On(taken) - 6} peeks "
            + $"{On(taken) + 2} startled= {On(13)} searches {On(14)} counts {On(14.7f)} curious {4 * BAR} curious");
        float behindX = hole - 46 * PRESS, behindY = Y - 16 + 38 * PRESS;
        press.Hold(On(8.6f)).To(On(9.6f)).At(behindX, behindY).Hold(On(taken)).To(On(taken) + 6, Ease.EaseOutQuad).At(behindX + 40, behindY - 10)
            .To(On(13)).At(behindX + 60, behindY + 40).To(On(14), Ease.EaseOutBack).At(behindX + 20, Y - 210);
    }
}
