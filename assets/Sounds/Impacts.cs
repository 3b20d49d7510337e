namespace Qvx.Assets;

/// <summary>The words of which sound effects are made. Sizes run from 0 (a pebble) to 1 (a mountain).</summary>
public static partial class Noises
{
    static Layer hiss(Filter filter, float hz, float decay, float level, float resonance = 0.15f) =>
        new() { Wave = Wave.Noise, Filter = filter, Cutoff = hz, Resonance = resonance, Attack = 0.0005f, Decay = decay, Sustain = 0, Level = level };

    static float between(float small, float big, float size) => small * MathF.Pow(big / small, size);

    /// <summary>Something soft and heavy lands.</summary>
    public static Recipe Thud(float size) => new(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Sine, Hz = between(140, 42, size), Bend = 22, BendTime = between(0.03f, 0.12f, size),
            Decay = between(0.14f, 0.75f, size), Sustain = 0, Drive = 0.4f
        },
        hiss(Filter.LowPass, between(1800, 500, size), between(0.04f, 0.2f, size), 0.5f))))
    { Reverb = 0.08f };

    /// <summary>A fist with a snap in it.</summary>
    public static Recipe Punch(float size) => Thud(size).Softer(2) + new Recipe(new Shot(new Patch(
        hiss(Filter.BandPass, between(2600, 1100, size), between(0.1f, 0.24f, size), 1.5f, 0.35f),
        hiss(Filter.BandPass, 4200, 0.03f, 0.4f),
        new Layer
        {
            Wave = Wave.Pulse, Hz = between(320, 130, size), Bend = 14, BendTime = 0.05f, Decay = between(0.06f, 0.15f, size),
            Sustain = 0, Filter = Filter.LowPass, Cutoff = 1500, Level = 0.8f, Drive = 0.3f
        }), Volume: 1))
    { Reverb = 0.15f };

    /// <summary>What somebody hears who is hit: the blow, the stomach, and all air leaving.</summary>
    public static Recipe Hurt(float size, float tone = 0) => Punch(size).Softer(6) + new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Pitch = -12, Bend = 9, BendTime = 0.16f, Filter = Filter.LowPass, Steep = true, Cutoff = 900, Sweep = 1.6f, SweepTime = 0.18f,
            Decay = between(0.4f, 0.55f, size), Sustain = 0, Drive = 0.9f
        },
        new Layer { Wave = Wave.Sine, Pitch = -12, Bend = 9, BendTime = 0.16f, Attack = 0.001f, Decay = between(0.55f, 0.7f, size), Sustain = 0, Drive = 0.9f },
        hiss(Filter.BandPass, 1100, between(0.3f, 0.45f, size), 0.9f, 0.1f) with { Sweep = 1.2f, SweepTime = 0.2f, Spread = 0.4f }), Key: 48 + tone, Volume: 2))
    { Reverb = 0.12f };

    /// <summary>A deep note that everybody feels in the stomach.</summary>
    public static Recipe Boom(float size) => new(new Shot(new Patch(
        new Layer { Wave = Wave.Sine, Hz = between(62, 34, size), Bend = 26, BendTime = 0.2f, Decay = between(0.7f, 2.6f, size), Sustain = 0, Drive = 0.3f },
        hiss(Filter.LowPass, 380, between(0.4f, 1.6f, size), 0.6f) with { Spread = 0.6f })))
    { Reverb = 0.25f, Hall = 2 };

    public static Recipe Explosion(float size) => Boom(size) + new Recipe(new Shot(new Patch(
        hiss(Filter.LowPass, between(1400, 500, size), between(0.35f, 1.5f, size), 1) with
        {
            Sweep = 2.6f,
            SweepTime = between(0.15f, 0.6f, size),
            Spread = 0.7f,
            Drive = 0.5f
        },
        hiss(Filter.BandPass, 2400, 0.12f, 0.8f) with { Spread = 0.4f })))
    { Reverb = 0.25f, Hall = 1.8f };

    /// <summary>Stone: it cracks, then pieces rattle down.</summary>
    public static Recipe Rock(float size, int seed = 0)
    {
        var dice = new Dice($"rock {seed}");
        var pieces = 4 + (int)(size * 10);
        var crack = new Patch(hiss(Filter.BandPass, between(3000, 900, size), between(0.05f, 0.2f, size), 1, 0.3f), hiss(Filter.HighPass, 3000, 0.02f, 0.6f));
        var all = Thud(size) + new Recipe(new Shot(crack));
        for (var i = 0; i < pieces; i++)
        {
            var small = dice.Next(100) / 100f;
            var pebble = new Patch(hiss(Filter.BandPass, between(500, 3200, small), 0.04f + 0.05f * (1 - small), 1, 0.45f));
            all += new Recipe(new Shot(
                pebble, 0.05f + (0.1f + size * 0.9f) * (i + dice.Next(100) / 100f) / pieces, Volume: -6 - 8f * i / pieces,
                Pan: dice.Next(140) / 100f - 0.7f));
        }
        return all with { Reverb = 0.18f };
    }

    /// <summary>Iron on iron.</summary>
    public static Recipe Clank(float size, float tone = 0) => new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Metal, Hz = between(640, 150, size), Decay = between(0.18f, 1.3f, size), Sustain = 0,
            Filter = Filter.BandPass, Cutoff = between(3200, 1100, size), Resonance = 0.2f, Level = 1.2f
        },
        new Layer
        {
            Wave = Wave.Sine, Pitch = between(1, 12, 1 - size), Fm = 0.9f, FmRatio = 2.76f, FmTime = 0.2f,
            Decay = between(0.2f, 0.9f, size), Sustain = 0, Level = 0.5f
        },
        hiss(Filter.HighPass, 2500, 0.02f, 0.6f)), Key: 60 + tone - size * 14))
    { Reverb = 0.22f, Hall = 1.6f } + Thud(size * 0.6f).Softer(4);

    /// <summary>Glass or ice.</summary>
    public static Recipe Shatter(float size, int seed = 0)
    {
        var dice = new Dice($"shatter {seed}");
        var all = new Recipe(new Shot(new Patch(hiss(Filter.HighPass, 2800, between(0.08f, 0.3f, size), 1) with { Spread = 0.6f })));
        for (var i = 0; i < 8 + size * 12; i++)
            all += new Recipe(new Shot(
                Splinter, dice.Next(100) / 100f * (0.15f + size * 0.7f), 84 + dice.Next(26), Volume: -8 - dice.Next(8),
                Pan: dice.Next(160) / 100f - 0.8f));
        return all with { Reverb = 0.2f };
    }

    static readonly Patch Splinter = new(new Layer
    {
        Wave = Wave.Sine, Fm = 0.35f, FmRatio = 2.3f, FmTime = 0.1f, Attack = 0.0005f,
        Decay = 0.22f, Sustain = 0
    });

    /// <summary>A spring that throws somebody into the air.</summary>
    public static Recipe Boing(float key, float size = 0.4f) => new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Triangle, Bend = -9, BendTime = 0.12f, Climb = 7, Vibrato = 0.9f, VibratoHz = 17, VibratoDelay = 0.05f,
            Decay = between(0.22f, 0.5f, size), Sustain = 0
        },
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.3f, Bend = -9, BendTime = 0.12f, Climb = 7, Filter = Filter.LowPass, Cutoff = 1800,
            Decay = 0.16f, Sustain = 0, Level = 0.3f
        }), Key: key)) + Thud(size * 0.4f).Softer(5);

    /// <summary>A body falls into water, or into what looks like it.</summary>
    public static Recipe Splash(float size, int seed = 0) => Thud(size * 0.7f).Softer(3) + new Recipe(new Shot(new Patch(
        hiss(
            Filter.BandPass, between(2600, 1300, size), between(0.25f, 0.9f, size), 1,
            0.1f) with
        { Attack = 0.015f, Sweep = -1.2f, SweepTime = 0.5f, Spread = 0.7f },
        hiss(
            Filter.HighPass, 4200, between(0.3f, 1.1f, size),
            0.35f) with
        { Attack = 0.05f, Spread = 0.9f }))) + Bubbles(4 + (int)(size * 8), 0.3f + size * 0.6f, seed).After(0.12f).Softer(7);

    public static Recipe Bubbles(int count, float seconds, int seed = 0)
    {
        var dice = new Dice($"bubbles {seed}");
        return new Recipe([.. Enumerable.Range(0, count).Select(i =>
            new Shot(Bubble, seconds * (i + dice.Next(100) / 100f) / count, 66 + dice.Next(20), Volume: -dice.Next(7), Pan: dice.Next(120) / 100f - 0.6f))]);
    }

    static readonly Patch Bubble = new(new Layer { Wave = Wave.Sine, Bend = -11, BendTime = 0.09f, Attack = 0.004f, Decay = 0.09f, Sustain = 0 });
}
