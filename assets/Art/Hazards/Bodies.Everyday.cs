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
            .Fill(Out("-84 118, -90 -22, -122 -56 -92 -104 0 -104, 92 -104 122 -56 90 -22, 84 118"), Cream)
            .Fill(Out("0 -88, 56 -26, 24 -26, 24 34, -24 34, -24 -26, -56 -26"), Ink)
            .Fill(Outline.Circle(10).At(-36, 62), Ink).Fill(Outline.Circle(10).At(36, 62), Ink).Fill(Out("-18 78, 18 78, -18 78 ~0.4"), Ink),
        Out("-108 140, -114 -12, -164 -56 -114 -132 0 -132, 114 -132 164 -56 114 -12, 108 140"));

    /// <summary>HYPE: has been standing here since Tuesday, and knows the band.</summary>
    public static readonly SongBody Guest = new(
        ENEMY_GIANT_GUEST,
        sketch => sketch
            .Fill(Outline.Bar(-42, -338, 84, 20), Rim)
            .Fill(Outline.Circle(22).At(-10, -252), Cream).Fill(Outline.Circle(22).At(36, -252), Cream)
            .Fill(Outline.Circle(9).At(-2, -249), Ink).Fill(Outline.Circle(9).At(44, -249), Ink).Fill(Outline.Bar(-4, -214, 44, 8), Ink)
            .Fill(Out("-48 -182, 48 -182, 62 -146, -62 -146"), Rim).Fill(Out("-46 -148, -12 -148, -18 10 ^3 10, -54 10"), Rim)
            .Fill(Out("-10 -60, 74 -72, 80 -6, -4 6"), Cream).Fill(Outline.Star(5, 21, 9).At(36, -34), Ink)
            .Fill(Out("60 -100, 88 -100, 96 10, 60 10"), Shade)
            .Fill(Outline.Circle(8).At(8, 46), Ink).Fill(Outline.Circle(8).At(8, 92), Ink).Fill(Outline.Circle(8).At(8, 138), Ink)
            .Fill(Out("-70 210, 78 210, 84 236, -78 236"), Shade)
            .Fill(Out("-6 236, 6 236, 10 385, -10 385"), Ink).Fill(Outline.Bar(-74, 352, 64, 33), Ink).Fill(Outline.Bar(10, 352, 64, 33), Ink),
        Out("-44 -385, 44 -385, 44 -318, 84 -318, 84 -296, 56 -296, 54 -190, 96 -150, 100 30, 84 60, 90 236, 76 250, 76 385, -76 385, -76 250, -90 236, "
            + "-84 60, -100 30, -96 -150, -54 -190, -56 -296, -84 -296, -84 -318, -44 -318"));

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

    /// <summary>CASCADE: the lifeguard has gone home.</summary>
    public static readonly SongBody Waterfall = new(
        ENEMY_GIANT_WATERFALL,
        sketch => sketch
            .Fill(Out("-128 -385, -104 -385, -92 -60, -100 190, -122 20"), Cream).Fill(Out("-70 -385, -46 -385, -40 -210, -58 -90"), Cream)
            .Fill(Out("-14 -385, 4 -385, 10 -290, -4 -220"), Cream).Fill(Out("44 -385, 66 -385, 62 -130, 50 -250"), Cream)
            .Fill(Out("100 -385, 126 -385, 120 40, 104 240, 96 -20"), Cream).Fill(Out("-40 90, -22 90, -16 220, -34 270"), Cream)
            .Fill(Out("44 70, 62 70, 60 250, 46 200"), Cream)
            .Fill(Outline.Ring(76, 38).At(4, -40), Cream)
            .Fill(Out("-20 -115, 28 -115, 18 -77, -10 -77"), Strike).Fill(Out("-20 35, -10 -3, 18 -3, 28 35"), Strike)
            .Fill(Out("-71 -64, -33 -54, -33 -26, -71 -16"), Strike).Fill(Out("79 -64, 79 -16, 41 -26, 41 -54"), Strike)
            .Fill(Outline.Circle(52).At(-134, 332), Cream).Fill(Outline.Circle(64).At(-48, 344), Cream).Fill(Outline.Circle(70).At(52, 346), Cream)
            .Fill(Outline.Circle(50).At(138, 334), Cream),
        Out("-140 -385, 140 -385, 130 -200 ~-0.04, 142 30 ~0.04, 134 230 ~-0.03, 190 290 ~0.2, 200 385 ~0.16, -200 385, -190 290 ~0.16, -134 230 ~0.2, "
            + "-142 30 ~-0.03, -130 -200 ~0.04, -140 -385 ~-0.04"));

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

    /// <summary>MILKYWAYS: aisle nine, with everything that was on the shelf.</summary>
    public static readonly SongBody Trolley = new(
        ENEMY_GIANT_TROLLEY,
        sketch => sketch
            .Fill(Outline.Star(5, 46, 24).Soft(6).At(-62, -62, 12), Cream).Fill(Outline.Star(5, 54, 28).Soft(6).At(24, -76, -8), Cream)
            .Fill(Outline.Star(5, 42, 22).Soft(6).At(104, -58, 20), Cream)
            .Fill(Outline.Circle(5).At(14, -78), Ink).Fill(Outline.Circle(5).At(34, -78), Ink)
            .Fill(Out("-118 -36, 164 -36, 138 62, -92 62"), Ink)
            .Line(Out("-70 -36, -54 62, -70 -36"), Rim, 7, false).Line(Out("108 -36, 92 62, 108 -36"), Rim, 7, false)
            .Line(Out("-108 -2, 152 -2, -108 -2"), Rim, 7, false).Line(Out("-100 30, 144 30, -100 30"), Rim, 7, false)
            .Fill(Outline.Circle(44).At(20, 14), Cream).Fill(Outline.Ring(17, 7).At(20, 2), Ink).Fill(Out("37 2, 27 2, 14 38, 24 38"), Ink),
        Out("-196 -92, -132 -92, -122 -60, -110 -96, -60 -112 ~0.1, -20 -104 ~0.1, 24 -134 ~0.1, 72 -104 ~0.1, 110 -102 ~0.1, 156 -52 ~0.1, 178 -52, "
            + "146 78, 130 96, -100 96, -148 -68, -196 -68"))
    {
        Lives = [.. new[] { -66, 110 }.Select(x => new LivePart(x, 104, 360, 26, wheel(24)))],
    };
}
