namespace Qvx.Game;

/// <summary>It gets darker to the right, and stays dark once the bridge is broken.</summary>
public class LogicMapParadiseBGColor : ActorComponent
{
    const float LIGHT_UNTIL = 6400, DARK_FROM = 7400;
    static readonly (int R, int G, int B) InitialColor = (0, 30, 35), DarkColor = (10, 15, 16);
    const float DUSK = 0.36f, NIGHT = 0.8f;

    /// <summary>Lies over what is painted behind the isles.</summary>
    public DisplayObject? night;

    public override void start()
    {
        base.start();
        show(0, 0);
    }

    void show(float dark, float shade)
    {
        if (night != null) night.alpha = shade;
        int blend(int from, int to) => (int)(from + (to - from) * dark);
        var (r, g, b) = (blend(InitialColor.R, DarkColor.R), blend(InitialColor.G, DarkColor.G), blend(InitialColor.B, DarkColor.B));
        FxBackground.setBackGroundColor((uint)(r << 16 | g << 8 | b));
    }

    public override void update()
    {
        base.update();
        var dark = Utils.minMax((CameraFlash.mainCamera.px - LIGHT_UNTIL) / (DARK_FROM - LIGHT_UNTIL), 0, 1);
        show(dark, dark * DUSK);
    }

    public void setDark()
    {
        show(1, NIGHT);
        enabled = false;
    }
}

/// <summary>Fireworks from both sides, in a rhythm of three. It goes on where it was when it is enabled again.</summary>
public class LogicMapParadise_Firework : ActorComponent
{
    public const int SHORT = 10, MIDDLE = 25, LONG = 75;

    readonly SimpleTimer nextFirework = new() { waitMax = SHORT };
    readonly DisplayObjectContainer container = CameraFlashContainers.instance.mapBackVisual;
    public float scaleStart = 1;
    int num;

    public override void update()
    {
        base.update();
        nextFirework.update();
        checkForFirework();
    }

    public void checkForFirework()
    {
        if (!nextFirework.isCompleted()) return;
        createFirework();
        nextFirework.reset();
        // each wait counts from the next one on
        nextFirework.waitMax = num switch { 0 => SHORT, 1 => MIDDLE, _ => LONG };
        num = (num + 1) % 3;
    }

    public void createFirework() => _ = new FxParadiseFirework(num % 2 == 0, scaleStart, container);
}

/// <summary>While the press rages, something falls out of the sky on every second beat.</summary>
public class LogicMapParadiseMeteorRain(FxWaterMap pFxWater) : ActorComponent
{
    const int EVERY = 2;

    readonly FxWaterMap fxWater = pFxWater;
    readonly SimpleTimerTimeBased timer = new() { waitMaxInMs = EVERY * LogicMapParadise_MusicBoss.ONE_BEAT_IN_MS };
    public float angle = 45;
    int num;

    public void createRainDropEvery2Shot()
    {
        if (!enabled || destroyed || --num > 0) return;
        num = EVERY;
        createRainDrop();
    }

    /// <summary>Behind the isles, or it would fall across the faces of those who quarrel there.</summary>
    public void createRainDrop() =>
        FxParadiseMeteor.createInForeground(fxWater, angle).renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.mapBackVisual);

    /// <summary>By the clock, where there is no beat.</summary>
    public void checkToCreateMeteor()
    {
        if (!timer.isCompleted()) return;
        createRainDrop();
        timer.reset();
    }
}

/// <summary>The three largest scenes are shown only where the camera is near.</summary>
public class LogicMapParadise_OptimizeVisible(LogicMapParadise logicMapParadise) : ActorComponent
{
    const float FEAST_ENDS = 4000, CAVERN_BEGINS = 5500;

    readonly MovieClip opening = logicMapParadise.get("anim_OpenParadise"), brokenTree = logicMapParadise.get("animBrokeTree");

    public bool shouldShowCavern(float x) => x >= CAVERN_BEGINS;
    public bool shouldShowAnimTreeOpen(float x) => x <= FEAST_ENDS && !logicMapParadise.bridge.hasCrashed;
    public bool shouldShowAnimBrokeTree(float x) => x <= FEAST_ENDS && logicMapParadise.bridge.hasCrashed;

    public override void update()
    {
        base.update();
        var x = CameraFlash.mainCamera.px;
        logicMapParadise.cavernMC.visible = shouldShowCavern(x);
        opening.visible = shouldShowAnimTreeOpen(x);
        brokenTree.visible = shouldShowAnimBrokeTree(x);
    }
}
