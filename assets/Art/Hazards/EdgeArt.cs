using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What comes from the edges of the view.</summary>
static class EdgeArt
{
    /// <summary>It lies left of an edge and creeps to the right. Its clip "col" tells how far it has come.</summary>
    public static void DrawBorder(Document book)
    {
        const int strike = 1000, outro = 1023, end = 1040;
        const float reach = 150, depth = 250, length = 1400, tooth = 70;
        var slab = new Sketch().Strike(Outline.Bar(-depth, -length / 2, depth, length), 9, glows: false);
        for (var y = -length / 2; y < length / 2; y += tooth) slab.Fill(Outline.Polygon(-depth * 0.6f, y, -18, y + tooth / 2, -depth * 0.6f, y + tooth), Body);

        var border = book.Symbol(FX_BORDER_APPEAR_ANIM, end);
        border.Put(new Sketch().Warning(Outline.Bar(0, -length / 2, reach, length))).Until(strike - 1).Scale(0, 1).To(60, Ease.EaseOutQuad).Scale(1);
        creep(border.Put(slab));
        creep(border.Put(book.Symbol("BORDER_FRONT"), "col"));

        static void creep(Piece piece) =>
            piece.To(strike, Ease.EaseInOutSine).At(reach, 0).Hold(outro).To(end, Ease.EaseInQuad).At(-60, 0);
    }

    /// <summary>Everything but a round hole. The clip "hitZoneMc" tells how wide the hole is; after the strike it opens again.</summary>
    public static void DrawCircle(Document book)
    {
        const int strike = 120, outro = 148, end = 164;
        const float hole = 218, beyond = 1500, band = 70, open = 7;
        const int arrows = 12;
        var circle = book.Symbol(ENEMY_CIRCLE_FROM_EDGES, end);

        circle.Put(new Sketch { Detail = 0.1f }.Fill(Outline.Ring(beyond, hole), Wash)).Until(strike - 1).Alpha(0).To(8).Alpha(1);
        circle.Put(new Sketch().Warning(Outline.Ring(hole + band, hole), shownAt: 1.35f)).Until(strike - 1)
            .Scale(3).Alpha(0).To(20, Ease.EaseOutQuad).Scale(1).Alpha(1);
        for (var i = 0; i < arrows; i++)
        {
            var angle = i * 360f / arrows;
            var (y, x) = MathF.SinCos(angle * MathF.PI / 180);
            float far = hole + 330, near = hole + band + 30;
            circle.Put(new Sketch(Outline.Polygon(-14, -26, 14, 0, -14, 26, -4, 0), Cutline)).Turn(angle + 180)
                .Until(strike - 1).At(x * far, y * far).Alpha(0)
                .To(24).Alpha(1)
                .To(strike - 1, Ease.EaseInQuad).At(x * near, y * near);
        }

        // the crisp edge lies on a coarse picture
        foreach (var picture in new[]
        {
            new Sketch { Detail = 0.15f }.Fill(Outline.Ring(beyond, hole + 60), Shade),
            new Sketch().Fill(Outline.Ring(hole + 130, hole), Body).Fill(Outline.Ring(hole + 56, hole), Strike).Fill(Outline.Ring(hole + 10, hole), Rim),
        })
            opening(circle.Put(picture).During(strike, end));
        opening(circle.Put(book.Symbol("SAFE_ZONE"), "hitZoneMc"));

        static void opening(Piece piece) => piece.Hold(outro).To(end, Ease.EaseInQuad).Scale(open);
    }
}
