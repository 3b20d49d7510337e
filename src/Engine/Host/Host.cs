using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using SDL;

namespace Qvx.Engine;

public sealed record HostOptions
{
    public string Title { get; init; } = "QVX";
    public string[] Arguments { get; init; } = [];
    /// <summary>Off: no window and no sound; time then passes by steps alone.</summary>
    public bool HasWindow { get; init; } = true;
    /// <summary>Draws for pictures alone; nobody sees a window, and no display is needed.</summary>
    public bool IsOffscreen { get; init; }
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;
    public bool IsFullScreen { get; init; }
    public int Monitor { get; init; }
    /// <summary>Opens as it was left the last time.</summary>
    public bool IsRemembered { get; init; }
}

/// <summary>Runs the game: fixed steps of 1/60 s, then one picture.</summary>
public sealed class Host : IDisposable
{
    public const int STEPS_A_SECOND = 60;

    /// <summary>Whoever holds up the end for longer has got stuck.</summary>
    const double LONGEST_GOODBYE = 10;

    const int BETWEEN_LOOKS_MS = 20;

    readonly StepPacer pacer = new();
    long quitAt;

    public Host(HostOptions options)
    {
        Memory.Prepare();
        Arguments = options.Arguments;
        Window = options.HasWindow ? new Window(options) : null;
        Canvas = new Canvas(Window == null ? null : new GlyphPages(Window.Gl));
        Atlases = new AtlasPages(Window?.Gl);
        fitToWindow();
        if (options is { HasWindow: true, IsOffscreen: false }) SoundDevice.Open();
    }

    public IReadOnlyList<string> Arguments { get; }
    /// <summary>Null when the host runs without one.</summary>
    public Window? Window { get; }
    public Canvas Canvas { get; }
    public AtlasPages Atlases { get; }

    /// <summary>Called for every 1/60 s of play.</summary>
    public Action? Step { get; set; }
    /// <summary>Called once for every picture shown, after its steps.</summary>
    public Action? Frame { get; set; }
    /// <summary>Asked each frame after a request to quit; the host stays until it says yes, for example while a save is written.</summary>
    public Func<bool>? MayQuit { get; set; }
    /// <summary>Asked while the player is in another window; nothing steps then, unless somebody says no.</summary>
    public Func<bool>? MayStandStill { get; set; }

    /// <summary>Asked likewise. At a party others play on with their pads meanwhile.</summary>
    public Func<bool>? PlaysBehind { get; set; }

    /// <summary>Runs until somebody quits.</summary>
    public void Run()
    {
        // a collection must not cost a picture
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        // the system asks politely first, for example when the player logs out
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, quitFor);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, quitFor);
        long last = Stopwatch.GetTimestamp(), shown = last;
        while (!IsOver())
        {
            handleEvents();
            var now = Stopwatch.GetTimestamp();
            var due = pacer.Take(Stopwatch.GetElapsedTime(last, now).TotalSeconds, isMonitorInStep());
            last = now;
            if (standsStill())
            {
                Mixer.Hold();
                show();
                SDL3.SDL_Delay(BETWEEN_LOOKS_MS);
                continue;
            }
            for (var i = 0; i < due; i++) step();
            if (due > 0)
            {
                show();
                EngineTime.Show(Stopwatch.GetElapsedTime(shown).TotalSeconds);
                shown = Stopwatch.GetTimestamp();
            }
            else SDL3.SDL_DelayPrecise((ulong)(pacer.Wait * 1e9));
        }
    }

    /// <summary>Runs steps as fast as the machine can. Pictures that were asked for are there on the next step, so every run is the same.</summary>
    public void RunSteps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (!Canvas.IsKept) Atlases.Finish();
            Step?.Invoke();
            EngineTime.Show(EngineTime.STEP);
        }
    }

    /// <summary>One picture, for whoever takes the steps by hand.</summary>
    public void ShowNow()
    {
        handleEvents();
        show();
    }

    public void Quit()
    {
        if (quitAt == 0) quitAt = Stopwatch.GetTimestamp();
    }

    public void Dispose()
    {
        SoundDevice.Close();
        Atlases.Close();
        Window?.Dispose();
    }

    void quitFor(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Quit();
    }

    void step()
    {
        // a picture that stays needs its pixels where they are
        if (!Canvas.IsKept) Atlases.Update();
        Step?.Invoke();
    }

    void show()
    {
        Frame?.Invoke();
        if (Window is { IsMinimised: false }) Window.Show(Canvas);
    }

    unsafe void handleEvents()
    {
        if (Window == null) return;
        SDL_Event e;
        while (SDL3.SDL_PollEvent(&e))
        {
            if (e.Type == SDL_EventType.SDL_EVENT_QUIT) Quit();
            Window.Handle(e);
            Input.Handle(e, Window);
            SoundDevice.Handle(e);
        }
        SoundDevice.Watch();
        fitToWindow();
    }

    void fitToWindow()
    {
        if (Window != null) Canvas.Scale = Atlases.Scale = Window.Scale;
    }

    // who wants to quit must get to the end of what is being saved
    bool standsStill() => quitAt == 0 && Window is { IsLeft: true } && !playsBehind() && MayStandStill?.Invoke() != false;

    bool playsBehind()
    {
        var plays = PlaysBehind?.Invoke() == true;
        Input.HearPadsBehind(plays);
        return plays;
    }

    bool isMonitorInStep() => Window is { IsVSync: true, RefreshRate: > STEPS_A_SECOND - 1 and < STEPS_A_SECOND + 1 };

    /// <summary>Somebody has quit, and nobody has anything left to do.</summary>
    public bool IsOver()
    {
        if (quitAt == 0) return false;
        if (MayQuit?.Invoke() != false) return true;
        if (Stopwatch.GetElapsedTime(quitAt).TotalSeconds < LONGEST_GOODBYE) return false;
        Log.Warn("Quitting although somebody asked to wait");
        return true;
    }
}
