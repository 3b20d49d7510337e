/*
 * Loads both songs one after the other and keeps each as a track at volume zero. The methods then
 * fade, cut and bend the speed of these tracks as the story asks, and do little or nothing while a
 * track is missing. startBossMusicNormal adds a LogicMapParadise_MusicBoss, which sets the second
 * track to its start, fires the beats and reports the end. From then on positions should be
 * changed through putBossMusicTo, which keeps the beat in line with the music.
 */
using Song = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Two tracks: the hum of the feast, and that of the quarrel, which cuts in, stumbles, and becomes the clock of all that follows.
/// Without a map it only plays the hum.
/// </summary>
public partial class LogicMapParadise_Music(LogicMapParadise? logicMapParadise) : ActorComponent
{
    const int FADE_IN = 120, FADE_OUT = 60, TRY_AGAIN = 30, SILENCE_MS = 180_000;
    const float STILL = 0.01f, CRASH_MS = 51_900;
    const int FIRST_SECONDS = 20;

    static readonly ModelStoryCheckpoint modelSongParadise = Song.MUSIC_STORY_PARADISE, modelSongParadiseBoss = Song.MUSIC_STORY_PARADISE_BOSS;

    public JukeboxDynamicMusicComponent? musicParadise, musicParadiseBoss;
    public LogicMapParadise_MusicBoss? logicMusicBossLoop;
    /// <summary>Nobody sets it.</summary>
    public bool hasSkipToBridge;
    Callback? onDesignByThis;
    /// <summary>
    /// The latest slow glitch on the second track, kept so that startBossMusicNormal can remove it
    /// before it bends the speed again.
    /// </summary>
    LogicGlitchMusic? lSlowDown;
    /// <summary>
    /// The first remembers a startMusic that came before the songs were there. The second tells
    /// destroy whether there is something to unload.
    /// </summary>
    bool autoPlayOnLoaded, isLoaded;

    public override void start()
    {
        base.start();
        // On this way no song is loaded and both tracks stay null, which is why the methods below
        // ask for them.
        if (VersionInfo.DEBUG_canFastLoad()) return;
        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(modelSongParadise, new Callback(loadSfx2));
    }

    /// <summary>The quarrel is a long way off: until then the beginning of its song is enough.</summary>
    public override void update()
    {
        base.update();
        // The clip may still be null while loading, so this is asked anew each frame until both
        // songs are in.
        if (!isLoaded && !hasSkipToBridge) modelSongParadiseBoss.audioClip?.RestAfter(FIRST_SECONDS);
    }

    void loadSfx2() => LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(modelSongParadiseBoss, new Callback(onAsssetLoaded));

    public void onAsssetLoaded()
    {
        // Destroyed while loading: destroy saw isLoaded still false and unloaded nothing, so it is
        // made up for here.
        if (destroyed)
        {
            unload();
            return;
        }
        isLoaded = true;
        musicParadise = load(modelSongParadise);
        musicParadiseBoss = load(modelSongParadiseBoss, LogicMapParadise_MusicBoss.END_MS);
        if (autoPlayOnLoaded) startMusic();
    }

    // the story waits for positions: without a song, or with one that ends too early, it goes on in silence
    static JukeboxDynamicMusicComponent load(ModelStoryCheckpoint song, float needed = 0)
    {
        // The boss song needs 100,600 ms: a clip of 95 seconds falls short and is replaced by
        // 180,000 ms of silence, long enough to reach every position. The calm song needs 0, so
        // any clip with a length will do.
        var isLong = song.audioClip is { } clip && clip.Seconds * 1000 > needed;
        var track = JukeBox.loadDynamicMusic(isLong ? song.audioClip! : SoundClip.Silent(1000, SILENCE_MS));
        setVolume(track, 0);
        return track;
    }

    /// <summary>
    /// Sets the goal of the fade too, or the track would drift back to its old volume.
    /// </summary>
    static void setVolume(JukeboxDynamicMusicComponent track, float volume) => track.sfxViewDynamic.volume = track.gotoVolume = volume;

