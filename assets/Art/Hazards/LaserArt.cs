/*
 * Builds two laser hazards that share the strike frame, the ray and the hub. Both show warning
 * bands before the strike, solid rays from the strike to the outro, and strips from there to the
 * end, while AppearArt.Life carries the hub through the same times. The hand is one named child
 * with its own hit box; the cross has a named child for each of its four directions.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Rays that turn: one bar like the hand of a clock, and a cross of four.</summary>
static class LaserArt
{
    const int STRIKE = 120;

    public static void DrawHand(Document book)
    {
        const int outro = 150, end = 165;
        const float length = 2600, half = 12.5f;
        // The band starts at the origin and runs to the right, so it is moved back by 1300, half
        // its length. It then lies where the ray will, from -1300 to 1300, and the hand turns
        // about its middle.
        var band = book.Symbol("HAND_WARNING");
        band.Put(BeamArt.WarningBand(book, "HAND_BAND", length, half)).At(-length / 2, 0);
        var hand = book.Symbol("HAND", end);
        BeamArt.Warn(hand, band, STRIKE);
        hand.Put(ray(book, "HAND_RAY", -length / 2, length, half)).During(STRIKE, outro - 1);
        hand.HitBox(length, 2 * half).During(STRIKE, outro - 1);
        BeamArt.Strips(hand, length, half, outro, end, -length / 2);

        var laser = book.Symbol(ENEMY_LAZER_ROTATE_ANIM, end);
        laser.Put(hand, "mcLazerRotate");
        drawHub(laser, Outline.Regular(6, 26), outro, end);
    }

    /// <summary>The rays stay on all frames, since code shakes what is in them.</summary>
    public static void DrawCross(Document book)
    {
        const int outro = 160, end = 175;
        const float length = 2000, half = 15;
        var cross = book.Symbol(ENEMY_LASER4_ANIM, end);
        var band = BeamArt.WarningBand(book, "CROSS_BAND", length, half);
        var solid = book.Symbol("CROSS_SOLID");
        solid.Put(ray(book, "CROSS_RAY", 0, length, half));
        // The strips have a timeline of their own that counts from 1. They stand on frames 160 to
        // 175 of the cross, which are 16 frames, so this symbol is 16 long.
        var strips = book.Symbol("CROSS_STRIPS", end - outro + 1);
        BeamArt.Strips(strips, length, half, 1, end - outro + 1);
        foreach (var (name, turn) in new[] { ("rightMc", 0), ("downMc", 90), ("leftMc", 180), ("upMc", 270) })
        {
            cross.Put(band).Until(STRIKE - 1).Turn(turn).Scale(1, 0).To(8, Ease.EaseOutQuad).Scale(1).Hold(STRIKE - 6).To(STRIKE - 1).Scale(1, 0.72f);
            cross.Put(solid, name).Turn(turn).Alpha(0).Hold(STRIKE).Alpha(1).Hold(outro).Alpha(0);
            cross.Put(strips).During(outro, end).Turn(turn);
        }
        drawHub(cross, Outline.Star(8, 42, 30), outro, end);
    }

    static void drawHub(Symbol symbol, VectorPath outline, int outro, int end) =>
        AppearArt.Life(symbol, outline, STRIKE, outro, end, sketch => sketch.Fill(Outline.Circle(11), Ink).Fill(Outline.Circle(5), Rim));

    /// <summary>
    /// The rim lines lie inside the bar: with a half of 12.5 they cover 9.5 to 12.5 on either side
    /// of the middle, so only the glow reaches beyond it.
    /// </summary>
    static Symbol ray(Document book, string id, float from, float length, float half)
    {
        var ray = book.Symbol(id);
        ray.Put(new Sketch { Detail = 0.25f }.Add(new VectorShape(Outline.Bar(from, -half, length, 2 * half))
        {
            Fill = Body,
            Glow = Alpha(Body, 0.55f), GlowBlur = 22
        }));
        ray.Put(new Sketch(Outline.Bar(from, -half, length, 2 * half), Strike));
        ray.Put(new Sketch(Outline.Bar(from, -half, length, 3), Rim));
        ray.Put(new Sketch(Outline.Bar(from, half - 3, length, 3), Rim));
        return ray;
    }
}
