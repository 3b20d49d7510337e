/*
 * Describes each drum as a patch of one or more layers, mostly a pitched body with a burst of
 * noise on top. Thump, Hiss and Ring fill in what such layers share, and a "with" changes a copy
 * where one drum needs something else. Most patches are made once and shared; Riser and Inhale are
 * methods because their attack must last as long as the note they are played with. Part.Beat
 * writes strokes of length 0, so how long a drum sounds is decided here and not in the pattern.
 */
namespace Qvx.Assets;

/// <summary>The drums. A drum ignores the pitch of its note, except the toms.</summary>
public static class Kit
{
    /// <summary>
    /// The body of a kick: a sine at a fixed Hz, so the note's key has no say. Sustain 0 lets it
    /// die away however long the note is held.
    /// </summary>
    static Layer Thump(float hz, float bend, float bendTime, float decay, float drive = 0.08f) =>
        new() { Wave = Wave.Sine, Hz = hz, Bend = bend, BendTime = bendTime, Attack = 0.0006f, Decay = decay, Sustain = 0, Drive = drive };

    /// <summary>
    /// Noise with a very short attack, for clicks, snares and tails. Slow strokes such as Brush and
    /// Shaker must replace the attack by "with".
    /// </summary>
    static Layer Hiss(Filter filter, float cutoff, float decay, float level, float resonance = 0.1f) =>
        new() { Wave = Wave.Noise, Filter = filter, Cutoff = cutoff, Resonance = resonance, Attack = 0.0004f, Decay = decay, Sustain = 0, Level = level };

    /// <summary>
    /// Ringing metal. The steep high-pass is fixed, so callers choose only where it cuts, how long
    /// it rings and how loud it is.
    /// </summary>
    static Layer Ring(float hz, float cutoff, float decay, float level) =>
        new()
        {
            Wave = Wave.Metal, Hz = hz, Filter = Filter.HighPass, Steep = true, Cutoff = cutoff, Attack = 0.0004f, Decay = decay,
            Sustain = 0, Level = level
        };

    /// <summary>
    /// The second sine lies an octave above the first, 94 to 47 Hz, and is gone in 0.09 s; with 14
    /// ms of noise it marks the start of a body that lasts 0.42 s.
    /// </summary>
    public static readonly Patch DeepKick = new(
        Thump(47, 40, 0.11f, 0.42f), Thump(94, 26, 0.05f, 0.09f) with { Level = 0.3f },
        Hiss(Filter.HighPass, 2600, 0.014f, 0.22f))
    { Gain = 0 };
    /// <summary>
    /// Shorter and higher than DeepKick, with more drive and a louder click, so it is heard by its
    /// start more than by its tail.
    /// </summary>
    public static readonly Patch PunchKick = new(
        Thump(54, 38, 0.07f, 0.28f, 0.16f), Thump(150, 18, 0.03f, 0.06f) with { Level = 0.4f },
        Hiss(Filter.HighPass, 3200, 0.02f, 0.4f))
    { Gain = 1 };
    /// <summary>
    /// Drive of 0.9 against the usual 0.08 makes the body rough.
    /// </summary>
    public static readonly Patch HardKick = new(Thump(50, 44, 0.1f, 0.36f, 0.9f), Hiss(Filter.BandPass, 3400, 0.03f, 0.6f)) { Gain = -1 };
    /// <summary>
    /// Passes 0 to switch off the default drive, and its noise is low-passed at 900, so no bright
    /// click is left.
    /// </summary>
    public static readonly Patch SoftKick = new(Thump(50, 24, 0.06f, 0.3f, 0), Hiss(Filter.LowPass, 900, 0.02f, 0.3f)) { Gain = 2 };
    /// <summary>
    /// Decays over 1.1 s, more than two beats at 120 a minute, so close strokes run into each
    /// other.
    /// </summary>
    public static readonly Patch LongKick = new(Thump(43, 42, 0.08f, 1.1f, 0.2f), Hiss(Filter.HighPass, 2800, 0.012f, 0.25f)) { Gain = -1 };
    /// <summary>
    /// Written out in full because Thump is tied to a sine. Attack and Level keep the defaults of
    /// Layer.
    /// </summary>
    public static readonly Patch ChipKick = new(new Layer
    {
        Wave = Wave.Triangle, Hz = 60, Bend = 40, BendTime = 0.12f, Decay = 0.2f,
        Sustain = 0
    })
    { Gain = 4 };

