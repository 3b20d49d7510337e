/*
 * Builds the map of the sea of wax, its sky, and the pictures that pass behind and before the
 * boat. Draw puts the parts from back to front: far views and waves, mountain, isles, nodes, the
 * scenes of other classes, and what stands close by last. The way leads from right to left, so x
 * falls towards RIDE_END, and both arrays of drums are in that order. For the passing things
 * drawBack and drawNear put only named places, whose pictures DrawNearCactus, DrawNearRocks and
 * DrawFar draw.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The way to the mountain: five isles in a sea of hot sealing wax, a long stretch without any, and the foot of the volcano.</summary>
static class WaxSeaArt
{
    /// <summary>Sand on what is otherwise the volcano's.</summary>
    public static readonly Land Land = Assets.Land.Volcano with { Top = 0xFFFFDFA6, Edge = 0xFFB98556 };
    static readonly Land Wax = Assets.Land.Volcano with { Far = 0xFFA30F4C, Middle = Shade, Layer2 = 0xFF6E0A3D };

    /// <summary>The surface of the wax, and where the ride over it ends.</summary>
    public const float WAX = 100, RIDE_END = -22000;
    /// <summary>
    /// The waves are laid from LEFT to RIGHT, beyond both ends of the way. BAR is the number of
    /// waves that waters counts as one unit.
    /// </summary>
    const float LEFT = RIDE_END - 3400, RIGHT = 2600, BAR = 5, NEAR = 440;

    /// <summary>The drums of the isles.</summary>
    public static readonly float[] ISLAND = [860, 640, 430, -400, -570, -740, -1020, -1190, -1470, -1640, -1920, -2080, -2240, -2460, -2650, -2860, -3070];
    /// <summary>Those of the mountain. The last is inside.</summary>
    public static readonly float[] MOUNTAIN = [.. new[] { 300, 490, 690, 960, 1140, 1660 }.Select(way => RIDE_END - way)];
    /// <summary>The terrace over the last isle, where the boat is built.</summary>
    public const float YARD_X = -2950, YARD_Y = -190;
    const float SPRING_Y = -150, LEDGE_Y = -270;
    public const float DRUM_X = 110, DRUM_Y = 90;

    /// <summary>From where to where each isle reaches.</summary>
    static readonly (float Left, float Right)[] ISLES = [(330, 1050), (-840, -320), (-1290, -930), (-1740, -1380), (-2340, -1830), (-3300, -2370)];

    public static void Draw(Document book)
    {
        drawSky(book);
        var map = book.Symbol(MAP_VOLCAN_ENTRY);
        map.Put(drawBack(book), "backMc");
        map.Put(RimArt.DrawMountain(book)).At(RIDE_END, 0);
        foreach (var (i, (left, right)) in ISLES.Index()) drawIsle(map, i, left, right);
        drawShortBridge(map);
        drawWays(book, map);

        map.Put(BeachArt.DrawIntro(book), "anim_Intro_Volcan").At(BeachArt.X, 0);
        map.Put(BeachArt.DrawFriend(book), "anim_Intro_Friend").At(BeachArt.FRIEND_X, 0);
        map.Put(FerryArt.DrawStop(book), "islandSpotMc").At(356, -6);
        map.Put(FerryArt.DrawBridge(book), "anim_OpenPont").At(DRUM_X, 0);
        map.Put(FerryArt.DrawDrum(book), "anim_Node_ComeInScreen").At(-270, DRUM_Y);
        map.Put(FerryArt.DrawJump(book), "anim_Jump_InLevel").At(DRUM_X, DRUM_Y);
        HatBoatArt.Draw(book, map);
        SpoonArt.Draw(book, map);
        RimArt.Draw(book, map);
        drawNear(book, map);

        var reach = book.Once("WAX_REACH", sea => sea.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)));
        // An unseen strip. It is 100 wide, and scaled by (4000 + 22000) / 100 = 260 it reaches
        // from RIDE_END to 4000.
        map.Put(reach, "waterContainer").At(RIDE_END, WAX + 150).Scale((4000 - RIDE_END) / 100, 1).Alpha(0);
        var spot = book.Symbol("FX_CAM_SPOT_MAP_VOLCAN_ENTRY");
        foreach (var (i, x, y, size) in new[] { (0, 640f, -110f, 1f), (1, -2860f, -140f, 1.08f) })
            map.Put(spot, "camSpot" + i).At(x, y).Scale(size);
    }

    /// <summary>Where heroes can stand. The drums belong to the picture, but for those of levels.</summary>
    static void drawWays(Document book, Symbol map)
    {
        var step = book.Symbol("WAX_STEP", 2);
        var level = Trails.Node(book, "WAX_LEVEL", Land);
        // The first 14 stand on drums that drawIsle paints, so a bare step is enough. The last
        // three are levels, with a picture of their own, 6 lower.
        for (var i = 0; i < ISLAND.Length; i++) map.Put(i < 14 ? step : level, "nodeIsland" + i).At(ISLAND[i], i < 14 ? 0 : 6);
        for (var i = 0; i < MOUNTAIN.Length; i++) map.Put(step, "nodeMountain" + i).At(MOUNTAIN[i], 0);
        // Over the third drum, on the terrace that RimArt.DrawMountain builds. LEDGE_Y must follow
        // that terrace.
        map.Put(Trails.Node(book, "WAX_BOSS", Land, 104, true), "nodeMountainBoss").At(MOUNTAIN[2], LEDGE_Y);
        map.Put(book.SpringNode("WAX_SPRING", Land), "nodeIslandSpring").At(ISLAND[1], SPRING_Y);
        foreach (var (name, x, y) in new[]
        {
            ("nodeLavaBurn", 1120f, 70f), ("nodeIslandLevel1", DRUM_X, DRUM_Y), ("node_ConstructBoat", ISLAND[15], YARD_Y), ("nodeBoatSpawn", -3600, WAX),
        })
            map.Put(step, name).At(x, y);
    }

    static void drawIsle(Symbol map, int which, float left, float right)
    {
        Plane ground = new(map, Land, 3.6f), behind = new(map, Land, 4);
        // A wider isle gets a smaller flat, so that flat * wide stays at 80: about 0.11 for the
        // first, which is 720 wide.
        float middle = (left + right) / 2, wide = right - left, flat = 40 / wide * 2;
        // The share goes from 0 at the left shore to 1 at the right: 0.9 on the first isle is 330
        // + 648 = 978.
        void palm(float share, float high, int seed = 0) => behind.Palm(left + wide * share, 6, high, seed);
        // What grows here is put before the ground and so stands behind it. The default is the
        // last isle, and one more entry in ISLES would get the same picture.
        switch (which)
        {
            case 0:
                palm(0.07f, 210);
                palm(0.9f, 280, 1);
                behind.Tier(ISLAND[1], SPRING_Y + 6, 190, 240, 150, 5, 0.16f);
                break;
            case 1:
                palm(0.5f, 230, 2);
                behind.Mushroom(left + wide * 0.2f, 4, 70, 96);
                break;
            case 2:
                behind.Cactus(middle, 0, 150);
                break;
            case 3:
                behind.Crystal(middle + 20, 4, 130, true);
                break;
            case 4:
                palm(0.2f, 250, 3);
                behind.Cactus(left + wide * 0.72f, 2, 90);
                break;
            default:
                palm(0.06f, 190, 1);
                behind.Tier(YARD_X, YARD_Y, 540, 640, 190, 8, 0.17f);
                palm(0.93f, 240, 4);
                break;
        }
        ground.Isle(middle, 24, wide, 130, false, flat);
        // The last isle alone has the yard: a drum up on the terrace, over ISLAND[15], and a trail
        // that climbs to it.
        if (which == ISLES.Length - 1)
        {
            var x = ISLAND[15];
            ground.Drum(x, YARD_Y + 8, 88, Trails.Look.Open(Land));
            ground.Trail(0, x, -36, x + 6, -90, x, YARD_Y + 44);
        }
        // NaN means that this isle has no drum yet, so no trail comes in from another isle.
        var last = float.NaN;
        // ISLAND falls, so going backwards runs from left to right. On the second isle that is
        // -740, -570, -400, and its first trail goes from -690 over -655 to -620.
        for (var i = ISLAND.Length - 1; i >= 0; i--)
        {
            var x = ISLAND[i];
            if (x < left || x > right) continue;
            // From 14 on the level nodes of drawWays take the place of the drum, but the trail
            // still leads to them.
            if (i < 14) ground.Drum(x, 8, 88, Trails.Look.Open(Land));
            if (!float.IsNaN(last)) ground.Trail(0, last + 50, 10, (last + x) / 2, 20, x - 50, 10);
            last = x;
        }
    }

    /// <summary>Between the last two isles there are planks.</summary>
    static void drawShortBridge(Symbol map)
    {
        var link = map.Document.Symbol("WAX_PLANKS");
        new Plane(link, Land, 3).Bridge(-70, -12, 140, 34, 7);
        // Halfway between the two drums is -2350, over the gap from -2370 to -2340, which the 140
        // of the planks span.
        map.Put(link, "linkToOtherIslandMc").At((ISLAND[12] + ISLAND[13]) / 2, 16);
    }

    /// <summary>It stays with the view, so it has only levels.</summary>
    static void drawSky(Document book)
    {
        var sky = book.Symbol(FX_MAP_VOLCAN_ENTRY_BG_GRADIENT_ANIM);
        var top = -3200f;
        foreach (var (bottom, tone) in new[] { (-1500f, 3.8f), (-900, 3.2f), (-560, 2.7f), (-340, 2.2f), (-180, 1.7f), (-60, 1.3f), (1400, 0.9f) })
        {
            // The tone is part of the name because Once finds a symbol by it: with one name, the
            // bands would share one colour.
            var band = book.Once("WAX_SKY" + tone, flat => flat.Put(new Sketch(Outline.Square(100), Land.Tone(tone))));
            // The square of 100 becomes 2200 wide and as high as its band plus 2, so that
            // neighbours overlap and no seam shows. The first, from -3200 to -1500, is scaled by
            // 17.02.
            sky.Put(band).At(950, (top + bottom) / 2).Scale(22, (bottom - top + 2) / 100);
            top = bottom;
        }
    }

    /// <summary>Far isles and the wax before them. The boat sails in front of it.</summary>
    static Symbol drawBack(Document book)
    {
        var back = book.Symbol("WAX_BACK");
        new Plane(back, Land, 1.9f).Glow(RIDE_END - 1500, -500, 420).Scale(2.2f);
        (int Which, float Apart)[] views = [(1, 720), (3, 560), (2, 640), (3, 900), (2, 520)];
        var x = RIGHT - 700;
        // The gap is that of the view just placed, as i is read before it goes up: view 1 at 1900,
        // view 3 at 1180, view 2 at 620. The name holds the number of the picture and then a
        // running one, which keeps it unique.
        for (var i = 0; x > RIDE_END + 200; x -= views[i++ % views.Length].Apart)
            back.Put(book.Place(), $"FX_VOLCAN_ENTRY_MOUNTAIN_0{views[i % views.Length].Which}_{i}").At(x, 24);
        waters(back, "FAR", 0.9f, 16, 17);
        waters(back, "NEAR", 0.2f, 52, 26);
        return back;
    }

    /// <summary>One strip of waves, laid again and again.</summary>
    static void waters(Symbol back, string name, float depth, float y, float wave)
    {
        var strip = back.Document.Symbol("WAX_" + name, Diorama.LOOP);
        // Moves over by one wave and back, so that the loop closes.
        new Plane(strip, Wax, depth).Sea(0, wave).To(Diorama.LOOP / 2).At(wave, 0).To(Diorama.LOOP).At(0, 0);
        // The longest step up to 1500 that is a whole number of BAR waves, so that strips join in
        // phase: a wave of 17 gives 85 * 17 = 1445, one of 26 gives 130 * 11 = 1430. A wave above
        // 300 would make the step 0, and the loop below would not end.
        var step = wave * BAR * MathF.Floor(1500 / (wave * BAR));
        for (var x = LEFT; x < RIGHT; x += step) back.Put(strip).At(x, y);
    }

    /// <summary>It stands right before us, and is low: one must see what comes.</summary>
    static void drawNear(Document book, Symbol map)
    {
        var x = -3700f;
        // The number runs 1, 4, 2, 5, 3 and begins again, so the same picture never comes twice in
        // a row. The gap is taken after i has gone up: 650, 780, 910, 520.
        for (var i = 0; x > RIDE_END + 900; i++, x -= 520 + i % 4 * 130) map.Put(book.Place(), $"FX_VOLCAN_ENTRY_BG_0{i * 3 % 5 + 1}_{i}").At(x, NEAR);
    }

    static Plane near(Document book, Game.ModelFlashAnimation row) => new(book.Symbol(row), Land, 4.8f);

    public static void DrawNearCactus(Document book)
    {
        var things = near(book, FX_VOLCAN_ENTRY_BG_01);
        things.Cactus(-50, 0, 220);
        things.Cactus(70, 0, 160, 2);
    }

    public static void DrawNearRocks(Document book)
    {
        var things = near(book, FX_VOLCAN_ENTRY_BG_05);
        things.Rock(-90, 0, 210, 5, 1);
        things.Rock(170, 0, 150, 3);
    }

    /// <summary>What passes before the boat, and behind it.</summary>
    public static void DrawFar(Document book)
    {
        // With 01 from DrawNearCactus and 05 from DrawNearRocks, 02 to 04 here complete the five
        // that drawNear names.
        near(book, FX_VOLCAN_ENTRY_BG_02).Rock(0, 0, 200, 4, 3);
        var bells = near(book, FX_VOLCAN_ENTRY_BG_03);
        bells.Mushroom(-30, 0, 190, 190);
        bells.Mushroom(90, 0, 130, 130);
        near(book, FX_VOLCAN_ENTRY_BG_04).Crystal(0, 0, 220);

        Plane on(Game.ModelFlashAnimation row, float depth) => new(book.Symbol(row), Land, depth);
        // From here on come the three views that drawBack names. This one keeps the volcano's own
        // colours instead of the sand, and so does without the helper.
        new Plane(book.Symbol(FX_VOLCAN_ENTRY_MOUNTAIN_01), Assets.Land.Volcano, 2.1f).Tier(0, -250, 170, 760, 280, 6);
        var rocks = on(FX_VOLCAN_ENTRY_MOUNTAIN_02, 2.6f);
        rocks.Rock(-90, 20, 190, 5);
        rocks.Rock(120, 20, 110, 4, 2);
        var isle = on(FX_VOLCAN_ENTRY_MOUNTAIN_03, 3.2f);
        isle.Palm(-40, 0, 220);
        isle.Palm(80, 0, 140, 2);
    }
}
