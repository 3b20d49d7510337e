/*
 * Shows a card with four holes and four pieces hopping above them, then drops the pieces in and
 * moves everything out to the left. Draw sets this on one timeline: card, header and pieces
 * arrive, the pieces jump from frame 82, and leaves takes all of them away together from 104.
 * Waits builds the same picture as a loop of its own, from the same drawCard, drawPiece and hops.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A room that is not there yet: a card with four holes, and the pieces hop above them. Once it is there they jump in.</summary>
static class ConnectingArt
{
    const int IDLE = 80, JUMP = 82, LEAVES = 104, FRAMES = 126, PLAYERS = 4, HOP = 30;
    /// <summary>
    /// Holes are given in screen coordinates, at x 396, 632, 868 and 1104; drawCard takes LEFT and
    /// TOP off again, because the card is placed there.
    /// </summary>
    const float LEFT = 236, TOP = 214, HOLE_X = 396, PITCH = 236, HOLE_Y = 470, RADIUS = 92, ABOVE = 118, AWAY = -1360;

    public static void Draw(Document book)
    {
        var screen = book.Symbol(UI_LOBBYSTART, FRAMES);
        leaves(screen.Put(drawCard(book)).At(LEFT, TOP).Enters(1, 1100));

        var header = book.Symbol("CONNECTING_HEADER");
        header.Words("WAITING_CONNECTING_TO_SERVER", 0, 0, 84, 1100, Cream);
        leaves(screen.Put(header, "headerMc").At(64, 112).Enters(6, -1100));

        var icon = book.States("CONNECTING_PIECE", PLAYERS, symbol =>
        {
            for (var player = 1; player <= PLAYERS; player++) symbol.Put(drawPiece(book, player)).During(player, player);
        });
        var hero = book.Once("CONNECTING_HERO", symbol => hops(symbol.Put(icon, "playerIconMc"), 0), HOP);
        for (var i = 0; i < PLAYERS; i++)
        {
            var piece = screen.Put(hero, $"hero{i}").At(HOLE_X + i * PITCH, HOLE_Y - ABOVE).Lands(30 + i * 10);
            // The last piece jumps from frame 91 to 101, so all are in before the card leaves at
            // 104. Each falls 112 and stops 6 above the middle of its hole.
            leaves(piece.Hold(JUMP + i * 3).To(JUMP + i * 3 + 10, Ease.EaseInQuad).By(0, ABOVE - 6));
        }

        var prompts = book.Symbol("CONNECTING_PROMPTS", 2).Stop(1);
        prompts.Put(book.Glyph(Press.Accept), "okMc").Scale(0);
        prompts.Prompt(0, 0, "backGroupMc/backMc", Press.Back, "AUTO_BACK_0", 130);
        screen.Put(prompts, "buttonTutoMc").At(92, 660).Enters(20, -300).Leaves(IDLE, -300);
    }

    static Symbol drawCard(Document book) => book.Once("CONNECTING_CARD", card =>
    {
        card.Put(book.Card(1100, 600, Stock.Bright, Corner.TopLeft, 60));
        for (var player = 1; player <= PLAYERS; player++)
            card.Put(Cards.Hole(Outline.Player(player, RADIUS), 12)).At(HOLE_X - LEFT + (player - 1) * PITCH, HOLE_Y - TOP);
    });

    /// <summary>
    /// Three less than the hole's radius, so that the piece fits in with a rim around it.
    /// </summary>
    static Symbol drawPiece(Document book, int player) => book.Player(player, RADIUS - 3);

    /// <summary>
    /// The way up and the way down must cancel out, or the piece would jump when the loop starts
    /// again. It is at the top on frame 14, down on 24, and rests until 30.
    /// </summary>
    static void hops(Piece piece, int after) => piece.Hold(1 + after).To(4 + after).Scale(1.1f, 0.86f)
        .To(14 + after, Ease.EaseOutQuad).Scale(0.96f, 1.05f).By(0, -64).To(24 + after, Ease.EaseInQuad).Scale(1).By(0, 64).To(HOP + after);

    /// <summary>The same card where no code moves the pieces.</summary>
    public static Symbol Waits(Document book) => book.Once("CONNECTING", waiting =>
    {
        waiting.Put(drawCard(book)).At(LEFT, TOP);
        for (var player = 1; player <= PLAYERS; player++)
            hops(waiting.Put(drawPiece(book, player)).At(HOLE_X + (player - 1) * PITCH, HOLE_Y - ABOVE), (player - 1) * 8);
    }, HOP + (PLAYERS - 1) * 8);

    static void leaves(Piece piece) => piece.Leaves(LEAVES, AWAY, 0, FRAMES - LEAVES);
}
