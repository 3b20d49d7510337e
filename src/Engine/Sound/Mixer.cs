using System.Diagnostics;

namespace Qvx.Engine;

/// <summary>Adds up every playing voice for the sound device. Without a device time passes all the same.</summary>
public static class Mixer
{
    public const int RATE = 48000;
    /// <summary>Frames mixed at once: 10 ms.</summary>
    public const int BLOCK = 480;
    /// <summary>Above this the sum is bent instead of cut.</summary>
    const float KNEE = 0.85f;
    /// <summary>Seconds after which the other side stands still: the game without a step, the device when it asks for nothing.</summary>
    const double LONGEST_WAIT = 0.25;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = new(64), mixing = new(64);
    static long lastStep, lastAsk, enoughUntil;
    static bool isHeld, isFillingUp;

    public static int Voices
    {
        get { lock (gate) return voices.Count; }
    }

    /// <summary>Moves the clock of every voice by one step.</summary>
    public static void Advance() => Advance(SoundDevice.IsThere ? Stopwatch.GetTimestamp() : 0);

    /// <param name="now">0 when there is no device.</param>
    internal static void Advance(long now)
    {
        lock (gate)
        {
            if (isHeld) resume();
            isHeld = false;
            lastStep = now;
            var isHeard = now != 0 && !isLongAgo(lastAsk, now);
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                voices[i].Advance(isHeard, now);
                if (!isHeard && !voices[i].IsPlaying) voices.RemoveAt(i);
            }
        }
    }

    /// <summary>The same in silence, for steps that come faster than time: what still plays afterwards is heard again with the next usual one.</summary>
    public static void Skip()
    {
        lock (gate)
        {
            isHeld = true;
            foreach (var voice in voices) voice.Advance(false, 0);
            if (!SoundDevice.IsThere) voices.RemoveAll(voice => !voice.IsPlaying);
        }
    }

    static void resume()
    {
        foreach (var voice in voices) voice.Resume();
    }

    /// <summary>The game stands still: silence until its next step. It comes by itself when steps fail to.</summary>
    public static void Hold()
    {
        lock (gate) isHeld = true;
    }

    /// <summary>Forgets every voice, for tests.</summary>
    public static void Reset()
    {
        lock (gate)
        {
            voices.Clear();
            isHeld = isFillingUp = false;
            lastStep = lastAsk = 0;
        }
    }

    internal static void Add(Voice voice)
    {
        lock (gate)
        {
            if (!voices.Contains(voice)) voices.Add(voice);
        }
    }

    /// <summary>The device asks for some blocks. The song has not waited for one that stood still, and what that fills up with at once takes no time.</summary>
    internal static void BeginAsk(long now, int frames)
    {
        lock (gate)
        {
            var isBack = lastAsk != 0 && isLongAgo(lastAsk, now);
            if (isBack) resume();
            isFillingUp = isBack || isFillingUp && now < enoughUntil;
            (lastAsk, enoughUntil) = (now, now + Ticks(frames / 2));
        }
    }

    /// <summary>The next stretch of left and right in turn.</summary>
    public static void Mix(Span<float> stereo) => Mix(stereo, Stopwatch.GetTimestamp());

    internal static void Mix(Span<float> stereo, long now)
    {
        stereo.Clear();
        bool isSilent;
        lock (gate)
        {
            isHeld |= lastStep != 0 && isLongAgo(lastStep, now);
            isSilent = isHeld || isFillingUp;
            mixing.AddRange(voices);
        }
        foreach (var voice in mixing)
            if (!voice.Mix(stereo, now, isSilent)) drop(voice);
        mixing.Clear();
        foreach (ref var sample in stereo)
            if (MathF.Abs(sample) > KNEE) sample = bend(sample);
    }

    static bool isLongAgo(long time, long now) => Stopwatch.GetElapsedTime(time, now).TotalSeconds > LONGEST_WAIT;
    internal static long Ticks(int frames) => frames * Stopwatch.Frequency / RATE;

    static void drop(Voice voice)
    {
        lock (gate)
        {
            if (!voice.IsPlaying) voices.Remove(voice);
        }
    }

    static float bend(float sample) =>
        MathF.CopySign(KNEE + (1 - KNEE) * MathF.Tanh((MathF.Abs(sample) - KNEE) / (1 - KNEE)), sample);
}
