namespace Qvx.Engine;

/// <summary>Stereo samples in memory. A clip may still be filling while it plays: frames below <see cref="ReadyFrames"/> are final.</summary>
public sealed class SoundClip(int rate, int frames) : AudioClip
{
    int ready;

    public int Rate { get; } = rate;
    public int Frames { get; } = frames;
    public float[] Left { get; } = new float[frames];
    public float[] Right { get; } = new float[frames];
    public double Seconds => (double)Frames / Rate;

    public int ReadyFrames
    {
        get => Volatile.Read(ref ready);
        set => Volatile.Write(ref ready, value);
    }
}
