/*
 * Draws the small hazards that fly or drop in, with the puffs that announce them, and gives the
 * ones that hurt a hit shape a little smaller than their picture. Balls, potions, spades and
 * ghosts take their outline and mark from Silhouettes, and Piece turns the two into a sketch of
 * one common size. DrawBalls uses that size as it is, while drawAlive scales it to the radius
 * asked for.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What flies: squares, bullets and spiked balls, and the puff they come from.</summary>
static class PieceArt
{
    /// <summary>
    /// The place in this list chooses the shape, not the name: entry i gets wheel i + 1.
    /// Silhouettes has fourteen wheels and starts over after them, so a fifteenth ball would look
    /// like the first, and reordering swaps shapes.
    /// </summary>
    static readonly ModelFlashAnimation[] BALLS =
    [
        ENEMY_ROUND_SPIKES_ANIM, ENEMY_ROUND_SPIKES_2_ANIM, ENEMY_ROUND_SPIKES_3_ANIM, ENEMY_ROUND_SPIKES_4_ANIM, ENEMY_ROUND_SPIKES_5_ANIM,
        ENEMY_ROUND_SPIKES_6_ANIM, ENEMY_ROUND_SPIKES_7_ANIM, ENEMY_ROUND_SPIKES_8_ANIM, ENEMY_ROUND_SPIKES_9_ANIM, ENEMY_ROUND_SPIKES_10_ANIM,
        ENEMY_ROUND_SPIKES_11_ANIM, ENEMY_ROUND_SPIKES_12_ANIM, ENEMY_ROUND_SPIKES_13, ENEMY_ROUND_SPIKES_14,
    ];

    /// <summary>Of a ball.</summary>
    const float RADIUS = 25.5f;

    public static void Draw(Document book)
    {
        var square = book.Symbol(ENEMY_SQUARE_ANIM);
        square.Put(new Sketch { Detail = 2 }.Strike(Outline.Square(24), 3).Fill(Outline.Square(8), Shade));
        square.HitBox(22, 22);

        var bullet = book.Symbol(ENEMY_REDAMMO_ANIM);
        bullet.Put(new Sketch { Detail = 2 }.Strike(Outline.Regular(4, 13), 3).Fill(Outline.Regular(4, 5), Shade));
        bullet.HitCircle(8);

        var puff = book.Symbol(ENEMY_APPEAR_ANIM, 16);
        HeroEffects.Burst(puff, 7, new Sketch(Outline.Polygon(-7, -5, 9, 0, -7, 5), Rest), 12, 52, 1, 16, 40);
        puff.Put(new Sketch(Outline.Ring(22, 17), Rest)).Scale(0.5f).To(16, Ease.EaseOutQuad).Scale(1.7f).Alpha(0);

        var stay = book.Symbol(ENEMY_APPEAR_SQUARE_ANIM, 12);
        stay.Put(new Sketch().Strike(Outline.Square(39), 4).Fill(Outline.Square(13), Shade)).Scale(1.25f).To(8).Scale(0.96f).To(12).Scale(1);

        var corner = book.Symbol(FX_SQUARE_CORNER_ANIM, 176);
        // The arrowheads point right and are turned to the four corners. The hit box, 106 in a
        // square of 110, is there from the strike to the last frame before the outro.
        var (strike, _, outro) = AttackFrames.SQUARE_CORNER;
        AppearArt.Life(corner, Outline.Square(110), strike, outro, 176, sketch =>
        {
            foreach (var turn in new[] { 45, 135, 225, 315 }) sketch.Fill(Outline.Polygon(16, -16, 46, 0, 16, 16).At(0, 0, turn), Shade);
            return sketch.Fill(Outline.Square(22), Ink);
        });
        corner.HitBox(106, 106).During(strike, outro - 1);
    }

    public static void DrawBalls(Document book)
    {
        for (var i = 0; i < BALLS.Length; i++)
        {
            var ball = book.Symbol(BALLS[i]);
            // Fullness compares a wheel's area with that of wheel 1, which keeps the full hit
            // radius of 22. Wheel 3 has about 0.87 of it and gets 19; wheel 4 has more than wheel
            // 1, and Min holds it at 22.
            var (outline, mark) = Silhouettes.Wheel(i + 1);
            ball.Put(Piece(outline, mark));
            // nobody is hit in the wide gaps of a star
            ball.HitCircle(22 * MathF.Min(1, Silhouettes.Fullness(i + 1)));
        }
    }

    public static void DrawPotion(Document book)
    {
        foreach (var (symbol, size) in new[] { ("FX_QOL_POTION_ROUND", 25f), ("FX_QOL_POTION_BIG", 50f), ("FX_QOL_POTION_TRIANGLE", 50f) })
            drawAlive(book, symbol, "POTION", size);
    }

    public static void DrawSpade(Document book)
    {
        // The look is given apart from the symbol's name, because Silhouettes.Of goes by words and
        // would find SPADE in this one.
        drawAlive(book, "FX_SPADE_GROUND_SMALL", "PAVING", 24);
        foreach (var (symbol, size) in new[] { ("FX_SPADE_GROUND", 24f), ("FX_SPADE", 22f) }) drawAlive(book, symbol, "SPADE", size);
    }

    public static void DrawGhosts(Document book)
    {
        drawAlive(book, "FX_GHOST_EVIL", "GHOST_EVIL", 28);
        drawAlive(book, "FX_LITTLE_GHOST", "LITTLE_GHOST", 28);
    }

    static void drawAlive(Document book, string symbol, string look, float radius)
    {
        var piece = book.Symbol(symbol);
        var (outline, mark) = Silhouettes.Of(look);
        // Only the picture is scaled, from 25.5 to the radius; the hit circle is already in final
        // units. A radius of 50 gives a scale of 1.96 and a hit circle of 42.
        piece.Put(Piece(outline, mark)).Scale(radius / RADIUS);
        piece.HitCircle(radius * 0.84f);
    }

    /// <summary>Any silhouette as something that flies and hurts.</summary>
    public static Sketch Piece(VectorPath outline, VectorPath mark)
    {
        // Silhouettes are cut to a radius of 10, so both paths grow by 2.55 and the mark keeps its
        // place in the outline.
        VectorPath large(VectorPath path) => path.At(0, 0, 0, RADIUS / 10, RADIUS / 10);
        return new Sketch { Detail = 2.5f }.Strike(large(outline), 2.5f).Fill(large(mark), Shade);
    }
}
