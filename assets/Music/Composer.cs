namespace Qvx.Assets;

/// <summary>What makes one composed song: its style, tempo and key, its form ("intro 8, drop 16") and where that matters its first bar line.</summary>
public sealed record Brief(string Name, Style Style, float Bpm, string Key)
{
    public required string Form { get; init; }
    public float OffsetMs { get; init; }
    public bool Loops { get; init; }
    /// <summary>Chords by number instead of a pick of the usual ones.</summary>
    public string? Chords { get; init; }
}

/// <summary>Writes a whole song from a brief: harmony, tunes, and an arrangement that breathes.</summary>
public sealed class Composer
{
    static readonly string[] MINOR = [
        "1m 6 3 7", "1m 7 6 7", "6 7 1m 1m", "1m 4m 6 5", "1m 6 4m 5", "1m 5m 6 7", "4m 6 1m 7", "1m 7 4m 6", "1m 3 6 7", "6 3 7 1m"];
    static readonly string[] MAJOR = ["1 5 6m 4", "6m 4 1 5", "4 5 3m 6m", "1 6m 4 5", "1 3m 4 5", "4 1 5 6m", "1 4 6m 5", "2m 5 1 6m", "4 5 6m 1"];

    readonly Brief brief;
    readonly Style style;
    readonly Dice dice;
    readonly Scale scale;
    readonly Sheet song;
    readonly Dictionary<SectionKind, List<Section>> sections = [];
    readonly string[] home, away;

    Composer(Brief brief)
    {
        this.brief = brief;
        style = brief.Style;
        dice = new Dice(brief.Name);
        scale = new Scale(brief.Key);
        song = new Sheet(brief.Name, brief.Bpm, style.Beats)
        {
            OffsetMs = brief.OffsetMs, Loops = brief.Loops, Swing = style.Swing,
            SwingBeats = style.SwingBeats, Room = style.Room
        };
        home = harmony(brief.Chords ?? dice.Pick(scale.Minor ? MINOR : MAJOR));
        away = harmony(dice.Pick(scale.Minor ? MINOR : MAJOR));
    }

    public static Score Write(Brief brief)
    {
        var composer = new Composer(brief);
        composer.build();
        composer.drums();
        composer.harmonies();
        composer.melodies();
        return composer.song.Score();
    }

    /// <summary>Four chords twice, the second time leaning towards what follows.</summary>
    string[] harmony(string numbers)
    {
        var four = numbers.Split(' ');
        var turn = dice.Next(3) == 0 ? four[3] : scale.Minor ? dice.Pick(["5", "7", "4m"]) : dice.Pick(["5", "4", "2m"]);
        return [.. four.Concat(four[..3]).Append(turn).Select(number => scale.Chord(rich(number)))];
    }

    string rich(string number) =>
        !style.Rich ? number : number.EndsWith('m') ? number + "7" : number[0] == '5' ? number + "7" : number + dice.Pick(["maj7", "add9"]);

    void build()
    {
        var counts = new Dictionary<SectionKind, int>();
        foreach (var word in brief.Form.Split(", "))
        {
            var kind = Enum.Parse<SectionKind>(word.Split(' ')[0], ignoreCase: true);
            var bars = int.Parse(word.Split(' ')[1]);
            var round = counts[kind] = counts.GetValueOrDefault(kind) + 1;
            var energy = kind switch
            {
                SectionKind.Intro => 0.2f,
                SectionKind.Verse => 0.4f + 0.05f * round,
                SectionKind.Build => 0.65f,
                SectionKind.Drop => Math.Min(1, 0.8f + 0.05f * round),
                SectionKind.Break => 0.15f,
                _ => 0.25f,
            };
            var section = song.Section(
                $"{word.Split(' ')[0]} {round}", kind, bars, energy,
                string.Join(' ', kind is SectionKind.Verse or SectionKind.Break ? away : home));
            if (!sections.TryGetValue(kind, out var list)) sections[kind] = list = [];
            list.Add(section);
        }
    }

