namespace Qvx.Engine;

/// <summary>A plucked string: a pull at one place that runs round a delay as long as one wave and loses its edge on the way.</summary>
sealed class StringWave
{
    readonly float[] ring;
    readonly float tuning, loss;
    float before, softBefore, tuned;
    int at;

    public StringWave(float hz, int rate, float force, uint seed)
    {
        var length = rate / hz - 0.6f;
        ring = new float[Math.Max(2, (int)length)];
        var part = length - ring.Length + 0.1f;
        tuning = (1 - part) / (1 + part);
        loss = MathF.Pow(0.5f, 1 / (hz * 1.2f));
        const float PLACE = 0.21f, ROUGHNESS = 0.35f;
        float soft = 0, open = 0.1f + 0.5f * force * force, sum = 0, power = 0;
        for (var i = 0; i < ring.Length; i++)
        {
            seed = seed * 747796405 + 2891336453;
            var pull = i < ring.Length * PLACE ? 1 - PLACE : -PLACE;
            soft += open * (pull + ROUGHNESS * ((int)seed / (float)int.MaxValue) - soft);
            ring[i] = soft;
            sum += soft;
        }
        for (var i = 0; i < ring.Length; i++)
        {
            ring[i] -= sum / ring.Length;
            power += ring[i] * ring[i];
        }
        var gain = 0.4f / MathF.Sqrt(power / ring.Length + 1e-9f);
        foreach (ref var sample in ring.AsSpan()) sample *= gain;
    }

    public void Fill(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var value = ring[at];
            samples[i] = value;
            var soft = 0.5f * (value + before);
            before = value;
            // An all-pass stands for the part of a sample that the ring cannot hold, so that high notes stay in tune.
            tuned = tuning * (soft - tuned) + softBefore;
            softBefore = soft;
            ring[at] = loss * tuned;
            if (++at == ring.Length) at = 0;
        }
    }
}
