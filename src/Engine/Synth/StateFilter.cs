namespace Qvx.Engine;

/// <summary>A two-pole filter that stays stable however fast its cutoff moves.</summary>
struct StateFilter
{
    float damping, a1, a2, a3, first, second;

    public void Tune(float hz, float resonance, int rate)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hz, 16, rate * 0.45f) / rate);
        damping = 1.95f - 1.87f * Math.Clamp(resonance, 0, 1);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void Run(Span<float> samples, Filter kind)
    {
        float s1 = first, s2 = second, b1 = a1, b2 = a2, b3 = a3;
        var (dry, band, low) = kind switch
        {
            Filter.LowPass => (0f, 0f, 1f),
            Filter.BandPass => (0f, damping, 0f),
            _ => (1f, -damping, -1f),
        };
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var rest = input - s2;
            var v1 = b1 * s1 + b2 * rest;
            var v2 = s2 + b2 * s1 + b3 * rest;
            s1 = 2 * v1 - s1;
            s2 = 2 * v2 - s2;
            samples[i] = dry * input + band * v1 + low * v2;
        }
        first = s1;
        second = s2;
    }
}
