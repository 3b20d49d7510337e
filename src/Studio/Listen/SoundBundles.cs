using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Which score the game looks for in which bundle. Levelling takes a second a song, so bytes are made only when asked for.</summary>
public static class SoundBundles
{
    const double PREVIEW_MS = 30_000;

    public sealed record Entry(string Bundle, string Asset, Func<byte[]> Bytes);

    public static IEnumerable<Entry> ALL => [.. songs(), .. sounds()];

    static IEnumerable<Entry> songs()
    {
        foreach (var (level, track) in LevelBundles.Levels())
        {
            var score = new Lazy<Score>(() => Levelling.Song(ScoreBook.Score(track)));
            // The music of the lost game belongs to no level.
            if (level.levelEditorFileUrl == "")
            {
                yield return new("song", level.mp3Url, () => ScoreFile.Write(score.Value));
                continue;
            }
            yield return new(level.GetAssetBundlePath(), level.mp3Url, () => ScoreFile.Write(score.Value));
            if (!level.isStory) yield return new(level.previewBundle, level.mp3Url, () => ScoreFile.Write(Preview(score.Value)));
        }
    }

    static IEnumerable<Entry> sounds()
    {
        foreach (var row in Enumerable.Range(0, ModelSoundEnum.ALL.length).Select(i => ModelSoundEnum.ALL[i]).DistinctBy(row => row.id))
            yield return new(row.modelBundle.getPath(), row.id!, () => ScoreFile.Write(Levelling.Sound(SoundBook.Score(row.id!))));
    }

    /// <summary>About half a minute from where the song is itself: its first drop.</summary>
    public static Score Preview(Score score)
    {
        var start = score.Sections.FirstOrDefault(section => section.Kind == SectionKind.Drop) ?? score.Sections[0];
        var bars = (int)Math.Round(PREVIEW_MS * score.Bpm / 60000 / score.BeatsPerBar / 4) * 4;
        return score.Excerpt(start.FirstBar, Math.Min(bars, score.Bars - start.FirstBar));
    }
}
