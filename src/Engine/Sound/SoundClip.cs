namespace Qvx.Engine;

/// <summary>Stereo samples in memory. A clip may still be filling while it plays: frames below <see cref="ReadyFrames"/> are final.</summary>
public sealed class SoundClip
{
    readonly short[] packed = [];
    readonly Lock gate = new();
    int ready;
    double restsAfter = double.PositiveInfinity;
    bool isWanted;
    Action? goOn;

    public SoundClip(int rate, int frames) : this(rate, frames, new float[frames], new float[frames]) { }

    SoundClip(int rate, int frames, float[] left, float[] right, short[]? packed = null) =>
        (Rate, Frames, Left, Right, this.packed) = (rate, frames, left, right, packed ?? []);

    /// <summary>Half as large, for what the game plays: songs are long. The left and right samples are only there for the mixer.</summary>
    public static SoundClip Packed(int rate, int frames) =>
        // nobody moves it, so what is not filled yet takes no memory
        new(rate, frames, [], [], GC.AllocateArray<short>(frames * 2, pinned: true));

    /// <summary>Has a length and nothing else, for runs that nobody hears.</summary>
    public static SoundClip Silent(int rate, int frames) => new(rate, frames, [], []) { ReadyFrames = frames };

    public int Rate { get; }
    public int Frames { get; }
    public float[] Left { get; }
    public float[] Right { get; }
    public double Seconds => (double)Frames / Rate;
    /// <summary>Left and right in turn; empty when the samples are not packed.</summary>
    internal short[] Both => packed;

    public int ReadyFrames
    {
        get => Volatile.Read(ref ready);
        set => Volatile.Write(ref ready, value);
    }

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
        if (packed.Length == 0)
        {
            left.CopyTo(Left.AsSpan(at));
            right.CopyTo(Right.AsSpan(at));
        }
        else
        {
            for (var i = 0; i < left.Length; i++)
            {
                packed[2 * (at + i)] = pack(left[i]);
                packed[2 * (at + i) + 1] = pack(right[i]);
            }
        }
        ReadyFrames = at + left.Length;
    }

    static short pack(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
