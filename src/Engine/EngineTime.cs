namespace Qvx.Engine;

/// <summary>The game's clock: it counts fixed steps and knows nothing of the wall clock, so every run of the same game reads the same times.</summary>
public static class EngineTime
{
    public const int STEPS_PER_SECOND = 60;
    public const float STEP = 1f / STEPS_PER_SECOND;

    public static long Steps { get; private set; }

    /// <summary>Seconds since the start, at the beginning of the current step.</summary>
    public static double Now => Steps / (double)STEPS_PER_SECOND;

    /// <summary>Called by the loop before each step.</summary>
    public static void Advance() => Steps++;
    public static void Reset() => Steps = 0;
}
