/*
 * Draws the paradise entry map and the scenes that play on it. Draw lays out the scenery and nodes
 * along WAY and hangs each scene at a fixed point: the fight from drawTrap, the corner and its
 * wall, the portal's frame, and the warp with its wind, fly and crash nested inside. A scene is
 * drawn relative to where it is put, so map positions are converted by subtracting that place,
 * 1700 for the trap and PORTAL for the warp. Within a scene later pieces cover earlier ones, and
 * shared frame constants tie movement, poses, labels and camera together.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Before the hollow of the harp tree. The letter bounces against the dividers until they stand in their own circle; the last corner breaks out of its wall;
/// three of them turn, and the tree opens its mouth. They are as small as crumbs, and stand on its tongue.
/// </summary>
static class HollowArt
{
    const float FLOOR = 100, FORK = 2040, CAGE = 2370, WALL = 2780, PORTAL = 4764;
    /// <summary>
    /// The x of the twelve nodes. The warp's scenes reach into it by index: the wind ends at 6, the
    /// fly starts at 10, the crash runs from 9 to 6. Inserting a value would shift all of these,
    /// and the node names too. FORK is index 3 and PORTAL index 11; CAGE and WALL are not nodes.
    /// </summary>
    static readonly float[] WAY = [1200, 1480, 1760, FORK, 2500, 2960, 3260, 3560, 3860, 4160, 4460, PORTAL];
    static readonly Land land = Land.Cavern, tree = Land.Paradise;

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_PARADISE_ENTRY);
        drawBehind(map);
        map.Put(drawWarp(book), "anim_Warp_Open").At(PORTAL, 40);
        map.Put(drawFrame(book), "anim_Unlock_3Triangle").At(PORTAL, 40);
        map.Put(book.Place(), "portalMc").At(PORTAL, 40);
        Plane ground = new(map, land, 3.2f), behind = new(map, land, 2.6f);
        behind.Crystal(1020, FLOOR + 8, 170);
        behind.Mushroom(1620, FLOOR + 4, 76, 90);
        ground.Tier(FORK, -164, 76, 84, 96, 4, 0.16f).Scale(3);
        ground.Tier(1790, FLOOR + 24, 600, 620, 190, 12, 0.05f).Scale(3);
        ground.Tier(WALL, FLOOR + 16, 120, 128, 190, 4, 0.12f).Scale(3);
        ground.Drum(FORK, -156, 92, Trails.Look.Open(land));
        // The first four nodes get a drum here, joined by trails that stop 50 short of each.
        // Between 1200 and 1480 the trail runs from 1250 to 1430 and dips by 10 at 1340.
        for (var i = 0; i < 4; i++)
        {
            ground.Drum(WAY[i], FLOOR + 8, 88, Trails.Look.Open(land));
            if (i > 0) ground.Trail(0, WAY[i - 1] + 50, FLOOR + 10, (WAY[i - 1] + WAY[i]) / 2, FLOOR + 20, WAY[i] - 50, FLOOR + 10);
        }
        ground.Trail(0, FORK, FLOOR - 40, FORK + 8, -30, FORK, -108);
        // as far as the wall that somebody knocks at
        var path = book.Symbol("HOLLOW_PATH");
        // Drawn relative to CAGE, where the symbol is put: FORK + 54 - CAGE = -276 and WALL - 170
        // - CAGE = 240. On the map that is 2094 to 2610, past the cage and short of the wall.
        new Plane(path, land, 3.2f).Trail(0, FORK + 54 - CAGE, 10, 0, 18, WALL - 170 - CAGE, 10);
        map.Put(path, "lastPathMc").At(CAGE, FLOOR);
        map.Put(RootsArt.Spider(book), "spider0").At(1420, -370);
        map.Put(drawCorner(book), "anim_Triangle").At(WALL, FLOOR - 90);
        map.Put(drawWall(book), "anim_BreakWall_01").At(WALL, FLOOR);
        map.Put(drawTrap(book), "anim_KillBoss").At(1700, 0);

        var step = book.Symbol("HOLLOW_STEP", 2);
        // One symbol of two frames serves all the nodes. The last one sits at y 40 with the portal
        // pieces, the others on the floor.
        for (var i = 0; i < WAY.Length; i++) map.Put(step, "node_ParadiseEntry_" + i).At(WAY[i], i == 11 ? 40 : FLOOR);
        map.Put(Trails.Node(book, "HOLLOW_LEVEL", land), "node_ParadiseEntry_Level_1").At(FORK, -164);
        map.Put(LakeArt.Reach(book, 5400), "waterContainer").At(200, 420).Alpha(0);
        var spot = book.Symbol(FX_CAM_SPOT_MAP_PARADISE_ENTRY);
        map.Put(spot, "camSpot0").At(1640, -60).Scale(1.05f);
        map.Put(spot, "exitCamSpot").At(4300, 0).Scale(1.2f);
        book.Symbol(FX_THUNDER_ONCE, 16).Thunder(720);
    }

    static void drawBehind(Symbol map)
    {
        map.Put(new Sketch(Outline.Square(100), land.Tone(3.7f))).At(2900, 0).Scale(64, 40);
        Plane far = new(map, land, 3.1f), near = new(map, land, 4.1f);
        far.Glow(1700, -80, 300).Scale(1.6f);
        far.Glow(3500, -40, 220).Scale(1.6f);
        // The width follows the number of pipes at 58 each, so 7 pipes get 406 and every group
        // keeps the same spacing.
        foreach (var (x, length, pipes) in new[] { (700f, 420f, 7), (1260, 250, 6), (2060, 330, 8), (2620, 200, 5), (3200, 360, 7), (3800, 260, 6) })
            near.Pipes(x, -720, pipes * 58, length + 120, pipes);
        // the foot of the tree fills the end of the cavern
        map.Put(new Sketch { Detail = 0.5f }.Fill(Cuts.Out("-900 900, -560 200 ~0.12, -600 -1300 ~-0.05, 700 -1300, 700 900"), tree.Tone(3))
            .Fill(Cuts.Out("-300 -1300, -200 -1300, -260 -300 ~0.02, -420 900, -520 900 ~0.06"), tree.Tone(3.6f))).At(PORTAL + 60, 0);
    }

    /// <summary>
    /// One card under one key, shared by the wall, the frame and the warp, so that the corner looks
    /// the same in all of them.
    /// </summary>
    static Symbol corner(Document book) => book.Once("HOLLOW_CORNER", card => card.Put(Triangles.Card(58, 11)));

    // the dividers in their own circle

    const int HEAP = 60, EYE = 400, SCREAM = 1085, LETTER = 1190, SPIN = 1296, CRYSTALS = 1560, TRAPPED = 1634, PARTY = 1720, GONE = 1900, TRAP_FRAMES = 2120;
    /// <summary>
    /// STEPS are the frames on which a stride of the spider ends, BOUNCES those on which the letter
    /// strikes it, RAIN those on which a crystal lands. The fourth blow, at 1500, is a plain number
    /// in the label, the scripts and the moves, and has to be changed in each. RAIN ends on 1634,
    /// the same frame as TRAPPED.
    /// </summary>
    static readonly int[] STEPS = [510, 580, 676, 768, 845, 930], BOUNCES = [1250, 1340, 1420], RAIN = [1572, 1588, 1604, 1620, 1634];

    static Symbol drawTrap(Document book)
    {
        // The scene is put at x 1700 on the map, so cage comes to 670, and home, the first node,
        // to -500.
        const float size = 0.66f, stands = FLOOR - 210, cage = CAGE - 1700, home = 1200 - 1700;
        var scene = book.Symbol("HOLLOW_TRAP", TRAP_FRAMES);
        scene.Label("cubeAppear", HEAP).Label("bossScream", SCREAM).Label("cubeJump", LETTER).Label("cubeLand", LETTER + 24).Label("spinAttack", SPIN)
            .Label("spiderBounceLast", 1500).Label("webDestroyed", 1512).Label("crystalFall", CRYSTALS).Label("bossTrapped", TRAPPED)
            .Label("happyJumps", PARTY);
        foreach (var bounce in BOUNCES) scene.Label("spiderBounce", bounce);
        new Plane(scene, land, 2.2f).Ledge(-900, -250, 360, 170);

        // what looks like a post in the dark opens its eye
        var legs = string.Join(' ', STEPS.Select((frame, i) => $"{frame - 26} {(i % 2 == 0 ? "rear" : "breath")} {frame} stab!"));
        // Each entry of STEPS has become a pose 26 frames ahead and a stab on the frame itself:
        // 510 gives "484 rear 510 stab!" and 580 gives "554 breath 580 stab!". The strides
        // therefore have to stay between EYE + 20 and SCREAM - 20 for the frames of the script to
        // keep rising. This spider ends on TRAPPED + 10, and the one shut in the cage takes over
        // on the next frame at the same place.
        var spider = scene.Act(SpiderArt.Build(book), 1, TRAPPED + 10,
                $"1 duck {EYE} duck {EYE + 20} rest~ {legs} {SCREAM - 20} breath {SCREAM} rear! {LETTER} rear {BOUNCES[0]} stab! {SPIN} rest {SPIN + 20} ball~ "
                + $"{BOUNCES[1]} ball "
                + $"{BOUNCES[1] + 10} rear! {BOUNCES[2]} stab! {BOUNCES[2] + 40} dancea 1470 danceb 1500 rear! {CRYSTALS} dancea 1590 danceb {TRAPPED} hugs! "
                + $"{TRAPPED + 10} hugs")
            .Scale(size).At(1150, stands);
        // A stride takes the 26 frames between the pose and its stab and covers 190: from 1150 to
        // 960, and after the sixth to 10, near the spot where the letter will strike.
        for (var i = 0; i < STEPS.Length; i++) spider.Hold(STEPS[i] - 26).To(STEPS[i], Ease.EaseInQuad).At(1150 - (i + 1) * 190, stands);
        // The blows drive it back from 10 to 190, 350, 520 and at last into the cage at 670. Its
        // roll ends at -360, and later turns are counted from there: -300 is a tilt of 60, while a
        // return to 0 would spin it round once more.
        spider.Hold(BOUNCES[0]).To(BOUNCES[0] + 18, Ease.EaseOutQuad).At(170, stands - 30).Turn(12).To(BOUNCES[0] + 36).At(190, stands).Turn(0)
            .Hold(SPIN + 10).To(BOUNCES[1], Ease.EaseInQuad).At(60, stands - 20).Turn(-360)
            .To(BOUNCES[1] + 20, Ease.EaseOutQuad).At(330, stands - 60).Turn(-300)
            .To(BOUNCES[1] + 40).At(350, stands).Turn(-360).Hold(BOUNCES[2]).To(BOUNCES[2] + 20, Ease.EaseOutQuad).At(500, stands - 40).Turn(-340)
            .To(BOUNCES[2] + 40).At(520, stands).Turn(-360)
            .Hold(1500).To(1520, Ease.EaseOutQuad).At(cage, stands - 40).Turn(-320).To(1546).At(cage, stands).Turn(-360);
        // shut in it cannot hurt
        scene.Act(SpiderArt.Build(book, true), TRAPPED + 11, TRAP_FRAMES, $"{TRAPPED + 11} hugs {PARTY} hugs {PARTY + 30} shy~ {TRAP_FRAMES} shy")
            .Scale(size * 0.9f).At(cage, stands);
        scene.Put(new Sketch { Detail = 0.6f }.Line(Outline.Ellipse(210, 26), Cream, 5)).At(cage, FLOOR + 12).From(1530).Scale(0)
            .To(1552, Ease.EaseOutQuad).Scale(1);
        var crystal = book.Once("HOLLOW_CRYSTAL", card => new Plane(card, land, 1).Crystal(0, 0, 260, true));
        // Five crystals, 100 apart from 470 to 870, on both sides of the spider at 670. They are
        // put after it and so stand in front of it like bars.
        for (var i = 0; i < RAIN.Length; i++)
            scene.Put(crystal).At(cage - 200 + i * 100, FLOOR + 16 + i % 2 * 12).From(RAIN[i] - 14).Lands(RAIN[i], 700);

        drawFriends(book, scene, home);
        scene.Put(book.Place(), "camFollowMc").At(home + 60, 20).Scale(0.6f).To(HEAP + 90).At(home + 60, -150).Scale(1).Hold(EYE - 40)
            .To(EYE + 40).At(200, -120).Scale(1.25f).Hold(STEPS[0]).To(SCREAM - 60).At(-120, -110).Scale(1).To(SCREAM + 10).At(-80, -140).Scale(0.8f)
            .Hold(LETTER - 20)
            .To(BOUNCES[0]).At(-60, -90).Scale(0.9f).To(1500).At(280, -70).Scale(1.1f).To(CRYSTALS + 20).At(cage - 80, -90).Scale(0.9f).Hold(TRAPPED + 30)
            .To(PARTY + 40).At(160, -40).Scale(1.1f).To(GONE).At(home + 160, -20).Scale(1).Hold(TRAP_FRAMES);
        return scene.Stop(TRAP_FRAMES);
    }

    static void drawFriends(Document book, Symbol scene, float home)
    {
        for (var i = 0; i < 4; i++)
        {
            var lands = HEAP - 20 + i * 8;
            float x = home - 60 + i * 46, crowd = home - 90 + i * 34;
            var piece = scene.Put(book.Player(i + 1, 22)).At(x + 80, -760).From(2).Hold(6 + i * 4).To(lands, Ease.EaseInQuad).At(x, FLOOR).Turn(720)
                .To(lands + 4, Ease.EaseOutQuad).Scale(1.2f, 0.76f).To(lands + 14).Scale(1);
            // closer together with each step
            foreach (var frame in STEPS) piece.Hold(frame).To(frame + 7, Ease.EaseOutQuad).By(0, -26).To(frame + 16, Ease.EaseInQuad).By(0, 26);
            // The hops above are relative, 26 up and 26 down, so after all six each piece is still
            // at its own x on the floor. Here, at SCREAM, they close up from 46 apart to 34.
            piece.Hold(SCREAM).To(SCREAM + 14).At(crowd, FLOOR).Hold(TRAPPED + 20);
            // The first hops to home and is taken off at GONE. The others set out 7 frames apart,
            // line up to its left at -612, -664 and -716, and have shrunk to nothing by 2096,
            // before the scene ends.
            if (i == 0) piece.HopsTo(PARTY, GONE, home, FLOOR, 30, 70).Until(GONE);
            else piece.HopsTo(PARTY + i * 7, 2080, home - 60 - i * 52, FLOOR, 30, 70).To(2096, Ease.EaseInQuad).Scale(0);
        }
        // small on its ledge, tied to it, and the only thing in the light. A bird has come to help
        const float x0 = -690, y0 = -330;
        // At TORN the rope and its pecking bird are hidden, and two loose halves and another bird
        // appear on the same frame. Rope and halves must share this point, the rope's lower end,
        // or the exchange will show as a jump.
        scene.Put(drawRope(book), "birdCordeBangMc").At(x0 + 116, y0 + 76).Hold(TORN).Scale(0);
        // Together the halves make up the whole rope: the upper covers -700 to -116, the lower
        // -116 to 0. The cut is at PECKS, the height at which the bird strikes. The upper half
        // flies up by 700 and the lower drops by 30.
        foreach (var side in new[] { -1, 1 })
            scene.Put(new Sketch(Outline.Bar(-2.5f, side < 0 ? -ROPE : -PECKS, 5, side < 0 ? ROPE - PECKS : PECKS), Cream)).During(TORN, TORN + 40)
                .At(x0 + 116, y0 + 76).To(TORN + 40, Ease.EaseOutQuad).At(x0 + 116 - side * 30, y0 + 76 + side * (side < 0 ? 700 : 30)).Turn(side * 60);
        scene.Put(book.Once("HOLLOW_BIRD", flies => FriendArt.Bird(book).Play(flies, "1 up 6 down 13 up"), 12)).During(TORN, TORN + 90).Scale(-0.4f, 0.4f)
            .At(x0 + 180, y0 + 76 - PECKS).To(TORN + 30, Ease.EaseOutQuad).At(x0 + 250, y0 - 190).To(TORN + 90, Ease.EaseInQuad).At(x0 - 500, y0 - 500);
        // The poses follow the moves below: at each of the BOUNCES it starts to float, and 20
        // frames later, at the top of its arc, it changes again.
        var letter = scene.Act(FriendArt.Letter(book), 1, TRAP_FRAMES,
                $"1 emptyscared {SCREAM} emptyscared {LETTER - 40} emptykind~ {LETTER} emptywhee! {BOUNCES[0]} emptyfloats! {BOUNCES[0] + 20} emptywhee "
                + $"{BOUNCES[1]} emptyfloats! "
                + $"{BOUNCES[1] + 20} emptywhee {BOUNCES[2]} emptyfloats! {BOUNCES[2] + 20} emptywhee 1500 emptyfloats! 1530 emptyhappy {CRYSTALS} emptyoh~ "
                + $"{TRAPPED + 30} emptyhappy! "
                + Acting.Round(PARTY, TRAP_FRAMES - 10, 30, "emptyhappy", "emptykind") + $"{TRAP_FRAMES} emptyhappy")
            .Scale(0.62f).At(x0, y0).Hold(LETTER).To(LETTER + 24, Ease.EaseOutQuad).At(-420, -520);
        // Each entry holds the frame of the blow, the spot, and the x where the letter comes down.
        // The first one strikes at x 0 on 1250, stays 3 frames, tops its arc on 1270 at (60 - 260)
        // / 2 = -100 and is down at -260 on 1288. The spider starts to recoil on the same frames
        // in drawTrap, so both have to be changed together.
        foreach (var (frame, hit, back) in new[] { (BOUNCES[0], 60f, -260f), (BOUNCES[1], 130f, -140f), (BOUNCES[2], 310f, 60f), (1500, 470f, 120f) })
            letter.To(frame, Ease.EaseInQuad).At(hit - 60, -140).Turn(12).Hold(frame + 3).To(frame + 20, Ease.EaseOutQuad).At((hit + back) / 2, -300).Turn(-200)
                .To(frame + 38, Ease.EaseInQuad).At(back, FLOOR - 100).Turn(-360);
        // Put after the letter, so the band lies across it. It gives a short jerk in its last 20
        // frames and goes together with the rope, which leaves the letter free to jump at LETTER.
        scene.Put(book.Once("HOLLOW_BAND", band => band.Put(PostArt.Tape(170)))).Until(TORN).At(x0 - 96, y0 + 30).Scale(1.16f).Turn(-4)
            .Hold(TORN - 20).To(TORN - 16).At(x0 - 92, y0 + 28).To(TORN).At(x0 - 96, y0 + 30);
        // The move to 2060 names the place it is already at, so it waits there for 100 frames
        // before it leaves to the left.
        letter.HopsTo(PARTY, 1960, home + 190, FLOOR - 100, 30, 90).To(2060, Ease.Linear).At(home + 190, FLOOR - 100)
            .To(2100, Ease.EaseInQuad).At(home - 900, FLOOR - 100);
    }

    const int TORN = 1130, BANGS = 26;
    const float ROPE = 700, PECKS = 116;

    /// <summary>It flies at the thread, again and again.</summary>
    static Symbol drawRope(Document book)
    {
        // One peck takes 52 frames. The bird strikes on 26; the rope swings from 25 on by -12, 8
        // and -4 and is at rest by 48. Both end in the pose they began with, so the loop closes
        // without a jump.
        var rope = book.Symbol("HOLLOW_ROPE", 2 * BANGS);
        rope.Put(new Sketch(Outline.Bar(-2.5f, -ROPE, 5, ROPE), Cream)).Hold(BANGS - 1).To(BANGS + 3, Ease.EaseOutQuad).At(-12, 0)
            .To(BANGS + 9).At(8, 0).To(BANGS + 16).At(-4, 0).To(BANGS + 22).At(0, 0);
        rope.Put(book.Once("HOLLOW_BIRD", flies => FriendArt.Bird(book).Play(flies, "1 up 6 down 13 up"), 12)).Scale(-0.4f, 0.4f)
            .At(120, -PECKS - 20).To(BANGS, Ease.EaseInQuad).At(30, -PECKS).To(BANGS + 8, Ease.EaseOutQuad).At(64, -PECKS - 24).Turn(20)
            .To(2 * BANGS).At(120, -PECKS - 20).Turn(0);
        return rope;
    }

    // the corner and its wall

    static Symbol drawCorner(Document book)
    {
        var idle = book.Symbol(FX_TRIANGLE_IDLE, 60);
        idle.Put(corner(book)).To(31).At(0, -10).To(60).At(0, 0);
        var knocks = book.Symbol(FX_TRIANGLE_TRY_ESCAPE, 90).Label("rockHit", 40);
        // The corner strikes at -34 on frame 40, the frame of the label rockHit, so the two have
        // to move together.
        knocks.Put(corner(book)).Hold(14).To(32, Ease.EaseOutQuad).At(34, -10).Turn(-20).To(40, Ease.EaseInQuad).At(-34, 0).Turn(10)
            .To(52, Ease.EaseOutQuad).At(0, -6).Turn(0).To(90).At(0, 0);
        const int frames = 170;
        var escapes = book.Symbol(FX_TRIANGLE_ESCAPE, frames).Stop(frames);
        // Measured from WALL, the portal is at 4764 - 2780 = 1984. The camera place below travels
        // along and stops 80 short of it.
        escapes.Put(corner(book)).Hold(10).To(40, Ease.EaseOutQuad).At(60, -190).Turn(360).To(frames, Ease.EaseInOutSine).At(PORTAL - WALL, -20).Turn(1440);
        foreach (var ring in new[] { 12, 40 }) escapes.Put(Triangles.Sound(book)).At(0, -60).Scale(1.5f).During(ring, ring + 39);
        foreach (var symbol in new[] { idle, knocks }) symbol.Places("camFollowMc");
        escapes.Put(book.Place(), "camFollowMc").At(-160, 0).Scale(1).Hold(36).To(frames).At(PORTAL - WALL - 80, -40).Scale(1.1f);
        // The three animations are registered in the book under their own names. What goes on the
        // map at the wall is this empty symbol.
        return book.Symbol("HOLLOW_CELL");
    }

    static Symbol drawWall(Document book)
    {
        const int breaks = 40, impact = 52, frames = 100;
        var wall = book.Symbol("HOLLOW_WALL", frames).Label("breakWall", breaks).Label("impact", impact);
        var chance = new Chance(WALL);
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 3; i++)
            {
                // Stones of 82 by 44 on a grid of 84 by 46 leave gaps of 2. Odd rows are shifted
                // by 30: the lowest has its stones at -98, -14 and 70, the next at -68, 16 and
                // 100.
                float x = (i - 1) * 84 + row % 2 * 30 - 14, y = -24 - row * 46;
                var stone = wall.Put(new Sketch(Outline.Box(82, 44).Soft(6), land.Tone(i % 2 == 0 ? 1.9f : 2.3f))
                    .Line(Outline.Box(82, 44).Soft(6), land.Tone(3.2f), 4)).At(x, y);
                // Each knock shoves the stone 5 to the left and is over after 9 frames, at 21 and
                // 35, so the wall is at rest before the next knock and before it breaks at 40.
                foreach (var knock in new[] { 12, 26 }) stone.Hold(knock).To(knock + 3, Ease.Linear).At(x - 5, y).To(knock + 9).At(x, y);
                // stones fly at the camera
                stone.Hold(breaks).To(breaks + 44, Ease.EaseOutQuad).At(x * 6 + chance.Between(-160, 60), y * 3 + chance.Between(0, 700))
                    .Turn(chance.Between(-300, 300)).Scale(3.2f)
                    .Hold(breaks + 45).Scale(0);
            }
        wall.Put(book.Place(), "camFollowMc").At(-140, -70).Scale(1).To(breaks).At(-20, -100).Scale(0.7f);
        return wall.Stop(frames);
    }

    // the mouth

    const int TURNS = 145, BURSTS = 420, WIDE = 560, DEBRIS = 620, SNAPS = 1161, SPIDER = 1237, SPINS = 1375, CALM = 1505, ROAD = 1613, WIND =
        1850, WARP_FRAMES = 2010;

    static Symbol drawFrame(Document book)
    {
        const int frames = 150;
        var frame = book.Symbol("HOLLOW_FRAME", frames);
        frame.Put(new Sketch(Outline.Circle(230), tree.Tone(2)).Fill(Outline.Circle(196), tree.Tone(4)));
        for (var i = 0; i < 3; i++)
        {
            // Slots at -90, 30 and 150 degrees, the first one on top. drawWarp uses the same
            // angles and the same radius of 120, so the corners stand in the same places in both
            // scenes; change them together.
            var (sin, cos) = MathF.SinCos((i * 120 - 90) * MathF.PI / 180);
            frame.Put(new Sketch(Outline.Regular(3, 66).Soft(10), Ink)).At(cos * 120, sin * 120);
            var card = frame.Put(corner(book)).At(cos * 120, sin * 120);
            // Two corners are in their slots from the start. The third comes from the middle and
            // is seated at 60, ahead of the pulse at 70 that all three share.
            if (i == 2) card.From(2).At(0, -20).Scale(1.2f).To(60, Ease.EaseInQuad).At(cos * 120, sin * 120).Scale(1);
            card.Hold(70).To(74, Ease.EaseOutQuad).Scale(1.2f).To(90).Scale(1);
        }
        frame.Put(Triangles.Sound(book)).Scale(4).During(62, 101);
        frame.Put(book.Place(), "camFollowMc").At(-80, -20).Scale(1.1f).To(80).At(0, 0).Scale(0.7f);
        return frame.Stop(frames);
    }

    static Symbol drawWarp(Document book)
    {
        var scene = book.Symbol("HOLLOW_WARP", WARP_FRAMES).Label("portalOpen", WIDE).Label("debrisSound", DEBRIS);
        var mouth = scene.Put(new Sketch { Detail = 0.6f }.Fill(Outline.Ellipse(300, 250), tree.Tone(1)).Fill(Outline.Ellipse(268, 218), land.Tone(1))
            .Fill(Outline.Ellipse(230, 182), land.Tone(0.2f))
            .Fill(Outline.Ellipse(190, 146), 0xFFD0EFE4)).Scale(0);
        // A slit of 0.16 at first, pinched to 0.1 at WIDE, then flung open to 1.2 and settled at 1
        // on frame 594. The pinch gives the opening its spring.
        mouth.Hold(BURSTS).To(BURSTS + 20, Ease.EaseOutQuad).Scale(0.9f, 0.16f).Hold(WIDE - 14).To(WIDE, Ease.EaseInQuad).Scale(0.84f, 0.1f)
            .To(WIDE + 16, Ease.EaseOutQuad).Scale(1.16f, 1.2f)
            .To(WIDE + 34).Scale(1);
        for (var frame = 700; frame < WARP_FRAMES; frame += 60) mouth.To(frame).Scale(frame % 120 == 0 ? 1.04f : 0.98f, frame % 120 == 0 ? 0.97f : 1.03f);
        scene.Put(book.Place(), "warpZone").Scale(0).Alpha(0.4f).Hold(WIDE + 20).To(DEBRIS).Scale(0.46f);
        var tongue = scene.Put(new Sketch(Cuts.Out("-200 40, 0 -20 120 0 180 60, 40 120 -260 150 -560 70, -460 40 -320 60 -200 40"), 0xFFE58A6B)).At(0, 110)
            .Scale(0);
        tongue.Hold(WIDE + 10).To(WIDE + 40, Ease.EaseOutQuad).Scale(1.1f).To(WIDE + 60).Scale(1);
        // The same disc as in drawFrame, laid over the mouth. The slit starts to grow at BURSTS,
        // so it is already half open when disc, glow and wheel all go at BURSTS + 10.
        scene.Put(new Sketch(Outline.Circle(230), tree.Tone(2)).Fill(Outline.Circle(196), tree.Tone(4))).During(2, BURSTS + 10);
        // something is behind it, and with each beat more of it gets through
        var light = new Sketch { Detail = 0.5f }.Fill(Outline.Circle(190), Alpha(0xFFD0EFE4, 0.25f)).Fill(Outline.Circle(120), Alpha(0xFFD0EFE4, 0.5f))
            .Fill(Outline.Circle(60), 0xFFD0EFE4);
        var glows = scene.Put(light).During(TURNS, BURSTS + 10).Scale(0);
        // Nine beats of 30 frames; the last runs from 385 to 409 and is done before the squeeze at
        // 416. The peaks grow from 0.16 to 0.96 and the rests between them from 0.1 to 0.82, so
        // each beat starts out brighter than the one before.
        for (var beat = 0; beat < 9; beat++)
            glows.Hold(TURNS + beat * 30).To(TURNS + beat * 30 + 6, Ease.EaseOutQuad).Scale(0.16f + beat * 0.1f)
                .To(TURNS + beat * 30 + 24).Scale(0.1f + beat * 0.09f);
        glows.Hold(BURSTS - 4).To(BURSTS + 10, Ease.EaseInQuad).Scale(1.2f, 0.1f);
        // three corners, a third of the way a beat
        var wheel = book.Once("HOLLOW_WHEEL", ring =>
        {
            for (var i = 0; i < 3; i++)
            {
                var (sin, cos) = MathF.SinCos((i * 120 - 90) * MathF.PI / 180);
                ring.Put(corner(book)).At(cos * 120, sin * 120).Turn(i * 120);
            }
        });
        var turning = scene.Put(wheel).Hold(TURNS);
        // A third of a turn brings the next corner into each slot, so every beat ends with the
        // slots filled. After nine beats the wheel has made three full turns, and the loose
        // corners below can start from the same places.
        for (var beat = 0; beat < 9; beat++) turning.Hold(TURNS + beat * 30).To(TURNS + beat * 30 + 12, Ease.EaseOutQuad).Turn((beat + 1) * 120);
        turning.Until(BURSTS + 10);
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 120 - 90) * MathF.PI / 180);
            // They are thrown from 120 out to an ellipse of 350 by 290, which lies outside the
            // mouth's own 300 by 250.
            scene.Put(corner(book)).At(cos * 120, sin * 120).From(BURSTS + 10).To(BURSTS + 34, Ease.EaseOutQuad).At(cos * 350, sin * 290).Scale(1.25f)
                .To(BURSTS + 50).Scale(1.1f);
        }
        drawSpider(book, scene);
        drawBridge(book, scene);
        // Three scenes nested by name, each with a timeline of its own. They share this scene's
        // origin, so 0, 0 is the middle of the mouth in them too.
        scene.Put(drawWind(book), "friendsInWindMc");
        scene.Put(drawFly(book), "anim_playerFly");
        scene.Put(drawCrash(book), "anim_playerCrash");
        scene.Put(book.Place(), "camFollowMc").At(0, 0).Scale(0.72f).Hold(BURSTS - 10).To(BURSTS + 20, Ease.EaseOutQuad).At(-40, -10).Scale(0.9f)
            .To(WIDE + 30).At(-100, 0).Scale(1.2f)
            .Hold(820).To(900).At(-900, 0).Scale(1.3f).Hold(SNAPS - 20).To(SPIDER + 20).At(-600, -40).Scale(1.3f).To(SPINS).At(-140, -20).Scale(1.05f)
            .Hold(CALM)
            .To(ROAD).At(-600, 0).Scale(1.3f).To(WIND).At(-1300, -20).Scale(1.1f).Hold(WARP_FRAMES);
        return scene.Stop(WARP_FRAMES);
    }

    /// <summary>Its crystals snap, and it goes in before anybody else, legs first.</summary>
    static void drawSpider(Document book, Symbol scene) =>
        scene.Act(SpiderArt.Build(book, true), 860, SPINS + 70, "860 shy 1000 shy " + Acting.Round(1020, SNAPS, 24, "dancea", "danceb")
            + $"{SNAPS} rear! {SPIDER} rear {SPINS - 20} danceb {SPINS} hugs! {SPINS + 70} hugs")
            .Scale(0.5f).At(-1700, -90).Hold(SNAPS).To(SPIDER, Ease.EaseInQuad).At(-1100, -260).Turn(60)
            .To(SPINS, Ease.EaseInQuad).At(-60, -10).Turn(500).Scale(0.3f)
            .To(SPINS + 70, Ease.EaseInQuad).At(0, 0).Turn(1300).Scale(0.02f);

    static void drawBridge(Document book, Symbol scene)
    {
        const int bars = 30, frames = 130;
        var planks = book.Symbol("HOLLOW_BRIDGE", frames);
        for (var i = 0; i < bars; i++)
        {
            // The planks run outwards from the mouth, from -250 to -1874, which on the map is 4514
            // back to 2890, just past the wall. They appear 3 frames apart, and the last has
            // settled at 105. Without the cast to float below, the division would give 0 and the
            // bridge would not sag by its 14 in the middle.
            var x = -250 - i * 56f;
            var bar = new Sketch().Card(Outline.Card(48, 30, 0, 12, 0, 0), i % 4 == 3 ? Cream : tree.Accent, tree.Edge, 7);
            planks.Put(bar).At(x, 74 + MathF.Sin(i / (float)bars * MathF.PI) * 14).Scale(0).Hold(2 + i * 3).To(12 + i * 3, Ease.EaseOutQuad).Scale(1.2f)
                .To(18 + i * 3).Scale(1);
        }
        var holder = book.Once("HOLLOW_BRIDGE_PLACE", place => place.Put(planks.Stop(frames), "bridgeAnimMc"));
        scene.Put(holder, "bridgeAnim");
    }

    /// <summary>A chain: letter, four, two birds.</summary>
    static Symbol drawWind(Document book)
    {
        const int frames = 300, lands = 277;
        var wind = book.Symbol("HOLLOW_WIND", frames);
        // Node 6 as seen from the portal, 3260 - 4764 = -1504. The warp is put at y 40, so the
        // floor is 60 here.
        float x = WAY[6] - PORTAL, y = FLOOR - 40;
        for (var i = 0; i < 4; i++)
        {
            var piece = wind.Put(book.Player(i + 1, 22)).At(-2600 - i * 50, -260).Turn(0).To(150 + i * 6, Ease.EaseOutQuad).At(x - 160 - i * 40, -230).Turn(500)
                .To(177 + i * 6).At(x - 80 - i * 40, -250).Turn(560).To(lands - 30 + i * 10, Ease.EaseInQuad).At(i == 0 ? x : x - 40 - i * 46, y).Turn(720);
            // The first lands on the node itself at 247 and is taken off at 277, the frame on
            // which the fourth comes down. The others stay in a row to the left, 46 apart.
            if (i == 0) piece.Until(lands);
        }
        wind.Act(FriendArt.Letter(book), 1, frames, $"1 emptywhee 180 emptywhee {lands - 20} emptyoh! {frames} emptyhappy").Scale(0.5f).At(-2500, -300)
            .To(170, Ease.EaseOutQuad).At(x - 330, -300).Turn(360)
            .To(lands - 10, Ease.EaseInQuad).At(x - 330, y - 66);
        wind.Put(book.Place(), "camFollowMc").At(x - 500, -80).Scale(1.2f).To(lands).At(x, -80).Scale(1);
        return wind.Stop(frames);
    }

    /// <summary>Card by card. The smallest holds on to the bridge.</summary>
    static Symbol drawFly(Document book)
    {
        const int frames = 450, holds = 173, goes = 194, impact = 430;
        var fly = book.Symbol("HOLLOW_FLY", frames).Label("nodeOpen", 60).Label("nodeClose", 360);
        float x = WAY[10] - PORTAL, y = FLOOR - 40;
        for (var i = 3; i >= 0; i--)
        {
            // The start frames are 84 for i = 2, 118 for 1, 152 for 0 and 284 for 3, the one that
            // holds on. Counting down from 3 also puts the lower numbers in front.
            var start = i == 3 ? goes + 90 : 50 + (3 - i) * 34;
            var piece = fly.Put(book.Player(i + 1, 22)).At(x - i * 46, y).Hold(start);
            if (i == 3)
            {
                piece.Hold(holds - 60).To(holds - 40, Ease.EaseOutQuad).At(x - 100, y).Turn(70);
                // From 143 on in steps of 12, tug % 24 is 23 and 11 by turns, so the piece jerks
                // between x - 77 and x - 89, turned by 87 and 75. A step that is not 12 would
                // break this simple to and fro.
                for (var tug = holds - 30; tug < start; tug += 12) piece.To(tug).At(x - 100 + tug % 24, y + 11 - tug % 24).Turn(64 + tug % 24);
            }
            // Each ends at 0.02 of its size in the middle of the mouth. The last is in at 374,
            // while the lips, which start at 360, are not shut until 392.
            piece.To(start + 60, Ease.EaseInQuad).At(-40, -30).Turn(700).Scale(0.5f).To(start + 90, Ease.EaseInQuad).At(0, 0).Turn(1100).Scale(0.02f)
                .Until(start + 90);
        }
        // the mouth shuts, and smiles. One letter came too late
        var lips = new Sketch(Outline.Ellipse(310, 260), tree.Tone(2.6f)).Line(new VectorPath().MoveTo(-190, -10).QuadTo(0, 120, 190, -10), Cream, 16, false);
        // At 310 by 260 the lips are a little larger than the mouth and cover it. They have
        // settled at 404, in time for the late letter to hit them at 430.
        fly.Put(lips).From(360).Scale(1, 0).To(392, Ease.EaseInQuad).Scale(1.04f).To(404).Scale(1);
        var post = fly.Put(new Sketch().Card(Outline.Box(54, 38).Soft(3), Cream, CreamEdge, 4)
            .Line(new VectorPath().MoveTo(-25, -17).LineTo(0, 4).LineTo(25, -17), CreamEdge, 3, false));
        post.At(-1000, -240).From(330).Turn(0).To(impact, Ease.EaseInQuad).At(-30, 20).Turn(700).To(frames).At(-60, 130).Turn(760);
        fly.Put(book.Place(), "camFollowMc").At(x, -60).Scale(1).To(120).At(-160, -10).Scale(0.9f).Hold(300).To(400).At(0, 0).Scale(0.74f);
        return fly.Stop(frames);
    }

    /// <summary>Four bounces, each smaller. The last one lands in the letter's pocket.</summary>
    static Symbol drawCrash(Document book)
    {
        int[] bounces = [44, 78, 104];
        const int frames = 170;
        var crash = book.Symbol("HOLLOW_CRASH", frames);
        foreach (var bounce in bounces) crash.Label("bounce", bounce);
        float from = WAY[9] - PORTAL, to = WAY[6] - PORTAL, y = FLOOR - 40;
        crash.Act(FriendArt.Letter(book), 1, frames, $"1 emptyoh 100 emptyoh 130 happy! {frames} happy").Scale(0.5f).At(to - 30, y - 66);
        for (var i = 0; i < 4; i++)
        {
            var piece = crash.Put(book.Player(i + 1, 22)).At(from + i * 30, y);
            // The frame of the bounce before, which sets the top of each arc halfway in time: (1 +
            // 44) / 2 = 22 for the first. Adding i keeps the four one frame apart.
            var last = 1;
            foreach (var (frame, way, high) in new[] { (bounces[0], 0.45f, 170f), (bounces[1], 0.75f, 110), (bounces[2], 0.92f, 60), (124, 1, 90) })
            {
                // The share of the road from node 9 to node 6 covered so far: 0.45 gives -604 -
                // 900 * 0.45 = -1009. The pieces start 30 apart but share every bounce, so the
                // middle of an arc is worked out from the piece's own newest key. The final hop
                // ends 110 above the floor, at the letter.
                var x = from + (to - from) * way;
                piece.To((last + frame) / 2 + i, Ease.EaseOutQuad).At((piece.Keys[^1].X + x) / 2, y - high)
                    .To(frame + i, Ease.EaseInQuad).At(x, frame == 124 ? y - 110 : y).Turn(-way * 1080);
                last = frame;
            }
            // They are gone between 128 and 131, just as the letter changes from its empty pose to
            // a happy one at 130.
            piece.Until(128 + i);
        }
        crash.Put(book.Place(), "camFollowMc").At(from, -60).Scale(1).To(124).At(to, -60).Scale(1);
        return crash.Stop(frames);
    }
}
