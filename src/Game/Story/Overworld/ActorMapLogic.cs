/*
 * Builds the hero, the camera and the map of a map scene, then polls in checkIfAllLoaded until the
 * map's script has its assets. The loading screen closes, and startTransition picks the way in:
 * from another map, from a level just played, or from the menu. The chosen way places the hero and
 * only then shows the world. A fade or a burst of tiles ends in onEndTransition, which tells the
 * script that the map is open; a lost level goes through its own chain of callbacks instead.
 */
using Transition = Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>Makes what every map needs: the hero, its walk, the camera, the map itself. Then it opens the map in one of three ways.</summary>
public partial class ActorMapLogic : Actor, IWalkedMap
{
    const int FADE_FROM_MAP = 180, FAST = 5, TO_FIRST_CHECK = 5, TO_NEXT_CHECK = 2, SHAKE = 50, FADE_TO_DEMO = 60, TIDY_EVERY_MS = 5000;
    const uint WHITE = 0xFFFFFF;

    public readonly Hero heroCursor;
    public readonly CameraLogicOnMap cameraLogic;
    public readonly HeroControlFromMap controlFromMap;
    public readonly LogicFriendsOnMap friendsManager;
    /// <summary>What the hazards of a map attack.</summary>
    public readonly VectorFlash<CollisionCircleComponent> allCollisionHero = new();
    public readonly FxMap fxMap;
    /// <summary>Tiles flew away, and the camera shakes after them.</summary>
    public bool transitionWithFX;
    public uint transitionColor;
    public bool transitionFromOtherMap;
    public int transitionWait = FADE_FROM_MAP;
    /// <summary>The level that the players come back from.</summary>
    public ModelStoryCheckpoint? modelSongFromInGame;
    public UI_LoadingWithTips? uiLoading;

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;
    static MetaGameResult? lastResult => story.metaResultLastGame;
    static DisplayObjectContainer world => CameraFlash.mainCamera.gameVisualContainer.container!;
    LogicMap script => fxMap.logicMap!;

    Actor IWalkedMap.walker => heroCursor;
    bool IWalkedMap.canWalk => controlFromMap.canMove();
    FollowActorComponent IWalkedMap.follow => cameraLogic.follow;
    void IWalkedMap.zoomAt(float scale) => cameraLogic.zoomAt(scale);

