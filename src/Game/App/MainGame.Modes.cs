/*
 * Opens the story, challenge, party, practice, promo and credits modes. The story path picks
 * between tutorial, last song and map by the saved progress, above all by lastEnteredSong.
 * Challenge, party and practice start their scene and then go through enterFromMenu, which clears
 * the menu away and updates the presence; the promo runs use leaveMenu alone.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The ways into the modes; menus and start-up call them.</summary>
public partial class MainGame
{
    const int BLACK_FLASH_STEPS = 30;

    /// <summary>
    /// The pool from which StartPromoRun draws one second song.
    /// </summary>
    static readonly ModelStoryCheckpoint[] EVENT_SONGS =
    [
        PROMO_2, PROMO_2A, PROMO_2B, PROMO_2C, PROMO_2D, PROMO_2E, PROMO_2F, PROMO_2G, PROMO_2H,
        PROMO_2I, PROMO_2J, PROMO_2K, PROMO_2L, PROMO_2M, PROMO_2N, PROMO_2O, PROMO_2P,
    ];

    static readonly ModelStoryCheckpoint[] EVENT_BOSSES = [PROMO_3, PROMO_3A, PROMO_3B, PROMO_3C];

    /// <summary>
    /// Looked up anew at each use, so it follows when MetaGameProgress gets another instance.
    /// </summary>
    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    public void startRelease() => UI_SeizureWarning.createToIntro();
    public void UnitTestIntro() => UI_SeizureWarning.UnitTestIntro();

    public void startFromIntro()
    {
        if (VersionInfo.useSave) _ = new UI_AutoSaveSplash();
        else UI_MainMenu_Intro.loadAndCreateIntro();
    }

    public void StartIntroVideo(Callback endPlaybackCallback) => FullScreenVideo.createKarvoskVideo(endPlaybackCallback);

    public void StartStoryMode()
    {
        // songs can be completed outside of the story
        if (story.isNewGame() || story.lastEnteredSong.isNull)
        {
            // From here on there is a last song, which getMapToLoad needs in order to find a map.
            story.lastEnteredSong = TUTORIAL;
            SaveGameManager.instance.Save();
            TutorialLevelScene.startForTutorial();
        }
        else if (story.isLastBossKilledButNotGameCompleted()) startLastSong();
        else StartMap(getMapToLoad());
        // StartMap has set this already, but the tutorial and the last song have not been given it
        // here.
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        QVXRichPresence.UpdatePresence();
    }

    /// <summary>Whoever has got to it has refused the end before it already.</summary>
    static void startLastSong()
    {
        // Until the boss has been tried, the fake game over comes first; after that the scene goes
        // on directly.
        if (story.metaSongGroup.getMetaLevelFromOnModel(TOWER_BOSS_3).isFirstTry()) _ = new UI_GameOver_FakeTillItsOver();
        else TillItsOverScene.goOn();
    }

    public void StartMap(ModelMap modelMap)
    {
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        var map = new UI_Map(modelMap);
        // Compares the map to load with that of the last entered song, not with modelMap. It is
        // true only when that song is completed and the story continues on another map.
        map.mapScene.actorGameLogic.transitionFromOtherMap = isSkipTransition();
        QVXRichPresence.UpdatePresence();
    }

    /// <summary>
    /// An unfinished song leads back to its own map, a completed one to the map that StoryPath puts
    /// after it. lastEnteredSong has to be set.
    /// </summary>
    public ModelMap getMapToLoad()
    {
        var last = story.lastEnteredSong;
        return story.metaSongGroup.getMetaLevelFromOnModel(last).isCompleted() ? StoryPath.getMapAfter(last) : last.map;
    }

    /// <summary>Whether the story goes on another map than that of the last level.</summary>
    public bool isSkipTransition() => !getMapToLoad().isEquals(story.lastEnteredSong.map);

    public void showStorySelect() => _ = new UI_MainMenu_StorySelect();

    public void StartChallenge()
    {
        ChallengeLevelScene.startChallenge();
        enterFromMenu();
    }

    public void StartParty() => StartParty(null, true);

    /// <summary>Without a list the party chooses its songs itself.</summary>
    public void StartParty(List<ModelStoryCheckpoint>? listOfSongs, bool isRandom)
    {
        ArcadeLevelScene.StartParty(listOfSongs, isRandom);
        enterFromMenu();
    }

    public void StartPractice(List<ModelStoryCheckpoint> allPracticeSong, ModelGameDifficulty diff)
    {
        ArcadeLevelScene.StartPractice(allPracticeSong, diff);
        enterFromMenu();
    }

    void enterFromMenu()
    {
        leaveMenu();
        QVXRichPresence.UpdatePresence();
    }

    /// <summary>
    /// Covers the change with a flash of 30 steps, while the menu's background goes at once.
    /// </summary>
    void leaveMenu()
    {
        EffectFlashColor.create(0, BLACK_FLASH_STEPS);
        UI_Background.hide();
    }

    public void StartPromoRun()
    {
        if (VersionInfo.isVersionType(VersionInfo.VersionType.PromoZOQEast18))
        {
            // Both picks have to be made before the mode starts below. In other versions the two
            // fields keep what they hold.
            LogicMapPromoEvent.m_randomSecondSong = Utils.pickRandomIn(EVENT_SONGS);
            LogicMapPromoEvent.m_randomBoss = Utils.pickRandomIn(EVENT_BOSSES);
        }
        PromoEventLevelScene.startPromoEventModeFromBeginning();
        leaveMenu();
    }

    public void StartPromoRunQZ()
    {
        PromoEventLevelScene.startPromoEventQZModeFromBeginning();
        leaveMenu();
    }

    public void StartPromoRunZV()
    {
        // The cavern level is started by the film's own callback when the film ends; the menu is
        // cleared right away, without waiting for it. This film cannot be skipped.
        FullScreenVideo.createYorvPelaxinIntroVideo();
        leaveMenu();
    }

    public void startCreditParty() => CreditsPartyScene.createParty();
}
