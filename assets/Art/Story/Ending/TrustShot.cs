using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter holds it back, and shows where to cut. It trusts a blade with its own front; the blade trembles.</summary>
static class TrustShot
{
    public const float FLOOR = 630, SIZE = 1.72f, LETTER_X = 420;
    const float PRESS_X = 1110, HOLDS = 1, LINE = 3;
    const int DASHES = 40;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TRUST", 2);
        Lay(shot);
        // its hand still hangs behind it
        shot.Press(PRESS_X, FLOOR, 1.5f, "0 dragged 0.3 draggedb 0.6 dragged 0.9 draggedb 1 jerked! 2 searches~ 3 searchesr 4.6 knows~ 5.4 trembles"
            + Sway(5.6f, 8, 0.14f, "trembles", "tremblesb"), hasTie: false)
            .By(-60, 0).To(On(HOLDS) - 3, Ease.Linear).By(80, 0).To(On(HOLDS) + 7, Ease.EaseOutQuad).By(-60, 0).Hold(On(5.2f)).To(On(6)).By(-16, 0);
        var y = FLOOR - LetterFront.FOOT * SIZE;
        shot.Letter(LETTER_X, FLOOR, SIZE, "0 holds 2 holds 2.4 shows~ 3 shows 5 still~", "0 peeks 2 smiles~ 2.9 fits~")
            .At(-240, y).Turn(8).To(On(HOLDS) - 4, Ease.EaseOutQuad).At(LETTER_X + 20, y).Turn(6).To(On(HOLDS) + 10, Ease.EaseOutQuad).At(LETTER_X - 24, y)
                .Turn(-7)
            .Hold(On(2)).To(On(2.4f)).At(LETTER_X, y).Turn(0);
        drawLine(shot);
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

    /// <summary>A dashed line runs around the picture, and closes with a click.</summary>
    static void drawLine(Symbol shot)
    {
        var (x, y, size) = Picture;
        var points = Solid.Along(LastGuest.Cut.At(0, 0, 0, 1.1f, 1.1f), DASHES);
        var dash = shot.Document.Once("REEL_DASH", card => card.Put(new Sketch(Outline.Box(18, 7).Soft(3), 0xFF0E5A5C)));
        for (var i = 0; i < DASHES; i++)
        {
            var ((px, py), (nextX, nextY)) = (points[i], points[(i + 1) % DASHES]);
            var frame = On(LINE + (LINE_CLOSES - LINE) * i / (DASHES - 1));
            shot.Put(dash).From(frame).At(x + (px + nextX) / 2 * size, y + (py + nextY) / 2 * size)
                .Turn(MathF.Atan2(nextY - py, nextX - px) * 180 / MathF.PI).Pops(frame);
        }
    }
}
