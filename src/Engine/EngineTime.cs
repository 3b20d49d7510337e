namespace Qvx.Engine;

/// <summary>The game's clock: it counts fixed steps and knows nothing of the wall clock, so every run of the same game reads the same times.</summary>
public static class EngineTime
{
    public const int STEPS_PER_SECOND = 60;
    public const float STEP = 1f / STEPS_PER_SECOND;

    public static long Steps { get; private set; }

    /// <summary>Seconds since the start, at the beginning of the current step.</summary>
    public static double Now => Steps / (double)STEPS_PER_SECOND;

    /// <summary>Pictures shown so far, and how long the last one was there; for developers, and never for the game itself.</summary>
    public static long Frames { get; private set; }
    public static float FrameSeconds { get; private set; } = STEP;

    /// <summary>Called by the loop before each step.</summary>
    public static void Advance() => Steps++;

    internal static void Show(double seconds) => (Frames, FrameSeconds) = (Frames + 1, (float)seconds);

    public static void Reset()
    {
        Steps = Frames = 0;
        FrameSeconds = STEP;
    }
}
