using System.Numerics;

namespace Qvx.Engine;

/// <summary>Mixes the tracks of a score with their echo and reverb into a clip, a block at a time.</summary>
sealed class MixDesk
{
    const int BLOCK = 1024;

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
    readonly float[] pressed = new float[BLOCK];
    readonly float blockBeats;
    int kick;

    public MixDesk(Score score, SoundClip clip)
    {
        this.score = score;
        this.clip = clip;
        blockBeats = BLOCK * score.Bpm / 60 / clip.Rate;
        warmUp = score.Loops ? Math.Min(clip.Frames, 4 * clip.Rate) / BLOCK * BLOCK : 0;
        players = score.Tracks.Select(track => new TrackPlayer(score, track, clip.Rate, warmUp)).ToArray();
        kicks = score.Beats(Role.Kick).Select(beat => (int)(score.MsAt(beat) * clip.Rate / 1000)).ToArray();
        echo = new Echo(Math.Max(0.03f, score.Room.EchoBeats * 60 / score.Bpm), score.Room.EchoFeedback, clip.Rate);
        reverb = new Reverb(score.Room.ReverbSeconds, clip.Rate);
        limiter = new Limiter(clip.Left, clip.Right, MathF.Pow(10, score.Room.Trim / 20), clip.Rate);
    }

    public void Run()
    {
        for (var at = -warmUp; at < clip.Frames; at += BLOCK)
        {
            mix(at);
            if (at < 0) continue;
            var count = Math.Min(BLOCK, clip.Frames - at);
            mixLeft.AsSpan(0, count).CopyTo(clip.Left.AsSpan(at));
            mixRight.AsSpan(0, count).CopyTo(clip.Right.AsSpan(at));
            clip.ReadyFrames = limiter.Run(at + count, at + count == clip.Frames);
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
        var beat = (float)((at * 1000.0 / clip.Rate - score.OffsetMs) * score.Bpm / 60000);
        for (var i = 0; i < players.Length; i++)
        {
            if (!players[i].Play(at, left, right)) continue;
            players[i].Filter(left, right, beat);
            var mix = score.Tracks[i].Mix;
            var from = MathF.Pow(10, (mix.Volume + players[i].At(Knob.Volume, beat, 0)) / 20);
            var to = MathF.Pow(10, (mix.Volume + players[i].At(Knob.Volume, beat + blockBeats, 0)) / 20);
            var (toEcho, toHall) = (players[i].At(Knob.Echo, beat, mix.Echo), players[i].At(Knob.Reverb, beat, mix.Reverb));
            var (panLeft, panRight) = (MathF.Sqrt(1 - mix.Pan), MathF.Sqrt(1 + mix.Pan));
            spread(left, from * panLeft, to * panLeft, mix.Duck, mixLeft, echoLeft, toEcho, hallLeft, toHall);
            spread(right, from * panRight, to * panRight, mix.Duck, mixRight, echoRight, toEcho, hallRight, toHall);
        }
        echo.Run(echoLeft, echoRight, mixLeft, mixRight);
        for (var i = 0; i < BLOCK; i++)
        {
            hallLeft[i] += echoLeft[i] * 0.3f;
            hallRight[i] += echoRight[i] * 0.3f;
        }
        reverb.Run(hallLeft, hallRight, mixLeft, mixRight);
    }

    void spread(float[] samples, float from, float to, float duck, float[] mix, float[] echo, float toEcho, float[] hall, float toHall)
    {
        var slope = (to - from) / BLOCK;
        for (var i = 0; i < BLOCK; i += Vector<float>.Count)
        {
            var gain = (Vector<float>.One - new Vector<float>(pressed, i) * duck) * (from + slope * i);
            var value = new Vector<float>(samples, i) * gain;
            (new Vector<float>(mix, i) + value).CopyTo(mix, i);
            (new Vector<float>(echo, i) + value * toEcho).CopyTo(echo, i);
            (new Vector<float>(hall, i) + value * toHall).CopyTo(hall, i);
        }
    }

    /// <summary>How far the kick presses the others down: at once when it strikes, then they rise again.</summary>
    void duck(int at)
    {
        var length = score.Room.DuckBeats * 60 / score.Bpm * clip.Rate;
        for (var i = 0; i < BLOCK; i++)
        {
            while (kick < kicks.Length && kicks[kick] <= at + i + 96) kick++;
            if (kick == 0)
            {
                pressed[i] = 0;
                continue;
            }
            var since = at + i + 96 - kicks[kick - 1];
            var x = (since - 96) / length;
            pressed[i] = since < 96 ? since / 96f : x >= 1 ? 0 : (1 - x) * (1 - x) * (1 + 2 * x);
        }
    }
}
