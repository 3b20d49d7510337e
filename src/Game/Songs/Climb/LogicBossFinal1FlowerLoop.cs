/*
 * Builds the two columns of flowers that line the edges of the view and keeps them moving down it.
 * The outer component adds both columns to the boss, sends settings to both of them, and hands a
 * request for a single flower to one column at a time. A column fills the view once in start;
 * after that update grows a flower when there is room at the top, slides the list down and drops
 * what has left below. Width and sideways offset are read when a flower grows, the slide at each
 * update.
 */
namespace Qvx.Game;

/// <summary>The flower tower: a column on each edge of the view. Single flowers are asked for on the right first, then from side to side.</summary>
public class LogicBossFinal1FlowerLoop : ActorComponent
{
    public readonly LogicBossFinal1FlowerLoopSide left, right;
    readonly BossFinal1 boss;
    int numRandom;

    public LogicBossFinal1FlowerLoop(BossFinal1 boss)
    {
        this.boss = boss;
        left = boss.addComponent(new LogicBossFinal1FlowerLoopSide(boss, ModelSideEnum.LEFT));
        right = boss.addComponent(new LogicBossFinal1FlowerLoopSide(boss, ModelSideEnum.RIGHT));
    }

    /// <summary>
    /// One counter serves all five kinds of request, so an intro on the right is followed by a jump
    /// on the left. The turn is used up even when the column finds nobody.
    /// </summary>
    LogicBossFinal1FlowerLoopSide next() => ++numRandom % 2 == 1 ? right : left;

    void both(Action<LogicBossFinal1FlowerLoopSide> deed)
    {
        deed(left);
        deed(right);
    }

    public void playIntroRandom() => next().playIntroRandom();
    public void jumpRandom() => next().jumpRandom();
    public void jumpRandomBottom() => next().jumpRandomBottom();
    public void jumpRandomUp() => next().jumpRandomUp();
    public void jumpWallRandom() => next().jumpWallRandom();
    public void jumpWallRandomAwayFromBoss() => (boss.px < CameraFlash.mainCamera.px ? right : left).jumpWallRandomAwayFromBoss();

    public void autoPlayIntro(bool on) => both(side => side.autoPlayIntro = on);
    public void tweenWidthToSmallTunnel() => both(side => side.tweenWidthToSmallTunnel());
    public void tweenWidthTo(float w) => both(side => side.tweenWidthTo(w));
    public void tweenWidthToQuick(float w) => both(side => side.tweenWidthToQuick(w));
    public void tweenOffsetXTo(float x) => both(side => side.tweenOffsetXTo(x));
    public void tweenOffsetXToQuick(float x) => both(side => side.tweenOffsetXToQuick(x));
    public void tweenXSpeedTo(float step) => both(side => side.tweenXSpeedTo(step));
    public void tweenWidthSpeedTo(float step) => both(side => side.tweenWidthSpeedTo(step));
    public void tweenSlideYSpeedTo(int speed) => both(side => side.tweenSlideYSpeedTo(speed));
    public void tweenSlideYSpeedToQuick(int speed) => both(side => side.tweenSlideYSpeedToQuick(speed));
    public void resetFlowers() => both(side => side.resetAll());
    public void resetAllToEmpty() => both(side => side.resetAllToEmpty());
}

/// <summary>
/// A column of flowers that grows at the top of the view and ends below it. Where it stands changes for new flowers only, so a bend in the tower comes down
/// from above.
/// </summary>
public class LogicBossFinal1FlowerLoopSide(BossFinal1 boss, ModelSide modelSide) : ActorComponent
{
    const int HALF_VIEW = 360, BELOW = 100, SMALL_TUNNEL = -300;

    /// <summary>From the lowest to the highest.</summary>
    public readonly List<BossFinalFlower> flowers = [];
    /// <summary>Where the next one grows.</summary>
    public float lastYTocheck;
    public readonly float gapBetweenFlower = 90;
    public bool autoPlayIntro;
    /// <summary>Below 0 both columns stand nearer to the middle.</summary>
    public readonly TweenNumberComponent tweenOffsetWidth = new() { ease = 1 };
    public readonly TweenNumberComponent tweenOffsetX = new() { ease = 2 };
    public readonly TweenNumberComponent tweenOffsetSlideYDown = new() { ease = 0.2f };
    bool isOnHalfBeat;
    int numRandom;

    static CameraFlash camera => CameraFlash.mainCamera;

    public override void start()
    {
        base.start();
        boss.addComponent(tweenOffsetWidth);
        boss.addComponent(tweenOffsetX);
        boss.addComponent(tweenOffsetSlideYDown);
        // Fills from low to high: with the start at 720 and the top edge at 0, nine flowers stand
        // at 720, 630 and so on up to 0, and -90 is left as the next place.
        lastYTocheck = camera.startingPos.y + HALF_VIEW;
        while (lastYTocheck >= camera.boundsFOV.y) grow();
    }

    void grow()
    {
        // The width changes its sign here: -300 becomes 300 counted from the edge into the view,
        // on either side. The sideways offset goes in as it is and moves both columns the same
        // way.
        var flower = new BossFinalFlower(modelSide, isOnHalfBeat, -tweenOffsetWidth.value, tweenOffsetX.value) { py = lastYTocheck };
        flowers.Add(flower);
        if (autoPlayIntro) flower.playIntro();
        lastYTocheck -= gapBetweenFlower;
        isOnHalfBeat = !isOnHalfBeat;
    }

