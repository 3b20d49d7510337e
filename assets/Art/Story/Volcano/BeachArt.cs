/*
 * Builds two beach scenes: DrawIntro drops the hero, three friends and a coconut, and DrawFriend
 * lets the letter arrive, take the friends aboard, flee from the spoons and sit down on a crab.
 * Both are long timelines of frames set by hand; a pose, a leap, a spoon and the camera meet only
 * because they name the same frames. The intro counts x from the hero, the second scene from a
 * point X - FRIEND_X = -103 away, and that offset joins the end of one to the start of the other.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Four pieces of card fall onto a beach. Then the letter sails down like a leaf, and tries the sea with a toe.</summary>
static class BeachArt
{
    /// <summary>Where the hero lands. The spoons come up beyond the isle.</summary>
    public const float X = 640, FRIEND_X = 743;
    // its whoosh begins at 183
    const int LANDS = 210, COCONUT = 265, FRAMES = 343;
    const int SAILS = 96, ABOARD = 200, TOE = 258, FRIEND_FRAMES = 690, SITS = 520;
    const float HIGH = 82;

    /// <summary>The hero's friends, beside it.</summary>
    static readonly (int Player, float X, float Y)[] OTHERS = [(2, -84, 6), (3, 84, 10), (4, 150, 2)];

    public static Symbol DrawIntro(Document book)
    {
        var scene = book.Symbol("BEACH_INTRO", FRAMES);
        falls(scene.Put(book.Player(1, 20)), 0, 0, LANDS);
        foreach (var (player, x, y) in OTHERS)
        {
            var piece = scene.Put(book.Player(player, 20));
            falls(piece, x, y, LANDS + player * 9 - 8, player == 2 ? 900 : 720);
            // one stands on its head, and nobody helps
            if (player == 2)
            {
                // Turn 900 is two and a half turns, so player 2 has landed upside down. The kicks
                // begin at 241, just after falls has finished its bounce at 240, and tip it 16
                // degrees either way. Turn 1080, three whole turns, puts it on its feet.
                for (var kick = 0; kick < 6; kick++)
                    piece.Hold(LANDS + 31 + kick * 10).To(LANDS + 36 + kick * 10, Ease.Linear).Turn(900 + (kick % 2 == 0 ? 16 : -16));
                piece.Hold(LANDS + 93).To(LANDS + 101, Ease.EaseOutQuad).At(x, y - 40).Turn(990).To(LANDS + 109, Ease.EaseInQuad).At(x, y).Turn(1080);
            }
            if (player == 4) piece.Hold(COCONUT).To(COCONUT + 2, Ease.Linear).Scale(1.4f, 0.4f).At(x, y + 10).To(COCONUT + 26).Scale(1).At(x, y);
        }
        var nut = new Sketch().Card(Outline.Circle(17), 0xFF8A5A3C, 0xFF5C3826, 5).Fill(Outline.Circle(3).At(-5, -4), Ink)
            .Fill(Outline.Circle(3).At(5, -4), Ink);
        // OTHERS[2] is player 4, the one that the loop above squashes at COCONUT. Reordering
        // OTHERS would drop the nut on somebody else.
        var (nutX, nutY) = (OTHERS[2].X, OTHERS[2].Y);
        scene.Put(nut).From(COCONUT - 40).At(nutX + 30, -900).To(COCONUT, Ease.EaseInQuad).At(nutX, nutY - 30).Turn(200)
            .To(COCONUT + 16, Ease.EaseOutQuad).At(nutX + 50, nutY - 110).Turn(420).To(COCONUT + 32, Ease.EaseInQuad).At(nutX + 106, nutY + 6).Turn(620)
            .To(COCONUT + 44, Ease.EaseOutQuad).At(nutX + 140, nutY - 16).Turn(760).To(COCONUT + 56, Ease.EaseInQuad).At(nutX + 176, nutY + 10).Turn(900)
            .To(FRAMES, Ease.EaseOutQuad).At(nutX + 290, nutY + 60).Turn(1300);
        var dust = book.Once("BEACH_DUST", puff => puff.Smoke(90, WaxSeaArt.Land.Top), Puffs.FRAMES);
        scene.Put(dust).At(0, 16).During(LANDS, LANDS + Puffs.FRAMES - 1);
        foreach (var (player, x, y) in OTHERS) scene.Put(dust).At(x, y + 16).During(LANDS + player * 9 - 8, LANDS + player * 9 - 9 + Puffs.FRAMES);
        scene.Put(book.Place(), "camFollowMc").At(0, -110).Scale(1)
            .To(66).At(-820, -140).Scale(1.1f)
            .Hold(80)
            .To(150).At(-20, -150).Scale(1)
            .To(LANDS).At(20, -110).Scale(0.8f)
            .Hold(COCONUT - 20).To(COCONUT + 20).At(60, -90).Scale(0.7f).Hold(FRAMES);
        return scene.Stop(FRAMES);
    }

    /// <summary>
    /// Gives a piece its whole arrival: it appears 46 frames before frame, high up and 160 to the
    /// right, and has stopped bouncing at frame + 20. Keys added afterwards have to come later than
    /// that, as for player 4: down at 238, still at 258, hit at 265.
    /// </summary>
    static void falls(Piece piece, float x, float y, int frame, float turns = 720) =>
        piece.From(frame - 46).At(x + 160, -1000).To(frame, Ease.EaseInQuad).At(x, y).Turn(turns)
            .To(frame + 3, Ease.EaseOutQuad).Scale(1.2f, 0.74f).To(frame + 12).Scale(0.96f, 1.06f).To(frame + 20).Scale(1);

    public static Symbol DrawFriend(Document book)
    {
        var scene = book.Symbol("BEACH_FRIEND", FRIEND_FRAMES);
        drawSpoons(book, scene);
        var crab = drawCrab(book);
        // under whoever sits down without looking
        scene.Put(crab).From(300).Scale(0.9f).At(-260, 14).To(440, Ease.Linear).At(10, 8)
            .Hold(SITS).To(SITS + 4).Scale(1.2f, 0.3f).Hold(SITS + 12).To(SITS + 18, Ease.EaseOutQuad).Scale(0.9f)
            .To(SITS + 100, Ease.Linear).At(-460, 20).Until(SITS + 100);
        drawLetter(book, scene);
        foreach (var (i, (player, x, y)) in OTHERS.Index())
        {
            // into its pocket
            var piece = scene.Put(book.Player(player, 20)).Until(ABOARD - 20 + i * 8).At(X - FRIEND_X + x, y);
            // The second hop ends on the frame where Until takes the piece away: 180, 188 and 196.
            // So all three are gone before ABOARD at 200, when the letter leaves its empty poses.
            piece.HopsTo(SAILS + 10 + i * 6, ABOARD - 46 + i * 8, 150, 4, 18, 40).HopsTo(ABOARD - 46 + i * 8, ABOARD - 20 + i * 8, 190 + i * 30, -124, 26, 90);
        }
        // Takes up the view where the intro left it: x 60 at scale 0.7 there is 60 - 103 = -43
        // here. It ends at -103, where the hero stands.
        scene.Put(book.Place(), "camFollowMc").At(-43, -90).Scale(0.7f).Hold(8).To(70).At(110, -150).Scale(0.86f).To(ABOARD).At(170, -90).Scale(0.76f)
            .To(TOE).At(300, -60).Scale(0.72f).To(300).At(360, -70).Scale(0.84f).To(470).At(470, -90).Scale(1.04f).To(SITS).At(120, -90).Scale(0.72f)
            .Hold(SITS + 60).To(FRIEND_FRAMES - 8).At(-103, -110).Scale(1);
        return scene.Stop(FRIEND_FRAMES);
    }

    static void drawLetter(Document book, Symbol scene)
    {
        var letter = FriendArt.Letter(book, 2, 3, 4);
        // Where the letter sits down. The crab stops at x 10, so the two have to be moved
        // together.
        const float x = 8;
        // later visits find it like this
        scene.Put(letter.Play(book.Symbol("BEACH_WAITS", 120), "1 happy 31 calm 61 happy 91 calm 121 happy"))
            .From(FRIEND_FRAMES - 1).Scale(LetterArt.SIZE).At(x, -HIGH);
        // Acts until frame 688; at 689 the waiting loop takes over at the same place and size.
        // Script and path have to agree: scared! at 270, 370 and 470 goes with the leaps that
        // start at 268, 368 and 468, and those are the frames for which drawSpoons raises its
        // spoons.
        scene.Act(
            letter, 1, FRIEND_FRAMES - 2,
            $"1 emptyfloats {SAILS - 8} emptyfloats {SAILS} emptyoh! {SAILS + 34} emptyhappy {ABOARD - 6} emptykind {ABOARD} happy! {ABOARD + 20} runr "
            + $"{ABOARD + 30} runl "
                + $"{ABOARD + 40} runr {TOE - 8} calm {TOE} brave~ {TOE + 10} brave 270 scared! 300 scared 330 calm 356 calm 370 scared! 400 scared "
                + $"440 sad 470 scared! "
                + $"{SITS - 14} runr {SITS} asleep! {SITS + 10} asleep {SITS + 14} leaps! {SITS + 36} leaps {SITS + 44} slump~ {SITS + 90} slump "
                + $"{SITS + 120} calm {FRIEND_FRAMES - 2} happy")
            .Scale(LetterArt.SIZE).At(500, -900).Turn(-24)
            // like a leaf
            .To(30).At(40, -640).Turn(22).To(56).At(400, -400).Turn(-20).To(78).At(130, -210).Turn(14).To(SAILS, Ease.EaseInQuad).At(220, -HIGH).Turn(0)
            .Hold(ABOARD + 16).To(TOE - 10, Ease.Linear).At(270, -HIGH).To(TOE + 6).At(292, -HIGH + 4).Turn(14)
            .Hold(268).To(276, Ease.EaseOutQuad).At(240, -HIGH - 60).Turn(-16).To(286, Ease.EaseInQuad).At(212, -HIGH).Turn(0)
            .Hold(368).To(376, Ease.EaseOutQuad).At(180, -HIGH - 70).Turn(-18).To(386, Ease.EaseInQuad).At(146, -HIGH).Turn(0)
            .Hold(468).To(478, Ease.EaseOutQuad).At(100, -HIGH - 90).Turn(-20).To(490, Ease.EaseInQuad).At(64, -HIGH).Turn(0)
            .To(SITS - 4).At(x, -HIGH - 16).To(SITS, Ease.EaseInQuad).At(x, -HIGH + 6)
            // it was not alone
            .Hold(SITS + 12).To(SITS + 24, Ease.EaseOutQuad).At(x + 6, -HIGH - 150).Turn(12).To(SITS + 38, Ease.EaseInQuad).At(x, -HIGH).Turn(0);
    }

    /// <summary>Three, each larger than the last, and each sings its note.</summary>
    static void drawSpoons(Document book, Symbol scene)
    {
        var spoon = SpoonArt.Spoon(book);
        foreach (var (frame, x, size) in new[] { (270, 367f, 0.8f), (370, 590f, 1.1f), (470, 813f, 1.5f) })
        {
            var piece = scene.Put(spoon).At(x, 240).Scale(size).During(frame - 6, SITS + 60);
            // A spoon shoots past its height and sinks back, both in proportion to size: at 0.8 it
            // reaches 96 above WAX and rests at 80.
            piece.To(frame + 8, Ease.EaseOutQuad).At(x, WaxSeaArt.WAX - 120 * size).To(frame + 20).At(x, WaxSeaArt.WAX - 100 * size);
            for (var i = 0; i < 3; i++) piece.To(frame + 30 + i * 12).Turn(i % 2 == 0 ? 9 : -9);
            piece.To(frame + 76).Turn(0).Hold(SITS + 20).To(SITS + 50, Ease.EaseInQuad).At(x, 280);
            // Both ends count, so this is 40 frames, one full run of Triangles.Sound.
            scene.Put(Triangles.Sound(book)).At(x, WaxSeaArt.WAX - 120 * size).Scale(size).During(frame + 6, frame + 45);
        }
    }

    static Symbol drawCrab(Document book) => book.Once("BEACH_CRAB", crab =>
    {
        const uint shell = 0xFF63B9C9, edge = 0xFF2F7488;
        foreach (var side in new[] { -1, 1 })
        {
            // On each side the middle leg swings to -6 while its neighbours swing to -50, so the
            // legs work against each other. At frame 10 they are back at -24, where they began,
            // and the walk can repeat.
            for (var leg = 0; leg < 3; leg++)
                crab.Put(new Sketch(Outline.Bar(-3, 0, 6, 20), edge)).At(side * (16 + leg * 9), 2).Turn(side * -24)
                    .To(5).Turn(side * (leg % 2 == 0 ? -50 : -6))
                    .To(10).Turn(side * -24);
            crab.Put(new Sketch(Outline.Circle(10), shell).Cut(Outline.Polygon(0, 0, side * 14, -10, side * 2, -16))).At(side * 42, -16);
            crab.Put(new Sketch(Outline.Bar(-2, -18, 4, 16), edge).Fill(Outline.Circle(6).At(0, -20), Cream)
                .Fill(Outline.Circle(3).At(0, -20), Ink)).At(side * 9, -8);
        }
        crab.Put(new Sketch().Card(Outline.Ellipse(34, 17), shell, edge, 5));
    }, 10);
}
