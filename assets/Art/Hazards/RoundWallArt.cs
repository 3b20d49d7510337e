/*
 * Draws four kinds of wall that reach 2000 to the left of a head at the origin. Three come from
 * drawSliding, where the bar grows from the strike to frame 78 and the whole life lies in a child
 * named animMc, so that code can step it. The fourth is laid straight on its own symbol and has
 * its full length at the strike. All build their warning, bar and head with the same helpers,
 * under ids made from the row's id.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Thin bars with a head, which rise at a point, reach out to the left and slide away. Code walks "animMc" through its frames.</summary>
static class RoundWallArt
{
    const int FULL = 78;
    static readonly int STRIKE = AttackFrames.ROUND_WALL.strike, OUTRO = AttackFrames.ROUND_WALL.outro;
    const float HALF = 10, LENGTH = 2000;

    public static void Draw(Document book)
    {
        drawSliding(book, ENEMY_WALLWITHROUNDONTOP_ANIM, Outline.Circle(2 * HALF), teeth: false);
        drawSliding(book, ENEMY_WALLROUND2_ANIM, Outline.Star(9, 2.4f * HALF, 1.6f * HALF), teeth: true);
        drawSliding(book, ENEMY_WALLROUND2_NOSPIKES, Outline.Circle(1.6f * HALF), teeth: false);

        // this one hurts on the beat, and has a way out
        const int end = 100;
        // This bar starts half as thick again and settles within five frames. After the outro it
        // is drawn back into its head by frame 100, so OUTRO + 1 has to come before that.
        var waiting = book.Symbol(ENEMY_WALLROUND3_ANIM, end);
        var bar = drawBar(book, ENEMY_WALLROUND3_ANIM, 15, teeth: false);
        BeamArt.Warn(waiting, warning(book, ENEMY_WALLROUND3_ANIM, 15), STRIKE);
        waiting.Put(bar).From(STRIKE).Scale(1, 1.5f).To(STRIKE + 5, Ease.EaseOutQuad).Scale(1).Hold(OUTRO + 1).To(end, Ease.EaseInQuad).Scale(0, 1);
        drawHead(waiting, Outline.Regular(4, 30).Soft(5), STRIKE, end);
    }

    /// <summary>On the beat the bar shoots out of its head; it hurts as soon as it has got to the end.</summary>
    static void drawSliding(Document book, ModelFlashAnimation row, VectorPath head, bool teeth)
    {
        var life = book.Symbol(row.id + "_LIFE", OUTRO + 1);
        life.Put(warning(book, row, HALF), "warningMc").Until(FULL - 1).Scale(1, 0).To(8, Ease.EaseOutQuad).Scale(1);
        // The bar lies from -2000 to 0, so scaling it in width keeps the end at the head in place.
        // It is 40 long at the strike and 2000 at FULL, which has to lie between STRIKE and OUTRO.
        life.Put(drawBar(book, row, HALF, teeth)).From(STRIKE).Scale(0.02f, 1).To(FULL, Ease.EaseInQuad).Scale(1);
        drawHead(life, head, STRIKE, OUTRO + 1);
        life.Put(arrows()).Until(OUTRO + 1).Alpha(0).To(12).Alpha(1);
        book.Symbol(row, OUTRO + 1).Put(life, "animMc");
    }

    /// <summary>Nobody outruns it, so it tells from the start which way it will slide.</summary>
    static Sketch arrows()
    {
        const float apart = 90, size = 13;
        var arrows = new Sketch { Detail = 0.5f };
        // Eleven arrows, from 90 to 990, mark the half nearer to the head. Their base is 18 above
        // the middle of the bar and their tips are higher still, so they point up.
        for (var x = apart; x < LENGTH / 2; x += apart)
            arrows.Fill(Outline.Polygon(-x - size, -HALF - 8, -x, -HALF - 8 - 1.6f * size, -x + size, -HALF - 8), Cutline);
        return arrows;
    }

    static void drawHead(Symbol life, VectorPath head, int strike, int end)
    {
        life.Put(new Sketch { Detail = 2 }.Line(head, Cutline, 3)).Until(strike).Scale(0).To(12, Ease.EaseOutQuad).Scale(1.2f).To(20).Scale(1);
        life.Put(new Sketch { Detail = 2 }.Strike(head, 3).Fill(Outline.Circle(5), Shade))
            .From(strike).Scale(1.6f)
            .To(strike + 8, Ease.EaseOutQuad).Scale(1)
            .Hold(end);
    }

    static Symbol warning(Document book, ModelFlashAnimation row, float half)
    {
        var left = book.Symbol(row.id + "_WARNING");
        // The band runs to the right by itself; half a turn lays it where the bar will be.
        left.Put(BeamArt.WarningBand(book, row.id + "_BAND", LENGTH, half)).Turn(180);
        return left;
    }

    static Symbol drawBar(Document book, ModelFlashAnimation row, float half, bool teeth)
    {
        var bar = book.Symbol(row.id + "_BAR");
        bar.Put(new Sketch { Detail = 0.25f }.Add(new VectorShape(Outline.Bar(-LENGTH, -half, LENGTH, 2 * half))
        {
            Fill = Body,
            Glow = Alpha(Body, 0.5f), GlowBlur = 18
        }));
        bar.Put(new Sketch(Outline.Bar(-LENGTH, -half, LENGTH, 2 * half), Strike));
        if (teeth)
        {
            // A tooth stands on the lower edge and its tip touches the upper one, so it stays
            // within the bar. With a half of 10 there is one every 40, which makes 50, and the
            // last ends at -1990.
            var tooth = new Sketch(Outline.Polygon(0, half, -half, -half, -2 * half, half), Rim);
            for (var x = 0f; x < LENGTH; x += 4 * half) bar.Put(tooth).At(-x - half, 0);
        }
        bar.Put(new Sketch(Outline.Bar(-LENGTH, -half, LENGTH, 3), Rim));
        bar.Put(new Sketch(Outline.Bar(-LENGTH, half - 3, LENGTH, 3), Rim));
        return bar;
    }
}