    public void startMusic()
    {
        // If the tracks aren't there yet, the wish is kept and onAsssetLoaded calls this again,
        // which then clears it.
        autoPlayOnLoaded = musicParadise == null;
        if (musicParadise == null) return;
        if (hasSkipToBridge)
        {
            // Must come first: onCrashBridge then finds the loop in place and doesn't start a
            // second one.
            startBossMusicNormal();
            onCrashBridge();
            return;
        }
        musicParadise.play();
        musicParadise.fadeTo(1, FADE_IN);
    }

    /// <summary>
    /// Begins at the speed "from" and eases towards "to"; a smaller ease takes longer. Without a
    /// track it returns null, so callers needn't check.
    /// </summary>
    LogicGlitchMusic? glitch(JukeboxDynamicMusicComponent? track, float from, float to, float ease = 0.1f)
    {
        if (track == null) return null;
        var glitch = new LogicGlitchMusic(track) { speedStart = from };
        (glitch.tween.gotoValue, glitch.tween.ease) = (to, ease);
        return actor!.addComponent(glitch);
    }

    void jumpTo(float position)
    {
        if (musicParadiseBoss != null) musicParadiseBoss.sfxViewDynamic.position = position;
    }

    public void glitchMusic()
    {
        glitch(musicParadise, 10, STILL);
        if (musicParadiseBoss == null) return;
        // Runs on unheard, at volume zero and nearly at a standstill, until glitchMusicBoss cuts
        // over to it.
        musicParadiseBoss.play();
        musicParadiseBoss.sfxViewDynamic.playbackSpeed = STILL;
    }

    public void glitchMusicWave() => glitch(musicParadise, 0.8f, STILL, 0.01f);

    public void glitchMusicBoss()
    {
        cutToBoss();
        jumpTo(21_000);
        glitch(musicParadiseBoss, 3, 0.02f);
    }

    void cutToBoss()
    {
        // Needs both tracks, so the calm one is never silenced with nothing to follow it.
        if (musicParadise == null || musicParadiseBoss == null) return;
        setVolume(musicParadise, 0);
        musicParadise.stop();
        setVolume(musicParadiseBoss, 1);
    }

    public void slowUpBossMusic()
    {
        lSlowDown = glitch(musicParadiseBoss, STILL, 0.8f, 0.01f);
        jumpTo(35_500);
    }

    public void startBossMusicNormal()
    {
        if (lSlowDown is { destroyed: false }) lSlowDown.destroyAndRemoveFromActor();
        if (musicParadiseBoss == null) return;
        // Each call adds another beat component, so it should be called once for a map.
        logicMusicBossLoop = actor!.addComponent(new LogicMapParadise_MusicBoss(logicMapParadise, musicParadiseBoss) { onDesignByThis = onDesignByThis });
        logicMusicBossLoop.startNormal();
    }

    public void slowDownBossMusic() => lSlowDown = glitch(musicParadiseBoss, 0.3f, 1, 0.05f);

    public void slowDownBossMusic2()
    {
        lSlowDown = glitch(musicParadiseBoss, STILL, 1, 0.03f);
        jumpTo(44_000);
    }

    /// <summary>The bang, and from a standstill on.</summary>
    public void onCrashBridge()
    {
        // Without the loop the second track is started here. If even that track is missing, the
        // call repeats itself after TRY_AGAIN until the song is loaded.
        if (logicMusicBossLoop == null)
        {
            if (musicParadiseBoss == null)
            {
                CallbackWaitEffect.addWaitCallFctToActor(actor!, onCrashBridge, TRY_AGAIN);
                return;
            }
            cutToBoss();
            musicParadiseBoss.play();
            startBossMusicNormal();
        }
        // Comes after startNormal, which puts the track to 37,800 and would undo the jump.
        putBossMusicTo(CRASH_MS);
        glitch(musicParadiseBoss, 0, 1, 0.03f);
    }

