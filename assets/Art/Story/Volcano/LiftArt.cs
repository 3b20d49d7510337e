/*
 * Draws three clips of one story: a triangle knocks a pillar down, the lift falls into the wax,
 * and the ladle tips it, sinks and pushes it up again. Each clip has its own origin and its own
 * frames, so the offsets in Draw and the constants for the lift's place must agree, or the lift
 * jumps between clips. Within a clip, the pieces move together because their keys stand on the
 * same frame constants. Plate and Cords are shared symbols; the plate is used in both the fall and
 * the ladle's scene.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A lift on a chain, and the pillar that holds it. A triangle knocks the pillar over, and the lift comes down. Then the wax ladle steps on, and it is
/// too heavy.
/// </summary>
static class LiftArt
{
    /// <summary>Half of a lift.</summary>
    public const float HALF = 168;
    /// <summary>
    /// HANGS is a height on the map, while WHEEL is counted from the shore, where the pillar
    /// stands. drawFall converts both to its own origin.
    /// </summary>
    const float HANGS = 96, PILLAR_X = 1080, WHEEL = -330;
    /// <summary>
    /// Frames of the pillar's clip. The first two knocks shake it, the third breaks it, and at DOWN
    /// it is flat on the ground.
    /// </summary>
    const int KNOCK = 44, KNOCK2 = 74, BREAKS = 108, DOWN = 154, PILLAR_FRAMES = 200;
    /// <summary>
    /// Frames of the fall: the lift meets the wax at SPLASH, and the wheel comes down around
    /// SPLASH2.
    /// </summary>
    const int SPLASH = 108, SPLASH2 = 136, FALL_FRAMES = 250;
    /// <summary>From the clip of the fall to the lift, and to where its wheel lands. Code splashes there.</summary>
    const float LIFT = 297, WHEEL_LANDS = 650;

    static readonly Land land = LakeArt.Land;

    public static void Draw(Document book, Symbol map)
    {
        // The clips are shifted so that the same lift comes out at LIFT_X in both later ones: it
        // lies at 297 inside the fall and at -400 inside the ladle's scene.
        map.Put(drawPillar(book), "anim_TriangleUnlockElevator").At(PILLAR_X, LakeArt.SHORE);
        map.Put(drawFall(book), "anim_ElevatorFall").At(LakeArt.LIFT_X - LIFT, LakeArt.LIFT_Y);
        map.Put(drawLadle(book), "anim_PlantFall").At(LakeArt.LIFT_X + LADLE, LakeArt.LIFT_Y);
    }

    /// <summary>A drum as flat as a plate. One stands on its origin.</summary>
    public static Symbol Plate(Document book) => book.Once("LIFT_PLATE", plate =>
    {
        // The plate is seen from slightly above, so its ellipses are 168 wide and about 22 high
        // from their middle. The body is a lower ellipse, a bar and an upper ellipse joined into
        // one outline.
        const float flat = 0.13f, tall = 26;
        var shell = Curves.Join(Outline.Ellipse(HALF, HALF * flat).At(0, tall), Outline.Bar(-HALF, 0, HALF * 2, tall), Outline.Ellipse(HALF, HALF * flat));
        var lace = new VectorPath().MoveTo(-HALF, 4);
        for (var i = 1; i <= 20; i++)
        {
            // The angle runs over half a turn, so the points follow the front rim from left to
            // right. Even ones lie 4 below the rim and odd ones 23, which makes a zigzag; the
            // outline of the body clips it.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 20);
            lace.LineTo(-HALF * cos, HALF * flat * sin + (i % 2 == 0 ? 4 : tall - 3));
        }
        plate.Put(new Sketch().Fill(shell, land.Tone(3.4f))
            .Add(new VectorShape(lace) { Stroke = land.Accent, StrokeWidth = 4, StrokeInside = false, StrokeRound = true, Within = shell })
            .Fill(Outline.Ellipse(HALF, HALF * flat), land.Accent).Fill(Outline.Ellipse(HALF * 0.95f, HALF * flat * 0.88f).At(0, -1), land.Top));
    });

    /// <summary>The two cords that it hangs on, up to a ring.</summary>
    public static Symbol Cords(Document book) => book.Once("LIFT_CORDS", cords =>
    {
        foreach (var side in new[] { -1, 1 })
            cords.Put(new Sketch().Fill(Cuts.Out($"{side * (HALF - 8) - 2.5f} 0, -2.5 -250, 2.5 -250, {side * (HALF - 8) + 2.5f} 0"), land.Accent));
        // drawFall counts on the height of this ring, 262 above the plate, to end its chain there.
        // Change the two together.
        cords.Put(new Sketch(Outline.Ring(15, 8), land.Accent)).At(0, -262);
    });

    /// <summary>
    /// Exactly 100 long and hanging down from its origin, so a vertical scale of length / 100 gives
    /// a chain of that length.
    /// </summary>
    static Symbol link(Document book) => book.Once("LIFT_LINK", link =>
        link.Put(new Sketch(Outline.Bar(-2.5f, 0, 5, 100), land.Accent).Fill(Outline.Ellipse(6, 10).At(0, 25), land.Tone(1))
            .Fill(Outline.Ellipse(6, 10).At(0, 75), land.Tone(1))));

    static Symbol wheel(Document book) => book.Once("LIFT_WHEEL", wheel => new Plane(wheel, land, 1.4f).Gear(0, 0, 58, 12));

    // the pillar

    static Symbol drawPillar(Document book)
    {
        const float tall = 250;
        var scene = book.Symbol("LIFT_PILLAR", PILLAR_FRAMES);
        var stone = new Plane(scene, land, 2);
        // a chain from its head to the wheel above
        scene.Put(link(book)).At(0, WHEEL - 60).Scale(1, (-tall - WHEEL + 60) / 100).Hold(BREAKS)
            .To(BREAKS + 12, Ease.EaseInQuad).Scale(1, 0.2f).Until(BREAKS + 12);
        var foot = stone.Put(stone.Blank().Fill(Outline.Polygon(-46, 6, -42, -52, -14, -66, 10, -46, 42, -60, 46, 6), stone.Face)
            .Fill(Outline.Polygon(10, 6, 10, -46, 42, -60, 46, 6), stone.Fold), 0, 0);
        // The foot is squashed in the same four frames in which the pillar lands on it.
        foot.Hold(DOWN - 4).To(DOWN, Ease.EaseInQuad).Scale(1.2f, 0).Until(DOWN);
        // The shape is drawn 60 too low and put 60 higher. Its origin then lies at the crack, and
        // Turn tips it there and not at the ground.
        var pillar = stone.Put(stone.Blank().Fill(Outline.Polygon(-42, 60, -42, -tall + 74, 42, -tall + 74, 42, 2, 10, 16, -14, -4), stone.Face)
            .Fill(Outline.Polygon(10, 16, 10, -tall + 74, 42, -tall + 74, 42, 2), stone.Fold)
            .Fill(Outline.Bar(-56, -tall + 46, 112, 32).Soft(6), stone.Lit), 0, -60);
        // Each shake leans 2 degrees within 3 frames and is back at 0 after 10, as from 44 to 54.
        // It has to be upright again before the next knock.
        foreach (var knock in new[] { KNOCK, KNOCK2 }) pillar.Hold(knock).To(knock + 3, Ease.Linear).Turn(2).To(knock + 10).Turn(0);
        // It leans to 8 degrees, sways back to 4, and then falls to the right, a little past
        // level, before it is flattened.
        pillar.Hold(BREAKS).To(BREAKS + 5, Ease.EaseOutQuad).Turn(8).To(BREAKS + 15).Turn(4)
            .To(DOWN - 8, Ease.EaseInQuad).Turn(94).At(20, -24).To(DOWN, Ease.Linear).At(30, 10).Scale(1, 0).Until(DOWN);
        // The clip lies at the pillar, so the way's x has PILLAR_X taken off. The triangle grows
        // from nothing on its way up.
        var small = scene.Put(Triangles.Card(34, 8)).Until(PILLAR_FRAMES - 8).At(LakeArt.WAY[1] - PILLAR_X, -20).Scale(0).Hold(2)
            .To(24, Ease.EaseOutQuad).At(-150, -190).Scale(1);
        // The second number is the run-up: it backs off 20, then 40, then 220. A run over 100
        // marks the last blow, which also spins and gets a larger sound.
        foreach (var (knock, run) in new[] { (KNOCK, 20f), (KNOCK2, 40f), (BREAKS, 220f) })
        {
            // The first run-up would begin on frame 22, before the triangle arrives at 24; the
            // larger number is taken. It meets the pillar on the knock itself, so that both move
            // off together.
            small.Hold(Math.Max(24, knock - 22)).To(knock - 8, Ease.EaseOutQuad).At(-120 - run, -190 - run / 4).Turn(run / 4)
                .To(knock, Ease.EaseInQuad).At(-66, -180).Turn(run > 100 ? -340 : -12)
                .To(knock + 12, Ease.EaseOutQuad).At(-140, -200).Turn(run > 100 ? -360 : 0);
            scene.Put(Triangles.Sound(book)).At(-56, -180).Scale(run > 100 ? 2 : 0.9f).During(knock, knock + 39);
        }
        small.To(PILLAR_FRAMES - 8, Ease.EaseInQuad).At(-40, -620);
        var dust = book.Once("LIFT_DUST", puff => puff.Smoke(160, land.Accent), Puffs.FRAMES);
        // Three puffs along the stretch where the pillar comes down. Counting both ends, they last
        // exactly as long as one run of the smoke.
        foreach (var x in new[] { 0f, 90, 180 }) scene.Put(dust).At(x, 6).During(DOWN - 4, DOWN - 5 + Puffs.FRAMES);
        scene.Put(book.Place(), "camFollowMc").At(LakeArt.WAY[1] - PILLAR_X, -10).Scale(1).To(40).At(-20, -120).Scale(0.8f).Hold(BREAKS)
            .To(DOWN).At(120, -110).Scale(0.94f);
        // Stops on the last frame, so that the clip stays there and does not begin again.
        return scene.Stop(PILLAR_FRAMES);
    }

    /// <summary>A bit, and a bit more, and then all of it. The wheel comes after it.</summary>
    static Symbol drawFall(Document book)
    {
        // The height of the hanging lift as seen from this clip, whose origin lies at LIFT_Y,
        // where the lift will swim.
        const float up = HANGS - LakeArt.LIFT_Y;
        var scene = book.Symbol("LIFT_FALL", FALL_FRAMES);
        // The same height as the upper end of the chain in the pillar's clip, converted from the
        // shore to this origin.
        var top = WHEEL + LakeArt.SHORE - LakeArt.LIFT_Y - 60;
        // The length runs from the wheel to the ring. At 22 it is 42 longer, just as far as the
        // lift drops in the same frames.
        scene.Put(link(book)).At(LIFT, top).Scale(1, (up - 262 - top) / 100).Hold(16).To(22, Ease.EaseInQuad).Scale(1, (up - 220 - top) / 100)
            .Hold(84).To(SPLASH, Ease.EaseInQuad).At(LIFT, up + 100).Scale(1, 0.3f).Until(SPLASH);
        // A quarter turn lays the hanging link to the left, from the wheel above the lift to the
        // one above the pillar. It is gone when all of it gives way.
        scene.Put(link(book)).At(LIFT, top).Turn(90).Scale(1, (LIFT_PILLAR) / 100).Until(84);
        foreach (var x in new[] { LIFT, LIFT - LIFT_PILLAR })
        {
            var turning = scene.Put(wheel(book)).At(x, top).Hold(16).To(24, Ease.EaseOutQuad).Turn(60).Hold(46).To(54, Ease.EaseOutQuad).Turn(130).Hold(84)
                .To(100, Ease.EaseInQuad).Turn(400);
            // The wheel above the pillar stays where it is; the keys below are for the lift's own
            // wheel.
            if (x < LIFT) continue;
            // it always wanted to roll
            turning.To(SPLASH2 - 14, Ease.Linear).At(LIFT + 190, top + 30).Turn(620).To(SPLASH2 + 6, Ease.EaseInQuad).At(WHEEL_LANDS, 110).Turn(760)
                .Until(SPLASH2 + 6);
        }
        // Cords and plate get the same keys until the splash, so they look like one thing. After
        // it they part: the cords sink and fold away, and the plate bobs and comes to rest at 0,
        // where the ladle's clip has it at its start.
        foreach (var thing in new[] { Cords(book), Plate(book) })
        {
            // Tells the two apart by the name given to Once. If that name changes, the plate sinks
            // with the cords.
            var isPlate = thing.Id == "LIFT_PLATE";
            // Three drops, with a pause on 30 to 46 and on 60 to 84. The first two go 8 too deep
            // and spring back, which reads as a jerk on the chain.
            var lift = scene.Put(thing).At(LIFT, up).Hold(16).To(22, Ease.EaseInQuad).At(LIFT, up + 42).Turn(3).To(30).At(LIFT, up + 34).Turn(-3).To(44).Turn(0)
                .Hold(46).To(52, Ease.EaseInQuad).At(LIFT, up + 84).Turn(-4).To(60).At(LIFT, up + 76).Turn(4).To(72).Turn(0)
                .Hold(84).To(SPLASH, Ease.EaseInQuad).At(LIFT, 26).Turn(0);
            if (isPlate)
                lift.To(SPLASH + 10, Ease.EaseOutQuad).At(LIFT, 70).Turn(-8).To(SPLASH + 30).At(LIFT, -26).Turn(6).To(SPLASH + 52).At(LIFT, 12).Turn(-3)
                    .To(SPLASH + 76).At(LIFT, 0).Turn(0);
            else lift.To(SPLASH + 18, Ease.EaseInQuad).At(LIFT, 60).Scale(1.1f, 0.1f).Until(SPLASH + 18);
        }
        // Starts at the x and scale where the pillar's camera ended, so the view does not jump
        // sideways. Terms with LIFT_X turn map positions into this clip's.
        scene.Put(book.Place(), "camFollowMc").At(PILLAR_X + 120 - LakeArt.LIFT_X + LIFT, -162).Scale(0.94f).To(30).At(LIFT - 90, -170).Scale(1).Hold(84)
            .To(SPLASH + 10).At(LIFT, -70).Scale(1).To(SPLASH2 + 20).At(LIFT + 60, -60).Scale(1.04f)
            .To(FALL_FRAMES - 4).At(1180 - LakeArt.LIFT_X + LIFT, 360 - LakeArt.LIFT_Y).Scale(1.02f);
        return scene.Stop(FALL_FRAMES);
    }

    const float LIFT_PILLAR = LakeArt.LIFT_X - PILLAR_X;

    // the ladle

    /// <summary>How far right of the lift its clip lies.</summary>
    const float LADLE = 400, SIZE = 0.56f;
    /// <summary>
    /// The beats of the ladle's clip in rising order. Poses, tilts of the plate, bubbles and camera
    /// are all timed from them, so moving one shifts several pieces at once and must not let keys
    /// overtake each other.
    /// </summary>
    const int TREADS = 59, PANICS = 146, WHOA = 174, GRABS = 230, SCREAMS = 316, FALLS = 350, IN = 389, BUBBLES = 489, OUT = 676, PUSHES = 679, AFTER =
        793, LADLE_FRAMES = 1010;
    /// <summary>
    /// In this clip the lift is at -400, so the ladle falls in about 251 to the right of its middle
    /// and comes up on its left. WAX is the surface measured from this origin.
    /// </summary>
    const float FALLS_AT = -149.4f, OUT_AT = -557.4f, AFTER_AT = -430, WAX = LakeArt.WAX - LakeArt.LIFT_Y;

    static Symbol drawLadle(Document book)
    {
        var scene = book.Symbol("LADLE_FALLS", LADLE_FRAMES);
        const float lift = -LADLE;
        var ladle = LadleArt.Build(book);
        // its feet are its drops
        const float stands = -176 * SIZE, deck = -4;

        // it comes as if it had an appointment, along the wall
        var comes = scene.Act(ladle, 2, IN + 2,
                $"2 proud 20 proud {TREADS - 12} rise {TREADS} duck! {TREADS + 26} proud~ 100 proud 112 treads 124 treadsb 134 treads {PANICS} oh! "
                + $"{PANICS + 18} oh "
                + $"{WHOA} whoal! {WHOA + 14} whoar {WHOA + 28} whoal {WHOA + 42} whoar {GRABS + 6} whoal {GRABS + 20} whoar {GRABS + 36} whoal "
                + $"{GRABS + 50} whoar "
                + $"{SCREAMS - 14} whoal {SCREAMS} hangs! {FALLS} hangs {FALLS + 12} dive~ {IN + 2} dive")
            .Scale(SIZE).At(lift + 330, -620 + stands).To(20, Ease.Linear).At(lift + 300, -420 + stands)
            .To(TREADS, Ease.EaseInQuad).At(lift + 96, deck + stands);
        // down a bit on its side, up on the other
        Piece plate = scene.Put(Plate(book)).At(lift, 0);
        tilts(plate, 0);
        // These feet are set by hand on the frames at which tilts moves the plate. Whoever changes
        // a tilt there has to change the matching height here, or the ladle floats or sinks in.
        comes.Hold(PANICS).To(WHOA, Ease.EaseInQuad).At(lift + 108, 26 + stands).To(WHOA + 28).At(lift + 84, 4 + stands)
            .To(WHOA + 56).At(lift + 122, 30 + stands)
            .To(GRABS + 30).At(lift + 96, 6 + stands).To(SCREAMS - 14, Ease.EaseInQuad).At(lift + 150, 40 + stands)
            // for a whole beat nothing holds it, and it does not know yet
            .To(SCREAMS, Ease.EaseOutQuad).At(FALLS_AT - 4, -130 + stands).To(FALLS).At(FALLS_AT, -138 + stands)
            .To(IN + 2, Ease.EaseInQuad).At(FALLS_AT, WAX + 120).Turn(0);
        for (var i = 0; i < 4; i++) drawRider(book, scene, i, lift);

        var bubble = book.Once("LADLE_BUBBLE", ball => ball.Put(new Sketch().Strike(Outline.Circle(15), 3, false)));
        for (var i = 0; i < 30; i++)
        {
            // from where it fell to where it comes up
            var chance = new Chance(BUBBLES, i);
            // One bubble every 7 frames, the first 30 before BUBBLES and the last on frame 662,
            // just before the ladle shows.
            var frame = BUBBLES - 30 + i * 7;
            // The first nine bubbles stay near the fall; from then on they move evenly to the
            // left: i = 8 gives 0 and i = 29 gives 21 / 21, the place where it comes up. The
            // spread of 50 is added to both sides.
            var x = FALLS_AT + (OUT_AT - FALLS_AT) * MathF.Max(0, i - 8) / 21 + chance.Between(-50, 50);
            scene.Put(bubble).During(frame, frame + 26).At(x, WAX + 30).Scale(0.3f)
                .To(frame + 20, Ease.EaseOutQuad).At(x, WAX - 4).Scale(chance.Between(0.7f, 1.6f))
                .To(frame + 26, Ease.EaseInQuad).Scale(0);
        }
        // hot, sealed all over and offended
        const float large = 1.25f;
        // The second figure begins deep in the wax while the first is long gone. It is larger and
        // mirrored by the negative scale. Its rise around OUT meets the push that tilts gives the
        // plate, and so does the one at AFTER.
        scene.Act(LadleArt.Build(book), OUT - 60, LADLE_FRAMES,
                $"{OUT - 60} peeks {OUT - 12} peeks {OUT} rise! {OUT + 30} rockl {OUT + 50} sulks~ {OUT + 90} sulks {AFTER - 8} duck {AFTER} rise! "
                + $"{AFTER + 30} sulks "
                + Acting.Round(AFTER + 40, LADLE_FRAMES, 24, "lashl", "lashr") + $"{LADLE_FRAMES} lashl")
            .Scale(-large, large).At(OUT_AT - 120, WAX + 620).Hold(OUT - 46).To(OUT - 20).At(OUT_AT - 120, WAX + 560)
            .To(OUT + 14, Ease.EaseOutQuad).At(OUT_AT - 130, WAX + 20)
            .To(OUT + 40).At(OUT_AT - 130, WAX + 96).Hold(AFTER - 20).To(AFTER - 6).At(AFTER_AT - 160, WAX + 190)
            .To(AFTER + 16, Ease.EaseOutQuad).At(AFTER_AT - 160, WAX - 60)
            .To(AFTER + 46).At(AFTER_AT - 160, WAX + 50).To(LADLE_FRAMES, Ease.EaseInQuad).At(AFTER_AT - 160, WAX - 700);

        scene.Put(book.Place(), "camFollowMc").At(lift - 100, -90).Scale(0.96f).To(TREADS + 10).At(lift + 40, -130).Scale(0.84f).Hold(WHOA)
            .To(GRABS + 30).At(lift + 70, -120).Scale(0.72f).To(SCREAMS).At(lift + 130, -130).Scale(0.72f).Hold(FALLS)
            .To(IN + 20).At(lift + 150, -40).Scale(0.8f)
            .Hold(BUBBLES - 30).To(BUBBLES + 60).At(lift + 60, -50).Scale(0.6f).To(OUT - 20).At(lift - 40, -50).Scale(0.66f)
            .To(OUT + 30, Ease.EaseOutQuad).At(lift - 20, -250).Scale(1.18f).Hold(AFTER).To(LADLE_FRAMES, Ease.EaseInQuad).At(lift, -760).Scale(1.1f);
        return scene.Stop(LADLE_FRAMES);
    }

    /// <summary>The lift under the ladle: it tips, swings back, and at last it is pushed up. Riders move with it.</summary>
    static void tilts(Piece piece, float x)
    {
        float lift = -LADLE;
        // whoever stands off its middle goes up and down with it
        Piece at(float turn, float y)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // Turns a point x away from the middle around the plate. At 13 degrees and y = 10 a
            // rider at -128 comes to about -125 and -33. An x of 0 means the plate itself; others
            // are raised by 14 to stand on it.
            return piece.At(lift + x * cos, y + x * sin + (x == 0 ? 0 : -14)).Turn(turn);
        }
        foreach (var (frame, turn, y, ease) in new[]
        {
            (TREADS, 0f, 0f, Ease.Linear), (TREADS + 4, 6f, 16f, Ease.EaseOutQuad), (TREADS + 22, -1f, -3f, Ease.EaseInOutSine),
                (TREADS + 40, 2f, 4f, Ease.EaseInOutSine),
            (PANICS, 3f, 6f, Ease.EaseInOutSine), (WHOA, 13f, 10f, Ease.EaseInQuad), (WHOA + 28, -5f, 4f, Ease.EaseInOutSine),
                (WHOA + 56, 15f, 10f, Ease.EaseInOutSine),
            (GRABS + 30, -4f, 4f, Ease.EaseInOutSine), (SCREAMS - 14, 20f, 12f, Ease.EaseInQuad), (SCREAMS, -10f, -4f, Ease.EaseOutQuad),
                (SCREAMS + 20, 6f, 2f, Ease.EaseInOutSine),
            (FALLS, 0f, 0f, Ease.EaseInOutSine), (IN + 6, 0f, 0f, Ease.Linear), (IN + 22, -7f, -16f, Ease.EaseOutQuad), (IN + 44, 4f, 8f, Ease.EaseInOutSine),
                (IN + 70, 0f, 0f, Ease.EaseInOutSine),
            (BUBBLES, 0f, 0f, Ease.Linear),
        })
        {
            // To opens the key and at fills it, so this order matters.
            piece.To(frame, ease);
            at(turn, y);
        }
        for (var frame = BUBBLES + 8; frame < OUT - 10; frame += 8)
        {
            piece.To(frame, Ease.Linear);
            at(frame % 16 == 0 ? 1.5f : -1.5f, 0);
        }
        // From PUSHES on the plate shoots up by about 470, sags a little, is pushed again after
        // AFTER and leaves at the top.
        foreach (var (frame, turn, y, ease) in new[]
        {
            (PUSHES - 6, 0f, 4f, Ease.Linear), (PUSHES + 34, 3f, -470f, Ease.EaseOutQuad), (PUSHES + 70, -2f, -430f, Ease.EaseInOutSine),
            (AFTER, 0f, -440f, Ease.EaseInOutSine), (AFTER + 30, 4f, -560f, Ease.EaseOutQuad), (LADLE_FRAMES, 0f, -1150f, Ease.EaseInQuad),
        })
        {
            piece.To(frame, ease);
            at(turn, y);
        }
    }

    /// <summary>The hero is there; the others hop after it.</summary>
    static void drawRider(Document book, Symbol scene, int i, float lift)
    {
        // Gives -128, -84, -40 and 4. None may be 0, because tilts would take that rider for the
        // plate.
        float x = -128 + i * 44;
        var rider = scene.Put(book.Player(i + 1, 20));
        if (i == 0) rider.At(lift, -14).Hold(10).To(24, Ease.EaseOutQuad).At(lift + x / 2, -70).To(36, Ease.EaseInQuad).At(lift + x, -14);
        else rider.At(LakeArt.WAY[3] - LakeArt.LIFT_X + lift - i * 60, LakeArt.SHORE - LakeArt.LIFT_Y).HopsTo(2, 34 + i * 6, lift + x, -14, 18, 70);
        // Comes last, since its first key is at TREADS: the slowest rider lands on frame 52,
        // before 59, and in the very place that this key gives for a level plate.
        tilts(rider, x);
    }
}
