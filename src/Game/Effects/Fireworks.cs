/*
 * Runs firework shells in the game scene and over the menu. A subclass constructor picks the
 * manager and the start, then calls launch, which hangs each later stage on the shell as a timed
 * callback, so no update code has to track phases. The last of them, explode, scatters
 * FireworkParticle actors in waves and gets its flashes from the subclass through createGlow. A
 * particle then lives by itself: start sets its flight, and fadeDown hands it over to gravity and
 * the fade. LogicMainMenuFireworks keeps launching menu shells from a timer.
 */
using Anims = Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Rises, blinks, swells, and bursts in three waves of triangles.</summary>
public abstract class Firework : Actor
{
    /// <summary>
    /// The first two are steps counted back from the burst. A flight lasts at least 60 steps, so
    /// the waits computed from them stay positive; a BLINKS above 60 could break that.
    /// </summary>
    const int BLINKS = 45, SWELLS = 5, WHITE = 0xFFFFFF;

    readonly ActorObjectManager manager;
    protected readonly DisplayObjectContainer m_container;
    /// <summary>
    /// Between 0.8 and 1.3 times pScaleStart, drawn once, so the waves of one shell keep their
    /// proportions to each other.
    /// </summary>
    readonly float forceScale;

    protected Firework(ActorObjectManager manager, float pScaleStart, DisplayObjectContainer container)
    {
        (this.manager, m_container) = (manager, container);
        manager.add(this);
        physicComponent = PhysicComponent.addToActor(this);
        renderComponent = RenderComponent.addToActor(this, container, Anims.FX_WATER_BOAT_PARTICLE_BLUE_ANIM);
        forceScale = (0.8f + 0.5f * MathFlash.random()) * pScaleStart;
    }

    /// <summary>
    /// Subclasses call this from their constructors, after the base constructor has added the
    /// components it works on. With a duration of 90 the shell blinks from step 45, swells from 85
    /// and bursts at 90, just as the eased flight reaches its goal.
    /// </summary>
    protected void launch(float x, float y, float toX, float toY)
    {
        setPos(x, y);
        scaleTo(0, 0.5f);
        var duration = 60 + 60 * MathFlash.random();
        EffectGotoEaseOut.addToActor(this, toX, toY).duration = duration;
        CallbackWaitEffect.addWaitCallFctToActor(this, blink, duration - BLINKS);
        CallbackWaitEffect.addWaitCallFctToActor(this, scaleUp, duration - SWELLS);
        CallbackWaitEffect.addWaitCallFctToActor(this, explode, duration);
        refresh();
    }

    /// <summary>
    /// The effect is created with `from` as its start, then its goal is overwritten with `to`.
    /// </summary>
    void scaleTo(float from, float to)
    {
        var scale = EffectScaleBackTo1.addToActor(this, from, from);
        scale.scaleGotoX = scale.scaleGotoY = to;
    }

    void blink() => EffectBlinking.addToActor(this, BLINKS, WHITE);
    /// <summary>
    /// Starts at 0.5 because launch let the shell grow to that size; change both together or the
    /// shell jumps in size.
    /// </summary>
    void scaleUp() => scaleTo(0.5f, 2);

    void explode()
    {
        createFireworkParticles(15, 0.6f);
        CallbackWaitEffect.addWaitCallFctToActor(this, () => createFireworkParticles(20, 0.75f), 3);
        CallbackWaitEffect.addWaitCallFctToActor(this, () => createFireworkParticles(25, 1), 6);
        // One step after the last wave at 6. The waves are callbacks on this actor and read its
        // position, so it has to outlive them.
        CallbackWaitEffect.addWaitCallFctToActor(this, destroy, 7);
        glow(Anims.FX_FIREWORK_GLOW, 0.3f);
        glow(Anims.HERO_DASH_ANIM, 1);
        EffectFlashColor.create2(WHITE, 5, 0.2f);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PARADISE_FIREWORKS);
    }

    void glow(ModelFlashAnimation row, float scale)
    {
        var view = createGlow(row).renderComponent!.animView;
        view.setScale(scale);
        view.anim!.alpha = 0.5f;
    }

    /// <summary>
    /// The result must have a render component with a clip, since glow scales it and sets its alpha
    /// straight away.
    /// </summary>
    protected abstract Actor createGlow(ModelFlashAnimation row);

    void createFireworkParticles(int count, float pForceScale)
    {
        // Later waves get more force and so fly farther: with forceScale 1 the three reach about
        // 90, 112 and 150 units.
        for (var i = 0; i < count; i++) _ = new FireworkParticle(manager, forceScale * pForceScale, m_container, px, py);
    }
}

/// <summary>Flies out in white, takes its own colour, falls and fades.</summary>
public class FireworkParticle : Actor
{
    const float GRAVITY = 0.03f, FADE = 0.03f;

    readonly float forceScale;
    EffectGotoEaseOut? effectGoto;

