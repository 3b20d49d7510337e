using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What flies: squares, bullets and spiked balls, and the puff they come from.</summary>
static class PieceArt
{
    static readonly ModelFlashAnimation[] BALLS =
    [
        ENEMY_ROUND_SPIKES_ANIM, ENEMY_ROUND_SPIKES_2_ANIM, ENEMY_ROUND_SPIKES_3_ANIM, ENEMY_ROUND_SPIKES_4_ANIM, ENEMY_ROUND_SPIKES_5_ANIM,
        ENEMY_ROUND_SPIKES_6_ANIM, ENEMY_ROUND_SPIKES_7_ANIM, ENEMY_ROUND_SPIKES_8_ANIM, ENEMY_ROUND_SPIKES_9_ANIM, ENEMY_ROUND_SPIKES_10_ANIM,
        ENEMY_ROUND_SPIKES_11_ANIM, ENEMY_ROUND_SPIKES_12_ANIM, ENEMY_ROUND_SPIKES_13, ENEMY_ROUND_SPIKES_14,
    ];

    public static void Draw(Document book)
    {
        var square = book.Symbol(ENEMY_SQUARE_ANIM);
        square.Put(new Sketch { Detail = 2 }.Strike(Outline.Square(24), 3).Fill(Outline.Square(8), Shade));
        square.HitBox(22, 22);

        var bullet = book.Symbol(ENEMY_REDAMMO_ANIM);
        bullet.Put(new Sketch { Detail = 2 }.Strike(Outline.Regular(4, 13), 3).Fill(Outline.Regular(4, 5), Shade));
        bullet.HitCircle(8);

        var puff = book.Symbol(ENEMY_APPEAR_ANIM, 16);
        HeroEffects.Burst(puff, 7, new Sketch(Outline.Polygon(-7, -5, 9, 0, -7, 5), Rest), 12, 52, 1, 16, 40);
        puff.Put(new Sketch(Outline.Ring(22, 17), Rest)).Scale(0.5f).To(16, Ease.EaseOutQuad).Scale(1.7f).Alpha(0);

        var stay = book.Symbol(ENEMY_APPEAR_SQUARE_ANIM, 12);
        stay.Put(new Sketch().Strike(Outline.Square(39), 4).Fill(Outline.Square(13), Shade)).Scale(1.25f).To(8).Scale(0.96f).To(12).Scale(1);

        var corner = book.Symbol(FX_SQUARE_CORNER_ANIM, 176);
        var (strike, _, outro) = AttackFrames.SQUARE_CORNER;
        AppearArt.Life(corner, Outline.Square(110), strike, outro, 176, sketch =>
        {
            foreach (var turn in new[] { 45, 135, 225, 315 }) sketch.Fill(Outline.Polygon(16, -16, 46, 0, 16, 16).At(0, 0, turn), Shade);
            return sketch.Fill(Outline.Square(22), Ink);
        });
        corner.HitBox(106, 106).During(strike, outro - 1);
    }

    public static void DrawBalls(Document book)
    {
        for (var i = 0; i < BALLS.Length; i++)
        {
            var ball = book.Symbol(BALLS[i]);
            ball.Put(Ball(25.5f, 10 + i % 5 * 2, i % 3 == 0 ? 0.68f : i % 3 == 1 ? 0.78f : 0.6f));
            ball.HitCircle(22);
        }
    }

    /// <summary>A flask that nobody should open.</summary>
    public static void DrawPotion(Document book)
    {
        var flask = new VectorPath().MoveTo(-7, -26).LineTo(7, -26).LineTo(7, -15).QuadTo(25, -8, 23, 8).QuadTo(20, 25, 0, 25)
            .QuadTo(-20, 25, -23, 8).QuadTo(-25, -8, -7, -15).Close();
        var potion = book.Symbol(FX_QOL_POTION_ROUND);
        potion.Put(new Sketch { Detail = 2.5f }.Strike(flask, 2.5f).Fill(Outline.Circle(8).At(-4, 7), Shade).Fill(Outline.Circle(4).At(8, 0), Shade));
        potion.HitCircle(22);
    }

    /// <summary>Of the cards.</summary>
    public static void DrawSpade(Document book)
    {
        var leaf = new VectorPath().MoveTo(0, -27).QuadTo(6, -12, 18, -3).QuadTo(28, 8, 18, 15).QuadTo(9, 19, 4, 10).LineTo(9, 25)
            .LineTo(-9, 25).LineTo(-4, 10).QuadTo(-9, 19, -18, 15).QuadTo(-28, 8, -18, -3).QuadTo(-6, -12, 0, -27).Close();
        var spade = book.Symbol(FX_SPADE_GROUND_SMALL);
        spade.Put(new Sketch { Detail = 2.5f }.Strike(leaf, 2.5f).Fill(Outline.Regular(4, 6).At(0, 2), Shade));
        spade.HitCircle(21);
    }

    /// <summary>Solid, spiked, with an eye of shade and a spark in it.</summary>
    public static Sketch Ball(float radius, int spikes = 10, float inner = 0.66f) => new Sketch { Detail = 2.5f }
        .Strike(Outline.Star(spikes, radius, radius * inner), radius * 0.09f)
        .Fill(Outline.Circle(radius * 0.36f), Shade)
        .Fill(Outline.Circle(radius * 0.12f).At(radius * 0.14f, -radius * 0.12f), Rim);
}
