namespace Qvx.Assets;

/// <summary>A song in a few words: who plays it, how fast, in which key, its form ("intro 8, drop 16"), and the tune that one hums afterwards.</summary>
public sealed record Brief(string Name, Style Style, float Bpm, string Key)
{
    public required string Form { get; init; }
    /// <summary>By number in the key, a bar each: "1m 6 b2 5".</summary>
    public required string Chords { get; init; }
    /// <summary>Eight bars. What stands after the last rest is a pick-up: it leads into the first bar, and alone into the drop.</summary>
    public required string Tune { get; init; }
    /// <summary>Four bars to rest from the tune, and a fifth that takes the place of the fourth the second time. Without them verses hum the tune.</summary>
    public string? Verse { get; init; }
    public string VerseChords { get; init; } = "";
    /// <summary>Who sings the tune, and who the verse.</summary>
    public required Patch Lead { get; init; }
    public required Patch Soft { get; init; }
    /// <summary>Who keeps silent in its drops.</summary>
    public Role[] Without { get; init; } = [];
    /// <summary>dB by which hats and cymbals are brighter than usual.</summary>
    public float Shine { get; init; }
    /// <summary>Semitones by which the last drops stand higher.</summary>
    public int Lift { get; init; }
    /// <summary>Where the first bar line is, for a level that counts on it.</summary>
    public float OffsetMs { get; init; }
    public bool Loops { get; init; }
    /// <summary>What a level repeats until its players are done.</summary>
    public Round[] Rounds { get; init; } = [];
}

/// <summary>Arranges a song from its brief: who plays when, what is new and what is missing, and how a build gives way so that the drop lands.</summary>
public sealed partial class Composer
{
    /// <summary>A section, the bar of the tune on which it begins, how many of its kind came right before it, and how many groups before that.</summary>
    readonly record struct Scene(Section Section, int Bar, int Round, int Visit, int Lift)
    {
        public SectionKind Kind => Section.Kind;
    }

    enum Opening { Fog, Drums, Voice, Clockwork, Riff }

    enum Pause { Memory, Keys, Radio, Deep }

    enum Company { Octave, Third, Answer, Shadow }

    /// <summary>What a song does with its drops: they fill up by and by, stop for the tune, change their step, or pass the tune on.</summary>
    enum Habit { Stairs, Stops, Steps, Trade }

    const int PHRASE = 8;

    readonly Brief brief;
    readonly Style style;
    readonly Dice dice;
    readonly Scale scale;
    readonly Sheet song;
    readonly Drummer drummer;
    readonly List<Scene> scenes = [];
    readonly string[] home, away, tune, verse;
    /// <summary>Beats before a drop that belong to the pick-up alone.</summary>
    readonly float breath;
    readonly Opening opening;
    readonly Pause pause;
    readonly Company company;
    readonly Habit habit;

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
        drummer = new Drummer(dice, style.Beats);
        tune = Tune.Bars(brief.Tune);
        home = brief.Chords.Split(' ');
        verse = brief.Verse == null ? tune : twice(Tune.Bars(brief.Verse), nameof(Brief.Verse));
        away = brief.Verse == null ? home : twice(brief.VerseChords.Split(' '), nameof(Brief.VerseChords));
        breath = Math.Max(1, Tune.PickUp(tune[^1]) * style.Beats);
        opening = (Opening)dice.Next(5);
        pause = (Pause)dice.Next(4);
        company = (Company)dice.Next(4);
        habit = (Habit)dice.Next(4);
    }

    public static Score Write(Brief brief)
    {
        var composer = new Composer(brief);
        composer.form();
        composer.drums();
        composer.bass();
        composer.harmonies();
        composer.melodies();
        composer.gestures();
        composer.gaps();
        composer.finale();
        return composer.song.Score().GoRound(brief.Rounds);
    }

    static string[] twice(string[] five, string name) => five.Length == 5 ? [.. five[..4], .. five[..3], five[4]]
        : throw new FormatException($"{name} has {five.Length} bars and needs 5: the last one takes the place of the fourth the second time");

    void form()
    {
        var words = brief.Form.Split(", ");
        var kinds = words.Select(word => Enum.Parse<SectionKind>(word.Split(' ')[0], ignoreCase: true)).ToArray();
        var visits = new Dictionary<SectionKind, int>();
        var counts = new Dictionary<SectionKind, int>();
        int bar = 0, round = 0, lastDrops = Array.LastIndexOf(kinds, SectionKind.Build);
        for (var i = 0; i < words.Length; i++)
        {
            var kind = kinds[i];
            var follows = i > 0 && kinds[i - 1] == kind;
            var count = int.Parse(words[i].Split(' ')[1]);
            // A build ends on the last chord of the tune, which leads into the first.
            (bar, round) = follows ? (bar, round + 1) : (kind == SectionKind.Build ? (PHRASE - count % PHRASE) % PHRASE : 0, 0);
            var visit = visits[kind] = visits.GetValueOrDefault(kind, -1) + (follows ? 0 : 1);
            var lift = lastDrops >= 0 && i > lastDrops ? brief.Lift : 0;
            var energy = kind switch
            {
                SectionKind.Intro => 0.2f,
                SectionKind.Verse => Math.Min(0.6f, 0.4f + 0.05f * (visit + round)),
                SectionKind.Build => 0.65f,
                SectionKind.Drop => Math.Min(1, 0.85f + 0.05f * (visit + round)),
                SectionKind.Break => 0.15f,
                _ => 0.25f,
            };
            var chords = turned(kind == SectionKind.Verse ? away : home, bar).Select(number => scale.Chord(rich(number), lift));
            var name = $"{words[i].Split(' ')[0]} {counts[kind] = counts.GetValueOrDefault(kind) + 1}";
            var section = song.Section(name, kind, count, energy, string.Join(' ', chords));
            scenes.Add(new Scene(section, bar, round, visit, lift));
            bar = (bar + count) % PHRASE;
        }
    }

    static T[] turned<T>(T[] bars, int from) => [.. bars[(from % bars.Length)..], .. bars[..(from % bars.Length)]];

    string rich(string number) =>
        !style.Rich || number[0] == 'b' || char.IsDigit(number[^1]) && number.Length > 1 ? number
            : number.EndsWith('m') || number[0] == '5' ? number + "7" : number + "add9";

    Section[] all(params SectionKind[] kinds) => where(scene => kinds.Contains(scene.Kind));

    Section[] where(Func<Scene, bool> which) => [.. scenes.Where(which).Select(scene => scene.Section)];

    /// <summary>Drops that come out of something else, and those that go on from one another.</summary>
    Section[] fresh => where(scene => scene.Kind == SectionKind.Drop && scene.Round == 0);
    Section[] full => where(scene => scene.Kind == SectionKind.Drop && scene.Round > 0);

    Section[] intros(params Opening[] kinds) => kinds.Contains(opening) ? all(SectionKind.Intro) : [];
    Section[] breaks(params Pause[] kinds) => kinds.Contains(pause) ? all(SectionKind.Break) : [];

    Section? after(Section section) => scenes.Select(scene => scene.Section).FirstOrDefault(next => next.FirstBar == section.EndBar);

    /// <summary>Every visit takes the next from a list, so that no two in a row play the same.</summary>
    static T pick<T>(T[] list, int start, Scene scene) => list[(start + scene.Visit + scene.Round) % list.Length];
}
