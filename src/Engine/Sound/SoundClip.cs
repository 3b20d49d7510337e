namespace Qvx.Engine;

/// <summary>Stereo samples in memory. A clip may still be filling while it plays: frames below <see cref="ReadyFrames"/> are final.</summary>
public sealed class SoundClip
{
    int ready;

    public SoundClip(int rate, int frames) : this(rate, frames, new float[frames], new float[frames]) { }

    SoundClip(int rate, int frames, float[] left, float[] right) => (Rate, Frames, Left, Right) = (rate, frames, left, right);

    /// <summary>Has a length and nothing else, for runs that nobody hears.</summary>
    public static SoundClip Silent(int rate, int frames) => new(rate, frames, [], []) { ReadyFrames = frames };

    public int Rate { get; }
    public int Frames { get; }
    public float[] Left { get; }
    public float[] Right { get; }
    public double Seconds => (double)Frames / Rate;

    public int ReadyFrames
    {
        get => Volatile.Read(ref ready);
        set => Volatile.Write(ref ready, value);
    }
}
