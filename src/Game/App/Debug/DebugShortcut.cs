/*
 * Turns developer keys into jumps in the music, level ends, map switches and changes of settings.
 * Its update asks checkProgram and then checkLevel, and reads the map or wall keys only when both
 * return false; an open UI_Map decides which of those two sets is read. The level, the hosted
 * level and the background are looked up afresh at each use, so a change of scene leaves no old
 * reference behind here. The public static methods do the same work for callers that come without
 * a key.
 */
using static Qvx.Game.Keyboard;
using static Qvx.Game.ModelMapEnum;

namespace Qvx.Game;

/// <summary>Keys for developers. Some end the step, and nobody looks at the keys below them.</summary>
public class DebugShortcut : ActorComponent
{
    /// <summary>
    /// SKIPPED_TO is a fixed position in the song, while STEP is added to the current position and
    /// BEFORE_THE_END is taken off the last checkpoint's time.
    /// </summary>
    const float BEFORE_THE_END = 6000, SKIPPED_TO = 40_000, STEP = 1000;
    const int WALL_FRAMES = 90;

    static readonly int[] CLEAR = [C, L, E, A, R];
    /// <summary>
    /// Index i in both rows stands for ModelPlayerEnum.ALL[i], and checkWalls runs both by the
    /// length of WALLS, so they must stay equally long.
    /// </summary>
    static readonly int[] WALLS = [NUMPAD_1, NUMPAD_2, NUMPAD_3, NUMPAD_4], WALLS_BACK = [NUMPAD_5, NUMPAD_6, NUMPAD_7, NUMPAD_8];
    /// <summary>
    /// One digit for each place in a row of MAPS. The longest rows hold five maps, so a sixth map
    /// needs a sixth digit here, or checkMaps would index past the end.
    /// </summary>
    static readonly int[] DIGITS = [NUMPAD_0, NUMPAD_1, NUMPAD_2, NUMPAD_3, NUMPAD_4];

    /// <summary>
    /// The letter is held and the digit picks the index: V with NUMPAD_2 opens MAP_VOLCAN_PART2,
    /// the third of its row.
    /// </summary>
    static readonly (int Letter, ModelMap[] Maps)[] MAPS =
    [
        (T, [MAP_TUTORIAL]),
        (C, [MAP_CAVERN, MAP_CAVERN_ELEVATOR]),
        (P, [MAP_PARADISE_ENTRY, MAP_PARADISE]),
        (V, [MAP_VOLCAN_ENTRY, MAP_VOLCAN_PART1, MAP_VOLCAN_PART2, MAP_VOLCAN_ELEVATOR, MAP_VOLCAN_EXIT]),
        (I, [MAP_INDUSTRY_ENTRY, MAP_INDUSTRY_PART1, MAP_INDUSTRY_PART2, MAP_INDUSTRY_PART3, MAP_INDUSTRY_PART4]),
    ];

    static ActorNormalLevelLogic? level => ActorNormalLevelLogic.getNormalLevelLogic();
    /// <summary>
    /// Null offline and on clients, so F6 and F7 send nothing unless this machine hosts the level.
    /// </summary>
    static ActorMultiplayerLevelLogic? hosted => level is ActorMultiplayerLevelLogic online && online.IsHost() ? online : null;
    static FxBackground? background => GameScene.instance?.logicManager.getFirst<FxBackground>();

    public static void setEnable(bool b)
    {
        if (MainGame.debugShortcut != null) MainGame.debugShortcut.enabled = b;
    }

    public override void update()
    {
        base.update();
        if (checkProgram() || checkLevel()) return;
        if (UI_Map.current is { } map) checkMaps(map);
        else checkWalls();
    }

    /// <summary>True when a key ends the step.</summary>
    static bool checkProgram()
    {
        if (pressed(F1) || PlayerManager.instance.getFirstPlayer().isActionDone(ModelControlActionEnum.DEBUG_OPTIONS_PANEL))
        {
            // The step ends even if the panel is open already; the test only keeps a second one
            // from being made.
            if (UIBase.manager.getFirst<UI_OptionsDebug>() == null) _ = new UI_OptionsDebug();
            return true;
        }
        if (pressed(F2))
        {
            Memory.Tidy();
            return true;
        }
        if (pressed(F3))
        {
            killHeroes();
            return true;
        }
        // Double speed lasts as long as the key is held. The release sets 1, not the speed that
        // was there before.
        if (pressed(F5)) setMusicSpeed(2);
        if (released(F5)) setMusicSpeed(1);
        if (pressed(F6)) hosted?.logicMultiplayerSendEventPackets.sendStartNewRun();
        if (pressed(F7))
            hosted?.logicMultiplayerSendEventPackets.sendVoteStarted(
                [ModelStoryCheckpointEnum.TUTO_1, ModelStoryCheckpointEnum.TUTO_2, ModelStoryCheckpointEnum.TUTO_3]);
        if (pressed(F8)) usePreviousDisplay();
        if (pressed(F9) && MetaScreenInfo.window is { } window) window.IsVSync = !window.IsVSync;
        return false;
    }

