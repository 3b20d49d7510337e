/*
 * Holds the stage colour, a background clip and the moving bands of ParallaxFake3d. The
 * constructor hides clip and bands and applies the black model; show and hide switch both
 * together. setBackground stores a model, and refresh carries its frame and colour to clip and
 * stage. The random pickers choose a model without applying it. A listener answers spawn messages
 * with new colour numbers.
 */
namespace Qvx.Game;

/// <summary>What a level is drawn on: a colour, and behind it art and moving bands that levels keep hidden.</summary>
public class FxBackground : Actor
{
    /// <summary>
    /// Static, so the colour set last is still known after the scene that set it.
    /// </summary>
    public static uint lastStageColor = 0x2C364C;
    /// <summary>The one made last.</summary>
    public static FxBackground? instance;

    public int crntColorR, crntColorG, crntColorB;
    public float prct;
    public ParallaxFake3d? fake3d;
    public ModelBackGround modelBackGround = ModelBackGroundEnum.BLACK;
    public readonly LogicListenToSpawnMsg logicListen;

    public FxBackground()
    {
        GameScene.instance.logicManager.add(this);
        // SlowDownMusic finds the background by this name.
        name = "FxBackground";
        logicListen = LogicListenToSpawnMsg.addToActor(this);
        logicListen.onReceiveMsg.addCallback(new Callback(onReceiveMsg));
        logicListen.name = name;
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backgroundVisual, ModelFlashAnimationEnum.FX_BG_INGAME_ANIM);
        renderComponent.animView.scaleX = 1.5f;
        var view = CameraFlash.mainCamera.boundsFOV;
        // Placed by the view as it is now, 40 to the left of its edge.
        setPos(view.x - 40, view.y);
        hide();
        refresh();
        instance = this;
    }

    public void show()
    {
        // The bands double as the sign that the background is shown, so a second call builds no
        // second set.
        if (fake3d != null) return;
        fake3d = new ParallaxFake3d();
        showArt(true);
    }

    public void hide()
    {
        destroyFakeParallax();
        showArt(false);
    }

    void showArt(bool b)
    {
        if (renderComponent!.animView.anim is { } clip) clip.visible = b;
    }

    public void destroyFakeParallax()
    {
        fake3d?.destroy();
        // Must be null again, or show would take the destroyed bands for living ones and return.
        fake3d = null;
    }

    public static void destroyFake3d()
    {
        // The instance may belong to a scene that is already gone, so it is checked before use.
        if (instance is { destroyed: false }) instance.destroyFakeParallax();
    }

    public void setBackground(ModelBackGround pModelBackGround)
    {
        modelBackGround = pModelBackGround;
        // The colour and the frame change in refresh, not by setting the field.
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_BG_INGAME_ANIM);
        renderComponent.animView.gotoAndStop(modelBackGround.frame);
        renderComponent.animView.sendToBack();
        setBackGroundColor(modelBackGround.stageColor);
    }

    public static void setBackGroundColor(uint color)
    {
        MainGame.stage.color = color;
        lastStageColor = color;
    }

    public void onLevelStart()
    {
        if (isModelSongForcingBlack()) setBackground(ModelBackGroundEnum.BLACK);
    }

    /// <summary>
    /// Without a normal level the answer is false.
    /// </summary>
    public static bool isModelSongForcingBlack() => ActorNormalLevelLogic.getNormalLevelLogic()?.getCurrentModelSong().forceBackgroundAsBlack() == true;

    public static ModelBackGround getRandomBackgroundBasedOnProgress()
    {
        var progress = MetaGameProgress.instance;
        // In a story the map of the last entered song decides, before the question of black is
        // asked. Elsewhere a song that forces black wins over chance.
        if (progress.modelTypeOfGame.isStoryMode() && !progress.metaStoryProgress.lastEnteredSong.isNull)
            return progress.metaStoryProgress.lastEnteredSong.map.getRandomBackground();
        return isModelSongForcingBlack() ? ModelBackGroundEnum.BLACK : ModelBackGroundEnum.pickRandom();
    }

    public ModelBackGround getRandomBackgroundDiffThanCurrent()
    {
        if (isModelSongForcingBlack()) return ModelBackGroundEnum.BLACK;
        var drawn = modelBackGround;
        // Starts from the current one, so at least one draw is made. After ten draws it gives up,
        // so the current one can still come back, for instance when a map keeps giving the same.
        for (var tries = 10; tries > 0 && drawn.isEquals(modelBackGround); tries--) drawn = getRandomBackgroundBasedOnProgress();
        return drawn;
    }

    public void onReceiveMsg() => receiveMsg(logicListen.lastMsg);
    /// <summary>
    /// The text is not looked at: whatever message arrives, new numbers are drawn.
    /// </summary>
    public void receiveMsg(string str) => pickRandomColor();

    public void pickRandomColor()
    {
        crntColorR = Utils.pickIntBetween(MathFlash.random(), 0, 10);
        crntColorG = Utils.pickIntBetween(MathFlash.random(), 0, 10);
        crntColorB = Utils.pickIntBetween(MathFlash.random(), 0, 10);
        prct = 1;
    }
}