    /// <summary>All sections of these kinds.</summary>
    Section[] all(params ReadOnlySpan<SectionKind> kinds)
    {
        var list = new List<Section>();
        foreach (var kind in kinds) list.AddRange(sections.GetValueOrDefault(kind) ?? []);
        return [.. list];
    }

    Section[] some(SectionKind kind, int part) => [.. all(kind).Where((_, i) => i % 2 == part)];

    void drums()
    {
        var loud = style.Drums;
        Section[] builds = all(SectionKind.Build), drops = all(SectionKind.Drop), verses = all(SectionKind.Verse);
        song.Part("kick", Role.Kick, style.Kick, new Mix(-3 + loud))
            .Beat(dice.Pick(style.KickFull), some(SectionKind.Drop, 0)).Beat(dice.Pick(style.KickFull), some(SectionKind.Drop, 1))
            .Beat(dice.Pick(style.KickCalm), [.. verses, .. all(SectionKind.Outro)])
                .Beat(style.Beats == 3 ? "x.x.x." : "x...x...x...x...", builds).Rest(1, builds);
        song.Part("snare", Role.Snare, dice.Pick(style.Snares), new Mix(-5 + loud, Reverb: 0.15f))
            .Beat(dice.Pick(style.SnareFull), drops).Beat(dice.Pick(style.SnareCalm), verses).Fill(dice.Pick(style.Fills), [.. drops, .. verses]);
        song.Part("roll", Role.Snare, Kit.TightSnare, new Mix(-11, Reverb: 0.15f))
            .Beat(style.Beats == 3 ? "o.o.o.|ooxxXX" : "o...o...o...o...|o.o.o.o.x.x.x.x.|o...o...o...o...|xxxxxxxxXXXX....", builds).Rest(1, builds);
        song.Part("hat", Role.Hat, style.Hat, new Mix(-11 + loud, Pan: 0.15f)).Beat(dice.Pick(style.HatFull), drops)
            .Beat(dice.Pick(style.HatCalm), [.. verses, .. builds]);
        song.Part("ticks", Role.Percussion, dice.Pick(style.Ticks), new Mix(-14 + loud, Pan: -0.35f, Echo: 0.2f, Reverb: 0.15f))
            .Beat(dice.Pick(style.TickBeats), [.. all(SectionKind.Intro), .. some(SectionKind.Drop, 1), .. some(SectionKind.Verse, 0)]);
        song.Part("crash", Role.Percussion, Kit.Crash, new Mix(-13, Reverb: 0.25f)).Hit(0, [.. drops, .. all(SectionKind.Break, SectionKind.Outro)]);
        song.Part("boom", Role.Effect, Kit.Boom, new Mix(-9, Reverb: 0.2f)).Hit(0, [.. some(SectionKind.Drop, 0), .. all(SectionKind.Break)]);
        var long4 = 4 * style.Beats;
        song.Part(
            "riser", Role.Effect, Kit.Riser((long4 - 1) * 60 / brief.Bpm),
            new Mix(-16, Reverb: 0.2f)).Into(long4, [.. builds.Where(build => build.Bars >= 4)]);
        song.Part(
            "inhale", Role.Effect, Kit.Inhale(style.Beats * 60 / brief.Bpm),
            new Mix(-16)).Into(style.Beats, [.. verses, .. all(SectionKind.Break, SectionKind.Intro)]);
    }

