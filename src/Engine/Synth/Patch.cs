namespace Qvx.Engine;

public enum Wave : byte { Sine, Triangle, Saw, Pulse, Noise, Metal, String }

public enum Filter : byte { None, LowPass, HighPass, BandPass }

/// <summary>An instrument: layers that sound together for each note.</summary>
public sealed record Patch(params Layer[] Layers)
{
    /// <summary>dB that make this instrument as loud as the others at the same volume.</summary>
    public float Gain { get; init; }
    /// <summary>Seconds to slide from the note before; 0 for none.</summary>
    public float Glide { get; init; }
    /// <summary>Width of the chorus, 0 to 1.</summary>
    public float Chorus { get; init; }
    /// <summary>Hz below which nothing is left, to keep the bass clean.</summary>
    public float LowCut { get; init; }

    /// <summary>How long a note sounds that is held for this long; 0 lets it ring out.</summary>
    public float Seconds(float held)
    {
        var seconds = 0f;
        foreach (ref readonly var layer in Layers.AsSpan()) seconds = Math.Max(seconds, layer.Delay + Envelope.Length(layer, held));
        return seconds;
    }
}

/// <summary>One sound source with its envelope and filter. Times are in seconds, pitches in semitones, filter moves in octaves.</summary>
public record struct Layer()
{
    public Wave Wave = Wave.Saw;
    public Filter Filter = Filter.None;
    /// <summary>Four poles instead of two.</summary>
    public bool Steep = false;
    /// <summary>Voices in unison, from <see cref="Detune"/> semitones apart, over a stereo width of <see cref="Spread"/>.</summary>
    public byte Voices = 1;
    public float Detune = 0.2f, Spread = 0;

    public float Level = 1, Pan = 0;
    /// <summary>Seconds after the note at which the layer enters.</summary>
    public float Delay = 0;
    /// <summary>Semitones from the note; with <see cref="Hz"/> the layer ignores the note.</summary>
    public float Pitch = 0, Hz = 0;
    public float PulseWidth = 0.5f;

    /// <summary>Decay and release say when the sound has arrived at sustain and at silence.</summary>
    public float Attack = 0.002f, Decay = 0.3f, Sustain = 1, Release = 0.08f;

    /// <summary>Pitch at the start against the note, gone after BendTime; Climb is gained over the whole length.</summary>
    public float Bend = 0, BendTime = 0.1f, Climb = 0;
    public float Vibrato = 0, VibratoHz = 5.5f, VibratoDelay = 0.2f;

    public float Cutoff = 20000, Resonance = 0.1f, KeyTrack = 0;
    /// <summary>Sweep opens the filter after SweepAttack and falls back within SweepTime; Rise is gained over the whole length.</summary>
    public float Sweep = 0, SweepAttack = 0, SweepTime = 0.3f, Rise = 0;
    public float Wobble = 0, WobbleHz = 0;
    /// <summary>Octaves that a soft note closes the filter.</summary>
    public float Touch = 0;

    /// <summary>Depth of a second sine that bends the first, its pitch as a ratio, and how soon it fades (0: never).</summary>
    public float Fm = 0, FmRatio = 1, FmTime = 0;
    public float Drive = 0;
}
