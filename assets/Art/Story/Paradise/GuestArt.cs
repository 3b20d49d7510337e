using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>
/// The guest whom nobody asked: a paper cutter. Small, it is dull rose and wears a bow tie; it hurts nobody and only wants to ring, too.
/// Grown, it is the press that the last fights know.
/// </summary>
static class GuestArt
{
    public const uint ROSE = 0xFFC7668F, DARK = 0xFF96406A, EDGE = 0xFF6E2A4B, MINT = 0xFF9FE3C8, MINT_EDGE = 0xFF4E9E86;

    /// <summary>Where its board ends.</summary>
    public const float TOP = -96, BOTTOM = 92;

    public static readonly (float X, float Y, float Radius)[] EYES = [(-55, -40, 31), (46, -38, 45)];

    /// <summary>How large it is on the map: when it comes, and when it has had enough.</summary>
    public const float SMALL = 0.6f, GROWN = 0.74f;

    // its lever is a lid, a hat, an arm and a blade
    static readonly Poses MOODS = new("""
        smart   lid 0.1 smile 1 open 0 lever -10 looky -0.3 tear.long -1 tear.wide -1
        asleep  lid 1 smile 0.3 open 0 lever 6 tie.long -1 tie.wide -1 squash 0.08 y 8
        wakes   lid 0 lidl 1 smile 0.2 open 0 lever -24 tie.long -1 tie.wide -1 looky -0.8
        hears   lid 0 smile 0.5 open 0.3 lever -46 tie.long -1 tie.wide -1 looky -1 squash -0.06
        glad    lid 0 smile 1 open 0.9 lever -70 tie.long -1 tie.wide -1 looky -0.6 squash -0.1 y -10
        proud   lid 0.4 smile 1 open 0 lever -30 looky -0.2 turn -5 squash -0.06
        bow     lid 0.7 smile 0.8 open 0 lever 8 looky 0.8 lookx -0.6 turn -20 squash 0.1
        hand    lid 0 smile 1 open 0.4 lever -146 lookx -0.9 turn -4
        waits   lid 0.14 smile 0.6 open 0 lever -150 lookx -0.9 turn -6
        doubts  lid 0.2 tilt -12 smile -0.3 open 0 lever -120 lookx -0.9 turn -2
        sees    lid 0 smile 1 open 0.9 lever -50 looky -1 lookx 0.2 squash -0.08
        aims    lid 0.2 smile 1 open 0.2 lever 26 looky -1 lookx 0.2 squash 0.14
        rings   lid 0 smile 1 open 1 lever -96 looky -1 squash -0.16 y -60
        oops    lid 0 pupil -0.5 smile -0.2 open 0.3 mouth -0.6 lever -92 looky -0.2
        left    lid 0 pupil -0.4 smile -0.4 open 0 lever -60 lookx -1 looky 0.3
        right   lid 0 pupil -0.4 smile -0.4 open 0 lever -50 lookx 1 looky 0.3
        sinks   lid 0.36 tilt -24 smile -0.9 open 0 lever 4 looky 0.8 squash 0.08 y 6
        weeps   lid 0.5 tilt -28 smile -1 open 0 lever 8 looky 0.9 squash 0.12 y 10 tie.long -1 tie.wide -1 tear.long 0 tear.wide 0
        sobs    lid 0.8 tilt -28 smile -1 open 0.6 lever -6 looky 0.9 squash 0.02 tie.long -1 tie.wide -1 tear.long 0.4 tear.wide 0.1
        glares  lid 0.24 tilt 26 smile -0.9 open 0 lever 0 lookx -0.9 tie.long -1 tie.wide -1
        snips   lid 0.5 smile 1 open 0 lever 6 looky -0.2 squash 0.1 tie.long -1 tie.wide -1
        """);

    /// <summary>Of the paper that it cuts.</summary>
    public static VectorPath Tie => Outline.Polygon(-44, -22, 0, -6, 44, -22, 44, 22, 0, 6, -44, 22).Soft(6);

    public static Figure Small(Document book, Poses? moods = null)
    {
        var guest = new Figure(book, "GUEST", moods ?? MOODS) { Edge = EDGE, Thickness = 8 };
        AddLever(guest);
        AddBoard(guest, "board", TOP, BOTTOM).Shade(Outline.Bar(-160, 52, 320, 60), DARK);
        AddFace(guest, "board").Mouth("board", -2, 40, 80, DARK);
        guest.InFront().Add("tie", Tie, MINT, 0, 88).Shade(Outline.Circle(11), MINT_EDGE);
        guest.Add("tear", Cuts.Drop(48, 2, 14), Rim, -52, -8);
        return guest;
    }

    public static void AddLever(Figure guest, string? on = null) =>
        guest.Add("lever", "-22 -30, 186 -30, 206 -46 272 -48 280 -14, 274 18 214 12 200 0, 196 22, -4 22, -22 8", DARK, -100, TOP, on, -6)
            .Shade(Outline.Bar(-4, -6, 201, 30), Palette.Rest).Shade(Outline.Bar(-4, 2, 201, 30), Rim);

    /// <summary>All of it or a part, with a ruler along its top.</summary>
    public static Limb AddBoard(Figure guest, string name, float top, float bottom, string? on = null)
    {
        float high = Half(top), low = Half(bottom);
        var board = guest.Add(name, Outline.Polygon(-high, top, high, top, low, bottom, -low, bottom).Soft(10), ROSE, 0, 0, on);
        for (var mark = 0; mark < 9; mark++) board.Shade(Outline.Bar(mark * 23 - 80, TOP, 4, mark % 4 == 0 ? 18 : 11), DARK);
        return board;
    }

    /// <summary>It gets wider towards its foot.</summary>
    public static float Half(float y) => 116 + 12 * (y - TOP) / (BOTTOM - TOP);

    public static Figure AddFace(Figure guest, string on)
    {
        foreach (var (x, y, radius) in EYES) guest.Eye(on, x, y, radius, x < 0 ? -1 : 1, DARK);
        guest.Add("screw", Outline.Circle(9), Rim, -100, TOP + 4, on);
        return guest;
    }
}
