/*
 * Sets up a map of named places with a helicopter and a boat. The vehicles are made before the
 * graph because their stations need them, and they are placed only after the links are made.
 */
namespace Qvx.Game;

/// <summary>No row names it: the smallest map with both vehicles. Most of its places are still to be drawn, and the log says so.</summary>
public class LogicMapWorld : LogicMap
{
    const string START = "lvl0", HELIPORT = "lvl_heliport0", PORT = "lvl_boat0";

    /// <summary>
    /// Each pair is a link from one node name to another; a new way needs only a new pair here.
    /// </summary>
    static readonly (string, string)[] WAYS =
    [
        (START, "lvl1"), ("lvl1", "lvl2"), ("lvl3", "lvl1"), ("lvl2", "lvl4"), ("lvl5", "lvl4"), ("lvl5", "lvl6"), (HELIPORT, START), ("lvl4", PORT),
    ];

    public FxWaterMap fxWater = null!;
    public Helico helico = null!;
    public Boat boat = null!;

    public override void start()
    {
        base.start();
        fxWater = new FxWaterMap(CameraFlashContainers.instance.backgroundVisual, true, 100, 50);
        helico = new Helico(actorMapLogic);
        boat = new Boat(actorMapLogic);
        buildGraph();
    }

    void buildGraph()
    {
        metaMapGraph.startingNode = createAndAddNode(START);
        var heliport = createAndAddHeliport(HELIPORT, helico);
        var port = createAndAddBoat(PORT, boat);
        foreach (var (from, to) in WAYS) metaMapGraph.createAndAddLink_DEPRECATED(from, to);
        helico.placeOnNode(heliport);
        boat.placeOnNode(port);
    }

    public override void destroy()
    {
        base.destroy();
        // The water was put into the camera's background layer, not into the clip of this map, so
        // it is removed here by hand.
        fxWater.destroy();
    }
}
