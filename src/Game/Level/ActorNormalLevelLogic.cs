/*
 * Directs one level from its building to its saving. The method start sets up interface, camera
 * and scenery, attaches the logic components and begins to load the assets of the song. When these
 * are in, OnLevelAssetsLoaded calls StartLevel, which prepares result and spawn creator and hands
 * over to logicStartLevel. The components are given the director and find each other through its
 * fields, so a field must be filled before another step uses it. Game modes override the add
 * methods to put in their own components, and destroy stops a load that still runs and saves.
 */
namespace Qvx.Game;

/// <summary>Runs one level: one component for each concern, attached in the order in which they act. Game modes replace single ones.</summary>
public class ActorNormalLevelLogic : Actor
{
    public UI_InGame? ui;
    public FxBackground fxBackground = null!;
    public Scenery scenery = null!;
    public MetaGameResult metaGameResult = new();
    /// <summary>The null row while a run has no song.</summary>
    public ModelStoryCheckpoint modelSong;
    public MetaSongProgress metaLevelProgress = MetaSongProgress.NULL;
    public LogicSpawnCreator? logicEnemyCreator;
    public LogicCheckPointCheck logicCheckPoint = null!;
    public LogicCheckForNewPlayer? logicCheckForNewPlayers;
    public LogicPlayersNormalLevel logicPlayers = null!;
    public LogicUIPause logicUIPause = null!;
    public LogicRewindMusic logicRewindMusic = null!;
    public LogicEndLevel logicEndLevel = null!;
    public LogicCloneObjectsOnRewind logicCloneOnRewind = null!;
    public LogicStartLevel logicStartLevel = null!;
    /// <summary>
    /// LogicDemoMode takes null here to mean that the level is still loading, and does not leave
    /// before it is set.
    /// </summary>
    public JukeboxDynamicMusicComponent? music;
    /// <summary>Called once when the level has loaded, before it starts.</summary>
    public Callback? onEndLoading;
    /// <summary>Stays for the whole level: the option can be switched off in the pause.</summary>
    public bool hasAcceptedAssistMode;
    /// <summary>While set, nothing hits the heroes.</summary>
    public bool isEndDemo;
    /// <summary>
    /// Lets saveAtEnd be called early and once more from destroy, with a single save.
    /// </summary>
    bool isSaved;
    /// <summary>
    /// Set while the assets load, so that destroy has something to cancel; null before and after.
    /// </summary>
    LoadAllAssetsOfModelSongSimul? loading;

    static GameScene scene => GameScene.instance;
    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    public ActorNormalLevelLogic(ModelStoryCheckpoint pModelSong)
    {
        // Makes the director findable through getNormalLevelLogic from the moment it exists,
        // before start has run.
        scene.logicManager.add(this);
        modelSong = pModelSong;
        // Must follow modelSong, which isAssistModeOn reads. The field itself is still false at
        // this point, so the answer rests on the option and the kind of level.
        hasAcceptedAssistMode = isAssistModeOn();
    }

    /// <summary>The director of the level in play.</summary>
    public static ActorNormalLevelLogic? getNormalLevelLogic() => scene?.logicManager?.getFirst<ActorNormalLevelLogic>();

    public virtual int levelStartShortDelay => 240;
    public virtual int levelStartShortDelayShowCredits => 120;
    public virtual int levelStartLongDelay => 825;

