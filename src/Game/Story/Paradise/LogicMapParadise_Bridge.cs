/*
 * Breaks a bridge into planks that fly off singly. The constructor collects the planks, Show makes
 * the bridge appear, and Crash starts a run that update carries on: launchNext releases planks
 * from the last to the first, BridgeCrash.Update moves those released, and CheckAllFinished hides
 * the bridge when all have faded.
 */
namespace Qvx.Game;

/// <summary>The way to the last rock. When it breaks, its planks fly off one after the other.</summary>
public class LogicMapParadise_Bridge : ActorComponent
{
    public const float TIME_BETWEEN_CRASH = 0.001f;
    const int MOST_PLANKS = 80;

    readonly MovieClip bridgeMC;
    public readonly List<BridgeCrash> bridgeCrashes = [];
    int currentIndex = -1;
    float crashCounter = -1;
    bool crashing;
    /// <summary>It is there, or was: from then on the feast looks as it does after it.</summary>
    public bool hasCrashed { get; private set; }

    public LogicMapParadise_Bridge(MovieClip i_Anim)
    {
        bridgeMC = i_Anim;
        bridgeMC.visible = false;
        // Names from crash_0 to crash_79 are tried and gaps passed over, so the list may be
        // shorter than 80 but keeps the order of the numbers.
        for (var i = 0; i < MOST_PLANKS; i++)
            if (bridgeMC.getChildByName("crash_" + i) is { } plank)
                bridgeCrashes.Add(new BridgeCrash(plank));
    }

    /// <summary>
    /// hasCrashed is set here, on showing, and not in Crash; LogicMapParadise_OptimizeVisible reads
    /// it to swap the opening for the broken tree.
    /// </summary>
    public void Show() => bridgeMC.visible = hasCrashed = true;
    public bool isBroken() => hasCrashed;

    public void Crash()
    {
        currentIndex = bridgeCrashes.Count - 1;
        crashCounter = TIME_BETWEEN_CRASH;
        crashing = true;
    }

    public override void update()
    {
        base.update();
        if (!crashing) return;
        launchNext();
        foreach (var plank in bridgeCrashes) plank.Update();
        CheckAllFinished();
    }

    // one a step at most, from the far end
    void launchNext()
    {
        if (currentIndex < 0) return;
        crashCounter -= GameSpeed.getDeltaTime() / 1000;
        if (crashCounter > 0) return;
        // Time left over is dropped. At 60 steps a second a step lasts about 0.017 s, far above
        // 0.001, so one plank leaves at each step and 80 planks need 80 steps.
        crashCounter = TIME_BETWEEN_CRASH;
        bridgeCrashes[currentIndex--].Start();
    }

    /// <summary>
    /// Planks not yet launched count as unfinished; with no planks at all the run ends at the first
    /// update.
    /// </summary>
    void CheckAllFinished()
    {
        foreach (var plank in bridgeCrashes)
            if (!plank.ended)
                return;
        bridgeMC.visible = crashing = false;
    }

    public override void destroy()
    {
        base.destroy();
        bridgeCrashes.Clear();
    }
}

/// <summary>A plank: up, over and gone.</summary>
public class BridgeCrash(DisplayObject mc)
{
    const float GRAVITY = 10, FADES = 0.5f;

    public readonly DisplayObject crashMC = mc;
    public bool started { get; private set; }
    public bool ended { get; private set; }
    float vx, vy, rotate, LifeSpan;

    public void Start()
    {
        started = true;
        LifeSpan = 0.5f + 0.5f * MathFlash.random();
        vx = -100 - 150 * MathFlash.random();
        vy = -1000 - 150 * MathFlash.random();
        rotate = -20 - 10 * MathFlash.random();
    }

    public void Update()
    {
        if (!started) return;
        var seconds = GameSpeed.getDeltaTime() / 1000;
        LifeSpan -= seconds;
        // Fades over the last half second: 0.5 left gives alpha 1, 0.25 gives 0.5.
        if (LifeSpan <= FADES) crashMC.alpha = LifeSpan * 2;
        crashMC.x += vx * seconds;
        crashMC.y += vy * seconds;
        vy += GRAVITY;
        crashMC.rotation += rotate;
        if (LifeSpan > 0) return;
        started = false;
        ended = true;
        crashMC.alpha = 0;
    }
}
