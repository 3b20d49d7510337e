using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What shows for a moment in the corner of any screen.</summary>
static class CornerArt
{
    public static void Draw(Document book)
    {
        book.Symbol(EMPTY);
        var saving = book.Symbol(UI_AUTOSAVEICON_ANIM, 60);
        saving.Put(new Sketch().Card(Outline.Card(56, 56, 0, 18, 0, 0), Layer2, Ink, 6)).At(1216, 76);
        saving.Put(new Sketch(Outline.Square(22).Soft(4), Cream)).At(1216, 76)
            .To(30, Ease.EaseInOutSine).Turn(90).Scale(0.7f)
            .To(60, Ease.EaseInOutSine).Turn(180).Scale(1);
    }
}
