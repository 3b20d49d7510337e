using System.Numerics;

namespace Qvx.Engine;

/// <summary>Keeps the loudest moments below the ceiling by turning down gently before they come. Works in place on a growing clip.</summary>
sealed class Limiter(float[] left, float[] right, float gain, int rate)
{
    public const float CEILING = 0.78f;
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

    float peak(int at)
    {
        var top = Vector<float>.Zero;
        for (var i = at; i < Math.Min(at + HOP, left.Length - Vector<float>.Count); i += Vector<float>.Count)
            top = Vector.Max(top, Vector.Max(Vector.Abs(new Vector<float>(left, i)), Vector.Abs(new Vector<float>(right, i))));
        var peak = 0f;
        for (var i = 0; i < Vector<float>.Count; i++) peak = Math.Max(peak, top[i]);
        return peak;
    }

    static void turn(float[] samples, int at, float from, float to)
    {
        var part = samples.AsSpan(at, Math.Min(HOP, samples.Length - at));
        var slope = (to - from) / HOP;
        for (var i = 0; i < part.Length; i++) part[i] *= from + slope * i;
    }
}
