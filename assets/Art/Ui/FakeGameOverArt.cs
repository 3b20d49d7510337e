using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The press bends over the four who lie there. They get up, dance, and it bites: everything goes dark but its eyes.</summary>
static class FakeGameOverArt
{
    const int END = 920, UP = 465, SLOW = 640, OPENS = 700, BITES = 795;
    const float FLOOR = 250;

    public static void Draw(Document book)
    {
        var over = book.Symbol(ModelFlashAnimationEnum.UI_GAMEOVER_FAKETILLITSOVER, END);
        over.Put(new Sketch(Outline.Square(100), Ink)).Scale(16, 10);
        over.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(420), Layer1)).At(0, -60).Scale(0.8f).To(90, Ease.EaseOutQuad).Scale(1);

        var press = PressArt.Press(book).Play(book.Symbol("FAKE_PRESS", 120), "1 rest 61 breath 121 rest");
        var boss = book.Symbol("FAKE_BOSS", 120);
        boss.Put(press, "partMc");
        over.Put(boss, "bossMc").At(0, -900).Scale(0.7f)
            .To(90, Ease.EaseInQuad).At(0, -90).To(98, Ease.EaseOutQuad).Scale(0.74f, 0.64f).To(112).Scale(0.7f)
            .Hold(UP).To(UP + 30, Ease.EaseOutQuad).At(0, -150).Scale(0.62f)
            .Hold(SLOW).To(OPENS).At(0, -210).Scale(0.7f)
            .To(BITES - 14).At(0, -330).Scale(0.84f)
            .To(BITES, Ease.EaseInQuad).At(0, 60).Scale(1.5f)
            .To(END, Ease.Linear).Scale(1.7f);
        for (var player = 1; player <= 4; player++)
        {
            float x = (player - 2.5f) * 150, lies = player % 2 == 0 ? 30 : -24;
            var piece = over.Put(new Sketch().Card(Outline.Player(player, 42), Player[player], PlayerEdge[player], 12)).Until(BITES - 1)
                .At(x, -500).Turn(lies - 90).Hold(20 + player * 10).To(54 + player * 10, Ease.EaseInQuad).At(x, FLOOR).Turn(lies)
                .Hold(400).To(430, Ease.EaseOutQuad).At(x, 60).Turn(0).To(UP, Ease.EaseInQuad).At(x, FLOOR - 20);
            for (var frame = UP; frame + 37 < BITES - 40; frame += 37)
                piece.To(frame + 15, Ease.EaseOutQuad).At(x, FLOOR - (frame / 37 + player) % 2 * 90 - 50).Turn(frame / 37 % 2 * 20 - 10)
                    .To(frame + 36, Ease.EaseInQuad).At(x, FLOOR - 20);
            // they see it, and crowd together
            piece.To(BITES - 10).At((player - 2.5f) * 80, FLOOR).Turn(0).Scale(0.9f);
        }
        over.Put(new Sketch(Outline.Square(100), Ink)).Scale(16, 10).From(BITES).Alpha(0.1f).To(BITES + 30).Alpha(0.82f);
    }
}
