/*
 * Holds the visible actors of a map: its picture, the plate with a level's name, the opening under
 * a node and a climbing boss. Each adds itself to a manager of the scene in its constructor and
 * draws through a render component on a layer of its own choice. FxMap alone waits for start to
 * build its picture and its script. FxNodeOpening keeps its state in the frame of logicFrame,
 * which show moves, while the boss keeps itself going through callbacks on its clip.
 */
namespace Qvx.Game;

/// <summary>The picture of a map, with the script that brings it to life.</summary>
public class FxMap : Actor
{
    public ModelMap modelMap = ModelMapEnum.NULL;
    public LogicMap? logicMap;
    public readonly ActorMapLogic actorGameLogic;

    public FxMap(ActorMapLogic pActorGameLogic)
    {
        actorGameLogic = pActorGameLogic;
        GameScene.instance.fxManager.add(this);
    }

    public MovieClip clip => renderComponent!.animView.anim!;

    /// <summary>
    /// modelMap has to be chosen before this runs, since both the picture and the script come from
    /// it. Until then there is no render component, and clip can't be read.
    /// </summary>
    public override void start()
    {
        base.start();
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backgroundVisual, modelMap.animId);
        // The field is set only after createLogic and addComponent have returned, so code that
        // runs inside them can't reach the script through logicMap yet.
        logicMap = addComponent(modelMap.createLogic(actorGameLogic));
        logicMap.start();
    }
}

/// <summary>The plate with a level's name above its node.</summary>
public class FxMapLevelDetails : Actor
{
    public readonly ViewMapLevelDetails viewLevelDetails;

    public FxMapLevelDetails()
    {
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(
            this, CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_MAPLEVELDETAILS_ANIM);
        renderComponent.animView.stop();
        viewLevelDetails = new ViewMapLevelDetails(this, renderComponent.animView.anim!);
    }

    public void animPunched()
    {
        var clip = viewLevelDetails.visualMc!;
        EffectScaleBackTo1.addToActorWithSpecificMc(this, clip, 2, 2);
        EffectShakeRotateUI.addToActor(this, clip, 15);
        EffectFadeOut.addToActorWithSpecificMc(this, clip, 60, 0xFFFFFF);
    }
}

/// <summary>What opens under the node of a level, and sways to its music.</summary>
public class FxNodeOpening : Actor
{
    public readonly LogicGotoFrame logicFrame;
    public MetaSongProgress? metaLevelProgress;
    public readonly LogicMap logicMap;
    public readonly LogicBeatEffectOnNode logicBeatEffect;

    public FxNodeOpening(LogicMap pLogicMap)
    {
        logicMap = pLogicMap;
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_OPEN_NODE_BOSS);
        renderComponent.animView.stop();
        logicFrame = new LogicGotoFrame(1, renderComponent.animView.anim) { invisibleOnFirstFrame = true };
        logicBeatEffect = new LogicBeatEffectOnNode(this);
        addComponent(logicFrame);
    }

    /// <summary>
    /// Tells what logicFrame is set to. The second test rules out a clip whose last frame is also
    /// its first.
    /// </summary>
    public bool isOpen() => logicFrame.isSetToLast() && logicFrame.frame > 1;

    /// <summary>
    /// False without a level. VOLCAN_PART2_2 is left out even if it is a boss battle, and so gets
    /// the animation that the map picks.
    /// </summary>
    public bool ShouldShowBossFX() =>
        metaLevelProgress is { } level && !level.modelSong.isEquals(ModelStoryCheckpointEnum.VOLCAN_PART2_2) && level.modelSong.isBossBattle();

    /// <summary>
    /// A disabled opening closes even when asked to show. The second argument counts only for
    /// closing.
    /// </summary>
    public void show(bool b, bool i_Instant)
    {
        if (destroyed) return;
        if (b && enabled) open();
        else close(i_Instant);
    }

    /// <summary>
    /// metaLevelProgress must be set by now, because the map picks the animation by its song unless
    /// the boss one is used. Each call rewinds to frame 1, so showing an open node again replays
    /// its opening.
    /// </summary>
    void open()
    {
        renderComponent!.setAnim(ShouldShowBossFX() ? ModelFlashAnimationEnum.FX_OPEN_NODE_BOSS : logicMap.GetOpenNodeAnim(metaLevelProgress!.modelSong));
        renderComponent.animView.stop();
        // The animation may just have changed, so logicFrame is pointed at the clip the view holds
        // now.
        logicFrame.visualMc = renderComponent.animView.anim;
        logicFrame.invisibleOnFirstFrame = false;
        logicFrame.quickGoto(1);
        logicFrame.setFrameToLast();
    }

    void close(bool isInstant)
    {
        // This test must come before quickGoto(1), which resets the frame that isOpen reads. The
        // closing is a separate effect at the same place, so this actor's own clip can vanish at
        // once.
        if (isOpen() && !isInstant)
            GameEffectPlayOnce.createStaticFx(
                CameraFlashContainers.instance.backFxVisual,
                ShouldShowBossFX() ? ModelFlashAnimationEnum.FX_CLOSE_NODE_BOSS : logicMap.GetCloseNodeAnim(metaLevelProgress!.modelSong), px, py);
        logicFrame.quickGoto(1);
        logicFrame.invisibleOnFirstFrame = true;
    }
}

/// <summary>A boss that climbs past, one step a loop, and shakes the picture.</summary>
public class FxMapCavernBoss : Actor
{
    const float STEP = 520;
    const int SHAKE = 60;

    public FxMapCavernBoss()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_CAVERNBOSS_CLIMBUP_ANIM);
        var view = renderComponent.animView;
        view.addEndCallback(new Callback(onFinishAnim));
        view.addCallbackOnFrameRepeat(new Callback(() => EffectShake.addToActor(this, SHAKE, 0)), 117, true);
        view.addCallbackOnFrameRepeat(new Callback(() => EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, 0)), 335, true);
    }

    void onFinishAnim()
    {
        // An end callback is used up when it comes, so it is added again for each loop. Without
        // that the boss would climb a single step.
        renderComponent!.animView.gotoAndPlay(1);
        renderComponent.animView.addEndCallback(new Callback(onFinishAnim));
        // The clip starts over one step higher: from a py of 1000 the loops go on at 480, then at
        // -40.
        py -= STEP;
        refresh();
    }
}
