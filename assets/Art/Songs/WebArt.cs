using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The web of the dividers: rings of twelve cells. Each ring is the one within, only larger.</summary>
static class WebArt
{
    public const int RINGS = 6, CELLS = 12;
    const int DRAWN_RING = 4;
    const float OUTERMOST = 770, GROWS = 1.42f, SAG = 0.07f, THREAD = 5, GAP = 0.97f;
    static readonly uint SILK = Land.Cavern.Layer2;

    static float radius(int ring) => OUTERMOST / MathF.Pow(GROWS, RINGS - ring);
    static float middle(int ring) => (radius(ring) + radius(ring + 1)) / 2;

    /// <summary>A step on with each ring, so that every second cell makes a chequered web.</summary>
    static float angle(int cell) => (cell % CELLS + cell / CELLS % 2) * 360f / CELLS;

    /// <summary>The middle of a cell, from that of the web.</summary>
    public static (float X, float Y) PlaceOf(int cell)
    {
        var (sin, cos) = MathF.SinCos(angle(cell) * MathF.PI / 180);
        return (cos * middle(cell / CELLS), sin * middle(cell / CELLS));
    }

    public static void Draw(Document book)
    {
        drawCells(book);
        drawWeb(book);
        drawAttack(book);
        drawRing(book);
    }

    static void drawWeb(Document book)
    {
        var web = book.Symbol(BG_BOSS_SPIDER);
        var cell = book.Symbol("WEB_CELL");
        for (var i = 0; i < RINGS * CELLS; i++)
            web.Put(cell, "web" + i).At(PlaceOf(i).X, PlaceOf(i).Y).Turn(angle(i)).Scale(radius(i / CELLS) / radius(DRAWN_RING));
    }

    /// <summary>Around its middle, the far end to the right.</summary>
    static VectorPath outline()
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / CELLS);
        float near = radius(DRAWN_RING), far = radius(DRAWN_RING + 1), x = middle(DRAWN_RING);
        return new VectorPath().MoveTo(near * cos - x, -near * sin).LineTo(far * cos - x, -far * sin)
            .BowTo(far * cos - x, far * sin, -SAG).LineTo(near * cos - x, near * sin).BowTo(near * cos - x, -near * sin, SAG).Close();
    }

    static void drawCells(Document book)
    {
        var cell = outline();
        var inside = cell.At(0, 0, 0, GAP, GAP);
        // its neighbours draw the other two sides
        var p = cell.Points;
        var silk = new Sketch().Line(new VectorPath().MoveTo(p[0], p[1]).LineTo(p[2], p[3]).QuadTo(p[4], p[5], p[6], p[7]), SILK, THREAD, inside: false);

        book.Symbol(BG_BOSS_SPIDER_APPEAR, 16).Put(silk).Scale(0.3f).Alpha(0).To(10, Ease.EaseOutQuad).Scale(1.06f).Alpha(1).To(16).Scale(1);
        book.Symbol(BG_BOSS_SPIDER_DISAPPEAR, 30).Put(silk).To(29, Ease.EaseInQuad).Scale(0.6f).Alpha(0);

        var warning = book.Symbol(BG_BOSS_SPIDER_WARNING, 60);
        warning.Put(silk);
        warning.Put(new Sketch().Warning(inside, 5)).Scale(0.6f).To(6, Ease.EaseOutQuad).Scale(1.05f).To(10).Scale(1)
            .Hold(54).To(60, Ease.EaseInQuad).Scale(0.94f);

        var strike = book.Symbol(BG_BOSS_SPIDER_DMG, 30);
        strike.Put(new Sketch().Strike(inside, 7)).Scale(1.06f).To(6, Ease.EaseOutQuad).Scale(1);
        strike.Put(new Sketch(inside.At(0, 0, 0, 0.6f, 0.6f), Body)).To(30, Ease.Linear).Scale(0.8f);
        // up to the next one: nobody stands between two cells
        foreach (var box in Solid.Slices(cell.At(0, 0, 0, 1.1f, 1.13f), 12))
            strike.HitBox(box.Width, box.Height).At(box.X + box.Width / 2, box.Y + box.Height / 2);

        var fade = book.Symbol(BG_BOSS_SPIDER_DMG_OUT, 20);
        fade.Put(silk);
        var width = (radius(DRAWN_RING + 1) - radius(DRAWN_RING)) * 0.8f;
        for (var i = -2; i <= 2; i++)
            fade.Put(new Sketch(Outline.Box(width, 30), Rest)).At(0, i * 40).To(14, Ease.EaseOutQuad).At(0, i * 50).Scale(1, 0).Hold(15).Alpha(0);
    }

    /// <summary>Spun at a point: threads, then a blade.</summary>
    static void drawAttack(Document book)
    {
        const float reach = 120;
        var (strike, _, outro) = AttackFrames.SPIDER_WEB;
        var web = new VectorPath().MoveTo(reach, 0);
        var spokes = new Sketch();
        for (var i = 1; i <= 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            web.BowTo(reach * cos, reach * sin, -0.1f);
            spokes.Fill(Cuts.Needle(reach - 14, 7, 0).At(0, 0, i * 45), Shade);
        }
        web.Close();
        var attack = book.Symbol(FX_SPIDER_WEB_ATK, outro + 16);
        attack.Put(new Sketch().Warning(web)).Until(strike - 1).Scale(0).To(10, Ease.EaseOutQuad).Scale(1.06f).To(16).Scale(1)
            .Hold(strike - 6).To(strike - 1, Ease.EaseInQuad).Scale(0.95f);
        attack.Put(new Sketch(web.At(0, 0, 0, 0.94f, 0.94f), Alpha(Hatching, 0.5f))).Until(strike - 1).Scale(0).To(strike - 1, Ease.Linear).Scale(1);
        attack.Put(new Sketch().Strike(web)).During(strike, outro - 1).Scale(1.06f).To(strike + 6, Ease.EaseOutQuad).Scale(1);
        attack.Put(spokes).During(strike, outro - 1);
        attack.HitCircle(reach * 0.82f).During(strike, outro - 1);
        attack.Put(new Sketch(web, Rest)).From(outro).To(outro + 16, Ease.EaseOutQuad).Scale(0.3f).Alpha(0);
    }

    /// <summary>Around a spider that stops: it will go on.</summary>
    static void drawRing(Document book)
    {
        var ring = book.Symbol(FX_SPIDER_WARNING_CIRCLE, 60);
        ring.Put(new Sketch().Add(new VectorShape(Outline.Circle(196)) { Stroke = Cutline, StrokeWidth = 8, DashOn = 26, DashOff = 16 }))
            .Scale(1.3f).To(10, Ease.EaseOutQuad).Scale(1).To(60, Ease.Linear).Turn(40).Scale(0.9f).Alpha(0);
    }
}
