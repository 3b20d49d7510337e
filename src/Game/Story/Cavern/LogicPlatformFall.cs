/*
 * Ties one map link to a platform clip, so that the way is open just as long as the platform
 * stands. The constructor sets both from whether the checkpoint has been reached, and onExit later
 * closes the link and runs the clip to its end in one go.
 */
namespace Qvx.Game;

/// <summary>A platform that holds until one leaves it for the next node. Then it falls, and the way back with it.</summary>
public class LogicPlatformFall : LogicEnterNode
{
    const int LANDS = 45, SHAKE = 40;
    const float CAREFUL = 8;

    readonly MetaMapNode targetNode;
    public readonly LogicGotoFrame logicGotoFrame;
    readonly LogicMapCavern logicMap;
    readonly MetaMapLink linkToDisable;

    public LogicPlatformFall(LogicMapCavern logicMap, MovieClip visual, ModelStoryCheckpoint level, MetaMapLink link) : base(link.getNode1())
    {
        (this.logicMap, linkToDisable, targetNode) = (logicMap, link, link.getNode2());
        node.show(false);
        logicGotoFrame = logicMap.actorMapLogic.fxMap.addComponent(new LogicGotoFrame(1, visual) { invisibleOnLastFrame = true });
        // it has fallen on an earlier visit
        link.isEnabled = !LogicMapCavern.isReached(level);
        // A closed link puts the clip straight on its last frame, where invisibleOnLastFrame hides
        // it, so the fall is not played again.
        logicGotoFrame.quickGoto(link.isEnabled ? 1 : visual.totalFrames);
        LogicCallbackOnFrame.addCallbackOnFrame(logicMap.actor!, new Callback(ShakeCam), LANDS, visual);
    }

    void ShakeCam() => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 0, SHAKE);

    public override void onExit()
    {
        base.onExit();
        // Leaving by another link keeps the platform up; just the walk to targetNode brings it
        // down.
        if (logicMap.logicNavigateInMap.gotoNode != targetNode) return;
        linkToDisable.isEnabled = false;
        logicMap.actorMapLogic.controlFromMap.speedNormal = CAREFUL;
        logicGotoFrame.setFrameToLast();
        JukeBox.playSound(ModelSoundEnum.SFX_CRYSTAL_FALL_PLATFORM_V01);
    }
}
