/*
 * Holds the guns of the climbing boss and the poses that go with them. LogicBossFinalAtk owns one
 * aim in degrees, rotationShoot, and the four attack components read and turn it, so an attack
 * goes on from the angle the last one left unless it sets its own. A new attack first calls pose,
 * which swaps the art, sets it upright and looks up the clips of the face, and only then turns the
 * art or fires. The ramps shoot through the cannon, and jumps, ramps and crowns hand the boss's
 * place to logicBossMove.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What the climbing boss fires, and its poses. All its guns share one aim.</summary>
public class LogicBossFinalAtk : ActorComponent
{
    /// <summary>In degrees.</summary>
    public float rotationShoot = 90;
    public readonly LogicBossFinalAtkCannon logicCannon;
    public readonly LogicBossFinalAtkJump logicJump;
    public readonly LogicBossFinalAtkRampUp logicRampUp;
    public readonly LogicBossFinalAtkRampDown logicRampDown;
    readonly BossFinal1 boss;

    public LogicBossFinalAtk(BossFinal1 boss)
    {
        this.boss = boss;
        logicCannon = new LogicBossFinalAtkCannon(boss, this);
        logicJump = new LogicBossFinalAtkJump(boss, this);
        logicRampUp = new LogicBossFinalAtkRampUp(boss, this);
        logicRampDown = new LogicBossFinalAtkRampDown(boss, this);
    }

    public override void start()
    {
        base.start();
        foreach (var attack in (ReadOnlySpan<ActorComponent>)[logicCannon, logicJump, logicRampUp, logicRampDown]) boss.addComponent(attack);
    }

    /// <summary>From its first frame, even if it was shown already.</summary>
    public void pose(ModelFlashAnimation look, bool isLooping = false)
    {
        var view = boss.view;
        view.setAnim(EMPTY);
        view.setAnim(look);
        view.isLooping = isLooping;
        // Clears the turn of the last pose, so a caller that wants the art along the aim calls
        // turnToAim after this.
        turn(0);
        // Has to come after setAnim, since the clips belong to the art now shown.
        logicCannon.findFace();
    }

    public void turn(float degrees)
    {
        boss.view.rotation = degrees;
        boss.view.refresh();
    }

    /// <summary>The cannon's art points down.</summary>
    public void turnToAim() => turn(rotationShoot - 90);

    public void playCrown() => playCrown(BOSS_FINAL_BOSS_1_CROWN_INTRO_ANIM);
    public void playCrown2() => playCrown(BOSS_FINAL_BOSS_1_CROWN_INTRO_2_ANIM);

    void playCrown(ModelFlashAnimation look)
    {
        pose(look);
        boss.logicBossMove.startUpsideDown();
    }

    public void playCrownOutro()
    {
        pose(BOSS_FINAL_BOSS_1_CROWN_OUTRO_ANIM);
        // Puts the boss in the middle of the view and stops the crown from moving it. cannonJump
        // later knows by this outro that it need not fly.
        boss.logicBossMove.endCrown();
        boss.refresh();
        EffectShake.addToActor(boss, 50, 50);
    }
}

/// <summary>The cannon: a beam that is there for a moment, a blast, and a row of spikes that rises with the view.</summary>
public class LogicBossFinalAtkCannon(BossFinal1 boss, LogicBossFinalAtk logicAtk) : ActorComponent
{
    /// <summary>Where a ray begins, how thick it is, and how far apart three of them are.</summary>
    public const int MUZZLE = 180, THICK = 2, SPREAD = 45;
    const int KICK = -50, SHAKE = 20;

    /// <summary>They let the face and the eye play to their end after each shot.</summary>
    public readonly LogicGotoFrame logicGoToFrame = new(1, null), logicGoToFrameEye = new(1, null);
    /// <summary>
    /// Degrees taken off the aim before each shootLaser. cannonJump sets 22.5 and the ramp from
    /// below sets 0; LogicBossFinalAims reads it to foresee the rays.
    /// </summary>
    public float rotationBetweenShot = 30;
    int numParticle;

    public MovieClip? face => logicGoToFrame.visualMc;
    public MovieClip? eye => logicGoToFrameEye.visualMc;

    public override void start()
    {
        base.start();
        boss.addComponent(logicGoToFrame);
        boss.addComponent(logicGoToFrameEye);
    }

    /// <summary>Each pose has clips of its own for the face.</summary>
    public void findFace()
    {
        watch(logicGoToFrame, "headMc>faceToRotateMc");
        watch(logicGoToFrameEye, "headMc>eyeMc");
    }

    void watch(LogicGotoFrame driver, string path)
    {
        driver.visualMc = boss.view.anim?.getChildByPath(path) as MovieClip;
        if (driver.visualMc == null) return;
        // A new face rests on its last frame; a shot sends it back to frame 1 and the driver plays
        // it out again.
        driver.setFrameToLast();
        driver.quickGoto();
    }

    void setValidAnim()
    {
        // Posed only when needed, or the loop would start over with each shot.
        if (!boss.renderComponent!.isPlayingAnim(BOSS_FINAL_BOSS_1_CANNON_ANIM)) logicAtk.pose(BOSS_FINAL_BOSS_1_CANNON_ANIM, true);
    }

    public void shootLaser()
    {
        setValidAnim();
        // From 90, straight down, the first shot goes to 60 and the next to 30. The turn comes
        // first, so beam, art and kick share the new angle.
        logicAtk.rotationShoot -= rotationBetweenShot;
        logicAtk.turnToAim();
        shoot(logicAtk.rotationShoot);
        kickBack();
    }

    public void shootLaserBiDirection()
    {
        setValidAnim();
        // The aim stays put: from 90 the three rays go to 90, 135 and 45, with one kick along the
        // middle.
        logicAtk.turnToAim();
        shoot(logicAtk.rotationShoot);
        kickBack();
        shoot(logicAtk.rotationShoot + SPREAD);
        shoot(logicAtk.rotationShoot - SPREAD);
    }

    public void playOutro()
    {
        logicAtk.pose(BOSS_FINAL_BOSS_1_CANNON_OUT_ANIM);
        logicAtk.turnToAim();
    }

    public void shoot(float angle)
    {
        shootLight(angle);
        // Thirty sparks in a fan of three directions 15 degrees apart; with the 1 added in blast
        // their speeds run from 2 to 13.
        for (var force = 1; force <= 10; force++)
            for (var side = 0; side < 3; side++) blast(force + side, angle - 15 + 15 * side);
    }

    /// <summary>Without the blast.</summary>
    public void shootLight(float angle)
    {
        face?.gotoAndStop(1);
        fireBeam(angle);
        growBar(angle, MUZZLE, FX_SPECTRUM_BAR_SIDE_3_ANIM, 800, 300, bar =>
        {
            bar.size = 0.75f;
            // Lets the bar rise at the speed of the view, so it isn't left behind by the climb.
            bar.physicComponent!.vy = -boss.logicCamera.getSpeed();
        });
    }

    void fireBeam(float angle)
    {
        var beam = new Beam();
        beam.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, boss);
        beam.skipWarningTime();
        // it is over when it has just begun
        beam.metaSpawn.getTimeline().addTime(-500);
        beam.metaSpawn.getTimeline().setOutro(600);
        (beam.scale, beam.angle) = (THICK, angle);
        beam.setPos(boss.px + MUZZLE * MyMath.myCos(angle), boss.py + MUZZLE * MyMath.mySin(angle));
        beam.refresh();
    }

    public void growBar(float angle, int distance, ModelFlashAnimation look, int width, int outro, Action<FxSpectrumBar>? change = null)
    {
        var bar = new FxSpectrumBar();
        bar.syncWithMusic(ModelSpawnEnum.FX_SPECTRUM_BAR, boss);
        bar.skipWarningTime();
        bar.metaSpawn.getTimeline().setOutro(outro);
        bar.setPos(boss.px + distance * MyMath.myCos(angle), boss.py + distance * MyMath.mySin(angle));
        (bar.rotation, bar.widthCurrentPosition, bar.widthOffset, bar.widthRandom, bar.width, bar.wiggleSpeed) = (angle, 0, width, 0, width, 0.1f);
        bar.modelAnim = look;
        // Called last, so that it can replace what was set above.
        change?.Invoke(bar);
    }

    void blast(int force, float angle)
    {
        const int near = 20, ahead = 120, size = 2;
        float draw() => BossMoves.draw(boss, numParticle++);
        float x = boss.px + near * (draw() - 0.5f), y = boss.py + near * (draw() - 0.5f), cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        var speed = force + 1;
        var spark = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, BOSS_FINAL_BOSS_1_CANNON_PARTICLE_ANIM, x + ahead * cos, y + ahead * sin);
        var physic = spark.addPhysic();
        (physic.vx, physic.vy) = (speed * (cos + draw() - 0.5f), speed * (sin + draw() - 0.5f));
        LogicSlowDownFadeOut.addToActor(spark).ease.setTo(0.9f, 0.9f);
        // The effect begins at twice the size and is aimed at 0 instead of 1, so the spark shrinks
        // away and is destroyed at the end.
        var shrink = EffectScaleBackTo1.addToActor(spark, size, size);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.threshold, shrink.destroyActorOnEnd) = (0, 0, 0.05f, 0.01f, true);
    }

    void kickBack()
    {
        // KICK is negative, so an aim of 90 throws the boss 50 upwards, against the shot.
        EffectKickBack.addToActor(boss, KICK * MyMath.myCos(logicAtk.rotationShoot), KICK * MyMath.mySin(logicAtk.rotationShoot));
        EffectShake.addToActor(boss, SHAKE, SHAKE);
    }

    public void kickBackFace()
    {
        foreach (var part in (ReadOnlySpan<MovieClip?>)[face, eye])
            if (part != null)
                EffectKickBackUI.addToActor(boss, part, KICK * MyMath.myCos(logicAtk.rotationShoot), KICK * MyMath.mySin(logicAtk.rotationShoot));
    }

    public void shakeFace()
    {
        foreach (var part in (ReadOnlySpan<MovieClip?>)[face, eye])
            if (part != null)
                EffectShakeUI.addToActor(boss, part, SHAKE, SHAKE);
    }
}

/// <summary>The cannon throws itself where it aims, whirls, and bursts.</summary>
public class LogicBossFinalAtkJump(BossFinal1 boss, LogicBossFinalAtk logicAtk) : ActorComponent
{
    const int BURSTS_AT = 28, COUNT = 30, VELOCITY = 15, BARS = 8, WHIRL = -10;

    int numShoot;
    bool isJumping;

    static bool isNormal => BossMoves.byDifficulty(true, false, false);

    /// <summary>In flight it still turns on with every step.</summary>
    public float aimWhenLanded => logicAtk.rotationShoot + (isJumping ? WHIRL * Math.Max(0, BURSTS_AT - 1 - boss.view.getCurrentFrame()) : 0);

    public void cannonJump()
    {
        // Read before pose replaces the art it looks for.
        var comesFromCrown = boss.renderComponent!.isPlayingAnim(BOSS_FINAL_BOSS_1_CROWN_OUTRO_ANIM);
        if (!comesFromCrown)
        {
            // Takes the aim as the direction of flight, so it has to run before the whirl changes
            // it.
            boss.logicBossMove.jump();
            isJumping = true;
        }
        logicAtk.logicCannon.rotationBetweenShot = 22.5f;
        logicAtk.pose(isNormal
            ? comesFromCrown ? BOSS_FINAL_BOSS_1_CANNON_JUMP_INTRO : BOSS_FINAL_BOSS_1_CANNON_JUMP
            : comesFromCrown ? BOSS_FINAL_BOSS_1_CANNON_JUMP_INTRO_HARD : BOSS_FINAL_BOSS_1_CANNON_JUMP_HARD);
        boss.view.addCallbackOnFrame(new Callback(land), BURSTS_AT);
        logicAtk.turnToAim();
        if (!isNormal && boss.view.anim?.getChildByName("warningMc") is { } warning) warning.visible = false;
    }

    public void shootSpectrumAllDirection()
    {
        cannonJump();
        boss.view.addCallbackOnFrame(new Callback(growStar), BURSTS_AT);
    }

    void growStar()
    {
        const int distance = 280, width = 600, outro = 600;
        // Multiplied before dividing, so the whole numbers come out exact: 0, 45, 90 up to 315.
        for (var i = 0; i < BARS; i++) logicAtk.logicCannon.growBar(i * 360 / BARS, distance, FX_SPECTRUM_BAR_SIDE_4_ANIM, width, outro);
    }

    public override void update()
    {
        base.update();
        if (!isJumping) return;
        var render = boss.renderComponent!;
        if (!render.isPlayingAnim(BOSS_FINAL_BOSS_1_CANNON_JUMP) && !render.isPlayingAnim(BOSS_FINAL_BOSS_1_CANNON_JUMP_HARD)) return;
        // aimWhenLanded counts on one such turn per frame: at frame 20 it foresees (28 - 1 - 20) *
        // -10 = -70 degrees more.
        logicAtk.rotationShoot += WHIRL;
        logicAtk.turnToAim();
    }

    void land()
    {
        boss.logicBossMove.stopJump();
        burst(VELOCITY);
        // Ends the whirl; the aim stays where it stopped, and the next shots go on from there.
        isJumping = false;
    }

    public void burst(float velocity)
    {
        BossMoves.ring(boss, COUNT, velocity, 360 * BossMoves.draw(boss, numShoot++));
        BossMoves.flash(5, 0.5f);
    }
}

/// <summary>Hangs and fires, an eighth of a round further each time. The mark shows where the next one goes.</summary>
public class LogicBossFinalAtkRampUp(BossFinal1 boss, LogicBossFinalAtk logicAtk) : ActorComponent
{
    const int STEP = -45;

    public void playIntro()
    {
        logicAtk.pose(BOSS_FINAL_BOSS_1_RAMP_UP_ANIM, true);
        boss.logicBossMove.prepareForRampUp();
    }

    public void shootLazerStart() => aim(90);

    public void shootLazer()
    {
        // Steps before it fires: after shootLazerStart the first ray goes to 45, the next to 0.
        aim(logicAtk.rotationShoot + STEP);
        logicAtk.logicCannon.shootLight(logicAtk.rotationShoot);
    }

    void aim(float angle)
    {
        logicAtk.rotationShoot = angle;
        LogicBossFinalAtkRampDown.turn(logicAtk.logicCannon.face, angle);
        LogicBossFinalAtkRampDown.turn(boss.view.anim?.getChildByName("warningMc"), angle);
    }
}

/// <summary>Looks up from below, swings its aim from side to side, and fires three shots at once.</summary>
public class LogicBossFinalAtkRampDown(BossFinal1 boss, LogicBossFinalAtk logicAtk) : ActorComponent
{
    const int UP = -90, SPREAD = LogicBossFinalAtkCannon.SPREAD, VELOCITY = 15, WARNS_FOR = 10;
    const float FADE = 0.05f;

    public readonly TweenNumberComponent tweenRot = new() { value = UP, gotoValue = UP, enabled = false };
    int shootIteration;

    MovieClip? warningMc => boss.view.anim?.getChildByName("warningMc") as MovieClip;
    bool isShown => boss.renderComponent!.isPlayingAnim(BOSS_FINAL_BOSS_1_RAMP_DOWN_ANIM);

    public override void start()
    {
        base.start();
        boss.addComponent(tweenRot);
    }

    public void playIntro()
    {
        logicAtk.pose(BOSS_FINAL_BOSS_1_RAMP_DOWN_INTRO_ANIM);
        boss.logicBossMove.prepareForRampDown();
    }

    public void playRampDown()
    {
        logicAtk.pose(BOSS_FINAL_BOSS_1_RAMP_DOWN_ANIM, true);
        shootLazerStart();
        // Zeroed after shootLazerStart has counted up, so each ramp draws its angles from number 0
        // on.
        shootIteration = 0;
    }

    public void shootLazerStart()
    {
        shootIteration++;
        logicAtk.logicCannon.rotationBetweenShot = 0;
        aim(UP);
    }

    /// <summary>To the other side of straight up.</summary>
    public void selectRotation()
    {
        var off = 30 * BossMoves.draw(boss, shootIteration++);
        // For draws from 0 to 1 the goal is -80 to -50 on one side and -100 to -130 on the other.
        // With a draw of 0.5 it goes from -90 to -65, then to -115.
        tweenRot.gotoValue = tweenRot.gotoValue > UP ? -100 - off : off - 80;
        tweenRot.enabled = true;
    }

    public void shootLazer()
    {
        // kickBackFace reads the shared aim, so the aim itself moves to each side and is put back
        // after the loop.
        var middle = logicAtk.rotationShoot;
        for (var side = -SPREAD; side <= SPREAD; side += SPREAD)
        {
            logicAtk.rotationShoot = middle + side;
            logicAtk.logicCannon.shoot(logicAtk.rotationShoot);
            logicAtk.logicCannon.kickBackFace();
        }
        logicAtk.rotationShoot = middle;
        // Holds the aim still until selectRotation starts the next swing. LogicBossFinalAims
        // relies on this when it marks several shots with one angle.
        tweenRot.enabled = false;
    }

    public void explode()
    {
        logicAtk.logicJump.burst(VELOCITY + boss.logicCamera.getSpeed());
        logicAtk.logicCannon.shakeFace();
    }

    public void playEyeAnim() => logicAtk.logicCannon.eye?.gotoAndStop(1);
    public void end() => logicAtk.pose(EMPTY);

    // the aim

    void aim(float angle)
    {
        logicAtk.rotationShoot = angle;
        turn(logicAtk.logicCannon.face, angle);
        // This mark is turned 90 degrees less than the face; the one in LogicBossFinalAtkRampUp
        // gets the same angle as its face.
        turn(warningMc, angle - 90);
    }

    public void turn(float degrees) => aim(logicAtk.rotationShoot + degrees);

    internal static void turn(DisplayObject? part, float angle)
    {
        if (part == null) return;
        // or the next frame of the art would turn it back
        part.updateInternal = false;
        part.rotation = angle;
    }

    public void normaliseAim()
    {
        // The whirl can leave several turns on the aim: 450 becomes 90 and then -270, -450 becomes
        // -90. The result lies from -360 to below 0, where UP and the goals of selectRotation are.
        var angle = logicAtk.rotationShoot % 360;
        tweenRot.value = tweenRot.gotoValue = angle >= 0 ? angle - 360 : angle;
        aim(tweenRot.value);
    }

    /// <summary>Where it will look after so many steps.</summary>
    public float aimIn(float steps)
    {
        if (!tweenRot.enabled) return logicAtk.rotationShoot;
        // Foresees the tween as a straight walk of ease per step: from -90 towards -65 with an
        // ease of 1, ten steps give -80.
        var way = tweenRot.ease * steps;
        return tweenRot.value + Math.Clamp(tweenRot.gotoValue - tweenRot.value, -way, way);
    }

    public override void update()
    {
        base.update();
        if (!isShown) return;
        if (tweenRot.enabled) aim(tweenRot.value);
        if (warningMc is not { } warning) return;
        var face = logicAtk.logicCannon.face;
        // The face rests on its last frame, so the mark stays from 10 frames before that until the
        // next shot, on the first difficulty only.
        warning.visible = face != null && face.currentFrame >= face.totalFrames - WARNS_FOR && BossMoves.byDifficulty(true, false, false);
        // Fades in over 20 updates and drops to 0 at once when hidden, so the next one starts from
        // nothing.
        warning.alpha = warning.visible ? MathF.Min(1, warning.alpha + FADE) : 0;
    }
}
