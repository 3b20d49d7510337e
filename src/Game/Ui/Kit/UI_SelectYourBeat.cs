/*
 * Plays one animation in the middle of the screen, with a shake and a flash at its punch frame and
 * a callback at its end. The constructor hooks both moments to the animation, start adds the
 * sound, and the end calls the owner and then destroys the screen. pause and unpause hold and
 * resume the animation and the sound together.
 */
using Row = Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Stands still while the level behind it is paused.</summary>
public interface IPausableScreen
{
    void pause();
    void unpause();
}

/// <summary>Punches a word onto the screen.</summary>
public class UI_SelectYourBeat : UIBase, IPausableScreen
{
    const int PUNCH = 19, SHAKE = 50, FLASH = 10;
    const float FLASH_ALPHA = 0.5f;

    public readonly Callback? callback;
    public Callback? callbackOnPunch;
    /// <summary>
    /// Looked at once, in start; a change after that neither starts nor stops the sound.
    /// </summary>
    public bool autoPlaySound = true;
    /// <summary>
    /// Stays null until start has run, and also when autoPlaySound is off, hence the null checks
    /// where it is used.
    /// </summary>
    JukeboxSfxComponent? sfxPunch;

    FlashAnimationView view => renderComponent!.animView;

    public UI_SelectYourBeat(Callback? callback) : this(callback, Row.FX_VOTE) { }

    public UI_SelectYourBeat(Callback? callback, ModelFlashAnimation modelAnim) : base(modelAnim)
    {
        this.callback = callback;
        view.addEndCallback(new Callback(onEnd));
        // Frame or greater: the punch still comes if playback steps over frame 19 itself.
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(onShake), PUNCH, visual!);
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        refresh();
    }

    public static UI_SelectYourBeat createLetsgo(Callback callback) => new(callback, Row.FX_LETSGO);
    public static UI_SelectYourBeat createSelectYourBeat(Callback callback) => new(callback);

    public static UI_SelectYourBeat createDynamic(Callback callback, string text)
    {
        var screen = new UI_SelectYourBeat(callback, Row.FX_TXT_BIG);
        screen.setTextDynamic(text);
        return screen;
    }

    public void setTextDynamic(string str) => write("txtMc>txt", str);

    public override void start()
    {
        base.start();
        if (autoPlaySound) sfxPunch = JukeBox.playSound(ModelSoundEnum.SFX_YUB_TITLE_SCREEN_LOGO_ENTER);
    }

    void onShake()
    {
        EffectShake.addToActor(this, SHAKE, SHAKE);
        shakeCamera(SHAKE);
        EffectFlashColor.createWithAlpha(0xFFFFFF, FLASH_ALPHA, FLASH);
        callbackOnPunch?.call();
    }

    /// <summary>The level behind a screen, if there is one.</summary>
    public static void shakeCamera(float force)
    {
        // Without a camera, or with one already destroyed, nothing shakes.
        if (CameraFlash.mainCamera is { destroyed: false } camera) EffectShake.addToActor(camera.actorForTransform, force, force);
    }

    void onEnd()
    {
        // The owner is called before destroy, so it still finds this screen alive.
        callback?.call();
        destroy();
    }

    public void pause()
    {
        view.stop();
        sfxPunch?.pause();
    }

    public void unpause()
    {
        view.play();
        sfxPunch?.unpause();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        sfxPunch?.destroyAndRemoveFromActor();
    }
}
