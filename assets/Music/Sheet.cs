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

    public Score Score() => new()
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
