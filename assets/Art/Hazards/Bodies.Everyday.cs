/*
 * Builds SongBody values for everyday things, from a slice of toast to a shopping trolley. Each is
 * handed an ENEMY_GIANT_ id, a function that draws its marks on a Sketch, and an outline that is
 * worked out while the class is initialised. Marks are laid down in the order written, so an eye
 * has to come before its pupil. Marks and outline share an origin but are separate numbers:
 * whoever moves an edge has to move the marks near it too. Guest and Trolley also set Lives, for
 * parts that belong to neither.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Things of every day, at the wrong moment.</summary>
static partial class Bodies
{
    /// <summary>CHEAT_CODES: breakfast says where it will go.</summary>
    public static readonly SongBody Toast = new(
        ENEMY_GIANT_TOAST,
        sketch => sketch
            .Fill(Out("-84 118, -90 -22, -122 -56 -92 -104 0 -104, 92 -104 122 -56 90 -22, 84 118"), Strike)
            .Fill(Out("0 -88, 56 -26, 24 -26, 24 34, -24 34, -24 -26, -56 -26"), Cream)
            .Fill(Outline.Circle(10).At(-36, 62), Ink).Fill(Outline.Circle(10).At(36, 62), Ink).Fill(Out("-18 78, 18 78, -18 78 ~0.4"), Ink),
        Out("-108 140, -114 -12, -164 -56 -114 -132 0 -132, 114 -132 164 -56 114 -12, 108 140"));

    /// <summary>HYPE: has been standing here since Tuesday, behind a rope, and knows the band.</summary>
    public static readonly SongBody Guest = new(
        ENEMY_GIANT_GUEST,
        sketch => sketch
            .Fill(Outline.Circle(22).At(0, -362), Cream).Fill(Outline.Bar(-50, -306, 100, 22), Rim)
            .Fill(Outline.Circle(19).At(-10, -252), Cream).Fill(Outline.Circle(19).At(27, -252), Cream)
            .Fill(Outline.Circle(8).At(-3, -249), Ink).Fill(Outline.Circle(8).At(34, -249), Ink).Fill(Outline.Bar(-3, -214, 34, 8), Ink)
            .Fill(Out("-37 -182, 37 -182, 48 -146, -48 -146"), Rim).Fill(Out("-36 -148, -9 -148, -14 10 ^3 10, -42 10"), Rim)
            .Fill(Out("-8 -60, 58 -72, 62 -6, -3 6"), Cream).Fill(Outline.Star(5, 21, 9).At(28, -34), Ink)
            .Fill(Out("47 -100, 69 -100, 75 10, 47 10"), Shade)
            .Fill(Outline.Circle(8).At(8, 46), Ink).Fill(Outline.Circle(8).At(8, 92), Ink).Fill(Outline.Circle(8).At(8, 138), Ink)
            .Fill(Out("-55 210, 61 210, 66 236, -61 236"), Shade)
            .Fill(Out("-5 236, 5 236, 8 385, -8 385"), Ink).Fill(Outline.Bar(-58, 352, 50, 33), Ink).Fill(Outline.Bar(8, 352, 50, 33), Ink),
        Out("-14 -385, 14 -385, 26 -350 ~0.2, 52 -306 ~0.14, 52 -284, 44 -284, 42 -190, 75 -150, 78 30, 66 60, 70 236, 59 250, 59 385, -59 385, -59 250, "
            + "-70 236, -66 60, -78 30, -75 -150, -42 -190, -44 -284, -52 -284, -52 -306, -26 -350 ~0.14, -14 -385 ~0.2"))
    {
        // The rope and its two posts are one part, kept out of the marks and far wider than the
        // outline, which ends at 78 to each side. The rope runs from -160, 96 to 160, 96 with its
        // control point at y = 236. A quadratic curve gets only halfway to that point, so it hangs
        // lowest at 166, which is 70 below its ends. It is drawn first, so that the posts cover
        // those ends. The posts stand at the same x as the ends, and both have to be changed
        // together.
        Lives =
        [
            // from one place to the next but one
            new(0, 0, 0, 2, new Sketch().Line(new VectorPath().MoveTo(-160, 96).QuadTo(0, 236, 160, 96), Cream, 20, false)
                .Fill(barrier.At(-160, 0), Cream).Fill(barrier.At(160, 0), Cream)) { IsBehind = true },
        ],
    };

    /// <summary>
    /// A property and not a static readonly field, because Guest reads it in its own initialiser
    /// further up. Static fields are filled in the order they are written, so a field in this place
    /// would still be null when Guest is built. Being a property, it makes a new path at each read,
    /// and the two posts do not share one. The post is drawn around x = 0, so At only has to shift
    /// it sideways. Its pole is 18 wide and its foot 64, and it ends at 385, level with the guest's
    /// shoes.
    /// </summary>
    static VectorPath barrier => Out("-9 110, -22 96 -20 66 0 66, 20 66 22 96 9 110, 9 362, 32 385, -32 385, -9 362");

    /// <summary>ON_THE_RUN: objects in it are closer than they appear.</summary>
    public static readonly SongBody Mirror = new(
        ENEMY_GIANT_MIRROR,
        sketch => sketch
            .Fill(Out("-176 -62, -150 -84 ~0.1, 170 -84, 190 -60 ~0.1, 176 66, 150 88 ~0.1, -150 88, -176 62 ~0.1"), Cream)
            .Fill(Out("-112 88, -100 -14 ^4 34 0.1, 104 -14 ^7 40 0.12, 116 88 ^4 34 0.1"), Strike)
            .Fill(Outline.Circle(22).At(-38, 22), Cream).Fill(Outline.Circle(22).At(42, 22), Cream)
            .Fill(Outline.Circle(9).At(-32, 26), Ink).Fill(Outline.Circle(9).At(36, 26), Ink)
            .Fill(Out("-74 -8, -14 4, -14 14, -74 4"), Ink).Fill(Out("78 -8, 78 4, 18 14, 18 4"), Ink)
            .Fill(Out("-44 62, -30 74, -16 62, -2 74, 12 62, 26 74, 40 62, 40 72, 26 84, 12 72, -2 84, -16 72, -30 84, -44 72"), Ink)
            .Fill(Out("120 -76, 142 -76, 106 -22, 84 -22"), White).Fill(Out("152 -76, 160 -76, 124 -22, 116 -22"), White),
        Out("-200 -70, -160 -110 ~0.1, 178 -110, 214 -70 ~0.1, 200 76, 160 114 ~0.1, -160 114, -200 76 ~0.1"));

    /// <summary>CASCADE: the lifeguard has gone home. Side by side they are a curtain.</summary>
    public static readonly SongBody Waterfall = new(
        ENEMY_GIANT_WATERFALL,
        sketch => sketch
            .Fill(Out("-86 -385, -66 -385, -58 -60, -66 190, -82 20"), Cream).Fill(Out("-42 -385, -24 -385, -22 -230, -36 -110"), Cream)
            .Fill(Out("4 -385, 20 -385, 22 -300, 10 -240"), Cream).Fill(Out("66 -385, 84 -385, 82 40, 68 230, 60 -20"), Cream)
            .Fill(Out("-30 90, -14 90, -8 220, -24 270"), Cream).Fill(Out("26 70, 42 70, 42 250, 28 200"), Cream)
            .Fill(Outline.Ring(62, 30).At(2, -60), Cream)
            .Fill(Out("-16 -121, 20 -121, 12 -90, -8 -90"), Strike).Fill(Out("-16 1, -8 -30, 12 -30, 20 1"), Strike)
            .Fill(Out("-59 -78, -28 -70, -28 -50, -59 -42"), Strike).Fill(Out("63 -78, 63 -42, 32 -50, 32 -70"), Strike)
            .Fill(Outline.Circle(34).At(-66, 344), Cream).Fill(Outline.Circle(42).At(-16, 340), Cream).Fill(Outline.Circle(34).At(34, 346), Cream)
            .Fill(Outline.Circle(28).At(74, 350), Cream),
        Out("-96 -385, 96 -385, 88 -200 ~-0.04, 98 30 ~0.04, 92 250 ~-0.03, 104 310 ~0.16, 104 385, -104 385, -104 310, -92 250 ~0.16, "
            + "-98 30 ~-0.03, -88 -200 ~0.04, -96 -385 ~-0.04"));

    /// <summary>INTO_THE_ZONE: on the tips of its toes, and has not blinked since the overture.</summary>
    public static readonly SongBody Dancer = new(
        ENEMY_GIANT_DANCER,
        sketch => sketch
            .Fill(Outline.Circle(52).At(-48, -262), Cream).Fill(Outline.Circle(52).At(48, -262), Cream)
            .Fill(Outline.Circle(17).At(-36, -258), Ink).Fill(Outline.Circle(17).At(36, -258), Ink)
            .Fill(Outline.Bar(-20, -192, 40, 8), Ink)
            .Line(Out("-44 -118, -104 -52, 22 -22, -104 -52"), Rim, 18, false).Line(Out("44 -118, 104 -52, -22 -22, 104 -52"), Rim, 18, false)
            .Fill(Out("-132 78, 0 30 ~0.08, 132 78 ~0.08, 0 92 ~0.06, -132 78 ~0.06"), Rim)
            .Fill(Outline.Bar(-5, 100, 10, 200), Shade).Line(Out("-48 236, -8 262, -48 288, -8 314, -48 288, -8 262"), Rim, 7, false)
            .Line(Out("48 236, 8 262, 48 288, 8 314, 48 288, 8 262"), Rim, 7, false),
        Out("-60 -385, 60 -385, 84 -340 ~0.1, 108 -262 ~0.14, 76 -192 ~0.14, 52 -140, 122 -64, 122 -36, 58 -6, 62 40, 144 80, 62 104, 52 300, 16 385, "
            + "-16 385, -52 300, -62 104, -144 80, -62 40, -58 -6, -122 -36, -122 -64, -52 -140, -76 -192, -108 -262 ~0.14, -84 -340 ~0.14"));

    /// <summary>MILKYWAYS: everything that was on the shelf. Nine dots are aisle nine in either direction.</summary>
    public static readonly SongBody Trolley = new(
        ENEMY_GIANT_TROLLEY,
        sketch => sketch
            .Fill(Outline.Star(5, 46, 24).Soft(6).At(-62, -62, 12), Strike).Fill(Outline.Star(5, 54, 28).Soft(6).At(24, -76, -8), Strike)
            .Fill(Outline.Star(5, 42, 22).Soft(6).At(104, -58, 20), Strike)
            .Fill(Outline.Circle(5).At(14, -78), Ink).Fill(Outline.Circle(5).At(34, -78), Ink)
            .Fill(Out("-118 -36, 164 -36, 138 62, -92 62"), Shade)
            .Line(Out("-70 -36, -54 62, -70 -36"), Rim, 7, false).Line(Out("108 -36, 92 62, 108 -36"), Rim, 7, false)
            .Line(Out("-108 -2, 152 -2, -108 -2"), Rim, 7, false).Line(Out("-100 30, 144 30, -100 30"), Rim, 7, false)
            .Fill(Outline.Circle(46).At(20, 14), Strike)
            .Fill(Outline.Circle(7.5f).At(-2, -8), Cream).Fill(Outline.Circle(7.5f).At(20, -8), Cream).Fill(Outline.Circle(7.5f).At(42, -8), Cream)
            .Fill(Outline.Circle(7.5f).At(-2, 14), Cream).Fill(Outline.Circle(7.5f).At(20, 14), Cream).Fill(Outline.Circle(7.5f).At(42, 14), Cream)
            .Fill(Outline.Circle(7.5f).At(-2, 36), Cream).Fill(Outline.Circle(7.5f).At(20, 36), Cream).Fill(Outline.Circle(7.5f).At(42, 36), Cream),
        Out("-196 -92, -132 -92, -122 -60, -110 -96, -60 -112 ~0.1, -20 -104 ~0.1, 24 -134 ~0.1, 72 -104 ~0.1, 110 -102 ~0.1, 156 -52 ~0.1, 178 -52, "
            + "146 78, 130 96, -100 96, -148 -68, -196 -68"))
    {
        // Two wheels from one recipe: the numbers in the array are their x, and all the rest is
        // shared, so they stay alike and at one height. Another wheel needs only another number.
        // Their place at y = 104 is 8 below the lower edge of the outline, which is at 96, so they
        // hang under the basket and are no part of that outline. If the basket gets deeper, this
        // 104 has to follow by hand. The spread runs the query at once, so Lives holds finished
        // parts.
        Lives = [.. new[] { -66, 110 }.Select(x => new LivePart(x, 104, 360, 26, wheel(24)))],
    };
}
