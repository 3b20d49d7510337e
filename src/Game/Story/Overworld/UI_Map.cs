/*
 * Shows one MapScene at a time and decides what follows it: another map, a level, the options or
 * the title. An update first looks whether the scene is still alive, then whether a level is to be
 * skipped, and only then whether the player pauses. mapScene is the shared state:
 * changeMapFromSpot replaces it and the other methods read the current one. A pause holds the map
 * in this object's name until backFromOptions releases it, unless isLeaving says that the title
 * comes next.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Holds the story's maps: it outlives them, brings the next one, pauses them and leads into their levels.</summary>
public class UI_Map : UIBase
{
    const int FADE = 60, FADE_TO_TITLE = 10, DEAF = 30;

    /// <summary>
    /// Levels whose skip leads to another map: PARADISE_BOSS, for one, brings MAP_VOLCAN_ENTRY. A
    /// level missing here gives an empty entry, whose Next is null.
    /// </summary>
    static readonly (ModelStoryCheckpoint Level, ModelMap Next)[] SKIPPED_TO =
    [
        (PARADISE_ENTRY_BOSS, ModelMapEnum.MAP_PARADISE),
        (VOLCAN_PART2_2, ModelMapEnum.MAP_VOLCAN_EXIT),
        (TOWER_BOSS_1, ModelMapEnum.MAP_INDUSTRY_PART5),
        (PARADISE_BOSS, ModelMapEnum.MAP_VOLCAN_ENTRY),
    ];

    public MapScene mapScene { get; private set; } = null!;
    bool isLeaving;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static GameSceneManager scenes => MainGame.instance.gameSceneManager;
    public static UI_Map? current => manager.getFirst<UI_Map>();

    public ModelMap modelMap => mapScene.modelMap;
    /// <summary>Null until the map is there.</summary>
    public LogicMap? logicMap => mapScene.destroyed ? null : mapScene.actorGameLogic.fxMap.logicMap;

    public UI_Map(ModelMap modelMap) : base(ModelFlashAnimationEnum.UI_MAP_ANIM) => changeMapFromSpot(modelMap, "");

    public override void refresh()
    {
        base.refresh();
        if (child("buttonTutoMc") is { } prompt) prompt.visible = false;
    }

    public override void update()
    {
        base.update();
        if (destroyed || !isListeningToInput) return;
        // another scene has taken its place
        if (mapScene.destroyed) base.destroy();
        else if (canSkip() && InputManager.inputSecretSkip()) DEBUG_completeNode();
        else checkToPauseNormal();
    }

    /// <summary>
    /// &amp;&amp; binds first: the cheat flag is enough alone, the promo version counts only
    /// outside the promo event.
    /// </summary>
    static bool canSkip() => VersionInfo.DEBUG_skipStoryLevelsCheat
        || VersionInfo.isVersionType(VersionInfo.VersionType.Promo) && !progress.modelTypeOfGame.isPromoEvent();

    /// <summary>The next map comes out of a colour.</summary>
    public MapScene SwitchMap(ModelMap modelMap, uint color)
    {
        JukeBox.fadeAllSoundToDestroy(FADE);
        scenes.destroyScene();
        UI_Background.hide();
        changeMapFromSpot(modelMap, "");
        // mapScene is the new scene by now; set before changeMapFromSpot, the colour would go to
        // the old one.
        mapScene.actorGameLogic.transitionColor = color;
        mapScene.actorGameLogic.transitionFromOtherMap = true;
        return mapScene;
    }

    public void changeMapFromSpot(ModelMap m, string fromSpot)
    {
        mapScene = new MapScene(m);
        scenes.loadScene(mapScene);
        GameSpeed.speed = 1;
        refresh();
    }

    /// <summary>Saves last, so that a level that cannot start is not kept.</summary>
    public void toIngame(MetaSongProgress metaLevel)
    {
        // Goes first, so that the scene it takes down is the map and not the level that comes
        // next.
        destroy();
        continueGameBasedOnMode(metaLevel);
        UI_Background.hide();
        EffectFlashColor.create(0, FADE);
        progress.metaStoryProgress.standBefore(metaLevel.modelSong);
    }

    public static void continueGameBasedOnMode(MetaSongProgress metaLevel)
    {
        // In the promo event even a level that isTillItsOver starts as a promo level.
        if (progress.modelTypeOfGame.isPromoEvent()) PromoEventLevelScene.startFromModelSongProgress(metaLevel);
        else if (metaLevel.modelSong.isTillItsOver()) LastBossLevelScene.startFromModelSongProgress(metaLevel);
        else NormalLevelScene.startFromModelSongProgress(metaLevel);
    }

    public static void createFromGameOver() => MainGame.instance.StartStoryMode();

    void checkToPauseNormal()
    {
        if (!enabled || logicMap is not { } map || !map.CanPause() || hasAPopupOrMenuUI()) return;
        if (!InputManager.inputPause() && !InputManager.inputOptions()) return;
        map.hold(this);
        var options = new UI_OptionsMap(map) { callbackOnClose = new Callback(backFromOptions) };
        options.AddCallbackOnBackToTitle(new Callback(BackToTitleCallback));
        enableInput(false);
        enabled = false;
        pauseEverything(true);
    }

    void pauseEverything(bool b)
    {
        JukeBox.pauseAll(b);
        mapScene.pause(b);
    }

    void backFromOptions()
    {
        // Sound and scene run again in both cases, but on the way to the title the hold and the
        // closed input stay as they are.
        pauseEverything(false);
        if (isLeaving) return;
        if (logicMap is { } map)
        {
            map.release(this);
            // Closed at step 1000, the options leave deafUntil at 1030.
            map.logicNavigateInMap.deafUntil = EngineTime.Steps + DEAF;
        }
        enableInput(true);
        enabled = true;
    }

    void BackToTitleCallback()
    {
        // Set before the fade, so that options closing while it runs do not give the input back.
        isLeaving = true;
        EffectFlashColorFadeIn.create(0, FADE_TO_TITLE, new Callback(toTitle));
    }

    void toTitle()
    {
        EffectFlashColor.create(0, FADE);
        JukeBox.fadeAllSoundToDestroy(FADE);
        LogicMap_Music.fadeAllInstanceToDestroy();
        destroy();
        UI_MainMenu02.loadAndCreateSkipIntro();
    }

    /// <summary>The level of the chosen node counts as won, without playing it.</summary>
    public void DEBUG_completeNode()
    {
        // Nothing is skipped without a living map, a selected node and a level on it.
        if (logicMap is not { } map || map.logicNavigateInMap.getViewSelected()?.graphNode?.metaSongProgress is not { } node || node.isNull()) return;
        var level = node.modelSong;
        progress.metaStoryProgress.DEBUG_NewlyComplete(level);
        map.logicMapLevelDetails.hide();
        var isShortStory = level.isEquals(TUTO_BOSS) && VersionInfo.isVersionType(VersionInfo.VersionType.Promo) && progress.modelTypeOfGame.isStoryMode();
        if (isShortStory) SwitchMap(ModelMapEnum.MAP_PARADISE, 0);
        else if (Array.Find(SKIPPED_TO, entry => entry.Level.isEquals(level)).Next is { } next) SwitchMap(next, 0);
        else if (level.isEquals(TOWER_BOSS_2))
        {
            destroy();
            _ = new UI_GameOver_FakeTillItsOver();
        }
        else
        {
            // No other map follows: this one stays and shows the new progress.
            mapScene.actorGameLogic.DEBUG_StartTransition();
            mapScene.refreshAll();
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // destroyScene is not told which scene to end, so it is called only while the map is still
        // there; otherwise it could hit the successor.
        if (!mapScene.destroyed) scenes.destroyScene();
    }
}
