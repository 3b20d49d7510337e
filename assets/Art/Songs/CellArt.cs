using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What happens in the honeycomb beside its rooms: cells that light up, a row of stings, and the last cell, which opens.</summary>
static class CellArt
{
    public static void Draw(Document book)
    {
        drawIntro(book);
        drawStings(book);
        drawLast(book);
    }

    /// <summary>The rows above and below; the one in the middle is free.</summary>
    static void drawIntro(Document book)
    {
        const float pitch = 360.15f, row = 312, aside = 90;
        var intro = book.Symbol(FX_DAVEZEZ_INTRO_ANIM, 150);
        for (var i = 0; i < 8; i++) intro.Put("COMB_HIT", "hex_" + i).At((i % 4 - 1.5f) * pitch + aside, i < 4 ? -row : row);
    }

    /// <summary>Every other sting comes first. The others fill the gaps a little later, and then nothing gets through.</summary>
    static void drawStings(Document book)
    {
        const int strike = 120, second = 155, outro = 222, end = 236, count = 19;
        const float pitch = 70, height = 110;
        var line = book.Symbol(FX_DAVEZEZ_TRIANGLE_LINE_ANIM, end);
        for (var i = 0; i < count; i++)
        {
            var isFirst = i % 2 == 0;
            var (x, from) = ((i - (count - 1) / 2f) * pitch, isFirst ? strike : second);
            var sting = Outline.Polygon(-pitch * 0.62f, height / 2, 0, -height / 2, pitch * 0.62f, height / 2).At(0, 0, isFirst ? 0 : 180);
            line.Put(new Sketch().Warning(sting)).At(x, 0).Pops(1 + Math.Abs(i - count / 2) * 4).Until(from - 1);
            line.Put(new Sketch().Strike(sting).Fill(sting.At(0, isFirst ? 14 : -14, 0, 0.36f, 0.36f), Shade)).At(x, 0).During(from, outro - 1)
                .Scale(1.15f).To(from + 6, Ease.EaseOutQuad).Scale(1);
            line.Put(new Sketch(sting.At(0, 0, 0, 0.6f, 0.6f), Rest)).At(x, 0).During(outro, end).To(end, Ease.EaseOutQuad).Turn(90).Scale(0);
            line.HitBox(pitch * 0.5f, height * 0.8f, "colSting" + i).At(x, isFirst ? height * 0.08f : -height * 0.08f).During(from, outro - 1);
        }
    }

    /// <summary>Five walls around a middle that grows. Where the sixth was, one gets in.</summary>
    static void drawLast(Document book)
    {
        const float radius = 640, thick = 52, apothem = 0.866f;
        var cell = book.Symbol("LAST_CELL");
        const float half = radius / 2;
        var wall = Cuts.Out($"{-half} {-radius * apothem}, {half} {-radius * apothem}, {half - thick * 0.577f} {-radius * apothem + thick}, "
            + $"{-half + thick * 0.577f} {-radius * apothem + thick} ^9 22");
        for (var side = 0; side < 5; side++)
        {
            cell.Put(new Sketch { Detail = 0.7f }.Strike(wall, 8)).Turn(side * 60);
            var (y, x) = MathF.SinCos((side * 60 - 90) * MathF.PI / 180);
            cell.HitBox(radius * 0.96f, thick * 1.1f, "colWall" + side)
                .At(x * (radius * apothem - thick * 0.6f), y * (radius * apothem - thick * 0.6f)).Turn(side * 60);
        }
        book.Symbol(FX_DAVEZEZ_HEXAGON_END_ANIM).Put(cell, "hexPartMc");
    }
}
