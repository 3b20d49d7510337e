using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Qvx.Engine;

/// <summary>Adds up every playing voice and hands the sum to the sound device. Without a device time passes all the same.</summary>
public static unsafe class Mixer
{
    public const int RATE = 48000;
    /// <summary>Frames asked of the device at once: 10 ms.</summary>
    const int BLOCK = 480;
    /// <summary>Above this the sum is bent instead of cut.</summary>
    const float KNEE = 0.85f;
    /// <summary>Seconds without a step after which the game stands still, and its sound with it.</summary>
    const double LONGEST_WAIT = 0.25;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = new(64), mixing = new(64);
    static readonly float[] block = new float[BLOCK * 2];
    static SDL_AudioStream* stream;
    static long lastStep;
    static bool isHeld;

    public static bool HasDevice => stream != null;
    public static int Voices
    {
        get { lock (gate) return voices.Count; }
    }

    public static void Open()
    {
        if (HasDevice) return;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, BLOCK.ToString());
        var format = new SDL_AudioSpec { channels = 2, format = SDL_AudioFormat.SDL_AUDIO_F32LE, freq = RATE };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &fill, 0);
        if (HasDevice) SDL_ResumeAudioStreamDevice(stream);
        else Log.Tell("Playing without sound: " + SDL_GetError());
    }

    public static void Close()
    {
        if (HasDevice) SDL_DestroyAudioStream(stream);
        stream = null;
    }

    /// <summary>Moves the clock of every voice by one step.</summary>
    public static void Advance()
    {
        var now = HasDevice ? Stopwatch.GetTimestamp() : 0;
        lock (gate)
        {
            if (isHeld) goOn();
            lastStep = now;
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                voices[i].Advance(HasDevice, now);
                if (!HasDevice && !voices[i].IsPlaying) voices.RemoveAt(i);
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
            if (!HasDevice) voices.RemoveAll(voice => !voice.IsPlaying);
        }
    }

    static void goOn()
    {
        isHeld = false;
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
            isHeld = false;
            lastStep = 0;
        }
    }

    internal static void Add(Voice voice)
    {
        lock (gate)
        {
            if (!voices.Contains(voice)) voices.Add(voice);
        }
    }

    /// <summary>The next stretch of left and right in turn.</summary>
    public static void Mix(Span<float> stereo)
    {
        stereo.Clear();
        var now = Stopwatch.GetTimestamp();
        bool isSilent;
        lock (gate)
        {
            isHeld |= lastStep != 0 && Stopwatch.GetElapsedTime(lastStep, now).TotalSeconds > LONGEST_WAIT;
            isSilent = isHeld;
            mixing.AddRange(voices);
        }
        foreach (var voice in mixing)
            if (!voice.Mix(stereo, now, isSilent)) drop(voice);
        mixing.Clear();
        foreach (ref var sample in stereo)
            if (MathF.Abs(sample) > KNEE) sample = bend(sample);
    }

    static void drop(Voice voice)
    {
        lock (gate)
        {
            if (!voice.IsPlaying) voices.Remove(voice);
        }
    }

    static float bend(float sample) =>
        MathF.CopySign(KNEE + (1 - KNEE) * MathF.Tanh((MathF.Abs(sample) - KNEE) / (1 - KNEE)), sample);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void fill(nint user, SDL_AudioStream* to, int bytes, int total)
    {
        for (var frames = bytes / 8; frames > 0; frames -= BLOCK)
        {
            var part = block.AsSpan(0, Math.Min(frames, BLOCK) * 2);
            Mix(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(to, (nint)samples, part.Length * sizeof(float));
        }
    }
}
