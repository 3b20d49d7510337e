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
        book.Symbol(UI_AUTOSAVEICON_ANIM, 2).Put(Saving(book)).At(1216, 76);
    }

    /// <summary>The little triangle that turns for as long as something is being written.</summary>
    public static Symbol Saving(Document book) => book.Once("SAVING", saving =>
    {
        saving.Put(new Sketch().Card(Outline.Card(56, 56, 0, 18, 0, 0), Layer2, Ink, 6));
        saving.Put(new Sketch(Outline.Player(2, 17), Cream))
            .To(30, Ease.EaseInOutSine).Turn(180).Scale(0.75f)
            .To(60, Ease.EaseInOutSine).Turn(360).Scale(1);
    }, 60);
}
