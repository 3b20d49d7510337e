/*
 * Controls the boss's pose, position, tilt and shaking through all its phases. Static cue tables
 * tie an animation to actions at certain frames or at its end, and those actions lead to the next
 * pose, ring or shockwave. Movement comes from three components that start disabled: a glide, a
 * constant shake and a rebound; each pose method turns on what it needs and turns off what would
 * work against it. update eases the tilt and looks after the tears and the growing shake. gotoEnd
 * adds LogicThrowDebrisAllOverFinalBoss2, which throws pieces and whitens the view.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The press as one sees it: which pose it strikes, where it goes, how it tilts. It weeps, it bites, and it goes to pieces.</summary>
public class LogicFinalBoss2HeadVisual : ActorComponent
{
    const int HIGH = -280, LOWER = 80, TRANSFORM_FROM = 150, TRANSFORM_SHAKE = 20, TEAR_HAS_FALLEN = 105, TEARS_WITHIN = 60;
    const int BAND_BORDER = 150, BAND_NARROWER = 300, BAND_SHORTER = 650, BAND_FALLS = 120;
    const int WAVE_ABOVE_GROUND = 50, WAVE_HEAD_START = 100, WAVE_LASTS = 750, WAVE_FADED_IN = 800;
    const float TILT_EASE = 0.1f, SLOW = 0.01f;

    static readonly ModelFlashAnimation[] MUNCH =
        [BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_ANIM, BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_2, BOSS_FINAL_BOSS_2_HEAD_KARVOSK_MUNCH_3];

    static readonly ModelFlashAnimation[] HIT =
        [BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT, BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT_2, BOSS_FINAL_BOSS_2_HEAD_KARVOSK_HIT_3];

    /// <summary>
    /// The tables are shared, so every action gets the head it is to act on as its argument.
    /// </summary>
    static readonly Cues<LogicFinalBoss2HeadVisual> INTRO = new(BOSS_FINAL_BOSS_2_HEAD_INTRO_ANIM, head => head.onEndIntro());
    static readonly Cues<LogicFinalBoss2HeadVisual> INTRO_TILL_ITS_OVER =
        new(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_INTRO_TILLITS_OVER_ANIM, head => head.showRing(head.rings.fxForegroundTillItsOver));

    /// <summary>
    /// Shakes at the listed frames and holds the last frame until another pose is set.
    /// </summary>
    static readonly Cues<LogicFinalBoss2HeadVisual> TRANSFORM =
        new(BOSS_FINAL_BOSS_2_HEAD_CRYING_TO_TRANSFORM_ANIM, head => head.view.gotoAndStopLastFrame()) { { [50, 68, 79, 97, 119], head => head.shakeABit() } };

    static readonly Cues<LogicFinalBoss2HeadVisual> MOUTH_FIRST = new(BOSS_FINAL_BOSS_2_HEAD_MOUTH_ATK_FIRST_ANIM, head => head.animKarvoskIdleAfterFirst());
    static readonly Cues<LogicFinalBoss2HeadVisual> TO_ORGANIC = new(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_TO_ORGANIC_ANIM, head => head.onEndIntroKarvoskToOrganic());
    static readonly Cues<LogicFinalBoss2HeadVisual> LAST_INTRO =
        new(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_INTRO, head => head.idle(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_IDLE));
    static readonly Cues<LogicFinalBoss2HeadVisual> LAST_ATTACK =
        new(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_ATK, head => head.afterAtk()) { { 60, head => head.onShockwave(), Cue.OrPast } };

    public readonly BossFinal2 boss;
    /// <summary>
    /// Stays true until stopCrying; from then on each tear is halted once its fall is over.
    /// </summary>
    public bool isCrying = true;
    /// <summary>
    /// Counts the draws for the tears; tilts does the same for the bites, so neither disturbs the
    /// other's sequence.
    /// </summary>
    public int offset;
    public readonly EffectGotoEaseOut logicGoto = new();
    public readonly EffectShakeConstant effectShakeConstant = new();
    /// <summary>Degrees that the head leans towards.</summary>
    public float rotationGoto;
    int tilts;
    public readonly LogicReboundOnWalls logicRebounds = new();
    /// <summary>
    /// The shockwave that is announced but has not struck yet; null at all other times.
    /// </summary>
    BombShockwaveGroup? wave;

    static CameraFlash camera => CameraFlash.mainCamera;
    FlashAnimationView view => boss.renderComponent!.animView;
    LogicFinalBoss2Background rings => boss.logicBackground;

    public LogicFinalBoss2HeadVisual(BossFinal2 boss)
    {
        this.boss = boss;
        // Moves the borders inwards: 150 at the left, 300 - 150 = 150 at the right, 150 at the top
        // and 650 - 150 = 500 at the bottom.
        var band = logicRebounds.bounds;
        band.x += BAND_BORDER;
        band.y += BAND_BORDER;
        band.width -= BAND_NARROWER;
        band.height -= BAND_SHORTER;
        placeBossAtStartPosition();
    }

    public override void start()
    {
        base.start();
        // All three are added here but switched off, so the boss stands still until a pose method
        // enables one.
        foreach (var move in (ReadOnlySpan<ActorComponent>)[effectShakeConstant, logicGoto, logicRebounds]) boss.addComponent(move).enabled = false;
    }

    public override void update()
    {
        base.update();
        if (!isCrying) letLastTearsFall();
        shakeWhileItTurns();
        // Goes a tenth of the remaining way by the shorter side. From 350 towards 10 the
        // difference is 20, not -340, so it turns by 2.
        view.rotation += between(rotationGoto - between(view.rotation)) * TILT_EASE;
    }

    /// <summary>
    /// Brings an angle to within half a turn of 0: 350 becomes -10.
    /// </summary>
    static float between(float angle) => angle - 360 * MathF.Round(angle / 360);

    // where it is

    public void placeBossAtStartPosition() => boss.py = camera.py + HIGH;

    /// <summary>
    /// Unlike placeBossAtStartPosition it also centres x, and it stands at -280 + 80 = -200 from
    /// the camera.
    /// </summary>
    public void placeBossAtStartPositionKarvosk()
    {
        boss.setPos(camera.px, camera.py + HIGH + LOWER);
        boss.refresh();
    }

    /// <summary>
    /// The goal and both eases are set before the glide is enabled, so it does not start towards an
    /// old goal.
    /// </summary>
    void glideTo(float x, float y, float easeX, float easeY)
    {
        logicGoto.gotoPos.setTo(x, y);
        logicGoto.ease.setTo(easeX, easeY);
        logicGoto.enabled = true;
    }

    /// <summary>
    /// Only sets goals: the tilt follows in update, but x moves only while logicGoto is enabled.
    /// </summary>
    void stand()
    {
        rotationGoto = 0;
        logicGoto.gotoPos.x = camera.px;
    }

    /// <summary>From the first frame, even if it is shown already.</summary>
    void restart(ModelFlashAnimation look, bool isLooping = true)
    {
        // The detour through EMPTY makes the next setAnim a real change even when the same look is
        // already on.
        view.setAnim(EMPTY);
        view.setAnim(look);
        view.isLooping = isLooping;
    }

    void idle(ModelFlashAnimation look)
    {
        view.setAnim(look);
        view.isLooping = true;
    }

    /// <summary>
    /// Phases 2 and 3 take the second and third look; any other phase takes the first.
    /// </summary>
    ModelFlashAnimation ofPhase(ModelFlashAnimation[] looks) => looks[boss.phase is 2 or 3 ? boss.phase - 1 : 0];

    // it weeps

    public void startIntro() => INTRO.play(view, this);

    void onEndIntro()
    {
        rings.fxForeground?.animIntro();
        // The crying pose has to be set before randomTear, which finds no tears in any other pose.
        idle(BOSS_FINAL_BOSS_2_HEAD_CRYING_ANIM);
        randomTear();
    }

    /// <summary>
    /// Null outside the crying pose or without the clip, and then the loops over the tears do
    /// nothing.
    /// </summary>
    MovieClip? tears => view.modelAnim.isEquals(BOSS_FINAL_BOSS_2_HEAD_CRYING_ANIM) ? view.anim?.getChildByName("cryLoopMc") as MovieClip : null;

    void randomTear()
    {
        for (var child = tears?.firstChild; child != null; child = child.nextSibling)
        {
            if (child is not MovieClip tear) continue;
            // Gives 1 to 60 frames, turned into milliseconds below. A draw of 0.5 gives 31 frames,
            // about 517 ms.
            var wait = MathFlash.floorInt(TEARS_WITHIN * BossMoves.draw(boss, offset++)) + 1;
            // Held on its first frame and hidden, so nothing hangs in the air before its turn
            // comes.
            tear.gotoAndStop(1);
            tear.visible = false;
            CallbackTimerEffect.addWaitCallFctToActor(boss, () => fall(tear), wait / 60f * 1000, true);
        }
    }

    static void fall(MovieClip tear)
    {
        tear.visible = true;
        tear.play();
    }

    public void stopCrying() => isCrying = false;

    void letLastTearsFall()
    {
        // Checked on every update: a tear still falling goes on until it is past frame 105, and
        // only then stops.
        for (var child = tears?.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip { currentFrame: > TEAR_HAS_FALLEN } tear)
                tear.stop();
    }

    // it turns into something else

    public void animTransform()
    {
        placeBossAtStartPosition();
        // Starts from no force; shakeWhileItTurns raises it as the animation goes on.
        effectShakeConstant.shakeForceX = effectShakeConstant.shakeForceY = 0;
        effectShakeConstant.enabled = true;
        TRANSFORM.play(view, this);
    }

    void shakeABit() => EffectShake.addToActor(boss, 15, 15);

    void shakeWhileItTurns()
    {
        if (!view.modelAnim.isEquals(BOSS_FINAL_BOSS_2_HEAD_CRYING_TO_TRANSFORM_ANIM)) return;
        // The shake grows from frame 150 to the end. With 250 frames it is 0 up to frame 150 and
        // 20 at the last. A clip of exactly 150 frames would divide by zero, hence the check.
        var frames = view.getNbFrames() - TRANSFORM_FROM;
        var way = frames == 0 ? 0 : (view.getCurrentFrame() - TRANSFORM_FROM) / frames;
        effectShakeConstant.shakeForceX = effectShakeConstant.shakeForceY = TRANSFORM_SHAKE * Math.Max(0, way);
    }

    public void animTransformKarvosk()
    {
        placeBossAtStartPosition();
        effectShakeConstant.enabled = false;
        EffectKickBack.addToActor(boss, 0, -50);
        restart(BOSS_FINAL_BOSS_2_HEAD_CRYING_TO_KARVOSK_ANIM);
    }

    public void animKarvoskToOrganic()
    {
        TO_ORGANIC.play(view, this);
        // Builds the ring and the glow while the animation runs, so that its end action finds a
        // ring to show.
        rings.showBackGround();
    }

    void onEndIntroKarvoskToOrganic()
    {
        idle(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_IDLE_ANIM);
        placeBossAtStartPositionKarvosk();
        showRing(rings.fxForeground);
    }

    void showRing(BossFinal2Ring? ring)
    {
        ring?.animIntro();
        // After the ring's intro, so that the head stays in front.
        view.sendToTop();
    }

    // it bites

    public void animMouthAtkFirst()
    {
        placeBossAtStartPosition();
        MOUTH_FIRST.play(view, this);
        stand();
    }

    /// <summary>
    /// Called at the end of the first bite: the head then moves from its high place to the middle
    /// of the view.
    /// </summary>
    void animKarvoskIdleAfterFirst()
    {
        idle(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_IDLE_ANIM);
        boss.setPos(camera.px, camera.py);
    }

    public void animMouthAtk()
    {
        restart(BOSS_FINAL_BOSS_2_HEAD_MOUTH_ATK_ANIM);
        stand();
    }

    public void animPrepareMouthAtk()
    {
        stand();
        logicGoto.gotoPos.y = camera.py;
    }

    /// <summary>It leans to the other side each time, and glides against its tilt.</summary>
    public void animMunch()
    {
        // Has to come first, as it picks the tilt that the goal is worked out from. A tilt of
        // -22.5 sends the head 45 to the right of the centre.
        munch(15);
        glideTo(camera.px - 2 * rotationGoto, camera.py, 0.1f, 0);
    }

    public void animMunchNoMove()
    {
        munch(5);
        logicGoto.enabled = false;
    }

    void munch(float tilt)
    {
        restart(ofPhase(MUNCH), false);
        // Adds up to the same amount again, so 15 becomes 15 to 30 and 5 becomes 5 to 10.
        tilt += tilt * BossMoves.draw(boss, tilts++);
        // The sign flips with each bite; from upright the first lean is negative.
        rotationGoto = rotationGoto >= 0 ? -tilt : tilt;
    }

    public void animMouthOutro() => restart(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_MOUTH_ANIM);
    public void animMouthOutroLast() => restart(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_MOUTH_LAST_ANIM);
    public void animToOutro() => restart(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_OUTRO_ANIM, false);

    // the third fight

    public void startIntroTillItsOver()
    {
        INTRO_TILL_ITS_OVER.play(view, this);
        view.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        // Must exist by the time the intro ends, when the cue asks for this ring and starts its
        // animation.
        rings.createForegroundTillItsOver();
        placeBossAtStartPositionKarvosk();
    }

    public void animHit()
    {
        // These two poses must reach their end: afterAtk is what turns the movement on again, and
        // a hit pose in between would cut it off.
        if (view.modelAnim.isEquals(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_INTRO) || view.modelAnim.isEquals(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_ATK))
            return;
        restart(ofPhase(HIT), false);
    }

    public void startRebound()
    {
        logicRebounds.enabled = true;
        (boss.physicComponent!.vx, boss.physicComponent.vy) = (3, 0.5f);
        rotationGoto = 0;
        // The glide would pull against the rebound.
        logicGoto.enabled = false;
    }

    public void goFaster()
    {
        // Scaling both parts keeps the direction. It builds up with each call: 3, 4.5, 6.75.
        boss.physicComponent!.vx *= 1.5f;
        boss.physicComponent.vy *= 1.5f;
    }

    public void lastPhaseIntro()
    {
        LAST_INTRO.play(view, this);
        boss.physicComponent!.enabled = logicRebounds.enabled = false;
        // Lowers the area for the rebounds that afterAtk starts again; a second call would lower
        // it further.
        logicRebounds.bounds.y += BAND_FALLS;
        glideTo(0, 0, SLOW, SLOW);
        rotationGoto = 0;
    }

    public void lastAtk()
    {
        LAST_ATTACK.play(view, this);
        // The boss stops drifting during the blow; afterAtk lets it go again.
        boss.physicComponent!.enabled = false;
        announceShockwave();
    }

    void afterAtk()
    {
        idle(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_IDLE);
        boss.physicComponent!.enabled = logicRebounds.enabled = true;
        logicGoto.enabled = false;
    }

    /// <summary>While it swings its lever, the ground shows where the blow will be.</summary>
    void announceShockwave()
    {
        // Ensures that only one blow is pending.
        forgetShockwave();
        wave = new BombShockwaveGroup();
        wave.syncWithMusic(ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, boss);
        // the swing is shorter than its usual warning, and half a mark is hardly seen
        wave.metaSpawn.getTimeline().addTime(-WAVE_FADED_IN);
        wave.modelSide = ModelSideEnum.DOWN;
        // Placed below where the boss is now, not where it will be at the blow.
        wave.setPos(boss.px, camera.boundsFOV.bottom - WAVE_ABOVE_GROUND);
    }

    void forgetShockwave()
    {
        if (wave is { destroyed: false }) wave.destroy();
        wave = null;
    }

    void onShockwave()
    {
        // Nothing strikes if the announced wave was removed before the cue, as gotoEnd does.
        if (wave is not { destroyed: false }) return;
        wave.skipWarningTime();
        wave.metaSpawn.getTimeline().addTime(-WAVE_HEAD_START);
        wave.metaSpawn.getTimeline().setOutro(WAVE_LASTS);
        // Lets go of the running wave, so that a new announcement or gotoEnd does not destroy it.
        wave = null;
        BossMoves.shakeCamera(50);
    }

    public void gotoEnd()
    {
        // A blow that was only announced must not strike during the ending.
        forgetShockwave();
        boss.physicComponent!.enabled = false;
        glideTo(0, -100, SLOW, SLOW);
        idle(BOSS_FINAL_BOSS_2_HEAD_KARVOSK_LAST_PHASE_DYING);
        // Has to follow the change of pose, as it shakes the children of the clip shown now.
        for (var child = view.anim?.firstChild; child != null; child = child.nextSibling) EffectShakeConstantUI.addToActorConstant(boss, child, 15, 15);
        boss.addComponent(new LogicThrowDebrisAllOverFinalBoss2());
        RenderComponent.addToActorAndRemoveOnEnd(boss, CameraFlashContainers.instance.backFxVisual, FX_FINAL_BOSS2_GLOWDYING);
        EffectShakeConstant.addToActorConstant(camera.actorForTransform, 35, 35);
        BossMoves.flash(60);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_BASS_BOOM);
    }
}

/// <summary>The press goes to pieces, and light comes out.</summary>
public class LogicThrowDebrisAllOverFinalBoss2 : ActorComponent
{
    const int PAUSE = 5, EACH_TIME = 2, BETWEEN_WASHES = 30;
    const uint WHITE = 0xFFFFFF;

    readonly SimpleTimer timer = new() { waitMax = PAUSE }, untilWash = new() { waitMax = BETWEEN_WASHES };

    static CameraFlash camera => CameraFlash.mainCamera;
    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public override void update()
    {
        base.update();
        // Before the early return, so its own timer advances on every update and not only when
        // pieces are due.
        wash();
        timer.update();
        if (!timer.isCompleted()) return;
        timer.reset();
        for (var i = 0; i < EACH_TIME; i++) createOne();
    }

    /// <summary>The whole picture whitens twice a second at most: more would be dangerous for some.</summary>
    void wash()
    {
        untilWash.update();
        if (!untilWash.isCompleted()) return;
        // Reset before asking whether a flash is allowed, so a refused one waits for a whole new
        // round.
        untilWash.reset();
        if (EffectFlashColor.canDoFlashColor(PAUSE, WHITE)) EffectFadeOut.addToActorWithPrct(camera.actorForTransform, 3 * PAUSE, WHITE, 0.75f);
    }

    void createOne()
    {
        EffectFadeOut.addToActorWithPrct(actor!, PAUSE, WHITE, 0.25f);
        var burst = GameEffectPlayOnce.createStaticFx(
            layers.fore2FxVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, camera.getRandomXInBounds(MathFlash.random()),
                camera.getRandomYInBounds(MathFlash.random()));
        burst.renderComponent!.animView.fps = 30;
        burst.renderComponent.animView.setScale(1 + 2 * MathFlash.random());
        burst.renderComponent.animView.anim!.alpha = 0.5f;
        createOneParticleFromCenter();
    }

    void createOneParticleFromCenter()
    {
        // Starts up to 5 away from the boss on each axis; this small offset decides which way the
        // piece flies.
        var piece = GameEffect.createFx(
            layers.backFxVisual, ModelFlashAnimationEnum.FX_WATER_BOAT_PARTICLE_PINK_ANIM, actor!.px + 10 * MathFlash.random() - 5,
                actor.py + 10 * MathFlash.random() - 5);
        var speed = 3 + 4 * MathFlash.random();
        var (x, y) = (piece.px - actor.px, piece.py - actor.py);
        // Kept at 0.1 or more, so a piece right at the centre does not divide by zero.
        var far = MathF.Max(0.1f, MathF.Sqrt(x * x + y * y));
        // The pull points away from the centre. An offset of (3, 4) with speed 5 gives 0.04 * 5 *
        // 3 / 5 = 0.12 and 0.16, so pieces speed up as they leave.
        piece.physicComponent = PhysicComponent.addToActor(piece);
        (piece.physicComponent.gravX, piece.physicComponent.gravY) = (0.04f * speed * x / far, 0.04f * speed * y / far);
        // Faster pieces are smaller: speed 3 gives 1.375, speed 7 gives 0.375.
        piece.renderComponent!.animView.setScale((8.5f - speed) * 0.25f);
        LogicDestroyOutsideOfCamBounds.addToActor(piece);
    }
}
