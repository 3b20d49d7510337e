/*
 * Keeps the giant hazard bodies as vector outlines and finds each by the id of its animation. A
 * SongBody takes its outlines, cuts them into boxes while it is being constructed, and measures
 * itself by those boxes; paint and moving pieces are held apart, so they never widen what hits.
 * The bodies are static fields that are gathered into one dictionary on first use, and All and Of
 * both read from it. BodyArt.Draw walks All and turns each body into its symbols. Coordinates lie
 * around the middle of the body with y growing downwards, so the standing bodies here run from
 * -385 at the ceiling to 385 at the floor.
 */
using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What only one song has, drawn around its middle as large as it is shown. Its parts are what one sees, and what hits.</summary>
sealed record SongBody(ModelFlashAnimation Look, Func<Sketch, Sketch> Decorate, params VectorPath[] Parts)
{
    /// <summary>
    /// Handed to Solid.Slices for one outline at a time, not for the body as a whole. Deer has
    /// three outlines, two antlers and the rest, so it is sliced three times with this number. A
    /// higher value asks for a finer fit, and BodyArt then places more hit boxes on the symbol.
    /// </summary>
    const int SLICES = 14;

    /// <summary>Of all that is painted on it, what its mark shows.</summary>
    public Func<Sketch, Sketch> InMark { get; init; } = Decorate;

    /// <summary>What moves by itself, and hits nobody.</summary>
    public LivePart[] Lives { get; init; } = [];

    /// <summary>
    /// Filled once, in the constructor, from the outlines alone: Decorate, InMark and Lives have no
    /// part in it. Boxes of all outlines stand in one list and are not merged, so where outlines
    /// overlap, as the antlers and the head of Deer do, boxes may overlap too. X and Y are the
    /// upper left corner of a box. A copy made by "with" and given other Parts would keep the old
    /// boxes, because a record copies the stored list and does not run this initializer again.
    /// </summary>
    public IReadOnlyList<Box> Solids { get; } = [.. Parts.SelectMany(part => Solid.Slices(part, SLICES))];
    /// <summary>
    /// Distance from the leftmost edge to the rightmost one over all boxes, gaps included: boxes
    /// from -60 to 20 and from 10 to 90 give 90 - -60 = 150. It does not tell where the middle is;
    /// the outline of Boot runs from -112 to 190, so half its width is not its reach to either
    /// side. Each read goes through the list twice, and a body without boxes makes Max throw.
    /// </summary>
    public float Width => Solids.Max(box => box.X + box.Width) - Solids.Min(box => box.X);
    /// <summary>
    /// Measured like the width, from the highest upper edge to the lowest lower edge. An outline
    /// from -385 to 385, as Rocket has, comes to 770 as far as its slices reach its ends. Live
    /// parts that stick out further do not count.
    /// </summary>
    public float Height => Solids.Max(box => box.Y + box.Height) - Solids.Min(box => box.Y);
}

/// <summary>Hangs on a joint, and goes all round (360) or to and fro by so many degrees.</summary>
sealed record LivePart(float X, float Y, float Degrees, int Steps, Sketch Picture)
{
    /// <summary>
    /// Decides the layer in BodyArt: true puts the part before the body, which then covers its
    /// joint, and false, the default, puts it on top of the body.
    /// </summary>
    public bool IsBehind { get; init; }
}

