/*
 * Builds recipes by laying patches on a time line as shots, or by adding up the results of other
 * methods and shifting them with After. Notes is the base of the melodic ones: each word takes one
 * step, a dot leaves its step silent, and plus signs strike several keys at once. Sparkle and
 * Glitch draw from dice seeded by a string.
 */
namespace Qvx.Assets;

public static partial class Noises
{
    /// <summary>Notes one after the other: "c5 e5 g5".</summary>
    public static Recipe Notes(Patch patch, string names, float step = 0.08f, float length = 0) =>
        new([.. names.Split(' ').Select((name, i) => (name, i)).Where(pair => pair.name != ".")
        .SelectMany(pair => pair.name.Split('+').Select(key => new Shot(
            patch, pair.i * step, Keys.Key(key), length > 0 ? length : step * 1.5f)))])
        { Reverb = 0.2f, Hall = 1.4f };

    /// <summary>A short tone of the interface.</summary>
    public static Recipe Blip(string notes, float step = 0.05f) => Notes(Tick, notes, step) with { Reverb = 0.06f };

    /// <summary>
    /// No layer sustains, so a held key falls silent by itself: the noise is over after some 0.01
    /// s, the triangle after some 0.09 s.
    /// </summary>
    static readonly Patch Tick = new(
        new Layer { Wave = Wave.Triangle, Attack = 0.001f, Decay = 0.09f, Sustain = 0 },
        new Layer { Wave = Wave.Sine, Pitch = 12, Attack = 0.001f, Decay = 0.05f, Sustain = 0, Level = 0.35f },
        new Layer { Wave = Wave.Noise, Filter = Filter.HighPass, Cutoff = 5000, Attack = 0.0005f, Decay = 0.008f, Sustain = 0, Level = 0.25f });

    /// <summary>
    /// The fixed 0.8 s lets bells ring into each other; left out, Notes would hold a step of 0.09 s
    /// for only 0.135 s.
    /// </summary>
    public static Recipe Chime(string notes, float step = 0.09f) => Notes(Band.Bell, notes, step, 0.8f) with { Reverb = 0.3f, Hall = 2 };

    public static Recipe Sparkle(int count, float seconds, int seed = 0)
    {
        const string SCALE = "c d e g a";
        var dice = new Dice($"sparkle {seed}");
        // Each shot has a slot of seconds / count, 0.07 s for Sparkle(20, 1.4f), and the dice
        // choose the moment in it. A draw added or moved here changes the later ones of the same
        // seed.
        return new Recipe([.. Enumerable.Range(0, count).Select(i => new Shot(Band.MusicBox, seconds * (i + dice.Next(100) / 100f) / count,
            Keys.Key($"{dice.Pick(SCALE.Split(' '))}{6 + dice.Next(2)}"), 0.1f, -4 - dice.Next(8),
                dice.Next(160) / 100f - 0.8f))])
        { Reverb = 0.35f, Hall = 1.8f };
    }

    /// <summary>The sun comes out: a wide chord over a rising breath.</summary>
    public static Recipe Shine(string chord, float seconds) =>
        Notes(Band.Strings, chord, 0.05f, seconds) + Notes(Band.Choir, chord, 0.05f, seconds).Softer(5) + Sparkle(12, seconds, 5).After(0.1f).Softer(5);

    /// <summary>A machine thinks wrong thoughts for a moment.</summary>
    public static Recipe Glitch(float seconds, int seed)
    {
        var dice = new Dice($"glitch {seed}");
        var shots = new List<Shot>();
        // Seconds must be above 0, as Score cannot take the maximum of no shots. Only the starts
        // are kept below it: the last shot may ring past the end.
        for (var at = 0f; at < seconds;)
        {
            var length = dice.Pick([0.02f, 0.03f, 0.03f, 0.06f, 0.09f]);
            var patch = dice.Pick([Buzz, Buzz, Crunch, Static, Band.ThinLead]);
            var key = dice.Pick([36, 43, 48, 60, 67, 79, 84, 91]);
            // One choice is repeated as a stutter, each shot sounding for four fifths of its step.
            // At least one round runs, so the outer loop moves on.
            for (var repeat = dice.Pick([1, 1, 2, 4]); repeat > 0 && at < seconds; repeat--, at += length)
                shots.Add(new Shot(patch, at, key, length * 0.8f, -dice.Next(5), dice.Next(120) / 100f - 0.6f));
            at += dice.Pick([0, 0, 0.03f]);
        }
        return new Recipe([.. shots]) { Reverb = 0.05f };
    }

