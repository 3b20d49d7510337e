namespace Qvx.Game;

/// <summary>
/// The script of a map: its ways, what its nodes do, and the scenes that levels unlock. Each map has one of its own, which builds all that
/// in its start, out of the clips that its picture names.
/// </summary>
public abstract partial class LogicMap : ActorComponent
{
    const float CAMERA_EASE = 0.05f;

    /// <summary>Set by the map's row, before the start.</summary>
    public ActorMapLogic actorMapLogic = null!;
    public MetaMapGraph metaMapGraph = null!;
    public LogicCamStatic logicCamStatic = null!;
    public LogicNavigateInMap logicNavigateInMap = null!;
    public readonly LogicEnterNodes logicEnterNodes = new();
    public readonly LogicCompleteNodes logicCompleteNodes;
    public LogicMapLevelDetails logicMapLevelDetails = null!;
    /// <summary>Where the clips of nodes are looked for. Without one it is the map's own clip.</summary>
    public MovieClip? visualParent;

    protected static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;
    protected static MetaSongProgress progressOf(ModelStoryCheckpoint level) => story.metaSongGroup.getMetaLevelFromOnModel(level);
    protected Hero hero => actorMapLogic.heroCursor;
    public MovieClip clip => actorMapLogic.fxMap.clip;
    ModelMap modelMap => actorMapLogic.fxMap.modelMap;

    protected LogicMap() => logicCompleteNodes = new LogicCompleteNodes(this);

    public override void start()
    {
        base.start();
        logicMapLevelDetails = new LogicMapLevelDetails(this);
        CreateMissingBG();
        metaMapGraph = new MetaMapGraph(actorMapLogic, modelMap);
        logicEnterNodes.actorGameLogic = actorMapLogic;
        logicNavigateInMap = actor!.addComponent(new LogicNavigateInMap(actorMapLogic) { metaMapGraph = metaMapGraph });
        // until the map opens
        hold(actorMapLogic);
        hero.logicLimitToCamBounds.enabled = false;
        logicCamStatic = LogicCamStatic.addToActor(actorMapLogic, actorMapLogic, clip);
        logicCamStatic.easeBetweenChange.setTo(CAMERA_EASE, CAMERA_EASE);
    }

    public override void refresh()
    {
        base.refresh();
        logicCamStatic.quickChangeToNearSpot();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        for (var i = allBG.Count - 1; i >= 0; i--) allBG[i].destroy();
        allBG.Clear();
        foreach (var sea in seas) sea.destroy();
    }

    /// <summary>For what moves behind the map and is not in its clip.</summary>
    public virtual void CreateMissingBG() { }

    /// <summary>Not while the map shows something.</summary>
    public virtual bool CanPause() => !VersionInfo.isVersionType(VersionInfo.VersionType.PromoZOQEast18) && (logicNavigateInMap.enabled || isRiding);

    public virtual bool isAllAssetsLoaded() => true;

    public virtual void placeHeroAndCamOnNode(MetaMapNode? metaNode)
    {
        if (metaNode == null) return;
        metaMapGraph.startingNode = metaNode;
        logicNavigateInMap.setPosOfHeroOnNode(metaNode);
        release(actorMapLogic);
        camera.follow.offsetX = camera.follow.offsetY = 0;
        camera.gotoHeroQuick();
        CameraFlash.mainCamera.update();
        CameraFlash.mainCamera.refresh();
        logicCamStatic.quickChangeToNearSpot();
    }

    /// <summary>On the node of that level, if it is on this map.</summary>
    public virtual void placeHeroAndCamOnNodeBasedOnProgress(MetaSongProgress? metaLevelProgress)
    {
        if (metaLevelProgress != null && metaMapGraph.getNodeOfSong(metaLevelProgress.modelSong) is { } node) metaMapGraph.startingNode = node;
        placeHeroOnStartingPoint();
        logicCamStatic.quickChangeToNearSpot();
    }

    public virtual void placeHeroOnStartingPoint() => placeHeroAndCamOnNode(metaMapGraph.startingNode);

    /// <summary>The map is open: it celebrates what is new, then the hero may go.</summary>
    public virtual void onEndTransition()
    {
        if (destroyed) return;
        release(actorMapLogic);
        logicCompleteNodes.checkForNew();
        story.resetLastResult();
        var last = story.lastEnteredSong;
        var isLastBoss = last.isEquals(ModelStoryCheckpointEnum.TOWER_BOSS_2);
        if (last.isEquals(ModelStoryCheckpointEnum.PARADISE_ENTRY_BOSS) || !isLastBoss && progressOf(last).isCompleted()) return;
        // it was left, not won: its name shows again
        for (var i = 0; i < logicEnterNodes.enterNodes.length; i++)
            if (logicEnterNodes.enterNodes[i] is LogicEnterSong level && level.metaLevelProgress.modelSong.isEquals(last))
                level.callbackOnReached.call();
    }

    public virtual ModelFlashAnimation GetEnterNodeAnim(ModelStoryCheckpoint i_ModelSongOfNode) => modelMap.enterNodeAnim;
    public virtual ModelFlashAnimation GetOpenNodeAnim(ModelStoryCheckpoint i_ModelSongOfNode) => modelMap.openNodeAnim;
    public virtual ModelFlashAnimation GetCloseNodeAnim(ModelStoryCheckpoint i_ModelSongOfNode) => modelMap.closeNodeAnim;

    public virtual ModelFlashAnimation GetGameOverNodeAnim(ModelStoryCheckpoint i_ModelSongOfNode) =>
        i_ModelSongOfNode.isBossBattle() ? ModelFlashAnimationEnum.FX_GAMEOVER_NODE_BOSS : modelMap.gameOverNodeAnim;

    /// <summary>Out of another map the hero comes slowly.</summary>
    public void gotoToNodeFromAnotherMap(MetaMapNode metaNode)
    {
        actorMapLogic.controlFromMap.setSpeedToComingFromAnotherMap();
        logicNavigateInMap.selectNode(metaNode);
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeSetSpeedOfHeroToNormal(metaNode));
    }
}
