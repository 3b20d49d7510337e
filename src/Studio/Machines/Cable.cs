namespace Qvx.Studio;

/// <summary>Carries letters between the machines as late, as unevenly and as carelessly as the script says, the same way in every run.</summary>
sealed class Cable
{
    const double STEP_MS = 1000.0 / Host.STEPS_A_SECOND, GIVEN_UP_MS = 4500;

    readonly record struct Letter(int From, int To, byte[] Bytes, bool MustArrive);

    readonly int delay, jitter, loss;
    readonly Random random = new(1);
    /// <summary>Each machine writes into its own.</summary>
    readonly List<Letter>[] posted;
    readonly PriorityQueue<Letter, (double At, long Order)> onTheWay = new();
    readonly Dictionary<(int, int, bool), double> lastArrival = [];
    /// <summary>Both ends; a machine with itself is cut off from all.</summary>
    readonly HashSet<(int, int)> cut = [];
    readonly Dictionary<int, double> cutAt = [];
    /// <summary>What must arrive is sent again until the line is given up.</summary>
    readonly List<(Letter Letter, long Order)> held = [];
    long order;

    /// <summary>"delay 75, jitter 30, loss 5": milliseconds, and of a hundred letters</summary>
    public Cable(int machines, string quality)
    {
        posted = [.. Enumerable.Range(0, machines + 1).Select(_ => new List<Letter>())];
        var words = wordsOf(quality);
        (delay, jitter, loss) = (words.number("delay", 0), words.number("jitter", 0), words.number("loss", 0));
    }

    static string[] wordsOf(string quality) => quality.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>"twins 2": so many machines have the same address, each in a home of its own.</summary>
    public static int TwinsOf(string quality) => wordsOf(quality).number("twins", 0);

    /// <summary>"towns omms": a letter for each machine, see <see cref="TestLine.Town"/>. Null when all are near by.</summary>
    public static char? TownOf(string quality, int machine) =>
        wordsOf(quality).SkipWhile(word => word != "towns").Skip(1).FirstOrDefault() is { } towns && machine <= towns.Length ? towns[machine - 1] : null;

    public double Now { get; private set; }

    public Action<int, byte[], bool> SenderOf(int machine) => (to, bytes, mustArrive) => posted[machine].Add(new(machine, to, bytes, mustArrive));

    public void Cut(int machine, int other)
    {
        cut.Add((machine, other));
        cutAt[machine] = Now;
    }

    public void Mend(int machine)
    {
        cut.RemoveWhere(ends => ends.Item1 == machine);
        var free = held.FindAll(late => !isCut(late.Letter));
        held.RemoveAll(free.Contains);
        if (Now - cutAt.GetValueOrDefault(machine) < GIVEN_UP_MS)
            foreach (var (letter, _) in free.OrderBy(late => late.Order)) send(letter);
    }

    bool isCut(Letter letter) => cut.Count > 0 && (cut.Contains((letter.From, letter.From)) || cut.Contains((letter.To, letter.To))
        || cut.Contains((letter.From, letter.To)) || cut.Contains((letter.To, letter.From)));

    /// <summary>Between two steps, while every machine waits.</summary>
    public void Carry(Machine[] machines)
    {
        Now += STEP_MS;
        foreach (var letters in posted)
        {
            foreach (var letter in letters)
                for (var to = 1; to <= machines.Length; to++)
                    if (to != letter.From && (letter.To == 0 || letter.To == to))
                        send(letter with { To = to });
            letters.Clear();
        }
        foreach (var machine in machines) machine.Tick(Now);
        while (onTheWay.TryPeek(out var letter, out var due) && due.At <= Now)
        {
            onTheWay.Dequeue();
            if (isCut(letter)) hold(letter, due.Order);
            else machines[letter.To - 1].Receive(letter.Bytes);
        }
    }

    void hold(Letter letter, long number)
    {
        if (letter.MustArrive) held.Add((letter, number));
    }

    void send(Letter letter)
    {
        if (isCut(letter))
        {
            hold(letter, order++);
            return;
        }
        var at = Now + delay + random.NextDouble() * jitter;
        while (random.Next(100) < loss)
        {
            if (!letter.MustArrive) return;
            // it is missed, and sent again
            at += 2 * delay + jitter;
        }
        var way = (letter.From, letter.To, letter.MustArrive);
        lastArrival[way] = at = Math.Max(at, lastArrival.GetValueOrDefault(way));
        onTheWay.Enqueue(letter, (at, order++));
    }
}
