/*
 * Builds the paradise map and starts it at the right place. start makes the graph, then the
 * scenes, then the water, because scenes are given nodes and links, and the rain is given the
 * water. placeHeroOnStartingPoint and onEndTransition then choose between the opening and a saved
 * feastNode. Camera and zoom are switched off in start, and ParadiseFinishAppear gives them back.
 * What was put outside the actor or the map clip is taken down by hand in destroy.
 */
namespace Qvx.Game;

/// <summary>
/// The feast: one long way without a level. The hero walks from scene to scene and starts the next one with a button; from the dinner bell on the
/// story plays by itself, until the harp tree is gone. Whoever leaves on the way goes on behind the last long scene.
/// </summary>
public partial class LogicMapParadise : LogicMap
{
    /// <summary>
    /// Places in the nodeParadise trail. ISLAND, PLANT and BELL are also the values of feastNode
    /// from which a saved feast goes on, so changing them changes what a save means.
    /// </summary>
    const int RETURN = 4, SLIDE = 7, ISLAND = 8, PLANT = 10, THROWN = 13, BELL = 21;
    const float LOWEST_VIEW = 200, WATER_HEIGHT = 25;
    /// <summary>The isle opens as soon as the sea is there.</summary>
    const int OUT_OF_LIGHT = 50;

    public MetaMapNodeTrail nodeParadise = null!;
    public MetaMapNode nodeReturn = null!;
    MetaMapLink linkReturn = null!;

    // the scenes, in the order of the story
    public LogicMapParadise_ParadiseAppear paradiseAppear = null!;
    /// <summary>An older beginning; this map does without it.</summary>
    public LogicMapParadise_FriendWaitFollow? friendWaitFollow;
    /// <summary>
    /// Null until ActivateFollowFriend is called with 0; its calls with other numbers rely on the
    /// friend being there.
    /// </summary>
    public LogicMapParadise_FriendFollow? friendFollow;
    public LogicMapParadise_FriendSlide friendSlide = null!;
    public LogicMapParadise_FriendIdleWater friendIdleWater = null!;
    public LogicMapParadise_FriendReturnOnGround friendReturnGround = null!;
    public LogicMapParadise_OpenPlant openPlant = null!;
    public LogicMapParadise_ActivateBoss activateBoss = null!;
    public LogicMapParadise_BossAppear bossAppear = null!;
    public LogicMapParadise_Bridge bridge = null!;
    public LogicMapParadise_PlantGetPunched plantPunched = null!;
    public LogicMapParadise_FriendReturnOnGround2 friendReturnGround2 = null!;

    // what runs beside them
    public LogicMapParadise_Music logicMusic = null!;
    public LogicMapParadise_Firework logicFirework = null!;
    public LogicMapParadise_MusicBy logicMusicByFx = null!;
    public LogicMapParadise_DesignBy logicDesignByFx = null!;
    public LogicMapParadise_BossBreakTree logicBreakTree = null!;
    public LogicMapParadise_OptimizeVisible logicOptimize = null!;
    public FxWaterMapParadise fxWater = null!;
    public LogicMapParadiseMeteorRain logicMeteor = null!;
    public LogicMapVolcan_Entry_Rain logicRain = null!;
    public LogicMapParadiseBGColor logicBG = null!;
    public MovieClip cavernMC = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    /// <summary>
    /// CreateMissingBG fills night and back; night has to be there before buildAnimations.
    /// </summary>
    DisplayObject night = null!;
    MovieClip back = null!;

    public MetaMapNode node(int i) => nodeParadise.getAt(i)!;

    public override void start()
    {
        base.start();
        buildGraph();
        buildAnimations();
        buildWater();
        logicCamStatic.canZoom = false;
        releaseCamera();
        actorMapLogic.transitionWait = OUT_OF_LIGHT;
        camera.follow.maxY = LOWEST_VIEW;
        logicCamBreath = actor!.addComponent(new LogicMapCavernCamBreath());
        logicCamBreath.setForNormal();
    }

    void buildGraph()
    {
        nodeParadise = createTrailOfNodeWithPrefix(nameof(nodeParadise));
        // Leaves out nodes 3 to 7: the first three and those from ISLAND on are hidden, though
        // they remain in the trail.
        for (var i = 0; i < nodeParadise.nodes.length; i++)
            if (i is < 3 or >= ISLAND)
                node(i).show(false);
        // Shuts the link from 7 to 8, so the hero cannot walk on from the slide to the isle yet.
        openWay(SLIDE, false);
        // For a fresh start; placeHeroOnStartingPoint puts a saved node in its place.
        metaMapGraph.startingNode = node(0);
        nodeReturn = createAndAddNode(nameof(nodeReturn));
        nodeReturn.show(false);
        // A side way off node 4: down leads to nodeReturn, up or left leads back.
        // friendReturnGround2 later gets both node and link.
        linkReturn = new MetaMapLink(node(RETURN), nodeReturn, false, false, false);
        node(RETURN).down = nodeReturn;
        nodeReturn.up = nodeReturn.left = node(RETURN);
        metaMapGraph.graph.addLink(linkReturn);
    }

    /// <summary>From a node to the next one.</summary>
    public void openWay(int from, bool b) => metaMapGraph.enableLinkBetweenNode(node(from), node(from + 1), b);

