/*
 * Turns a song's messages into a climb past flowers with a boss in the view. BossFinal1 builds the
 * parts and mostly routes: each name in MESSAGES calls a method of the camera, the flower loop,
 * the moves or the attacks. LogicBossFinal1Camera eases a speed towards its goal, lifts the main
 * camera by it each step and sets a matching push for heroes who are hit. Camera and push are
 * shared with the rest of the game, so start brings the camera back to its starting place and
 * destroy clears the push.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// The climb past a tower of flowers: the view rises without end, and the boss hangs, rests or flies in its middle.
/// It does nothing by itself, has no life to lose and ends with its song.
/// </summary>
public class BossFinal1 : Spawn
{
    /// <summary>
    /// A number in a message reaches its method through the lambda's second parameter; the entries
    /// that write out int do so because their method is given a whole number, as setSpeedQuick
    /// demands. rampDownIntro and rampDownLazer make the same call. The two rampDownJump entries go
    /// to logicBossMove, while the other rampDown ones go to logicBossAtk.
    /// </summary>
    static readonly Messages<BossFinal1> MESSAGES = new()
    {
        { "camSpeed", (boss, speed) => boss.logicCamera.setSpeed(speed) },
        { "camSpeedQuick", (BossFinal1 boss, int speed) => boss.logicCamera.setSpeedQuick(speed) },

        { "autoPlayIntro", boss => boss.logicFlowerLoop.autoPlayIntro(true) },
        { "stopAutoPlayIntro", boss => boss.logicFlowerLoop.autoPlayIntro(false) },
        { "introRandom", boss => boss.logicFlowerLoop.playIntroRandom() },
        { "jumpRandom", boss => boss.logicFlowerLoop.jumpRandom() },
        { "jumpRandomBottom", boss => boss.logicFlowerLoop.jumpRandomBottom() },
        { "jumpRandomUp", boss => boss.logicFlowerLoop.jumpRandomUp() },
        { "jumpWallRandom", boss => boss.logicFlowerLoop.jumpWallRandom() },
        { "jumpWallRandomAwayFromBoss", boss => boss.logicFlowerLoop.jumpWallRandomAwayFromBoss() },
        { "hideAllFlowers", boss => boss.logicFlowerLoop.resetAllToEmpty() },
        { "resetFlowers", boss => boss.logicFlowerLoop.resetFlowers() },
        { "setFlowerTowerLeft", boss => boss.logicFlowerLoop.tweenOffsetXTo(-400) },
        { "setFlowerTowerRight", boss => boss.logicFlowerLoop.tweenOffsetXTo(500) },
        { "setFlowerTowerCenter", boss => boss.logicFlowerLoop.tweenOffsetXTo(0) },
        { "setFlowerTowerTo", (boss, x) => boss.logicFlowerLoop.tweenOffsetXTo(x) },
        { "setFlowerTowerQuick", boss => boss.logicFlowerLoop.tweenOffsetXToQuick(0) },
        { "setFlowerTowerToQuick", (boss, x) => boss.logicFlowerLoop.tweenOffsetXToQuick(x) },
        { "tweenXSpeedTo", (boss, step) => boss.logicFlowerLoop.tweenXSpeedTo(step) },
        { "tweenWidthTo", (boss, width) => boss.logicFlowerLoop.tweenWidthTo(width) },
        { "tweenWidthToQuick", (boss, width) => boss.logicFlowerLoop.tweenWidthToQuick(width) },
        { "tweenWidthToSmallTunnel", boss => boss.logicFlowerLoop.tweenWidthToSmallTunnel() },
        { "tweenWidthSpeedTo", (boss, step) => boss.logicFlowerLoop.tweenWidthSpeedTo(step) },
        { "tweenSlideYSpeedTo", (BossFinal1 boss, int speed) => boss.logicFlowerLoop.tweenSlideYSpeedTo(speed) },
        { "tweenSlideYSpeedToQuick", (BossFinal1 boss, int speed) => boss.logicFlowerLoop.tweenSlideYSpeedToQuick(speed) },

        { "shootLazer", boss => boss.logicBossAtk.logicCannon.shootLaser() },
        { "shootCannon", boss => boss.logicBossAtk.logicCannon.shootLaserBiDirection() },
        { "cannonOut", boss => boss.logicBossAtk.logicCannon.playOutro() },
        { "cannonJump", boss => boss.logicBossAtk.logicJump.cannonJump() },
        { "shootSpectrum", boss => boss.logicBossAtk.logicJump.shootSpectrumAllDirection() },

        { "introRampUp", boss => boss.logicBossAtk.logicRampUp.playIntro() },
        { "rampUpLazerStart", boss => boss.logicBossAtk.logicRampUp.shootLazerStart() },
        { "rampUpLazer", boss => boss.logicBossAtk.logicRampUp.shootLazer() },

        { "introRampDown", boss => boss.logicBossAtk.logicRampDown.playIntro() },
        { "rampDown", boss => boss.logicBossAtk.logicRampDown.playRampDown() },
        { "rampDownLazerStart", boss => boss.logicBossAtk.logicRampDown.shootLazerStart() },
        { "rampDownSelect", boss => boss.logicBossAtk.logicRampDown.selectRotation() },
        { "rampDownLazer", boss => boss.logicBossAtk.logicRampDown.shootLazer() },
        { "rampDownIntro", boss => boss.logicBossAtk.logicRampDown.shootLazer() },
        { "rampDownExplode", boss => boss.logicBossAtk.logicRampDown.explode() },
        { "rampDownEyeAnim", boss => boss.logicBossAtk.logicRampDown.playEyeAnim() },
        { "rampDownJump", boss => boss.logicBossMove.logicRampDown.jump() },
        { "rampDownJumpEnd", boss => boss.logicBossMove.logicRampDown.jump2() },
        { "rampDownEnd", boss => boss.logicBossAtk.logicRampDown.end() },

        { "playCrown", boss => boss.logicBossAtk.playCrown() },
        { "playCrown2", boss => boss.logicBossAtk.playCrown2() },
        { "endCrown", boss => boss.logicBossAtk.playCrownOutro() },
    };

    public readonly LogicBossFinal1FlowerLoop logicFlowerLoop;
    public readonly LogicBossFinal1Camera logicCamera;
    public readonly LogicBossFinalMove logicBossMove;
    public readonly LogicBossFinalAtk logicBossAtk;

    public BossFinal1()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, EMPTY);
        physicComponent = PhysicComponent.addToActor(this);
        // Each part receives this boss while it is still being built: a part's constructor would
        // find null in the fields assigned further down, so the order counts as soon as one part
        // reads another.
        logicCamera = addComponent(new LogicBossFinal1Camera(this));
        logicFlowerLoop = addComponent(new LogicBossFinal1FlowerLoop(this));
        logicBossMove = addComponent(new LogicBossFinalMove(this));
        logicBossAtk = addComponent(new LogicBossFinalAtk(this));
        addComponent(new LogicBossFinalAims(this));
        GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(BossFinal1));
    }

    public static Spawn create() => new BossFinal1();

    public FlashAnimationView view => renderComponent!.animView;

    // its poses place it
    public override void setRandomPos() { }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>It draws in the air where it will shoot or burst, a beat ahead; its flowers do so two beats ahead.</summary>
    public override int hasAnnounced(Actor newcomer)
    {
        const int beat = 28, muzzle = 200, near = 30;
        if (newcomer is not (Beam or RedAmmo or FxSpectrumBar)) return 0;
        // The boss is asked first: a shot near both the boss and a flower gets 28 steps, not 56.
        if (isNear(newcomer, muzzle)) return beat;
        // A flower counts only while it jumps, and burstX stands for its x. With py 400 and burstX
        // 100, a shot at 120, 415 gets 56 steps, while one at 130, 400 gets 0, since a distance of
        // exactly 30 is already too far.
        foreach (var side in new[] { logicFlowerLoop.left, logicFlowerLoop.right })
            foreach (var flower in side.flowers)
                if (flower.isJumping() && MathF.Abs(newcomer.py - flower.py) < near && MathF.Abs(newcomer.px - flower.burstX) < near)
                    return 2 * beat;
        return 0;
    }
}

/// <summary>Lets the main camera rise, and whoever is hit rises with it.</summary>
public class LogicBossFinal1Camera : ActorComponent
{
    const float EASE = 0.02f, PUSH = -3;

    public readonly TweenNumberComponent tweenSpeed;

    public LogicBossFinal1Camera(BossFinal1 boss)
    {
        // it steps first
        tweenSpeed = TweenNumberComponent.addToActor(boss);
        tweenSpeed.ease = EASE;
    }

    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>
    /// Only the goal changes, and the tween brings value there over the next steps, so getSpeed
    /// answers with the new speed while the camera still catches up. setSpeedQuick sets both and
    /// skips the easing.
    /// </summary>
    public void setSpeed(float speed) => tweenSpeed.gotoValue = speed;
    public void setSpeedQuick(int speed) => tweenSpeed.value = tweenSpeed.gotoValue = speed;

    /// <summary>The speed that it goes to: what drifts with the view is quicker than the view.</summary>
    public float getSpeed() => tweenSpeed.gotoValue;

    /// <summary>Every climb begins at the foot of the tower. The heroes stay where they are in the view.</summary>
    public override void start()
    {
        base.start();
        // The offset is taken before anything moves and serves heroes, items and camera alike,
        // which keeps their distances. With the camera at y -500, a starting y of 360 and a hero
        // at -400, y is 860: the hero lands on 460, still 100 below the camera.
        float x = camera.startingPos.x - camera.px, y = camera.startingPos.y - camera.py;
        foreach (var manager in (ReadOnlySpan<ActorObjectManager>)[GameScene.instance.heroManager, GameScene.instance.itemManager])
            foreach (var actor in manager.actorList) actor.moveBy(x, y);
        camera.moveBy(x, y);
        camera.update();
    }

    public override void update()
    {
        base.update();
        // Up is towards smaller y: at speed 4 the camera's py drops by 4 in a step, and the push
        // becomes -12.
        camera.py -= tweenSpeed.value;
        HeroPushedBack.offsetPushBack.y = PUSH * tweenSpeed.value;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The tween was added to the boss as a component of its own, so it has to be ended
        // separately.
        tweenSpeed.destroy();
        // The push is static and would otherwise keep its last value after the boss is gone.
        HeroPushedBack.offsetPushBack.y = 0;
    }
}
