using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Where each player is in a menu: their piece, small enough to stand before the words.</summary>
static class CursorArt
{
    const float SMALL = 0.6f;

    public static void Draw(Document book)
    {
        var cursor = book.Symbol(FX_UI_CURSOR_ANIM);
        cursor.Put(book.Place(), "trailMc").Scale(0.5f);
        cursor.Put(book.Place(), "heroMc").Scale(SMALL);

        const int leaves = 12, frames = 24;
        var dash = book.Symbol(FX_UI_CURSOR_DASH_ANIM, frames);
        dash.Put(new Sketch(Outline.Ring(26, 21), Cream)).Scale(0.4f).To(frames, EasingFloat.Ease.EaseOutQuad).Scale(1.6f).Alpha(0);
        dash.Put(book.Place(), "heroMc").Scale(SMALL).Hold(leaves).To(frames, EasingFloat.Ease.EaseInCubic).By(500, 0);
    }
}