    /// <summary>
    /// The release just fills the gap after the shortest glitch: 0.02 - 0.02 * 0.8 = 0.004 s.
    /// </summary>
    static readonly Patch Buzz = new(new Layer { Wave = Wave.Pulse, PulseWidth = 0.2f, Release = 0.004f, Drive = 0.3f });
    static readonly Patch Crunch = new(new Layer { Wave = Wave.Sine, Fm = 2, FmRatio = 5.3f, Release = 0.004f, Drive = 0.8f });
    static readonly Patch Static = new(new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 3000, Release = 0.004f });

    /// <summary>Electricity: a crack and, if it is far, the thunder after it.</summary>
    public static Recipe Lightning(float size) => Zap(0.14f, 84) + Explosion(size).After(0.05f) + Rumble(1 + size * 1.6f).After(0.2f);

    public static Recipe Zap(float seconds, float key) => new(new Shot(new Patch(
        new Layer { Wave = Wave.Saw, Climb = -26, Vibrato = 5, VibratoHz = 47, VibratoDelay = 0, Decay = seconds, Sustain = 0, Drive = 0.5f },
        hiss(Filter.HighPass, 3000, seconds * 0.7f, 0.6f)), Key: key, Length: seconds));

    /// <summary>
    /// Swells to its end: in Charge(0.6f) the saw is full at 0.48 s and the noise at 0.6 s, so a
    /// hit belongs at After(0.6f).
    /// </summary>
    public static Recipe Charge(float seconds) => new(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Voices = 3, Detune = 0.3f, Spread = 0.5f, Climb = 30, Vibrato = 0.6f, VibratoHz = 11, VibratoDelay = 0,
            Filter = Filter.LowPass, Cutoff = 700, Rise = 3, Attack = seconds * 0.8f, Release = 0.05f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 900, Rise = 3, Resonance = 0.5f, Attack = seconds,
            Release = 0.05f, Level = 0.5f
        }), Key: 40, Length: seconds))
    { Reverb = 0.15f };

    public static Recipe Laser(float size) => new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Voices = 5, Detune = 0.7f, Spread = 0.8f, Bend = 30, BendTime = 0.15f, Climb = -10,
            Decay = between(0.4f, 1.8f, size), Sustain = 0, Drive = 0.6f, Filter = Filter.LowPass,
            Cutoff = 5000
        }), Key: 45)) + Explosion(size * 0.8f);

    /// <summary>Two notes that nobody wants to hear twice.</summary>
    public static Recipe Alarm(string high, string low, int rounds, float length) => Enumerable.Range(0, rounds).Select(i =>
        Notes(Siren, $"{high} {low}", length, length * 0.92f).After(i * 2 * length)).Aggregate((one, two) => one + two);

    /// <summary>
    /// Alarm holds a note for 0.92 of its step, so the release of 0.03 s is over before the next
    /// note from a step of 0.375 s on.
    /// </summary>
    static readonly Patch Siren = new(
        new Layer { Wave = Wave.Pulse, PulseWidth = 0.4f, Filter = Filter.LowPass, Cutoff = 2600, Attack = 0.01f, Release = 0.03f, Drive = 0.3f },
        new Layer { Wave = Wave.Saw, Pitch = -12, Filter = Filter.LowPass, Cutoff = 1400, Attack = 0.01f, Release = 0.03f, Level = 0.5f });
}
