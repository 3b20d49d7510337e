namespace Qvx.Assets;

/// <summary>
/// What one player of the band plays, written section by section. A pattern holds bars between "|"; the signs of a bar share it evenly,
/// so sixteen signs are sixteenths and twelve are triplets; it repeats until its section ends. "." rests, "-" holds on.
/// </summary>
public sealed class Part(Sheet sheet, string name, Role role, Patch patch, Mix mix, int low, float force)
{
    readonly List<Note> notes = [];
    readonly List<Ride> rides = [];

    internal Role Role => role;
    internal IEnumerable<Note> Notes => notes;

    /// <summary>Drums: X hard, x plain, o soft, "," hardly there.</summary>
    public Part Beat(string pattern, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            write(
                signs(pattern), section, 0, section.Bars,
                (sign, _, _) => [(60f, 0f, sign switch { "X" => 1f, "x" => 0.85f, "o" => 0.6f, "," => 0.4f, _ => throw wrong(sign) })]);
        return this;
    }

    /// <summary>Drums with a pitch: digits are steps down from the highest tom.</summary>
    public Part Toms(string pattern, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            write(signs(pattern), section, section.Bars - 1, 1, (sign, _, _) => [(62f - 4 * (sign[0] - '0'), 0f, 0.9f)]);
        return this;
    }

    /// <summary>A melody: notes by name, "!" after a note for an accent, "?" for a soft one.</summary>
    public Part Line(string melody, params ReadOnlySpan<Section> where) => Line(melody, 0, where);

    /// <summary>The same melody some semitones higher or lower.</summary>
    public Part Line(string melody, int shift, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            write(words(melody), section, 0, section.Bars, (word, beat, length) =>
                [(Keys.Key(word.TrimEnd('!', '?')) + shift, length, accent(beat) + (word.EndsWith('!') ? 0.12f : word.EndsWith('?') ? -0.2f : 0))]);
        return this;
    }

    /// <summary>Tones of the chord of the moment, by number: a bass line or an arpeggio.</summary>
    public Part Figure(string pattern, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            write(signs(pattern), section, 0, section.Bars, (sign, beat, length) => [(sheet.ChordAt(section, beat).Tone(sign[0], low), length, accent(beat))]);
        return this;
    }

    /// <summary>Whole chords in a rhythm of x, - and dots.</summary>
    public Part Chords(string rhythm, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            write(signs(rhythm), section, 0, section.Bars, (sign, beat, length) =>
                sheet.ChordAt(section, beat).Open(low).Select(key => ((float)key, length, accent(beat) * (sign == "o" ? 0.7f : 1))));
        return this;
    }

    /// <summary>Puts another pattern in place of the last bar.</summary>
    public Part Fill(string pattern, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
        {
            Rest(sheet.BeatsPerBar, section);
            write(signs(pattern), section, section.Bars - 1, 1, (sign, _, _) => [(60f, 0f, sign == "X" ? 1 : sign == "x" ? 0.85f : 0.6f)]);
        }
        return this;
    }