    public override void start()
    {
        base.start();
        moveUp();
        ui = new UI_InGame(this);
        DangerZone.refreshDangerZone();
        MyMath.generateNewSeed();
        fxBackground = new FxBackground();
        fxBackground.py = -Canvas.HEIGHT / 2f;
        prepareCamera();
        addLogicCheckpoint();
        scenery = new Scenery(modelSong.modelSoundTrack);
        // Needs both the checkpoint logic and the scenery, so it stands after them: from here on a
        // new checkpoint calls showNext.
        logicCheckPoint.callbackOnNewCheckpoint.addCallback(new Callback(scenery.showNext));
        addCheckForNewPlayer();
        addLogicEndLevel();
        addLogicPlayers();
        // Attached even where pausing is switched off, so that logicUIPause can be used without a
        // null check.
        logicUIPause = addComponent(new LogicUIPause(this) { enabled = !VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18) });
        addLogicRewind();
        addLogicStartLevel();
        addComponent(new LogicAutoCollision());
        addComponent(new LogicMarkEntries(this));
        // Possible only after addLogicRewind has filled the field. AfterGameOver is virtual, so a
        // mode that overrides it decides what follows.
        logicRewindMusic.GameOverCallback = new Callback(() => AfterGameOver());
        LogicGuestLeaves.addToActor(this);
        if (isLeftWhenInactive) addComponent(new LogicGoToDemoWhenInactive(this));
        logicCloneOnRewind = LogicCloneObjectsOnRewind.addToActor(this);
        // A real song loads in the background and comes back in OnLevelAssetsLoaded. The null row
        // has nothing to load: in story mode the level is given up after a short wait, so that
        // start can finish before the scene is torn down. In other modes nothing is started here.
        if (!modelSong.isNull) loading = LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(modelSong, new Callback(OnLevelAssetsLoaded));
        else if (getTypeOfGameplay().isStoryMode()) CallbackWaitEffect.addWaitCallFctToActor(this, () => giveUp(modelSong), 1);
    }

    static void prepareCamera()
    {
        var camera = CameraFlash.mainCamera;
        camera.boundsMax.x = 0;
        camera.boundsMax.y = -Canvas.HEIGHT / 2f;
        camera.updateBounds();
        camera.physicComponent = PhysicComponent.addToActor(camera);
    }

    /// <summary>At a stand nobody waits for players who have gone.</summary>
    protected virtual bool isLeftWhenInactive => VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18);

    /// <summary>
    /// Each of these methods must both attach the component and fill its field, and an override has
    /// to do the same, because start and the other components go on to use the field.
    /// </summary>
    protected virtual void addLogicPlayers() => logicPlayers = addComponent(new LogicPlayersNormalLevel(this));
    protected virtual void addLogicStartLevel() => logicStartLevel = addComponent(new LogicStartLevel(this));
    protected virtual void addLogicEndLevel() => logicEndLevel = addComponent(new LogicEndLevel(this));
    protected virtual void addLogicCheckpoint() => logicCheckPoint = addComponent(new LogicCheckPointCheck(this));
    protected virtual void addLogicRewind() => logicRewindMusic = addComponent(new LogicRewindMusic(this));
    protected virtual void addCheckForNewPlayer() => logicCheckForNewPlayers = addComponent(new LogicCheckForNewPlayer(this));

    public void OnLevelAssetsLoaded()
    {
        // Cleared first, so that destroy does not cancel a load that is over. The level may have
        // been left meanwhile, hence the check; onEndLoading runs before StartLevel, while nothing
        // has begun.
        loading = null;
        if (destroyed) return;
        onEndLoading?.call();
        StartLevel();
    }

    public virtual void StartLevel()
    {
        // Checked before anything is made, because the spawn creator below is built from metaSong.
        if (modelSong.metaSong == null)
        {
            giveUp(modelSong);
            return;
        }
        // Fills metaLevelProgress, which the next line hands to the story as the current level; in
        // the other order the story would get the entry from before.
        CreateGameResult();
        story.metaCurrentLevel = metaLevelProgress;
        CreateSpawnCreator();
        logicStartLevel.initLevel(modelSong);
        logicStartLevel.playLevelIntro();
    }

    /// <summary>A level that cannot start must not hold the player.</summary>
    public void giveUp(ModelStoryCheckpoint level)
    {
        Log.Error($"The level \"{level.id}\" cannot be played");
        // Leaving sweeps away the open interface, so the message is created afterwards; made
        // earlier, it could go with the rest.
        LeaveToMainMenu();
        UI_PopUpNewOkOnly.createQuestionOkOnly(
            TextFactory.ERROR_MSG_GENERIC_ONLINE.getText(), level.name, TextFactory.ERROR_MSG_ONLINE_TRY_AGAIN_GENERIC.getText(), null);
    }

    public virtual void moveUp() => PlayerManager.instance.moveUp();

    public virtual void CreateGameResult() => CreateGameResult(modelSong);

    public virtual void CreateGameResult(ModelStoryCheckpoint pModelSong)
    {
        metaLevelProgress = story.metaSongGroup.getMetaLevelFromOnModel(pModelSong);
        // The result and the director share one progress entry.
        metaGameResult = new MetaGameResult { metaLevelProgress = metaLevelProgress };
    }

    public void CreateSpawnCreator()
    {
        // Takes out the creator of an earlier start, so that two do not spawn side by side. The
        // new one is attached disabled and has to be switched on before it works.
        destroyPassEnemyCreator();
        logicEnemyCreator = addComponent(new LogicSpawnCreator(modelSong.metaSong) { enabled = false });
    }

    public void destroyPassEnemyCreator()
    {
        removeComponent(logicEnemyCreator);
        logicEnemyCreator = null;
    }

    /// <summary>
    /// Gives the NULL row and not null when the level has no song, so callers can use the result
    /// directly.
    /// </summary>
    public ModelSoundTrack getCurrentModelSong() => modelSong.metaSong == null ? ModelSoundTrackEnum.NULL : modelSong.modelSoundTrack;

    /// <summary>
    /// Tutorials and levels of the isTillItsOver kind refuse it outright. Elsewhere the option or
    /// the accepted flag is enough: begun with the option on, a level stays assisted after it is
    /// switched off in the pause. Begun with it off, the level follows the option as it stands.
    /// </summary>
    public virtual bool isAssistModeOn() =>
        !modelSong.isTutorial() && !modelSong.isTillItsOver()
        && (MetaGameProgress.instance.metaOptions.metaOptionsSettings.assistModeEnabled || hasAcceptedAssistMode);

    public virtual void pause(bool b) => scene.pause(b);
    public bool isPaused() => scene.IsPaused;
    public virtual ModelArcadeGamePlayType getTypeOfGameplay() => ModelArcadeGamePlayTypeEnum.STORY_MODE;
    public virtual void ManageResult() { }

    /// <summary>Once more from the beginning.</summary>
    public virtual void AfterGameOver()
    {
        // Loads the level anew instead of winding this one back, so nothing held in this director
        // carries over.
        NormalLevelScene.startFromModelSong(modelSong);
        EffectFlashColor.create(0, 60);
    }

    public virtual void LeaveToMainMenu()
    {
        MainGame.instance.gameSceneManager.destroyScene();
        // The flag is up only around this one sweep, which spares what carries it, and is lowered
        // again so that it does not outlast the call.
        MainGame.dummyActor.doNotDestroyFlag = true;
        UIBase.manager.destroyExceptFlagged();
        MainGame.dummyActor.doNotDestroyFlag = false;
        JukeBox.fadeAllMusicToDestroy(1);
        UI_MainMenu02.loadAndCreateSkipIntro();
        EffectFlashColor.create(0, 60);
    }

    public void LeaveToTitleScreen()
    {
        MainGame.instance.gameSceneManager.destroyScene();
        JukeBox.fadeAllMusicToDestroy(1);
        UI_MainMenu_Intro.loadAndCreateIntro();
        EffectFlashColor.create(0, 60);
    }

    /// <summary>Back to where the camera began; the heroes keep their places on the screen.</summary>
    public void ResetCameraAndHeroes()
    {
        var camera = CameraFlash.mainCamera;
        // The distance is taken before the camera moves. If it began at x = 0 and stands at 500,
        // dx is -500 and the heroes shift by -500 too, so they look unmoved. Leftover speed is
        // stopped last, or the camera would drift off again.
        float dx = camera.startingPos.x - camera.px, dy = camera.startingPos.y - camera.py;
        camera.moveBy(dx, dy);
        logicPlayers.ApplyPositionOffsetToHeroes(dx, dy);
        camera.physicComponent?.stopMovement();
    }

    public void ResetCameraAndHeroesIfStartOfSong()
    {
        if (logicCheckPoint.isLastCheckpointBeginningOfLevel()) ResetCameraAndHeroes();
    }

    /// <summary>The burst of the last triangle shows whose it was.</summary>
    public static void ColorTriangleCollected(MovieClip? pMC, ModelPlayer pModelPlayer)
    {
        // The order is that of the player ids, which begin at 1: for playerId 3 the node at index
        // 2, nodeGreen, is shown and the others are hidden. Nodes that the clip lacks are passed
        // over, and a null clip changes nothing.
        string[] nodes = ["nodeBlue", "nodeYellow", "nodeGreen", "nodeOrange"];
        for (var i = 0; i < nodes.Length; i++)
            if (pMC?.getChildByName(nodes[i]) is { } node)
                node.visible = pModelPlayer.playerId == i + 1;
    }

    /// <summary>Dashes, rescues and tries count, however the level ends: lost, left, or with the whole game.</summary>
    public void saveAtEnd()
    {
        if (isSaved) return;
        isSaved = true;
        SaveGameManager.instance.Save();
    }

    public override void destroy()
    {
        if (destroyed) return;
        // Cancelled before the rest is taken down, so that the load does not go on for a level
        // that is gone. The check above makes a second call harmless to the interface and the
        // save.
        loading?.CancelLoading();
        loading = null;
        base.destroy();
        saveAtEnd();
        ui?.destroy();
        ui = null;
    }
}
