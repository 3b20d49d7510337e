/*
 * Tries out the coin display by hand: number and letter keys set the reward or both banks, SPACE
 * changes the banks' mode, and ENTER lets the reward's coins fly to the two banks. The constructor
 * builds a table of keys and deeds, and update runs through it in each step. The deeds end in
 * setValue, setValueOfBank or toggleBankMode; the last two also rewrite the text.
 */
namespace Qvx.Game;

/// <summary>Two banks and a reward, to be filled by keys: how any number looks as coins, and how they fly.</summary>
public class UI_TestBeatPoints : UIBase
{
    const int MOST_REWARD = 9_999, MANY = 999_999, VERY_MANY = 9_999_999;

    readonly ViewBeatPointsBank viewBank, viewBankPlayer;
    readonly ViewRibbonBpReward viewReward;
    readonly (int Key, Action Deed)[] keys;

    public UI_TestBeatPoints() : base(ModelFlashAnimationEnum.UI_TEST_BEAT_POINTS)
    {
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        viewBank = new ViewBeatPointsBank(this, child("bpBankMc"));
        viewBankPlayer = new ViewBeatPointsBank(this, child("bpBankPlayerMc"));
        viewReward = new ViewRibbonBpReward(this, child("bpRewardMc"));
        child("danceMc>playerIconMc")?.gotoAndStop(1);
        // The nine values go to consecutive key codes from NUMPAD_1 on, so NUMPAD_6 sets 10 and
        // NUMPAD_9 sets 57. The random deeds call upTo inside their lambdas, so each press draws a
        // new number.
        keys =
        [
            .. new[] { 1, 2, 3, 4, 5, 10, 15, 25, 57 }.Select((value, i) => (Keyboard.NUMPAD_1 + i, (Action)(() => setValue(value)))),
            (Keyboard.NUMPAD_0, () => setValue(upTo(MOST_REWARD))),
            (Keyboard.P, () => setValueOfBank(ModelCoinEnum.COIN_100000.coinValue * 50 - 1)),
            // just too little for each coin
            justBelow(Keyboard.Q, ModelCoinEnum.COIN_100000), justBelow(Keyboard.W, ModelCoinEnum.COIN_50000),
            justBelow(Keyboard.E, ModelCoinEnum.COIN_25000), justBelow(Keyboard.R, ModelCoinEnum.COIN_10000),
            justBelow(Keyboard.T, ModelCoinEnum.COIN_2500), justBelow(Keyboard.Y, ModelCoinEnum.COIN_500),
            justBelow(Keyboard.U, ModelCoinEnum.COIN_125), justBelow(Keyboard.I, ModelCoinEnum.COIN_25),
            justBelow(Keyboard.O, ModelCoinEnum.COIN_5),
            (Keyboard.SPACE, toggleBankMode),
            (Keyboard.A, () => setValueOfBank(upTo(MANY))),
            (Keyboard.S, () => setValueOfBank(upTo(VERY_MANY))),
            (Keyboard.D, () => setValueOfBank(int.MaxValue)),
        ];
        UI_Background.show();
        refresh();
    }

    (int, Action) justBelow(int key, ModelCoin coin) => (key, () => setValueOfBank(coin.coinValue - 1));
    /// <summary>
    /// Rounds down, so with a random number below 1 the result runs from 0 to most - 1: 0.5 of
    /// 9,999 gives 4,999.
    /// </summary>
    static int upTo(int most) => MathFlash.floorInt(MathFlash.random() * most);

    public override void update()
    {
        base.update();
        if (KeyManager.IsKeyPressed(Keyboard.ENTER))
        {
            // ENTER has the step to itself; other keys pressed in the same step are passed over.
            // Without ENTER, two keys pressed together both do their deed, in the order of the
            // table.
            giveReward();
            return;
        }
        foreach (var (key, deed) in keys)
            if (KeyManager.IsKeyPressed(key))
                deed();
    }

    public void giveReward()
    {
        viewReward.createAllCoinFlyingTo(viewBank);
        viewReward.createAllCoinFlyingTo(viewBankPlayer);
        // The first bank speaks for both, as the methods here treat the two alike. A bank at 24
        // and a reward of 57 write 81.
        setText(viewBank.value + viewReward.value);
    }

    /// <summary>Of the reward, whose coins come in anew.</summary>
    public void setValue(int value)
    {
        // The text stays as it is, since it shows the banks; the reward enters it only with
        // giveReward.
        viewReward.value = value;
        viewReward.refresh();
    }

    public void setValueOfBank(int value)
    {
        setValueOfBank(viewBank, value);
        setValueOfBank(viewBankPlayer, value);
    }

    void setValueOfBank(ViewBeatPointsBank bank, int value)
    {
        bank.quickSetValue(value);
        bank.animFlash();
        setText(value);
    }

    public void toggleBankMode()
    {
        foreach (var bank in new[] { viewBank, viewBankPlayer })
        {
            bank.isChargeMode = !bank.isChargeMode;
            // Sets the same value once more, after the change of mode, so that the bank takes it
            // in under the new mode.
            bank.quickSetValue(bank.value);
        }
        setText(viewBank.value);
    }

    void setText(int value) => write("numTxt", $"{(viewBank.isChargeMode ? "Small" : "Big")} First : {value}");
}
