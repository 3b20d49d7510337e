/*
 * Ends a level in a chain of steps, some of them delayed. onCompleteLastCheckpoint stops play,
 * unlocks achievements, clears the enemies, brings back the players and sets out a triangle.
 * Touching it leads through onCollectTriangle1, onEndTriangle and breakLevel to toMap, where
 * quickComplete tears down the scene before the next screen opens. isGameOver is set from the
 * first step on and is read by other level logic, while _hero and modelPlayerWinner carry the
 * collector along the chain. Subclasses can replace the beginning or the way out.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The last checkpoint ends the level: everybody is safe, and a triangle waits to be touched.</summary>
public class LogicEndLevel(ActorNormalLevelLogic pActorNormalLevel) : ActorComponent
{
    /// <summary>
    /// CheckStoryModeAchievements looks through the whole table for the current story level, so the
    /// order of the rows does not matter, and a level without a row unlocks nothing.
    /// </summary>
    static readonly (ModelStoryCheckpoint Level, ModelAchievement Achievement)[] ACHIEVEMENTS =
    [
        (Level.TUTO_BOSS, ModelAchievementEnum.ACH_STORY_0),
        (Level.VOLCAN_ENTRY_BARRACUDA, ModelAchievementEnum.ACH_STORY_2),
        (Level.VOLCAN_PART2_2, ModelAchievementEnum.ACH_STORY_3),
        (Level.INDUSTRY_PART3_2, ModelAchievementEnum.ACH_STORY_4),
        (Level.TOWER_BOSS_1, ModelAchievementEnum.ACH_STORY_5),
    ];

    public readonly ActorNormalLevelLogic actorNormalLevel = pActorNormalLevel;
    public bool isGameOver;
    public TriangleToCollect? triangle;
    /// <summary>
    /// Holds player 1 until breakLevel names the real collector; DebugFinish can reach the map
    /// without one.
    /// </summary>
    public ModelPlayer modelPlayerWinner = ModelPlayerEnum.PLAYER_1;
    Hero? _hero;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaStoryProgress story => progress.metaStoryProgress;

    public virtual void onCompleteLastCheckpoint()
    {
        // Joining is closed and the game marked as over before anything else, so no newcomer's
        // ceremony can start during the steps below.
        endPlay();
        CheckStoryModeAchievements();
        CheckYorvPelaxinEnd();
        JukeBox.fadeAllMusicToDestroy(240);
        actorNormalLevel.metaGameResult.triggerComplete();
        LogicSpawnCreator.destroyAllEnemies(false);
        var players = actorNormalLevel.logicPlayers;
        // The dead come back first so that the protection covers them too. Stopping the running
        // invincibility has to precede the new one, or it could take that away again.
        players.resurrectAllPlayers(false);
        players.stopInvincibleAll();
        players.makeAllPlayersInvincible(true);
        createTriangle(onCollectTriangle1);
        actorNormalLevel.ui?.startProgressOutro();
    }

    protected void createTriangle(Action onCollect)
    {
        // a view that drifts on would leave the triangle behind
        CameraFlash.mainCamera.physicComponent!.stopMovement();
        triangle = new TriangleToCollect();
        triangle.setForEndLevel();
        triangle.callbackOnCollect = new Callback(onCollect);
    }

    /// <summary>For bosses that keep the heroes: nobody joins any more, ghosts stay away, and nothing is wound back when all are gone.</summary>
    public void giveUpHeroes()
    {
        endPlay();
        GameScene.instance.itemManager.destroyAll<HeroGhost>();
    }

    void endPlay()
    {
        if (actorNormalLevel.logicCheckForNewPlayers is { } joining) joining.enabled = false;
        // Read by CanShowCinematic, which then refuses a ceremony, and by LogicDisplayHeroNames,
        // which then keeps its panel hidden.
        isGameOver = true;
    }

    public static void CheckStoryModeAchievements()
    {
        // Outside story mode, or with no current level, there is nothing to compare.
        if (!progress.modelTypeOfGame.isStoryMode() || story.metaCurrentLevel is not { } level) return;
        foreach (var (song, achievement) in ACHIEVEMENTS)
            if (level.modelSong.isEquals(song))
                AchievementManager.UnlockForAllLocalPlayers(achievement);
    }

    public static void CheckYorvPelaxinEnd()
    {
        if (progress.modelTypeOfGame.isStoryMode() && story.metaCurrentLevel is { } level && level.modelSong.isEquals(Level.PARADISE_ENTRY_BOSS))
            story.hasCompletedYorvPelaxin = true;
    }

    public static void CheckLevelsAchievements()
    {
        foreach (var requirement in ModelRequirementLevelEnum.ALL) check(requirement);
        foreach (var requirement in ModelRequirementPartyEnum.ALL) check(requirement);

        static void check(ModelRequirement requirement)
        {
            // A requirement without a linked achievement is passed over before isSatisfied is
            // asked. Here only the first player is rewarded, whereas the story achievements go to
            // all local players.
            if (!requirement.linkedAchievement.isNull && requirement.isSatisfied()) AchievementManager.UnlockForFirstPlayer(requirement.linkedAchievement);
        }
    }

    /// <summary>
    /// Asks the triangle's circle what it has hit; if that is no Hero, or the circle is gone, the
    /// overload gets null and the level does not go on.
    /// </summary>
    public void onCollectTriangle1() => onCollectTriangle1(triangle?.circleColComponent?.hasCollidedWith as Hero);

    public void onCollectTriangle1(Hero? pHero)
    {
        if (pHero == null) return;
        // Kept for onEndTriangle, which runs after the delay and needs the collector's player and
        // place.
        _hero = pHero;
        // Both are needed: without control the hero would still drift on, and merely stopped it
        // could be steered away.
        pHero.controlComponent.enabled = false;
        pHero.physicComponent!.stopMovement();
        playLevelComplete(ModelSoundEnum.SFX_YUB_LEVEL_COMPLETE_TUTO, 2100);
        var burst = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM, pHero.px, pHero.py);
        ActorNormalLevelLogic.ColorTriangleCollected(burst.renderComponent!.animView.anim, pHero.modelPlayer);
        CallbackTimerEffect.addWaitCallFctToActor(actorNormalLevel, () => onEndTriangle(burst), 2000, true);
    }

    // from where it rises to its climax
    protected static void playLevelComplete(ModelSound row, float from)
    {
        var sound = JukeBox.playSound(row, 0);
        if (sound == null) return;
        sound.fadeTo(1, 120);
        // The sound is already playing from its beginning, at volume 0, so it is stopped, given
        // its new start and played again while the fade brings it in.
        sound.stop();
        sound.sfxView.startTime = from;
        sound.play();
    }

    public void onEndTriangle(GameEffect fx)
    {
        // The burst may have ended by itself during the wait; the level breaks all the same.
        if (!fx.destroyed) fx.renderComponent!.animView.fps = 30;
        breakLevel(_hero!.modelPlayer, _hero.px, _hero.py);
    }

    /// <summary>The picture bursts in the shape of a player, and nothing but light is left.</summary>
    protected void breakLevel(ModelPlayer winner, float x, float y)
    {
        var player = VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18) ? ModelPlayerEnum.PLAYER_1 : winner;
        var view = CameraFlash.mainCamera.boundsFOV;
        // Takes its colour from the present background, so the wall must be made before
        // setBackground turns that white.
        var wall = FxConstructionWallAnim.createWallFx(player, x, y, actorNormalLevel.fxBackground.modelBackGround.stageColor, null);
        wall.setPos(view.x, view.y);
        wall.setForEndLevel();
        actorNormalLevel.fxBackground.setBackground(ModelBackGroundEnum.WHITE);
        actorNormalLevel.fxBackground.hide();
        actorNormalLevel.logicPlayers.destroyAllPlayers();
        // Stores winner and not player: the special version changes only the shape of the wall,
        // not who is credited.
        modelPlayerWinner = winner;
        CallbackTimerEffect.addWaitCallFctToActor(actorNormalLevel, () => toMap(), 1500, true);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_LEVEL_TRANSITION_OUT);
    }

    public virtual void toMap() => getOutOfGamePlay();

    public void getOutOfGamePlay()
    {
        // The map and the choice of screen are worked out before quickComplete destroys the scene,
        // and the screen itself is created only after it.
        var map = StoryPath.getMapAfter(actorNormalLevel.metaGameResult.metaLevelProgress!.modelSong);
        var isConferenceEnd = VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18)
            && story.metaCurrentLevel!.modelSong.modelSoundTrack.isEquals(ModelSoundTrackEnum.FIRST_BLOOM);
        quickComplete(modelPlayerWinner);
        if (isConferenceEnd) _ = new UI_EndDemo();
        else _ = new UI_Map(map);
    }

    public void quickComplete(ModelPlayer modelPlayer)
    {
        JukeBox.destroyAllMusic();
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(actorNormalLevel.modelSong);
        actorNormalLevel.metaGameResult.playerWhoCollectedTriangle = modelPlayer;
        // Comes last, because the lines above still read the level's song and write to its result.
        MainGame.instance.gameSceneManager.destroyScene();
    }

    /// <summary>For bosses that end their song themselves.</summary>
    public static void bringLastCheckPoint(Spawn fromActor) =>
        new CheckPoint { forceLastCheckPoint = true }.syncWithMusic(ModelSpawnEnum.CHECKPOINT, fromActor);

    /// <summary>
    /// Skips the triangle, the achievements and triggerComplete, and goes straight to toMap, which
    /// a subclass may have replaced.
    /// </summary>
    public void DebugFinish()
    {
        endPlay();
        JukeBox.fadeAllMusicToDestroy(120);
        actorNormalLevel.ui?.startProgressOutro();
        toMap();
    }
}
