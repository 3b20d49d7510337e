/*
 * Renders a score into a clip in blocks of 896 frames. Run walks the blocks in time order; mix has
 * each player fill left and right, spreads them over the dry mix and the echo and hall sends, then
 * runs the effects and the final tone shaping, and the limiter takes the result. Effect tails,
 * filter states and the kick index carry over between blocks, so one desk must take its blocks
 * once each and in order.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>Mixes the tracks of a score with their echo and reverb into a clip, a block at a time.</summary>
sealed class MixDesk : IDisposable
{
    /// <summary>
    /// Must be a multiple of 128, since Reverb slices its buffers into runs of that size (896 is 7
    /// of them), and of the vector width, since the loops here have no remainder step.
    /// </summary>
    const int BLOCK = 896;

    readonly Score score;
    readonly SoundClip clip;
    readonly int warmUp;
    readonly TrackPlayer[] players;
    readonly int[] kicks;
    readonly Echo echo;
    readonly Reverb reverb;
    readonly Limiter limiter;
    readonly float[] left = new float[BLOCK], right = new float[BLOCK], mixLeft = new float[BLOCK], mixRight = new float[BLOCK];
    readonly float[] echoLeft = new float[BLOCK], echoRight = new float[BLOCK], hallLeft = new float[BLOCK], hallRight = new float[BLOCK];
    /// <summary>
    /// One kick's dip lies in press, frame by frame; duck copies the stretch that falls into the
    /// current block to pressed, where 0 leaves a track untouched and 1 takes off its full Duck
    /// share.
    /// </summary>
    readonly float[] pressed = new float[BLOCK], press;
    readonly float blockBeats;
    int kick;
    float dullLeft, dullRight, stillLeft, stillRight;

    public MixDesk(Score score, SoundClip clip)
    {
        this.score = score;
        this.clip = clip;
        blockBeats = BLOCK * score.Bpm / 60 / clip.Rate;
        // Rounded down to whole blocks so that Run, starting at -warmUp, lands exactly on frame 0:
        // at 48000 Hz, 192000 frames become 214 blocks or 191744 frames.
        warmUp = score.Loops ? Math.Min(clip.Frames, 4 * clip.Rate) / BLOCK * BLOCK : 0;
        players = score.Tracks.Select((track, i) => new TrackPlayer(score, track, (uint)i, clip.Rate, warmUp)).ToArray();
        // Beats come sorted and distinct, which duck needs because its index only moves forward.
        kicks = score.Beats(Role.Kick).Select(beat => (int)(score.MsAt(beat) * clip.Rate / 1000)).ToArray();
        press = pressCurve((int)(score.Room.DuckBeats * 60 / score.Bpm * clip.Rate), clip.Rate / 500);
        echo = new Echo(Math.Max(0.03f, score.Room.EchoBeats * 60 / score.Bpm), score.Room.EchoFeedback, clip.Rate);
        reverb = new Reverb(score.Room.ReverbSeconds, clip.Rate);
        limiter = new Limiter(clip, MathF.Pow(10, score.Room.Trim / 20));
    }

    /// <summary>To the end, unless the clip has enough for now.</summary>
    public void Run(Action fillRest)
    {
        for (var at = -warmUp; at < clip.Frames; at += BLOCK)
        {
            if (clip.MayRest(fillRest)) return;
            mix(at);
            // Blocks before frame 0 are mixed just to charge the echo, the reverb and the filter
            // states, so that a loop starts with its tails already sounding.
            if (at < 0) continue;
            var count = Math.Min(BLOCK, clip.Frames - at);
            if (!score.Loops) fadeOut(at, count);
            limiter.Add(mixLeft.AsSpan(0, count), mixRight.AsSpan(0, count));
        }
    }

    public void Dispose()
    {
        foreach (var player in players) player.Dispose();
    }

    /// <summary>What still rings at the end goes quietly.</summary>
    void fadeOut(int at, int count)
    {
        var length = clip.Rate / 20;
        // The fade covers the last 50 ms, 2400 frames at 48000 Hz, and so spans several blocks.
        // With 1040 frames left it starts this block at 1040 / 2400 = 0.43; in earlier blocks the
        // start lies beyond count and nothing changes.
        for (var i = Math.Max(0, clip.Frames - length - at); i < count; i++)
        {
            var level = (clip.Frames - at - i) / (float)length;
            mixLeft[i] *= level;
            mixRight[i] *= level;
        }
    }

    void mix(int at)
    {
        Array.Clear(mixLeft);
        Array.Clear(mixRight);
        Array.Clear(echoLeft);
        Array.Clear(echoRight);
        Array.Clear(hallLeft);
        Array.Clear(hallRight);
        duck(at);
        // Plain beats without swing, negative during warm-up; the double constant keeps the
        // product from overflowing an int.
        var beat = (float)((at * 1000.0 / clip.Rate - score.OffsetMs) * score.Bpm / 60000);
        for (var i = 0; i < players.Length; i++)
        {
            if (!players[i].Play(at, left, right)) continue;
            players[i].Filter(left, right, beat);
            var mix = score.Tracks[i].Mix;
            var from = MathF.Pow(10, (mix.Volume + players[i].At(Knob.Volume, beat, 0)) / 20);
            // The gain at the end of this block is the one the next block starts from, so a moving
            // volume makes no step at the border.
            var to = MathF.Pow(10, (mix.Volume + players[i].At(Knob.Volume, beat + blockBeats, 0)) / 20);
            var (toEcho, toHall) = (players[i].At(Knob.Echo, beat, mix.Echo), players[i].At(Knob.Reverb, beat, mix.Reverb));
            // The squares of both gains add up to 2, which holds the power steady across the
            // field: centre gives 1 and 1, hard right 0 and 1.41. Pan has to stay within -1 to 1,
            // or a root becomes NaN.
            var (panLeft, panRight) = (MathF.Sqrt(1 - mix.Pan), MathF.Sqrt(1 + mix.Pan));
            spread(left, from * panLeft, to * panLeft, mix.Duck, mixLeft, echoLeft, toEcho, hallLeft, toHall);
            spread(right, from * panRight, to * panRight, mix.Duck, mixRight, echoRight, toEcho, hallRight, toHall);
        }
        echo.Run(echoLeft, echoRight, mixLeft, mixRight);
        // Has to stand between echo and reverb: it feeds 0.3 of the echo buffers into the hall
        // send before the hall runs.
        blend(echoLeft, hallLeft);
        blend(echoRight, hallRight);
        reverb.Run(hallLeft, hallRight, mixLeft, mixRight);
        shine(mixLeft, ref dullLeft, ref stillLeft);
        shine(mixRight, ref dullRight, ref stillRight);
    }

    void spread(float[] samples, float from, float to, float duck, float[] mix, float[] echo, float toEcho, float[] hall, float toHall)
    {
        var slope = (to - from) / BLOCK;
        for (var i = 0; i < BLOCK; i += Vector<float>.Count)
        {
            // The volume ramp advances once per vector, while the ducking is applied per sample.
            // Both sends take the value after volume, pan and ducking, so they dip with the dry
            // sound.
            var gain = (Vector<float>.One - new Vector<float>(pressed, i) * duck) * (from + slope * i);
            var value = new Vector<float>(samples, i) * gain;
            (new Vector<float>(mix, i) + value).CopyTo(mix, i);
            (new Vector<float>(echo, i) + value * toEcho).CopyTo(echo, i);
            (new Vector<float>(hall, i) + value * toHall).CopyTo(hall, i);
        }
    }

    /// <summary>Lifts what lies above 3 kHz a little, as a record is finished, and takes away what does not swing: nobody would hear it.</summary>
    void shine(float[] samples, ref float dull, ref float still)
    {
        const float LIFT = 0.45f;
        var (low, rest) = (dull, still);
        // At 48000 Hz follow is about 0.32 and settle about 0.0005: low tracks everything under 3
        // kHz, rest only the slow offset that is subtracted.
        float follow = 1 - MathF.Exp(-MathF.Tau * 3000 / clip.Rate), settle = MathF.Tau * 4 / clip.Rate;
        foreach (ref var sample in samples.AsSpan())
        {
            low += follow * (sample - low);
            rest += settle * (sample - rest);
            sample += LIFT * (sample - low) - rest;
        }
        (dull, still) = (low, rest);
    }

    /// <summary>The repeats stand in the same hall.</summary>
    static void blend(float[] echo, float[] hall)
    {
        for (var i = 0; i < BLOCK; i += Vector<float>.Count)
            (new Vector<float>(hall, i) + new Vector<float>(echo, i) * 0.3f).CopyTo(hall, i);
    }

    /// <summary>How far the kick presses the others down in this block.</summary>
    void duck(int at)
    {
        // Each pass covers the frames up to the next kick or the block's end. For a kick at 1000
        // and a block at 896, the first pass fills 104 frames from the kick before, and the second
        // starts the curve at 0. Past the curve's end, or before any kick, the rest is cleared.
        for (var i = 0; i < BLOCK;)
        {
            while (kick < kicks.Length && kicks[kick] <= at + i) kick++;
            var end = kick < kicks.Length ? Math.Min(BLOCK, kicks[kick] - at) : BLOCK;
            var since = kick == 0 ? press.Length : Math.Min(press.Length, at + i - kicks[kick - 1]);
            var count = Math.Min(end - i, press.Length - since);
            press.AsSpan(since, count).CopyTo(pressed.AsSpan(i));
            pressed.AsSpan(i + count, end - i - count).Clear();
            i = end;
        }
    }

    /// <summary>Down within two milliseconds as the kick strikes, then up again in a soft curve.</summary>
    static float[] pressCurve(int length, int down)
    {
        var curve = new float[down + length];
        for (var i = 0; i < curve.Length; i++)
        {
            // Negative during the descent and unused there; afterwards 0 to 1, where the curve
            // gives 1 at the start, 0.5 halfway and nears 0 with a flat slope.
            var x = (i - down) / (float)length;
            curve[i] = i < down ? i / (float)down : (1 - x) * (1 - x) * (1 + 2 * x);
        }
        return curve;
    }
}
