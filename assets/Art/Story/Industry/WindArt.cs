/*
 * Makes the films of the pinwheel: a sad loop, a happy loop, the long landing and the throw from
 * the mountain. Draw builds the first three from one shared figure under the game's animation ids,
 * while DrawThrow returns its symbol to the caller. In the landing the friends pass through three
 * sets of pieces, first walking up, then circling as runners, then blown aside, and each set must
 * begin where the last one is meant to hand over. Poses, paths, gusts and camera hang on the same
 * frame constants.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// No wind, no use: the pinwheel turns its own wheel with a finger. The four run round it until there is wind. It is so glad that it wants to show them a trick
/// with the great wheel.
/// </summary>
static class WindArt
{
    /// <summary>
    /// ROUND_X and ROUND_Y are the half axes of the flat ellipse the friends run on. The runners
    /// and the walk up the mountain both use them, so change them here and not in one place.
    /// </summary>
    const float GROUND = PinwheelArt.GROUND, ROUND_X = 122, ROUND_Y = 24;
    /// <summary>
    /// SAD and LAND_FRAMES are lengths, the rest are moments of the landing and must stay in
    /// ascending order.
    /// </summary>
    const int SAD = 120, COME = 12, RUN = 130, FASTER = 236, FLIES = 348, BOUNCE = 472, TAP = 525, STANDS = 590, OKAY = 638, LAND_FRAMES = 652;
    const int SHAKES = 150, STOPS = 250, PANIC = 287, THROW_FRAMES = 392;

    public static void Draw(Document book)
    {
        var wheel = PinwheelArt.Pinwheel(book);
        var sad = book.Symbol(FX_HELICO_SAD_IDLE, SAD);
        // The pokes at 44 and 104 match the pushes in drawFinger, so both lists have to be changed
        // together. The pose at 121 is that of frame 1, one past the end, which closes the loop.
        drawFinger(book, sad, wheel.Play(book.Symbol("WIND_SAD", SAD), "1 sad 44 poke 59 poke 80 droop 104 poke2 119 poke2 121 sad"));
        wheel.Play(FX_HELICO_HAPPY_IDLE, 96, "1 happy 25 round 49 breath 73 round 97 happy");
        drawLanding(book, wheel);
    }

    /// <summary>One push, and it turns a little. Then it stands again.</summary>
    static void drawFinger(Document book, Symbol place, Symbol wheel)
    {
        place.Put(wheel);
        var arm = book.Once("WIND_FINGER", hand => hand.Put(new Sketch().Card(Cuts.Arm(58, 9, 7, 14), 0xFF9FE3C8, 0xFF3F9A80, 5)));
        var finger = place.Put(arm).At(-24, 12).Turn(150);
        // For the first push the finger rests until 20, lifts to 196 degrees by 38, swings to 226
        // by 52 and is back at 150 by 60. Frame 44 lies inside the swing, which is when the
        // wheel's pose answers. The second push is back at 120, the end of the loop.
        foreach (var (from, push) in new[] { (20, 44), (84, 104) })
            finger.Hold(from).To(push - 6).Turn(196).To(push + 8, Ease.EaseOutQuad).Turn(226).To(push + 16).Turn(150);
        if (place.Frames > SAD) finger.Until(SAD);
    }

    /// <summary>One who runs round it, as two halves: behind it and before it.</summary>
    static Symbol runner(Document book, int player, int round, bool isBehind) => book.Once($"WIND_RUNNER_{player}_{round}_{isBehind}", way =>
    {
        var piece = way.Put(book.Player(player, 20));
        const int steps = 16;
        for (var i = 0; i <= steps; i++)
        {
            // Each player starts a quarter round after the one before; player 4 is a whole round
            // on, which is the same as none. Without the cast i / steps would be 0 until the last
            // step.
            var angle = 2 * MathF.PI * ((float)i / steps + player / 4f);
            var (sin, cos) = MathF.SinCos(angle);
            // Whole numbers: a round of 48 gives 1, 4, 7 up to 49, and one of 24 gives 1, 2, 4, 5
            // up to 25. The last key is one past the loop and equals the first. A round under 16
            // would put two keys on one frame.
            var frame = 1 + round * i / steps;
            if (i > 0) piece.To(frame, Ease.Linear);
            // A negative sine is the far side. The comparison makes the two halves opposites: at
            // any key one has its size and the other has scale 0. The near end is 1.02 large, the
            // far end 0.82.
            var isThere = sin < 0.05f == isBehind;
            piece.At(cos * ROUND_X, GROUND - 14 + sin * ROUND_Y - (i % 2 == 0 ? 0 : 9)).Scale(isThere ? 0.92f + sin * 0.1f : 0).Turn(cos * 8);
        }
    }, round);

    static void drawLanding(Document book, Figure wheel)
    {
        var scene = book.Symbol(FX_HELICO_HAPPY_LAND, LAND_FRAMES);
        void run(bool isBehind)
        {
            for (var player = 1; player <= 4; player++)
            {
                // One round takes 48 frames until FASTER and 24 after it, so they run twice as
                // fast without a change to the path.
                scene.Put(runner(book, player, 48, isBehind)).During(RUN, FASTER - 1);
                scene.Put(runner(book, player, 24, isBehind)).During(FASTER, FLIES);
            }
            // there is wind
            var gust = book.Once($"WIND_GUST{isBehind}", air =>
            {
                // The bow bends up behind the wheel and down before it, so the two gusts together
                // look like a ring of air.
                var bow = new VectorPath().MoveTo(-150, 0).QuadTo(0, isBehind ? -44 : 44, 150, 0);
                air.Put(new Sketch().Line(bow, Cream, 5, false)).Scale(0.3f, 1).Alpha(0).To(10).Scale(1).Alpha(0.9f).To(25).Scale(1.15f, 1).Alpha(0);
            }, 24);
            foreach (var (from, y) in new[] { (FASTER - 20, GROUND - 30), (FASTER + 30, 20f), (FASTER + 60, -30) })
                scene.Put(gust).At(0, y).During(from, FLIES + 10);
        }

        // The far halves go in before the wheel and the near ones after it, since later pieces lie
        // on top. Keep the order run(true), body, run(false).
        run(true);
        var body = scene.Act(wheel, 1, LAND_FRAMES,
            $"1 sad 40 droop 90 sad {RUN} lookdown {RUN + 60} lookdown {FASTER} gust1~ {FASTER + 60} gust2 {FLIES - 8} gust3 {FLIES} panic1! "
                + $"{FLIES + 40} panic2 "
                + $"{FLIES + 80} panic3 {BOUNCE - 14} panic4 {BOUNCE} bump! {BOUNCE + 20} dazed {TAP - 14} dazed {TAP} toe! {TAP + 16} dazed "
                + $"{STANDS - 14} dazed "
                + $"{STANDS} toe! {STANDS + 20} glad {OKAY - 8} glad {OKAY} cheer! {LAND_FRAMES} cheer");
        // These keys must meet the poses above: the body is down at BOUNCE, TAP and STANDS, where
        // bump! and the two toe! are. Each rebound is lower, first -130 and then -54.
        body.Hold(FLIES).To(FLIES + 26, Ease.EaseOutCubic).At(20, -330).Turn(12).To(FLIES + 52).At(270, -230).Turn(40).To(FLIES + 78).At(-230, -340).Turn(-46)
            .To(FLIES + 100).At(90, -400).Turn(20).To(BOUNCE, Ease.EaseInQuad).At(30, 14).Turn(0).To(BOUNCE + 20, Ease.EaseOutQuad).At(10, -130).Turn(-14)
            .To(TAP, Ease.EaseInQuad).At(0, 4).Turn(0).To(TAP + 26, Ease.EaseOutQuad).At(0, -54).To(STANDS, Ease.EaseInQuad).At(0, 0);
        run(false);

        for (var i = 0; i < 4; i++)
        {
            // up the mountain, one after the other; where the runners begin
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * (i + 1) / 4f);
            // The same sum as the runner's first step, with i + 1 as the player. For the first
            // friend the sine is 1, so he stops at x 0 and GROUND + 10. He arrives at RUN - 6 and
            // waits, and the runner replaces him at RUN.
            float x = cos * ROUND_X, y = GROUND - 14 + sin * ROUND_Y;
            scene.Put(book.Player(i + 1, 20)).During(COME + i * 8, RUN - 1).At(560 + i * 20, 150).HopsTo(COME + i * 8, 70 + i * 8, 170, GROUND - 10, 15, 80)
                .HopsTo(72 + i * 8, RUN - 6, x, y, 18, 44);
            // blown over, and then it comes down again
            float aside = (i - 1.5f) * 104, rest = GROUND - 14;
            var piece = scene.Put(book.Player(i + 1, 20)).During(FLIES + 1, LAND_FRAMES - 1).At(x, y)
                .To(FLIES + 12, Ease.EaseOutQuad).At((x + aside) / 2, rest - 60).Turn(i % 2 == 0 ? -200 : 200).To(FLIES + 24, Ease.EaseInQuad).At(aside, rest)
                .Turn(i % 2 == 0 ? -360 : 360);
            // They rest at -156, -52, 52 and 156, and jump out to one and a half times that from
            // 456 to 476, as the wheel comes down in the middle at 472. They return only after
            // TAP.
            piece.Hold(FLIES + 60 + i * 6).HopsTo(FLIES + 60 + i * 6, FLIES + 78 + i * 6, aside, rest, 18, 30)
                .HopsTo(BOUNCE - 16, BOUNCE + 4, aside * 1.5f, rest + 6, 20, 70).HopsTo(TAP + 20 + i * 5, TAP + 40 + i * 5, aside, rest, 20, 40);
            // Three jumps of 12 frames with 2 between them. The last one ends at 648 for the
            // fourth friend, before his piece stops at 651.
            for (var hop = 0; hop < 3; hop++) piece.HopsTo(STANDS + 6 + i * 4 + hop * 14, STANDS + 18 + i * 4 + hop * 14, aside, rest, 12, 56);
        }
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, WorksArt.Land.Top), Puffs.FRAMES);
        foreach (var frame in new[] { BOUNCE, STANDS }) scene.Put(dust).At(20, GROUND - 4).During(frame, frame + Puffs.FRAMES - 1).Scale(1.4f);
        scene.Put(book.Place(), "camFollowMc").At(120, 60).Scale(1.2f).To(COME + 50).At(60, 10).Scale(0.74f).To(RUN + 40).At(0, 10).Scale(0.5f).Hold(FLIES - 20)
            .To(FLIES + 20).At(0, -130).Scale(0.94f).Hold(BOUNCE - 10).To(TAP).At(0, -20).Scale(0.6f).Hold(OKAY).To(LAND_FRAMES).At(0, 0).Scale(0.64f);
    }

    /// <summary>No. No no no.</summary>
    public static Symbol DrawThrow(Document book)
    {
        var scene = book.Symbol("WIND_THROW", THROW_FRAMES);
        const float rim = -250;
        // The wheel dives after the friends from PANIC + 24, frame 311, when the first of them is
        // already gone at 307.
        scene.Act(PinwheelArt.Pinwheel(book), 1, THROW_FRAMES,
                $"1 happy 20 round 44 gust1 {SHAKES - 60} gust2 {SHAKES - 10} gust3 {SHAKES + 10} panic1! {SHAKES + 50} panic2 {STOPS} bump! "
                    + $"{STOPS + 20} dazed {PANIC} panic1! "
                    + $"{PANIC + 40} panic2 {PANIC + 70} panic3 {THROW_FRAMES} panic4")
            .At(900, -420).To(40, Ease.EaseOutQuad).At(250, -330).Turn(-10).To(60).At(214, -60).Turn(0)
            // it pushes, and is very proud
            .To(90).At(226, -100).To(110).At(206, -30).To(130).At(226, -110).To(SHAKES).At(210, -40).To(SHAKES + 20).At(270, -140).Turn(20)
            .To(SHAKES + 44).At(230, 60).Turn(-20).To(SHAKES + 70).At(290, -90).Turn(16).To(STOPS).At(250, -40).Turn(0).To(STOPS + 14, Ease.EaseOutQuad)
            .At(360, -120).Turn(30)
            .To(PANIC).At(300, -160).Turn(0).Hold(PANIC + 24).To(PANIC + 76, Ease.EaseInCubic).At(-1300, -900).Turn(-30).Hold(THROW_FRAMES);
        for (var i = 0; i < 4; i++)
        {
            // All four are there from STOPS, but they leave 4 frames apart, at 250, 254, 258 and
            // 262, and vanish 6 apart. The turn of -1800 is five whole rounds.
            var from = STOPS + i * 4;
            scene.Put(book.Player(i + 1, 20)).During(STOPS, PANIC + 20 + i * 6).At(-10 + i * 14, rim + 40).Hold(from)
                .To(PANIC + 20 + i * 6, Ease.EaseOutQuad).At(-1500 - i * 80, -1050 + i * 70).Turn(-1800).Scale(0.3f);
        }
        var streak = new Sketch(Outline.Box(150, 5).Soft(2), Cream);
        for (var i = 0; i < 6; i++)
            scene.Put(streak).During(STOPS + i * 3, STOPS + 16 + i * 3).At(-140 - i * 90, rim - i * 50).Turn(36).To(STOPS + 16 + i * 3)
                .At(-260 - i * 90, rim - 80 - i * 50).Scale(0.2f).Alpha(0);
        // that was them
        var star = new Sketch(Outline.Star(4, 34, 8), Cream);
        scene.Put(star).During(PANIC + 26, PANIC + 50).At(-880, -560).Scale(0).To(PANIC + 34, Ease.EaseOutQuad).Scale(1).Turn(40).To(PANIC + 50).Scale(0)
            .Turn(90);
        // The camera moves off toward the upper left by PANIC + 8 and then stays, so the wheel
        // flies through a still picture.
        scene.Put(book.Place(), "camFollowMc").At(0, -110).Scale(1).To(60).At(60, -60).Scale(0.86f).Hold(SHAKES).To(STOPS - 6).At(40, -30).Scale(0.72f)
            .Hold(STOPS + 4)
            .To(PANIC + 8).At(-380, -330).Scale(1.3f).Hold(THROW_FRAMES);
        return scene.Stop(THROW_FRAMES);
    }
}
