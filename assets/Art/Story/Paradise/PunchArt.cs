/*
 * Draws the scene in which a press flattens a horn blow by blow, and a second symbol in which a
 * letter swims in to fetch the four players. Draw gathers press, horn, dust and players in one
 * symbol; DrawRescue builds the letter in another of the same length. Neither calls the other:
 * they agree through the shared frame constants, chiefly ARRIVES, LAST and PRRT. BLOWS times the
 * press's poses, the horn's height and the players' hops, but the press's path and the dust repeat
 * its frames as plain numbers, which have to be moved with it.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The press flattens the horn, and the horn toots. It flattens it again; a smaller toot. Meanwhile something floats up to the four, backwards
/// and with its eyes shut.
/// </summary>
static class PunchArt
{
    /// <summary>When the friend is there, and when both scenes are over.</summary>
    const int ARRIVES = 824, FRAMES = 1152;
    const int COMES = 150, SCREAM = 913, LAST = 951, PRRT = 1070, GOES = 1126, TOOT = 46;
    /// <summary>
    /// SHORE and AWAY are x positions inside the rescue symbol, while GROUND is a height in the
    /// horn's scene; drawPlayers converts between the two.
    /// </summary>
    const float GROUND = 78, SHORE = 86, AWAY = -96;

    /// <summary>What is left of the horn after each blow, and to what height it gets up again.</summary>
    static readonly (int Frame, float Flat, float Up)[] BLOWS =
    [
        (374, 0.34f, 0.62f), (521, 0.22f, 0.46f), (605, 0.15f, 0.34f), (707, 0.12f, 0.26f), (739, 0.1f, 0.22f), (769, 0.09f, 0.18f), (797, 0.08f, 0.14f),
        (828, 0.06f, 0.2f), (LAST, 0.02f, 0.02f),
    ];

    static Land land => ParadiseArt.Land;

    public static Symbol Draw(Document book)
    {
        var scene = book.Symbol("PARADISE_PUNCHED", FRAMES);
        drawPress(book, scene);
        drawHorn(book, scene);
        // QuarrelArt asks for a symbol of this same name with the same smoke, so the two calls
        // have to stay alike.
        var dust = book.Once("PARADISE_DUST", puff => puff.Smoke(190, land.Top), Puffs.FRAMES);
        // The light blows at 739 and 797 raise no dust. The end frame of During counts as shown,
        // hence the minus 1.
        foreach (var (frame, size) in new[] { (COMES, 1.2f), (374, 1f), (521, 1f), (605, 1f), (707, 0.6f), (769, 0.6f), (828, 0.7f), (LAST, 1.5f) })
            foreach (var side in new[] { -1, 1 }) scene.Put(dust).At(side * 190, 6).Scale(size).During(frame, frame + Puffs.FRAMES - 1);
        drawPlayers(book, scene);
        return scene.Stop(FRAMES);
    }

    static void drawPress(Document book, Symbol scene)
    {
        // Taking off 250 at the press's scale keeps the point 250 below its origin at y 14,
        // whatever GROWN is.
        const float high = 14 - 250 * GuestArt.GROWN;
        var moves = $"2 raise {COMES} drop! {COMES + 30} drop {COMES + 46} look {COMES + 90} look {COMES + 104} lookr 300 lookr 316 what! 340 what ";
        // The quick blows from 739 to 828 get just a raise and a drop, the others a longer look
        // afterwards. LAST adds nothing here, because the text after the loop writes its poses.
        foreach (var (frame, _, _) in BLOWS)
            moves += frame is > 707 and <= 828 ? $"{frame - 14} raise {frame} drop " : frame == LAST ? ""
                : $"{frame - 22} raise {frame} drop! {frame + 26} drop {frame + 40} what ";
        // it waits a moment whether that was all
        moves += $"850 drop 866 what~ {SCREAM - 8} what {SCREAM} grown! {LAST - 12} grown {LAST} drop! {LAST + 40} drop {LAST + 62} sigh~ "
            + $"{PRRT - 30} sigh {PRRT - 20} lookr {PRRT} lookr "
            + $"{PRRT + 10} what! {GOES - 10} what {GOES} raise {FRAMES} raise";
        var press = scene.Act(PressArt.Guillotine(book), 2, FRAMES, moves).Scale(GuestArt.GROWN).At(500, -1500)
            .Hold(COMES - 26)
            .To(COMES, Ease.EaseInQuad).At(190, high);
        // onto it
        void jump(int frame, float x, float up) =>
            press.Hold(frame - 30).To(frame - 12, Ease.EaseOutQuad).At((press.Keys[^1].X + x) / 2, high - up).To(frame, Ease.EaseInQuad).At(x, high);
        // The arc's top lies halfway between the newest key's x and the target, so jumps must be
        // added in order of time: from 190 to 16 it is at x 103. The next two start and end at 16
        // and go straight up and down.
        jump(374, 16, 230);
        foreach (var (frame, up) in new[] { (521, 90f), (605, 120f) }) jump(frame, 16, up);
        // These blows are too close for jump, which holds from 30 frames ahead: for 797 that would
        // be 767, before the landing at 769.
        foreach (var frame in new[] { 707, 739, 769, 797, 828 })
            press.Hold(frame - 12).To(frame - 5, Ease.EaseOutQuad).At(16, high - 40).To(frame, Ease.EaseInQuad).At(16, high);
        press.Hold(SCREAM);
        // The odd step of 3 makes frame switch between odd and even, and so the press between x 9
        // and 23. An even step would leave it on one side.
        for (var frame = SCREAM; frame < LAST - 24; frame += 3) press.To(frame + 3, Ease.Linear).At(16 + (frame % 2 == 0 ? 7 : -7), high);
        press.To(LAST - 12, Ease.EaseOutQuad).At(16, high - 420).To(LAST, Ease.EaseInQuad).At(16, high + 8)
            // enough; it turns its back
            .Hold(LAST + 70).HopsTo(LAST + 70, PRRT - 24, 190, high, 24, 26)
            .Hold(GOES).To(GOES + 26, Ease.EaseOutQuad).At(-900, -1300).Turn(-30);
    }

    static void drawHorn(Document book, Symbol scene)
    {
        var horn = book.Once("PARADISE_HORN_OPEN", open => new Plane(open, land, 1).Horn(0, 0, 300, 110, 0.7f, true));
        var toot = drawToot(book);
        // The horn ends at LAST and the flat mat below starts at LAST + 1, so the two belong
        // together.
        var flower = scene.Put(horn).Until(LAST);
        // it trembles, and then it must say something
        for (var frame = COMES; frame < 290; frame += 6) flower.To(frame, Ease.Linear).Turn(frame % 4 == 0 ? 3 : -3);
        flower.To(296).Turn(0).Scale(1.1f, 0.86f).To(304, Ease.EaseOutQuad).Scale(0.94f, 1.1f).To(320).Scale(1);
        scene.Put(toot).At(90, -300).Scale(1.4f).During(304, 303 + TOOT);
        for (var i = 0; i < BLOWS.Length; i++)
        {
            var (frame, flat, up) = BLOWS[i];
            // Each blow also spreads it a little more, from 1.3 times its width at the first to
            // 1.7 at the last.
            flower.Hold(frame - 3).To(frame, Ease.Linear).Scale(1.3f + i * 0.05f, flat).Turn(0);
            var next = i + 1 < BLOWS.Length ? BLOWS[i + 1].Frame : FRAMES;
            if (frame == LAST) break;
            // With more than 60 frames to the next blow it lies flat for 44, otherwise for 12:
            // after 521 it rises at 565, after 707 at 719. The one at 828 waits until 868, when
            // the first player reaches the letter.
            var rises = frame == 828 ? 868 : frame + (next - frame > 60 ? 44 : 12);
            // It shoots up a fifth too high, then settles. The minimum ends this before the next
            // blow's Hold: after 769 it rises at 781 and settles by 793, and the blow at 797 holds
            // from 794.
            flower.Hold(rises - 8).To(rises, Ease.EaseOutQuad).Scale(0.86f, up * 1.2f).To(Math.Min(rises + 12, next - 4)).Scale(1, up);
            // A short gap has no room for the 46 frames of a toot. Its height follows the horn's,
            // and its size falls from 1.02 after the first blow to 0.6 after 828.
            if (next - frame > 60) scene.Put(toot).At(70, -300 * up).Scale(0.4f + up).During(rises, rises + TOOT - 1);
        }

        // as flat as a stamp, and it still has the last word
        var points = new float[32];
        // Sixteen points on an ellipse, every second one drawn in to 0.87, give a wavy rim: point
        // 0 is at (158, 0), point 1 at about (127, 14).
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            var reach = i % 2 == 0 ? 1 : 0.87f;
            (points[i * 2], points[i * 2 + 1]) = (cos * reach * 158, sin * reach * 42);
        }
        var mat = new Sketch().Card(Curves.Loop(points), Cream, land.Edge, 12).Fill(Outline.Ellipse(116, 28), land.Edge).Fill(Outline.Ellipse(34, 10), Ink);
        var stamp = scene.Put(mat).At(16, 0).From(LAST + 1).Hold(PRRT - 26).To(PRRT - 4).Scale(1.08f, 1.5f).Hold(PRRT);
        for (var i = 0; i < 8; i++) stamp.To(PRRT + 3 + i * 5, Ease.Linear).Scale(i % 2 == 0 ? 0.96f : 1.06f, i % 2 == 0 ? 0.8f : 1.3f);
        stamp.To(PRRT + 54).Scale(1);
        var bubble = book.Once("PARADISE_PRRT", ball => ball.Put(new Sketch(Outline.Circle(42), Cream)));
        // A bubble leaves every 6 frames, each flying farther and ending smaller. The last starts
        // at 1106 and is gone after 1146, inside the scene's 1152 frames.
        for (var i = 0; i < 7; i++)
        {
            var frame = PRRT + i * 6;
            scene.Put(bubble).At(16, -4).Scale(0.2f)
                .During(frame, frame + 40)
                .To(frame + 40, Ease.EaseOutQuad).At(-50 - i * 26, -100 - i * 26).Scale(1.1f - i * 0.1f);
        }
    }

    /// <summary>Two waves and a note; the flatter the horn, the smaller they are.</summary>
    static Symbol drawToot(Document book) => book.Once("PARADISE_TOOT", tone =>
    {
        // Both curves join the same two ends but bulge to 35 and 15, which leaves a crescent 20
        // thick in the middle.
        var wave = new Sketch(new VectorPath().MoveTo(0, -70).QuadTo(70, 0, 0, 70).QuadTo(30, 0, 0, -70).Close(), Cream);
        for (var i = 0; i < 2; i++)
            tone.Put(wave).During(1 + i * 9, 30 + i * 6).At(16, 0).Scale(0.4f).To(30 + i * 6, Ease.EaseOutQuad).At(150, -20).Scale(1.1f - i * 0.2f);
        tone.Put(SignArt.Note()).At(30, -20).Scale(0.4f)
            .To(12, Ease.EaseOutQuad).At(110, -90).Scale(1.5f).Turn(12)
            .To(TOOT - 8).At(150, -150).Turn(-10)
            .To(TOOT).Scale(0);
    }, TOOT);

    /// <summary>They jump with every blow. The first is the hero, until the friend takes all of them.</summary>
    static void drawPlayers(Document book, Symbol scene)
    {
        for (var i = 0; i < 4; i++)
        {
            // boat turns the letter's landing place into this scene's coordinates: out of the
            // rescue symbol by SHORE_X, then into the horn's by HornArt.X.
            float x = ParadiseArt.WALK[8].X - HornArt.X + i * 44, y = GROUND, boat = LetterArt.SHORE_X + SHORE - HornArt.X;
            var piece = scene.Put(book.Player(i + 1, 20)).At(x, y).During(i == 0 ? ARRIVES + 1 : 1, ARRIVES + 44 + i * 12);
            if (i > 0)
            {
                piece.Lands(16 + i * 7, 900);
                foreach (var (frame, _, _) in BLOWS)
                    if (frame < ARRIVES)
                        piece.HopsTo(frame + 2 + i * 2, frame + 18 + i * 2, x, y, 16, 34);
            }
            // Each hop ends on the last frame of that player's clip, so it vanishes as it lands,
            // the first at 868 and the last at 904. They spread from 45 left of the letter's
            // middle to 45 right.
            piece.HopsTo(ARRIVES + 18 + i * 12, ARRIVES + 44 + i * 12, boat + (i - 1.5f) * 30, 84, 26, 120);
        }
    }

    /// <summary>The letter swims as it sits. It wakes up when it hits the sand.</summary>
    public static Symbol DrawRescue(Document book)
    {
        var rescue = book.Symbol("PARADISE_RESCUE", FRAMES);
        // The letter changes to its poses without "empty" at 908, just after the last player has
        // landed at 904.
        const int seen = 480, full = ARRIVES + 84;
        rescue.Act(
            LetterArt.Full(book), seen, FRAMES,
            $"{seen} emptyfloats {ARRIVES - 18} emptyfloats {ARRIVES - 10} emptyoh! {ARRIVES + 4} emptyoh {ARRIVES + 12} emptyhappy! "
                + $"{full - 14} emptyhappy {full} scared~ {LAST - 4} scared {LAST + 4} slump! {LAST + 40} slump {LAST + 60} scared {PRRT - 2} scared "
                + $"{PRRT + 16} happy! "
                + $"{PRRT + 44} happy {PRRT + 50} scared! {GOES} scared {GOES + 8} slump! {FRAMES} sad")
            .Scale(LetterArt.SIZE).At(-360, 0).Turn(-14).To(640).At(-170, 0).Turn(10).To(ARRIVES - 12).At(SHORE + 6, 0).Turn(-6)
            .To(ARRIVES - 4, Ease.EaseOutQuad).At(SHORE - 10, -8).Turn(4).To(ARRIVES + 8).At(SHORE, 0).Turn(0)
            .Hold(PRRT + 30).To(FRAMES).At(AWAY, 0);
        LetterArt.Drops(book, rescue, SHORE + 40, 10, ARRIVES - 12, ARRIVES - 6, 8, 80);
        // These empty places carry names and mark where the letter lands and where it floats in
        // the end, so they use the same constants as its path.
        rescue.Put(book.Place(), "waveCheckX").At(SHORE, 0);
        rescue.Put(book.Place(), "FriendIdleWater").At(AWAY, 0);
        return rescue.Stop(FRAMES);
    }
}
