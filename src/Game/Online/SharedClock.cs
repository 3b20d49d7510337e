namespace Qvx.Game;

/// <summary>Believes the quickest of the last answers: the others waited somewhere.</summary>
sealed class SharedClock
{
    const int KEPT = 8;

    readonly Queue<(double Trip, double Offset)> answers = new();

    public double offset { get; private set; }

    public void learn(double askedAt, double told, double now)
    {
        var trip = now - askedAt;
        if (trip is < 0 or > 5000) return;
        if (answers.Count == KEPT) answers.Dequeue();
        answers.Enqueue((trip, told + trip / 2 - now));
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
