/*
 * Draws two large sea creatures, the shapes made of teeth that go with them, the line between, and
 * a long beam. Strike and outro come from AttackFrames, and AppearArt.Life turns each outline into
 * warning, blade and remains. Hit boxes are added here by hand and have to cover the same frames
 * as the blade, strike to outro - 1. The beam has its own frames and is left to drawBar.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The leviathan and the ray of the deep, what they burst into, and the beam that holds the sea back.</summary>
static class WhaleArt
{
    public static void Draw(Document book)
    {
        var (strike, _, outro) = AttackFrames.LUNAR_WHALE;
        // as far as the pieces of a shape of usual size fly
        var reach = book.Symbol("WHALE_REACH");
        // Only a dashed line without a fill. Whale and ray both carry it as reachMc, put in before
        // the body.
        reach.Put(new Sketch().Add(new VectorShape(Outline.Circle(275)) { Stroke = Cutline, StrokeWidth = 4, DashOn = 14, DashOff = 22 }));

        var whale = book.Symbol(ENEMY_LUNAR_WHALE_BLOCK2_ANIM, outro + 1);
        whale.Put(reach, "reachMc");
        AppearArt.Life(
            whale, Cuts.Out("-205 -30, -190 -96 -60 -124 40 -104, 128 -44, 168 -126, 196 -62, 262 -84, 210 14, 120 78 40 112 -90 110, -178 110, -205 60"),
            strike, outro, outro + 1, sketch => sketch
                .Fill(Cuts.Out("-205 22, -40 34, -20 48, -40 56, -205 50 ^6 -14"), Shade)
                .Fill(Outline.Circle(15).At(-84, -22), Ink).Fill(Outline.Circle(5).At(-89, -24), Rim)
                .Fill(Cuts.Out("-10 62, 60 60, 20 108, -6 96"), Body), 6);
        // The body box runs from -200 to 130 across and the tail box from 125 to 235, so they meet
        // without a gap. The nose, the belly and the tips of the tail stick out of them.
        whale.HitBox(330, 150).During(strike, outro - 1).At(-35, 10);
        whale.HitBox(110, 60, "colTail").During(strike, outro - 1).At(180, -30);

        var ray = book.Symbol(ENEMY_LUNAR_WHALE_BLOCK3_ANIM, outro + 1);
        ray.Put(reach, "reachMc");
        AppearArt.Life(
            ray, Cuts.Out("0 -112, 24 -60, 120 -60, 250 24, 110 34, 36 70, 10 170, -10 170, -36 70, -110 34, -250 24, -120 -60, -24 -60"),
            strike, outro, outro + 1, sketch => sketch
                .Fill(Curves.Join(Outline.Regular(4, 14).At(-34, -22), Outline.Regular(4, 14).At(34, -22)), Ink)
                .Fill(Cuts.Out("-60 14, 60 14, 0 44"), Shade), 6);
        ray.HitBox(250, 84).During(strike, outro - 1).At(0, -12);
        // Wings are hit on a thin strip, 200 to each side, while the drawing goes to 250, so the
        // tips do not hit. Neither does the tail.
        ray.HitBox(400, 30, "colWings").During(strike, outro - 1).At(0, 6);

        var tooth = book.Symbol("WHALE_TOOTH");
        tooth.Put(new Sketch { Detail = 2 }.Strike(Outline.Polygon(16, 0, -12, -14, -5, 0, -12, 14), 3));
        // a ring, a star and a whirl
        shape(FX_LUNARWHALE_SHAPE1_ANIM, i => (48, i * 60));
        // Angle -90 is straight up, as y grows downwards. Teeth stand by turns 54 and 30 away,
        // which makes a star of three long points.
        shape(FX_LUNARWHALE_SHAPE2_ANIM, i => (i % 2 == 0 ? 54 : 30, i * 60 - 90));
        // Each tooth is 6 farther out than the last, from 24 to 54, so they wind outwards.
        shape(FX_LUNARWHALE_SHAPE3_ANIM, i => (24 + i * 6, i * 60 + 30));

        // code stretches it from the middle of a shape to a piece: it points to the left, and is as thick as what hits
        var line = book.Symbol("WHALE_LINE");
        // The bars run from -12 to 0, so the origin is the right end and stays in place when the
        // line is stretched.
        line.Put(new Sketch().Fill(Outline.Bar(-12, -18, 12, 36), Rim).Fill(Outline.Bar(-12, -14, 12, 28), Strike).Fill(Outline.Bar(-12, -4, 12, 8), Shade));
        book.Symbol(ENEMY_LINE_ANIM).Put(line);

        drawBar(book.Symbol(FX_LUNARWHALEBAR_ANIM, 202));

        void shape(ModelFlashAnimation row, Func<int, (float Reach, float Angle)> place)
        {
            var symbol = book.Symbol(row);
            for (var i = 0; i < 6; i++)
            {
                var (reach, angle) = place(i);
                // SinCos gives the sine first, hence y before x. The tooth is turned by the same
                // angle, so it points away from the middle.
                var (y, x) = MathF.SinCos(angle * MathF.PI / 180);
                symbol.Put(tooth).At(x * reach, y * reach).Turn(angle);
            }
        }
    }

    /// <summary>It bites twice more, each time a little wider.</summary>
    static void drawBar(Symbol bar)
    {
        // The frames for the second and third bite have to lie between strike and outro, or their
        // teeth would not be seen.
        var (strike, _, outro) = AttackFrames.LUNAR_WHALE_BAR;
        const int second = 140, third = 158;
        const float length = 1500, half = 30;
        AppearArt.Life(
            bar, Outline.Box(length, 2 * half), strike, outro, bar.Frames, sketch =>
            {
                // Fifteen arrows, 100 apart from -730 to 670. With their length of 60 the last
                // ends at 730, so both ends of the beam keep a margin of 20. Fill adds to the
                // sketch itself, so what it returns can be dropped here.
                for (var x = -length / 2 + 20; x < length / 2; x += 100) sketch.Fill(Outline.Polygon(x, -10, x + 60, 0, x, 10, x + 14, 0), Shade);
                return sketch;
            }, 6, 0.5f);
        var teeth = new Sketch { Detail = 0.5f }
            .Strike(Cuts.Out($"{-length / 2} -8, {length / 2} -8, {length / 2} 4, {-length / 2} 4 ^40 14"), 4, glows: false);
        // The lower edge gets its teeth on frame 140, the upper one on 158, mirrored by a scale of
        // -1. Both stay until the beam ends.
        foreach (var (frame, side) in new[] { (second, 1), (third, -1) })
            bar.Put(teeth).At(0, side * half).Scale(1, side).During(frame, outro - 1);
        // 54 high against the 60 that are drawn, and the same on each frame of the strike.
        bar.HitBox(length, 2 * half - 6).During(strike, outro - 1);
    }
}
