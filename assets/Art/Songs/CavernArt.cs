/*
 * Fills symbols for warnings, strikes and glows, from two entry points: Draw makes the ripple, the
 * taller cutters and the charging line, DrawRows the lower cutters, two hanging rows and the
 * glowing set squares. The helpers share no changing state; they meet only in the Document and in
 * its symbol ids, which is why a helper that serves several rows builds its inner ids from row.id.
 * Most attacks follow one order: a warning on the first frames, then the moving shape, then its
 * retreat. Names given to Put and HitBox label the nested pieces.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From the drawer with the drawing things: set squares that hang, fall and glow, and cutters that leap out where something lands.</summary>
static class CavernArt
{
    static readonly uint STONE = Land.Cavern.Layer2;

    public static void Draw(Document book)
    {
        drawRipple(book);
        drawCutters(book, FX_GOLEM_SPLASH_ANIM, 110, 150, 205);
        drawCharge(book);
    }

    public static void DrawRows(Document book)
    {
        drawCutters(book, FX_SUBSTEP_SPLASH_ANIM, 90, 120, 165);
        drawRow(book, FX_SUBSTEP_SPIKES_ANIM, AttackFrames.SPIKES);
        drawRow(book, FX_SUBSTEP_SPIKES_SLOW_ANIM, AttackFrames.SPIKES_SLOW);
        drawGlows(book);
    }

    /// <summary>A ring to be cut; then a blade that grows to fill it. Code hits.</summary>
    static void drawRipple(Document book)
    {
        // Frame 1 shows the full circle while the wave has no size. The wave starts at a fifth on
        // frame 2, fills the circle at 22, turns on until 40 and has shrunk to a tenth at 46.
        const int full = 22, end = 46;
        const float reach = 145;
        var wave = book.Symbol("DROP_WAVE");
        // The points lie between 138 and 148 from the centre, so the teeth straddle the warned
        // radius of 145.
        wave.Put(new Sketch().Strike(Outline.Star(28, reach + 3, reach - 7), 9));
        wave.Put(new Sketch().Fill(Outline.Ring(reach * 0.72f, reach * 0.6f), Body).Fill(Outline.Ring(reach * 0.42f, reach * 0.3f), Body));
        var ripple = book.Symbol(ENEMY_WATER_DROP_ANIM, end);
        ripple.Put(new Sketch().Warning(Outline.Circle(reach))).Until(1);
        ripple.Put(wave, "mcWave").Scale(0).Hold(2).Scale(0.2f).To(full, Ease.EaseOutQuad).Scale(1).Turn(30).To(end - 6, Ease.Linear).Turn(50)
            .To(end, Ease.EaseInQuad).Scale(0.1f);
    }

    /// <summary>Five snap-off blades out of an edge. Code hits with the upper end of each, and with all below it.</summary>
    static void drawCutters(Document book, ModelFlashAnimation row, params ReadOnlySpan<float> heights)
    {
        // heights needs three values, from the outermost blade to the middle one. They are used on
        // both sides, so 110, 150, 205 gives 110, 150, 205, 150, 110.
        const int end = 50;
        const float half = 22, apart = 70, deep = 520;
        ReadOnlySpan<string> names = ["colLeft", "colMidLeft", "colMid", "colMidRight", "colRight"];
        var blade = book.Symbol(row.id + "_BLADE");
        // no glow: code asks how wide it is
        var steel = new Sketch().Strike(Outline.Polygon(-half, -half, half, -half * 2, half, deep, -half, deep), 5, glows: false);
        // Twelve score lines, from y 30 to 514; the last ends at 514 + 6 = 520, just at the foot
        // of the blade.
        for (var y = 30; y < deep; y += 44) steel.Fill(Outline.Polygon(-half + 5, y, half - 5, y - 20, half - 5, y - 14, -half + 5, y + 6), Shade);
        blade.Put(steel);
        var splash = book.Symbol(row, end);
        for (var i = 0; i < names.Length; i++)
        {
            var fromMiddle = Math.Abs(i - 2);
            float x = (i - 2) * apart, height = heights[2 - fromMiddle];
            // The slanted tip stands 2 * half above the blade's origin, so the bar is that much
            // taller than height: for 205 it runs from -249 down to 0.
            splash.Put(new Sketch().Warning(Outline.Bar(x - half, -height - 2 * half, 2 * half, height + 2 * half))).Until(1);
            // At y 60 the tip is at 16, still below the edge. The middle blade is up at frame 5,
            // its neighbours at 7, the outer ones at 9; they stay until 30 and sink together.
            splash.Put(blade, names[i]).At(x, 60).To(5 + 2 * fromMiddle, Ease.EaseOutQuad).At(x, -height).Hold(30)
                .To(end, Ease.EaseInQuad).At(x, 60);
        }
    }

    /// <summary>The line along which something is drawn in, which code stretches; and how far the one can swell who draws it in.</summary>
    static void drawCharge(Document book)
    {
        const float length = 972;
        var ray = book.Symbol("CHARGING_RAY");
        ray.Put(new Sketch().Add(new VectorShape(Outline.Bar(0, -1, length, 2)) { Stroke = Cutline, StrokeWidth = 3, DashOn = 22, DashOff = 16 }));
        var line = book.Symbol("CHARGING_LINE");
        line.Put(ray, "rayMc");
        book.Symbol(FX_LINECHARGING_ANIM).Put(line, "beamMc");

        var reach = new VectorShape(Outline.Circle(VivivaCircle.REACH)) { Stroke = Cutline, StrokeWidth = 4, DashOn = 14, DashOff = 8 };
        // The turn ends one frame after the symbol does: 120 steps of 0.375 degrees, so frame 120
        // is at 44.625 and not yet at 45.
        book.Symbol(FX_VIVIVA_REACH, 120).Put(new Sketch().Add(reach)).To(121, Ease.Linear).Turn(45);
    }

    /// <summary>Drawn as it hangs from above.</summary>
    static void drawRow(Document book, ModelFlashAnimation row, AttackFrames frames)
    {
        const float half = 700, thick = 30, tooth = 40, reach = 26;
        // Strike and outro come from AttackFrames, so the picture keeps to the frames given there;
        // the middle value is not needed here.
        var (strike, _, outro) = frames;
        var edge = new VectorPath().MoveTo(-half, -160).LineTo(half, -160).LineTo(half, thick);
        // 1400 / 40 gives 35 teeth. A tooth that does not divide the width is cut to a whole count
        // by the cast.
        edge.SawTo(-half, thick, (int)(2 * half / tooth), reach);
        edge.Close();

        var group = book.Symbol(row.id + "_GROUP");
        // Boxes are placed by their centre: 200 high at -70 reaches from -170 to 30, the line on
        // which the saw is drawn.
        group.HitBox(2 * half, 200).At(0, thick - 100);
        var square = drawSetSquare(book, row.id + "_TRIANGLE");
        for (var i = 0; i < 8; i++) group.Put(square, "triangle" + i).At((i - 3.5f) * 156, thick);
        group.Put(new Sketch().Strike(edge, 6).Fill(Outline.Bar(-half, -160, 2 * half, 172), Body));

        const float away = -150;
        var all = book.Symbol(row, outro + 15);
        var piece = all.Put(group).At(0, away);
        // the slow one creeps in, and hurts all the while
        if (strike > 500) piece.To(strike, Ease.Linear).At(0, 0);
        else
        {
            all.Put(new Sketch().Warning(Outline.Bar(-half, -20, 2 * half, thick + 96))).Until(strike - 1).Alpha(0).To(8).Alpha(1);
            // The fast row waits out of the way until the frame before strike, drops in a single
            // frame to 8 too low, and settles at 0 eight frames later.
            piece.Hold(strike - 1).To(strike, Ease.Linear).At(0, 8).To(strike + 8).At(0, 0);
        }
        piece.Hold(outro).To(outro + 15, Ease.EaseInQuad).At(0, away);
    }

    /// <summary>It shakes loose, falls as long as code waits, and is gone.</summary>
    static Symbol drawSetSquare(Document book, string id)
    {
        // The pieces last until end, which leaves the three frames after it empty.
        const int loose = 14, end = 1 + LogicTriangleSingle.FALL;
        const float ground = LevelSheet.HEIGHT - 60;
        var square = book.Symbol(id, end + 3);
        var outline = Outline.Polygon(-56, -12, 56, -12, 0, 84);
        var look = new Sketch().Strike(outline, 6).Fill(Outline.Polygon(-24, 6, 24, 6, 0, 46), Shade);
        // The picture and both boxes go through the same steps, so they fall together. By adds to
        // where each one started; an absolute place would pull the boxes out of the triangle.
        Piece fall(Piece piece) => piece.Until(end).To(5).Turn(7).To(10).Turn(-7).To(loose).Turn(0).To(end, Ease.EaseInQuad).By(0, ground);
        fall(square.Put(look));
        // Two stacked boxes follow the taper: the wide one covers y -11 to 23, the narrow one 23
        // to 57. The tip from there to 84 is left out.
        fall(square.HitBox(64, 34).At(0, 6));
        fall(square.HitBox(24, 34).At(0, 40));
        return square;
    }

    /// <summary>Set squares at a wall. They hurt nobody; what they send does, and the ray of one.</summary>
    static void drawGlows(Document book)
    {
        var outline = Outline.Polygon(-44, -55, 44, 0, -44, 55);
        var hole = Outline.Polygon(-26, -24, 12, 0, -26, 24);
        var dark = new Sketch().Fill(outline, STONE).Fill(hole, Land.Cavern.Ground);
        var bright = new Sketch().Fill(outline, Cutline).Fill(hole, Shade);

        // from is the scale at which the stone begins, so 0 makes it grow and 1 leaves it as it
        // is. light sets both the strength and the swelling of the flash: 0.5 gives half alpha and
        // a scale of 1.125. With leaves at 0 the stone stays to the end.
        Symbol glow(ModelFlashAnimation row, int frames, float from, float light, int leaves = 0)
        {
            var symbol = book.Symbol(row, frames);
            var stone = symbol.Put(dark).Scale(from).To(10, Ease.EaseOutBack).Scale(1);
            if (leaves > 0) stone.Hold(leaves).To(frames).Alpha(0);
            symbol.Put(bright).Alpha(0).To(4).Alpha(light).Scale(1 + 0.25f * light).To(frames, Ease.EaseInQuad).Alpha(0).Scale(1);
            return symbol;
        }
        glow(FX_TRIANGLE_GLOW_APPEAR_ANIM, 24, 0, 1);
        glow(FX_TRIANGLE_GLOW_APPEAR_SMALL_ANIM, 24, 0, 0.5f);
        glow(FX_TRIANGLE_GLOW_ANIM, 40, 1, 1);
        glow(FX_TRIANGLE_GLOW_SMALL_ANIM, 24, 1, 0.6f);

        // The warning has frames 1 to 48, ray and hit box 49 to 87, the fading remnant 88 to 103.
        // Keep the three apart by these names, since each range ends one frame before the next
        // begins.
        const int strike = 49, over = 88, end = 104;
        const float from = 30, length = 1500, half = 20;
        // nobody takes it away: it is there as long as its ray
        var laser = glow(FX_TRIANGLE_LASER_ANIM, end, 0, 1, over);
        laser.Put(new Sketch().Warning(Outline.Bar(from, -half, length, 2 * half))).Until(strike - 1).Scale(1, 0).To(8, Ease.EaseOutQuad).Scale(1)
            .Hold(strike - 6).To(strike - 1, Ease.EaseInQuad).Scale(1, 0.8f);
        var ray = new Sketch().Strike(Outline.Bar(from, -half, length, 2 * half), 6).Fill(Outline.Bar(from + 10, -5, length - 20, 10), Rim);
        laser.Put(ray).During(strike, over - 1).Scale(1, 1.3f).To(strike + 6, Ease.EaseOutQuad).Scale(1);
        // The ray begins at from, so its box has its centre at 30 + 750 = 780. It is 34 high where
        // the settled ray is 40.
        laser.HitBox(length, 1.7f * half).At(from + length / 2, 0).During(strike, over - 1);
        laser.Put(new Sketch(Outline.Bar(from, -6, length, 12), Rest)).During(over, end - 1).To(end - 1, Ease.EaseOutQuad).Scale(1, 0);
    }
}
