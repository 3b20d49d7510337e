namespace Qvx.Engine;

/// <summary>
/// Where a sound is, in seconds, step by step. Sound is handed over in blocks, so what is heard moves in jerks;
/// the clock moves evenly and is drawn gently towards it.
/// </summary>
public sealed class MusicClock
{
    const double STEP = 1.0 / EngineTime.STEPS_PER_SECOND;
    /// <summary>The part of a difference that one step makes good.</summary>
    const double PULL = 0.03;
    /// <summary>A larger difference is no jerk: sound or game stood still.</summary>
    const double LOST = 0.1;

    public double Time { get; set; }

    /// <summary>Nobody hears anything: time passes by steps alone.</summary>
    public void Step(double speed) => Time += speed * STEP;

    public void Step(double speed, double heard)
    {
        var move = speed * STEP;
        var difference = heard - Time - move;
        // a beginning is no jerk either
        move += Math.Abs(difference) > LOST || Time == 0 ? difference : difference * PULL;
        // what is ahead waits, it does not turn round
        if (move * speed > 0) Time += move;
    }
}
