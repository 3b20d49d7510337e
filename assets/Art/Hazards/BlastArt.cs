/*
 * Draws a bomb, the bar and the blade of its shockwave, a word that pops up, a stepped warning and
 * a star, each into a symbol of the Document. Draw makes the first four; DrawGroupWarning and
 * DrawStar are entry points of their own. The bar goes through the same stages as a beam and
 * borrows Warn, WarningBand and Strips from BeamArt, but keeps its own frames: warning up to 60,
 * solid bar from 61 to 109, strips from 110 to 126.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Bombs, and what runs away from them.</summary>
static class BlastArt
{
    const int STRIKE = 61, OUTRO = 110, END = 126;
    /// <summary>A bar reaches to the left, with a round head.</summary>
    const float HALF = 50, LENGTH = 1500;

    public static void Draw(Document book)
    {
        var bomb = book.Symbol(ENEMY_BOMB_ANIM);
        var body = new Sketch { Detail = 2 }.Strike(Outline.Circle(20), 3).Fill(Outline.Bar(-18, -4, 36, 8), Shade);
        // The extra 45 puts the four points on the diagonals, at 45, 135, 225 and 315 degrees.
        foreach (var turn in new[] { 0, 90, 180, 270 }) body.Fill(Outline.Polygon(15, -7, 27, 0, 15, 7).At(0, 0, turn + 45), Rim);
        bomb.Put(body.Fill(Outline.Circle(8), Ink).Fill(Outline.Circle(4), Rim));
        // One less than the drawn radius of 20, so it ends just inside the visible edge.
        bomb.HitCircle(19);

        drawBar(book);
        drawWord(book);

        // shown much larger than it is
        var blade = new VectorPath().MoveTo(-14, -40).QuadTo(14, -42, 15, -12).LineTo(15, 12).QuadTo(14, 42, -14, 40).Close();
        book.Symbol(ENEMY_SHOCKWAVE_ANIM).Put(new Sketch { Detail = 4 }.Strike(blade, 2.5f)
            .Fill(Outline.Polygon(-11, -28, 2, -20, -11, -12), Shade)
            .Fill(Outline.Polygon(-11, -8, 4, 0, -11, 8), Shade)
            .Fill(Outline.Polygon(-11, 28, 2, 20, -11, 12), Shade));
    }

    static void drawBar(Document book)
    {
        var left = book.Symbol("SHOCKWAVE_WARNING");
        // The band points right from its origin, so it is turned round and then runs from x = 40
        // to -1460. The turn sits in a symbol of its own, because Warn animates the scale of what
        // it is given.
        left.Put(BeamArt.WarningBand(book, "SHOCKWAVE_BAND", LENGTH, HALF)).At(HALF * 0.8f, 0).Turn(180);

        var outline = new VectorPath().MoveTo(-LENGTH, -HALF).LineTo(0, -HALF).QuadTo(HALF, -HALF, HALF, 0).QuadTo(HALF, HALF, 0, HALF)
            .LineTo(-LENGTH, HALF).Close();
        var solid = new Sketch().Strike(outline, 6, glows: false);
        // Chevrons that point left, 22 thick and 70 apart, with 14 left free above and below.
        for (var x = 10f; x > -LENGTH; x -= 70)
            solid.Fill(Outline.Polygon(x, -HALF + 14, x - 30, 0, x, HALF - 14, x - 22, HALF - 14, x - 52, 0, x - 22, -HALF + 14), Body);

        var bar = book.Symbol(ENEMY_BOMB_SHOCKWAVE_PART_ANIM, END);
        BeamArt.Warn(bar, left, STRIKE);
        bar.Put(solid).During(STRIKE, OUTRO - 1).Scale(1, 1.2f).To(STRIKE + 6, Ease.EaseOutQuad).Scale(1);
        BeamArt.Strips(bar, LENGTH + HALF, HALF, OUTRO, END, -LENGTH);
    }

    /// <summary>Code fills it in.</summary>
    static void drawWord(Document book)
    {
        const int end = 40;
        var word = book.Symbol("WORD");
        word.Text("txt", 72, 600, Cream, "c");
        // EaseOutBack overshoots before it settles at frame 8; after 26 the word is squashed flat
        // while it fades.
        book.Symbol(FX_TEXT_ANIM, end).Put(word, "txtMc")
            .At(0, -110).Scale(0.3f).Turn(-8)
            .To(8, Ease.EaseOutBack).Scale(1)
            .Hold(26)
            .To(end, Ease.EaseInQuad).Scale(1.2f, 0).Alpha(0);
    }

    /// <summary>Steps up to both sides; all below them will be hit. Bars stand 100 apart, each 50 higher than the last.</summary>
    public static void DrawGroupWarning(Document book)
    {
        const float width = 100, height = 1000, rise = 50;
        const int steps = 13;
        // With lines at 45 degrees, a spacing of 25 / sqrt(2) is 25 along either axis: four to a
        // width of 100 and two to a rise of 50, so the hatch meets where columns join.
        var column = new Sketch().Add(new VectorShape(Outline.Bar(-width / 2, 0, width, height))
        {
            Fill = Wash, Hatch = Hatching,
            HatchSpacing = 25 / MathF.Sqrt(2)
        });
        var top = new Sketch().Add(new VectorShape(new VectorPath().MoveTo(width / 2, rise).LineTo(width / 2, 0).LineTo(-width / 2, 0))
        {
            Stroke = Cutline, StrokeWidth = 5,
            StrokeInside = false, DashOn = 14, DashOff = 8
        });
        var arrow = new Sketch(Outline.Polygon(-24, 0, 0, 24, 24, 0, 0, 10), Rim);
        // each goes when its own bar strikes
        var step = book.Symbol("SHOCKWAVE_STEP");
        step.Put(column);
        step.Put(top);
        step.Put(arrow).At(0, 22);
        var wing = book.Symbol("SHOCKWAVE_WING");
        // The loop includes steps itself, so a wing has 14 columns, from 0, -40 up to -1300, -690.
        for (var i = 0; i <= steps; i++) wing.Put(step).At(-i * width, -rise * (i + 0.8f));
        var warning = book.Symbol(FX_WARNING_SHOCKWAVE_GROUP_ANIM);
        // Both wings are the same symbol. The right one is mirrored and moved by one step, so its
        // first column lands at 100, -90, level with the left wing's second at -100, -90.
        warning.Put(wing, "leftMc");
        // the step in the middle belongs to the other wing
        warning.Put(wing, "rightMc").At(width, -rise).Scale(-1, 1);
    }

    /// <summary>It hurts nobody, so nothing in it is crimson.</summary>
    public static void DrawStar(Document book)
    {
        const int end = 24;
        var star = book.Symbol(ENEMY_EXPLOSION_STAR_ANIM, end);
        star.Put(new Sketch(Outline.Star(12, 130, 78), Rim)).Until(10).Scale(0.3f).To(4, Ease.EaseOutQuad).Scale(1.1f).To(10).Scale(0.2f).Turn(30);
        // Starts at frame 3, while the star is still growing, so the ring takes over before the
        // star is gone after frame 10.
        star.Put(new Sketch(Outline.Ring(120, 106), Rest)).From(3).Scale(0.5f).To(end, Ease.EaseOutQuad).Scale(1.25f).Alpha(0);
        HeroEffects.Burst(star, 12, new Sketch(Outline.Polygon(-14, -8, 20, 0, -14, 8), Rest), 50, 150, 3, end, 40);
    }
}
