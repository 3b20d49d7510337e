namespace Qvx.Game;

/// <summary>The way between the levels of a short run at a stand. The hero walks on by itself, and nobody else has a say.</summary>
public abstract class LogicMapOfStand : LogicMap
{
    const uint NIGHT = 0x0B0E10;
    protected const int LOOK_AROUND = 135;

    public MetaMapNodeTrail nodeDemo = null!, nodeSecret = null!;

    public override void start()
    {
        base.start();
        logicNavigateInMap.canInput = false;
        actorMapLogic.controlFromMap.setSpeedToComingFromAnotherMapCavern();
        logicMapLevelDetails.disable();
        buildGraph();
        refresh();
        FxBackground.setBackGroundColor(NIGHT);
    }

    /// <summary>The levels of the row, in their order; a last one waits below it.</summary>
    protected abstract (ModelStoryCheckpoint First, ModelStoryCheckpoint Second, ModelStoryCheckpoint Third) pickLevels();

    void buildGraph()
    {
        nodeDemo = createTrailOfNodeWithPrefix(nameof(nodeDemo));
        nodeSecret = createTrailOfNodeWithPrefix(nameof(nodeSecret));
        metaMapGraph.createAndAddLink2(nodeDemo.getAt(1), nodeSecret.getFirst());
        metaMapGraph.startingNode = nodeDemo.getFirst();
        var (first, second, third) = pickLevels();
        injectSongInNode(nodeDemo.getFirst()!, first, false);
        injectSongInNode(nodeDemo.getAt(1)!, second, false);
        injectSongInNode(nodeDemo.getAt(2)!, third, false);
        injectSongInNode(nodeSecret.getFirst()!, ModelStoryCheckpointEnum.PROMO_4, false);
    }

    public override void placeHeroAndCamOnNode(MetaMapNode? metaNode)
    {
        base.placeHeroAndCamOnNode(metaNode);
        if (metaNode != null) goOnFrom(metaNode);
    }

    protected virtual void goOnFrom(MetaMapNode node) => waitAndGoToNext(node);

    protected void waitAndGoToNext(MetaMapNode metaMap) => CallbackWaitEffect.addWaitCallFctToActor(actor!, () => gotoNextNode(metaMap), LOOK_AROUND);

    protected virtual void gotoNextNode(MetaMapNode metaMap)
    {
        var next = getNextNode(metaMap);
        logicNavigateInMap.selectNode(next);
        logicEnterNodes.addLogicEnternode(new LogicEnterAutoEnterAfter2Sec(next));
    }

    /// <summary>After the row, and from wherever else, the way leads to the last level.</summary>
    public MetaMapNode getNextNode(MetaMapNode metaMap) =>
        metaMap == nodeDemo.getFirst() ? nodeDemo.getAt(1)!
        : metaMap == nodeDemo.getAt(1) ? nodeDemo.getAt(2)!
        : nodeSecret.getFirst()!;
}
