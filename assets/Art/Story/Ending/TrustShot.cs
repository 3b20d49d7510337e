using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter holds it back, and shows where to cut. The blade is at the line, and afraid; the letter nods.</summary>
static class TrustShot
{
    public const float FLOOR = 630, SIZE = 1.72f, LETTER_X = 420;
    const float PRESS_X = 1110, PRESS = 1.5f, HOLDS = 1, LINE = 3, COMES = 4.6f;
    const int DASHES = 40;
    static readonly float[] NODS = [6.3f, 7];

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TRUST", 2);
        Lay(shot);
        // its hand still hangs behind it
        shot.Press(PRESS_X, FLOOR, PRESS, "0 dragged 0.3 draggedb 0.6 dragged 0.9 draggedb 1 jerked! 2 searches~ 3 searchesr", hasTie: false, to: COMES)
            .By(-60, 0).To(On(HOLDS) - 3, Ease.Linear).By(80, 0).To(On(HOLDS) + 7, Ease.EaseOutQuad).By(-60, 0);
        var letter = shot.Put(drawLetter(book)).At(-240, FLOOR).Turn(8).To(On(HOLDS) - 4, Ease.EaseOutQuad).At(LETTER_X + 20, FLOOR).Turn(6)
            .To(On(HOLDS) + 10, Ease.EaseOutQuad).At(LETTER_X - 24, FLOOR).Turn(-7).Hold(On(2)).To(On(2.4f)).At(LETTER_X, FLOOR).Turn(0);
        // yes, there
        foreach (var nod in NODS)
            letter.Hold(On(nod) - 6).To(On(nod), Ease.EaseOutQuad).Scale(1.03f, 0.91f).Turn(3).To(On(nod) + 12).Scale(1).Turn(0);

        // up to the line, and no further
        shot.Press(PRESS_X - 40, FLOOR, PRESS, "4.6 searchesr 4.8 searchesr 5.3 fears~" + Sway(5.4f, 7.2f, 0.12f, "fears", "fearsb") + "7.5 dares~",
            hasTie: false, from: COMES)
            .Hold(On(5)).To(On(5.5f), Ease.EaseOutQuad).By(70, 0);
        return shot;
    }

    public static void Lay(Symbol shot)
    {
        shot.Paint(GateShot.SKY);
        shot.Disc(420, 330, 470, 0xFF184A68);
        shot.Floor(FLOOR - 20, GateShot.GROUND);
    }

    /// <summary>Where the letter's picture is in the view.</summary>
    public static (float X, float Y, float Size) Picture =>
        (LETTER_X + LetterFront.PRINT_X * SIZE, FLOOR + (LetterFront.PRINT_Y - LetterFront.FOOT) * SIZE, LetterFront.PRINT * SIZE);

    /// <summary>On its feet. A dashed line runs around its picture, and closes with a click.</summary>
    static Symbol drawLetter(Document book)
    {
        var all = book.Scene("TRUSTS", 2);
        all.Letter(0, 0, SIZE, "0 holds 2 holds 2.4 shows~ 3 shows 5 still~",
            "0 peeks 2 smiles~ 2.9 fits~ 6 fits 6.3 fitsnods 6.6 fits 7 fitsnods 7.4 fits");
        var (x, y, size) = Picture;
        Dashes(all, x - LETTER_X, y - FLOOR, size, dash => On(LINE + (LINE_CLOSES - LINE) * dash), _ => all.Frames);
        return all;
    }

    /// <summary>Each comes on a frame and goes on another, as far along the line as they say, from 0 to 1.</summary>
    public static void Dashes(Symbol shot, float x, float y, float size, Func<float, int> comes, Func<float, int> goes)
    {
        var points = Solid.Along(LastGuest.Cut.At(0, 0, 0, 1.1f, 1.1f), DASHES);
        var dash = shot.Document.Once("REEL_DASH", card => card.Put(new Sketch(Outline.Box(18, 7).Soft(3), 0xFF0E5A5C)));
        for (var i = 0; i < DASHES; i++)
        {
            var ((px, py), (nextX, nextY)) = (points[i], points[(i + 1) % DASHES]);
            var way = i / (DASHES - 1f);
            shot.Put(dash).During(comes(way), goes(way)).At(x + (px + nextX) / 2 * size, y + (py + nextY) / 2 * size).Scale(size)
                .Turn(MathF.Atan2(nextY - py, nextX - px) * 180 / MathF.PI).Pops(comes(way));
        }
    }
}
