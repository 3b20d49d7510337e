/*
 * Draws the four-bar shot in which a letter hops in, turns round and shows a picture that the
 * press comes to know. The turn is a swap of two pieces: the back shrinks to a sliver until FRONT,
 * and from that frame the front widens out of the same sliver. Moonlight lays the ground and has
 * to come first, as its paint fills the view.
 */
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter turns round. On its front is somebody whom the press knows.</summary>
static class PortraitShot
{
    const float FLOOR = 600, LETTER_X = 400, SIZE = 1.7f, TURNS = 5, FRONT = 5.3f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("PORTRAIT", 4);
        Moonlight(shot, FLOOR);
        // the picture smiles first, and then it does
        shot.Press(990, FLOOR + 20, 1.2f,
            "0 touched 1.4 startled 3 turned~ 5 turned 5.5 knows~ 8 knows 9 turned 10 turned 10.3 knows 11.8 knows 12.2 smiles~ 13.5 smiles 14 beams~ 15 "
                + "smiles 15.9 beams", hasTie: false);

        // it hops in with the others in its pocket, waves, and thinks of something
        shot.Plays(FriendArt.Letter(book, 1, 2, 3), "0 happy 2 happy 2.5 waveup 3 wavelow 3.5 waveup 4 calm", 0, FRONT)
            .At(-300, FLOOR + 20 - LetterFront.FOOT * SIZE).Scale(SIZE).HopsTo(1, On(2), LETTER_X, FLOOR + 20 - LetterFront.FOOT * SIZE, BEAT, 60)
            .Hold(On(TURNS)).To(On(FRONT), Ease.EaseInQuad).Scale(0.04f, SIZE);
        // Stands at (400, 348) like the back, since both take 160 * 1.7 = 272 off the floor at
        // 620. Its beats count from the start of the shot, not from FRONT.
        shot.Letter(LETTER_X, FLOOR + 20, SIZE, "0 shows" + Sway(6, 12, 2, "shows", "showsb") + "12 shows 13 points~ 15.9 shows",
            "0 peeks 9.7 peeks 10 smiles~ 13 smiles 14 beams 15.9 smiles", FRONT)
            .Scale(0.04f, SIZE).To(On(FRONT) + 14, Ease.EaseOutBack).Scale(SIZE);
        shot.Hero(4, 760, FLOOR + 40, 0.8f).Leaps(6, 760, FLOOR + 40, 34, 14)
            .Leaps(13, 760, FLOOR + 40, 60, 16).Leaps(14, 760, FLOOR + 40, 60, 16).Leaps(15, 760, FLOOR + 40, 60, 16);
        return shot;
    }

    public static void Moonlight(Symbol shot, float floor)
    {
        shot.Paint(RuinsShot.NIGHT);
        // The wider disc leaves a rim of 70 round the moon; the floor is drawn last, to cut off
        // what hangs below it.
        shot.Disc(600, 300, 390, 0xFF4C58A6);
        shot.Disc(600, 300, 320, 0xFFE3E6FA);
        shot.Floor(floor, RuinsShot.DEEP);
    }
}
