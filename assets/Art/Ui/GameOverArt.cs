using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The pieces fall, the needle lifts, and a card asks for another try.</summary>
static class GameOverArt
{
    const int END = 700, TURNS = 400, DANCES = 470;
    /// <summary>Frames of its music.</summary>
    const float BEAT = 36.66f;

    public static void Draw(Document book)
    {
        var over = book.Symbol(UI_GAMEOVER_ANIM, END);
        // wider than the picture, which shakes
        over.Put(new Sketch(Outline.Bar(-900, -600, 1800, 1200), Ground));
        over.Put(new Sketch(Outline.Circle(430), Layer1)).At(-330, 90).Scale(0.7f).To(80, Ease.EaseOutQuad).Scale(1);
        // a record that runs out; its edge stays below
        over.Put(new Sketch().Card(Outline.Circle(236), Layer2, Ink, 16)).At(-330, 760).To(50, Ease.EaseOutQuad).At(-330, 60)
            .Hold(TURNS).To(DANCES, Ease.EaseInQuad).At(0, 60).Scale(1.1f);
        var record = book.Symbol("GAMEOVER_RECORD", 240);
        var grooves = new Sketch();
        foreach (var groove in new[] { 204, 176, 148, 120 })
            grooves.Add(new VectorShape(Outline.Circle(groove)) { Stroke = Layer1, StrokeWidth = 6, DashOn = groove * 4.2f, DashOff = groove * 2.083f });
        record.Put(grooves).To(241, Ease.EaseOutQuad).Turn(300);
        record.Put(new Sketch(Outline.Circle(82), Cream).Fill(Outline.Circle(12), Ink));
        over.Put(record).At(-330, 760).To(50, Ease.EaseOutQuad).At(-330, 60).Until(TURNS - 1);
        // it was not over: the record turns back, and everybody is up again
        over.Put(record).From(TURNS).At(-330, 60).To(DANCES, Ease.EaseInQuad).At(0, 60).Turn(-2000).Scale(1.1f).To(END, Ease.Linear).Turn(-3400);

        (int Player, float X, float Turn)[] pieces = [(1, -470, 12), (2, -340, -24), (3, -226, 30), (4, -112, 0)];
        foreach (var (player, x, turn) in pieces)
        {
            var piece = over.Put(new Sketch().Card(Outline.Player(player, 46), Player[player], PlayerEdge[player], 12)).At(x, -560).Turn(turn - 90)
                .Hold(30 + player * 12)
                    .To(58 + player * 12, Ease.EaseInQuad).At(x, 268).Turn(turn)
                    .To(66 + player * 12, Ease.EaseOutQuad).At(x, 236)
                    .To(76 + player * 12, Ease.EaseInQuad).At(x, 268)
                .Hold(TURNS)
                .To((TURNS + DANCES) / 2, Ease.EaseOutQuad).At((player - 2.5f) * 150, -220).Turn(turn - 360)
                .To(DANCES, Ease.EaseInQuad).At((player - 2.5f) * 170, 150).Turn(-360).Scale(1.3f);
            for (var beat = 0; beat < 6; beat++)
            {
                var frame = (int)(DANCES + beat * BEAT);
                piece.To(frame + 15, Ease.EaseOutQuad).At((player - 2.5f) * 170, (beat + player) % 2 == 0 ? 0 : 90).Turn(-360 + (beat % 2 * 2 - 1) * 12)
                    .To(frame + (int)BEAT, Ease.EaseInQuad).At((player - 2.5f) * 170, 150);
            }
        }

        PutWords(over, 312, TURNS);
        drawNo(book);
    }

    /// <summary>What is said, and what one may do about it: that comes when a press counts. Behind the pieces, in front of the record.</summary>
    public static void PutWords(Symbol over, int counts, int turns)
    {
        var words = over.Document.Once("GAMEOVER_WORDS", card =>
        {
            card.Put(new Sketch().Card(Outline.Card(680, 108, 0, 34, 0, 0), Cream, CreamEdge, 10));
            card.Text("AUTO_PRESS_TO_CONTINUE_0", 40, 600, Ink).At(-290, -28);
        });
        over.Put(words).At(1100, 16).Hold(counts).To(counts + 26, Ease.EaseOutQuad).At(330, 16).Hold(turns).To(turns + 24, Ease.EaseInQuad).At(1100, 16);
        // code pushes it out
        over.Put(drawVerdict(over.Document), "overMc").At(300, -900).Hold(96).To(112, Ease.EaseInQuad).At(300, -224).To(118, Ease.EaseOutQuad).At(300, -238)
            .To(126, Ease.EaseInQuad).At(300, -224);
    }

