/*
 * Draws the scenes of a letter caught in tape: waiting, breaking free, climbing a stamp at a time,
 * waiting at a gap, jumping it, and lifting the players. Draw runs one helper after another, and
 * each fills symbols of the document with LetterArt's figure, props and an empty named place for
 * the camera. The free, climb and jump scenes share the offsets at the top, so that one begins
 * where another leaves the letter. Times are frames. Heights grow downwards, so a smaller y is
 * higher, and the letter's origin lies FEET above what it stands on.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter among its post: caught in measuring thread, freed, far too glad, and from then on the one who carries.</summary>
static class PostArt
{
    // where the scene's origin lies: on the drum of the second level
    const float FLOOR = 0, NEXT_X = 0, NEXT_Y = -310, UP_X = -600, UP_Y = -530, GAP_X = -1430, OVER_X = -2000, FEET = 74;
    /// <summary>
    /// Beats of the free scene, in frames. Labels, poses and motion are reckoned from them, so they
    /// move together; the three hops in drawFree are literals from 312 on and have to stay after
    /// POUET + 14 and in step with LAST_JUMP.
    /// </summary>
    const int BREAKS = 84, FALLS = 104, HUGS = 150, POUET = 210, LAST_JUMP = 434, THROWN = 448, FRAMES = 484;
    const int WAITS = 120, JUMP_FRAMES = 360;

    /// <summary>When it comes down, a step each.</summary>
    static readonly int[] STAMPS = [35, 80, 127, 174, 220, 266, 314, 360, 406, 450, 497, 543, 592];

    static readonly Land land = Land.Cavern;
    /// <summary>Where it has jumped too often.</summary>
    static readonly FloorHole hole = new(-80, 24, 400, 0.165f, 18, 0, 17, 208, 46);

    public static void Draw(Document book)
    {
        drawCaught(book.Symbol(FX_FRIENDSECTION_IDLE, WAITS), 1, WAITS, "1 emptysad 40 emptyoh 80 emptysad 121 emptysad");
        // The camera's place is added here and not in drawCaught, because drawFree runs drawCaught
        // as well and puts in a moving camFollowMc of its own. Get finds the symbol by its id, so
        // the line above has to come first.
        book.Get(FX_FRIENDSECTION_IDLE.id!).Put(book.Place(), "camFollowMc");
        drawFree(book);
        drawClimb(book);
        var waits = book.Symbol(FX_FRIENDSECTION_IDLE_JUMP, WAITS);
        hole.Open(waits);
        hole.NearEdge(waits);
        // GAP_X, UP_Y is where the last step of drawClimb sets the letter down and where drawJump
        // picks it up, so the scenes join. The poses open and close on alone, which lets the 120
        // frames repeat.
        waits.Act(LetterArt.Full(book), 1, WAITS, "1 alone 40 emptyear 80 alone 120 alone").Scale(LetterArt.SIZE).At(GAP_X, UP_Y - FEET);
        waits.Put(book.Place(), "camFollowMc");
        drawJump(book);
        drawLift(book);
    }

    /// <summary>Post, hung up like washing.</summary>
    static Symbol post(Document book) => book.Once("POST_LETTER", card => card.Put(new Sketch().Card(Outline.Box(44, 30), Cream, CreamEdge, 4)
        .Line(new VectorPath().MoveTo(-20, -12).LineTo(0, 4).LineTo(20, -12), CreamEdge, 3, false)));

    /// <summary>A tape with a mark on every inch.</summary>
    public static Sketch Tape(float long_)
    {
        var tape = new Sketch(Outline.Bar(0, -7, long_, 14), Cream);
        // Marks stand at 10, 24, 38 and so on, 14 apart. Five steps make 70, so x % 70 falls below
        // 14 at 10, 80 and 150, and those marks are 12 long instead of 7. A tape of 10 or less
        // gets none.
        for (var x = 10f; x < long_; x += 14) tape.Fill(Outline.Bar(x, -7, 2.5f, x % 70 < 14 ? 12 : 7), Ink);
        return tape;
    }

    /// <summary>
    /// Serves both the idle scene and the first 84 frames of drawFree. That method repeats the
    /// letter's spot and the four post positions as literals, so change them in both, or things
    /// jump when the tapes break. The parts are shared by name through Once, so what they hold must
    /// not depend on the scene or its frames.
    /// </summary>
    static void drawCaught(Symbol scene, int from, int to, string moves)
    {
        var book = scene.Document;
        const float x = 120, y = -260;
        foreach (var (i, (postX, postY)) in new[] { (-90f, -330f), (-30, -250), (250, -340), (300, -240) }.Index())
        {
            var card = scene.Put(book.Once("POST_HANGS" + i, hangs =>
            {
                hangs.Put(new Sketch(Outline.Bar(-1, -600, 2, 600), land.Far));
                hangs.Put(post(book));
            })).During(from, to).At(postX, postY).Turn(i % 2 == 0 ? 6 : -5);
            card.To(to).Turn(i % 2 == 0 ? 6 : -5);
        }
        // Each tape starts at the letter and runs 620 outwards; 205 and -28 degrees send them to
        // opposite sides. The short band comes after the letter, to lie across it.
        foreach (var (name, turn) in new[] { ("POST_TAPE1", 205f), ("POST_TAPE2", -28) })
            scene.Put(book.Once(name, band => band.Put(Tape(620)))).During(from, to).At(x, y).Turn(turn);
        scene.Act(LetterArt.Full(book), from, to, moves).Scale(LetterArt.SIZE).At(x, y);
        scene.Put(book.Once("POST_BAND", band => band.Put(Tape(170)))).During(from, to).At(x - 84, y + 26).Turn(-4);
    }

    static void drawFree(Document book)
    {
        var scene = book.Symbol(FX_FRIENDSECTION_FREE, FRAMES).Label("break", BREAKS).Label("sfxRescue", BREAKS + 12).Label("hug", HUGS).Label("pouet", POUET)
            .Label("jump1", 312).Label("jump2", 360).Label("jump3", 406).Label("panic", LAST_JUMP + 2).Label("throw", THROWN);
        // The caught letter ends on emptyscared at BREAKS, and a second piece takes over at BREAKS
        // + 1 with the same pose and place, so the change does not show.
        drawCaught(scene, 1, BREAKS, $"1 emptysad 20 emptyoh 50 emptyhappy {BREAKS} emptyscared");
        // a corner cuts them loose
        scene.Put(Triangles.Card(34, 8)).Until(BREAKS + 30).At(-20, -20).To(30, Ease.EaseOutQuad).At(-200, -200).Turn(90).Hold(60)
            .To(BREAKS - 2, Ease.EaseInQuad).At(40, -260).Turn(500).To(BREAKS + 30, Ease.EaseOutQuad).At(420, -560).Turn(900);
        // The posts start where drawCaught hung them and come down one after another: 8 frames
        // more for each index, so the first lies still at 194 and the last at 218.
        foreach (var (i, (x, y)) in new[] { (-90f, -330f), (-30, -250), (250, -340), (300, -240) }.Index())
            scene.Put(post(book)).From(BREAKS + 1).At(x, y).To(BREAKS + 60 + i * 8).At(x + (i % 2 == 0 ? 40 : -40), y * 0.5f).Turn(i % 2 == 0 ? 40 : -40)
                .To(BREAKS + 110 + i * 8).At(-250 + i * 44, FLOOR + 20 + i % 2 * 10).Turn(0);

        // each crack is longer, and then there is no floor
        foreach (var (frame, from, to) in new[] { (339, -70f, 70f), (388, -150, -56), (388, 56, 150) })
            scene.Put(new Sketch(Cuts.Crack(from, to), Ink)).At(0, 24).Scale(1, 0.6f).During(frame, LAST_JUMP);
        // The cracks above begin at 339 and 388, as the first two hops land, and end at LAST_JUMP,
        // when the third lands and the hole takes their place.
        hole.Open(scene, LAST_JUMP);
        // two hops, and a third
        var letter = scene.Act(LetterArt.Full(book), BREAKS + 1, FRAMES, $"{BREAKS + 1} emptyscared {FALLS} emptyoh! {FALLS + 24} emptyhappy {HUGS} "
            + $"emptykind {HUGS + 20} happy! "
                + $"{POUET} carry 260 happy 300 happy 312 hop 339 happy! 360 hop 388 happy! 406 hop {LAST_JUMP} happy! {LAST_JUMP + 8} scared {THROWN} "
                + $"leaps! {FRAMES} alone")
            .Scale(LetterArt.SIZE).At(120, -260).To(FALLS, Ease.EaseInQuad).At(60, FLOOR - FEET + 6).To(FALLS + 10).At(60, FLOOR - FEET).Hold(POUET)
            .To(POUET + 14).At(0, FLOOR - FEET);
        // Adds its keys to the letter in order of time. Hold keeps it still until the hop begins,
        // the peak comes halfway, and it lands on the same spot. The first hop leaves at 312,
        // peaks at 325 (651 / 2, rounded down) at y -204, and lands at 339 at -74.
        foreach (var (from, to, high) in new[] { (312, 339, 130f), (360, 388, 190), (406, LAST_JUMP, 270) })
            letter.Hold(from).To((from + to) / 2, Ease.EaseOutQuad).At(0, FLOOR - FEET - high).To(to, Ease.EaseInQuad).At(0, FLOOR - FEET);
        // It sinks to 190 below the floor, then flies 90 past its goal and settles on the next
        // level. Turn(360) stands on both keys so that the somersault ends upright and does not
        // unwind. The last spot is where walk begins the climb.
        letter.To(THROWN, Ease.EaseOutQuad).At(0, FLOOR + 190).To(FRAMES - 14, Ease.EaseOutQuad).At(NEXT_X, NEXT_Y - FEET - 90).Turn(360)
            .To(FRAMES, Ease.EaseInQuad).At(NEXT_X, NEXT_Y - FEET).Turn(360);
        // they run to it, and are taken in
        for (var i = 0; i < 4; i++)
            scene.Put(book.Player(i + 1, 20)).Until(HUGS + 14 + i * 4).At(-150 + i * 44, -2 + i % 2 * 6)
                .HopsTo(FALLS + 8 + i * 4, HUGS - 6 + i * 4, -40 + i * 24, -4, 16, 40).HopsTo(HUGS - 6 + i * 4, HUGS + 14 + i * 4, 50 + i * 8, -110, 20, 60);
        for (var i = 0; i < 7; i++)
        {
            var chance = new Chance(60, i);
            scene.Put(new Sketch().Card(Outline.Box(50, 20).Soft(4), land.Top, land.Edge, 8)).During(LAST_JUMP, LAST_JUMP + 44).At(-84 + i * 28, 20)
                .To(LAST_JUMP + 8, Ease.EaseOutQuad).At(-96 + i * 32, -20 - i % 3 * 14).Turn(chance.Between(-30, 30))
                .To(LAST_JUMP + 44, Ease.EaseInQuad).At(-90 + i * 30, 600).Turn(chance.Between(-200, 200));
        }
        // Comes after the letter, the players and the broken slabs, while Open came before the
        // letter, so they lie between the back and the near side of the hole.
        hole.NearEdge(scene, LAST_JUMP);
        // the thread holds, stretches, and lets go
        foreach (var side in new[] { -1, 1 })
            scene.Put(new Sketch(Outline.Bar(-1.5f, 0, 3, 100), Cream)).During(LAST_JUMP + 2, THROWN + 8).At(side * 120, -200).Turn(side * 26).Scale(1, 2)
                .To(THROWN, Ease.EaseOutQuad).Scale(1, 4).To(THROWN + 8).Scale(1, 0.4f);
        scene.Put(book.Place(), "camFollowMc").At(0, -110).Scale(1).To(60).At(40, -200).Scale(0.8f).Hold(BREAKS).To(FALLS + 10).At(20, -90).Scale(0.72f)
            .Hold(300).To(320).At(0, -120).Scale(0.9f).Hold(LAST_JUMP).To(THROWN).At(0, 40).Scale(0.9f).To(FRAMES - 4).At(0, NEXT_Y - 80).Scale(1);
        scene.Stop(FRAMES);
    }

    /// <summary>A stamp a step, up to the gap. One may walk beside it.</summary>
    static void drawClimb(Document book)
    {
        const int frames = 600;
        var scene = book.Symbol(FX_FRIENDSECTION_LOVE_MOVE, frames);
        hole.Open(scene);
        hole.NearEdge(scene);
        var moves = "1 alone ";
        // Poses go with the motion in walk: for the first stamp it leaves at 13, shows stepl from
        // 17, and lands at 35 with passl!. The steps change feet by the index.
        for (var i = 0; i < STAMPS.Length; i++) moves += $"{STAMPS[i] - 18} {(i % 2 == 0 ? "stepl" : "stepr")} {STAMPS[i]} passl! ";
        void walk(Piece piece, float feet)
        {
            // Sets the first key, which the loop below needs, since each step reads the key before
            // it.
            piece.At(NEXT_X, NEXT_Y - feet);
            for (var i = 0; i < STAMPS.Length; i++)
            {
                // Thirteen steps share 1430 units, so each covers 110. The fifth lands at x -550,
                // still on the lower level; the sixth, at -660, is past UP_X - 10 and lands on the
                // upper one.
                var share = (i + 1f) / STAMPS.Length;
                float x = NEXT_X + (GAP_X - NEXT_X) * share, y = (x > UP_X - 10 ? NEXT_Y : UP_Y) - feet;
                float lastX = piece.Keys[^1].X, lastY = piece.Keys[^1].Y;
                // The arc peaks 70 above the higher of its two ends, so the step up clears the
                // ledge: from y -384 to -604 the letter peaks at -674. Holding starts 22 frames
                // before the stamp, so stamps have to lie further apart than that, or keys run out
                // of order.
                piece.Hold(Math.Max(2, STAMPS[i] - 22)).To(STAMPS[i] - 10, Ease.EaseOutQuad).At((x + lastX) / 2, MathF.Min(y, lastY) - 70)
                    .To(STAMPS[i], Ease.EaseInQuad).At(x, y);
            }
        }
        var letter = scene.Act(LetterArt.Full(book), 1, frames, moves + $"{frames} alone").Scale(LetterArt.SIZE);
        walk(letter, FEET);
        // With no height for feet, the tracker goes along the ground under the letter, on the same
        // frames.
        walk(scene.Put(book.Place(), "trackerMc"), 0);
        // a stamp that stays for a while: it is the post, after all
        var mark = book.Once("POST_STAMP", stamp => stamp.Put(new Sketch(Outline.Ellipse(44, 12), Alpha(Cream, 0.8f)).Cut(Outline.Ellipse(34, 8))));
        for (var i = 0; i < STAMPS.Length; i++)
        {
            var x = NEXT_X + (GAP_X - NEXT_X) * (i + 1f) / STAMPS.Length;
            // Uses the same x and level test as walk, so that the mark lies under the foot. The
            // last stamp, 592, would leave its mark until 642 and is cut at the scene's 600
            // frames.
            scene.Put(mark).During(STAMPS[i], Math.Min(frames, STAMPS[i] + 50)).At(x, (x > UP_X - 10 ? NEXT_Y : UP_Y) + 12).Scale(1.4f)
                .To(STAMPS[i] + 8).Scale(1).Hold(STAMPS[i] + 30).To(STAMPS[i] + 50).Alpha(0);
        }
        scene.Put(book.Place(), "camFollowMc");
        scene.Stop(frames);
    }

    /// <summary>It does not even think.</summary>
    static void drawJump(Document book)
    {
        // The named beats feed labels, poses, letter, bird and camera. The bird, for one, reaches
        // its turning point at jumps + 40 = 140, the frame of its label, and then darts up.
        const int aboard = 44, cranks = 64, jumps = 100, lands = 170, cracks = 214, phew = 256;
        var scene = book.Symbol(FX_FRIENDSECTION_JUMP, JUMP_FRAMES).Label("landOnFriend", aboard).Label("cranking", cranks).Label("jump", jumps)
            .Label("flip", jumps + 12).Label("scary", jumps + 20).Label("bird", jumps + 40).Label("land", lands).Label("land2", lands + 26)
            .Label("crack", cracks)
            .Label("phew", phew);
        scene.Put(book.Player(1, 20)).Until(aboard).At(-1600, UP_Y - 2).HopsTo(8, aboard, GAP_X - 30, UP_Y - 150, 36, 110);
        // It turns backwards once, so upright is -360 from the landing on, and the tilt on the
        // crack is written -354: counted from -360, 6 would mean another whole turn. It lands at
        // OVER_X + 70 = -1930, where the crack is drawn, and hops on to -2000.
        scene.Act(
            LetterArt.Full(book), 1, JUMP_FRAMES, $"1 alone 30 emptykind {aboard} happy! {cranks} brave~ {jumps - 20} brave {jumps} leaps! {jumps + 40} "
                + $"carry {lands} scared! "
                + $"{cracks - 10} happy {cracks} scared! {cracks + 30} scared {phew} happy~ {phew + 30} hop {phew + 50} happy {JUMP_FRAMES} happy")
            .Scale(LetterArt.SIZE).At(GAP_X, UP_Y - FEET).Hold(cranks).To(jumps - 8).At(GAP_X + 60, UP_Y - FEET + 6)
            .To(jumps + 34, Ease.EaseOutQuad).At((GAP_X + OVER_X) / 2, UP_Y - FEET - 250).Turn(-190)
            .To(lands, Ease.EaseInQuad).At(OVER_X + 70, UP_Y - FEET).Turn(-360)
            .Hold(cracks).To(cracks + 8, Ease.EaseInQuad).At(OVER_X + 66, UP_Y - FEET + 14).Turn(-354).To(cracks + 30).At(OVER_X + 40, UP_Y - FEET - 40)
            .Turn(-360)
            .To(cracks + 42, Ease.EaseInQuad).At(OVER_X, UP_Y - FEET);
        // a bird that sees it come
        scene.Act(FriendArt.Bird(book), jumps, lands + 30, Acting.Round(jumps, lands + 30, 8, "up", "down") + $"{lands + 30} up").Scale(0.4f)
            .At(-2300, UP_Y - 330).To(jumps + 40, Ease.Linear).At(-1880, UP_Y - 300).To(jumps + 52, Ease.EaseOutQuad).At(-1900, UP_Y - 400)
            .To(lands + 30, Ease.Linear).At(-1400, UP_Y - 640);
        scene.Put(new Sketch(Cuts.Crack(-80, 84), Ink)).From(cracks)
            .At(OVER_X + 70, UP_Y + 24).Scale(1, 0.6f);
        scene.Put(book.Place(), "camFollowMc").At(GAP_X - 100, UP_Y - 100).Scale(1).To(cranks).At(GAP_X, UP_Y - 90).Scale(0.7f).Hold(jumps - 6)
            .To(jumps + 30).At((GAP_X + OVER_X) / 2, UP_Y - 150).Scale(1.2f).Hold(lands - 10).To(lands + 20).At(OVER_X + 60, UP_Y - 90).Scale(0.8f)
            .Hold(phew + 30).To(JUMP_FRAMES).At(OVER_X + 60, UP_Y - 80).Scale(1);
        scene.Stop(JUMP_FRAMES);
    }

    /// <summary>Up to where nobody could climb: it crouches, thinks again, and throws them. No map shows it now.</summary>
    static void drawLift(Document book)
    {
        const int aboard = 60, thinks = 190, leaps = 300, above = 390, back = 430, frames = 621;
        const float high = 760;
        // The two waiting scenes stand at either end of the lift, 760 apart. Letter and CamSpot
        // use the same offsets as the first and last keys below, so the scenes change over without
        // a jump.
        foreach (var (row, y) in new[] { (FX_FRIENDHELPYOU_IDLE, 0f), (FX_FRIENDHELPYOU_IDLE_UP, -high) })
        {
            var waits = book.Symbol(row, WAITS);
            waits.Act(LetterArt.Full(book), 1, WAITS, "1 emptykind 40 emptyhappy 80 emptykind 120 emptykind").Scale(LetterArt.SIZE).At(0, y - FEET);
            waits.Put(book.Place(), "CamSpot").At(0, y - 100);
        }
        var scene = book.Symbol(FX_FRIENDHELPYOU_GRAB, frames);
        for (var i = 0; i < 4; i++)
            scene.Put(book.Player(i + 1, 20)).Until(aboard + i * 8).At(-150 - i * 40, -4).HopsTo(8 + i * 6, aboard + i * 8, 0, -120, 26, 70);
        // It crouches by 10 at 190, straightens up, crouches by 14 at 294 and leaps. At 390 it is
        // 120 above the upper ledge, and at 430 it stands on it, at y -834.
        scene.Act(LetterArt.Full(book), 1, frames,
            $"1 emptykind {aboard} happy! {aboard + 60} happy {thinks - 50} brave~ {thinks} scared! {thinks + 50} scared "
                + $"{leaps - 40} brave~ {leaps} leaps! {above} carry {above + 14} emptywhee {back} emptyhappy! {back + 60} emptykind {frames} emptykind")
            .Scale(LetterArt.SIZE).At(0, -FEET).Hold(thinks - 50).To(thinks).At(0, 10 - FEET).To(thinks + 20).At(0, -FEET)
            .Hold(leaps - 40).To(leaps - 6).At(0, 14 - FEET).To(above, Ease.EaseOutQuad).At(0, -high - FEET - 120)
            .To(back, Ease.EaseInQuad).At(0, -high - FEET);
        scene.Put(book.Place(), "CamSpot").At(0, -100).Hold(leaps).To(above).At(0, -high - 100);
        scene.Stop(frames);
    }
}
