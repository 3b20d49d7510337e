/*
 * Builds the map that leads to the volcano and keeps its parts together. start makes the graph,
 * the wax, the scenes and the boat in that order: scenes ask for links the graph has made, and the
 * rain is given the wax. Node handlers and scenes then drive the story, while update moves the
 * gradient with the view and watches the plants for splashes. What the player sees at the start
 * depends on isBossReached, which chooses between music and rain. At the end a small helper can
 * close the way between two islands.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The way to the mountain: isles in a sea of hot wax, a boat made of what the feast has left, a race over the wax, and the foot of the volcano.
/// What there is follows from the levels that were won; the map keeps nothing else.
/// </summary>
public partial class LogicMapVolcan_Entry : LogicMap
{
    /// <summary>The first nodes are part of the picture.</summary>
    const int DRAWN = 6;
    /// <summary>
    /// Places in the trails: BOAT_PORT counts along the islands, BEFORE_PYLON and TUNNEL along the
    /// mountain. They have to follow if nodes are added to the map.
    /// </summary>
    const int BOAT_PORT = 15, BEFORE_PYLON = 2, TUNNEL = 4;
    const uint BGColor = 0x0A0F10;
    const float BOAT_STARTS = -3550, WAX_ENDS = 4000, SHORE = 200;
    /// <summary>The wax washes round the mountain, as far as one sees from there.</summary>
    const float WAX_BEYOND = 3000;
    const float BEHIND_TUNNEL = 300, BOAT_SWIMS = -34;
    /// <summary>How low the middle of the view may get, on foot and in scenes.</summary>
    public const float LOWEST_VIEW = -50, LOWEST_VIEW_OF_SCENES = 2000;

    /// <summary>For developers: near the end of the ride, or behind it.</summary>
    public static bool DEBUG_BoatToEnd, DEBUG_BoatToEndAfter;

    public MetaMapNodeTrail nodeIsland = null!, nodeMountain = null!;
    public MetaMapNode nodeLavaBurn = null!, nodeIslandLevel1 = null!, nodeIslandSpring = null!, nodeMountainBoss = null!;
    public MetaMapNode node_ConstructBoat = null!, nodeBoatSpawn = null!;
    public LogicSpringOnPlace springOnPlace = null!;
    public LogicJumpFromNodes jumpToLevel1 = null!;

    // the scenes, in the order of the story
    public LogicMapVolcan_Entry_Intro intro = null!;
    public LogicMapVolcan_Entry_FriendIntro friendIntro = null!;
    public LogicMapVolcan_Entry_Level1Bridge level1Bridge = null!;
    public LogicMapVolcan_Entry_BoatConstruction boatConstruction = null!;
    public LogicMapVolcan_Entry_BoatLavaPlants boatLavaPlants = null!;
    public LogicMapVolcan_Entry_AllEnemies allEnemies = null!;
    public LogicMapVolcan_Entry_BoatExclamation boatExclamation = null!;
    public LogicMapVolcan_Entry_TopVolcanBoss topVolcanBoss = null!;
    public LogicMapVolcan_Entry_BrokeThePilone brokeThePilone = null!;
    public LogicMapVolcan_Entry_EndTunnelShadow endTunnelShadow = null!;

    // what runs beside them
    public FxWaterMap fxWater = null!;
    /// <summary>
    /// Built hidden and without control; StartBoat shows it and hands the control over.
    /// </summary>
    public Boat boat = null!;
    public LogicMapVolcan_Entry_Rain logicRain = null!;
    public LogicMapVolcan_Entry_RainFade logicRainFade = null!;
    public LogicMapVolcan_Entry_MusicSelect logicMusicAmbiance = null!;
    public LogicMapVolcan_Entry_BoatMusicFade logicBoatMusicFade = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    LogicMapVolcan_Entry_JEQ2018 logicJEQ = null!;
    GameEffect fxBg = null!;
    /// <summary>
    /// The three plants at the bridges, the same clips that buildGraph uses for the jumps.
    /// </summary>
    MovieClip[] allLavaPlant = [];

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    /// <summary>
    /// The index has to be within the trail; a missing node is not caught here.
    /// </summary>
    public MetaMapNode island(int i) => nodeIsland.getAt(i)!;
    public MetaMapNode mountain(int i) => nodeMountain.getAt(i)!;
    /// <summary>Where the ride ends.</summary>
    public float rideEnd => get("anim_Boat_Exclamation").x;

    public override void start()
    {
        base.start();
        logicJEQ = new LogicMapVolcan_Entry_JEQ2018(this);
        // Not added to the actor, so destroy has to end it by name.
        logicMusicAmbiance = new LogicMapVolcan_Entry_MusicSelect(this);
        logicBoatMusicFade = actor!.addComponent(new LogicMapVolcan_Entry_BoatMusicFade(this));
        logicRainFade = actor.addComponent(new LogicMapVolcan_Entry_RainFade(this));
        buildGraph();
        buildWater();
        buildAnimations();
        fxBg = GameEffect.createFx(layers.container!, FX_MAP_VOLCAN_ENTRY_BG_GRADIENT_ANIM, 0, 0);
        // The gradient is created late, on top of what is there already, and has to go behind it.
        fxBg.renderComponent!.animView.sendToBack();
        buildBoat();
        FxBackground.setBackGroundColor(BGColor);
        // Moves the two clips of the drum to another layer; buildAnimations has handed them to
        // their scene by now.
        foreach (var floats in new[] { "anim_Node_ComeInScreen", "anim_Jump_InLevel" }) layers.backFxVisual.addChild(get(floats));
        camera.follow.maxY = LOWEST_VIEW;
        // The limit holds for the middle of the view, so half a screen is added: the left edge
        // then stops 300 to the right of the last mountain node.
        camera.follow.minX = nodeMountain.getLast()!.x + BEHIND_TUNNEL + ResolutionManager.FLASH_WIDTH / 2f;
        logicCamBreath = actor.addComponent(new LogicMapCavernCamBreath());
        allLavaPlant = [get("lavaPlantBridge_01"), get("lavaPlantBridge_02"), get("lavaPlantBridge_03")];
        // Before the boss the ambience plays; afterwards it already rains when the map opens,
        // without waiting for a ride.
        if (!isBossReached) logicMusicAmbiance.logicMusicAmbience.playIfStopped();
        else
        {
            logicRain.enabled = true;
            logicRainFade.startRain();
            endTunnelShadow.CheckCreateDarkHole();
        }
    }

    void buildGraph()
    {
        nodeIsland = createTrailOfNodeWithPrefix(nameof(nodeIsland));
        // The picture shows these already, so the nodes 0 to 5 are there to walk on but are not
        // drawn.
        for (var i = 0; i < DRAWN; i++) island(i).show(false);
        nodeMountain = createTrailOfNodeWithPrefix(nameof(nodeMountain));
        // The default; placeHeroAndCamOnNodeBasedOnProgress may choose another one later.
        metaMapGraph.startingNode = island(1);

        nodeLavaBurn = createHidden(nameof(nodeLavaBurn), island(0));
        addJumps(island(0), nodeLavaBurn);
        // Nothing lies beyond the wax, so the way further left is closed; nodeIslandLevel1 gets
        // the same on its right.
        nodeLavaBurn.left = MetaMapNode.NULL_NODE;
        // Reaching this node is what burns: the hero jumps from island 0, lands here and LavaBurn
        // sends it back.
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(nodeLavaBurn, reached: LavaBurn));

        nodeIslandSpring = createAndAddNode(nameof(nodeIslandSpring));
        metaMapGraph.createAndAddLink2(nodeIslandSpring, island(1));
        springOnPlace = logicEnterNodes.addLogicEnternode(new LogicSpringOnPlace(this, nodeIslandSpring));

        nodeIslandLevel1 = createHidden(nameof(nodeIslandLevel1), island(2));
        // The jump leads to the drum alone; the hero comes back through JumpAshore.
        jumpToLevel1 = addJumpsOneWay(island(2), nodeIslandLevel1);
        jumpToLevel1.callbackOnLand = new Callback(OnLandLevel1);
        nodeIslandLevel1.right = MetaMapNode.NULL_NODE;

        // The link made here is looked up again in buildAnimations and given to the boat's
        // construction.
        node_ConstructBoat = createHidden(nameof(node_ConstructBoat), island(BOAT_PORT));
        // No neighbour, so it gets no link here: it serves as a place for the boat, not for
        // walking.
        nodeBoatSpawn = createHidden(nameof(nodeBoatSpawn));
        AddLavaMonsterJump(island(5), island(6), get("lavaPlantBridge_01"));
        AddLavaMonsterJump(island(7), island(8), get("lavaPlantBridge_02"));
        AddLavaMonsterJump(island(9), island(10), get("lavaPlantBridge_03"));
        nodeMountainBoss = createAndAddNode(nameof(nodeMountainBoss));
        // The boss node branches off at mountain node 2, before the link to node 3 that
        // brokeThePilone is given.
        metaMapGraph.createAndAddLink2(nodeMountainBoss, mountain(BEFORE_PYLON));

        // Songs go to nodes that exist already, so these calls follow the creation of the trails
        // and of the extra nodes.
        injectSongInNode(nodeIslandLevel1, VOLCAN_ENTRY_1, false);
        injectSongInNode(island(14), VOLCAN_ENTRY_2, false);
        injectSongInNode(island(BOAT_PORT), VOLCAN_ENTRY_3, false);
        injectSongInNode(island(16), VOLCAN_ENTRY_4, false);
        injectSongInNode(nodeMountainBoss, VOLCAN_ENTRY_BARRACUDA, false);
        // The way out has two steps: leaving node 4 towards 5 takes control from the player, and
        // reaching 5 loads the next map.
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(mountain(TUNNEL), exit: LeaveVolcanEntry));
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(mountain(TUNNEL + 1), reached: LoadVolcanPart1));
    }

    MetaMapNode createHidden(string name, MetaMapNode? neighbour = null)
    {
        var node = createAndAddNode(name);
        node.show(false);
        if (neighbour != null) metaMapGraph.createAndAddLink2(node, neighbour);
        return node;
    }

    void buildWater()
    {
        // The wax runs from 3000 beyond the end of the ride to 4000. If the ride ended at -9000,
        // left would be -12000 and the width 16000.
        var left = rideEnd - WAX_BEYOND;
        fxWater = addSea("waterContainer", FX_MAP_WATER_SLICE_VOLCAN);
        fxWater.bounds = new Rectangle(left, 0, WAX_ENDS - left, 0);
    }

    void buildAnimations()
    {
        intro = add(new LogicMapVolcan_Entry_Intro(this));
        friendIntro = add(new LogicMapVolcan_Entry_FriendIntro(this));
        level1Bridge = addScene(
            new LogicMapVolcan_Entry_Level1Bridge(this, get("anim_Node_ComeInScreen"), get("anim_Jump_InLevel"), get("anim_OpenPont")));
        // The scene gets the link from the port to the hidden node, so buildGraph must have run.
        boatConstruction = addScene(new LogicMapVolcan_Entry_BoatConstruction(
            this, get("anim_Boat_Assemble"), get("btn_ActivateBoat"), linkBetween(island(BOAT_PORT), node_ConstructBoat)));
        boatLavaPlants = add(new LogicMapVolcan_Entry_BoatLavaPlants(
            get("lavaPlantMountain_01"), get("lavaPlantMountain_02"), get("lavaPlantMountain_03")));
        boatExclamation = add(new LogicMapVolcan_Entry_BoatExclamation(this, get("anim_Boat_Exclamation")));
        topVolcanBoss = add(new LogicMapVolcan_Entry_TopVolcanBoss(this, get("anim_TopVolcan_Boss")));
        endTunnelShadow = add(new LogicMapVolcan_Entry_EndTunnelShadow(this));
        allEnemies = add(new LogicMapVolcan_Entry_AllEnemies(this));
        brokeThePilone = addScene(new LogicMapVolcan_Entry_BrokeThePilone(
            this, get("anim_BrokeThePilone"), linkBetween(mountain(BEFORE_PYLON), mountain(BEFORE_PYLON + 1))));
        // Created switched off and bounded at the end of the ride; start or startRain turns it on.
        logicRain = add(new LogicMapVolcan_Entry_Rain(fxWater) { enabled = false, hasMinimum = true, min = rideEnd });
    }

    /// <summary>
    /// Expects a link that exists; a wrong pair of nodes would show up later, in the scene that
    /// uses it.
    /// </summary>
    MetaMapLink linkBetween(MetaMapNode from, MetaMapNode to) => metaMapGraph.getLink(from, to)!;

    void buildBoat()
    {
        boat = new Boat(actorMapLogic);
        boat.SetBoundaries(rideEnd - SHORE, WAX_ENDS);
        showBoat(false);
        // the wax is before it, but not before its eyes
        var high = new MovieClip { name = "boat", y = BOAT_SWIMS };
        layers.mapBackVisual.addChild(high);
        // The boat's picture moves into a parent 34 higher, so it is drawn above its position
        // while the position itself stays the same.
        boat.boatRenderer.animView.addChildOnNewParent(high);
        boat.boatControl.enabled = false;
        boat.SetBoundaries(rideEnd, BOAT_STARTS);
    }

    public override void update()
    {
        base.update();
        // Keeps the gradient at the left edge of the view, wherever the camera goes.
        fxBg.px = CameraFlash.mainCamera.boundsFOV.left;
        foreach (var plant in allLavaPlant) splashPlant(plant);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Needs back, which CreateMissingBG has put into the shared container; it would stay there
        // if it were not removed by hand.
        back.removeFromParent();
        fxBg.destroy();
        foreach (var scene in new ActorComponent[]
        {
            intro, friendIntro, level1Bridge, boatConstruction, boatLavaPlants, boatExclamation, topVolcanBoss, endTunnelShadow, logicRainFade,
        })
            scene.destroyAndRemoveFromActor();
        logicMusicAmbiance.destroy();
    }
}

/// <summary>At events the way ends in the middle of the isles.</summary>
public class LogicMapVolcan_Entry_JEQ2018(LogicMapVolcan_Entry logicMap)
{
    /// <summary>
    /// The last island that can be reached at events; the link between 13 and 12 is the one that is
    /// cut.
    /// </summary>
    const int LAST = 12;

    public readonly LogicMapVolcan_Entry logicMap = logicMap;

    MovieClip linkToOtherIslandMc => logicMap.get("linkToOtherIslandMc");

    public bool isJEQ2018() => VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18);

    public void checkForJEQ2018()
    {
        // In other versions nothing is touched, so picture and link stay as the map built them.
        if (!isJEQ2018()) return;
        linkToOtherIslandMc.visible = false;
        // Picture and link go together: hiding the clip alone would leave a way one could still
        // walk.
        logicMap.metaMapGraph.enableLinkBetweenNode(logicMap.island(LAST + 1), logicMap.island(LAST), false);
    }
}
