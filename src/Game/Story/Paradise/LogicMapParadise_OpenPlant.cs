/*
 * Holds two places on the map where a button sets off a scene. The plant's scene ends in
 * EndOpenPlant, which opens the way, shows the bridge and gives the camera back; skipToEnd calls
 * the same method, so both ways leave the same state. The bell has no scene of its own: it removes
 * its picture, stops the hero and leaves the rest to bossAppear. Both close their button on
 * refresh.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>Two hops on a bud: the horn opens, and its tone lays a bridge.</summary>
public class LogicMapParadise_OpenPlant : ActorComponent
{
    const float LOWEST_VIEW = 200;

    static readonly Cues<LogicMapParadise_OpenPlant> SCENE = new(FX_OPENPLANT_ACTIVATE, scene => scene.EndOpenPlant())
    {
        { 95, scene => scene.logicMapParadise.startFirework(), Cue.OrPast },
        { 320, scene => scene.logicMapParadise.stopFirework(), Cue.OrPast },
        { 380, SFX_YUB_PARADISE_ZOLEM_FLOWER_APPEAR },
    };

    readonly LogicMapParadise logicMapParadise;
    public readonly GameEffect OpenPlant;
    public readonly LogicMapButton button;
    /// <summary>
    /// Lives from ActivatePlant to EndOpenPlant. It is null on the way through skipToEnd, so it is
    /// only removed with a check.
    /// </summary>
    LogicCamFollowMovieClip? logicCam;

    public LogicMapParadise_OpenPlant(LogicMapParadise map, MovieClip i_Anim, MovieClip openPlantBtn)
    {
        logicMapParadise = map;
        OpenPlant = GameEffect.createFx(i_Anim, FX_OPENPLANT_IDLE, 0, 0);
        button = new LogicMapButton(map, map.plantNode, openPlantBtn, ActivatePlant);
        // The way on is shut until ActivateMove opens it.
        map.openWayFromPlant(false);
    }

    public MetaMapNode getMyNode() => button.node;

    public override void refresh()
    {
        base.refresh();
        button.CloseBtn();
    }

    void ActivatePlant()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_SLIDE_TRIANGLE_ACTIVATE);
        SCENE.play(OpenPlant.renderComponent!.animView, this);
        logicCam = logicMapParadise.followSceneOf(OpenPlant);
        // Limits how far down the camera may go during the scene.
        logicMapParadise.camera.follow.maxY = LOWEST_VIEW;
    }

    void EndOpenPlant()
    {
        ActivateMove();
        OpenPlant.renderComponent!.animView.gotoAndStopLastFrame();
        logicMapParadise.bridge.Show();
        logicMapParadise.takeCamera();
        destroyLogicCam();
        // Told last, when way, bridge and camera are all in place.
        logicMapParadise.onBridgeLaid();
    }

    /// <summary>The bridge is there.</summary>
    public void skipToEnd()
    {
        button.remove();
        // Has to replace the idle animation before EndOpenPlant, which holds the last frame of
        // whatever is set.
        OpenPlant.renderComponent!.setAnim(FX_OPENPLANT_ACTIVATE);
        EndOpenPlant();
        var scene = OpenPlant.renderComponent.animView.anim!;
        // After a jump to another frame its children must be built before one can be found by
        // name.
        scene.ConstructFrame();
        // The horn has a timeline of its own that doesn't jump along with its parent, so it is
        // opened separately. A scene without it is left as it is.
        if (scene.getChildByName("hornMc") is MovieClip horn) horn.gotoAndStop(horn.totalFrames);
    }

    void ActivateMove()
    {
        logicMapParadise.openWayFromPlant(true);
        logicMapParadise.letWalk(true);
    }

    public void Hide() => OpenPlant.renderComponent!.animView.anim!.visible = false;

    void destroyLogicCam()
    {
        logicCam?.destroyAndRemoveFromActor();
        logicCam = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        OpenPlant.destroy();
        destroyLogicCam();
    }
}

/// <summary>The greatest triangle hangs on the last rock: the dinner bell. Somebody hears it whom nobody meant.</summary>
public class LogicMapParadise_ActivateBoss : ActorComponent
{
    readonly LogicMapParadise logicMapParadise;
    public readonly GameEffect ActivateBoss;
    public readonly LogicMapButton button;

    public LogicMapParadise_ActivateBoss(LogicMapParadise map, MovieClip i_Anim, MovieClip ActivateBossBtn)
    {
        logicMapParadise = map;
        ActivateBoss = GameEffect.createFx(i_Anim, FX_ACTIVATEBOSS_IDLE, 0, 0);
        button = new LogicMapButton(map, map.bellNode, ActivateBossBtn, Activate_Boss);
    }

    public MetaMapNode getMyNode() => button.node;

    public override void refresh()
    {
        base.refresh();
        button.CloseBtn();
    }

    void Activate_Boss()
    {
        // The bell can't be shown again afterwards: its animation is gone for good, not just
        // hidden.
        ActivateBoss.renderComponent!.animView.destroyAnimation();
        startBossAnim();
        // Nothing in this class lets the hero walk again.
        logicMapParadise.letWalk(false);
    }

    void startBossAnim()
    {
        // The friend must stop trailing before the boss comes in.
        logicMapParadise.DisactivateFollowFriend();
        logicMapParadise.bossAppear.ShowBoss();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        ActivateBoss.destroy();
    }
}
