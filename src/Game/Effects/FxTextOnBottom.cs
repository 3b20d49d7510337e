/*
 * Shows a line of text on the back effects layer, placed where the camera stands when it is
 * created. applyParams writes the spawn's words into the clip, and start either removes the effect
 * or lets it play up to a holding frame. From there waitForOutro stops the clip and sets a timer,
 * and startOutro jumps to the leaving frames. Messages can replace the words or cancel the leaving
 * in the meantime.
 */
namespace Qvx.Game;

/// <summary>A line of words at the bottom of the view.</summary>
public class FxTextOnBottom : EffectSpawn
{
    const int STANDS = 27, LEAVES = 183;
    const float TIME_TO_LEAVE = 250;

    /// <summary>The words stay.</summary>
    public bool stopDestroyAnimation;

    public FxTextOnBottom()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_MSG_ANIM);
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
    }

    public static Spawn create() => new FxTextOnBottom();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        write(m.getString(ModelParamEnum.TEXT));
    }

    void write(string text) => clip!.write("msgMc>txt", text);

    public override void start()
    {
        base.start();
        if (isSong(ModelSoundTrackEnum.FIRST_BLOOM) && !VersionInfo.promoShowTextOnFirstBloom())
        {
            destroy();
            return;
        }
        endWithClip();
        view.addCallbackOnFrame(new Callback(waitForOutro), STANDS);
    }

    void waitForOutro()
    {
        view.stop();
        // The wait handed over is the outro number less 250, so an outro of 4000 gives 3750.
        CallbackTimerEffect.addWaitCallFctToActor(this, startOutro, metaSpawn.getTimeline().outroAsNumber() - TIME_TO_LEAVE, true);
    }

    void startOutro()
    {
        // The flag is read at this moment, so a "stopDestroy" message that comes later no longer
        // holds the words.
        if (!stopDestroyAnimation) view.gotoAndPlay(LEAVES);
    }

    /// <summary>Words may hold underscores themselves.</summary>
    public override void receiveMessage(string str)
    {
        // Cuts at the first underscore: "setText_a_b" writes "a_b", while "setText" without one
        // matches no case and is ignored.
        var end = str.IndexOf('_');
        switch (end < 0 ? str : str[..end])
        {
            case "setText" when end >= 0: write(str[(end + 1)..]); break;
            case "setText2" when end >= 0: write(str[(end + 1)..].Replace("\\n", "\n")); break;
            case "stopDestroy": stopDestroyAnimation = true; break;
        }
    }
}
