/*
 * Plays its clip up to a resting frame, where input opens, and then takes one of two ways out. A
 * retry plays the rest of the clip, whose end unloads the music's assets, calls gameOverCallback
 * and destroys the screen. Going back leaves the clip standing and fades to the main menu without
 * that callback. Both ways close input first, so a second press cannot start the other.
 */
namespace Qvx.Game;

/// <summary>The run is lost: another one, or back to the menu.</summary>
public class UI_Challenge_GameOver : UIBase
{
    /// <summary>
    /// IDLE and RETRY are frames of the clip, while TO_MENU is the length of a fade; that it equals
    /// IDLE does not tie the two together.
    /// </summary>
    const int IDLE = 120, RETRY = 199, TO_MENU = 120, SHAKE = 50;

    public readonly JukeboxDynamicMusicComponent? musicGameOver;
    public readonly Callback? gameOverCallback;

    FlashAnimationView view => renderComponent!.animView;

    public UI_Challenge_GameOver(JukeboxDynamicMusicComponent? pMusicGameOver, Callback? pGameOverCallback) : base(ModelFlashAnimationEnum.UI_CHALLENGEGAMEOVER)
    {
        musicGameOver = pMusicGameOver;
        gameOverCallback = pGameOverCallback;
        // Stays closed until the clip rests at IDLE, so a press meant for the lost run does not
        // answer this screen.
        enableInput(false);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(idle), IDLE);
        view.addEndCallback(new Callback(AfterChallengeGameOver));
        musicGameOver?.fadeTo(1, 10);
        // Ties each prompt to the same method that update calls for its button, so both kinds of
        // input end alike.
        foreach (var (prompt, answer) in new[] { ("yesMc", (Action)retry), ("backMc", backToMenu) })
        {
            _ = new ViewButtonTuto(this, child("buttonTutoMc>" + prompt));
            registerPrompt(child("buttonTutoMc>" + prompt), answer);
        }
    }

    public override void start()
    {
        base.start();
        MainGame.instance.gameSceneManager.destroyScene();
        GameSpeed.speed = 1;
    }

    void idle()
    {
        enableInput(true);
        view.stop();
    }

    public override void update()
    {
        base.update();
        if (!takesInput()) return;
        if (InputManager.inputOk()) retry();
        else if (InputManager.inputBack()) backToMenu();
    }

    void retry()
    {
        enableInput(false);
        // Sets the stopped clip going again; without this its end, and with it gameOverCallback,
        // would not be reached.
        view.gotoAndPlay(RETRY);
        musicGameOver?.fadeToDestroy(60);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_GAMEOVER);
        EffectShake.addToActor(this, SHAKE, SHAKE);
    }

    void AfterChallengeGameOver()
    {
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(ModelStoryCheckpointEnum.MUSIC_GAMEOVER);
        gameOverCallback?.call();
        destroy();
    }

    void backToMenu()
    {
        enableInput(false);
        musicGameOver?.fadeToDestroy(TO_MENU);
        // The screen stays until the fade is done, and is only then replaced by the menu. The
        // music fades over the same length.
        EffectFlashColorFadeIn.create(0, TO_MENU, new Callback(destroyToMenu));
    }

    void destroyToMenu()
    {
        destroy();
        JukeBox.fadeAllMusicToDestroy(1);
        UI_MainMenu02.loadAndCreateSkipIntro();
        EffectFlashColor.create(0, 60);
    }
}
