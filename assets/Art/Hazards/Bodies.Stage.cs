using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Those who perform while the press fights.</summary>
static partial class Bodies
{
    /// <summary>BREAK_AND_BURN: a soprano. It burns with every high note.</summary>
    public static readonly SongBody Match = new(
        ENEMY_GIANT_MATCH,
        sketch => sketch
            .Fill(Outline.Bar(-24, -60, 48, 435), Strike).Fill(Outline.Bar(6, -60, 9, 435), Shade)
            .Fill(Out("0 -72, -84 -88 -112 -170 -82 -238, -62 -284 -14 -300 2 -356, 26 -300 66 -284 84 -238, 112 -170 84 -88 0 -72"), Strike)
            .Fill(Out("-86 -150, -88 -200 -42 -262 2 -318, 44 -262 88 -200 86 -150"), Rim)
            .Fill(Outline.Circle(76).At(0, -156), Shade).Fill(Outline.Circle(69).At(0, -156), Strike)
            .Fill(Out("-48 -180, -14 -180 ~0.35, -18 -172, -31 -182, -44 -172"), Ink).Fill(Out("14 -180, 48 -180 ~0.35, 44 -172, 31 -182, 18 -172"), Ink)
            .Fill(Outline.Ellipse(25, 32).At(0, -130), Ink).Fill(Outline.Ellipse(14, 9).At(0, -110), Rim),
        Out("-34 -80, 34 -80, 34 385, -34 385"),
        Out("0 -56, -104 -72 -146 -170 -106 -250, -92 -232 -84 -222 -74 -218, -78 -290 -20 -310 4 -385, 26 -330 44 -310 62 -262, "
            + "74 -272 82 -286 84 -302, 140 -220 134 -76 0 -56"));

    /// <summary>TILL_ITS_OVER: it has danced since the intro, and now it has two left feet.</summary>
    public static readonly SongBody DancingStar = new(
        ENEMY_GIANT_DANCING_STAR,
        sketch => sketch
            .Fill(Outline.Star(5, 138, 82).Soft(22).At(0, -70), Strike)
            .Fill(Outline.Circle(21).At(-27, -88), Ink).Fill(Outline.Circle(21).At(27, -88), Ink)
            .Fill(Outline.Circle(8).At(-20, -95), Cream).Fill(Outline.Circle(8).At(34, -95), Cream)
            .Fill(Out("-40 -52, 40 -52, -40 -52 ~0.45"), Ink).Fill(Out("-20 -26, 20 -26, 0 -16 ~0.2, -20 -26 ~0.2"), Strike)
            .Fill(Out("-130 186, -46 186, -46 214, -130 214"), Shade).Fill(Out("150 66, 178 42, 214 122, 186 138"), Shade),
        Outline.Star(5, 172, 104).Soft(26).At(0, -70),
        Out("-72 20, -26 36, -40 150, -40 222, -136 222, -132 186 ~0.25, -80 168"),
        Out("26 36, 72 12, 112 84, 158 60, 174 32, 190 34 ~0.1, 224 126, 186 148, 168 110, 96 148"));
}
