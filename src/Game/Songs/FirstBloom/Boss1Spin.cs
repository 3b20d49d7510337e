using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The bare head on an orbit, with a ring of long arms that turns around it. An arm of its own hits it, and that hurts.</summary>
public class Boss1Spin : Spawn
{
    const int ORBIT_X = 150, ORBIT_Y = 50, ROCK = 30, CALM_FACE = 1, GROWING_FACE = 10, GROWN_FACE = 20, DIZZY_FACE = 40, HIT_FACE = 50;
    const float ROCK_SPEED = 1.275f, WILD_ROCK_SPEED = 10;

    static readonly Cues<Boss1Spin> ARMS = new(BOSS_1_ARMSFORSPIN_ANIM)
    {
        { 90, boss => boss.shakeAllArms() },
        { 105, boss => boss.swell() },
        { 180, boss => boss.grown() },
        { 250, boss => boss.dizzy() },
        { 310, boss => boss.endHit() },
        { 350, boss => boss.armsClosed() },
    };

    static readonly Messages<Boss1Spin> MESSAGES = new()
    {
        { "GrowArm", boss => boss.growArms() },
        { "SwingArmQuick", boss => to(boss.tweenRotationArm, -4, 0.2f) },
        { "SlowDownArm", boss => boss.tweenRotationArm.gotoValue = 0.05f },
        { "GotoCenter", boss => boss.gotoCenter(CameraFlash.mainCamera.boundsFOV.right - 280) },
        { "GotoCenter2", boss => boss.tweenRotationActorRadius.gotoValue = 0 },
        { "HeadBang", boss => boss.headBang() },
        { "GetHit", boss => boss.sendArm() },
        { "CloseArms", boss => boss.closeArms() },
        { "CloseArmsQuicker", boss => boss.closeArmsQuicker() },
    };

    public readonly TweenNumberComponent tweenRotationArm, tweenRotationActorRadius, tweenRotationActorSpeed, tweenPositionActorX, tweenPositionActorY;
    public float rotationHead, rotationHeadSpeed = ROCK_SPEED;
    public float rotation;
    public bool isGrowingArm;
    public readonly RenderComponent armsRenderComponent;
    public Boss1Arm? armThatHit;
    public int explosionCreated;

    FlashAnimationView head => renderComponent!.animView;
    FlashAnimationView ring => armsRenderComponent.animView;
    static Point middle => CameraFlash.mainCamera.startingPos;

