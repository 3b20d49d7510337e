/*
 * Draws four pop-ups from one ticket layout. Draw first makes the answer symbols, then passes them
 * on: drawTold adds a shared heading and messages for three of the pop-ups, while the controller
 * one writes its words straight onto the screen. Both ways go through drawTicket, which builds the
 * ticket and hangs the answers behind it.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Pop-ups: a cream ticket that has lost a piece, and the answers hang out below it.</summary>
static class QuestionArt
{
    /// <summary>
    /// Words start at 184 + 196 + 40 = 420 and have 912 - 196 - 80 = 636, which leaves 40 before
    /// the right edge.
    /// </summary>
    const float X = 184, Y = 132, WIDTH = 912, HEIGHT = 376, STUB = 196, TEXT_X = X + STUB + 40, ROOM = WIDTH - STUB - 80;
    const float ANSWER = 280, HEADER_Y = Y + 76, FIRST_Y = Y + 194, SECOND_Y = Y + 284;

    public static void Draw(Document book)
    {
        var answers = book.Symbol("POPUP_ANSWERS", 2).Stop(1);
        answer(answers, 0, "acceptGroupMc/okMc", Press.Accept, "AUTO_YES_0");
        answer(answers, 1, "backGroupMc/backMc", Press.Back, "AUTO_NO_0");
        // a single answer is a button as a whole
        var close = book.Symbol("POPUP_CLOSE", Symbol.BUTTON_FRAMES).Button();
        answer(close, 0, "okMc", Press.Accept, "AUTO_CLOSE_0");

        drawTold(book, UI_POPUPNEW_ANIM, 3, answers);
        drawTold(book, UI_POPUPOKONLY_ANIM, 4, close);
        drawTold(book, UI_POPUPOKONLYNETWORK, 2, close);

        var cancel = book.Symbol("POPUP_CANCEL", 2).Stop(1);
        answer(cancel, 0, "backMc", Press.Back, "AUTO_BACK_0");
        var controller = drawTicket(book, UI_POPUPNEWCONTROLLER_ANIM, 1, cancel);
        // Same places and sizes as in drawTold, but without headerMc and contentMc around the
        // fields.
        controller.Words("headerTxt", TEXT_X, HEADER_Y, 48, ROOM, Ink, lines: 2).Comes(Stay.Usual, 1100);
        controller.Words("msg1Txt", TEXT_X, FIRST_Y, 30, ROOM, Ink, lines: 2).Comes(Stay.Usual, 1100);
        controller.Words("msg2Txt", TEXT_X, SECOND_Y, 30, ROOM, Ink, lines: 2).Comes(Stay.Usual, 1100);
    }

    /// <summary>A heading and two messages, which the game writes.</summary>
    static void drawTold(Document book, ModelFlashAnimation row, int piece, Symbol answers)
    {
        var header = book.Once("POPUP_HEADER", symbol => symbol.Words("headerTxt", 0, 0, 48, ROOM, Ink, lines: 2));
        var content = book.Once("POPUP_CONTENT", symbol =>
        {
            symbol.Words("msg1Txt", 0, 0, 30, ROOM, Ink, lines: 2);
            // Counted from the first message, because the content as a whole is put at FIRST_Y.
            symbol.Words("msg2Txt", 0, SECOND_Y - FIRST_Y, 30, ROOM, Ink, lines: 2);
        });
        var popUp = drawTicket(book, row, piece, answers);
        popUp.Put(header, "headerMc").At(TEXT_X, HEADER_Y).Comes(Stay.Usual, 1100);
        popUp.Put(content, "contentMc").At(TEXT_X, FIRST_Y).Comes(Stay.Usual, 1100);
    }

    static Symbol drawTicket(Document book, ModelFlashAnimation row, int piece, Symbol answers)
    {
        // Made with Symbol and named by the piece, so each pop-up passes a piece of its own.
        var ticket = book.Symbol($"TICKET_{piece}");
        ticket.Put(book.Card(WIDTH, HEIGHT, Stock.Bright));
        ticket.Perforate(STUB, 0, HEIGHT, CreamEdge);
        ticket.Put(Cards.Hole(Outline.Player(piece, 64))).At(STUB / 2, 106);
        ticket.Put(book.Player(piece, 62, 24)).At(STUB / 2 - 14, HEIGHT - 36);

        var popUp = book.Symbol(row, Stay.Usual.Gone).Stop(Stay.Usual.Idle);
        // Put before the ticket, so that its top 8 units are hidden behind the lower edge and it
        // seems to hang there.
        popUp.Put(answers, "buttonTutoMc").At(X + STUB + 24, Y + HEIGHT - 8).Comes(Stay.Usual, 1100, order: 2);
        popUp.Put(ticket).At(X, Y).Comes(Stay.Usual, 1100);
        return popUp;
    }

    static void answer(Symbol answers, int i, string path, Press button, string says)
    {
        const float middleX = 52, middleY = 52;
        var card = answers.Document.Card(ANSWER, 92, Stock.Dark, Corner.BottomRight, 26);
        var x = i * (ANSWER + 16);
        // Without a group in the path the card goes straight into the answers. With one, it is
        // only handed to Prompt along with the path.
        if (!path.Contains('/')) answers.Put(card).At(x, 0);
        answers.Prompt(x + middleX, middleY, path, button, says, ANSWER - 110, card);
    }
}