/// <summary>One for each song that has a body. Here: those that stand, from the ceiling to the floor.</summary>
static partial class Bodies
{
    /// <summary>HOUSTON: somebody looks out, and has written a postcard.</summary>
    public static readonly SongBody Rocket = new(
        ENEMY_GIANT_ROCKET,
        sketch => sketch
            .Fill(Out("0 -366, 52 -334 86 -276 94 -214, -94 -214, -86 -276 -52 -334 0 -366"), Shade)
            .Fill(Outline.Circle(66).At(0, -92), Rim).Fill(Outline.Circle(52).At(0, -92), Ink)
            .Fill(Out("-34 -52, -34 -92, -34 -122 34 -122 34 -92, 34 -52, 0 -40 ~0.1"), Cream)
            .Fill(Outline.Circle(7).At(-13, -88), Ink).Fill(Outline.Circle(7).At(13, -88), Ink)
            .Fill(Outline.Box(218, 150).At(0, 92, -7), Ink).Fill(Outline.Box(204, 136).At(0, 92, -7), Cream)
            .Fill(Outline.Box(6, 108).At(4, 92, -7), Ink).Fill(Outline.Box(40, 48).At(66, 50, -7), Strike).Fill(Outline.Star(5, 15, 7).At(66, 50, -7), Cream)
            .Fill(Outline.Box(72, 8).At(56, 96, -7), Ink).Fill(Outline.Box(72, 8).At(58, 116, -7), Ink).Fill(Outline.Box(72, 8).At(60, 136, -7), Ink)
            .Fill(Out("0 34, -40 0 -36 -32 0 -16, 36 -32 40 0 0 34").At(-48, 94, -7), Strike)
            .Fill(Out("-106 176, -72 240, -72 380, -140 380, -140 262"), Shade).Fill(Out("106 176, 140 262, 140 380, 72 380, 72 240"), Shade)
            .Fill(Out("-50 250, 50 250, 58 380, -58 380"), Rim),
        Out("0 -385, 70 -345 112 -270 112 -170, 112 170, 150 250, 150 385, -150 385, -150 250, -112 170, -112 -170, -112 -270 -70 -345 0 -385"))
    {
        // The flame is drawn around its own joint at 0 0, which lands at y 370. The hull ends at
        // 385 and is painted later, so the upper 15 units of the flame are hidden and no gap opens
        // while it sways 5 degrees to either side. Its tip is 170 below the joint, at about 540,
        // well past the last hit box. This initializer runs after the constructor, when Solids is
        // already there.
        Lives =
        [
            new(0, 370, 5, 9, new Sketch().Fill(Out("-54 0, 54 0, 36 96 ~0.1, 18 64, 0 170, -18 64, -36 96, -54 0 ~0.1"), Strike)
                .Fill(Out("-30 0, 30 0, 0 92 ~0.12, -30 0 ~0.12"), Rim)) { IsBehind = true },
        ],
    };

    /// <summary>OUTER_SHOCK: it has just landed on the doormat, and is cross about it.</summary>
    public static readonly SongBody Meteor = new(
        ENEMY_GIANT_METEOR,
        sketch => sketch
            .Fill(Out("-78 -385, -34 -385, -44 60, -70 -60"), Shade).Fill(Out("34 -385, 78 -385, 70 -60, 44 60"), Shade)
            .Fill(Out("-14 -385, 14 -385, 0 20"), Rim)
            .Fill(Outline.Circle(20).At(-98, 292), Shade).Fill(Outline.Circle(13).At(96, 150), Shade).Fill(Outline.Circle(11).At(40, 345), Shade)
            .Fill(Out("-88 168, -18 204, -24 236, -70 232"), Rim).Fill(Out("88 168, 70 232, 24 236, 18 204"), Rim)
            .Fill(Outline.Circle(11).At(-42, 218), Ink).Fill(Outline.Circle(11).At(42, 218), Ink)
            .Fill(Out("-52 306, 0 258 ~0.16, 52 306 ~0.16, 0 284 ~-0.1"), Ink),
        Out("-112 -385, 112 -385, 118 90 ^5 16 0 0.9, 150 170, 150 285, 92 372, -92 372, -150 285, -150 170, -118 90, -112 -385 ^5 16 0 0.1"))
    {
        // small ones show where their tail ends
        Lives =
        [
            new(0, -376, 3, 6, new Sketch().Fill(Out("-113 0, -82 -96, -44 -40, 0 -150, 44 -40, 82 -96, 113 0"), Body)
                .Fill(Out("-78 0, -76 -62, -34 0"), Shade).Fill(Out("34 0, 76 -62, 78 0"), Shade).Fill(Out("-14 0, 0 -112, 14 0"), Rim)
                .Line(Out("-111 0, -82 -94, -44 -40, 0 -147, 44 -40, 82 -94, 111 0, 82 -94, 44 -40, 0 -147, -44 -40, -82 -94"), Rim, 5, false)),
        ],
    };

