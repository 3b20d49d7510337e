namespace Qvx.Game;

/// <summary>
/// The whole screen flashes in a colour and clears again. It rides on an actor that outlives scenes.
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

    /// <summary>A lower value moves the flash on.</summary>
    public float prct
    {
        get => _prct;
        set
        {
            var steps = MathFlash.floorInt((_prct - value) / prctDelta);
            _prct = value;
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
        if (canDoFlashColor(fadeOutTime, pColor))
            FadeGUI.getInstance().FadeFromTo(fadeOutTime, colour(pColor, alpha), colour(pColor, 0), null);
        return MainGame.dummyActor.addComponent(new EffectFlashColor { prctDelta = 1 / EffectFadeOut.atLeastOne(fadeOutTime) });
    }

    internal static Color colour(uint rgb, float alpha) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public override void update()
    {
        base.update();
        _prct -= prctDelta * (useGameSpeed ? GameSpeed.speed : 1);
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
        FadeGUI.getInstance().FadeFromTo(fadeOutTime, EffectFlashColor.colour(pColor, 0), EffectFlashColor.colour(pColor, 1), null);
        return MainGame.dummyActor.addComponent(new EffectFlashColorFadeIn { fadeOutTime = fadeOutTime, callback = c });
    }

    public override void update()
    {
        base.update();
        fadeOutTime -= relativeToGameSpeed ? GameSpeed.speed : 1;
        if (fadeOutTime > 0) return;
        callback?.call();
        destroyAndRemoveFromActor();
    }
}
