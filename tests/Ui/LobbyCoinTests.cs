/*
 * Checks the coins that a hero can catch in the lobby. The constructor loads a scene, puts a hero
 * in it and attaches the coin logic to a lobby with a points bank; 60 steps then make a second.
 * The tests count coins as they come, let the hero touch one while the lobby is open or closing,
 * and empty a player's card when that player leaves.
 */
namespace Qvx.Tests.Ui;

/// <summary>Coins that cross the lobby while strangers are awaited.</summary>
public class LobbyCoinTests : ScreenStage
{
    readonly LogicLobbyCoinGameplay coins;
    readonly Hero hero;
    readonly UIBase lobby;

    public LobbyCoinTests()
    {
        MainGame.instance.gameSceneManager.loadScene(new GameScene());
        run(1);
        GameSpeed.speed = 1;
        hero = new Hero(ModelPlayerEnum.PLAYER_1, null);
        lobby = new UIBase(ModelFlashAnimationEnum.UI_MAINMENU_LOBBY);
        coins = lobby.addComponent(new LogicLobbyCoinGameplay { viewBank = new ViewBeatPointsBank(lobby, lobby.child("Player1StatusView>bpBankPlayerMc")) });
    }

    static uint points => MetaGameProgress.instance.metaPlayerProfile.bp;

    [Fact]
    public void The_first_comes_after_five_seconds_and_then_one_every_three()
    {
        // Without a hero nobody catches a coin, so the count in list can only grow.
        hero.destroy();
        run(1);
        var seen = new List<int>();
        for (var second = 1; second <= 12; second++)
        {
            run(60);
            seen.Add(coins.list.length);
        }
        // One value per second: coins come at 5, 8 and 11.
        Assert.Equal([0, 0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3], seen);
        // they have crossed the view long since, and come back
        run(1200);
        Assert.All(coins.list.toArray(), coin => Assert.False(LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(coin, 300, 300)));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_touch_earns_it_until_the_lobby_closes(bool isClosing, bool isEarned)
    {
        var coin = coins.createCoin();
        if (isClosing) coins.fadeAllCoin();
        for (var i = 0; i < 4; i++)
        {
            // Put back on the hero before each step, since the coin moves by itself.
            coin.setPos(hero.px, hero.py);
            run(1);
        }
        Assert.Equal((isEarned, isEarned ? (uint)coin.modelCoin.coinValue : 0), (coin.destroyed, points));
        // at once: a machine may lose its power while one waits
        Assert.Equal(isEarned, SaveGameManager.instance.saveIcon != null);
        // somebody comes while it flies, and the card counts it already
        coins.viewBank!.quickSetValue((int)points);
        run(120);
        // The bank ends on points exactly; adding the flying coin once more would overshoot.
        Assert.Equal((int)points, coins.viewBank.value);
        coins.destroy();
        Assert.True(coin.destroyed);
    }

    [Fact]
    public void A_friend_who_leaves_takes_the_coins_along()
    {
        var friend = PlayerManager.instance.getFromModel(ModelPlayerEnum.PLAYER_2)!;
        (friend.modelPlayerType, friend.onlinePlayerBp) = (ModelPlayerType.ONLINE, 1300);
        var card = new ViewPlayerStatus(lobby, lobby.child("Player2StatusView"), ModelPlayerEnum.PLAYER_2);
        bool hasCoins() => card.viewBank.views.toArray().Any(view => view.viewCoin.isVisible());
        Assert.True(hasCoins());
        friend.modelPlayerType = ModelPlayerType.NONE;
        // refresh must clear both the 1300 points and the coins drawn for them.
        card.refresh();
        Assert.Equal((0, false), (card.viewBank.value, hasCoins()));
    }
}
