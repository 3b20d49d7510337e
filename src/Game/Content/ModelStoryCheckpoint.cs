using static Qvx.Game.ModelStoryCheckpointEnum;
using Map = Qvx.Game.ModelMapEnum;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Game;

/// <summary>
/// The row of a level, or of a story scene that counts as progress. Saves know it by its id, other players by its number.
/// It also holds the level's song while that is loaded.
/// </summary>
public class ModelStoryCheckpoint(ushort pnId, string pId, ModelMap i_Map, ModelSoundTrack i_ModelSoundTrack) : ModelBase(pId)
{
    public const string HARD_LEVEL_PREFIX = "QVXHRD_";

    public readonly ushort nId = pnId;
    public readonly ModelMap map = i_Map;
    public readonly ModelSoundTrack modelSoundTrack = i_ModelSoundTrack;
    public ModelRequirement modelRequirement = ModelRequirementLevelEnum.NULL;

    /// <summary>Story music lies in bundles of its own and has no timeline.</summary>
    public bool isStory;

    public MetaSong? metaSong;
    public Sound? sound;
    public SoundClip? audioClip;
    public MetaSong? metaSongPreview;
    public Sound? previewSound;

    /// <summary>An asset of the level is missing or of the wrong kind: waiting for it would never end.</summary>
    public bool hasLoadFailed;
    /// <summary>Somebody waits for its music.</summary>
    public bool isLoading;

    public string name => modelSoundTrack.name;
    public string artist => modelSoundTrack.artist;
    public string mp3Url => modelSoundTrack.mp3Url;
    public string levelEditorFileUrl => modelSoundTrack.levelEditorFileUrl;
    public string hardLevelEditorFileUrl => HARD_LEVEL_PREFIX + levelEditorFileUrl;
    public int difficulty => modelSoundTrack.difficulty;
    public int difficultyFrame => difficulty + 1;
    public ModelSongAlbum modelAlbum => modelSoundTrack.modelAlbum;
    public ModelFla[] flasToLoad => modelSoundTrack.flasToLoad;

    public string GetAssetBundlePath() => (isStory ? "music_story/" : "levels/") + levelEditorFileUrl;

    /// <summary>Binds the loaded timeline; null unloads it.</summary>
    public void SetMetaSong(object? metaSongObj)
    {
        if (metaSongObj == null) hasLoadFailed = false;
        metaSong = bind(metaSongObj);
    }

    public void SetMetaSongPreview(object? metaSongObj) => metaSongPreview = bind(metaSongObj);

    MetaSong? bind(object? metaSongObj)
    {
        if (metaSongObj == null) return null;
        if (metaSongObj is not MetaSong song)
        {
            failToLoad(levelEditorFileUrl);
            return null;
        }
        song.modelSong = this;
        song.RefreshReferences();
        return song;
    }

    /// <summary>Binds the loaded music; null unloads it.</summary>
    public void SetAudioClip(object? audioClipObj)
    {
        audioClip = audioClipObj as SoundClip;
        sound = audioClip == null ? null : new Sound { clip = audioClip };
        if (audioClip == null && audioClipObj != null) failToLoad(mp3Url);
    }

    public void failToLoad(string asset)
    {
        hasLoadFailed = true;
        Log.Error("No file found at " + asset);
    }

    public bool isAssetsLoaded() => (isStory || metaSong != null) && sound != null;
    public bool isMetasongLoaded() => isNull || metaSong != null;

    public string previewBundle => "songpreviews/" + levelEditorFileUrl;

    /// <summary>What the menus play of the level, and the beats in it. Without music the sound is silent.</summary>
    public void loadSongPreviewSound()
    {
        if (isNull || mp3Url == "" || previewSound != null) return;
        previewSound = new Sound { clip = AssetManager.LoadAssetFromBundleOrResourceSync(previewBundle, mp3Url) as SoundClip };
        var beats = "preview_" + levelEditorFileUrl;
        if (AssetManager.BundleContainsAsset(previewBundle, beats)) SetMetaSongPreview(AssetManager.LoadAssetFromBundleOrResourceSync(previewBundle, beats));
    }

