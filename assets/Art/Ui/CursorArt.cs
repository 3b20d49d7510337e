using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The players as cursors, and what flies across screens. The game puts shapes into "heroMc" and coins into "coinMc".</summary>
static class CursorArt
{
    /// <summary>When a flight begins; until then things gather themselves.</summary>
    const int START = 17, START_FROM_RANK = 30;
    const float SIZE = 0.62f;

    public static void Draw(Document book)
    {
        var cursor = book.Symbol(FX_UI_CURSOR_ANIM);
        cursor.Put(book.Place(), "trailMc").Scale(SIZE);
        cursor.Put(book.Place(), "heroMc").Scale(SIZE);

        // a dash into what was chosen
        var dash = book.Symbol(FX_UI_CURSOR_DASH_ANIM, 20);
        dash.Put(new Sketch(Outline.Ring(20, 16), Cream)).Scale(0.4f).To(16, Ease.EaseOutQuad).Scale(2.2f).Alpha(0);
        dash.Put(book.Place(), "heroMc").Scale(SIZE).To(3).Scale(SIZE * 1.45f, SIZE * 0.78f).At(16, 0)
            .To(12, Ease.EaseOutQuad).At(60, 0).To(20).Scale(0);

        Flies(book, FX_PARTY_LVL_UP, START, book.Player(2, 30), -36);
    }

    public static void DrawCoins(Document book)
    {
        // it comes in, stands from frame 15 on, and hops from there whenever its bank grows
        const int stands = 15, jump = 18;
        book.Symbol(FX_UI_BP_COIN_WITH_FLASH_ANIM, stands + jump).Stop(stands + jump).Put(book.Coin(), "coinMc").Pops(1).Tosses(stands);
        book.Symbol(FX_UI_BP_COIN).Put(book.Coin(), "coinMc");
        Flies(book, FX_UI_RIBBON_REWARD_COIN_FLYING, START, book.Coin(), -25, "coinMc");
        Flies(book, FX_UI_RIBBON_REWARD_COIN_FLYING_FROM_RANK, START_FROM_RANK, book.Coin(), -25, "coinMc");
    }

    /// <summary>The game aims a little to the left and below of where it should land.</summary>
    static void Flies(Document book, ModelFlashAnimation row, int start, Symbol thing, float y, string? name = null)
    {
        const float x = 17;
        var flying = book.Symbol(row, start + 12);
        flying.Put(new Sketch(Outline.Ring(44, 36), Cream)).At(x, y).Scale(0.6f).To(start, Ease.EaseOutQuad).Scale(1.5f).Alpha(0);
        flying.Put(thing, name).At(x, y).Pops(1);
    }
}
