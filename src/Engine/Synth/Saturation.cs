using System.Numerics;

namespace Qvx.Engine;

/// <summary>Bends loud samples softly, as tape and tubes do.</summary>
static class Saturation
{
    public static void Run(Span<float> samples, float drive)
    {
        var push = 1 + drive * 12;
        Vector<float> gain = new(push), level = new(1 / bend(Math.Min(3, push * 0.8f)) * 0.8f);
        var i = 0;
        for (; i + Vector<float>.Count <= samples.Length; i += Vector<float>.Count)
            (Bend(new Vector<float>(samples[i..]) * gain) * level).CopyTo(samples[i..]);
        for (; i < samples.Length; i++) samples[i] = bend(Math.Clamp(samples[i] * push, -3, 3)) * level[0];
    }

    /// <summary>Close to the hyperbolic tangent: straight when soft, at most 1.</summary>
    public static Vector<float> Bend(Vector<float> x)
    {
        x = Vector.Min(new Vector<float>(3), Vector.Max(new Vector<float>(-3), x));
        var x2 = x * x;
        return x * (new Vector<float>(27) + x2) / (new Vector<float>(27) + x2 * 9);
    }

    static float bend(float x) => x * (27 + x * x) / (27 + 9 * x * x);
}
