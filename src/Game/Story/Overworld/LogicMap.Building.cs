namespace Qvx.Game;

/// <summary>The words in which a script builds its map.</summary>
public abstract partial class LogicMap
{
    protected const float WAVES = 25;
    const float ABOVE_PLACE = 150;
    const int REVOLUTION = 10;

    public readonly List<GameEffect> allBG = [];
    readonly List<FxWaterMap> seas = [];

    public MovieClip? getLvlNodeVisual(string str) => (visualParent ?? clip).getChildByName(str) as MovieClip;

    /// <summary>A clip of the map by its name, or by its path: "Cavern&gt;bell".</summary>
    public MovieClip get(string name) =>
        clip.getChildByPath(name) as MovieClip ?? throw new InvalidOperationException($"{clip.className} has no clip {name}");

    /// <summary>A scene, or whatever else runs on the map and goes with it.</summary>
    public T add<T>(T component) where T : ActorComponent
    {
        actor!.addComponent(component).refresh();
        return component;
    }

    /// <summary>What happens when the hero comes to a node, leaves it, or confirm is pressed there.</summary>
    public LogicEnterNodeGeneric at(MetaMapNode node, Action? reached = null, Action? exit = null, Action? action = null) =>
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(node, reached, action, exit));

    /// <summary>
    /// What stands behind a map lies in documents of its own, and the map holds places for it, named like the pictures. A picture stands in its place,
    /// or in a layer of the view at that place.
    /// </summary>
    /// <param name="isWhole">Off: part of the place's name is enough, and it may get two pictures.</param>
    protected void addPictures(MovieClip? places, string[] names, DisplayObjectContainer? layer = null, bool isWhole = false)
    {
        var found = new List<MovieClip>();
        for (var child = places?.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip place)
                found.Add(place);
        foreach (var place in found)
            foreach (var name in names)
                if (isWhole ? place.name == name : place.name.Contains(name, StringComparison.Ordinal))
                    addPicture(place, name, layer);
    }

    void addPicture(MovieClip place, string name, DisplayObjectContainer? layer)
    {
        var row = ModelFlashAnimationEnum.getFromId(name);
        var picture = layer != null
            ? GameEffect.createFx(layer, row, place.x, place.y)
            : GameEffect.createFx(CameraFlashContainers.instance.backgroundVisual, row, 0, 0);
        if (layer == null) picture.renderComponent!.animView.addChildOnNewParent(place);
        allBG.Add(picture);
    }

    /// <summary>A sea, or lava, as wide as a clip of the map and a little above it.</summary>
    protected FxWaterMap addSea(string place, ModelFlashAnimation slice, DisplayObjectContainer? layer = null) =>
        addSea(place, slice, new FxWaterMap(layer ?? CameraFlashContainers.instance.backgroundVisual, false, WAVES, 0));

    /// <summary>For a sea with a class of its own.</summary>
    protected T addSea<T>(string place, ModelFlashAnimation slice, T sea) where T : FxWaterMap
    {
        var clip = get(place);
        sea.waterSliceId = slice;
        sea.bounds = new Rectangle(clip.x, 0, clip.width, 0);
        sea.revolutionWidth = sea.revolutionHeight = REVOLUTION;
        sea.setPos(clip.x, clip.y - ABOVE_PLACE);
        seas.Add(sea);
        return sea;
    }

    public MetaMapNode createAndAddNode(string name)
    {
        var node = metaMapGraph.createAndAddNode(name);
        node.setVisualNode(getLvlNodeVisual(name));
        // its second frame is for a level that was won
        node.visual?.gotoAndStop(1);
        return node;
    }

    /// <summary>A node that nobody sees, with a clip that may be called otherwise.</summary>
    public MetaMapNode createHidden(string name, MovieClip? visual)
    {
        var node = metaMapGraph.createAndAddNode(name);
        node.setVisualNode(visual);
        node.show(false);
        return node;
    }

    public MetaMapNode? createIfVisualExist(string name) => getLvlNodeVisual(name) == null ? null : createAndAddNode(name);

    /// <summary>From 0 on, as far as there are clips.</summary>
    public VectorFlash<MetaMapNode> createAllConnectingNode(string prefixConnectNode)
    {
        var nodes = new VectorFlash<MetaMapNode>();
        while (createIfVisualExist(prefixConnectNode + nodes.length) is { } node) nodes.push(node);
        return nodes;
    }

    public void createLinksForAllNodesInOrder(VectorFlash<MetaMapNode> connectingNodes)
    {
        for (var i = 1; i < connectingNodes.length; i++) metaMapGraph.createAndAddLink2(connectingNodes[i - 1], connectingNodes[i]);
    }

    public MetaMapNodeTrail createTrailOfNodeWithPrefix(string prefixName)
    {
        var trail = new MetaMapNodeTrail(prefixName);
        trail.setArray(createAllConnectingNode(prefixName));
        createLinksForAllNodesInOrder(trail.nodes);
        return trail;
    }

    /// <summary>Makes it the node of a level. A special action takes the place of the way in.</summary>
    public LogicEnterSong injectSongInNode(
        MetaMapNode node, ModelStoryCheckpoint modelSong, bool i_CamFixOpenNode, Callback? i_SpecialActionCallback = null)
    {
        var progress = progressOf(modelSong);
        var logic = logicEnterNodes.addLogicEnternode(new LogicEnterSong(node, progress, this, i_CamFixOpenNode));
        logic.specialEnterLevel = i_SpecialActionCallback;
        node.metaSongProgress = progress;
        logicCompleteNodes.addCompleteNodeLogic(new LogicCompleteNodeView(node));
        return logic;
    }

    /// <summary>A scene that those levels unlock.</summary>
    public T addScene<T>(T scene, params ReadOnlySpan<ModelStoryCheckpoint> levels) where T : LogicCompleteNode
    {
        foreach (var level in levels)
            if (metaMapGraph.getNodeOfSong(level) is { } node)
                scene.addNode(node);
        return logicCompleteNodes.addCompleteNodeLogic(scene);
    }

    public void addBoatSpot(MetaMapNode node, Boat boat)
    {
        logicEnterNodes.addLogicEnternode(new LogicEnterBoat(node, boat));
        metaMapGraph.allBoatPorts.push(node);
    }

    public void addHelicoSpot(MetaMapNode node, Helico helico)
    {
        logicEnterNodes.addLogicEnternode(new LogicEnterHelico(node, helico));
        metaMapGraph.allHeliports.push(node);
    }

    public MetaMapNode createAndAddBoat(string name, Boat boat)
    {
        var node = createAndAddNode(name);
        addBoatSpot(node, boat);
        return node;
    }

    public MetaMapNode createAndAddHeliport(string name, Helico helico)
    {
        var node = createAndAddNode(name);
        addHelicoSpot(node, helico);
        return node;
    }

    public LogicJumpFromNodes addJumpsOneWay(MetaMapNode node1, MetaMapNode node2) =>
        logicEnterNodes.addLogicEnternode(new LogicJumpFromNodes(node1, node2));

    public void addJumps(MetaMapNode node1, MetaMapNode node2)
    {
        addJumpsOneWay(node1, node2);
        addJumpsOneWay(node2, node1);
    }

    public void AddJumpsToMovingNode(MetaMapNode node1, MetaMapNode node2)
    {
        logicEnterNodes.addLogicEnternode(new LogicJumpFromMovingNodes(node1, node2));
        logicEnterNodes.addLogicEnternode(new LogicJumpFromMovingNodes(node2, node1));
    }

    /// <summary>The hero cannot jump back.</summary>
    public LogicJumpFromNodes addJumpsRemoveLinkAfter(MetaMapLink mapLink) =>
        logicEnterNodes.addLogicEnternode(new LogicJumpFromNodes(mapLink.getNode1(), mapLink.getNode2(), mapLink));

    public LogicSpringFromNodes addSpring(MetaMapNode node1, MetaMapNode node2) =>
        logicEnterNodes.addLogicEnternode(new LogicSpringFromNodes(this, node1, node2));

    public LogicSpringFromMovingNodes addSpringToMovingNode(MetaMapNode node1, MetaMapNode node2) =>
        logicEnterNodes.addLogicEnternode(new LogicSpringFromMovingNodes(this, node1, node2));

    public void showVisualOfNode(VectorFlash<MetaMapNode> nodes, bool b)
    {
        foreach (var node in nodes) node.show(b);
    }
}
