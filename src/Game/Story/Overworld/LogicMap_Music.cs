using Song = Qvx.Game.ModelStoryCheckpointEnum;
using Spawns = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Game;

/// <summary>
/// The music of maps, menus and scenes: one controller a song. It loads, fades, tells the beats and outlives screens, until somebody ends it.
/// Whatever is asked for before the music is there happens when it comes.
/// </summary>
public class LogicMap_Music : ActorComponent
{
    const int FADE = 120, CUTSCENE_FADE = 180, SILENCE_MS = 180_000;
    const float CUTSCENE_VOLUME = 0.6f;
    const int FIRST_SECONDS = 20;

    /// <summary>Null until the first beat.</summary>
    public MetaSpawn? lastMetaSpawn;
    public JukeboxDynamicMusicComponent? musicComponent;
    /// <summary>Like the position, set before the music is there.</summary>
    public float playbackSpeedAtStart = 1;
    public float positionAtStart;
    public LogicCheckForMetaSpawnMap? logicCheckMetaSpawn;
    public ModelStoryCheckpoint modelSong = Song.FAKE_SONG_VOLCAN_EXIT_TRIANGLE;
    /// <summary>Not played for long, and then from its beginning: until then that is enough.</summary>
    public bool isForLater;
    public bool isPlayMusicOnLoaded, isFadeInVolume, loadedSync, isAssetLoaded;
    /// <summary>Called for every entry of the timeline; most look only for the big beats.</summary>
    public Callback? callbackOnBeat;
    public Callback? callbackOnStart;
    Callback? callbackOnPrct;
    float prctToCallback;
    bool isEnding;

    /// <summary>The controller that the song has already, with the new callback, or a new one.</summary>
    public static LogicMap_Music create(ModelStoryCheckpoint pModelSong, Callback? callback = null)
    {
        var music = all().Find(known => known.modelSong.isEquals(pModelSong));
        music ??= MainGame.dummyActor.addComponent(new LogicMap_Music { modelSong = pModelSong });
        music.reprieve();
        music.callbackOnBeat = callback;
        return music;
    }

    public static void preload(ModelStoryCheckpoint modelSong) => LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(modelSong, null);
    public static void destroyMusic() => MainGame.dummyActor.destroyAndRemoveAllComponent<LogicMap_Music>();
    public static void fadeAllInstanceToDestroy() => all().ForEach(music => music.fadeToDestroy());
    public static void fadeMusicInstanceToDestroy() => fadeAllInstanceToDestroy();

    static List<LogicMap_Music> all() => [.. MainGame.dummyActor.components.OfType<LogicMap_Music>()];

    public override void start()
    {
        base.start();
        if (loadedSync) onAsssetLoaded();
        else if (musicComponent == null) LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(modelSong, new Callback(onAsssetLoaded));
    }

    public void loadSync()
    {
        new LogicLoadMetaSongAudioOfModelSong(modelSong).StartLoadingSync();
        loadedSync = true;
    }

    void onAsssetLoaded()
    {
        if (destroyed)
        {
            unload(modelSong);
            return;
        }
        isAssetLoaded = true;
        // scenes wait for the music: without a song they go on in silence
        musicComponent = JukeBox.loadDynamicMusic(modelSong.audioClip ?? SoundClip.Silent(1000, SILENCE_MS));
        musicComponent.sfxViewDynamic.volume = isFadeInVolume ? 0 : 1;
        if (isPlayMusicOnLoaded) play();
        if (isFadeInVolume) fadeTo(1, FADE);
        musicComponent.sfxViewDynamic.playbackSpeed = playbackSpeedAtStart;
        if (positionAtStart != 0) musicComponent.sfxViewDynamic.position = positionAtStart;
        logicCheckMetaSpawn = MainGame.dummyActor.addComponent(new LogicCheckForMetaSpawnMap(musicComponent.sfxViewDynamic, modelSong));
        logicCheckMetaSpawn.callbackOnMetaSpawn = new Callback(onMetaSpawn);
    }

    void play()
    {
        musicComponent!.sfxViewDynamic.startTime = 0;
        musicComponent.play();
        callbackOnStart?.call();
    }

    void onMetaSpawn()
    {
        lastMetaSpawn = logicCheckMetaSpawn!.lastMetaSpawn;
        if (lastMetaSpawn == null) return;
        callbackOnBeat?.call();
        if (lastMetaSpawn.modelSpawn.isEquals(Spawns.PREVIEW_BEAT_SMALL)) smallBeat();
        else if (lastMetaSpawn.modelSpawn.isEquals(Spawns.PREVIEW_BEAT_MEDIUM)) mediumBeat();
        else if (lastMetaSpawn.modelSpawn.isEquals(Spawns.PREVIEW_BEAT_BIG)) bigBeat();
    }

