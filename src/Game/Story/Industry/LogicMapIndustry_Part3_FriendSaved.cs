/*
 * Plays the rescue film that follows the won fight, and picks the song of this map together with
 * what its beats do. The constructor prepares the film, stopped on its first frame.
 * checkNewlyComplete holds the map and starts the song through the music selector, and
 * ShowFriendSaved then ties film, cues and view together. From there the cue table drives the
 * scene, starting and ending the loops, shakes and debris kept in nullable fields. destroy clears
 * those same fields, so the scene can be left at any point.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The corner that was won breaks the squeezer and brings the letter back. All of it runs on the clock of the song.</summary>
public class LogicMapIndustry_Part3_FriendSaved : LogicCompleteNode
{
    const int FADE = 120, STROBE_IN = 60, WAIT = 15, HIT = 50, TREMBLES = 10, MUSIC_OUT = 600;
    const float BESIDE_X = 3, BELOW = 20, STROBE = 0.6f;

    /// <summary>
    /// The red strobe runs twice: from checkNewlyComplete to 333, and again from the alarm at 2970
    /// until 3330. The debris lasts from 1684 to 3120, so it is still flying when the alarm starts.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part3_FriendSaved> RESCUE = new(FX_INDUSTRY_PART3_FRIEND_RESCUE)
    {
        { 333, scene => scene.onTriangleHitBigTriangle(), Cue.OrJustPast },
        { 1004, SFX_YUB_INDUSTRY_PART3_TRIANGLE_SPINNING, Cue.OrJustPast },
        { 1200, scene => scene.hidePlayer(), Cue.OrJustPast },
        { 1684, scene => scene.onTriangleHitFriend(), Cue.OrJustPast },
        { 2200, scene => fadeOut(ref scene.sfxHappyTimeLoop), Cue.OrJustPast },
        { 2232, SFX_YUB_INDUSTRY_PART3_PIPES, Cue.OrJustPast },
        { 2305, scene => scene.sfxCheerLoop = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_PART3_CHEERS_LOOP, true), Cue.OrJustPast },
        { 2400, scene => scene.happy.music.fadeTo(0, MUSIC_OUT), Cue.OrPast },
        { 2753, SFX_YUB_INDUSTRY_PART3_EARS, Cue.OrJustPast },
        { 2970, scene => scene.playAlarmIntruder(), Cue.OrJustPast },
        { 3120, scene => scene.stopDebrisStorm(), Cue.OrJustPast },
        { 3213, SFX_YUB_INDUSTRY_PART3_VACUUM, Cue.OrJustPast },
        { 3248, SFX_YUB_INDUSTRY_PART3_VACUUM, Cue.OrJustPast },
        { 3269, SFX_YUB_INDUSTRY_PART3_VACUUM, Cue.OrJustPast },
        { 3330, scene => scene.stopAlarmSfx(), Cue.OrPast },
    };

    public readonly LogicMapIndustry_Part3 logicMap;
    public readonly LogicMap_HappyMusic happy;
    GameEffect? fxFriendSavedTemp;
    LogicCamFollowMovieClip? logicCam;
    EffectShakeConstant? effectShakeConstant;
    LogicThrowDebris? logicThrowDebris;
    JukeboxSfxComponent? sfxRedStrobe, sfxHappyTimeLoop, sfxCheerLoop, sfxAlarmLoop;

    /// <summary>
    /// Null until createFx has run, so code that uses it with ! must come after the null check in
    /// checkNewlyComplete.
    /// </summary>
    MovieClip? clip => fxFriendSavedTemp?.renderComponent!.animView.anim;

    public LogicMapIndustry_Part3_FriendSaved(LogicMapIndustry_Part3 map)
    {
        logicMap = map;
        // The clip goes in as a function because createFx runs one step later; its value read here
        // would still be null.
        happy = new LogicMap_HappyMusic(map, () => clip) { onBigBeat = map.logicMusicSelect.bigBeat };
        // On other starts the effect stays null, and checkNewlyComplete then returns before it
        // holds the map.
        if (LogicMapIndustry_Part3.isStartingAfterBossBattle()) createFx();
    }

    /// <summary>
    /// Puts the effect a little beside and below the last node of the top trail. The follow camera
    /// is added disabled and takes over when ShowFriendSaved hands it to lookWith.
    /// </summary>
    void createFx()
    {
        var node = logicMap.nodeTop.getLast()!;
        fxFriendSavedTemp = GameEffect.createFx(
            CameraFlashContainers.instance.foreFxVisual, FX_INDUSTRY_PART3_FRIEND_RESCUE, node.x + BESIDE_X, node.y + BELOW);
        fxFriendSavedTemp.renderComponent!.animView.gotoAndStop(1);
        logicCam = logicMap.actor!.addComponent(new LogicCamFollowMovieClip((MovieClip)clip!.getChildByName("camFollowMc")!) { enabled = false });
    }

    public override void checkNewlyComplete()
    {
        if (fxFriendSavedTemp == null) return;
        logicMap.hold(this);
        // The wait of 15 frames is counted from the start callback of the song and not from this
        // call, so a song that starts late also delays the film.
        logicMap.logicMusicSelect.setHappyMusic(happy, () => CallbackWaitEffect.addWaitCallFctToActor(actor!, ShowFriendSaved, WAIT));
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        playStrobe();
    }

    /// <summary>
    /// Removes a strobe that is still there before it starts another, as both the opening and the
    /// alarm come through here. The new loop climbs from 0 to 0.6 in 60 frames; if no loop was
    /// made, the field stays null and fadeOut skips it.
    /// </summary>
    void playStrobe()
    {
        sfxRedStrobe?.destroyAndRemoveFromActor();
        sfxRedStrobe = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_PART3_RED_STROBE_LOOP, true);
        if (sfxRedStrobe == null) return;
        sfxRedStrobe.sfxView.volume = 0;
        sfxRedStrobe.fadeTo(STROBE, STROBE_IN);
    }

    /// <summary>
    /// Takes the field by reference to empty it at once, while the sound itself still fades for 120
    /// frames. A second call finds null and does nothing, which lets destroy repeat what a cue has
    /// already done.
    /// </summary>
    static void fadeOut(ref JukeboxSfxComponent? loop)
    {
        loop?.fadeToDestroy(FADE);
        loop = null;
    }

    void ShowFriendSaved()
    {
        happy.follow(clip!, logicMap.LoadIndustryPart4);
        RESCUE.watchClip(clip!, actor!, this);
        logicMap.lookWith(logicCam);
    }

    void onTriangleHitBigTriangle()
    {
        JukeBox.playSound(ID_SFX_BASS_BOOM);
        JukeBox.playSound(SFX_YUB_GENERIC_LIGHTNING);
        logicMap.triangleSqueeze.animBreak();
        logicMap.logicHelicoPushCrane.stopDebrisStorm();
        logicMap.logicHelicoPushCrane.hideAnim();
        fadeOut(ref sfxRedStrobe);
    }

    void hidePlayer()
    {
        logicMap.triangleSqueeze.hide();
        logicMap.showHero(false);
    }

    /// <summary>
    /// Two shakes start together: a hit with the values 50 and 50, and a constant one of 10 that
    /// lasts until stopTrembling takes it away 120 frames later.
    /// </summary>
    void onTriangleHitFriend()
    {
        var camera = CameraFlash.mainCamera.actorForTransform;
        EffectShake.addToActor(camera, HIT, HIT);
        effectShakeConstant = EffectShakeConstant.addToActorConstant(camera, TREMBLES, TREMBLES);
        CallbackWaitEffect.addWaitCallFctToActor(actor!, stopTrembling, FADE);
        logicThrowDebris = logicMap.actor!.addComponent(new LogicThrowDebrisAllOverIndustryFriendSaved());
        logicMap.logicCamBreath.stopBreath();
        sfxHappyTimeLoop = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_PART3_HAPPY_TIME_LOOP, true);
    }

    /// <summary>
    /// Reached from the timer and from destroy. Emptying the field makes the later of the two calls
    /// harmless.
    /// </summary>
    void stopTrembling()
    {
        effectShakeConstant?.destroyAndRemoveFromActor();
        effectShakeConstant = null;
    }

    /// <summary>
    /// Swaps the cheers for the alarm and brings back the strobe, which rises from silence again.
    /// </summary>
    void playAlarmIntruder()
    {
        sfxAlarmLoop = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_ALARM_INTRUDER, true);
        logicMap.logicCamBreath.setForIntenseMoment();
        playStrobe();
        fadeOut(ref sfxCheerLoop);
    }

    void stopDebrisStorm()
    {
        logicThrowDebris?.destroyAndRemoveFromActor();
        logicThrowDebris = null;
    }

    void stopAlarmSfx()
    {
        fadeOut(ref sfxAlarmLoop);
        fadeOut(ref sfxRedStrobe);
    }

    /// <summary>Also when somebody leaves in the middle of it.</summary>
    public override void destroy()
    {
        // Keeps a second call from running the clean-up again.
        if (destroyed) return;
        base.destroy();
        stopTrembling();
        stopDebrisStorm();
        fxFriendSavedTemp?.destroy();
        happy.music?.fadeToDestroy();
        fadeOut(ref sfxHappyTimeLoop);
        fadeOut(ref sfxCheerLoop);
        stopAlarmSfx();
    }
}

/// <summary>Which song the hall hears, and what its beats do.</summary>
public class LogicMapIndustry_Part3_MusicSelect(LogicMapIndustry_Part3 logicMap)
{
    const float SLOW = 0.2f, SLOW_FROM = 63_000;
    const int FLASH = 10;
    const uint WHITE = 0xFFFFFF;

    public readonly LogicMapIndustry_Part3 logicMap = logicMap;
    /// <summary>
    /// The song chosen last. Both beat methods take the strength of their kick from its volume, so
    /// the kicks weaken while it fades.
    /// </summary>
    public LogicMap_Music? logicMusic;
    public int numHappyBeat;

    /// <summary>
    /// This song reports its beats to onBeat. The happy one goes to bigBeat instead, and the
    /// glitched one is created without a callback.
    /// </summary>
    public LogicMap_Music setNormalMusic()
    {
        logicMusic = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_INDUSTRY, new Callback(onBeat));
        logicMusic.fadeIn();
        return logicMusic;
    }

    public LogicMap_Music setGlitchedMusic()
    {
        logicMusic = LogicMap_Music.create(MUSIC_STORY_CLOSE_TO_ME_SLOW);
        (logicMusic.playbackSpeedAtStart, logicMusic.positionAtStart) = (SLOW, SLOW_FROM);
        logicMusic.fadeIn();
        return logicMusic;
    }

    /// <summary>
    /// load has to come first, since it yields the music whose fade-in is switched on before play
    /// starts it.
    /// </summary>
    public LogicMap_Music setHappyMusic(LogicMap_HappyMusic happy, Action onStart)
    {
        logicMusic = happy.load().music;
        logicMusic.isFadeInVolume = true;
        happy.play(onStart);
        return logicMusic;
    }

    public void onBeat()
    {
        // The comparison with true also stops a missing song, a missing last spawn and any beat
        // that is not a big one.
        if (logicMap.destroyed || logicMusic?.lastMetaSpawn?.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG) != true) return;
        // The cast drops the fraction: volume 0.5 gives a kick of 5, and below 0.1 it is 0.
        CameraFlash.mainCamera.kickback(90, (int)(logicMusic.getVolume() * 10));
        logicMap.logicDeco.onBeat();
        logicMap.fxWater.bumpSmall(1);
        logicMap.logicIntro.onBeat();
    }

    /// <summary>The view kicks on every other big beat.</summary>
    public void bigBeat()
    {
        // The old count is tested and then raised, so counts 0, 2 and 4 kick while 1 and 3 pass.
        // At full volume the kick is 0.5 * 15 = 7.5, cut to 7, and the flash has an alpha of 0.05.
        if (numHappyBeat++ % 2 != 0) return;
        var volume = logicMusic!.getVolume() * 0.5f;
        CameraFlash.mainCamera.kickback(90, (int)(volume * 15));
        EffectFlashColor.createWithAlpha(WHITE, volume * 0.1f, FLASH);
    }
}
