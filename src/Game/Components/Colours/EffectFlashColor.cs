namespace Qvx.Game;

/// <summary>
/// It rides on an actor that outlives scenes, since many scenes change behind a flash.
/// Short flashes stay out in photosensitive mode, but whoever waits for their end gets it all the same.
/// </summary>
public class EffectFlashColor : ActorComponent
{
    const int LONG_ENOUGH = 10;

    public float prctDelta;
    public bool useGameSpeed = true;
    public Callback? callback;
    public bool autoDestroy = true;
    float _prct = 1;
    bool isSeen;

    /// <summary>A lower value moves the flash on.</summary>
    public float prct
    {
        get => _prct;
        set
        {
            var steps = MathFlash.floorInt((_prct - value) / prctDelta);
            _prct = value;
            // the colour on the screen may be somebody else's
            if (!isSeen) return;
            for (var i = 0; i < steps; i++) FadeGUI.getInstance().updateFrame();
        }
    }

    public static bool canDoFlashColor(int time, uint color) =>
        time > LONG_ENOUGH || color == 0 || !MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;

    public static EffectFlashColor create(uint pColor, int fadeOutTime) => createWithAlpha(pColor, 1, fadeOutTime);

    /// <summary>Begins part of the way through.</summary>
    public static EffectFlashColor create2(uint pColor, int fadeOutTime, float prct)
    {
        var flash = create(pColor, fadeOutTime);
        flash.prct = prct;
        return flash;
    }

    public static EffectFlashColor createWithAlpha(uint pColor, float alpha, int fadeOutTime)
    {
        var flash = new EffectFlashColor { prctDelta = 1 / EffectFadeOut.atLeastOne(fadeOutTime), isSeen = canDoFlashColor(fadeOutTime, pColor) };
        var colour = Color.FromRgb(pColor);
        if (flash.isSeen) FadeGUI.getInstance().FadeFromTo(fadeOutTime, colour with { A = alpha }, colour with { A = 0 }, null);
        return MainGame.dummyActor.addComponent(flash);
    }

    public override void update()
    {
        base.update();
        _prct -= prctDelta * (useGameSpeed ? GameSpeed.forward : 1);
        if (_prct > 0) return;
        callback?.call();
        if (autoDestroy) destroyAndRemoveFromActor();
    }
}

/// <summary>The screen fades to a colour and stays; then something happens behind it.</summary>
public class EffectFlashColorFadeIn : ActorComponent
{
    public float fadeOutTime;
    public Callback? callback;
    public bool relativeToGameSpeed;

    public static EffectFlashColorFadeIn create(uint pColor, int fadeOutTime, Callback? c)
    {
        var colour = Color.FromRgb(pColor);
        FadeGUI.getInstance().FadeFromTo(fadeOutTime, colour with { A = 0 }, colour, null);
        return MainGame.dummyActor.addComponent(new EffectFlashColorFadeIn { fadeOutTime = fadeOutTime, callback = c });
    }

    public override void update()
    {
        base.update();
        fadeOutTime -= relativeToGameSpeed ? GameSpeed.forward : 1;
        if (fadeOutTime > 0) return;
        callback?.call();
        destroyAndRemoveFromActor();
    }
}
