namespace Qvx.Game;

/// <summary>A game on its host, and what one step of it is made of.</summary>
public class GameLoop
{
    /// <summary>What friends have played already is played through so many steps at once: two seconds of it.</summary>
    const int RUSH = 120;

    public readonly KarvoskFlashManager vqzFlash;
    public readonly MainGame mainGame;
    readonly Canvas canvas;
    readonly AtlasPages atlases;

    public GameLoop(Host host)
    {
        (canvas, atlases) = (host.Canvas, host.Atlases);
        vqzFlash = new KarvoskFlashManager(host);
        mainGame = new MainGame(vqzFlash);
        mainGame.init();
        vqzFlash.karvoskStage.stage.addChild(mainGame);
        host.Step = step;
    }

    public void step()
    {
        play();
        for (var i = 1; i < RUSH && canvas.IsKept; i++) play();
    }

    void play()
    {
        // nobody sees or hears a scene that catches up
        canvas.IsKept = mainGame.gameSceneManager.gameScene is { isBehind: true };
        EngineTime.Advance();
        if (canvas.IsKept) Mixer.Skip();
        else Mixer.Advance();
        InputMapping.update();
        mainGame.update();
        atlases.IsCalm = AppearLooks.isCalm;
        canvas.Marks(CameraFlash.mainCamera?.zoomScale ?? 1, GameSpeed.speed, AppearLooks.isCalm);
        vqzFlash.update();
        DebugDisplays.draw(canvas);
        AssetManager.Update();
        var fade = FadeGUI.getInstance();
        fade.fixedUpdate();
        canvas.Cover = fade.Cover;
    }
}
