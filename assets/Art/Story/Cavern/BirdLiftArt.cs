/*
 * Draws the ride through the cavern's lift shaft: the walls, three lids carried by birds, falling
 * stones and needles, and the dividers that arrive, climb and stab. Small drawings such as the
 * needle are made under a name with Once and put into several scenes. The intro takes the finished
 * lift out of the book, so drawLift has to run before drawIntro. The intro ends, and the climbing
 * and attacking scenes begin and end, with the same SIZE, HEAD and pose, so one can follow another
 * without a jump. Stabs get scenes of their own, which are then laid over the climbing dividers.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Three lids on strings, birds that carry them, and the dividers that climb after them: their feet find both walls, they measure, and then they stab.
/// </summary>
static class BirdLiftArt
{
    /// <summary>
    /// STRIKES is the frame at which a stone or needle hits, and BEAT the length of one pulse of a
    /// warning. BAR spaces the events of the intro (102, 203, 305, 509) and the later warnings of
    /// the last attack.
    /// </summary>
    const int BAR = 102, STRIKES = 30, BEAT = 26, FLOORS = 13;
    // of the view: the lids in the middle, the dividers above
    const float APART = 300, LID = 30, HEAD = -262, SIZE = 0.6f, SIDE = 640;

    static readonly Land land = Land.Cavern;

    public static void Draw(Document book)
    {
        drawShaft(book);
        drawLift(book);
        drawBlows(book);
        drawIntro(book);
        drawClimb(book);
        drawStabs(book);
    }

    static void drawShaft(Document book)
    {
        var shaft = book.Symbol(FX_ELEVATOR_BG_CAVERN);
        shaft.Put(ShaftArt.Floors(book, FLOORS, land), "floorMc");
        // The narrow box lies on the wide one, so the middle 380 get both faint layers and stand
        // out from the sides.
        foreach (var wide in new[] { 760f, 380 }) shaft.Put(new Sketch(Outline.Box(wide, 900), land.Accent)).Alpha(0.05f);
        // bells that hang from the rock
        var stalag = book.Once("SHAFT_BELL", bell => bell.Put(new Sketch(Outline.Bar(-4, -260, 8, 190), land.Tone(3.2f))
            .Fill(Outline.Polygon(-34, -80, 34, -80, 46, 60, 74, 100, -74, 100, -46, 60).Soft(18), land.Tone(3.2f))
            .Fill(Outline.Ellipse(74, 14).At(0, 96), land.Tone(2.6f))));
        for (var i = 0; i < 3; i++) shaft.Put(stalag, "stalag" + (i + 1)).At(-400 + i * 400, -300);
        var loop = book.Symbol(FX_ELEVATOR_BG_LOOP_CAVERN);
        // The pieces of a wall sit one TALL apart, at -TALL, 0 and TALL. Scale(-side, 1) leaves
        // the left wall as drawn and mirrors the right one.
        foreach (var (side, name) in new[] { (-1, "side_L_"), (1, "side_R_") })
            for (var i = 0; i < 3; i++)
                loop.Put(ShaftArt.Wall(book, i, land), name + i).At(side * SIDE, (i - 1) * ShaftArt.TALL).Scale(-side, 1);
    }

    // the lift

    static void drawLift(Document book)
    {
        // The lids stand at 350 in this symbol, and the intro brings it to rest at -320. That puts
        // them at 30 in the view, which is LID, the height the stabs are drawn for.
        var lift = book.Symbol(FX_ELEVATOR_CAVERN);
        // Player 1 is drawn in drawLid, so i + 2 gives players 2 to 4, one on each lid. The key
        // holds i because the lids differ by that player.
        foreach (var (i, name) in new[] { "leftMc", "centerMc", "rightMc" }.Index())
            lift.Put(book.Once("BIRD_LIFT" + i, lid =>
            {
                drawLid(lid);
                // the others hold on to the strings
                lid.Put(book.Player(i + 2, 12)).At(i == 0 ? -79 : 79, -112);
            }), name).At((i - 1) * APART, 350);
    }

    /// <summary>
    /// Fills a lid with what all three share. The named parts nest as birdGroup, bird0 to bird2,
    /// birdBodyMc and headMc, so a new name or another depth changes the path to them. The keys
    /// used here are fixed, and nothing made under them may depend on which lid is being drawn.
    /// </summary>
    static void drawLid(Symbol lid)
    {
        const float half = 88;
        var book = lid.Document;
        (float X, float Y)[] places = [(0, -236), (-74, -196), (74, -196)];
        var strings = new Sketch();
        // The bird in the middle has x 0 and holds two strings, to -82 and 82. The outer ones hold
        // one each on their own side: the sign of -74 times 82 is -82.
        foreach (var (x, y) in places)
            foreach (var end in x == 0 ? new[] { -half + 6, half - 6 } : [MathF.Sign(x) * (half - 6)])
                strings.Fill(Outline.Polygon(x - 1.5f, y, x + 1.5f, y, end + 1.5f, 0, end - 1.5f, 0), land.Accent);
        // code lets these play when something has struck here
        lid.Put(book.Once("BIRD_STRINGS", trail => trail.Put(strings).To(4).Alpha(0.5f).To(8).Alpha(1), 8), "trail0");
        var group = book.Once("BIRD_GROUP", group =>
        {
            var flat = Cuts.Out($"{-half} 0, {half} 0, {half - 16} 22 {-half + 16} 22 {-half} 0");
            // The plate sinks by 5 and is back at frame 8, in step with the 8 frames of the
            // strings.
            var plate = book.Once("BIRD_LID", plate => plate.Put(new Sketch().Fill(flat, land.Tone(1)).Fill(Outline.Ellipse(half, 15), land.Accent)
                .Fill(Outline.Ellipse(half - 7, 11).At(0, -1), Cream)).To(4).At(0, 5).To(8).At(0, 0), 8);
            group.Put(plate, "plateformMc");
            var flaps = FriendArt.Bird(book).Play(book.Symbol("LIFT_BIRD", 14), "1 up 8 down 15 up");
            var startled = book.Once("BIRD_STARTLED", head =>
            {
                // From(2) leaves frame 1 empty, so nothing is seen of the fright while this rests
                // on its first frame.
                for (var i = -1; i <= 1; i++) head.Put(new Sketch(Outline.Bar(-4, -150, 8, 34), Cream)).From(2).Turn(i * 28).Alpha(1).To(20).Alpha(0.3f);
            }, 20);
            var body = book.Once("BIRD_BODY", body =>
            {
                body.Put(flaps);
                body.Put(startled, "headMc");
            });
            var bird = book.Once("BIRD_CARRIES", bird => bird.Put(body, "birdBodyMc"));
            for (var i = 0; i < places.Length; i++) group.Put(bird, "bird" + i).At(places[i].X, places[i].Y).Scale(places[i].X > 0 ? -0.36f : 0.36f, 0.36f);
        });
        lid.Put(group, "birdGroup");
        // Two empty frames: it draws nothing and only gives a named point, the one where the hero
        // stands.
        lid.Put(book.Once("BIRD_NODE", node => { }, 2), "nodeMc").At(0, -4);
        lid.Put(book.Player(1, 20), "heroMc").At(0, -4);
    }

    // stones and needles

    static void drawBlows(Document book)
    {
        var mark = book.Symbol(FX_TARGET_X_CAVERN, BEAT);
        mark.Put(new Sketch().Warning(Cuts.Out("-92 -50, 92 -50, 92 6, 70 24 -70 24 -92 6"))).Scale(1.06f).To(8).Scale(1);
        // The arrows stand at -76, -100 and -124 and light up at frames 14, 8 and 2, so the light
        // runs downwards as the blow will. On the last frame they are as faint as on the first,
        // and the beat can repeat.
        for (var i = 0; i < 3; i++)
        {
            float y = -76 - i * 24;
            mark.Put(new Sketch(Outline.Polygon(-20, y - 14, 0, y, 20, y - 14, 20, y - 22, 0, y - 8, -20, y - 22), Cutline))
                .Alpha(0.25f).Hold(2 + (2 - i) * 6).Alpha(1).To(BEAT).Alpha(0.25f);
        }
        // The stone lands at 30, is pressed flat and goes at 35, but the scene runs on to 44 and
        // so ends on empty frames.
        var rock = book.Symbol(FX_FALLING_ROCK_CAVERN, STRIKES + 14);
        var stone = book.Once("LIFT_STONE", stone => stone.Put(new Sketch().Strike(Outline.Star(9, 52, 43), 6).Fill(Outline.Circle(25), Body)));
        rock.Put(stone).Until(STRIKES + 5).At(0, -780).To(STRIKES, Ease.EaseInQuad).At(0, -34).Turn(200)
            .Hold(STRIKES + 1).Scale(1.2f, 0.8f).To(STRIKES + 5).Scale(1.3f, 0.5f);
        // The point stops 16 below the origin at the frame of the label, stays until 42 and is
        // drawn up by 60.
        var arm = book.Symbol(FX_FALLING_ROCK_CAVERN_2, 60).Label("contact", STRIKES);
        arm.Put(needle(book)).At(0, -900).Hold(10).To(STRIKES, Ease.EaseInQuad).At(0, 16).Hold(STRIKES + 12).To(60, Ease.EaseInQuad).At(0, -900);
    }

    /// <summary>One of their legs. Its point is at the origin.</summary>
    static Symbol needle(Document book) => book.Once("LIFT_NEEDLE", leg => leg.Put(new Sketch()
        .Strike(Cuts.Out("0 0, -40 -190 -46 -320 -38 -760, 38 -760, 46 -320 40 -190 0 0"), 7)
        .Fill(Cuts.Out("0 -60, 22 -200 26 -320 20 -740, 4 -740, 8 -320 6 -200 0 -60"), Body)));

    // the dividers

    static void drawIntro(Document book)
    {
        // Labels, poses, path and camera are all counted from these frames. If one is moved in a
        // single place only, the picture and its label part.
        const int end = 600, left = BAR, right = 2 * BAR - 1, cries = 3 * BAR - 1, quiet = 400, jumps = 474, lands = 5 * BAR - 1;
        var intro = book.Symbol(FX_ELEVATOR_BOSS_INTRO_ANIM, end).Label("shake1", left).Label("shake2", right)
            .Label("screamIn", cries).Label("screamOut", quiet).Label("onJump", jumps).Label("onLandOnWall", lands);
        // the birds come up with the lids
        intro.Put(book.Get(FX_ELEVATOR_CAVERN.id!), "elevatorMc").At(0, 560).To(BAR + 60, Ease.EaseOutSine).At(0, -320);
        // The text gives a pose for a frame, and the calls after it give the way. They meet at the
        // blows: it drops for 40 frames onto the one at 102 and for 30 onto the one at 203, leaps
        // at 474 up to -760, and is down at HEAD by 509.
        intro.Act(SpiderArt.Build(book), 2, end,
                $"2 grip {left} gripl! {right} grip! {cries - 24} grip {cries} rear! {cries + 30} measurel~ {cries + 56} measure~ "
                + $"{quiet - 10} measurer~ {jumps - 34} grip {jumps - 8} duck~ {jumps} leap! "
                + $"{lands} grip! {end - 40} gripb {end} grip")
            .Scale(SIZE).At(0, -900).Hold(left - 40).To(left, Ease.EaseInQuad).At(-60, -520).Hold(right - 30).To(right, Ease.EaseInQuad).At(0, -330)
            .Hold(jumps - 30).To(jumps - 6).At(0, -300).To(jumps + 14, Ease.EaseOutQuad).At(0, -760).To(lands, Ease.EaseInQuad).At(0, HEAD).Hold(end);
        intro.Put(book.Place(), "camFollowMc").At(0, 0).Hold(left).To(right).At(0, -60).Scale(1).To(cries + 20).At(0, -130).Scale(0.8f).Hold(quiet)
            .To(jumps).At(0, -100).Scale(0.9f).To(lands).At(0, -20).Scale(1).To(end - 20).At(0, 0);
        foreach (var (name, x) in new[] { ("leftParticleMc", -560f), ("rightParticleMc", 560) }) intro.Put(book.Place(), name).At(x, 0);
    }

    /// <summary>A step a beat, left and right.</summary>
    static void drawClimb(Document book)
    {
        // With 51 frames, grip is at 1 and 51 and gripb at 26: two steps of 25 frames, ending in
        // the pose that began them.
        foreach (var row in new[] { FX_ELEVATOR_BOSS_LOOP_ANIM, FX_ELEVATOR_BOSS_CLIMB_CAVERN })
        {
            var loop = book.Symbol(row, 2 * BEAT - 1);
            climbs(loop, $"1 grip {BEAT} gripb {2 * BEAT - 1} grip");
        }
        const int hits = 105, end = 140;
        climbs(book.Symbol(FX_ELEVATOR_BOSS_ATTACK_BALL_ANIM, end), $"1 grip {hits - 50} rear~ {hits - 6} rear {hits} gripb! {end} grip");
        climbs(book.Symbol("FX_ELEVATOR_BOSS_ATTACK_CAVERN", 60), "1 grip 20 rear 31 gripb! 60 grip");
    }

    /// <summary>
    /// Puts the dividers into a scene for its whole length. The movement has to start and end with
    /// grip, and its last number has to be the scene's last frame, or a change of scene will show.
    /// </summary>
    static Piece climbs(Symbol scene, string movement) => scene.Act(SpiderArt.Build(scene.Document), 1, scene.Frames, movement).Scale(SIZE).At(0, HEAD);

    // legs that come for the lids; code hits between these labels

    static void drawStabs(Document book)
    {
        const int start = 101, middle = 152, ends = 178, frames = 200, last = 340;
        var cut = book.Once("LIFT_COLUMN", cut => cut.Put(new Sketch().Warning(Outline.Bar(-70, -420, 140, 444)))
            .Alpha(1).To(13).Alpha(0.7f).To(BEAT).Alpha(1), BEAT);
        // One stab at x. The column warns from seen until the frame before from; the needle sets
        // out 8 frames before from, hits at from, stays until to, and leaves in 16. Math.Min keeps
        // it inside the scene: the last stab would need 346 frames where there are 340.
        void stab(Symbol scene, float x, int from, int to, int seen = 1)
        {
            scene.Put(cut).During(seen, from - 1).At(x, LID);
            scene.Put(needle(book)).During(from - 8, Math.Min(scene.Frames, to + 16)).At(x, LID - 800)
                .To(from, Ease.EaseInQuad).At(x, LID + 14).Hold(to).To(to + 16, Ease.EaseInQuad).At(x, LID - 900);
        }
        var sweep = book.Symbol(FX_ELEVATOR_BOSS_1_LAZER_ANIM, frames);
        stab(sweep, APART, start, ends);
        stab(sweep, 0, middle, ends);
        sweep.Label("start", start).Label("middle", middle).Label("end", ends);
        foreach (var (row, side) in new[] { (FX_ELEVATOR_BOSS_ATTACK_LASER_RIGHT_ANIM, 1), (FX_ELEVATOR_BOSS_ATTACK_LASER_LEFT_ANIM, -1) })
        {
            // The sweep inside also starts at frame 1, so the same three numbers mark the hits in
            // both.
            var attack = book.Symbol(row, frames).Label("start", start).Label("middle", middle).Label("end", ends);
            var looks = side > 0 ? "measurer" : "measurel";
            climbs(attack, $"1 grip 30 {looks}~ {start - 10} {looks} {start} gripb! {middle} grip! {frames} grip");
            // With -1 the stabs at 300 and 0 come out at -300 and 0, so one drawing serves both
            // sides.
            attack.Put(sweep).Scale(side, 1);
        }
        var all = book.Symbol(FX_ELEVATOR_BOSS_1_LAZER_LAST, last);
        var attacks = book.Symbol(FX_ELEVATOR_BOSS_ATTACK_LASER_LAST, last);
        climbs(attacks, $"1 grip 30 measurer~ {start} gripb! 140 measure~ 203 grip! 240 measurel~ 304 gripb! {last} grip");
        foreach (var (i, x, from, to) in new[] { (1, APART, start, 127), (2, 0f, 203, 228), (3, -APART, 304, 330) })
        {
            // Later warnings come BAR frames ahead: 203 - 102 is 101, just when the first needle
            // hits, and 304 - 102 is 202.
            stab(all, x, from, to, i == 1 ? 1 : from - BAR);
            foreach (var scene in new[] { all, attacks }) scene.Label("start" + i, from).Label("end" + i, to);
        }
        // Put in after the dividers, so that the needles lie over them.
        attacks.Put(all);
    }
}
