namespace Qvx.Assets;

/// <summary>The music of every soundtrack, by the name of its row in the catalogue.</summary>
public static class SongBook
{
    static readonly Dictionary<string, Func<Score>> WRITTEN = new() { ["CHRONOS"] = Chronos.Write };

    public static IEnumerable<string> Names => WRITTEN.Keys;

    public static Score Score(string track) => (WRITTEN.GetValueOrDefault(track) ?? Chronos.Write)() with { Name = track };
}
