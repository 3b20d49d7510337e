/*
 * Builds the cavern map as one symbol, from two tables: WAYS holds the nodes one walks to and
 * GROUNDS the isles beneath them. Draw puts in the wall, the places for the backgrounds, then
 * ground, trails, hazards and scenes, and has PostArt, CageArt and WebsArt draw into the same
 * document. Much hangs on names, as a node is called by its trail and its index, and some indexes
 * get special treatment. The backgrounds are drawn by DrawFirst, DrawSecond and DrawThird, in
 * documents of their own, and meet the map only through matching names.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The cavern under the harp tree: an organ that hangs from the ceiling, and a way through it, up to the last cage.</summary>
static class RootsArt
{
    /// <summary>
    /// Heights of the levels, from the lowest, BOTTOM, up to LAST; a smaller y is higher. PostArt
    /// writes the differences between some of them as plain numbers, so moving a level means
    /// changing that class too.
    /// </summary>
    const float BOTTOM = 1750, PLATFORM = 1490, MIDDLE = 1180, HIGH = 960, TOP = 170, LAST = -30, STEP = 200, DRUM = 84;

    static readonly Land land = Land.Cavern;

    /// <summary>
    /// The order counts twice. A node's index becomes part of its name, so putting one in the
    /// middle renames those after it, and drawWays names some by index: nodeCavernMiddle3 is (3800,
    /// 1180), the spring under the node at (3800, 960). drawWays also reads the fourth entry as
    /// WAYS[3] and expects its first four nodes to be the climb at x 2100.
    /// </summary>
    static readonly (string Trail, (float X, float Y)[] Nodes)[] WAYS =
    [
        ("nodeCavernBottom", [.. row(15, 200, STEP, BOTTOM), (2800, 2010)]),
        ("nodeCavernPlatform", [.. row(9, 2800, STEP, PLATFORM)]),
        ("nodeCavernMiddle", [.. row(4, 4400, -STEP, MIDDLE), .. row(6, 3800, -STEP, HIGH), .. row(5, 2500, -STEP, HIGH)]),
        ("nodeCavernTop", [(2100, 740), (2100, 550), (2100, 360), (2100, TOP), .. row(8, 2400, STEP, TOP), .. row(5, 3800, -STEP, LAST)]),
        ("nodeCavernFirstTriangle", [(1540, 900)]),
        ("nodeCavernFirstTriangleCage", [(1540, 760)]),
    ];

    /// <summary>From where to where one walks, and how high that is.</summary>
    static readonly (float Left, float Right, float Y)[] GROUNDS =
    [
        (-110, 880, BOTTOM), (920, 1480, BOTTOM), (1530, 1670, BOTTOM), (1930, 2070, BOTTOM), (2120, 3110, BOTTOM), (2670, 2960, 2010),
        (2730, 2870, PLATFORM), (3130, 3270, PLATFORM), (3320, 3880, PLATFORM), (4120, 4520, PLATFORM),
        (3680, 4510, MIDDLE), (2730, 3910, HIGH), (1590, 2570, HIGH), (2010, 2190, 740), (2020, 2180, 550), (2010, 2190, 360), (1950, 2280, TOP),
        (2320, 2670, TOP), (2730, 2870, TOP), (2920, 3680, TOP), (3720, 3890, TOP), (3720, 3890, LAST), (2830, 3680, LAST),
    ];

    /// <summary>
    /// A negative step runs to the left: row(4, 4400, -200, y) gives 4400, 4200, 4000 and 3800. The
    /// count is the number of nodes, not of gaps.
    /// </summary>
    static IEnumerable<(float X, float Y)> row(int count, float x, float step, float y) => Enumerable.Range(0, count).Select(i => (x + i * step, y));

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_CAVERN);
        var wall = book.Once("ROOTS_WALL", flat => flat.Put(new Sketch(Outline.Square(100), land.Tone(4))));
        // Goes in before anything else, since it fills the map behind the rest.
        map.Put(wall).At(2200, 900).Scale(70, 45);
        foreach (var (x, y, size) in new[] { (700f, 1450f, 5f), (3900, 1250, 6), (2300, 600, 5.5f), (3300, 60, 5) })
            foreach (var (ring, tone) in new[] { (1f, 3.7f), (0.66f, 3.3f) })
            {
                // The name carries the tone, so the four glows are made of just two discs, a wide
                // one and a narrower one at 0.66 of its size put in after it.
                var disc = book.Once("ROOTS_RING" + tone, glow => glow.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(100), land.Tone(tone))));
                map.Put(disc).At(x, y).Scale(size * ring);
            }
        drawPlaces(book, map);
        drawGround(map);
        drawWays(book, map);
        drawProps(book, map);
        PostArt.Draw(book);
        CageArt.Draw(book);
        WebsArt.Draw(book);
        drawScenes(book, map);
        var spot = book.Symbol(FX_CAM_SPOT_MAP_CAVERN);
        // One spot symbol serves for all of these; the name given to each tells the views apart.
        foreach (var (name, x, y) in new[]
        {
            ("BottomWeb", 2760f, 1800f), ("BottomCage", 2820, 1800), ("TrappedFriend", 4180, 1420), ("GapJump", 2650, 880), ("Cage", 2080, 300),
            ("CageLowerLeft", 1880, 860), ("TopCavern", 3240, 40),
        })
            map.Put(spot, "camSpot" + name).At(x, y).Scale(1.1f);
    }

    static void drawGround(Symbol map)
    {
        Plane ground = new(map, land, 3), things = new(map, land, 2.6f);
        foreach (var (i, (x, y, high)) in new[] { (380f, BOTTOM, 150f), (1240, BOTTOM, 110), (2430, BOTTOM, 170), (3580, PLATFORM, 120), (4060, MIDDLE,
            140), (3120, HIGH, 120) }.Index())
            if (i % 2 == 0) things.Mushroom(x, y + 4, high, high * 0.9f, i);
            else things.Cactus(x, y + 4, high, i);
        // Each isle is drawn from its two ends, and its top is the height that nodes and props
        // stand on.
        foreach (var (left, right, y) in GROUNDS)
        {
            // Works out the centre and width that Isle and Pipes take. The isle from -110 to 880
            // becomes 990 wide around 385.
            float middle = (left + right) / 2, wide = right - left;
            // what hangs below sings, too
            if (wide > 200 && y > LAST) things.Pipes(middle, y + 44, wide * 0.62f, MathF.Min(220, wide * 0.4f), Math.Max(3, (int)(wide / 90)), (int)left);
            // The last figure is 0.3 up to a width of 220 and 66 / width beyond, so that on wide
            // isles it shrinks as they grow: 990 gives 0.067.
            ground.Isle(middle, y + 24, wide, 18, false, MathF.Min(0.3f, 66 / wide));
        }
    }

    static void drawWays(Document book, Symbol map)
    {
        var ground = new Plane(map, land, 2.4f);
        // ROOTS_STEP gets no drawing here. The drum one sees belongs to the ground, and the step
        // is only the named node on top of it.
        var (step, level) = (book.Symbol("ROOTS_STEP", 2), Trails.Node(book, "ROOTS_LEVEL", land));
        var spring = book.SpringNode("ROOTS_SPRING", land);
        foreach (var (trail, nodes) in WAYS)
            foreach (var (i, (x, y)) in nodes.Index())
            {
                // Trail and index together, so the first node of the bottom way is
                // nodeCavernBottom0.
                var name = trail + i;
                var isSpring = name == "nodeCavernMiddle3";
                var isLevel = name is "nodeCavernBottom14" or "nodeCavernMiddle14";
                // platforms that fall have theirs with them
                var falls = name is "nodeCavernBottom8" or "nodeCavernPlatform1" or "nodeCavernPlatform6";
                // Draws a drum only where nothing else brings one: spring and level have a look of
                // their own, a falling slab carries its drum away with it, and the triangle nodes
                // get none. The three falling nodes lie at (1800, BOTTOM), (3000, PLATFORM) and
                // (4000, PLATFORM), where drawScenes puts the slabs.
                if (!isSpring && !isLevel && !falls && !trail.Contains("Triangle")) ground.Drum(x, y + 8, DRUM, Trails.Look.Open(land));
                // Draws the trail back to the node before only if one isle at this height reaches
                // past both x values. Nodes at 600 and 800 share the isle from -110 to 880 and get
                // a trail from 648 to 752; 800 and 1000 have the gap at 880 between them and get
                // none. The heights are compared exactly, so both tables have to use the same
                // value.
                if (i > 0 && Array.Exists(GROUNDS, isle => isle.Y == y && isle.Left < MathF.Min(x, nodes[i - 1].X) && isle.Right > MathF.Max(x,
                    nodes[i - 1].X)))
                    ground.Trail(0, MathF.Min(x, nodes[i - 1].X) + 48, y + 10, (x + nodes[i - 1].X) / 2, y + 18, MathF.Max(x, nodes[i - 1].X) - 48, y + 10);
                map.Put(isSpring ? spring : isLevel ? level : step, name).At(x, y);
            }
        // up along the strings of the root
        for (var i = 0; i < 4; i++)
        {
            // The first string starts at HIGH, the others at the node below. It leaves 30 above
            // the one and stops 46 below the other: from 930 to 786 for the first.
            float from = i == 0 ? HIGH : WAYS[3].Nodes[i - 1].Y, to = WAYS[3].Nodes[i].Y;
            ground.Trail(0, 2100, from - 30, 2106, (from + to) / 2, 2100, to + 46);
        }
        // The isle test above never joins the bottom way to the node at (2800, 2010), so this
        // piece is laid by hand.
        ground.Trail(0, 2800, BOTTOM + 60, 2806, BOTTOM + 140, 2800, 1970);
        // Joins the two nodes at x 3800, where the way passes from TOP up to LAST.
        ground.Trail(0, 3800, TOP - 30, 3806, TOP - 90, 3800, LAST + 46);

        // The first node has a symbol to itself, with its drum, its trail and a camera place
        // inside. It stands at x 0, and its trail from 48 to 152 leaves the same 48 at either end
        // as the others, so it meets nodeCavernBottom0 at 200.
        var first = book.Symbol("ROOTS_FIRST", 60).Label("path1", 2);
        first.Put(Trails.Drum(DRUM, Trails.Look.Open(land))).At(0, 8);
        new Plane(first, land, 2.4f).Trail(4, 48, 10, 100, 18, 152, 10);
        first.Put(book.Place(), "camFollowMc").At(100, -60);
        map.Put(first, "InitialBossNode0").At(0, BOTTOM);
    }

    // what pulses

    static void drawProps(Document book, Symbol map)
    {
        var needle = drawNeedle(book);
        // A group has the place of its first needle, and the list gives how far each part stands
        // from it. Group 0 covers 1100, 1300 and 2300, each midway between two nodes, so that the
        // blades come down between the drums.
        foreach (var (i, (x, y, apart)) in new (float, float, float[])[]
        {
            (1100, BOTTOM, [0, 200, 1200]), (3500, PLATFORM, [0, 200]), (3500, HIGH, [0, -200, -400]), (2000, HIGH, [0, -200]),
        }.Index())
        {
            var group = book.Symbol("ROOTS_NEEDLES" + i);
            foreach (var (part, at) in apart.Index()) group.Put(needle, "beamPart" + part).At(at, 0);
            map.Put(group, "beamGroup" + i).At(x, y);
        }
        var diamond = drawDiamond(book);
        // These, too, hang halfway between nodes: 2500 between 2400 and 2600, 4100 between 4000
        // and 4200, and 455 between the climbing nodes at 550 and 360.
        foreach (var (i, (x, y)) in new[] { (2500f, BOTTOM), (4100, MIDDLE), (2100, 455) }.Index()) map.Put(diamond, "diamond" + i).At(x, y);
        var crystal = drawCrystal(book);
        foreach (var (i, (x, y, size)) in new[]
        {
            (300f, BOTTOM, 0.8f), (700, BOTTOM, 1.1f), (2700, BOTTOM, 0.9f), (3076, BOTTOM, 1), (3500, PLATFORM + 0.5f, 0.7f), (4300, PLATFORM, 1),
            (4300, MIDDLE, 0.9f), (3700, HIGH, 1), (2200, HIGH, 1.1f), (3100, TOP, 0.8f), (3500, TOP, 1), (3300, LAST, 0.9f),
        }.Index())
            map.Put(crystal, "animCrystal" + i).At(x, y - 2).Scale(size);
        var spider = Spider(book);
        foreach (var (i, (x, y)) in new[] { (2960f, 1570f), (1600, 640) }.Index()) map.Put(spider, "spider" + i).At(x, y);
    }

    /// <summary>It hangs above the way, shows where it will come down, and comes.</summary>
    static Symbol drawNeedle(Document book)
    {
        // It stops at 1, 50 and 72, so it has to be set going twice: once to warn and fall, once
        // to go back up. From 44 to 48 the blade drops 170, and between 56 and 68 it returns.
        const int falls = 44, down = 50, goes = 56, frames = 72;
        const float rests = -170, high = 240;
        var part = book.Symbol("ROOTS_NEEDLE", frames);
        var blade = Cuts.Needle(high, 13, 0.02f).At(0, 10 - high);
        // The thread goes from -410 to -240 on the same keys as the blade, the same 170, so the
        // two stay joined.
        part.Put(new Sketch(Outline.Bar(-1.5f, -300, 3, 310), land.Tone(1.6f))).At(0, rests - high).Hold(falls)
            .To(falls + 4, Ease.EaseInQuad).At(0, -high).Hold(goes).To(frames - 4).At(0, rests - high);
        var beam = book.Symbol("ROOTS_BLADE");
        beam.Put(new Sketch().Strike(blade, 4));
        // Both places sit inside the beam and so travel with the blade.
        beam.Put(book.Place(), "col0");
        beam.Put(book.Place(), "col1").At(0, -30);
        part.Put(new Sketch().Warning(blade, 3)).During(2, falls + 3).Alpha(0).To(10).Alpha(0.99f);
        part.Put(new Sketch().Rest(blade)).Until(falls).At(0, rests);
        // The beam is there throughout but unseen until it falls. A resting blade stands in its
        // place up to frame 44 and again from 69, when the beam is hidden once more, so the swaps
        // have to stay on those frames.
        part.Put(beam, "beamMc").At(0, rests).Alpha(0).Hold(falls).Alpha(1).To(falls + 4, Ease.EaseInQuad).At(0, 0).Hold(goes).To(frames - 4).At(0, rests)
            .Hold(frames - 3).Alpha(0);
        part.Put(new Sketch().Rest(blade)).From(frames - 3).At(0, rests);
        return part.Stop(1, down, frames);
    }

    /// <summary>It swells for two seconds, and stings for one.</summary>
    static Symbol drawDiamond(Document book)
    {
        const int strikes = 122, over = 192, frames = 194;
        var diamond = book.Symbol("ROOTS_DIAMOND", frames);
        var star = Outline.Star(4, 60, 26);
        // The warning grows until 30 and then throbs twice, peaking at 68 and 108, before the
        // striking star replaces it at 122.
        diamond.Put(new Sketch().Warning(star, 3)).During(2, strikes - 1).Scale(0.2f).To(30, Ease.EaseOutQuad).Scale(1)
            .Hold(strikes - 60).To(strikes - 54).Scale(1.1f).To(strikes - 44).Scale(1).Hold(strikes - 20).To(strikes - 14).Scale(1.1f).To(strikes - 6).Scale(1);
        diamond.Put(new Sketch().Strike(star, 5)).During(strikes, over).Scale(1.1f).To(strikes + 8).Scale(1).Hold(over - 12).To(over, Ease.EaseInQuad)
            .Scale(0.2f);
        // The small star shows on frame 1 and from 193 on, so both stops, 1 and 194, look alike
        // and the round can begin again unnoticed.
        diamond.Put(new Sketch().Rest(Outline.Star(4, 12, 7))).From(over + 1);
        diamond.Put(new Sketch().Rest(Outline.Star(4, 12, 7))).Until(1);
        diamond.Put(book.Place(), "colDiamondMc");
        return diamond.Stop(1, frames);
    }

    static Symbol drawCrystal(Document book)
    {
        const int frames = 30;
        var crystal = book.Symbol("ROOTS_CRYSTAL", frames);
        new Plane(crystal, land, 2.4f).Crystal(0, 0, 130, true);
        // The glint lives only from 2 to 29, so the crystal rests without it on both stops, 1 and
        // 30.
        crystal.Put(new Sketch(Outline.Star(4, 30, 7), White)).During(2, frames - 1).At(6, -96).Scale(0).To(10, Ease.EaseOutQuad).Scale(1).Turn(30)
            .To(frames - 1, Ease.EaseInQuad).Scale(0).Turn(70);
        return crystal.Stop(1, frames);
    }

    /// <summary>A small relation of the dividers: one eye and long legs. It only looks.</summary>
    public static Symbol Spider(Document book) => book.Once("ROOTS_SPIDER_PLACE", spider =>
    {
        const int dangles = 150;
        var silk = land.Tone(1);
        var body = book.Once("ROOTS_SPIDER", small =>
        {
            foreach (var side in new[] { -1, 1 })
                for (var leg = 0; leg < 3; leg++)
                    small.Put(new Sketch().Line(new VectorPath().MoveTo(side * 14, 0).LineTo(side * (46 + leg * 6), -34 + leg * 26)
                        .LineTo(side * (40 + leg * 4), 16 + leg * 30),
                        land.Far, 5, false));
            small.Put(new Sketch().Card(Outline.Circle(27), land.Far, land.Tone(1.4f), 6).Fill(Outline.Circle(15), Cream).Fill(Outline.Circle(7)
                .At(2, 3), Ink));
        });
        var web = book.Symbol("ROOTS_WEB");
        web.Put(WebsArt.Net(book), "webMc");
        var sparkle = book.Symbol("ROOTS_SPARKLE", 24);
        sparkle.Put(new Sketch(Outline.Star(4, 16, 4), Cream)).Scale(0).To(8, Ease.EaseOutQuad).Scale(1).To(24, Ease.EaseInQuad).Scale(0);
        foreach (var (i, (x, y)) in new[] { (100f, 20f), (70, 70), (140, 60), (30, 120) }.Index()) web.Put(sparkle, "sparkleMc" + i).At(x, y);

        var moves = book.Symbol("ROOTS_SPIDER_MOVES");
        foreach (var (name, deep, swing, turns) in new[]
        {
            ("spiderAnim0", 120f, 8f, 3), ("spiderAnim1", 200, 4, 2), ("spiderAnim2", 80, 14, 4), ("spiderAnimAnnoyed", 150, 20, 8), ("spiderAnimAngry",
                170, 26, 10),
        })
        {
            var move = book.Symbol("ROOTS_" + name, dangles);
            // Named by its depth, because that is the one thing the drawing depends on. The swing
            // is laid on afterwards, in a symbol for each move.
            var hangs = book.Once("ROOTS_HANGS" + deep, thread =>
            {
                thread.Put(new Sketch(Outline.Bar(-1.5f, 0, 3, deep), silk));
                thread.Put(body).At(0, deep);
            });
            var piece = move.Put(hangs).Scale(1, 0.3f).To(24, Ease.EaseOutBack).Scale(1);
            // Spreads the swings evenly between 24 and 134, in whole frames, and changes sides
            // each time. Three turns fall on 51, 79 and 106; ten come every 10 frames, from 34 to
            // 124. The last key then has 16 frames to bring it upright.
            for (var i = 0; i < turns; i++) piece.To(24 + (dangles - 40) * (i + 1) / (turns + 1)).Turn(i % 2 == 0 ? swing : -swing);
            piece.To(dangles).Turn(0).Scale(1, 0.5f);
            moves.Put(move, name);
        }
        spider.Put(web, "webMc").At(-90, -90);
        spider.Put(moves, "spiderMc").At(20, -60);
    });

    /// <summary>Where scenes play, and what one sees before they do.</summary>
    static void drawScenes(Document book, Symbol map)
    {
        // One empty place, put in many times below; the name it is given each time is what counts.
        var place = book.Place();
        map.Put(DiveArt.Draw(book), "anim_triangleToCavern").At(330, BOTTOM - 196);

        var web = book.Symbol("ROOTS_FIRST_WEB");
        web.Put(place, "colMc");
        map.Put(web, "anim_Bird_Piece").At(2800, 1880);

        // These have to lie on the three nodes that drawWays leaves without a drum. Their names
        // count from 1, unlike the nodes, which count from 0.
        foreach (var (i, (x, y)) in new[] { (1800f, BOTTOM), (3000, PLATFORM), (4000, PLATFORM) }.Index())
            map.Put(drawFalling(book), "plateformeFall" + (i + 1)).At(x, y);
        var broken = book.Symbol("ROOTS_BROKEN", 24);
        broken.Put(place);
        map.Put(broken, "anim_FirstTrianglePlatformFall").At(1700, HIGH);

        map.Put(place, "anim_FirstTriangle_Save").At(1540, 800);

        map.Put(place, "anim_bottomCage").At(2930, 1990);
        map.Put(place, "MiddleCage").At(1950, TOP);
        map.Put(place, "anim_topCage_03").At(2850, LAST);
        // PostArt's offsets fit this spot: its -310 is MIDDLE - PLATFORM, its -530 is HIGH -
        // PLATFORM, and its -600 leads to the spring at x 3800.
        map.Put(place, "anim_FriendSection").At(4400, PLATFORM);
        var letter = book.Once("ROOTS_LETTER", waits => LetterArt.Full(book).Play(waits, "1 alone 31 stepl 61 alone 91 stepr 121 alone"), 120);
        // 4400 less PostArt's 2000 is 2400, and 74 is its FEET, so the waiting letter stands where
        // the jump over the gap ends.
        map.Put(letter, "anim_idleFriend").At(2400, HIGH - 74).Scale(LetterArt.SIZE);
        map.Put(ParadiseArt.Button(book), "jumpBtn").At(2800, HIGH - 150);
    }

    static Symbol drawFalling(Document book) => book.Once("ROOTS_FALLS", falls =>
    {
        var slab = book.Once("ROOTS_SLAB", stone =>
        {
            // Takes the same 24, 18 and 0.3 that drawGround gives a narrow isle, and the drum sits
            // 8 down as elsewhere, so the slab looks like firm ground until it shakes.
            new Plane(stone, land, 3).Isle(0, 24, 150, 18, false, 0.3f);
            stone.Put(Trails.Drum(DRUM, Trails.Look.Open(land))).At(0, 8);
        });
        // It shakes by 3 degrees either way until 16, then drops 900 by frame 46.
        falls.Put(slab).To(6, Ease.Linear).Turn(3).To(12, Ease.Linear).Turn(-3).To(16).Turn(0).To(46, Ease.EaseInQuad).At(0, 900).Turn(30);
    }, 48);

    // what stands behind, in documents of its own

    static void drawPlaces(Document book, Symbol map)
    {
        // Puts only empty places on the map. The names 03 and 01 come twice, to show the same
        // background at two spots. The thirteen different names are the rows drawn by the three
        // methods below, so a new one needs its drawing there.
        foreach (var (name, x, y) in new[]
        {
            ("03", 500f, 900f), ("01", -200, 1180), ("02", 1200, 1300), ("04", 1900, 1240), ("03_01", 3900, 1760), ("03_02", 3300, 1000), ("02_02", 3000, 1960),
            ("03_03", 4300, 640), ("01_02", 4700, 900), ("03_04", 1500, 560), ("03_05", 2600, -420), ("03_01_02", 900, 2050), ("04_02", 3700, -460),
            ("03", 2800, 560), ("01", 1500, -100),
        })
            map.Put(book.Place(), "FX_CAVERN_BG_" + name).At(x, y);
    }

    /// <summary>
    /// Makes the row's symbol and gives back a plane to draw on it. The depths used below run from
    /// 3.1 to 3.6, beyond the 3 of the walking ground.
    /// </summary>
    static Plane on(Document book, Game.ModelFlashAnimation row, float depth) => new(book.Symbol(row), land, depth);

    public static void DrawFirst(Document book)
    {
        on(book, FX_CAVERN_BG_02, 3.4f).Pipes(0, -60, 300, 190, 7, 2).Scale(2.4f);
        // A positive length hangs down, as under the isles in drawGround; the negative one here
        // makes the pipes stand up instead.
        on(book, FX_CAVERN_BG_02_02, 3.4f).Pipes(0, 60, 260, -150, 6, 3).Scale(2.2f);
        on(book, FX_CAVERN_BG_04_02, 3.1f).Pipes(0, 0, 360, 150, 10, 4).Scale(2.6f);
    }

    public static void DrawSecond(Document book)
    {
        on(book, FX_CAVERN_BG_03, 3.2f).Pipes(0, -80, 420, 170, 12, 1).Scale(2.6f);
        on(book, FX_CAVERN_BG_03_01, 3.3f).Mushroom(0, 60, 150, 190).Scale(2.2f);
        on(book, FX_CAVERN_BG_03_01_02, 3.4f).Pipes(0, 0, 300, -170, 7, 5).Scale(2);
        on(book, FX_CAVERN_BG_03_02, 3.5f).Vine(0, -160, 260).Scale(2);
        on(book, FX_CAVERN_BG_03_04, 3.1f).Pipes(0, -60, 260, 210, 6, 6).Scale(2.4f);
        on(book, FX_CAVERN_BG_03_05, 3.3f).Pipes(0, 0, 460, 190, 12, 7).Scale(2.6f);
    }

    public static void DrawThird(Document book)
    {
        on(book, FX_CAVERN_BG_01, 3.6f).Pipes(0, -60, 260, 240, 5, 8).Scale(2.8f);
        on(book, FX_CAVERN_BG_01_02, 3.5f).Pipes(0, -60, 240, 260, 5, 9).Scale(2.8f);
        on(book, FX_CAVERN_BG_03_03, 3.2f).Crystal(0, 120, 190).Scale(2);
        on(book, FX_CAVERN_BG_04, 3.3f).Pipes(0, -60, 340, 160, 9, 10).Scale(2.4f);
    }
}
