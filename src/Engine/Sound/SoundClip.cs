namespace Qvx.Engine;

/// <summary>Stereo samples in memory. A clip may still be filling while it plays: frames below <see cref="ReadyFrames"/> are final.</summary>
public sealed class SoundClip
{
    /// <summary>Seconds that have to be there before anybody hears the rest: the first moment of a sound is its loudest.</summary>
    const double OPENING = 0.02;

    readonly SampleMemory? packed;
    readonly Lock gate = new();
    int ready;
    volatile bool hasBegun;
    double restsAfter = double.PositiveInfinity;
    bool isWanted;
    Action? goOn;

    public SoundClip(int rate, int frames) : this(rate, frames, new float[frames], new float[frames]) { }

    SoundClip(int rate, int frames, float[] left, float[] right, SampleMemory? packed = null) =>
        (Rate, Frames, Left, Right, this.packed) = (rate, frames, left, right, packed);

    /// <summary>Half as large, for what the game plays: songs are long. The left and right samples are only there for the mixer.</summary>
    public static SoundClip Packed(int rate, int frames) => new(rate, frames, [], [], new SampleMemory(frames * 2));

    /// <summary>Has a length and nothing else, for runs that nobody hears.</summary>
    public static SoundClip Silent(int rate, int frames) => new(rate, frames, [], []) { ReadyFrames = frames };

    public int Rate { get; }
    public int Frames { get; }
    public float[] Left { get; }
    public float[] Right { get; }
    public double Seconds => (double)Frames / Rate;
    /// <summary>Left and right in turn; null when the samples are not packed.</summary>
    internal SampleMemory? Both => packed;

    public int ReadyFrames
    {
        get => Volatile.Read(ref ready);
        set
        {
            Volatile.Write(ref ready, value);
            if (value >= Math.Min(Frames, OPENING * Rate)) hasBegun = true;
        }
    }

    /// <summary>Whoever plays it before waits.</summary>
    internal bool HasBegun => hasBegun || packed == null;

    /// <summary>So many seconds are enough until somebody plays it: places have songs that may not be heard for long.</summary>
    public void RestAfter(double seconds)
    {
        lock (gate) restsAfter = seconds;
    }

    /// <summary>Whether to stop filling here; the rest is asked for when it is needed.</summary>
    internal bool MayRest(Action fillRest)
    {
        lock (gate)
        {
            if (isWanted || ReadyFrames < restsAfter * Rate) return false;
            goOn = fillRest;
            return true;
        }
    }

    internal void FillRest()
    {
        Action? rest;
        lock (gate) (rest, goOn, isWanted) = (goOn, null, true);
        rest?.Invoke();
    }

    /// <summary>The next frames, which are final with this.</summary>
    internal void Add(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var at = ReadyFrames;
        if (packed == null)
        {
            left.CopyTo(Left.AsSpan(at));
            right.CopyTo(Right.AsSpan(at));
        }
        else
        {
            var to = packed.Samples[(2 * at)..];
            for (var i = 0; i < left.Length; i++) (to[2 * i], to[2 * i + 1]) = (pack(left[i]), pack(right[i]));
            GC.KeepAlive(packed);
        }
        ReadyFrames = at + left.Length;
    }

    static short pack(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
