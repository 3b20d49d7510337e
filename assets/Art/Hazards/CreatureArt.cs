/*
 * Draws the smaller living hazards as symbols of the book: a sketch for the look and, for most, a
 * plain circle or box for what hits, usually smaller than the picture. Draw makes the spike, the
 * burner, the triangle gun, the squid and the pill in one go, while the bat, the letter and the
 * snake have their own entry points. Squid and pill are nested: a shared inner symbol carries the
 * hit area, and the outer ones move or wrap it. Frames count from 1.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What comes alive: a burner, a ball that bursts, triangles, a snake and a capsule.</summary>
static class CreatureArt
{
    /// <summary>Of a tumble: at the tempo of a song it takes two beats, with its rest.</summary>
    public const int TUMBLE = 98;

    public static void Draw(Document book)
    {
        // it grows to many times its size
        book.Symbol(ENEMY_EXPLODING_SPIKE_ANIM).Put(new Sketch { Detail = 8 }.Strike(Outline.Star(12, 12, 8.4f), 1, glows: false)
            .Fill(Outline.Circle(5.4f), Shade).Fill(Outline.Star(6, 4, 2), Rim));

        // its nozzle points to the right
        var burner = book.Symbol(ENEMY_FLAME_THROWER_ANIM);
        burner.Put(new Sketch { Detail = 2 }.Strike(Outline.Polygon(0, -15, 34, -9, 46, -17, 46, 17, 34, 9, 0, 15), 3)
            .Strike(Outline.Star(9, 31, 25), 3).Fill(Outline.Circle(15), Shade).Fill(Outline.Polygon(-7, -6, 10, 0, -7, 6), Rim));
        // Covers the round burner only; the nozzle reaches x 46 and stays outside.
        burner.HitCircle(26);

        var gun = book.Symbol(ENEMY_TRIANGLE_SHOOT_ANIM);
        var barrels = new Sketch { Detail = 2 }.Strike(Outline.Polygon(-36, 0, 26, -36, 14, 0, 26, 36), 3.5f);
        // The tips all lie at x 4, but the backs follow the slanted sides: the middle barrel
        // starts at -14 and is 18 long, the outer ones start at -1 and are 5 long.
        foreach (var y in new[] { -13, 0, 13 }) barrels.Fill(Outline.Polygon(-14 + Math.Abs(y), y - 4, -14 + Math.Abs(y), y + 4, 4, y), Shade);
        gun.Put(barrels);
        gun.HitCircle(15);

        drawSquid(book);
        drawPill(book);
    }

    /// <summary>It swims to the right, and its ribbons wave behind it.</summary>
    static void drawSquid(Document book)
    {
        const int wave = 40;
        var ribbon = book.Symbol("SQUID_RIBBON", wave);
        // The last key is at frame 41, one past the length of 40, so the starting angle is not
        // shown twice when the wave begins again.
        ribbon.Put(new Sketch { Detail = 2 }.Fill(Outline.Polygon(0, -5, -40, 0, 0, 5), Body)).Turn(-14).To(wave / 2).Turn(14).To(wave + 1).Turn(-14);
        var body = book.Symbol("SQUID_BODY");
        foreach (var y in new[] { -17, 0, 17 }) body.Put(ribbon).At(-14, y);
        body.Put(new Sketch { Detail = 2 }.Strike(Outline.Polygon(38, 0, -18, 30, -10, 0, -18, -30), 3.5f)
            .Fill(Outline.Circle(8).At(4, 0), Ink).Fill(Outline.Circle(3.5f).At(6, 0), Rim));
        body.HitCircle(19);
        book.Symbol(ENEMY_TRIANGLE_SQUID_ANIM).Put(body, "SquidContainer");
    }

    /// <summary>Not mirrored it goes to the left, end over end and twice.</summary>
    static void drawPill(Document book)
    {
        const float length = 120, thick = 60, half = thick / 2;
        var capsule = book.Symbol("PILL_CAPSULE");
        var sketch = new Sketch { Detail = 2 }.Strike(Outline.Card(length, thick, half, half, half, half), 4)
            .Fill(Outline.Card(length / 2 - 5, thick - 10, 0, half - 5, half - 5, 0).At(length / 4 - 2, 0), Shade);
        // Five teeth of height 10 around y -20 to 20 form an unbroken seam from -25 to 25, which
        // leaves 5 of the half thickness of 30 on either side.
        for (var i = -2; i <= 2; i++) sketch.Fill(Outline.Polygon(-1, i * 10 - 5, 12, i * 10, -1, i * 10 + 5), Strike);
        capsule.Put(sketch.Fill(Outline.Bar(-38, -14, 24, 6), Rim));
        capsule.HitBox(length - 14, thick - 8);

        var tumble = book.Symbol(ENEMY_PILLS_ANIM, TUMBLE);
        var piece = tumble.Put(capsule);
        for (var quarter = 1; quarter <= 4; quarter++)
        {
            // After an odd quarter the capsule stands on end. Its middle is then raised to 30 - 60
            // = -30, so its lower end stays at y 30, where its side lies after an even one.
            var stands = quarter % 2 == 1;
            // Whole-number division puts the quarters at frames 25, 49, 73 and 98, the last
            // exactly at TUMBLE. Rising slows down and falling speeds up, as with weight.
            piece.To(1 + (TUMBLE - 1) * quarter / 4, stands ? Ease.EaseOutQuad : Ease.EaseInQuad)
                .At(-60 * quarter, stands ? half - length / 2 : 0).Turn(-90 * quarter);
        }

        const int up = 26, end = 56;
        var jump = book.Symbol(FX_PILLS_FUNNY_JUMP_ANIM, end);
        // Squashed by frame 6, half turned at the top by 26, down again at 50, squashed at 53. It
        // ends at scale 1 and 360 degrees, which looks like the start.
        jump.Put(capsule).Scale(1).To(6).Scale(1.2f, 0.7f)
            .To(up, Ease.EaseOutQuad).At(0, -170).Scale(0.9f, 1.15f).Turn(180)
            .To(end - 6, Ease.EaseInQuad).At(0, 0).Scale(1).Turn(360)
            .To(end - 3).Scale(1.2f, 0.75f).To(end).Scale(1);
    }

    /// <summary>As large as a spiked ball; its wings are wider.</summary>
    public static void DrawBat(Document book)
    {
        var bat = book.Symbol(ENEMY_DUSK_BAT);
        bat.Put(new Sketch { Detail = 2.5f }
            .Strike(Cuts.Out("-10 -13, -11 -27, -3 -17, 3 -17, 11 -27, 10 -13, 26 -25, 44 -4, 36 1 ~-0.1, 30 14, 21 6 ~-0.1, 12 18, 0 26, -12 18, -21 6, "
                + "-30 14 ~-0.1, -36 1, -44 -4 ~-0.1, -26 -25"), 2.5f)
            .Fill(Outline.Circle(4.5f).At(-6, -5), Cream).Fill(Outline.Circle(4.5f).At(6, -5), Cream)
            .Fill(Outline.Circle(2).At(-5, -4), Ink).Fill(Outline.Circle(2).At(7, -4), Ink).Fill(Outline.Polygon(-6, 6, 6, 6, 0, 14), Ink));
        // Holds the trunk; the wings reach 44 to each side and do not hit.
        bat.HitCircle(22);
    }

    /// <summary>As large as a spiked ball, and by air mail.</summary>
    public static void DrawLetter(Document book)
    {
        var letter = book.Symbol(ENEMY_LETTER);
        letter.Put(new Sketch { Detail = 2.5f }
            .Strike(Outline.Bar(-33, -22, 66, 44), 2.5f)
            .Fill(Cuts.Out("-31 -20, 31 -20, 0 10"), Ink).Fill(Cuts.Out("-24 -20, 24 -20, 0 3"), Rim).Fill(Outline.Circle(8).At(0, 6), Cream));
        // Leaves 4 units free at each side and 3 above and below.
        letter.HitBox(58, 38);
    }

    /// <summary>Links point to the tail.</summary>
    public static void DrawSnake(Document book)
    {
        var part = book.Symbol(ENEMY_PYRAMID_SNAKE_PART_ANIM);
        part.Put(new Sketch { Detail = 2 }.Strike(Outline.Polygon(-4, 0, 36, -20, 28, 0, 36, 20), 3).Fill(Outline.Polygon(10, 0, 24, -7, 24, 7), Shade));
        // The link runs from x -4 to 36, so the circle sits off its origin and covers 5 to 33.
        part.HitCircle(14).At(19, 0);

        var head = book.Symbol(ENEMY_PYRAMID_SNAKE_PART_HEAD_ANIM);
        head.Put(new Sketch { Detail = 2 }.Strike(Outline.Polygon(-32, 0, -6, -13, 28, -28, 20, 0, 28, 28, -6, 13), 3.5f)
            .Fill(Outline.Polygon(-7, -5, 8, -13, 6, -5), Ink).Fill(Outline.Polygon(-7, 5, 8, 13, 6, 5), Ink));
        // Covers x -15 to 19, so the snout, which ends at -32, stays outside.
        head.HitCircle(17).At(2, 0);
    }
}
