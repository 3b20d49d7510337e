/*
 * Moves pieces of junk past a saw, together with the map nodes they carry. The map creates a
 * piece, may let it take over the nodes drawn in its clip, and then shifts it with move; update
 * opens the link to the next piece and destroys this one far to the left. Saw contact is tested by
 * LogicTrashColGroup, which holds one LogicTrashCol circle for each matching child. Piece
 * positions count from mcTrailRef, while nodes, saws and maxX are in map coordinates, so the
 * clip's position is added wherever the two meet.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A piece of junk on a conveyor that carries nodes of the map: whoever walks there rides along. Its place counts from a clip of the map.
/// </summary>
public class FxIndustryJunk : GameEffect
{
    const string NODES = "node_";
    const int FAR_LEFT = -2500, WAY_IS_OPEN = 820, KICK = -15;
    /// <summary>Half a second each, from half strength: a saw goes on cutting for seconds, and more than three flashes in one would hurt eyes.</summary>
    const int BLINK = 30;
    const float STRENGTH = 0.5f;
    const uint CUT = 0xFF2071;

    public readonly LogicMapIndustry_Part2 logicMap;
    public readonly ModelFlashAnimation modelAnim;
    public readonly float minX = FAR_LEFT, maxX;
    public readonly int width;
    public readonly EffectShakeConstant effectShake;
    public readonly LogicTrashColGroup logicCol;
    public MetaMapNodeTrail? metaMapTrail;
    /// <summary>The way to the next piece. It opens when that one has come near.</summary>
    public MetaMapLink? lastLink;
    public float alpha = 1;

    public MovieClip mcTrailRef => logicMap.mcTrailRef;

    public FxIndustryJunk(LogicMapIndustry_Part2 map, ModelFlashAnimation anim, float x, float y)
    {
        (logicMap, modelAnim) = (map, anim);
        renderComponent = RenderComponent.addToActor(this, mcTrailRef, anim);
        setPos(x, y);
        maxX = mcTrailRef.x + WAY_IS_OPEN;
        effectShake = EffectShakeConstant.addToActorConstant(this, 0, 4);
        effectShake.enabled = false;
        width = distAccordingToFx();
        // Has to follow the render component, because the group reads its zones from that clip
        // once, in its constructor.
        logicCol = addComponent(new LogicTrashColGroup(this));
        refresh();
    }

    /// <summary>
    /// The length of the piece, which shouldGetDestroyed uses to find its right end. An animation
    /// not named here counts as 200.
    /// </summary>
    public int distAccordingToFx() =>
        modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_1 ? 500
        : modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_2 || modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_3 ? 600
        : modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_4 ? 800
        : modelAnim == FX_INDUSTRY_PART2_NODE_STRUCT_LAST ? 900 : 200;

    /// <summary>The index in its row makes the names of the nodes its own.</summary>
    public void addNodesAccordingToFx(int index)
    {
        // While this is set, nodes are looked for in the clip of the piece. It must go back to
        // null, or the next trail would be sought there too.
        logicMap.visualParent = renderComponent!.animView.anim;
        metaMapTrail = logicMap.createTrailOfNodeWithPrefix(NODES);
        logicMap.visualParent = null;
        for (var i = 0; i < metaMapTrail.nodes.length; i++)
        {
            var node = metaMapTrail.nodes[i];
            // Each clip uses the same prefix, so names would clash in the graph: the first node of
            // piece 3 becomes "nodeFx3_0".
            node.name = $"nodeFx{index}_{i}";
            // From the clip's coordinates to the map's: with the trail clip at 100, the piece at
            // 900 and the node at 40, it lands at 1040.
            node.x += mcTrailRef.x + px;
            node.y += mcTrailRef.y + py;
            node.show(true);
        }
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (px < minX)
        {
            destroy();
            return;
        }
        // Checked on every update against the first end of the next piece: with the trail clip at
        // 100 the link is open while that node is left of 920.
        if (lastLink is { node2: { } next }) lastLink.isEnabled = next.x < maxX;
    }

    public void move(float speed)
    {
        // The nodes were moved into map coordinates and no longer follow the clip, so they take
        // the same step as the piece. A positive speed goes left.
        if (metaMapTrail != null)
            foreach (var node in metaMapTrail.nodes)
                node.x -= speed;
        px -= speed;
    }

    public void startRolling()
    {
        effectShake.enabled = true;
        EffectKickBack.addToActor(this, 0, KICK);
    }

    /// <summary>
    /// Raises the shaking forces and blinks on contact; the shaking itself shows only after
    /// startRolling has enabled it.
    /// </summary>
    public bool checkIfTouchSaw(LogicMapIndustry_Part2_OneSaw saw)
    {
        if (destroyed || !isTouchingSaw(saw)) return false;
        (effectShake.shakeForceX, effectShake.shakeForceY) = (2, 18);
        blink();
        return true;
    }

    public bool isTouchingSaw(LogicMapIndustry_Part2_OneSaw saw) => logicCol.isTouchingSaw(saw);
    /// <summary>
    /// True once the right end has reached the saw or passed it: 100 for the trail clip, 200 for
    /// the piece and 500 for its length give 800, so a saw at 800 counts.
    /// </summary>
    public bool shouldGetDestroyed(LogicMapIndustry_Part2_OneSaw saw) => saw.pos.x >= mcTrailRef.x + px + width;

    public void blink()
    {
        // A touch can be reported on many frames in a row; while one flash is fading, no other
        // starts.
        if (getComponent<EffectFadeOut>() != null) return;
        EffectFadeOut.addToActorWithPrct(this, (int)(BLINK / STRENGTH), CUT, STRENGTH);
        renderComponent!.animView.anim!.alpha = alpha;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The nodes belong to the graph of the map and would outlive the piece. A piece that never
        // got nodes has no trail.
        metaMapTrail?.removeFromMap(logicMap.metaMapGraph);
    }
}

/// <summary>Where a piece of junk can be cut: a circle for each child "colMc" of its clip.</summary>
public class LogicTrashColGroup : ActorComponent
{
    const string ZONE = "colMc";

    public readonly FxIndustryJunk fxIndustryJunk;
    public readonly VectorFlash<LogicTrashCol> allCol = new();

    public LogicTrashColGroup(FxIndustryJunk fxIndustryJunk)
    {
        this.fxIndustryJunk = fxIndustryJunk;
        checkCol();
    }

    void checkCol()
    {
        // Any child with "colMc" somewhere in its name counts. Without a clip the list stays empty
        // and no saw touches the piece.
        for (var child = fxIndustryJunk.renderComponent?.animView.anim?.firstChild; child != null; child = child.nextSibling)
            if (child.name.Contains(ZONE))
                allCol.push(new LogicTrashCol(fxIndustryJunk, child));
    }

    public bool isTouchingSaw(LogicMapIndustry_Part2_OneSaw saw)
    {
        foreach (var zone in allCol)
            if (zone.IsTouchingSaw(saw))
                return true;
        return false;
    }
}

public class LogicTrashCol(FxIndustryJunk pFxIndustryJunk, DisplayObject child)
{
    const float OF_SAW = 60, OF_ZONE = 30;

    public readonly FxIndustryJunk fxIndustryJunk = pFxIndustryJunk;
    public readonly DisplayObject visual = child;
    /// <summary>
    /// The radii of zone and saw added, then squared: 30 + 60 gives 8100 at scale 1, 60 + 60 gives
    /// 14400 at scale 2. Only scaleX counts, as it was at creation.
    /// </summary>
    public readonly float totalWidthSquared = (OF_ZONE * child.scaleX + OF_SAW) * (OF_ZONE * child.scaleX + OF_SAW);

    public bool IsTouchingSaw(LogicMapIndustry_Part2_OneSaw saw)
    {
        var trail = fxIndustryJunk.mcTrailRef;
        float x = trail.x + fxIndustryJunk.px + visual.x, y = trail.y + fxIndustryJunk.py + visual.y;
        // Squares are compared, which saves the root; at scale 1 a distance of exactly 90 is not
        // yet a touch.
        return MyMath.distSquared(x, y, saw.pos.x, saw.pos.y) < totalWidthSquared;
    }
}
