/*
 * Trampolines of the map: the hero sinks with the clip, is thrown and lands. The node logics start
 * MapSpring.press, which takes the hero through carry and calls back once the clip is down. The
 * logic then asks for a throw, and a LogicSpringMove on the hero plays it step by step. Its end
 * callback leads back to the logic, which gives the hero up again through release or landHeroOn,
 * with the same MapSpring that carried it.
 */
namespace Qvx.Game;

/// <summary>Throws its actor straight up, spinning, and lets it come down somewhere else.</summary>
public class LogicSpringMove : ActorComponent
{
    const float SPIN = 10;

    /// <summary>
    /// Share of the flight for one step: at 0.03 prct is 0.99 after 33 steps and passes 1 on the
    /// 34th, so the 35th update does the landing.
    /// </summary>
    public float prctEase = 0.02f;
    public float startY, maxY, landY;
    public float prct;
    public Callback? callbackOnEnd;
    public bool modifyPhysicIfNotNull = true;
    public Callback? updateCallback;

    /// <summary>
    /// Two halves meet at the peak: with startY 300, maxY 125 and landY 200, prct 0.25 is half the
    /// time from 300 up to 125, and prct 0.75 half the time from 125 down to 200.
    /// </summary>
    float y => prct < 0.5f ? LogicArcMove.easeOut(prct * 2, startY, maxY - startY, 1) : LogicArcMove.easeIn(prct * 2 - 1, maxY, landY - maxY, 1);

    public override void update()
    {
        base.update();
        // Runs before y is read, so a landY set in this callback already counts in the same step.
        updateCallback?.call();
        var view = actor!.renderComponent?.animView;
        if (prct < 1)
        {
            prct += prctEase;
            // Time goes on even when the physics is absent or left alone; only the landing then
            // moves the actor.
            if (!modifyPhysicIfNotNull || actor.physicComponent is not { } physic) return;
            physic.headFor(0, y - actor.py);
            if (view != null) view.rotation += SPIN * MathF.Abs(physic.vy);
            return;
        }
        // The last step can run past the end (prct 1.02), so the landing puts the actor exactly on
        // landY and stops its fall and spin.
        actor.setPos(actor.px, landY);
        if (actor.physicComponent != null) actor.physicComponent.vy = 0;
        if (view != null) view.rotation = 0;
        callbackOnEnd?.call();
        destroyAndRemoveFromActor();
    }
}

/// <summary>The trampoline on a node: it goes down with the hero and lets go.</summary>
public class MapSpring
{
    const int DOWN = 20;
    const float STEP = 0.03f;

    readonly LogicMap logicMap;
    /// <summary>At rest it is off: a node may have more than one way up, and all of them share the clip.</summary>
    public readonly LogicGotoFrame logicGotoFrame;
    public ActorFollowMC? actorFollowMC;
    Callback? callbackOnUp;

    Hero hero => logicMap.actorMapLogic.heroCursor;

    public MapSpring(LogicMap logicMap, MetaMapNode node)
    {
        this.logicMap = logicMap;
        var clip = node.visual?.getChildByName("spring") as MovieClip;
        if (clip == null) Log.Error($"The node {node.name} has no spring");
        clip?.gotoAndStop(1);
        logicGotoFrame = logicMap.actorMapLogic.fxMap.addComponent(new LogicGotoFrame(1, clip) { enabled = false });
    }

    /// <summary>
    /// The hero is still carried when the throw begins: whoever presses must give it up after the
    /// landing. Without a clip onUp runs inside this call.
    /// </summary>
    public void press(Action onUp)
    {
        logicMap.carry(this, false);
        callbackOnUp = new Callback(onUp);
        if (logicGotoFrame.visualMc is not { } clip)
        {
            SpringUp();
            return;
        }
        clip.gotoAndStop(1);
        drive(DOWN, SpringUp);
        if (clip.getChildByName("topTrampoline") is { } top) actorFollowMC = hero.addComponent(new ActorFollowMC(top));
    }

