using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Qvx.Engine;

/// <summary>Plays what the mixer adds up. A device that comes later is found, and so is a sound server that starts anew.</summary>
public static unsafe class SoundDevice
{
    /// <summary>Frames asked for at once: 10 ms. On Linux a server stands between, which needs more when the machine is busy.</summary>
    static readonly int ASKED = OperatingSystem.IsLinux() ? 1024 : Mixer.BLOCK;
    /// <summary>On average more of them are heard half of that later. The clock of the music takes it along, so attacks stay on the beat.</summary>
    static readonly long LATE = Mixer.Ticks((ASKED - Mixer.BLOCK) / 2);
    /// <summary>Seconds before the next look for a sound server. Looking may cost a picture, so after a vain look the pause is twice as long.</summary>
    const double PAUSE = 1, LONGEST_PAUSE = 30;
    /// <summary>Seconds after which a device that asks for nothing may be gone.</summary>
    const double LONGEST_SILENCE = 3;

    const int LONGEST_GOODBYE_MS = 1000;

    static readonly float[] block = new float[Mixer.BLOCK * 2];
    static SDL_AudioStream* stream;
    static (string? Driver, int Devices) refused;
    static bool isInDoubt;
    static long lookedAt, askedAt;
    static double pause = PAUSE;

    /// <summary>Somebody hears the game, or will when there is a device.</summary>
    public static bool IsWanted { get; private set; }
    public static bool IsThere => stream != null;

    public static void Open()
    {
        if (IsWanted) return;
        IsWanted = true;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, ASKED.ToString());
        look();
        if (!IsThere) Log.Tell("Playing without sound: " + SDL_GetError());
    }

    /// <summary>A sound server that hangs does not hold up the end of the program.</summary>
    public static void Close()
    {
        IsWanted = false;
        if (IsThere) Task.Run(close).Wait(LONGEST_GOODBYE_MS);
    }

    internal static void Handle(in SDL_Event e)
    {
        if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED) tryToOpen();
        // another device may be about to take over, and must not be disturbed
        else if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED) (isInDoubt, lookedAt, pause) = (true, Stopwatch.GetTimestamp(), PAUSE);
        // perhaps the player has just mended it
        else if (e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED) pause = PAUSE;
    }

    /// <summary>For every picture. Elsewhere the system tells of new devices, but nobody tells of a new server.</summary>
    internal static void Watch()
    {
        if (!OperatingSystem.IsLinux() || !IsWanted || Stopwatch.GetElapsedTime(lookedAt).TotalSeconds < pause) return;
        if (IsThere && !isLost() && !isForsaken()) return;
        var wasMute = IsThere && Stopwatch.GetElapsedTime(lookedAt, Volatile.Read(ref askedAt)).TotalSeconds < LONGEST_SILENCE;
        close();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        look();
        pause = IsThere && !wasMute ? PAUSE : Math.Min(2 * pause, LONGEST_PAUSE);
    }

    static bool isLost()
    {
        if (!isInDoubt) return false;
        isInDoubt = false;
        if (isServed()) return false;
        // its server will be back; any other way to the card would shut it out
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        return true;
    }

    // of all devices that go with their server only the one in use is reported; the others stay in the list, and refuse
    static bool isServed()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        if (devices is not { Count: > 0 }) return false;
        var other = SDL_OpenAudioDevice(devices[0], null);
        if (other != 0) SDL_CloseAudioDevice(other);
        return other != 0;
    }

    // nobody tells of the end of this server
    static bool isForsaken() =>
        Stopwatch.GetElapsedTime(Volatile.Read(ref askedAt)).TotalSeconds > LONGEST_SILENCE && SDL_GetCurrentAudioDriver() == "pipewire";

    static void look()
    {
        isInDoubt = false;
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) tryToOpen();
        lookedAt = askedAt = Stopwatch.GetTimestamp();
    }

    static void tryToOpen()
    {
        if (!IsWanted || IsThere) return;
        // the same devices would refuse again, and some tell the terminal each time
        var offer = (SDL_GetCurrentAudioDriver(), countDevices());
        if (offer == refused) return;
        var format = new SDL_AudioSpec { channels = 2, format = SDL_AudioFormat.SDL_AUDIO_F32LE, freq = Mixer.RATE };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &fill, 0);
        refused = IsThere ? default : offer;
        if (IsThere) SDL_ResumeAudioStreamDevice(stream);
    }

    static void close()
    {
        if (IsThere) SDL_DestroyAudioStream(stream);
        stream = null;
    }

    static int countDevices()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices?.Count ?? 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void fill(nint user, SDL_AudioStream* to, int bytes, int total)
    {
        var now = Stopwatch.GetTimestamp();
        Volatile.Write(ref askedAt, now);
        Mixer.BeginAsk(now, bytes / 8);
        var at = now + LATE;
        for (var frames = bytes / 8; frames > 0; frames -= Mixer.BLOCK)
        {
            var part = block.AsSpan(0, Math.Min(frames, Mixer.BLOCK) * 2);
            Mixer.Mix(part, at);
            at += Mixer.Ticks(Mixer.BLOCK);
            fixed (float* samples = part) SDL_PutAudioStreamData(to, (nint)samples, part.Length * sizeof(float));
        }
    }
}