    /// <summary>In the background. Afterwards it is there at once.</summary>
    public void readPreview(Action onRead)
    {
        if (isNull || mp3Url == "" || previewSound != null) onRead();
        else
            AssetManager.LoadAssetBundle(previewBundle, new Callback(() =>
                AssetManager.LoadAssetFromBundleOrResource(previewBundle, mp3Url, _ => onRead())));
    }

    /// <summary>Nobody waits for it any more.</summary>
    public void forgetPreview()
    {
        if (previewSound == null) AssetManager.UnloadAssetBundle(previewBundle, true);
    }

    public Sound? getPreviewSound()
    {
        loadSongPreviewSound();
        return previewSound;
    }

    public void unloadPreviewAssets()
    {
        if (previewSound == null) return;
        AssetManager.UnloadAssetBundle(previewBundle, true);
        previewSound = null;
        metaSongPreview = null;
    }

    public Sound? getSound() => sound;
    public void setNewSound(Sound? s) => sound = s;

    /// <summary>A level lasts until its last checkpoint; two songs without a last one say it here.</summary>
    public float getLenght() => 0;

    public float getLengthOfSpecialSongManual() =>
        modelSoundTrack.isEquals(Track.NEW_GAME) ? 128_800 : modelSoundTrack.isEquals(Track.BARRACUDA) ? 109_000 : -1;

    /// <summary>The first boss stands on its drum: its name is below both.</summary>
    public int getYOffsetOfLevelDetails() => isEquals(TUTO_BOSS) ? 116 : isEquals(INDUSTRY_PART3_2) ? -225 : isBossBattle() ? -125 : -100;
    public int getFrameOfWorld() => isVostelPranik() ? 10 : isExtra() ? 8 : isYorvPelaxin() ? 11 : map.frame;

    public bool isMissingSong() => modelSoundTrack.isMissingSong();
    public bool isSecret() => modelSoundTrack.isSecret();
    public bool isBossBattle() => modelSoundTrack.isBossBattle();

    public bool isStoryModeBoss() => modelSoundTrack.isOneOf(
        Track.FIRST_BLOOM, Track.NEW_GAME, Track.BARRACUDA, Track.LYCANTHROPY, Track.CLOSE_TO_ME, Track.FINAL_BOSS, Track.BREAK_AND_BURN);

    public bool isTutorial() => isEquals(TUTORIAL);
    public bool isTillItsOver() => isEquals(TOWER_BOSS_3);
    public bool isExtra() => !modelRequirement.isNull;
    public bool isExtraAndLocked() => isExtra() && !modelRequirement.isSatisfied();

    public bool isUnlockedInPlaylist() =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(ModelGameDifficultyEnum.NORMAL)?.getSongProgressFromOnModel(this).isUnlocked() == true;

    public bool isVostelPranik() => modelSoundTrack.isVostelPranik();
    public bool isRemix() => isVostelPranik() || modelSoundTrack.isEquals(Track.SPIDER_BOSS);
    public bool isYorvPelaxin() => map.isEquals(Map.MAP_CAVERN) || map.isEquals(Map.MAP_PARADISE_ENTRY) || isEquals(FAKE_SONG_CAVERN_ELEVATOR_OUT);

    public bool canHearPreviewSoundInStory() => map.isEquals(Map.MAP_TUTORIAL) && !isEquals(PARADISE_BOSS);
    public bool canShowInfoBoxInStory() => !isEquals(PARADISE_BOSS) && !isEquals(TOWER_BOSS_1);
    public bool canShowNodeOpeningInStory() => true;
    public bool canPlayEnterSongSoundInStory() => !isEquals(INDUSTRY_PART3_2);
    public bool canDoFxConstructionAnim() => !modelSoundTrack.isNull;
}
