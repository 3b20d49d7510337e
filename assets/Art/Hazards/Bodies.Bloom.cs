/*
 * Builds the SongBody values for a flower, a loose petal and a toothed maw. Each gets a function
 * that draws its marks, and one or more outlines. The helpers petal and turnOf serve both, so
 * marks and outlines stay in line when PETALS changes.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>FIRST_BLOOM: petals, then teeth.</summary>
static partial class Bodies
{
    const int PETALS = 7, FANGS = 6;

    /// <summary>It smells sweet, and dreams.</summary>
    public static readonly SongBody Bloom = new(
        ENEMY_GIANT_BLOOM,
        sketch =>
        {
            // These lie inside the outline's petals, which run from 40 to 200 instead of 96 to 178
            // and are given a half of 74 instead of 40.
            for (var i = 0; i < PETALS; i++) sketch.Fill(petal(96, 178, 40).At(0, 0, turnOf(i)), Strike).Fill(petal(80, 150, 9).At(0, 0, turnOf(i)), Shade);
            return sketch.Fill(Outline.Star(14, 84, 70), Shade).Fill(Outline.Circle(66), Cream)
                .Line(Out("-44 -12, -10 -12 ~-0.35, -44 -12 ~0.35"), Ink, 8, false).Line(Out("10 -12, 44 -12 ~-0.35, 10 -12 ~0.35"), Ink, 8, false)
                .Fill(Out("-22 20, 22 20, -22 20 ~0.4"), Ink);
        },
        [.. Enumerable.Range(0, PETALS).Select(i => petal(40, 200, 74).At(0, 0, turnOf(i)))]);

    /// <summary>What it lets go of. It points to the right.</summary>
    public static readonly SongBody Petal = new(
        ENEMY_GIANT_PETAL, sketch => sketch.Fill(petal(-50, 66, 38), Strike).Fill(petal(-62, 30, 8), Shade), petal(-84, 84, 62));

    /// <summary>What it really is.</summary>
    public static readonly SongBody Maw = new(
        ENEMY_GIANT_MAW,
        sketch =>
        {
            sketch.Fill(Out("-116 -116, -24 -74, -30 -44, -106 -66"), Cream).Fill(Out("116 -116, 106 -66, 30 -44, 24 -74"), Cream)
                .Fill(Outline.Circle(13).At(-60, -74), Ink).Fill(Outline.Circle(13).At(60, -74), Ink)
                .Fill(Out("-156 -18, 156 -18 ~0.04, 112 120 ~0.08, -112 120 ~0.14, -156 -18 ~0.08"), Ink);
            // Six teeth, 50 wide and 50 apart, from x = -125 to 125, leave a gap in the middle.
            for (var i = 0; i < FANGS; i++) sketch.Fill(Out("-25 0, 25 0, 0 88").At((i + 0.5f - FANGS / 2f) * 50, -24), Cream);
            // Five from below, 45 apart, fill the gaps; the outermost sit 12 higher than the
            // middle one.
            for (var i = 1; i < FANGS; i++) sketch.Fill(Out("-22 0, 0 -84, 22 0").At((i - FANGS / 2f) * 45, 132 - MathF.Abs(i - FANGS / 2f) * 6), Cream);
            return sketch;
        },
        [.. Enumerable.Range(0, PETALS).Select(i => petal(90, 214, 66).At(0, 0, turnOf(i))), Outline.Circle(168)]);

    /// <summary>
    /// Petal 0 points up, at -90 degrees; the others follow in steps of 51.4.
    /// </summary>
    static float turnOf(int petal) => petal * 360f / PETALS - 90;

    /// <summary>Narrow where it grows, and notched at its tip.</summary>
    static VectorPath petal(float from, float to, float half)
    {
        float length = to - from, notch = half * 0.2f;
        // The control points lie beyond half because the curve does not reach them: midway it is
        // at about 1.06 of half.
        return new VectorPath().MoveTo(from, -half * 0.3f)
            .CubicTo(from + length * 0.3f, -half * 1.25f, to - length * 0.1f, -half * 1.4f, to, -notch).LineTo(to - notch, 0).LineTo(to, notch)
            .CubicTo(to - length * 0.1f, half * 1.4f, from + length * 0.3f, half * 1.25f, from, half * 0.3f).Close();
    }
}
