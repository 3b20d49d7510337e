/*
 * Draws the top stretch of the volcano map: sky and rocks, the nodes on them, and three scenes of
 * animation, which Draw sets on the map at the places where they join. UP and NODES hold the way
 * as points, and the rocks, the nodes and the scenes read their places from them. Each scene
 * counts its own frames from constants named above it and has its own origin, so a map place
 * becomes a scene place by taking off SHAFT_X, X or UP[6]. In the noodle scene the MOUTH table
 * leads: what is eaten, which waves run and where the ladle stands all come from it.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Under the rim: the lift meets the ceiling, the way is a noodle that somebody eats, and on top the ladle takes a bow.</summary>
static class CraterArt
{
    /// <summary>Where the noodle begins, and where the shaft ends.</summary>
    public const float X = 3180, Y = -1400, SHAFT_X = 2900;
    /// <summary>From there down to the wax.</summary>
    const float WAX = 190;
    /// <summary>The four drums on the noodle. The last is far.</summary>
    static readonly float[] NODES = [0, 240, 500, 1010];

    /// <summary>
    /// Three heights, each 220 above the last: 0 to 2 at -1640, 3 to 5 at -1860, and 6 at -2080.
    /// From 2 to 3 and from 5 to 6 only the height changes. The rocks and nodes pick points by
    /// index, so a new or moved entry changes the meaning of the numbers in DrawRocks and DrawWays.
    /// </summary>
    static readonly (float X, float Y)[] UP = [(4190, -1640), (4430, -1640), (4660, -1640), (4660, -1860), (4880, -1860), (5100, -1860), (5100, -2080)];
    static readonly Land land = LakeArt.Land;

    public static void DrawSky(Symbol back)
    {
        new Plane(back, land, 1.5f).Glow(5200, -2260, 330).Scale(3.4f);
        new Plane(back, land, 0.4f).Sun(5560, -2420, 128);
        Plane far = new(back, land, 2.2f), low = new(back, land, 2.7f);
        foreach (var (x, y, wide, tall) in new[] { (3560f, -1980f, 150f, 300f), (4050, -2130, 110, 330), (2300, -1700, 180, 260), (4520, -2300, 90, 330),
            (5900, -2020, 170, 340) })
            far.Tier(x, y, wide, wide * 1.2f, tall, 5, 0.15f).Scale(3);
        // The width is 60 for each pipe, so the spacing stays the same whatever the count: 6 pipes
        // get 360, 5 get 300.
        foreach (var (x, length, pipes) in new[] { (2240f, 420f, 6), (3420, 300, 5), (3800, 210, 6) }) low.Pipes(x, -2500, pipes * 60, length, pipes);
    }

    /// <summary>What stands still: shelves on both sides of the shaft, its ceiling, and terraces up to the rim.</summary>
    public static void DrawRocks(Symbol map)
    {
        Plane rock = new(map, land, 3), behind = new(map, land, 2.5f), terrace = new(map, land, 2.2f);
        behind.Pipes(SHAFT_X, Y - 470, 560, 52, 9);
        // It hangs 470 above the foot of the climb scene. The lift in drawClimb turns round at
        // -418 and its dust bursts at -462, both measured from the same Y, so a ceiling at another
        // height needs those two moved with it.
        rock.Put(rock.Blank().Fill(Outline.Bar(-330, -90, 660, 96).Soft(16), rock.Face).Fill(Outline.Bar(-330, -6, 660, 12), rock.Fold), SHAFT_X, Y - 470);
        // a stage, for whoever needs one
        shelf(terrace, 5240, 5640, UP[6].Y + 18, 900);
        // The terraces take their height from UP, so ground and nodes rise and sink together.
        // Their left and right ends are plain numbers and do not follow.
        shelf(terrace, 4770, 5290, UP[6].Y, 900);
        terrace.Crystal(5270, UP[6].Y + 10, 120, true);
        shelf(terrace, 4560, 5210, UP[3].Y, 760);
        terrace.Mushroom(4600, UP[3].Y + 6, 60, 74);
        shelf(terrace, 4090, 4780, UP[0].Y, 620);
        terrace.Cactus(4550, UP[0].Y + 6, 92);
        shelf(rock, 3050, 3240, Y, 460);
        // Its right end is 260 left of SHAFT_X. In the climb scene the ladle stands at -266 with a
        // foot over this edge, and later falls at -150, where there is no shelf any more.
        shelf(rock, 2330, 2640, Y + 10, 460);
        foreach (var (i, (x, y)) in UP.Index())
        {
            // These are the points where DrawWays puts a plain step. The springs at 2 and 5 and
            // the boss at 6 get no drum from here.
            if (i is 0 or 1 or 3 or 4) terrace.Drum(x, y + 8, 88, Trails.Look.Open(land));
            // A trail runs from the point before to this one, 50 short of both centres. Points 3
            // and 6 are left out because they lie straight above the one before, and there the way
            // goes up by a spring.
            if (i is 1 or 2 or 4 or 5) terrace.Trail(0, UP[i - 1].X + 50, y + 10, (UP[i - 1].X + x) / 2, y + 18, x - 50, y + 10);
        }
    }

    /// <summary>
    /// Takes the ends as they shall look on the map and draws the tier at a third of that, since
    /// the scale of 3 brings it back. From 4090 to 4780 is 690, so it is drawn 230 wide and ends up
    /// 690 again.
    /// </summary>
    static void shelf(Plane plane, float left, float right, float y, float deep)
    {
        const float enlarged = 3;
        var wide = (right - left) / enlarged;
        // One part for each 36 of drawn width, but at least 3: a width of 230 gives 6, and 103
        // would give 2 and so gets 3. The last number shrinks as the shelf widens, 66 / 690 being
        // about 0.1.
        plane.Tier((left + right) / 2, y + 20, wide, wide * 1.06f, deep / enlarged, Math.Max(3, (int)(wide / 36)), 66 / (right - left)).Scale(enlarged);
    }

    /// <summary>Drums on the noodle belong to the noodle.</summary>
    public static void DrawWays(Document book, Symbol map, Symbol step)
    {
        var spring = book.SpringNode("CRATER_SPRING", land);
        // The last drum is a spring, whatever the length of NODES. These nodes lie flat at Y,
        // while the drums drawn in drawNoodle hang with the noodle.
        for (var i = 0; i < NODES.Length; i++) map.Put(i == NODES.Length - 1 ? spring : step, "nodePart2_" + i).At(X + NODES[i], Y);
        var boss = Trails.Node(book, "CRATER_BOSS", land, 104, true);
        // Points 2 and 5 are springs because the next point is straight above them. The name ends
        // in the index, so the order of UP is also the order of the names.
        for (var i = 0; i < UP.Length; i++) map.Put(i == 6 ? boss : i is 2 or 5 ? spring : step, "nodePart3_" + i).At(UP[i].X, UP[i].Y);
        // The same spot and scale as the first key of camFollowMc in drawNoodle, which is at 480,
        // -60 and 1.1 from the same X and Y. Change one and the other has to follow, or the two
        // views differ.
        map.Put(book.Symbol("FX_CAM_SPOT_MAP_VOLCAN_PART2"), "camEatTrailMc").At(X + 480, Y - 60).Scale(1.1f);
    }

    public static void Draw(Document book, Symbol map)
    {
        // The shaft and the climb share SHAFT_X, the noodle starts at X, and the bow plays round
        // the boss node at UP[6]. Inside the scenes 0, 0 is that point.
        map.Put(LakeArt.DrawShaft(book, "CRATER_SHAFT", 900), "elevatorBG_Top").At(SHAFT_X, Y - 40);
        map.Put(drawClimb(book), "anim_ElevatorTopVolcan").At(SHAFT_X, Y);
        map.Put(drawNoodle(book), "anim_PlantEatTrail").At(X, Y);
        map.Put(drawBow(book), "anim_Volcan_Top_Plant").At(UP[6].X, UP[6].Y);
    }

    // the lift meets the ceiling

    const int HITS = 625, LANDS = 714, FLIPS = 822, TOE = 883, SLIDES = 899, SPLASH = 917, CLIMB_FRAMES = 1030;

    /// <summary>
    /// The lift rises, bumps and waits, the ladle lands and treads on it, and the riders flip over
    /// to the noodle. Plate, riders and ladle have separate tracks that meet just through the
    /// shared frame constants, so move a moment by its constant.
    /// </summary>
    static Symbol drawClimb(Document book)
    {
        // their heads reach the ceiling
        const float high = -418, waits = -250, toeX = -150;
        var scene = book.Symbol("CRATER_CLIMB", CLIMB_FRAMES);
        // The part of the track that plate and riders have in common, up to LANDS + 20. What
        // follows on either must start later than that, as the first Hold at FLIPS does.
        void moves(Piece piece, float dx, float dy, bool isRider)
        {
            piece.At(dx, 1750 + dy);
            // it has speed, and no idea of ceilings
            piece.To(HITS, Ease.EaseInQuad).At(dx, high + dy);
            // Riders are squashed flat and the plate bounces down, in different frames, but both
            // reach high + 34 at HITS + 24. From there they move as one again. In the next step dx
            // * 0.12 is about the slope of 7 degrees, so the rider at 96 stands 11.5 lower and
            // stays on the tilted plate.
            if (isRider) piece.To(HITS + 3, Ease.Linear).Scale(1.3f, 0.5f).At(dx, high + dy + 8).To(HITS + 24).Scale(1).At(dx, high + 34 + dy);
            else piece.To(HITS + 5, Ease.EaseOutQuad).At(dx, high + 40 + dy).To(HITS + 24).At(dx, high + 34 + dy);
            // it bows: so sorry
            piece.To(HITS + 44).At(dx, waits + dy + dx * 0.12f).Turn(7).To(HITS + 62).At(dx, waits + dy).Turn(0);
            piece.Hold(LANDS).To(LANDS + 6, Ease.EaseOutQuad).At(dx, waits - 16 + dy).To(LANDS + 20).At(dx, waits + dy);
        }
        var plate = scene.Put(LiftArt.Plate(book));
        moves(plate, 0, 0, false);
        // At TOE it tips under the ladle's foot, slides off, and meets the wax at SPLASH. By then
        // the riders must be gone: the last one leaves at FLIPS + 24, which is 846, and TOE is
        // 883.
        plate.Hold(FLIPS).To(FLIPS + 8, Ease.EaseOutQuad).At(0, waits + 22).Turn(-4).To(FLIPS + 26).At(0, waits).Turn(0)
            .Hold(TOE - 24).To(TOE, Ease.EaseInQuad).At(16, -22).Turn(-5).To(TOE + 6, Ease.EaseOutQuad).At(20, -34).Turn(8).To(SLIDES).At(40, 0).Turn(24)
            .To(SPLASH, Ease.EaseInQuad).At(70, WAX + 10).Turn(50).To(SPLASH + 14, Ease.Linear).At(74, WAX + 150).Turn(70).Until(SPLASH + 14);
        for (var i = 0; i < 4; i++)
        {
            var x = -96 + i * 64f;
            var rider = scene.Put(book.Player(i + 1, 20));
            moves(rider, x, -14, true);
            // They leave 8 frames apart. X - SHAFT_X is 280, the start of the noodle as this scene
            // sees it. The first rider lands right there and stays to the end, the others at 258,
            // 298 and 338, and these three jump into the hole later.
            var (start, home) = (FLIPS + i * 8, X - SHAFT_X + (i == 0 ? 0 : -62 + i * 40));
            rider.Hold(start).To(start + 22, Ease.EaseOutQuad).At((x + home) / 2, waits - 150).Turn(-220).To(start + 44, Ease.EaseInQuad).At(home, 0).Turn(-360)
                .To(start + 48, Ease.EaseOutQuad).Scale(1.2f, 0.8f).To(start + 56).Scale(1);
            // the noodle has a hole at its end: somebody must try that
            if (i > 0)
                rider.Hold(SPLASH + 40 + i * 10).To(SPLASH + 52 + i * 10, Ease.EaseOutQuad).At(home, -70)
                    .To(SPLASH + 64 + i * 10, Ease.EaseInQuad).At(X - SHAFT_X, -4)
                    .To(SPLASH + 70 + i * 10, Ease.EaseInQuad).Scale(0.7f, 0).Until(SPLASH + 70 + i * 10);
        }
        drawToe(book, scene, toeX);
        var dust = book.Once("LIFT_DUST", puff => puff.Smoke(160, land.Accent), Puffs.FRAMES);
        // Three puffs along the ceiling at the bump, then two where the ladle comes down at -330
        // on the shelf.
        foreach (var x in new[] { -130f, 0, 130 }) scene.Put(dust).At(x, high - 44).During(HITS, HITS + Puffs.FRAMES - 1);
        foreach (var x in new[] { -330f, -190 }) scene.Put(dust).At(x, 6).During(LANDS, LANDS + Puffs.FRAMES - 1);
        // the wax comes up with them
        scene.Put(book.Place(), "lavaFollow").At(60, 1910).To(HITS, Ease.EaseInQuad).At(60, WAX + 90).To(HITS + 60, Ease.EaseOutQuad).At(60, WAX)
            .Hold(CLIMB_FRAMES);
        // It goes up with the lift, but is there 6 frames before the bump, so the view is still
        // when it comes. It ends over 280, where the noodle begins.
        scene.Put(book.Place(), "camFollowMc").At(0, 1620).Scale(0.9f).To(HITS - 6, Ease.EaseInQuad).At(0, high + 90).Scale(0.86f).Hold(HITS + 40)
            .To(LANDS).At(-40, -130).Scale(1).Hold(FLIPS - 10).To(FLIPS + 50).At(60, -120).Scale(1).To(TOE - 6).At(-40, -70).Scale(0.8f).Hold(SPLASH + 30)
            .To(CLIMB_FRAMES - 6).At(X - SHAFT_X, -30).Scale(1);
        return scene.Stop(CLIMB_FRAMES);
    }

    /// <summary>It has been waiting for them with a grin, and with one foot in the wrong place.</summary>
    static void drawToe(Document book, Symbol scene, float toeX)
    {
        // Puts the ladle's feet on the line: its origin is 186 above them at full size, so about
        // 115 at this scale. Heights written as a number + stands are heights of the feet, and 10
        // or 14 is standing on the shelf.
        const float size = 0.62f, stands = -186 * size;
        // The text is pairs of a frame and a pose, in rising order, and the track below carries
        // the same moments. From 921 on, and from 924 in the poses, the frames are plain numbers,
        // so a shift of SPLASH has to be carried over to them by hand.
        scene.Act(LadleArt.Build(book), LANDS - 44, CLIMB_FRAMES,
                $"{LANDS - 44} rise {LANDS - 10} rise {LANDS} duck! {LANDS + 22} peeks~ {FLIPS - 10} peeks {FLIPS + 20} proud~ {TOE - 30} proud {TOE - 8} "
                + $"peeks {TOE} oh! "
                + $"{SLIDES + 14} oh {SPLASH + 2} ow! 924 ouch 929 ow 934 ouch 940 ow 950 ouch 960 ow 968 hangs~ 986 hangs 1000 dive {CLIMB_FRAMES} dive")
            .Scale(-size, size).At(-250, WAX + 260).To(LANDS - 18, Ease.EaseOutQuad).At(-300, -250 + stands).To(LANDS, Ease.EaseInQuad).At(-330, 14 + stands)
            // one foot over the edge
            .Hold(FLIPS + 16).To(FLIPS + 44).At(toeX - 116, 10 + stands).Hold(SPLASH + 1)
            .To(921, Ease.EaseOutQuad).At(-290, -50 + stands).To(925, Ease.EaseInQuad).At(-300, 12 + stands).To(930, Ease.Linear).At(-312, -10 + stands)
            .To(934, Ease.EaseInQuad).At(-318, 12 + stands)
            .To(938, Ease.EaseOutQuad).At(-300, -40 + stands).To(944, Ease.EaseInQuad).At(-280, 12 + stands).To(954, Ease.EaseOutQuad).At(-230, -60 + stands)
            // and there the shelf ends
            .To(966).At(-160, -70 + stands).Hold(984).To(1004, Ease.EaseInQuad).At(-150, WAX + 260).Until(1006);
        // The fall from 984 to 1004 gathers speed and crosses the wax at about 999, so the splash
        // starts at 998.
        scene.Put(book.Once("LAKE_SPLASH", puff => puff.Splash(300, 150, Strike), 40)).At(-150, WAX + 4).Scale(1.5f).During(998, CLIMB_FRAMES);
    }

    // the noodle

    const int RISES = 245, HOWLS = 390, RUNS = 438, OPENS = 787, SNAPS = 886, SLAP = 914, FULL = 960, NOODLE_FRAMES = 1130;
    /// <summary>
    /// Each of these frames is also a key in MOUTH, the one where the mouth has just jumped ahead.
    /// waves and the poses of the ladle count from here, so both tables have to change together.
    /// </summary>
    static readonly int[] BITES = [447, 568, 662, 757, 871];
    const float ENDS = 1120, BEGINS = -90, STEP = 26;

    /// <summary>How far it has eaten. It takes a piece on the first beat of each bar, and chews.</summary>
    static readonly (int Frame, float X)[] MOUTH =
        [(RUNS, -250), (447, -130), (540, -120), (568, 110), (640, 130), (662, 330), (735, 350), (757, 600), (850, 630), (871, 800), (SNAPS, 860),
            (SLAP, 1180)];

    /// <summary>
    /// Goes in a straight line between the two keys round the frame, and stays on the first or last
    /// place outside them. Frame 554 is halfway from 540 to 568, so the mouth is halfway from -120
    /// to 110, at -5. It needs MOUTH sorted by frame, with no frame twice.
    /// </summary>
    static float mouthAt(int frame)
    {
        if (frame <= MOUTH[0].Frame) return MOUTH[0].X;
        for (var i = 1; i < MOUTH.Length; i++)
            if (frame <= MOUTH[i].Frame)
                return MOUTH[i - 1].X + (MOUTH[i].X - MOUTH[i - 1].X) * (frame - MOUTH[i - 1].Frame) / (MOUTH[i].Frame - MOUTH[i - 1].Frame);
        return MOUTH[^1].X;
    }

    /// <summary>
    /// Half a sine from end to end: 0 at BEGINS and ENDS, 34 in the middle at 515. The clamp keeps
    /// it at 0 beyond the ends. Dough and drums both ask here, so the drums stay on the noodle.
    /// </summary>
    static float sags(float x) => 34 * MathF.Sin(MathF.PI * Math.Clamp((x - BEGINS) / (ENDS - BEGINS), 0, 1));

    /// <summary>Each bite sends a wave along it, which gets smaller on its way.</summary>
    static void waves(Piece piece, float x, float y, int until)
    {
        foreach (var bite in BITES)
        {
            var away = x - mouthAt(bite);
            // The mouth only moves forward, so once it has passed this place the later bites have
            // too.
            if (away < 0) break;
            // The wave runs 24 units a frame. At 500 the first bite, at 447 with the mouth at
            // -130, is 630 away: it arrives 26 frames later, at 473, with a force of about 32.
            // From 910 away on, the force stays at 0.3 of the full 62.
            var (comes, force) = (bite + (int)(away / 24), 62 * MathF.Max(0.3f, 1 - away / 1300));
            // A wave takes 26 frames and must be over before the piece has other plans at until,
            // or their keys would mix.
            if (comes + 26 >= until) break;
            piece.Hold(comes).To(comes + 7, Ease.EaseOutQuad).At(x, y - force).To(comes + 16).At(x, y + force * 0.36f).To(comes + 26).At(x, y);
        }
    }

    static Symbol drawNoodle(Document book)
    {
        var scene = book.Symbol("CRATER_NOODLE", NOODLE_FRAMES);
        const float size = 0.84f, lip = 206, low = 92;
        drawLadle(book, scene, size, lip, low);
        var dough = book.Once("NOODLE_DOUGH", piece => piece.Put(new Sketch().Fill(Outline.Bar(-STEP / 2 - 3, -7, STEP + 6, 27).Soft(3), CreamEdge)
            .Fill(Outline.Bar(-STEP / 2 - 3, -7, STEP + 6, 19), Cream)));
        var beat = book.Once("NOODLE_BEAT", piece => piece.Put(new Sketch(Outline.Ellipse(5, 4), land.Tone(1))));
        // 1210 / 26 gives 46, and the loop counts both ends, so there are 47 pieces, the last at
        // 1106.
        var count = (int)((ENDS - BEGINS) / STEP);
        for (var i = 0; i <= count; i++)
        {
            var x = BEGINS + i * STEP;
            // Looks for the first frame in which the mouth has reached this piece. If there is
            // none, SNAPS stays and means never eaten. At 885 the mouth is at 856, so that holds
            // from the piece at 872 on.
            var eaten = SNAPS;
            for (var frame = RUNS; frame < SNAPS; frame++)
                if (mouthAt(frame) >= x)
                {
                    eaten = frame;
                    break;
                }
            // Every second piece of dough carries a beat, every eighth a big one. Both get the
            // same waves and the same end, so a beat never parts from its dough.
            foreach (var thing in i % 2 == 0 ? [dough, beat] : new[] { dough })
            {
                var piece = scene.Put(thing).At(x, sags(x)).Scale(thing == beat && i % 8 == 0 ? 1.9f : 1);
                waves(piece, x, sags(x), eaten);
                if (eaten < SNAPS) piece.Hold(eaten).To(eaten + 5, Ease.EaseInQuad).At(x - 16, sags(x) + 10).Until(eaten + 5);
                else
                {
                    // its last end lets go, and it is elastic
                    var (way, late) = ((x - 860) / (ENDS - 860), SLAP + i % 3);
                    piece.Hold(SNAPS).To(SNAPS + 14, Ease.EaseOutQuad).At(x - 60 * way, sags(x) - 150 * way).Turn(-50 * way)
                        .To(late, Ease.EaseInQuad).At(650 + 40 * way, -130 - 130 * way).Turn(-100).To(late + 20).At(700, -20).Scale(0.6f)
                        .To(late + 34, Ease.EaseInQuad).Scale(0).Until(late + 34);
                }
            }
        }
        var lid = book.Once("NOODLE_DRUM", drum => drum.Put(Trails.Drum(84, Trails.Look.Open(land))));
        // A drum needs its place left of the last key of MOUTH, 1180. Otherwise the search for
        // gone would find nothing and give frame 0.
        for (var i = 0; i < NODES.Length; i++)
        {
            var (x, y) = (NODES[i], sags(NODES[i]) - 6);
            var node = scene.Put(lid, "EatNode" + i).At(x, y);
            // the hero stands on it, so it stays whole until nobody can stand there
            waves(node, x, y, i < 3 ? NOODLE_FRAMES : SNAPS);
            // The first key beyond the drum: 568, 662 and 757 for the first three, each a bite,
            // and SLAP for the last.
            var gone = Array.Find(MOUTH, key => key.X > x).Frame;
            node.Hold(gone).To(gone + 8, Ease.EaseInQuad).Scale(0);
        }
        scene.Put(book.Place(), "mc_XRewind").At(MOUTH[0].X, 0).Hold(RUNS);
        // The piece just put, so nothing may be put in between. It moves in straight lines like
        // mouthAt and is therefore at the mouth in each frame, also after SNAPS, when the ladle no
        // longer follows the table.
        var line = scene.Parts[^1];
        foreach (var (frame, x) in MOUTH.Skip(1)) line.To(frame, Ease.Linear).At(x, 0);
        scene.Put(book.Place(), "camFollowMc").At(480, -60).Scale(1.1f).Hold(8).To(90).At(20, -20).Scale(1).To(RISES - 30).At(-330, 20).Scale(0.9f).Hold(RISES)
            .To(RISES + 30, Ease.EaseOutQuad).At(-330, -60).Scale(1).Hold(HOWLS - 6).To(HOWLS + 10).At(-310, -90).Scale(0.8f).To(RUNS).At(420, -60).Scale(1.3f)
            .Hold(540).To(700).At(560, -70).Scale(1.22f).Hold(735).To(OPENS - 10).At(760, -90).Scale(1.1f).Hold(SNAPS).To(SLAP + 30).At(700, -80).Scale(1.1f);
        return scene.Stop(NOODLE_FRAMES);
    }

    static void drawLadle(Document book, Symbol scene, float size, float lip, float low)
    {
        // Six poses round each bite, from 26 frames before it to 58 after. For 568 that is 542,
        // 568, 588, 602, 614 and 626.
        var bites = string.Join(' ', BITES.Select(bite =>
            $"{bite - 26} gapes~ {bite} bites! {bite + 20} bites {bite + 34} sulks {bite + 46} bites {bite + 58} sulks"));
        var ladle = scene.Act(LadleArt.Build(book), 100, NOODLE_FRAMES,
                $"100 peeks {RISES - 40} peeks {RISES} rise! {RISES + 34} rockl {RISES + 56} sulks~ {HOWLS - 16} sulks {HOWLS} gapes! {HOWLS + 24} gapes "
                + $"{bites} "
                + $"{SLAP} slapped! {SLAP + 24} slapped {FULL} full~ {FULL + 30} full {FULL + 44} bites {FULL + 56} full {FULL + 80} full {FULL + 94} bites "
                + $"{FULL + 106} full "
                + $"{NOODLE_FRAMES} full")
            .Scale(-size, size).At(-434, 620).To(130).At(-434, 470).Hold(RISES - 60).To(RISES - 40).At(-434, 620).Hold(RISES - 6)
            .To(RISES + 14, Ease.EaseOutQuad).At(-434, low - 80).To(RISES + 38).At(-434, low);
        ladle.Hold(RUNS - 20);
        // The mouth is lip ahead of the ladle's origin, so that is taken off: 110 at frame 568
        // puts it at -96. The keys from SNAPS on belong to the noodle's end flying back, and the
        // ladle stays where it is until the slap.
        foreach (var (frame, x) in MOUTH)
            if (frame < SNAPS)
                ladle.To(frame, Ease.EaseInOutSine).At(x - lip, low);
        ladle.Hold(SLAP).To(SLAP + 8, Ease.EaseOutQuad).At(540, low).Turn(-8).To(SLAP + 34).At(560, low).Turn(0).Hold(FULL + 110)
            .To(NOODLE_FRAMES - 4, Ease.EaseInQuad).At(560, 700);
        // each beat that it has eaten comes up again
        for (var i = 0; i < 9; i++)
        {
            // One every 13 frames, from 970 to 1074. Each lives 44 frames, so the last is gone at
            // 1118, before the scene ends at 1130.
            var frame = FULL + 10 + i * 13;
            scene.Put(new Sketch(Outline.Ring(14, 8), Cream)).During(frame, frame + 44).At(690, -40).Scale(0.3f)
                .To(frame + 44, Ease.EaseOutQuad).At(700 + i % 3 * 34, -240 - i % 4 * 24).Scale(0.8f + i % 3 * 0.4f).Alpha(0.2f);
        }
    }

    // on top

    const int CREATES = 17, FLIP = 48, SHOWS = 103, BOWS = 200, SLIPS = 281, ENTERS = 309, JUMPS = 378, BOW_FRAMES = 450;

    static Symbol drawBow(Document book)
    {
        var scene = book.Symbol("CRATER_BOW", BOW_FRAMES);
        const float size = 0.9f;
        scene.Act(LadleArt.Build(book), SHOWS - 20, JUMPS + 12,
                $"{SHOWS - 20} rise {SHOWS} rise {SHOWS + 20} lashl! {SHOWS + 44} proud~ {BOWS - 10} proud {BOWS} bows! {BOWS + 34} bows {BOWS + 50} proud "
                + $"{SLIPS - 8} proud {SLIPS} whoar! "
                + $"{ENTERS} whoal {ENTERS + 14} oh~ {JUMPS - 30} sulks {JUMPS - 16} duck {JUMPS} rise {JUMPS + 12} dive")
            .Scale(size).At(330, 560).To(SHOWS + 14, Ease.EaseOutQuad).At(320, -300).To(SHOWS + 34, Ease.EaseInQuad).At(290, -200).Hold(SLIPS)
            .To(SLIPS + 18).At(320, -180).To(ENTERS + 20).At(300, -200).Hold(JUMPS - 16)
            .To(JUMPS - 4, Ease.EaseOutQuad).At(120, -420).Turn(-60).Scale(size * 0.8f)
            .To(JUMPS + 12, Ease.EaseInQuad).At(0, -10).Turn(-180).Scale(0.1f);
        var ring = scene.Put(Triangles.Card(62, 11)).Until(ENTERS + 4).At(0, -96).To(CREATES - 4, Ease.EaseOutQuad).At(0, -150).Turn(-16)
            .To(CREATES, Ease.EaseInQuad).At(0, -84).Turn(0)
            .To(CREATES + 14, Ease.EaseOutQuad).At(0, -130).Hold(FLIP).To(FLIP + 16, Ease.EaseOutQuad).At(-40, -270).Turn(180)
            .To(FLIP + 34).At(-70, -170).Turn(360);
        // Swings between two places while the ladle is on, a key every 24 frames. frame / 24 % 2
        // is 0 at 103 and 1 at 127, so it goes from -76, -170 to -66, -156 and back. The last key,
        // 271, is before SLIPS.
        for (var frame = SHOWS; frame < SLIPS; frame += 24) ring.To(frame, Ease.EaseInOutSine).At(-76 + frame / 24 % 2 * 10, -170 + frame / 24 % 2 * 14);
        ring.Hold(SLIPS).To(SLIPS + 14, Ease.EaseOutQuad).At(-30, -290).Turn(540).To(ENTERS, Ease.EaseInQuad).At(0, -10).Turn(720).Scale(0.5f)
            .To(ENTERS + 4, Ease.Linear).Scale(0.1f);
        foreach (var frame in new[] { CREATES, CREATES + 16 }) scene.Put(Triangles.Sound(book)).At(0, -96).Scale(1.8f).During(frame, frame + 39);
        for (var i = 0; i < 4; i++)
        {
            // closer together than there is need
            float x = -150 - i * 46, near = -120 - i * 36;
            // The first one starts on the node itself and the others wait to the left, at -250,
            // -310 and -370.
            var watcher = scene.Put(book.Player(i + 1, 20)).From(2).At(i == 0 ? 0 : -190 - i * 60, 0);
            watcher.HopsTo(4, 30 + i * 4, x, 0, 16, 50).Hold(SHOWS).To(SHOWS + 12 + i * 3, Ease.EaseOutQuad).At(near - 20, -50)
                .To(SHOWS + 24 + i * 3, Ease.EaseInQuad).At(near - 30, 0);
            // The ladle is gone at JUMPS + 12, so the first leaves just after it and the rest 9
            // frames apart. The last vanishes at 443 of 450. A longer gap would run past the end
            // of the scene.
            var follows = JUMPS + 14 + i * 9;
            watcher.Hold(follows).To(follows + 12, Ease.EaseOutQuad).At(near / 2, -130).Turn(200)
                .To(follows + 24, Ease.EaseInQuad).At(0, -6).Turn(360).Scale(0.3f).Until(follows + 24);
        }
        scene.Put(book.Place(), "camFollowMc").At(0, -60).Scale(1).To(FLIP).At(-20, -110).Scale(0.8f).Hold(SHOWS - 10)
            .To(SHOWS + 30, Ease.EaseOutQuad).At(170, -260).Scale(1.2f)
            .Hold(SLIPS).To(ENTERS + 20).At(140, -240).Scale(1.14f).To(JUMPS + 10).At(0, -50).Scale(0.6f).To(BOW_FRAMES).At(0, -10).Scale(0.4f);
        return scene.Stop(BOW_FRAMES);
    }
}
