using System.Numerics;

namespace Qvx.Engine;

/// <summary>Keeps the loudest moments below the ceiling by turning down gently before they come. Works in place on a growing clip.</summary>
sealed class Limiter(float[] left, float[] right, float gain, int rate)
{
    public const float CEILING = 0.79f;
    const int HOP = 32, AHEAD = 8;

    readonly float recovery = 1 - MathF.Exp(-HOP / (0.12f * rate));
    readonly float[] needs = new float[AHEAD + 1], held = new float[AHEAD];
    int hop;
    float release = 1, level = 1;

    /// <summary>Frames that are final, given that everything up to <paramref name="mixed"/> has been mixed.</summary>
    public int Run(int mixed, bool last)
    {
        var hops = last ? (mixed + HOP - 1) / HOP + AHEAD : mixed / HOP;
        for (; hop < hops; hop++)
        {
            needs[hop % needs.Length] = Math.Min(1, CEILING / Math.Max(CEILING, peak(hop * HOP) * gain));
            var done = hop - AHEAD;
            if (done < 0) continue;
            var need = 1f;
            foreach (var one in needs) need = Math.Min(need, one);
            release = Math.Min(need, release + (1 - release) * recovery);
            held[done % AHEAD] = release;
            if (done < AHEAD) held.AsSpan(done).Fill(release);
            var next = 0f;
            foreach (var one in held) next += one / AHEAD;
            turn(left, done * HOP, level * gain, next * gain);
            turn(right, done * HOP, level * gain, next * gain);
            level = next;
        }
        return last ? left.Length : Math.Max(0, (hop - AHEAD) * HOP);
    }

    float peak(int at) => Math.Max(peak(left, at), peak(right, at));

    /// <summary>The highest sample or point halfway between two: the loudspeaker moves through both.</summary>
    static float peak(float[] samples, int at)
    {
        if (at == 0 || at + HOP + 2 >= samples.Length) return edgePeak(samples, at);
        var top = Vector<float>.Zero;
        for (var i = at; i < at + HOP; i += Vector<float>.Count)
        {
            Vector<float> here = new(samples, i), next = new(samples, i + 1);
            var between = (here + next) * 0.5985f - (new Vector<float>(samples, i - 1) + new Vector<float>(samples, i + 2)) * 0.0985f;
            top = Vector.Max(top, Vector.Max(Vector.Abs(here), Vector.Abs(between)));
        }
        var peak = 0f;
        for (var i = 0; i < Vector<float>.Count; i++) peak = Math.Max(peak, top[i]);
        return peak;
    }

    static float edgePeak(float[] samples, int at)
    {
        var peak = 0f;
        for (var i = at; i < Math.Min(at + HOP, samples.Length); i++) peak = Math.Max(peak, Math.Abs(samples[i]));
        return peak;
    }

    static void turn(float[] samples, int at, float from, float to)
    {
        var part = samples.AsSpan(at, Math.Min(HOP, samples.Length - at));
        var slope = (to - from) / HOP;
        for (var i = 0; i < part.Length; i++) part[i] *= from + slope * i;
    }
}
