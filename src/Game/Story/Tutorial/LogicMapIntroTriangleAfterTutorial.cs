/*
 * Leads the hero from the tutorial to the first level with a clip in two halves. When the tutorial
 * is newly completed, checkNewlyComplete holds the hero and plays up to the waiting frame, and a
 * cue releases him on the way. Leaving the first drum for the second sends the clip on to its end
 * and holds him again, until the cue near the end lets him go. Hold and release both use this
 * object as their key.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>After the tutorial a small triangle draws the first way, waits, and goes ahead into the first level.</summary>
public class LogicMapIntroTriangleAfterTutorial : LogicCompleteNode
{
    const int WAITS = 420, SLOW = 6;

    static readonly Cues<LogicMapIntroTriangleAfterTutorial> SCENE = new(ModelFlashAnimationEnum.MAP_TUTORIAL_ANIM, "triangleTutoEnterLevelMc")
    {
        { 2, ID_SFX_MAP_TRIANGLE_APPEAR, Cue.OrPast },
        { 185, SFX_YUB_MAP_TRIANGLE_MOVE },
        { 214, scene => scene.letWalk(), Cue.OrPast },
        { 220, SFX_YUB_MAP_TRIANGLE_CREATE_NODE },
        { 244, SFX_YUB_MAP_TRIANGLE_MOVE },
        { 275, SFX_YUB_MAP_TRIANGLE_CREATE_NODE },
        { 295, SFX_YUB_MAP_TRIANGLE_MOVE },
        { 335, SFX_YUB_MAP_TRIANGLE_CREATE_NODE },
        { 350, SFX_YUB_MAP_TRIANGLE_EXIT_SCREEN },
        { 535, SFX_YUB_MAP_NODE_OPEN },
        { 593, SFX_YUB_MAP_TUTO_TRIANGLE_ENTER_NODE },
        { ^2, scene => scene.letWalk(), Cue.OrPast },
    };

    readonly LogicMapTutorial map;
    readonly LogicGotoFrame logicFrame;

    /// <summary>It stands still until somebody follows it.</summary>
    public bool isWaiting => logicFrame.frame == WAITS;

    MovieClip anim => map.triangleTutoEnterLevelMc;

    public LogicMapIntroTriangleAfterTutorial(LogicMapTutorial pLogicMapIntro)
    {
        // Must come first, since anim reads the clip through map.
        map = pLogicMapIntro;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, anim) { invisibleOnFirstFrame = true });
    }

    /// <summary>The clip draws these drums itself.</summary>
    public override void refresh()
    {
        base.refresh();
        // A tutorial completed earlier skips to the end of the clip. A new one stays at 1, where
        // the clip is invisible, until checkNewlyComplete starts it.
        logicFrame.quickGoto(isAllNodesCompletedAndNotNew() ? anim.totalFrames : 1);
        foreach (var trail in new[] { map.nodeTuto, map.nodeIntro })
            for (var i = 0; i < 2; i++)
                trail.getAt(i)?.show(false);
    }

    public override void checkNewlyComplete()
    {
        if (getNewlyCompleted() == null) return;
        map.hold(this);
        map.actorMapLogic.controlFromMap.speedNormal = SLOW;
        // Frame 1 is the invisible one, and the first cue sits on 2.
        anim.gotoAndStop(2);
        logicFrame.frame = WAITS;
        SCENE.watch(map.clip, map.actor!, this);
        map.logicEnterNodes.addLogicEnternode(new LogicExitNode(map.nodeIntro.getFirst()!, map.nodeIntro.getAt(1)!, new Callback(onGoingToTriangle)));
    }

    void letWalk() => map.release(this);

    void onGoingToTriangle()
    {
        // The hero can take this way more than once. A second hold after the last release would
        // leave him stuck.
        if (logicFrame.isSetToLast()) return;
        logicFrame.setFrameToLast();
        map.hold(this);
    }
}
