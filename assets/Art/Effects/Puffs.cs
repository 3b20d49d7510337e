/*
 * Fills a symbol with one short effect, scaled by the size and colour it is given. Nearly all keys
 * are fractions of symbol.Frames, so the length has to be set when the symbol is made, and a
 * longer symbol plays the same effect more slowly. Sparks and Shards leave their flying pieces to
 * HeroEffects.Burst, the others set a key for each piece themselves. PuffArt calls these methods
 * with the sizes from its contracts.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Short things that happen once and are gone, by size and colour. None of them hurts.</summary>
static class Puffs
{
    /// <summary>Of most.</summary>
    public const int FRAMES = 30;

    /// <summary>Drops leap out of a surface and fall back; a ring runs away on it.</summary>
    public static void Splash(this Symbol symbol, float width, float height, uint colour)
    {
        // Flattened to 0.3, so the ring seems to lie on the surface the drops leap from.
        symbol.Put(ring(width * 0.5f, colour, 0.3f)).Scale(0.1f).To(symbol.Frames, Ease.EaseOutQuad).Scale(1).Alpha(0);
        const int drops = 9;
        // Never below 3, so drops of small splashes can still be seen: 100 by 100 gives 9, 20 by
        // 20 would give 1.8.
        var size = MathF.Max(3, MathF.Min(width, height) * 0.09f);
        var drop = new Sketch(Cuts.Drop(size * 2.4f, size * 0.1f, size * 0.62f).At(0, -size), colour);
        for (var i = 0; i < drops; i++)
        {
            // side runs from -1 to 1 over the nine drops. The middle one rises the full height,
            // the outermost 0.3 of it, and odd ones only 0.66 of their share, so the crown is
            // uneven.
            float side = i / (drops - 1f) * 2 - 1, up = height * (1 - side * side * 0.7f) * (i % 2 == 0 ? 1 : 0.66f), reach = width * 0.5f * side;
            // With 30 frames the high drops turn at frame 12 and the low ones at 10. They slow
            // down on the way up and speed up on the way down, as falling things do.
            var top = symbol.Frames * (i % 2 == 0 ? 2 : 1) / (i % 2 == 0 ? 5 : 3);
            symbol.Put(drop).At(reach * 0.2f, 0).Turn(180 + side * 30).Scale(1.2f)
                .To(top, Ease.EaseOutQuad).At(reach * 0.7f, -up).Turn(180 + side * 80)
                .To(symbol.Frames, Ease.EaseInQuad).At(reach, 0).Turn(180 + side * 170).Scale(0.2f);
        }
    }

    /// <summary>Round cards that swell, drift up and shrink.</summary>
    public static void Smoke(this Symbol symbol, float size, uint colour)
    {
        for (var i = 0; i < 7; i++)
        {
            // 2.4 radians is about 137.5 degrees, so cards that follow each other never lie in one
            // line.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Later cards lie farther out and are smaller: for a size of 100, reach goes from 12
            // to 36 and radius from 26 to 14.
            float reach = size * (0.12f + 0.04f * i), radius = size * (0.26f - 0.02f * i);
            symbol.Put(new Sketch(Outline.Circle(radius), i % 2 == 0 ? colour : Fade(colour)))
                .At(cos * reach * 0.4f, sin * reach * 0.4f).Scale(0.3f)
                .To(symbol.Frames * (i + 2) / 14, Ease.EaseOutQuad).At(cos * reach, sin * reach).Scale(1)
                .To(symbol.Frames, Ease.EaseInQuad).At(cos * reach * 1.3f, sin * reach * 1.3f - size * 0.2f).Scale(0);
        }
    }

    /// <summary>Thin strips fly out from a flash.</summary>
    public static void Sparks(this Symbol symbol, float size, uint colour)
    {
        // The flash takes the first third only, while the strips fly for the whole length.
        symbol.Put(new Sketch(Outline.Star(8, size * 0.26f, size * 0.12f), Fade(colour))).Until(symbol.Frames / 3)
            .Scale(0.4f).To(symbol.Frames / 3, Ease.EaseOutQuad).Scale(1).Turn(30);
        HeroEffects.Burst(symbol, 10, new Sketch(Outline.Box(size * 0.14f, size * 0.035f), colour), size * 0.14f, size * 0.5f, 1, symbol.Frames);
    }

    /// <summary>What was whole breaks into splinters.</summary>
    public static void Shards(this Symbol symbol, float size, uint colour)
    {
        var shard = Outline.Polygon(-0.1f * size, -0.05f * size, 0.12f * size, 0, -0.06f * size, 0.08f * size);
        HeroEffects.Burst(symbol, 8, new Sketch(shard, colour), size * 0.08f, size * 0.5f, 1, symbol.Frames, 220);
        // Smaller, paler splinters stay nearer the middle and are done at four fifths, frame 24 of
        // 30.
        HeroEffects.Burst(symbol, 6, new Sketch(shard.At(0, 0, 0, 0.6f, 0.6f), Fade(colour)), size * 0.05f, size * 0.34f, 1, symbol.Frames * 4 / 5, -160, 30);
    }

    /// <summary>Three rings, one after the other.</summary>
    public static void Ripples(this Symbol symbol, float size, uint colour, float flat = 1)
    {
        // With 30 frames the rings start on 1, 6 and 11, each smaller than the one before, and all
        // fade out on the last frame.
        for (var i = 0; i < 3; i++)
            symbol.Put(ring(size * (0.5f - 0.1f * i), colour, flat)).From(1 + i * symbol.Frames / 6).Scale(0.1f)
                .To(symbol.Frames, Ease.EaseOutQuad).Scale(1).Alpha(0);
    }

    /// <summary>Dots that fly to where they make a picture, hang there, and drop.</summary>
    public static void Firework(this Symbol symbol, VectorPath picture, float size, params ReadOnlySpan<uint> colours)
    {
        var points = Solid.Along(picture, 46);
        for (var i = 0; i < points.Count; i++)
        {
            var (x, y) = points[i];
            // Whole-number division deals the colours out in blocks: with 4 colours and 40 points,
            // points 0 to 9 get the first. At least one colour has to be passed.
            var dot = new Sketch(Outline.Regular(4, size * 0.028f), colours[i * colours.Length / points.Count]);
            // All dots start in the middle and arrive after a third. They let go in three groups,
            // on frames 16, 20 and 23 of 30, so the picture falls apart bit by bit.
            symbol.Put(dot).Scale(0.4f).To(symbol.Frames / 3, Ease.EaseOutQuad).At(x, y).Scale(1)
                .Hold(symbol.Frames * (i % 3 + 5) / 9)
                .To(symbol.Frames, Ease.EaseInQuad).At(x * 1.1f, y + size * 0.24f).Scale(0);
        }
    }

    /// <summary>Lightning: cut out of the sky, twice.</summary>
    public static void Thunder(this Symbol symbol, float height)
    {
        var bolt = new Sketch(Cuts.Out("-30 0, 40 0, 6 200, 60 190, -16 470, 20 460, -60 720, -30 500, -70 512, -26 250, -80 262"), Cream);
        // One bolt on the left at once, one on the right at half time. Each lasts five frames and
        // gets thinner but not shorter.
        foreach (var (x, from, turn) in new[] { (-260f, 1, 0f), (300f, symbol.Frames / 2, 8f) })
            symbol.Put(bolt).During(from, from + 5).At(x, -height / 2).Turn(turn).Scale(1, 1.04f).To(from + 5, Ease.Linear).Scale(0.3f, 1.04f);
    }

    /// <summary>
    /// The inner ellipse is mirrored so that it runs the other way round, which leaves a hole when
    /// both are joined into one path.
    /// </summary>
    static Sketch ring(float radius, uint colour, float flat) =>
        new(Curves.Join(Outline.Ellipse(radius, radius * flat), Outline.Ellipse(radius * 0.88f, radius * 0.84f * flat).At(0, 0, 0, 1, -1)), colour);

    /// <summary>The same, halfway to cream.</summary>
    public static uint Fade(uint colour) => Land.Mix(colour, Cream, 0.5f);
}
