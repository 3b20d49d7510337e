/*
 * Runs a boss that its song steers by text messages. receiveMessage looks the text up in MESSAGES,
 * whose entries set a pose, move the fish or hand over to one of its three logic components. Poses
 * are set through SetAnim, which also renews the shapes that hurt. LogicBoss2Rise lies disabled
 * until the atk4Rise message, then lifts the fish in time with the music and switches itself off
 * at the top.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A huge fish in front of everything. Its body is the attack: each pose brings its own shapes that hurt, and its song changes the poses.</summary>
public class Boss2 : Enemy
{
    static readonly Messages<Boss2> MESSAGES = new()
    {
        { "atk1", fish => fish.SetAnim(BOSS_BARRACUDA_ATK_1_ANIM) },
        { "atk2", fish => fish.SetAnim(BOSS_BARRACUDA_ATK_2_ANIM) },
        { "atk4", fish => fish.SetAnim(BOSS_BARRACUDA_ATK_4_ANIM) },
        { "atk7", fish => fish.SetAnim(EMPTY, false) },
        { "animFlipNormal", fish => fish.SetAnim(BOSS_BARRACUDA_1_FLIP_TO_NORMAL_ANIM) },
        { "animFlipReverse", fish => fish.SetAnim(BOSS_BARRACUDA_1_FLIP_TO_REVERSE_ANIM) },

        { "atk3", fish => fish.swim() },
        { "atk3Beat", fish => fish.beat() },
        { "atk3NoWarning", fish => fish.view.gotoAndStop(1) },
        { "atk3FlipNormal", fish => fish.face(BOSS_BARRACUDA_ATK_3_TO_NORMAL_ANIM, false) },
        { "atk3FlipReverse", fish => fish.face(BOSS_BARRACUDA_ATK_3_TO_REVERSE_ANIM, true) },
        { "atk3Fall", fish => fish.fall() },
        { "smallBeat", fish => fish.smallBeat() },

        { "atk4Lazer", fish => fish.showHead() },
        { "atk4SpinHead", fish => fish.logicBoss2Atk4Lazer.startSpinningHead() },
        { "atk4LazerShoot", fish => fish.logicBoss2Atk4Lazer.shoot() },
        { "atk4SpectrumPulse", fish => fish.logicBoss2Atk4Lazer.spectrumPulseHigh() },
        { "atk4SpectrumPulseLow", fish => fish.logicBoss2Atk4Lazer.spectrumPulseLow() },
        { "atk4SpectrumStopSpectrum", fish => fish.logicBoss2Atk4Lazer.stopSpectrum() },
        { "atk4SpectrumGoToLeft", fish => fish.logicBoss2Atk4Lazer.goLeft() },
        { "atk4SpectrumGoToCenter", fish => fish.logicBoss2Atk4Lazer.goCenter() },
        { "atk4SpectrumGoDown", fish => fish.logicBoss2Atk4Lazer.goDown() },
        { "atk4GoRight", fish => fish.leaveSpectrum(BOSS_BARRACUDA_ATK_4_GO_RIGHT_ANIM) },
        { "atk4Rise", fish => fish.rise() },
        { "atk6", fish => fish.logicBoss2Atk6.startAtk() },
    };

    /// <summary>
    /// Set by face, read by beat and createBeatShock: after atk3FlipReverse each beat is drawn at
    /// 180 degrees, until atk3FlipNormal or atk3 clears it.
    /// </summary>
    public bool isReversed;
    public readonly EffectRotate effectRotate;
    public readonly LogicBoss2Rise logicBoss2Rise;
    public readonly LogicBoss2Atk4Spectrum logicBoss2Atk4Lazer;
    public readonly LogicBoss2Atk6 logicBoss2Atk6;

    FlashAnimationView view => renderComponent!.animView;
    static Point middle => CameraFlash.mainCamera.startingPos;

    public Boss2()
    {
        view.addChildOnNewParent(CameraFlashContainers.instance.foreFxVisual);
        setRandomPos();
        SetAnim(BOSS_BARRACUDA_INTRO_ANIM, false);
        view.isLooping = false;
        effectRotate = EffectRotate.addToActorAdvanced(this, 0, 30, 0, 1.5f);
        // Off until swim or beat starts the turning; fall stops it again.
        effectRotate.enabled = false;
        logicBoss2Rise = addComponent(new LogicBoss2Rise());
        logicBoss2Atk4Lazer = addComponent(new LogicBoss2Atk4Spectrum());
        logicBoss2Atk6 = addComponent(new LogicBoss2Atk6 { enabled = false });
        // The attacks take the fish 500 to the right of the middle and 640 below it, where a check
        // for leaving the camera's bounds could remove it.
        logicDestroyOutSideOfCamBounds!.enabled = false;
        GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(Boss2));
    }

    public static Spawn create() => new Boss2();

    protected override bool hurtsByCircle => false;
    public override void setRandomPos() => setPos(middle.x, middle.y);

    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);

    /// <summary>The shapes that hurt change with the pose.</summary>
    public void SetAnim(ModelFlashAnimation look, bool fromBeginning = true)
    {
        if (fromBeginning) renderComponent!.setAnimFromBeginning(look);
        else renderComponent!.setAnim(look);
        // Comes after the new look is set, since the clip is that of the current animation;
        // without a clip the shapes are not renewed.
        if (view.anim is { } clip) CheckNewCollisions(clip);
    }

    void face(ModelFlashAnimation look, bool isReversed)
    {
        SetAnim(look);
        this.isReversed = isReversed;
    }

    void swim()
    {
        face(BOSS_BARRACUDA_ATK_3_ANIM, false);
        effectRotate.enabled = true;
    }

    void beat()
    {
        SetAnim(BOSS_BARRACUDA_ATK_3_WARNING_ANIM);
        // Puts the fish straight before the beat, as effectRotate may have turned it since the
        // last one.
        view.rotation = isReversed ? 180 : 0;
        createBeatShock();
        effectRotate.enabled = true;
    }

    void fall()
    {
        SetAnim(BOSS_BARRACUDA_ATK_3_FALL_ANIM);
        view.rotation = 0;
        effectRotate.enabled = false;
    }

    /// <summary>
    /// A weaker beat: scale 1.1 in place of 1.5, and no shock.
    /// </summary>
    public void smallBeat()
    {
        EffectScaleBackTo1.addToActor(this, 1.1f, 1.1f);
        BossMoves.blink(this, 5, 0.25f);
    }

    public void createBeatShock()
    {
        EffectScaleBackTo1.addToActor(this, 1.5f, 1.5f);
        BossMoves.blink(this, 5);
        // The shock is an actor of its own in the middle of the view, so it needs its own rotation
        // and its own shapes from its clip.
        var shock = GameEffect.createFxPlayOnce(CameraFlashContainers.instance.foreFxVisual, FX_BOSS_BARRACUDA_ATK_3_BEAT_ANIM, middle.x, middle.y);
        shock.renderComponent!.animView.rotation = isReversed ? 180 : 0;
        if (shock.renderComponent.animView.anim is { } clip) shock.CheckNewCollisions(clip);
        shock.refresh();
    }

    void showHead()
    {
        SetAnim(BOSS_BARRACUDA_ATK_4_HEAD_LAZER_ANIM);
        view.rotation = 0;
        logicBoss2Atk4Lazer.startAtk();
        px = middle.x + 500;
        logicBoss2Atk4Lazer.startSpinningHead();
        refresh();
    }

    void leaveSpectrum(ModelFlashAnimation look)
    {
        SetAnim(look);
        // Ends what showHead began. Effects and movers are removed before px goes back to the
        // middle.
        logicBoss2Atk4Lazer.destroyAllEffect();
        destroyAndRemoveAllComponent<LogicAtk4Move>();
        px = middle.x;
        refresh();
    }

    void rise()
    {
        // The pose comes first: riseUp looks for the warning in the current clip and hides it
        // there.
        leaveSpectrum(BOSS_BARRACUDA_ATK_4_RISE_ANIM);
        view.rotation = 0;
        logicBoss2Rise.riseUp();
    }
}

/// <summary>The fish comes up from below for nine seconds of its song; then its warning shows.</summary>
public class LogicBoss2Rise : ActorComponent
{
    const int BELOW = 640, TIME = 9000, WARNING = 1000;

    EffectShakeConstant? logicShake;
    TimerBasedOnMusic? timerOnMusic, timerOnMusicAlpha;

    static float top => CameraFlash.mainCamera.startingPos.y;
    /// <summary>
    /// Looked up anew each time, because the clip changes with the pose. Null without a living
    /// actor, a clip or such a child; the rise then goes on without a warning.
    /// </summary>
    MovieClip? warning => actor is { destroyed: false } ? actor.renderComponent?.animView.anim?.getChildByName("warningMc") as MovieClip : null;

    public override void start()
    {
        base.start();
        prepare();
        enabled = false;
    }

    void prepare()
    {
        // Both start and riseUp call this, in either order; the shake and the timer are made once.
        if (logicShake != null) return;
        logicShake = EffectShakeConstant.addToActorConstant(actor!, 5, 0);
        logicShake.enabled = false;
        // Must outlast its own end: update still asks it while the warning fades in, and riseUp
        // resets it for another rise.
        timerOnMusic = actor!.addComponent(new TimerBasedOnMusic(TIME, actor) { destroyItselfWhenFinished = false });
    }

    public void riseUp()
    {
        prepare();
        // started is set by hand, because start ends by switching the component off, which would
        // stop a rise begun before it.
        logicShake!.enabled = enabled = started = true;
        timerOnMusic!.reset();
        timerOnMusicAlpha = null;
        actor!.py = top + BELOW;
        if (warning is { } sign) sign.alpha = 0;
        actor.refresh();
    }

    public override void update()
    {
        base.update();
        if (!enabled) return;
        var target = top + BELOW * (1 - timerOnMusic!.getPrctDone());
        // Nine tenths of the gap are closed at each update: at half time the target is top + 320,
        // and a fish still at top + 640 would move to top + 352.
        actor!.py += (target - actor.py) * 0.9f;
        if (!timerOnMusic.isComplete()) return;
        timerOnMusicAlpha ??= new TimerBasedOnMusic(WARNING, actor);
        if (warning is { } sign) sign.alpha = timerOnMusicAlpha.getPrctDone();
        logicShake!.enabled = false;
        if (!timerOnMusicAlpha.isComplete()) return;
        enabled = false;
        // The easing always leaves a tenth of the gap, so the last step sets the exact height.
        actor.py = top;
    }
}
