/*
 * Stages the guest biting off half of the bell, drawn in three layers: the dark throat, the piece
 * of bell, and the jaws in front. Draw plays throat and jaws with the same poses and the same list
 * of moves, so the opening behind fits the mouth before it. The piece has its own path, timed to
 * the same bite frames. The red that rises afterwards is a stack of strips which addRed lays over
 * jaw and skull.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.GuestArt;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The cause of all that follows: the guest opens as a press does, and swallows half of the bell. One sees it, large and golden, until it is behind the
/// teeth; then its cheeks, and then the colour that rises in it.
/// </summary>
static class SwallowArt
{
    /// <summary>Where its upper half meets the lower one.</summary>
    const float LIP = 40;
    // it reddens with the music
    const int BITES = 1108, SHUTS = 1130, GULPS = 1150, STRIPS = 8;
    /// <summary>
    /// Both the name of the upper board and the sign by which addRed knows that there are eyes to
    /// leave free.
    /// </summary>
    const string SKULL = "skull";

    /// <summary>
    /// The poses for throat and jaws alike. A value that a figure has no use for does no harm: the
    /// throat reads head.y, the jaws also cheeks and red.
    /// </summary>
    static readonly Poses MOODS = new("""
        glares  lid 0.24 tilt 26 lookx -0.9 lever 0
        gapes   lid 0 tilt 16 lookx -0.6 looky 1 lever -60 head.y -190 head 0
        bites   lid 0.5 tilt 24 looky 1 lever -16 head.y -112 squash 0.06
        shut    lid 0.7 tilt 24 looky 0.9 lever 4 cheeks 1 squash 0.14
        chews   lid 0.24 tilt 24 looky 0.5 lever -10 head.y -16 head 3 cheeks 1
        gulps   lid 0.9 tilt 20 lever 6 squash 0.18 cheeks 0.3
        swells  lid 0 tilt 26 pupil -0.6 lever -50 size 0.3 red 1
        """);

    /// <summary>Told from back to front: throat, corner, jaws.</summary>
    public static void Draw(Symbol scene, VectorPath half, int from, int to, float x, float y)
    {
        var book = scene.Document;
        // The bite has fixed frames, the ends come from the caller. For the moves to stay in
        // order, from must be below 1090 and to above 1156.
        var moves = $"{from} glares {from + 10} gapes! {BITES - 8} gapes {BITES} bites! {BITES + 8} gapes {SHUTS} shut! {SHUTS + 8} chews {SHUTS + 14} shut "
            + $"{GULPS} gulps! {GULPS + 6} gulps {to} swells";
        var throat = new Figure(book, "GUEST_THROAT", MOODS) { Edge = Ink, Thickness = 0 };
        // The bar stands on its foot and stretches upwards as the head lifts. With head.y at -190
        // it is 2 times its height, at -16 it is 0.26, and with the head down 0.1 is left, hidden
        // behind the teeth.
        throat.Add("throat", Outline.Bar(-104, -100, 208, 100), Ink).Placed(pose => new Spot(0, LIP + 8, 1, 0.1f - pose["head.y"] / 100));
        scene.Act(throat, from, to, moves).At(x, y).Scale(SMALL);
        var piece = new Sketch().Card(half, Gold, GoldEdge, 12);
        // It tips upright, shrinks as it goes in, and is gone at SHUTS, when the jaws close over
        // it. Since it lies between the two figures, the teeth cover it without any mask.
        scene.Put(piece).During(from, SHUTS).At(x - 134, y)
            .To(from + 12, Ease.EaseOutQuad).At(x - 150, y - 80).Turn(60)
            .To(BITES - 4, Ease.EaseInQuad).At(x - 24, y + 2).Turn(84).Scale(0.9f)
            .Hold(BITES).To(BITES + 10).At(x + 2, y + 8).Turn(90).Scale(0.8f)
            .Hold(SHUTS - 4).To(SHUTS).At(x, y + 20).Scale(0.5f, 0.7f);
        scene.Act(jaws(book), from, to, moves).At(x, y).Scale(SMALL);
    }

    static Figure jaws(Document book)
    {
        var jaws = new Figure(book, "GUEST_JAWS", MOODS) { Edge = EDGE, Thickness = 8 };
        // Cheeks have size zero unless a pose puffs them up, so they show in shut and chews, and a
        // little in gulps.
        foreach (var side in new[] { -1, 1 })
            jaws.Add("cheek" + side, Outline.Ellipse(46, 36), ROSE).Placed(pose => new Spot(side * 106, LIP + 4, pose["cheeks"], pose["cheeks"]));
        // Teeth go in before their board, which then covers their roots. The same holds for the
        // upper row below.
        jaws.Add("low", teeth(), Cream, 0, LIP - 4);
        AddBoard(jaws, "jaw", LIP, BOTTOM).Shade(Outline.Bar(-160, 52, 320, 60), DARK);
        addRed(jaws, "jaw", LIP, BOTTOM, 0, 0.3f);
        // An empty part that serves as a joint: upper teeth, lever and skull hang from it and move
        // when a pose moves the head.
        jaws.InFront().Add("head", null, new Sketch());
        AddLever(jaws, "head");
        jaws.Add("high", teeth(), Cream, 0, LIP + 4, "head");
        AddBoard(jaws, SKULL, TOP, LIP, "head");
        AddFace(jaws, SKULL);
        addRed(jaws, SKULL, TOP, LIP, 0.3f, 1);
        return jaws;
    }

    static VectorPath teeth()
    {
        var row = new VectorPath[6];
        // Six teeth, 30 wide and 35 apart, with centres from -87.5 to 87.5, so the row is even
        // about the middle.
        for (var i = 0; i < row.Length; i++) row[i] = Outline.Box(30, 40).Soft(6).At((i - 2.5f) * 35, 0);
        return Curves.Join(row);
    }

    /// <summary>It fills from its foot, strip by strip, around its eyes.</summary>
    static void addRed(Figure jaws, string on, float top, float bottom, float from, float to)
    {
        // The jaw takes red from 0 to 0.3 and the skull from 0.3 to 1, so the colour climbs
        // through both as one. The two limits must differ, as the filling divides by their
        // distance.
        var high = (bottom - top) / STRIPS;
        for (var i = 0; i < STRIPS; i++)
        {
            float low = bottom - i * high, wide = Half(low), share = i / (float)STRIPS, start = from + (to - from) * share;
            // One unit taller than its share, so that no line shows between two full strips.
            var strip = new Sketch(Outline.Polygon(-wide + 1, -high - 1, wide - 1, -high - 1, wide, 0, -wide, 0), Strike);
            // Eyes are given in the board's coordinates and the strip starts at its own foot,
            // hence y - low. The hole is 16 percent wider than the eye.
            if (on == SKULL) foreach (var (x, y, radius) in EYES) strip.Cut(Outline.Circle(radius * 1.16f).At(x, y - low));
            // A strip grows from its foot while red passes its share. For the fifth strip of the
            // skull, start is 0.65 and it is full at 0.7375; at red 0.7 it stands at 0.57.
            jaws.Add($"{on}_red{i}", null, strip, 0, low, on)
                .Placed(pose => new Spot(0, low, 1, Math.Clamp((pose["red"] - start) * STRIPS / (to - from), 0, 1)));
        }
    }
}
