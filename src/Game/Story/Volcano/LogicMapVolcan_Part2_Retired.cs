/*
 * Lets rows of platforms sink and wrap round for ever, while the hero climbs them over links in
 * the map's node graph. PlatformPath moves the rows and opens or shuts their links by height; its
 * subclasses supply the heights, the entries and the wrapping rule, and each PlatformPath_Row
 * keeps its nodes and the hero riding on it in place. A path starts disabled, and SetEntryPoints
 * must come before its first update, which writes to entryNode. Two small clips follow: platforms
 * that drown, and the jump off the raft.
 */
using End = System.Func<Qvx.Game.PlatformPath_Row, Qvx.Game.MetaMapNode>;

namespace Qvx.Game;

// Pieces of an older way up the mountain. No map uses them now.

/// <summary>Twelve rows of platforms that sink without end. One gets on from a node, springs from row to row, and gets off as long as a row is high.</summary>
public abstract class PlatformPath : ActorComponent
{
    protected const int ROWS = 12;
    /// <summary>
    /// A row sinks 50 units a second, so one loop of 1800 takes 36 seconds.
    /// </summary>
    const float LOOP = 1800, speed = 50, FURTHEST = 1300;
    protected static readonly End FIRST = row => row.firstNode, LAST = row => row.lastNode;
    /// <summary>
    /// Rows count from zero here, so 1 is the child Row02. The pattern repeats after six rows.
    /// </summary>
    static readonly (int Row, End End)[] EXITS = [(1, LAST), (2, FIRST), (3, FIRST), (7, LAST), (8, FIRST), (9, FIRST)];

    protected readonly LogicMapVolcan_Part2_old logicMapVolcan_Part2;
    /// <summary>
    /// Half the height of the path. PlatformPath02 takes it as the limit in both directions; the
    /// jump itself is LOOP.
    /// </summary>
    protected readonly float loopHeight;
    public readonly List<PlatformPath_Row> allRows = [];
    readonly List<PlatformPath_Row> entryPoints = [];
    protected MetaMapNode entryNode = null!;
    /// <summary>
    /// How far the rows have sunk since the last rewind. It stops growing once it has reached 1300,
    /// give or take one step.
    /// </summary>
    public float rewindDistance;

    protected PlatformPath(LogicMapVolcan_Part2_old map, MovieClip path)
    {
        (logicMapVolcan_Part2, loopHeight, enabled) = (map, path.height * 0.5f, false);
        for (var n = 1; n <= ROWS; n++)
            allRows.Add(map.actor!.addComponent(new PlatformPath_Row(map, (MovieClip)path.getChildByName($"Row{n:00}")!, $"Row{n:00}_")));
        for (var i = 0; i < ROWS; i++)
        {
            // The remainder closes the ring: the last row, index 11, leads up to index 0.
            var (from, to) = (allRows[i].lastNode, allRows[(i + 1) % ROWS].firstNode);
            allRows[i].goUpLink = map.metaMapGraph.CreateUniDirectionalLink(from, to, false)!;
            from.up = to;
            map.addSpringToMovingNode(from, to);
        }
    }

    protected abstract (int Row, End End)[] entries { get; }
    /// <summary>
    /// Heights, both ends included, between which an entry row can be reached from the entry node.
    /// </summary>
    protected abstract (float From, float To) window { get; }
    protected abstract bool isToTheLeft { get; }
    protected abstract float heightOf(PlatformPath_Row row);
    /// <summary>From where on one may spring up, and from where on the way off is gone.</summary>
    protected abstract (float Up, float Falls) low { get; }
    /// <summary>1: it has sunk beyond the end, -1: it has risen beyond it.</summary>
    protected abstract int beyond(PlatformPath_Row row);
    protected virtual void checkHero(PlatformPath_Row row) { }

    /// <summary>
    /// Each entry row remembers which of its nodes is stepped on. update later picks one of these
    /// rows as the neighbour of the entry node.
    /// </summary>
    public void SetEntryPoints(MetaMapNode node)
    {
        entryNode = node;
        foreach (var (i, end) in entries)
        {
            allRows[i].entryNode = end(allRows[i]);
            logicMapVolcan_Part2.metaMapGraph.CreateUniDirectionalLink(node, allRows[i].entryNode, false);
            logicMapVolcan_Part2.AddJumpsToMovingNode(node, allRows[i].entryNode!);
            entryPoints.Add(allRows[i]);
        }
    }