    /// <summary>
    /// Two noises share the work: a long one spread wide for the tail, and one of 0.07 s without
    /// spread that keeps the stroke in the middle.
    /// </summary>
    public static readonly Patch Snare = new(
        new Layer { Wave = Wave.Triangle, Hz = 188, Bend = 9, BendTime = 0.04f, Attack = 0.0005f, Decay = 0.14f, Sustain = 0, Level = 0.8f },
        Hiss(Filter.BandPass, 3600, 0.22f, 0.6f, 0) with { Spread = 0.4f }, Hiss(Filter.BandPass, 3800, 0.07f, 0.5f))
    { Gain = -1 };
    /// <summary>
    /// A higher body and shorter decays than Snare, with a single noise, leave more room between
    /// strokes.
    /// </summary>
    public static readonly Patch TightSnare = new(
        new Layer { Wave = Wave.Triangle, Hz = 232, Bend = 10, BendTime = 0.03f, Attack = 0.0004f, Decay = 0.09f, Sustain = 0, Level = 0.9f },
        Hiss(Filter.BandPass, 4200, 0.14f, 0.7f) with { Spread = 0.3f })
    { Gain = 0 };
    /// <summary>
    /// The tail of 0.4 s is nearly twice that of Snare and spread wider; the lower Gain goes with
    /// its three strong layers.
    /// </summary>
    public static readonly Patch BigSnare = new(
        new Layer { Wave = Wave.Triangle, Hz = 170, Bend = 12, BendTime = 0.05f, Attack = 0.0005f, Decay = 0.2f, Sustain = 0, Drive = 0.3f },
        Hiss(Filter.BandPass, 3000, 0.4f, 0.6f, 0) with { Spread = 0.7f }, Hiss(Filter.BandPass, 2600, 0.1f, 0.8f))
    { Gain = -5 };
    /// <summary>
    /// Noise alone, with no pitched body under it.
    /// </summary>
    public static readonly Patch ChipSnare = new(Hiss(Filter.BandPass, 2400, 0.16f, 1, 0)) { Gain = 3 };
    /// <summary>
    /// The attack of 0.02 s is fifty times that of Hiss, so the stroke swells where others hit.
    /// </summary>
    public static readonly Patch Brush = new(Hiss(Filter.BandPass, 3000, 0.2f, 0.8f) with { Attack = 0.02f, Spread = 0.5f }) { Gain = 3 };

    /// <summary>
    /// Many hands are three bursts of 16 ms, started at 0, 10.7 and 21.5 ms, and a fourth at 32 ms
    /// that carries the tail. The delays make the clap: without them the bursts would fall together
    /// into one stroke.
    /// </summary>
    public static readonly Patch Clap = new(
        Hiss(Filter.BandPass, 1450, 0.016f, 0.9f, 0.3f), Hiss(Filter.BandPass, 1500, 0.016f, 0.8f, 0.3f) with { Delay = 0.0107f },
        Hiss(Filter.BandPass, 1400, 0.016f, 0.8f, 0.3f) with { Delay = 0.0215f },
            Hiss(Filter.BandPass, 1550, 0.22f, 1, 0.25f) with { Delay = 0.032f, Spread = 0.7f })
    { Gain = 4 };
    /// <summary>
    /// A dry click first, then 12 ms later a softer, wider noise as its echo.
    /// </summary>
    public static readonly Patch Snap = new(
        Hiss(Filter.BandPass, 2300, 0.05f, 1.2f, 0.5f),
        Hiss(Filter.BandPass, 2500, 0.12f, 0.5f, 0.3f) with { Delay = 0.012f, Spread = 0.6f })
    { Gain = 7 };
    /// <summary>
    /// The two tones are two octaves apart, 430 and 1720 Hz, and the lower one lasts a little
    /// longer.
    /// </summary>
    public static readonly Patch Rim = new(
        new Layer { Wave = Wave.Triangle, Hz = 1720, Attack = 0.0003f, Decay = 0.035f, Sustain = 0 },
        new Layer { Wave = Wave.Triangle, Hz = 430, Attack = 0.0003f, Decay = 0.05f, Sustain = 0, Level = 0.7f })
    { Gain = 7 };

