using static Qvx.Assets.Reel;

namespace Qvx.Assets;

/// <summary>Whoever is on the card is asked to come. It points at itself: me?</summary>
static class MeShot
{
    const float FLOOR = 600, CARD_X = 290, PRESS_X = 900;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("ME", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(900, 330, 400, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        shot.Shadow(PRESS_X, FLOOR + 26, 560, 0xFF07071C);
        var card = shot.Put(FeastCard.With(book, 1, 2, 3, 4)).At(CARD_X, FLOOR - 130).Scale(0.84f).Turn(6);
        // all nod
        foreach (var beat in new[] { 5f, 6, 7 }) card.Hold(On(beat) - 8).To(On(beat)).Turn(11).At(CARD_X + 8, FLOOR - 120).To(On(beat) + 12).Turn(6)
            .At(CARD_X, FLOOR - 130);
        shot.Press(PRESS_X, FLOOR + 20, 1.6f, 1, 2 * BAR, $"1 curious {On(1)} curious {On(2)} counts {On(2.5f)} counts {On(3.1f)} me~ {On(5)} me "
            + $"{On(5.4f)} metoo~ {On(6.5f)} me {On(7)} hopes~ {2 * BAR} hopes");
        return shot;
    }
}