    /// <summary>The quarrel has its beat: from here on it is the clock.</summary>
    public bool isBossPlaying => logicMusicBossLoop != null;

    /// <summary>A scene that plays to the music, from its first frame to its last.</summary>
    public LogicGotoFrameSyncWithMusic follow(MovieClip scene, Action? onEnd = null) =>
        LogicGotoFrameSyncWithMusic.play(actor!, scene, musicParadiseBoss!.sfxViewDynamic, onEnd);

    /// <summary>
    /// Does nothing before startBossMusicNormal has made the loop.
    /// </summary>
    public void putBossMusicTo(float position) => logicMusicBossLoop?.putMusicTo(position);
    /// <summary>
    /// Takes 60 frames as a second: 90 frames move the music 1,500 ms on from where it is.
    /// </summary>
    public void addFrameToMusic(int frame) => putBossMusicTo(frame / 60f * 1000 + (musicParadiseBoss?.sfxViewDynamic.position ?? 0));

    /// <summary>Ends the calm music.</summary>
    public void stopMusic() => musicParadise?.fadeToDestroy(FADE_OUT);

    public void stopAllMusic()
    {
        musicParadise?.destroyAndRemoveFromActor();
        musicParadiseBoss?.destroyAndRemoveFromActor();
        musicParadise = musicParadiseBoss = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (isLoaded) unload();
        stopAllMusic();
    }

    static void unload()
    {
        LogicMap_Music.unload(modelSongParadise);
        LogicMap_Music.unload(modelSongParadiseBoss);
    }
}

/// <summary>The beat of the quarrel, which everything dances to, and its end, which ends the map.</summary>
public partial class LogicMapParadise_MusicBoss(LogicMapParadise? logic, JukeboxDynamicMusicComponent musicParadiseBoss) : ActorComponent
{
    /// <summary>
    /// A beat of 473 ms makes about 127 a minute. Beats begin at 40,000 and stop at 92,563, some
    /// eight seconds before END_MS. The loader also uses END_MS as the least length of the song.
    /// </summary>
    public const float ONE_BEAT_IN_MS = 473, END_MS = 100_600;
    const float START_MS = 37_800, FIRST_BEAT_MS = 40_000, LAST_BEAT_MS = 92_563;
    const uint PINK = 0xFF2071;

    public Callback? onDesignByThis;
    LogicCallbackOnBeatOnSfx logicBeatSfx = null!;

    DynamicMusic track => musicParadiseBoss.sfxViewDynamic;

    public void startNormal()
    {
        track.position = START_MS;
        track.playbackSpeed = 1;
        logicBeatSfx = actor!.addComponent(new LogicCallbackOnBeatOnSfx(musicParadiseBoss)
        {
            beat = ONE_BEAT_IN_MS,
            nextBeat = FIRST_BEAT_MS,
            callback = new Callback(onBeat),
        });
    }

    public void putMusicTo(float pos)
    {
        // Position first, since the beat is then reset to it. Needs startNormal to have run, which
        // makes logicBeatSfx.
        track.position = pos;
        logicBeatSfx.resetBeatToMusicPosition();
    }

    public void onBeat()
    {
        EffectFlashColor.create2(PINK, 60, 0.1f);
        EffectKickBack.addToActor(CameraFlash.mainCamera.actorForTransform, 0, 15);
        // Without a map only the flash and the kick above remain.
        logic?.logicMusicByFx.switchAndDance();
        logic?.logicDesignByFx.onBeat();
        logic?.logicMeteor.createRainDropEvery2Shot();
    }

    public override void update()
    {
        base.update();
        var position = track.position;
        if (position >= LAST_BEAT_MS) logicBeatSfx.enabled = false;
        // Once stopped, the track no longer counts as playing, so onEndMusic is called just once.
        if (position < END_MS || !track.isPlaying) return;
        musicParadiseBoss.stop();
        logic?.logicBreakTree.onEndMusic();
    }
}
