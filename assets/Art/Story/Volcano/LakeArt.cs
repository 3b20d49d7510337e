/*
 * Draws the map of the lake and gives its parts the names under which they stand on the map. Draw
 * fills one map symbol from back to front: banded backdrop, shaft, shore, raft scene, what LiftArt
 * and CraterArt add, the nodes, and last the dark things close to the viewer. drawArrival builds a
 * timeline of its own, with places counted from RAFT_X and RAFT_Y instead of from the map. The
 * constants on top are shared by these steps, so a stop or the wax line moved there moves in each
 * picture that reads it. DrawNear fills separate symbols, for which drawNear only leaves named
 * places.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The lake in the mountain, and the way out of it: a raft lands, a lift comes down faster than lifts do, and far above the light shines through the rim.
/// </summary>
static class LakeArt
{
    public static readonly Land Land = Assets.Land.Volcano;

    /// <summary>The wax below, and where heroes walk beside it.</summary>
    public const float WAX = 470, SHORE = 380;
    /// <summary>
    /// The x of the four stops, which must rise, because each trail runs from 50 past one stop to
    /// 50 before the next. Index 0 is where the hero lands, and index 1 is the level, where the
    /// other three end. The platform in drawShore has its own ends, 590 and 1530, and does not
    /// follow when these change.
    /// </summary>
    public static readonly float[] WAY = [700, 940, 1220, 1430];
    /// <summary>Where the lift swims once it is down.</summary>
    public const float LIFT_X = 1660, LIFT_Y = 432;
    /// <summary>
    /// Y grows downward, so adding ABOVE_WAX to WAX gives 620, which is lower on the map. LEFT and
    /// WIDE span x from -1300 to 6300.
    /// </summary>
    const float ABOVE_WAX = 150, LEFT = -1300, WIDE = 7600;

    /// <summary>
    /// Frames of the arrival: the raft breaks at CRACKS, and the hero touches the shore at STANDS,
    /// 49 frames later. The last sleeper is gone at frame 597, so RAFT_FRAMES must stay above that.
    /// </summary>
    const int CRACKS = 460, STANDS = 509, RAFT_FRAMES = 640;
    /// <summary>
    /// The origin of the arrival scene on the map. To bring a map place into the scene, subtract
    /// these: the first stop, 700, becomes 200. HALF is half the raft's length and must exceed 74,
    /// where the outermost sleepers sit.
    /// </summary>
    const float RAFT_X = 500, RAFT_Y = SHORE - 10, HALF = 124;

    public static void Draw(Document book)
    {
        // What is put later lies over what was put before, so the order of these calls is the
        // order of depth.
        var map = book.Symbol(MAP_VOLCAN_PART2);
        map.Put(drawBehind(book), "GradientBG");
        map.Put(DrawShaft(book, "LAKE_SHAFT", 900), "elevatorBG_Bot").At(LIFT_X, -80);
        drawShore(map);
        CraterArt.DrawRocks(map);
        map.Put(drawArrival(book), "anim_PlayerJumpOnRock").At(RAFT_X, RAFT_Y);
        LiftArt.Draw(book, map);
        CraterArt.Draw(book, map);

        // Nothing is drawn into the step: it only marks a place, and the drums under it come from
        // drawShore. Stop 1 gets the level node instead, which is why drawShore leaves out the
        // drum there.
        var step = book.Symbol("LAKE_STEP", 2);
        var level = Trails.Node(book, "LAKE_LEVEL", Land);
        for (var i = 0; i < WAY.Length; i++) map.Put(i == 1 ? level : step, "nodePart1_" + i).At(WAY[i], SHORE);
        map.Put(step, "nodeElevator").At(LIFT_X, LIFT_Y - 10);
        map.Put(step, "nodeOut").At(-400, SHORE);
        CraterArt.DrawWays(book, map, step);

        // Comes after the nodes and the ways, so that these places lie in front of them.
        drawNear(book, map);
        map.Put(Reach(book, WIDE), "waterContainer").At(LEFT, WAX + ABOVE_WAX).Alpha(0);

        // The key at 61 lies one frame past the end of a 60-frame row and repeats the pose of
        // frame 1, so idling loops without a jump. The jump ends in another pose than it began
        // with, and the landing leads from duck back to rest.
        var ladle = LadleArt.Build(book);
        foreach (var (row, movement) in new[]
        {
            (ANIM_EVILPLANT_IDLE, "1 rest 31 breath 61 rest"), (ANIM_EVILPLANT_IDLEAIR, "1 hangs 61 hangs"),
            (ANIM_EVILPLANT_JUMP, "1 rest 30 duck 60 rise"), (ANIM_EVILPLANT_LAND, "1 duck 60 rest~"),
        })
            ladle.Play(row, 60, movement);
    }

    /// <summary>Code asks the clip itself how wide the wax is; nobody sees it.</summary>
    public static Symbol Reach(Document book, float wide) =>
        book.Once($"REACH_{wide}", sea => sea.Put(new Sketch { Detail = 0.02f }.Fill(Outline.Bar(0, 0, wide, 50), Ink)));

    /// <summary>
    /// Black below, then violet, then lighter and lighter: who looks up knows where to go. Bands are one small picture, enlarged.
    /// </summary>
    static Symbol drawBehind(Document book)
    {
        var back = book.Symbol("LAKE_BACK");
        // The upper edge of the band to come. Each turn ends by moving it to the bottom just used,
        // so the list must run from top to bottom without gaps.
        var top = -4200f;
        foreach (var (bottom, tone) in new[]
        {
            (-2720f, 0.2f), (-2360, 0.7f), (-2060, 1.15f), (-1780, 1.6f), (-1480, 2f), (-1100, 2.4f), (-500, 2.9f), (0, 3.3f), (260, 3.7f), (1700, 4.2f),
        })
        {
            // The tone is part of the name, so that each tone keeps a picture of its own. The
            // first band reaches from -4200 to -2720: its centre is -3460 and its height 1482,
            // where the 2 extra units make neighbours overlap and leave no seam. The width is 76 +
            // 14 = 90 times 100, which is 700 more than WIDE at either end.
            var band = book.Once("LAKE_BAND" + tone, flat => flat.Put(new Sketch(Outline.Square(100), Land.Tone(tone))));
            back.Put(band).At(LEFT + WIDE / 2, (top + bottom) / 2).Scale(WIDE / 100 + 14, (bottom - top + 2) / 100);
            top = bottom;
        }
        CraterArt.DrawSky(back);
        // old drums, each as large as a house, and light that has lost its way
        new Plane(back, Land, 3).Glow(430, 250, 190).Scale(1.7f);
        // Lies behind the place where the lift comes to rest.
        new Plane(back, Land, 2.9f).Glow(LIFT_X, 160, 230).Scale(2);
        Plane far = new(back, Land, 3.4f), near = new(back, Land, 3.9f);
        foreach (var (x, y, wide, tall) in new[] { (-260f, 250f, 130f, 190f), (240, 330, 90, 120), (1060, 210, 120, 200), (2260, 170, 170, 220),
            (2860, 300, 110, 130) })
            far.Tier(x, y, wide, wide * 1.14f, tall, 5, 0.17f).Scale(3);
        drawWalls(near, far);
        foreach (var (x, length, pipes) in new[] { (60f, 300f, 6), (760, 190, 5), (1130, 250, 4), (2290, 330, 7), (3010, 240, 5) })
            near.Pipes(x, -250, pipes * 46, length, pipes);
        return back;
    }

    /// <summary>Floors that the lift passes. Somebody lives there.</summary>
    static void drawWalls(Plane near, Plane far)
    {
        // Six floors, 250 apart, from -80 up to -1330. The glow changes sides: left of the shaft
        // on even floors, right on odd ones.
        for (var floor = 0; floor < 6; floor++)
        {
            var y = -80 - floor * 250f;
            far.Glow(CraterArt.SHAFT_X + (floor % 2 * 2 - 1) * 250, y - 70, 120);
            foreach (var side in new[] { -1, 1 })
            {
                // The remainder gives ledges of 300, 370 or 440: floor 0 has 300 on the left and
                // 440 on the right. The right ledge hangs 120 higher than the left one. The ledge
                // is drawn from 0 to 100 toward the right, so the negative scale mirrors the right
                // one and both point at the shaft.
                float reach = 300 + (floor * 2 + side + 1) % 3 * 70, x = CraterArt.SHAFT_X + side * 760, level = y - side * 60;
                near.Put(near.Blank().Fill(Cuts.Out("0 0, 100 0, 92 8 60 26 0 34"), near.Face).Fill(Outline.Bar(0, 0, 100, 3), near.Lit), x, level)
                    .Scale(-side * reach / 100, 3.4f);
                // Even floors get mushrooms and odd ones crystals, on both sides. The test must be
                // against 0, because on floor 0 the left side gives -1 % 2, which is -1 and not 1.
                if ((floor + side) % 2 != 0) near.Mushroom(x - side * reach * 0.7f, level + 2, 80, 100, floor);
                else near.Crystal(x - side * reach * 0.66f, level + 2, 90, false, floor);
            }
        }
    }

    /// <summary>Sparks that rise in a shaft. When the lift is faster than they are, they fall.</summary>
    public static Symbol DrawShaft(Document book, string id, float tall)
    {
        const int loop = 240;
        var shaft = book.Symbol(id, loop);
        var spark = book.Once("LAKE_SPARK", light => light.Put(new Sketch(Outline.Box(6, 34).Soft(3), Land.Tone(0.4f))));
        for (var i = 0; i < 14; i++)
        {
            // The three draws below come from the same chance in a fixed order: x, size, start.
            // Another draw between them would change the sparks that follow it.
            var chance = new Chance(tall, i);
            float x = chance.Between(-210, 210), size = chance.Between(0.5f, 1.4f);
            // The frame at which the spark jumps from the bottom back to the top. It stays off
            // both ends of the loop, so there is a frame before the jump and some after it.
            var start = (int)chance.Between(2, loop - 2);
            // down, and the game plays it backwards
            float at(int frame) => tall * ((frame - start + loop) % loop / (float)loop - 0.5f);
            // The spark begins somewhere on its way, reaches the bottom at start - 1, is at the
            // top one frame later and goes on to the end. With tall 900 and start 120, at(1) is
            // 3.75 and at(240) is 0: one ordinary step of 3.75 lies between the last frame and the
            // first, so the loop shows no seam.
            shaft.Put(spark).Alpha(0.5f).Scale(size).At(x, at(1)).To(start - 1, Ease.Linear).At(x, tall / 2).Hold(start).At(x, -tall / 2)
                .To(loop, Ease.Linear).At(x, at(loop));
        }
        return shaft;
    }

    /// <summary>
    /// Draws the ground below the stops. The nodes themselves are put by Draw, at the same x from
    /// WAY.
    /// </summary>
    static void drawShore(Symbol map)
    {
        Plane behind = new(map, Land, 3.3f), ground = new(map, Land, 2.8f);
        behind.Crystal(620, SHORE + 14, 130);
        behind.Rock(1500, SHORE + 24, 120, 4, 2);
        behind.Mushroom(820, SHORE + 4, 66, 80);
        // The platform reaches 110 before the first stop and 100 past the last. Its measures are
        // divided by 3 because the piece is enlarged by 3 afterwards.
        var (left, right) = (590f, 1530f);
        ground.Tier((left + right) / 2, SHORE + 22, (right - left) / 3, (right - left) * 1.03f / 3, 130, 8, 0.085f).Scale(3);
        for (var i = 0; i < WAY.Length; i++)
        {
            // A trail joins each stop to the one before, hence nothing for i = 0. Between 700 and
            // 940 it runs from 750 to 890 and sags by 8 at 820.
            if (i != 1) ground.Drum(WAY[i], SHORE + 8, 88, Trails.Look.Open(Land));
            if (i > 0) ground.Trail(0, WAY[i - 1] + 50, SHORE + 10, (WAY[i - 1] + WAY[i]) / 2, SHORE + 18, WAY[i] - 50, SHORE + 10);
        }
    }

    /// <summary>Dark things right before us.</summary>
    static void drawNear(Document book, Symbol map)
    {
        // The names come out as 01_0, 02_1, 03_2 and 01_3 after the common beginning: first the
        // kind, which DrawNear draws, then a running number that keeps two of one kind apart.
        foreach (var (i, x) in new[] { 130f, 1010, 1960, 2600 }.Index()) map.Put(book.Place(), $"FX_VOLCAN_PART2_BG_0{i % 3 + 1}_{i}").At(x, 790);
    }

    /// <summary>
    /// Draws the three kinds of near things into symbols of their own, each standing on its origin,
    /// so that they can be set down at the places from drawNear.
    /// </summary>
    public static void DrawNear(Document book)
    {
        Plane on(Game.ModelFlashAnimation row) => new(book.Symbol(row), Land, 4.8f);
        on(FX_VOLCAN_PART2_BG_01).Rock(0, 0, 150, 5, 1);
        var crystals = on(FX_VOLCAN_PART2_BG_02);
        crystals.Crystal(0, 0, 190);
        crystals.Crystal(110, 0, 110, false, 3);
        var bells = on(FX_VOLCAN_PART2_BG_03);
        bells.Mushroom(-40, 0, 130, 150);
        bells.Mushroom(60, 0, 90, 100);
    }

    // the raft

    /// <summary>A piece of floor with its edge. Its crack is where it will break.</summary>
    static Sketch slab(float from, float to, bool isLeft)
    {
        const float deep = 44;
        // How far the crack strays at five heights. The ends are 0, so it meets the top and the
        // bottom exactly, and the division by 4 below belongs to five teeth.
        float[] teeth = [0, 11, -9, 8, 0];
        var side = new VectorPath();
        if (isLeft) side.MoveTo(from, 0).LineTo(from + 12, deep);
        else side.MoveTo(to, 0).LineTo(to - 12, deep);
        // The outline goes down the outer edge and climbs back along the crack. For the left half
        // this gives (0, 44), (8, 33), (-9, 22), (11, 11), (0, 0). The right half uses the same
        // teeth at the same x, so both fit together without a gap.
        var crack = isLeft ? to : from;
        for (var i = teeth.Length - 1; i >= 0; i--) side.LineTo(crack + teeth[i], deep * i / 4);
        // The floor narrows by 26 toward the back at its outer end only. At the crack it stays
        // straight, so the halves look like one raft.
        return new Sketch(side.Close(), Land.Tone(2.4f))
            .Fill(Cuts.Out($"{from} 0, {from + (isLeft ? 26 : 0)} -26, {to - (isLeft ? 0 : 26)} -26, {to} 0"), Land.Top)
            .Fill(Outline.Bar(from, -2, to - from, 9), Land.Edge);
    }

    /// <summary>Four who doze, each against the next.</summary>
    static readonly (int Player, float X)[] DOZE = [(1, -74), (2, -29), (3, 29), (4, 74)];

    /// <summary>
    /// Builds the ride, the break and the leap ashore on one timeline. Up to CRACKS one clip holds
    /// raft and sleepers; from then on loose pieces take over at the same places, so a change to
    /// one side of that frame needs the same change on the other.
    /// </summary>
    static Symbol drawArrival(Document book)
    {
        // 470 - 370 - 10 = 90 in the scene, which is 460 on the map: the floor floats 10 above the
        // wax.
        const float swims = WAX - RAFT_Y - 10;
        var scene = book.Symbol("LAKE_ARRIVAL", RAFT_FRAMES);
        // One dip of the raft, not a loop: it stops at its last frame. The sleepers go down with
        // the floor and are squeezed a little after it.
        var nap = book.Symbol("LAKE_NAP", 60).Stop(60);
        nap.Put(slab(-HALF, 0, true)).At(0, 0).To(8, Ease.EaseOutQuad).At(0, 5).To(30).At(0, 0);
        nap.Put(slab(0, HALF, false)).At(0, 0).To(8, Ease.EaseOutQuad).At(0, 5).To(30).At(0, 0);
        foreach (var (player, x) in DOZE)
            nap.Put(book.Player(player, 20)).At(x, -26).Turn(x / 9).To(8, Ease.EaseOutQuad).At(x, -20).Scale(1.06f, 0.93f).To(30).At(x, -26).Scale(1)
                .To(45).Scale(0.97f, 1.04f).To(60).Scale(1);
        var raft = book.Symbol("LAKE_RAFT");
        raft.Put(nap, "childMc").At(0, swims);
        raft.Put(drawDream(book)).At(92, swims - 58);
        const float from = -1180, last = -72;
        // The raft arrives at frame 410, waits, and is scaled to nothing at CRACKS, the frame in
        // which the halves and the four appear.
        scene.Put(raft, "platformMc").At(from, 0).To(CRACKS - 50, Ease.EaseOutQuad).At(last, 0).Hold(CRACKS - 1).Hold(CRACKS).Scale(0);
        // exactly between two and two
        foreach (var side in new[] { -1, 1 })
        {
            var half = scene.Put(side < 0 ? slab(-HALF, 0, true) : slab(0, HALF, false)).From(CRACKS).At(last, swims);
            half.To(CRACKS + 6, Ease.EaseOutQuad).At(last + side * 16, swims - 16).Turn(side * 13)
                .To(CRACKS + 30).At(last + side * 40, swims + 18).Turn(side * 22)
                .To(CRACKS + 90, Ease.EaseInQuad).At(last + side * 70, swims + 130).Turn(side * 70).Until(CRACKS + 90);
        }
        // Drawn upward from y = 60, so that growing its height from 0 makes it shoot out of the
        // wax.
        var jet = Cuts.Out("-10 60, -3 -110, 0 -130, 3 -110, 10 60");
        scene.Put(new Sketch(jet, Strike)).During(CRACKS, CRACKS + 34).At(last, swims + 40).Scale(0.5f, 0).To(CRACKS + 8, Ease.EaseOutQuad).Scale(1)
            .To(CRACKS + 34, Ease.EaseInQuad).Scale(0.7f, 0);
        // The splash has 40 frames and is shown from 462 to 501, which is just once through.
        scene.Put(book.Once("LAKE_SPLASH", puff => puff.Splash(300, 150, Strike), 40)).At(last, swims + 8).During(CRACKS + 2, CRACKS + 41);
        foreach (var (player, x) in DOZE)
        {
            var home = WAY[0] - RAFT_X;
            // Starts in the pose of the nap, with the same height and the same turn of x / 9. Odd
            // players fly 40 higher than even ones, so the four do not move as one row.
            var up = scene.Put(book.Player(player, 20)).From(CRACKS).At(last + x, swims - 26).Turn(x / 9).To(CRACKS + 20, Ease.EaseOutQuad)
                .At(last + x * 1.5f + 60, -150 - player % 2 * 40).Turn(200);
            if (player == 1)
            {
                // the hero is there by then
                up.To(STANDS, Ease.EaseInQuad).At(home, SHORE - RAFT_Y).Turn(360).Until(STANDS);
                continue;
            }
            // Players 2, 3 and 4 land at 517, 524 and 531, after the hero at 509, and 42 apart.
            var lands = STANDS - 6 + player * 7;
            up.To(lands, Ease.EaseInQuad).At(home - 70 + player * 42, SHORE - RAFT_Y).Turn(360)
                // the others have seen a drum
                .HopsTo(lands + 12, lands + 58, WAY[1] - RAFT_X, SHORE - RAFT_Y - 4, 23, 90).To(lands + 66, Ease.EaseInQuad).Scale(0.7f, 0).Until(lands + 66);
        }
        // The view runs ahead of the raft, widens for the break and closes in on the first stop.
        // It ends at 200, 0 in the scene, which is 700, 370 on the map, 20 frames before the end.
        scene.Put(book.Place(), "camFollowMc").At(from + 330, -40).Scale(1.05f).To(150, Ease.Linear).At(-520, 10).Scale(0.8f)
            .To(CRACKS - 90).At(last, 30).Scale(0.5f)
            .Hold(CRACKS + 6).To(STANDS).At(90, -30).Scale(0.8f).To(RAFT_FRAMES - 20).At(WAY[0] - RAFT_X, -RAFT_Y + 370).Scale(1);
        return scene.Stop(RAFT_FRAMES);
    }

    /// <summary>Bubbles of sleep.</summary>
    static Symbol drawDream(Document book)
    {
        // Bubbles start 14 frames apart, each larger and higher than the last. They are gone at
        // 104 and begin at scale 0, so the loop closes on an empty picture.
        const int loop = 110;
        var dream = book.Symbol("LAKE_DREAM", loop);
        for (var i = 0; i < 3; i++)
            dream.Put(new Sketch(Outline.Circle(5 + i * 4), Cream)).At(i * 18, -i * 20).Scale(0).Hold(6 + i * 14).To(20 + i * 14, Ease.EaseOutQuad).Scale(1)
                .To(90, Ease.Linear).By(12, -12).To(loop - 6, Ease.EaseInQuad).Scale(0);
        return dream;
    }
}
