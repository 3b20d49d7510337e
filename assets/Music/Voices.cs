namespace Qvx.Assets;

/// <summary>More voices that carry a tune, each with a character that no other has.</summary>
public static class Voices
{
    /// <summary>Two reeds that never quite agree.</summary>
    public static readonly Patch Accordion = new(
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.3f, Voices = 2, Detune = 0.16f, Spread = 0.5f, Filter = Filter.LowPass, Cutoff = 4200,
            Attack = 0.035f, Release = 0.07f
        },
        new Layer { Wave = Wave.Saw, Pitch = -12, Filter = Filter.LowPass, Cutoff = 2400, Attack = 0.045f, Release = 0.07f, Level = 0.35f })
    { Gain = -8, LowCut = 160 };

    /// <summary>A saw that is played with a bow: it slides, and trembles when it has arrived.</summary>
    public static readonly Patch Theremin = new(
        new Layer { Wave = Wave.Sine, Attack = 0.05f, Release = 0.15f, Vibrato = 0.4f, VibratoHz = 6, VibratoDelay = 0.12f },
        new Layer { Wave = Wave.Triangle, Pitch = 12, Attack = 0.05f, Release = 0.15f, Level = 0.25f, Vibrato = 0.4f, VibratoHz = 6, VibratoDelay = 0.12f })
    { Gain = -8, Glide = 0.13f };

    /// <summary>Short, dry and cheeky.</summary>
    public static readonly Patch Clavinet = new(
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.18f, Filter = Filter.LowPass, Cutoff = 1500, Resonance = 0.5f, Sweep = 2, SweepTime = 0.18f,
            Touch = 1, Attack = 0.001f, Decay = 0.5f, Sustain = 0.12f, Release = 0.04f
        })
    { Gain = -1, LowCut = 180 };

    /// <summary>A guitar whose amplifier glows.</summary>
    public static readonly Patch Fuzz = new(
        new Layer
        {
            Wave = Wave.Saw, Voices = 2, Detune = 0.06f, Filter = Filter.LowPass, Steep = true, Cutoff = 3400, Resonance = 0.3f, Sweep = 0.8f,
            SweepTime = 0.25f, Drive = 0.8f, Attack = 0.004f, Decay = 0.5f, Sustain = 0.75f, Release = 0.09f, Vibrato = 0.22f, VibratoDelay = 0.22f
        },
        new Layer { Wave = Wave.Pulse, Pitch = -12, Filter = Filter.LowPass, Cutoff = 1200, Drive = 0.5f, Release = 0.08f, Level = 0.3f })
    { Gain = -9, Glide = 0.04f, LowCut = 150 };

    /// <summary>Falls into each note from above and growls there.</summary>
    public static readonly Patch Hoover = new(
        new Layer
        {
            Wave = Wave.Saw, Voices = 3, Detune = 0.5f, Spread = 0.6f, Bend = 5, BendTime = 0.07f, Filter = Filter.LowPass, Cutoff = 5200,
            Attack = 0.004f, Decay = 0.3f, Sustain = 0.8f, Release = 0.1f
        },
        new Layer { Wave = Wave.Pulse, PulseWidth = 0.3f, Pitch = -12, Bend = 5, BendTime = 0.07f, Filter = Filter.LowPass, Cutoff = 2600, Level = 0.6f })
    { Gain = -7, Chorus = 0.5f, LowCut = 160 };

    /// <summary>Metal bars over turning discs.</summary>
    public static readonly Patch Vibraphone = new(
        new Layer { Wave = Wave.Sine, Attack = 0.001f, Decay = 2.2f, Sustain = 0, Release = 0.4f, Vibrato = 0.06f, VibratoHz = 5, VibratoDelay = 0 },
        new Layer { Wave = Wave.Sine, Pitch = 24, Attack = 0.001f, Decay = 0.45f, Sustain = 0, Release = 0.2f, Level = 0.3f })
    { Gain = -1, Chorus = 0.6f };

    /// <summary>Tongues of steel, played with two thumbs.</summary>
    public static readonly Patch Kalimba = new(
        new Layer { Wave = Wave.Sine, Fm = 0.25f, FmRatio = 6.3f, FmTime = 0.06f, Attack = 0.001f, Decay = 0.75f, Sustain = 0, Release = 0.35f },
        new Layer { Wave = Wave.Triangle, Attack = 0.001f, Decay = 0.35f, Sustain = 0, Release = 0.2f, Level = 0.35f })
    { Gain = 1 };

    /// <summary>Says "wow" on every note.</summary>
    public static readonly Patch Talker = new(
        new Layer
        {
            Wave = Wave.Saw, Voices = 2, Detune = 0.1f, Filter = Filter.BandPass, Cutoff = 620, Resonance = 0.62f, Sweep = 1.6f, SweepAttack = 0.09f,
            SweepTime = 0.35f, Attack = 0.01f, Sustain = 0.85f, Release = 0.08f, Vibrato = 0.15f, VibratoDelay = 0.2f
        },
        new Layer { Wave = Wave.Saw, Filter = Filter.BandPass, Cutoff = 2300, Resonance = 0.5f, Attack = 0.01f, Release = 0.08f, Level = 0.45f },
        new Layer { Wave = Wave.Triangle, Attack = 0.01f, Release = 0.08f, Level = 0.3f })
    { Gain = -1, Glide = 0.05f, LowCut = 150 };

    /// <summary>A low string that sings high.</summary>
    public static readonly Patch Cello = new(
        new Layer
        {
            Wave = Wave.Saw, Voices = 2, Detune = 0.07f, Spread = 0.3f, Filter = Filter.LowPass, Cutoff = 1900, KeyTrack = 0.5f, Resonance = 0.2f,
            Touch = 1, Attack = 0.07f, Decay = 0.5f, Sustain = 0.8f, Release = 0.18f, Vibrato = 0.2f, VibratoHz = 5.2f, VibratoDelay = 0.25f
        })
    { Gain = -5, Glide = 0.05f, LowCut = 110 };

    /// <summary>Pipes of a fairground, with a puff before each tone.</summary>
    public static readonly Patch Calliope = new(
        new Layer { Wave = Wave.Triangle, Attack = 0.02f, Release = 0.05f, Vibrato = 0.1f, VibratoHz = 6.5f, VibratoDelay = 0 },
        new Layer { Wave = Wave.Sine, Pitch = 12, Attack = 0.025f, Release = 0.05f, Level = 0.5f },
        new Layer { Wave = Wave.Sine, Pitch = 19, Attack = 0.03f, Release = 0.05f, Level = 0.22f },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 3200, KeyTrack = 1, Resonance = 0.6f, Attack = 0.004f, Decay = 0.06f, Sustain = 0.05f,
            Release = 0.04f, Level = 0.5f
        })
    { Gain = -7 };

    /// <summary>Many strings under two small hammers.</summary>
    public static readonly Patch Dulcimer = new(
        new Layer { Wave = Wave.String, Touch = 1, Filter = Filter.LowPass, Cutoff = 7500, Decay = 1.6f, Sustain = 0, Release = 0.5f },
        new Layer
        {
            Wave = Wave.String, Pitch = 12, Delay = 0.012f, Filter = Filter.LowPass, Cutoff = 8000, Decay = 0.9f, Sustain = 0, Release = 0.3f, Level = 0.4f
        })
    { Gain = 2, Chorus = 0.4f, LowCut = 180 };

    /// <summary>A trumpet with its hand before its mouth.</summary>
    public static readonly Patch Muted = new(
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.12f, Filter = Filter.BandPass, Cutoff = 1700, KeyTrack = 0.3f, Resonance = 0.35f, Sweep = 0.8f,
            SweepAttack = 0.03f, SweepTime = 0.2f, Touch = 1, Attack = 0.012f, Sustain = 0.8f, Release = 0.06f, Vibrato = 0.18f, VibratoDelay = 0.2f
        })
    { Gain = 0, LowCut = 200 };
}
