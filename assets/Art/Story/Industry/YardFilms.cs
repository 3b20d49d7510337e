/*
 * Makes three films around the tower yard: a horn that looks out of a pipe, a heap of friends that
 * falls from the sky, and the press at its harp tree. DrawHorn and DrawHeap return their symbols
 * for the caller to place, while DrawGuitar files its scene under a game animation id. In each one
 * the poses are texts of frame numbers and names, and the paths, sounds and camera are keyed to
 * the same frames by constants. The order in which pieces are put decides what covers what.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using static Qvx.Assets.TowerYardArt;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>How one arrives before the tower: all clear, three slams, somebody who plays the harp alone, and a heap of friends.</summary>
static class YardFilms
{
    /// <summary>
    /// UP is when the horn stops peeking and gets ready to rise. SLAMS is the length of the film,
    /// and its last pose, oh, falls exactly there.
    /// </summary>
    const int UP = 82, SLAMS = 225;
    /// <summary>
    /// Each toot needs its turning pose 4 to 8 frames earlier, so the first can't come before 97:
    /// the pose up! is at 92. Toots may be closer than the 40 frames a sound lasts; the sounds then
    /// overlap.
    /// </summary>
    static readonly int[] TOOTS = [102, 123, 136, 156];

    /// <summary>The horn looks out of a pipe, in all directions, and says that nobody is there.</summary>
    public static Symbol DrawHorn(Document book)
    {
        var scene = book.Symbol("YARD_HORN_FILM", SLAMS);
        // The names at the left are the words used in the acting text below, so rename them in
        // both places.
        var horn = new Figure(book, "YARD_HORN", new Poses("""
            down    squash 0.1 lid 1 smile 0.2 open 0
            up      squash -0.1 lid 0 smile 0.8 open 0.3 looky -0.4
            peekl   squash 0 lid 0 lookx -1
            peekr   squash 0 lid 0 lookx 1
            left    turn -22 lookx -1 lid 0.1 smile 0.2 open 0
            right   turn 22 lookx 1 lid 0.1 smile 0.2 open 0
            toot    squash -0.18 size 0.12 lid 0.7 smile 0.2 open 1.3
            proud   turn -6 lid 0.4 smile 1 open 0 looky -0.2
            oh      lid 0 pupil -0.5 smile -0.6 open 0.4 mouth -0.5 looky -1 squash 0.14
            """)) { Edge = ParadiseArt.Land.Edge, Thickness = 9 };
        horn.Add("stem", "-12 0, 12 0, 17 240, -17 240", 0xFF3F9A80);
        // The bell goes in front of the stem, and eyes and mouth are tied to it by its name.
        horn.InFront().Add("bell", Outline.Star(9, 92, 70).Soft(20), ParadiseArt.Land.Top).Shade(Outline.Circle(52), 0xFFE8B76A);
        horn.Eye("bell", -19, -12, 11, -1, ParadiseArt.Land.Top, true).Eye("bell", 19, -12, 11, 1, ParadiseArt.Land.Top, true)
            .Mouth("bell", 0, 18, 34, ParadiseArt.Land.Edge);
        // At y 30 and half size the bell is hidden in the pipe. At -72 and scale 0.8 its eyes lie
        // near -82, above the pipe's rim at -62, but its mouth lies near -58, behind it. That is
        // why only the eyes look out before the horn rises to -170.
        scene.Act(horn, 1, SLAMS, $"1 down 12 peekl 32 peekl 40 peekr 56 peekr 66 down {UP} down "
            + $"{UP + 10} up! {TOOTS[0] - 4} left {TOOTS[0]} toot! {TOOTS[1] - 6} right {TOOTS[1]} toot! {TOOTS[2] - 4} "
            + $"left {TOOTS[2]} toot! "
                + $"{TOOTS[3] - 8} right {TOOTS[3]} toot! 180 proud~ {SLAMS - 10} proud {SLAMS} oh")
            // first only its eyes
            .At(0, 30).Scale(0.5f).Hold(6).To(20, Ease.EaseOutBack).At(0, -72).Scale(0.8f).Hold(58).To(66, Ease.EaseInQuad).At(0, 30).Scale(0.5f).Hold(UP - 6)
            .To(UP + 8, Ease.EaseOutBack).At(0, -170).Scale(0.8f).Hold(SLAMS);
        foreach (var toot in TOOTS) scene.Put(Triangles.Sound(book)).During(toot, toot + 39).At(0, -170).Scale(1.5f);
        // The pipe is put after the horn, or it would hide nothing.
        scene.Put(new Sketch(Outline.Bar(-62, -46, 124, 300), Tower.Tone(1.6f)).Fill(Outline.Bar(18, -46, 26, 300), Tower.Tone(2.3f))
            .Fill(Outline.Bar(-76, -62, 152, 34), Tower.Tone(0.9f)));
        scene.Put(book.Place(), "camFollowMc").At(0, -130).Scale(0.6f).To(UP - 10).At(0, -150).Scale(0.7f).Hold(SLAMS - 50).To(SLAMS).At(230, -170).Scale(0.9f);
        return scene.Stop(1, SLAMS);
    }

    /// <summary>Courage is a heap: out of the sky, one on the other.</summary>
    public static Symbol DrawHeap(Document book)
    {
        // The friends slide off the heap after ears and have to stand in their row before flip,
        // when the first one leaps.
        const int ears = 187, flip = 345, frames = 407;
        var scene = book.Symbol("YARD_HEAP", frames);
        // The letter lands at 120, is flat at 126 and springs back by 142. It is put first, so the
        // pinwheel and the friends, who come later, lie on top of it.
        var letter = scene.Act(FriendArt.Letter(book), 60, frames - 1,
            $"60 emptywhee 118 emptywhee 122 parcel! {ears - 6} parcel {ears} emptyear~ 230 emptypeek 280 emptyhappy~ "
                + Round(300, flip, 8, "emptyrunl", "emptyrunr") + $"{flip} emptyhappy {frames} emptyhappy")
            .Scale(0.5f).At(40, -900).To(120, Ease.EaseInQuad).At(30, -60).To(126, Ease.EaseOutQuad).Scale(0.6f, 0.36f).To(142, Ease.EaseOutBack).Scale(0.5f);
        letter.HopsTo(280, flip, -330, -62, 16, 26);
        scene.Act(PinwheelArt.Pinwheel(book), 84, frames - 1, $"84 flip 140 flip 144 lands! 180 droop {ears} sad 250 happy 300 up 330 upr {frames} happy")
            .At(190, -980).Turn(-300).To(144, Ease.EaseInQuad).At(92, -104).Turn(-720).Hold(250).To(300).At(240, -160).To(frames - 6).At(420, -250);
        for (var i = 0; i < 4; i++)
        {
            // They land at 152, 164, 176 and 188, after the pinwheel at 144, and later stand at x
            // 0, 42, 84 and 126. The last must be down before his hop at ears + 13, frame 200.
            int lands = 152 + i * 12, stands = i * 42;
            var piece = scene.Put(book.Player(i + 1, 20)).During(100 + i * 8, frames - 1).At(-60 + i * 60, -1000).Turn(i * 90)
                .To(lands, Ease.EaseInQuad).At(-20 + i * 26, -150 - i % 2 * 24).Turn(360)
                .HopsTo(ears + 4 + i * 3, ears + 34 + i * 3, -150 + i * 100, -18, 30, 60);
            piece.HopsTo(290 + i * 5, flip - 6, stands, -18, 20, 30);
            // three of them step behind the first, and somebody leaps over all
            if (i == 0) piece.Hold(flip).To(flip + 30, Ease.EaseOutQuad).At(60, -200).Turn(720).To(frames - 2, Ease.EaseInQuad).At(0, -18).Turn(1080);
            else piece.To(frames - 14, Ease.EaseInOutSine).At(i * 8, -18).To(frames - 1).Scale(0.3f);
        }
        // Begins one frame after the letter hits the ground and runs for exactly the length of the
        // puff.
        scene.Put(book.Once("TOWER_DUST", puff => puff.Smoke(150, Tower.Top), Puffs.FRAMES)).During(121, 120 + Puffs.FRAMES).At(30, -10).Scale(1.6f);
        scene.Put(book.Place(), "camFollowMc").At(40, -260).Scale(0.9f).To(118).At(40, -190).Scale(0.8f).To(126, Ease.EaseOutQuad).At(40, -120).Scale(0.62f)
            .Hold(280)
            .To(frames - 10).At(0, 0).Scale(1).Hold(frames);
        return scene.Stop(1, frames);
    }

    /// <summary>Far up the press plays the harp tree. A string breaks; it ties it, with a bow as on its own tie, and goes on. Then it sees them.</summary>
    public static void DrawGuitar(Document book)
    {
        // Five notes 14 frames apart, from top at 130, fill the time up to breaks at 200. Moving
        // one of the two changes how many strings sound. The camera also arrives at top, with the
        // first note.
        const int climbs = 11, top = 130, breaks = 200, ties = 232, sees = 318, thunder = 380, frames = 381;
        const float floor = 140, tree = -210, harp = 470;
        var scene = book.Symbol(FX_INDUSTRY_PART4_BOSS, frames);
        new Plane(scene, Tower, 1.9f).Tree(tree, floor, harp, 3, false);
        // The strings are asked for with the same height and the same 3 as the tree, so that they
        // hang from its branches. Their numbers are counted from its foot, hence the tree and
        // floor added below.
        foreach (var (i, (at, high, tall)) in Plants.Strings(harp, 3).Index())
        {
            float x = tree + at, hangs = floor + high, ends = hangs + tall;
            // The bar is drawn downward from its own 0, so a turn swings it about its upper end,
            // which the broken string needs.
            var line = scene.Put(new Sketch(Outline.Bar(-3, 0, 6, tall), Cream)).At(x, hangs);
            // String i sounds at 130 + 14 * i and again 70 frames later, but the second time is
            // never before breaks. So the first five sound once each, and further ones would stay
            // still.
            for (var note = top + i * 14; note < breaks; note += 70) shiver(line, note);
            if (i == 2)
            {
                line.Until(breaks);
                // The stub is 45 percent of the string and the lower part begins at 48 percent.
                // The bow sits at 46 and covers the gap. The stub hangs still again at ties, just
                // as the bow pops up.
                var end = scene.Put(new Sketch(Outline.Bar(-3, 0, 6, tall * 0.45f), Cream)).From(breaks).At(x, hangs).Turn(0);
                end.To(breaks + 8, Ease.EaseOutQuad).Turn(46).To(breaks + 24).Turn(-20).To(ties).Turn(0);
                scene.Put(new Sketch(Outline.Bar(-3, 0, 6, tall * 0.5f), Cream)).From(ties + 4).At(x, ends - tall * 0.52f);
                scene.Put(new Sketch().Card(Outline.Polygon(-30, -16, 0, -4, 30, -16, 30, 16, 0, 4, -30, 16).Soft(5), GuestArt.MINT, GuestArt.MINT_EDGE, 5))
                    .From(ties)
                    .At(x, ends - tall * 0.54f).Pops(ties);
            }
        }
        scene.Put(FeastArt.Crown(book)).Scale(0.7f).At(tree + 196, floor - 414).Turn(-12);
        // The press plucks from 130 to 200 and again from 276 to 304, with the break and the knot
        // between. Its poses and the string's keys share breaks and ties.
        scene.Act(PressArt.Guillotine(book), 1, frames, $"1 sigh {top - 10} sigh " + plucks(top, breaks)
            + $"{breaks} what! {breaks + 20} what {ties} look~ {ties + 36} look "
                + plucks(ties + 44, sees - 14) + $"{sees} lookr~ {sees + 30} lookr {thunder - 8} grown! {frames} grown")
            .Scale(GuestArt.GROWN).At(150, floor - 178);
        // five notes come down to the friends, and the sixth is crooked
        for (var i = 0; i < 6; i++)
        {
            // The sixth sound starts at 130 + 5 * 14 = 200, the very frame in which the string
            // breaks, and is stretched for that reason.
            var from = top + i * 14;
            scene.Put(Triangles.Sound(book)).During(from, from + 39).At(tree + 60 + i * 24, floor - 190).Scale(i == 5 ? 1.3f : 0.8f, 0.8f).Turn(i * 4);
        }
        // up along the tower, faster and faster
        scene.Put(book.Place(), "camFollowMc").At(1130 - TOP_X, 160 - TOP_Y).Scale(1).Hold(climbs).To(60, Ease.EaseInQuad).At(-700, 900).Scale(1.1f)
            .To(top, Ease.EaseOutQuad).At(0, -40).Scale(0.8f).Hold(breaks - 10).To(ties).At(-110, -10).Scale(0.5f).Hold(ties + 36)
            .To(sees - 10).At(20, -50).Scale(0.7f).To(thunder, Ease.EaseInQuad).At(110, -60).Scale(0.48f);
        // Stops on frame 381, one after the camera has reached its last place at thunder.
        scene.Stop(1, frames);

        static string plucks(int from, int to) => Round(from, to, 14, "lookr", "look");
        static void shiver(Piece line, int at)
        {
            // The resting place is read before new keys are added, as the last key changes with
            // them. The hold keeps the string still until the note, and after 9 frames it is back
            // where it began, so that the next call finds the same x.
            var x = line.Keys[^1].X;
            var y = line.Keys[^1].Y;
            line.Hold(at).To(at + 2, Ease.Linear).At(x + 6, y).To(at + 5, Ease.Linear).At(x - 5, y).To(at + 9, Ease.Linear).At(x, y);
        }
    }
}
