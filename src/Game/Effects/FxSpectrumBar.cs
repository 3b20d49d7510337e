/*
 * Lays a row of bars along one direction and lets its length chase a target that chance renews.
 * Starting fills allSingles and seeds the generator; each update then picks a target when the
 * timer is done, eases the current length towards it and has refreshBars place, show and style the
 * bars. The row ends itself once refreshBars finds no living bar, so fading or destroying the bars
 * is enough to end it. With basedOnTimeline off, the end of the entry fades nothing, and the
 * holder has to call fadeOut or destroyAllBars.
 */
namespace Qvx.Game;

/// <summary>A row of spiked bars whose length dances. Bosses hold such rows, too: they set the public fields and end them.</summary>
public class FxSpectrumBar : EffectSpawn
{
    const int CHANGES_EVERY = 150, FLASH = 30, USUAL_PULSE = 500, LONGEST = 1000;
    const float FADE = 0.1f;

    static readonly Messages<FxSpectrumBar> MESSAGES = new() { { "pulse", (row, n) => row.pulse((int)n), USUAL_PULSE } };

    public readonly List<FxSpectrumBarSingle> allSingles = [];
    /// <summary>The least length, and what chance adds to it.</summary>
    public float widthOffset = 400, widthRandom = 400;
    /// <summary>Where the length goes to, where it is, and how much of the way it makes in a step.</summary>
    public float width = 180, widthCurrentPosition = 180, wiggleSpeed = 0.2f;
    /// <summary>From one bar to the next, at size 1.</summary>
    public float widthStep = 67;
    public float max = 20, size = 1;
    /// <summary>Where the row points, in degrees.</summary>
    public float rotation;
    public bool reversed;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_SPECTRUM_BAR_SIDE_1_ANIM;
    /// <summary>It ends with its entry.</summary>
    public bool basedOnTimeline = true;
    readonly RandomGenerator randomGen = new();
    SimpleTimerTimeBased? simpleTime;

    public FxSpectrumBar() => physicComponent = PhysicComponent.addToActor(this);

