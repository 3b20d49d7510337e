/*
 * Plays the uprooting of the tree, then closes the story of this map. startAnim sets camera and
 * music on the clip and watches three cues: a sound, the break with its shaking, debris and
 * bursts, and a fade to white. When the white is full, stopShake clears the scene and sets isGone,
 * while onEndMusic, called from outside, sets isSilent. checkEnd waits for both before it fades to
 * black; onEndFade then records the progress, saves, and leads to the next map or to the demo's
 * end screen.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The press tears out the harp tree and goes. What was Paradise is written down as over, and what is left of it opens.</summary>
public class LogicMapParadise_BossBreakTree : ActorComponent
{
    const int FADE = 180, EXPLOSIONS = 100, BETWEEN_MS = 50;
    const uint WHITE = 0xFFFFFF;

    static readonly Cues<LogicMapParadise_BossBreakTree> SCENE = new(ModelFlashAnimationEnum.MAP_PARADISE, "animBrokeTree")
    {
        { 224, SFX_YUB_PARADISE_ZOLEM_TREE_GETTING_RIPPED, Cue.OrPast },
        { 350, scene => scene.onTreeBroken(), Cue.OrPast },
        { 530, scene => scene.fadeToWhite(), Cue.OrPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip animBrokeTree;
    readonly LogicThrowDebrisAllOver logicThrowDebris;
    LogicCamFollowMovieClip? logicCam;
    EffectShakeConstant? effectShake;
    bool isSilent, isGone;

    static CameraFlash view => CameraFlash.mainCamera;

    public LogicMapParadise_BossBreakTree(LogicMapParadise map, MovieClip pAnimBrokeTree)
    {
        (logicMapParadise, animBrokeTree) = (map, pAnimBrokeTree);
        animBrokeTree.visible = false;
        animBrokeTree.gotoAndStop(1);
        logicThrowDebris = map.actor!.addComponent(new LogicThrowDebrisAllOver { enabled = false });
    }

    public void startAnim()
    {
        logicCam = logicMapParadise.followClip(animBrokeTree);
        logicMapParadise.logicMusic.follow(animBrokeTree);
        SCENE.watch(logicMapParadise.clip, logicMapParadise.actor!, this);
    }

    /// <summary>Out with the roots, and everything that is loose flies.</summary>
    void onTreeBroken()
    {
        FxConstructionWallAnim.createSpikeWallFx(animBrokeTree.x - 567, animBrokeTree.y);
        effectShake = EffectShakeConstant.addToActorConstant(view.actorForTransform, 25, 25);
        logicMapParadise.logicRain.enabled = false;
        (logicThrowDebris.x, logicThrowDebris.y, logicThrowDebris.enabled) = (view.px, view.py, true);
        var camera = logicMapParadise.camera;
        // The ease is lowered before the target is set, so the view draws back to 0.75 very
        // slowly.
        camera.zoomEase.ease = 0.001f;
        camera.zoomAt(0.75f);
        camera.enabled = true;
        // The follower must stop, or it would go on steering the view while the map camera, just
        // enabled, does the same.
        logicCam!.enabled = false;
        // Integer division books the bursts in pairs: i = 0 and 1 at 0 ms, 2 and 3 at 50, 198 and
        // 199 at 4950, so 200 bursts in about five seconds.
        for (var i = 0; i < EXPLOSIONS * 2; i++)
            CallbackTimerEffect.addWaitCallFctToActor(logicMapParadise.actor!, explosion, i / 2 * BETWEEN_MS, true);
    }

    /// <summary>
    /// The place is read from the camera when the burst goes off, not when it is booked, so bursts
    /// keep to the view as it moves; x and y each fall within 150 of its centre.
    /// </summary>
    static void explosion()
    {
        static float around(float middle) => middle - 150 + 300 * MathFlash.random();
        var burst = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.mapBackVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, around(view.px), around(view.py)).renderComponent!.animView;
        burst.fps = 30;
        burst.setScale(0.5f + 0.5f * MathFlash.random());
        burst.anim!.alpha = 0.5f;
    }

    void fadeToWhite() => EffectFlashColorFadeIn.create(WHITE, 120, new Callback(stopShake));

    /// <summary>By now nothing of the tree is left that could shake.</summary>
    void stopShake()
    {
        // The fade may outlive the map; then isGone stays false and the story is not closed from
        // here.
        if (logicMapParadise.destroyed) return;
        effectShake?.destroyAndRemoveFromActor();
        EffectShake.addToActor(view.actorForTransform, 25, 25);
        logicMapParadise.hideAll();
        FxConstructionWallAnim.createSpikeWallFxSuperSlow(view.px, view.py);
        logicThrowDebris.enabled = false;
        JukeBox.playSound(SFX_YUB_PARADISE_OUTRO_TRANSITION);
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, after1FrameStopShake, 2);
        isGone = true;
        checkEnd();
    }

    static void after1FrameStopShake() => EffectFlashColor.create(WHITE, 5);

    public void onEndMusic()
    {
        isSilent = true;
        checkEnd();
    }

    // where the game cannot keep up, the song is over long before the story
    void checkEnd()
    {
        // Whichever signal comes second starts the fade: if the music ends first, isGone is still
        // false, and stopShake calls this again later. Nothing clears the flags, so each side
        // should report once.
        if (isSilent && isGone) EffectFlashColorFadeIn.create(0, FADE, new Callback(onEndFade));
    }

    static void onEndFade()
    {
        MetaGameProgress.instance.metaStoryProgress.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.FAKE_SONG_PARADISE_CREDITS, true);
        // nobody has to see all that again
        SaveGameManager.instance.Save();
        // Progress is stored by now, with or without a map screen; what follows needs one.
        if (UI_Map.current is not { } screen) return;
        if (VersionInfo.isVersionType(VersionInfo.VersionType.Demo))
        {
            screen.destroy();
            _ = new UI_EndDemo();
        }
        else screen.SwitchMap(ModelMapEnum.MAP_PARADISE_NEW_GAME, 0);
    }

    // other places for the blast

    public void onTreeBrokenBackward() => FxConstructionWallAnim.createSpikeWallFxBackwards(animBrokeTree.x - 450, animBrokeTree.y - 350);
    public void onTreeBroken3() => FxConstructionWallAnim.createSpikeWallFx(animBrokeTree.x - 530, animBrokeTree.y - 500);
}
