/*
 * Lays out a still table around the origin: two shelves with a bank on each, a line of words
 * above, and a reward and a dance in the row between.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>A table for developers: two banks with a reward between them.</summary>
static class BeatPointsArt
{
    const float LEFT = -450, WIDTH = 980;

    public static void Draw(Document book)
    {
        var table = book.Symbol(UI_TEST_BEAT_POINTS);
        var shelf = book.Card(WIDTH, 110, Stock.Dark, Corner.BottomLeft);
        foreach (var (name, y) in new[] { ("bpBankMc", -170), ("bpBankPlayerMc", 190) })
        {
            // The shelf starts 40 left of the bank and is 980 wide, so it runs from -490 to 490.
            table.Put(shelf).At(LEFT - 40, y - 55);
            table.Put(ResultCards.Bank(book), name).At(LEFT, y);
        }
        table.Words("numTxt", LEFT, -280, 40, WIDTH, Cream);
        table.Put(ResultCards.Reward(book, "RANK", Gold), "bpRewardMc").At(0, 10);
        table.Put(ResultCards.Dance(book), "danceMc").At(LEFT, 10);
    }
}
