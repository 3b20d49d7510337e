namespace Qvx.Game;

/// <summary>Believes the quickest of the last answers: the others waited somewhere.</summary>
public sealed class SharedClock
{
    const int KEPT = 8;
    /// <summary>Two answers can be wrong by half of their ways, and by so much more only when a clock stood still.</summary>
    const double STOOD_STILL = 100;

    readonly Queue<(double Trip, double Offset)> answers = new();

    public double offset { get; private set; }

    public void learn(double askedAt, double told, double now)
    {
        var trip = now - askedAt;
        if (trip is < 0 or > 5000) return;
        var newest = told + trip / 2 - now;
        // some machines count no time while they sleep
        if (answers.Count > 0 && Math.Abs(newest - offset) > (trip + answers.Min(answer => answer.Trip)) / 2 + STOOD_STILL) answers.Clear();
        if (answers.Count == KEPT) answers.Dequeue();
        answers.Enqueue((trip, newest));
        offset = answers.MinBy(answer => answer.Trip).Offset;
    }

    /// <summary>The next host goes on with the clock that all have; its guests ask it anew.</summary>
    public void forgetAnswers() => answers.Clear();

    public void reset()
    {
        answers.Clear();
        offset = 0;
    }
}
