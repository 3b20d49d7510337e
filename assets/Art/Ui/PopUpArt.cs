/*
 * Builds an empty symbol, a saving icon that turns, and a notice with a single close button. The
 * parts of the notice are separate named symbols, and its local fly gives them all the same way in
 * and out, so they move as one card.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Notices that open, hold on frame 30 and leave from frame 35 on.</summary>
static class PopUpArt
{
    const int IDLE = 30, CLOSE = 35, END = 50;

    public static void Draw(Document book)
    {
        book.Symbol(EMPTY);
        drawNotice(book);

        var saving = book.Symbol(UI_AUTOSAVEICON_ANIM, 60);
        saving.Put(new Sketch().Card(Outline.Card(56, 56, 0, 18, 0, 0), Layer2, Ink, 6)).At(1216, 76);
        // A square looks the same after half a turn, so frame 60 matches the start and the turning
        // can repeat without a jump.
        saving.Put(new Sketch(Outline.Square(22).Soft(4), Cream)).At(1216, 76)
            .To(30, Ease.EaseInOutSine).Turn(90).Scale(0.7f)
            .To(60, Ease.EaseInOutSine).Turn(180).Scale(1);
    }

    static void drawNotice(Document book)
    {
        var header = book.Symbol("NOTICE_HEADER");
        header.Text("headerTxt", 44, 620, Ink).At(-310, -30);
        var content = book.Symbol("NOTICE_CONTENT");
        content.Text("msg1Txt", 24, 620, Ink).At(-310, -34);
        content.Text("msg2Txt", 24, 620, Ink).At(-310, 4);
        var button = book.Symbol("NOTICE_BUTTON", Symbol.BUTTON_FRAMES).Button();
        button.Put(new Sketch().Card(Outline.Card(170, 60, 0, 24, 0, 0), Layer2, Ink, 6)).Hold(3).Colour(0x226372).Hold(7).At(0, 6);
        button.Text("AUTO_CLOSE_0", 30, 150, Cream, "c");

        var notice = book.Symbol(UI_POPUPOKONLY_ANIM, END);
        // Starts 1200 to the right, arrives by frame 20, waits until CLOSE and is back outside by
        // END. IDLE has to lie between 20 and CLOSE, or the notice would stop while it moves.
        Piece fly(Piece part, float x, float y) => part.At(x + 1200, y).To(20, Ease.EaseOutQuad).At(x, y).Hold(CLOSE).To(END, Ease.EaseInQuad).At(x + 1200, y);
        fly(notice.Put(new Sketch().Card(Outline.Card(740, 330, 0, 34, 0, 0), Cream, CreamEdge, 10)), 640, 360);
        fly(notice.Put(header, "headerMc"), 640, 256);
        fly(notice.Put(content, "contentMc"), 640, 344);
        fly(notice.Put(button, "buttonTutoMc"), 875, 462);
        notice.Stop(IDLE);
    }
}