    /// <summary>
    /// True only for DELETE. The other keys fall through, so the map or wall keys are still read in
    /// the same update.
    /// </summary>
    static bool checkLevel()
    {
        if (pressed(F10)) goToLastCheckpoint();
        if (pressed(DELETE))
        {
            MainGame.hardKillGameOnNextStableMoment(new Callback(UI_MainMenu02.loadAndCreateSkipIntro));
            return true;
        }
        if (Array.TrueForAll(CLEAR, KeyManager.IsKeyDown))
        {
            SaveGameManager.instance.Clear();
            // Saving must follow Clear, so that the emptied state is what gets stored.
            SaveGameManager.instance.Save();
        }
        if (released(NUMPAD_ADD))
        {
            // The first match wins: an open map hides both modifiers, and SHIFT hides CONTROL. The
            // bare key moves relative to the present position, from 12 000 to 13 000 for example.
            if (UI_Map.current is { } map) completeSpotOnMap(map);
            else if (KeyManager.IsKeyDown(SHIFT)) moveMusic(SKIPPED_TO);
            else if (KeyManager.IsKeyDown(CONTROL)) goToLastCheckpoint();
            else if (level?.music is { } music) moveMusic(music.sfxViewDynamic.position + STEP);
        }
        if (released(NUMPAD_SUBTRACT) && level is { } played)
        {
            played.logicPlayers.setLives(1);
            // These are two separate tests, so with both modifiers held the 3 is set last and
            // stays.
            if (KeyManager.IsKeyDown(SHIFT)) setRewinds(played, 1);
            if (KeyManager.IsKeyDown(CONTROL)) setRewinds(played, 3);
        }
        if (released(END)) tryToGameOverSong();
        return false;
    }

    static void checkMaps(UI_Map ui)
    {
        foreach (var (letter, maps) in MAPS)
        {
            if (!KeyManager.IsKeyDown(letter)) continue;
            for (var i = 0; i < maps.Length; i++)
                if (pressed(DIGITS[i])) ui.SwitchMap(maps[i], 0);
        }
    }

    static void checkWalls()
    {
        for (var i = 0; i < WALLS.Length; i++)
        {
            if (released(WALLS[i])) createConstructionAnim(ModelPlayerEnum.ALL[i]);
            if (released(WALLS_BACK[i])) createConstructionAnimBackwards(ModelPlayerEnum.ALL[i]);
        }
    }

    static bool pressed(int key) => KeyManager.IsKeyPressed(key);
    static bool released(int key) => KeyManager.IsKeyReleased(key);

    /// <summary>The next touch ends them.</summary>
    static void killHeroes()
    {
        if (GameScene.instance is not { } scene) return;
        // ToArray copies the list first, so a hero may leave actorList during the loop without
        // breaking it. The damage is dealt in this step, without waiting for a hit.
        foreach (var hero in scene.heroManager.actorList.OfType<Hero>().ToArray()) hero.lifeComponent.damage(100_000);
    }

    static void usePreviousDisplay()
    {
        var settings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;
        // The index has to change before applySettings reads it, and the save comes last to keep
        // the new choice.
        settings.metaScreenInfo.metaScreenDisplay.setPrevIndex();
        settings.metaScreenInfo.applySettings(settings.vSyncEnabled);
        SaveGameManager.instance.Save();
    }

    public static void setMusicSpeed(float speed)
    {
        if (level?.music is { } music) music.sfxViewDynamic.playbackSpeed = speed;
    }

    static void moveMusic(float time) => level?.logicEnemyCreator?.putMusicToWithoutSkipping(time);

    static void goToLastCheckpoint()
    {
        // The list pattern matches only a list with at least one checkpoint, so null and empty
        // lists cause no jump. A last checkpoint at 90 000 leads to 84 000.
        if (level?.logicEnemyCreator?.metaSong?.allCheckPoints is [.., var last]) moveMusic(last.getTimeline().timeAsNumber() - BEFORE_THE_END);
    }

    static void setRewinds(ActorNormalLevelLogic played, int count)
    {
        played.logicRewindMusic.rewindLeft = count;
        new UI_Lives(count).playTickAnim();
    }

    /// <summary>The next time that all fall, the song is lost.</summary>
    public static void tryToGameOverSong()
    {
        if (level is not { } played) return;
        played.logicPlayers.setLives(1);
        // This only lowers the counts to one life and one rewind left; the call itself does not
        // end the song.
        played.logicRewindMusic.rewindLeft = 1;
    }

    /// <summary>
    /// Tests nothing but whether a level exists, then asks its end logic to leave the play.
    /// </summary>
    public static void checkForInstantWin() => level?.logicEndLevel.getOutOfGamePlay();
    public static void completeSpotOnMap(UI_Map ui) => ui.DEBUG_completeNode();

    /// <summary>The end of a level, as that player would bring it about.</summary>
    public static void createConstructionAnim(ModelPlayer modelPlayer)
    {
        if (GameScene.instance is not { } scene) return;
        // Read before WHITE is set below, because the wall is made with the stageColor of the old
        // background. Without a background BLACK is used.
        var before = background?.modelBackGround ?? ModelBackGroundEnum.BLACK;
        background?.setBackground(ModelBackGroundEnum.WHITE);
        if (scene.heroManager.getFirst<Hero>() is not { } hero) return;
        var view = CameraFlash.mainCamera.boundsFOV;
        FxConstructionWallAnim.createWallFx(modelPlayer, hero.px, hero.py, before.stageColor, null).setPos(view.x, view.y);
        // The wall has been placed by now; refresh must come after the new model is set, or it
        // would work with the old one.
        hero.modelPlayer = modelPlayer;
        hero.refresh();
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, putFxBack, WALL_FRAMES);
    }

    /// <summary>
    /// Sets BLACK whatever was shown before the wall. The background is looked up when the wait
    /// ends, so nothing happens if there is none by then.
    /// </summary>
    public static void putFxBack() => background?.setBackground(ModelBackGroundEnum.BLACK);

    public static void createConstructionAnimBackwards(ModelPlayer modelPlayer)
    {
        // Works only in a MapScene. No wall is made here: the progress entry of the tutorial goes
        // to logicMap, which places hero and camera by it.
        if (GameScene.instance is not MapScene map) return;
        var tutorial = MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TUTORIAL);
        map.actorGameLogic.fxMap.logicMap?.placeHeroAndCamOnNodeBasedOnProgress(tutorial);
    }
}
