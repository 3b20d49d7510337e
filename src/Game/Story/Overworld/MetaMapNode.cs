namespace Qvx.Game;

/// <summary>A place on a map where the hero can stand: a clip, up to one neighbour on each side, and perhaps a level.</summary>
public class MetaMapNode : GraphNode
{
    /// <summary>Stands for a neighbour that is not there.</summary>
    public static readonly MetaMapNode NULL_NODE = new("", ModelMapEnum.NULL, null);

    public MovieClip? visual;
    public string name;
    public MetaMapNode left, right, up, down;
    public readonly ActorMapLogic? actorMapLogic;
    public MetaSongProgress metaSongProgress = MetaSongProgress.NULL;
    public readonly ModelMap modelMap;
    readonly Point pTemp = new();

    public MetaMapNode(string nameOfNode, ModelMap pModelMap, ActorMapLogic? pActorMapLogic) : base(0, 0)
    {
        (name, modelMap, actorMapLogic) = (nameOfNode, pModelMap, pActorMapLogic);
        // the first of all is its own neighbour
        left = right = up = down = NULL_NODE ?? this;
    }

    public bool isNull => this == NULL_NODE;
    public string getName() => name;
    public bool isEquals(MetaMapNode? node) => node != null && name == node.name;

    /// <summary>The hero stands a little to the upper left of the clip's middle.</summary>
    public void setVisualNode(MovieClip? mc)
    {
        visual = mc;
        if (mc != null) (x, y) = (mc.x - 1, mc.y - 1);
    }

    /// <summary>The clip goes along.</summary>
    public void SetPosition(float i_X, float i_Y)
    {
        (x, y) = (i_X, i_Y);
        if (visual != null) (visual.x, visual.y) = (i_X, i_Y);
    }

    /// <summary>For a clip that lies in others, which may move.</summary>
    public void SetDepthPos(int depth)
    {
        if (visual == null) return;
        pTemp.setTo(visual.x, visual.y);
        var p = visual.GetDepthPos(pTemp, depth);
        (x, y) = (p.x, p.y);
    }

    public void show(bool b)
    {
        if (visual != null) visual.visible = b;
    }

    public MetaMapNode neighbour(ModelSide side) =>
        side == ModelSideEnum.LEFT ? left : side == ModelSideEnum.RIGHT ? right : side == ModelSideEnum.UP ? up : down;

    public void clearLinkWith(MetaMapNode node)
    {
        if (left == node) left = NULL_NODE;
        if (right == node) right = NULL_NODE;
        if (up == node) up = NULL_NODE;
        if (down == node) down = NULL_NODE;
    }

    public void clear() => left = right = up = down = NULL_NODE;
}

/// <summary>A way between two nodes. A disabled one is still found, but nobody walks it.</summary>
public class MetaMapLink : GraphLink
{
    public static readonly MetaMapLink NULL_LINK = new(null!, null!, false, false, false);

    public readonly bool isHorizontal;
    public bool isEnabled = true;

    public MetaMapLink(MetaMapNode node1, MetaMapNode node2, bool pIsHorizontal, bool autoSetup, bool uniDirectional) : base(node1, node2)
    {
        isHorizontal = pIsHorizontal;
        if (autoSetup) setUpLeftRightDown(node1, node2, pIsHorizontal, uniDirectional);
    }

    public bool isNull() => this == NULL_LINK;
    public MetaMapNode getNode1() => (MetaMapNode)node1!;
    public MetaMapNode getNode2() => (MetaMapNode)node2!;

    /// <summary>Makes them neighbours; who was there before is forgotten.</summary>
    public static void setUpLeftRightDown(MetaMapNode? node1, MetaMapNode node2, bool isHorizontal, bool uniDirectional)
    {
        if (node1 == null) return;
        if (isHorizontal && node2.x > node1.x)
        {
            node1.right = node2;
            if (!uniDirectional) node2.left = node1;
        }
        else if (isHorizontal)
        {
            node1.left = node2;
            if (!uniDirectional) node2.right = node1;
        }
        else if (node2.y < node1.y)
        {
            node1.up = node2;
            if (!uniDirectional) node2.down = node1;
        }
        else
        {
            node1.down = node2;
            if (!uniDirectional) node2.up = node1;
        }
    }

    public void clear()
    {
        getNode1().clearLinkWith(getNode2());
        getNode2().clearLinkWith(getNode1());
    }
}

/// <summary>Nodes in a row, made from clips that are numbered from 0.</summary>
public class MetaMapNodeTrail(string pName)
{
    const int CLICKABLE = 10;

    public readonly string name = pName;
    public VectorFlash<MetaMapNode> nodes = new();

    public void addNode(MetaMapNode newNode) => nodes.push(newNode);
    public void setArray(VectorFlash<MetaMapNode> pNodes) => nodes = pNodes;
    public MetaMapNode? getAt(int i) => i < 0 ? null : nodes[i];
    public MetaMapNode? getFirst() => getAt(0);
    public MetaMapNode? getLast() => getFromLast(0);
    public MetaMapNode? getFromLast(int mod) => getAt(nodes.length - 1 - mod);

    public void setVisible(bool b)
    {
        foreach (var node in nodes) node.show(b);
    }

    public void removeFromMap(MetaMapGraph metaMapGraph)
    {
        foreach (var node in nodes) metaMapGraph.removeNode(node);
    }

    /// <summary>A click tells the trail, its chapter and which node it was.</summary>
    public void RegisterNodeClicks(UIBase pScreen, Action<MetaMapNodeTrail, int, int> pAction, int pChapterGroupIndex)
    {
        for (var i = 0; i < CLICKABLE && getAt(i) is { } node; i++)
            pScreen.registerClickWithCallback(node.visual, new Callback<MetaMapNodeTrail, int, int>(pAction, this, pChapterGroupIndex, i));
    }
}
