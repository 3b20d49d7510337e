namespace Qvx.Engine;

public enum SectionKind : byte { Intro, Verse, Build, Drop, Break, Outro }

/// <summary>A stretch of a song with one idea. Energy runs from 0 (rest) to 1 (storm).</summary>
public sealed record Section(string Name, SectionKind Kind, int FirstBar, int Bars, float Energy)
{
    public int EndBar => FirstBar + Bars;
}

/// <summary>
/// A piece of music as it is kept: notes, instruments and how they are mixed, on one grid of beats.
/// Bars and beats count from 0, and a beat may be a fraction: (8, 2.5) is half a beat before the last beat of the ninth bar.
/// </summary>
public sealed record Score
{
    public required string Name { get; init; }
    public float Bpm { get; init; } = 120;
    public int BeatsPerBar { get; init; } = 4;
    /// <summary>Where bar 0 begins in the rendered clip.</summary>
    public float OffsetMs { get; init; }
    /// <summary>0 is straight; 1/3 delays the second half of each <see cref="SwingBeats"/> to a triplet.</summary>
    public float Swing { get; init; }
    public float SwingBeats { get; init; } = 0.5f;
    /// <summary>The clip ends on its last bar line and its echoes are already there when it begins.</summary>
    public bool Loops { get; init; }
    /// <summary>Room for the last notes to ring out after the last bar; nothing in a loop.</summary>
    public float TailMs { get; init; } = 3000;
    public Section[] Sections { get; init; } = [];
    public Track[] Tracks { get; init; } = [];
    public Room Room { get; init; } = new();

    public int Bars => Sections.Length == 0 ? 0 : Sections[^1].EndBar;
    public double LengthMs => MsAt(Bars, 0) + (Loops ? 0 : TailMs);

    public double MsAt(float bar, float beat) => MsAt(bar * BeatsPerBar + beat);

    /// <summary>Time of a beat counted from the start of the song, with its swing.</summary>
    public double MsAt(double beat)
    {
        if (Swing != 0)
        {
            var pairs = beat / SwingBeats;
            var pair = Math.Floor(pairs);
            var place = pairs - pair;
            var middle = 0.5 * (1 + Swing);
            place = place < 0.5 ? place * 2 * middle : middle + (place - 0.5) * 2 * (1 - middle);
            beat = (pair + place) * SwingBeats;
        }
        return OffsetMs + beat * 60000 / Bpm;
    }

    public Section SectionAt(int bar)
    {
        foreach (var section in Sections)
            if (bar < section.EndBar) return section;
        return Sections[^1];
    }

    /// <summary>Beats from the start of the song on which these parts sound, each once, in order: what a strike can land on.</summary>
    public float[] Beats(params Role[] roles) =>
        Tracks.Where(track => roles.Contains(track.Role)).SelectMany(track => track.Notes).Select(note => note.Beat).Distinct().Order().ToArray();

    /// <summary>Some bars of the song that go round: what menus play of it.</summary>
    public Score Excerpt(int firstBar, int bars)
    {
        float from = firstBar * BeatsPerBar, to = from + bars * BeatsPerBar;
        return this with
        {
            Loops = true,
            OffsetMs = 0,
            Sections = [new Section(SectionAt(firstBar).Name, SectionAt(firstBar).Kind, 0, bars, SectionAt(firstBar).Energy)],
            Tracks = [.. Tracks.Select(track => track with
            {
                Notes = [.. track.Notes.Where(note => note.Beat >= from && note.Beat < to).Select(note => note with { Beat = note.Beat - from })],
                Rides = [.. track.Rides.Select(ride => ride with { Beat = ride.Beat - from })],
            })],
        };
    }
}
