using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A tool bag that weeps in the middle of the view. It only wants a hug, but its arms are saws and hooks. Its song tells it when to cry and when to pick
/// the next of its large attacks; once a checkpoint is reached it fades.
/// </summary>
public class BossCloseToMe : Enemy
{
    const int STAYS = 30;

    static readonly Messages<BossCloseToMe> MESSAGES = new()
    {
        { "animSelect", bag => bag.logicAtkSelect.animSelecting() },
        { "animHasSelected", bag => bag.logicAtkSelect.animHasSelected() },
        { "animPlaySelected", bag => bag.logicAtkSelect.animPlaySelected() },
        { "animCrane", bag => bag.attack(bag.logicAtk1) },
        { "animSaw", bag => bag.attack(bag.logicAtk2) },
        { "animGear", bag => bag.attack(bag.logicAtk4) },
        { "animCraneIntro", bag => bag.playCraneIntro() },
        { "animAtkRound", bag => bag.logicAtkRound.playAnimAtk() },
        { "animTired", bag => bag.logicTired.playAnim() },
        { "shootTears", bag => bag.logicStep1.shootTears() },
        { "shootOrb", bag => bag.logicStep1.shootOrb() },
        { "orbShoot", bag => bag.logicStep1.shootOrb() },
        { "animPhase", (BossCloseToMe bag, int phase) => bag.logicStep1.animPhase = phase },
    };

    public readonly LogicBossCloseToMeStep1 logicStep1;
    public readonly LogicBossCloseToMeAtk1 logicAtk1;
    public readonly LogicBossCloseToMeAtk1Intro logicAtk1Intro;
    public readonly LogicBossCloseToMeAtk2 logicAtk2;
    /// <summary>No song asks for it.</summary>
    public readonly LogicBossCloseToMeAtk3 logicAtk3;
    public readonly LogicBossCloseToMeAtk4 logicAtk4;
    public readonly LogicBossCloseToMeAtkRound logicAtkRound;
    public readonly LogicBossCloseToMeAtkSelect logicAtkSelect;
    public readonly LogicBossCloseToScale logicScale;
    public readonly LogicBossCloseToMeSmoke logicTired;
    /// <summary>Off: its art says itself where it hurts.</summary>
    public readonly LogicDoCollisionWithRenderChild doCollisionBasedOnVisual;
    readonly Callback callbackOnCheckpoint;
    LogicCheckPointCheck? checkpoints;

    public FlashAnimationView view => renderComponent!.animView;

    public BossCloseToMe()
    {
        view.addChildOnNewParent(CameraFlashContainers.instance.foreFxVisual);
        logicStep1 = addComponent(new LogicBossCloseToMeStep1());
        logicAtk1 = addComponent(new LogicBossCloseToMeAtk1());
        logicAtk1Intro = addComponent(new LogicBossCloseToMeAtk1Intro());
        logicAtk2 = addComponent(new LogicBossCloseToMeAtk2());
        logicAtk3 = addComponent(new LogicBossCloseToMeAtk3());
        logicAtk4 = addComponent(new LogicBossCloseToMeAtk4());
        logicAtkRound = addComponent(new LogicBossCloseToMeAtkRound());
        logicAtkSelect = addComponent(new LogicBossCloseToMeAtkSelect());
        logicScale = addComponent(new LogicBossCloseToScale());
        logicTired = addComponent(new LogicBossCloseToMeSmoke());
        GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(BossCloseToMe));
        doCollisionBasedOnVisual = LogicDoCollisionWithRenderChild.addToActor(this);
        doCollisionBasedOnVisual.enabled = false;
        callbackOnCheckpoint = new Callback(fade);
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new BossCloseToMe();

    protected override bool hurtsByCircle => false;
    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void start()
    {
        base.start();
        checkpoints = CheckPoint.getCheckPointLogic();
        checkpoints?.callbackOnNewCheckpoint.addCallback(callbackOnCheckpoint);
    }

    void fade() => LogicFadeInAlphaToDestroy.addToActor(this).wait = STAYS;

    public override void receiveMessage(string text)
    {
        if (!MESSAGES.receive(this, text)) Log.Warn("Boss1 WARNING, unkwown msg : " + text);
    }

    /// <summary>What hurts changes with the pose.</summary>
    public void SetAnimAndCol(ModelFlashAnimation look)
    {
        letGoOfClip();
        renderComponent!.setAnimFromBeginning(look);
        view.isLooping = true;
        findCollisions();
    }

    /// <summary>The same for a pose in which something happens. It rests on its last frame.</summary>
    public void SetAnimAndCol(Cues<BossCloseToMe> cues)
    {
        letGoOfClip();
        cues.play(view, this);
        findCollisions();
    }

    /// <summary>The clip goes back to a pool: whoever gets it next must not shake.</summary>
    public void letGoOfClip() => destroyAndRemoveAllComponent<EffectShakeRotateUI>();

    void findCollisions()
    {
        if (view.anim is { } clip) CheckNewCollisions(clip);
    }

    void attack(LogicBossCloseToMeAtk attack)
    {
        attack.playAnimAtk();
        logicAtkSelect.enabled = false;
    }

    void playCraneIntro()
    {
        logicAtk1Intro.animCrane();
        logicAtkSelect.enabled = false;
    }

    /// <summary>On each fourth frame of a stretch of this pose, or as often as is said.</summary>
    public bool isOnBeatOf(ModelFlashAnimation pose, int from, int to, int every = 4) =>
        view.modelAnim.isEquals(pose) && view.getCurrentFrame() is var frame && frame >= from && frame <= to && frame % every == 0;

    public void kickBackOnce()
    {
        if (getComponent<EffectKickBack>() == null) EffectKickBack.addToActor(this, 0, -10);
    }

    public void shakeClip(float force)
    {
        if (view.anim is { } clip) EffectShakeRotateUI.addToActor(this, clip, force);
    }

    public static void shakeCamera(float x, float y) => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, x, y);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        checkpoints?.callbackOnNewCheckpoint.removeCallback(callbackOnCheckpoint);
    }
}

/// <summary>It comes at half its size, and grows from its strike on.</summary>
public class LogicBossCloseToScale : ActorComponent
{
    public float scale = 1;

    public override void update()
    {
        base.update();
        var boss = (BossCloseToMe)actor!;
        scale = boss.timeline.isWarningTimeComplete() ? 1 - 0.5f * boss.timeline.getTimeLeftOutroPrct() : 0.5f;
        boss.view.setScale(scale);
    }
}

/// <summary>Makes the bag small again, and keeps it so.</summary>
public class BossCloseToMeEnding : Spawn
{
    public BossCloseToMe? boss;

    public BossCloseToMeEnding()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        enemies.destroyFirstXOfClass(1, typeof(BossCloseToMeEnding));
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new BossCloseToMeEnding();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void start()
    {
        base.start();
        boss = GameScene.instance.enemyManager.getFirst<BossCloseToMe>();
        if (boss != null) boss.logicScale.enabled = false;
    }

    public override void update()
    {
        base.update();
        if (destroyed || boss is not { destroyed: false }) return;
        boss.logicScale.scale = timeline.isInIdleTime() ? 0.5f + 0.5f * timeline.getTimeLeftOutroPrct() : 0.5f;
        boss.view.setScale(boss.logicScale.scale);
    }
}
