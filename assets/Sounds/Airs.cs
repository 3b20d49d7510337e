namespace Qvx.Assets;

public static partial class Noises
{
    /// <summary>Something passes by: softly in, softly out. Pitch says how high it begins, rise where it goes (octaves).</summary>
    public static Recipe Whoosh(float seconds, float rise = 0.8f, float hz = 900) => new(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = hz, Resonance = 0.35f, Rise = rise, Attack = seconds * 0.45f,
            Sustain = 1, Release = seconds * 0.55f, Spread = 0.7f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.LowPass, Cutoff = hz * 0.5f, Rise = rise, Attack = seconds * 0.4f,
            Release = seconds * 0.5f, Level = 0.4f
        }), Length: seconds * 0.45f))
    { Reverb = 0.15f };

    /// <summary>Grows until its last moment.</summary>
    public static Recipe Swell(float seconds, float key = 48) => new(new Shot(Kit.Riser(seconds), Key: key, Length: seconds)) { Reverb = 0.2f, Hall = 1.6f };

    public static Recipe Inhale(float seconds) => new(new Shot(Kit.Inhale(seconds), Length: seconds)) { Reverb = 0.1f };

    /// <summary>A hose that pulls everything in.</summary>
    public static Recipe Suck(float seconds) => new Recipe(new Shot(new Patch(
        new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 320, Resonance = 0.75f, Rise = 3.2f, Attack = seconds * 0.7f, Release = 0.05f },
        new Layer
        {
            Wave = Wave.Saw, Filter = Filter.LowPass, Cutoff = 900, Climb = 22, Attack = seconds * 0.5f, Release = 0.04f,
            Level = 0.3f
        }), Key: 41, Length: seconds)) + Bubbles(1, 0.1f).After(seconds);

    /// <summary>Hot things meet cold ones.</summary>
    public static Recipe Sizzle(float seconds) => new(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.HighPass, Cutoff = 3800, Sweep = 0.8f, SweepTime = seconds, Attack = 0.02f,
            Decay = seconds, Sustain = 0, Spread = 0.8f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 1500, Resonance = 0.3f, Wobble = 1.4f, WobbleHz = 13,
            Attack = 0.03f, Decay = seconds * 0.8f, Sustain = 0, Level = 0.7f
        })));

    /// <summary>The ground is restless.</summary>
    public static Recipe Rumble(float seconds) => new(new Shot(rumble(0.25f, seconds * 0.4f), Length: seconds * 0.6f)) { Reverb = 0.1f };

    static Patch rumble(float attack, float release) => new(
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.LowPass, Steep = true, Cutoff = 130, Resonance = 0.3f, Wobble = 0.8f, WobbleHz = 7,
            Attack = attack, Release = release, Spread = 0.6f, Level = 2.4f
        },
        new Layer
        {
            Wave = Wave.Saw, Hz = 37, Voices = 3, Detune = 0.9f, Filter = Filter.LowPass, Cutoff = 150, Attack = attack,
            Release = release, Level = 0.7f
        });

    /// <summary>A bed of one colour that goes round without a seam: each wave of it fades in while the last fades out.</summary>
    public static Recipe Bed(int seconds, params Layer[] layers)
    {
        var patch = new Patch([.. layers.Select(layer => layer with { Attack = 1, Sustain = 1, Release = 1 })]);
        return new Recipe([.. Enumerable.Range(0, seconds).Select(i => new Shot(patch, i, Length: 1))]) { Loop = seconds, Reverb = 0.05f };
    }

    public static Recipe Earthquake(int seconds) => Bed(seconds, rumble(1, 1).Layers) + Pebbles(seconds, 5, 1).Softer(8);

    public static Recipe Rain(int seconds, bool inside) => inside
        ? Bed(seconds, new Layer { Wave = Wave.Noise, Filter = Filter.LowPass, Steep = true, Cutoff = 700, Spread = 0.8f, Level = 1.4f })
            + Drops(seconds, 5).Softer(4)
        : Bed(
            seconds, new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 3600, Resonance = 0, Spread = 1 },
            new Layer { Wave = Wave.Noise, Filter = Filter.HighPass, Cutoff = 6500, Spread = 1, Level = 0.5f })
            + Drops(seconds, 14).Softer(7);

    /// <summary>Single drops, scattered over a loop.</summary>
    public static Recipe Drops(int seconds, int each) => scatter(seconds * each, seconds, Bubble, 74, 24) with { Loop = seconds };

    static Recipe Pebbles(int seconds, int each, int seed) =>
        scatter(seconds * each, seconds, new Patch(hiss(Filter.BandPass, 1600, 0.05f, 1, 0.5f)), 60, 1, seed);

    static Recipe scatter(int count, float seconds, Patch patch, int key, int range, int seed = 0)
    {
        var dice = new Dice($"scatter {count} {seed}");
        return new Recipe([.. Enumerable.Range(0, count).Select(i =>
            new Shot(
                patch, seconds * (i + dice.Next(100) / 100f) / count, key + dice.Next(range), Volume: -dice.Next(10),
                Pan: dice.Next(180) / 100f - 0.9f))]);
    }

    public static Recipe Lava(int seconds) =>
        Bed(
            seconds,
            new Layer { Wave = Wave.Noise, Filter = Filter.LowPass, Steep = true, Cutoff = 260, Wobble = 1.6f, WobbleHz = 2, Spread = 0.7f, Level = 2 },
        new Layer { Wave = Wave.Noise, Filter = Filter.HighPass, Cutoff = 4000, Spread = 0.9f, Level = 0.12f }) + scatter(seconds * 4,
            seconds, Bubble, 42, 14).Softer(3);
}
