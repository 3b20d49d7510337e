namespace Qvx.Engine;

public enum Role : byte { Kick, Snare, Hat, Percussion, Bass, Chords, Pad, Arp, Lead, Effect }

/// <summary>Beat and length in beats, pitch as a MIDI key (60 is middle C), velocity 0 to 1.</summary>
public readonly record struct Note(float Beat, float Length, float Pitch, float Velocity);

public enum Knob : byte { Volume, LowPass, HighPass, Echo, Reverb }

/// <summary>One point of a knob's ride over the song; between two points the knob turns evenly.</summary>
public readonly record struct Ride(Knob Knob, float Beat, float Value);

/// <summary>One player of the band: an instrument, its notes and its place in the mix.</summary>
public sealed record Track(string Name, Role Role, Patch Patch)
{
    public Note[] Notes { get; init; } = [];
    public Ride[] Rides { get; init; } = [];
    public Mix Mix { get; init; } = new();
}

/// <summary>Volume in dB, pan -1 to 1, how much goes to echo and reverb, how deep the kick pushes it down (0 to 1).</summary>
public readonly record struct Mix(
    float Volume, float Pan = 0, float Echo = 0, float Reverb = 0, float Duck = 0, float Chorus = 0, float Drive = 0, float LowCut = 0);

/// <summary>The shared echo and reverb of a song and the way it breathes with the kick.</summary>
public readonly record struct Room()
{
    public float EchoBeats { get; init; } = 0.75f;
    public float EchoFeedback { get; init; } = 0.4f;
    public float ReverbSeconds { get; init; } = 1.8f;
    public float DuckBeats { get; init; } = 0.5f;
    /// <summary>Gain in dB before the limiter, set so that every song is equally loud.</summary>
    public float Trim { get; init; }
}