    /// <summary>DERIR: it sits in front of you, and its antlers touch the ceiling.</summary>
    public static readonly SongBody Deer = new(
        ENEMY_GIANT_DEER,
        sketch => sketch
            .Fill(Out("-78 -300, -70 -300, -52 -170, -60 -170"), Shade).Fill(Out("70 -300, 78 -300, 60 -170, 52 -170"), Shade)
            .Fill(Out("-52 -92, -20 -78, -22 -50, -48 -60"), Ink).Fill(Out("52 -92, 48 -60, 22 -50, 20 -78"), Ink)
            .Fill(Outline.Circle(6).At(-34, -72), Rim).Fill(Outline.Circle(6).At(34, -72), Rim)
            .Fill(Outline.Ellipse(30, 22).At(0, 22), Ink).Fill(Outline.Ellipse(10, 5).At(-8, 14), Rim)
            .Fill(Out("-70 96, 0 124 ~-0.1, 70 96 ~-0.1, 46 236 ~0.1, 0 262, -46 236 ~0.1"), Rim)
            .Fill(Outline.Bar(-5, 262, 10, 120), Shade).Fill(Outline.Bar(-82, 250, 8, 130), Shade).Fill(Outline.Bar(74, 250, 8, 130), Shade)
            .Fill(Outline.Bar(-70, 338, 62, 46), Ink).Fill(Outline.Bar(8, 338, 62, 46), Ink)
            .Fill(Outline.Circle(9).At(-100, 170), Rim).Fill(Outline.Circle(7).At(-108, 214), Rim)
            .Fill(Outline.Circle(9).At(100, 170), Rim).Fill(Outline.Circle(7).At(108, 214), Rim),
        Out("-8 -110, -60 -140, -112 -180, -124 -385 ^3 34 0 0.9, -92 -385, -78 -318, -60 -385, -40 -385, -28 -318, -14 -385, -4 -385"),
        Out("8 -110, 4 -385, 14 -385, 28 -318, 40 -385, 60 -385, 78 -318, 92 -385, 124 -385, 112 -180 ^3 34 0 0.1, 60 -140"),
        Out("-60 -130, 60 -130, 132 -150, 126 -92, 92 -66, 84 30, 100 76, 132 130, "
            + "140 385, -140 385, -132 130, -100 76, -84 30, -92 -66, -126 -92, -132 -150"));

    /// <summary>WICKED: it puts out its tongue, and the one above fits into it.</summary>
    public static readonly SongBody Tooth = new(
        ENEMY_GIANT_TOOTH,
        sketch => sketch
            .Fill(Out("-76 -330, -50 -362 ~0.2, -24 -340 ~0.2, 0 -262, 24 -340, 50 -362 ~0.2, 76 -330 ~0.2, "
                + "102 -200 ~0.06, 94 -44, 59 -4, 0 -64, -59 -4, -94 -44, -102 -200"), Strike)
            .Fill(Out("-94 22, -59 82, 0 22, 59 82, 94 22, 102 190, 76 330 ~0.06, 50 362 ~0.2, 24 340 ~0.2, 0 276, -24 340, -50 362 ~0.2, -76 330 ~0.2, "
                + "-102 190 ~0.06"), Strike)
            .Fill(Outline.Circle(15).At(-38, 128), Ink).Fill(Outline.Circle(15).At(38, 128), Ink)
            .Fill(Out("-66 96, -16 112, -18 122, -66 108"), Ink).Fill(Out("66 96, 66 108, 18 122, 16 112"), Ink)
            .Fill(Out("-56 168, 56 168, -56 168 ~0.42"), Ink).Fill(Out("-4 184, 44 180, 44 226 40 262 18 262, -4 262 -8 226 -4 184"), Cream)
            .Fill(Outline.Bar(17, 192, 6, 44), Shade),
        Out("-52 -385, 52 -385, 102 -336 ~0.2, 128 -200 ~0.06, 118 -30, 59 36, 0 -30, -59 36, -118 -30, -128 -200, -102 -336 ~0.06, -52 -385 ~0.2"),
        Out("-118 -16, -59 50, 0 -16, 59 50, 118 -16, 128 190, 102 336 ~0.06, 52 385 ~0.2, -52 385, -102 336 ~0.2, -128 190 ~0.06"));

    /// <summary>LEGACY: a white key between two black ones, with a doily on it.</summary>
    public static readonly SongBody Key = new(
        ENEMY_GIANT_KEY,
        sketch => sketch
            .Fill(Outline.Bar(-52, -385, 24, 505), Ink).Fill(Outline.Bar(28, -385, 24, 505), Ink)
            .Fill(Outline.Bar(-52, 92, 24, 28), Shade).Fill(Outline.Bar(28, 92, 24, 28), Shade)
            .Fill(Outline.Star(12, 50, 40).At(0, 214), Rim).Fill(Outline.Ring(30, 24).At(0, 214), Body).Fill(Outline.Star(6, 16, 7).At(0, 214), Body)
            .Fill(Outline.Bar(-50, 318, 100, 42), Shade),
        Out("-61 -385, 61 -385, 61 362, 40 385 ~0.2, -40 385, -61 362 ~0.2"));

