namespace Qvx.Engine;

/// <summary>Samples that come back after a fixed time, in runs no longer than that time.</summary>
sealed class DelayLine(int delay)
{
    readonly float[] buffer = new float[delay + 1 + 16384];
    int at = 1;

    /// <summary>What entered a delay ago; one more sample lies before it.</summary>
    public ReadOnlySpan<float> Out(int count, int before = 0) => buffer.AsSpan(at - before, count);

    /// <summary>Where the new samples go.</summary>
    public Span<float> In(int count) => buffer.AsSpan(at + delay, count);

    public void Advance(int count)
    {
        at += count;
        if (at + delay + 2048 < buffer.Length) return;
        buffer.AsSpan(at - 1, delay + 1).CopyTo(buffer);
        at = 1;
    }
}
