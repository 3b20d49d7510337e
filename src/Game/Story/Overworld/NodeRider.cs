namespace Qvx.Game;

/// <summary>
/// A node that rides on a clip, and the hero on the node. It moves when somebody updates it: a scene that knows the order, or the actor that it was added to.
/// </summary>
public class NodeRider : ActorComponent
{
    readonly LogicMap map;
    readonly Point place = new();

    public readonly MetaMapNode node;
    public DisplayObject? clip;
    /// <summary>From its landing to its leave. Whoever takes the hero off in another way says so here.</summary>
    public bool hasHero;

    public NodeRider(LogicMap map, MetaMapNode node, DisplayObject? clip)
    {
        (this.map, this.node, this.clip) = (map, node, clip);
        map.at(node, reached: () => hasHero = true, exit: () => hasHero = false);
    }

    public override void update()
    {
        base.update();
        if (clip != null) CameraFlashContainers.instance.placeInWorld(clip, place);
        (node.x, node.y) = (place.x, place.y);
        if (hasHero) map.logicNavigateInMap.quickPlaceHeroOnNode(node);
    }
}
