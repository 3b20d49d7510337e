/*
 * Sets up a sea with two volcanoes and joins their trails by node names. Links and the start node
 * are looked up by name, so the nodes have to be created before them. Reaching the pier starts the
 * loop of the boat clip.
 */
namespace Qvx.Game;

/// <summary>Two volcanoes in the sea. No row names it: the smallest map with ways that are drawn by names, and a clip that plays for visitors.</summary>
public class LogicMapAfterParadise : LogicMap
{
    const string LEFT = "nodeVolcanoLeft", RIGHT = "nodeVolcanoRight", PEAK_LEFT = "nodeVolcanoPeakLeft", PEAK_RIGHT = "nodeVolcanoPeakRight";

    static readonly Rectangle SEA = new(-156, 0, 6411, 0);

    public FxWater fxWater = null!;

    public MovieClip? boatAnimMc => getLvlNodeVisual(nameof(boatAnimMc));

    public override void start()
    {
        base.start();
        fxWater = new FxWater(CameraFlashContainers.instance.backgroundVisual, true, 100, 50) { py = 600, bounds = SEA };
        fxWater.setAnimdId(ModelFlashAnimationEnum.FX_MAP_WATER_SLICE_PINK);
        buildGraph();
    }

    void buildGraph()
    {
        foreach (var trail in new[] { LEFT, RIGHT, PEAK_RIGHT }) createTrailOfNodeWithPrefix(trail);
        createAndAddNode(PEAK_LEFT);
        // The names are the trail's prefix and an index: LEFT + 4 is "nodeVolcanoLeft4", the fifth
        // node of the left trail.
        metaMapGraph.createAndAddLink_DEPRECATED(LEFT + 4, RIGHT + 0);
        metaMapGraph.createAndAddLink_DEPRECATED(PEAK_LEFT, LEFT + 2);
        metaMapGraph.createAndAddLink_DEPRECATED(PEAK_RIGHT + 1, RIGHT + 1);
        metaMapGraph.startingNode = metaMapGraph.getMapNodeByName(LEFT + 0);
        // Both the clip and the node are optional; if either is missing, the map simply has no
        // boat scene.
        if (boatAnimMc is { } boat && metaMapGraph.getMapNodeByName(RIGHT + 2) is { } pier)
            logicEnterNodes.addLogicEnternode(new LogicAnimPlayLoopOnReachNode(actorMapLogic, pier, boat));
    }
}
