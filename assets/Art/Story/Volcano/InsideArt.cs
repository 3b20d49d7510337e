using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>What all places in the mountain are made of: a pile of drums, hot wax between them, and mushrooms that hold the lamps.</summary>
static class InsideArt
{
    public static readonly Land Land = Assets.Land.Volcano;
    /// <summary>The wax as it lies far behind: dark, so that it does not call.</summary>
    public static readonly Land Wax = Land with { Far = 0xFFA30F4C, Middle = Shade, Layer2 = 0xFF6E0A3D };

    /// <summary>Of lamps: warm, and nobody is hurt by it.</summary>
    public const uint Light = 0xFFFFE7B0;

    const uint STALK = 0xFFE0C8F5, STALK_FOLD = 0xFFB99BDC, HAT = 0xFFA57BDB, HAT_FOLD = 0xFF7C52B4, BAND = 0xFFFFCF8A;
    /// <summary>Large things are drawn small and enlarged: there is much of them.</summary>
    const float ENLARGED = 3;

    /// <summary>A drum as wide as a walk, from its left to its right end. It stands so deep that nobody sees its foot.</summary>
    public static Piece Shelf(this Plane plane, float left, float right, float y, float deep = 660, int laces = 0)
    {
        var width = right - left;
        if (laces == 0) laces = Math.Max(3, (int)(width / 190));
        return plane.Tier((left + right) / 2, y, width / ENLARGED, width * 1.05f / ENLARGED, deep / ENLARGED, laces, 76 / width).Scale(ENLARGED);
    }

    /// <summary>A lid that swims on the wax, on as many drums as its pile is high.</summary>
    public static Symbol Pile(this Document book, int drums, float width = 150) => book.Once($"INSIDE_PILE{drums}_{width}", pile =>
    {
        var below = new Trails.Look(Land.Tone(2), Land.Tone(0.6f), Land.Tone(2.6f));
        for (var i = drums; i > 0; i--) pile.Put(Trails.Drum(width * 0.9f, below)).At(0, i * width * 0.3f);
        pile.Put(Trails.Drum(width, Trails.Look.Open(Land)));
    });

    /// <summary>It stands on its origin, is 300 high and has never seen the sun.</summary>
    public static Figure Shroom(Document book)
    {
        var shroom = new Figure(book, "SHROOM", new Poses("""
            calm    smile 0.6 left 16 right -16 looky 0.1
            asleep  smile 0.3 lid 1 left 6 right -6 hat 7 squash 0.05
            blinks  smile 0.3 lid 0.55 left 10 right -10 hat 4
            feelsa  smile -0.2 lid 0.3 left 20 right -128 lookx 0.8 looky -0.7 turn 3
            feelsb  smile -0.2 lid 0.3 left 26 right -168 lookx 0.8 looky -0.9 turn 5
            finds   smile 0.8 left 30 right -146 lookx 0.8 looky -0.9 turn 4 squash -0.03
            pulls   smile 0.8 lid 0.2 left 30 right -108 lookx 0.7 looky -0.3 turn 6 squash 0.07
            puzzled smile -0.5 left 40 right -60 lookx 0.6 looky 0.3 tilt -14
            glad    smile 1 open 0.9 left 130 right -130 looky -0.4 hat -4 squash -0.05
            oh      smile -0.6 open 0.7 mouth -0.4 left 120 right -120 looky 0.4 hat -8 squash -0.06
            runs    smile -0.5 open 0.5 left 70 right -100 lookx -0.9 turn -12
            leaps   smile -0.5 open 1 mouth -0.3 left 150 right -150 lookx -0.8 looky 0.5 turn -18 hat -14
            wavea   smile 1 left 150 right -14 lookx -0.9 turn -3
            waveb   smile 1 open 0.5 left 108 right -14 lookx -0.9 turn 2
            sad     smile -0.7 lid 0.3 tilt -22 left 12 right -12 lookx -0.8 squash 0.04 hat 5
            """)) { Edge = HAT_FOLD, Thickness = 8 };
        shroom.Add("body", Outline.Polygon(-46, -150, 46, -150, 54, 0, -54, 0).Pillow(20), STALK).Shade("16 -170, 90 -170, 90 20, 26 20 ~-0.04", STALK_FOLD);
        shroom.Add("left", Cuts.Arm(84, 14, 12), STALK, -44, -78, "body").Under();
        shroom.Add("right", Cuts.Arm(84, 14, 12), STALK_FOLD, 44, -78, "body").Under();
        shroom.Eye("body", -20, -92, 12, -1, STALK, true).Eye("body", 20, -92, 12, 1, STALK, true).Mouth("body", 0, -62, 34, 0xFFF08A9B);
        shroom.InFront().Add("hat", "-118 6, -70 -6 -66 -60 -62 -96, -56 -152 56 -152 62 -96, 66 -60 70 -6 118 6, 60 24 -60 24 -118 6", HAT, 0, -136, "body")
            .Shade("20 -170, 140 -170, 140 40, 34 40 ~-0.05", HAT_FOLD).Shade("-90 -44, 90 -44 ~-0.05, 90 -22, -90 -22 ~0.05", BAND);
        return shroom;
    }
}
