/*
 * Runs the slide from a closed button to the friend's swim. The map unfolds it, the button calls
 * ActivateSlide, and from there the cues of SCENE drive everything: firework, sounds, the splash
 * and finally EndSlide, which passes the friend on to the water. skipToEnd reaches the finished
 * picture without playing the scene.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>A ring unrolls a slide, and somebody who sits on top as a parcel gets a push.</summary>
public class LogicMapParadise_FriendSlide : ActorComponent
{
    const int SPLASHES = 20;

    /// <summary>
    /// The cue ^3 counts from the end, so EndSlide hands over just before EndAnim holds the last
    /// frame.
    /// </summary>
    static readonly Cues<LogicMapParadise_FriendSlide> SCENE = new(FX_SLIDE_ACTIVATE, scene => scene.EndAnim())
    {
        { 105, scene => scene.logicMapParadise.startFirework(), Cue.OrPast },
        { 250, scene => scene.logicMapParadise.stopFirework(), Cue.OrPast },
        { 415, SFX_YUB_PARADISE_ZOLEM_SLIDE_APPEAR },
        { 636, SFX_YUB_PARADISE_FRIEND_CLIMB_SLIDE },
        { 684, SFX_YUB_PARADISE_ZOLEM_FRIEND_JUMP_IN_WATER },
        { 796, scene => scene.bumpWater(), Cue.OrPast },
        { ^3, scene => scene.EndSlide(), Cue.OrPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip visual;
    public readonly GameEffect slide;
    public readonly LogicMapButton button;
    /// <summary>
    /// Null until the button is pressed. EndSlide relies on it, and may do so because SCENE is
    /// played only by ActivateSlide.
    /// </summary>
    LogicCamFollowMovieClip? logicCam;

    public LogicMapParadise_FriendSlide(LogicMapParadise map, MovieClip i_Anim, MovieClip slideBtn)
    {
        (logicMapParadise, visual) = (map, i_Anim);
        slide = GameEffect.createFx(i_Anim, FX_SLIDE_IDLE, 0, 0);
        button = new LogicMapButton(map, map.slideNode, slideBtn, ActivateSlide);
    }

    public MetaMapNode getMyNode() => button.node;

    public override void refresh()
    {
        base.refresh();
        button.CloseBtn();
        // Stays out of sight until unfold.
        hide();
    }

    void ActivateSlide()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_SLIDE_TRIANGLE_ACTIVATE);
        SCENE.play(slide.renderComponent!.animView, this);
        logicCam = logicMapParadise.followSceneOf(slide);
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(false);
        // The friend is part of the scene now, so the one that trails the hero has to go.
        logicMapParadise.DisactivateFollowFriend();
        logicMapParadise.paradiseAppear.clearSeats();
    }

    void bumpWater()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_SPLASH);
        logicMapParadise.bumpWaterOnFriendLand();
    }

    void EndSlide()
    {
        logicCam!.enabled = false;
        var camera = logicMapParadise.camera;
        camera.zoomAt(0.8f);
        (camera.follow.offsetY, camera.follow.easeX, camera.follow.easeY) = (-200, 0.01f, 0.01f);
        // Last, after zoom, offset and ease are set for the swim.
        logicMapParadise.ActivateFriendIdleWaterFromSlide();
    }

    void EndAnim() => slide.renderComponent!.animView.gotoAndStopLastFrame();

    /// <summary>Everybody has come down.</summary>
    public void skipToEnd()
    {
        button.remove();
        // Replaces the idle animation first, because EndAnim goes to the last frame of whatever is
        // set. No cue fires on this way, so the seats are cleared by hand.
        slide.renderComponent!.setAnim(FX_SLIDE_ACTIVATE);
        EndAnim();
        logicMapParadise.paradiseAppear.clearSeats();
    }

    public void hide() => visual.visible = false;

    /// <summary>It stands up with the isle.</summary>
    public void unfold()
    {
        visual.visible = true;
        EffectScaleBackTo1.addToActorWithSpecificMc(slide, visual, 1, 0);
    }

    public void splashBig(float x, float y) =>
        WaterDrops.splashBig(CameraFlashContainers.instance.mapBackVisual, FX_WATER_BOAT_PARTICLE_BLUE_ANIM, x, y, SPLASHES);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        slide.destroy();
        logicCam?.destroyAndRemoveFromActor();
        logicCam = null;
    }
}
