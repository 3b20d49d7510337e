/*
 * Holds ready-made sounds as static Patch instances, grouped into basses, leads, struck or plucked
 * sounds and chord carriers. Each one stacks one to five Layers and then sets values for the whole
 * stack: Gain in all of them, and Glide, LowCut or Chorus where the sound needs it. The fields are
 * built once, when the class is first initialised, and none reads another, so their order is free.
 * Whoever names a field gets the same instance, for instance as the Lead or Soft of a Brief, so
 * changing a number here changes that sound in every song that uses it.
 */
namespace Qvx.Assets;

/// <summary>The instruments that play notes.</summary>
public static class Band
{
    /// <summary>
    /// Gives a bass its steady foundation: a plain sine on the written note that holds at 0.9 of
    /// its level while the layer above it moves. Each call makes a new Layer, so the basses share
    /// the shape but no object. A change here reaches every bass that calls it.
    /// </summary>
    static Layer Sub(float level, float release = 0.06f) =>
        new() { Wave = Wave.Sine, Pitch = 0, Attack = 0.004f, Sustain = 0.9f, Decay = 0.2f, Release = release, Level = level };

    // Basses.
    public static readonly Patch SubBass = new(
        Sub(1),
        new Layer { Wave = Wave.Triangle, Pitch = 12, Attack = 0.004f, Decay = 0.15f, Sustain = 0.25f, Release = 0.05f, Level = 0.18f })
    { Gain = -6 };
    /// <summary>
    /// The filtered saw speaks first and the sine carries on: at the peak it is 0.8 against 0.7,
    /// but on a held note 0.8 * 0.6 = 0.48 against 0.7 * 0.9 = 0.63.
    /// </summary>
    public static readonly Patch RoundBass = new(Sub(0.7f),
        new Layer
        {
            Wave = Wave.Saw, Filter = Filter.LowPass, Steep = true, Cutoff = 240, Resonance = 0.3f, Sweep = 2.4f, SweepTime = 0.22f,
            Touch = 1, Decay = 0.3f, Sustain = 0.6f, Release = 0.05f, Level = 0.8f, Drive = 0.1f
        })
    { Gain = -2 };
    /// <summary>
    /// Falls away further than RoundBass: on a held note the pulse drops to 0.8 * 0.2 = 0.16 while
    /// the sine stays at 0.6 * 0.9 = 0.54, so long notes end up almost pure sine.
    /// </summary>
    public static readonly Patch PluckBass = new(Sub(0.6f),
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.35f, Filter = Filter.LowPass, Steep = true, Cutoff = 200, Resonance = 0.45f,
            Sweep = 3.4f, SweepTime = 0.16f, Touch = 1, Decay = 0.28f, Sustain = 0.2f, Release = 0.05f, Level = 0.8f
        })
    { Gain = -3 };
    /// <summary>
    /// Resonance is the highest in the class, so the swept cutoff is heard as a tone of its own.
    /// The sine below it has no filter and keeps the low end even while the sweep moves. Glide
    /// slides the pitch from note to note.
    /// </summary>
    public static readonly Patch AcidBass = new(
        new Layer
        {
            Wave = Wave.Saw, Filter = Filter.LowPass, Steep = true, Cutoff = 260, Resonance = 0.82f, Sweep = 3.2f,
            SweepTime = 0.24f, Touch = 2, Decay = 0.3f, Sustain = 0.55f, Release = 0.04f, Drive = 0.25f
        },
        Sub(0.45f))
    { Gain = 0, Glide = 0.05f };
    /// <summary>
    /// The three detuned saws drift in and out of phase, which gives the slow movement but also
    /// makes their low end swell and fade. The single sine voice underneath does not beat, so the
    /// bottom stays firm.
    /// </summary>
    public static readonly Patch ReeseBass = new(Sub(0.8f),
        new Layer
        {
            Wave = Wave.Saw, Voices = 3, Detune = 0.55f, Spread = 0.5f, Filter = Filter.LowPass, Steep = true, Cutoff = 620,
            Resonance = 0.2f, Attack = 0.01f, Release = 0.08f, Level = 0.7f, Drive = 0.3f
        })
    { Gain = -6 };
    /// <summary>
    /// WobbleHz is a fixed rate and does not follow the tempo: at 120 beats a minute it makes 4.7 *
    /// 0.5 = 2.35 turns a beat. The second layer sounds an octave up with an FmRatio of 0.5, so its
    /// modulator runs at the pitch of the played note and ties the added grit to it.
    /// </summary>
    public static readonly Patch GrowlBass = new(Sub(0.8f),
        new Layer
        {
            Wave = Wave.Saw, Voices = 2, Detune = 0.25f, Filter = Filter.LowPass, Steep = true, Cutoff = 1900, Resonance = 0.6f,
            Wobble = 3.4f, WobbleHz = 4.7f, Release = 0.05f, Level = 0.6f, Drive = 0.6f
        },
        new Layer { Wave = Wave.Sine, Pitch = 12, Fm = 0.5f, FmRatio = 0.5f, Release = 0.05f, Level = 0.22f, Drive = 0.5f })
    { Gain = -8 };
    /// <summary>
    /// The string layer has no sustain and dies out however long the note is held. What then
    /// remains is the sine at 0.45 * 0.9, about 0.4.
    /// </summary>
    public static readonly Patch FingerBass = new(Sub(0.45f),
        new Layer
        {
            Wave = Wave.String, Filter = Filter.LowPass, Cutoff = 900, Touch = 1, Decay = 1.6f, Sustain = 0, Release = 0.06f,
            Level = 1.3f
        })
    { Gain = -3 };
    /// <summary>
    /// Does without the sine layer that the other basses have; a triangle is already mostly
    /// fundamental. The very short release keeps notes apart in fast lines.
    /// </summary>
    public static readonly Patch ChipBass = new(new Layer { Wave = Wave.Triangle, Release = 0.01f }) { Gain = -5 };

    // Leads.
    public static readonly Patch SuperSaw = new(
        new Layer
        {
            Voices = 7, Detune = 0.42f, Spread = 0.85f, Filter = Filter.LowPass, Cutoff = 7500, Touch = 1, Attack = 0.006f,
            Decay = 0.4f, Sustain = 0.75f, Release = 0.16f
        },
        new Layer
        {
            Voices = 3, Detune = 0.2f, Spread = 0.5f, Pitch = 12, Filter = Filter.LowPass, Cutoff = 9000, Attack = 0.006f,
            Sustain = 0.6f, Release = 0.12f, Level = 0.32f
        })
    {
        // The low cut clears the space below the chords and leads, where the basses sound.
        Gain = -6,
        LowCut = 170
    };
    /// <summary>
    /// Both layers carry the same vibrato depth and delay, so they bend together. Changing them in
    /// one layer only would pull the two apart in pitch on held notes.
    /// </summary>
    public static readonly Patch SingingLead = new(
        new Layer
        {
            Voices = 2, Detune = 0.14f, Spread = 0.3f, Filter = Filter.LowPass, Steep = true, Cutoff = 2600, KeyTrack = 0.5f,
            Resonance = 0.25f, Sweep = 1.2f, SweepTime = 0.3f, Touch = 1, Attack = 0.012f, Sustain = 0.8f, Release = 0.12f, Vibrato = 0.18f,
            VibratoDelay = 0.25f
        },
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.4f, Filter = Filter.LowPass, Cutoff = 2200, Attack = 0.012f, Release = 0.12f,
            Level = 0.5f, Vibrato = 0.18f, VibratoDelay = 0.25f
        })
    {
        Gain = -6,
        Glide = 0.045f, LowCut = 150
    };
    /// <summary>
    /// A pulse width of one half gives odd harmonics only, hence the hollow tone. The vibrato waits
    /// 0.18, so short notes stay straight.
    /// </summary>
    public static readonly Patch SquareLead = new(
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.5f, Filter = Filter.LowPass, Cutoff = 6500, Attack = 0.002f, Decay = 0.2f,
            Sustain = 0.7f, Release = 0.03f, Vibrato = 0.2f, VibratoHz = 6.5f, VibratoDelay = 0.18f
        })
    { Gain = -9 };
    /// <summary>
    /// At a width of 0.22 the even harmonics come in too, which makes it more nasal than
    /// SquareLead. No filter is set here, so nothing in the layer softens the top.
    /// </summary>
    public static readonly Patch ThinLead = new(
        new Layer
        {
            Wave = Wave.Pulse, PulseWidth = 0.22f, Attack = 0.002f, Decay = 0.16f, Sustain = 0.6f, Release = 0.03f, Vibrato = 0.2f,
            VibratoHz = 6, VibratoDelay = 0.15f
        })
    { Gain = -7 };
    /// <summary>
    /// With a KeyTrack of 1 the noise band moves along with the note, so the breath stays tuned to
    /// the whistle instead of hissing at one height on every note.
    /// </summary>
    public static readonly Patch Whistle = new(
        new Layer { Wave = Wave.Sine, Attack = 0.03f, Release = 0.12f, Vibrato = 0.25f, VibratoHz = 5, VibratoDelay = 0.2f },
        new Layer { Wave = Wave.Triangle, Pitch = 12, Attack = 0.03f, Release = 0.1f, Level = 0.15f },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 2400, KeyTrack = 1, Resonance = 0.8f, Attack = 0.02f,
            Decay = 0.12f, Sustain = 0.15f, Release = 0.06f, Level = 0.25f
        })
    {
        Gain = -8,
        Glide = 0.06f
    };
    /// <summary>
    /// SweepAttack is twice as long as Attack, 0.05 against 0.025: the note is at full level while
    /// the filter is still opening, and that late brightness is what makes it sound blown.
    /// </summary>
    public static readonly Patch Brass = new(
        new Layer
        {
            Voices = 3, Detune = 0.16f, Spread = 0.5f, Filter = Filter.LowPass, Steep = true, Cutoff = 700, KeyTrack = 0.4f,
            Sweep = 2.3f, SweepAttack = 0.05f, SweepTime = 0.5f, Touch = 1.5f, Attack = 0.025f, Decay = 0.3f, Sustain = 0.75f,
            Release = 0.1f
        },
        new Layer
        {
            Pitch = -12, Filter = Filter.LowPass, Cutoff = 600, Sweep = 1.6f, SweepAttack = 0.05f, Attack = 0.025f, Release = 0.1f,
            Level = 0.45f
        })
    { Gain = -3 };

    // What is struck and plucked.
    public static readonly Patch Pluck = new(
        new Layer
        {
            Voices = 3, Detune = 0.18f, Spread = 0.7f, Filter = Filter.LowPass, Steep = true, Cutoff = 480, KeyTrack = 0.5f,
            Resonance = 0.25f, Sweep = 3.4f, SweepTime = 0.3f, Touch = 1.5f, Decay = 0.5f, Sustain = 0, Release = 0.14f
        },
        new Layer { Wave = Wave.Sine, Decay = 0.4f, Sustain = 0, Release = 0.1f, Level = 0.4f })
    { Gain = 4, LowCut = 140 };
    /// <summary>
    /// An FmRatio of 3.5 is no whole number, so the first side tones fall at 2.5 and 4.5 times the
    /// note, outside its harmonics, and it rings like metal. Making it whole would turn the bell
    /// into an organ-like tone.
    /// </summary>
    public static readonly Patch Bell = new(
        new Layer { Wave = Wave.Sine, Fm = 0.2f, FmRatio = 3.5f, FmTime = 0.7f, Decay = 1.9f, Sustain = 0, Release = 0.5f },
        new Layer { Wave = Wave.Sine, Pitch = 24, Decay = 0.5f, Sustain = 0, Release = 0.3f, Level = 0.16f, Pan = 0.3f })
    { Gain = -4 };
    /// <summary>
    /// The first layer is the body, the second only the strike: its modulator at 14 times the note
    /// puts side tones near 13 and 15 times, and with an FmTime of 0.09 they are gone almost at
    /// once.
    /// </summary>
    public static readonly Patch Tine = new(
        new Layer { Wave = Wave.Sine, Fm = 0.2f, FmRatio = 1, FmTime = 0.7f, Touch = 1, Decay = 1.8f, Sustain = 0, Release = 0.18f },
        new Layer { Wave = Wave.Sine, Fm = 0.12f, FmRatio = 14, FmTime = 0.09f, Decay = 0.3f, Sustain = 0, Release = 0.1f, Level = 0.35f })
    {
        Gain = -3,
        Chorus = 0.5f
    };
    /// <summary>
    /// 24 semitones up is four times the frequency, the overtone to which marimba bars are tuned.
    /// It fades five times faster than the fundamental, and the noise burst of 0.012 is the knock
    /// of the mallet.
    /// </summary>
    public static readonly Patch Marimba = new(
        new Layer { Wave = Wave.Sine, Attack = 0.001f, Decay = 0.5f, Sustain = 0, Release = 0.3f },
        new Layer { Wave = Wave.Sine, Pitch = 24, Attack = 0.001f, Decay = 0.1f, Sustain = 0, Release = 0.1f, Level = 0.35f },
        new Layer { Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 1800, Decay = 0.012f, Sustain = 0, Level = 0.3f })
    { Gain = 1 };
    /// <summary>
    /// The upper layer stands 19 semitones up, very nearly three times the frequency, so it blends
    /// in as a harmonic. The long release lets notes ring into each other.
    /// </summary>
    public static readonly Patch MusicBox = new(
        new Layer { Wave = Wave.Sine, Fm = 0.15f, FmRatio = 5, FmTime = 0.25f, Attack = 0.001f, Decay = 1.3f, Sustain = 0, Release = 0.9f },
        new Layer { Wave = Wave.Sine, Pitch = 19, Attack = 0.001f, Decay = 0.25f, Sustain = 0, Release = 0.2f, Level = 0.2f })
    { Gain = -3 };
    public static readonly Patch Piano = new(
        new Layer
        {
            Wave = Wave.String, Voices = 1, Filter = Filter.LowPass, Cutoff = 3200, KeyTrack = 0.6f, Touch = 1.5f, Decay = 2.4f,
            Sustain = 0, Release = 0.2f, Level = 0.9f
        },
        new Layer
        {
            Wave = Wave.Triangle, Voices = 2, Detune = 0.05f, Spread = 0.4f, Filter = Filter.LowPass, Cutoff = 1100,
            KeyTrack = 0.7f, Sweep = 1.8f, SweepTime = 0.3f, Touch = 1, Decay = 1.8f, Sustain = 0, Release = 0.2f,
            Level = 0.8f
        })
    { Gain = 2 };
    /// <summary>
    /// Release is 0.5 against 0.07 for Guitar: harp notes ring on after they end, while guitar
    /// notes are damped.
    /// </summary>
    public static readonly Patch Harp = new(
        new Layer { Wave = Wave.String, Filter = Filter.LowPass, Cutoff = 5200, Touch = 1, Decay = 1.8f, Sustain = 0, Release = 0.5f })
    {
        Gain = 3,
        Chorus = 0.25f
    };
    public static readonly Patch Guitar = new(new Layer
    {
        Wave = Wave.String, Touch = 0.6f, Decay = 3, Sustain = 0, Release = 0.07f,
        Filter = Filter.LowPass, Cutoff = 4200
    })
    { Gain = 2, LowCut = 80 };

    // What carries the chords.
    public static readonly Patch WarmPad = new(
        new Layer
        {
            Voices = 4, Detune = 0.22f, Spread = 0.9f, Filter = Filter.LowPass, Steep = true, Cutoff = 900, KeyTrack = 0.3f,
            Attack = 0.5f, Release = 0.9f
        },
        new Layer { Wave = Wave.Triangle, Pitch = 12, Attack = 0.7f, Release = 0.9f, Level = 0.2f, Vibrato = 0.06f })
    { Gain = -3, LowCut = 130 };
    /// <summary>
    /// Needs long notes: the main layer takes 0.6 to reach its level and the upper one 1, so a
    /// shorter note ends before the pad has opened. The release of 1.4 runs into the next chord.
    /// </summary>
    public static readonly Patch GlassPad = new(
        new Layer { Wave = Wave.Sine, Voices = 3, Detune = 0.12f, Spread = 0.9f, Fm = 0.16f, FmRatio = 2, Attack = 0.6f, Release = 1.4f },
        new Layer { Wave = Wave.Sine, Voices = 2, Detune = 0.1f, Spread = 0.8f, Pitch = 19, Attack = 1, Release = 1.2f, Level = 0.13f })
    {
        Gain = -10,
        LowCut = 130
    };
    public static readonly Patch Strings = new(
        new Layer
        {
            Voices = 5, Detune = 0.2f, Spread = 0.95f, Filter = Filter.LowPass, Cutoff = 3900, KeyTrack = 0.4f, Touch = 1,
            Attack = 0.11f, Release = 0.35f, Vibrato = 0.08f, VibratoHz = 5.2f, VibratoDelay = 0.15f
        })
    {
        Gain = -7,
        LowCut = 110
    };
    /// <summary>
    /// Strings for short, rhythmic notes: the attack is about a ninth of that in Strings, and
    /// without sustain a held chord falls silent.
    /// </summary>
    public static readonly Patch ShortStrings = new(
        new Layer
        {
            Voices = 5, Detune = 0.18f, Spread = 0.9f, Filter = Filter.LowPass, Cutoff = 3000, KeyTrack = 0.4f, Touch = 1,
            Attack = 0.012f, Decay = 0.3f, Sustain = 0, Release = 0.12f
        })
    {
        // Far above the -7 of Strings, since this sound has only its brief peak to be heard by.
        Gain = 5,
        LowCut = 110
    };
    /// <summary>
    /// The two band-passes at 760 and 1250 act like the resonances of a mouth. They set no
    /// KeyTrack, as a vowel keeps its resonances whatever note is sung. Their vibrato must match
    /// for both to be heard as one voice.
    /// </summary>
    public static readonly Patch Choir = new(
        new Layer
        {
            Voices = 4, Detune = 0.2f, Spread = 0.8f, Filter = Filter.BandPass, Cutoff = 760, Resonance = 0.55f, Attack = 0.25f,
            Release = 0.6f, Vibrato = 0.1f, VibratoHz = 4.8f
        },
        new Layer
        {
            Voices = 3, Detune = 0.2f, Spread = 0.8f, Filter = Filter.BandPass, Cutoff = 1250, Resonance = 0.6f, Attack = 0.3f,
            Release = 0.6f, Level = 0.6f, Vibrato = 0.1f, VibratoHz = 4.8f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 2800, Resonance = 0.4f, Attack = 0.3f, Release = 0.4f,
            Level = 0.03f, Spread = 0.8f
        })
    { Gain = -3 };
    /// <summary>
    /// Built like drawbars: the pitches -12, 0, 7, 12 and 24 give about 0.5, 1, 1.5, 2 and 4 times
    /// the note. Together the levels come to 1.84, which is why the Gain is negative.
    /// </summary>
    public static readonly Patch Organ = new(
        new Layer { Wave = Wave.Sine, Pitch = -12, Release = 0.04f, Level = 0.5f }, new Layer { Wave = Wave.Sine, Release = 0.04f, Level = 0.6f },
        new Layer { Wave = Wave.Sine, Pitch = 7, Release = 0.04f, Level = 0.25f }, new Layer { Wave = Wave.Sine, Pitch = 12, Release = 0.04f, Level = 0.35f },
        new Layer { Wave = Wave.Sine, Pitch = 24, Release = 0.04f, Level = 0.14f })
    { Gain = -6, Chorus = 0.6f };
    public static readonly Patch Stab = new(
        new Layer
        {
            Voices = 5, Detune = 0.3f, Spread = 0.8f, Filter = Filter.LowPass, Steep = true, Cutoff = 1300, Resonance = 0.3f,
            Sweep = 2, SweepTime = 0.2f, Touch = 1, Decay = 0.3f, Sustain = 0.3f, Release = 0.09f
        })
    {
        Gain = 2,
        LowCut = 160
    };
    /// <summary>
    /// Drops to a fifth of its level after the decay, so repeated chords keep their beat and held
    /// ones leave room for a lead.
    /// </summary>
    public static readonly Patch ChipChord = new(new Layer
    {
        Wave = Wave.Pulse, PulseWidth = 0.3f, Decay = 0.25f, Sustain = 0.2f,
        Release = 0.02f
    })
    { Gain = -2 };
}
