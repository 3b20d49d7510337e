using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The card has a fifth hole now. The smallest will not stay in its own, and the press rings the sixth note.</summary>
static class ThanksShot
{
    const float TABLE = 540, CARD_X = 380, CARD_Y = 600, PRESS_X = 960, SIZE = 1.42f, BELL_X = 1170, BELL_Y = 170;
    const int SHUTS = 30;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("THANKS", 4);
        shot.Paint(0xFF0F3450);
        shot.Disc(960, 330, 430, 0xFF164B66);
        shot.Disc(960, 330, 310, 0xFF1F6379);
        shot.Floor(TABLE, Land.Paradise.Top);
        shot.Flat(-60, TABLE, WIDE, 10, Land.Paradise.Edge);
        shot.Put(drawCard(book)).At(CARD_X, CARD_Y).Scale(0.84f).Turn(-2);

        int rings = On(8);
        const float floor = TABLE + 96, y = floor - PressMoods.FOOT * SIZE, head = y - 96 * SIZE;
        var bell = shot.Put(book.Once("REEL_BELL", hangs =>
            { hangs.Put(new Sketch(Outline.Bar(-2, -400, 4, 360), Mist)); hangs.Put(Triangles.Card(64, 11)); })).At(BELL_X, BELL_Y);
        bell.Hold(rings);
        for (var i = 0; i < 10; i++) bell.To(rings + 6 + i * 16).Turn((i % 2 == 0 ? 1 : -1) * 15 * MathF.Pow(0.8f, i));
        shot.Put(Triangles.Sound(book)).During(rings, rings + 39).At(BELL_X, BELL_Y).Scale(2.1f);
        shot.Put(Triangles.Sound(book)).During(rings + 40, rings + 79).At(BELL_X, BELL_Y).Scale(1.7f);
        shot.Press(PRESS_X, floor, SIZE, 1, 4 * BAR, $"1 crowned {On(1)} smiles {On(3)} counts {On(4.6f)} puzzled {On(5.4f)} up~ {On(6)} laughs {On(6.6f)} "
            + $"up {On(7.2f)} aims~ {rings} rings! {On(10)} rings {On(10.6f)} bliss~ {On(13)} bliss {On(13.5f)} crowned {4 * BAR} crowned", true);
        var crown = shot.Put(FeastArt.Crown(book)).At(PRESS_X + 20, head + 10).Scale(1.05f);
        crown.Hold(rings).To(rings + 4, Ease.EaseOutQuad).By(0, -20).To(rings + 14, Ease.EaseInQuad).By(0, 20);

        for (var player = 1; player <= 4; player++)
        {
            var (holeX, sits) = (CARD_X + drawnAt(player) * 0.84f, On(player * 0.5f));
            var hero = shot.Hero(player, holeX, 0, 0.7f).At(holeX, -90).To(sits, Ease.EaseInQuad).At(holeX, CARD_Y - drawnAt(player) * 0.03f)
                .To(sits + 4, Ease.EaseOutQuad).Scale(0.76f, 0.62f).To(sits + 12).Scale(0.7f);
            if (player < 4) continue;
            // it stays for a moment, out of kindness
            hero.Hold(On(3)).To(On(3.3f)).Turn(12).To(On(3.7f)).Turn(-12).To(On(4)).Turn(0).To(On(4.5f), Ease.EaseOutQuad).At((holeX + PRESS_X) / 2, 130)
                .Turn(200).To(On(5), Ease.EaseInQuad).At(PRESS_X + 20, head - 104).Turn(360)
                .To(On(5) + 4, Ease.EaseOutQuad).Scale(0.84f, 0.54f).To(On(5) + 14).Scale(0.7f).Hold(rings).To(rings + 6, Ease.EaseOutQuad).By(0, -70)
                    .To(rings + 18, Ease.EaseInQuad).By(0, 70);
        }

        var thanks = book.Symbol("REEL_THANKS");
        thanks.Text("AUTO_THANK_0", 52, 700, Cream, "c");
        shot.Put(thanks).From(On(9)).At(400, 260).Alpha(0).To(On(10)).Alpha(1);
        shot.Paint(0xFF000000).From(4 * BAR - SHUTS).Alpha(0).To(4 * BAR, Ease.Linear).Alpha(1);
        return shot;
    }

    static float drawnAt(int hole) => (hole - 3) * 150f;

    static Symbol drawCard(Document book) => book.Once("REEL_FIVE", card =>
    {
        const uint shade = 0xFF0A2E3A;
        card.Put(new Sketch { Detail = 1.5f }.Card(Outline.Card(830, 230, 0, 50, 0, 0), Cream, CreamEdge, 12));
        for (var hole = 1; hole <= 5; hole++)
            card.Put(Cards.Hole(hole < 5 ? Outline.Player(hole, 46) : PressMoods.Cut.At(0, 20, 0, 0.46f, 0.46f), 6, CreamEdge, shade)).At(drawnAt(hole), 0);
    });
}
