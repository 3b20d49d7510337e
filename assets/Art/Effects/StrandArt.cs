/*
 * Draws the parts of strands and bones, and the two rows of hexagons. Particles get their whole
 * course from AppearArt.Life, with the frames of AttackFrames.PIECE; knobs and plates are still
 * pictures that already look like a strike. DrawHexagons does not use Life but sets its own frames
 * for warning, blade, remains and hit box.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What lines are made of: strands, bones, and hexagons in a row.</summary>
static class StrandArt
{
    public static void Draw(Document book)
    {
        // code hits by a circle of half its size
        particle(ENEMY_DNA_PARTICLE_1_ANIM, Outline.Regular(6, 11), Outline.Circle(4));
        particle(ENEMY_DNA_PARTICLE_2_ANIM, Outline.Star(4, 13, 7), Outline.Regular(4, 4));

        knob(FX_BONE_EDGE_1_ANIM, Outline.Star(9, 28, 20), Outline.Circle(9));
        knob(FX_BONE_EDGE_2_ANIM, Outline.Star(5, 31, 15), Outline.Regular(5, 8));
        // plates that lie over each other, as thick as what hits
        plate(FX_BONE_LINK_1_ANIM, "-15 -25, 4 -25, 14 0, 4 25, -15 25, -7 0");
        plate(FX_BONE_LINK_2_ANIM, "-13 -25, 13 -14, 13 14, -13 25, -8 0");

        // 164 is the length AppearArt gives its pieces too, and strike and outro are the same, so
        // particles keep time with them.
        void particle(ModelFlashAnimation row, VectorPath outline, VectorPath mark) => AppearArt.Life(
            book.Symbol(row, 164), outline, AttackFrames.PIECE.strike, AttackFrames.PIECE.outro, 164, sketch => sketch.Fill(mark, Shade), 1.15f, 3);
        void knob(ModelFlashAnimation row, VectorPath outline, VectorPath mark) =>
            book.Symbol(row).Put(new Sketch { Detail = 2 }.Strike(outline, 4).Fill(mark, Shade));
        void plate(ModelFlashAnimation row, string outline) => book.Symbol(row).Put(new Sketch { Detail = 2 }.Strike(Cuts.Out(outline), 3, glows: false));
    }

    /// <summary>They light up one after another as cutting lines, and all strike at once.</summary>
    public static void DrawHexagons(Document book)
    {
        // Hexagons appear three frames apart, the last on 1 + 21 * 3 = 64. A larger count has to
        // leave the last one time to warn before frame 120.
        const int strike = 120, outro = 150, end = 166, count = 22;
        const float pitch = 62, radius = 34;
        var hexagon = Outline.Regular(6, radius, 0);
        Sketch warning = new Sketch().Warning(hexagon), blade = new Sketch().Strike(hexagon, 5).Fill(Outline.Regular(6, 12, 0), Shade);
        foreach (var (row, isReversed) in new[] { (FX_HEGAGON_LINE_ANIM, false), (FX_HEGAGON_LINE_REVERSE_ANIM, true) })
        {
            var line = book.Symbol(row, end);
            for (var i = 0; i < count; i++)
            {
                // Centres the row on the origin: the first hexagon is at -651, the last at 651.
                var x = (i - (count - 1) / 2f) * pitch;
                // The reversed row only swaps the order of appearing; places, strike and hit box
                // are the same.
                line.Put(warning).At(x, 0).Pops(1 + (isReversed ? count - 1 - i : i) * 3).Until(strike - 1);
                line.Put(blade).At(x, 0).Scale(1.15f).During(strike, outro - 1).To(strike + 6).Scale(1);
                // What is left of each hexagon is a bar that tilts and flattens to nothing by the
                // last frame.
                line.Put(new Sketch(Outline.Box(radius * 1.6f, 8), Rest)).At(x, 0).During(outro, end).To(end).Turn(40).Scale(1, 0);
            }
            // One box of 1364 by 54.4 serves the whole row, a little lower than the hexagons. It
            // lives on the same frames as the blades, 120 to 149; change both together.
            line.HitBox(count * pitch, radius * 1.6f).During(strike, outro - 1);
        }
    }
}
