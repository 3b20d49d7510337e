namespace Qvx.Assets;

/// <summary>One thing that is struck, blown or plucked; times in seconds, volume in dB.</summary>
public sealed record Shot(Patch Patch, float At = 0, float Key = 60, float Length = 0, float Volume = 0, float Pan = 0);

/// <summary>A sound effect: shots that belong together. Recipes add up, and can be moved, tuned and softened as a whole.</summary>
public sealed record Recipe(params Shot[] Shots)
{
    /// <summary>How much of the hall is heard, and how long it rings.</summary>
    public float Reverb { get; init; } = 0.12f;
    public float Hall { get; init; } = 1.1f;
    public float Echo { get; init; }
    public float EchoSeconds { get; init; } = 0.18f;
    /// <summary>dB against other sounds.</summary>
    public float Loud { get; init; }
    /// <summary>Length of a sound that goes round without a seam; 0 for one that ends.</summary>
    public int Loop { get; init; }

    public static Recipe operator +(Recipe one, Recipe two) => one with
    {
        Shots = [.. one.Shots, .. two.Shots],
        Reverb = Math.Max(one.Reverb, two.Reverb),
        Hall = Math.Max(one.Hall, two.Hall),
        Echo = Math.Max(one.Echo, two.Echo),
    };

    public Recipe After(float seconds) => this with { Shots = [.. Shots.Select(shot => shot with { At = shot.At + seconds })] };

    public Recipe Higher(float semitones) => this with { Shots = [.. Shots.Select(shot => shot with { Key = shot.Key + semitones })] };

    public Recipe Softer(float db) => this with { Shots = [.. Shots.Select(shot => shot with { Volume = shot.Volume - db })] };

    public Recipe Times(int count, float step, float climb = 0) =>
        Enumerable.Range(1, count - 1).Aggregate(this, (all, i) => all + After(i * step).Higher(i * climb));

    public Recipe In(float reverb, float hall) => this with { Reverb = reverb, Hall = hall };

    /// <summary>Sixty beats a minute make a beat a second.</summary>
    public Score Score(string name)
    {
        var end = Shots.Max(shot => shot.At + shot.Patch.Seconds(shot.Length)) + Hall * Math.Min(0.8f, 0.2f + 2 * Reverb)
            + (Echo > 0.02f ? EchoSeconds * 5 : 0);
        return new Score
        {
            Name = name, Bpm = 60, BeatsPerBar = 1, Loops = Loop > 0, TailMs = end * 1000, Sections = [new("all", SectionKind.Drop, 0, Loop, 1)],
            Room = new() { ReverbSeconds = Hall, EchoBeats = EchoSeconds, EchoFeedback = 0.4f, Trim = Loud },
            Tracks = [.. Shots.Select((shot, i) => new Track($"{i}", Role.Effect, shot.Patch)
            {
                Notes = [new Note(shot.At, shot.Length, shot.Key, 1)], Mix = new Mix(shot.Volume - 8, shot.Pan, Echo, Reverb),
            })],
        };
    }
}