    public void SetExitPoints(MetaMapNode node)
    {
        foreach (var (i, end) in EXITS)
        {
            var from = end(allRows[i]);
            // Rows outside EXITS keep a null exitLink, which update has to allow for.
            allRows[i].SetExitLink(logicMapVolcan_Part2.metaMapGraph.CreateUniDirectionalLink(from, node, false)!);
            logicMapVolcan_Part2.addJumps(from, node);
            from.right = node;
        }
    }

    public override void update()
    {
        base.update();
        // Milliseconds into units: a step of 16 ms moves a row by 0.8.
        var way = GameSpeed.getDeltaTime() / 1000 * speed;
        foreach (var row in allRows)
        {
            row.rowVisual.y += way;
            if (beyond(row) is not 0 and var side)
            {
                // A row sunk to 0.4 on the first path goes to -1799.6 and loses its way up until
                // it is low enough again. One that has risen too far comes back at the bottom with
                // the way up open.
                row.rowVisual.y -= side * LOOP;
                row.goUpLink.isEnabled = side < 0;
                row.Loop();
            }
            row.RefreshPosition();
            var height = heightOf(row);
            // Measured after the wrap, so a row just lifted to the top is judged by its new
            // height. Where Up and Falls are equal, the way up opens as the way off shuts; with 0
            // and 350 both are open in between.
            if (height >= low.Up) row.goUpLink.isEnabled = true;
            // Called in each update below that height; Fall itself sees to it that the trail drops
            // once.
            if (height >= low.Falls) row.Fall();
            if (row.exitLink != null) row.exitLink.isEnabled = height < low.Falls;
            checkHero(row);
        }
        if (rewindDistance < FURTHEST) rewindDistance += way;
        // Of the entry rows in the window the highest wins, that is, the smallest y. With none
        // there, NULL_NODE leaves the entry node without a neighbour on that side.
        var next = entryPoints.Where(row => heightOf(row) >= window.From && heightOf(row) <= window.To)
            .MinBy(row => row.rowVisual.y)?.entryNode ?? MetaMapNode.NULL_NODE;
        if (isToTheLeft) entryNode.left = next;
        else entryNode.right = next;
    }

    public void HeroStopFollowing() => allRows.ForEach(row => row.HeroStopFollowNode());

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The rows are components of the map's actor in their own right, so they have to be taken
        // off one by one.
        allRows.ForEach(row => row.destroyAndRemoveFromActor());
    }
}

/// <summary>Whoever rides a row into the wax finds all of them risen again.</summary>
public class LogicMapVolcan_Part2_PlatformPath01(LogicMapVolcan_Part2_old map, MovieClip path) : PlatformPath(map, path)
{
    const float LOW = -1000;

    protected override (int, End)[] entries => [(1, LAST), (2, LAST), (3, FIRST), (7, LAST), (8, LAST), (9, FIRST)];
    protected override (float, float) window => (-700, -500);
    protected override bool isToTheLeft => true;
    protected override float heightOf(PlatformPath_Row row) => row.rowVisual.y;
    protected override (float, float) low => (LOW, LOW);
    protected override int beyond(PlatformPath_Row row) => row.rowVisual.y >= 0 ? 1 : 0;

    protected override void checkHero(PlatformPath_Row row)
    {
        var hero = logicMapVolcan_Part2.actorMapLogic.heroCursor;
        var wax = logicMapVolcan_Part2.fxWater.getYat(hero.px);
        // Only the row that carries the hero counts, and only where there is wax. y grows
        // downwards: with wax at 500, a hero at 480 is still dry.
        if (row.heroFollowingNode == null || wax == float.MinValue || hero.py < wax) return;
        enabled = false;
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.HERO_DIE_ANIM, hero.px, hero.py);
        logicMapVolcan_Part2.showHero(false);
        logicMapVolcan_Part2.hold(this);
        // Before he is placed on the entry node, or the row's next RefreshPosition would pull him
        // back onto it.
        HeroStopFollowing();
        logicMapVolcan_Part2.logicNavigateInMap.quickPlaceHeroOnNode(entryNode);
        // The distance is handed over before it is set to zero, so the rows rise by what they have
        // sunk.
        LogicRewind_Volcan.addToActor(actor!, logicMapVolcan_Part2, new Callback(AfterRewind), [.. allRows.Select(all => all.rowVisual)], rewindDistance);
        rewindDistance = 0;
    }

    void AfterRewind()
    {
        enabled = true;
        logicMapVolcan_Part2.showHero();
        logicMapVolcan_Part2.release(this);
        // Rows that are above LOW again get their trail and their way off back, just as after a
        // wrap.
        foreach (var row in allRows.Where(row => row.rowVisual.y < LOW))
        {
            row.Loop();
            if (row.exitLink != null) row.exitLink.isEnabled = true;
        }
    }
}

