/*
 * One track and the questions asked about it. The track holds no flags for them: the methods
 * compare it with named rows of ModelSoundTrackEnum, mostly through isOneOf, so a new boss or demo
 * track has to be added to the list in its method.
 */
using static Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Game;

/// <summary>A piece of music with its credits and the names of its assets. Its title is its id.</summary>
public class ModelSoundTrack(
    string pName, int pDifficulty, string pArtist, string pMp3Url, string pLevelEditorFileUrl, ModelSongAlbum pModelAlbum, params ModelFla[] i_flasToLoad)
    : ModelBase(pName)
{
    /// <summary>The title as it is shown.</summary>
    public readonly string name = pName.ToUpperInvariant();
    public readonly int difficulty = pDifficulty;
    public readonly string artist = pArtist;
    public readonly string mp3Url = pMp3Url;
    public readonly string levelEditorFileUrl = pLevelEditorFileUrl;
    public readonly ModelSongAlbum modelAlbum = pModelAlbum;
    public readonly ModelFla[] flasToLoad = i_flasToLoad;

    public bool isSecret() => isEquals(HIDDEN_ARENA);
    public bool isDemoSong() => isOneOf(CORRUPTED, CHRONOS, MILKYWAYS, CIRCUIT_WARDEN, FIRST_BLOOM);
    /// <summary>
    /// These are the four tracks of the GUEST_TOWELS album; MIDNIGHT_DANCE is a boss battle too.
    /// </summary>
    public bool isVostelPranik() => isOneOf(BREAK_THE_GROUND, MIDNIGHT_DANCE, HALLS_OF_THE_TYRANT, FLOWERS_OF_MERCURY);

    public bool isBossBattle() => isOneOf(
        FIRST_BLOOM, BARRACUDA, NEW_GAME, CLOSE_TO_ME, FINAL_BOSS, BREAK_AND_BURN, TILL_ITS_OVER, LYCANTHROPY, MIDNIGHT_DANCE, SPIDER_BOSS);

    /// <summary>
    /// Boss tracks come in through isBossBattle, so only the others are listed here.
    /// </summary>
    public bool forceBackgroundAsBlack() =>
        isBossBattle() || isOneOf(VARDUM_UNLOCKED, TRY_THIS, FLOWERS_OF_MERCURY, HALLS_OF_THE_TYRANT, INTERLACED);

    public bool isMissingSong() => isEquals(MISSING_SONG);
    public bool isGreyedOutInPractice() => isMissingSong();
    /// <summary>
    /// For a track made by level this is MUSIC_ and the file name, as in MUSIC_CHRONOS.
    /// </summary>
    public string getAssetBundleName() => levelEditorFileUrl;
    public bool isUnlockedInPlaylist() => ModelStoryCheckpointEnum.getFromSoundtrack(this).isUnlockedInPlaylist();

    /// <summary>
    /// With no tracks given the answer is false.
    /// </summary>
    public bool isOneOf(params ReadOnlySpan<ModelSoundTrack> tracks)
    {
        foreach (var track in tracks)
            if (isEquals(track))
                return true;
        return false;
    }
}