    /// <summary>FIRST_CRUSH: a steel boot on a very long leg, and wings at its heel.</summary>
    public static readonly SongBody Boot = new(
        ENEMY_GIANT_BOOT,
        sketch => sketch
            .Fill(Outline.Bar(-108, -30, 172, 34), Shade)
            .Fill(Outline.Bar(-14, -385, 10, 355), Shade)
            .Fill(Out("-110 336, 186 336, 186 385, -110 385"), Shade)
            .Fill(Outline.Bar(-84, 336, 26, 49), Ink).Fill(Outline.Bar(-28, 336, 26, 49), Ink).Fill(Outline.Bar(28, 336, 26, 49), Ink)
            .Fill(Outline.Bar(84, 336, 26, 49), Ink).Fill(Outline.Bar(140, 336, 26, 49), Ink)
            .Fill(Out("96 234, 150 254 ~0.1, 182 322 ~0.2, 84 322"), Rim)
            .Fill(Outline.Bar(-6, 40, 62, 12), Rim).Fill(Outline.Bar(-4, 84, 62, 12), Rim).Fill(Outline.Bar(0, 128, 62, 12), Rim)
            .Fill(Outline.Bar(6, 172, 62, 12), Rim),
        Out("-96 -385, 56 -385, 64 -30, 66 170, 100 226, 160 244 ~0.08, 190 320 ~0.2, 190 385, -112 385, -112 -30"))
    {
        // Both wings hang at x -96, 16 units inside the left edge of the boot at -112, so their
        // roots stay on the leg while they beat. BodyArt starts a swing at minus the given
        // degrees: the upper wing begins at -16 and the lower one at 16, and they move against
        // each other. They need the same number of steps, 14, to stay in time; with different ones
        // they would drift apart.
        Lives =
        [
            new(-96, 150, 16, 14, new Sketch().Strike(Out("0 0, -40 -96 -130 -120 -134 -58, -136 -14 -70 -4 0 0"), 5, false)
                .Fill(Outline.Circle(15).At(-92, -62), Shade)),
            new(-96, 160, -16, 14, new Sketch().Strike(Out("0 0, -60 0 -112 24 -98 66, -84 104 -26 66 0 0"), 5, false)
                .Fill(Outline.Circle(11).At(-66, 46), Shade)),
        ],
    };

    /// <summary>
    /// Lazy, because the list reads static fields of a partial class, and C# sets no order for
    /// field initializers between the declarations of such a class. Built at once, it could meet
    /// bodies that are still null; on first use they have all been set. Lazy also keeps an
    /// exception thrown by the list, so after one failure every later access fails the same way.
    /// </summary>
    static readonly Lazy<Dictionary<string, SongBody>> ALL = new(list);

    /// <summary>
    /// A body must be named here to be drawn by BodyArt or found by Of; declaring its field is not
    /// enough. The key is the id of its look, so two bodies with the same id make ToDictionary
    /// throw, and so does a null id, since the exclamation mark only quiets the compiler. The cast
    /// gives the bracketed list a type, without which no extension method could be called on it.
    /// </summary>
    static Dictionary<string, SongBody> list() => ((SongBody[])
    [
        Rocket, Meteor, Deer, Tooth, Key, Boot, Shirt, Train, Fox, Gear, Shoe, Star, Drum, Knight, Clock, Leaf, Pigeon, Letter, Line, Angler, Horse,
        Bloom, Petal, Maw, Rook, Drill, Chandelier, Saw, Portrait, Ship, Apple, Cloche, Snail,
        Toast, Guest, Mirror, Waterfall, Dancer, Trolley, Bouquet, Column, Elbow, GoodShoe,
        Minnow, Blade, OtherBlade, Doll, Bat, Boulders, Tub, Duck, EggCup, Curtain, Boulder, Jaw, OilCan, Spinner, Tomato, Radish,
        Keycaps, Escape, SpaceBar, Fridge, Match, DancingStar, Rented,
    ]).ToDictionary(body => body.Look.id!);

    /// <summary>
    /// The first read builds the dictionary. What comes back is its values, whose order a
    /// Dictionary does not promise, so nothing should depend on which body comes first.
    /// </summary>
    public static IEnumerable<SongBody> All => ALL.Value.Values;
    /// <summary>
    /// Compares ids, not instances, so another look with the same id finds the same body. An id
    /// that is not in the list throws KeyNotFoundException rather than giving null.
    /// </summary>
    public static SongBody Of(ModelFlashAnimation look) => ALL.Value[look.id!];
}
