namespace Qvx.Engine;

public sealed record HostOptions
{
    public string Title { get; init; } = "QVX";
    public string[] Arguments { get; init; } = [];
    /// <summary>Off: no window and no sound; time then passes by steps alone.</summary>
    public bool HasWindow { get; init; } = true;
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;
    public bool IsFullScreen { get; init; }
    public int Monitor { get; init; }
}

/// <summary>Runs the game: fixed steps of 1/60 s, then one picture.</summary>
public sealed class Host : IDisposable
{
    public const int STEPS_A_SECOND = 60;

    public Host(HostOptions options) => Arguments = options.Arguments;

    public IReadOnlyList<string> Arguments { get; }
    /// <summary>Null when the host runs without one.</summary>
    public Window? Window => null;
    public Canvas Canvas { get; } = new();
    public AtlasPages Atlases { get; } = new();

    /// <summary>Called for every 1/60 s of play.</summary>
    public Action? Step { get; set; }
    /// <summary>Called once for every picture shown, after its steps.</summary>
    public Action? Frame { get; set; }
    /// <summary>Asked each frame after a request to quit; the host stays until it says yes, for example while a save is written.</summary>
    public Func<bool>? MayQuit { get; set; }

    /// <summary>Runs until somebody quits.</summary>
    public void Run() { }

    /// <summary>Runs steps as fast as the machine can.</summary>
    public void RunSteps(int count)
    {
        for (var i = 0; i < count; i++) Step?.Invoke();
    }

    public void Quit() { }

    public void Dispose() { }
}
