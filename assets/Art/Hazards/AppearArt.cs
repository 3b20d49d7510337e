using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The small pieces that lines, wheels and swarms are made of. They rise, warn, strike and crumble, each in its own outline.</summary>
static class AppearArt
{
    const int END = 164;
    static readonly int STRIKE = AttackFrames.PIECE.strike, OUTRO = AttackFrames.PIECE.outro;
    /// <summary>For players who bear no strong light.</summary>
    public const uint CALM_RIM = 0xFFF3A9BD;

    public static void Draw(Document book)
    {
        for (var i = 0; i < ModelFlashAnimationEnum.ALL_APPEAR.length; i++)
        {
            var row = (ModelFlashAnimation)ModelFlashAnimationEnum.ALL_APPEAR[i];
            if (row.modelFla != book.Row) continue;
            drawPiece(book.Symbol(row, END));
            var calmTwin = ModelFlashAnimationEnum.getFromId(row.id + "_PS");
            if (!calmTwin.isNull) drawPiece(book.Symbol(calmTwin, END), isCalm: true);
        }
    }

    static void drawPiece(Symbol piece, bool isCalm = false)
    {
        var (outline, mark) = Silhouettes.Of(piece.Id);
        // potions are shown ten times as large
        var line = piece.Id.Contains("POTION") ? 0.4f : 1.15f;
        Life(piece, outline, STRIKE, OUTRO, END, sketch => sketch.Fill(mark, Shade), line, 3, isCalm);
        var (radius, below) = Silhouettes.Core(piece.Id);
        piece.HitCircle(radius).At(0, below).During(STRIKE, OUTRO - 1);
    }

    /// <summary>The four moments of anything that stays in its place.</summary>
    public static void Life(
        Symbol symbol, VectorPath outline, int strike, int outro, int end, Func<Sketch, Sketch> decorate, float line = 4, float detail = 1,
        bool isCalm = false)
    {
        // with a trace of stripes boxes are marks, whose dashes keep their size
        symbol.Put(new Sketch { Detail = detail }.Add(new VectorShape(outline)
        {
            Fill = Wash, Hatch = isCalm ? Alpha(Hatching, 0.01f) : Hatching, HatchWidth = line, HatchSpacing = line * 3.5f,
            Stroke = Cutline, StrokeWidth = line, DashOn = line * 3.5f, DashOff = line * 2,
        })).Until(strike - 1).Scale(0).To(8, Ease.EaseOutQuad).Scale(1.06f).To(12).Scale(1).Hold(strike - 6).To(strike - 1, Ease.EaseInQuad).Scale(0.8f);

        var solid = decorate(new Sketch { Detail = detail }.Add(new VectorShape(outline)
        {
            Fill = isCalm ? Body : Palette.Strike, Stroke = isCalm ? CALM_RIM : Rim, StrokeWidth = line * 1.25f,
            Glow = isCalm ? 0 : Alpha(Body, 0.5f), GlowBlur = line * 3.5f,
        }));
        symbol.Put(solid).During(strike, outro - 1).Scale(isCalm ? 1 : 1.15f).To(strike + 6, Ease.EaseOutQuad).Scale(1);

        var shard = new Sketch { Detail = detail }.Fill(Outline.Polygon(-line * 2, -line, line * 2.4f, 0, -line * 2, line), Rest);
        var reach = VectorRaster.Bounds(new Sketch(outline, Rest).Picture).Width;
        HeroEffects.Burst(symbol, 6, shard, reach * 0.25f, reach * 0.7f, outro, end, 60, 30);
    }
}
