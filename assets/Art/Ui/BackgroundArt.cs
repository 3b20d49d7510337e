using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What title and menus stand on. It swells on the beat, from the middle of the screen, and is cut in two when a mode begins.</summary>
static class BackgroundArt
{
    const int IDLE = 15, CLOSE = 30, FRAMES = CLOSE + CurtainArt.FRAMES;

    public static void Draw(Document book)
    {
        var back = book.Symbol(UI_BACKGROUND, FRAMES).Stop(IDLE);
        back.Curtain(Ground, opens: CLOSE);
        back.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(430), Layer1)).At(370, -30).Scale(0.2f)
            .To(IDLE, Ease.EaseOutQuad).Scale(1)
            .Hold(CLOSE).To(CLOSE + 12, Ease.EaseInQuad).Scale(0);
    }
}
