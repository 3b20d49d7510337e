using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What heroes leave behind. Code gives all of it the player's colour.</summary>
static class HeroEffects
{
    public static void Draw(Document book)
    {
        drawDash(book.Symbol(HERO_DASH_ANIM, 14));
        drawDeath(book.Symbol(HERO_DIE_ANIM, 26));
        ModelFlashAnimation[] returns = [HERO_RESPAWN1_ANIM, HERO_RESPAWN2_ANIM, HERO_RESPAWN3_ANIM, HERO_RESPAWN4_ANIM, HERO_RESPAWN_STAR, HERO_RESPAWN_CROSS];
        for (var shape = 1; shape <= returns.Length; shape++) drawReturn(book.Symbol(returns[shape - 1], 30), shape);

        drawCrumb(book, HERO_PARTICULE_SQUARE, Outline.Square(12).Soft(2));
        drawCrumb(book, HERO_PARTICULE_TRIANGLE, Outline.Regular(3, 9).Soft(2));
        drawCrumb(book, HERO_PARTICULE_PENTAGONE, Outline.Regular(5, 8).Soft(2));
        drawCrumb(book, HERO_PARTICULE_CIRCLE, Outline.Circle(7));
        drawCrumb(book, HERO_PARTICULE_X, Outline.Star(4, 9, 3.4f, -45));
        drawCrumb(book, HERO_PARTICULE_SNOWFLAKE, Outline.Star(6, 9, 3));
    }

    static void drawDash(Symbol dash)
    {
        dash.Put(new Sketch(Outline.Ring(30, 24), Tinted)).Scale(0.5f).To(14, Ease.EaseOutQuad).Scale(2.1f).Alpha(0);
        Burst(dash, 8, new Sketch(Outline.Box(16, 5), Tinted), 26, 74, 1, 14);
    }

    /// <summary>The piece breaks, and its hole closes.</summary>
    static void drawDeath(Symbol death)
    {
        death.Put(new Sketch(Outline.Circle(46), White)).Until(4).Scale(0.6f).To(4, Ease.EaseOutQuad).Scale(1.1f);
        death.Put(new Sketch(Outline.Ring(44, 34), Tinted)).From(3).To(26, Ease.EaseOutQuad).Scale(2.6f).Alpha(0);
        Burst(death, 7, new Sketch(Outline.Polygon(-12, -8, 14, 0, -8, 10), Tinted), 14, 110, 3, 26, spin: 220);
        Burst(death, 5, new Sketch(Outline.Square(8), White), 10, 70, 3, 20, spin: -160, from: 20);
    }

    static void drawReturn(Symbol back, int shape)
    {
        back.Put(new Sketch().Line(HeroArt.Facing(shape, 30), Tinted, 5)).Scale(4).Alpha(0).Turn(-90)
            .To(14, Ease.EaseOutQuad).Scale(0.7f).Alpha(1).Turn(0)
            .To(18).Alpha(0);
        back.Put(new Sketch(Outline.Ring(40, 33), White)).From(13).Scale(0.5f).To(30, Ease.EaseOutQuad).Scale(2.2f).Alpha(0);
        Burst(back, 6, new Sketch(Outline.Box(14, 5), Tinted), 30, 90, 13, 30);
    }

    static void drawCrumb(Document book, ModelFlashAnimation row, VectorPath outline) => book.Symbol(row, 12).Put(new Sketch(outline, Tinted));

    /// <summary>Pieces that fly apart and are gone at the end.</summary>
    public static void Burst(Symbol symbol, int count, Sketch piece, float near, float far, int first, int last, float spin = 0, float from = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var angle = from + 360f * i / count;
            var (y, x) = MathF.SinCos(angle * MathF.PI / 180);
            var reach = far * (i % 2 == 0 ? 1 : 0.78f);
            symbol.Put(piece)
                .During(first, last).At(x * near, y * near).Turn(angle)
                .To(last, Ease.EaseOutQuad).At(x * reach, y * reach).Turn(angle + spin).Scale(0.2f, 0.2f);
        }
    }
}
