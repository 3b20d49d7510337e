/*
 * Builds a four-bar closing shot: two parts of a card join, four heroes drop into its holes, a
 * bell rings, and the picture goes black. drawCard and drawBell come before the press and the
 * heroes, which therefore stand in front of them. SIXTH_NOTE gives the frame for the bell, the
 * crown and the last hero's hop, and JOINS that for the two parts of the card. drawHero works out
 * its landing places from the same constants that place the card.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What was torn off the card joins on, and has the fifth hole. The smallest will not stay in its own; the press rings the sixth note.</summary>
static class ThanksShot
{
    const float TABLE = 540, CARD_X = 296, CARD_Y = 600, CARD = 0.7f, TURN = -2, HERO = 0.7f;
    /// <summary>
    /// HEAD is the height of the press's head, 636 - 194 * 1.42 = about 360.5. Crown and last hero
    /// are placed from it, so they follow a change of TABLE or SIZE.
    /// </summary>
    const float FLOOR = TABLE + 96, PRESS_X = 960, SIZE = 1.42f, HEAD = FLOOR - 194 * SIZE;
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
        drawCard(shot);
        drawBell(shot);

        var rings = On(SIXTH_NOTE);
        // The beats in this string are written out, so the poses do not follow when SIXTH_NOTE is
        // changed; move them by hand.
        shot.Press(PRESS_X, FLOOR, SIZE, "0 crowned 1 smiles 3 counts 4.6 puzzled 5.4 up~ 6 laughs 6.6 up 7.2 aims~ 8 rings! 10 rings 10.6 bliss~ 13 bliss "
            + "13.5 crowned");
        shot.Put(FeastArt.Crown(book)).At(PRESS_X + 20, HEAD + 10).Scale(1.05f).Hold(rings).To(rings + 4, Ease.EaseOutQuad).By(0, -20)
            .To(rings + 14, Ease.EaseInQuad).By(0, 20);
        for (var player = 1; player <= 4; player++) drawHero(shot, player);

        var thanks = book.Symbol("REEL_THANKS");
        thanks.Text("AUTO_THANK_0", 52, 700, Cream, "c");
        shot.Put(thanks).From(On(9)).At(400, 260).Alpha(0).To(On(10)).Alpha(1);
        // Painted last, or whatever came after it would stay visible through the black.
        shot.Paint(0xFF000000).From(4 * BAR - SHUTS).Alpha(0).To(4 * BAR, Ease.Linear).Alpha(1);
        return shot;
    }

    /// <summary>The holes are full of night. The last stays so, as its dancer is needed elsewhere.</summary>
    static void drawCard(Symbol shot)
    {
        const float apart = 54;
        var joins = On(JOINS);
        // away scales the whole movement, so the old card, with 0, lies still. The torn part, with
        // 54, starts at x = 350, backs off to 355.4, is home at 296 on the beat and rebounds by
        // about 3.8. Both parts are drawn around one origin, which is why they fit at the same
        // point.
        void put(string name, float x, float width, Symbol card, float away)
        {
            var part = shot.Document.Once("REEL_" + name, all =>
            {
                // Lies below the card and shows only through its holes.
                all.Flat(x, -140, width, 280, 0xFF0B2233);
                all.Put(card);
            });
            shot.Put(part).At(CARD_X + away, CARD_Y - away * 0.3f).Scale(CARD).Turn(TURN + away * 0.08f).Hold(joins - 26)
                .To(joins - 12).At(CARD_X + away * 1.1f, CARD_Y - away * 0.4f).To(joins, Ease.EaseInQuad).At(CARD_X, CARD_Y).Turn(TURN)
                .To(joins + 4, Ease.EaseOutQuad).At(CARD_X + away * 0.07f, CARD_Y).To(joins + 12).At(CARD_X, CARD_Y);
        }
        // behind them, or it would lie across the last hole
        shot.Tock(JOINS, CARD_X + 380 * CARD, CARD_Y - 90 * CARD, 1.4f);
        put("OLD_CARD", -360, 720, FeastCard.Holes(shot.Document), 0);
        put("LOST_CARD", 396, 180, FeastCard.TornOff(shot.Document), apart);
    }

    static void drawBell(Symbol shot)
    {
        var bell = shot.Put(shot.Document.Once("REEL_BELL", hangs =>
        {
            hangs.Put(new Sketch(Outline.Bar(-2, -400, 4, 360), Mist));
            hangs.Put(Triangles.Card(64, 11));
        })).At(BELL_X, BELL_Y);
        var rings = On(SIXTH_NOTE);
        bell.Hold(rings);
        // Swings to alternate sides, a fifth weaker each time: 15, -12, 9.6 and so on, down to
        // about -2 at 150 frames after the note.
        for (var i = 0; i < 10; i++) bell.To(rings + 6 + i * 16).Turn((i % 2 == 0 ? 1 : -1) * 15 * MathF.Pow(0.8f, i));
        // above and below it: beside it there is the blade
        for (var i = 0; i < 2; i++) shot.Put(Triangles.Sound(shot.Document)).During(rings + i * 40, rings + i * 40 + 39).At(BELL_X, BELL_Y + 6)
            .Scale(1.6f - i * 0.3f).Turn(90);
    }

    /// <summary>Each falls into its hole. The smallest stays for a moment, out of kindness, and then sits where one sees more.</summary>
    static void drawHero(Symbol shot, int player)
    {
        // The card is turned by -2 degrees, so its holes climb to the right; 0.035 is about the
        // tangent of 2 degrees. A hole 100 along lies 3.5 higher. Change it together with TURN.
        float place = FeastCard.Place(player) * CARD, x = CARD_X + place, y = CARD_Y - place * 0.035f;
        var sits = On(FILLS[player - 1]);
        var hero = shot.Hero(player, 0, 0, HERO).At(x, -90).To(sits, Ease.EaseInQuad).At(x, y).To(sits + 4, Ease.EaseOutQuad)
            .Scale(HERO * 1.1f, HERO * 0.88f).To(sits + 12).Scale(HERO);
        // The first three stay in their holes; what follows is for the fourth alone.
        if (player < 4) return;
        int lands = On(5), rings = On(SIXTH_NOTE);
        // Rocks in its hole, then leaves it in an arc whose top is halfway to the press. The turn
        // goes on to 360, a full somersault, so it lands upright. Its hop at the note returns to
        // the same height, as By counts from the key before.
        hero.Hold(On(3)).To(On(3.3f)).Turn(12).To(On(3.7f)).Turn(-12).To(On(4)).Turn(0)
            .To(On(4.5f), Ease.EaseOutQuad).At((x + PRESS_X) / 2, 130).Turn(200).To(lands, Ease.EaseInQuad).At(PRESS_X + 20, HEAD - 104).Turn(360)
            .To(lands + 4, Ease.EaseOutQuad).Scale(HERO * 1.2f, HERO * 0.77f).To(lands + 14).Scale(HERO)
            .Hold(rings).To(rings + 6, Ease.EaseOutQuad).By(0, -70).To(rings + 18, Ease.EaseInQuad).By(0, 70);
    }
}
