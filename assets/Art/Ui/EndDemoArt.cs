/*
 * Builds three end screens through one shared draw; they differ in their row, their length and the
 * glyph of the button that leads on. The ticket slides in first, and the players follow at 72, 84,
 * 96 and 108.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Visitors have played all that there is to try: a ticket with its corner torn off, and four who wave.</summary>
static class EndDemoArt
{
    const float WIDTH = 980, HEIGHT = 400;

    public static void Draw(Document book) => draw(book, UI_ENDDEMO_ANIM, 351);
    public static void DrawQZ(Document book) => draw(book, UI_ENDDEMO_QZ_ANIM, 351);
    public static void DrawEshop(Document book) => draw(book, UI_ENDDEMO_ESHOP_ANIM, 674, Press.Back);

    static void draw(Document book, ModelFlashAnimation row, int frames, Press next = Press.Accept)
    {
        var end = book.Symbol(row, frames);
        // The row's id is part of the name because each screen builds a ticket of its own.
        var ticket = book.Symbol(row.id + "_TICKET");
        ticket.Put(book.Card(WIDTH, HEIGHT, Stock.Bright, Corner.BottomRight, 120));
        ticket.Words("AUTO_END_DEMO_1", 150, 110, 72, WIDTH - 220, Ink);
        ticket.Words("AUTO_END_DEMO_2", 150, 216, 32, WIDTH - 300, Ink, lines: 2);
        ticket.Words("AUTO_END_DEMO_3", 150, 318, 32, WIDTH - 340, Ink);
        // It waits a full width left of the screen and rests at -60, so its left edge stays hidden
        // and words at 150 show at 90.
        end.Put(ticket).At(-WIDTH, 96).Hold(20).To(50, Ease.EaseOutCubic).At(-60, 96);
        for (var player = 1; player <= 4; player++)
            end.Put(book.Player(player, 52)).At(670 + player * 124, 600).Lands(60 + player * 12);
        end.Put(book.Glyph(next), "menuBtn").At(122, 626);
        end.Words("AUTO_PRESS_TO_CONTINUE_0", 170, 626, 28, 480);
    }
}
