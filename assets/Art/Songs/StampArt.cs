/*
 * Builds the stamp and plays it through its song: it hovers, punches, takes root, climbs a tower
 * and runs dry. Build and Dry send two figures through the same private build and the same pose
 * text, so they differ in colour and edge but know the same poses. Draw writes their clips, has
 * drawGround add the print and the broken ground, then hands the document to StampInkArt and
 * StampRollerArt. Clip lengths are often multiples of BEAT, while the frames inside the movement
 * strings are mostly plain numbers, so a new BEAT means going through those strings too.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A stamp that prints itself and stands on the print. It comes down on everything, until it is out of ink.</summary>
static class StampArt
{
    /// <summary>Of its song, as near as frames come.</summary>
    internal const int BEAT = 27;

    // the small stamps that grow out of its handle are folded away until it takes root
    const string POSES = """
        rest    lid 0.34 lidr 0.16 lookx 0.2 looky 0.4 b0.wide -1 b0.long -1 b1.wide -1 b1.long -1 b2.wide -1 b2.long -1 b3.wide -1 b3.long -1
        breath  lid 0.44 lidr 0.16 lookx -0.2 looky 0.4 squash 0.05 y 12 knob 4
        lift    lid 0.1 looky 1 y -90 squash -0.08 knob -6
        high    lid 0 looky 1 y -100 squash -0.12 knob -8
        press   lid 0.7 squash 0.14 y 410 looky 1
        stuck   lid 0.2 y 410 squash 0.06 knob 14 turn 4 lookx -0.8 looky -0.4
        stuckr  lid 0.2 y 410 squash 0.06 knob -14 turn -4 lookx 0.8 looky -0.4
        strain  lid 0.85 y 420 squash 0.2 looky 1 knob.long -0.3
        tree    lid 0.1 y 410 knob.long 0.5 looky -0.6 b0.wide 0 b0.long 0 b1.wide 0 b1.long 0 b2.wide 0 b2.long 0 b3.wide 0 b3.long 0
        wind    lid 0.3 y 410 knob.long 0.42 squash 0.06 knob 5 lookx 0.7 b0 9 b1 -9 b2 9 b3 -9 b0.wide 0 b0.long 0 b1.wide 0 b1.long 0 b2.wide 0 \
                b2.long 0 b3.wide 0 b3.long 0
        windr   lid 0.3 y 410 knob.long 0.42 squash 0.06 knob -5 lookx -0.7 b0 -9 b1 9 b2 -9 b3 9 b0.wide 0 b0.long 0 b1.wide 0 b1.long 0 b2.wide 0 \
                b2.long 0 b3.wide 0 b3.long 0
        hop     lid 0.1 looky 1 y -150 squash -0.1 knob -8
        stamp   lid 0.6 squash 0.16 looky 1
        below   lid 0.6 squash 0.16 looky -1 y 464
        climb   lid 0.1 looky 1 y -50 squash -0.1 knob -8
        full    lid 0.7 knob.wide 0.9 knob.long -0.2 knob.y 60 block.wide -0.2 sole.wide -0.3 lookx 0.3
        fuller  lid 0.3 knob.wide 1.15 knob.long -0.1 knob.y 50 block.wide -0.24 sole.wide -0.34 lookx -0.3 y 10
        dry     lid 0.5 lidr 0.2 looky 0.8 y 20 squash 0.08 knob 10
        sorry   lid 0.62 looky 0.9 lookx -0.6 turn -10 knob 16 y 14
        """;

    /// <summary>
    /// The three outlines serve twice, for the figure in build and for the print in drawGround, so
    /// a change to one alters both.
    /// </summary>
    const string BLOCK = "-100 -120, 100 -120, 168 84 ~-0.08, -168 84, -100 -120 ~-0.08";
    const string KNOB = "-26 10, -36 -66 ~-0.2, -136 -110 -96 -252 4 -252, 104 -252 136 -110 36 -66, 26 10 ~-0.2";
    const string SOLE = "-192 0, 192 0, 192 28, -192 28 ^8 32";

    public static Figure Build(Document book) => build(new Figure(book, "STAMP", new Poses(POSES)) { RimWidth = 8, Detail = 0.7f }, Strike, Body, Shade);

    /// <summary>Out of ink it is dull rose and hurts nobody.</summary>
    public static Figure Dry(Document book) =>
        build(new Figure(book, "STAMP_DRY", new Poses(POSES)) { Edge = 0xFF6E2A49, Thickness = 12, Detail = 0.7f }, Rest, 0xFF8C3A5A, 0xFF6E2A49);

    /// <summary>
    /// The caller brings the figure with its poses and edge; this adds the parts. The names knob,
    /// b0 to b3, block and sole are also the channels in POSES, so a part renamed here has to be
    /// renamed there.
    /// </summary>
    static Figure build(Figure stamp, uint face, uint dark, uint low)
    {
        stamp.Add("knob", KNOB, dark, 0, -96, null, -7).Shade(Outline.Ellipse(110, 130).At(-34, -190), face);
        (float X, float Y, float Turn)[] branches = [(-20, -60, -96), (20, -84, 84), (-16, -170, -52), (18, -190, 44)];
        // The branches hang from the knob, so they go along when tree stretches it. In rest their
        // wide and long are -1, which folds them to nothing; tree, wind and windr open them by
        // listing 0 for all four, and a new pose that is to show them has to do the same.
        for (var i = 0; i < branches.Length; i++)
            stamp.Add("b" + i, "-9 0, -13 -110 ~0.05, -52 -122, -62 -168 ^4 16, 62 -168, 52 -122, 13 -110, 9 0 ~-0.05",
                i % 2 == 0 ? dark : face, branches[i].X, branches[i].Y, "knob", branches[i].Turn).Under();
        stamp.Add("block", BLOCK, face).Shade(Outline.Bar(-200, 52, 400, 60), dark);
        stamp.Add("sole", SOLE, low, 0, 96);
        return stamp.Slot("block", -46, -30, 66, 112, -1, dark).Slot("block", 42, -30, 66, 112, 1, dark);
    }

    public static void Draw(Document book)
    {
        var stamp = Build(book);
        // 108 frames, with breath in the middle at 55 and rest again at 109, so the end runs into
        // the beginning.
        stamp.Play(BOSS_NEWGAME_PART1_HOVER_LOOP_ANIM, 4 * BEAT, $"1 rest {2 * BEAT + 1} breath {4 * BEAT + 1} rest");
        // it is down half a beat after it was told
        stamp.Play(BOSS_NEWGAME_PART1_TO_PUNCH_ANIM, 2 * BEAT, "1 rest 20 high~ 54 high");
        stamp.Play(BOSS_NEWGAME_PART1_PUNCH_LOOP_ANIM, 2 * BEAT, "1 high 14 press! 34 press 54 high");
        // It takes over in high, where the punching loop ends, and wriggles from side to side in
        // steps of 20 frames. After the strain it ends in tree, the pose that the next clip begins
        // with.
        stamp.Play(BOSS_NEWGAME_PART1_PUNCH_OUT2_ANIM, 170, "1 high 4 press 24 stuck 44 stuckr 64 stuck 84 stuckr 104 stuck 120 strain 139 tree! 170 tree");
        const int swaying = 13 * 4 * 4 * BEAT / 4;
        // The product is 1404 frames, or 52 beats. The first key is written here because sway only
        // gives the later ones.
        stamp.Play(BOSS_NEWGAME_PART1_TREE_IN_GROUND_ANIM, swaying, "1 tree " + sway(swaying));
        // it climbs what it has just printed, and comes down on it when the rays strike
        stamp.Play(BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_ANIM, 2 * BEAT, "1 below 27 climb 33 stamp! 55 stamp");
        // It starts in below, 464 under its place, waits there until 46 and lands at 0 on frame
        // 54, two beats in. The end does not meet the beginning, unlike in the hovering loop:
        // played again, it is 464 further down at once.
        stamp.Play(BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_SLOW_ANIM, 4 * BEAT, "1 below 6 below 46 climb 54 stamp! 80 rest 109 stamp");
        stamp.Play(BOSS_NEWGAME_PART2_TOWER_END_ANIM, 60, "1 stamp 30 hop~ 61 stamp");

        var dry = Dry(book);
        dry.Play(BOSS_NEWGAME_END_MUSHROOM_ANIM, 4 * BEAT, "1 rest 12 full~ 40 fuller 66 full 92 fuller 108 fuller");
        // nothing but wet kisses
        dry.Play(BOSS_NEWGAME_CANON_TO_END_NOT_STORY, 6 * BEAT, "1 full 14 hop~ 27 dry! 48 dry 66 hop~ 81 dry! 110 sorry 136 dry 162 sorry");
        // A kiss appears at 27 and at 81, the frames on which the movement above comes down with
        // dry!, so both places must change together. It grows from 0.4 to full size in 20 frames
        // while it slides outward, for the first from x -45 to -150. The clip is fetched with Get
        // because dry.Play has just filled it.
        var kiss = new Sketch().Line(Cuts.Out("-70 0, -36 -20 ~0.1, 0 -10 ~0.1, 36 -20 ~0.1, 70 0 ~0.1, 0 26 ~0.12, -70 0 ~0.12"), Rest, 5);
        foreach (var (frame, x) in new[] { (27, -150), (81, 160) })
            book.Get(BOSS_NEWGAME_CANON_TO_END_NOT_STORY.id!).Put(kiss).From(frame).At(x * 0.3f, 100).Scale(0.4f)
                .To(frame + 20, Ease.EaseOutQuad).At(x, 110).Scale(1)
                .To(6 * BEAT).Alpha(0.2f);
        drawGround(book);
        StampInkArt.Draw(book);
        StampRollerArt.Draw(book);
        stamp.Waits("BOSS_NEWGAME_P");
    }

    /// <summary>
    /// Writes a key every two beats, wind and windr by turns, and closes with tree one past the
    /// end. For 1404 frames that is 54 wind, 108 windr and so on to 1350 wind, then 1405 tree. With
    /// 54 frames or fewer only the closing tree is left.
    /// </summary>
    static string sway(int frames)
    {
        var line = "";
        for (var (i, frame) = (0, 2 * BEAT); frame < frames; frame += 2 * BEAT, i++) line += $"{frame} {(i % 2 == 0 ? "wind" : "windr")} ";
        return line + $"{frames + 1} tree";
    }

    /// <summary>The print: only its outline, as large as itself. And the ground that it comes down on.</summary>
    static void drawGround(Document book)
    {
        const float size = 0.625f;
        // An outline is scaled about its own origin, so its distance from the middle has to shrink
        // as well: -96 becomes -60. The offsets -96, 0 and 96 and the knob's turn of -7 repeat
        // those in build, and the print no longer fits the stamp if only one side is changed.
        static VectorShape line(string outline, float y, float turn = 0) =>
            new(Cuts.Out(outline).At(0, y * size, turn, size, size)) { Fill = Alpha(Rest, 0.22f), Stroke = Rest, StrokeWidth = 5 };
        book.Symbol(BOSS_NEWGAME_TOWER_FLOOR_ANIM).Put(new Sketch().Add(line(KNOB, -96, -7)).Add(line(BLOCK, 0)).Add(line(SOLE, 96)));

        var crack = Cuts.Out("-340 0, -210 -26, -90 -8, 0 -34, 110 -10, 230 -30, 340 0, 220 40, 60 28, -80 46, -230 30");
        book.Symbol(BOSS_NEWGAME_GROUND_PATCH_ANIM).Put(new Sketch(crack, Layer2).Fill(crack.At(0, 8, 0, 0.7f, 0.6f), Layer1)).At(0, 20);
        // The hole uses the outline of the patch, but with a wider inner part and an ellipse in
        // the ground colour on top.
        var hole = new Sketch(crack, Layer2).Fill(crack.At(0, 8, 0, 0.8f, 0.8f), Layer1).Fill(Outline.Ellipse(170, 22).At(0, 6), Ground);
        book.Symbol(BOSS_NEWGAME_GROUND_ANIM).Put(hole).At(0, 20);
    }
}
