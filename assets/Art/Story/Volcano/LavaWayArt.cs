/*
 * Builds the long volcano map as symbols in a document: sky, distant wax, piles of drums, nodes
 * with trails, moving lids, and named places for lakes, cameras and foreground. Draw calls the
 * steps in order, and drawWays must come before drawLids, because the lids fetch the INSIDE_STEP
 * symbol that drawWays makes. The steps share heights and node positions in map coordinates, where
 * up is negative and the way mostly runs towards negative x. DrawNear is a second entry, which
 * draws the foreground pieces into the document it is given.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The way through the mountain: up in the dark, over two lakes of hot wax on lids that swim, and down again on a raft.</summary>
static class LavaWayArt
{
    /// <summary>The surfaces of both lakes, and the walks beside them.</summary>
    public const float LOW_WAX = -290, HIGH_WAX = -800, LOW = -400, HIGH = -1000, LAST = -915;
    /// <summary>Where the lantern's drum is, and that of the last level.</summary>
    public const float LANTERN_X = -2480, LANTERN_Y = -640, RAFT_X = -7900;
    /// <summary>
    /// LID lifts the node of a swimming platform above its clip, so a platform at HIGH + 8 has its
    /// node exactly at HIGH. CHAIN_STEP is negative because the columns go left.
    /// </summary>
    const float DRUM = 88, LID = -8, CHAIN_X = -5950, CHAIN_STEP = -225;
    /// <summary>From the lowest to the highest.</summary>
    static readonly float[] CHAIN = [-822, -912, -1002];

    static readonly Land land = InsideArt.Land;

    /// <summary>
    /// A node's name is its trail plus its index, and the index starts again at 0 in each trail. A
    /// node put in the middle renames those after it, and SPRINGS refers to such names:
    /// "entryNode2" is (-360, 0), and the next node lies straight above it.
    /// </summary>
    static readonly (string Trail, (float X, float Y)[] Nodes)[] WAYS =
    [
        ("entryNode",
        [
            (0, 0), (-180, 0), (-360, 0), (-360, -200), (-560, -200), (-760, -200), (-960, -200), (-960, LOW), (-1150, LOW), (-1340, LOW), (-1530, LOW),
            (-1720, LOW), (-1910, LOW), (-2100, LOW), (-2290, LOW), (-2480, LOW), (-2900, LOW), (-3110, LOW), (-3300, LOW),
        ]),
        ("nodePart1_", [(-3980, LOW), (-4160, LOW)]),
        ("nodePart2_", [(-4800, LOW), (-4980, LOW)]),
        ("nodePart3_", [(-4960, -700), (-4780, -700), (-4780, HIGH), (-5010, HIGH), (-5240, HIGH)]),
        ("nodePart4_", [(-5720, HIGH)]),
        ("nodePart5_", [(-7310, LAST), (-7500, LAST), (-7690, LAST), (RAFT_X, LAST)]),
    ];

    /// <summary>Nodes with a spring.</summary>
    static readonly string[] SPRINGS = ["entryNode2", "entryNode6", "nodePart3_1"];

    public static void Draw(Document book)
    {
        drawSky(book);
        LanternArt.DrawFlash(book);
        var map = book.Symbol(MAP_VOLCAN_PART1);
        drawFar(book, map);
        drawGround(map);
        drawWays(book, map);
        drawLids(book, map);
        LanternArt.Draw(book, map);
        RaftArt.Draw(book, map);
        drawNear(book, map);

        // the first carries the raft, the last lies behind the chain
        foreach (var (i, left, right, y) in new[] { (1, -9900f, -5334f, HIGH_WAX), (2, -5300, -3330, LOW_WAX), (3, -9900, -5334, HIGH_WAX - 34) })
        {
            // The symbol is keyed by its width, so lakes 1 and 3, both 4566 wide, share one and
            // lake 2 has its own. With an alpha of 0 the bars are not seen; they give a name, a
            // place and a width.
            var lake = book.Once($"INSIDE_LAKE{right - left}", reach => reach.Put(new Sketch(Outline.Bar(0, 0, right - left, 10), Ink)));
            map.Put(lake, "waterContainer0" + i).At(left, y + 150).Alpha(0);
        }
        var spot = book.Symbol("FX_CAM_SPOT_MAP_VOLCAN_PART1");
        foreach (var (i, x, y, size) in new[]
        {
            (0, LANTERN_X - 60, -590f, 1.05f), (1, -3640, -420, 1.06f), (2, -4480, -430, 1.06f), (3, -4980, -700, 1.24f), (4, -6500, -960, 1.36f),
        })
            map.Put(spot, "camSpot" + i).At(x, y).Scale(size);
    }

    /// <summary>Darkness, and light where the way comes out. It is as long as the map.</summary>
    static void drawSky(Document book)
    {
        // The origin of the sky in map coordinates. Positions below are written as on the map, and
        // this is subtracted from them when they are put.
        const float x = -5344, y = -269;
        var sky = book.Symbol(FX_VOLCAN_PART_1_BG_GRADIENT);
        var wall = book.Once("INSIDE_WALL", flat => flat.Put(new Sketch(Outline.Square(100), land.Tone(4.4f))));
        sky.Put(wall).Scale(130, 40);
        // rings of light around each lake: the wax glows
        foreach (var (at, high, size) in new[] { (-4250f, -420f, 1f), (-6650, -960, 1.3f), (-8900, -900, 1.5f) })
            foreach (var (ring, tone) in new[] { (1f, 4f), (0.74f, 3.6f), (0.48f, 3.2f) })
            {
                // The tone is part of the key, so there are three discs, and the lakes differ by
                // scale alone. The rings go from large to small, so that the smaller ones are not
                // covered.
                var disc = book.Once("INSIDE_RING" + tone, glow => glow.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(250), land.Tone(tone))));
                sky.Put(disc).At(at - x, high - y).Scale(3.6f * size * ring, 2.8f * size * ring);
            }

        // other piles of drums. Their skins are dark: nobody walks there
        var dim = land with { Top = land.Tone(2.4f), Edge = land.Tone(3.4f) };
        Plane far = new(sky, dim, 3.9f), near = new(sky, dim, 3.4f);
        // The piles are built at a third of their size and then scaled by 3: a width of 420 is
        // passed as 140 and comes out as 420 again. Even ones go on the far plane, odd ones on the
        // near.
        foreach (var (i, (at, high, wide)) in new[]
        {
            (300f, -260f, 420f), (-760, -520, 520), (-1500, -760, 360), (-2050, -680, 560), (-3560, -640, 380), (-4440, -560, 300), (-5900, -1180, 420),
            (-6700, -1080, 560), (-7500, -1240, 380), (-8500, -1130, 620), (-9200, -1240, 400),
        }.Index())
            (i % 2 == 0 ? far : near).Tier(at - x, high - y, wide / 3, wide * 1.5f / 3, 300, 4, 0.1f).Scale(3);
    }

    /// <summary>The wax of the lower lake, as it goes on behind the islands.</summary>
    static void drawFar(Document book, Symbol map)
    {
        // The strip drifts 22 to the right by the middle of the loop and is back at 0 on its last
        // frame, so it repeats without a jump.
        var strip = book.Once("INSIDE_FAR_WAX", sea => new Plane(sea, InsideArt.Wax, 0.9f).Sea(0, 22, 0, 1950)
            .To(Diorama.LOOP / 2).At(22, 0).To(Diorama.LOOP).At(0, 0), Diorama.LOOP);
        map.Put(strip).At(-5280, LOW_WAX - 30);
    }

    /// <summary>Higher drums stand behind lower ones.</summary>
    static void drawGround(Symbol map)
    {
        Plane high = new(map, land, 3), middle = new(map, land, 2.7f), low = new(map, land, 2.4f), things = new(map, land, 3.2f);
        high.Shelf(-5330, -4670, HIGH + 30);
        high.Tier(-5720, HIGH + 22, 150, 180, 260, 4, 0.2f);
        // The left edge is at -7768, so this shelf carries the last three nodes before the raft
        // but does not reach under the raft's own place at -7900.
        high.Shelf(RAFT_X + 132, -7210, LAST + 30);
        things.Cactus(-7240, LAST + 2, 130);
        things.Mushroom(-5130, HIGH + 4, 120, 130, 2);
        middle.Shelf(-5060, -4680, -670, 520);
        middle.Shelf(-2940, -2380, LOW + 30);
        things.Crystal(-1630, LOW + 6, 130, true);
        things.Mushroom(-2010, LOW + 4, 150, 150);
        things.Cactus(-1250, LOW + 4, 130, 3);
        middle.Shelf(-2560, -860, LOW + 30);
        middle.Shelf(-3400, -3010, LOW + 30);
        things.Crystal(-3920, LOW - 4, 110, true, 1);
        middle.Shelf(-4260, -3880, LOW + 30);
        middle.Shelf(-5070, -4700, LOW + 30);
        things.Mushroom(-660, -196, 120, 120, 1);
        low.Shelf(-1060, -260, -170);
        things.Cactus(-90, 4, 170, 1);
        low.Shelf(-460, 160, 30);
        // the lantern has a drum of its own
        new Plane(map, land, 2.9f).Tier(LANTERN_X, LANTERN_Y + 8, 190, 240, 236, 5, 0.18f);
    }

    /// <summary>The drums belong to the picture, but for those of levels.</summary>
    static void drawWays(Document book, Symbol map)
    {
        var ground = new Plane(map, land, 2.4f);
        // Nothing is put into the step here. A plain node is therefore a named clip over a drum
        // that is drawn on the ground plane.
        var (step, level) = (book.Symbol("INSIDE_STEP", 2), Trails.Node(book, "INSIDE_LEVEL", land));
        var spring = book.SpringNode("INSIDE_SPRING", land);
        foreach (var (trail, nodes) in WAYS)
            for (var i = 0; i < nodes.Length; i++)
            {
                var (x, y) = nodes[i];
                var name = trail + i;
                var isSpring = SPRINGS.Contains(name);
                // The last node of the last trail gets no drum, no trail and no clip in this loop.
                // The comparison is exact because the table uses the same constant.
                if (x == RAFT_X) continue;
                if (!isSpring) ground.Drum(x, y + 8, DRUM, Trails.Look.Open(land));
                // Neighbours are joined if they belong to one trail and have the same height; a
                // climb gets no line. The ends stay 50 away from both nodes: from -180 to -360 the
                // line runs from -230 to -310 and sags by 10 in the middle.
                if (i > 0 && nodes[i - 1] is var (last, floor) && floor == y)
                    ground.Trail(0, last + 50 * MathF.Sign(x - last), y + 10, (last + x) / 2, y + 20, x - 50 * MathF.Sign(x - last), y + 10);
                map.Put(isSpring ? spring : step, name).At(x, y);
            }
        map.Put(level, "nodeLantern").At(LANTERN_X, LANTERN_Y);
        // A trail straight up from the walk to the lantern's drum. The loop above cannot make it,
        // since the lantern is not in WAYS.
        ground.Trail(0, LANTERN_X, LOW - 26, LANTERN_X + 8, LOW - 110, LANTERN_X, LANTERN_Y + 50);
    }

    static void drawLids(Document book, Symbol map)
    {
        var step = book.Get("INSIDE_STEP");
        // Makes a clip that moves a lid through the given places. The first must be frame 1 and is
        // home: the clip itself is put there, and later places become offsets from it, so -3500 to
        // -3780 is a move of -280. Frames must rise, because the last one sets the length of the
        // clip. It is stopped on frame 1, at home.
        void platform(string clip, string name, int drums, params ReadOnlySpan<(int Frame, float X, float Y)> places)
        {
            var child = book.Symbol(name);
            child.Put(book.Pile(drums));
            child.Put(step, "node").At(0, LID);
            var (_, homeX, homeY) = places[0];
            var moves = book.Symbol(clip, places[^1].Frame);
            var piece = moves.Put(child, name);
            foreach (var (frame, x, y) in places)
                if (frame == 1) piece.At(0, 0);
                else piece.To(frame, Ease.EaseInOutCubic).At(x - homeX, y - homeY);
            map.Put(moves.Stop(1), clip).At(homeX, homeY);
        }

        const float swims = LOW_WAX - 20;
        // Lid 1 starts 200 left of the entry trail and ends 200 right of the next one. Lid 2 waits
        // at the far shore and swims back to the right. Both stay at one height and need no drums
        // below; lid 3 rises by 382 and has ten.
        platform("Lava_Platform_01", "lavaPlatform1", 0, (1, -3500, swims), (20, -3780, swims));
        platform("Lava_Platform_02", "lavaPlatform2", 0, (1, -4600, swims), (20, -4360, swims));
        platform("Lava_Platform_03", "lavaPlatform3", 10, (1, -5170, swims), (20, -5170, -692));
        platform("Lava_Platform_04", "lavaPlatform4", 5, (1, -5480, HIGH_WAX - 22), (20, -5480, HIGH + 8));
        foreach (var (name, x, y) in new[]
        {
            ("Lava_Platform_01_PrevFail", -3500f, LOW_WAX), ("Lava_Platform_01_NextFail", -3740, LOW_WAX), ("Lava_Platform_03_PrevFail", -5170, LOW_WAX),
            ("Lava_Platform_04_NextFail", -5610, HIGH_WAX),
        })
            map.Put(step, name).At(x, y + 10);
        // These mark the columns of the lids at the height of the walk, not where the lids lie in
        // the wax: LOW for the first three, HIGH for the fourth.
        foreach (var (i, x) in new[] { (1, -3500f), (2, -4600), (3, -5170), (4, -5480) }) map.Put(step, $"Lava_Platform_0{i}_PlatformNode")
            .At(x, i == 4 ? HIGH : LOW);
        for (var i = 1; i <= 6; i++)
        {
            // Runs from -5950 for the first column to -7075 for the sixth.
            var x = CHAIN_X + (i - 1) * CHAIN_STEP;
            platform($"Lava_Chain_0{i}", $"platformChain0{i}", 5, (1, x, CHAIN[0]), (20, x, CHAIN[1]), (40, x, CHAIN[2]));
            map.Put(step, $"Lava_Chain_0{i}_Node").At(x, CHAIN[0]);
            // Half a step further left, which is midway to the next column, and just under the
            // surface of the upper wax.
            map.Put(step, $"Lava_Chain_0{i}_FailNode").At(x + CHAIN_STEP * 0.5f, HIGH_WAX + 10);
        }
    }

    // what stands before the wax, in documents of its own

    static void drawNear(Document book, Symbol map)
    {
        // Each entry is an empty place, named after the kind of piece and its negated x, as in
        // 4_620. Two places of one kind must not share an x, or their names would collide. Kinds 5
        // and 6 are the walls and stand at the ends of the lakes.
        foreach (var (which, x, y) in new (int, float, float)[]
        {
            (1, 330, 300), (4, -620, 290), (2, -1240, 130), (3, -1900, 10), (1, -2330, 80), (5, -3330, 90), (1, -3760, 110), (2, -4500, 60), (6, -5540, 150),
            (4, -5900, -440), (7, -6400, -440), (2, -7050, -430), (4, -7560, -440), (1, -8300, -450),
        })
            map.Put(book.Place(), $"FX_VOLCAN_PART1_BG_0{which}_{-x:0}").At(x, y);
    }

    public static void DrawNear(Document book)
    {
        // Takes the symbol of a row and opens a plane on it, so that all seven pieces share one
        // land and one depth.
        Plane near(Game.ModelFlashAnimation row) => new(book.Symbol(row), land, 4.7f);
        var forks = near(FX_VOLCAN_PART1_BG_01);
        forks.Cactus(-50, 0, 190);
        forks.Cactus(60, 0, 130, 2);
        var bells = near(FX_VOLCAN_PART1_BG_02);
        bells.Mushroom(-40, 0, 130, 170);
        bells.Mushroom(80, 0, 90, 110);
        near(FX_VOLCAN_PART1_BG_03).Crystal(0, 0, 160);
        near(FX_VOLCAN_PART1_BG_04).Rock(0, 0, 130, 5, 1);
        // the lakes end behind these two
        wall(near(FX_VOLCAN_PART1_BG_05), 66, 390);
        wall(near(FX_VOLCAN_PART1_BG_06), 275, 860);
        var few = near(FX_VOLCAN_PART1_BG_07);
        few.Rock(-80, 0, 110, 3);
        few.Cactus(70, 0, 120);
    }

    /// <summary>Columns side by side, all of them at least as high as that.</summary>
    static void wall(Plane plane, float half, float high)
    {
        const float wide = 44;
        // The height is the seed, so a wall looks the same on each build, but a new height also
        // changes the pattern of its columns.
        var chance = new Chance(high);
        var rock = plane.Blank();
        for (var x = -half; x < half; x += wide)
        {
            // The top slopes: its left corner is lower than up by the slant and its right corner
            // higher by as much. Columns reach up to 0.5 into the next, so that no gap shows
            // between them.
            float up = high + chance.Between(0, 70), slant = chance.Between(6, 16);
            rock.Fill(Outline.Polygon(x, 0, x, -up + slant, x + wide + 0.5f, -up - slant, x + wide + 0.5f, 0), (int)((x
                + half) / wide) % 2 == 0 ? plane.Face : plane.Fold)
                .Fill(Outline.Polygon(x, -up + slant, x + wide * 0.5f, -up - wide * 0.24f, x + wide, -up - slant), plane.Lit);
        }
        plane.Put(rock, 0, 0);
    }
}
