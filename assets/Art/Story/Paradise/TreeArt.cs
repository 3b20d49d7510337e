/*
 * Builds the scene in which the press kicks the crown, tears out the harp tree and the isle folds
 * flat. Draw lays the feast and puts it, with the hole and the letter, into one isle symbol, so
 * that folding this symbol folds them too. Tree and press are laid over it in the outer scene and
 * escape upwards. Those two are animated separately but meet at the same frames, six tugs from
 * RIPS on and the tearing at OUT, so their timing must be changed together.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The table is empty. The press finds the drum with the crown and does not know whose it is. Then it takes the harp tree in its jaws and pulls,
/// and the isle folds up like a book that somebody has shut.
/// </summary>
static class TreeArt
{
    /// <summary>
    /// The six tugs take 20 frames each from RIPS, the last ending at 342. OUT has to come after
    /// that, or the keys of tree and press would run backwards.
    /// </summary>
    const int FRAMES = 690, KICKS = 120, BITES = 206, RIPS = 224, OUT = 350, FOLDS = 400;
    /// <summary>
    /// HIGH sets the press so that a point 250 below its origin comes to y 12 at its grown scale;
    /// another scale keeps its foot there. DRUM_X turns a place at the table into one measured from
    /// the tree.
    /// </summary>
    const float HIGH = 12 - 250 * GuestArt.GROWN, DRUM_X = FeastArt.BIG_X - FeastArt.TREE_X, JAWS_X = -36, MIDDLE = 60, TONE = 0.7f;

    static Land land => ParadiseArt.Land;

    public static Symbol Draw(Document book)
    {
        var feast = book.Symbol("PARADISE_FEAST_LAID");
        FeastArt.Lay(feast, false);
        var scene = book.Symbol("PARADISE_TREE_BREAKS", FRAMES);
        // everything on the card goes with it
        var isle = book.Symbol("PARADISE_ISLE_SHUTS", FRAMES);
        // Raised by MIDDLE here and lowered by MIDDLE where the isle is placed, so nothing seems
        // to move. It puts the isle's origin 60 below the tree's foot, and that is the line it
        // folds about.
        isle.Put(feast).At(-FeastArt.TREE_X, -FeastArt.BACK - MIDDLE);
        drawHole(isle);
        drawLetter(book, isle);
        // what a clip holds plays by itself: before the scene there is only the isle
        scene.Put(feast).At(-FeastArt.TREE_X, -FeastArt.BACK).Until(1);
        // For the first frame alone; from the second on the tree of drawTree stands in the same
        // spot with the same measures.
        new Plane(scene, land, TONE).Tree(0, 0, 430, 3).Until(1);
        // It swells a little up to 450, then is pressed to a twentieth of its height by 590 while
        // it sinks.
        scene.Put(isle)
            .From(2).At(0, MIDDLE)
            .Hold(FOLDS)
            .To(FOLDS + 50).Scale(1, 1.06f)
            .To(FOLDS + 190, Ease.EaseInQuad).Scale(0.96f, 0.05f).At(0, 210)
            .Hold(FRAMES);
        drawTree(book, scene);
        drawPress(book, scene);
        scene.Put(book.Place(), "camFollowMc").At(-420, -120).Scale(1).To(60).At(-470, -90).Scale(0.9f).Hold(KICKS).To(BITES - 10).At(-20, -170).Scale(1)
            .To(RIPS).At(20, -170).Scale(0.9f).To(OUT).At(40, -190).Scale(1.12f).Hold(FRAMES);
        return scene.Stop(FRAMES);
    }

    static void drawHole(Symbol isle)
    {
        var hole = new Sketch(Outline.Ellipse(96, 20), land.Tone(5)).Fill(Outline.Ellipse(80, 13).At(0, 5), Ink);
        // It opens under the tree as the tugs begin and springs wide just after OUT, when the
        // roots are free. The -56 and the isle's 60 leave it 4 below the tree's foot.
        isle.Put(hole).At(0, -56).From(RIPS + 20).Scale(0.2f).To(OUT).Scale(0.7f).To(OUT + 10, Ease.EaseOutQuad).Scale(1.2f).To(OUT + 20).Scale(1);
    }

    /// <summary>All five look on, from as far away as the isle allows.</summary>
    static void drawLetter(Document book, Symbol isle) => isle.Act(LetterArt.Full(book), 1, FRAMES,
            $"1 sad {KICKS} sad {KICKS + 10} scared! {RIPS} scared " + Round(RIPS + 8, OUT - 8, 14, "scared", "sad")
                + $"{OUT} scared! {OUT + 40} scared {OUT + 60} sad {FRAMES} slump")
        .Scale(LetterArt.SIZE).At(400, -62).Hold(OUT).HopsTo(OUT, OUT + 20, 430, -62, 20, 60);

    static void drawTree(Document book, Symbol scene)
    {
        var harp = book.Symbol("PARADISE_HARP", FRAMES);
        // The last argument leaves the strings out, since they are put in one by one below in
        // order to snap.
        new Plane(harp, land, TONE).Tree(0, 0, 430, 3, false);
        // one string after the other snaps
        foreach (var (i, (x, top, length)) in Plants.Strings(430, 3).Index())
        {
            // One string every 24 frames, the first at 238. A string hangs from its top end, so
            // the shrinking draws it upwards, and they curl left and right by turns.
            var frame = RIPS + 14 + i * 24;
            harp.Put(new Sketch(Outline.Bar(-3, 0, 6, length), Cream)).At(x, top)
                .Hold(frame)
                .To(frame + 4, Ease.EaseOutQuad).Turn(i % 2 == 0 ? 40 : -34).Scale(1, 0.5f)
                .To(frame + 16).Turn(i % 2 == 0 ? -18 : 14).Scale(1, 0.34f).To(frame + 30).Turn(i % 2 == 0 ? 6 : -5);
        }
        // the crown that nobody wore
        harp.Put(FeastArt.Crown(book)).Scale(0.86f).At(DRUM_X, -24)
            .Hold(KICKS)
            .To(KICKS + 26, Ease.EaseOutQuad).At(-160, -620).Turn(300)
            .To(KICKS + 46, Ease.EaseInQuad).At(190, -400).Turn(376)
            .To(KICKS + 54).Turn(364).To(KICKS + 62).Turn(372);
        var roots = new Sketch { Detail = 0.7f };
        // Five roots spread 44 apart at their tips, the middle one longest: they reach down to 56,
        // 70, 84, 70 and 56.
        for (var i = 0; i < 5; i++) roots.Fill(Curves.Limb(0, -8, (i - 2) * 26, 30, (i - 2) * 44, 84 - MathF.Abs(i - 2) * 14, 26, 5), land.Tone(TONE));
        // Shown 30 frames before the tree comes out, so they are already there when it lifts.
        harp.Put(roots).At(0, 0).From(OUT - 30);
        var tree = scene.Put(harp).From(2).Hold(RIPS);
        for (var i = 0; i < 6; i++)
        {
            var frame = RIPS + i * 20;
            // Each tug leans the tree further and lets it sink back by 4 degrees, so it gains 3 a
            // time: 6 to 2, then 9 to 5, up to 21 to 17.
            tree.To(frame + 8, Ease.EaseOutQuad).Turn(6 + i * 3).At(0, -i * 4).To(frame + 18).Turn(2 + i * 3);
        }
        tree.To(OUT, Ease.EaseInQuad).Turn(18).At(-10, -40).To(OUT + 16, Ease.EaseOutQuad).Turn(34).At(-20, -190).To(OUT + 40).Turn(28).At(-20, -170)
            .Hold(440).To(FRAMES, Ease.EaseInQuad).At(-60, -900).Turn(40);
    }

    static void drawPress(Document book, Symbol scene)
    {
        var moves = "1 raise 14 drop! 34 drop 46 look~ 70 look 78 sigh~ 104 sigh 112 raise 120 drop! 136 drop 150 lookr~ 170 lookr 190 raise "
            + $"{BITES} drop! ";
        // Six rounds, at 224 up to 324, to match the six tugs: jaws shut on the pull, a puzzled
        // look as it eases.
        for (var frame = RIPS; frame < OUT - 20; frame += 20) moves += $"{frame} drop {frame + 8} what ";
        moves += $"{OUT} grown! {FRAMES} grown";
        // It comes down on the drum at KICKS, the very frame at which the crown starts to fly in
        // drawTree, and has its jaws at the trunk by BITES.
        var press = scene.Act(PressArt.Guillotine(book), 1, FRAMES, moves).Scale(GuestArt.GROWN).At(DRUM_X + 330, -900)
            .To(14, Ease.EaseInQuad).At(DRUM_X + 250, HIGH)
            .Hold(104).To(112, Ease.EaseOutQuad).At(DRUM_X + 230, HIGH - 60).To(KICKS, Ease.EaseInQuad).At(DRUM_X + 200, HIGH)
            .HopsTo(162, BITES, JAWS_X, HIGH, 22, 110).Hold(RIPS);
        for (var i = 0; i < 6; i++)
        {
            var frame = RIPS + i * 20;
            // The same frames as the tree's tugs, leaning the other way, so that the two seem to
            // pull on each other.
            press.To(frame + 8, Ease.EaseOutQuad).At(JAWS_X - 10, HIGH - 12).Turn(-4 - i).To(frame + 18).At(JAWS_X, HIGH).Turn(-1);
        }
        // From here the keys are again those of the tree, up to the shared flight from 440 on.
        press.To(OUT, Ease.EaseInQuad).Turn(0).At(JAWS_X, HIGH).To(OUT + 16, Ease.EaseOutQuad).At(JAWS_X, HIGH - 90).To(OUT + 40).At(JAWS_X, HIGH - 60)
            .Hold(440).To(FRAMES, Ease.EaseInQuad).At(JAWS_X - 20, -1000);
    }
}
