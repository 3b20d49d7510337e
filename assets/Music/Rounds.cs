namespace Qvx.Assets;

/// <summary>A stretch that a level plays again and again: bars from <paramref name="First"/> on sound once more after <paramref name="Length"/> bars.</summary>
public readonly record struct Round(int First, int Length, int Alike = 1);

static class Rounds
{
    /// <summary>Where a stretch ends it sounds as where it begins, so that nobody hears the music leap back.</summary>
    public static Score GoRound(this Score score, ReadOnlySpan<Round> rounds)
    {
        foreach (var (first, length, alike) in rounds)
        {
            float from = first * score.BeatsPerBar, to = from + alike * score.BeatsPerBar, later = length * score.BeatsPerBar;
            score = score with { Tracks = [.. score.Tracks.Select(track => track with { Notes = [.. again(track.Notes, from, to, later)] })] };
        }
        return score;
    }

    // people play a little early
    static IEnumerable<Note> again(Note[] notes, float from, float to, float later)
    {
        const float early = 0.05f;
        bool isIn(Note note, float start, float end) => note.Beat >= start - early && note.Beat < end - early;
        return notes.Where(note => !isIn(note, from + later, to + later))
            .Concat(notes.Where(note => isIn(note, from, to)).Select(note => note with { Beat = note.Beat + later })).OrderBy(note => note.Beat);
    }
}
