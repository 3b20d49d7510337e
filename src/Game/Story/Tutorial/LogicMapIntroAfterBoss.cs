/*
 * Plays the departure for Paradise once the boss is beaten. The map calls checkNewlyComplete,
 * which starts the clip, hides the hero and hands the camera to a follower made in the
 * constructor. From then on the cues lead: debris and a steady shake, their end, and at last the
 * change of map. Shake, root sound and cavern light are kept in fields, so that destroy can clear
 * them if the map goes away in the middle.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The departure: a triangle as large as a house comes out of the sea and carries the players to Paradise.</summary>
public class LogicMapIntroAfterBoss : LogicCompleteNode
{
    const uint LIGHT = 0xFFF2DC;
    const int INTO_LIGHT = 50;

    static readonly Cues<LogicMapIntroAfterBoss> SCENE = new(ModelFlashAnimationEnum.MAP_TUTORIAL_ANIM, "triangleToParadise")
    {
        { 620, SFX_YUB_BIG_TRIANGLE_TURNING, Cue.OrPast },
        { 620, scene => scene.startThrowDebris(), Cue.OrPast },
        { 621, scene => scene.Shake(), Cue.OrPast },
        { 1076, SFX_YUB_BIG_TRIANGLE_TURNING_STOP, Cue.OrPast },
        { 1077, scene => scene.EndShake(), Cue.OrPast },
        { 1458, SFX_YUB_BIG_TRIANGLE_GET_IN_SOCKET, Cue.OrPast },
        { 1458, SFX_YUB_VOLCANO_LIGHTS_ON, Cue.OrPast },
        { 1468, scene => scene.FadeToParadise(), Cue.OrPast },
    };

    readonly LogicMapTutorial map;
    readonly MovieClip anim;
    readonly LogicCamFollowMovieClip logicCam;
    EffectShakeConstant? shakeComponent;
    JukeboxSfxComponent? sfxRoots;
    LogicThrowDebrisAllOverTutoBoss? logicThrowDebris;
    LogicMapCavernLight? cavernLight;

    static Actor picture => CameraFlash.mainCamera.actorForTransform;

    public LogicMapIntroAfterBoss(MovieClip i_Anim, LogicMapTutorial pLogicMapIntro)
    {
        (anim, map) = (i_Anim, pLogicMapIntro);
        // Made switched off, so that it doesn't pull the camera before the scene starts. If the
        // clip has no camFollowMc, the camera follows the clip itself.
        logicCam = map.actor!.addComponent(new LogicCamFollowMovieClip(anim.getChildByName("camFollowMc") as MovieClip ?? anim) { enabled = false });
    }

    public override void refresh()
    {
        base.refresh();
        // A boss beaten earlier shows the end of the clip; one that is new or still unbeaten shows
        // frame 1.
        anim.gotoAndStop(isAllNodesCompletedAndNotNew() ? anim.totalFrames : 1);
    }

    /// <summary>On every visit: without the boss there is no reason to stay.</summary>
    public override void checkNewlyComplete()
    {
        if (isAllNodesCompleted()) startTriangleAnimToParadise();
    }

    void startTriangleAnimToParadise()
    {
        map.carry(this);
        // the clip has all four
        map.actorMapLogic.heroCursor.heroRenderer.Show(false);
        anim.gotoAndPlay(1);
        (anim.getChildByName("triangleVisual") as MovieClip)?.gotoAndPlay(1);
        SCENE.watch(map.clip, map.actor!, this);
        // Both other cameras are switched off before this one goes on, since they would pull at
        // the same picture.
        map.logicCamStatic.enabled = map.actorMapLogic.cameraLogic.follow.enabled = false;
        logicCam.enabled = true;
        sfxRoots = JukeBox.playSound(ID_SFX_MYSTERY_3);
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_APPEAR);
        JukeBox.playSound(SFX_YUB_TUTO_MAP_TRANSITION_FINISH_HIT);
        cavernLight = new LogicMapCavernLight();
        cavernLight.setForTriangleAnim();
    }

    /// <summary>Before the sky, which is part of the map.</summary>
    void startThrowDebris() =>
        logicThrowDebris = actor!.addComponent(new LogicThrowDebrisAllOverTutoBoss { layer = CameraFlashContainers.instance.backFxVisual });
    void Shake() => shakeComponent = EffectShakeConstant.addToActorConstant(picture, 2, 2);

    void EndShake()
    {
        shakeComponent?.destroyAndRemoveFromActor();
        // After the constant shake stops, a stronger one of 10 instead of 2 dies away by itself,
        // so the picture doesn't come to rest with a jerk.
        var last = EffectShake.addToActor(picture, 10, 10);
        last.speedFadeX = last.speedFadeY = 0.95f;
        if (logicThrowDebris != null) logicThrowDebris.enabled = false;
    }

    /// <summary>Light until the sea is there. Whoever stops there goes on there.</summary>
    void FadeToParadise()
    {
        dropLight();
        map.leaveFor(ModelMapEnum.MAP_PARADISE, ModelStoryCheckpointEnum.FAKE_SONG_1ST_TRIANGLE_CUTSCENE, INTO_LIGHT, LIGHT);
    }

    void dropLight()
    {
        cavernLight?.destroy();
        // Emptied because both the fade and destroy come through here; the second call then finds
        // nothing to do.
        cavernLight = null;
    }

    public override void destroy()
    {
        // A second call must not clear the shake, sound and light again.
        if (destroyed) return;
        base.destroy();
        shakeComponent?.destroyAndRemoveFromActor();
        sfxRoots?.destroyAndRemoveFromActor();
        dropLight();
    }
}
