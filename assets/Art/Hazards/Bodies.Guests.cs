/*
 * Builds more SongBody values as static fields, from a chess rook to a shoe. Each SongBody gets an
 * ENEMY_GIANT_ id, a function that draws marks on a Sketch, and one outline or several: Bouquet
 * has three, Elbow and GoodShoe two. The function is handed over for SongBody to call, but the
 * outlines are worked out at once, while the static fields are filled from top to bottom. So order
 * matters for Pump: GoodShoe takes it as an outline, and below GoodShoe it would still be null at
 * that moment. The method blade may stand anywhere.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Those that come where somebody stands still, in songs that have other ideas for their drops.</summary>
static partial class Bodies
{
    /// <summary>VARDUM_UNLOCKED: castled, and bricked up to the ceiling.</summary>
    public static readonly SongBody Rook = new(
        ENEMY_GIANT_ROOK,
        sketch => sketch
            .Fill(Outline.Bar(-110, -268, 220, 16), Rim).Fill(Outline.Bar(-86, 236, 172, 14), Rim).Fill(Outline.Bar(-120, 326, 240, 14), Shade)
            .Fill(Outline.Bar(-60, -190, 46, 20), Shade).Fill(Outline.Bar(20, -130, 46, 20), Shade).Fill(Outline.Bar(-66, 80, 46, 20), Shade)
            .Fill(Outline.Bar(14, 150, 46, 20), Shade)
            .Fill(Out("-54 -60, -14 -46, -16 -22, -50 -26"), Ink).Fill(Out("54 -60, 50 -26, 16 -22, 14 -46"), Ink)
            .Fill(Out("-40 24, 40 24, 40 40, -40 40"), Ink),
        Out("-112 -385, -68 -385, -68 -336, -24 -336, -24 -385, 24 -385, 24 -336, 68 -336, 68 -385, 112 -385, 112 -262, 86 -228, "
            + "90 262, 124 312, 124 385, -124 385, -124 312, -90 262, -86 -228, -112 -262"));

    /// <summary>VARDUM_UNLOCKED: two ahead and one aside, and proud of it.</summary>
    public static readonly SongBody Horse = new(
        ENEMY_GIANT_HORSE,
        sketch => sketch
            .Fill(Out("-50 56, 50 56, 58 70, -58 70"), Rim).Fill(Out("-44 -34, -20 -62, -30 -10, -34 44, -48 44 ~0.06"), Shade)
            .Fill(Out("14 -52, 38 -42, 22 -34"), Ink).Fill(Outline.Circle(5).At(66, -22), Ink).Fill(Out("46 -4, 70 -8, 70 -2, 46 2"), Ink),
        Out("16 -98, 30 -70, 62 -52 ~0.06, 84 -20 ~0.1, 76 2, 50 10, 22 2, 40 34 ~0.1, 48 58, 70 72, 70 96, -70 96, -70 72, -50 58, "
            + "-38 -64 ^5 7, -2 -78"));

    /// <summary>BREAK_THE_GROUND: it has had too much coffee.</summary>
    public static readonly SongBody Drill = new(
        ENEMY_GIANT_DRILL,
        sketch => sketch
            .Fill(Outline.Bar(-150, -385, 54, 60), Ink).Fill(Outline.Bar(96, -385, 54, 60), Ink)
            .Fill(Outline.Circle(26).At(-38, -150), Cream).Fill(Outline.Circle(26).At(38, -150), Cream)
            .Fill(Outline.Circle(7).At(-38, -150), Ink).Fill(Outline.Circle(7).At(38, -150), Ink)
            .Fill(Out("-50 -92, -25 -104, 0 -92, 25 -104, 50 -92, 50 -76, 25 -88, 0 -76, -25 -88, -50 -76"), Ink)
            .Fill(Outline.Bar(-108, 10, 216, 18), Shade).Fill(Outline.Bar(-108, 44, 216, 18), Shade)
            .Fill(Out("-10 170, 10 170, 6 350, -6 350"), Rim),
        Out("-152 -385, 152 -385, 152 -322, 84 -310, 84 -248, 110 -226, 110 100, 84 128, 84 300, 66 385, -66 385, -84 300, -84 128, "
            + "-110 100, -110 -226, -84 -248, -84 -310, -152 -322"));

    /// <summary>CRYSTAL_CITY: three tiers, and all of it hangs on one hook.</summary>
    public static readonly SongBody Chandelier = new(
        ENEMY_GIANT_CHANDELIER,
        sketch =>
        {
            // Five stars to each tier, at height y and within half to either side of the middle.
            // The 18 is the star's own radius, so the outermost tips end at half; what is left of
            // the width is split into four steps. For a half of 108 that gives x = -90, -45, 0, 45
            // and 90. The limit of half - 17 lies 1 beyond the last star, so that a float sum
            // which comes out slightly high does not lose it. The heights fall into the three
            // widest bands of the outline, which reach 18 to 20 further out than half.
            foreach (var (y, half) in new[] { (-200f, 108f), (-6f, 124f), (188f, 148f) })
                for (var x = -half + 18; x <= half - 17; x += (2 * half - 36) / 4) sketch.Fill(Outline.Star(4, 18, 6).At(x, y), Rim);
            // The face sits between the second and the third row of stars, at -6 and 188, so
            // moving a tier can run stars into it. The mouth goes from -22 to 22 and back along
            // the same line, which by itself would enclose nothing; the ~0.4 on the way back bends
            // it into a shape. The drop below ends at 362, inside the lower edge of the outline at
            // 385.
            return sketch.Fill(Outline.Circle(12).At(-30, 70), Ink).Fill(Outline.Circle(12).At(30, 70), Ink)
                .Fill(Out("-22 104, 22 104, -22 104 ~0.4"), Ink).Fill(Out("0 280, 18 318, 0 362, -18 318"), Rim);
        },
        Out("-132 -385, 132 -385, 96 -322, 92 -262, 128 -236, 128 -166, 92 -120, 96 -66, 142 -42, 142 30, 104 84, 110 126, 166 152, 166 226, "
            + "112 290, 92 385, -92 385, -112 290, -166 226, -166 152, -110 126, -104 84, -142 30, -142 -42, -96 -66, -92 -120, -128 -166, -128 -236, "
            + "-92 -262, -96 -322"));

    /// <summary>COOL_FRIENDS: somebody's friend, and the life of the party.</summary>
    public static readonly SongBody Saw = new(
        ENEMY_GIANT_SAW,
        sketch => sketch
            .Fill(Outline.Ring(112, 98), Shade).Fill(Outline.Circle(76), Cream)
            .Fill(Outline.Bar(-62, -30, 54, 24), Ink).Fill(Outline.Bar(8, -30, 54, 24), Ink).Fill(Outline.Bar(-10, -28, 20, 8), Ink)
            .Fill(Out("-34 18, 34 18, -34 18 ~0.35"), Ink),
        blade(18, 156, 124));

    /// <summary>CLEAR_MY_NAME: framed.</summary>
    public static readonly SongBody Portrait = new(
        ENEMY_GIANT_PORTRAIT,
        sketch => sketch
            .Fill(Outline.Bar(-128, -88, 256, 176), Strike)
            .Fill(Out("0 -66, 74 52, -74 52"), Ink).Fill(Outline.Circle(9).At(-16, 6), Cream).Fill(Outline.Circle(9).At(16, 6), Cream)
            .Fill(Out("-18 36, 18 36, -18 36 ~-0.3"), Cream).Fill(Outline.Bar(-58, 60, 116, 20), Shade)
            .Fill(Outline.Star(4, 14, 5).At(-144, -104), Rim).Fill(Outline.Star(4, 14, 5).At(144, -104), Rim)
            .Fill(Outline.Star(4, 14, 5).At(-144, 104), Rim).Fill(Outline.Star(4, 14, 5).At(144, 104), Rim),
        Out("-164 -122, 164 -122 ^7 6, 164 122 ^5 6, -164 122 ^7 6, -164 -122 ^5 6"));

    /// <summary>CAPTAIN_PIXEL: the flagship, all twelve by eight of it.</summary>
    public static readonly SongBody Ship = new(
        ENEMY_GIANT_SHIP,
        sketch => sketch
            .Fill(Outline.Bar(-12, -120, 24, 150), Ink).Fill(Outline.Bar(-108, -96, 84, 96), Cream).Fill(Outline.Bar(36, -96, 84, 96), Cream)
            .Fill(Outline.Bar(-84, -72, 36, 24), Ink).Fill(Outline.Bar(60, -72, 36, 24), Ink)
            .Fill(Outline.Bar(-132, 60, 24, 24), Ink).Fill(Outline.Bar(-60, 60, 24, 24), Ink).Fill(Outline.Bar(12, 60, 24, 24), Ink)
            .Fill(Outline.Bar(84, 60, 24, 24), Ink).Fill(Outline.Bar(-156, 36, 336, 12), Rim),
        Out("-132 -120, 132 -120, 132 12, 204 12, 204 36, 180 36, 180 84, 156 84, 156 108, 132 108, 132 120, -132 120, -132 108, -156 108, "
            + "-156 84, -180 84, -180 -12, -132 -12"));

    /// <summary>CORE: somebody has left it there.</summary>
    public static readonly SongBody Apple = new(
        ENEMY_GIANT_APPLE,
        sketch => sketch
            .Fill(Out("-62 -52, -30 -34 ~-0.1, -30 36 ~0.1, -62 62, 62 62, 30 36, 30 -34 ~0.1, 62 -52"), Cream)
            .Fill(Cuts.Drop(30, 3, 9).At(-10, -30), Ink).Fill(Cuts.Drop(30, 3, 9).At(12, 0), Ink)
            .Fill(Outline.Circle(8).At(-30, -78), Ink).Fill(Outline.Circle(8).At(30, -78), Ink)
            .Fill(Out("6 -122, 10 -150, 60 -160 ~0.2, 16 -118 ~0.2"), Shade),
        Out("-8 -122, 60 -126 116 -116 114 -70, 108 -30 76 -24 74 8, 76 40 110 40 104 82, 94 130 40 128 0 122, -40 128 -94 130 -104 82, "
            + "-110 40 -76 40 -74 8, -76 -24 -108 -30 -114 -70, -116 -116 -60 -126 -8 -122"));

    /// <summary>TRY_THIS: today's special looks back.</summary>
    public static readonly SongBody Cloche = new(
        ENEMY_GIANT_CLOCHE,
        sketch => sketch
            .Fill(Outline.Bar(-190, 74, 380, 30), Rim).Fill(Out("-120 74, -120 22, 120 22, 120 74"), Ink)
            .Fill(Outline.Circle(15).At(-34, 48), Cream).Fill(Outline.Circle(15).At(34, 48), Cream)
            .Fill(Outline.Circle(6).At(-28, 48), Ink).Fill(Outline.Circle(6).At(40, 48), Ink)
            .Fill(Out("-124 0, -96 -64 ~0.16, -78 -56, -102 2 ~-0.14"), Rim),
        Out("-22 -112, 22 -112, 22 -88, 96 -84 158 -22 162 72, 192 72, 192 106, -192 106, -192 72, -162 72, -158 -22 -96 -84 -22 -88"));

    /// <summary>VIVIVA: three cheers take it a while.</summary>
    public static readonly SongBody Snail = new(
        ENEMY_GIANT_SNAIL,
        sketch => sketch
            .Line(new VectorPath().MoveTo(-30, 14).Through(-62, 0, -56, -44, -8, -50, 34, -14, 14, 46, -58, 56, -112, 6, -94, -66, -20, -96), Rim, 13, false)
            .Fill(Outline.Circle(15).At(146, -74), Cream).Fill(Outline.Circle(15).At(188, -62), Cream)
            .Fill(Outline.Circle(6).At(150, -74), Ink).Fill(Outline.Circle(6).At(192, -62), Ink)
            .Fill(Out("148 12, 190 10, 148 12 ~0.35"), Ink).Fill(Outline.Bar(-180, 88, 350, 14), Shade),
        Out("-190 106, -130 74, -142 -10, -130 -104 -30 -138 40 -96, 92 -64 96 0 96 46, 122 30, 130 -60, 132 -98 160 -98 164 -66, 166 -40, "
            + "178 -40, 172 -84 204 -88 206 -58, 206 20, 206 80 180 106 150 106"));

    /// <summary>FLOWERS_OF_MERCURY: it grew over night, and drinks what is in its flask.</summary>
    public static readonly SongBody Bouquet = new(
        ENEMY_GIANT_BOUQUET,
        sketch => sketch
            .Fill(Outline.Circle(78).At(0, -252), Rim).Fill(Outline.Circle(62).At(0, -252), Ink)
            .Fill(Outline.Circle(17).At(-26, -268), Cream).Fill(Outline.Circle(17).At(26, -268), Cream)
            .Fill(Outline.Circle(6).At(-22, -264), Ink).Fill(Outline.Circle(6).At(30, -264), Ink)
            .Fill(Out("-30 -230, 30 -230, -30 -230 ~0.4"), Strike)
            .Fill(Outline.Bar(-9, -112, 18, 190), Shade)
            .Fill(Out("-14 30, -104 -34 ~0.1, -14 0 ~0.1"), Shade).Fill(Out("14 0, 104 -64 ~0.1, 14 30 ~0.1"), Shade)
            .Fill(Outline.Bar(-72, 96, 144, 20), Rim).Fill(Out("-92 240, 92 240, 134 352, -134 352"), Shade)
            .Fill(Outline.Circle(15).At(-40, 300), Rim).Fill(Outline.Circle(10).At(24, 276), Rim).Fill(Outline.Circle(12).At(66, 320), Rim),
        Outline.Star(9, 152, 116).At(0, -252),
        Out("-34 -150, 34 -150, 62 -104, 146 -98 ~0.1, 92 12 ~0.1, 52 50, 52 90, -52 90, -52 50, -92 42 ~0.1, -146 -68 ~0.1, -62 -74"),
        Out("-74 88, 74 88, 74 124, 60 150, 156 346 ~0.06, 140 385 ~0.1, -140 385, -156 346 ~0.1, -60 150 ~0.06, -74 124"));

    /// <summary>HALLS_OF_THE_TYRANT: it repeats whatever he says.</summary>
    public static readonly SongBody Column = new(
        ENEMY_GIANT_COLUMN,
        sketch => sketch
            .Fill(Outline.Bar(-128, -318, 256, 14), Rim).Fill(Outline.Bar(-128, 306, 256, 14), Rim)
            .Fill(Outline.Bar(-78, -280, 14, 560), Shade).Fill(Outline.Bar(64, -280, 14, 560), Shade)
            .Fill(Outline.Bar(-36, -280, 12, 130), Shade).Fill(Outline.Bar(24, -280, 12, 130), Shade)
            .Fill(Outline.Bar(-36, 130, 12, 150), Shade).Fill(Outline.Bar(24, 130, 12, 150), Shade)
            .Fill(Out("-62 -112, -12 -92, -16 -62, -56 -70"), Ink).Fill(Out("62 -112, 56 -70, 16 -62, 12 -92"), Ink)
            .Fill(Outline.Ellipse(44, 66).At(0, 30), Ink).Fill(Out("-30 62, 30 62 ~0.3, -30 62 ~0.2"), Strike),
        Out("-142 -385, 142 -385, 142 -326, 100 -286, 100 286, 142 326, 142 385, -142 385, -142 326, -100 286, -100 -286, -142 -326"));

    /// <summary>
    /// Goes once round the circle and gives each tooth two points: one at inner, where it begins,
    /// and one at outer, 0.85 of the way to the next tooth. With 18 teeth a tooth takes 20 degrees,
    /// so its back climbs over 17 of them and its front drops over the last 3. That makes the teeth
    /// lean as on a saw; at 0.5 they would be even, as on a star. Saw asks for 156 and 124, which
    /// leaves its ring of marks, 112 at the widest, inside the gaps between the teeth.
    /// </summary>
    static VectorPath blade(int teeth, float outer, float inner)
    {
        // A flat list, x and y by turns, as Outline.Polygon takes its points; 18 teeth make 72
        // numbers.
        var points = new List<float>();
        // The two points of a tooth go in by rising angle, first inner and then outer. The other
        // way round, the outline would double back by 17 degrees at each tooth.
        for (var i = 0; i < teeth; i++)
            foreach (var (at, reach) in new[] { (0f, inner), (0.85f, outer) })
            {
                // i counts whole teeth and at adds the part of one, so the tip of the second tooth
                // is at 1.85 / 18 of a turn, which is 37 degrees. SinCos returns the sine first;
                // with the two names swapped the blade would come out mirrored, its teeth leaning
                // the other way.
                var (sin, cos) = MathF.SinCos((i + at) / teeth * MathF.Tau);
                // The cosine gives x and the sine y: the tip at 37 degrees with a reach of 156
                // lands at about 124.6, 93.9. Both have to be added together and in this order,
                // since nothing else in the list shows where a point begins.
                points.AddRange([cos * reach, sin * reach]);
            }
        // The first point is not repeated at the end. The closing edge goes from the last tip, at
        // 357 degrees, to the start at 0, and so is the same drop of 3 degrees as at the other
        // teeth.
        return Outline.Polygon([.. points]);
    }

    /// <summary>CLOSE_TO_ME: a patched sleeve, and a hand that wants to hold something. It points to the right.</summary>
    public static readonly SongBody Elbow = new(
        ENEMY_GIANT_ELBOW,
        sketch => sketch
            .Fill(Outline.Ellipse(66, 36).At(-42, 78), Rim).Fill(Outline.Ellipse(54, 25).At(-42, 78), Shade)
            .Fill(Out("118 -18, 152 -32, 180 32, 146 46"), Rim)
            .Fill(Out("256 -30, 304 -48, 306 -40, 258 -18"), Shade).Fill(Out("258 10, 312 26, 310 34, 256 22"), Shade),
        Out("-330 -129, -32 41, -48 119, -330 -41"),
        Out("-32 41, 150 -30, 186 -50, 184 -112, 216 -116 ~0.5, 238 -64, 304 -84, 318 -48 ~0.5, 276 -26, 336 -18, 334 18 ~0.5, 274 18, "
            + "318 38, 304 70 ~0.5, 236 58, 178 34 ~0.1, -48 119"));

    /// <summary>It shines, and its heel is higher than wise. It points to the right.</summary>
    public static readonly VectorPath Pump = Out(
        "-186 -105, -150 -7 -60 53 36 51, 110 57 200 107 214 151, 206 173, 64 173, 10 173 -40 63 -116 61, -150 173, -178 173, -178 83 -206 -17 -186 -105");

    /// <summary>MIDNIGHT_DANCE: somebody without feet has it, and is proud of it.</summary>
    public static readonly SongBody GoodShoe = new(
        ENEMY_GIANT_GOODSHOE,
        sketch => sketch
            .Fill(Outline.Ellipse(11, 16).At(-118, -104), Ink).Fill(Outline.Ellipse(11, 16).At(-72, -104), Ink).Fill(Outline.Ellipse(12, 9).At(-92, -66), Ink)
            .Fill(Out("70 76, 140 92 180 122 190 142, 140 112 110 100 70 96"), Rim)
            .Fill(Out("34 52, -14 20, -20 84"), Rim).Fill(Out("34 52, 82 26, 80 92"), Rim).Fill(Outline.Circle(14).At(34, 54), Shade),
        Out("-160 23, -172 -60 -170 -173 -96 -173, -30 -173 -30 -90 -8 56, -80 66"),
        Pump)
    {
        // Two glints, kept apart from the marks and the outlines. They hover above the toe, at
        // 176, 30 and 112, -20, outside both outlines. These places are plain numbers and do not
        // follow Pump, so a change to its toe means moving them as well. The larger reaches 56 and
        // the smaller 30, and their inner radii of 12 and 7 keep both about equally slender. The
        // third number is 24 for one and -24 for the other, so the two differ in direction, while
        // the fourth is the same.
        Lives =
        [
            new(176, 30, 24, 13, new Sketch(Outline.Star(4, 56, 12), Cream)),
            new(112, -20, -24, 13, new Sketch(Outline.Star(4, 30, 7), Cream)),
        ],
    };
}
