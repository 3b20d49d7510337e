/*
 * Plays one clip in the middle of the screen and hangs two moments on it: the punch, with shake,
 * white flash and callbackOnPunch, and the end, with callback and then destroy. The public fields
 * are read late, so a caller can still set them after the constructor: autoPlaySound until start,
 * callbackOnPunch until the punch.
 */
namespace Qvx.Game;

/// <summary>A word that strikes the middle of the screen. Whoever shows it changes what lies behind at the punch.</summary>
public class UI_SelectYourBeat : UIBase, IPausableScreen
{
    const int PUNCH_FRAME = 19, FORCE = 50, WHITE_STEPS = 10;

    public Callback callback;
    public Callback? callbackOnPunch;
    public bool autoPlaySound = true;
    JukeboxSfxComponent? sfxPunch;

    FlashAnimationView view => renderComponent!.animView;

    public UI_SelectYourBeat(Callback callback) : this(callback, ModelFlashAnimationEnum.FX_VOTE) { }

    public UI_SelectYourBeat(Callback callback, ModelFlashAnimation modelAnim) : base(modelAnim)
    {
        this.callback = callback;
        view.addEndCallback(new Callback(onEnd));
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(onShake), PUNCH_FRAME);
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        refresh();
    }

    public static UI_SelectYourBeat createLetsgo(Callback callback) => new(callback, ModelFlashAnimationEnum.FX_LETSGO);
    public static UI_SelectYourBeat createSelectYourBeat(Callback callback) => new(callback);

    public static UI_SelectYourBeat createDynamic(Callback callback, string text)
    {
        var screen = new UI_SelectYourBeat(callback, ModelFlashAnimationEnum.FX_TXT_BIG);
        screen.setTextDynamic(text);
        return screen;
    }

    public void setTextDynamic(string str)
    {
        // A clip without txtMc keeps its own picture and the text is dropped.
        if (child("txtMc") is { } holder) holder.write("txt", str);
    }

    public override void start()
    {
        base.start();
        if (autoPlaySound) sfxPunch = JukeBox.playSound(ModelSoundEnum.SFX_YUB_TITLE_SCREEN_LOGO_ENTER);
    }

    void onShake()
    {
        EffectShake.addToActor(this, FORCE, FORCE);
        // The word shakes by itself; the scene behind it shakes through the camera, if there is a
        // live one.
        if (CameraFlash.mainCamera is { destroyed: false } camera) EffectShake.addToActor(camera.actorForTransform, FORCE, FORCE);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.5f, WHITE_STEPS);
        callbackOnPunch?.call();
    }

    void onEnd()
    {
        // Called while this screen still exists. If the callback destroys it, the next line does
        // nothing, thanks to the check in destroy.
        callback.call();
        destroy();
    }

    public void pause()
    {
        view.stop();
        if (sfxPunch is { destroyed: false }) sfxPunch.pause();
    }

    public void unpause()
    {
        view.play();
        if (sfxPunch is { destroyed: false }) sfxPunch.unpause();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The sound would otherwise outlive a screen that is closed early.
        if (sfxPunch is { destroyed: false }) sfxPunch.destroyAndRemoveFromActor();
    }
}