/// <summary>
/// Measures heights at depth 2 instead of by the row's plain y, and wraps in both directions. It
/// also switches the camera between fixed spots and the hero.
/// </summary>
public class LogicMapVolcan_Part2_PlatformPath02 : PlatformPath
{
    /// <summary>
    /// listen is virtual and runs inside the constructor, so an override may use what the base has
    /// set up, but nothing that a later constructor body sets.
    /// </summary>
    public LogicMapVolcan_Part2_PlatformPath02(LogicMapVolcan_Part2_old map, MovieClip path) : base(map, path) => listen();

    protected virtual void listen()
    {
        logicMapVolcan_Part2.at(logicMapVolcan_Part2.nodePart2.getAt(4)!, exit: ExitEntryNode);
        logicMapVolcan_Part2.at(logicMapVolcan_Part2.nodePart3.getAt(0)!, reached: ReachedExitNode);
    }

    protected override (int, End)[] entries => [(0, FIRST), (4, LAST), (5, FIRST), (6, FIRST), (10, LAST), (11, FIRST)];
    protected override (float, float) window => (1400, 1600);
    protected override bool isToTheLeft => false;
    protected override float heightOf(PlatformPath_Row row) => row.rowVisual.GetDepthPos(new Point(row.rowVisual.x, row.rowVisual.y), 2).y;
    protected override (float, float) low => (0, 350);

    protected override int beyond(PlatformPath_Row row)
    {
        var y = FlashUtils.localToGlobal(row.rowVisual, new Point()).y;
        // Rising too far counts only after a first wrap, or rows that start high above would be
        // thrown down at once. With a loopHeight of 900, a row at -950 gives 0 before its first
        // loop and -1 after it.
        return y >= loopHeight ? 1 : y <= -loopHeight && row.loopedOnce ? -1 : 0;
    }

    void ExitEntryNode()
    {
        if (!follow(logicMapVolcan_Part2.nodePart2.getAt(3)!)) return;
        logicMapVolcan_Part2.plantJump.InitFirstNode(logicMapVolcan_Part2.logicNavigateInMap.gotoNode!);
    }

    protected bool follow(MetaMapNode back)
    {
        // Walking back to the node before is no entry: the camera stays as it is, and false tells
        // the caller to stop.
        if (logicMapVolcan_Part2.logicNavigateInMap.gotoNode == back) return false;
        logicMapVolcan_Part2.logicCamStatic.enabled = false;
        logicMapVolcan_Part2.camera.followHero();
        return true;
    }

    /// <summary>
    /// Gives the camera back to the fixed spots that follow switched off.
    /// </summary>
    protected void ReachedExitNode() => logicMapVolcan_Part2.logicCamStatic.enabled = true;
}

public class LogicMapVolcan_Part2_PlatformPath03(LogicMapVolcan_Part2_old map, MovieClip path) : LogicMapVolcan_Part2_PlatformPath02(map, path)
{
    protected override void listen()
    {
        logicMapVolcan_Part2.at(logicMapVolcan_Part2.nodePart4.getAt(1)!, exit: ReachedPlatformPath);
        // Hooked to leaving the node here, not to reaching it as in PlatformPath02.
        logicMapVolcan_Part2.at(logicMapVolcan_Part2.nodePart5.getAt(0)!, exit: ReachedExitNode);
    }

    protected override (float, float) window => (100, 300);
    protected override (float, float) low => (-1950, -1950);
    void ReachedPlatformPath() => follow(logicMapVolcan_Part2.nodePart4.getAt(0)!);
}

/// <summary>One to three platforms side by side.</summary>
public class PlatformPath_Row : ActorComponent
{
    readonly LogicMap logicMapVolcan_Part2;
    public readonly MovieClip rowVisual;
    /// <summary>
    /// With a single platform both are the same node.
    /// </summary>
    public readonly MetaMapNode firstNode, lastNode;
    public MetaMapLink goUpLink = null!;
    public MetaMapLink? exitLink { get; private set; }
    /// <summary>
    /// heroFollowingNode is set while the hero stands on an end node of this row, and null
    /// otherwise.
    /// </summary>
    public MetaMapNode? entryNode, heroFollowingNode;
    public bool loopedOnce { get; private set; }
    LogicGotoFrame? TrailFall;

