/*
 * Draws a ball of waste paper that opens, and the links and heads of a crawling rule, all from
 * Draw. The ball is a timeline of two flaps over a still lower half. Body and head each come in
 * two rows with the same look, made in a loop, so a change there reaches both.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What hatches from the press: folding rules that crawl, and the balls of waste paper that they lay in.</summary>
static class EggArt
{
    public static void Draw(Document book)
    {
        drawEgg(book);
        drawRule(book);
    }

    /// <summary>It opens upwards. Whatever was in it hurts; the ball does not.</summary>
    static void drawEgg(Document book)
    {
        const int opens = 8, end = 40;
        var egg = book.Symbol(FX_EGG_OPEN_ANIM, end);
        var ball = Outline.Polygon(-92, 0, -70, 66, -22, 96, 34, 92, 80, 58, 94, 0);
        egg.Put(new Sketch(Outline.Ellipse(84, 30), Ink));
        egg.Put(new Sketch(ball, Rest).Fill(Outline.Polygon(-92, 0, -70, 66, -22, 96, -34, 40), Alpha(Ink, 0.24f))
            .Line(new VectorPath().MoveTo(-30, 6).LineTo(10, 50).LineTo(64, 30), Alpha(Ink, 0.4f), 4, false));
        foreach (var side in new[] { -1, 1 })
        {
            // Shifted by -46, the flap has its middle at the origin and turns around it. Put back
            // at side * 46, the closed halves meet at 0 and reach out to 92 on either side.
            var half = Cuts.Out("0 6, 0 -86, 44 -78, 84 -36, 92 6 ^5 -14").At(-46, 0);
            var flap = new Sketch(side < 0 ? half.Mirror() : half, Rest);
            egg.Put(flap).At(side * 46, 0).Hold(opens).To(opens + 8, Ease.EaseOutBack).At(side * 96, 10).Turn(side * 118).To(end).Turn(side * 126);
        }
    }

    /// <summary>Its head looks back along its body, as code turns it.</summary>
    static void drawRule(Document book)
    {
        foreach (var row in new[] { FX_CATERPILLAR_BODY_ANIM, FX_CATERPILLAR_BODY_2_ANIM })
        {
            var link = new Sketch().Strike(Outline.Box(70, 30).Soft(12), 4);
            // Five ticks, 12 apart. The remainder is compared with 0, so negative i works too: -2,
            // 0 and 2 are long, -1 and 1 short.
            for (var i = -2; i <= 2; i++) link.Fill(Outline.Bar(i * 12 - 1.5f, -13, 3, i % 2 == 0 ? 15 : 9), Shade);
            link.Fill(Outline.Circle(5).At(-27, 0), Rim).Fill(Outline.Circle(5).At(27, 0), Rim);
            var part = book.Symbol(row);
            // The link starts near the symbol's origin, not around it: drawn from -5 to 65, with a
            // box from 0 to 60 and its rivets at 3 and 57.
            part.Put(link).At(30, 0);
            part.HitBox(60, 26).At(30, 0);
        }
        foreach (var row in new[] { FX_CATERPILLAR_HEAD_ANIM, FX_CATERPILLAR_HEAD_2_ANIM })
        {
            // The face has one pose and a symbol of its own, named after the row so that the two
            // heads do not share an id.
            var face = new Figure(book, row.id + "_FACE", new Poses("rest lid 0.3 tilt 14 lookx -0.7")) { RimWidth = 4 };
            face.Add("head", "-46 6, -20 -30 ~0.14, 30 -26 ~0.05, 54 -12, 54 12, 30 26, -14 30 ~0.05, -46 6 ^3 9", Strike);
            face.Eye("head", -2, -4, 15, -1, Body);
            var head = book.Symbol(row);
            head.Put(face.Play(book.Symbol(row.id + "_RESTS"), "1 rest"));
            head.HitCircle(26);
        }
    }
}
