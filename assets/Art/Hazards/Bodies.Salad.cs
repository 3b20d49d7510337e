/*
 * Draws a salad spinner and three things that belong in it, each as a SongBody with a key, a
 * function that paints the details, and its outlines. Spinner and Leaf use a function with
 * statements, because their slats and veins come from loops; these rely on Fill and Line changing
 * the sketch they are called on. Later shapes cover earlier ones, and the figures depend on that.
 * Spinner and Radish also carry Lives, leaves that stick out from behind the body.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>BLADE_BLASTER: what is in the salad, and what it is in.</summary>
static partial class Bodies
{
    /// <summary>A basket that one sees through, a lid, and a crank that somebody turns too fast.</summary>
    public static readonly SongBody Spinner = new(
        ENEMY_GIANT_SPINNER,
        sketch =>
        {
            // Everything inside the basket has to be painted before the slats of the loop below,
            // or it would seem to lie in front of them. The slats are centred at x = -88, 0 and
            // 88. The result of this chain is dropped, as the sketch itself has taken the shapes.
            sketch.Fill(Out("-182 -18, 182 -18, 174 50 146 100 112 116, -112 116, -146 100 -174 50 -182 -18"), Cream)
                .Fill(Out("-172 30, -174 -18, 34 -18, 40 26 ~0.3, -4 56 ~0.3, -56 42 ~0.3, -110 62 ~0.3"), Lettuce)
                .Fill(Out("-30 116, -60 82 ~0.3, -14 50 ~0.3, 44 66 ~0.3, 100 40 ~0.3, 146 62 ~0.3, 112 116"), Lettuce)
                .Line(Out("-160 -2, -20 32, -160 -2"), Cream, 9, false).Line(Out("-10 106, 104 66, -10 106"), Cream, 9, false)
                .Fill(Outline.Circle(44).At(104, 14), Strike).Fill(Outline.Star(5, 27, 10).At(100, -2), Lettuce)
                .Fill(Outline.Circle(34).At(-92, 84), Body).Fill(Out("-118 98, -66 98, -92 116 ~0.2, -118 98 ~0.2"), Rim);
            // the slots of the basket
            for (var slat = -1; slat <= 1; slat++) sketch.Fill(Outline.Bar(slat * 88 - 4, -18, 8, 134), Shade);
            // Rim, shine of the lid and knob come last, so the rim lies over the slats and the
            // salad. The knob spans x = 103 to 145, just inside the crank's outline from 102 to
            // 146.
            return sketch.Fill(Outline.Bar(-208, -52, 416, 12), Rim).Fill(Out("-150 -66, -112 -108 ~0.12, -80 -108, -112 -66"), Rim)
                .Fill(Outline.Card(42, 58, 16, 16, 8, 8).At(124, -178), Cream);
        },
        Out("-208 -60, 208 -60, 208 -22, 194 -10, 186 60 154 116 118 128, 134 150, -134 150, -118 128, -154 116 -186 60 -194 -10, -208 -22"),
        Out("-188 -56, -150 -116 -70 -126 0 -126, 70 -126 150 -116 188 -56"),
        Out("-18 -116, -18 -162, 102 -162, 102 -210, 146 -210, 146 -134, 18 -134, 18 -116"))
    {
        // rocket: nobody can hide behind it
        Lives = [.. new[] { -1, 1 }.Select(side => new LivePart(side * 190, -34, side * -16, 7, new Sketch()
            .Fill(Out("0 10, 0 -10, 60 -58 ~0.12, 92 -64, 70 -34 ~0.12").At(0, 0, 0, side, 1), Lettuce)
            .Fill(Out("0 10, 0 -8, 66 2 ~0.12, 94 22, 58 22 ~0.12").At(0, 0, 0, side, 1), Lettuce)) { IsBehind = true })],
    };

    /// <summary>It grows out of the basket to beyond the wall.</summary>
    public static readonly SongBody Leaf = new(
        ENEMY_GIANT_LEAF,
        sketch =>
        {
            // Six veins on each side, at x = 170 to 630 in steps of 92. The length is chosen by
            // the x before the step, so it grows 44, 54, 64, 74, 84 and then falls to 74, as the
            // leaf does towards its tip. The longest ends at 622, 88.2, still inside the edge.
            foreach (var side in new[] { -1, 1 })
                for (var (x, length) = (170f, 44f); x < 700; (x, length) = (x + 92, x > 460 ? length - 10 : length + 10))
                    sketch.Line(Outline.Polygon(x, 0, x + length, side * length * 1.05f, x, 0), Rim, 9, false);
            // The midrib is painted last to cover the roots of the veins, which all start at y =
            // 0. It tapers to 770, short of the leaf's tip at 790.
            return sketch.Fill(Outline.Polygon(20, -17, 770, 0, 20, 17), Cream);
        },
        Out("10 -24, 130 -34, 190 -78 ~0.3, 280 -98 ~0.3, 380 -106 ~0.3, 480 -108 ~0.3, 580 -100 ~0.3, 670 -82 ~0.3, 744 -50 ~0.3, 790 0 ~0.3, "
            + "744 50 ~0.3, 670 82 ~0.3, 580 100 ~0.3, 480 108 ~0.3, 380 106 ~0.3, 280 98 ~0.3, 190 78 ~0.3, 130 34 ~0.3, 10 24"));

    /// <summary>It would rather have been a soup.</summary>
    public static readonly SongBody Tomato = new(
        ENEMY_GIANT_TOMATO,
        sketch => sketch
            .Fill(Outline.Star(5, 62, 20).At(0, -56), Lettuce).Fill(Outline.Bar(-6, -98, 12, 44), Lettuce)
            .Fill(Outline.Circle(20).At(-34, 4), Cream).Fill(Outline.Circle(20).At(34, 4), Cream)
            .Fill(Outline.Circle(8).At(-32, 0), Ink).Fill(Outline.Circle(8).At(36, 0), Ink).Fill(Outline.Ellipse(19, 24).At(0, 56), Ink),
        Outline.Ellipse(104, 96));

    /// <summary>White below, and a tail.</summary>
    public static readonly SongBody Radish = new(
        ENEMY_GIANT_RADISH,
        sketch => sketch
            .Fill(Out("-74 34, -30 22 ~0.2, 0 34 ~-0.2, 34 22 ~0.2, 74 34 ~-0.2, 50 80 20 92 0 142, -20 92 -50 80 -74 34"), Cream)
            .Fill(Outline.Circle(12).At(-28, -10), Ink).Fill(Outline.Circle(12).At(28, -10), Ink),
        Out("-14 -74, 14 -74, 70 -74 98 -20 88 20, 78 70 22 88 6 160, -6 160, -22 88 -78 70 -88 20, -98 -20 -70 -74 -14 -74"))
    {
        // The tuft is rooted at y = -70, 4 units below the top of the radish, and is behind it, so
        // the joint is hidden. The middle leaf is painted last, over the other two.
        Lives =
        [
            new(0, -70, 10, 8, new Sketch()
                .Fill(Out("-10 0, -56 -52 ~0.12, -62 -88, -34 -62 ~0.12, 4 0"), Lettuce)
                .Fill(Out("10 0, -4 0, 34 -62 ~0.12, 62 -88, 56 -52 ~0.12"), Lettuce)
                .Fill(Out("-7 0, -11 -60 ~0.1, 0 -98, 11 -60, 7 0 ~0.1"), Lettuce)) { IsBehind = true },
        ],
    };
}
