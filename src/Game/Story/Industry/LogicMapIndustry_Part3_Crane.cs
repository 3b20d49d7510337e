/*
 * Leads from the landing of the helicopter through the scene of the claw to the walk towards the
 * level. The trigger watches the distance, takes control away, lands the helicopter and calls
 * ShowHelicoRescue. That scene runs a clip whose cues change the music and hide the helicopter;
 * from the first stand on, beats of the slowed song push it forward through goOn. EndHelicoRescue
 * gives control back, after which the same beats call sob instead. When the level has been tried
 * or won, the constructor sets up the end state at once.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The pinwheel is near enough: it throws everybody off, and the scene of the claw begins.</summary>
public class LogicMapIndustry_Part3_FriendRescueTrigger(LogicMapIndustry_Part3 map, MovieClip landing, MetaMapNode node) : ActorComponent
{
    const float NEAR = 150;
    const int STEADY = 30, LANDED = 160;

    public readonly LogicMapIndustry_Part3 logicMapIndustry_Part3 = map;
    public readonly MetaMapNode landingNode = node;
    public readonly Point landingPos = new(landing.x, landing.y);

    Helico helico => logicMapIndustry_Part3.helico;

    public override void update()
    {
        base.update();
        // Squares are compared, so no root is needed: 90 across and 120 down give 22500, exactly
        // NEAR squared, which is not yet near enough.
        if (MyMath.distSquared(helico.px, helico.py, landingPos.x, landingPos.y) < NEAR * NEAR) waitToStartLand();
    }

    void waitToStartLand()
    {
        var control = helico.helicoControl;
        // update also calls this while the helicopter is not being flown, and then nothing may
        // happen. Switching enabled off below makes the landing a single one.
        if (!control.enabled || !control.isListeningToInput) return;
        logicMapIndustry_Part3.hold(this);
        control.enabled = control.isListeningToInput = false;
        // The input is reset, so a direction held at this moment does not carry the helicopter on.
        control.resetInputIfNotListen = true;
        enabled = false;
        CallbackWaitEffect.addWaitCallFctToActor(actor!, StartLand, STEADY);
    }

    void StartLand()
    {
        helico.helicoTryToEnter.animLandHelico(landingNode);
        // A fixed wait, not a signal from the landing: if that animation gets longer, LANDED has
        // to follow.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () =>
        {
            logicMapIndustry_Part3.logicHelicoPushCrane.ShowHelicoRescue();
            logicMapIndustry_Part3.release(this);
        }, LANDED);
    }
}

/// <summary>
/// A claw has the letter, and the letter is freed, and then it is too late all the same. The end waits for the beats of a song that is five times
/// too slow; that song goes on while the players walk to the level.
/// </summary>
public class LogicMapIndustry_Part3_HelicoPushCrane : LogicCompleteNode
{
    const int STORM_SHAKE = 150, TREMBLES = 5, LAST_SOB = 15, FLASH = 60, INTENSE_IN = 240, NO_BEAT = 600;
    const float STORM_X = 1525, STORM_Y = 120, SHAKE_FADES = 0.95f, GLITCHED_AT = 61_000, GLITCHED_SPEED = 0.2f, STORM_LATER = 83, AWAY = -5000;

    /// <summary>It stands there until a beat sends it on, and the sound goes to where it belongs.</summary>
    static readonly (int Frame, int Sound)[] STANDS = [(1130, 0), (1195, 2186), (1242, 4500), (1374, 6796), (1461, 9080)];

    /// <summary>
    /// The song must be glitched at 1057, before the first stand at 1130, since its beats are what
    /// moves the clip on. ^2 counts from the end and so follows the clip's length.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part3_HelicoPushCrane> CRANE = new(MAP_INDUSTRY_PART3, "anim_HelicoRescue")
    {
        { 99, SFX_YUB_INDUSTRY_PIPE_CLANK },
        { 100, scene => scene.hideHelico() },
        { 101, scene => scene.setPlayerOnFirstNode() },
        { 115, SFX_YUB_INDUSTRY_PLAYER_HIT_METAL },
        { 239, SFX_YUB_INDUSTRY_CLAW_BREAKING },
        { 378, scene => scene.stopMusic() },
        { 426, scene => scene.startIntenseMusic() },
        { 873, SFX_YUB_INDUSTRY_PLAYER_HIT_METAL },
        { 888, scene => scene.logicMap.logicIntro.playConvoyeur(true) },
        { 940, scene => scene.logicMap.logicIntro.playConvoyeur(false) },
        { 979, scene => scene.logicMap.triangleSqueeze.animSqueeze() },
        { 1057, scene => scene.glitchMusic() },
        { [1125, 1195, 1240, 1253, 1370], scene => scene.setRandomGlitchFrame() },
        { ^2, scene => scene.EndHelicoRescue() },
    };

    public readonly LogicMapIndustry_Part3 logicMap;
    public LogicMap_Music? musicGlitched, musicIntense;
    LogicThrowDebrisAllOverNewGame? logicThrowDebris;
    EffectShakeConstant? effectShakeConstant;
    JukeboxSfxComponent? sfxGlitched;
    readonly MapClip crane;
    readonly MovieClip friendGlitch;
    int waited;
    bool hasEnded;

    MovieClip clip => crane.clip;

    public LogicMapIndustry_Part3_HelicoPushCrane(LogicMapIndustry_Part3 map)
    {
        logicMap = map;
        crane = new(map, CRANE, this);
        friendGlitch = (MovieClip)clip.getChildByName("friendGlitchMc")!;
        // While the level is neither tried nor won the scene is yet to play, so the songs are
        // merely preloaded. Otherwise the clip goes to its end and the storm begins. With the
        // level won, the friend is hidden and the storm sits at clip.y + 120 - 83 = clip.y + 37.
        // With the level just tried, the glitched song and its beats are set up as well.
        if (LogicMapIndustry_Part3.isStartingFromIntro())
        {
            LogicMap_Music.preload(INDUSTRY_PART3_2);
            LogicMap_Music.preload(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE);
            return;
        }
        crane.finish(true);
        initDebrisStorm();
        hasEnded = true;
        if (LogicMapIndustry_Part3.isStartingAfterBossBattle())
        {
            logicThrowDebris!.y -= STORM_LATER;
            friendGlitch.visible = false;
            return;
        }
        hideHelico();
        musicGlitched = map.logicMusicSelect.setGlitchedMusic();
        musicGlitched.callbackOnBeat = new Callback(onBeatGlitched);
        setRandomGlitchFrame();
        map.camera.followHero();
        hideDancers();
    }

    /// <summary>Called when everybody has landed.</summary>
    public void ShowHelicoRescue()
    {
        logicMap.helico.helicoCollisionsPhysic.enabled = false;
        logicMap.logicMusicSelect.logicMusic?.fadeVolumeForCutscene();
        logicMap.logicIntro.stopPlantDropping();
        musicIntense = LogicMap_Music.create(FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE);
        musicGlitched = LogicMap_Music.create(INDUSTRY_PART3_2, new Callback(onBeatGlitched));
        setRandomGlitchFrame();
        crane.wait(true);
        crane.playTo(STANDS[0].Frame, () => { });
    }

    void hideHelico()
    {
        var helico = logicMap.helico;
        logicMap.showHero();
        helico.helicoControl.enabled = false;
        helico.helicoRender.idle();
        helico.helicoRender.animView.anim!.visible = false;
        // The helicopter is kept, as the map still asks it for its position, and put far from the
        // landing place and the door.
        helico.setPos(AWAY, AWAY);
    }

    void setPlayerOnFirstNode() => logicMap.logicNavigateInMap.setPosOfHeroOnNode(logicMap.nodeTop.getFirst()!);

    void stopMusic()
    {
        logicMap.logicMusicSelect.logicMusic?.destroyAndRemoveFromActor();
        JukeBox.playSound(ID_SFX_HIT_2);
        JukeBox.playSound(ID_SFX_HIT_1);
    }

    void startIntenseMusic()
    {
        musicIntense!.playIfStopped();
        musicIntense.fadeTo(0.8f, INTENSE_IN);
        logicMap.logicCamBreath.setForIndustryCloseToMe();
    }

    void glitchMusic()
    {
        sfxGlitched = JukeBox.playSound(SFX_YUB_INDUSTRY_FRIEND_CORRUPT);
        musicIntense?.destroyAndRemoveFromActor();
        musicGlitched!.playIfStopped();
        if (musicGlitched.musicComponent is { } track)
        {
            var glitch = new LogicGlitchMusic(track);
            glitch.tween.gotoValue = GLITCHED_SPEED;
            actor!.addComponent(glitch);
            // Order matters: the song plays first, as the slowing and the jump need its component,
            // and the search for beats is reset last, to start from the new position. At a speed
            // of 0.2, a beat due after 0.5 seconds takes 2.5.
            track.sfxViewDynamic.position = GLITCHED_AT;
            musicGlitched.resetCheckSpawnToMusicPos();
        }
        initDebrisStorm();
        hideDancers();
    }

    void hideDancers()
    {
        if (logicMap.getLvlNodeVisual("plantsDanceMc") is { } dancers) dancers.visible = false;
    }

    void initDebrisStorm()
    {
        logicThrowDebris = logicMap.actor!.addComponent(new LogicThrowDebrisAllOverNewGame { x = clip.x + STORM_X, y = clip.y + STORM_Y });
        var camera = CameraFlash.mainCamera.actorForTransform;
        EffectShake.addToActor(camera, STORM_SHAKE, STORM_SHAKE, SHAKE_FADES);
        effectShakeConstant = EffectShakeConstant.addToActorConstant(camera, TREMBLES, TREMBLES);
    }

    public void stopDebrisStorm()
    {
        logicThrowDebris?.destroyAndRemoveFromActor();
        effectShakeConstant?.destroyAndRemoveFromActor();
        logicThrowDebris = null;
        effectShakeConstant = null;
    }

    public void hideAnim() => crane.finish(false);

    /// <summary>Another look than the last.</summary>
    void setRandomGlitchFrame()
    {
        var looks = friendGlitch.totalFrames;
        // The added part runs from 0 to looks - 2, so the result is never the current frame. With
        // 4 looks, frame 3 and a random 0.5, 1 is added: (3 + 1) % 4 + 1 = 1. A single look stays
        // as it is.
        if (looks > 1) friendGlitch.gotoAndStop((friendGlitch.currentFrame + (int)(MathFlash.random() * (looks - 1))) % looks + 1);
    }

    public override void update()
    {
        base.update();
        // a song without beats must not keep anybody here
        waited = isStanding ? waited + 1 : 0;
        // Counts updates of standing still in a row; the 601st goes on without a beat.
        if (waited > NO_BEAT) goOn();
    }

    bool isStanding => !hasEnded && Array.Exists(STANDS, stand => stand.Frame == clip.currentFrame);

    void onBeatGlitched()
    {
        if (musicGlitched is not { destroyed: false } music || music.lastMetaSpawn?.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG) != true) return;
        // A volume of 0.5 gives a force of 25, silence gives none.
        var force = (int)(music.getVolume() * 50);
        CameraFlash.mainCamera.kickback(90, force);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, force, force);
        EffectFadeOut.addToActorWithSpecificMc(actor!, friendGlitch, FLASH, 0xFFFFFF);
        if (isStanding) goOn();
        if (logicMap.logicNavigateInMap.enabled) sob();
    }

    void goOn()
    {
        waited = 0;
        // Looks for the first stand beyond the current frame: from 1130 that is 1195, and the
        // sound jumps to 2186, so sound and picture meet again however long the wait was. After
        // 1461 there is none, and the clip runs to its end.
        var next = Array.FindIndex(STANDS, stand => stand.Frame > clip.currentFrame);
        crane.playTo(next < 0 ? clip.totalFrames : STANDS[next].Frame, () => { });
        if (next >= 0 && sfxGlitched is { destroyed: false } sound) sound.sfxView.position = STANDS[next].Sound;
    }

    /// <summary>On each beat while the players walk there.</summary>
    void sob()
    {
        if (logicThrowDebris != null) (logicThrowDebris.x, logicThrowDebris.y) = (clip.x + friendGlitch.x, clip.y + friendGlitch.y);
        clip.gotoAndStop(clip.totalFrames - LAST_SOB);
        setRandomGlitchFrame();
        logicMap.logicMapLevelDetails.mapFxLevelDetails.animPunched();
    }

    void EndHelicoRescue()
    {
        // sob sets the clip back to 15 frames before its end, ahead of this cue, so the cue could
        // come up again.
        if (hasEnded) return;
        hasEnded = true;
        crane.giveBack();
        // nobody flies any more
        logicMap.release(logicMap.logicIntro);
        logicMap.camera.followHero();
        LogicMap.goOnBefore(INDUSTRY_PART3_2);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        musicGlitched?.destroyAndRemoveFromActor();
        // The constant shake sits on the camera and not on the map, so it has to be taken off
        // here.
        stopDebrisStorm();
    }
}
