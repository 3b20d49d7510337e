/*
 * Runs a filter over audio whose cutoff may change from block to block. Tune turns cutoff and
 * resonance into coefficients and must come before the first Run. Both Run methods share next for
 * the arithmetic and carry its state over from call to call, so consecutive blocks join without a
 * click; the one for a single side uses the left state.
 */
namespace Qvx.Engine;

/// <summary>A two-pole filter for both sides that stays stable however fast its cutoff moves.</summary>
struct StateFilter
{
    float damping, a1, a2, a3, left1, left2, right1, right2;

    public void Tune(float hz, float resonance, int rate)
    {
        // The tangent grows without bound towards half the rate, so the cutoff stops below it:
        // 21600 Hz at a rate of 48000.
        var g = MathF.Tan(MathF.PI * Math.Clamp(hz, 16, rate * 0.45f) / rate);
        // Goes from 1.95 down to 0.08 and never reaches zero, so even full resonance dies away.
        damping = 1.95f - 1.87f * Math.Clamp(resonance, 0, 1);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void Run(Span<float> samples, Filter kind)
    {
        var (dry, band, low) = blend(kind);
        float s1 = left1, s2 = left2;
        foreach (ref var sample in samples) sample = next(sample, ref s1, ref s2, dry, band, low);
        (left1, left2) = (s1, s2);
    }

    /// <summary>Both sides in one go take hardly longer than one.</summary>
    public void Run(Span<float> left, Span<float> right, Filter kind)
    {
        var (dry, band, low) = blend(kind);
        float l1 = left1, l2 = left2, r1 = right1, r2 = right2;
        // Throws before any sample is changed if the right side is shorter.
        right = right[..left.Length];
        for (var i = 0; i < left.Length; i++)
        {
            left[i] = next(left[i], ref l1, ref l2, dry, band, low);
            right[i] = next(right[i], ref r1, ref r2, dry, band, low);
        }
        (left1, left2, right1, right2) = (l1, l2, r1, r2);
    }

    /// <summary>
    /// High-pass, also used for any other kind, is the input less the damped band and the low part.
    /// </summary>
    readonly (float Dry, float Band, float Low) blend(Filter kind) => kind switch
    {
        Filter.LowPass => (0, 0, 1),
        Filter.BandPass => (0, damping, 0),
        _ => (1, -damping, -1),
    };

    readonly float next(float input, ref float s1, ref float s2, float dry, float band, float low)
    {
        var rest = input - s2;
        var v1 = a1 * s1 + a2 * rest;
        var v2 = s2 + a2 * s1 + a3 * rest;
        s1 = 2 * v1 - s1;
        s2 = 2 * v2 - s2;
        return dry * input + band * v1 + low * v2;
    }
}
