/*
 * Draws small spiders with six legs, as walking loops, a warning, a large one that drops in, and a
 * sign that hangs on threads. legs and solid give the shape for a stride of 1 or -1, and motion
 * comes from swapping these two pictures. Draw fills the symbols in turn, and no state passes
 * between them.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What the dividers shed: small ones, seen from above. Each is one picture, for there are many.</summary>
static class LittleSpiderArt
{
    const float BODY = 11;

    public static void Draw(Document book)
    {
        // The same walk serves three symbols; the first is turned by 180 degrees.
        drawWalk(book.Symbol(FX_SPIDER_WALK, 12), 180);
        drawWalk(book.Symbol(FX_SPIDER_WALK_2, 12), 0);
        drawWalk(book.Symbol(FX_SPIDER_BOUNCED, 12), 0);
        drawThread(book);
        drawAngry(book);
        drawSign(book);
    }

    /// <summary>Head down. Its legs change places with each stride.</summary>
    static VectorPath[] legs(int stride)
    {
        // A stride of 1 turns the outer legs by 10 degrees and the middle ones by -10, and -1 does
        // the reverse, so the middle pair moves against the others. The middle legs are 33 long
        // and the rest 30.
        var legs = new List<VectorPath>();
        foreach (var side in new[] { -1, 1 })
            for (var row = -1; row <= 1; row++)
                legs.Add(Cuts.Needle(33 - 3 * Math.Abs(row), 2.6f, 0.03f).At(side * 5, row * 7, -side * (90 - row * 38) + stride * (row == 0 ? -10 : 10)));
        return [.. legs];
    }

    static Sketch solid(int stride)
    {
        // Body and legs are joined first, so the rim runs around the whole and not across the
        // places where legs meet the body.
        var outline = Curves.Join([.. legs(stride), Outline.Circle(BODY)]);
        return new Sketch { Detail = 1.5f }
            .Add(new VectorShape(outline) { Fill = Rim, Stroke = Rim, StrokeWidth = 4, StrokeInside = false, StrokeRound = true })
            .Fill(outline, Strike).Fill(Outline.Circle(6.5f).At(0, 2), Cream).Fill(Outline.Circle(3.2f).At(0, 4), Ink);
    }

    static void drawWalk(Symbol walk, float turn)
    {
        // With 12 frames, stride 1 shows on frames 1 to 6 and stride -1 on 7 to 12.
        var half = walk.Frames / 2;
        walk.Put(solid(1)).Until(half).Turn(turn);
        walk.Put(solid(-1)).From(half + 1).Turn(turn);
        walk.HitCircle(16);
    }

    /// <summary>It waits, hollow, and its thread grows the way it will fall; code stretches the thread.</summary>
    static void drawThread(Document book)
    {
        var outline = Curves.Join([.. legs(1), Outline.Circle(BODY)]);
        book.Symbol(FX_SPIDER_WARNING, 24).Put(new Sketch { Detail = 1.5f }
            .Add(new VectorShape(outline) { Fill = Cutline, Stroke = Cutline, StrokeWidth = 4, StrokeInside = false, StrokeRound = true })
            .Fill(outline, Land.Cavern.Ground).Fill(Outline.Circle(5), Cutline)).Turn(180).To(13).Scale(1.12f).To(25).Scale(1);
        var thread = book.Symbol("SPIDER_THREAD");
        // The bar starts at x 0, so stretching it moves only its far end.
        thread.Put(new Sketch(Outline.Bar(0, -2, 86, 4), Cutline));
        book.Symbol(FX_SPIDER_FIL).Put(thread, "threadMc");
    }

    /// <summary>It looks in from above, after its outline.</summary>
    static void drawAngry(Document book)
    {
        const int strike = 49, end = 104;
        var angry = book.Symbol(FX_SPIDER_ANGRY, end);
        var outline = Curves.Join([.. legs(1), Outline.Circle(BODY)]).At(0, 0, 0, 3.4f, 3.4f);
        angry.Put(new Sketch().Warning(outline)).Until(strike - 1).At(0, 70).Scale(0.5f).To(8, Ease.EaseOutQuad).Scale(1);
        // The strides start at 49 and 54 and come round again after 10 frames, each shown for
        // five. A picture moves to the height at which the next one begins, so the swap does not
        // jerk. From frame 90 the height falls by 14 a frame: 70, then 14 at 94.
        foreach (var (stride, from) in new[] { (1, 0), (-1, 5) })
            for (var frame = strike + from; frame < end; frame += 10)
                angry.Put(solid(stride)).During(frame, Math.Min(end, frame + 4)).Scale(3.4f).At(0, height(frame))
                   .To(frame + 5, Ease.Linear).At(0, height(frame + 5));
        // The circle stays at y 70 and does not follow the bobbing. It ends at 92, just after the
        // climb begins.
        angry.HitCircle(50).During(strike, end - 12).At(0, 70);

        // out with a jerk, and back slowly
        static float height(int frame) => frame < 90 ? 70 + 6 * MathF.Sin(frame * 0.9f) : 70 - (frame - 90) * 14;
    }

    /// <summary>How to dance with eight left feet.</summary>
    static void drawSign(Document book)
    {
        const int end = 150;
        var card = new Sketch().Card(Outline.Card(330, 130, 30), Cream, CreamEdge, 8);
        var sole = Curves.Join(Outline.Ellipse(8, 13).At(0, -9), Outline.Ellipse(6, 7).At(1, 13));
        // Eight soles run from x -124 to 124.5, in two rows by turns, turning from 18 to 81
        // degrees; the last is gold.
        for (var i = 0; i < 8; i++) card.Fill(sole.At(-124 + i * 35.5f, i % 2 == 0 ? -24 : 22, 18 + i * 9), i == 7 ? GoldEdge : Ink);
        var sign = book.Symbol("SPIDER_SIGN");
        foreach (var side in new[] { -1, 1 })
        {
            sign.Put(new Sketch(Outline.Bar(side * 130 - 2, -420, 4, 360), Rest));
            sign.Put(new Sketch(Curves.Join([.. legs(side), Outline.Circle(BODY)]), Rest)).At(side * 130, -74).Scale(1.3f);
        }
        // The card comes after the threads, whose lower ends at y -60 it covers.
        sign.Put(card);
        book.Symbol(FX_SPIDERS_PANCARTE_ANIM, end).Put(sign).At(0, -300).To(24, Ease.EaseOutBack).At(0, 0).To(60).Turn(2).To(end - 24).Turn(-2)
            .To(end, Ease.EaseInBack).At(0, -300).Turn(0);
    }
}
