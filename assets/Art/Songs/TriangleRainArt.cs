/*
 * Draws one rounded triangle and builds the closing effects from it: blinks on the beat, a
 * widening wave, groups of three that part and join, and one that grows over the view. Draw makes
 * the triangle symbol once and hands it to blink and three, which place copies in a circle.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What rings when the fish is through the page: three corners, blue and kind, that blink with the beat.</summary>
static class TriangleRainArt
{
    const int BEAT = 27;

    /// <summary>
    /// With -90 one tip points up. The rounding grows with the radius, 8.7 for 62 and 28 for 200,
    /// so both sizes have the same shape.
    /// </summary>
    static VectorPath corner(float radius, float turn = -90) => Outline.Regular(3, radius, turn).Soft(radius * 0.14f);

    public static void Draw(Document book)
    {
        var corner = book.Symbol("RING_CORNER");
        corner.Put(new Sketch().Card(TriangleRainArt.corner(62), Player[1], PlayerEdge[1], 10));
        blink(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIPLE_1_ANIM, BEAT), corner, 0);
        blink(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIPLE_2_ANIM, BEAT), corner, 60);

        var wave = book.Symbol(FX_BOSS_BARRACUDA_OUTRO_BEAT_BLUE_ANIM, 2 * BEAT);
        wave.Put(new Sketch { Detail = 0.5f }.Line(TriangleRainArt.corner(200), Player[1], 14)).Alpha(0.5f).Scale(0.6f)
            .To(2 * BEAT, Ease.EaseOutCubic).Scale(4).Alpha(0);

        // three in a frame: they rest, turn, part and join
        const int turns = 90, parts = 60, joins = 60, falls = 180, leaves = 60;
        // The last two numbers are the distances from the middle at the start and the end. The
        // CREATED rows fit together: 400 to 110, rest at 110, out to 170, then in to 0. Change an
        // end and the next start must follow.
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_ANIM, turns), corner, 110, 110);
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_ANIM, parts), corner, 400, 110);
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_2_ANIM, turns), corner, 110, 110);
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_3_ANIM, parts), corner, 110, 170);
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_4_ANIM, joins), corner, 170, 0);
        three(book.Symbol(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TO_MAP_ANIM, leaves), corner, 170, 900);
        book.Symbol(FX_BOSS_BARRACUDA_OUTRO_TRIANGLE_IN_YOUR_FACE_ANIM, falls).Put(corner).Scale(0).To(falls, Ease.EaseInCubic).Scale(24).Turn(120);
        book.Symbol(FX_BOSS_BARRACUDA_OUTRO_BACKGROUND_ANIM, 2).Put(new Sketch(Outline.Box(1400, 840), Alpha(Player[1], 0.2f)));
    }

    static void blink(Symbol symbol, Symbol corner, float turn)
    {
        for (var i = 0; i < 3; i++)
        {
            // With turn 0 the copies stand at -90, 30 and 150 degrees, the first on top; with 60
            // they fill the gaps between.
            var (sin, cos) = MathF.SinCos((i * 120 - 90 + turn) * MathF.PI / 180);
            symbol.Put(corner).At(cos * 90, sin * 90).Turn(turn).Hold(6).To(BEAT, Ease.EaseInQuad).At(cos * 130, sin * 130).Alpha(0).Scale(0.7f);
        }
    }

    static void three(Symbol symbol, Symbol corner, float from, float to)
    {
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 120 - 90) * MathF.PI / 180);
            // The move lasts as long as the symbol, so its speed is set by the frame count given
            // in Draw.
            symbol.Put(corner).Scale(1.5f).At(cos * from, sin * from).To(symbol.Frames, Ease.EaseInOutSine).At(cos * to, sin * to);
        }
    }
}
