/*
 * Checks that the loading screen goes through its tips without an early repeat, reports a loaded
 * map once, and closes at once or after a wait depending on how long it was open.
 */
namespace Qvx.Tests.Ui;

public class LoadingScreenTests : ScreenStage
{
    const int A_SECOND = 60, LONG = 8000;

    [Fact]
    public void Every_tip_comes_before_any_comes_again()
    {
        GameSpeed.speed = 1;
        var screen = new UI_LoadingWithTips();
        List<ModelTip> seen = [];
        for (var i = 0; i < LONG && seen.Count <= ModelTipEnum.getNum(); i++)
        {
            run(1);
            // Only a change of tip is added, so the loop ends at one more than the number of tips,
            // or at LONG.
            if (screen.viewTips.viewTip is { } tip && (seen.Count == 0 || seen[^1] != tip.modelTip)) seen.Add(tip.modelTip);
        }
        Assert.Equal(ModelTipEnum.getNum(), seen.Take(ModelTipEnum.getNum()).Distinct().Count());
        Assert.Equal(ModelTipEnum.getNum() + 1, seen.Count);
    }

    [Theory]
    [InlineData(A_SECOND / 2, 0)]
    [InlineData(2 * A_SECOND, 30)]
    public void A_map_is_told_once_and_the_screen_goes_when_it_is_told(int openFor, int takesToClose)
    {
        int loaded = 0, closed = 0;
        var screen = new UI_LoadingWithTips(ModelMapEnum.MAP_TUTORIAL, new Callback(() => loaded++));
        AssetManager.isSteady = true;
        run(openFor);
        Assert.Equal(1, loaded);
        screen.close(new Callback(() => closed++));
        // With 0 the screen must be gone before close returns.
        Assert.Equal(takesToClose == 0, screen.destroyed);
        run(takesToClose);
        Assert.Equal((1, true), (closed, screen.destroyed));
    }
}
