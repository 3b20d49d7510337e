/*
 * Draws cages that hang on ropes: at rest, shaken by one player, torn down by four, and what comes
 * of it, such as a branch, a letter or a hole in the floor. Rope and cage are drawn about one
 * origin at the cage's floor, so the same movement given to both keeps them together. drawShake
 * and drawFall hold the movements the cages share; they take the number of birds and a side, 1 or
 * -1, that mirrors everything. Where one scene carries on another, birds, players and camera start
 * where they were left, so such numbers have to be changed in pairs.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Birds in cages, each a span from the next. Whoever pushes hears an answer, and after a crash there is a branch, or a friend.</summary>
static class CageArt
{
    /// <summary>
    /// Measured from the cage's floor at 0: the bars meet at -HIGH, and the rope ends out of the
    /// way at -ROPE.
    /// </summary>
    const float WIDE = 104, HIGH = 130, ROPE = 900;

    static readonly Land land = Land.Cavern;

    /// <summary>
    /// The key at 13 is one past the 12 frames. It closes the round, and the pose of frame 1 is not
    /// shown twice.
    /// </summary>
    static Symbol bird(Document book) => book.Once("CAGE_BIRD", flies => FriendArt.Bird(book).Play(flies, "1 up 6 down 13 up"), 12);

    static Sketch bars()
    {
        var bars = new Sketch().Card(Outline.Bar(-WIDE / 2 - 8, -8, WIDE + 16, 12), land.Accent, land.Top, 6);
        // Six bars from -52 to 52, 20.8 apart. They go straight up to -78 and then bend to one
        // point at 0, -130.
        for (var i = 0; i <= 5; i++)
        {
            var x = -WIDE / 2 + i * WIDE / 5;
            bars.Line(new VectorPath().MoveTo(x, -4).LineTo(x, -HIGH * 0.6f).QuadTo(x, -HIGH, 0, -HIGH), land.Accent, 5, false);
        }
        return bars;
    }

    /// <summary>It knocks towards whoever comes from the left or, with -1, from the right.</summary>
    static Symbol cage(Document book, int birds, int side) => book.Once($"CAGE_{birds}_{side}", cage =>
    {
        // The birds sit 30 apart about the middle, and those with an odd index 30 higher. Three of
        // them get x -30, 0, 30 and y -30, -60, -30; a single one gets x 0.
        for (var i = 0; i < birds; i++)
        {
            float x = (i - (birds - 1) / 2f) * 30, y = -30 - i % 2 * 30;
            cage.Put(bird(book)).At(x, y).Scale(-side * 0.56f, 0.56f)
                .Hold(18 + i * 3).To(26 + i * 3, Ease.EaseInQuad).At(x - side * 16, y).To(34 + i * 3, Ease.EaseOutQuad).At(x, y - 4).To(48).At(x, y);
        }
        // The bars tilt from 26 on, the frame at which the first bird has darted its 16 to the
        // side, so the tilt looks like its knock. By 48 all is back in place and the round can
        // repeat.
        cage.Put(bars()).Hold(26).To(29, Ease.EaseOutQuad).Turn(-side * 3).To(40).Turn(side).To(48).Turn(0);
    }, 48);

    /// <summary>
    /// It reaches down to -128, which is 2 below the point where the bars meet, so no gap shows.
    /// </summary>
    static Symbol rope(Document book) => book.Once("CAGE_ROPE", thread => thread.Put(new Sketch(Outline.Bar(-2, -ROPE, 4, ROPE - HIGH + 2), land.Far)));

    public static void Draw(Document book)
    {
        drawFirst(book);
        drawSecond(book);
        drawLast(book);
        drawOlder(book);
    }

    /// <summary>Four against a cage: it swings, the thread tears, and on the next bar there is no cage.</summary>
    static void drawFall(Symbol scene, int birds, int side, int snaps, int lands, float floorX, float floorY, float players, int until)
    {
        // side is the way the cage is pushed: with 1 the players come from the left, with -1 from
        // the right. players is where the first of them stands, the others 34 further back each.
        // floorX and floorY are where the cage breaks, and until is the last frame of the players.
        var book = scene.Document;
        const int hits = 16;
        // Rope and cage both go through this. With snaps at 50 the keys are 16, 28, 44 and 50;
        // snaps has to stay above 34, or the key at snaps - 6 would come before the one at 28.
        Piece swing(Piece piece) => piece.Hold(hits).To(hits + 12, Ease.EaseOutQuad).At(side * 90, -16).Turn(-side * 9)
            .To(snaps - 6, Ease.EaseInOutSine).At(-side * 30, -4).Turn(side * 3).To(snaps, Ease.EaseOutQuad).At(side * 60, -10).Turn(-side * 6);
        swing(scene.Put(rope(book)).Until(snaps)).Until(snaps);
        // The torn rope takes over one frame later, at the spot where the swing has ended, and
        // springs up.
        scene.Put(rope(book)).From(snaps + 1).At(side * 60, -10).To(snaps + 30, Ease.EaseOutQuad).At(side * 20, -420).Turn(side * 8);
        // After the tear it still rises to -60 at half time and then drops. For the first cage 50
        // and 110 give frame 80, and x is (-40 + 60) / 2, or 10. At lands the cage goes, and
        // splinters and dust take its place.
        swing(scene.Put(cage(book, birds, side))).Until(lands)
            .To((snaps + lands) / 2, Ease.EaseOutQuad).At((floorX + side * 60) / 2, -60).Turn(side * 50).To(lands, Ease.EaseInQuad).At(floorX, floorY)
            .Turn(side * 100);
        // The index goes into Chance, so that the twelve splinters do not share one path.
        for (var i = 0; i < 12; i++)
        {
            var chance = new Chance(70, i);
            scene.Put(new Sketch(Outline.Bar(-3, -36, 6, 72), land.Accent)).During(lands, lands + 50).At(floorX, floorY - 40)
                .To(lands + 20, Ease.EaseOutQuad).At(floorX + chance.Between(-190, 190), floorY - chance.Between(90, 230)).Turn(chance.Between(-200, 200))
                .To(lands + 50, Ease.EaseInQuad).At(floorX + chance.Between(-260, 260), floorY + 260).Turn(chance.Between(-500, 500));
        }
        var dust = book.Once("CAGE_DUST", puff => puff.Smoke(150, land.Accent), Puffs.FRAMES);
        // Counting lands itself, this is exactly Puffs.FRAMES frames, one run of the puff.
        scene.Put(dust).At(floorX, floorY).During(lands, lands + Puffs.FRAMES - 1);
        // They set out together but arrive 3 frames apart, at 12 to 21, around the 16 at which the
        // cage gives way. Thrown back, they turn over once and land where they stood, then hop
        // when the cage breaks.
        for (var i = 0; i < 4; i++)
            scene.Put(book.Player(i + 1, 20)).Until(until).At(players - side * i * 34, 12)
                .To(hits - 4 + i * 3, Ease.EaseInQuad).At(-side * (70 + i * 26), -20)
                .To(hits + 14 + i * 3, Ease.EaseOutQuad).At(players - side * (i * 30 - 10), -60).Turn(-side * 200)
                .To(hits + 26 + i * 3, Ease.EaseInQuad).At(players - side * i * 34, 12).Turn(-side * 360)
                .Hold(lands + i * 3).To(lands + 8 + i * 3, Ease.EaseOutQuad).At(players - side * i * 34, -40)
                .To(lands + 18 + i * 3, Ease.EaseInQuad).At(players - side * i * 34, 12);
    }

    // one bird, and a branch

    const float BRANCH_X = -30, BRANCH_Y = -484;

    static Symbol branch(Document book) => book.Once("CAGE_BRANCH", wood =>
    {
        var bark = Land.Paradise.Middle;
        wood.Put(new Sketch().Leaf(-30, 0, -60, -50, 20, 26, 0, Land.Paradise.Far, Land.Paradise.Middle)
            .Leaf(40, 0, 80, -46, 20, 24, 0, Land.Paradise.Far, bark)
            .Fill(Curves.Limb(-116, 4, 0, -10, 116, 6, 20, 14), bark));
    });

    static void drawFirst(Document book)
    {
        const int lands = 110, fall = 340, grabs = 40, throws_ = 74, clips = 112, away = 126, fly = 160;
        // As long as the round of the cage inside, so the knock is not cut off when the scene
        // repeats.
        var idle = book.Symbol(FX_CAGE_01_IDLE, 48);
        idle.Put(rope(book));
        idle.Put(cage(book, 1, 1));
        idle.Put(book.Place(), "camFollowMc");

        var falls = book.Symbol(FX_CAGE_01_FALL, fall);
        drawFall(falls, 1, 1, 50, lands, -40, 10, -130, fall);
        // free! Three rounds over everybody
        var free = falls.Put(bird(book)).From(lands).Scale(0.6f).At(-40, -30).To(lands + 20, Ease.EaseOutQuad).At(60, -170);
        // A round takes 60 frames: turn, fly left, turn, fly right. The short Linear keys do the
        // turning by changing the sign of the x scale. With lands at 110 the last round ends at
        // 310.
        for (var i = 0; i < 3; i++)
            free.To(lands + 22 + i * 60, Ease.Linear).Scale(-0.6f, 0.6f).To(lands + 54 + i * 60).At(-190, -230 - i * 10)
                .To(lands + 56 + i * 60, Ease.Linear).Scale(0.6f)
                .To(lands + 80 + i * 60).At(40, -150 - i * 10);
        // FX_BIRD_PIECE_FLY begins with its bird at this spot, and with the camera where this
        // scene's camera ends.
        free.To(fall).At(-100, -120);
        falls.Put(book.Place(), "camFollowMc").At(-100, -130).Scale(1).To(30).At(-40, -90).Scale(0.7f).Hold(lands - 10).To(lands + 40).At(-70, -120).Scale(0.8f)
            .Hold(fall);
        falls.Stop(fall);

        var flies = book.Symbol(FX_BIRD_PIECE_FLY, fly).Label("grab", grabs).Label("throw", throws_).Label("land", clips).Label("flyQuick", away);
        // Branch and bird are separate pieces that share their frames: at grabs the bird is 36
        // above the branch and at throws_ 40 above, so it seems to carry it. Then the branch flies
        // on alone, turns over once, and is at rest at 126, when the bird leaves.
        flies.Put(branch(book)).At(-190, 36).Turn(-12).Hold(grabs).To(throws_).At(-140, -300).Turn(0).To(throws_ + 18, Ease.EaseOutQuad).At(-60, -620).Turn(190)
            .To(clips, Ease.EaseInQuad).At(BRANCH_X, BRANCH_Y).Turn(360).To(clips + 5, Ease.EaseOutQuad).At(BRANCH_X, BRANCH_Y + 8).To(clips + 14)
            .At(BRANCH_X, BRANCH_Y);
        // The bird goes one frame early, so the last frame, on which the scene stops, keeps the
        // branch without it.
        flies.Put(bird(book)).Until(fly - 1).Scale(-0.6f, 0.6f).At(-100, -120).To(grabs).At(-190, 0).To(throws_).At(-140, -340).Scale(0.6f)
            .To(clips).At(-60, -580).Hold(away).To(fly - 1, Ease.EaseInQuad).At(900, -1000);
        flies.Put(book.Place(), "camFollowMc").At(-70, -120).Scale(0.8f).To(grabs).At(-120, -80).Scale(0.8f).To(throws_ + 10).At(-80, -420).Scale(0.86f)
            .To(clips).At(BRANCH_X, BRANCH_Y - 30).Scale(0.7f).Hold(away).To(fly).At(-130, -240).Scale(1);
        flies.Stop(fly);
    }

    static void drawShake(Symbol shakes, int birds, int side = -1)
    {
        var book = shakes.Document;
        // Both parts get the same keys: out by 70, back past the middle by 24, and home on the
        // last frame, as the cage hangs at rest. The scene has to be longer than 34 frames, the
        // last key of the player below; the callers give it 40.
        foreach (var part in new[] { rope(book), cage(book, birds, side) })
            shakes.Put(part).Hold(10).To(18, Ease.EaseOutQuad).At(side * 70, -10).Turn(-side * 7).To(28).At(-side * 24, -2).Turn(side * 3)
                .To(shakes.Frames).At(0, 0).Turn(0);
        // The player gets to the cage at frame 10, as it starts to move, and rolls back to where
        // it stood.
        shakes.Put(book.Player(1, 20)).At(-side * 150, 0).To(10, Ease.EaseInQuad).At(-side * 74, -20).To(22, Ease.EaseOutQuad).At(-side * 120, -70).Turn(180)
            .To(34, Ease.EaseInQuad).At(-side * 150, 0).Turn(360);
        shakes.Put(book.Place(), "camFollowMc");
        shakes.Stop(shakes.Frames);
    }

    // three birds, and a friend

    static void drawSecond(Document book)
    {
        const int shake = 40, lands = 90, fall = 96, breaks = 186, jumps = 60, arrives = 124, gets = 170;
        const float floorX = 50, players = 190;
        var idle = book.Symbol(FX_MIDDLE_CAGE_IDLE, 48);
        idle.Put(rope(book));
        idle.Put(cage(book, 3, -1));
        idle.Put(book.Place(), "camFollowMc");

        drawShake(book.Symbol(FX_MIDDLE_CAGE_SHAKE, shake), 3);

        var falls = book.Symbol(FX_MIDDLE_CAGE_FALL, fall);
        drawFall(falls, 3, -1, 50, lands, floorX, 10, players, fall);
        falls.Put(book.Place(), "camFollowMc").At(140, -40).Scale(1).To(30).At(60, -80).Scale(0.74f).Hold(fall);
        falls.Stop(fall);

        // on each head one
        var broken = book.Symbol(FX_MIDDLE_CAGE_BREAK, breaks);
        // Sends three birds round and then to their goals. A round takes 44 frames, and each bird
        // is 6 behind the one before. With three rounds the last turn is at 46 + 88 + 12, or 146,
        // and to has to be later than that.
        void flock(Symbol scene, int to, Func<int, (float X, float Y)> from, Func<int, (float X, float Y)> goal, int rounds)
        {
            for (var i = 0; i < 3; i++)
            {
                var piece = scene.Put(bird(book)).Until(to).Scale(0.5f).At(from(i).X, from(i).Y);
                for (var round = 0; round < rounds; round++)
                    piece.To(24 + round * 44 + i * 6).At(220 - i * 20, -170 - i * 30).To(26 + round * 44 + i * 6, Ease.Linear).Scale(-0.5f, 0.5f)
                        .To(44 + round * 44 + i * 6).At(-20 + i * 24, -200 + i * 20).To(46 + round * 44 + i * 6, Ease.Linear).Scale(0.5f);
                piece.To(to).At(goal(i).X, goal(i).Y);
            }
        }
        // They leave from where the cage broke and end at 60, 120 and 180, where the next scene
        // lets its ropes down.
        flock(broken, breaks, i => (floorX + i * 14, -20), i => (60 + i * 60, -330), 3);
        // Players 2 to 4 at 224, 258 and 292, just where drawFall has left them: with side -1, its
        // players - side * i * 34 is the same sum.
        for (var i = 1; i < 4; i++) broken.Put(book.Player(i + 1, 20)).At(players + i * 34, 12).HopsTo(20 + i * 8, 150, players + i * 34, 12, 26, 44);
        broken.Put(book.Place(), "camFollowMc").At(60, -80).Scale(0.74f).To(80).At(110, -130).Scale(0.9f).Hold(breaks);
        broken.Stop(breaks);

        // ropes go down, and a letter comes up
        var fetch = book.Symbol(FX_MIDDLE_CAGE_GETFRIEND, gets).Label("jump", jumps).Label("land", arrives);
        for (var i = 0; i < 3; i++)
        {
            // The rope is 360 long and stretched to 576 by frame 30, so it reaches from -330 down
            // to 246. It shortens as the birds pull and is gone 8 frames before the letter lands.
            fetch.Put(new Sketch(Outline.Bar(-1.5f, 0, 3, 360), Cream)).During(2, arrives - 8).At(60 + i * 60, -330).Scale(1, 0.1f).To(30).Scale(1, 1.6f)
                .Hold(jumps)
                .To(arrives - 8).Scale(1, 0.3f).At(40 + i * 16, -360);
            // The birds keep the x and the frames of the ropes up to arrives - 8, which holds the
            // ropes at their feet. Only then do they part.
            fetch.Put(bird(book)).Until(gets - 1).Scale(0.5f).At(60 + i * 60, -330).Hold(jumps).To(arrives - 8).At(40 + i * 16, -370).To(arrives + 20)
                .At(-60 + i * 60, -460)
                .To(gets - 1, Ease.EaseInQuad).At(-400 + i * 300, -900);
        }
        // The letter waits below until the pull at jumps, is lifted to -190 and drops to -72 at
        // arrives, the frame of the label.
        fetch.Act(LetterArt.Full(book), 20, gets, $"20 alone {jumps} alone {jumps + 10} emptywhee {arrives - 10} emptywhee {arrives} emptyoh! "
            + $"{arrives + 24} alone {gets} alone")
            .Scale(LetterArt.SIZE).At(120, 520).To(jumps).At(120, 440).To(arrives - 12, Ease.EaseOutQuad).At(60, -190).Turn(-8)
            .To(arrives, Ease.EaseInQuad).At(70, -72).Turn(0);
        // Until is the end of each one's own jump, so they vanish on arrival over the letter, at
        // 148, 152 and 156.
        for (var i = 1; i < 4; i++) fetch.Put(book.Player(i + 1, 20)).Until(arrives + 20 + i * 4).At(players + i * 34, 12)
            .HopsTo(arrives - 4, arrives + 20 + i * 4, 80, -130, 26, 80);
        fetch.Put(book.Place(), "camFollowMc").At(110, -130).Scale(0.9f).To(jumps).At(110, 60).Scale(1.1f).To(arrives).At(100, -100).Scale(0.8f)
            .Hold(arrives + 10)
            .To(gets).At(150, -60).Scale(1);
        fetch.Stop(gets);
    }

    /// <summary>It goes through the floor, and for a while one hears nothing. Then the floor goes, too.</summary>
    static void drawLast(Document book)
    {
        const int shake = 40, lands = 107, breaks = 346, fall = 384;
        const float cageX = 110;
        var idle = book.Symbol(FX_TOPCAGE_03_IDLE, 48);
        idle.Put(rope(book));
        idle.Put(cage(book, 2, -1));
        idle.Put(book.Place(), "camFollowMc");
        drawShake(book.Symbol(FX_TOPCAGE_03_SHAKE, shake), 2);

        // The cage breaks at 107, but the scene goes on: cracks come at 183, 250 and 320, and the
        // later ones start 14 short of where the one before ends, so they read as one. The floor
        // gives way only at 346.
        var falls = book.Symbol(FX_TOPCAGE_03_FALL, fall);
        // a crack runs to where they dance
        foreach (var (frame, from, to) in new[] { (183, cageX, 210f), (250, 196, 300), (320, 286, 430) })
            falls.Put(new Sketch(Cuts.Crack(from, to), Ink)).At(0, 30).Scale(1, 0.6f).From(frame);
        var hole = new FloorHole(405, 24, 850, 66f / 850, 18, cageX, 22, 170, 32);
        // The slab goes in between the open hole and its near edge, and so sinks behind the rim.
        // All three start at breaks, and until then the floor looks whole. Cage and players
        // follow, in front of them.
        hole.Open(falls, breaks);
        falls.Put(new Sketch().Slab(82, 15, 18, land.Top, land.Edge)).From(breaks).At(cageX, 22).To(breaks + 8, Ease.EaseInQuad).At(cageX, 30).Turn(5)
            .To(fall, Ease.EaseInQuad).At(cageX - 20, 620).Turn(40);
        hole.NearEdge(falls, breaks);
        drawFall(falls, 2, -1, 50, lands, cageX, 10, 210, fall);
        for (var i = 0; i < 2; i++)
        {
            // Four rounds of 60 frames, the second bird 9 behind the first. Its last key is 107 +
            // 68 + 180 + 9, or 364, within the 384 of the scene.
            var free = falls.Put(bird(book)).From(lands).Scale(0.5f).At(cageX, -20);
            for (var round = 0; round < 4; round++) free.To(lands + 40 + round * 60 + i * 9).At(300 - i * 50, -170 - i * 40)
                .To(lands + 68 + round * 60 + i * 9).At(60 + i * 50, -200);
        }
        falls.Put(book.Place(), "camFollowMc").At(150, -60).Scale(1).To(30).At(90, -80).Scale(0.74f).Hold(lands).To(183).At(140, -90).Scale(0.84f).Hold(300)
            .To(fall).At(170, -30).Scale(0.62f);
        falls.Stop(fall);
    }

    // what stands ready, and no map shows now

    static void drawOlder(Document book)
    {
        // Side 1, as the first cage has in drawFirst; by default the player would come from the
        // right.
        drawShake(book.Symbol(FX_CAGE_01_SHAKE, 40), 1, 1);
        book.Symbol(FX_BIRD_PIECE_COMPLETED, 2).Put(branch(book));
        var builds = book.Symbol(FX_BIRD_PIECE_ASSEMBLE, 60);
        // Bird and branch come down together until 34. Then the bird flies off, and the branch
        // gives by 8 and settles.
        builds.Put(branch(book)).At(-160, -240).Turn(-40).To(34, Ease.EaseInQuad).At(0, 0).Turn(0).To(38, Ease.EaseOutQuad).At(0, 8).To(46).At(0, 0);
        builds.Put(bird(book)).Scale(0.6f).At(-160, -270).To(34, Ease.EaseInQuad).At(0, -40).To(60, Ease.EaseInQuad).At(260, -330);
        builds.Stop(60);
        drawStep(book, -1, [FX_TOPCAGE_01_IDLE, FX_TOPCAGE_01_SHAKE, FX_TOPCAGE_01_FALL, FX_TOPCAGE_01_BREAK, FX_TOPCAGE_01_PLATFORMIDLE]);
        drawStep(book, 1, [FX_TOPCAGE_02_IDLE, FX_TOPCAGE_02_SHAKE, FX_TOPCAGE_02_FALL, FX_TOPCAGE_02_BREAK, FX_TOPCAGE_02_PLATFORMIDLE]);
    }

    /// <summary>Two birds; and what was their floor is a step from then on.</summary>
    static void drawStep(Document book, int side, ModelFlashAnimation[] rows)
    {
        const int shake = 40, lands = 90, fall = 96, breaks = 110;
        // rows has to hold five entries in this order: at rest, shaken, falling, broken, and the
        // step alone. With fewer, an index below fails.
        var idle = book.Symbol(rows[0], 48);
        idle.Put(rope(book));
        idle.Put(cage(book, 2, side));
        drawShake(book.Symbol(rows[1], shake), 2, side);
        var falls = book.Symbol(rows[2], fall);
        // Both places turn with side: -1 puts the cage's end at 50 and the players at 190, the
        // numbers of the second cage.
        drawFall(falls, 2, side, 50, lands, -side * 50, 10, -side * 190, fall);
        falls.Stop(fall);
        var step = book.Once("CAGE_STEP", plate => plate.Put(new Sketch().Card(Outline.Bar(-WIDE / 2 - 8, -8, WIDE + 16, 16), land.Accent, land.Top, 8)));
        var free = book.Symbol(rows[3], breaks);
        // The step rocks and comes to rest at height 6, where the last row shows it, so the change
        // from one to the other is not seen.
        free.Put(step).At(-side * 50, 10).Turn(side * 8).To(12, Ease.EaseOutQuad).At(-side * 50, 0).Turn(-side * 5).To(24).At(-side * 50, 6).Turn(0);
        for (var i = 0; i < 2; i++)
            free.Put(bird(book)).Scale(side * 0.5f, 0.5f).At(-side * 50 + i * 20, -20).To(40 + i * 8, Ease.EaseOutQuad).At(side * (60 - i * 90), -150 - i * 40)
                .To(breaks, Ease.EaseInQuad).At(side * (500 + i * 60), -620);
        free.Stop(breaks);
        book.Symbol(rows[4], 2).Put(step).At(-side * 50, 6);
    }
}
