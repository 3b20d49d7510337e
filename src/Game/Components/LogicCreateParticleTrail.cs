/*
 * Holds three independent components: a trail of puffs behind an actor, a growing shake for the
 * parts of a clip, and a side of the screen turned into an angle. In the trail, a puff runs,
 * reports its end to OnFxComplete, waits hidden in a queue, and is placed anew by takePuff. The
 * trail owns its puffs and ends them when it is destroyed.
 */
namespace Qvx.Game;

/// <summary>Drops a puff every second update, and uses those again that have ended.</summary>
public class LogicCreateParticleTrail : ActorComponent
{
    readonly SimpleTimer simpleTimer = new() { waitMax = 2 };
    public float scale = 1;
    public GameEffect? lastFx;
    /// <summary>
    /// Holds the running puffs and the waiting ones, so that destroy reaches both; the queue holds
    /// only those that wait.
    /// </summary>
    readonly List<GameEffect> m_AllEffects = [];
    readonly Queue<GameEffect> m_CompletedFxList = new();
    public readonly CallbackGroup callbackOnEmit = new();
    Callback<GameEffect>? m_FxCompleteCallback;

    public override void update()
    {
        base.update();
        checkForParticle();
    }

    public void checkForParticle()
    {
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        var puff = takePuff();
        puff.AddEndCallback(m_FxCompleteCallback ??= new Callback<GameEffect>(OnFxComplete));
        puff.renderComponent!.animView.setScale(scale * 0.5f);
        lastFx = puff;
        callbackOnEmit.call();
    }

    /// <summary>
    /// Creates a puff only when none is waiting, so their number settles at as many as are seen at
    /// the same time.
    /// </summary>
    GameEffect takePuff()
    {
        while (m_CompletedFxList.TryDequeue(out var waiting))
        {
            // a rewind ends everything in the scene, also what waits
            if (waiting.destroyed)
            {
                // Dropped here too, otherwise the list would go on holding dead puffs.
                m_AllEffects.Remove(waiting);
                continue;
            }
            waiting.setPos(actor!.px, actor.py);
            // Takes back what OnFxComplete did: it had disabled, hidden and stopped the puff.
            waiting.enabled = true;
            waiting.renderComponent!.animView.anim!.visible = true;
            waiting.renderComponent.animView.play();
            waiting.getComponent<EffectShakeConstant>()?.ResetShakeApplied();
            waiting.physicComponent?.Init();
            waiting.refresh();
            return waiting;
        }
        var puff = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_ANIM, actor!.px, actor.py);
        EffectShakeConstant.addToActorConstant(puff, 2, 2);
        puff.physicComponent = PhysicComponent.addToActor(puff);
        m_AllEffects.Add(puff);
        return puff;
    }

    public void OnFxComplete(GameEffect effect)
    {
        // A puff that ends after the trail must not be queued, since nothing would take it out
        // again.
        if (destroyed) return;
        effect.enabled = false;
        var view = effect.renderComponent!.animView;
        view.gotoAndStop(1);
        view.anim!.visible = false;
        m_CompletedFxList.Enqueue(effect);
    }

    public override void destroy()
    {
        // Comes before the loop so that OnFxComplete already sees the trail as destroyed, should
        // ending a puff call it.
        base.destroy();
        foreach (var puff in m_AllEffects)
            if (!puff.destroyed)
                puff.destroy();
        m_AllEffects.Clear();
        m_CompletedFxList.Clear();
    }
}

/// <summary>Shakes every child of a clip, harder and harder.</summary>
public class LogicShakeAllChild(MovieClip pVisual) : ActorComponent
{
    const int FULL_FORCE = 10;

    readonly VectorFlash<EffectShakeConstantUI> list = new();
    public readonly MovieClip visual = pVisual;
    public readonly SimpleTimer simpleTimer = new() { waitMax = 80 };

    public void startShake()
    {
        initAllChild();
        simpleTimer.reset();
    }

    public void initAllChild()
    {
        // Clears the earlier shakes first, so that calling this again does not put two on the same
        // clip.
        destroyAllShake();
        for (var child = visual.firstChild; child != null; child = child.nextSibling) addChildShake(child);
    }

    public void addChildShake(DisplayObject child)
    {
        // The shake goes on the first child inside the clip, not on the clip itself; children
        // without content are passed over. Its force is 0 until update sets it.
        if (child is MovieClip { firstChild: { } first }) list.push(EffectShakeConstantUI.addToActorConstant(actor!, first, 0, 0));
    }

    public void stopAllShake() => destroyAllShake();

    public void destroyAllShake()
    {
        for (var i = list.length - 1; i >= 0; i--) list[i].destroyAndRemoveFromActor();
        list.clear();
    }

    public override void update()
    {
        base.update();
        simpleTimer.update();
        // The force follows the timer: 5 at half time, 10 at the end.
        foreach (var shake in list) shake.shakeForceX = shake.shakeForceY = simpleTimer.getPrctCompleted() * FULL_FORCE;
    }

    public override void destroy()
    {
        base.destroy();
        // The shakes are components of the actor in their own right and would outlive this one.
        destroyAllShake();
    }
}

/// <summary>Knows the side of the screen from which something comes, and its angle.</summary>
public class LogicSetOnSides : ActorComponent
{
    public int angle;
    public ModelSide modelSide = ModelSideEnum.LEFT;

    public static LogicSetOnSides addToActor(Actor actor) => actor.addComponent(new LogicSetOnSides());

    /// <summary>
    /// A side that matches none of the four is stored, but the angle stays as it was.
    /// </summary>
    public void setFromModel(ModelSide m)
    {
        modelSide = m;
        if (m.isEquals(ModelSideEnum.LEFT)) setOnLeft();
        else if (m.isEquals(ModelSideEnum.RIGHT)) setOnRight();
        else if (m.isEquals(ModelSideEnum.UP)) setOnTop();
        else if (m.isEquals(ModelSideEnum.DOWN)) setOnBottom();
    }

    /// <summary>
    /// The four setters change only the angle, not modelSide. Read in degrees with y growing
    /// downwards, each angle points from its side into the screen.
    /// </summary>
    public void setOnLeft() => angle = 0;
    public void setOnRight() => angle = 180;
    public void setOnTop() => angle = 90;
    public void setOnBottom() => angle = 270;
}
