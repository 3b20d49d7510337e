namespace Qvx.Engine;

/// <summary>Scores of short sounds by name; each is rendered when it is first asked for, ahead of the loudspeaker.</summary>
public sealed class SoundBank(IEnumerable<Score> scores)
{
    readonly Dictionary<string, Score> scores = scores.ToDictionary(score => score.Name);
    readonly Dictionary<string, SoundClip> clips = [];

    public IEnumerable<string> Names => scores.Keys;

    /// <summary>The samples of a sound, or null for a name that the bank does not hold.</summary>
    public SoundClip? Clip(string name)
    {
        if (clips.TryGetValue(name, out var clip)) return clip;
        if (!scores.TryGetValue(name, out var score)) return null;
        return clips[name] = SongRenderer.Render(score);
    }
}
