using System.Diagnostics;

namespace Qvx.Engine;

/// <summary>One sound on its way through a clip. The game turns the knobs; the mixer follows with its next block.</summary>
public sealed class Voice(SoundClip clip)
{
    public const float FASTEST = 10;
    /// <summary>Seconds between clock and sound that no loop explains.</summary>
    const double OFF_BEAT = 0.05;

    /// <summary>What the mixer needs of a voice for one block.</summary>
    internal record struct Order(bool IsPlaying, bool IsLooping, bool Jumps, double From, float Speed, float Left, float Right);

    readonly Lock gate = new();
    readonly MusicClock clock = new();
    readonly VoiceMix mix = new(clip);
    float speed = 1;
    bool mustJump = true, keepsBeat;
    double leap;
    double heardTime;
    long heardAt, steppedAt;
    Fourier? fourier;
    double[] powers = [];

    public SoundClip Clip => clip;
    public bool IsPlaying { get; private set; }
    /// <summary>The clip played to its end.</summary>
    public bool HasEnded { get; private set; }
    public bool IsLooping { get; set; }
    public float Volume { get; set; } = 1;
    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set; }

    /// <summary>1 is as recorded; below 0 the sound runs backwards.</summary>
    public float Speed
    {
        get => speed;
        set => speed = float.IsFinite(value) ? Math.Clamp(value, -FASTEST, FASTEST) : speed;
    }

    /// <summary>Seconds, steady for the length of a step.</summary>
    public double Time
    {
        get => clock.Time;
        set
        {
            lock (gate)
            {
                // what is heard leaps as far as the clock does, so that a loop does not stumble
                if (!mustJump) (keepsBeat, leap) = (IsPlaying, 0);
                var before = clock.Time;
                clock.Time = Math.Clamp(value, 0, clip.Seconds);
                leap += clock.Time - before;
                mustJump = true;
            }
        }
    }

    /// <summary>Starts, or goes on from where it paused.</summary>
    public void Play()
    {
        if (IsPlaying) return;
        clip.FillRest();
        HasEnded = false;
        steppedAt = 0;
        Time = clock.Time;
        IsPlaying = true;
        Mixer.Add(this);
    }

    public void Pause() => IsPlaying = false;

    public void Stop()
    {
        Pause();
        Time = 0;
    }

    /// <summary>How loud the pitches of this moment are, low to high; the number asked for must be a power of two.</summary>
    public void GetSpectrum(Span<float> output)
    {
        if (fourier?.Size != output.Length * 2) (fourier, powers) = (new Fourier(output.Length * 2), new double[output.Length]);
        var from = (int)(clock.Time * clip.Rate);
        fourier.Powers(i => mix.Middle(from + i), powers);
        for (var i = 0; i < output.Length; i++) output[i] = (float)Math.Sqrt(powers[i]);
    }

    /// <summary>Once a step.</summary>
    internal void Advance(bool isHeard, long now)
    {
        if (!IsPlaying || !clip.HasBegun) return;
        lock (gate)
        {
            steppedAt = now;
            // nobody has heard its first moment yet
            if (isHeard && mustJump && !keepsBeat && clock.Time == 0) return;
            if (isHeard && !mustJump) clock.Step(speed, nearest(heardTime + Stopwatch.GetElapsedTime(heardAt, now).TotalSeconds * speed));
            else clock.Step(speed);
            if (clock.Time < 0) clock.Time = 0;
            else if (clock.Time >= clip.Seconds) passEnd();
        }
    }

    void passEnd()
    {
        if (IsLooping && clip.Frames > 0) clock.Time %= clip.Seconds;
        else
        {
            clock.Time = clip.Seconds;
            IsPlaying = false;
            HasEnded = true;
        }
    }

    // a loop's end and its beginning are neighbours
    double nearest(double heard)
    {
        if (!IsLooping) return heard;
        var difference = heard - clock.Time;
        return difference > clip.Seconds / 2 ? heard - clip.Seconds : difference < -clip.Seconds / 2 ? heard + clip.Seconds : heard;
    }

    /// <summary>Adds the next block; false when nothing is left to be heard. On the sound's own thread.</summary>
    internal bool Mix(Span<float> stereo, long now, bool isHeld = false)
    {
        var order = take(now, isHeld);
        var start = mix.Run(order, stereo);
        lock (gate) (heardTime, heardAt) = (start, now);
        return IsPlaying || !mix.IsSilent;
    }

    /// <summary>A jump and its stamp are one: a step may come before the block is mixed.</summary>
    internal Order take(long now, bool isHeld = false)
    {
        lock (gate)
        {
            var isHeard = IsPlaying && !isHeld && clip.HasBegun;
            var jumps = mustJump && isHeard;
            var from = jumps && keepsBeat && Math.Abs(mix.Time + leap - clock.Time) < OFF_BEAT ? Math.Max(0, mix.Time + leap) : clock.Time + sinceStep(now);
            if (jumps) (heardTime, heardAt, mustJump, keepsBeat) = (from, now, false, false);
            return new Order(isHeard, IsLooping, jumps, from, speed, Volume * Math.Min(1, 1 - Pan), Volume * Math.Min(1, 1 + Pan));
        }
    }

    // the beginning of a sound is its loudest moment, so nothing of that is left out
    double sinceStep(long now) => clock.Time == 0 || steppedAt == 0 ? 0 : Stopwatch.GetElapsedTime(steppedAt, now).TotalSeconds * speed;

    /// <summary>What is heard goes on where the game stands.</summary>
    internal void Resume()
    {
        lock (gate) (mustJump, keepsBeat) = (true, false);
    }
}
