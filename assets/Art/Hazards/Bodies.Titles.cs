/*
 * Draws figures out of outlines and painted details, each held in a static SongBody under its enum
 * key. The simple ones are a single chain of calls; Rented, Curtain and Jaw use statements and
 * loops, which work because a Sketch keeps what is added to it even when the returned value is
 * dropped. The order of painting decides what covers what. The two halves of the scissors share
 * three paths, one half taking them mirrored, and Minnow gets its wheels from cog, which also
 * outlines Gear. Legs, paddles and the falling drop are Lives, with sketches drawn around their
 * own anchor.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Those who say the title of their song.</summary>
static partial class Bodies
{
    /// <summary>CHRONOS: of tin, and somebody has wound it up. One sees its wheels.</summary>
    public static readonly SongBody Minnow = new(
        ENEMY_GIANT_MINNOW,
        sketch => sketch
            .Fill(Outline.Circle(17).At(-44, -108), Ink).Fill(Outline.Circle(17).At(44, -108), Ink).Fill(Outline.Bar(-12, -66, 24, 12), Shade)
            .Line(Out("82 -36, 82 132 ~-0.22, 82 -36 ~0.22"), Shade, 9, false)
            .Fill(Outline.Circle(25).At(130, 16), Cream).Fill(Outline.Circle(11).At(137, 16), Ink)
            .Fill(Out("196 54, 150 74, 172 92"), Ink)
            .Fill(Outline.Circle(60).At(0, 52), Ink).Fill(cog(8, 44, 32).At(-14, 44), Cream).Fill(Outline.Circle(13).At(-14, 44), Ink)
            .Fill(cog(6, 22, 14).At(32, 78), Rim).Fill(Outline.Circle(6).At(32, 78), Ink)
            .Fill(Out("-188 -14, -124 36, -182 24"), Shade).Fill(Out("-188 114, -182 76, -124 66"), Shade),
        Out("-112 28, -60 -34 20 -54 84 -42, 150 -30 186 16 198 48, 180 94 130 134 70 140, 10 148 -60 126 -112 74, -206 142, -176 50, -206 -42"),
        Out("-12 -40, -12 -76, -24 -82 -86 -52 -86 -108, -86 -164 -20 -150 0 -118, 20 -150 86 -164 86 -108, 86 -52 24 -82 12 -76, 12 -40"));

    /// <summary>PAPER_DOLLS: half of a pair of scissors, closed, around its screw.</summary>
    public static readonly SongBody Blade = new(ENEMY_GIANT_BLADE, sketch => sketch.Fill(finger, Ink), scissorBlade, handle);

    /// <summary>PAPER_DOLLS: the other half, which wears the bow tie.</summary>
    public static readonly SongBody OtherBlade = new(
        ENEMY_GIANT_SCISSORS,
        sketch => sketch.Fill(finger.Mirror(), Ink)
            .Fill(Out("-92 -40, 0 -10, 92 -40, 92 48, 0 18, -92 48"), Ink).Fill(Out("-80 -24, 0 4, 80 -24, 80 32, 0 4, -80 32"), Cream)
            .Fill(Outline.Circle(24).At(0, 4), Ink).Fill(Outline.Circle(15).At(0, 4), Cream),
        scissorBlade.Mirror(), handle.Mirror());

    /// <summary>
    /// These three are properties and not static fields for a reason: Blade and OtherBlade stand
    /// above them, and static fields are filled in the order of the text, so fields here would
    /// still be null when those two are built. A property runs its expression at each read.
    /// OtherBlade takes the same shapes through Mirror, so a change here alters both halves
    /// together.
    /// </summary>
    static VectorPath scissorBlade => Out("6 -350, 22 -10, 52 140, 18 150, -24 20, 6 -350 ~0.05");
    /// <summary>
    /// The handle reaches from x = 2 to 142. Mirrored it covers -142 to -2, so the two handles stay
    /// 4 units apart when both halves are drawn at the same place without a turn.
    /// </summary>
    static VectorPath handle => Outline.Circle(70).At(72, 196);
    /// <summary>
    /// Hole for the finger, with the same centre as the handle. Radius 40 within 70 leaves a band
    /// 30 wide all round; whoever moves one circle has to move the other.
    /// </summary>
    static VectorPath finger => Outline.Circle(40).At(72, 196);

    /// <summary>PAPER_DOLLS: cut out of one sheet, hand in hand.</summary>
    public static readonly SongBody Doll = new(
        ENEMY_GIANT_DOLL,
        sketch => sketch
            .Fill(Outline.Circle(7).At(-15, -84), Ink).Fill(Outline.Circle(7).At(15, -84), Ink).Fill(Out("-16 -66, 16 -66, -16 -66 ~0.4"), Ink)
            .Fill(Outline.Circle(7).At(0, -14), Cream).Fill(Outline.Circle(7).At(0, 14), Cream)
            .Fill(Out("-62 56, 62 56, 70 76, -70 76"), Cream).Fill(Outline.Star(4, 12, 5).At(-96, -16), Rim).Fill(Outline.Star(4, 12, 5).At(96, -16), Rim),
        Out("-20 -44, -54 -52 -54 -126 0 -126, 54 -126 54 -52 20 -44, 44 -34, 106 -34, 106 -2, 40 4, 74 80, 40 80, 40 126, 8 126, 8 80, -8 80, -8 126, "
            + "-40 126, -40 80, -74 80, -40 4, -106 -2, -106 -34, -44 -34"));

    /// <summary>WALTZ_OF_GEARS: whoever dances so long needs oil. It wears buckled shoes for it.</summary>
    public static readonly SongBody OilCan = new(
        ENEMY_GIANT_OILCAN,
        sketch => sketch
            .Fill(Outline.Circle(34).At(-138, 38), Ink)
            .Fill(Out("-96 -8, -8 -84, 12 -84, -44 -8"), Rim).Fill(Out("194 -182, 222 -160, 208 -144, 180 -166"), Cream)
            .Fill(Outline.Bar(-124, -8, 248, 16), Cream).Fill(Outline.Bar(-124, 116, 248, 14), Shade)
            .Fill(Outline.Ellipse(70, 48).At(0, 62), Ink).Fill(Outline.Ellipse(60, 40).At(0, 62), Cream)
            .Fill(Out("-36 54, -12 54 ~0.3, -24 62"), Ink).Fill(Out("12 54, 36 54 ~0.3, 24 62"), Ink).Fill(Out("-24 74, 24 74, -24 74 ~0.3"), Ink),
        Out("-124 -8, 124 -8, 130 60, 112 132 ~0.1, -112 132, -130 60 ~0.1"), Out("-112 -6, -22 -92 ~-0.08, 42 -92, 112 -6 ~-0.08"),
        Out("-14 -84, 196 -184, 224 -160, 36 -66"), Outline.Circle(56).At(-138, 38))
    {
        // The drop hangs from its anchor just inside the end of the spout, and its dark inner
        // shape is painted second, leaving a light border. The legs are made from their x, and the
        // index only picks the sign: 22 for the left one, -22 for the right. They start at y =
        // 126, behind the body, which hides the upper end. The shoe is not mirrored, so both toes
        // point right.
        Lives =
        [
            new(216, -142, 12, 12, new Sketch().Fill(Out("0 0, 34 40 26 76 0 76, -26 76 -34 40 0 0"), Cream)
                .Fill(Out("0 22, 20 44 16 66 0 66, -16 66 -20 44 0 22"), Ink)),
            .. new[] { -56, 56 }.Select((x, i) => new LivePart(x, 126, i == 0 ? 22 : -22, 18, new Sketch()
                .Fill(Outline.Bar(-9, 0, 18, 50), Cream).Fill(Out("-16 46, 18 46, 46 68 ~0.1, -16 68"), Strike).Fill(Outline.Bar(-6, 46, 16, 12), Cream))
                { IsBehind = true }),
        ],
    };

    /// <summary>CREATURES_OF_DUSK: it has headphones, and the right of way.</summary>
    public static readonly SongBody Bat = new(
        ENEMY_GIANT_BAT,
        sketch => sketch
            .Line(Out("-54 -24, -150 -64, -54 -24"), Shade, 8, false).Line(Out("-54 0, -140 44, -54 0"), Shade, 8, false)
            .Line(Out("54 -24, 150 -64, 54 -24"), Shade, 8, false).Line(Out("54 0, 140 44, 54 0"), Shade, 8, false)
            .Line(new VectorPath().MoveTo(-62, -30).CubicTo(-60, -86, 60, -86, 62, -30), Cream, 13, false)
            .Fill(Outline.Card(26, 50, 10, 10, 10, 10).At(-64, -18), Cream).Fill(Outline.Card(26, 50, 10, 10, 10, 10).At(64, -18), Cream)
            .Fill(Outline.Circle(19).At(-25, -18), Cream).Fill(Outline.Circle(19).At(25, -18), Cream)
            .Fill(Outline.Circle(8).At(-22, -15), Ink).Fill(Outline.Circle(8).At(28, -15), Ink)
            .Fill(Out("-34 18, 34 18, 24 38 ~0.1, -24 38 ~0.1"), Ink).Fill(Out("-24 18, -10 18, -17 36"), Cream).Fill(Out("10 18, 24 18, 17 36"), Cream)
            .Line(new VectorPath().MoveTo(64, 2).QuadTo(60, 46, 30, 46), Cream, 6, false),
        Out("-52 -52, -48 -112, -12 -66, 12 -66, 48 -112, 52 -52, 60 -34, 120 -110, 168 -92 210 -30 214 40, 184 14 ~-0.12, 154 72, 128 28 ~-0.12, 98 84, "
            + "62 34 ~-0.12, 30 92, 0 112 ~0.1, -30 92 ~0.1, -62 34, -98 84 ~-0.12, -128 28, -154 72 ~-0.12, -184 14, -214 40 ~-0.12, "
            + "-210 -30 -168 -92 -120 -110, -60 -34"))
    {
        // A paddle for each wing tip, with paddle() called once for each, so that each part has a
        // sketch of its own. They mirror each other in x and in the sign of the third number, and
        // without IsBehind they are in front of the wings.
        Lives =
        [
            new(-172, 40, 26, 10, paddle()), new(172, 40, -26, 10, paddle()),
        ],
    };

    /// <summary>FINAL_BOSS: every house on the way up is his, and the bill hangs on it already.</summary>
    public static readonly SongBody Rented = new(
        ENEMY_GIANT_RENTED,
        sketch =>
        {
            // Roof and top of the chimney. The chimney band starts at 78 and is 70 wide, exactly
            // the width that the outline leaves for it, from 78 to 148, so the two have to change
            // together.
            sketch.Fill(Out("0 -228, 208 -78, 208 -54, -208 -54, -208 -78"), Shade).Fill(Outline.Bar(78, -236, 70, 20), Rim);
            // x is the left edge of a window 72 wide, not its middle: -150 to -78 and 78 to 150
            // lie evenly on both sides of the door. The bars are centred by hand: 32 units remain
            // on either side of the upright, and 29 above and below the crossbar, so another
            // window size needs new offsets.
            foreach (var x in new[] { -150, 78 })
                sketch.Fill(Outline.Bar(x, 134, 72, 66), Cream).Fill(Outline.Bar(x + 32, 134, 8, 66), Ink).Fill(Outline.Bar(x, 163, 72, 8), Ink);
            // The door reaches to y = 236, the bottom of the house. The bill is painted after the
            // roof because its upper edge at y = -62 lies over the eaves, which go down to -54.
            sketch.Fill(Outline.Bar(-44, 118, 88, 118), Shade).Fill(Outline.Circle(8).At(24, 180), Cream)
                .Fill(Outline.Bar(-168, -62, 336, 156).At(0, 0, -4), Cream);
            // The word is placed at 0, 16, the middle of the bill, as its edges are at -62 and -62
            // + 156 = 94. It gets the same -4 as the bill, so the letters stay parallel to the
            // paper; change both or neither. The round nail at y = -60 comes last, since it has to
            // sit on top of the bill's upper edge.
            return sketch.Write("RENT", 0, 16, 76, Ink, 0.26f, -4).Fill(Outline.Circle(13).At(0, -60), Strike);
        },
        Out("0 -236, 78 -180, 78 -236, 148 -236, 148 -129, 216 -80, 216 -50, 184 -50, 184 236, -184 236, -184 -50, -216 -50, -216 -80"));

    /// <summary>GRANITE: cheek to cheek, and not in a hurry.</summary>
    public static readonly SongBody Boulders = new(
        ENEMY_GIANT_BOULDERS,
        sketch => sketch
            .Fill(Out("-196 -60, -140 -112, -110 -70, -160 -30"), Shade).Fill(Out("-190 66, -150 40, -112 84, -140 108"), Shade)
            .Fill(Out("196 -60, 160 -30, 110 -70, 140 -112"), Shade).Fill(Out("190 66, 140 108, 112 84, 150 40"), Shade)
            .Line(Out("-118 -12, -82 -12 ~-0.35, -118 -12 ~0.35"), Ink, 8, false).Line(Out("-62 -12, -26 -12 ~-0.35, -62 -12 ~0.35"), Ink, 8, false)
            .Line(Out("26 -12, 62 -12 ~-0.35, 26 -12 ~0.35"), Ink, 8, false).Line(Out("82 -12, 118 -12 ~-0.35, 82 -12 ~0.35"), Ink, 8, false)
            .Fill(Out("-96 26, -48 26, -96 26 ~0.4"), Ink).Fill(Out("48 26, 96 26, 48 26 ~0.4"), Ink)
            .Fill(Outline.Ellipse(14, 9).At(-128, 18), Rim).Fill(Outline.Ellipse(14, 9).At(128, 18), Rim)
            .Fill(Out("-106 66, -72 80, -38 66, -38 104, -72 90, -106 104"), Ink)
            .Fill(Out("72 -112, 34 -138 ~0.1, 34 -92 ~0.1, 72 -108, 110 -92, 110 -138 ~0.1"), Cream).Fill(Outline.Circle(9).At(72, -112), Ink),
        Out("-148 -116, -64 -124, -10 -88, 8 -20, 4 56, -44 118, -130 120, -194 76, -214 -4, -194 -74"),
        Out("148 -116, 194 -74, 214 -4, 194 76, 130 120, 44 118, -4 56, -8 -20, 10 -88, 64 -124"))
    {
        // Four legs, two under each boulder. Even indexes get 16 and odd ones -16, which gives 16,
        // -16, 16, -16 from left to right, so each boulder has one leg of either sign. They begin
        // at y = 112, above the lower edge of the stone, and IsBehind hides that end. The shoe is
        // 4 units lower than the leg is wide open at the top, and it points right on all four.
        Lives = [.. new[] { -112, -44, 44, 112 }.Select((x, i) => new LivePart(x, 112, i % 2 == 0 ? 16 : -16, 26, new Sketch()
            .Fill(Outline.Bar(-7, 0, 14, 34), Body).Fill(Out("-12 30, 14 30, 34 46 ~0.1, -12 46"), Cream)) { IsBehind = true })],
    };

    /// <summary>GRANITE: one that nobody has asked yet.</summary>
    public static readonly SongBody Boulder = new(
        ENEMY_GIANT_BOULDER,
        sketch => sketch
            .Fill(Out("-104 -30, -70 -88, -34 -60, -66 -10"), Shade).Fill(Out("20 108, 54 66, 96 60, 78 88"), Shade).Fill(Out("60 -94, 104 -40, 74 -50"), Shade)
            .Line(Out("-54 -12, -14 -12 ~-0.35, -54 -12 ~0.35"), Ink, 9, false).Line(Out("14 -12, 54 -12 ~-0.35, 14 -12 ~0.35"), Ink, 9, false)
            .Fill(Out("-24 28, 24 28, -24 28 ~0.4"), Ink).Fill(Outline.Ellipse(13, 9).At(-62, 20), Rim).Fill(Outline.Ellipse(13, 9).At(62, 20), Rim),
        Out("-40 -112, 44 -114, 104 -62, 118 10, 82 90, 14 116, -66 98, -114 36, -108 -44"));

    /// <summary>LAST_TILE: at sea in a bath, and the captain squeaks.</summary>
    public static readonly SongBody Tub = new(
        ENEMY_GIANT_TUB,
        sketch => sketch
            .Fill(Outline.Bar(-34, -160, 14, 186), Cream)
            .Fill(Out("-14 -128, 84 0 ~0.1, -14 0"), Rim).Fill(Outline.Bar(-14, -44, 78, 14), Body).Fill(Outline.Bar(-14, -84, 46, 14), Body)
            .Fill(Outline.Bar(-208, 26, 416, 26), Cream).Fill(Outline.Bar(-150, 72, 300, 12), Shade)
            .Fill(Outline.Circle(9).At(147, -34), Ink).Fill(Out("172 -40, 206 -30, 174 -12 ~0.1"), Cream)
            .Fill(Out("104 -58, 172 -58, 166 -72, 170 -92 ~0.1, 108 -92 ~0.1, 110 -72"), Cream).Fill(Outline.Bar(108, -72, 60, 12), Ink)
            .Fill(Outline.Circle(13).At(-150, 0), Cream).Fill(Outline.Circle(9).At(-124, 10), Cream).Fill(Outline.Circle(8).At(-176, 12), Cream),
        Out("-208 24, 208 24, 208 56, 186 56, 160 118 ~0.12, 132 130, 138 160, 104 160, 100 134, -100 134, -104 160, -138 160, -132 130, -160 118, "
            + "-186 56 ~0.12, -208 56"),
        Out("-38 -160, -12 -150, 100 10 ~0.1, 100 34, -38 34"),
        Out("94 34, 88 0 102 -10 110 -16, 88 -48 104 -92 138 -92, 172 -92 190 -64 182 -40, 210 -30, 178 -8, 188 8 190 24 186 34"));

    /// <summary>LAST_TILE: the rest of the crew.</summary>
    public static readonly SongBody Duck = new(
        ENEMY_GIANT_DUCK,
        sketch => sketch
            .Fill(Outline.Circle(15).At(62, -58), Cream).Fill(Outline.Circle(7).At(66, -56), Ink).Fill(Out("98 -64, 146 -48, 100 -24 ~0.1"), Cream)
            .Fill(Out("-74 12, 24 4 ~-0.1, -4 58 ~0.2, -74 12 ~0.14"), Shade).Fill(Outline.Bar(-96, 76, 186, 12), Rim),
        Out("-140 -30, -70 -8 ~-0.16, 10 -22 ~-0.06, -14 -70 10 -112 56 -112, 94 -112 110 -86 104 -66, 148 -48, 102 -26, 98 -10 90 -2 82 6, "
            + "124 30 122 86 86 100, -86 100, -130 80 -146 20 -140 -30"));

    /// <summary>BORN_SURVIVOR: four minutes, and then the end of the world.</summary>
    public static readonly SongBody EggCup = new(
        ENEMY_GIANT_EGGCUP,
        sketch => sketch
            .Fill(Out("-120 -268, -60 -330 ~0.2, -26 -318, -92 -250 ~-0.2"), Rim).Fill(Out("-66 -206, 66 -206 ~0.16, 40 -180, -40 -180"), Shade)
            .Fill(Outline.Bar(-26, -160, 14, 196), Shade).Fill(Outline.Bar(16, -160, 14, 196), Shade)
            .Fill(Out("-106 122, -112 62 -82 44 -70 36, -46 66, -22 34, 0 66, 22 34, 46 66, 70 36, 82 44 112 62 106 122"), Cream)
            .Fill(Outline.Circle(11).At(-36, 96), Ink).Fill(Outline.Circle(11).At(36, 96), Ink).Fill(Outline.Ellipse(9, 12).At(0, 110), Ink)
            .Fill(Outline.Bar(-124, 128, 248, 24), Ink).Fill(Outline.Circle(9).At(-60, 190), Rim).Fill(Outline.Circle(9).At(0, 204), Rim)
            .Fill(Outline.Circle(9).At(60, 190), Rim).Fill(Outline.Bar(-96, 356, 192, 16), Shade),
        Out("-96 -196, -176 -196 -182 -286 -118 -298, -118 -370 -40 -385 0 -385, 40 -385 118 -370 118 -298, 182 -286 176 -196 96 -196, 60 -170, 44 -100, "
            + "48 50, -48 50, -44 -100, -60 -170"),
        Out("-70 30, 70 30, 104 50 112 90 112 124, 132 124, 132 156, 120 236 60 256 34 262, 30 318, 110 352, 110 385, -110 385, -110 352, -30 318, -34 262, "
            + "-60 256 -120 236 -132 156, -132 124, -112 124, -112 90 -104 50 -70 30"));

    /// <summary>HIDDEN_ARENA: somebody has looked.</summary>
    public static readonly SongBody Curtain = new(
        ENEMY_GIANT_CURTAIN,
        sketch =>
        {
            // The dark gap between the two halves is painted first because eyes, mouth and folds
            // are laid over it. It starts as a point at 0, -310 and opens to 158 on either side at
            // y = 110, the height at which the cloth is tied back.
            sketch.Fill(Out("0 -310, 66 -70, 158 110, 166 385, -166 385, -158 110, -66 -70"), Ink);
            // Each pass paints one half, and side, -1 for the left and 1 for the right, is
            // multiplied into the x values to mirror them.
            foreach (var side in new[] { -1, 1 })
            {
                // Each pair holds a fold's x at the top and at the tie. At the top the folds are
                // 56 apart, at the tie only 17 and 16, which makes the cloth look gathered. The
                // curve leaves the top straight down, as its first control point has the same x.
                // The second lies halfway; this is whole-number division, so 56 and 157 give 106,
                // and as it rounds towards zero the left side gets -106 and stays symmetric.
                foreach (var (x, tied) in new[] { (56, 157), (112, 174), (168, 190) })
                    sketch.Line(new VectorPath().MoveTo(side * x, -300).CubicTo(side * x, -100, side * (x + tied) / 2, 20, side * tied, 100), Shade, 9, false);
                // The tie is 72 wide around x = 182, so it spans 146 to 218 and covers the lower
                // ends of the three folds at 157, 174 and 190; that is why it follows them. The
                // pupils are at 38 while the eyes are at 46, so both look inwards.
                sketch.Fill(Outline.Bar(side * 182 - 36, 98, 72, 24), Cream).Fill(Outline.Circle(30).At(side * 46, -20), Cream)
                    .Fill(Outline.Circle(12).At(side * 38, -14), Ink).Fill(Out("-90 -64, -6 -22, -6 -40, -74 -76").At(0, 0, 0, side, 1), Ink);
            }
            // The mouth goes first and the two rows of teeth over it. The upper row has its
            // toothed edge at y = 190 with six points, the lower one at y = 290 with five, so the
            // points do not meet tip to tip. The edges are written in opposite directions, the
            // upper from right to left and the lower from left to right, so that both rows bite
            // into the mouth.
            sketch.Fill(Out("-150 110, 0 150 ~-0.1, 150 110 ~-0.1, 110 330 ~0.12, -110 330 ~0.1, -150 110 ~0.12"), Strike)
                .Fill(Out("-142 124, 0 160 ~-0.08, 142 124 ~-0.08, 124 190, -124 190 ^6 44"), Cream)
                .Fill(Out("-112 316, -118 290, 118 290 ^5 48, 112 316"), Cream);
            // Six rings at -200, -120, -40, 40, 120 and 200. The row is even on both sides only
            // because 80 divides the distance of 400; a step of 90 would stop at 160.
            for (var x = -200; x <= 200; x += 80) sketch.Fill(Outline.Circle(11).At(x, -330), Cream);
            // The same sketch that came in, with all the shapes from the calls above.
            return sketch;
        },
        Out("-226 -385, 226 -385, 226 -300, 212 -286, 214 60, 196 110, 214 160, 222 385, -222 385, -214 160, -196 110, -214 60, -212 -286, -226 -300"));

    /// <summary>HIDDEN_ARENA: what was behind it. It hangs from above; turned round it is the other half.</summary>
    public static readonly SongBody Jaw = new(
        ENEMY_GIANT_JAW,
        sketch =>
        {
            // The gum is painted before the teeth. It ends at y = 54 and the teeth start at 40, so
            // they overlap it by 14 and no gap opens between them.
            sketch.Fill(Outline.Bar(-314, -40, 628, 94), Shade);
            // Subtracting half the count centres the row: for six teeth the middles are at -265,
            // -159, -53, 53, 159 and 265. The 2f matters for an odd count, where whole-number
            // division would shift the row by half a tooth. The step of 106 is the outline's width
            // of 636 divided by six, so each painted tooth falls on a point of the outline, and
            // its width of 98 leaves 8 units to the next.
            for (var tooth = 0; tooth < TEETH; tooth++)
                sketch.Fill(Out("-49 40, 49 40 ~0.1, 0 162").At((tooth + 0.5f - TEETH / 2f) * 106, 0), Strike);
            // A dark band across the upper jaw, well above the teeth, so its place in the order
            // does not matter to them.
            return sketch.Fill(Outline.Bar(-314, -110, 628, 22), Shade);
        },
        Out($"-318 -170, 318 -170, 318 54, -318 54 ^{TEETH} 118"));

    /// <summary>
    /// Shared by the loop that paints the teeth and by the toothed edge of the outline, so the two
    /// counts cannot drift apart. The spacing does not follow by itself: with eight teeth the step
    /// in the loop would have to become 636 / 8 = 79.5, and the teeth narrower. As a constant it
    /// has its value before any static field is built.
    /// </summary>
    const int TEETH = 6;

    /// <summary>
    /// The anchor 0, 0 is on the grip, near its upper end, so the disc stands above the holding
    /// point. The disc's lower edge is at y = -2 and the grip begins at -8, which joins them with
    /// an overlap of 6. The smaller disc on top leaves a light border 6 wide. A new sketch is made
    /// for each call.
    /// </summary>
    static Sketch paddle() => new Sketch().Fill(Outline.Bar(-5, -8, 10, 40), Cream).Fill(Outline.Circle(32).At(0, -34), Cream)
        .Fill(Outline.Circle(26).At(0, -34), Strike).Fill(Outline.Bar(-17, -40, 34, 12), Cream);
}
