namespace Qvx.Engine;

/// <summary>Stereo samples in memory. A clip may still be filling while it plays: frames below <see cref="ReadyFrames"/> are final.</summary>
public sealed class SoundClip
{
    /// <summary>Whoever reads takes them all at once, because packing exchanges them while the clip plays.</summary>
    internal sealed record Samples(float[] Left, float[] Right, short[] Packed);

    volatile Samples samples;
    int ready;

    public SoundClip(int rate, int frames) : this(rate, frames, new float[frames], new float[frames]) { }

    SoundClip(int rate, int frames, float[] left, float[] right) => (Rate, Frames, samples) = (rate, frames, new Samples(left, right, []));

    /// <summary>Has a length and nothing else, for runs that nobody hears.</summary>
    public static SoundClip Silent(int rate, int frames) => new(rate, frames, [], []) { ReadyFrames = frames };

    public int Rate { get; }
    public int Frames { get; }
    public float[] Left => samples.Left;
    public float[] Right => samples.Right;
    public double Seconds => (double)Frames / Rate;
    internal Samples All => samples;

    public int ReadyFrames
    {
        get => Volatile.Read(ref ready);
        set => Volatile.Write(ref ready, value);
    }

    /// <summary>Half as large from now on, for songs, which are long: the left and right samples are only there for the mixer then.</summary>
    public void Pack()
    {
        var (left, right, _) = samples;
        var packed = new short[left.Length * 2];
        for (var i = 0; i < left.Length; i++)
        {
            packed[2 * i] = pack(left[i]);
            packed[2 * i + 1] = pack(right[i]);
        }
        samples = new Samples([], [], packed);
    }

    static short pack(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
