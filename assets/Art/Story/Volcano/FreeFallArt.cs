/*
 * Draws one long scene in which the players and the letter shoot out of the mountain, fall, land
 * in boat and sea, and sail into the evening. Draw makes the symbol, and five helpers add their
 * pieces to that same timeline; only the shared frame constants keep them in step. The order of
 * the helper calls also decides what lies in front. The camera cuts twice, first to a view from
 * above at PLACE, then to one from the side, and each view is drawn at its own spot. Boat, friend,
 * camera and water edge get names by which code can find them.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Out of the mountain, through blue rain, into the boat. A star falls, and the red sea turns to water as far as one sees. The letter swims, for the first
/// time with its eyes open. Then it is evening, and far off somebody plays the harp, not very well.
/// </summary>
static class FreeFallArt
{
    /// <summary>
    /// These are frames of the scene, but not listed in order of time: EYES, 1115, comes before
    /// SWEPT, 1250, so the water is still spreading when the camera is back with the letter.
    /// </summary>
    const int DOWN = 112, SIDE = 252, LETTER_IN = 470, CATCH = 500, STAR = 580, SWEEP = 660, SWEPT = 1250, EYES = 1115, SAILS = 1680, SAILED = 1811,
        DUSK = 1865;
    const int TOWER = 2016, FRAMES = 2350, SPLIT = 119, SWIM_FRAMES = 520;
    const float SEA = EruptionArt.SEA, RIM_X = EruptionArt.X - EruptionArt.BOAT, RIM_Y = EruptionArt.Y, PLACE = -6400, LETTER_X = 340, SAILS_TO = 900;

    static readonly Land land = Land.Volcano;

    public static Symbol Draw(Document book)
    {
        var scene = book.Symbol("FREE_FALL", FRAMES);
        // what is in front of it gets no darker
        scene.Put(new Sketch(Outline.Square(100), land.Ground)).At(1200, -600).Scale(110, 60).Alpha(0).Hold(SAILS).To(DUSK + 130).Alpha(0.62f);
        drawBurst(book, scene);
        drawDown(book, scene);
        drawFall(book, scene);
        drawLetter(book, scene);
        drawBoat(book, scene);

        // The edge jumps nearer at SWEEP and then runs 7700 in 590 frames, about 13 a frame. It
        // passes the letter at x 340 near frame 862.
        var edge = scene.Put(book.Place(), "waterTransition").At(-3800, SEA).Hold(STAR).Hold(SWEEP).At(-2300, SEA);
        edge.To(SWEPT, Ease.Linear).At(5400, SEA);
        // A To with a Hold one frame later that sets a new place makes a cut: at 110 the camera is
        // above the mountain, at 111 it is at PLACE, and the same happens at 250 and 251. Without
        // such a pair it would glide through the empty space between the views.
        scene.Put(book.Place(), "camFollowMc").At(RIM_X + 60, RIM_Y - 60).Scale(1.5f).To(DOWN - 2).At(RIM_X + 420, RIM_Y - 420).Scale(1.3f)
            .Hold(DOWN - 1).At(0, PLACE).Scale(1.1f).To(SIDE - 2, Ease.EaseInQuad).Scale(0.7f)
            .Hold(SIDE - 1).At(60, -2560).Scale(0.68f).To(CATCH - 30, Ease.Linear).At(70, -400).Scale(0.68f)
            .To(CATCH + 6, Ease.EaseOutQuad).At(60, -70).Scale(0.74f)
            .Hold(STAR - 20).To(SWEEP).At(160, -170).Scale(1.1f).To(900).At(1000, -190).Scale(1.5f).To(EYES - 20).At(190, -50).Scale(0.56f)
            .Hold(EYES + 60).To(1400).At(80, -60).Scale(0.6f).Hold(SAILS - 20).To(SAILED + 30).At(SAILS_TO + 40, -90).Scale(0.8f)
            .Hold(DUSK).To(TOWER).At(2450, -170).Scale(1.3f).To(FRAMES).At(2960, -190).Scale(1.05f);
        return scene.Stop(FRAMES);
    }

    static void drawBurst(Document book, Symbol scene)
    {
        var jet = scene.Put(new Sketch(Cuts.Out("-46 6, -70 -90, -30 -40, 0 -150, 30 -40, 70 -90, 46 6"), EruptionArt.Water))
            .At(RIM_X, RIM_Y + 20).Scale(2, 0).From(2);
        jet.To(16, Ease.EaseOutQuad).Scale(2.4f, 3.4f);
        for (var frame = 24; frame < DOWN; frame += 8) jet.To(frame, Ease.Linear).Scale(frame % 16 == 0 ? 2.2f : 2.5f, 3.2f);
        jet.To(DOWN + 30).Scale(1.6f, 0).Until(DOWN + 30);
        // the rim is before it
        scene.Put(new Sketch(Outline.Ellipse(85, 13.6f).At(0, 4), land.Top).Cut(Outline.Bar(-100, -30, 200, 32))).At(RIM_X, RIM_Y).Scale(3)
            .During(2, DOWN + 30);
        for (var i = 0; i < 5; i++)
        {
            var thing = i == 4 ? scene.Act(FriendArt.Letter(book), 2, DOWN, $"2 emptywhee {DOWN} emptywhee").Scale(0.5f) : scene.Put(book.Player(i + 1, 26))
                .During(2, DOWN);
            float x = 120 + i * 130, y = -700 - i * 137 % 260;
            // The last key is at DOWN + 10, but they are gone after DOWN. So they are still
            // falling when the picture changes, and do not slow to a rest before it.
            thing.At(RIM_X, RIM_Y).Hold(6 + i * 2).To(60 + i * 4, Ease.EaseOutQuad).At(RIM_X + x, RIM_Y + y).Turn(400 + i * 60)
                .To(DOWN + 10, Ease.EaseInQuad).At(RIM_X + x * 1.9f, RIM_Y + y + 160).Turn(760);
        }
    }

    /// <summary>Looking down: red as far as one sees, one blue spot, and in it something that knows them.</summary>
    static void drawDown(Document book, Symbol scene)
    {
        const int last = SIDE - 1 + EruptionArt.LAG;
        scene.Put(new Sketch(Outline.Square(100), Body)).At(0, PLACE).Scale(22, 13).During(DOWN - EruptionArt.LAG, last);
        // Growth makes the depth: until the cut the rings grow about 2.1 times, the blue spot 3.8
        // and the boat 4.4, while the players shrink to 0.3 of their size and close in on the
        // middle.
        foreach (var (radius, colour) in new[] { (620f, Strike), (440, Body), (290, Strike) })
            scene.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(radius), colour)).At(0, PLACE).During(DOWN, last).Scale(0.8f)
                .To(last, Ease.EaseInQuad).Scale(1.7f);
        scene.Put(new Sketch(Outline.Circle(112), Cream).Fill(Outline.Circle(103), EruptionArt.Water)).At(0, PLACE).During(DOWN, last).Scale(0.5f)
            .To(last, Ease.EaseInQuad).Scale(1.9f);
        scene.Act(VehicleArt.Boat(book), DOWN, last, $"{DOWN} happy 160 lookup~ 200 lookup 220 catch~ {last} catch").At(0, PLACE + 10).Scale(0.14f)
            .To(last, Ease.EaseInQuad).Scale(0.62f);
        var streak = book.Once("FALL_STREAK", line => line.Put(new Sketch(Outline.Box(120, 7).Soft(3).At(60, 0), Rim)));
        for (var i = 0; i < 34; i++)
        {
            var chance = new Chance(DOWN, i);
            // A streak starts every 4 frames, turned 137.5 degrees further than the one before, so
            // they spread round the circle without a visible row. It flies inwards from 900 to 330
            // along its own angle. Its life is capped at last because the late ones, up to frame
            // 112 + 33 * 4 = 244, could outlive the view.
            var (frame, turn) = (DOWN + i * 4, i * 137.5f);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            scene.Put(streak).Turn(turn).During(frame, Math.Min(last, frame + 26)).At(cos * 900, PLACE + sin * 900).Scale(1.6f)
                .To(frame + 26, Ease.Linear).At(cos * 330, PLACE + sin * 330).Scale(chance.Between(0.2f, 0.5f));
        }
        foreach (var (player, x, y, size) in new[] { (1, -480f, 210f, 3.6f), (2, 470, 190, 2.6f), (3, 330, -230, 1.8f), (4, -250, -220, 2.3f) })
            scene.Put(book.Player(player, 40)).During(DOWN, last).At(x * 1.25f, PLACE + y * 1.25f).Scale(size)
                .To(last, Ease.EaseInQuad).At(x * 0.3f, PLACE + y * 0.3f).Scale(size * 0.3f).Turn(player % 2 == 0 ? 300 : -260);
    }

    static void drawFall(Document book, Symbol scene)
    {
        for (var i = 0; i < 4; i++)
        {
            var lands = CATCH + i * 5;
            float x = -330 + i * 210, height = -2620 + i % 2 * 150;
            var piece = scene.Put(book.Player(i + 1, 26)).During(SIDE, lands).At(x, height);
            piece.To(360, Ease.Linear).At(x * 0.9f + 40, height + 1010).Turn(i % 2 == 0 ? 300 : -260)
                .To(lands, Ease.Linear).At(-36 + i * 24, SEA - 70).Turn(i % 2 == 0 ? 720 : -720);
        }
    }

    static void drawLetter(Document book, Symbol scene)
    {
        // once round, slowly enough
        const int turns = 322, shows = 338, hides = 404, back = 420;
        (float X, float Y) at(int frame) => (330 - 120 * MathF.Sin((frame - SIDE) / 70f), -3060 + (SEA + 3060) * (frame - SIDE) / (float)(LETTER_IN - SIDE));
        // Sends a piece down the path given by at, with a key every 10 frames and straight lines
        // between. The loop runs to the end plus 9 so that one key falls on or after the end: for
        // 252 to 337 that is 342. Without it the last frames would stand still. The three pieces
        // below share path, size and turn, so one can take over from another in mid-air.
        void follow(Piece piece, int from, int to, Func<int, float> wide)
        {
            piece.During(from, to).At(at(from).X, at(from).Y).Scale(size(from) * wide(from), size(from)).Turn((from - 340) * 0.4f);
            for (var frame = from + 10; frame <= to + 9; frame += 10)
                piece.To(frame, Ease.Linear).At(at(frame).X, at(frame).Y).Scale(size(frame) * wide(frame), size(frame)).Turn((frame - 340) * 0.4f);
        }
        // it is nearest when one sees its front
        static float size(int frame) => 0.72f + 0.4f * MathF.Min(open(frame, turns - 20, shows + 10), 1 - open(frame, hides - 10, back + 20));
        static float open(int frame, int from, int to) => Math.Clamp((frame - from) / (float)(to - from), 0, 1);
        // The letter turns by width alone. The side narrows towards nothing as shows comes near,
        // the front opens and narrows again until back, then the other side opens. Each change of
        // piece falls where the width is close to zero, and so it is not seen.
        follow(scene.Act(FriendArt.Letter(book), SIDE, shows - 1, $"{SIDE} emptywhee {turns} emptywhee {shows - 1} emptyscared"), SIDE, shows - 1, frame =>
            1 - open(frame, turns, shows));
        follow(scene.Put(EnvelopeArt.Front(book, "LETTER_FRONT", true, true)), shows, back - 1, frame =>
            MathF.Min(open(frame, shows, shows + 14), 1 - open(frame, hides, back)));
        follow(scene.Act(FriendArt.Letter(book), back, LETTER_IN, $"{back} emptyscared {LETTER_IN} emptywhee"), back, LETTER_IN, frame =>
            open(frame, back, back + 14));
        // At LETTER_IN the path has reached SEA and x 327, so the splash at 330 meets it. The
        // swimming friend gets its size 8 frames later, among the drops.
        LetterArt.Drops(book, scene, LETTER_X - 10, SEA, LETTER_IN - 2, LETTER_IN + 10, 26, 260);

        // The clip stops first at SPLIT, where only the feet show. The letter's part begins one
        // frame later and plays only once something moves the clip past that stop.
        var swims = book.Symbol("FALL_FRIEND", SWIM_FRAMES).Stop(SPLIT, SWIM_FRAMES);
        // two feet, and they are busy
        var kicks = book.Symbol("FALL_FEET", 40);
        foreach (var side in new[] { -1, 1 })
            kicks.Put(new Sketch().Card(Outline.Polygon(-18, 60, 18, 60, 22, -6, -22, -6).Pillow(8), 0xFFE39A66, 0xFFA9633A, 6)).At(side * 32, -26)
                .Turn(side * 10)
                .To(11).Turn(side * -16).To(21).Turn(side * 18).To(31).Turn(side * -10).To(40).Turn(side * 10);
        swims.Put(kicks).Until(SPLIT + 30).Hold(SPLIT).To(SPLIT + 20, Ease.EaseInQuad).At(0, 130);
        var letter = swims.Act(FriendArt.Letter(book), SPLIT + 1, SWIM_FRAMES,
                $"{SPLIT + 1} emptyfloats {SPLIT + 34} emptyfloats {SPLIT + 48} emptyoh! {SPLIT + 90} emptyoh {SPLIT + 100} emptyhappy! "
                + Acting.Round(SPLIT + 140, SWIM_FRAMES - 20, 24, "emptykind", "emptyhappy") + $"{SWIM_FRAMES} emptyhappy")
            .Scale(0.46f).At(0, 190).Hold(SPLIT + 20).To(SPLIT + 44, Ease.EaseOutQuad).At(0, -56);
        for (var frame = SPLIT + 60; frame < SWIM_FRAMES; frame += 20) letter.To(frame).At(0, frame % 40 == 0 ? -36 : -48).Turn(frame % 40 == 0 ? 5 : -5);
        var friend = book.Once("FALL_FRIEND_PLACE", place => place.Put(swims, "friendAnimMc"));
        // It has no During, so the named piece is there from the first frame, at size 0. It sails
        // more slowly than the boat and ends 180 behind it: x 720 at frame 1831, against 900 at
        // 1811.
        scene.Put(friend, "friendMc").At(LETTER_X, SEA + 16).Scale(0).Hold(LETTER_IN + 8).Scale(1).Hold(EYES + 90).To(1340).At(160, SEA + 16).Hold(1440)
            .To(1600).At(-150, SEA + 16)
            .Hold(SAILS).To(SAILED + 20).At(SAILS_TO - 180, SEA + 16);
    }

    static void drawBoat(Document book, Symbol scene)
    {
        // four heads over the rim; code lets them rock with the boat
        var riders = book.Symbol("FALL_RIDERS", 90);
        for (var i = 0; i < 4; i++)
            riders.Put(book.Player(i + 1, 17)).At(-44 + i * 27, -22).Turn(i * 8 - 12).To(23 + i * 4, Ease.EaseOutQuad).At(-44 + i * 27, -31)
                .To(46 + i * 4).At(-44 + i * 27, -22).Hold(90);
        var boat = book.Once("FALL_BOAT", place => place.Put(riders, "ridersMc"));
        scene.Put(boat, "boatMc").Scale(0).At(0, SEA).Hold(CATCH + 4).Scale(1).Hold(SAILS).To(SAILED).At(SAILS_TO, SEA);
        // Put after the boat and so in front of it. The splash begins at CATCH, and the boat takes
        // its size 4 frames later behind it.
        scene.Put(book.Once("FALL_CROWN", crown => crown.Splash(460, 240, Land.Mix(EruptionArt.Water, Cream, 0.6f)), 44)).At(0, SEA).During(CATCH, CATCH + 43);
    }
}
