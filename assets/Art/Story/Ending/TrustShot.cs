using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter holds it back, and shows where to cut. It trusts a blade with its own front; the blade trembles.</summary>
static class TrustShot
{
    public const float FLOOR = 610, SIZE = 1.72f, LETTER_X = 420, PRESS_X = 1120;
    const int DASHES = 44;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TRUST", 2);
        Lay(shot);
        int holds = On(1), line = On(3), cuts = On(6);
        var press = shot.Press(PRESS_X, FLOOR + 20, 1.5f, 1, 2 * BAR, $"1 trudgea 10 trudgeb 20 trudgea {holds} startled! {On(2)} searches~ {On(3)} "
            + $"searchesr {On(4.6f)} knows~ {cuts - 20} trembles "
            + Acting.Round(cuts - 16, On(7.9f), 4, "trembles", "tremblesb") + $"{2 * BAR} trembles");
        press.At(PRESS_X - 50, press.Keys[^1].Y).To(holds - 6, Ease.Linear).By(70, 0).To(holds + 6, Ease.EaseOutQuad).By(-30, 0).Hold(cuts - 20).To(cuts)
            .By(-26, 0);

        shot.Letter(LETTER_X, FLOOR + 20, SIZE, 1, 2 * BAR, $"1 stands {holds} points! {On(2)} shows~ {line} shows {On(5)} still~ {2 * BAR} still",
            $"1 peeks {On(2)} smiles~ {2 * BAR} smiles")
            .At(-200, FLOOR + 20 - LetterFront.FOOT * SIZE).To(holds, Ease.EaseOutQuad).At(LETTER_X + 30, FLOOR + 20 - LetterFront.FOOT * SIZE)
                .To(On(1.6f)).At(LETTER_X, FLOOR + 20 - LetterFront.FOOT * SIZE);
        Dashes(shot, line, On(5), 2 * BAR);
        return shot;
    }

    public static void Lay(Symbol shot)
    {
        shot.Paint(GateShot.SKY);
        shot.Disc(420, 330, 470, 0xFF184A68);
        shot.Floor(FLOOR, GateShot.GROUND);
    }

    /// <summary>Where the picture is in the view.</summary>
    public static (float X, float Y, float Size) Print =>
        (LETTER_X + LetterFront.PRINT_X * SIZE, FLOOR + 20 + (LetterFront.PRINT_Y - LetterFront.FOOT) * SIZE, LetterFront.PRINT * SIZE);

    /// <summary>A dashed line runs around the picture.</summary>
    public static void Dashes(Symbol shot, int from, int closed, int last)
    {
        var (x, y, size) = Print;
        var points = Solid.Along(PressMoods.Cut.At(0, 0, 0, 1.1f, 1.1f), DASHES);
        var dash = shot.Document.Once("REEL_DASH", card => card.Put(new Sketch(Outline.Box(15, 5).Soft(2), 0xFF1F6F6A)));
        for (var i = 0; i < DASHES; i++)
        {
            var ((px, py), (nextX, nextY)) = (points[i], points[(i + 1) % DASHES]);
            var frame = from + (closed - from) * i / DASHES;
            shot.Put(dash).During(frame, last).At(x + (px + nextX) / 2 * size, y + (py + nextY) / 2 * size)
                .Turn(MathF.Atan2(nextY - py, nextX - px) * 180 / MathF.PI).Pops(frame);
        }
    }
}
