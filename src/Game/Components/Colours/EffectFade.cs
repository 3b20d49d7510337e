/*
 * Changes the tint or alpha of a display object step by step and removes itself when done. Lengths
 * count updates, which by default are weighted with the game speed. The fades turn their length
 * into a step per update and move prct by it; blinking counts its time down and switches whenever
 * a second, shorter count runs out. Fading out and blinking clear the tint in destroy, while
 * fading in leaves its result behind.
 */
namespace Qvx.Game;

/// <summary>Begins fully tinted and lets the tint fade away: the flash of whatever was hit. For calm players a short one is a glow.</summary>
public class EffectFadeOut : ActorComponent
{
    internal const string TOO_SHORT = "FadeoutTime Cannot be negative";
    const float GLOW = 0.2f;

    public float fadeOutTime;
    public uint color = 0xFFFFFF;
    public float prct = 1;
    public float prctMod;
    public DisplayObject? visualToModify;
    public bool relatedToGameSpeed = true;

    public EffectFadeOut(int pFadeOutTime)
    {
        fadeOutTime = atLeastOne(pFadeOutTime);
        // A length of 20 gives steps of 0.05, thus 20 updates at normal game speed.
        prctMod = 1 / fadeOutTime;
    }

    /// <summary>
    /// Keeps the divisions by a length finite: 0 or less is logged and becomes 1, a fade that is
    /// over in one update at normal speed.
    /// </summary>
    internal static float atLeastOne(float length)
    {
        if (length >= 1) return length;
        Log.Error(TOO_SHORT);
        return 1;
    }

    /// <summary>
    /// The clip is picked once, here. If the actor shows another one later, tint and reset still go
    /// to this one.
    /// </summary>
    public static EffectFadeOut addToActor(Actor actor, int fadeOutTime, uint color) =>
        addToActorWithSpecificMc(actor, actor.renderComponent?.animView.anim, fadeOutTime, color);

    public static EffectFadeOut addToActorWithSpecificMc(Actor actor, DisplayObject? displayObject, int fadeOutTime, uint color) =>
        actor.addComponent(new EffectFadeOut(fadeOutTime) { visualToModify = displayObject, color = color });

    public static EffectFadeOut addToActorWithPrct(Actor actor, int fadeOutTime, uint color, float prctStart)
    {
        var fade = addToActor(actor, fadeOutTime, color);
        // Set before start, so that the tint laid there already has this strength. From 0.5 a fade
        // of length 20 lasts only 10 updates.
        fade.prct = prctStart;
        fade.start();
        return fade;
    }

    public override void start()
    {
        base.start();
        tint();
    }

    void tint()
    {
        var channels = Color.FromRgb(color);
        // Full strength is for lengths above 10, for black, or with photosensitive mode off.
        // Otherwise a white flash of length 8 begins at 0.2 instead of 1 and fades from there.
        var strength = EffectFlashColor.canDoFlashColor((int)fadeOutTime, color) ? prct : GLOW * prct;
        Utils.setColorOknar(visualToModify, channels.R, channels.G, channels.B, strength);
    }

    public override void update()
    {
        base.update();
        prct -= prctMod * (relatedToGameSpeed ? GameSpeed.forward : 1);
        tint();
        if (prct <= 0) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        // Also clears the tint when the effect is taken away halfway.
        Utils.resetColor(visualToModify);
    }
}

/// <summary>Fades a tint in on the actor's clip and leaves it on.</summary>
public class EffectFadeIn(int pFadeOutTime) : ActorComponent
{
    public float prctDelta = 1 / EffectFadeOut.atLeastOne(pFadeOutTime);
    public uint color = 0xFFFFFF;
    public float prct;
    public bool relativeToGameSpeed = true;
    /// <summary>
    /// Channels from 0 to 255, split from color in start: 0xFF8000 becomes 255, 128, 0. Changing
    /// color after that has no effect.
    /// </summary>
    float _r, _g, _b;

    public static EffectFadeIn addToActor(Actor actor, int fadeOutTime, uint color) =>
        actor.addComponent(new EffectFadeIn(fadeOutTime) { color = color });

    public override void start()
    {
        base.start();
        (_r, _g, _b) = (color >> 16 & 255, color >> 8 & 255, color & 255);
        apply();
    }

