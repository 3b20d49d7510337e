/*
 * Builds a map of six node trails joined by jumps, springs, three platform paths and a lava chain,
 * and sets a plant to chase the hero along it. The start method checks the clips, then builds the
 * graph, the sea and the animated parts, in an order that later parts rely on. The plant appears
 * when its fall ends, or at once if the second level is past. From then on it cycles through
 * jumpTo, fly, land and rest, choosing each node by the hero's side. A catch puts both back to a
 * checkpoint through a rewind, during which the plant's own update stands still.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

// An older way up the mountain, on which a plant hops after the hero. No map uses it now, and without its clips it does nothing.

public class LogicMapVolcan_Part2_old : LogicMap
{
    const uint BGColor = 0x1A0A10;
    const int LEVEL = 10, LIDS = 6, ROWS = 12;
    const float LOWEST_VIEW = 1575;

    static readonly string[] BACKGROUNDS = ["FX_VOLCAN_PART2_BG_01", "FX_VOLCAN_PART2_BG_02", "FX_VOLCAN_PART2_BG_03", "FX_VOLCAN_PART2_BG_05"];

    /// <summary>
    /// Every path that must lead to a MovieClip before anything is built. The rows come from one
    /// running number: 13 gives 13 / 12 + 1 = 2 and 13 % 12 + 1 = 2, so
    /// Platform_Path_02&gt;Row02&gt;Row02_1, and the last, 35, gives row 12 of path 3.
    /// </summary>
    static readonly string[] CLIPS =
    [
        "waterContainer", "GradientBG", "PlayerOnRock", "anim_PlayerJumpOnRock", "anim_PlatformDrown", "anim_BoomPoto", "anim_PlantFall", "anim_PlantJump",
        "mcFinalPos", "nodePart1_10", "nodePart2_4", "nodePart3_3", "nodePart4_1", "nodePart5_0", "nodePart6_6",
        .. Enumerable.Range(1, LIDS).SelectMany(i => new[] { $"Lava_Chain_0{i}_Node", $"Lava_Chain_0{i}>platformChain0{i}" }),
        .. Enumerable.Range(0, 3 * ROWS).Select(i => $"Platform_Path_0{i / ROWS + 1}>Row{i % ROWS + 1:00}>Row{i % ROWS + 1:00}_1"),
    ];

    /// <summary>
    /// The trails and the parts below are filled in by start, and only after its clip check, so
    /// they stay null when a clip is missing.
    /// </summary>
    public MetaMapNodeTrail nodePart1 = null!, nodePart2 = null!, nodePart3 = null!, nodePart4 = null!, nodePart5 = null!, nodePart6 = null!;
    public LogicMapVolcan_Part2_FloatingRock floatingRock = null!;
    public LogicMapVolcan_Part2_PlatformDrown platformDrown = null!;
    public LogicMapVolcan_Part2_BoomPoto boomPoto = null!;
    public PlatformPath platformPath_01 = null!, platformPath_02 = null!, platformPath_03 = null!;
    public LogicMapVolcan_Part2_PlantFall plantFall = null!;
    public LogicMapVolcan_Part2_PlantJump plantJump = null!;
    public LavaChain? lavaChain;
    public FxWaterMap fxWater = null!;

    /// <summary>
    /// Having entered the level last is enough, so coming back from it without completing it counts
    /// as past too.
    /// </summary>
    public static bool isPast(ModelStoryCheckpoint level) => progressOf(level).isCompleted() || story.lastEnteredSong.isEquals(level);

    public override void start()
    {
        base.start();
        FxBackground.setBackGroundColor(BGColor);
        if (!CLIPS.All(name => clip.getChildByPath(name) is MovieClip)) return;
        // The trails must exist before buildAnimations, which reads their first and last nodes.
        buildGraph();
        CameraFlashContainers.instance.mapBackVisual.addChildAt(get("GradientBG"), 0);
        fxWater = addSea("waterContainer", FX_MAP_WATER_SLICE_VOLCAN);
        buildAnimations();
        camera.follow.maxY = LOWEST_VIEW;
    }

    void buildGraph()
    {
        (nodePart1, nodePart2, nodePart3) = (trail(1), trail(2), trail(3));
        (nodePart4, nodePart5, nodePart6) = (trail(4), trail(5), trail(6));
        // Links 2-3, 3-4, 4-5 and 5-6 with jumps. Of these nodes only 3, 4 and 5 are hidden.
        for (var i = 2; i <= 5; i++)
        {
            addJumps(nodePart1.getAt(i)!, nodePart1.getAt(i + 1)!);
            if (i > 2) nodePart1.getAt(i)!.show(false);
        }
        injectSongInNode(nodePart1.getAt(LEVEL)!, VOLCAN_PART2_1, false);
        foreach (var spring in new[] { 2, 5 }) addSpring(nodePart6.getAt(spring)!, nodePart6.getAt(spring + 1)!);
        metaMapGraph.startingNode = nodePart1.getFirst();
    }

    MetaMapNodeTrail trail(int n) => createTrailOfNodeWithPrefix($"nodePart{n}_");

    void buildAnimations()
    {
        floatingRock = add(new LogicMapVolcan_Part2_FloatingRock(this));
        platformDrown = add(new LogicMapVolcan_Part2_PlatformDrown(this, get("anim_PlatformDrown")));
        platformPath_01 = path(new LogicMapVolcan_Part2_PlatformPath01(this, get("Platform_Path_01")), nodePart1, nodePart2);
        // Comes after platformPath_01, which it switches on and off.
        boomPoto = addScene(new LogicMapVolcan_Part2_BoomPoto(this));
        platformPath_02 = path(new LogicMapVolcan_Part2_PlatformPath02(this, get("Platform_Path_02")), nodePart2, nodePart3);
        platformPath_03 = path(new LogicMapVolcan_Part2_PlatformPath03(this, get("Platform_Path_03")), nodePart4, nodePart5);
        // Bridges the third and fourth trails, which no platform path joins. The callback looks up
        // plantJump when it is called, not here, so it may be written before the field is set on
        // the next line.
        lavaChain = new LavaChain(this, nodePart3.getLast()!, nodePart4.getFirst()!, 1, 3, 1, () => plantJump.CheckHeroArriveOnNode());
        plantJump = new LogicMapVolcan_Part2_PlantJump(this);
        // Comes last because its fall ends by showing plantJump and enabling paths 2 and 3.
        plantFall = add(new LogicMapVolcan_Part2_PlantFall(this));
    }

    PlatformPath path(PlatformPath path, MetaMapNodeTrail from, MetaMapNodeTrail to)
    {
        // The hero boards at the last node of one trail and gets off at the first node of the
        // next.
        path.SetEntryPoints(from.getLast()!);
        path.SetExitPoints(to.getFirst()!);
        return add(path);
    }

    public override void CreateMissingBG() => addPictures(clip, BACKGROUNDS, CameraFlashContainers.instance.fake3dVisual);

    public override void onEndTransition()
    {
        base.onEndTransition();
        // The chain is null when start stopped at its clip check.
        lavaChain?.Init();
    }

    public override void placeHeroOnStartingPoint()
    {
        // The first node serves until the first level is completed; after that, or if no graph was
        // built, the base class chooses the place.
        if (metaMapGraph.startingNode is { } node && !progressOf(VOLCAN_PART2_1).isCompleted()) logicNavigateInMap.quickPlaceHeroOnNode(node);
        else base.placeHeroOnStartingPoint();
    }
}

/// <summary>The hero drifts in on a rock, and jumps off.</summary>
public class LogicMapVolcan_Part2_FloatingRock : ActorComponent
{
    /// <summary>
    /// Distance per 1000 of delta time: a step of 20 moves the rock 50 * 20 / 1000 = 1 to the left.
    /// </summary>
    const float DRIFT = 50;
    const int LANDS = 34;

    readonly LogicMapVolcan_Part2_old map;
    readonly LogicGotoFrame jump;
    readonly MovieClip PlayerOnRock;
    /// <summary>
    /// An empty effect that the camera follows along with the rock, while the hero is hidden.
    /// </summary>
    readonly GameEffect camFollowActor = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, EMPTY, 0, 0);
    bool isFloating;

    public LogicMapVolcan_Part2_FloatingRock(LogicMapVolcan_Part2_old map)
    {
        (this.map, PlayerOnRock) = (map, map.get("PlayerOnRock"));
        jump = map.actor!.addComponent(new LogicGotoFrame(1, map.get("anim_PlayerJumpOnRock")) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        map.allBG.Add(camFollowActor);
    }

    public override void refresh()
    {
        base.refresh();
        PlayerOnRock.visible = isFloating = !LogicMapVolcan_Part2_old.isPast(VOLCAN_PART2_1);
        // Frame 1 and the last frame are both invisible, so the jump shows nothing before its time
        // nor after it.
        jump.quickGoto(isFloating ? 1 : jump.visualMc!.totalFrames);
        if (!isFloating) return;
        // This hold lasts until EndPlayerRock releases it, when the jump has reached frame 34.
        map.hold(this);
        map.showHero(false);
        map.camera.follow.actorToFollow = camFollowActor;
        map.logicCamStatic.enabled = false;
    }

    public override void update()
    {
        base.update();
        if (!isFloating) return;
        // The rock goes one unit per update towards the surface and rests within one unit of it.
        // With the surface at 400 and the rock at 397, it moves to 398, then 399, and stays.
        var up = map.fxWater.getYat(PlayerOnRock.x) - PlayerOnRock.y;
        // no wax, no waves
        if (MathF.Abs(up) is > 1 and < float.MaxValue / 2) PlayerOnRock.y += MathF.Sign(up);
        PlayerOnRock.x -= DRIFT * GameSpeed.getDeltaTime() / 1000;
        camFollowActor.setPos(PlayerOnRock.x, PlayerOnRock.y);
        if (PlayerOnRock.x > jump.visualMc!.x) return;
        // Reached when the rock has drifted as far left as the jump clip. Clearing isFloating
        // stops update, so the jump is started only once.
        PlayerOnRock.visible = isFloating = false;
        (jump.frame, jump.callbackOnReach) = (LANDS, new Callback(EndPlayerRock));
    }

    /// <summary>
    /// Undoes what refresh set up: the clip goes to its invisible last frame as the real hero
    /// appears, and the camera follows the hero again.
    /// </summary>
    void EndPlayerRock()
    {
        jump.quickGoto(jump.visualMc!.totalFrames);
        map.release(this);
        map.showHero();
        map.camera.followHero();
        map.logicCamStatic.enabled = true;
    }
}

/// <summary>The first level opens the first platforms.</summary>
public class LogicMapVolcan_Part2_BoomPoto(LogicMapVolcan_Part2_old map) : LogicCompleteNode
{
    readonly LogicGotoFrame boom = map.actor!.addComponent(new LogicGotoFrame(1, map.get("anim_BoomPoto")));

    static MetaSongProgress level => LogicMapVolcan_Part2.levelOf(VOLCAN_PART2_1);

    public override void refresh()
    {
        base.refresh();
        // A level completed just now does not count yet, so the path stays closed until
        // checkNewlyComplete has played the explosion to its end.
        map.platformPath_01.enabled = level.isCompletedButNotNew();
        boom.quickGoto(map.platformPath_01.enabled ? boom.visualMc!.totalFrames : 1);
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        boom.setFrameToLast();
        boom.callbackOnReach = new Callback(() => map.platformPath_01.enabled = true);
    }
}

/// <summary>A plant falls, platforms drown, and it comes after the hero.</summary>
public class LogicMapVolcan_Part2_PlantFall : ActorComponent
{
    const int FALLS = 4;

    readonly LogicMapVolcan_Part2_old map;
    readonly LogicGotoFrame fall;

    public LogicMapVolcan_Part2_PlantFall(LogicMapVolcan_Part2_old map)
    {
        this.map = map;
        fall = map.actor!.addComponent(new LogicGotoFrame(1, map.get("anim_PlantFall")) { invisibleOnLastFrame = true });
        map.at(map.nodePart2.getAt(FALLS)!, reached: ArriveToPlantFall);
    }

    public override void refresh()
    {
        base.refresh();
        var isOver = LogicMapVolcan_Part2_old.isPast(VOLCAN_PART2_2);
        // If the second level is past, the fall is skipped and its outcome applied at once.
        fall.quickGoto(isOver ? fall.visualMc!.totalFrames : 1);
        if (isOver) PlantFinishFalling();
    }

    void ArriveToPlantFall()
    {
        // Reaching the node again does nothing while the fall is running, which the callback
        // tells, or once the plant is there.
        if (map.plantJump.isShown || fall.callbackOnReach != null) return;
        fall.setFrameToLast();
        fall.callbackOnReach = new Callback(PlantFinishFalling);
        map.platformDrown.DrownPlatforms();
    }

    void PlantFinishFalling()
    {
        map.plantJump.ShowPlantJump(true);
        map.platformPath_02.enabled = map.platformPath_03.enabled = true;
    }
}

/// <summary>Whoever is caught begins again at the last checkpoint.</summary>
public class LogicMapVolcan_Part2_PlantJump : GameEffect
{
    const float ARC = 75, EASE = 0.03f, NEAR = 300, FAR = 500, FURTHER = 1000, RESTS = 2, AWAY = -10000, CAMERA = 0.1f, CAMERA_IN_REWIND = 0.0001f;

    readonly LogicMapVolcan_Part2_old map;
    readonly MetaMapNode FinalPos;
    readonly Point initialPosition;
    /// <summary>
    /// firstNodeToGo is where the chase begins, gotoNode the goal of the present jump, and
    /// currentNode the node last landed on, null until the first landing.
    /// </summary>
    MetaMapNode? firstNodeToGo, gotoNode, currentNode;
    LogicArcMove? logicArcMove;
    /// <summary>
    /// Phase 0 waits for the first node, 1 chases, and -1 leaves for FinalPos. LavaChainNode is an
    /// index into the chain's nodes. CheckPoint goes from 0 to 2 and decides where a catch puts
    /// both back.
    /// </summary>
    int phase, LavaChainNode, CheckPoint;
    /// <summary>
    /// jumping stays true from jumpTo until rest, so it covers the take-off and landing animations
    /// as well as the flight.
    /// </summary>
    bool jumping, InLavaChain, InRewind, canBeSlowedDown;
    float waitBetweenMove, delayBetweenMove;

    public bool isShown { get; private set; }
    Hero hero => map.actorMapLogic.heroCursor;

    public LogicMapVolcan_Part2_PlantJump(LogicMapVolcan_Part2_old map)
    {
        (this.map, FinalPos) = (map, map.createHidden("mcFinalPos", map.get("mcFinalPos")));
        var place = map.get("anim_PlantJump");
        initialPosition = new Point(place.x, place.y);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, ANIM_EVILPLANT_IDLE);
        setPos(place.x, place.y);
        ShowPlantJump(false);
        map.allBG.Add(this);
        map.at(map.nodePart4.getFirst()!, reached: () => delayBetweenMove = 0);
        // A catch can come from either side: this asks when the hero arrives, and land asks when
        // the plant does.
        map.logicNavigateInMap.callbackArriveToNode = new Callback(() => CheckHeroArriveOnNode());
    }

    public void ShowPlantJump(bool b)
    {
        isShown = b;
        if (renderComponent!.animView.anim is { } anim) anim.visible = b;
    }

    public void InitFirstNode(MetaMapNode firstNode) => firstNodeToGo = firstNode;

    public override void update()
    {
        base.update();
        if (destroyed || InRewind || !isShown) return;
        // Between flights the plant is set on its node again each update, so it goes along when
        // the node moves.
        if (logicArcMove == null && currentNode != null) setPos(currentNode.x, currentNode.y);
        if (jumping) return;
        // Y grows downwards, so the plant waits until the node is less than 300 above it. From y
        // 1000 it leaps at a node at 800, since 1000 < 1100, but not at one at 600.
        if (phase == 0 && firstNodeToGo != null && py < firstNodeToGo.y + NEAR)
        {
            phase = 1;
            jumpTo(firstNodeToGo);
        }
        else if (phase == 1 && (waitBetweenMove -= GameSpeed.getDeltaTime() / 1000) <= 0)
        {
            // The wait is counted in seconds and only at rest, as jumping returns earlier. A delay
            // of 0 means a leap on the next update. If no way is open, jumpTo ignores the null and
            // the search is repeated after the wait.
            jumpTo(nextNode());
            waitBetweenMove = canBeSlowedDown ? delayBetweenMove : 0;
        }
    }

    MetaMapNode? nextNode()
    {
        if (currentNode is not { } at) return null;
        var isLeft = hero.px < px;
        // On the chain the index goes up towards a hero on the right and down towards one on the
        // left. At index 0 with the hero on the left, the graph below is searched instead, which
        // lets the plant step off the chain.
        if (InLavaChain && (!isLeft || LavaChainNode > 0)) return map.lavaChain!.allLavaChainNode[LavaChainNode += isLeft ? -1 : 1].node;
        // The hero's side is tried first, then up, then the other side. The first neighbour with
        // an enabled link wins, and null comes back if there is none.
        MetaMapNode[] ways = isLeft ? [at.left, at.up, at.right] : [at.right, at.up, at.left];
        return ways.FirstOrDefault(way => !way.isNull && map.metaMapGraph.hasLinkEnabledBetween(at, way));
    }

    void jumpTo(MetaMapNode? node)
    {
        if (node == null) return;
        (gotoNode, jumping) = (node, true);
        play(ANIM_EVILPLANT_JUMP, fly);
    }

    /// <summary>What it was about to do when time ran back is forgotten.</summary>
    void play(ModelFlashAnimation anim, Action onEnd)
    {
        renderComponent!.setAnimFromBeginning(anim);
        renderComponent.animView.addEndCallback(new Callback(() =>
        {
            // The flags are read when the animation ends, not when it starts. A catch in between
            // thus drops the coming fly or rest, and RewindFinished clears jumping in its place.
            if (!InRewind && !destroyed) onEnd();
        }));
    }

    void fly()
    {
        renderComponent!.setAnim(ANIM_EVILPLANT_IDLEAIR);
        // The distance to the hero sets the speed: over 1000 doubles it and over 500 gives 1.5. A
        // hero 600 across and 800 down is exactly 1000 away, so 1.5 applies. The last leap, in
        // phase -1, keeps to 1.
        var (goal, distance) = (gotoNode!, MathF.Sqrt((hero.px - px) * (hero.px - px) + (hero.py - py) * (hero.py - py)));
        var arc = logicArcMove = addComponent(LogicArcMove.create(px, py, goal.x, goal.y, ARC));
        (arc.prctEase, arc.speedMult) = (EASE, phase < 0 ? 1 : distance > FURTHER ? 2 : distance > FAR ? 1.5f : 1);
        // The goal may move during the flight, so the landing point is taken from it anew at each
        // update of the arc.
        arc.updateCallback = new Callback(() => (arc.landX, arc.landY) = (goal.x, goal.y));
        arc.callbackOnEnd = new Callback(land);
    }

    void land()
    {
        (logicArcMove, currentNode) = (null, gotoNode);
        play(ANIM_EVILPLANT_LAND, rest);
        // Certain nodes change the chase. On the third trail they start the pauses, set checkpoint
        // 1 or enter the chain at index 0; the first node of the fourth trail ends pauses and
        // chain and sets checkpoint 2.
        if (currentNode == map.nodePart3.getAt(2)) (delayBetweenMove, CheckPoint, InLavaChain) = (RESTS, 1, false);
        else if (currentNode == map.nodePart3.getFirst()) canBeSlowedDown = true;
        else if (currentNode == map.nodePart3.getAt(3)) (InLavaChain, LavaChainNode) = (true, 0);
        else if (currentNode == map.nodePart4.getFirst()) (canBeSlowedDown, InLavaChain, CheckPoint) = (false, false, 2);
        // The catch is tested first, so a plant that lands on the hero here rewinds instead of
        // leaving. In phase -1 it can no longer catch anyone.
        if (phase > 0 && !CheckHeroArriveOnNode() && currentNode == map.nodePart5.getFirst()) phase = -1;
    }

    void rest()
    {
        renderComponent!.setAnim(ANIM_EVILPLANT_IDLE);
        // Must be cleared before jumpTo sets it again for the last leap; the other way round, the
        // plant would count as idle in mid-air.
        jumping = false;
        if (currentNode == FinalPos) destroy();
        else if (phase < 0) jumpTo(FinalPos);
    }

    /// <summary>True if it has caught the hero.</summary>
    public bool CheckHeroArriveOnNode()
    {
        // No catch happens before the chase, in flight, on the way out or during a rewind.
        if (destroyed || InRewind || phase <= 0 || logicArcMove != null) return false;
        if (currentNode == null || map.logicNavigateInMap.currentNode != currentNode) return false;
        // Set before the hero is moved, so that an arrival reported by that move cannot count as
        // another catch.
        InRewind = true;
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, HERO_DIE_ANIM, hero.px, hero.py);
        map.showHero(false);
        map.hold(this);
        // Update returns early while InRewind is set, so the plant stays out of sight there until
        // RewindFinished places it.
        setPos(AWAY, AWAY);
        // Checkpoint 0 runs back the second path and 2 the third. Checkpoint 1 has no path, so its
        // rewind gets no rows and a distance of 0.
        var path = CheckPoint == 0 ? map.platformPath_02 : CheckPoint == 2 ? map.platformPath_03 : null;
        // The rows and the chain let go of the hero before it is placed on the checkpoint's node.
        path?.allRows.ForEach(row => row.HeroStopFollowNode());
        map.lavaChain!.RemoveHeroFollow();
        map.logicNavigateInMap.quickPlaceHeroOnNode(
            CheckPoint == 0 ? map.nodePart2.getLast()! : CheckPoint == 1 ? map.nodePart3.getAt(2)! : map.nodePart4.getFirst()!);
        map.camera.followHero();
        map.camera.follow.easeX = map.camera.follow.easeY = CAMERA_IN_REWIND;
        map.camera.enabled = map.logicCamStatic.enabled = false;
        LogicRewind_Volcan.addToActor(
            this, map, new Callback(RewindFinished), path == null ? [] : [.. path.allRows.Select(row => row.rowVisual)], path?.rewindDistance ?? 0);
        return true;
    }

    /// <summary>
    /// Puts the plant back into the state its checkpoint calls for. At 0 it waits in phase 0, and
    /// since firstNodeToGo is forgotten, it stays until InitFirstNode is called again. At 1 and 2
    /// it chases at once, because waitBetweenMove is 0; at 1 a pause of 2 seconds follows each
    /// later leap.
    /// </summary>
    void RewindFinished()
    {
        map.release(this);
        map.showHero();
        map.camera.follow.easeX = map.camera.follow.easeY = CAMERA;
        map.platformPath_02.rewindDistance = map.platformPath_03.rewindDistance = 0;
        renderComponent!.setAnim(ANIM_EVILPLANT_IDLE);
        (InRewind, jumping, waitBetweenMove, LavaChainNode, firstNodeToGo) = (false, false, 0, 0, null);
        (phase, InLavaChain, canBeSlowedDown, delayBetweenMove) = (CheckPoint == 0 ? 0 : 1, CheckPoint == 2, CheckPoint == 1, CheckPoint == 1 ? RESTS : 0);
        // The plant starts behind the hero: on the first node of the third trail when the hero is
        // further along it, on its last when the hero is on the fourth. With no node, it goes back
        // to where its clip stood.
        currentNode = CheckPoint == 0 ? null : CheckPoint == 1 ? map.nodePart3.getFirst() : map.nodePart3.getLast();
        setPos(currentNode?.x ?? initialPosition.x, currentNode?.y ?? initialPosition.y);
    }
}
