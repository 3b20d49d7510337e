/*
 * Builds the water hall. Nodes come first, then the scenes that are given them, then the water,
 * which is stacked around clips that waterLevel already holds. Progress lives in waterLevel: it
 * lowers the water and enables the link from the spring on nodePart1 to nodePart2. The two wheels
 * get nodePart3 and nodePart4 as their next steps, and nodes of nodePart1 to drop to.
 * onEndTransition() lets the intro begin.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// A hall full of water. Each of three levels turns a tap off, and the water sinks by a step; without any the way is free to two wheels, and the second one
/// throws the hero out.
/// </summary>
public class LogicMapIndustry_Part1 : LogicMapIndustry
{
    /// <summary>
    /// The first four are positions in nodePart1: the levels hang at 8, 9 and 10. SPRING is
    /// repeated in the water level's scene, and the two must agree.
    /// </summary>
    const int TO_LEVELS = 8, SPRING = 13, DROP_1 = 15, DROP_2 = 12, REACH = 100;

    public MetaMapNodeTrail nodePart1 = null!, nodePart2 = null!, nodePart3 = null!, nodePart4 = null!;
    public MetaMapNode nodeLevel1 = null!, nodeLevel2 = null!, nodeLevel3 = null!;
    public LogicMapIndustry_Part1_Intro intro = null!;
    public LogicMapIndustry_Part1_WaterLevel waterLevel = null!;
    public JumpWheel jumpWheel_01 = null!;
    public LogicMapIndustry_Part1_JumpWheel_02 jumpWheel_02 = null!;
    public LogicMapIndustry_Part1_HelicoState helicoState = null!;
    public LogicMapIndustry_Part1_HelicoControl helicoControl = null!;
    public LogicMapIndustry_CollisionWithEnemies logicCol = null!;
    public FxWater fxWater = null!;

    /// <summary>
    /// One try at any of the three levels ends it.
    /// </summary>
    public static bool isFirstVisit => !isTried(INDUSTRY_PART1_1) && !isTried(INDUSTRY_PART1_2) && !isTried(INDUSTRY_PART1_3);
    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);

    public override void start()
    {
        base.start();
        logicMusicIndustry.fadeIn();
        buildGraph();
        buildAnimations();
        // Must be done before the first update, in which waterLevel writes the height into
        // fxWater.
        buildWater();
    }

    void buildGraph()
    {
        nodePart1 = createTrailOfNodeWithPrefix("nodePart1_");
        metaMapGraph.startingNode = nodePart1.getFirst();
        nodePart2 = createTrailOfNodeWithPrefix("nodePart2_");
        nodePart3 = createTrailOfNodeWithPrefix("nodePart3_");
        nodePart4 = createTrailOfNodeWithPrefix("nodePart4_");
        var (spring, above) = (nodePart1.getAt(SPRING)!, nodePart2.getFirst()!);
        // Made here, but waterLevel's openWay() decides whether it can be used.
        metaMapGraph.createAndAddLink2(spring, above);
        addSpring(spring, above);
        nodeLevel1 = createLevel("nodeLevel1", TO_LEVELS, INDUSTRY_PART1_1);
        nodeLevel2 = createLevel("nodeLevel2", TO_LEVELS + 1, INDUSTRY_PART1_2);
        nodeLevel3 = createLevel("nodeLevel3", TO_LEVELS + 2, INDUSTRY_PART1_3);
        // A position for which the trail gives no node is passed over by the null check.
        foreach (var hidden in new[] { 5, 6 }) nodePart4.getAt(hidden)?.show(false);
    }

    MetaMapNode createLevel(string name, int beside, ModelStoryCheckpoint level)
    {
        var node = createAndAddNode(name);
        metaMapGraph.createAndAddLink2(nodePart1.getAt(beside), node);
        injectSongInNode(node, level, false);
        return node;
    }

    void buildAnimations()
    {
        buildBack(ModelFlashAnimationEnum.FX_MAP_INDUSTRY_PART1_BACK);
        logicCol = add(new LogicMapIndustry_CollisionWithEnemies(this));
        buildDeco(logicCol);
        intro = add(new LogicMapIndustry_Part1_Intro(this));
        waterLevel = addScene(new LogicMapIndustry_Part1_WaterLevel(this));
        jumpWheel_01 = new JumpWheel(
            this, get("JumpWheel_01"), nodePart2.getAt(1)!, nodePart3.getFirst()!, nodePart1.getAt(DROP_1)!,
                JumpWheel.SIDE.LEFT)
        { distToValidateNode = REACH };
        // Called from outside since this wheel is a plain JumpWheel; the second one does it in its
        // constructor.
        jumpWheel_01.addSprings();
        jumpWheel_02 = new LogicMapIndustry_Part1_JumpWheel_02(
            this, get("JumpWheel_02"), nodePart3.getAt(1)!, nodePart4.getFirst()!, nodePart1.getAt(DROP_2)!,
                JumpWheel.SIDE.RIGHT)
        { distToValidateNode = REACH };
        helicoState = add(new LogicMapIndustry_Part1_HelicoState(this, get("anim_Helico_State")));
        helicoControl = add(new LogicMapIndustry_Part1_HelicoControl(this));
        logicDeco.addWheel(jumpWheel_01);
        logicDeco.addWheel(jumpWheel_02);
    }

    /// <summary>Behind it the clip that tells how high it is, and behind that the hall.</summary>
    void buildWater()
    {
        fxWater = new FxWater(layers.mapBackVisual, false, 5, 0);
        fill(fxWater, "WaterContainer");
        waterLevel.moveBehindWater(layers.mapBackVisual);
        // Last of all, because moveBehindWater() puts its clips at index 0, which would otherwise
        // leave them behind the hall.
        fxBack.renderComponent!.animView.sendToBack();
    }

    protected override void onBigBeat()
    {
        base.onBigBeat();
        fxWater.bump();
        intro.onBeat();
    }

    public override void onEndTransition()
    {
        if (destroyed) return;
        base.onEndTransition();
        // Not earlier, since the fall's first picture has to stand still while the map opens.
        intro.CheckPlayIntro();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxWater.destroy();
        // jumpWheel_02 may have destroyed it already; its own guard lets the second call pass.
        helicoState.destroy();
    }
}
