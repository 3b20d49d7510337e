/*
 * Fires circular bursts, sends scraps in from the edges of the view, and drives arms built of
 * segments around the boss. LogicFinalBoss2Atk is the way in: playWiggle starts the turning
 * animation and wraps its arm clips in LogicFinalBoss2Arm objects, which pulse and stopWiggle then
 * address. An arm finds its segments by name and gives each a rotation and a frame component,
 * added to the boss rather than to the arm, so the arm has to take them away itself.
 * LogicShootAmmoFromAllSide stays disabled until shootAmmoFromAllSide turns it on.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Bursts of scraps, scraps from the edges, and arms that turn around the press.</summary>
public class LogicFinalBoss2Atk : ActorComponent
{
    const int BETWEEN_ARMS = 100, KICK = 20;

    public readonly BossFinal2 boss;
    public readonly List<LogicFinalBoss2Arm> logicArms = [];
    public readonly RenderComponent renderArm;
    /// <summary>Bursts so far; each is turned a little further.</summary>
    public float numShoot;
    public readonly LogicShootAmmoFromAllSide logicShootAmmo;
    readonly WeaponCircleComponent weapon;

    public LogicFinalBoss2Atk(BossFinal2 boss)
    {
        this.boss = boss;
        renderArm = RenderComponent.addToActor(boss, CameraFlashContainers.instance.backFxVisual, EMPTY);
        // Made disabled, and added to the boss only in start, so no scraps come until they are
        // asked for.
        logicShootAmmo = new LogicShootAmmoFromAllSide(boss) { enabled = false };
        weapon = boss.addComponent(new WeaponCircleComponent { ammoClass = typeof(BossFinal2Ammo) });
    }

    DisplayObject? headMc => boss.renderComponent!.animView.anim;

    public override void start()
    {
        base.start();
        boss.addComponent(logicShootAmmo);
    }

    public void shootAmmoFromAllSide(bool on) => logicShootAmmo.enabled = on;

    public override void update()
    {
        base.update();
        // One degree per update, so a full turn takes 360 updates.
        foreach (var arm in logicArms) arm.visual.rotation += 1;
    }

    public void playWiggle()
    {
        // The old arms must go before the search below, because the list's count both names the
        // next clip and sets its delay.
        foreach (var arm in logicArms) arm.destroyAndRemoveFromActor();
        logicArms.Clear();
        renderArm.setAnim(BOSS_FINAL_BOSS_2_TURN_INTRO_ANIM);
        // Looks for arm0, arm1, arm2 and so on, and ends at the first name that is missing. Adding
        // to the list is what moves the search on; a gap in the numbering hides all later arms.
        while (renderArm.animView.anim?.getChildByName("arm" + logicArms.Count) is MovieClip visual)
        {
            var arm = boss.addComponent(new LogicFinalBoss2Arm(boss, visual));
            arm.stopAllFirstFrame();
            // The count is read before the arm is added, so the arms start at 0, 100, 200.
            CallbackTimerEffect.addWaitCallFctToActor(boss, arm.playIntro, logicArms.Count * BETWEEN_ARMS, true);
            logicArms.Add(arm);
        }
    }

    public void stopWiggle()
    {
        // The arms stay in the list and go on turning; the next playWiggle removes them.
        foreach (var arm in logicArms) arm.animDisappear();
    }

    public void pulse()
    {
        foreach (var arm in logicArms) arm.pulse();
        if (headMc is { } head) EffectKickBackUI.addToActor(boss, head, 0, KICK);
    }

    /// <summary>Each burst flies between the rays of the last one.</summary>
    public void shootWeaponSpread()
    {
        (weapon.ammoNum, weapon.circleVelocity, weapon.rotOffset) = BossMoves.byDifficulty(
            (16f, 8f, 2 * numShoot), (24f, 10f, numShoot % 2 * 7.5f), (30f, 11f, numShoot % 2 * 6));
        // Counted after the offset was read, so the first burst is not turned. The second and
        // third settings alternate between 0 and half a gap: 360 / 24 = 15 gives 7.5, and 360 / 30
        // = 12 gives 6. The first setting just adds 2 each time.
        numShoot++;
        weapon.shoot(0, 0);
    }

    public void shootWeaponSpreadCenter()
    {
        // The boss is at the centre of the view only while the burst is fired; its own place is
        // restored before the method returns.
        var (x, y) = (boss.px, boss.py);
        boss.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        shootWeaponSpread();
        boss.setPos(x, y);
    }
}

/// <summary>An arm of many segments that sways like a rope.</summary>
public class LogicFinalBoss2Arm : ActorComponent
{
    const int FIRST_REACH = 20, MORE_REACH = 20, BETWEEN_ANGLES = 30, INTRO = 137, BETWEEN_INTROS = 25, BETWEEN_OUTROS = 50, FLASH = 5, SHAKE = 20;
    const float BEAT = 1.25f;

    public readonly BossFinal2 boss;
    public readonly MovieClip visual;
    /// <summary>
    /// Runs parallel to partsLogicGotoFrame: index i in both lists is the clip named "part" plus i.
    /// </summary>
    public readonly List<EffectRotateUI> parts = [];
    public readonly List<LogicGotoFrame> partsLogicGotoFrame = [];
    public readonly float speedOfRot = 13;

    public LogicFinalBoss2Arm(BossFinal2 boss, MovieClip visual)
    {
        this.boss = boss;
        this.visual = visual;
        while (visual.getChildByName("part" + parts.Count) is MovieClip segment)
        {
            segment.gotoAndStop(1);
            parts.Add(boss.addComponent(new EffectRotateUI { visual = segment, xDistance = 0, speedRotX = 0 }));
            partsLogicGotoFrame.Add(boss.addComponent(new LogicGotoFrame(1, segment)));
        }
        // Has to follow the loop, as it only reaches segments already in the list.
        wiggle();
    }

    public void wiggle()
    {
        // Further segments reach further and start later in the turn, all at speed 3.25, so the
        // sway keeps its shape. Segment 0 has reach 20 at angle 0, segment 3 has reach 80 at angle
        // 90.
        for (var i = 0; i < parts.Count; i++)
            (parts[i].yDistance, parts[i].rotY, parts[i].speedRotY) = (FIRST_REACH + MORE_REACH * i, BETWEEN_ANGLES * i, speedOfRot * 0.25f);
    }

    public void stopAllFirstFrame()
    {
        foreach (var segment in partsLogicGotoFrame) segment.quickGoto(1);
    }

    public void playIntro()
    {
        // The frames are sent from the root outwards: segment 4 starts 100 after segment 0.
        for (var i = 0; i < parts.Count; i++) send(partsLogicGotoFrame[i], INTRO, i * BETWEEN_INTROS);
    }

    public void animDisappear()
    {
        for (var i = 0; i < parts.Count; i++)
        {
            // Counts from the far end back to the root. With six segments, number 5 leaves at once
            // and number 0 after 250.
            var segment = partsLogicGotoFrame[parts.Count - 1 - i];
            send(segment, segment.visualMc!.totalFrames, i * BETWEEN_OUTROS);
        }
    }

    void send(LogicGotoFrame segment, int frame, float wait) => TimerBasedOnMusic.addWaitCallFctToActor(boss, () => segment.frame = frame, wait);

    /// <summary>A beat runs along it.</summary>
    public void pulse()
    {
        for (var i = 0; i < parts.Count; i++)
        {
            // Declared inside the loop, so each delayed call keeps its own clip.
            var segment = partsLogicGotoFrame[i].visualMc!;
            TimerBasedOnMusic.addWaitCallFctToActor(boss, () => pulse(segment), i * BETWEEN_INTROS);
        }
    }

    void pulse(MovieClip segment)
    {
        // The timers hang on the boss and can outlast the arm, for example when playWiggle has
        // replaced it in the meantime.
        if (destroyed) return;
        var flash = EffectFadeOut.addToActorWithSpecificMc(boss, segment, FLASH, 0xFFFFFF);
        flash.prct = 0.5f;
        EffectShakeUI.addToActor(boss, segment, SHAKE, SHAKE);
        // The segment's own scale is kept as the goal, since the effect would otherwise end at 1.
        // A segment at 0.8 jumps to 1 and returns to 0.8.
        var (x, y) = (segment.scaleX, segment.scaleY);
        var beat = EffectScaleBackTo1.addToActorWithSpecificMc(boss, segment, BEAT * x, BEAT * y);
        (beat.scaleGotoX, beat.scaleGotoY) = (x, y);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // These belong to the boss and would go on moving the segments after the arm has gone.
        foreach (var part in parts) part.destroyAndRemoveFromActor();
        foreach (var part in partsLogicGotoFrame) part.destroyAndRemoveFromActor();
    }
}

/// <summary>Scraps drift in from the left, from the right and from below, towards the middle.</summary>
public class LogicShootAmmoFromAllSide(BossFinal2 boss) : ActorComponent
{
    const float SPEED = 2, SPREAD = 100, SCALE = 0.66f, SPIN = 2;

    public readonly BossFinal2 boss = boss;
    /// <summary>
    /// The wait is chosen once, when the component is made; a smaller one means more scraps.
    /// </summary>
    public readonly SimpleTimer simpleTimer = new() { waitMax = BossMoves.byDifficulty(6, 3, 2) };
    readonly Point v = new();
    int offset;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        shoot();
    }

    /// <summary>
    /// Every call uses up one offset, and a scrap takes five: side, x, y and two for its aim.
    /// Changing their order changes the pattern.
    /// </summary>
    float draw() => BossMoves.draw(boss, offset++);

    void shoot()
    {
        var camera = CameraFlash.mainCamera;
        var side = draw();
        float x = camera.getRandomXInBounds(draw()), y = camera.getRandomYInBounds(draw());
        // One coordinate is replaced by an edge, the other keeps its drawn value: 0.2 starts at
        // the left, 0.5 at the right, 0.9 at the bottom.
        if (side < 0.33f) x = camera.boundsFOV.left;
        else if (side < 0.66f) x = camera.boundsFOV.right;
        else y = camera.boundsFOV.bottom;
        // Aims from the start at a point up to 50 away from the centre on each axis, so the paths
        // don't all cross in one spot.
        v.setTo(camera.px + SPREAD * draw() - SPREAD / 2 - x, camera.py + SPREAD * draw() - SPREAD / 2 - y);
        // Keeps the direction and makes the length 2: (30, 40) becomes (1.2, 1.6).
        v.normalize(SPEED);
        var scrap = new BossFinal2Ammo { speedUpOnStart = false, scaleUp = false, rotateAnimSpeed = SPIN };
        var view = scrap.renderComponent!.animView;
        view.setScale(SCALE);
        view.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        scrap.setPos(x, y);
        (scrap.physicComponent!.vx, scrap.physicComponent.vy) = (v.x, v.y);
    }
}
