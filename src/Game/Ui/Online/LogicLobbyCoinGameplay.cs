/*
 * Sends coins through the lobby on a timer and credits the player for each one touched. update
 * runs the timer, which creates a coin, and the coin reports a touch through callbackOnCollect to
 * onCollectCoin. That credits and saves at once, then lets a copy fly to viewBank. settleBank
 * later brings the shown number in line with the profile.
 */
namespace Qvx.Game;

/// <summary>While strangers are awaited, coins cross the lobby; the own hero keeps what it touches.</summary>
public class LogicLobbyCoinGameplay : ActorComponent
{
    const float FIRST_AFTER = 5000, EVERY = 3000, RARE = 0.01f, UNUSUAL = 0.1f;

    /// <summary>
    /// Collected coins stay in here as well, so whoever walks the list must expect destroyed ones.
    /// </summary>
    public readonly VectorFlash<CoinToCollect> list = new();
    public readonly SimpleTimerTimeBased simpleTimer = new() { waitMaxInMs = FIRST_AFTER };
    /// <summary>Where they fly; without one nothing is there to win.</summary>
    public ViewBeatPointsBank? viewBank;
    /// <summary>
    /// Stays set after the first win; until then settleBank leaves the shown number alone.
    /// </summary>
    bool hasWon;

    public LogicLobbyCoinGameplay() => simpleTimer.reset();

    public override void update()
    {
        base.update();
        simpleTimer.update();
        checkForNextCoin();
        if (hasWon) settleBank();
    }

    /// <summary>Who comes while a coin flies has all cards written anew, and then it would count twice.</summary>
    void settleBank()
    {
        var total = (int)MetaGameProgress.instance.metaPlayerProfile.bp;
        // The profile is credited on touch, before the flying coin arrives, so the bank may lag
        // while an FxUIBPCoin exists. Once none is left, any difference is corrected without
        // animation.
        if (viewBank is { } bank && bank.value != total && !UIBase.manager.hasInstanceOf<FxUIBPCoin>()) bank.quickSetValue(total);
    }

    public void checkForNextCoin()
    {
        // Without a bank the timer still runs down, so the first coin may come as soon as a bank
        // is set.
        if (simpleTimer.waitInMs > 0 || viewBank == null) return;
        // The first wait is 5000 ms; from the first coin on it is 3000.
        simpleTimer.waitMaxInMs = EVERY;
        simpleTimer.reset();
        createCoin();
    }

    public CoinToCollect createCoin()
    {
        var luck = MathFlash.random();
        // Tested from rarest to commonest: 0.005 gives a COIN_25, 0.05 a COIN_5 and 0.5 a COIN_1,
        // so roughly 1, 9 and 90 in a hundred.
        var coin = new CoinToCollect(luck <= RARE ? ModelCoinEnum.COIN_25 : luck <= UNUSUAL ? ModelCoinEnum.COIN_5 : ModelCoinEnum.COIN_1);
        coin.callbackOnCollect = new Callback(() => onCollectCoin(coin));
        coin.setToEdge();
        list.push(coin);
        return coin;
    }

    public void onCollectCoin(CoinToCollect coin)
    {
        // Without a bank to fly to, nothing is credited, though the touched coin still disappears.
        if (viewBank is not { visual: { } bank }) return;
        MetaGameProgress.instance.addBPToPlayerOnly((uint)coin.modelCoin.coinValue);
        SaveGameManager.instance.Save();
        hasWon = true;
        var flying = FxUIBPCoin.create(coin.modelCoin, coin.renderComponent!.animView.anim!, bank);
        // The bank is handed over before the flight starts.
        flying.viewBank = viewBank;
        flying.startAnim();
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_ANIM, coin.px, coin.py)
            .renderComponent!.animView.setScale(0.5f);
        ModelSoundEnum.playRandomGrabCoin();
    }

    /// <summary>The lobby closes: they fly on, out of reach.</summary>
    public void fadeAllCoin()
    {
        foreach (var coin in list) coin.fadeOut();
    }

    public void destroyAllCoins()
    {
        while (list.length > 0) list.pop()!.destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyAllCoins();
    }
}

/// <summary>Crosses the view again and again until a hero touches it.</summary>
public class CoinToCollect : Item
{
    /// <summary>
    /// OUTSIDE must stay below LOST: a coin is placed 80 beyond the edge and counts as lost at 100,
    /// so otherwise it would be placed anew at each update.
    /// </summary>
    const int RADIUS = 30, OUTSIDE = 80, LOST = 100, SPREAD = 15;

    public readonly ModelCoin modelCoin;
    public readonly ViewBeatCoin viewCoin;
    public Callback? callbackOnCollect;

    /// <summary>
    /// Gives the coin neither place nor speed; setToEdge must follow, as createCoin does.
    /// </summary>
    public CoinToCollect(ModelCoin kind)
    {
        modelCoin = kind;
        circleColComponent!.circleCol.radius = RADIUS;
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_UI_BP_COIN);
        renderComponent.animView.gotoAndStop(1);
        physicComponent = PhysicComponent.addToActor(this);
        viewCoin = new ViewBeatCoin(this, renderComponent.animView.anim) { modelCoin = kind };
        viewCoin.refresh();
        LogicRotate.addToActor(this).rotateSpeed = 5;
        var orbit = EffectRotate.addToActor(this);
        (orbit.xDistance, orbit.yDistance) = (pick(30, 200), pick(30, 200));
        (orbit.rotX, orbit.rotY) = (pick(5, 45), pick(5, 45));
    }

    static int pick(int min, int max) => Utils.pickIntBetween(MathFlash.random(), min, max);

    /// <summary>In from anywhere around.</summary>
    public void setToEdge()
    {
        var view = CameraFlash.mainCamera;
        setPos(view.getRandomXInBounds(MathFlash.random()), view.getRandomYInBounds(MathFlash.random()));
        var side = ModelSideEnum.pickRandomSide(MathFlash.random());
        side.setToCamEdgeWithOffset2(this, OUTSIDE);
        // Heads for the opposite side, up to 15 degrees off: a random 0 gives -15, 0.5 gives 0.
        // The speed below lies between 5 and 10.
        var direction = side.getOpposite().getAngle() + SPREAD * (2 * MathFlash.random() - 1);
        var speed = 5 + 5 * MathFlash.random();
        physicComponent!.headFor(speed * MyMath.myCos(direction), speed * MyMath.mySin(direction));
    }

    public override void update()
    {
        base.update();
        if (!destroyed && LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(this, LOST, LOST)) setToEdge();
    }

    public void fadeOut()
    {
        // Switches off the collision circle and nothing else; the coin keeps moving and stays
        // visible.
        if (!destroyed) circleColComponent!.enabled = false;
    }

    public override void onCollision()
    {
        // The callback comes before destroy, because onCollectCoin still reads the coin's
        // animation and position.
        callbackOnCollect?.call();
        destroy();
    }
}
