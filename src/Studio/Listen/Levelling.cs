using System.Globalization;
using System.Security.Cryptography;

namespace Qvx.Studio;

/// <summary>
/// Remembers how loud everything is, so that only what sounds different is rendered anew: other notes, another synthesiser, another master.
/// All working copies on a machine share what they know.
/// </summary>
static class Levelling
{
    static readonly string folder = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } data
            ? data : Path.GetTempPath(), "QVX Studio", "levels");

    // a song takes some 160 MB while it is measured
    static readonly SemaphoreSlim desks = new(Math.Clamp(Environment.ProcessorCount, 1, 8));

    /// <summary>What a sound is made and measured with, beside its own score.</summary>
    public static readonly string[] TOOLS =
    [
        "src/Engine/Synth", "src/Engine/Sound/SampleMemory.cs", "src/Engine/Sound/SoundClip.cs", "src/Studio/Listen/Loudness.cs",
        "src/Studio/Listen/Mastering.cs",
    ];

    static readonly byte[] tools = ContentBooks.HashOf(TOOLS);

    public static Score Song(Score score) => level(score, "song", Mastering.LevelSong);
    public static Score Sound(Score score) => level(score, "sound", Mastering.LevelSound);

    static Score level(Score score, string kind, Func<Score, Score> measure)
    {
        var file = Path.Combine(folder, $"{kind}-{Convert.ToHexString(SHA256.HashData([.. tools, .. ScoreFile.Write(score)]))}");
        if (!File.Exists(file) || !float.TryParse(File.ReadAllText(file), CultureInfo.InvariantCulture, out var trim))
        {
            desks.Wait();
            trim = measure(score).Room.Trim;
            GC.Collect();
            desks.Release();
            keep(file, trim.ToString(CultureInfo.InvariantCulture));
        }
        return score with { Room = score.Room with { Trim = trim } };
    }

    // several builds may measure the same song at once
    static void keep(string file, string text)
    {
        Directory.CreateDirectory(folder);
        var own = $"{file}.{Environment.ProcessId}";
        File.WriteAllText(own, text);
        File.Move(own, file, overwrite: true);
    }
}
