/*
 * Turns the table of levels into bundle entries. Levels pairs each level with the name of its
 * track, and All yields for it the normal timeline, a preview and, where the track is playable,
 * one for hard players. Nothing is composed while the entries are listed: score, origin and song
 * are made when an entry is asked for them.
 */
using System.Security.Cryptography;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>The timelines beside the music: attacks of levels, also for hard players, and beats of everything else.</summary>
static class LevelBundles
{
    /// <summary>Every level with music of its own, one for each bundle.</summary>
    public static IEnumerable<(ModelStoryCheckpoint Level, string Track)> Levels()
    {
        // The name of a track is the name of the static field that holds it. Two fields with the
        // same track would make ToDictionary throw.
        var tracks = typeof(ModelSoundTrackEnum).GetFields().Where(field => field.FieldType == typeof(ModelSoundTrack))
            .ToDictionary(field => (ModelSoundTrack)field.GetValue(null)!, field => field.Name);
        // Where several levels share a bundle, the first field stands for all. A track that no
        // field holds throws at the lookup.
        return typeof(ModelStoryCheckpointEnum).GetFields().Where(field => field.FieldType == typeof(ModelStoryCheckpoint))
            .Select(field => (ModelStoryCheckpoint)field.GetValue(null)!)
            .Where(level => level.mp3Url != "").DistinctBy(level => level.GetAssetBundlePath()).Select(level => (level, tracks[level.modelSoundTrack]));
    }

    public static IEnumerable<ContentBooks.Entry> All()
    {
        // These tracks get attacks; all others get only the beats of their score.
        var playable = ModelStoryCheckpointEnum.ALL_MULTI.toArray().Select(level => level.modelSoundTrack).Concat(LevelBook.STORY_ONLY).ToHashSet();
        foreach (var (level, track) in Levels())
        {
            if (level.levelEditorFileUrl == "" || level.isStory) continue;
            // Up to three entries share this score, and bundles are built in parallel: Lazy makes
            // it once, whoever asks first.
            var score = new Lazy<Score>(() => ScoreBook.Score(track));
            // Only this level's own score is mixed in, so a change to another song's music leaves
            // this origin as it was and the build can keep the old bytes.
            var origin = new Lazy<string>(() => Convert.ToHexString(SHA256.HashData([.. ContentBooks.HashWithoutMusic, .. ScoreFile.Write(score.Value)])));
            var isPlayable = playable.Contains(level.modelSoundTrack);
            yield return entry(
                level.GetAssetBundlePath(), level.levelEditorFileUrl, origin,
                () => isPlayable ? LevelBook.Write(level.modelSoundTrack, score.Value, false) : LevelBook.Beats(score.Value));
            yield return entry(
                level.previewBundle, "preview_" + level.levelEditorFileUrl, origin, () => LevelBook.Beats(SoundBundles.Preview(score.Value)));
            if (!isPlayable) continue;
            yield return entry(
                level.GetAssetBundlePath(), level.hardLevelEditorFileUrl, origin, () => LevelBook.Write(level.modelSoundTrack, score.Value, true));
        }
    }

    static ContentBooks.Entry entry(string bundle, string asset, Lazy<string> origin, Func<MetaSong> song) =>
        new(bundle, asset, SongFile.KIND, () => SongFile.write(song())) { Origin = () => origin.Value };
}
