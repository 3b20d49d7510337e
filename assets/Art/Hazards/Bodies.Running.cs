/*
 * Builds cartoon figures as static values, drawn with x to the right and y downwards. Each
 * SongBody gets an enum key, a function that adds the inner details to a Sketch, and one or more
 * outline paths. Details are painted in call order, so an eye has to come before its pupil.
 * Figures with loose parts also set Lives, where each LivePart brings its own sketch and the point
 * at which it sits on the body. The helpers hand, wheel and cog compute shapes from a few numbers;
 * they are static methods without state, so field initialisers can call them wherever they stand
 * in the class.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Those that cross the room. They look to the right.</summary>
static partial class Bodies
{
    /// <summary>CITY_SKIES: on its line, with two pegs.</summary>
    public static readonly SongBody Shirt = new(
        ENEMY_GIANT_SHIRT,
        sketch => sketch
            .Fill(Out("-36 -108, 0 -84 ~-0.2, 36 -108 ~-0.2"), Ink)
            .Fill(Outline.Bar(-80, -36, 160, 22), Rim).Fill(Outline.Bar(-80, 10, 160, 22), Rim).Fill(Outline.Bar(-80, 56, 160, 22), Rim)
            .Fill(Outline.Bar(-82, -132, 14, 40), Cream).Fill(Outline.Bar(68, -132, 14, 40), Cream)
            .Fill(Outline.Circle(7).At(-26, -56), Ink).Fill(Outline.Circle(7).At(26, -56), Ink),
        Out("-106 -116, 106 -116, 106 -30, 92 -26, 96 112, -96 112, -92 -26, -106 -30"));

    /// <summary>DEADLOCKED: a carriage, and somebody has a biscuit.</summary>
    public static readonly SongBody Train = new(
        ENEMY_GIANT_TRAIN,
        sketch => sketch
            .Fill(Outline.Bar(-203, 36, 406, 16), Rim).Fill(Outline.Bar(-203, 62, 406, 26), Shade)
            .Fill(Outline.Card(74, 70, 12, 12, 12, 12).At(-146, -22), Ink).Fill(Outline.Card(74, 70, 12, 12, 12, 12).At(-54, -22), Ink)
            .Fill(Outline.Card(74, 70, 12, 12, 12, 12).At(38, -22), Ink).Fill(Outline.Card(94, 70, 12, 34, 12, 12).At(140, -22), Ink)
            .Fill(Outline.Circle(24).At(-54, -14), Cream).Fill(Outline.Circle(11).At(-38, -34), Ink)
            .Fill(Outline.Circle(4).At(-62, -18), Ink).Fill(Outline.Circle(4).At(-50, -4), Ink).Fill(Outline.Circle(4).At(-68, -4), Ink)
            .Fill(Out("14 12, 14 -16, 14 -40 62 -40 62 -16, 62 12"), Cream).Fill(Outline.Circle(5).At(30, -14), Ink).Fill(Outline.Circle(5).At(48, -14), Ink)
            .Fill(Outline.Circle(14).At(184, 44), Cream),
        Out("-204 -86, -186 -104, 150 -104, 190 -84 204 -40 204 0, 204 90, -204 90"))
    {
        // Four wheels in two pairs, mirrored around x = 0. Within a pair the centres are 64 apart
        // and a wheel is 54 wide, so 10 units stay free between them; a radius above 32 would make
        // them overlap. They sit at y = 84 and reach down to 111, which is 21 below the floor of
        // the carriage at 90.
        Lives = [.. new[] { -140, -76, 76, 140 }.Select(x => new LivePart(x, 84, 360, 40, wheel(27)))],
    };

    /// <summary>FOX: with something in its mouth that is not its own.</summary>
    public static readonly SongBody Fox = new(
        ENEMY_GIANT_FOX,
        sketch => sketch
            .Fill(Out("-228 -18, -196 -58 ~0.1, -170 -48, -182 -10 ^3 9, -206 22 ^2 8"), Cream)
            .Fill(Out("40 46, 96 30, 152 10, 196 2, 150 44 ~0.1, 104 66, 20 72"), Rim)
            .Fill(Out("126 -92, 138 -64, 118 -62"), Ink).Fill(Out("160 -84, 164 -54, 146 -58"), Ink)
            .Fill(Out("150 -32, 176 -26, 168 -12, 152 -16"), Ink).Fill(Outline.Circle(9).At(222, -4), Ink)
            .Fill(Outline.Ellipse(23, 15).At(206, 32, 20), Cream)
            .Fill(Out("154 80, 198 88, 190 104, 146 100"), Ink).Fill(Out("-164 88, -122 90, -128 108, -170 104"), Ink),
        Out("-230 -20, -198 -64 ~0.12, -128 -54 ~0.14, -96 -34, -40 -62 ~0.06, 60 -58 ~0.04, 112 -66, 122 -106, 146 -72, 164 -98, 172 -50, "
            + "228 -8, 190 14 ~0.1, 150 30, 136 56, 200 84, 190 106, 132 100, 60 78, -40 66 ~-0.06, -104 104, -176 108, -172 84, -120 66, "
            + "-118 30, -150 20, -202 28 ~0.14"));

    /// <summary>WALTZ_OF_GEARS: it dances, and enjoys it.</summary>
    public static readonly SongBody Gear = new(
        ENEMY_GIANT_GEAR,
        sketch => sketch
            .Fill(Outline.Ring(108, 92), Shade).Fill(Outline.Circle(70), Ink).Fill(Outline.Circle(58), Cream)
            .Fill(Out("-30 -18, -10 -18 ~0.3, -20 -8"), Ink).Fill(Out("10 -18, 30 -18 ~0.3, 20 -8"), Ink)
            .Fill(Out("-24 12, 24 12, -24 12 ~0.3"), Ink),
        cog(10, 158, 122));

    /// <summary>SKY_RUNNER: its laces are made of wind.</summary>
    public static readonly SongBody Shoe = new(
        ENEMY_GIANT_SHOE,
        sketch => sketch
            .Fill(Out("-208 76, 212 76, 212 98, 196 116, -190 116, -208 98"), Rim)
            .Fill(Out("-120 62, -40 -10, 20 -10, -62 62"), Cream).Fill(Out("-36 62, 30 6, 74 24, 22 62"), Cream)
            .Fill(Out("-176 -88, -96 -62 ~-0.1, -62 -92, -76 -34 ~0.1, -170 -44 ~0.08"), Ink)
            .Fill(Out("132 14, 196 34 ~0.08, 208 66, 128 66 ~0.2"), Shade)
            .Line(Out("-22 -62, 12 -34, -22 -62"), Cream, 9, false).Line(Out("14 -44, 46 -18, 14 -44"), Cream, 9, false)
            .Line(Out("50 -26, 80 -4, 50 -26"), Cream, 9, false),
        Out("-206 -104, -176 -112, -96 -78 ~-0.16, -52 -116, -14 -96, 96 -6 ~-0.04, 190 14 ~0.08, 214 70 ~0.14, 214 100, 196 118, -190 118, -210 100, "
            + "-196 0 ~-0.04"))
    {
        // Both laces start at 0, 0 of their own sketch, so that point lands on the anchor near the
        // tongue of the shoe. Through takes x and y in turn, here four points, all with negative
        // x: the laces trail to the left because the shoe runs to the right. The first one ends at
        // -24 - 176 = -200, as long as the part is not turned. The two get opposite signs and
        // unequal numbers, so they are not copies of each other.
        Lives =
        [
            new(-24, -74, 10, 16, new Sketch().Line(new VectorPath().MoveTo(0, 0).Through(-40, -38, -84, -22, -128, -56, -176, -40), Cream, 8, false)),
            new(-18, -70, -12, 18, new Sketch().Line(new VectorPath().MoveTo(0, 0).Through(-30, -60, -80, -66, -116, -104, -160, -100), Cream, 8, false)),
        ],
    };

    /// <summary>MILKYWAYS: nobody told it that the shelf would end.</summary>
    public static readonly SongBody Star = new(
        ENEMY_GIANT_STAR,
        sketch => sketch
            .Fill(Outline.Circle(25).At(-32, -16), Cream).Fill(Outline.Circle(25).At(32, -16), Cream)
            .Fill(Outline.Circle(9).At(-28, -12), Ink).Fill(Outline.Circle(9).At(28, -12), Ink)
            .Fill(Outline.Ellipse(17, 22).At(0, 40), Ink).Fill(Out("-66 -56, -22 -60 ~0.2, -64 -50"), Ink).Fill(Out("22 -60, 66 -56 ~0.2, 64 -50"), Ink)
            .Fill(Outline.Circle(9).At(0, -108), Shade).Fill(Outline.Circle(8).At(-108, -30), Shade).Fill(Outline.Circle(8).At(108, -30), Shade),
        Outline.Star(5, 152, 96).Soft(22));

    /// <summary>ART_OF_WAR: with a bow tie. After you. No, after you.</summary>
    public static readonly SongBody Drum = new(
        ENEMY_GIANT_DRUM,
        sketch => sketch
            .Fill(Outline.Ellipse(108, 24).At(0, -78), Cream).Fill(Outline.Bar(-112, 66, 224, 18), Rim)
            .Line(Out("-104 -52, -70 62, -34 -42, 0 62, 34 -42, 70 62, 104 -52, 70 62, 34 -42, 0 62, -34 -42, -70 62"), Shade, 9, false)
            .Fill(Outline.Circle(17).At(-36, -14), Cream).Fill(Outline.Circle(17).At(36, -14), Cream)
            .Fill(Outline.Circle(7).At(-33, -12), Ink).Fill(Outline.Circle(7).At(33, -12), Ink).Fill(Out("-18 16, 18 16, 0 26 ~0.3, -18 16 ~0.3"), Ink)
            .Fill(Out("-58 34, 0 52, 58 34, 58 88, 0 70, -58 88"), Ink).Fill(Outline.Circle(12).At(0, 61), Cream),
        Out("-112 -82, -60 -110 ~0.1, 60 -110 ~0.02, 112 -82 ~0.1, 112 88, 60 108 ~0.08, -60 108, -112 88 ~0.08"))
    {
        // The sticks stand on their anchor: the bar goes from y = -74 to 0, and the knob is at the
        // far end. The anchor at y = -92 lies about 18 units below the top edge of the drum, and
        // IsBehind lets the body cover that piece, so no loose end shows. The knob reaches up to
        // -92 - 78 - 12 = -182. Left and right differ only in the sign of x and of the third
        // number.
        Lives =
        [
            new(-30, -92, 18, 12, new Sketch().Fill(Outline.Bar(-5, -74, 10, 74), Cream).Fill(Outline.Circle(12).At(0, -78), Cream)) { IsBehind = true },
            new(30, -92, -18, 12, new Sketch().Fill(Outline.Bar(-5, -74, 10, 74), Cream).Fill(Outline.Circle(12).At(0, -78), Cream)) { IsBehind = true },
        ],
    };

    /// <summary>CIRCUIT_WARDEN: a fuse box with a helmet, lance first.</summary>
    public static readonly SongBody Knight = new(
        ENEMY_GIANT_KNIGHT,
        sketch => sketch
            .Fill(Out("-110 -18, 20 -18, 20 92, -110 92"), Shade).Fill(Out("-98 -6, 8 -6, 8 80, -98 80"), Body)
            .Fill(Out("-36 -2, -66 42, -46 42, -58 78, -20 28, -42 28, -24 -2"), Cream)
            .Fill(Out("-60 -60, 24 -60, 24 -44, -40 -44"), Ink).Fill(Outline.Bar(-6, -36, 6, 14), Ink).Fill(Outline.Bar(8, -36, 6, 14), Ink)
            .Fill(Outline.Bar(-20, -36, 6, 14), Ink)
            .Fill(Out("40 2, 64 2, 64 58, 40 58"), Rim).Fill(Out("64 18, 232 28, 64 42"), Rim),
        Out("-120 -24, -74 -28, -74 -60 -66 -102 -18 -102, 24 -102 34 -70 34 -26, 46 -20, 46 -4, 66 -4, 66 12, 246 30, 66 48, 66 64, 46 64, 46 104, "
            + "-120 104"))
    {
        // The plume starts and ends at 6, 4 beside its anchor on the helmet and flows left to
        // about -24 - 150 = -174, away from the lance. It is behind the body, so the helmet hides
        // its root. The wheels are in front: with radius 25 around y = 92 they reach 117, which is
        // 13 below the body, and from x = -113 to 41 they stay within its width.
        Lives =
        [
            new(-24, -100, 14, 16, new Sketch()
                .Strike(Out("6 4, -10 -34 -60 -40 -96 -14, -110 2 -128 14 -150 10, -120 40 -50 34 6 4"), 5, false)) { IsBehind = true },
            new(-88, 92, 360, 26, wheel(25)), new(16, 92, 360, 26, wheel(25)),
        ],
    };

    /// <summary>LIGHTSPEED: late, and it knows.</summary>
    public static readonly SongBody Clock = new(
        ENEMY_GIANT_CLOCK,
        sketch => sketch
            .Fill(Outline.Circle(92), Strike)
            .Fill(Outline.Bar(-5, -88, 10, 18), Cream).Fill(Outline.Bar(-5, 70, 10, 18), Cream).Fill(Outline.Bar(-88, -5, 18, 10), Cream)
            .Fill(Outline.Bar(70, -5, 18, 10), Cream)
            .Fill(Outline.Circle(20).At(-32, -20), White).Fill(Outline.Circle(20).At(32, -20), White)
            .Line(Outline.Circle(20).At(-32, -20), Ink, 5).Line(Outline.Circle(20).At(32, -20), Ink, 5)
            .Fill(Outline.Circle(7).At(-24, -18), Ink).Fill(Outline.Circle(7).At(40, -18), Ink)
            .Fill(Out("-34 44, -17 32, 0 44, 17 32, 34 44, 34 54, 17 42, 0 54, -17 42, -34 54"), Ink),
        Outline.Circle(118), Outline.Circle(44).At(-84, -98), Outline.Circle(44).At(84, -98))
    {
        // Two legs and the hammer of the bell. At x = 44 the round body of radius 118 ends near y
        // = 109.5, so a leg that starts at 104 has its upper 5 units hidden behind it. Both feet
        // use the same shape, not a mirrored one, because both toes have to point right. The
        // hammer stays in front; its knob is 22 wide and fits between the bells, whose inner edges
        // are at x = -40 and 40.
        Lives =
        [
            new(-44, 104, 24, 9, new Sketch().Fill(Outline.Bar(-9, 0, 18, 44), Strike).Fill(Outline.Bar(-9, 34, 40, 16), Strike)) { IsBehind = true },
            new(44, 104, -24, 9, new Sketch().Fill(Outline.Bar(-9, 0, 18, 44), Strike).Fill(Outline.Bar(-9, 34, 40, 16), Strike)) { IsBehind = true },
            new(0, -116, 30, 4, new Sketch().Fill(Outline.Bar(-5, -36, 10, 36), Rim).Fill(Outline.Circle(11).At(0, -38), Rim)),
        ],
    };

    /// <summary>FLYING_ROBOTS: tin, with a key in its back.</summary>
    public static readonly SongBody Pigeon = new(
        ENEMY_GIANT_PIGEON,
        sketch => sketch
            .Fill(Out("82 -52, 98 -78 ~0.1, 128 -76 ~0.1, 138 -48 ~0.1, 112 -30 ~0.1"), Shade)
            .Fill(Outline.Circle(13).At(110, -52), Cream).Fill(Outline.Circle(6).At(114, -52), Ink)
            .Fill(Out("138 -58, 176 -44, 140 -36"), Cream)
            .Fill(Outline.Circle(6).At(-84, 8), Shade).Fill(Outline.Circle(6).At(-44, 44), Shade).Fill(Outline.Circle(6).At(12, 56), Shade)
            .Fill(Outline.Circle(6).At(66, 30), Shade)
            .Fill(Out("-186 -2, -130 -20, -130 -8, -180 14"), Shade).Fill(Out("-176 26, -128 4, -124 16, -160 42"), Shade),
        Out("-190 -14, -116 -34, -60 -62 ~0.08, 52 -58 ~0.06, 84 -88, 130 -92 ~0.2, 146 -60 ~0.1, 180 -44, 142 -30, 118 30 ~0.1, 40 72 ~0.12, "
            + "-60 66 ~0.1, -120 26 ~0.06, -166 50"))
    {
        // The key stands on its anchor at y = -56, a little below the upper edge of the back, and
        // is behind the body so that its foot is hidden. Its two rings have radius 16 but centres
        // only 26 apart, so they overlap and read as one handle. The wing is in front and hangs to
        // the left of its shoulder at 24, -20; its feather line comes after the wing shape, which
        // would cover it otherwise.
        Lives =
        [
            new(-30, -56, 360, 50, new Sketch().Fill(Outline.Bar(-5, -36, 10, 36), Rim).Fill(Outline.Ring(16, 8).At(-13, -48), Rim)
                .Fill(Outline.Ring(16, 8).At(13, -48), Rim)) { IsBehind = true },
            new(24, -20, 34, 12, new Sketch().Strike(Out("14 0, -14 60 ~0.1, -92 92 ^3 9, -120 30 ^2 9, -60 -10 ~0.1"), 5, false)
                .Line(Out("-20 20, -84 54, -20 20"), Shade, 7, false)),
        ],
    };

    /// <summary>DEEP_SUBSTEP: what lives in the basement of the sea has a bare bulb on a cord.</summary>
    public static readonly SongBody Angler = new(
        ENEMY_GIANT_ANGLER,
        sketch => sketch
            .Line(new VectorPath().MoveTo(24, -100).Through(70, -158, 160, -166, 214, -118), Rim, 8, false)
            .Fill(Outline.Bar(202, -122, 24, 22), Rim).Fill(Out("204 -100, 224 -100, 250 -74 246 -42 214 -42, 182 -42 178 -74 204 -100"), Cream)
            .Fill(Outline.Circle(30).At(78, -48), Cream).Fill(Outline.Circle(11).At(90, -44), Ink).Fill(Out("44 -84, 112 -66, 110 -54, 44 -66"), Ink)
            .Fill(Out("-30 24, -104 8 ~0.1, -92 62 ~-0.1, -30 44 ~0.1"), Shade)
            .Fill(Outline.Circle(9).At(-60, -50), Shade).Fill(Outline.Circle(13).At(-20, -74), Shade).Fill(Outline.Circle(7).At(-92, -30), Shade),
        Out("-214 -84, -150 -30, -110 -70, -20 -112 ~0.08, 90 -104 ~0.06, 164 -52 ~0.08, 196 -16, 66 14 ^5 18, 72 36, 216 22 ^5 20, 196 80 ~0.1, "
            + "110 116 ~0.08, -40 108 ~0.06, -110 64 ~0.06, -150 30, -214 84, -186 0"));

    /// <summary>CORRUPTED: sealed, and the seal is friendly. Two rows of it have slipped. Two of them are half of the room.</summary>
    public static readonly SongBody Letter = new(
        ENEMY_GIANT_LETTER,
        sketch => sketch
            .Line(Out("-310 168, -70 6, 70 6, 310 168, 70 6, -70 6"), Shade, 9, false)
            .Fill(Out("-312 -170, 312 -170, 0 62"), Shade).Fill(Out("-286 -170, 286 -170, 0 42"), Strike)
            .Fill(Outline.Bar(-279, -112, 595, 52), Body).Fill(Out("-202 -112, 266 -112, 196 -60, -132 -60"), Shade)
            .Fill(Out("-176 -112, 240 -112, 170 -60, -106 -60"), Strike)
            .Fill(Outline.Star(11, 70, 58).Soft(8).At(0, 34), Rim).Fill(Outline.Circle(48).At(0, 34), Shade)
            .Fill(Outline.Circle(7).At(-17, 24), Rim).Fill(Outline.Circle(7).At(17, 24), Rim).Fill(Out("-22 44, 22 44, -22 44 ~0.32"), Rim),
        Out("-316 -174, 316 -174, 316 -112, 348 -112, 348 -60, 316 -60, 316 174, -316 174, -316 136, -348 136, -348 96, -316 96, "
            + "-316 -60, -284 -60, -284 -112, -316 -112"));

    /// <summary>CORRUPTED: a line of it, in a neat hand, torn and put together askew.</summary>
    public static readonly SongBody Line = new(
        ENEMY_GIANT_LINE,
        sketch => sketch
            .Line(hand("elge", -634, -10), Cream, 8, false).Line(hand("mele", -444, -10), Cream, 8, false)
            .Line(hand("gelle", -214, 12), Cream, 8, false).Line(hand("lem", 36, 12), Cream, 8, false)
            .Line(hand("eleg", 222, -6), Cream, 8, false).Line(hand("elmge", 412, -6), Cream, 8, false),
        Out("-652 -50, -250 -50, -232 30 ^4 9, -652 30 ^13 6"), Out("-240 -28, 206 -28, 190 56 ^4 9, -222 56 ^13 6"),
        Out("200 -44, 652 -44, 652 38, 184 38 ^13 6"));

    /// <summary>A word that nobody can read: small loops, tall ones (l) and deep ones (g).</summary>
    static VectorPath hand(string word, float x, float y)
    {
        // Width of one letter. A word therefore takes 42 times its length: "elge" from -634 ends
        // at -466, and "mele" begins 22 further on at -444. A new word or another width has to be
        // checked against the start of its neighbour and the end of its strip of paper.
        const float wide = 42;
        // Flat list of x, y, x, y for one single curve through the whole word, so every step below
        // has to add numbers in pairs.
        var points = new List<float>();
        foreach (var letter in word)
        {
            // Only the height of the loop tells an l from the rest: its top is 26 above y, that of
            // the others 8. The letters e and m have no case of their own and come out alike.
            var top = y + (letter == 'l' ? -26 : -8);
            // The pen comes from the left edge of the letter, passes to the right side of the
            // loop, over the top and back down on the left. This order makes the line cross
            // itself, which gives the loop; from left to right it would be a mere bump. For an e
            // at x = 0, y = 0 the points are 25.2, 2, then 17.64, -8, then 10.08, 2.
            points.AddRange([x + wide * 0.6f, top + 10, x + wide * 0.42f, top, x + wide * 0.24f, top + 10]);
            // A g swings down through two points, to 26 below y, while the others turn at a single
            // point 14 below. So a g adds six points in all and any other letter five, which does
            // no harm because nothing later counts points by letter.
            if (letter == 'g') points.AddRange([x + wide * 0.5f, y + 24, x + wide * 0.2f, y + 26]);
            else points.AddRange([x + wide * 0.42f, y + 14]);
            // Leaves the letter at its right edge, 10 below y, where the next one begins, so the
            // writing stays joined. The += also moves x on for the next round; it has to be the
            // last use of x in the letter, as the points above are measured from the left edge.
            points.AddRange([x += wide, y + 10]);
        }
        // By now x is at the end of the word, so the width is taken off again to find where the
        // pen was first set down: for "lem" from 36 the loop ends at 162, and 162 - 3 * 42 = 36.
        // The start is kept out of the list because MoveTo supplies it.
        return new VectorPath().MoveTo(x - word.Length * wide, y + 10).Through([.. points]);
    }

    /// <summary>
    /// All sizes follow the radius except the 8 units of the spoke's thickness. With radius 25 the
    /// light ring lies between 20 and 13.75, and the spoke runs from -15 to 15, so it ends inside
    /// the ring. The spoke also breaks the roundness: without it a turned wheel would look the same
    /// as one at rest. The centre is 0, 0, so a part's anchor is the axle.
    /// </summary>
    static Sketch wheel(float radius) => new Sketch().Fill(Outline.Circle(radius), Ink).Fill(Outline.Ring(radius * 0.8f, radius * 0.55f), Rim)
        .Fill(Outline.Bar(-radius * 0.6f, -4, radius * 1.2f, 8), Rim);

    /// <summary>
    /// Outline of a toothed wheel around 0, 0, with outer as the radius at the tips and inner as
    /// the radius between the teeth. Gear uses it for its whole body, and Minnow for the two wheels
    /// in its window, moved into place with At.
    /// </summary>
    static VectorPath cog(int teeth, float outer, float inner)
    {
        // Corners as x, y, x, y, eight numbers for each tooth. With no teeth the list stays empty.
        var points = new List<float>();
        // The four corners are given as fractions of one tooth's share of the circle: up from 0 to
        // 0.2, along the tip to 0.5, down to 0.7, then level until the next tooth starts at 1. Tip
        // and gap are thus equally wide in angle, and the flanks lean the same way on both sides.
        for (var i = 0; i < teeth; i++)
            foreach (var (at, reach) in new[] { (0f, inner), (0.2f, outer), (0.5f, outer), (0.7f, inner) })
            {
                // SinCos returns the sine first. For ten teeth, the second corner of the first
                // tooth is at 0.2 / 10 of a turn, or 7.2 degrees, and with radius 158 it lands
                // near 156.8, 19.8. Adding at, which is a float, to i keeps the division from
                // being one of whole numbers.
                var (sin, cos) = MathF.SinCos((i + at) / teeth * MathF.Tau);
                points.AddRange([cos * reach, sin * reach]);
            }
        // The last corner is at 0.7 of the last tooth and the first one is not repeated, so the
        // final gap is the side that leads back to the start.
        return Outline.Polygon([.. points]);
    }
}
