/*
 * Builds the long timeline of the party for two rows of the main menu, and a short hopping symbol
 * for each of three DJs. drawParty fills 1024 frames in which a guest or thing appears shortly
 * before the frame of its level: its local joins takes the place from ViewUnlockProgress.GUESTS
 * and the time from LEVELS. The sketch helpers only return shapes, which thing wraps in symbols
 * shared by both rows. Later pieces lie over earlier ones, so the order of calls in drawParty sets
 * the depth and does not follow the levels.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The party on the island, seen through the window of the main menu. Something joins it with every party level,
/// and every child hops on its own when the music beats.
/// </summary>
static class PartyArt
{
    /// <summary>
    /// LEVELS ends with this number too, so a longer timeline also moves level 11.
    /// </summary>
    const int FRAMES = 1024;
    /// <summary>Where the game holds the picture after each level.</summary>
    static readonly int[] LEVELS = [105, 155, 240, 335, 440, 530, 595, 680, 820, 930, FRAMES];

    public static void Draw(Document book)
    {
        // What goes through Once is built for the first row and used again for the second.
        foreach (var row in new[] { FX_MAINMENU_PROGRESS_WITH_EXIT, FX_MAINMENU_PROGRESS }) drawParty(book, row);
        foreach (var (row, player) in new[] { (FX_CREDITS_PARTY_DJ_1_MAINMENU, 2), (FX_CREDITS_PARTY_DJ_2_MAINMENU, 3), (FX_CREDITS_PARTY_DJ_3_MAINMENU, 4) })
            drawDj(book, row, player);
    }

    static void drawParty(Document book, ModelFlashAnimation row)
    {
        var party = book.Symbol(row, FRAMES).Stop(FRAMES);
        // a thing that lands, or grows out of the sand, a little before its level stands
        Piece joins(int level, Symbol thing, bool lands = false, string? name = null, int which = 0)
        {
            // Levels count from 1, the tables from 0: level 1 lands with frame 105 - 12 = 93,
            // level 4 pops with 335 - 20 = 315. GUESTS needs a place for each level up to 11 and a
            // second one for level 6, or the index throws.
            var (x, y) = ViewUnlockProgress.GUESTS[level - 1][which];
            var piece = party.Put(thing, name).At(x, y);
            return lands ? piece.Lands(LEVELS[level - 1] - 12, 640) : piece.Pops(LEVELS[level - 1] - 20);
        }
        joins(10, thing(book, "MOON", drawDisc()));
        joins(7, thing(book, "ARCH", drawArch()));
        joins(4, thing(book, "GARLAND", drawGarland()));
        joins(6, thing(book, "SPEAKER", drawSpeaker()));
        joins(6, thing(book, "SPEAKER", drawSpeaker()), which: 1);
        // Goes in before the desk, so that whatever fills it stands behind the desk.
        party.Put(book.Place(), "djContainerMc").At(-52, 16).Scale(0.6f);
        joins(5, thing(book, "DESK", drawDesk()));
        joins(1, book.Player(2, 28), lands: true);
        joins(2, book.Player(3, 27), lands: true);
        joins(3, book.Player(4, 26), lands: true);
        joins(8, book.Player(5, 22), lands: true);
        joins(9, book.Player(6, 22), lands: true);
        // what goes up on both sides of the game's own screen goes up on both sides of the window
        party.Put(book.Place(), "fireworksContainerMc").At(-512, -300);

        // a spider made of the ring of a coin looks in from above
        var spider = book.Once("PARTY_SPIDER", drawSpider, 90);
        party.Put(spider, "spiderMc").At(-150, -250);
        var logo = book.Once("PARTY_LOGO", symbol =>
        {
            var beat = book.Symbol("PARTY_LOGO_BEAT");
            // Grows from 0.6 to 1.5 of its size while it fades, and then rests unseen on frame 20.
            var back = book.Symbol("PARTY_LOGO_BACK", 20).Stop(20);
            back.Put(new Sketch(Outline.Player(2, 60), Gold)).Scale(0.6f).To(20, Ease.EaseOutQuad).Scale(1.5f).Alpha(0);
            beat.Put(back, "triangleBackMc");
            beat.Put(book.Logo(60)).At(-95, 0);
            symbol.Put(beat, "logoBeatMc");
        });
        joins(11, logo, name: "logoMc");
    }

    /// <summary>
    /// The id decides what is shared: both speakers are one symbol, and a different look needs a
    /// different id.
    /// </summary>
    static Symbol thing(Document book, string id, Sketch look) => book.Once("PARTY_" + id, symbol => symbol.Put(look));

    /// <summary>The sun becomes a record.</summary>
    static Sketch drawDisc()
    {
        var disc = new Sketch(Outline.Circle(108), Ink);
        foreach (var groove in new[] { 92f, 76, 60 }) disc.Line(Outline.Circle(groove), Layer2, 3);
        return disc.Fill(Outline.Circle(40), Gold).Fill(Outline.Player(1, 15), Ink);
    }

    static Sketch drawArch()
    {
        var arch = new VectorPath().MoveTo(-176, 0).CubicTo(-170, -190, 170, -190, 176, 0);
        return new Sketch().Line(arch, CreamEdge, 16, false).Line(arch.At(0, -5), Cream, 12, false);
    }

    static Sketch drawGarland()
    {
        const int flags = 9;
        var rope = new VectorPath().MoveTo(-140, -30).QuadTo(0, 60, 150, -40);
        var garland = new Sketch().Line(rope, Cream, 3, false);
        for (var i = 0; i < flags; i++)
        {
            var t = (i + 0.5f) / flags;
            // The height follows the curve of the rope, with the same three points as above; x
            // just runs evenly, at most 2.5 off. The middle flag has t = 0.5 and hangs at x = 5, y
            // = -7.5 + 30 - 10 = 12.5. Whoever moves the rope must change these numbers, too.
            float x = -140 + 290 * t, y = (1 - t) * (1 - t) * -30 + 2 * t * (1 - t) * 60 + t * t * -40;
            garland.Fill(Outline.Polygon(x - 10, y, x + 10, y, x, y + 24), Player[i % 4 + 1]);
        }
        return garland;
    }

    static Sketch drawSpeaker()
    {
        var speaker = new Sketch().Card(Outline.Card(52, 96, 14).At(0, -48), Layer2, Ink, 6);
        foreach (var (y, radius) in new[] { (-70f, 13f), (-32f, 19f) })
            speaker.Fill(Outline.Circle(radius).At(0, y), Ink).Fill(Outline.Circle(radius * 0.5f).At(0, y), Stock.Mint.Face);
        return speaker;
    }

    static Sketch drawDesk() => new Sketch().Card(Outline.Card(124, 40, 16), Cream, CreamEdge, 10)
        .Fill(Outline.Ellipse(24, 8).At(-32, -14), Ink).Fill(Outline.Ellipse(24, 8).At(32, -14), Ink).Fill(Outline.Box(8, 12).At(0, 4), Ink);

    static void drawSpider(Symbol spider)
    {
        var body = new Sketch().Line(new VectorPath().MoveTo(0, -400).LineTo(0, 0), Cream, 3, false);
        foreach (var side in new[] { -1, 1 })
            for (var leg = 0; leg < 3; leg++)
                body.Line(new VectorPath().MoveTo(0, 0).LineTo(side * 36, -20 + leg * 16).LineTo(side * 44, 10 + leg * 18), Ink, 6, false);
        // Filled after the legs, so that the body hides where they meet.
        body.Fill(Outline.Circle(26), Ink).Fill(Outline.Circle(7).At(-9, 2), Cream).Fill(Outline.Circle(7).At(9, 2), Cream);
        // Drops past its place to 120 by frame 60 and settles at 100 by frame 90. The thread is
        // 400 long, so its upper end stays far above.
        spider.Put(body).At(0, -80).To(60, Ease.EaseOutBack).At(0, 120).To(90).At(0, 100);
    }

    static void drawDj(Document book, ModelFlashAnimation row, int player)
    {
        // Two beats make the loop of 58 frames: a low hop from frame 1 and a higher one from frame
        // 30.
        const int beat = 29;
        var dj = book.Symbol(row, 2 * beat);
        dj.Put(book.Player(player, 44)).Hops(1, 16).Hops(beat + 1, 24);
        var phones = new Sketch().Line(new VectorPath().MoveTo(-40, 0).CubicTo(-36, -66, 36, -66, 40, 0), Ink, 8, false)
            .Fill(Outline.Box(16, 30).Soft(6).At(-42, 4), Ink).Fill(Outline.Box(16, 30).Soft(6).At(42, 4), Ink);
        // The same hops as the player above, or the phones would leave the head.
        dj.Put(phones).Hops(1, 16).Hops(beat + 1, 24);
    }
}
