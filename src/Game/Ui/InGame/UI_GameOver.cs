namespace Qvx.Game;

/// <summary>The level is lost. Confirm, and it begins again.</summary>
public class UI_GameOver : UIBase
{
    const int IDLE = 340, EARLIEST = 60;

    public readonly JukeboxDynamicMusicComponent? musicGameOver;
    public readonly Callback? gameOverCallback;
    public readonly LogicGotoFrame logicGotoFrame;
    bool isFadingOut;
    int steps;

    public UI_GameOver(JukeboxDynamicMusicComponent? pMusicGameOver, Callback? pGameOverCallback) : base(ModelFlashAnimationEnum.UI_GAMEOVER_ANIM)
    {
        musicGameOver = pMusicGameOver;
        gameOverCallback = pGameOverCallback;
        renderComponent!.animView.stop();
        renderComponent.animView.syncAnim = false;
        logicGotoFrame = addComponent(new LogicGotoFrame(IDLE, visual));
        setPos(Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f);
        refresh();
    }

    public override void start()
    {
        base.start();
        MainGame.instance.gameSceneManager.destroyScene();
        GameSpeed.speed = 1;
        MetaGameProgress.instance.metaStoryProgress.hasEverSeenGameOver = true;
    }

    public override void update()
    {
        base.update();
        if (destroyed || isFadingOut || ++steps < EARLIEST || !InputManager.inputOk()) return;
        isFadingOut = true;
        musicGameOver?.fadeToDestroy(60);
        EffectFlashColorFadeIn.create(0, 60, new Callback(onEndFade));
    }

    public void onEndFade()
    {
        destroy();
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(ModelStoryCheckpointEnum.MUSIC_GAMEOVER);
        gameOverCallback?.call();
    }
}
