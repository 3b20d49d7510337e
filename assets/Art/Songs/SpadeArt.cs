/*
 * Draws three clips into one document: the first cut, the spade that flies and the slab that
 * bursts. Draw makes the first itself and leaves the others to drawArrow and drawSlab. In all
 * three a strike frame parts the warning from the harm: the hit shapes begin on it, and where an
 * outro or a burst follows they end one frame before that.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The pavement is dug up: a spade that aims and lunges, slabs that burst into chips and confetti, and the first cut.</summary>
static class SpadeArt
{
    public static void Draw(Document book)
    {
        drawArrow(book);
        drawSlab(book);

        // Life and both hit shapes take their frames from here, so the spade hits from 230 to 289
        // and a changed number moves picture and harm together.
        const int strike = 230, outro = 290, end = 316;
        const float size = 13;
        var first = book.Symbol(FX_SPADE_INTRO, end);
        // its point comes down first
        var (outline, mark) = (Silhouettes.Spade().At(0, 0, 180, size, size), Outline.Bar(-15, -50, 30, 120));
        AppearArt.Life(first, outline, strike, outro, end, sketch => sketch.Fill(mark, Shade), 7, 0.8f);
        first.HitCircle(88).At(0, -20).During(strike, outro - 1);
        first.HitBox(60, 130).At(0, 80).During(strike, outro - 1);
    }

    /// <summary>While it aims, chevrons run ahead of it to where it will fly.</summary>
    static void drawArrow(Document book)
    {
        const int strike = 149, end = 152, blink = 30;
        const float size = 4.6f, shaft = 34;
        var head = Silhouettes.Spade().At(24, 0, 90, size, size);
        var grip = Cuts.Out($"{-shaft - 26} -18, {-shaft - 12} -18, {-shaft - 12} -6, -20 -6, -20 6, {-shaft - 12} 6, {-shaft - 12} 18, {-shaft - 26} 18");
        var arrow = book.Symbol(ENEMY_SPADE_FLY, end);
        for (var i = 0; i < 10; i++)
        {
            // Chevron i starts 3 frames after the one before it, so the light runs outward from x
            // 110 to 1055. A pulse needs 30 frames, and one that would reach the strike is
            // dropped: chevron 2 begins at 26, 56, 86 and 116, but chevron 3 only at 29, 59 and
            // 89, since 119 + 30 is already 149.
            var way = arrow.Put(new Sketch(Cuts.Out("-10 -16, 2 -16, 14 0, 2 16, -10 16, 2 0"), Cutline)).At(110 + i * 105, 0).Until(strike - 1).Alpha(0);
            for (var from = 20 + i * 3; from + blink < strike; from += blink) way.Hold(from).To(from + 4).Alpha(0.9f).To(from + blink - 2).Alpha(0.25f);
        }
        arrow.Put(new Sketch().Warning(Curves.Join(head, grip))).Pops(1).Until(strike - 1);
        arrow.Put(new Sketch { Detail = 1.5f }.Strike(Curves.Join(grip, head), 4).Fill(Outline.Bar(-4, -6, 48, 12), Shade)).From(strike);
        arrow.HitBox(76, 50).At(24, 0).From(strike);
        arrow.HitBox(50, 14, "colShaft").At(-34, 0).From(strike);
    }

    static void drawSlab(Document book)
    {
        const int strike = 120, cracks = 138, bursts = 160, end = 219;
        const float side = 124;
        var slab = book.Symbol(ENEMY_BLOCK_DESTROY, end);
        AppearArt.Life(slab, Outline.Card(side, side, 30), strike, bursts, end, sketch => sketch
            .Fill(Outline.Bar(-62, -4, 124, 8), Shade).Fill(Outline.Bar(-24, -62, 8, 58), Shade).Fill(Outline.Bar(18, 4, 8, 58), Shade), 4);
        // Four cracks, a quarter turn apart, grow from no length at frame 138 to full length at
        // 156, just before the slab bursts at 160.
        var crack = Cuts.Out("-4 0, -9 -22, 2 -30, -6 -58, 6 -58, 10 -28, 0 -20, 4 0");
        for (var i = 0; i < 4; i++)
            slab.Put(new Sketch(crack, Ink)).Turn(28 + i * 90).During(cracks, bursts - 1).Scale(1, 0).To(bursts - 4, Ease.EaseOutQuad).Scale(1, 1);
        // paper hurts nobody
        uint[] colours = [Gold, Cream, .. Player[1..5]];
        for (var i = 0; i < 30; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, scatter the pieces round the slab
            // without lining them up in spokes. The reach wraps between 90 and 219: piece 4 gets
            // 90 + 148 % 130 = 108.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var reach = 90 + i * 37 % 130;
            slab.Put(new Sketch(Outline.Bar(-12, -7, 24, 14), colours[i % colours.Length])).Turn(i * 50).During(bursts, end)
                .To(bursts + 16, Ease.EaseOutQuad).At(cos * reach, sin * reach - 30).Turn(i * 50 + 240)
                .To(end - 12).At(cos * reach * 1.1f, sin * reach + 40).Turn(i * 50 + 700).Alpha(1).To(end).Alpha(0);
        }
        slab.HitBox(side - 8, side - 8).During(strike, bursts - 1);
    }
}
