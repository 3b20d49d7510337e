/*
 * Checks that a bank shows its value in coins, fits them into its row and loses none when they fly
 * to another bank. `open` builds a bank on the practice screen's art, `quickSetValue` fills it at
 * once and `coins` reads the visible coins back in order. Cases that depend on movement let steps
 * run before they compare.
 */
namespace Qvx.Tests.Ui;

/// <summary>Coins in banks, with the art as it is.</summary>
public class BankTests : ScreenStage
{
    static readonly ModelFlashAnimation HOLDER = ModelFlashAnimationEnum.UI_MAINMENU_PRACTICEMODE;

    static ViewBeatPointsBank open(bool isChargeMode = false)
    {
        var screen = new UIBase(HOLDER);
        return new ViewBeatPointsBank(screen, screen.child("bpBankMc")) { isChargeMode = isChargeMode };
    }

    static string coins(ViewBeatPointsBank bank) =>
        string.Join(' ', bank.views.toArray().Where(view => view.viewCoin.isVisible()).Select(view => view.viewCoin.modelCoin.coinValue));

    /// <summary>
    /// Normally the largest coin that fits is taken again and again: 37 is 25 + 5 + 5 + 1 + 1.
    /// Charge mode starts one coin lower, so 37 begins with 5 and 2600 with 500 instead of 2500.
    /// The rest is filled as usual, which gives the four 25s. An empty bank hides its number.
    /// </summary>
    [Theory]
    [InlineData(0, false, "")]
    [InlineData(37, false, "25 5 5 1 1")]
    [InlineData(37, true, "5 5 5 5 5 5 5 1 1")]
    [InlineData(2600, false, "2500 25 25 25 25")]
    [InlineData(2600, true, "500 500 500 500 500 25 25 25 25")]
    public void Coins_make_up_the_value(int value, bool isChargeMode, string expected)
    {
        var bank = open(isChargeMode);
        bank.quickSetValue(value);
        Assert.Equal(expected, coins(bank));
        Assert.Equal(value > 0, bank.child("numMc")!.visible);
    }

    [Theory]
    [InlineData(1_999_999, false)]
    [InlineData(999, true)]
    public void A_long_row_is_squeezed_and_never_leaves_its_room(int value, bool isChargeMode)
    {
        var bank = open(isChargeMode);
        bank.quickSetValue(value);
        // Gives the coins two seconds to reach their places.
        run(120);
        var places = bank.views.toArray().Where(view => view.viewCoin.isVisible()).Select(view => view.viewCoin.clip.x).ToArray();
        Assert.True(places.Length > 5);
        // The views must stand from left to right in the order of the list.
        Assert.Equal(places.Order(), places);
        Assert.InRange(places[^1], 100, bank.maxWidth);
    }

    [Theory]
    [InlineData(5_890)]
    [InlineData(25_890)]
    [InlineData(9_999_999)]
    public void Coins_leave_room_for_their_number(int value)
    {
        var lobby = new UIBase(ModelFlashAnimationEnum.UI_MAINMENU_LOBBY);
        var bank = new ViewBeatPointsBank(lobby, lobby.child("Player1StatusView>bpBankPlayerMc"));
        bank.quickSetValue(value);
        run(120);
        var number = (TextField)bank.visual!.getChildByPath("numMc>numTxt")!;
        var coins = bank.views.toArray().Where(view => view.viewCoin.isVisible()).Select(view => view.viewCoin.clip.x + 35).ToArray();
        Assert.True(coins.Length > 3);
        // The number's left edge is its right edge less the width of its text, so a longer number
        // leaves the coins less room.
        Assert.True(coins.Max() < bank.child("numMc")!.x + number.x + number.textRight - number.textWidth);
    }

    [Fact]
    public void All_coins_fly_and_none_is_lost()
    {
        GameSpeed.speed = 1;
        ViewBeatPointsBank from = open(true), to = open();
        from.quickSetValue(137);
        to.quickSetValue(1);
        from.createAllCoinFlyingTo(to);
        run(20);
        // The value leaves with the coins but arrives when they land, so for a while the two banks
        // together hold less than 138.
        Assert.InRange(from.value, 1, 136);
        Assert.Equal(1, to.value);
        run(200);
        Assert.Equal((0, 138, ""), (from.value, to.value, coins(from)));
        Assert.Equal("125 5 5 1 1 1", coins(to));
    }

    /// <summary>
    /// Each landing soon after another raises the pitch. The 60 steps after the fourth end the row,
    /// so the fifth starts at 1 again.
    /// </summary>
    [Fact]
    public void Coins_that_land_in_a_row_sound_higher_and_higher()
    {
        var bank = open();
        List<float> heard = [];
        foreach (var steps in new[] { 5, 5, 5, 60, 5 })
        {
            bank.land(ModelCoinEnum.COIN_1);
            heard.Add(JukeBox.getInstance().components.OfType<JukeboxSfxComponent>().Last().sfxView.sound!.source!.pitch);
            run(steps);
        }
        Assert.Equal([1, 1.125f, 1.25f, 1.5f, 1], heard);
    }

    /// <summary>
    /// Skipped or not, the count ends at the same sum. When it is skipped, the first press finishes
    /// the count and leaves the screen open, and the next one closes it.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_bank_of_a_run_ends_with_all_that_was_won(bool isSkipped)
    {
        GameSpeed.speed = 1;
        var won = MetaBeatPointChallengeResult.DEBUG_createEveryRibbon();
        var screen = new UI_ChallengeResultEnd(won);
        run(450);
        screen.viewBPResults.hardSkip();
        run(isSkipped ? 70 : 400);
        if (isSkipped) press(Key.Space);
        Assert.True(screen.viewChallengeBank.hasFinishedAnim());
        Assert.Equal((int)(won.bpInBankWhenStarted + won.getBpTotalRun()), screen.viewChallengeBank.viewBank.value);
        press(Key.Space);
        run(30);
        Assert.True(screen.destroyed);
    }
}