    void buildAnimations()
    {
        paradiseAppear = add(new LogicMapParadise_ParadiseAppear(get("anim_OpenParadise"), this));
        logicFirework = add(new LogicMapParadise_Firework { enabled = false });
        logicMusicByFx = add(new LogicMapParadise_MusicBy(this, get("anim_musicBy")) { enabled = false });
        logicDesignByFx = add(new LogicMapParadise_DesignBy(this, get("anim_designBy")));
        logicBreakTree = add(new LogicMapParadise_BossBreakTree(this, get("animBrokeTree")) { enabled = false });
        logicOptimize = add(new LogicMapParadise_OptimizeVisible(this));
        get("anim_Friend_FollowYou").visible = false;
        friendSlide = add(new LogicMapParadise_FriendSlide(this, get("anim_Friend_Slide"), get("slideBtn")));
        // Not added to the actor like its neighbours, so destroy has to end it separately.
        friendIdleWater = new LogicMapParadise_FriendIdleWater(this, get("anim_Friend_Idle_Water"));
        friendReturnGround = add(new LogicMapParadise_FriendReturnOnGround(this));
        openPlant = add(new LogicMapParadise_OpenPlant(this, get("anim_OpenPlant"), get("openPlantBtn")));
        cavernMC = get("Cavern");
        // The cavern moves to another layer and leaves the map clip, so its children are looked up
        // through inCavern.
        CameraFlashContainers.instance.backFxVisual.addChild(cavernMC);
        activateBoss = add(new LogicMapParadise_ActivateBoss(this, inCavern("anim_Triangle_ActivateBoss"), inCavern("activateBossBtn")));
        // goOnAt only goes forward: coming from 10 it stores 21 and saves, while a later visit at
        // 21 does nothing.
        at(bellNode, reached: () => goOnAt(BELL));
        bossAppear = add(new LogicMapParadise_BossAppear(this, cavernMC));
        bridge = add(new LogicMapParadise_Bridge(get("BridgeToBreak")));
        plantPunched = add(new LogicMapParadise_PlantGetPunched(this, get("anim_PlantGetPunched"), get("anim_Friend_SaveYou")));
        friendReturnGround2 = add(new LogicMapParadise_FriendReturnOnGround2(this, get("anim_Friend_BackOnGround2"), nodeReturn, linkReturn));
        logicBG = add(new LogicMapParadiseBGColor { night = night });
        logicMusic = add(new LogicMapParadise_Music(this));
        if (VersionInfo.isDebug && DEBUG_QUICKSLIDE) paradiseAppear.skipToEnd();
    }

    MovieClip inCavern(string name) => (MovieClip)cavernMC.getChildByName(name)!;

    void buildWater()
    {
        var place = get("waterContainer");
        // The sea takes its left edge and width from a place in the map. Meteors and rain are made
        // after it because both get it; they stay off until onCrashPlayer.
        fxWater = new FxWaterMapParadise(CameraFlashContainers.instance.fake3dVisual, false, WATER_HEIGHT, WATER_HEIGHT)
        {
            waterSliceId = ModelFlashAnimationEnum.FX_MAP_WATER_SLICE_PARADISE,
            bounds = new Rectangle(place.x, 0, place.width, 0),
            revolutionWidth = 10,
            revolutionHeight = 15,
        };
        fxWater.setPos(place.x, place.y);
        logicMeteor = add(new LogicMapParadiseMeteorRain(fxWater) { enabled = false });
        logicRain = add(new LogicMapVolcan_Entry_Rain(fxWater) { enabled = false });
    }

    /// <summary>A scene brings a camera of its own.</summary>
    public void releaseCamera() => logicCamStatic.enabled = camera.enabled = camera.follow.enabled = false;

    /// <summary>The map opens: what earlier visits have built stands there already.</summary>
    public override void placeHeroOnStartingPoint()
    {
        // A feastNode of 8, 10 or 21 must become the starting node before the base places the
        // hero. skipToNode must follow, since it puts the friend beside the hero's position. At 8
        // the plant is still to open; from 10 on openPlant is skipped as well.
        if (isGoingOn) metaMapGraph.startingNode = node(story.feastNode);
        base.placeHeroOnStartingPoint();
        if (isGoingOn) skipToNode(story.feastNode);
    }

    public override void onEndTransition()
    {
        base.onEndTransition();
        if (DEBUG_hasQuickStart()) return;
        // The hero was set down here and did not walk, so the reach is triggered by hand for the
        // node's logics to run.
        if (isGoingOn) logicEnterNodes.triggerReachNode(node(story.feastNode));
        else paradiseAppear.CheckInitialAnimation();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // back hangs in the shared container and not in the map clip, so it is taken out on its
        // own.
        back.removeFromParent();
        fxWater.destroy();
        friendFollow?.destroy();
        friendIdleWater.destroy();
        foreach (var scene in new ActorComponent?[]
        {
            paradiseAppear, friendWaitFollow, friendSlide, friendReturnGround, openPlant, activateBoss, bossAppear, bridge, plantPunched,
            friendReturnGround2, logicMusic,
        })
            scene?.destroyAndRemoveFromActor();
    }
}
