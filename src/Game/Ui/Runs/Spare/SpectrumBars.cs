/*
 * Draws two kinds of moving bars. ViewSpectrumBarBtn owns a row of ViewSpectrumBarBtnSingle
 * segments: start creates them, update eases a length towards a random target, and refresh turns
 * that length into a number of visible segments along a line at the given angle. A faded segment
 * removes itself, and when none is left the row goes too. ViewSongSpectrumGraphicBars stands apart
 * from this and scales fixed clips by the spectrum of the sound in audioSource.
 */
namespace Qvx.Game;

/// <summary>A row of segments whose length wiggles and jumps with the beat.</summary>
public class ViewSpectrumBarBtn(Actor actor, DisplayObject? clip) : ViewBase(actor, clip)
{
    const float ON_BEAT = 100, LONGEST = 1000;

    public readonly VectorFlash<ViewSpectrumBarBtnSingle> allSingles = new();
    /// <summary>
    /// width is the target and widthCurrentPosition the length that follows it. New targets start
    /// at widthOffset and spread over widthRandom: a random value of 0.5 gives 100 * 0.5 + 25 = 75.
    /// </summary>
    public float widthOffset = 25, widthRandom = 100, width = 180, wiggleSpeed = 0.2f, widthRandomDelay = 50, widthStep = 23;
    public float max = 20, rotation, widthCurrentPosition = 180, size = 1;
    public bool reversed;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_SPECTRUM_MAINMENU;
    readonly RandomGenerator randomGen = new();
    SimpleTimerTimeBased? simpleTime;

    public override void start()
    {
        base.start();
        simpleTime = SimpleTimerTimeBased.addToActor(widthRandomDelay, actor!);
        // max and widthRandomDelay are read only in start, so they must be set before it; changing
        // them later has no effect.
        for (var i = 0; i < max; i++) allSingles.push(new ViewSpectrumBarBtnSingle(actor!, visualRaw));
        // Rows with the same widthOffset draw from the same seed.
        randomGen.seed = (uint)widthOffset;
        refresh();
    }

    public override void update()
    {
        base.update();
        if (simpleTime!.isCompleted())
        {
            simpleTime.reset();
            width = widthRandom * (float)randomGen.nextDouble() + widthOffset;
        }
        // Covers a share of the remaining way per update, whatever the time passed. At 0.2, from
        // 180 towards 80, the length goes to 160 and then to 144.
        widthCurrentPosition += (width - widthCurrentPosition) * wiggleSpeed;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Before start the list is empty, which would look like a row whose segments are all gone
        // and make it remove itself below.
        if (!started || destroyed || allSingles.length == 0) return;
        // A length of 180 with steps of 23 gives 7 whole steps, so 8 segments are shown.
        var shown = MathFlash.floorInt(widthCurrentPosition / widthStep) + 1;
        var isAlive = false;
        for (var i = 0; i < allSingles.length; i++)
        {
            var segment = allSingles[i];
            if (segment.destroyed) continue;
            isAlive = true;
            segment.isLast = i == shown - 1;
            // The last segment is pulled back so that the row ends at its exact length: for 180 it
            // stands at 157 instead of 161, overlapping the one before. This is what makes the
            // length glide instead of jumping by whole steps.
            var distance = segment.isLast && i > 0 ? (widthCurrentPosition - widthStep) * size : widthStep * size * i;
            (segment.animView.x, segment.animView.y) = (distance * MyMath.myCos(rotation), distance * MyMath.mySin(rotation));
            (segment.modelAnim, segment.scale, segment.rotation, segment.isReversed) = (modelAnim, size, rotation, reversed);
            // The row grows fainter towards its end, down to about 0.1 for the last of 20. A
            // fading segment is left alone, or its fade would be overwritten here on every update.
            if (!segment.isFading) segment.animView.anim!.alpha = 1 - i / (allSingles.length + 1f);
            if (i < shown) segment.show();
            else segment.hide();
            segment.refresh();
        }
        if (!isAlive) destroyAndRemoveFromActor();
    }

