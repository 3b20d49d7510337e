/*
 * Draws the sandbox map, and two clips for its spring. Draw works from back to front: sky and
 * mountain, the place for the water, rock and isles, then the things one can meet, and last the
 * drums. What is seen and what stops a flyer are separate: walls and thorns get their own shapes
 * with numbers of their own, to be kept in line with the scenery by hand.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A sea between two isles and a cave below it: nothing to win here, and everything to try.</summary>
static class SandboxArt
{
    /// <summary>
    /// Where the cave's rock begins. The isles take their height from it too, so that they reach
    /// down to the rock.
    /// </summary>
    const int SEABED = 620;
    static readonly Land land = Land.Isle;

    /// <summary>
    /// The name under which a drum is put on the map, and its place. The start of the name also
    /// decides whether Draw sets a pillar of rock under it.
    /// </summary>
    static readonly (string Name, float X, float Y)[] DRUMS =
    [
        ("nodeBoat0", -560, 300), ("nodeBoat1", -280, 300), ("nodeBoat2", 0, 300), ("nodeHelico0", 1400, 300), ("nodeHelico1", 1640, 300),
        ("nodeHelicoMontagne0", 700, -130), ("nodeToCavernLeft0", 10, 540), ("nodeToCavernRight0", 1640, 560),
        ("nodeCavern0", 20, 800), ("nodeCavern1", 200, 820), ("nodeCavern2", 380, 810), ("nodeCavern3", 560, 830), ("nodeCavern4", 740, 800),
        ("nodeCavern5", 920, 860), ("nodeCavern6", 1100, 760), ("nodeCavern7", 1280, 850), ("nodeCavern8", 1460, 740), ("nodeCavern9", 1640, 810),
    ];

    public static void Draw(Document book)
    {
        var map = book.Symbol(FX_MAP_PROMO_EVENT_SANDBOX_ANIM, Diorama.LOOP);
        map.Put(new Sketch(Outline.Square(100), land.Tone(1.7f))).At(600, 300).Scale(70, 44);
        var far = new Diorama(book, map, land);
        var sky = far.Plane(1.3f, 4, isFlat: true);
        sky.Sun(1120, -140, 80);
        sky.Cloud(300, -60, 280);
        sky.Cloud(1560, 10, 200, 3);
        sky.Cloud(-420, 40, 220, 5);
        // it stands in the sea, and boats pass before it
        far.Plane(2.3f).Tier(700, -116, 240, 460, 800, 7);
        // An empty place between the two dioramas: what is put into it covers the mountain but
        // stays behind the isles.
        map.Put(book.Place(), "waterContainer");

        // It takes over the number of planes already made, so the count goes on across both
        // dioramas.
        var near = new Diorama(book, map, land, first: far.Planes);
        var rock = near.Plane(3.4f);
        // The block is 1000 high after scaling, so a middle at SEABED + 500 puts its upper edge at
        // SEABED.
        rock.Put(new Sketch(Outline.Box(100, 100), land.Tone(4.2f)), 600, SEABED + 500).Scale(44, 10);
        // The ten cave drums get a pillar, its top 16 below the drum's place. The two called
        // nodeToCavern begin otherwise and get none.
        foreach (var (name, x, y) in DRUMS)
            if (name.StartsWith("nodeCavern", StringComparison.Ordinal))
                rock.Tier(x, y + 16, 130, 170, 500);
        var ground = near.Plane(2.9f);
        ground.Tier(-300, 324, 690, 560, SEABED - 290, 9, 0.15f);
        ground.Tier(1700, 324, 690, 560, SEABED - 290, 9, 0.15f);
        ground.Palm(-430, 300, 190);
        ground.Palm(1790, 296, 150, 2);
        // Trails stop some 40 to 50 short of the drums they join: this one runs from -510 to -332
        // between drums at -560 and -280. They do not read DRUMS, so a drum that moves needs its
        // trail moved too.
        ground.Trail(0, -510, 302, -420, 312, -332, 302);
        ground.Trail(0, -230, 302, -140, 312, -54, 302);
        ground.Trail(0, 1452, 302, 1520, 310, 1590, 302);
        // Drawn on the rock's plane, which was made before the ground and so lies behind the
        // isles.
        rock.Trail(0, 6, 360, 12, 440, 10, 500);
        rock.Trail(0, 12, 590, 20, 680, 20, 756);
        rock.Trail(0, 1640, 360, 1636, 440, 1640, 520);
        rock.Trail(0, 1640, 610, 1636, 690, 1640, 766);

        map.Put(book.JumpWheel("SANDBOX_WHEEL", land, 160, 4, false), "anim_JumpWheel").At(-280, 790);
        map.Put(book.SpringNode("SANDBOX_SPRING", land), "nodeSpring0").At(-560, 960);
        // Walls for the mountain at 700, the isles at -300 and 1700, and the rock below. A shape
        // moved above leaves its wall behind unless it is moved here as well.
        map.FlightWall(250, 800).At(700, 300);
        map.FlightWall(660, 300).At(-300, 490);
        map.FlightWall(660, 300).At(1700, 490);
        map.FlightWall(1600, 600).At(750, 700);
        // beyond it there is nothing to see
        map.FlightWall(5000, 200).At(700, -1200);
        map.FlightWall(200, 3000).At(-1400, 0);
        map.FlightWall(200, 3000).At(2800, 0);
        var thorn = book.Symbol("SANDBOX_THORN");
        thorn.Put(new Sketch().Strike(Outline.Star(11, 54, 36), 6));
        // The radius lies between the star's points at 54 and its notches at 36, so the very tips
        // do not count.
        thorn.FlightThorn(48);
        // Both thorns end the loop where they began it, so they never leap. LOOP must stay longer
        // than 720 frames for these keys to be in order.
        map.Put(thorn).At(1120, -60).To(240).At(1120, 120).To(480).At(1120, -60).To(720).At(1120, 120).To(Diorama.LOOP).At(1120, -60);
        map.Put(thorn).At(330, -260).To(480).At(330, -60).To(Diorama.LOOP).At(330, -260);
        var drum = Trails.Node(book, "SANDBOX_DRUM", land, 92);
        // One drawing for them all, told apart by name alone, and put in last so that nothing
        // covers a drum.
        foreach (var (name, x, y) in DRUMS) map.Put(drum, name).At(x, y);
    }

    /// <summary>One that rests, and one that throws.</summary>
    public static void DrawSprings(Document book)
    {
        book.Symbol(FX_SPRING_IDLE, 2).Put(book.Spring(Land.Cavern));
        book.Symbol(FX_SPRING_ACTION, 60).Put(book.Spring(Land.Cavern));
    }
}
