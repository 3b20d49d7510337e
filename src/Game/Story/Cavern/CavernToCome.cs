/*
 * Holds a platform that can be hidden or shown cracked, and a cage that opens after a set number
 * of pushes. A derived cage hangs HitCage on the left action of its node and says in open what
 * follows. For the top cage that is the departure to the elevator map.
 */
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

// Scenes of the cavern that are still to be staged. Each of them only opens its way.

public class LogicMapCavernFirstTrianglePlatformFall(MovieClip i_Anim, LogicMapCavern map) : ActorComponent
{
    readonly LogicGotoFrame logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));

    public void HidePlatform() => i_Anim.visible = logicFrame.enabled = false;

    public void ShowFracturedPlatform()
    {
        i_Anim.visible = logicFrame.enabled = true;
        logicFrame.quickGoto(2);
    }
}

/// <summary>Whoever pushes often enough brings it down.</summary>
public abstract class LogicMapCavernCage(LogicMapCavern map, MovieClip parent, int pushes) : GameEffect
{
    protected readonly LogicMapCavern logicMapCavern = map;
    public int cageHit { get; private set; }

    public void HitCage()
    {
        // The count stops at pushes, so open runs once. With pushes at 3, the first two shake the
        // cage, the third hides it and opens, and a fourth returns here.
        if (cageHit == pushes) return;
        EffectShakeUI.addToActor(logicMapCavern.actor!, parent, 20, 0);
        cageHit++;
        JukeBox.playSound(cageHit < pushes ? SFX_PLAYER_HIT_BIRDCAGE_V01 : SFX_PLAYER_HIT_BIRDCAGE_FINAL_V01);
        if (cageHit < pushes) return;
        parent.visible = false;
        open();
    }

    protected abstract void open();
}

public class LogicMapCavernTopCage03 : LogicMapCavernCage
{
    public LogicMapCavernTopCage03(MovieClip parent, LogicMapCavern map, MetaMapNode node) : base(map, parent, 3) => map.at(node).actionOnLeft = HitCage;

    protected override void open() => logicMapCavern.LoadCavernElevator();
}
