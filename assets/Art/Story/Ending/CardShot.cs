/*
 * Draws a folded card that is carried in and opened, and four players who jump into its holes one
 * by one. Draw puts the press down before the card, so that its eye can show through a hole, and
 * the players after it. SITS ties the parts together: each entry is the beat on which a player
 * takes its hole, and the fourth also sends the press away from there.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>They show it where they come from: one after the other sits down in its hole. Somebody looks through the last one.</summary>
static class CardShot
{
    const float FLOOR = 640, X = 560, Y = 350, SIZE = 1.16f, TURN = -3, PRESS = 1.2f, HERO = 1.05f;
    const float OPENS = 1.5f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CARD", 4);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(600, 340, 480, RuinsShot.GLOW);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        drawPress(shot);
        drawCard(shot);
        for (var player = 1; player <= 4; player++) drawHero(shot, player, SITS[player - 1]);
        return shot;
    }

    /// <summary>Folded once; then it is open.</summary>
    static void drawCard(Symbol shot)
    {
        const float half = FeastCard.WIDTH / 2, high = FeastCard.HEIGHT;
        // The folded half ends a little narrower and 1.04 times as high, and the open card starts
        // at that height and half its width, so the swap at OPENS hardly shows.
        shot.Put(new Sketch().Card(Outline.Box(half, high), CreamEdge, 0xFFB89468, 10).Fill(Outline.Bar(-half / 2, -high / 2, 12, high), Cream))
            .Until(On(OPENS))
            .At(-260, Y).Scale(SIZE).Turn(-10).To(On(1), Ease.EaseOutQuad).At(X - 190, Y).Turn(TURN).To(On(OPENS)).Scale(SIZE * 0.94f, SIZE * 1.04f);
        shot.Put(FeastCard.Holes(shot.Document)).From(On(OPENS)).At(X - 200, Y).Scale(SIZE * 0.5f, SIZE * 1.04f).Turn(TURN)
            .To(On(2), Ease.EaseOutBack).At(X, Y).Scale(SIZE);
    }

    static void drawHero(Symbol shot, int player, float beat)
    {
        // The holes lie along the middle of a tilted card, so their places are turned with it. At
        // -3 degrees, a place 100 to the right comes out about 99.9 across and 5.2 higher.
        var (sin, cos) = MathF.SinCos(TURN * MathF.PI / 180);
        float place = FeastCard.Place(player) * SIZE, holeX = X + place * cos, holeY = Y + place * sin, start = 130 + player * 150, floor = FLOOR + 34;
        var sits = On(beat);
        // it has carried the card
        var hero = shot.Hero(player, start - 700, floor, HERO).Until(sits).HopsTo(1, On(1) + player * 5, start, floor - 53 * HERO, 14, 50);
        hero.Leaps(2 + player * 0.14f, start, floor, 30, 12);
        // whoever comes last sees somebody in its hole
        if (player == 4) hero.Leaps(9, start + 60, floor, 26, 14).Leaps(10, start + 170, floor, 40, 16);
        // It lands at TURN - 360, which looks the same as TURN, so the seated picture can take
        // over at sits without a jump in angle. Player 4 still leaps on beats 9 and 10, so SITS[3]
        // must stay later than those.
        hero.Hold(sits - 24).To(sits - 18, Ease.EaseOutQuad).Scale(HERO * 1.2f, HERO * 0.78f).By(0, 14)
            .To(sits - 8, Ease.EaseOutQuad).At(holeX, holeY - 130).Scale(1.2f, 1.36f).Turn(TURN - 180)
            .To(sits, Ease.EaseInQuad).At(holeX, holeY).Scale(SIZE * 1.06f).Turn(TURN - 360);
        shot.Put(FeastCard.Seated(shot.Document, player)).From(sits).At(holeX, holeY).Turn(TURN).Scale(SIZE * 1.2f, SIZE * 0.9f)
            .To(sits + 5, Ease.EaseOutQuad).Scale(SIZE * 0.95f, SIZE * 1.05f).To(sits + 11).Scale(SIZE);
        shot.Tock(beat, holeX, holeY);
    }

    /// <summary>Its eye behind the last free hole; then that is taken, and it looks over the edge.</summary>
    static void drawPress(Symbol shot)
    {
        const float eyeX = 46 * PRESS, eyeY = 38 * PRESS;
        // The eye's offset, 55.2 across and 45.6 up, is taken off so that the eye and not the
        // middle of the press lies behind hole 4. TURN is not in this sum, so another tilt needs
        // another 16.
        float behindX = X + FeastCard.Place(4) * SIZE - eyeX, behindY = Y - 16 + eyeY;
        var taken = On(SITS[3]);
        shot.Press(behindX + 330, FLOOR, PRESS,
            "0 notices 2 notices 2.4 curious~ 7 searches 8.5 curious 9.5 peeks~ 10.4 peeksl 11.2 peeksr 11.8 peeks 12.1 startled= 13 searches 14 counts "
                + "14.7 curious", hasTie: false)
            .Hold(On(8.6f)).To(On(9.6f)).At(behindX, behindY).Hold(taken).To(taken + 6, Ease.EaseOutQuad).At(behindX + 40, behindY - 10)
            .To(On(13)).At(behindX + 60, behindY + 40).To(On(14), Ease.EaseOutBack).At(behindX + 20, Y - 230);
    }
}