    /// <summary>
    /// Shares its 420 Hz ring with OpenHat, whose decay is about seven times as long. Change the
    /// pitch of one and the two no longer sound like the same pair of cymbals.
    /// </summary>
    public static readonly Patch Hat = new(Ring(420, 4600, 0.055f, 0.7f), Hiss(Filter.BandPass, 6200, 0.045f, 0.5f)) { Gain = 9 };
    public static readonly Patch OpenHat = new(Ring(420, 4200, 0.38f, 0.6f), Hiss(Filter.BandPass, 6000, 0.3f, 0.45f) with { Spread = 0.4f }) { Gain = 2 };
    public static readonly Patch Shaker = new(Hiss(Filter.BandPass, 6800, 0.09f, 0.9f, 0.2f) with { Attack = 0.012f }) { Gain = 3 };
    public static readonly Patch RideBell = new(Ring(610, 4200, 0.9f, 0.5f), Hiss(Filter.HighPass, 7000, 0.1f, 0.25f)) { Gain = 6 };
    public static readonly Patch ChipHat = new(Hiss(Filter.BandPass, 5600, 0.04f, 0.9f, 0)) { Gain = 6 };
    /// <summary>
    /// It is struck with a length of 0, so its two long layers must do the ringing, over 2.4 and
    /// 2.1 s; the third only strengthens the start.
    /// </summary>
    public static readonly Patch Crash = new(
        Ring(330, 3000, 2.4f, 0.5f), Hiss(Filter.BandPass, 5600, 2.1f, 0.6f, 0) with { Spread = 0.9f },
            Hiss(Filter.BandPass, 5200, 0.3f, 0.5f) with { Spread = 0.5f })
    { Gain = -3 };
    /// <summary>
    /// Two pulses about a fifth apart, 562 and 845 Hz, go through the same band around 900, which
    /// binds them into one sound.
    /// </summary>
    public static readonly Patch Cowbell = new(
        new Layer { Wave = Wave.Pulse, Hz = 562, Filter = Filter.BandPass, Cutoff = 900, Resonance = 0.4f, Decay = 0.22f, Sustain = 0 },
        new Layer { Wave = Wave.Pulse, Hz = 845, Filter = Filter.BandPass, Cutoff = 900, Resonance = 0.4f, Decay = 0.18f, Sustain = 0 })
    { Gain = -7 };
    public static readonly Patch Wood = new(
        new Layer { Wave = Wave.Sine, Hz = 920, Bend = 4, BendTime = 0.01f, Attack = 0.0003f, Decay = 0.06f, Sustain = 0 },
        new Layer { Wave = Wave.Sine, Hz = 2300, Attack = 0.0003f, Decay = 0.03f, Sustain = 0, Level = 0.4f })
    { Gain = 2 };
    /// <summary>
    /// Hz is fixed, so a conga keeps its pitch whatever note it gets; only Tom follows the note.
    /// </summary>
    public static readonly Patch Conga = new(
        new Layer { Wave = Wave.Sine, Hz = 262, Bend = 4, BendTime = 0.05f, Attack = 0.0005f, Decay = 0.22f, Sustain = 0 },
            Hiss(Filter.BandPass, 1800, 0.02f, 0.5f))
    { Gain = -3 };
    /// <summary>
    /// Sets Pitch where the other drums set Hz, so the body follows the key. Part.Toms relies on
    /// this: digit 0 plays key 62 and digit 2 plays 54.
    /// </summary>
    public static readonly Patch Tom = new(
        new Layer { Wave = Wave.Sine, Pitch = -12, Bend = 9, BendTime = 0.09f, Attack = 0.0005f, Decay = 0.38f, Sustain = 0, Drive = 0.1f },
        Hiss(Filter.LowPass, 1900, 0.05f, 0.35f))
    { Gain = -4 };
    /// <summary>
    /// The ratio of 2.76 is no whole number, so the overtones do not fit the 410 Hz tone, and that
    /// is what sounds like struck metal.
    /// </summary>
    public static readonly Patch Anvil = new(
        Ring(233, 900, 0.5f, 0.6f),
            new Layer
            {
                Wave = Wave.Sine, Hz = 410, Fm = 1.4f, FmRatio = 2.76f, FmTime = 0.3f, Decay = 0.45f, Sustain = 0, Level = 0.6f,
                Drive = 0.3f
            })
    { Gain = -6 };

    /// <summary>A deep hit that opens a section.</summary>
    public static readonly Patch Boom = new(Thump(38, 30, 0.25f, 2.2f, 0.3f), Hiss(Filter.LowPass, 500, 1.4f, 0.5f) with { Spread = 0.6f }) { Gain = -6 };

    /// <summary>Noise that climbs for as long as its note lasts and stops dead.</summary>
    public static Patch Riser(float seconds) => new(
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 500, Resonance = 0.45f, Rise = 4, Attack = seconds,
            Release = 0.03f, Spread = 0.8f, Level = 0.8f
        },
        new Layer
        {
            Wave = Wave.Saw, Voices = 3, Detune = 0.3f, Spread = 0.6f, Climb = 12, Filter = Filter.LowPass, Cutoff = 500, Rise = 3,
            Attack = seconds, Release = 0.03f, Level = 0.12f
        });

    /// <summary>A cymbal played backwards.</summary>
    public static Patch Inhale(float seconds) => new(
        new Layer { Wave = Wave.Noise, Filter = Filter.HighPass, Cutoff = 9000, Rise = -1.6f, Attack = seconds, Release = 0.02f, Spread = 0.9f, Level = 0.4f });

    /// <summary>
    /// The filter moves for 2.4 s of a decay of 2.6 s, so the noise changes colour almost until it
    /// is gone. Change the two times together.
    /// </summary>
    public static readonly Patch Downfall = new(
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 700, Resonance = 0.3f, Sweep = 3.5f, SweepTime = 2.4f,
            Decay = 2.6f, Sustain = 0, Spread = 0.9f
        })
    { Gain = -4 };
}
