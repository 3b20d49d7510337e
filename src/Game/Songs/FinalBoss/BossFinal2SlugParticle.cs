/*
 * Puts drops on the upper parts of the boss's ring and lets them fall. The emitter counts down a
 * timer, looks up a part of the ring's clip by a drawn name and hangs a new drop on it. The drop
 * takes its place from that part in each update, until a frame of its own clip starts the fall.
 * From then on gravity moves it and a fade ends it. The emitter keeps its drops in a list, so
 * those still alive go when it is destroyed.
 */
namespace Qvx.Game;

/// <summary>Slime drips from the upper parts of the ring; the faster the ring sways, the more.</summary>
public class LogicBossFinal2SlugParticleEmitter(BossFinal2Foreground bossFinal2Foreground) : ActorComponent
{
    const int UPPER_PARTS = 6, SLOWEST = 6, FASTEST = 2;

    public readonly BossFinal2Foreground bossFinal2Foreground = bossFinal2Foreground;
    public readonly SimpleTimer simpleTimer = new() { waitMax = 4 };
    public readonly List<Actor> particles = [];
    int offset;

    public override void start()
    {
        base.start();
        simpleTimer.reset();
    }

    public void setSpeed(float speed)
    {
        // A speed of 1 gives a wait of 5; from 4 upwards the wait stays at 2.
        simpleTimer.waitMax = MathF.Max(SLOWEST - speed, FASTEST);
        simpleTimer.reset();
    }

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        var boss = bossFinal2Foreground.boss;
        // A draw of 0.5 gives upMc3. The offset grows with each call, so that successive draws do
        // not ask with the same number.
        var name = "upMc" + (int)(UPPER_PARTS * BossMoves.draw(boss, offset++));
        // The timer is already reset here, so a missing part costs one drop and the next try comes
        // after a full wait.
        if (bossFinal2Foreground.renderComponent!.animView.anim?.getChildByName(name) is not MovieClip part) return;
        particles.RemoveAll(drop => drop.destroyed);
        particles.Add(new BossFinal2SlugParticle(boss, part));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var drop in particles)
            if (!drop.destroyed)
                drop.destroy();
    }
}

/// <summary>A drop swells on the rim of a part and goes with it; then it falls. It hurts nobody.</summary>
public class BossFinal2SlugParticle : GameEffect
{
    const int FALLS_ON = 61, RIM = 128, FASTEST = 10;
    const float CLEAR = 0.5f, FADE = 0.1f;

    public static readonly ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_BOSS_FINAL_BOSS_2_DROP2_ANIM;

    public readonly MovieClip mcAttached;
    public readonly BossFinal2 boss;
    /// <summary>From the middle of the part, in degrees, and how far.</summary>
    public readonly float rotation, distance;
    /// <summary>Its way in the last step.</summary>
    public float vx, vy;
    int offset;

    public BossFinal2SlugParticle(BossFinal2 boss, MovieClip mcAttached)
    {
        (this.boss, this.mcAttached) = (boss, mcAttached);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        rotation = 45 + 90 * draw();
        // Measured once, so later breathing of the part does not move the drop in or out. A scale
        // of 0.5 gives 64.
        distance = RIM * mcAttached.scaleX;
        var view = renderComponent.animView;
        view.isLooping = false;
        view.setScale(0.25f + 0.25f * draw());
        if (view.anim is { } clip) clip.alpha = CLEAR;
        refreshPosition();
        refresh();
    }

    float draw() => BossMoves.draw(boss, offset++);

    void refreshPosition()
    {
        float x = mcAttached.x + distance * MyMath.myCos(rotation), y = mcAttached.y + distance * MyMath.mySin(rotation);
        (vx, vy) = (x - px, y - py);
        // The step above must be taken before this, while px and py still hold the last place.
        setPos(x, y);
    }

    public override void start()
    {
        base.start();
        renderComponent!.animView.addCallbackOnFrameSameFrameOrGreater(new Callback(startFalling), FALLS_ON);
    }

    public override void update()
    {
        base.update();
        // Gravity above zero means that the drop has let go; following the part any longer would
        // undo the fall.
        if (!destroyed && physicComponent!.gravY <= 0) refreshPosition();
    }

    void startFalling()
    {
        physicComponent!.gravY = 0.05f + 0.05f * draw();
        // Half of the last sideways step is kept, within limits: a step of 30 gives 15, cut to 10.
        physicComponent.vx = Utils.minMax(vx * 0.5f, -FASTEST, FASTEST);
        var fade = LogicFadeInAlphaToDestroy.addToActor(this);
        (fade.alphaFadeSpeed, fade.wait, fade.alpha) = (FADE, 60, CLEAR);
    }
}
