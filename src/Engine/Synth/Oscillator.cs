using System.Numerics;

namespace Qvx.Engine;

/// <summary>Band-limited waves, a vector of samples at a time. Phases run from 0 to 1, steps are phases a sample.</summary>
static class Oscillator
{
    static readonly Vector<float> ONE = Vector<float>.One, HALF = new(0.5f), QUARTER = new(0.25f);

    public static Vector<float> Wrap(Vector<float> phase) => phase - Vector.Floor(phase);

    /// <summary>A saw whose jump is rounded over two samples, which keeps its mirrored overtones out of hearing.</summary>
    public static Vector<float> Saw(Vector<float> phase, Vector<float> inverseStep)
    {
        var after = Vector.Max(Vector<float>.Zero, ONE - phase * inverseStep);
        var before = Vector.Max(Vector<float>.Zero, ONE - (ONE - phase) * inverseStep);
        return phase + phase - ONE + after * after - before * before;
    }

    /// <summary>Narrow or wide, it swings around nothing: an offset would thump whenever a note begins or ends.</summary>
    public static Vector<float> Pulse(Vector<float> phase, Vector<float> inverseStep, float width) =>
        Saw(phase, inverseStep) - Saw(Wrap(phase + new Vector<float>(width)), inverseStep);

    public static Vector<float> Triangle(Vector<float> phase) => Vector.Abs(phase - HALF) * 4 - ONE;

    public static Vector<float> Sine(Vector<float> phase)
    {
        var around = phase - Vector.Floor(phase + HALF);
        var x = QUARTER - Vector.Abs(Vector.Abs(around) - QUARTER);
        var x2 = x * x;
        var sine = x * (new Vector<float>(6.2831853f) + x2 * (new Vector<float>(-41.341702f) + x2 * (new Vector<float>(81.605249f)
            + x2 * (new Vector<float>(-76.70586f) + x2 * new Vector<float>(42.058694f)))));
        return Vector.CopySign(sine, around);
    }

    public static Vector<float> Noise(ref Vector<uint> state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return Vector.ConvertToSingle(Vector.AsVectorInt32(state)) * (1f / int.MaxValue);
    }

    public static Vector<uint> Seed(uint seed)
    {
        Span<uint> lanes = stackalloc uint[Vector<uint>.Count];
        foreach (ref var lane in lanes) lane = seed = seed * 747796405 + 2891336453 | 1;
        return new Vector<uint>(lanes);
    }
}