    public FireworkParticle(ActorObjectManager manager, float pForceScale, DisplayObjectContainer container, float x, float y)
    {
        forceScale = pForceScale;
        manager.add(this);
        physicComponent = PhysicComponent.addToActor(this);
        renderComponent = RenderComponent.addToActor(this, container, Anims.FX_TRIANGLE_BLUE);
        // More force makes a smaller triangle: 0.6 gives scale 0.9, and 1.3 gives 0.2. The force
        // must stay below 1.5 to keep the scale positive.
        renderComponent.animView.setScale(1.5f - forceScale);
        if (renderComponent.animView.anim!.firstChild is { } glow)
        {
            Utils.setColorOknar(glow, 1, 1, 1, 0.5f * MathFlash.random());
            glow.alpha = 0.5f + 0.5f * MathFlash.random();
        }
        setPos(x, y);
        refresh();
    }

    /// <summary>
    /// The goal is measured from px and py, so the constructor must have placed the particle before
    /// this runs. The white lasts half of the flight: 40 steps out of 80.
    /// </summary>
    public override void start()
    {
        base.start();
        float distance = 150 * forceScale + 10 * MathFlash.random() - 5, angle = 360 * MathFlash.random(), duration = 60 + 60 * MathFlash.random();
        effectGoto = EffectGotoEaseOut.addToActor(this, px + distance * MyMath.myCos(angle), py + distance * MyMath.mySin(angle));
        effectGoto.duration = duration;
        CallbackWaitEffect.addWaitCallFctToActor(this, fadeDown, duration);
        EffectFadeOut.addToActor(this, (int)(duration * 0.5f), 0xFFFFFF);
    }

    public override void update()
    {
        base.update();
        // base.update may have ended the particle, hence the check before its view is touched.
        if (!destroyed) renderComponent!.animView.rotation += 4 * forceScale;
    }

    void fadeDown()
    {
        // The easing has to let go of the position first, or it would compete with the gravity set
        // below.
        effectGoto!.enabled = false;
        var fade = LogicFadeInAlphaToDestroy.addToActor(this);
        (fade.wait, fade.alphaFadeSpeed) = (0, FADE);
        physicComponent!.gravY = GRAVITY;
    }
}

/// <summary>Over the feast of a map: down from the sky.</summary>
public class FxParadiseFirework : Firework
{
    const int SHAKE = 15;

    public FxParadiseFirework(bool pLeft, float pScaleStart, DisplayObjectContainer container)
        : base(GameScene.instance.fxManager, pScaleStart, container)
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        var inside = 300 + 150 * MathFlash.random();
        var x = pLeft ? view.x + inside : view.right - inside;
        launch(x, view.y, x + 200 * MathFlash.random() - 100, view.y + 100 * MathFlash.random() + 200);
    }

    protected override Actor createGlow(ModelFlashAnimation row)
    {
        // explode asks for two glows, so the camera gets this shake twice for each burst.
        EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, SHAKE);
        return GameEffectPlayOnce.createStaticFx(m_container, row, px, py);
    }
}

/// <summary>Over the menu: up from below.</summary>
public class FxUIFirework : Firework
{
    const float LEFT = 256, RIGHT = 768, BOTTOM = 768;

    public FxUIFirework(bool pLeft, float pScaleStart, DisplayObjectContainer container) : base(UIBase.uiFxManager, pScaleStart, container)
    {
        var x = pLeft ? LEFT : RIGHT;
        launch(x, BOTTOM, x + 400 * MathFlash.random() - 200, 200 + 100 * MathFlash.random());
    }

    protected override Actor createGlow(ModelFlashAnimation row)
    {
        // The flash is placed in global coordinates, so the clip's own origin is converted instead
        // of passing px and py.
        var place = renderComponent!.animView.anim!.localToGlobal(new Point());
        return UIEffect.createStaticUiFx(row, place.x, place.y);
    }
}

/// <summary>Sends up a pair every few seconds, one on each side.</summary>
public class LogicMainMenuFireworks : ActorComponent
{
    /// <summary>
    /// The second shell must come before the next round flips the side again, so SECOND_AFTER_MS
    /// has to stay below SHORTEST_MS.
    /// </summary>
    const float SECOND_AFTER_MS = 500, SHORTEST_MS = 2500, LONGEST_MS = 4000;

    readonly SimpleTimerTimeBased nextFireworkTimer = new();
    readonly DisplayObjectContainer container;
    bool left;

    public LogicMainMenuFireworks(DisplayObjectContainer pContainer)
    {
        container = pContainer;
        drawNext();
        // Completing the timer at once makes the first update launch a pair without waiting.
        nextFireworkTimer.complete();
    }

    void drawNext() => nextFireworkTimer.waitMaxInMs = SHORTEST_MS + (LONGEST_MS - SHORTEST_MS) * MathFlash.random();

    /// <summary>
    /// Reads `left` when it runs, not when it is scheduled; the delayed call depends on that to get
    /// the other side.
    /// </summary>
    public void createFirework() => _ = new FxUIFirework(left, 1, container);

    public override void update()
    {
        base.update();
        nextFireworkTimer.update();
        if (!nextFireworkTimer.isCompleted()) return;
        createFirework();
        CallbackTimerEffect.addWaitCallFctToActor(actor!, createFirework, SECOND_AFTER_MS, false);
        // Flipped between the two launches: with left false the first shell goes up on the right,
        // and the delayed one finds true and goes up on the left.
        left = !left;
        nextFireworkTimer.reset();
        drawNext();
    }
}
