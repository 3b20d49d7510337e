/*
 * Draws a strip that opens, waits and closes on one timeline of 28 frames, with its origin at the
 * middle of its lower edge. Draw builds the ground and the content as two symbols and gives both
 * the same motion through comes, so that they open and shut as one. answer adds a plate with its
 * button and words, and react lays the sign for a reply over the seat.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A friend asks to join in the middle of a song: a strip along the edge, from its middle below, with a piece that has no hole yet.</summary>
static class AskingArt
{
    const int IDLE = 15, FRAMES = 28, PLAYERS = 4, ANSWER = 16;
    const float WIDTH = 1126, HEIGHT = 112, SEAT_X = -WIDTH / 2 + 62, WORDS_X = SEAT_X + 84, PLATE = 226, MIDDLE = -HEIGHT / 2;

    public static void Draw(Document book)
    {
        var strip = book.Symbol(UI_DISCORD_REQUEST_VIEW, FRAMES).Stop(IDLE);
        var ground = book.Symbol("ASKING_GROUND");
        ground.Put(book.Card(WIDTH, HEIGHT, Stock.Bright, Corner.None)).At(-WIDTH / 2, -HEIGHT);
        ground.Perforate(SEAT_X + 52, -HEIGHT, HEIGHT, CreamEdge);
        ground.Places("avatarBgMc");
        comes(strip.Put(ground, "bgMc"));

        var content = book.Symbol("ASKING_CONTENT");
        content.Put(book.States("ASKING_PIECE", PLAYERS, piece =>
        {
            // The frame number is the player's number, so frame 3 shows piece 3 alone.
            for (var player = 1; player <= PLAYERS; player++) piece.Put(book.Player(player, 36, 24)).During(player, player);
        }), "avatarMc").At(SEAT_X, MIDDLE - 3);
        content.Words("m_usernameTxt", WORDS_X, MIDDLE - 18, 34, 500, Ink);
        content.Words("AUTO_WANTS_JOIN_0", WORDS_X, MIDDLE + 24, 24, 500, Ink);
        answer(content, 0, "yesMc", Press.Fourth, "yKeyMc/yKeyTxt", "AUTO_ACCEPT_0");
        answer(content, 1, "noMc", Press.Third, "nKeyMc/nKeyTxt", "AUTO_DECLINE_0");
        react(content, "acceptAnim", new Sketch().Line(new VectorPath().MoveTo(-24, 2).LineTo(-6, 20).LineTo(26, -20), Stock.Mint.Edge, 12, false));
        react(content, "declineAnim", new Sketch().Line(new VectorPath().MoveTo(-20, 0).LineTo(20, 0), Mist, 12, false));
        comes(strip.Put(content, "contentMc"));
    }

    // it may lie along either edge, so it comes from nowhere
    static void comes(Piece piece) => piece.Scale(1, 0).To(9, Ease.EaseOutBack).Scale(1).Hold(IDLE + 1).To(FRAMES, Ease.EaseInQuad).Scale(1, 0);

    static void answer(Symbol content, int i, string name, Press button, string key, string says)
    {
        // Counts back from the right edge: the first plate starts at 83 and the second at 323,
        // which leaves 14 between them and 14 after the last.
        var x = WIDTH / 2 - (2 - i) * (PLATE + 14);
        content.Put(content.Document.Card(PLATE, 74, Stock.Dark, Corner.BottomRight, 22)).At(x, MIDDLE - 40);
        content.Put(content.Document.Glyph(button, key), name).At(x + 44, MIDDLE);
        content.Words(says, x + 84, MIDDLE - 1, 26, PLATE - 96);
    }

    /// <summary>
    /// The sign has scale 0 on frame 1, where it stops, so nothing shows until it is played on; it
    /// then grows from frame 2 to 10 and rests on 16.
    /// </summary>
    static void react(Symbol content, string name, Sketch sign) => content.Put(
        content.Document.Once("ASKING_" + name, answer => answer.Stop(1, ANSWER).Put(sign).Scale(0).Hold(2).To(10, Ease.EaseOutBack).Scale(1), ANSWER), name)
        .At(SEAT_X, MIDDLE);
}
