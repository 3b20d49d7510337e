/*
 * Adds a hall to the mix by feedback through eight delay lines. Run cuts the lows from the sends
 * and passes them on in runs of 128 frames; each run is smeared by four short delays per side,
 * then enters the long lines together with their own mixed output. Delay contents and filter state
 * persist between calls, and the send buffers are overwritten on the way.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>A hall: eight delays that feed each other, each turn a little softer and darker.</summary>
sealed class Reverb
{
    /// <summary>
    /// Must stay below the shortest delay, 149, so that a run reads nothing it has yet to write.
    /// Buffers given to Run must be a multiple of it, or Slice throws.
    /// </summary>
    const int RUN = 128;
    static readonly int[] LENGTHS = [1423, 1637, 1811, 2053, 2287, 2539, 2801, 3109];
    static readonly int[] BLUR_LEFT = [149, 211, 317, 433], BLUR_RIGHT = [157, 223, 331, 449];

    readonly DelayLine[] hall = LENGTHS.Select(length => new DelayLine(length)).ToArray();
    readonly DelayLine[] blurLeft = BLUR_LEFT.Select(length => new DelayLine(length)).ToArray();
    readonly DelayLine[] blurRight = BLUR_RIGHT.Select(length => new DelayLine(length)).ToArray();
    readonly float[] keep;
    readonly float[][] turns = LENGTHS.Select(_ => new float[RUN]).ToArray();
    readonly float[] sum = new float[RUN];
    /// <summary>
    /// A struct with state, so it cannot be readonly: Run would then work on a copy.
    /// </summary>
    StateFilter cut;

    public Reverb(float seconds, int rate)
    {
        // Each pass loses in proportion to its length, so all lines fall by 60 dB in the given
        // seconds: for 2 s at 48000 Hz, 1423 frames keep 0.90 and 3109 keep 0.80.
        keep = LENGTHS.Select(length => MathF.Pow(0.001f, length / (seconds * rate))).ToArray();
        cut.Tune(180, 0.28f, rate);
    }

    /// <summary>Takes the sends as input and adds the hall to the mix.</summary>
    public void Run(Span<float> sendLeft, Span<float> sendRight, Span<float> left, Span<float> right)
    {
        cut.Run(sendLeft, sendRight, Filter.HighPass);
        for (var at = 0; at < left.Length; at += RUN)
            run(sendLeft.Slice(at, RUN), sendRight.Slice(at, RUN), left.Slice(at, RUN), right.Slice(at, RUN));
    }

    void run(Span<float> sendLeft, Span<float> sendRight, Span<float> left, Span<float> right)
    {
        foreach (var line in blurLeft) blur(line, sendLeft);
        foreach (var line in blurRight) blur(line, sendRight);
        Array.Clear(sum);
        for (var line = 0; line < hall.Length; line++)
        {
            ReadOnlySpan<float> now = hall[line].Out(RUN), before = hall[line].Out(RUN, 1);
            var ear = line % 2 == 0 ? left : right;
            Vector<float> bright = new(keep[line] * 0.8f), dark = new(keep[line] * 0.2f), side = new((line & 2) == 0 ? 0.5f : -0.5f);
            for (var i = 0; i < RUN; i += Vector<float>.Count)
            {
                // The weights add up to keep for a steady signal but leave only 0.6 of it for one
                // that flips every sample, so highs die sooner.
                var turn = new Vector<float>(now[i..]) * bright + new Vector<float>(before[i..]) * dark;
                turn.CopyTo(turns[line], i);
                (new Vector<float>(sum, i) + turn * 0.25f).CopyTo(sum, i);
                (new Vector<float>(ear[i..]) + turn * side).CopyTo(ear[i..]);
            }
        }
        // A second pass, because each entry needs the sum over all lines. The factor 0.25 is 2
        // divided by 8 lines, which makes this mixing preserve energy; another number of lines
        // needs another factor.
        for (var line = 0; line < hall.Length; line++)
        {
            var send = line % 2 == 0 ? sendLeft : sendRight;
            var entry = hall[line].In(RUN);
            for (var i = 0; i < RUN; i += Vector<float>.Count)
                (new Vector<float>(turns[line], i) - new Vector<float>(sum, i) + new Vector<float>(send[i..])).CopyTo(entry[i..]);
            hall[line].Advance(RUN);
        }
    }

    /// <summary>Smears a sound in time without changing its colour.</summary>
    static void blur(DelayLine line, Span<float> samples)
    {
        var late = line.Out(RUN);
        var entry = line.In(RUN);
        for (var i = 0; i < RUN; i += Vector<float>.Count)
        {
            var old = new Vector<float>(late[i..]);
            // An all-pass: a single 1 comes out as -0.6, then 0.64 and 0.384 one and two delays
            // later, with all frequencies equally loud. The 0.6 must match in both formulas.
            var inside = new Vector<float>(samples[i..]) + old * 0.6f;
            inside.CopyTo(entry[i..]);
            (old - inside * 0.6f).CopyTo(samples[i..]);
        }
        line.Advance(RUN);
    }
}
