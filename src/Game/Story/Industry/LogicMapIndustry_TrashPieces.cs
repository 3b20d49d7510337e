/*
 * Runs the pieces of a chase in which heaps of junk are joined into a trail of nodes, moved along,
 * and cut by saws. TrashGroup builds the trail and ends it with a LogicSpringFromNodes_Trash,
 * which throws the hero to the secured node; recreate tears it down and builds a new one. On each
 * update a saw asks the trash group whether it touches a heap, and calls game.rewind when it
 * reaches the hero or the hero is too far behind. The belt, the camera and the helicopters react
 * to calls such as startRolling, setSpeed, startGamePlay and reset.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The heaps in their row, and the ways from each to the next.</summary>
public class LogicMapIndustry_TrashGameplay_TrashGroup
{
    /// <summary>The first are plain, and the hero begins in the middle of them.</summary>
    const int PLAIN = 4, FIRST = 2;

    readonly LogicMapIndustry_Part2_TrashGameplay game;
    public readonly List<FxIndustryJunk> nodeFx = [];
    public static readonly ModelFlashAnimation[] allAnims =
    [
        FX_INDUSTRY_PART2_NODE_STRUCT_0, FX_INDUSTRY_PART2_NODE_STRUCT_1, FX_INDUSTRY_PART2_NODE_STRUCT_2, FX_INDUSTRY_PART2_NODE_STRUCT_3,
        FX_INDUSTRY_PART2_NODE_STRUCT_4,
    ];
    /// <summary>
    /// While a trail is being built this is the heap before the one being made; afterwards it is
    /// the last, from which setLastJump takes its node.
    /// </summary>
    public FxIndustryJunk? lastFx;
    LogicSpringFromNodes_Trash? spring;

    LogicMapIndustry_Part2 map => game.logicMap;

    public LogicMapIndustry_TrashGameplay_TrashGroup(LogicMapIndustry_Part2_TrashGameplay game)
    {
        this.game = game;
        constructTrail();
    }

    void constructTrail()
    {
        var x = 0;
        for (var i = 0; i < game.TRAIL_LENGTH; i++)
        {
            // getRandomFx runs before lastFx is assigned, so it still sees the previous heap and a
            // count equal to i.
            lastFx = new FxIndustryJunk(map, getRandomFx(), x, 0);
            lastFx.addNodesAccordingToFx(i);
            nodeFx.Add(lastFx);
            x += lastFx.width;
        }
        for (var i = 1; i < nodeFx.Count; i++) join(nodeFx[i - 1], nodeFx[i]);
        map.metaMapGraph.startingNode = nodeFx[FIRST].metaMapTrail!.getFirst();
        setLastJump();
    }

    /// <summary>Others come one by one between plain ones, and the spring at the end.</summary>
    ModelFlashAnimation getRandomFx()
    {
        // The last place is decided before chance is asked. With ten heaps, 0 to 4 are plain
        // because the count must exceed 4, 5 is drawn from allAnims, and 9 is the end piece. After
        // a drawn heap other than STRUCT_0 comes a plain one; if the draw gives STRUCT_0 itself,
        // the next may be drawn again.
        if (nodeFx.Count >= game.TRAIL_LENGTH - 1) return FX_INDUSTRY_PART2_NODE_STRUCT_LAST;
        return nodeFx.Count > PLAIN && lastFx!.modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_0
            ? allAnims[MathFlash.floorInt(MathFlash.random() * allAnims.Length)] : FX_INDUSTRY_PART2_NODE_STRUCT_0;
    }

    void join(FxIndustryJunk heap, FxIndustryJunk next)
    {
        var (from, to) = (heap.metaMapTrail!.getLast()!, next.metaMapTrail!.getFirst()!);
        heap.lastLink = new MetaMapLink(from, to, true, true, true);
        map.metaMapGraph.graph.addLink(heap.lastLink);
        map.addJumpToList(from, to);
    }

    void setLastJump()
    {
        var (last, secured) = (lastFx!.metaMapTrail!.getLast()!, map.nodeSecured.getFirst()!);
        map.metaMapGraph.graph.addLink(new MetaMapLink(last, secured, false, true, false));
        // Kept in a field so destroyAll can take exactly this spring out before another trail adds
        // its own.
        spring = map.logicEnterNodes.addLogicEnternode(new LogicSpringFromNodes_Trash(map, last, secured)
        {
            callbackOnLeaving = new Callback(game.onEndGameplayStartSpring),
            callbackOnEndSpring = new Callback(game.onEndGameplay),
        });
    }

    public void startRolling() => nodeFx.ForEach(heap => heap.startRolling());

    public void move(float speed)
    {
        foreach (var heap in nodeFx)
            if (!heap.destroyed)
                heap.move(speed);
    }

    public bool isTouchingSomething(LogicMapIndustry_Part2_OneSaw saw)
    {
        foreach (var heap in nodeFx)
            if (heap.checkIfTouchSaw(saw))
                return true;
        return false;
    }

    public void recreate()
    {
        // The list must be empty first: getRandomFx counts it, and leftover heaps would make it
        // choose the end piece too early.
        destroyAll();
        constructTrail();
    }

    public void destroyAll()
    {
        map.removeJumps();
        if (spring != null) map.logicEnterNodes.removeLogicEnternode(spring);
        spring = null;
        foreach (var heap in nodeFx) heap.destroy();
        nodeFx.Clear();
    }
}

public class LogicMapIndustry_TrashGameplay_SawGroup
{
    public readonly LogicMapIndustry_Part2_TrashGameplay logicTrashGamePlay;
    public readonly List<LogicMapIndustry_Part2_OneSaw> logicSaws = [];

    public LogicMapIndustry_TrashGameplay_SawGroup(LogicMapIndustry_Part2_TrashGameplay game, MovieClip visual)
    {
        logicTrashGamePlay = game;
        for (var child = visual.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip clip)
                logicSaws.Add(game.logicMap.add(new LogicMapIndustry_Part2_OneSaw(this, clip)));
        enableAll(false);
    }

    public void enableAll(bool b) => logicSaws.ForEach(saw => saw.enabled = b);
    public void setSpeed(float factor) => logicSaws.ForEach(saw => saw.setSpeed(factor));
}

/// <summary>Goes round on its arm, cuts what comes, and ends the run of a hero.</summary>
public class LogicMapIndustry_Part2_OneSaw(LogicMapIndustry_TrashGameplay_SawGroup logicSawGroup, MovieClip visual) : ActorComponent
{
    const float REACH = 60;
    /// <summary>Whoever is so far behind its edge has slipped through all of them, and cannot run back.</summary>
    const float PAST = 240;
    const uint PAPER = 0xE3C9A0;

    /// <summary>Of its edge, in the world.</summary>
    public readonly Point pos = new();
    /// <summary>
    /// Drawn once per saw, x from 2 to 8 and y from 10 to 15, and kept as the base that setSpeed
    /// multiplies.
    /// </summary>
    readonly Point rotateSpeed = new(2 + 6 * r, 10 + 5 * r);
    EffectRotateUI effectRotate = null!;
    EffectShakeConstantUI shake = null!;
    LogicMovieClipSpeedModifier mcSpeed1 = null!, mcSpeed2 = null!;

    static float r => MathFlash.random();
    LogicMapIndustry_Part2_TrashGameplay game => logicSawGroup.logicTrashGamePlay;
    MovieClip edge => (MovieClip)visual.getChildByName("sawEdgeMc")!;

    public override void refresh()
    {
        base.refresh();
        // If refresh comes again, the effects are not added twice. setSpeed uses these fields, so
        // it must not be called before the first refresh.
        if (effectRotate != null) return;
        var map = game.logicMap.actor!;
        // Rounded up because frames count from 1: with 40 frames a draw of 0.51 gives 20.4, so
        // frame 21. The saws thus do not all start in step.
        visual.gotoAndPlay((int)MathF.Ceiling(r * visual.totalFrames));
        effectRotate = EffectRotateUI.addToActorAdvanced(map, visual, 50 + 30 * r, 20, rotateSpeed.x, rotateSpeed.y);
        shake = EffectShakeConstantUI.addToActorConstant(map, visual, 5, 5);
        shake.enabled = false;
        mcSpeed1 = map.addComponent(new LogicMovieClipSpeedModifier(visual));
        mcSpeed2 = map.addComponent(new LogicMovieClipSpeedModifier(edge));
    }

    public override void update()
    {
        base.update();
        // pos is renewed first, since the scraps and the distance to the hero need the present
        // place of the edge.
        CameraFlashContainers.instance.placeInWorld(edge, pos);
        shake.enabled = game.logicTrashGroup.isTouchingSomething(this);
        if (shake.enabled) createParticle();
        var hero = game.logicMap.actorMapLogic.heroCursor;
        // Squares are compared to spare the root. A hero 36 across and 48 down is exactly 60 away
        // and not yet caught; with the edge at x 1000, one at 759 is too far behind and one at 760
        // is not.
        if (MyMath.distSquared(pos.x, pos.y, hero.px, hero.py) < REACH * REACH || hero.px < pos.x - PAST) game.rewind();
    }

    void createParticle()
    {
        var scrap = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, ENEMY_SQUARE_ANIM, pos.x + 60 * r - 30, pos.y + 60 * r - 10);
        scrap.renderComponent!.animView.setScale(0.5f + 0.5f * r);
        // it is only paper
        Utils.setColorOknar(scrap.renderComponent.animView.anim, PAPER);
        var physic = scrap.addPhysic();
        (physic.vx, physic.vy, physic.gravY) = (10 + 5 * r, -15 - 5 * r, 1);
        LogicRotate.addToActor(scrap);
        LogicFadeInAlphaToDestroy.addToActor(scrap).wait = 15;
    }

    public void setSpeed(float factor)
    {
        // Multiplies the drawn base, not the current speed, so a factor of 0.5 given twice still
        // means half speed.
        mcSpeed1.currentPlaySpeed = mcSpeed2.currentPlaySpeed = factor;
        (effectRotate.speedRotX, effectRotate.speedRotY) = (rotateSpeed.x * factor, rotateSpeed.y * factor);
    }
}

public class LogicMapIndustry_TrashGameplay_Convoyeur
{
    /// <summary>
    /// The SPEED_NORMAL at which a factor of 1 plays the rails at 1; with a SPEED_NORMAL of 3.2
    /// they would play at 0.5.
    /// </summary>
    const float USUAL = 6.4f;

    readonly LogicMapIndustry_Part2_TrashGameplay game;
    readonly LogicGotoFrame logicGotoFrame;
    readonly LogicMovieClipSpeedModifier rail0, rail1;

    public LogicMapIndustry_TrashGameplay_Convoyeur(LogicMapIndustry_Part2_TrashGameplay game, MovieClip visual)
    {
        this.game = game;
        logicGotoFrame = game.logicMap.actor!.addComponent(new LogicGotoFrame(1, visual));
        (rail0, rail1) = (rail("rail0Mc"), rail("rail1Mc"));

        LogicMovieClipSpeedModifier rail(string name) =>
            game.logicMap.actor.addComponent(new LogicMovieClipSpeedModifier((MovieClip)visual.getChildByName(name)!) { currentPlaySpeed = 0 });
    }

    public void startRolling()
    {
        LogicMapIndustry.playOnce(logicGotoFrame);
        rail0.currentPlaySpeed = rail1.currentPlaySpeed = 1;
    }

    public void setSpeed(float factor) => rail0.currentPlaySpeed = rail1.currentPlaySpeed = game.SPEED_NORMAL / USUAL * factor;
    public void stop() => rail0.currentPlaySpeed = rail1.currentPlaySpeed = 0;
}

/// <summary>The view stays at one height, and never goes further back than the saws.</summary>
public class LogicMapIndustry_TrashGameplay_Cam(LogicMapIndustry_Part2_TrashGameplay game) : ActorComponent
{
    const float BACK = 150, ABOVE = 239, WIDE = 0.85f;

    readonly LogicMapCavernCamBreath logicCamBreath = new();

    FollowActorComponent follow => game.logicMap.camera.follow;

    public override void start()
    {
        base.start();
        // Switched off until startGamePlay, which has to come after start, or this line would
        // disable the breath again.
        actor!.addComponent(logicCamBreath).enabled = false;
    }

    public void startGamePlay()
    {
        var trail = game.logicMap.mcTrailRef;
        follow.minX = trail.x - BACK;
        // Equal limits leave the camera no room up or down. maxX is not touched, so the way to the
        // right stays as it was.
        follow.minY = follow.maxY = trail.y - ABOVE;
        game.logicMap.camera.quickZoom(WIDE);
        logicCamBreath.enabled = true;
        logicCamBreath.dist.setTo(50, 20);
        logicCamBreath.startBreath();
    }

    public void stop()
    {
        // Opens the limits again with fixed numbers, not with those from before startGamePlay; the
        // zoom is left as it is.
        logicCamBreath.stopBreath();
        (follow.minX, follow.maxX, follow.minY, follow.maxY) = (-1900, 5800, -2700, 4000);
    }
}

/// <summary>Somebody looks for them while they run.</summary>
public class LogicMapIndustry_TrashGameplay_HelicoRescue
{
    readonly LogicGotoFrame logicGoto;

    public LogicMapIndustry_TrashGameplay_HelicoRescue(LogicMapIndustry_Part2 map)
    {
        logicGoto = map.drive("animHelicoRescue");
        logicGoto.hideAtStart();
    }

    public void startAnim()
    {
        logicGoto.playFromStart();
        logicGoto.invisibleOnFirstFrame = true;
    }

    public void reset() => logicGoto.hideAtStart();
}

/// <summary>It catches them all, and they hug until it is dizzy.</summary>
public class LogicMapIndustry_TrashGameplay_HelicoRescueEnd
{
    /// <summary>
    /// One table serves every instance, so the last cue gets its scene as an argument and reads
    /// onHug from it when it fires.
    /// </summary>
    static readonly Cues<LogicMapIndustry_TrashGameplay_HelicoRescueEnd> RESCUE = new(MAP_INDUSTRY_PART2, "helicoEnd")
    {
        { 6, SFX_YUB_INDUSTRY_HELICO_RESCUE_PLAYER },
        { 42, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 75, SFX_YUB_INDUSTRY_PART2_HUG },
        { 203, SFX_YUB_INDUSTRY_PART2_HUG2 },
        { 230, scene => scene.onHug?.Invoke(), Cue.OrPast },
    };

    readonly MapClip rescue;
    Action? onHug;

    public LogicMapIndustry_TrashGameplay_HelicoRescueEnd(LogicMapIndustry_Part2 map) => rescue = new(map, RESCUE, this);

    public void startAnim(Action onHug, Action onEnd)
    {
        this.onHug = onHug;
        rescue.play(() =>
        {
            rescue.finish(false);
            rescue.giveBack();
            onEnd();
        });
    }
}

/// <summary>At the end of the belt: up, in an arc, to where it is safe.</summary>
public class LogicSpringFromNodes_Trash : LogicThrowFromNode
{
    readonly MapSpring spring;
    LogicRotate? logicRotate;
    public Callback? callbackOnLeaving, callbackOnStartSpring, callbackOnEndSpring;

    public LogicSpringFromNodes_Trash(LogicMap map, MetaMapNode node, MetaMapNode targetNode) : base(node, targetNode)
    {
        spring = new MapSpring(map, node);
        // Takes away the landing node's neighbour below, so down leads nowhere from there.
        targetNode.down = MetaMapNode.NULL_NODE;
    }

    /// <summary>The arrow over it was clicked.</summary>
    public override void onAction() => getLogicMap().logicNavigateInMap.selectNode(targetNode);

    protected override void leave()
    {
        spring.press(SpringUp);
        callbackOnLeaving?.call();
    }

    void SpringUp()
    {
        // Smaller y is higher, so Min takes the higher peak: from 300 the arc rises to 275 at
        // least, and to 200 if targetNode.y - HIGHER is 200.
        var top = MathF.Min(hero.py - 25, targetNode.y - HIGHER);
        hero.addComponent(new LogicArcMove
        {
            prctEase = STEP,
            startX = hero.px,
            startY = hero.py,
            maxY = top,
            landX = targetNode.x,
            landY = targetNode.y,
            callbackOnEnd = new Callback(onLand),
        });
        logicRotate = LogicRotate.addToActor(hero);
        callbackOnStartSpring?.call();
    }

    void onLand()
    {
        // The turning stops before the rotation is set to 0, or it could tilt the hero again after
        // landing.
        logicRotate?.destroyAndRemoveFromActor();
        hero.renderComponent!.animView.rotation = 0;
        getLogicMap().release(spring);
        callbackOnEndSpring?.call();
    }
}