    public Boss1Spin()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, BOSS_1_HEADONLY_ANIM);
        armsRenderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, BOSS_1_ARMSFORSPIN_ANIM);
        head.isLooping = ring.isLooping = false;
        setRandomPos();
        tweenPositionActorX = tween(px, px, 3);
        tweenPositionActorY = tween(py, py, 3);
        tweenRotationArm = tween(0, BossMoves.byDifficulty(0.5f, 1.5f, 2), 0.01f);
        tweenRotationActorRadius = tween(0, BossMoves.byDifficulty(1, 1.1f, 1.2f), 0.005f);
        tweenRotationActorSpeed = tween(1, BossMoves.byDifficulty(1, 1.1f, 1.2f), 0.02f);
        refresh();
        enemies.destroyAll<Boss1>();
        enemies.destroyFirstXOfClass(1, typeof(Boss1Spin));
        ring.gotoAndStop(1);
        showFace(CALM_FACE);
        BossMoves.wake(
            this, LogicDoCollisionWithRenderChild.addToActor(this), LogicDoCollisionWithRenderChild.addToActorWithSpecificRender(this, armsRenderComponent));
    }

    public static Spawn create() => new Boss1Spin();

    TweenNumberComponent tween(float value, float target, float step)
    {
        var tween = TweenNumberComponent.addToActor(this);
        (tween.value, tween.gotoValue, tween.ease) = (value, target, step);
        return tween;
    }

    static void to(TweenNumberComponent tween, float target, float step) => (tween.gotoValue, tween.ease) = (target, step);

    public override void setRandomPos() => setPos(middle.x, middle.y);
    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);

    public DisplayObject? getArmPart(int id) => ring.anim?.getChildByName("arm" + id);
    void showFace(int frame) => (head.anim?.getChildByName("faceMc") as MovieClip)?.gotoAndStop(frame);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (isGrowingArm) ring.rotation += (restOf(ring.rotation) - ring.rotation) * 0.01f;
        else ring.rotation = (ring.rotation + 2 * tweenRotationArm.value + 360) % 360;
        rotation += 2 * tweenRotationActorSpeed.value;
        if (rotation >= 360) rotation -= 360;
        px = tweenPositionActorX.value + MyMath.myCos(rotation) * ORBIT_X * tweenRotationActorRadius.value;
        py = tweenPositionActorY.value + MyMath.mySin(rotation) * ORBIT_Y * tweenRotationActorRadius.value;
        rotationHead += rotationHeadSpeed;
        head.rotation = MyMath.mySin(rotationHead) * ROCK;
    }

    static float restOf(float angle) => angle < 90 ? 0 : angle > 270 ? 359 : 180;

    // arms

    /// <summary>From a frame on, with all that comes after it.</summary>
    void playArms(int frame)
    {
        ARMS.play(ring, this);
        ring.gotoAndPlay(frame);
    }

    void growArms()
    {
        playArms(1);
        to(tweenRotationArm, 0.05f, 0.02f);
        tweenRotationActorSpeed.gotoValue = 1;
        to(tweenRotationActorRadius, 0.1f, 0.02f);
        showFace(GROWING_FACE);
        isGrowingArm = true;
    }

    void shakeAllArms()
    {
        var i = 0;
        for (var arm = ring.anim?.firstChild; arm != null; arm = arm.nextSibling, i++)
        {
            var shaken = arm;
            TimerBasedOnMusic.addWaitCallFctToActor(this, () =>
            {
                BossMoves.squashOnce(this, shaken, 0.1f, -0.1f, 20);
                EffectShakeUI.addToActor(this, shaken, 90, 90);
            }, 50 * i);
        }
    }

    void swell()
    {
        EffectShake.addToActor(this, 50, 50);
        rattleHead(0.5f, 45);
        showFace(GROWN_FACE);
    }

    void rattleHead(float squash, int shake)
    {
        if (head.anim is not { } clip) return;
        BossMoves.squashOnce(this, clip, squash, -squash, 20);
        if (shake > 0) EffectShakeUI.addToActor(this, clip, shake, shake);
    }

    void grown()
    {
        tweenRotationArm.gotoValue = BossMoves.byDifficulty(0.75f, 1.5f, 2);
        EffectBlinking.addToActor(this, 30, 0xFFFFFF);
        EffectBlinking.addToActorWithSpecificMc(this, ring.anim, 30, 0xFFFFFF);
        tweenRotationActorSpeed.gotoValue = BossMoves.byDifficulty(1, 1.1f, 1.2f);
        to(tweenRotationActorRadius, BossMoves.byDifficulty(1, 1.1f, 1.2f), 0.01f);
        showFace(CALM_FACE);
        rattleHead(0.2f, 30);
        isGrowingArm = false;
        ring.gotoAndStop(180);
    }

    void closeArms()
    {
        playArms(315);
        head.setAnim(BOSS_1_HEADSHRINK_ANIM);
        head.isLooping = false;
        tweenRotationActorSpeed.value = tweenRotationActorSpeed.gotoValue = 0;
    }

    void closeArmsQuicker()
    {
        playArms(380);
        tweenRotationActorSpeed.value = tweenRotationActorSpeed.gotoValue = 0;
        to(tweenRotationArm, 0.05f, 0.02f);
    }

    /// <summary>The head with ears takes over; it removes this form.</summary>
    void armsClosed()
    {
        var name = logicListen.name;
        var next = new Boss1 { metaSpawn = metaSpawn.child(1) };
        next.setPos(middle.x, middle.y);
        next.logicListen.name = name;
        next.continueIntro(39);
    }

    // the head

    void gotoCenter(float x)
    {
        tweenRotationActorRadius.gotoValue = 0;
        tweenPositionActorX.gotoValue = x;
    }

    void headBang()
    {
        EffectScaleBackTo1.addToActor(this, 1.4f, 1.4f);
        BossMoves.blink(this, 5, 0.5f);
        rotationHead = rotationHead < 170 ? 180 : 0;
        BossMoves.kickCamera(20);
        BossMoves.flash(5, 0.25f);
    }

    // the hit

    void sendArm()
    {
        var arm = armThatHit = new Boss1Arm();
        arm.syncWithMusic(ModelSpawnEnum.BOSS_1_ARM, this);
        arm.setSide(ModelSideEnum.RIGHT);
        arm.setPos(CameraFlash.mainCamera.boundsFOV.x, py);
        arm.warning.setPos(arm.px, arm.py);
        arm.myBounds.width = px - arm.px - 100;
        arm.wigglingSpeed = 0.0005f;
        arm.metaSpawn.getTimeline().setOutro(250);
        arm.distanceBetweenFlame.gotoValue = 0;
        arm.callbackOnReach = new Callback(hit);
    }

    void hit()
    {
        if (destroyed) return;
        playArms(181);
        BossMoves.flash(5);
        rattle();
        EffectBlinking.addToActor(this, 60, BossMoves.HIT);
        showFace(HIT_FACE);
        EffectKickBackElastic.addToActor(this, 25, 0, 15);
        BossMoves.shakeCamera(30);
        shakeAllArms();
        BossExplosions.addToActor(this, 25, () => ++explosionCreated);
        var star = RenderComponent.addToActorAndRemoveOnEnd(this, CameraFlashContainers.instance.enemyVisual, ENEMY_EXPLOSION_STAR_ANIM);
        if (star.animView.anim is { } clip) clip.alpha = 0.1f;
        if (FxBackground.instance is { destroyed: false } ground)
        {
            ground.setBackground(ModelBackGroundEnum.BOSSES_1);
            BossMoves.flash(15);
        }
        tweenRotationArm.gotoValue = 0;
        rotationHeadSpeed = WILD_ROCK_SPEED;
    }

    /// <summary>The head trembles on, and calms down only later.</summary>
    void rattle()
    {
        if (head.anim is not { } clip) return;
        var shake = EffectShakeUI.addToActor(this, clip, 10, 10);
        shake.speedFadeX = shake.speedFadeY = 1;
        TimerBasedOnMusic.addWaitCallFctToActor(this, () => shake.speedFadeX = shake.speedFadeY = 0.9f, 1250);
    }

    void dizzy()
    {
        rattleHead(0.2f, 0);
        showFace(DIZZY_FACE);
        armThatHit?.destroy();
        armThatHit = null;
        to(tweenPositionActorX, middle.x, 20);
        rotationHeadSpeed = ROCK_SPEED;
    }

    void endHit()
    {
        grown();
        ring.gotoAndStop(310);
        tweenRotationArm.gotoValue = BossMoves.byDifficulty(0.75f, 1.2f, 1.5f);
        if (FxBackground.instance?.fake3d is not { } bands) return;
        bands.setSpeed(-25);
        BossMoves.flash(5);
    }
}
