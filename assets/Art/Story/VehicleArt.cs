using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Friends that one travels with: a party hat that fell upside down and sails, and a pinwheel that flies when there is wind.</summary>
static class VehicleArt
{
    const uint SKY = 0xFF7FCBEF, SKY_DARK = 0xFF58AEDD, SKY_EDGE = 0xFF2D6E9C, SAIL = 0xFFF4B988, MAST = 0xFFA9633A, TONGUE = 0xFFE58A6B;
    const uint LEAF = 0xFF9FE3C8, LEAF_FOLD = 0xFF6FC4A6, LEAF_EDGE = 0xFF3F9A80;

    public static Figure Boat(Document book)
    {
        var boat = new Figure(book, "BOAT", new Poses("""
            happy   smile 1 open 0.6 turn -4 sails 3 looky -0.2
            breath  smile 1 open 0.4 turn 5 sails -4 y 6
            proud   smile 0.8 open 0 lid 0.36 tilt 18 turn -12 sails -8
            scared  smile -0.6 open 0.4 mouth -0.3 looky -0.8 turn 3 sails 30 squash -0.05
            """)) { Edge = SKY_EDGE, Thickness = 12, Usual = (160, 140) };
        boat.Add("mast", Outline.Bar(-5, -190, 10, 200), MAST, -24, -20);
        boat.Add("sail", "0 -176, 104 -116 ~0.05, 0 -96 ~-0.04", Cream, -18, -24).With("sails").Late(4);
        boat.Add("jib", "0 -86, 128 -14 ~0.06, 0 -6 ~-0.04", SAIL, -18, -22).With("sails").Late(8);
        boat.InFront().Add("hull", "-180 -24, 176 -40, 96 100 ~0.03, -90 100 ~0.06, -180 -24 ~0.03", SKY).Shade("-30 -60, 200 -60, 200 120, -90 120", SKY_DARK);
        return boat.Eye("hull", 26, 14, 19, -1, SKY, true).Eye("hull", 86, 10, 19, 1, SKY, true).Mouth("hull", 56, 44, 44, TONGUE);
    }

    public static Figure Pinwheel(Document book)
    {
        var wheel = new Figure(book, "PINWHEEL", new Poses("""
            happy   smile 1 open 0.6 wheel 0 looky -0.2
            round   smile 1 open 0.6 wheel 360 y -8
            sad     smile -0.8 open 0 lid 0.4 tilt -22 looky 0.7 y 10
            droop   smile -0.8 open 0 lid 0.5 tilt -22 looky 0.8 y 14 wheel 14
            """)) { Edge = LEAF_EDGE, Thickness = 12, Usual = (90, 70), Detail = 0.6f };
        wheel.Add("stick", Outline.Bar(-9, 40, 18, 190), SAIL);
        for (var i = 0; i < 4; i++)
            wheel.Add("blade" + i, "0 0, -14 -150 ~0.08, 116 -96 ~0.14, 0 0 ~0.04", i % 2 == 0 ? LEAF : Cream, 0, 0, null, i * 90)
                .With("wheel").Shade("0 0, 116 -96, 40 -40", i % 2 == 0 ? LEAF_FOLD : TONGUE);
        wheel.InFront().Add("hub", Outline.Circle(66), LEAF);
        return wheel.Eye("hub", -24, -8, 14, -1, LEAF, true).Eye("hub", 24, -8, 14, 1, LEAF, true).Mouth("hub", 0, 18, 38, TONGUE);
    }

    public static void Draw(Document book)
    {
        Boat(book).Waits("FX_BOAT_");
        var wheel = Pinwheel(book);
        wheel.Waits("FX_HELICO_SAD", "sad", "droop");
        wheel.PlayAll("FX_HELICO_", frames => $"1 happy {frames + 1} round");
    }
}
