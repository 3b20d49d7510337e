/*
 * Draws the set pieces of several maps as timed symbols in the Document handed in. DrawTree builds
 * two parts of one scene: drawTree lays out ground, crown, strings and sockets and puts in the
 * triangle from drawTriangle, while side decides which socket it falls into and which string
 * rings. Both storm methods go through drawStorms, which makes a wild and a calm loop from the
 * same strikes, bolts and clouds. Timing hangs together through constants: what follows a landing
 * or a strike is counted from SOCKET or STRIKES.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What happens on maps of several lands: the tree of the world, storms, and the junk on a conveyor.</summary>
static class SetPieceArt
{
    public static void DrawTree(Document book)
    {
        drawTree(book, FX_WORLD_TREE_PART_1, -1);
        drawTree(book, FX_WORLD_TREE_PART_2, 1);
    }

    // the tree of the world

    const int SPINS = 200, FALLS = 560, SOCKET = 644, TREE_FRAMES = 760;
    /// <summary>
    /// WATER_Y ends the strings as well as placing the water, so a string from top -95 is 268 + 95
    /// = 363 long. SOCKET_X and SOCKET_Y place the holes and also end the triangle's path.
    /// </summary>
    const float SOCKET_X = 106, SOCKET_Y = 150, SIZE = 62, WATER_Y = 268;

    /// <summary>They hang between its branches and its roots, and are silent until a corner is home.</summary>
    static readonly (float X, float Top)[] STRINGS = [(330, -95), (400, -138), (470, -186)];

    /// <summary>Two sockets at its foot. In the second part the left one glows already.</summary>
    static void drawTree(Document book, ModelFlashAnimation row, int side)
    {
        var tree = book.Symbol(row, 401);
        tree.Put(new Sketch(Outline.Box(4200, 4600), Ground));
        tree.Put(drawCrown());
        // at < side holds only for the left strings of the second part (-1 < 1), so its innermost
        // left string is gold from the start: the same one that the first part rang at x -330.
        foreach (var at in new[] { -1, 1 })
            foreach (var (i, (x, top)) in STRINGS.Index())
                tree.Put(new Sketch(Outline.Bar(-2.5f, 0, 5, WATER_Y - top), at < side && i == 0 ? Gold : Alpha(Cream, 0.2f))).At(at * x, top);
        foreach (var x in new[] { -SOCKET_X, SOCKET_X })
        {
            var hole = Outline.Regular(3, SIZE * 1.16f).Soft(8).At(x, SOCKET_Y);
            tree.Put(new Sketch(hole.At(0, 0), Ink).Line(hole, Layer2, 7));
        }
        if (side > 0) tree.Put(Triangles.Card(SIZE, 10)).At(-SOCKET_X, SOCKET_Y);
        tree.Put(drawTriangle(book, row, side), "triangleState");
        // as wide as the water
        tree.Put(book.Once("TREE_WATER", water => water.Put(new Sketch(Outline.Bar(0, 0, 2600, 6), Ground))), "waterContainer").At(-1300, WATER_Y);
    }

    static Sketch drawCrown()
    {
        var crown = new Sketch();
        // Seven limbs. Math.Abs(i) * 90 lowers the outer tips: the middle one ends at -820, the
        // outermost at -820 + 270 = -550, which rounds the crown.
        for (var i = -3; i <= 3; i++)
        {
            var bend = i * 210f;
            crown.Fill(Curves.Limb(i * 34, 160, bend * 0.7f, -260, bend * 1.7f, -820 + Math.Abs(i) * 90, 150, 50), i % 2 == 0 ? Layer1 : Layer2);
        }
        crown.Fill(new VectorPath().MoveTo(-430, 330).CubicTo(-270, 230, -270, 60, -190, -200).LineTo(190, -200).CubicTo(270, 60, 270, 230, 430, 330), Layer2);
        foreach (var x in new[] { -120f, -40, 40, 120 })
            crown.Line(new VectorPath().MoveTo(x, -140).CubicTo(x * 1.2f, 0, x * 0.9f, 140, x * 1.9f, 320), Layer1, 7, false);
        return crown;
    }

    /// <summary>It comes from far above, turns among the branches, hangs still over its socket, and drops.</summary>
    static Symbol drawTriangle(Document book, ModelFlashAnimation row, int side)
    {
        var state = book.Symbol($"{row.id}_TRIANGLE", TREE_FRAMES).Stop(TREE_FRAMES);
        var glow = new Sketch(Outline.Circle(150), Alpha(Gold, 0.16f)).Fill(Outline.Circle(96), Alpha(Gold, 0.2f));
        // Glow and card share this path, so the light stays on the triangle. turns is a total in
        // degrees spread over the keys: 1440 gives 288, 720, 1152 and at last four whole turns, so
        // the card is upright over its socket. It hangs at -40 until 618 and drops in the last 26
        // frames.
        Piece way(Piece piece, float turns, float size) => piece.At(side * 520, -1150).Scale(size * 2.2f)
            .Hold(40).To(SPINS, Ease.EaseOutQuad).At(side * -260, -620).Turn(turns * 0.2f).Scale(size * 1.6f)
            .To(330).At(side * 240, -380).Turn(turns * 0.5f).Scale(size * 1.3f)
            .To(450).At(side * -30, -190).Turn(turns * 0.8f).Scale(size * 1.1f)
            .To(FALLS).At(side * SOCKET_X, -40).Turn(turns).Scale(size)
            .Hold(SOCKET - 26).To(SOCKET, Ease.EaseInQuad).At(side * SOCKET_X, SOCKET_Y);
        way(state.Put(glow), 0, 1).To(SOCKET + 20, Ease.EaseOutQuad).Scale(2.6f).To(SOCKET + 70).Scale(1.2f);
        way(state.Put(Triangles.Card(SIZE, 10)), 1440, 1);
        state.Put(new Sketch(Outline.Ring(100, 90), Gold)).At(side * SOCKET_X, SOCKET_Y)
            .From(SOCKET).Scale(0.4f)
            .To(SOCKET + 44, Ease.EaseOutQuad).Scale(9).Alpha(0);
        var (stringX, top) = STRINGS[0];
        var sounds = state.Put(new Sketch().Line(new VectorPath().MoveTo(0, 0).QuadTo(52, (WATER_Y - top) / 2, 0, WATER_Y - top), Gold, 5, false))
            .At(side * stringX, top).During(SOCKET, SOCKET + 60);
        state.Put(new Sketch(Outline.Bar(-2.5f, 0, 5, WATER_Y - top), Gold)).At(side * stringX, top).From(SOCKET + 54);
        // Each swing takes 3 frames and flips the bow to the other side while it shrinks: -0.95 at
        // 647, 0.9 at 650, down to -0.05 at 701. The straight gold string comes at 698, when a
        // tenth of the bow is left, so the change hardly shows.
        for (var swing = 1; swing < 20; swing++) sounds.To(SOCKET + swing * 3, Ease.Linear).Scale((swing % 2 == 0 ? 1 : -1) * (1 - swing / 20f), 1);
        state.Put(book.Place(), "camFollowMc").At(side * 300, -900).Scale(1.5f)
            .To(SPINS, Ease.EaseOutQuad).At(side * -180, -560).Scale(1.2f)
            .To(330).At(side * 130, -340).Scale(1)
            .To(FALLS).At(side * 40, -20).Scale(0.8f)
            .Hold(SOCKET).To(TREE_FRAMES).At(0, 30).Scale(1);
        return state;
    }

    // storms

    static readonly int[] STRIKES = [10, 123, 299, 438, 553];
    const int STORM = 600;

    public static void DrawVolcanoStorm(Document book) => drawStorms(book, FX_VOLCANO_THUNDER_LOOP, FX_VOLCANO_THUNDER_LOOP_PM, 1);
    public static void DrawTowerStorm(Document book) => drawStorms(book, FX_TOWER_THUNDER_LOOP, FX_TOWER_THUNDER_LOOP_PM, 0.5f);

    // whoever must not see flashes sees the bolts glow and fade
    static void drawStorms(Document book, ModelFlashAnimation wild, ModelFlashAnimation calm, float scale)
    {
        foreach (var row in new[] { wild, calm })
        {
            var storm = book.Symbol(row, STORM);
            var sky = book.Symbol(row.id + "_SKY", STORM);
            var isCalm = row == calm;
            for (var i = 0; i < STRIKES.Length; i++)
            {
                // The cap keeps a late strike inside the loop. With these strikes the latest end
                // is 553 + 44 = 597.
                int at = STRIKES[i], gone = Math.Min(at + (isCalm ? 44 : 26), STORM);
                if (!isCalm) sky.Put(new Sketch(Outline.Box(1500, 900), Alpha(Mist, 0.3f))).During(at, gone).To(gone, Ease.EaseOutQuad).Alpha(0);
                // The remainder is taken of i * 410, so the bolts jump about instead of marching
                // across: x is -480, -70, 340, -250, 160.
                var bolt = sky.Put(drawBolt(i)).At(-480 + i * 410 % 1000, -300).During(at, gone);
                if (isCalm) bolt.Alpha(0).To(at + 16).Alpha(0.7f).To(gone).Alpha(0);
                else bolt.Hold(at + 3).To(at + 4).Alpha(0.3f).Hold(at + 7).To(at + 8).Alpha(1).To(gone).Alpha(0);
            }
            // Put in after the bolts, the clouds cover their upper ends. Neighbours drift 60 in
            // opposite directions until mid-loop and then back again, so the end of the loop meets
            // its start.
            for (var cloud = 0; cloud < 5; cloud++)
                sky.Put(drawCloud(cloud)).At(-620 + cloud * 300, -318 + cloud % 2 * 26)
                    .To(STORM / 2).By(cloud % 2 == 0 ? 60 : -60, 0)
                    .To(STORM).By(cloud % 2 == 0 ? -60 : 60, 0);
            storm.Put(sky).At(0, 134 * scale).Scale(scale);
        }
    }

    static Sketch drawBolt(int which)
    {
        var bolt = Outline.Polygon(0, 0, 64, 0, 22, 170, 84, 170, -6, 380, 44, 380, -76, 640, -22, 430, -70, 430, 2, 222, -52, 222);
        return new Sketch(bolt.At(0, 0, 0, which % 2 == 0 ? 1 : -1), Cream);
    }

    static Sketch drawCloud(int which)
    {
        var cloud = new Sketch();
        // The radii go round 82, 104, 126 and which shifts the start, so neighbouring clouds
        // differ.
        for (var puff = 0; puff < 4; puff++) cloud.Fill(Outline.Circle(82 + (which + puff) % 3 * 22).At(puff * 100 - 150, puff % 2 * 20), Ink);
        return cloud.Fill(Outline.Bar(-230, -160, 460, 150), Ink);
    }
}
