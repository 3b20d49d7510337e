/*
 * Turns the messages of a song into the poses, blows and shots of a boss that stays around the
 * centre of the view. receiveMessage looks the text up in MESSAGES, whose actions set a pose or
 * play a cue table; the tables then fire punches, shockwaves and arms at given frames and lead on
 * to the next pose. Two ear components do the shooting, and a rotation whose reach follows a tween
 * makes the head sway. Creating the boss removes earlier forms, and end takes its collision away
 * before the closing explosions.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A large head with two ears in the middle of the view. It does nothing by itself: its song tells it every pose, blow and shot.
/// Each form of the fight takes the place of the ones before and listens to the same name.
/// </summary>
public class Boss1 : Enemy
{
    const int SWAY_X = 200, SWAY_Y = 100;
    const float SWAY_EASE = 0.005f;
    /// <summary>From here on in its song it comes down smaller.</summary>
    const float FAR_INTO_SONG = 60_000;

    static readonly Spray PUNCH = new(45, 2, 3, 4, 5, Spread: 30, Weight: 30, HasShadow: false), GROWTH = new(30, 4, 1, 2, 3, Spread: 45, Weight: 60);

    /// <summary>
    /// Stops at frames 101, 255 and 290 and goes on only when told to, as by the "Play" message.
    /// </summary>
    static readonly Cues<Boss1> INTRO = new(BOSS_1_INTRO_ANIM)
    {
        { 101, boss => boss.showEars() },
        { new[] { 255, 290 }, boss => boss.view.stop(), Cue.EachLoop },
    };

    /// <summary>
    /// First link of a chain: coming down leads to land, and the landing pose leads to attackDown,
    /// which loops until told to stop.
    /// </summary>
    static readonly Cues<Boss1> INTRO_TO_IDLE = new(BOSS_1_INTRO_TO_IDLE_ANIM, boss => boss.land());

    static readonly Cues<Boss1> LAND = new(BOSS_1_LAND_ANIM, boss => boss.attackDown())
    {
        { 6, boss => boss.growArm(-15, -60, -30) },
        { 35, boss => boss.growArm(-116, -57, 210) },
        { 121, boss => boss.punch(203, 375, -80) },
        { 121, boss => boss.shockwaves(203, isLeftward: false) },
    };

    /// <summary>
    /// This pose loops, so its cues are marked to fire in each round; those of LAND, which plays
    /// through once, are not.
    /// </summary>
    static readonly Cues<Boss1> ATTACK_DOWN = new(BOSS_1_ATTACKDOWN_ANIM)
    {
        { 2, boss => boss.shockwaves(-198, isLeftward: true), Cue.EachLoop },
        { 4, boss => boss.punch(-198, 375, -110), Cue.EachLoop },
        { 30, boss => boss.punch(203, 375, -80), Cue.EachLoop },
        { 30, boss => boss.shockwaves(203, isLeftward: false), Cue.EachLoop },
    };

    static readonly Cues<Boss1> ATTACK_DOWN_TO_IDLE = new(BOSS_1_ATTACKDOWNTOIDLE_ANIM, boss => boss.pose(BOSS_1_IDLE_ANIM));
    static readonly Cues<Boss1> LEFT_ATTACK = new(BOSS_1_LEFT_ATK_ANIM, boss => boss.pose(BOSS_1_IDLE_ANIM));

    static readonly Cues<Boss1> ATTACK_UP = new(BOSS_1_ATTACKUP_ANIM, boss => boss.pose(BOSS_1_IDLE_ANIM))
    {
        { 40, boss => boss.punch(0, -335, 100) },
        { 62, boss => boss.punch(537, 8, 190) },
        { 62, boss => boss.punch(-534, 8, 10) },
    };

    /// <summary>
    /// The two tables differ in the animation and in when the arm comes off: frame 150 here, 110 in
    /// the quick one.
    /// </summary>
    static readonly Cues<Boss1> SHOOT_ARM = new(BOSS_1_IDLE_TO_SHOOTARM_ANIM) { { 150, boss => boss.detachArm(0, -92) } };
    static readonly Cues<Boss1> QUICK_SHOOT_ARM = new(BOSS_1_IDLE_TO_SHOOTARM_2_ANIM) { { 110, boss => boss.detachArm(0, -92) } };

    static readonly Cues<Boss1> ENDING = new(BOSS_1_ENDING_ANIM)
    {
        { 168, boss => boss.explode() },
        { 455, boss => boss.calmDown() },
    };

    /// <summary>
    /// A name missing from this table makes receive return false and logs a warning. "EyeShot" has
    /// an empty action so that it counts as known.
    /// </summary>
    static readonly Messages<Boss1> MESSAGES = new()
    {
        { "AnimToIdle", boss => boss.comeDown() },
        { "Play", (Boss1 boss, int frame) => boss.view.gotoAndPlay(frame) },
        { "Idle", boss => boss.pose(BOSS_1_IDLE_ANIM) },
        { "Idle2", boss => boss.pose(BOSS_1_IDLE2_ANIM) },
        { "AttackUpAnim", boss => boss.view.setAnim(BOSS_1_AROUNDTHEWORLD_ANIM) },
        { "AttackUp", boss => ATTACK_UP.play(boss.view, boss) },
        { "AttackDown", boss => boss.attackDown() },
        { "StopDownAttack", boss => ATTACK_DOWN_TO_IDLE.play(boss.view, boss) },
        { "ShootArm", boss => SHOOT_ARM.play(boss.view, boss) },
        { "QuickShootArm", boss => boss.quickShootArm() },
        { "HeadBang", boss => boss.headBang() },
        { "Move", boss => boss.sway(2) },
        { "LittleBoom", boss => boss.littleBoom() },
        { "EarInit", boss => boss.resetEars() },
        { "EarSpeed", boss => boss.ear1.speedGoto = boss.ear2.speedGoto = 3 },
        { "SwingEars", boss => boss.swingEars() },
        { "EarShot", boss => boss.earShot() },
        { "TripleShot", boss => boss.tripleShot() },
        { "Beam", boss => Boss1ChargingBeam.addToActor(boss, boss.draw(++boss.chargingBeamNum)) },
        { "Ending", boss => boss.end() },
        { "EyeShot", _ => { } },
    };

    public int numShot;
    public readonly RotateEarComponent ear1, ear2;
    public readonly EffectRotate rotate;
    public readonly TweenNumberComponent rotateSpeed;
    /// <summary>
    /// Null once end has run; receiveMessage checks for that before enabling it.
    /// </summary>
    public LogicDoCollisionWithRenderChild? doCollisionBasedOnVisual;
    /// <summary>
    /// Raised before each draw, so the first beam uses 1.
    /// </summary>
    public int chargingBeamNum;
    public EffectShake? endingCameraShakeEffect;

    /// <summary>
    /// Set by holdGround before a ground attack; the shockwaves are placed from here and not from
    /// the current position.
    /// </summary>
    float groundX, groundY;

    FlashAnimationView view => renderComponent!.animView;

    public Boss1()
    {
        INTRO.play(view, this);
        ear1 = addEar("ear1", -135);
        ear2 = addEar("ear2", -45);
        rotate = EffectRotate.addToActorAdvanced(this, 0, 0, 1, 1);
        // With an ease of 0 the sway does not head for its goal until a message calls sway.
        rotateSpeed = TweenNumberComponent.addToActor(this);
        (rotateSpeed.gotoValue, rotateSpeed.ease) = (2, 0);
        Boss1Eye.addToActor(this);
        var enemies = GameScene.instance.enemyManager;
        // Done in the constructor, so the earlier forms leave as soon as this one is made.
        enemies.destroyFirstXOfClass(1, typeof(Boss1));
        enemies.destroyAll<Boss1Spin>();
        enemies.destroyAll<Boss1HeadKarvosk>();
        doCollisionBasedOnVisual = LogicDoCollisionWithRenderChild.addToActor(this);
        // Hits are judged by the drawn child instead, so the plain circle is turned off.
        circleColComponent!.enabled = false;
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new Boss1();

    RotateEarComponent addEar(string child, float angle)
    {
        var ear = RotateEarComponent.addToActor(this, child);
        ear.rotation = angle;
        ear.show(false);
        return ear;
    }

    /// <summary>
    /// Nothing random here: it is placed at the centre of the view.
    /// </summary>
    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void update()
    {
        base.update();
        // A value of 2 gives a reach of 400 across and 200 down; 0 brings it to rest.
        rotate.xDistance = SWAY_X * rotateSpeed.value;
        rotate.yDistance = SWAY_Y * rotateSpeed.value;
    }

    public override void receiveMessage(string text)
    {
        // what the song says to the one before it reaches it, too, while it is only announced
        if (doCollisionBasedOnVisual != null && timeline.isWarningTimeComplete()) doCollisionBasedOnVisual.enabled = true;
        if (!MESSAGES.receive(this, text)) Log.Warn("Boss1 WARNING, unkwown msg");
    }

    // poses

    void pose(ModelFlashAnimation look)
    {
        view.setAnim(look);
        view.isLooping = true;
    }

    /// <summary>Goes on with its intro where another form left off.</summary>
    public void continueIntro(int frame)
    {
        view.gotoAndPlay(frame);
        // Needs the collision component, so it must not be called after end.
        BossMoves.wake(this, doCollisionBasedOnVisual!);
    }

    void comeDown()
    {
        INTRO_TO_IDLE.play(view, this);
        // Before 60,000 in its timeline it has full size, from then on half; land sets it back to
        // 1.
        view.setScale(timeline.getTimeMs() < FAR_INTO_SONG ? 1 : 0.5f);
    }

    void land()
    {
        // Must come before the pose, whose cues send waves from the remembered ground.
        holdGround();
        LAND.play(view, this);
        view.setScale(1);
    }

    void attackDown()
    {
        holdGround();
        ATTACK_DOWN.play(view, this, isLooping: true);
    }

    /// <summary>
    /// Only sets goal and ease; the small ease makes the reach change slowly.
    /// </summary>
    void sway(float factor) => (rotateSpeed.gotoValue, rotateSpeed.ease) = (factor, SWAY_EASE);

    void headBang()
    {
        // Any other pose would be thrown back to frame 1, and its blows could come again.
        if (!view.modelAnim.isEquals(BOSS_1_IDLE_ANIM)) return;
        view.gotoAndPlay(1);
        BossMoves.blink(this, 5);
        BossMoves.kickCamera(20);
        BossMoves.flash(5, 0.25f);
    }

    void littleBoom()
    {
        // Never jumps past the end: a clip of 200 frames goes to 200, not 270.
        view.gotoAndPlay(Math.Min(270, view.getNbFrames()));
        EffectShake.addToActor(this, 30, 30);
        // Stops the turning at once, while the reach shrinks slowly to nothing.
        rotate.speedRotX = rotate.speedRotY = 0;
        sway(0);
    }

    // blows

    // where its waves start from, even if it has moved on
    void holdGround() => (groundX, groundY) = (px, py + 375);

    void shockwaves(float x, bool isLeftward) => BossMoves.shockwaveChain(this, groundX + x, groundY, isLeftward);

    void punch(float x, float y, float towards)
    {
        BossMoves.spray(this, x, y, towards, PUNCH);
        BossMoves.flash(3, 0.5f);
        BossMoves.kickCamera(20);
    }

    void growArm(float x, float y, float towards)
    {
        BossMoves.spray(this, x, y, towards, GROWTH);
        BossMoves.flash(3, 0.5f);
        BossMoves.shakeCamera(15);
    }

    void quickShootArm()
    {
        var start = CameraFlash.mainCamera.startingPos;
        // Back to the camera's starting place first, since the sway may have moved it and the arm
        // leaves from where it is.
        setPos(start.x, start.y);
        QUICK_SHOOT_ARM.play(view, this);
    }

    void detachArm(float x, float y)
    {
        var arm = new Boss1Arm();
        arm.syncWithMusic(ModelSpawnEnum.BOSS_1_ARM, this);
        arm.setSide(ModelSideEnum.LEFT);
        arm.setPos(px + x, py + y);
        // The arm comes off the body in view, so it needs no warning of its own.
        arm.skipWarningTime();
        arm.warning.destroy();
    }

    public void attack() => LEFT_ATTACK.play(view, this);

    // ears

    void showEars()
    {
        ear1.show(true);
        ear2.show(true);
        // The intro waits here with its ears out until a message moves it on.
        view.stop();
    }

    void resetEars()
    {
        (ear1.rotation, ear2.rotation) = (-135, -45);
        setEarSpeed(0);
    }

    void setEarSpeed(float speed)
    {
        // Setting speed and goal together makes the change immediate; "EarSpeed" sets only the
        // goal.
        foreach (var ear in (ReadOnlySpan<RotateEarComponent>)[ear1, ear2]) ear.speedRotation = ear.speedGoto = speed;
    }

    void swingEars()
    {
        // The first ear's goal speed is restored to both ears after 250.
        var before = ear1.speedGoto;
        setEarSpeed(15);
        TimerBasedOnMusic.addWaitCallFctToActor(this, () => setEarSpeed(before), 250);
    }

    public RotateEarComponent getEarFromId(int id) => id == 1 ? ear1 : ear2;
    /// <summary>
    /// Takes turns: ear2 fires at even counts, starting with 0, and ear1 at odd ones.
    /// </summary>
    public void fireFromEar() => (numShot++ % 2 == 0 ? ear2 : ear1).shoot(0);

    void earShot()
    {
        // Each offset is fired from both ears, so the three settings give 2, 4 and 6 shots.
        foreach (var offset in BossMoves.byDifficulty<float[]>([0], [-10, 10], [-15, 0, 15]))
        {
            ear1.shoot(offset);
            ear2.shoot(offset);
        }
        pop(0.9f, 2);
    }

    void tripleShot()
    {
        // Runs at 0, 100, 200 and 300, which makes four volleys from each ear.
        for (var wait = 0; wait <= 300; wait += 100)
            TimerBasedOnMusic.addWaitCallFctToActor(this, () =>
            {
                ear1.tripleShot();
                ear2.tripleShot();
                pop(0.5f, 5);
            }, wait);
    }

    void pop(float scale, int steps)
    {
        EffectScaleBackTo1.addToActor(this, scale, scale);
        BossMoves.blink(this, steps);
    }

    // its end

    void end()
    {
        ENDING.play(view, this);
        doCollisionBasedOnVisual?.destroyAndRemoveFromActor();
        // Cleared so that a later message cannot switch the removed collision on again.
        doCollisionBasedOnVisual = null;
    }

    void explode()
    {
        BossExplosions.addToActor(this, 100, () => 0);
        endingCameraShakeEffect = EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 30, 30);
        // At 1 the shake keeps its strength; calmDown sets 0.9 at frame 455 to let it die away.
        endingCameraShakeEffect.speedFadeX = endingCameraShakeEffect.speedFadeY = 1;
        // The long flash is left out in photosensitive mode; the explosions and the shake remain.
        if (!MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode) BossMoves.flash(60);
    }

    void calmDown()
    {
        if (endingCameraShakeEffect != null) endingCameraShakeEffect.speedFadeX = endingCameraShakeEffect.speedFadeY = 0.9f;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // This shake hangs on the camera's actor, so it would go on after the boss is gone.
        if (endingCameraShakeEffect is { destroyed: false } shake) shake.destroyAndRemoveFromActor();
    }

    /// <summary>It takes a breath before a blow.</summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is Square && isNear(newcomer, 620) ? 24 : 0;
}
