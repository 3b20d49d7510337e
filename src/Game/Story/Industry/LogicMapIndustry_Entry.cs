/*
 * Sets up the first industry map. start() lays out the node trails first, because the wheel and
 * the boat's tunnel read nodes while they are constructed. logicMusicFade.prct, which follows the
 * boat's place in the pipe, scales the kick and the boat's hop in onBigBeat(). onEndTransition()
 * sets the intro going, and the way to nodePart3 stays shut until the convoyeur opens it.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The way into the works: a dark pipe that the boat sails through, a wheel of springs, hammers, the first level, and a belt that leads on once it runs the
/// other way.
/// </summary>
public class LogicMapIndustry_Entry : LogicMapIndustry
{
    /// <summary>How low the middle of the view may get.</summary>
    public const float LOWEST_VIEW = 0;
    /// <summary>
    /// Positions within a trail: LEVEL in nodePart2, where the belt's link begins, LADDER in
    /// nodePart1, where the return trail joins.
    /// </summary>
    const int LEVEL = 7, LADDER = 2;

    public MetaMapNodeTrail nodePart1 = null!, nodePart1_Return = null!, nodePart2 = null!, nodePart3 = null!;
    public MetaMapLink linkToConvoyeur = null!;
    public LogicMapIndustry_Entry_IntroTunnel introTunnel = null!;
    public LogicMapIndustry_Entry_JumpWheel jumpWheel = null!;
    public LogicMapIndustry_Entry_Convoyeur convoyeur = null!;
    public LogicMapCavernLight logicMapCavernLight = null!;
    public LogicMapIndustry_MusicFadeBasedOnBoat logicMusicFade = null!;
    public LogicMapIndustry_CollisionWithEnemies logicCol = null!;
    public FxWaterMap fxWater = null!;

    public static MetaSongProgress level => progressOf(INDUSTRY_ENTRY_1);
    /// <summary>
    /// Either a try at the level or an arrival already seen is enough to make it false, and then
    /// the tunnel plays no intro.
    /// </summary>
    public static bool isFirstVisit => !isTried(INDUSTRY_ENTRY_1) && !hasSeenArrivalAfter(FAKE_SONG_VOLCAN_EXIT_TRIANGLE);

    public override void start()
    {
        base.start();
        logicMapCavernLight = new LogicMapCavernLight();
        logicMapCavernLight.setForIndustry();
        buildGraph();
        fxWater = createWater("waterContainer");
        buildAnimations();
        camera.follow.maxY = LOWEST_VIEW;
    }

    void buildGraph()
    {
        nodePart1 = createTrailOfNodeWithPrefix("nodePart1_");
        metaMapGraph.startingNode = nodePart1.getFirst();
        nodePart1_Return = createTrailOfNodeWithPrefix("nodePart1_Return_");
        // The return trail is joined by its last node, since the wheel gets its first one as the
        // place to drop to; the walk back ends on nodePart1 at 2.
        metaMapGraph.createAndAddLink2(nodePart1.getAt(LADDER), nodePart1_Return.getLast());

        nodePart2 = createTrailOfNodeWithPrefix("nodePart2_");
        addJumps(nodePart2.getAt(1)!, nodePart2.getAt(2)!);
        injectSongInNode(nodePart2.getLast()!, INDUSTRY_ENTRY_1, false);
        nodePart2.getAt(2)!.left = MetaMapNode.NULL_NODE;

        nodePart3 = createTrailOfNodeWithPrefix("nodePart3_");
        linkToConvoyeur = metaMapGraph.createAndAddLink2(nodePart2.getAt(LEVEL), nodePart3.getFirst())!;
        // Shut and hidden together; the convoyeur's open() undoes both, so a change to one needs
        // the other there.
        linkToConvoyeur.isEnabled = false;
        nodePart3.getFirst()!.show(false);
    }

    void buildAnimations()
    {
        buildBack(ModelFlashAnimationEnum.FX_MAP_INDUSTRY_ENTRY_BACK);
        logicCol = add(new LogicMapIndustry_CollisionWithEnemies(this));
        buildDeco(logicCol);
        // Disabled at first because its update() reads introTunnel, which is made only on the next
        // line. prct stays 1 meanwhile, so visits without a ride get the full beat.
        logicMusicFade = add(new LogicMapIndustry_MusicFadeBasedOnBoat(this) { enabled = false });
        introTunnel = add(new LogicMapIndustry_Entry_IntroTunnel(this));
        jumpWheel = new LogicMapIndustry_Entry_JumpWheel(
            this, get("anim_JumpWheel"), nodePart1.getAt(3)!, nodePart2.getFirst()!, nodePart1_Return.getFirst()!, JumpWheel.SIDE.RIGHT);
        convoyeur = addScene(new LogicMapIndustry_Entry_Convoyeur(this));
        logicDeco.addWheel(jumpWheel);
    }

    protected override void onBigBeat()
    {
        // in the pipe the faintest beat is felt
        CameraFlash.mainCamera.kickback(90, (int)MathF.Ceiling(KICK * logicMusicFade.prct));
        logicDeco.onBeat();
        introTunnel.onBeat(logicMusicFade.prct);
        fxWater.bump();
        convoyeur.logicPlantGroup.onBeat();
    }

    /// <summary>Also while somebody steers the boat.</summary>
    public override bool CanPause() => base.CanPause() || introTunnel.boat is { enabled: true, boatControl.enabled: true };

    public override void onEndTransition()
    {
        // The transition may end after the map is gone, and the tunnel must not start then.
        if (destroyed) return;
        base.onEndTransition();
        introTunnel.StartIntro();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxWater.destroy();
        introTunnel.destroy();
    }
}

/// <summary>The first of three wheels.</summary>
public class LogicMapIndustry_Entry_JumpWheel : JumpWheel
{
    public LogicMapIndustry_Entry_JumpWheel(
        LogicMap map, MovieClip wheel, MetaMapNode entry, MetaMapNode nextStep, MetaMapNode drop, SIDE side)
        : base(map, wheel, entry, nextStep, drop, side) => this.addSprings();
}

static class JumpWheelSprings
{
    /// <summary>"jump01", "jump02" and so on, as many as there are.</summary>
    public static void addSprings(this JumpWheel wheel)
    {
        // Counts until the first name that is missing, so with jump01, jump02 and jump04 only two
        // springs are made. Without a childMc there are none.
        for (var i = 1; wheel.childMc?.getChildByName($"jump{i:00}") is MovieClip spring; i++) _ = new JumpWheelNode(wheel.logicMap, wheel, spring);
    }
}