    public PlatformPath_Row(LogicMap map, MovieClip rowVisual, string prefix)
    {
        (logicMapVolcan_Part2, this.rowVisual) = (map, rowVisual);
        var nodes = new List<MetaMapNode>();
        for (var i = 1; i <= 3; i++)
            if (rowVisual.getChildByName(prefix + i) is MovieClip clip)
            {
                nodes.Add(map.metaMapGraph.createAndAddNode(clip.name));
                nodes[^1].setVisualNode(clip);
            }
        (firstNode, lastNode) = (nodes[0], nodes[^1]);
        map.at(firstNode, () => HeroFollow(firstNode), HeroStopFollowNode);
        map.at(lastNode, () => HeroFollow(lastNode), HeroStopFollowNode);
        for (var i = 1; i < nodes.Count; i++)
        {
            map.metaMapGraph.CreateUniDirectionalLink(nodes[i - 1], nodes[i], true);
            map.AddJumpsToMovingNode(nodes[i - 1], nodes[i]);
        }
        RefreshPosition();
    }

    void HeroFollow(MetaMapNode node)
    {
        heroFollowingNode = node;
        RefreshPosition();
    }

    public void HeroStopFollowNode() => heroFollowingNode = null;

    public void RefreshPosition()
    {
        firstNode.SetDepthPos(2);
        lastNode.SetDepthPos(2);
        // Comes after the nodes have moved; the other way round the hero would trail one step
        // behind his platform.
        if (heroFollowingNode != null) logicMapVolcan_Part2.logicNavigateInMap.quickPlaceHeroOnNode(heroFollowingNode);
    }

    public void SetExitLink(MetaMapLink link)
    {
        exitLink = link;
        // Needs the row to be on an actor already, which is why this is not done in the
        // constructor.
        if (rowVisual.getChildByName("TrailFall") is MovieClip trail) TrailFall = actor!.addComponent(new LogicGotoFrame(1, trail));
    }

    /// <summary>The trail that leads away from it drops, once.</summary>
    public void Fall()
    {
        // Frame 1 means that the trail still hangs. Once it moves, further calls do nothing until
        // Loop puts it back.
        if (TrailFall is { visualMc.currentFrame: 1 }) TrailFall.setFrameToLast();
    }

    public void Loop()
    {
        loopedOnce = true;
        TrailFall?.quickGoto(1);
    }
}

/// <summary>Platforms that drown.</summary>
public class LogicMapVolcan_Part2_PlatformDrown(LogicMap map, MovieClip clip) : ActorComponent
{
    readonly LogicGotoFrame logicFrame_PlatformDrown = map.actor!.addComponent(new LogicGotoFrame(1, clip) { invisibleOnLastFrame = true });

    public override void refresh()
    {
        base.refresh();
        var level = ModelStoryCheckpointEnum.VOLCAN_PART2_2;
        var isOver = LogicMapVolcan_Part2.levelOf(level).isCompleted() || LogicMapVolcan_Part2.isLastEntered(level);
        // The clip hides on its last frame, so a map entered after the level shows no platforms,
        // without playing their drowning.
        logicFrame_PlatformDrown.quickGoto(isOver ? clip.totalFrames : 1);
    }

    public void DrownPlatforms() => logicFrame_PlatformDrown.setFrameToLast();
}

/// <summary>Off the raft, and onto the first node.</summary>
public class LogicMapVolcan_Part2_PlayerJumpOffRock(LogicMapVolcan_Part2 logicMap, MovieClip clip) : ActorComponent
{
    const int LANDS = 34;

    readonly LogicGotoFrame anim_JumpOffRock = logicMap.actor!.addComponent(new LogicGotoFrame(1, clip) { invisibleOnFirstFrame = true });

    /// <summary>
    /// The hero is put on the node at once, so that the camera is there, but he is shown only at
    /// frame 34, when the clip lands.
    /// </summary>
    public void Jump()
    {
        logicMap.placeHeroAndCamOnNode(logicMap.nodePart1.getFirst());
        logicMap.logicCamStatic.enabled = true;
        anim_JumpOffRock.showFromStart();
        (anim_JumpOffRock.frame, anim_JumpOffRock.callbackOnReach) = (LANDS, new Callback(ShowPlayer));
    }

    void ShowPlayer()
    {
        logicMap.showHero();
        logicMap.logicNavigateInMap.quickPlaceHeroOnNode(logicMap.nodePart1.getFirst()!);
        // The rest of the clip plays out while the real hero already stands there.
        anim_JumpOffRock.setFrameToLast();
    }
}
