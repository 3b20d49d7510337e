namespace Qvx.Game;

/// <summary>What makes an object of an asset's bytes, by the asset's kind. Readers run in the background.</summary>
public static class AssetReaders
{
    static readonly Dictionary<string, Func<byte[], object>> ALL = new()
    {
        [SongFile.KIND] = SongFile.read,
        [FlaFile.KIND] = FlaFile.read,
        [LanguageFile.KIND] = LanguageFile.read,
        [ScoreFile.KIND] = data => listen(ScoreFile.Read(data)),
        ["text"] = data => System.Text.Encoding.UTF8.GetString(data),
    };

    // when nobody will hear it, its length is enough
    static SoundClip listen(Score score) => SoundDevice.IsWanted ? SongRenderer.Render(score) : SongRenderer.Silent(score);

    public static object read(string kind, byte[] data) =>
        ALL.TryGetValue(kind, out var reader) ? reader(data) : throw new InvalidDataException("no reader for " + kind);
}
