namespace Qvx.Game;

/// <summary>A game on its host, and what one step of it is made of.</summary>
public class GameLoop
{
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
        EngineTime.Advance();
        Mixer.Advance();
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
