/*
 * Holds rendered sound back by AHEAD hops, so that it can be turned down before a loud moment
 * arrives. Add appends the new frames to a sliding window, run measures one hop and turns the one
 * AHEAD hops earlier in place, and finished frames go on to the clip. Frames must come in order
 * and add up to exactly the clip's length, for only then are the last hops flushed.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>Keeps the loudest moments below the ceiling by turning down gently before they come, and hands on to the clip what is final.</summary>
sealed class Limiter(SoundClip clip, float gain)
{
    public const float CEILING = 0.79f;
    const int HOP = 32, AHEAD = 8;
    /// <summary>Frames in hand, several blocks of the desk long.</summary>
    const int ROOM = 8192;

    /// <summary>
    /// The share of the way back to full level made in one hop, with a time constant of 0.12
    /// seconds.
    /// </summary>
    readonly float recovery = 1 - MathF.Exp(-HOP / (0.12f * clip.Rate));
    readonly float[] left = new float[ROOM], right = new float[ROOM];
    readonly float[] needs = new float[AHEAD + 1], held = new float[AHEAD];
    /// <summary>The frame of the clip with which the room begins.</summary>
    int first;
    /// <summary>
    /// Frames received and hops measured, both counted from the beginning of the clip.
    /// </summary>
    int mixed, hop;
    float release = 1, level = 1;

    public void Add(ReadOnlySpan<float> moreLeft, ReadOnlySpan<float> moreRight)
    {
        // The extra hop is for the silence that put lays behind the new frames, as peak looks a
        // little past them.
        makeRoom(moreLeft.Length + HOP);
        put(moreLeft, left);
        put(moreRight, right);
        mixed += moreLeft.Length;
        var isLast = mixed == clip.Frames;
        // The end needs AHEAD more hops to push out those held back: 100 frames make 4 hops, so 12
        // are run.
        var hops = isLast ? (mixed + HOP - 1) / HOP + AHEAD : mixed / HOP;
        for (; hop < hops; hop++) run();
        var ready = clip.ReadyFrames;
        // After 10 hops, 2 are final, which makes 64 frames, less those handed on before.
        var count = (isLast ? mixed : Math.Max(0, (hop - AHEAD) * HOP)) - ready;
        clip.Add(left.AsSpan(ready - first, count), right.AsSpan(ready - first, count));
    }

    void makeRoom(int count)
    {
        if (mixed - first + count <= ROOM) return;
        // the frame before the next one still shapes the curve between them
        var from = Math.Max(first, clip.ReadyFrames - HOP);
        Array.Copy(left, from - first, left, 0, mixed - from);
        Array.Copy(right, from - first, right, 0, mixed - from);
        first = from;
    }

    void put(ReadOnlySpan<float> more, float[] samples)
    {
        more.CopyTo(samples.AsSpan(mixed - first));
        samples.AsSpan(mixed - first + more.Length, HOP).Clear();
    }

    void run()
    {
        // 1 up to the ceiling; a peak of 1.58 after the gain needs 0.5.
        needs[hop % needs.Length] = Math.Min(1, CEILING / Math.Max(CEILING, Math.Max(peak(left), peak(right)) * gain));
        var done = hop - AHEAD;
        // Until now needs is not full, and its zeros would silence the start.
        if (done < 0) return;
        var need = 1f;
        foreach (var one in needs) need = Math.Min(need, one);
        // Down at once, up slowly. The mean over held then spreads the drop over AHEAD hops, and
        // it is complete just as the loud hop begins.
        release = Math.Min(need, release + (1 - release) * recovery);
        held[done % AHEAD] = release;
        // The first hops fill the places not yet used, or their zeros would pull the mean down.
        if (done < AHEAD) held.AsSpan(done).Fill(release);
        var next = 0f;
        foreach (var one in held) next += one / AHEAD;
        turn(left, done * HOP, level * gain, next * gain);
        turn(right, done * HOP, level * gain, next * gain);
        level = next;
    }

    /// <summary>The highest sample or point halfway between two: the loudspeaker moves through both.</summary>
    float peak(float[] samples)
    {
        var at = hop * HOP - first;
        // The first and last hops lack neighbours for the curve, so only their samples count.
        if (hop == 0 || hop * HOP + HOP + 2 >= clip.Frames) return edgePeak(samples, at);
        var top = Vector<float>.Zero;
        for (var i = at; i < at + HOP; i += Vector<float>.Count)
        {
            Vector<float> here = new(samples, i), next = new(samples, i + 1);
            // The weights add up to 1, so a steady signal keeps its height.
            var between = (here + next) * 0.5985f - (new Vector<float>(samples, i - 1) + new Vector<float>(samples, i + 2)) * 0.0985f;
            top = Vector.Max(top, Vector.Max(Vector.Abs(here), Vector.Abs(between)));
        }
        var peak = 0f;
        for (var i = 0; i < Vector<float>.Count; i++) peak = Math.Max(peak, top[i]);
        return peak;
    }

    float edgePeak(float[] samples, int at)
    {
        var peak = 0f;
        // Hops past the end have no samples here and give 0, so they ask for no turning down.
        for (var i = at; i < Math.Min(at + HOP, clip.Frames - first); i++) peak = Math.Max(peak, Math.Abs(samples[i]));
        return peak;
    }

    void turn(float[] samples, int at, float from, float to)
    {
        // The last hop may be shorter than HOP. As samples are changed in place, each hop may be
        // turned only once.
        var part = samples.AsSpan(at - first, Math.Min(HOP, clip.Frames - at));
        var slope = (to - from) / HOP;
        for (var i = 0; i < part.Length; i++) part[i] *= from + slope * i;
    }
}