    public ActorMapLogic()
    {
        GameScene.instance.logicManager.add(this);
        heroCursor = new Hero(ModelPlayerEnum.PLAYER_1, null);
        heroCursor.controlComponent.enabled = false;
        fxMap = new FxMap(this);
        controlFromMap = HeroControlFromMap.addToActor(heroCursor);
        cameraLogic = addComponent(new CameraLogicOnMap(this));
        friendsManager = addComponent(new LogicFriendsOnMap(this) { enabled = false });
        LogicGuestLeaves.addToActor(this);
        if (VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18))
            addComponent(new LogicInactivity(new Callback(OnInactivity)) { destroyOnCall = true });
        // Hidden until one of the ways in startTransition has placed the hero; each of them turns
        // it on again.
        world.visible = false;
        if (MainGame.stage.color == WHITE) FadeGUI.getInstance().FadeTo(2, Color.FromRgb(WHITE), null);
    }

    /// <summary>At a fair, a map that nobody looks at gives way to songs that play by themselves.</summary>
    void OnInactivity()
    {
        LogicMap_Music.fadeAllInstanceToDestroy();
        EffectFlashColorFadeIn.create(0, FADE_TO_DEMO, new Callback(goToDemo));
    }

    void goToDemo()
    {
        if (destroyed) return;
        PlayerManager.instance.disconnectAll();
        DemoLevelScene.startRandomDemoLevel();
    }

    public void startLoading(ModelMap modelMap, Callback callback) => uiLoading = new UI_LoadingWithTips(modelMap, callback);

    public override void start()
    {
        base.start();
        CallbackWaitEffect.addWaitCallFctToActor(this, checkIfAllLoaded, TO_FIRST_CHECK);
        CallbackTimerEffect.addWaitCallFctToActor(this, KarvoskFlashManager.getInstance().metaFlaGroup.tidyOnTheWay, TIDY_EVERY_MS, false).isLoop = true;
        // What follows is for free roaming alone; set-up that every map needs belongs above this
        // return.
        if (!VersionInfo.DEBUG_freeMoveInMap) return;
        controlFromMap.enabled = false;
        heroCursor.controlComponent.enabled = true;
        heroCursor.controlComponent.speedNormal = 10;
        heroCursor.addComponent(new LogicMapTriggerNodeOnFreeRoam(this));
    }

    void checkIfAllLoaded()
    {
        // Asks again after every wait of 2 until the script says yes. There is no limit, so a map
        // that does not report its assets keeps the loading screen open.
        if (script.isAllAssetsLoaded()) closeLoadingToTransition();
        else CallbackWaitEffect.addWaitCallFctToActor(this, checkIfAllLoaded, TO_NEXT_CHECK);
    }

    void closeLoadingToTransition()
    {
        var loading = uiLoading;
        // Cleared before closing, so destroy does not close the same screen a second time.
        uiLoading = null;
        if (loading == null) startTransition();
        else loading.close(new Callback(startTransition));
    }

    public static bool isFromIngame() => lastResult?.metaLevelProgress != null;
    /// <summary>
    /// isFromIngame is false when there is no result, so lastResult is not null by the time
    /// hasGameOver is read.
    /// </summary>
    public static bool wasGameOver() => isFromIngame() && lastResult!.hasGameOver;
    /// <summary>After a level was completed without playing it.</summary>
    public void DEBUG_StartTransition() => startTransitionFromIngame();

    void startTransition()
    {
        if (destroyed) return;
        UI_LoadingWithTips.unloadAllMainMenuUI();
        KarvoskFlashManager.getInstance().metaFlaGroup.tidy();
        // The order matters: a last result can still be there when the players come from another
        // map, so that flag is asked first and then used up.
        if (transitionFromOtherMap) startTransitionFromNormal();
        else if (isFromIngame()) startTransitionFromIngame();
        else startTransitionFromLastCompleted();
        transitionFromOtherMap = false;
    }

    /// <summary>Out of a colour. The hero can walk already.</summary>
    void startTransitionFromNormal()
    {
        script.placeHeroOnStartingPoint();
        if (VersionInfo.DEBUG_canFastTransition()) transitionWait = FAST;
        // There is no hold here, unlike in the two other ways. transitionWithFX is set to false so
        // that onEndTransition does not shake the camera.
        EffectFlashColor.create(transitionColor, transitionWait).callback = new Callback(onEndTransition);
        transitionWithFX = false;
        world.visible = true;
    }

    void startTransitionFromIngame()
    {
        var result = lastResult!;
        modelSongFromInGame = result.metaLevelProgress!.modelSong;
        // The hero is placed before the burst, because burst takes its centre from where the hero
        // and the camera are.
        script.placeHeroAndCamOnNodeBasedOnProgress(result.metaLevelProgress);
        script.hold(this);
        // A lost level gets no tiles: its own chain calls the script without passing through
        // onEndTransition of this class.
        if (wasGameOver()) startTransitionGameOvered();
        else
        {
            var player = VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18) ? ModelPlayerEnum.PLAYER_1 : result.playerWhoCollectedTriangle;
            burst(player).setBasedOnGameResult(result);
            playBurst(result.isTutorial());
        }
        world.visible = true;
    }

    /// <summary>From the menu: the hero is where it was.</summary>
    void startTransitionFromLastCompleted()
    {
        // Without a song entered before, there is no node to return to, so the starting point is
        // used.
        if (story.lastEnteredSong.isNull) script.placeHeroOnStartingPoint();
        else script.placeHeroAndCamOnNodeBasedOnProgress(story.metaSongGroup.getMetaLevelFromOnModel(story.lastEnteredSong));
        script.hold(this);
        var isAfterTutorial = story.lastCompletedSong.isTutorial();
        var explosion = burst(ModelPlayerEnum.PLAYER_1);
        if (isAfterTutorial) explosion.setForAfterTutorial();
        else explosion.setForNormal();
        playBurst(isAfterTutorial);
        world.visible = true;
    }

    /// <summary>White tiles fly away around the hero.</summary>
    LogicConstructionExplodeBackwards burst(ModelPlayer player)
    {
        var (x, y) = CameraFlash.mainCamera.toScreen(heroCursor.px, heroCursor.py);
        var wall = FxConstructionWallAnim.createWallFxBackward(player, x, y, WHITE);
        wall.start();
        // The end of the explosion is what calls onEndTransition; without this callback the script
        // would not hear that the burst is over.
        wall.logicExplode!.onEnd.addCallback(new Callback(onEndTransition));
        transitionWithFX = true;
        return wall.logicExplode;
    }

    static void playBurst(bool isAfterTutorial) =>
        JukeBox.playSound(isAfterTutorial ? Transition.SFX_YUB_MAP_TRANSITION_IN_POST_TUTO : Transition.SFX_YUB_LEVEL_TRANSITION_OUT_FAST);

    public void onEndTransition()
    {
        // Fades and bursts end later than they were started, and the map may be gone by then.
        if (destroyed) return;
        script.onEndTransition();
        script.awaitEndOfScenes();
        if (transitionWithFX) EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, SHAKE);
    }

    public override void destroy()
    {
        base.destroy();
        // Closing with null passes no callback, so a map destroyed while loading does not go on to
        // startTransition.
        uiLoading?.close(null);
        uiLoading = null;
    }
}