    public override void update()
    {
        base.update();
        // At most one flower grows per update, so slide and climb together must not pass 90 a step
        // if the column is to keep up with the top edge.
        if (lastYTocheck >= camera.boundsFOV.y) grow();
        var slide = tweenOffsetSlideYDown.value;
        lastYTocheck += slide;
        var kept = 0;
        // Closes the gaps in place: a kept flower moves to the front, never over one still unread,
        // so the order from low to high survives, which pick and firstNotJumping need.
        for (var i = 0; i < flowers.Count; i++)
        {
            var flower = flowers[i];
            flower.py += slide;
            if (flower.py > camera.boundsFOV.bottom + BELOW) flower.destroy();
            else flowers[kept++] = flower;
        }
        flowers.RemoveRange(kept, flowers.Count - kept);
    }

    public void tweenWidthTo(float w) => tweenOffsetWidth.gotoValue = w;
    public void tweenWidthToQuick(float w) => tweenOffsetWidth.value = tweenOffsetWidth.gotoValue = w;
    public void tweenOffsetXTo(float x) => tweenOffsetX.gotoValue = x;
    public void tweenOffsetXToQuick(float x) => tweenOffsetX.value = tweenOffsetX.gotoValue = x;
    public void tweenSlideYSpeedTo(float speed) => tweenOffsetSlideYDown.gotoValue = speed;
    public void tweenSlideYSpeedToQuick(float speed) => tweenOffsetSlideYDown.value = tweenOffsetSlideYDown.gotoValue = speed;
    public void tweenXSpeedTo(float step) => tweenOffsetX.ease = step;
    public void tweenWidthSpeedTo(float step) => tweenOffsetWidth.ease = step;
    public void tweenWidthToSmallTunnel() => (tweenOffsetWidth.value, tweenOffsetWidth.gotoValue) = (0, SMALL_TUNNEL);

    public void resetAll()
    {
        tweenOffsetXToQuick(0);
        tweenWidthToQuick(0);
        foreach (var flower in flowers) flower.reset();
    }

    public void resetAllToEmpty()
    {
        foreach (var flower in flowers) flower.playHide();
    }

    // who is chosen

    float draw() => BossMoves.draw(boss, numRandom++);
    /// <summary>
    /// Ten flowers and a part of 0.75 give 7 - 1 = 6, and a part below 0.2 gives the lowest. An
    /// empty list would throw, so the callers don't get here with one.
    /// </summary>
    BossFinalFlower pick(float part) => flowers[Math.Max(0, (int)(part * flowers.Count) - 1)];
    /// <summary>
    /// The list begins at the bottom, so parts up to a half mean the lower flowers.
    /// </summary>
    BossFinalFlower pickRandomUp() => pick(draw() * 0.5f);
    BossFinalFlower pickRandomDown() => pick(draw() * 0.5f + 0.5f);

    /// <summary>Where all of them jump, nobody is found.</summary>
    BossFinalFlower? pickNotJumping(bool startsInUpperHalf, bool staysInUpperHalf)
    {
        var isInUpperHalf = startsInUpperHalf;
        // The draws may repeat themselves, so null can come back while a flower is still free; the
        // callers then do nothing.
        for (var tries = 0; tries < 2 * flowers.Count; tries++)
        {
            var drawn = isInUpperHalf ? pickRandomDown() : pickRandomUp();
            if (!drawn.isJumping()) return drawn;
            isInUpperHalf = staysInUpperHalf;
        }
        return null;
    }

    BossFinalFlower? firstNotJumping(int from, int step)
    {
        for (var i = from; i >= 0 && i < flowers.Count; i += step)
            if (!flowers[i].isJumping())
                return flowers[i];
        return null;
    }

    public void jumpRandom() => pickNotJumping(true, false)?.jump();
    public void jumpWallRandom() => pickNotJumping(true, false)?.jumpWall();
    public void jumpRandomBottom() => firstNotJumping(modelSide.isRight() ? 1 : 2, 1)?.jump();
    public void jumpRandomUp() => firstNotJumping(flowers.Count - 2, -1)?.jump();

    public void jumpWallRandomAwayFromBoss()
    {
        var isBossAbove = boss.py < camera.py;
        // A boss above the middle sends the wall jump to the lower half on each try, a boss below
        // it to the upper half.
        pickNotJumping(!isBossAbove, !isBossAbove)?.jumpWall();
    }

    public void playIntroRandom()
    {
        if (flowers.Count == 0) return;
        // After Count + 1 failed draws the lowest flower not awake is taken, and if none is left
        // the highest one starts over, so a column with flowers always answers.
        for (var tries = 0; tries <= flowers.Count; tries++)
            if (pick(draw()) is var drawn && !drawn.isAwake())
            {
                drawn.playIntro();
                return;
            }
        (flowers.Find(flower => !flower.isAwake()) ?? flowers[^1]).playIntro();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var flower in flowers) flower.destroy();
        flowers.Clear();
    }
}
