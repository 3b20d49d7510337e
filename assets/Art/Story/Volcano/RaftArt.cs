/*
 * Builds the two scenes in which the floor breaks off as a raft and a late mushroom follows it.
 * Draw lays both on the same spot of the map. drawDrop takes up the story where drawBreak leaves
 * it: the mushroom's place and the camera's last pose in the one are the first in the other, so
 * they must be changed together. Both are made of the same stub, raft and splash, which book.Once
 * keeps by name.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The floor breaks off as a raft. A mushroom jumps after them, misses, lands in a drum, and waves.</summary>
static class RaftArt
{
    /// <summary>
    /// BREAKS to FRAMES time drawBreak, RUNS to DROP_FRAMES time drawDrop. Within a scene they must
    /// keep rising, since its moves are chained from one to the next.
    /// </summary>
    const int BREAKS = 92, LANDS = 144, SWIMS = 480, FRAMES = 484, RUNS = 36, LEAPS = 56, BLOOP = 80, WAVES = 110, DROP_FRAMES = 260;
    // the floor, and how high the raft lies on the wax
    const float HALF = 122, FLOOR = 26, SWIMS_HIGH = 44, WAX = LavaWayArt.HIGH_WAX - LavaWayArt.LAST, DRUM_X = -96, LATE_X = 196;

    static readonly Land land = InsideArt.Land;

    /// <summary>The teeth of the crack, from the top down. Both edges fit.</summary>
    static readonly (float X, float Y)[] CRACK = [(6, -34), (0, 0), (-18, 14), (12, 26), (-12, 42), (6, 56)];

    public static void Draw(Document book, Symbol map)
    {
        map.Put(drawDrop(book), "anim_Champi_Drop").At(LavaWayArt.RAFT_X, LavaWayArt.LAST);
        map.Put(drawBreak(book), "anim_EndLevel_BreakRock").At(LavaWayArt.RAFT_X, LavaWayArt.LAST);
        map.Put("INSIDE_LEVEL", "nodePart5_3").At(LavaWayArt.RAFT_X, LavaWayArt.LAST);
    }

    /// <summary>A thick board, from one end to the other. One of them is the crack.</summary>
    static Symbol board(Document book, string name, float end, float crack) => book.Once(name, board =>
    {
        // Walks down the crack between top and bottom and closes at the far end. The front takes 0
        // to 56 and the top -34 to 0, so both share the tooth at 0, 0 and leave no gap. The lean
        // draws the back corner in: by 24.4 for the raft, which is 244 long.
        VectorPath side(float top, float bottom, float lean)
        {
            var path = new VectorPath().MoveTo(end + lean, top);
            foreach (var (x, y) in CRACK)
                if (y >= top && y <= bottom)
                    path.LineTo(crack + x, y);
            return path.LineTo(end, bottom).Close();
        }
        // Min and Abs let a board run either way: the raft's edge goes from -120 to 120, the
        // stub's from 124 to 164.
        board.Put(new Sketch(side(0, 56, 0), land.Tone(2.3f)).Fill(side(-34, 0, (end - crack) * -0.1f), land.Top)
            .Fill(Outline.Bar(MathF.Min(end, crack) + 2, -2, MathF.Abs(end - crack) - 4, 7), land.Edge));
    });

    /// <summary>What stays.</summary>
    static Symbol stub(Document book) => board(book, "RAFT_STUB", HALF + 44, HALF);

    /// <summary>What goes, with everybody on it. Its origin lies on the wax.</summary>
    static Symbol raft(Document book) => book.Once("RAFT", raft =>
    {
        // The board is lifted by SWIMS_HIGH, and so are the players below, so that the origin can
        // follow the wax.
        raft.Put(board(book, "RAFT_BOARD", -HALF, HALF)).At(0, -SWIMS_HIGH);
        foreach (var (player, x, y) in new[] { (1, -72f, -36f), (2, -26f, -42f), (3, 22f, -34f), (4, 68f, -40f) })
            raft.Put(book.Player(player, 20)).At(x, y - SWIMS_HIGH);
    });

    /// <summary>
    /// It lasts 40 frames, hence the + 39 where it is shown: During counts both ends.
    /// </summary>
    static Symbol splash(Document book) => book.Once("RAFT_SPLASH", puff => puff.Splash(460, 200, Strike), 40);

    static Symbol drawBreak(Document book)
    {
        // 26 + 44 = 70. As its board is 44 above the origin, the raft lies at 26, just where the
        // plain floor is on frame 1.
        const float home = FLOOR + SWIMS_HIGH;
        var scene = book.Symbol("RAFT_BREAK", FRAMES);
        var dust = book.Once("RAFT_DUST", puff => puff.Smoke(100, land.Accent), Puffs.FRAMES);
        scene.Put(stub(book)).At(0, FLOOR);
        // until it breaks it is a floor like any other
        scene.Put(board(book, "RAFT_BOARD", -HALF, HALF)).Until(1).At(0, FLOOR);
        // Unseen until frame 2, when it takes over from the plain board, now with the players on
        // it.
        var swims = scene.Put(raft(book), "playerOnRock").Alpha(0).Hold(2).Alpha(1).At(0, home);
        // three knocks that nobody likes
        foreach (var (frame, turn) in new[] { (40, 1.2f), (62, -1.8f), (80, 2.4f) })
            swims.Hold(frame).To(frame + 3, Ease.Linear).Turn(turn).At(0, home + 3).To(frame + 9).Turn(0).At(0, home);
        // It falls 30 too deep, comes up 26 too high, sinks by 8 once more, and rests on the wax
        // at frame 198.
        swims.Hold(BREAKS).To(BREAKS + 8, Ease.EaseOutQuad).At(-8, home - 6).Turn(-5).To(LANDS, Ease.EaseInQuad).At(-50, WAX + 30).Turn(7)
            .To(LANDS + 16, Ease.EaseOutQuad).At(-60, WAX - 26).Turn(-5).To(LANDS + 34).At(-68, WAX + 8).Turn(3).To(LANDS + 54).At(-74, WAX).Turn(0);
        // Eight swings, 30 frames apart, from 234 to 444. The last must come before SWIMS at 480.
        for (var i = 0; i < 8; i++) swims.To(LANDS + 90 + i * 30).At(-76 - i * 3, WAX + (i % 2 == 0 ? 5 : -5)).Turn(i % 2 == 0 ? 1.4f : -1.4f);
        swims.To(SWIMS).At(-104, WAX).Turn(0);
        // The first three puffs go with the knocks above and must keep their frames.
        foreach (var (frame, x, y) in new[] { (40, 118f, 36f), (62, 126f, 46f), (80, 120f, 32f), (BREAKS, 122f, 26f), (BREAKS + 6, 112f, 70f) })
            scene.Put(dust).At(x, y).During(frame, frame + Puffs.FRAMES - 1);
        scene.Put(splash(book)).At(-50, WAX).During(LANDS, LANDS + 39);
        // somebody comes too late, and looks after them
        scene.Act(InsideArt.Shroom(book), 200, FRAMES, "200 calm 214 runs " + Acting.Round(226, 330, 12, "runs", "calm")
                + "336 oh! 380 oh 400 sad 430 sad 440 wavea 454 waveb 468 wavea 484 puzzled")
            .Scale(0.6f).At(800, 14).HopsTo(214, 336, LATE_X, 14, 20, 26);
        scene.Put(book.Place(), "camFollowMc").At(0, -60).Scale(1).Hold(20).To(BREAKS - 10).At(10, -10).Scale(0.72f).Hold(LANDS - 30)
            .To(LANDS + 20).At(-30, 50).Scale(0.82f).Hold(200).To(300).At(70, 10).Scale(0.9f).Hold(400).To(FRAMES).At(-170, 10).Scale(1.06f);
        return scene.Stop(FRAMES);
    }

    static Symbol drawDrop(Document book)
    {
        // On frame 1 it holds the camera's place but no picture, as the pieces come in at 2 or
        // later. So it does not cover the break, which lies on the same spot.
        var scene = book.Symbol("RAFT_DROP", DROP_FRAMES);
        // from here on the others get smaller and smaller
        scene.Put(raft(book)).From(2).At(-650, WAX).To(DROP_FRAMES, Ease.EaseOutQuad).At(-560, WAX - 14).Scale(0.26f);
        scene.Put(stub(book)).From(2).At(0, FLOOR);
        // Sinks a piece by 46 as the mushroom drops in, then lets it rock around y. Shell,
        // mushroom and front go through the same frames and so stay together. A piece must have
        // been brought to BLOOP before it is given here.
        Piece bobs(Piece piece, float y)
        {
            piece.To(BLOOP + 8, Ease.EaseOutQuad).At(DRUM_X, y + 46).To(BLOOP + 26).At(DRUM_X, y - 14).To(BLOOP + 44).At(DRUM_X, y);
            for (var i = 0; i < 4; i++) piece.To(BLOOP + 74 + i * 30).At(DRUM_X, y + (i % 2 == 0 ? 5 : -5));
            return piece;
        }
        // a drum that swims by. It is open above, as luck would have it
        var shell = Trails.Drum(150, new Trails.Look(Ink, land.Accent, land.Tone(2)));
        // Shell, mushroom, front: put in this order, the mushroom sits inside.
        bobs(scene.Put(shell).From(2).At(DRUM_X - 40, WAX - 46).To(BLOOP).At(DRUM_X, WAX - 46), WAX - 46);
        // It goes back to 300 for a run-up, takes off at 140 on frame 56, is highest at 66 and
        // lands at 80, just when the shell has come to DRUM_X.
        bobs(scene.Act(InsideArt.Shroom(book), 2, DROP_FRAMES, $"2 puzzled 12 calm {RUNS} runs {LEAPS} leaps! {BLOOP - 4} leaps {BLOOP + 2} sad "
            + $"{BLOOP + 20} oh {WAVES} glad "
                + Acting.Round(WAVES + 20, DROP_FRAMES - 1, 14, "wavea", "waveb") + $"{DROP_FRAMES} wavea")
            .Scale(0.6f).At(LATE_X, 14).Hold(12).To(RUNS - 4).At(300, 14).To(LEAPS, Ease.EaseInQuad).At(140, 12)
            .To(LEAPS + 10, Ease.EaseOutQuad).At(40, -120).Turn(-18).To(BLOOP, Ease.EaseInQuad).At(DRUM_X, WAX - 20).Turn(0), WAX - 22);
        // the front of the drum
        var front = new Sketch { Detail = 1.5f }.Add(new VectorShape(Outline.Bar(-75, 6, 150, 90))
        {
            Fill = land.Tone(2),
            Within = Curves.Join(Outline.Ellipse(75, 28).At(0, 33), Outline.Bar(-75, 14, 150, 20)),
        });
        // Not before BLOOP: until then the mushroom is in the air, and the front would cover it.
        bobs(scene.Put(front).From(BLOOP).At(DRUM_X, WAX - 46), WAX - 46);
        scene.Put(splash(book)).At(DRUM_X, WAX).Scale(0.7f).During(BLOOP, BLOOP + 39);
        scene.Put(book.Place(), "camFollowMc").At(-170, 10).Scale(1.06f).Hold(RUNS).To(BLOOP).At(-150, 10).Scale(0.9f).Hold(WAVES)
            .To(DROP_FRAMES - 40).At(-230, 20).Scale(0.74f);
        return scene.Stop(DROP_FRAMES);
    }
}