    /// <summary>One note at the very start of a section, of a length in beats: crashes, booms.</summary>
    public Part Hit(float beats, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where) notes.Add(new Note(section.FirstBar * sheet.BeatsPerBar, beats, 60, force));
        return this;
    }

    /// <summary>One note that ends with the section: risers and sucked-in cymbals.</summary>
    public Part Into(float beats, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where) notes.Add(new Note(section.EndBar * sheet.BeatsPerBar - beats, beats, 60, force));
        return this;
    }

    /// <summary>Nothing in the last beats of a section: the breath before what comes.</summary>
    public Part Rest(float beats, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where) Silence(section.EndBar * sheet.BeatsPerBar - beats, section.EndBar * sheet.BeatsPerBar);
        return this;
    }

    /// <summary>Nothing between two beats of the song; what still sounds stops there.</summary>
    internal void Silence(float from, float to)
    {
        notes.RemoveAll(note => note.Beat >= from - 0.01f && note.Beat < to - 0.01f);
        for (var i = 0; i < notes.Count; i++)
            if (notes[i].Beat < from && notes[i].Beat + notes[i].Length > from) notes[i] = notes[i] with { Length = from - notes[i].Beat };
    }

    internal void Soften(float from, float to, float force)
    {
        for (var i = 0; i < notes.Count; i++)
            if (notes[i].Beat >= from - 0.01f && notes[i].Beat < to - 0.01f) notes[i] = notes[i] with { Velocity = notes[i].Velocity * force };
    }

    /// <summary>
    /// Makes room in a build, so that what follows lands: the player is thinned out from below, and gone in its second half, or at least its last two bars.
    /// </summary>
    public Part GiveWay(params ReadOnlySpan<Section> builds)
    {
        Ride(Knob.HighPass, 130, 400, 20, builds).Ride(Knob.Volume, -2, -6, 0, builds);
        foreach (var build in builds) Rest(Math.Max(2, build.Bars / 2) * sheet.BeatsPerBar, build);
        return this;
    }

    internal void Leave(Predicate<Note> which) => notes.RemoveAll(which);

    /// <summary>The last bar of every four goes far away, into echo and hall.</summary>
    public Part Throw(float echo, float reverb, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
            for (var bar = section.FirstBar; bar < section.EndBar; bar += 4)
            {
                int end = Math.Min(bar + 4, section.EndBar), last = Math.Max(bar, end - 1);
                ride(Knob.Echo, bar, last, mix.Echo, mix.Echo);
                ride(Knob.Echo, last, end, echo, echo);
                ride(Knob.Reverb, bar, last, mix.Reverb, mix.Reverb);
                ride(Knob.Reverb, last, end, reverb, reverb);
            }
        return this;
    }

    /// <summary>Turns a knob evenly over each section.</summary>
    public Part Ride(Knob knob, float from, float to, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where) ride(knob, section.FirstBar, section.EndBar, from, to);
        return this;
    }

    /// <summary>The same, and the knob rests before and after.</summary>
    public Part Ride(Knob knob, float from, float to, float rest, params ReadOnlySpan<Section> where)
    {
        foreach (var section in where)
        {
            ride(knob, section.FirstBar - 1, section.FirstBar, rest, rest);
            ride(knob, section.FirstBar, section.EndBar, from, to);
            ride(knob, section.EndBar, section.EndBar + 1, rest, rest);
        }
        return this;
    }

    void ride(Knob knob, int firstBar, int endBar, float from, float to)
    {
        rides.Add(new Ride(knob, firstBar * sheet.BeatsPerBar, from));
        rides.Add(new Ride(knob, endBar * sheet.BeatsPerBar - 0.01f, to));
    }

    internal Track Track() => new(name, role, patch)
    {
        Notes = [.. notes.OrderBy(note => note.Beat).Select(lean)],
        Rides = [.. rides.GroupBy(ride => ride.Knob).SelectMany(held)],
        Mix = mix,
    };

    /// <summary>Between the beats hats and small drums lean back by 3 to 9 ms. All others are exact: attacks follow them.</summary>
    Note lean(Note note, int index) =>
        role is Role.Hat or Role.Percussion && note.Beat % 1 > 0.01f
            ? note with { Beat = note.Beat + (3 + index * 5 % 7) * sheet.Bpm / 60000 }
            : note;

    /// <summary>Between two rides a knob stays where the first one left it.</summary>
    static IEnumerable<Ride> held(IEnumerable<Ride> knob)
    {
        var points = knob.OrderBy(ride => ride.Beat).ToArray();
        return points.SelectMany((ride, i) => (IEnumerable<Ride>)(i == 0 || i % 2 == 1 ? [ride] : [points[i - 1] with { Beat = ride.Beat - 0.005f }, ride]));
    }

    static FormatException wrong(string sign) => new($"\"{sign}\" says nothing here");

    static string[][] signs(string pattern) =>
        pattern.Split('|').Select(bar => bar.Where(sign => sign != ' ').Select(sign => sign.ToString()).ToArray()).ToArray();

    static string[][] words(string melody) => melody.Split('|').Select(bar => bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).ToArray();

    /// <summary>The first beat leads, the others follow, what lies between is softer.</summary>
    float accent(float beat) => force * (beat % sheet.BeatsPerBar < 0.01f ? 0.94f : beat % 1 < 0.01f ? 0.88f : beat % 0.5f < 0.01f ? 0.82f : 0.76f);

    void write(string[][] bars, Section section, int firstBar, int count, Func<string, float, float, IEnumerable<(float Key, float Length, float Force)>> read)
    {
        var steps = new List<(string Sign, float Beat, float Length)>();
        for (var bar = 0; bar < count; bar++)
        {
            var signs = bars[bar % bars.Length];
            for (var i = 0; i < signs.Length; i++)
            {
                var length = (float)sheet.BeatsPerBar / signs.Length;
                if (signs[i] == "-" && steps.Count > 0) steps[^1] = steps[^1] with { Length = steps[^1].Length + length };
                else steps.Add((signs[i], (firstBar + bar) * sheet.BeatsPerBar + i * length, length));
            }
        }
        // Calm sections are played more softly, not only with fewer players.
        var touch = 0.7f + 0.3f * section.Energy;
        foreach (var (sign, beat, length) in steps)
            if (sign is not ("." or "-"))
                foreach (var (key, hold, force) in read(sign, beat, length))
                    notes.Add(new Note(section.FirstBar * sheet.BeatsPerBar + beat, hold, key, Math.Clamp(force * touch, 0.05f, 1)));
    }
}