    void drive(int frame, Action onReach)
    {
        (logicGotoFrame.enabled, logicGotoFrame.frame) = (true, frame);
        logicGotoFrame.callbackOnReach = new Callback(onReach);
    }

    void SpringUp()
    {
        // Lets go of the clip before the throw, or both would move the hero.
        actorFollowMC?.destroyAndRemoveFromActor();
        actorFollowMC = null;
        if (logicGotoFrame.visualMc is { } clip) drive(clip.totalFrames, SpringDone);
        Callback.callOnce(ref callbackOnUp);
    }

    void SpringDone()
    {
        logicGotoFrame.quickGoto(1);
        logicGotoFrame.enabled = false;
    }

    public static void playSound() => JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_UP);

    public LogicSpringMove throwHero(float maxY, float landY, Action onLand) => hero.addComponent(new LogicSpringMove
    {
        prctEase = STEP,
        startY = hero.py,
        maxY = maxY,
        landY = landY,
        callbackOnEnd = new Callback(onLand),
    });

    /// <summary>
    /// y grows downwards: from 300 to a target at 200 the peak is min(275, 125) = 125, to one at
    /// 400 it is min(275, 325) = 275.
    /// </summary>
    public LogicSpringMove throwHeroTo(MetaMapNode target, Action onLand) =>
        throwHero(MathF.Min(hero.py - 25, target.y - 75), target.y, onLand);
}

/// <summary>Up to a node that stands still. There is no way back down.</summary>
public class LogicSpringFromNodes : LogicThrowFromNode
{
    public readonly MapSpring spring;
    public Callback? callbackOnLeaving, callbackOnStartSpring, callbackOnEndSpring;
    public bool autoSound = true;

    public LogicSpringFromNodes(LogicMap logicMap, MetaMapNode node, MetaMapNode targetNode) : base(node, targetNode)
    {
        spring = new MapSpring(logicMap, node);
        targetNode.down = MetaMapNode.NULL_NODE;
    }

    protected override void leave()
    {
        spring.press(SpringUp);
        callbackOnLeaving?.call();
        if (autoSound) MapSpring.playSound();
    }

    void SpringUp()
    {
        spring.throwHeroTo(targetNode, onLand);
        callbackOnStartSpring?.call();
    }

    void onLand()
    {
        getLogicMap().release(spring);
        callbackOnEndSpring?.call();
    }
}

/// <summary>Up to something that never rests.</summary>
public class LogicSpringFromMovingNodes(LogicMap logicMap, MetaMapNode node, MetaMapNode targetNode) : LogicThrowFromNode(node, targetNode)
{
    public readonly MapSpring spring = new(logicMap, node);
    public LogicSpringMove? logicSpringMove;

    protected override void leave()
    {
        spring.press(SpringUp);
        MapSpring.playSound();
    }

    void SpringUp()
    {
        logicSpringMove = spring.throwHeroTo(targetNode, onLand);
        // The target moves during the flight, so the landing height is read anew in each step; the
        // peak stays as thrown.
        logicSpringMove.updateCallback = new Callback(RefreshLandPos);
    }

    public void RefreshLandPos() => logicSpringMove!.landY = targetNode.y;
    void onLand() => getLogicMap().landHeroOn(targetNode, spring);
}

/// <summary>Up and down again, for the joy of it.</summary>
public class LogicSpringOnPlace(LogicMap logicMap, MetaMapNode node) : LogicEnterNode(node)
{
    const float HEIGHT = 200;

    public readonly MapSpring spring = new(logicMap, node);
    public bool activated;

    public override void OnUp()
    {
        base.OnUp();
        // A second press in the air would start another throw on the same hero.
        if (activated) return;
        activated = true;
        spring.press(() => spring.throwHero(node.y - HEIGHT, node.y, onLand));
        MapSpring.playSound();
    }

    void onLand()
    {
        getLogicMap().release(spring);
        getLogicMap().logicNavigateInMap.setPosOfHeroOnNode(node);
        activated = false;
    }
}
