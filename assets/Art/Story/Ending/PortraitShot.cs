using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter turns round. On its front is somebody whom the press knows.</summary>
static class PortraitShot
{
    const float FLOOR = 600, LETTER_X = 400, SIZE = 1.7f, PRESS_X = 990;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("PORTRAIT", 4);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(600, 300, 390, 0xFF4C58A6);
        shot.Disc(600, 300, 320, 0xFFE3E6FA);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        int turns = On(5), front = turns + 8, smiles = On(10), back = On(12);
        shot.Press(PRESS_X, FLOOR + 20, 1.2f, 1, 4 * BAR, $"1 touched {On(1.4f)} startled {On(3)} turned~ {turns} turned {front + 6} knows~ {On(8)} knows "
            + $"{On(9)} turned {smiles} turned "
            + $"{smiles + 8} knows {back - 4} knows {back + 4} smiles~ {On(13.5f)} smiles {On(14)} beams~ {On(15)} smiles {4 * BAR} beams");

        // it hops in, waves, and thinks of something
        shot.Act(FriendArt.Letter(book), 1, front, $"1 emptyhappy {On(2)} emptyhappy {On(2.5f)} waveup {On(3)} wavelow {On(3.5f)} waveup {On(4)} emptykind "
            + $"{turns} emptykind {front} emptykind")
            .At(-300, FLOOR + 20 - 160 * SIZE).Scale(SIZE).HopsTo(1, On(2), LETTER_X, FLOOR + 20 - 160 * SIZE, BEAT, 60)
            .Hold(turns).To(front, Ease.EaseInQuad).Scale(0.04f, SIZE);
        shot.Letter(LETTER_X, FLOOR + 20, SIZE, front + 1, 4 * BAR, $"{front + 1} shows " + Acting.Round(front + 20, On(12), 2 * BEAT, "shows", "showsb")
            + $"{On(12)} shows {On(13)} points~ {4 * BAR} shows",
            $"{front + 1} peeks {smiles - 8} peeks {smiles} smiles~ {On(13)} smiles {On(14)} beams {4 * BAR} smiles")
            .Scale(0.04f, SIZE).To(front + 14, Ease.EaseOutBack).Scale(SIZE);
        var small = shot.Hero(4, 760, FLOOR + 40, 0.8f);
        small.Leaps(On(6), 760, FLOOR + 40, 34, 14).Leaps(On(13), 760, FLOOR + 40, 60, 16).Leaps(On(14), 760, FLOOR + 40, 60, 16)
            .Leaps(On(15), 760, FLOOR + 40, 60, 16);
        return shot;
    }
}