    public virtual void smallBeat() { }
    public virtual void mediumBeat() { }
    public virtual void bigBeat() { }

    public override void update()
    {
        base.update();
        // the song is there before its documents
        if (isForLater && !isAssetLoaded) modelSong.audioClip?.RestAfter(FIRST_SECONDS);
        if (musicComponent is { } music && callbackOnPrct != null && music.sfxViewDynamic.position / 1000 >= music.sfxViewDynamic.length * prctToCallback)
            Callback.callOnce(ref callbackOnPrct);
    }

    /// <summary>Once, when that part of the song has been played.</summary>
    public void SetCallbackOnPrct(Callback i_CallbackOnPrct, float i_PrctTimeToCallback) =>
        (callbackOnPrct, prctToCallback) = (i_CallbackOnPrct, i_PrctTimeToCallback);

    /// <summary>From the beginning, out of silence; a song that plays is left alone.</summary>
    public void fadeIn()
    {
        isPlayMusicOnLoaded = isFadeInVolume = true;
        if (musicComponent is not { sfxViewDynamic: { isPlaying: false } track }) return;
        track.volume = track.startTime = 0;
        musicComponent.play();
        fadeTo(1, FADE);
    }

    public void playIfStopped()
    {
        isPlayMusicOnLoaded = true;
        if (musicComponent is { sfxViewDynamic.isPlaying: false }) play();
    }

    public void stopMusic() => musicComponent?.stop();

    public void setVolume(float prct)
    {
        if (musicComponent == null) return;
        musicComponent.sfxViewDynamic.volume = musicComponent.gotoVolume = prct;
    }

    public float getVolume() => musicComponent?.sfxViewDynamic.volume ?? 0;
    public float getPosition() => musicComponent?.sfxViewDynamic.position ?? 0;
    public void fadeTo(float vol, int frame) => musicComponent?.fadeTo(vol, frame);
    public void fadeVolumeForCutscene(int frame = CUTSCENE_FADE) => fadeTo(CUTSCENE_VOLUME, frame);
    public void fadeVolumeBackToNormal(int frame = CUTSCENE_FADE) => fadeTo(1, frame);

    /// <summary>By whole seconds, forwards or back.</summary>
    public void pushMusicByFrame(int frame)
    {
        if (musicComponent?.sfxViewDynamic is { } track) track.position = MathF.Max(0, track.position + frame / 60 * 1000);
    }

    public void enableSpawnDetect(bool b)
    {
        if (logicCheckMetaSpawn != null) logicCheckMetaSpawn.enabled = b;
    }

    public void resetCheckSpawnToMusicPos() => logicCheckMetaSpawn?.resetToCurrentPosition();

    /// <summary>Somebody wants it again while it fades away: it begins anew.</summary>
    void reprieve()
    {
        if (!isEnding) return;
        isEnding = false;
        stopMusic();
        setVolume(1);
    }

    public void fadeToDestroy(int frames = FADE)
    {
        if (destroyed) return;
        isEnding = true;
        if (musicComponent == null)
        {
            destroyAndRemoveFromActor();
            return;
        }
        fadeTo(0, frames);
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, end, frames);
    }

    void end()
    {
        if (isEnding) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        musicComponent?.destroyAndRemoveFromActor();
        logicCheckMetaSpawn?.destroyAndRemoveFromActor();
        if (isAssetLoaded) unload(modelSong);
    }

    /// <summary>Menus and maps load songs that they may not play, and nobody else lets go of them. Those that come next may be loading already.</summary>
    public static void unloadIdleSongs(ModelStoryCheckpoint played)
    {
        var playing = all();
        foreach (var song in Song.ALL)
            if (song is { audioClip: not null, isLoading: false } && !song.isEquals(played) && !playing.Exists(music => music.modelSong.isEquals(song)))
                unload(song);
    }

    /// <summary>The next who asks for the song loads it anew.</summary>
    public static void unload(ModelStoryCheckpoint modelSong)
    {
        AssetManager.UnloadAssetBundle(modelSong.GetAssetBundlePath(), true);
        modelSong.SetMetaSong(null);
        modelSong.SetAudioClip(null);
    }
}
