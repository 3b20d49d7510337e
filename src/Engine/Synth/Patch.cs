namespace Qvx.Engine;

public enum Wave : byte { Sine, Triangle, Saw, Pulse, Noise, Metal, String }

public enum Filter : byte { None, LowPass, HighPass, BandPass }

/// <summary>An instrument: layers that sound together for each note.</summary>
public sealed record Patch(params Layer[] Layers)
{
    /// <summary>Seconds to slide from the note before.</summary>
    public float Glide { get; init; }
}

/// <summary>One oscillator with its envelope and filter.</summary>
public record struct Layer()
{
    public Wave Wave = Wave.Saw;
}
