/*
 * Draws the isle of the horn, its bridge, and the scene in which a bird's hops open the bud and
 * the planks come down. DrawIsland registers the idle and the active horn through drawHorn, but
 * the symbol it returns holds only the ground. The scene and DrawBridge share plank and at, so the
 * planks that land lie where the standing ones do. ParadiseArt sets isle and bridge on the map and
 * follows sag with its drums.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The island of the horn: a bud that opens when somebody hops on it. Its tone lays a bridge to the last rock, plank by plank.</summary>
static class HornArt
{
    /// <summary>The foot of the horn.</summary>
    public const float X = 5290, Y = 268;
    public const float BRIDGE_X = 6000, BRIDGE_Y = 346, LENGTH = PLANKS * STEP;
    /// <summary>
    /// These frames must keep their order: both hops, then OPENS, then LAYS. FRAMES must leave room
    /// for the last plank, which starts at 404 + 79 * 2 = 562 and lands at 570.
    /// </summary>
    const int PLANKS = 80, FRAMES = 640, FIRST_HOP = 40, SECOND_HOP = 74, OPENS = 380, LAYS = 404;
    const float STEP = 12, HIGH = 300, MOUTH = 110;

    static Land land => ParadiseArt.Land;

    /// <summary>How far the bridge hangs there, from 0 at one end to 1 at the other.</summary>
    public static float sag(float way) => 4 * 46 * way * (1 - way);

    public static Symbol DrawIsland(Document book)
    {
        drawHorn(book);
        var island = book.Symbol("PARADISE_ISLAND");
        var ground = new Plane(island, land, 4);
        ground.Isle(5290, 322, 1560, 30, true, 0.13f);
        ground.Cactus(4980, 262, 110);
        ground.Mushroom(5520, 252, 76, 100);
        ground.Mushroom(5566, 260, 44, 60);
        for (var i = 8; i <= 13; i++)
        {
            var (x, y) = ParadiseArt.WALK[i];
            ground.Drum(x, y + 8, 92, Trails.Look.Open(land));
            // The first drum of the isle gets no trail, because the one before it in WALK stands
            // far off on the table, at x 2000.
            if (i == 8) continue;
            var (lastX, lastY) = ParadiseArt.WALK[i - 1];
            ground.Trail(0, lastX + 54, lastY + 10, (lastX + x) / 2, (lastY + y) / 2 + 20, x - 54, y + 10);
        }
        return island;
    }

    static Symbol plank(Document book, int i) => book.Once("PARADISE_PLANK" + (i % 4 == 3 ? "_BEAT" : ""), card => card.Put(
        new Sketch().Card(Outline.Box(STEP - 2, 46).Soft(2), i % 4 == 3 ? Cream : land.Accent, land.Edge, 8)));

    /// <summary>
    /// The half takes the middle of the plank: plank 0 sits at x 6 and plank 79 at 954 of 960, so
    /// both ends hang equally low.
    /// </summary>
    static (float X, float Y) at(int i) => ((i + 0.5f) * STEP, sag((i + 0.5f) / PLANKS));

    public static Symbol DrawBridge(Document book)
    {
        var bridge = book.Symbol("PARADISE_BRIDGE");
        for (var i = 0; i < PLANKS; i++) bridge.Put(plank(book, i), "crash_" + i).At(at(i).X, at(i).Y);
        return bridge;
    }

    static void drawHorn(Document book)
    {
        var idle = book.Symbol(FX_OPENPLANT_IDLE, 120);
        idle.Put(book.Once("PARADISE_BUD", bud => new Plane(bud, land, 3).Opens(0, 0, HIGH, MOUTH, 0.7f, 400), 2)).To(61).Turn(3).To(120).Turn(0);
        idle.Places("camFollowMc");

        var scene = book.Symbol(FX_OPENPLANT_ACTIVATE, FRAMES);
        var sings = book.Symbol("PARADISE_HORN", FRAMES).Stop(FRAMES);
        new Plane(sings, land, 3).Opens(0, 0, HIGH, MOUTH, 0.7f, OPENS);
        var horn = scene.Put(sings, "hornMc");
        foreach (var hop in new[] { FIRST_HOP, SECOND_HOP })
            horn.Hold(hop).To(hop + 4, Ease.EaseOutQuad).Scale(1.08f, 0.8f).To(hop + 14).Scale(0.97f, 1.06f).To(hop + 26).Scale(1);
        // the rockets frighten it
        for (var bang = 150; bang < 340; bang += 48)
            horn.Hold(bang).To(bang + 4).Turn(-5).Scale(1.03f, 0.95f).To(bang + 14).Turn(3).Scale(1).To(bang + 26).Turn(0);
        horn.Hold(OPENS - 30).To(OPENS - 4).Scale(1.12f, 0.84f).To(OPENS + 6, Ease.EaseOutQuad).Scale(0.94f, 1.1f).To(OPENS + 20).Scale(1);

        // The bird touches down at frames 40 and 74, set by the same constants that start the
        // squash of the horn, so the two stay in step.
        var bird = scene.Put(FriendArt.Bird(book).Play(book.Symbol("PARADISE_HOPPER", 16), "1 up 9 down 17 up"))
            .Scale(0.6f).At(-600, -700).Until(220).To(FIRST_HOP, Ease.EaseInQuad).At(14, -HIGH + 10)
            .To(FIRST_HOP + 17, Ease.EaseOutQuad).At(14, -HIGH - 130).To(SECOND_HOP, Ease.EaseInQuad).At(14, -HIGH + 10)
            .To(SECOND_HOP + 24, Ease.EaseOutQuad).At(120, -HIGH - 210);
        bird.To(220, Ease.EaseInQuad).At(900, -800);

        for (var i = 0; i < PLANKS; i++)
        {
            var frame = LAYS + i * 2;
            // The scene is measured from the foot of the horn and the bridge from its own near
            // end; the differences, 710 and 78, lead from one to the other.
            scene.Put(plank(book, i)).At(BRIDGE_X - X + at(i).X, BRIDGE_Y - Y + at(i).Y).From(frame).Lands(frame + 8, 90);
        }
        scene.Put(book.Place(), "camFollowMc").At(-20, -170).Scale(0.86f)
            .To(330).At(20, -200).Scale(0.95f).To(OPENS - 8).At(20, -190).Scale(0.7f).Hold(OPENS + 16)
            .To(LAYS + 90).At(900, -120).Scale(1).To(LAYS + 180).At(1400, -120).Scale(1.05f)
            .To(FRAMES - 4).At(500, -120).Scale(1.2f);
        scene.Stop(FRAMES);
    }
}
