/*
 * Runs the boss as a cannon. animToShoot clears the old balls and picks an angle, each pipeShoot
 * fires one ball and turns the aim on by 30 degrees, and endPipeShoot closes the barrel. Meanwhile
 * update draws the boss toward the point kept by LogicMoveLeftRight. Each shot carries a
 * LogicLeaveSpikes, which adds standing balls to allSpikes; the ripple component works on that
 * same list and takes out those its ring has reached. The circle effect and the finale hang on
 * here too, but run apart from the shots.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A cannon that wanders over the view. Where its large balls have flown stand others, until it aims anew or a ripple breaks them.
/// </summary>
public class LogicBossNewGamePipe(BossNewGame boss) : ActorComponent
{
    const int AIMS_FROM = 16, MUZZLE = 145, SHOT = 75, SHOT_SPEED = 20, RECOIL = 25, TURN = 30;

    public readonly BossNewGame bossNewGame = boss;
    /// <summary>Those that stand. A pool may bring one back as another.</summary>
    public readonly List<Held> allSpikes = [];
    public readonly LogicBossNewGameDestroySpikesBasedOnRipple logicBossNewGameDestroySpikesBasedOnRipple = new();
    public readonly LogicMoveLeftRight logicMoveLeftRight = new() { enabled = false };
    public readonly BossNewGameFinale finale = new(boss);
    /// <summary>Where it aims, in degrees. Its barrel hangs down at 0.</summary>
    public float nextRotation = 50;
    public int numCanonStart;
    public int stuffShooted;
    public FxBossNewGameCircle? fxPipeCircleRotate;
    public GameEffect? fxWarning;
    bool isAiming;

    Point aim => logicMoveLeftRight.gotoPos;
    bool shows(ModelFlashAnimation look) => bossNewGame.view.modelAnim.isEquals(look);

    public override void start()
    {
        base.start();
        // The ripple gets the list itself, not a copy, so allSpikes is cleared and never replaced.
        logicBossNewGameDestroySpikesBasedOnRipple.allRoundSpikes = allSpikes;
        logicMoveLeftRight.backAtCenter();
        bossNewGame.addComponent(logicBossNewGameDestroySpikesBasedOnRipple);
        bossNewGame.addComponent(logicMoveLeftRight);
        bossNewGame.addComponent(finale);
    }

    public override void update()
    {
        base.update();
        // isAiming is set by the first opening or shot and stays on; from then the clip being
        // shown decides.
        if (!isAiming) return;
        bool isOpening = shows(BOSS_NEWGAME_PART4_IDLE_TO_CANON_ANIM), isShooting = shows(BOSS_NEWGAME_PART4_CANON_ANIM);
        if (!isOpening && !isShooting && !shows(BOSS_NEWGAME_PART4_CANON_TO_IDLE_ANIM)) return;
        // A tenth of what is left each update: 100 away moves 10, then 9.
        bossNewGame.moveBy((aim.x - bossNewGame.px) * 0.1f, (aim.y - bossNewGame.py) * 0.1f);
        fxWarning?.setPos(aim.x, aim.y);
        // The body turns while closing, and while opening from frame 16 on. During a shot it is
        // left alone, for there the barrel is turned instead.
        if (isShooting || isOpening && bossNewGame.view.getCurrentFrame() < AIMS_FROM) return;
        var clip = bossNewGame.clip;
        clip.rotation = Utils.GetHomingAngle2(clip.rotation, nextRotation, 0.1f);
        if (fxWarning?.renderComponent?.animView.anim is { } warning) warning.rotation = clip.rotation;
    }

    // shots

    public void animToShoot()
    {
        bossNewGame.playOnce(BOSS_NEWGAME_PART4_IDLE_TO_CANON_ANIM);
        EffectBlinking.addToActor(bossNewGame, 10, 0xFFFFFF);
        var squash = EffectSquashUI.addToActorWithSpecificDisplayObjAndRevolution(bossNewGame, bossNewGame.clip, 2);
        (squash.xScaleMax, squash.yScaleMax, squash.speedRot) = (0.1f, -0.1f, 60);
        if (BossMoves.byDifficulty(true, false, false)) warn();
        isAiming = true;
        // Between -60 and 60 for draws from 0 to 1: 0.25 gives -30.
        nextRotation = 120 * BossMoves.draw(bossNewGame, numCanonStart++) - 60;
        destroyAllSpikes();
        // allSpikes holds only balls left standing, so those in flight are taken here.
        GameScene.instance.enemyManager.destroyAll<RoundSpikes>();
    }

    void warn()
    {
        stopWarning();
        fxWarning = GameEffect.createFxPlayOnce(
            CameraFlashContainers.instance.backFxVisual, BOSS_NEWGAME_CANONWARNING, bossNewGame.px, bossNewGame.py);
    }

    void stopWarning()
    {
        fxWarning?.destroy();
        fxWarning = null;
    }

    void destroyAllSpikes()
    {
        foreach (var spike in allSpikes) spike.target?.destroy();
        allSpikes.Clear();
    }

    public void pipeShoot()
    {
        bossNewGame.playOnce(BOSS_NEWGAME_PART4_CANON_ANIM);
        // The barrel hangs down at 0, but cosine and sine count from the right with y growing
        // downward. Aim 0 thus becomes 90, which is (0, 1), straight down.
        var direction = nextRotation + 90;
        if (bossNewGame.clip.getChildByPath("faceMc>faceToRotateMc") is MovieClip barrel)
        {
            barrel.updateInternal = false;
            barrel.scaleY = barrel.scaleX;
            barrel.rotation = direction;
            barrel.gotoAndPlay(1);
        }
        EffectKickBack.addToActor(bossNewGame, -RECOIL * MyMath.myCos(direction), -RECOIL * MyMath.mySin(direction));
        isAiming = true;
        shootRoundSpike(direction);
        nextRotation += TURN;
        // One subtraction is enough for steps of 30: 350 becomes 380, then 20.
        if (nextRotation >= 360) nextRotation -= 360;
        bossNewGame.clip.rotation = 0;
    }

    void shootRoundSpike(float direction)
    {
        float cos = MyMath.myCos(direction), sin = MyMath.mySin(direction);
        // Counted from the aim and not from the boss, which may still be on its way or pushed back
        // by the recoil.
        var shot = RoundSpikes.throwFrom(aim.x + MUZZLE * cos, aim.y + MUZZLE * sin, SHOT);
        shot.hasFxOnStart = true;
        (shot.physicComponent!.vx, shot.physicComponent.vy) = (SHOT_SPEED * cos, SHOT_SPEED * sin);
        shot.refresh();
        shot.addComponent(new LogicLeaveSpikes(allSpikes));
        stuffShooted++;
    }

    public void endPipeShoot()
    {
        bossNewGame.playOnce(BOSS_NEWGAME_PART4_CANON_TO_IDLE_ANIM);
        // pipeShoot has already turned the aim on, so one TURN is taken back to reach the angle of
        // the last shot. With the aim at 0, update then swings the body down again.
        bossNewGame.clip.rotation = nextRotation - TURN;
        nextRotation = 0;
    }

    public void createRippleThatDestroySpikes()
    {
        logicBossNewGameDestroySpikesBasedOnRipple.createRipple(aim);
        fxPipeCircleRotate?.shakeOnRipples();
        stopWarning();
    }

    // the circle of squares

    public void animCircleAroundTheWorldIntro()
    {
        bossNewGame.play(BOSS_NEWGAME_PART4_CANON_POINT_IN_ANIM);
        destroyCircle();
    }

    public void animCircleAroundTheWorld() => fxPipeCircleRotate ??= new FxBossNewGameCircle();

    void destroyCircle()
    {
        fxPipeCircleRotate?.destroy();
        fxPipeCircleRotate = null;
    }

    public void stopFxCircleRotate()
    {
        fxPipeCircleRotate?.stopToEnd();
        destroyCircle();
        // In story mode the squares stay, for the finale's suckIn pulls them in.
        if (!BossNewGame.isStoryMode) destroyAllSquare();
    }

    static void destroyAllSquare()
    {
        foreach (var square in GameScene.instance.enemyManager.appendAllInstanceOf<Square>([]))
        {
            if (square.destroyed) continue;
            square.createShowAppearFx();
            square.destroy();
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyAllSpikes();
        destroyCircle();
        stopWarning();
    }
}

/// <summary>On a shot: one that stands still stays behind it every five steps.</summary>
public class LogicLeaveSpikes(List<Held> standing) : ActorComponent
{
    const int EVERY = 5, MOST = 10;

    float startX, startY, steps;
    int left;

    public override void start()
    {
        base.start();
        (startX, startY) = (actor!.px, actor.py);
    }

    public override void update()
    {
        base.update();
        steps += GameSpeed.forward;
        // One update may pass several marks: going from 4 to 11 steps leaves balls for 5 and 10.
        for (; left < MOST && steps >= EVERY * (left + 1); left++) leaveOne(EVERY * (left + 1));
    }

    void leaveOne(int flown)
    {
        var physic = actor!.physicComponent!;
        // The place is worked out from the start and the speed, so the gaps are even whatever the
        // frame length. At speed 20 the balls stand every 100 units, up to 1000.
        var spike = RoundSpikes.throwFrom(startX + flown * physic.vx, startY + flown * physic.vy, ((RoundSpikes)actor).size);
        spike.hasFxOnStart = true;
        spike.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backgroundVisual);
        spike.refresh();
        standing.Add(new Held(spike));
    }
}

/// <summary>Breaks what a ripple reaches.</summary>
public class LogicBossNewGameDestroySpikesBasedOnRipple : ActorComponent
{
    const int REACH = 1200;

    public List<Held> allRoundSpikes = [];
    public GameEffect? fxRipple;

    public void createRipple(Point from)
    {
        fxRipple = GameEffect.createFxPlayOnce(CameraFlashContainers.instance.backFxVisual, BOSS_NEWGAME_FX_RIPPLE_HUGE_ANIM, from.x, from.y);
        Utils.setColorOknar(fxRipple.renderComponent!.animView.anim, 0xFFFFFF);
    }

    public override void update()
    {
        base.update();
        if (fxRipple is { destroyed: true }) fxRipple = null;
        if (fxRipple == null) return;
        var radius = getRadius(fxRipple);
        // Backwards, since RemoveAt moves the later entries down.
        for (var i = allRoundSpikes.Count - 1; i >= 0; i--)
        {
            // An entry whose ball is already gone drops out without a burst.
            if (allRoundSpikes[i].target is RoundSpikes spike)
            {
                if (MyMath.distSquared(spike.px, spike.py, fxRipple.px, fxRipple.py) > radius * radius) continue;
                breakApart(spike, fxRipple);
            }
            allRoundSpikes.RemoveAt(i);
        }
    }

    static float getRadius(GameEffect ripple)
    {
        var view = ripple.renderComponent!.animView;
        // A ring scale of 0.5 reaches 600. Without the ring the radius is 0, so only a ball
        // exactly at the centre would break.
        if (view.anim?.getChildByName("ripple1") is { } ring) return ring.scaleX * REACH;
        Log.Warn($"AWRNING ripple1 == null/{view.anim}/{view.modelAnim.id}");
        return 0;
    }

    static void breakApart(RoundSpikes spike, GameEffect ripple)
    {
        // Made before the ball is destroyed, and pushed away from the centre: 100 to the right of
        // it gives a vx of 3.
        var burst = spike.createAppearFx();
        (burst.physicComponent!.vx, burst.physicComponent.vy) = (-0.03f * (ripple.px - burst.px), -0.03f * (ripple.py - burst.py));
        spike.destroy();
    }
}