    public static Spawn create() => new FxSpectrumBar();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        // Limits rather than wraps: 400 becomes 360. Size and wiggle speed come as percentages, so
        // 150 is a scale of 1.5 and 20 a step of 0.2.
        rotation = Utils.minMax(values.getNumber(ModelParamEnum.ROTATION_OFFSET), 0, 360);
        size = Utils.minMax(values.getNumber(ModelParamEnum.SIZE) / 100, 0.1f, 3);
        widthOffset = MathF.Max(0, values.getNumber(ModelParamEnum.WIDTH));
        widthRandom = MathF.Max(0, values.getNumber(ModelParamEnum.WIDTH_RANDOM));
        reversed = values.getBool(ModelParamEnum.REVERSE_ANIM);
        max = values.getNumber(ModelParamEnum.LIMIT);
        wiggleSpeed = Utils.minMax(values.getNumber(ModelParamEnum.WIGGLE_SPEED) / 100, 0, 1);
        modelAnim = values.getFlashAnimStr("customChoice", modelAnim);
    }

    public override void start()
    {
        base.start();
        simpleTime = SimpleTimerTimeBased.addToActor(CHANGES_EVERY, this);
        // A fractional max rounds up: 2.5 makes three bars. With 0 or less there are none, and
        // refreshBars below ends the row at once.
        for (var i = 0; i < max; i++) allSingles.Add(new FxSpectrumBarSingle(modelAnim) { scale = size });
        // with a seed of 0 it would stand still
        randomGen.seed = Math.Max(1, (uint)widthOffset);
        refreshBars();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (simpleTime!.isCompleted())
        {
            simpleTime.reset();
            // The target lies between widthOffset and widthOffset + widthRandom.
            width = widthRandom * (float)randomGen.nextDouble() + widthOffset;
        }
        // Closes a share of the gap in each step: from 180 towards 400 at 0.2 it goes to 224. A
        // speed of 0 never moves, 1 jumps straight there.
        widthCurrentPosition += (width - widthCurrentPosition) * wiggleSpeed;
        refreshBars();
    }

    void refreshBars()
    {
        var step = widthStep * size;
        // Lengths are kept at size 1 and scaled only for placing. At 180 with a step of 67 this
        // gives floor(2.68) + 1 = 3 bars.
        var shown = MathFlash.floorInt(widthCurrentPosition / widthStep) + 1;
        float cos = MyMath.myCos(rotation), sin = MyMath.mySin(rotation);
        var isAlive = false;
        for (var i = 0; i < allSingles.Count; i++)
        {
            var bar = allSingles[i];
            // A dead bar keeps its index, so the others hold their places.
            if (bar.destroyed) continue;
            isAlive = true;
            var isTip = i == shown - 1;
            // The tip slides so that the row ends exactly at the current length: at 180 and size 1
            // the bars stand at 0, 67 and 113, the last reaching 113 + 67. The first bar is
            // exempt, as a length of 50 would put it at -17, behind the row's origin.
            var distance = isTip && i > 0 ? widthCurrentPosition * size - step : step * i;
            bar.setPos(px + cos * distance, py + sin * distance);
            bar.setShown(i < shown);
            (bar.isLast, bar.modelAnim, bar.isReversed, bar.rotation, bar.isAwake) = (isTip, modelAnim, reversed, rotation, !basedOnTimeline || !isAsleep);
            bar.refresh();
        }
        if (!isAlive) destroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>
    /// Moves the current length and not the target, so the easing draws it back in the following
    /// steps.
    /// </summary>
    public void pulse(int n) => widthCurrentPosition += n;

    public override void onOutroTimeComplete()
    {
        if (basedOnTimeline) fadeOut(FADE);
    }

    public void fadeOut(float speed)
    {
        foreach (var bar in allSingles) bar.fadeOut(speed);
    }

    /// <summary>All of it at once, in a flash.</summary>
    public void animBoss2Start()
    {
        // The target stays as it was, so the row shrinks back from here.
        widthCurrentPosition = LONGEST;
        foreach (var bar in allSingles) bar.blink(FLASH);
    }

    public void destroyAllBars()
    {
        foreach (var bar in allSingles) bar.destroy();
        allSingles.Clear();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyAllBars();
    }

    /// <summary>
    /// Reckons with the greatest length chance can choose: 400 + 400 at size 1 gives 800.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) =>
        danger.band(px, py, rotation, 32 * size, 0, to, length: (widthOffset + widthRandom) * size);
}

/// <summary>A bar of the row. It hurts by its art while it is shown; the one at the tip glows.</summary>
public class FxSpectrumBarSingle : GameEffect
{
    const uint HOT = 0xFFD0DC;

    public bool isLast, isReversed, isAwake = true;
    public float scale = 1, rotation;
    public ModelFlashAnimation modelAnim;
    LogicAlphaOnOff? logicAlphaOnOff;

    public FxSpectrumBarSingle(ModelFlashAnimation look)
    {
        modelAnim = look;
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, look);
        renderComponent.animView.gotoAndStop(1);
    }

    MovieClip? clip => renderComponent?.animView.anim;

    public void setShown(bool b)
    {
        // Once a fade runs, visibility is no longer changed.
        if (logicAlphaOnOff == null && clip != null) clip.visible = b;
    }

    public void blink(int steps) => EffectFadeOut.addToActor(this, steps, 0xFFFFFF);

    public void fadeOut(float speed)
    {
        // The first fade wins; later calls change neither its speed nor its callback, which
        // destroys the bar.
        if (destroyed || clip == null || logicAlphaOnOff != null) return;
        logicAlphaOnOff = addComponent(new LogicAlphaOnOff(clip) { isOn = false, easeSpeed = speed, callbackOnReach = new Callback(destroy) });
    }

    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.setAnim(modelAnim);
        base.refresh();
        if (clip?.firstChild is not DisplayObjectContainer bar) return;
        // A negative scale mirrors the art. The shape's rotation is negated below to match, since
        // the mirror would otherwise turn it the wrong way.
        bar.scaleX = isReversed ? -scale : scale;
        bar.scaleY = scale;
        EffectSpawn.setAwake(bar, isAwake);
        if (isAwake && isLast) Utils.setColorOknar(bar, HOT);
        if (bar.firstChild is { } shape) shape.rotation = isReversed ? -rotation : rotation;
    }
}
