using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Slabs that slam in from an edge. Before and after, they lie outside the view together with the rectangle that hurts.</summary>
static class WallArt
{
    const int END = 127;
    static readonly int STRIKE = AttackFrames.WALL.strike, OUTRO = AttackFrames.WALL.outro;
    const float HALF = 82, LENGTH = 1500, AWAY = -2000, BITE = 150;

    public static void Draw(Document book)
    {
        var wall = book.Symbol("WALL_SLAB");
        wall.Put(new Sketch { Detail = 0.25f }.Add(new VectorShape(Outline.Bar(0, -HALF, LENGTH, 2 * HALF))
        {
            Fill = Body,
            Glow = Alpha(Body, 0.5f), GlowBlur = 22
        }));
        // both edges have teeth; what hits ends in their middle, and is dark between them
        const float inner = HALF - 11;
        VectorPath saw(float top) => Cuts.Out($"0 {top}, {BITE} {top} ^5 20 0 0.7, {BITE} 24, 0 24");
        var teeth = new Sketch(saw(0), Rim).Fill(saw(8), Strike);
        for (float x = 0; x < LENGTH; x += BITE)
        {
            wall.Put(teeth).At(x, -inner);
            wall.Put(teeth).At(x, inner).Scale(1, -1);
        }
        wall.Put(new Sketch(Outline.Bar(0, 16 - inner, LENGTH, 2 * (inner - 16)), Strike));
        // arrows in the flat of the blade tell where it came from
        var arrow = new Sketch(Outline.Polygon(0, -HALF + 30, 62, -HALF + 30, 140, 0, 62, HALF - 30, 0, HALF - 30, 78, 0), Body);
        for (float x = 20; x < LENGTH; x += 150) wall.Put(arrow).At(x, 0);
        wall.HitBox(LENGTH, 2 * HALF, "collMc").At(LENGTH / 2, 0);
        assemble(book, ENEMY_WALL_ANIM, wall);
    }

    public static void DrawZippers(Document book)
    {
        assemble(book, ENEMY_WALL_ZIPPER, BeamArt.Zip(book, "WALL_ZIP", LENGTH, HALF, "collMc"));
        assemble(book, ENEMY_WALL_ZIPPER_MEDIUM, BeamArt.Zip(book, "WALL_ZIP_MEDIUM", LENGTH, HALF, "collMc"));
    }

    static void assemble(Document book, ModelFlashAnimation row, Symbol wall)
    {
        var beam = book.Symbol(row.id + "_BEAM", END);
        for (var i = 0; i < 3; i++)
        {
            var arrow = new Sketch(Outline.Polygon(0, -30, 24, 0, 0, 30, 10, 0), i == 2 ? Rim : Cutline);
            beam.Put(arrow)
                .Until(STRIKE - 1).At(i * 26 - 70, 0).Alpha(0)
                .To(10, Ease.EaseOutQuad).At(18 + i * 26, 0).Alpha(1)
                .Hold(STRIKE - 12)
                .To(STRIKE - 1, Ease.EaseInQuad).At(60 + i * 34, 0);
        }
        beam.Put(wall, "wallMc").At(AWAY, 0).Hold(STRIKE).At(0, 0).Hold(OUTRO).At(AWAY, 0);
        BeamArt.Strips(beam, LENGTH, HALF, OUTRO, END);
        book.Symbol(row, END).Put(beam, "beamMc");
    }
}
