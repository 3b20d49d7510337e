namespace Qvx.Assets;

/// <summary>A song while it is written: sections in order, each with its chords, and the parts that play in them.</summary>
public sealed class Sheet(string name, float bpm, int beatsPerBar = 4)
{
    readonly List<Section> sections = [];
    readonly Dictionary<Section, Chord[]> harmony = [];
    readonly List<Part> parts = [];

    public float Bpm => bpm;
    public int BeatsPerBar => beatsPerBar;
    public float OffsetMs { get; init; }
    public float Swing { get; init; }
    public float SwingBeats { get; init; } = 0.5f;
    public bool Loops { get; init; }
    public float TailMs { get; init; } = 3000;
    public Room Room { get; init; } = new();

    /// <summary>Adds a section after the last. Chords are bars apart; several in one bar are joined by a comma.</summary>
    public Section Section(string name, SectionKind kind, int bars, float energy, string chords)
    {
        var section = new Section(name, kind, sections.Count == 0 ? 0 : sections[^1].EndBar, bars, energy);
        sections.Add(section);
        harmony[section] = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(bar => spread(bar.Split(','))).Select(chord => new Chord(chord)).ToArray();
        return section;
    }

    /// <summary>Low is the lowest key of its chords and figures, force how hard it is played.</summary>
    public Part Part(string name, Role role, Patch patch, Mix mix, int low = 0, float force = 1)
    {
        var part = new Part(this, name, role, patch, mix, low > 0 ? low : role switch { Role.Bass => 31, Role.Arp => 62, _ => 55 }, force);
        parts.Add(part);
        return part;
    }

    /// <summary>The chord at a beat counted from the start of the section.</summary>
    internal Chord ChordAt(Section section, float beat)
    {
        var chords = harmony[section];
        return chords[(int)(beat + 0.01f) % chords.Length];
    }

    /// <summary>Silence between two beats of the song for those players.</summary>
    public void Hush(float from, float to, Func<Part, bool> who)
    {
        foreach (var part in parts.Where(who)) part.Silence(from, to);
    }

    /// <summary>All play with a part of their force between two beats of the song.</summary>
    public void Soften(float from, float to, float force)
    {
        foreach (var part in parts) part.Soften(from, to, force);
    }

    /// <summary>On strong beats nobody rubs against the tune: chords leave out the tone half a step beside it.</summary>
    void makeRoom()
    {
        var sung = parts.Where(part => part.Role == Role.Lead).SelectMany(part => part.Notes).ToArray();
        var strong = sung.SelectMany(note => StrongBeats(note, beatsPerBar).Select(beat => (beat, note.Pitch))).ToLookup(at => at.beat, at => at.Pitch);
        foreach (var part in parts.Where(part => part.Role is Role.Chords or Role.Pad or Role.Arp))
            part.Leave(note => StrongBeats(note, beatsPerBar).Any(beat => strong[beat].Any(pitch => Keys.Rub(pitch, note.Pitch))));
    }

    /// <summary>The first beat of each bar and the one in its middle, as far as a note sounds on them.</summary>
    public static IEnumerable<int> StrongBeats(Note note, int beatsPerBar)
    {
        const float TOUCH = 0.01f;
        var apart = beatsPerBar % 2 == 0 ? beatsPerBar / 2 : beatsPerBar;
        for (var beat = (int)MathF.Ceiling((note.Beat - TOUCH) / apart) * apart; beat < note.Beat + note.Length - TOUCH; beat += apart) yield return beat;
    }

    public Score Score()
    {
        makeRoom();
        return score();
    }

    Score score() => new()
    {
        Name = name, Bpm = bpm, BeatsPerBar = beatsPerBar, OffsetMs = OffsetMs, Swing = Swing, SwingBeats = SwingBeats,
        Loops = Loops, TailMs = TailMs, Room = Room, Sections = [.. sections], Tracks = [.. parts.Select(part => part.Track())],
    };

    /// <summary>One chord a beat.</summary>
    IEnumerable<string> spread(string[] bar)
    {
        for (var beat = 0; beat < beatsPerBar; beat++) yield return bar[beat * bar.Length / beatsPerBar];
    }
}
