namespace Qvx.Assets;

public static partial class Noises
{
    /// <summary>A throat: pitch, how the note moves while it sounds, and how far the mouth opens (octaves). Small friends sing high, bosses growl.</summary>
    static Patch throat(float seconds, float bend, float climb, float open, float rough) => new(
        new Layer
        {
            Bend = bend, BendTime = seconds * 0.5f, Climb = climb, Vibrato = 0.35f, VibratoHz = 7, VibratoDelay = 0.1f,
            Filter = Filter.BandPass, Cutoff = 620, Rise = open, Resonance = 0.55f, Attack = 0.02f, Release = 0.07f, Drive = rough
        },
        new Layer
        {
            Bend = bend, BendTime = seconds * 0.5f, Climb = climb, Vibrato = 0.35f, VibratoHz = 7, VibratoDelay = 0.1f,
            Filter = Filter.BandPass, Cutoff = 1500, Rise = open * 0.6f, Resonance = 0.6f, Attack = 0.02f, Release = 0.07f, Level = 0.6f,
            Drive = rough
        },
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.35f, Bend = bend, BendTime = seconds * 0.5f, Climb = climb, Filter = Filter.LowPass,
            Cutoff = 800, Rise = open, Attack = 0.02f, Release = 0.07f, Level = 0.35f
        });

    public static Recipe Voice(float key, float seconds, float bend = 0, float climb = 0, float open = 0.6f, float rough = 0) =>
        new(new Shot(throat(seconds, bend, climb, open, rough), Key: key, Length: seconds)) { Reverb = 0.12f };

    /// <summary>"Whoa!"</summary>
    public static Recipe Whoa(float key, float seconds = 0.5f) => Voice(key, seconds, -5, 6, 1.1f);

    /// <summary>"Phew."</summary>
    public static Recipe Sigh(float key) => Voice(key, 0.5f, 2, -9, -0.8f).Softer(2) + Whoosh(0.5f, -0.8f, 1600).Softer(10);

    public static Recipe Yay(float key) => Voice(key, 0.13f, -3, 3) + Voice(key + 5, 0.4f, -4, 4, 0.9f).After(0.15f);

    /// <summary>Short cries, each a little higher.</summary>
    public static Recipe Panic(float key, int cries, float step = 0.13f) => Voice(key, step * 0.7f, 4, -3, 0.8f).Times(cries, step, 0.8f);

    public static Recipe Laugh(float key, int count, float step = 0.14f, float rough = 0) =>
        Voice(key, step * 0.6f, 3, -2, 0.4f, rough).Times(count, step, -0.7f);

    /// <summary>Words that one does not write down.</summary>
    public static Recipe Curse(float key, int count, int seed)
    {
        var dice = new Dice($"curse {seed}");
        return Enumerable.Range(0, count)
            .Select(i => Voice(key + dice.Next(9) - 4, 0.05f + dice.Next(5) / 100f, dice.Next(9) - 4, dice.Next(9) - 4, dice.Next(3) - 1, 0.2f).After(i * 0.1f))
            .Aggregate((one, two) => one + two);
    }

    public static Recipe Growl(float size, float seconds, float climb = -3) => new(new Shot(new Patch(
        new Layer
        {
            Voices = 3, Detune = 0.8f, Spread = 0.4f, Bend = -4, BendTime = seconds * 0.4f, Climb = climb, Vibrato = 1.4f,
            VibratoHz = 23, VibratoDelay = 0, Filter = Filter.BandPass, Cutoff = between(700, 320, size), Rise = 0.9f, Resonance = 0.45f,
            Attack = 0.06f, Release = seconds * 0.35f, Drive = 0.9f, Level = 1.2f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = between(1400, 600, size), Rise = 0.7f, Resonance = 0.4f,
            Wobble = 1.5f, WobbleHz = 23, Attack = 0.08f, Release = seconds * 0.35f, Level = 0.5f, Spread = 0.5f
        },
        new Layer { Wave = Wave.Sine, Pitch = -12, Climb = climb, Attack = 0.05f, Release = seconds * 0.3f, Level = 0.7f }), Key: between(48,
            30, size), Length: seconds * 0.65f))
    { Reverb = 0.25f, Hall = 2 };

    public static Recipe Scream(float size, float seconds) =>
        Growl(size, seconds, 7) + Voice(between(72, 52, size), seconds * 0.8f, -7, 9, 1.2f, 0.8f).Softer(3);

    public static Recipe Bird(float key, int calls) => Notes(Beak, "c6", 0.1f, 0.09f).Higher(key).Times(calls, 0.14f, 1.5f);

    static readonly Patch Beak = new(
        new Layer { Wave = Wave.Sine, Fm = 0.5f, FmRatio = 1.5f, Bend = 9, BendTime = 0.06f, Climb = -7, Attack = 0.008f, Release = 0.05f },
        new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 4200, Resonance = 0.6f, Attack = 0.01f, Release = 0.04f, Level = 0.15f });

    /// <summary>Eight legs that are angry.</summary>
    public static Recipe Spider(float anger, int seed)
    {
        var dice = new Dice($"spider {seed}");
        var ticks = new Patch(hiss(Filter.BandPass, 3400, 0.018f, 1, 0.6f));
        var all = Voice(76, 0.25f + anger * 0.3f, 5, -8, 0.8f, 0.9f) + Voice(77, 0.25f + anger * 0.3f, 5, -8, 0.8f, 0.9f).Softer(2);
        for (var i = 0; i < 8 + anger * 16; i++)
            all += new Recipe(new Shot(ticks, i * 0.035f + dice.Next(10) / 1000f, Volume: -4, Pan: dice.Next(120) / 100f - 0.6f));
        return all;
    }

    /// <summary>Many small throats at once.</summary>
    public static Recipe Crowd(int seconds, int each, bool happy, int seed)
    {
        var dice = new Dice($"crowd {seed}");
        Patch[] throats = [throat(0.2f, -4, 5, 0.8f, 0), throat(0.3f, 3, happy ? 4 : -6, 0.6f, happy ? 0 : 0.6f), throat(0.15f, 0, 3, 1, 0)];
        return new Recipe([.. Enumerable.Range(0, seconds * each).Select(i => new Shot(
            dice.Pick(throats), (i + dice.Next(100) / 100f) / each, (happy ? 62 : 40) + dice.Next(16), 0.12f + dice.Next(20) / 100f,
            -3 - dice.Next(7), dice.Next(180) / 100f - 0.9f))])
        { Loop = seconds, Reverb = 0.3f, Hall = 1.6f };
    }
}
