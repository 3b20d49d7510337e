using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// Swims to and fro between two places, from one to the other on each small beat. One gets on at one of them and off at one of them; whoever jumps
/// at the other lands in the wax. It holds still for everybody who is in the air.
/// </summary>
public class LogicMapVolcan_Part1_LavaPlatform : ActorComponent
{
    const float RATTLE = 5;

    readonly LogicMapVolcan_Part1 logicMapVolcan_Part1;
    readonly int gotoPos0Frame, gotoPos1Frame;
    readonly LavaLid lid;
    MetaMapNode previousNode = null!, nextNode = null!;
    MetaMapNode? previousFailNode, nextFailNode;
    MetaMapLink previousLink = null!, nextLink = null!;
    MetaMapLink? previousFailLink, nextFailLink;
    int previousActivePos, nextActivePos, nextNodeDirection;
    bool specialNext, hasMissedBeat;

    public int currentPos { get; private set; }
    public bool inTransition { get; private set; }
    /// <summary>It does not hear the beat, and holds still.</summary>
    public bool stopped { get; private set; }

    public MetaMapNode platformNode => lid.node;
    public bool heroFollowNode => lid.hasHero;
    public float getXForParticle() => lid.visual.x + lid.lid.x;
    public float getYForParticle() => lid.visual.y + lid.lid.y;
    MetaMapGraph graph => logicMapVolcan_Part1.metaMapGraph;

    public LogicMapVolcan_Part1_LavaPlatform(
        LogicMapVolcan_Part1 map, int gotoPos0Frame, int gotoPos1Frame, MovieClip platform, MovieClip nodeVisual, string nodeName)
    {
        (logicMapVolcan_Part1, this.gotoPos0Frame, this.gotoPos1Frame) = (map, gotoPos0Frame, gotoPos1Frame);
        lid = new LavaLid(map, platform, nodeName, map.createHidden(nodeName, nodeVisual));
        map.at(platformNode, reached: ReachPlatformNode, exit: LeavePlatformNode);
        EffectShakeRotateUI.addToActor(map.actor!, lid.lid, RATTLE).speedFadeRot = 1;
    }

    // the ways, told once

    public LogicMapVolcan_Part1_LavaPlatform SetPreviousNode(MetaMapNode node, int activePos, MovieClip? fail = null)
    {
        (previousNode, previousActivePos) = (node, activePos);
        previousLink = link(node, platformNode);
        if (fail != null) (previousFailNode, previousFailLink) = addFail(node, fail, ReachPreviousFailNode);
        logicMapVolcan_Part1.addJumps(node, platformNode);
        logicMapVolcan_Part1.at(node, exit: leavePrevNode);
        return this;
    }

    /// <param name="direction">0: one leaves it to the left, 1: to the right.</param>
    public LogicMapVolcan_Part1_LavaPlatform SetNextNode(MetaMapNode node, int activePos, int direction, MovieClip? fail = null)
    {
        (nextNode, nextActivePos, nextNodeDirection) = (node, activePos, direction);
        nextLink = link(platformNode, node);
        if (fail != null) (nextFailNode, nextFailLink) = addFail(platformNode, fail, ReachNextFailNode);
        logicMapVolcan_Part1.addJumps(platformNode, node);
        return this;
    }

    /// <summary>At the wrong place one only jumps back to where one came from.</summary>
    public LogicMapVolcan_Part1_LavaPlatform SetSpecialFailNextNode(MetaMapNode node)
    {
        (nextFailNode, nextFailLink, specialNext) = (node, link(platformNode, node), true);
        return this;
    }

    MetaMapLink link(MetaMapNode from, MetaMapNode to)
    {
        var way = new MetaMapLink(from, to, true, false, false);
        graph.graph.addLink(way);
        return way;
    }

    (MetaMapNode, MetaMapLink) addFail(MetaMapNode from, MovieClip visual, Action onReach)
    {
        var fail = logicMapVolcan_Part1.createHidden(visual.name, visual);
        logicMapVolcan_Part1.at(fail, reached: onReach);
        logicMapVolcan_Part1.addJumps(from, fail);
        return (fail, link(from, fail));
    }

    /// <summary>Begins at either end, at random, and sets off.</summary>
    public void Init()
    {
        currentPos = MathFlash.random() < 0.5f ? 0 : 1;
        lid.driver.quickGoto(currentPos == 0 ? gotoPos0Frame : gotoPos1Frame);
        GotoNextPos();
    }

    public void movePlatform()
    {
        hasMissedBeat = stopped;
        if (!stopped) GotoNextPos();
    }

    public void GotoNextPos()
    {
        DisableAllLink();
        JukeBox.playSoundUpAccordingToPlayerDist(lid.visual, currentPos == 1 ? SFX_YUB_VOLCANO_LAVA_ELEVATOR_UP : SFX_YUB_VOLCANO_LAVA_ELEVATOR_DOWN);
        inTransition = true;
        lid.goTo(currentPos == 1 ? gotoPos0Frame : gotoPos1Frame, ReachNextPos);
    }

    void ReachNextPos()
    {
        currentPos = 1 - currentPos;
        DisableAllLink();
        if (nextActivePos == currentPos || nextFailLink == null) openNext(nextLink, nextNode);
        else openNext(nextFailLink, nextFailNode!);
        if (previousActivePos == currentPos || previousFailLink == null) openPrevious(previousLink, platformNode);
        else openPrevious(previousFailLink, previousFailNode!);
        inTransition = false;
    }

    void DisableAllLink()
    {
        foreach (var way in new[] { previousLink, previousFailLink, nextLink, nextFailLink })
            if (way != null)
                way.isEnabled = false;
        platformNode.left = platformNode.right = previousNode.left = MetaMapNode.NULL_NODE;
    }

    void openNext(MetaMapLink way, MetaMapNode node)
    {
        way.isEnabled = true;
        if (nextNodeDirection == 1) platformNode.right = node;
        else platformNode.left = node;
    }

    void openPrevious(MetaMapLink way, MetaMapNode node)
    {
        way.isEnabled = true;
        previousNode.left = node;
    }

    // who comes and goes

    MetaMapNode? target => logicMapVolcan_Part1.logicNavigateInMap.gotoNode;

    void stop(bool b)
    {
        stopped = b;
        lid.driver.enabled = !b;
    }

    void leavePrevNode()
    {
        if (target == platformNode) stop(true);
    }

    void ReachPlatformNode() => stop(false);

    void LeavePlatformNode()
    {
        if (target != nextNode && !(specialNext && target == previousNode)) stop(true);
    }

    void ReachPreviousFailNode() => animCrash(new LogicPlayerCrashFromLava(logicMapVolcan_Part1, previousNode, EndPreviousFail));
    void ReachNextFailNode() => animCrash(new LogicPlayerCrashFromLava(logicMapVolcan_Part1, platformNode, EndNextFail));

    void animCrash(LogicPlayerCrashFromLava crash)
    {
        stop(true);
        logicMapVolcan_Part1.splash();
        crash.CrashPlayer();
    }

    /// <summary>
    /// Whoever jumps again at once, and always into the wax, would keep it there for ever. So it makes up for a beat that it missed during the jump
    /// or the fall.
    /// </summary>
    void EndPreviousFail()
    {
        stop(false);
        if (hasMissedBeat) GotoNextPos();
    }

    void EndNextFail()
    {
        EndPreviousFail();
        lid.hasHero = true;
    }
}
