namespace Qvx.Engine;

/// <summary>Tells how many steps are due, from the time that really passed.</summary>
sealed class StepPacer
{
    public const int MOST = 5;
    const double SLACK = 0.2;
    /// <summary>A monitor of 59 or 61 pictures a second still shows each step once. Whoever is slower must not fall behind the music.</summary>
    const double FORGIVEN = 0.0175;

    /// <summary>Time passed and not yet played, in steps.</summary>
    double owed;

    /// <summary>
    /// Where a picture of the monitor lasts about as long as a step, each picture gets exactly one:
    /// small differences are forgiven bit by bit instead of saved up to a visible jerk.
    /// </summary>
    public int Take(double seconds, bool isMonitorInStep)
    {
        var passed = seconds * Host.STEPS_A_SECOND;
        owed += passed;
        var due = (int)Math.Floor(owed + 0.5);
        if (due > MOST)
        {
            owed = 0;
            return MOST;
        }
        owed -= due;
        if (isMonitorInStep && passed is > 1 - SLACK and < 1 + SLACK) owed -= Math.Clamp(owed, -FORGIVEN, FORGIVEN);
        return due;
    }

    /// <summary>Seconds until the next step is due.</summary>
    public double Wait => Math.Max(0, (0.5 - owed) / Host.STEPS_A_SECOND);
}
