using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Screens that say one thing: shouts, the way into a mode, tips while something loads.</summary>
static class NoticeArt
{
    public static void Draw(Document book)
    {
        book.Shout(FX_TXT_BIG);
        book.Shout(FX_LETSGO, "AUTO_LETSGO_0");
        book.Shout(FX_VOTE, "AUTO_VOTE_1");
        drawTransition(book);
        drawLoading(book);
    }

    /// <summary>The screen is cut shut and says where it goes. What follows lands on it.</summary>
    static void drawTransition(Document book)
    {
        var change = book.Symbol(UI_MAINMENU_TRANSITION, 110);
        change.Curtain(Layer2, shuts: 1);
        var header = book.Symbol("TRANSITION_HEADER");
        header.Words("txt", 0, 0, 100, 1100, Cream, "c");
        change.Put(header, "headerMc").At(0, -70).Enters(20, -1400);
        for (var player = 1; player <= 4; player++) change.Put(book.Player(player, 56)).At((player - 2.5f) * 150, 110).Lands(40 + player * 12);
    }

    static void drawLoading(Document book)
    {
        const int open = 30, frames = 60, hop = 18, pause = 40;
        // the pieces hop one after the other, for as long as it takes
        var pieces = book.Symbol("LOADING_PIECES", 4 * hop + pause);
        for (var player = 1; player <= 4; player++) pieces.Put(book.Player(player, 56)).At((player - 1) * 144, 0).Hops(1 + (player - 1) * 12, 70);

        var loading = book.Symbol(UI_LOADING_WITH_TIPS, frames).Stop(open);
        loading.Curtain(Ground, 640, 360, shuts: 1);
        loading.Put(pieces).At(136, 580).Enters(14, -700);
        loading.Places("mcTips");

        var tip = book.Symbol(FX_LOADING_TIPS, 45);
        var words = book.Symbol("TIP_WORDS");
        const float width = 1060, height = 168;
        words.Put(book.Card(width, height, Stock.Bright, Corner.TopLeft)).At(0, -height / 2);
        words.Words("tipTxt", 56, 0, 40, width - 160, Ink, lines: 2);
        tip.Put(words, "txtMc").At(1280 - width + 40, 250).Comes(new Stay(20, 22, 40), width + 60);
        // no tip asks for a button yet
        tip.Put(book.Glyph(Press.Left), "lrMc").At(1100, 660);
        tip.Put(book.Glyph(Press.Accept), "okMc").At(1180, 660);
    }
}