    void harmonies()
    {
        Section[] intros = all(SectionKind.Intro), builds = all(SectionKind.Build), drops = all(SectionKind.Drop),
            verses = all(SectionKind.Verse), ends = all(SectionKind.Outro);
        song.Part("bass", Role.Bass, dice.Pick(style.Basses), new Mix(-5, Duck: style.Pump))
            .Figure(dice.Pick(style.BassFull), some(SectionKind.Drop, 0)).Figure(dice.Pick(style.BassFull), some(SectionKind.Drop, 1))
            .Figure(dice.Pick(style.BassCalm), [.. verses, .. ends]).Figure(style.Beats == 3 ? "1.1.1." : "1.1.1.1.", builds).Rest(1, builds);
        song.Part("chords", Role.Chords, dice.Pick(style.Chords), new Mix(-15, Pan: -0.1f, Reverb: 0.2f, Echo: 0.1f, Duck: style.Pump))
            .Chords(dice.Pick(style.ChordFull), drops).Chords(dice.Pick(style.ChordCalm), verses)
                .Chords(style.Beats == 3 ? "x.x.x." : "x.x.x.x.", builds).Ride(Knob.LowPass, 350, 20000, builds);
        song.Part("pad", Role.Pad, dice.Pick(style.Pads), new Mix(-20, Reverb: 0.45f, Duck: style.Pump * 0.8f))
            .Chords("x-------", [.. intros, .. all(SectionKind.Break), .. builds, .. drops, .. ends])
            .Ride(Knob.LowPass, 400, 3000, intros).Ride(Knob.LowPass, 700, 20000, builds).Ride(Knob.LowPass, 4000, 300, ends);
        song.Part("arp", Role.Arp, dice.Pick(style.Arps), new Mix(-16, Pan: 0.25f, Reverb: 0.2f, Echo: 0.3f, Duck: style.Pump * 0.6f))
            .Figure(dice.Pick(style.ArpFigures), [.. intros, .. some(SectionKind.Verse, 1), .. builds, .. some(SectionKind.Drop, 1), .. ends])
            .Ride(Knob.LowPass, 500, 9000, intros).Ride(Knob.LowPass, 20000, 20000, [.. verses, .. drops])
                .Ride(Knob.LowPass, 600, 20000, builds).Ride(Knob.LowPass, 6000, 300, ends);
        if (!style.Guitars) return;
        foreach (var side in (float[])[-0.7f, 0.7f])
            song.Part("guitar", Role.Chords, Band.Guitar, new Mix(-16, Pan: side, Reverb: 0.08f, Duck: 0.2f, Drive: 0.9f), low: 40)
                .Figure(dice.Pick(["1.1-1.1-1.1-1.11", "1-1-1-1-1-1-1-1-", "1--1--1-1--1--1-"]), drops)
                    .Figure("1---....1---....", some(SectionKind.Verse, 1)).Figure("11111111", builds);
    }

    void melodies()
    {
        var tune = new Tune(scale, dice);
        string call = tune.Write(home, style.Rhythms, 74), reply = tune.Write(home, style.Rhythms, 77), verse = tune.Write(away, style.Rhythms, 70);
        Section[] first = some(SectionKind.Drop, 0), second = some(SectionKind.Drop, 1),
            last = all(SectionKind.Drop)[^Math.Min(2, all(SectionKind.Drop).Length)..];
        song.Part("lead", Role.Lead, dice.Pick(style.Leads), new Mix(-8.5f, Reverb: 0.2f, Echo: 0.18f, Duck: style.Pump * 0.5f))
            .Line(call, first).Line(reply, second);
        song.Part("second", Role.Lead, dice.Pick(style.Seconds), new Mix(-14, Pan: -0.3f, Reverb: 0.2f, Duck: style.Pump * 0.5f))
            .Line(Tune.Below(call, home), [.. last.Intersect(first)]).Line(Tune.Below(reply, home), [.. last.Intersect(second)]);
        var soft = dice.Pick(style.Softs);
        song.Part("soft", Role.Lead, soft, new Mix(-11, Reverb: 0.35f, Echo: 0.3f)).Line(verse, all(SectionKind.Verse))
            .Line(verse, 12 * dice.Next(2), all(SectionKind.Break));
        song.Part(
            "memory", Role.Lead, dice.Pick(style.Softs),
            new Mix(-14, Pan: 0.2f, Reverb: 0.45f, Echo: 0.35f)).Line(dice.Next(2) == 0 ? call : reply, all(SectionKind.Intro, SectionKind.Outro));
    }
}