    public void onBeat() => pulse(ON_BEAT);
    /// <summary>
    /// Shifts the current length and not the target, so the easing in update pulls the row back
    /// after the jump.
    /// </summary>
    public void pulse(float n) => widthCurrentPosition += n;

    public void animBoss2Start()
    {
        // Gives 44 segments at the default step, more than the 20 of a default row, so all of them
        // are visible for the blink.
        widthCurrentPosition = LONGEST;
        foreach (var segment in allSingles) segment.blink();
    }

    public void fadeOut(float speed)
    {
        foreach (var segment in allSingles) segment.fadeOut(speed);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        for (var i = allSingles.length - 1; i >= 0; i--) allSingles[i].destroyAndRemoveFromActor();
    }
}

public class ViewSpectrumBarBtnSingle : ViewBase
{
    public readonly FlashAnimationView animView;
    public bool isLast, isReversed;
    public float scale = 1, rotation;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_SPECTRUM_MAINMENU;
    LogicAlphaOnOff? logicAlphaOnOff;

    public bool isFading => logicAlphaOnOff != null;

    public ViewSpectrumBarBtnSingle(Actor actor, DisplayObject? clip) : base(actor, clip)
    {
        animView = new FlashAnimationView(visual!);
        animView.setAnim(modelAnim);
        animView.stop();
    }

    public void show() => setShown(true);
    public void hide() => setShown(false);

    void setShown(bool b)
    {
        if (!destroyed) animView.anim!.visible = b;
    }

    public override void refresh()
    {
        base.refresh();
        // animView is set only after the base constructor has run, so a refresh before that has to
        // end here.
        if (animView == null || destroyed) return;
        animView.setAnim(modelAnim);
        animView.refresh();
    }

    public LogicAlphaOnOff fadeOut(float speed)
    {
        // autoSetVisible is off because visibility belongs to show and hide, which the row calls
        // at each refresh.
        logicAlphaOnOff = actor!.addComponent(new LogicAlphaOnOff(animView.anim!) { autoSetVisible = false, easeSpeed = speed });
        // from what it is now, not from nothing
        logicAlphaOnOff.start();
        logicAlphaOnOff.setOff();
        logicAlphaOnOff.callbackOnReach = new Callback(destroyAndRemoveFromActor);
        return logicAlphaOnOff;
    }

    public void blink() => EffectFadeOut.addToActorWithSpecificMc(actor!, animView.anim, 30, 0xFFFFFF);
    public DisplayObject? getChild() => animView.anim?.firstChild;
    public DisplayObject? getChildChild() => (getChild() as DisplayObjectContainer)?.firstChild;

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        logicAlphaOnOff?.destroyAndRemoveFromActor();
        animView.destroy();
    }
}

/// <summary>Bars that follow the pitches of a playing sound.</summary>
public class ViewSongSpectrumGraphicBars(DisplayObjectContainer parent) : ActorComponent
{
    const int BARS = 51, SAMPLES = 64;
    const float FULL = 500;

    public Sound? audioSource;
    readonly float[] audioSamples = new float[SAMPLES];
    readonly DisplayObject?[] bars = [.. Enumerable.Range(0, BARS).Select(i => parent.getChildByName($"spectrum{i}"))];

    public override void start()
    {
        base.start();
        foreach (var bar in bars) (bar as MovieClip)?.gotoAndStop(1);
    }

    public override void update()
    {
        base.update();
        if (audioSource?.source is not { } playing) return;
        playing.GetSpectrum(audioSamples);
        // The first 51 of the 64 samples are used, one for each bar. A sample of 0.001 gives half
        // a bar, and from 0.002 on the bar is full.
        for (var i = 0; i < BARS; i++)
            if (bars[i] is { } bar) bar.scaleX = Math.Clamp(audioSamples[i] * FULL, 0, 1);
    }
}
