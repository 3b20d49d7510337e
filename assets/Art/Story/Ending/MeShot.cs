using static Qvx.Assets.Reel;

namespace Qvx.Assets;

/// <summary>Whoever is on the card is asked to come. It points at itself: me?</summary>
static class MeShot
{
    const float FLOOR = 600, CARD_X = 290, CARD_Y = FLOOR - 130, PRESS_X = 1000;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("ME", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(900, 330, 400, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        var card = shot.Put(FeastCard.With(book, 1, 2, 3, 4)).At(CARD_X, CARD_Y).Scale(0.84f).Turn(6);
        // all look at each other, and do not know
        foreach (var beat in new[] { 5f, 6, 7 })
            card.Hold(On(beat) - 8).To(On(beat)).Turn(11).At(CARD_X + 8, CARD_Y + 10).To(On(beat) + 12).Turn(6).At(CARD_X, CARD_Y);
        shot.Press(PRESS_X, FLOOR + 20, 1.6f, "0 curious 1 curious 1.5 counts 2 counts 2.5 offers 2.55 arm= 3 me~ 3.6 me 3.8 metoo 4 me 4.4 me 4.6 metoo 5 me "
            + "6 me 6.4 arm 6.45 offers= 7 hopes~", hasTie: false);
        return shot;
    }
}