    /// <summary>What everybody refuses to believe. It holds by five pins, and each no takes one: the sign tips to the side that is free.</summary>
    static Symbol drawVerdict(Document book)
    {
        const int pins = 5, shove = 12;
        const float pinY = -70;
        float[] pinX = [232, -262, 116, -132, 0];
        (float X, float Y, float Turn)[] pushed = [(0, 0, -2), (34, 4, 3), (76, 12, -5), (124, 22, 9), (180, 40, -14), (1100, -260, 70)];
        if (book.Has("GAMEOVER_VERDICT")) return book.Get("GAMEOVER_VERDICT");
        var verdict = book.Symbol("GAMEOVER_VERDICT", pins * shove + 1);
        var board = book.Symbol("GAMEOVER_BOARD");
        board.Put(new Sketch().Card(Outline.Card(600, 190, 0, 56, 0, 0), Cream, CreamEdge, 14));
        board.Text("AUTO_ITS_OVER_0", 92, 540, Ink, "c");
        var card = verdict.Put(board).At(pushed[0].X, pushed[0].Y).Turn(pushed[0].Turn);
        for (var no = 1; no <= pins; no++)
        {
            var (x, y, turn) = pushed[no];
            card.Hold((no - 1) * shove + 1).To(no * shove + 1, no < pins ? Ease.EaseOutQuad : Ease.EaseInQuad).At(x, y).Turn(turn);
        }
        for (var pin = 0; pin < pins; pin++)
        {
            var (x, y) = onBoard(0, pinX[pin]);
            var head = verdict.Put(new Sketch(Outline.Circle(19), Ink).Card(Outline.Circle(13).At(0, -2), Gold, GoldEdge, 5)).At(x, y);
            for (var no = 1; no <= pin; no++)
            {
                (x, y) = onBoard(no, pinX[pin]);
                head.Hold((no - 1) * shove + 1).To(no * shove + 1, Ease.EaseOutQuad).At(x, y);
            }
            head.Hold(pin * shove + 1).To((pin + 1) * shove, Ease.EaseInQuad).At(x, y + 700);
        }
        return verdict;

        (float X, float Y) onBoard(int no, float x)
        {
            var (sin, cos) = MathF.SinCos(pushed[no].Turn * MathF.PI / 180);
            return (pushed[no].X + x * cos - pinY * sin, pushed[no].Y + x * sin + pinY * cos);
        }
    }

    /// <summary>Somebody does not want to believe it. The more often, the clearer.</summary>
    static void drawNo(Document book)
    {
        const int end = 34;
        var word = book.Symbol("GAMEOVER_NO");
        word.Put(new Sketch().Card(Outline.Card(560, 300, 0, 70, 0, 0), Cream, GoldEdge, 18));
        word.Text("AUTO_NO_1", 210, 520, Ink, "c");
        // code sets how much of it is seen, so the clip itself must not
        var thrown = book.Symbol("GAMEOVER_NO_THROWN", end);
        var said = book.Symbol("GAMEOVER_NO_SAID", end);
        var both = book.Symbol(UI_GAMEOVERNO_ANIM, end);
        both.Put(thrown, "noMc");
        // the first is only a shadow; a small one beside it tells that the press was heard
        both.Put(said);
        said.Put(word).At(330, 150).Scale(0.1f).Turn(10)
            .To(5, Ease.EaseOutQuad).Scale(0.5f).Turn(-6)
            .To(10).Scale(0.42f).Turn(-3)
            .Hold(26).To(end, Ease.EaseInQuad).Scale(0.2f).Alpha(0);
        thrown.Put(word).Scale(0.3f).Turn(-14)
            .To(7, Ease.EaseOutQuad).Scale(1.5f).Turn(6)
            .To(13).Scale(1.3f).Turn(-4)
            .Hold(22).To(end, Ease.EaseInQuad).Scale(2.6f).Alpha(0);
    }
}