    /// <summary>
    /// Negative channels take colour away, so at full strength nothing is left of the picture. Call
    /// it after start, which would overwrite them.
    /// </summary>
    public void setFadeToBlack()
    {
        _r = _g = _b = -255;
        apply();
    }

    /// <summary>
    /// Looks the clip up each time, so a clip that the actor changes to is tinted as well.
    /// </summary>
    void apply() => Utils.setColorOknar255(actor?.renderComponent?.animView.anim, _r, _g, _b, prct);

    public override void update()
    {
        base.update();
        prct += prctDelta * (relativeToGameSpeed ? GameSpeed.forward : 1);
        apply();
        // prct may end above 1: length 3 at double speed gives 0.67, then 1.33.
        if (prct >= 1) destroyAndRemoveFromActor();
    }
}

/// <summary>Fades the alpha of a display object in.</summary>
public class EffectFadeInMovieclip : ActorComponent
{
    public readonly DisplayObject anim;
    public float prctDelta;
    public float prct;
    public bool relativeToGameSpeed = true;

    public EffectFadeInMovieclip(float pFadeOutTime, DisplayObject pAnim)
    {
        anim = pAnim;
        if (pFadeOutTime <= 0) Log.Error(EffectFadeOut.TOO_SHORT);
        // Unlike the tints, this allows lengths between 0 and 1; they finish within one update at
        // normal speed. Without the check, 0 would divide by zero.
        prctDelta = pFadeOutTime <= 0 ? 1 : 1 / pFadeOutTime;
    }

    public static EffectFadeInMovieclip addToActor(Actor actor, float fadeOutTime, uint color, DisplayObject anim) =>
        actor.addComponent(new EffectFadeInMovieclip(fadeOutTime, anim));

    public override void start()
    {
        base.start();
        anim.alpha = 0;
    }

    public override void update()
    {
        base.update();
        anim.alpha = prct += prctDelta * (relativeToGameSpeed ? GameSpeed.forward : 1);
        if (prct >= 1) destroyAndRemoveFromActor();
    }
}

/// <summary>Switches a tint on and off, three times a second. For calm players it stays on, and is weaker.</summary>
public class EffectBlinking : ActorComponent
{
    /// <summary>Red for whoever was hit. A tint is added to each colour, so that a full one would leave nothing of the face.</summary>
    public const uint HURT = 0xC84840;

    /// <summary>
    /// The defaults give six switches, three on and three off, as 60 / 10 shows. The wait starts at
    /// 0, so the first update already tints.
    /// </summary>
    public float blinkingTime = 60;
    public float blinkingDelay = 10;
    public uint color = 0xFFFFFF;
    public DisplayObject? visualToBlink;
    public bool useGameSpeed = true;
    public Callback? callbackOnEnd;
    const float CALM_TINT = 0.35f;
    float _blinkingDelayWait;
    bool _colorApplied;

    public static EffectBlinking addToActor(Actor actor, int blinkingTime, uint color) =>
        addToActorWithSpecificMc(actor, actor.renderComponent?.animView.anim, blinkingTime, color);

    public static EffectBlinking addToActorWithSpecificMc(Actor actor, DisplayObject? displayObject, int blinkingTime, uint color) =>
        actor.addComponent(new EffectBlinking { visualToBlink = displayObject, blinkingTime = blinkingTime, color = color });

    public override void update()
    {
        base.update();
        var s = useGameSpeed ? GameSpeed.forward : 1;
        _blinkingDelayWait -= s;
        if (_blinkingDelayWait <= 0)
        {
            _blinkingDelayWait = blinkingDelay;
            // In calm mode each turn lays the same weak tint again, and nothing clears it before
            // the end.
            if (AppearLooks.isCalm) tint(CALM_TINT);
            else if (_colorApplied) Utils.resetColor(visualToBlink);
            else tint(1);
            _colorApplied = !_colorApplied;
        }
        blinkingTime -= s;
        if (blinkingTime > 0) return;
        // The callback finds the clip cleared and this component still on its actor; the destroy
        // after it clears the clip once more.
        Utils.resetColor(visualToBlink);
        callbackOnEnd?.call();
        destroyAndRemoveFromActor();
    }

    void tint(float strength)
    {
        var channels = Color.FromRgb(color);
        Utils.setColorOknar(visualToBlink, channels.R, channels.G, channels.B, strength);
    }

    public override void destroy()
    {
        base.destroy();
        Utils.resetColor(visualToBlink);
    }
}
