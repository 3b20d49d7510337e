using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The card has a fifth hole now. The smallest will not stay in its own, and the press rings the sixth note.</summary>
static class ThanksShot
{
    const float TABLE = 540, CARD_X = 380, CARD_Y = 600, CARD = 0.84f, FLOOR = TABLE + 96, PRESS_X = 960, SIZE = 1.42f, HEAD = FLOOR - 194 * SIZE, HERO = 0.7f;
    const float BELL_X = 1170, BELL_Y = 170;
    const int SHUTS = 30;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("THANKS", 4);
        shot.Paint(0xFF0F3450);
        shot.Disc(960, 330, 430, 0xFF164B66);
        shot.Disc(960, 330, 310, 0xFF1F6379);
        shot.Floor(TABLE, Land.Paradise.Top);
        shot.Flat(-60, TABLE, WIDE, 10, Land.Paradise.Edge);
        shot.Put(drawCard(book)).At(CARD_X, CARD_Y).Scale(CARD).Turn(-2);
        drawBell(shot);

        var rings = On(SIXTH_NOTE);
        shot.Press(PRESS_X, FLOOR, SIZE, "0 crowned 1 smiles 3 counts 4.6 puzzled 5.4 up~ 6 laughs 6.6 up 7.2 aims~ 8 rings! 10 rings 10.6 bliss~ 13 bliss "
            + "13.5 crowned");
        shot.Put(FeastArt.Crown(book)).At(PRESS_X + 20, HEAD + 10).Scale(1.05f).Hold(rings).To(rings + 4, Ease.EaseOutQuad).By(0, -20)
            .To(rings + 14, Ease.EaseInQuad).By(0, 20);
        for (var player = 1; player <= 4; player++) drawHero(shot, player);

        var thanks = book.Symbol("REEL_THANKS");
        thanks.Text("AUTO_THANK_0", 52, 700, Cream, "c");
        shot.Put(thanks).From(On(9)).At(400, 260).Alpha(0).To(On(10)).Alpha(1);
        shot.Paint(0xFF000000).From(4 * BAR - SHUTS).Alpha(0).To(4 * BAR, Ease.Linear).Alpha(1);
        return shot;
    }

    static float holeAt(int hole) => (hole - 3) * 150f;

    /// <summary>Five holes; the last is full of night, as its dancer is needed elsewhere.</summary>
    static Symbol drawCard(Document book) => book.Once("REEL_FIVE", card =>
    {
        card.Put(new Sketch().Card(Outline.Card(830, 230, 0, 50, 0, 0), Cream, CreamEdge, 12));
        for (var hole = 1; hole <= 5; hole++)
            card.Put(Cards.Hole(hole < 5 ? Outline.Player(hole, 46) : LastGuest.Cut.At(0, 20, 0, 0.46f, 0.46f), 6)).At(holeAt(hole), 0);
    });

    static void drawBell(Symbol shot)
    {
        var bell = shot.Put(shot.Document.Once("REEL_BELL", hangs =>
        {
            hangs.Put(new Sketch(Outline.Bar(-2, -400, 4, 360), Mist));
            hangs.Put(Triangles.Card(64, 11));
        })).At(BELL_X, BELL_Y);
        var rings = On(SIXTH_NOTE);
        bell.Hold(rings);
        for (var i = 0; i < 10; i++) bell.To(rings + 6 + i * 16).Turn((i % 2 == 0 ? 1 : -1) * 15 * MathF.Pow(0.8f, i));
        for (var i = 0; i < 2; i++) shot.Put(Triangles.Sound(shot.Document)).During(rings + i * 40, rings + i * 40 + 39).At(BELL_X, BELL_Y)
            .Scale(2.1f - i * 0.4f);
    }

    /// <summary>Each falls into its hole. The smallest stays for a moment, out of kindness, and then sits where one sees more.</summary>
    static void drawHero(Symbol shot, int player)
    {
        float x = CARD_X + holeAt(player) * CARD, y = CARD_Y - holeAt(player) * 0.03f;
        var sits = On(FILLS[player - 1]);
        var hero = shot.Hero(player, 0, 0, HERO).At(x, -90).To(sits, Ease.EaseInQuad).At(x, y).To(sits + 4, Ease.EaseOutQuad)
            .Scale(HERO * 1.1f, HERO * 0.88f).To(sits + 12).Scale(HERO);
        if (player < 4) return;
        int lands = On(5), rings = On(SIXTH_NOTE);
        hero.Hold(On(3)).To(On(3.3f)).Turn(12).To(On(3.7f)).Turn(-12).To(On(4)).Turn(0)
            .To(On(4.5f), Ease.EaseOutQuad).At((x + PRESS_X) / 2, 130).Turn(200).To(lands, Ease.EaseInQuad).At(PRESS_X + 20, HEAD - 104).Turn(360)
            .To(lands + 4, Ease.EaseOutQuad).Scale(HERO * 1.2f, HERO * 0.77f).To(lands + 14).Scale(HERO)
            .Hold(rings).To(rings + 6, Ease.EaseOutQuad).By(0, -70).To(rings + 18, Ease.EaseInQuad).By(0, 70);
    }
}
