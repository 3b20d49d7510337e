/*
 * Builds the small guest as a figure with named poses, and the outline that its picture and holes
 * are cut to. Build takes the body from GuestArt and adds an arm with an elbow; Press puts that
 * figure into a shot with its feet on a given floor. The pose text and the arm belong together, as
 * poses steer parts by name: "upper" and "fore" must exist under just these names. Cut is drawn
 * apart from the figure, by hand, so a change to the body or to the "fits" poses does not reach
 * it.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>The guest when all is over, small again. It lost its tie in the quarrel, and has an elbow for pointing at itself.</summary>
static class LastGuest
{
    /// <summary>
    /// The first line of the pose text, and the state that the moods depart from. For long and
    /// wide, -1 shrinks a part to nothing and 0 is its full size, as "arm" shows when it trades the
    /// lever for the two halves. So tear, upper and fore are hidden here, and a mood that needs the
    /// elbow has to hide the lever and bring out both halves itself.
    /// </summary>
    const string REST = "rest lid 0.2 smile 0 open 0 lever -6 tear.long -1 tear.wide -1 upper.long -1 upper.wide -1 fore.long -1 fore.wide -1";

    /// <summary>
    /// One mood a line: a name, then pairs of part and value. The empty line at the top is needed:
    /// it gives the text a leading line break, without which "breath" would run on in the line of
    /// REST. A backslash is no escape in a raw string, so it reaches Poses as text, where a long
    /// mood goes on in the next line. Moods with a "b" twin are made to be swayed between, as
    /// "shakes" with lever -176 and "shakesb" with -180. The four "fits" moods keep the lever at
    /// -58, since the one outline in Cut has to suit them all.
    /// </summary>
    const string MOODS = """

        breath    lid 0.3 smile 0 open 0 lever -4 squash 0.03 y 3
        alone     lid 0.5 tilt -26 smile -0.9 open 0 lever 5 looky 0.7 lookx -0.3 squash 0.06 y 6
        sigh      lid 0.62 tilt -28 smile -0.9 open 0.1 lever 8 looky 0.9 lookx -0.3 squash 0.12 y 11
        weeps     lid 0.44 tilt -28 smile -1 open 0 lever 4 looky 0.9 lookx -0.5 squash 0.07 y 7
        blinks    lid 1 tilt -10 smile -0.8 open 0 lever 4 looky 0.6 lookx -0.5 squash 0.06 y 6
        notices   lid 0 smile -0.3 open 0 lever -12 looky 0.7 lookx -0.8 squash -0.02
        peeks     lid 0.04 pupil -0.1 smile 0 open 0 lever -60 lookx 0 looky 0
        peeksl    lid 0.04 pupil -0.1 smile 0.2 open 0 lever -66 lookx -0.9 looky 0.1
        peeksr    lid 0.04 pupil -0.1 smile 0.2 open 0 lever -66 lookx 0.9 looky 0.2
        curious   lid 0 smile 0.3 open 0.1 lever -30 lookx -0.9 looky 0.1 turn -4 squash -0.04
        counts    lid 0.1 smile 0.2 open 0.1 lever -30 lookx -0.5 looky 0.3 turn -3 squash -0.02
        offers    lid 0 pupil 0.08 smile 0.2 open 0 lever -189 lookx -0.9 looky 0.1 squash -0.02
        arm       lid 0 pupil 0.08 smile 0.2 open 0 lever.long -1 lever.wide -1 upper.long 0 upper.wide 0 fore.long 0 fore.wide 0 \
                  upper -195 fore 0 fore.wide -0.3 lookx -0.9 looky 0.1 squash -0.02
        me        lid 0 pupil 0.08 smile 0.4 open 0 lever.long -1 lever.wide -1 upper.long 0 upper.wide 0 fore.long 0 fore.wide 0 \
                  upper -195 fore -131 lookx -0.8 looky 0.1 squash -0.03
        metoo     lid 0 pupil 0.12 smile 0.8 open 0 lever.long -1 lever.wide -1 upper.long 0 upper.wide 0 fore.long 0 fore.wide 0 \
                  upper -200 fore -118 lookx -0.9 looky 0 squash -0.05 turn -3
        hopes     lid 0 pupil 0.12 smile 0.8 open 0.2 lever -50 lookx -0.9 looky 0 turn -5 squash -0.06
        searches  lid 0 pupil -0.1 smile 0 open 0.1 lever -40 lookx -0.9 looky 0.3
        searchesr lid 0 pupil -0.1 smile -0.2 open 0.1 lever -36 lookx -0.3 looky 0.4
        sinks     lid 0.4 tilt -26 smile -0.9 open 0 lever 4 looky 0.9 lookx -0.4 squash 0.1 y 10
        turns     lid 0.6 tilt -26 smile -0.9 open 0 lever 8 looky 0.8 lookx 0.8 squash 0.08 y 8 turn 4
        trudgea   lid 0.56 tilt -26 smile -0.9 open 0 lever 10 looky 0.9 lookx 0.6 turn 5 squash 0.05 y 4
        trudgeb   lid 0.56 tilt -26 smile -0.9 open 0 lever 4 looky 0.9 lookx 0.6 turn -4 squash 0.1 y 9
        hand      lid 0.1 tilt -10 smile 0 open 0 lever -178 lookx -0.9 looky 0.2
        handlow   lid 0.3 tilt -18 smile -0.3 open 0 lever -190 lookx -0.9 looky 0.6 squash 0.03 y 3
        shakes    lid 0.1 tilt -12 smile -0.1 open 0.06 lever -176 lookx -0.9 looky 0.1
        shakesb   lid 0.1 tilt -12 smile -0.1 open 0.06 lever -180 lookx -0.9 looky 0.1
        startled  lid 0 pupil -0.36 smile -0.2 open 0.3 mouth -0.4 lever -176 lookx -0.9 looky 0 squash -0.04
        touched   lid 0.06 tilt -14 pupil 0.14 smile 0.7 open 0.24 lever -178 lookx -0.9 looky 0.2
        turned    lid 0 pupil 0 smile 0.2 open 0 lever -24 lookx -0.9 looky -0.1
        knows     lid 0 pupil -0.3 smile 0 open 0.5 mouth -0.4 lever -44 lookx -0.9 looky -0.1 squash -0.06
        smiles    lid 0.1 tilt -10 pupil 0.16 smile 1 open 0.5 lever -56 lookx -0.9 looky 0 squash -0.05 turn -4
        beams     lid 0 pupil 0.1 smile 1 open 0.9 lever -66 lookx -0.6 looky -0.2 squash -0.08 y -6
        laughs    lid 0.8 smile 1 open 1 lever -80 squash -0.1 y -8
        laughsb   lid 0.9 smile 1 open 0.8 lever -60 squash 0.06 y 4
        whee      lid 0 smile 1 open 1 lever -150 lookx -0.8 looky 0.3 squash -0.06
        wheeb     lid 0 smile 1 open 0.9 lever -168 lookx -0.9 looky 0.4
        pulled    lid 0.1 smile 0.6 open 0.3 lever -206 lookx -0.9 looky 0.3 turn -7 squash -0.04
        braces    lid 0.5 smile 0.3 open 0 lever -206 lookx -0.9 looky 0.4 turn 6 squash 0.08 y 6
        stuck     lid 0.1 pupil -0.3 smile -0.3 open 0.3 mouth -0.3 lever -176 lookx -0.8 looky 0
        strains   lid 0.9 tilt 16 smile -0.7 open 0 lever -184 squash 0.08
        held      lid 0 smile 1 open 1 lever -154 lookx -0.8 looky 0.3 squash -0.04
        heldb     lid 0.2 smile 1 open 0.6 lever -154 lookx -0.4 looky 0.8 squash 0.03
        dragged   lid 0.5 tilt -26 smile -0.9 open 0 lever -176 looky 0.8 lookx 0.8 squash 0.06 y 6 turn 4
        draggedb  lid 0.5 tilt -26 smile -0.9 open 0 lever -180 looky 0.8 lookx 0.8 squash 0.1 y 10 turn -3
        jerked    lid 0 pupil -0.3 smile -0.2 open 0.3 mouth -0.4 lever -178 lookx -0.9 looky 0 turn -8 squash -0.05
        ferry     lid 0.1 smile 1 open 0.6 lever 4 lookx -0.8 looky 0.1 squash -0.03
        ferryb    lid 0.3 smile 1 open 0.3 lever 4 lookx -0.8 looky 0.4 squash 0.05 y 5
        looksback lid 0 pupil -0.3 smile 0 open 0 lever 4 lookx 0.9 looky -0.1
        heavy     lid 0.36 tilt -24 smile -0.5 open 0 lever 4 looky 0.9 lookx -0.2 squash 0.05 y 5
        gulp      lid 0 pupil -0.4 smile -0.3 open 0.2 mouth -0.4 lever 4 lookx -0.9 looky -0.3 squash -0.02
        proud     lid 0.3 smile 1 open 0 lever -40 lookx -0.6 looky -0.4 turn -6 squash -0.06
        hopa      lid 0.1 smile 1 open 0.7 lever -84 lookx -0.9 looky 0.2 turn -10 squash -0.08
        hopb      lid 0.3 smile 1 open 0.3 lever -20 lookx -0.9 looky 0.3 turn 4 squash 0.12 y 8
        awe       lid 0 pupil 0.1 smile 0.2 open 0.5 mouth -0.4 lever -30 looky 0.9 lookx -0.3
        ashamed   lid 0.42 tilt -24 smile -0.4 open 0 lever -4 looky 0.9 lookx -0.2 squash 0.04 y 4
        bow       lid 0.8 tilt -16 smile -0.5 open 0 lever 6 looky 1 lookx -0.6 turn -20 squash 0.06
        trembles  lid 0.16 tilt -22 pupil -0.2 smile -0.6 open 0.1 lever -177 lookx -0.9 looky 0
        fears     lid 0 pupil -0.42 smile -0.8 open 0 lever -171 lookx -0.9 looky 0
        fearsb    lid 0 pupil -0.42 smile -0.8 open 0 lever -173 lookx -0.9 looky 0
        dares     lid 0.1 pupil -0.1 smile -0.2 open 0 lever -172 lookx -0.9 looky -0.4
        cuts      lid 0 pupil -0.3 smile -0.5 open 0 lever -172 lookx -0.9 looky 0.1
        fits      lid 0 smile 0.9 open 0 lever -58 lookx -0.3 looky -0.2
        fitsnods  lid 1 smile 1 open 0 lever -58
        fitslaugh lid 1 smile 1 open 1 lever -58
        fitsback  lid 0 smile 1 open 0.6 lever -58 lookx 0.3 looky 0
        up        lid 0 smile 0.2 open 0.1 lever -40 looky -1 lookx 0 squash -0.05
        crouch    lid 0.2 smile 0 open 0 lever -6 looky -0.6 lookx 0 squash 0.16 y 15
        leap      lid 0 smile 0.3 open 0.2 lever -76 looky -0.9 lookx 0 squash -0.1
        holds     lid 0 pupil -0.2 smile 0 open 0 lever -20 looky -1 lookx 0
        crowned   lid 0.1 tilt -12 pupil 0.14 smile 1 open 0.4 lever -56 looky -0.7 lookx 0
        cheers    lid 0 smile 1 open 1 lever -90 looky -0.2 lookx 0.2 squash -0.1 y -8
        cheersb   lid 0.2 smile 1 open 0.8 lever -50 looky 0 lookx -0.4 squash 0.06 y 5
        rings     lid 0 smile 1 open 0.8 lever -34 looky -0.9 lookx 0.8 squash -0.1 y -8
        aims      lid 0.2 smile 0.6 open 0 lever 6 looky -0.9 lookx 0.8 squash 0.08 y 7
        bliss     lid 1 smile 1 open 0 lever -30 squash 0.02 y 2
        puzzled   lid 0.1 lidr 0.3 smile -0.3 open 0 lever -20 lookx 0.8 looky -0.2 turn 5
        """;

    /// <summary>
    /// The tie is hidden by adding to the rest line, before the line break that opens MOODS. No
    /// mood mentions the tie, so none brings it back. Both sets are parsed once and shared by the
    /// figures built from them.
    /// </summary>
    static readonly Poses BARE = new(REST + " tie.long -1 tie.wide -1" + MOODS), SMART = new(REST + MOODS);

    public static Figure Build(Document book, bool hasTie = true)
    {
        // The flag only picks the pose set; the parts added below are the same with and without a
        // tie.
        var press = GuestArt.Small(book, hasTie ? SMART : BARE);
        // its lever once more, in two halves
        press.Add("upper", Outline.Bar(-18, -20, 186, 36).Soft(17), GuestArt.DARK, -100, GuestArt.TOP).Shade(Outline.Bar(10, 2, 130, 30), Rim);
        // Hangs on "upper", so that part has to be added first, and its angle counts from there:
        // in "me" the upper half is at -195 and the elbow bends a further -131, back towards the
        // body. The joint is at 150 while the upper half ends at 168, and this half starts at -18.
        // Both thus reach 18 past the joint, about half their thickness, and the elbow stays
        // closed when it bends.
        press.Add("fore", Curves.Join(Outline.Bar(-18, -20, 170, 36).Soft(17), Outline.Ellipse(42, 30).At(162, -4)), GuestArt.DARK, 150, 0, "upper")
            .Shade(Outline.Bar(18, 2, 96, 14), Rim).Shade(Outline.Circle(9), Rim);
        return press;
    }

    /// <summary>From its middle down to the ground.</summary>
    public const float FOOT = 100;

    /// <summary>From its middle to the end of its blade, when it "cuts".</summary>
    public const float TIP_X = -378, TIP_Y = -92;

    /// <summary>What its picture, its hole and its place in the card are cut to: board and raised lever in one line. "fits" stands like that.</summary>
    public static VectorPath Cut { get; } = cut();

    /// <summary>
    /// Goes up the left side of the board, out along the upper side of the lever, round its tip,
    /// back along the underside, and down the right side. The two are one line without a crossing,
    /// so it can serve as a hole as well as a picture. It runs once, for Cut.
    /// </summary>
    static VectorPath cut()
    {
        // The lever's angle in radians. As y grows downwards, a negative turn raises it to the
        // upper right. It must not be a multiple of 180 degrees, as the sine is a divisor below.
        const float turn = -64 * MathF.PI / 180, jointX = -100, jointY = -96;
        // Turns a point of the lever, given as if it lay flat with its joint at 0, and moves it to
        // the joint on the board. The tip at (280, -14) comes out at about (10, -354).
        var (sin, cos) = MathF.SinCos(turn);
        (float X, float Y) on(float x, float y) => (jointX + x * cos - y * sin, jointY + x * sin + y * cos);
        var path = new VectorPath().MoveTo(-128, 92).LineTo(-116, -84);
        void line(float x, float y) => path.LineTo(on(x, y).X, on(x, y).Y);
        // It is enough to turn the control points: a Bezier curve turns along with them.
        void curve(float x, float y, float otherX, float otherY, float endX, float endY) =>
            path.CubicTo(on(x, y).X, on(x, y).Y, on(otherX, otherY).X, on(otherX, otherY).Y, on(endX, endY).X, on(endX, endY).Y);
        line(-4, -30);
        line(186, -30);
        // The two curves meet at (280, -14), the far end of the lever, and form its rounded tip.
        curve(206, -46, 272, -48, 280, -14);
        curve(274, 18, 214, 12, 200, 0);
        line(196, 22);
        // down to where it lies on the board
        line(-22 * cos / sin, 22);
        // The path has come back to the board's top. At x = -22 * cos / sin, about 10.7 along the
        // lever, the turned point has x * sin + 22 * cos = 0, which leaves just jointY, -96. So
        // the line to (116, -96) is level, at any angle for which the sine isn't 0. If the height
        // of the joint changes, this -96 has to follow.
        return path.LineTo(116, -96).LineTo(128, 92).Close();
    }

    /// <summary>Its feet on the floor.</summary>
    public static Piece Press(this Symbol shot, float x, float floor, float size, string poses, bool hasTie = true, float from = 0,
        float to = float.MaxValue) =>
        shot.Plays(Build(shot.Document, hasTie), poses, from, to).At(x, floor - FOOT * size).Scale(size);
}
