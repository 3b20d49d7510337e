/*
 * Plays a script of phrases on one to five machines and turns the outcome into an exit code. Run
 * makes the machines, gives the phrases one by one to run, and stops at the first error. run
 * starts a phrase on the machines it names and calls step until none of these is busy. step moves
 * all machines on, waits for them, and then lets the cable carry. The two "expect" phrases start
 * nothing, but compare what the machines tell.
 */
namespace Qvx.Studio;

/// <summary>Steers several machines from one script. After every step they wait for each other, so every run is the same.</summary>
sealed class MachineRoom(string[] arguments)
{
    /// <summary>Four play, and one finds no place.</summary>
    const int MOST = 5;

    readonly Cable cable = new(MOST, arguments.option("--line") ?? "");
    // the graphics library does not draw for two at once
    readonly bool takesTurns = arguments.option("--shots") != null;
    Machine[] machines = [];

    public IReadOnlyList<Machine> Machines => machines;
    public int Steps { get; private set; }

    /// <summary>
    /// Gives 0 without an error and 1 with one. Every machine reports before the first is disposed,
    /// after a failed script too.
    /// </summary>
    public int Run(IEnumerable<string> phrases, TextWriter output)
    {
        string? error = null;
        try
        {
            // Four machines without "--machines"; 0 becomes 1, and 9 becomes 5. Their numbers
            // begin at 1.
            var number = Math.Clamp(arguments.number("--machines", MOST - 1), 1, MOST);
            machines = [.. Enumerable.Range(1, number).Select(i => new Machine(i, arguments, cable.SenderOf(i)))];
            foreach (var phrase in phrases)
                if ((error = run(phrase)) != null)
                    break;
            for (var i = arguments.number("--seconds", 0) * Host.STEPS_A_SECOND; i > 0 && error == null; i--) step();
        }
        catch (DriveException e)
        {
            error = e.Message;
        }
        if (error != null) output.WriteLine(error);
        foreach (var machine in machines) output.WriteLine($"machine{machine.Number}: {machine.Report()}");
        foreach (var machine in machines) machine.Dispose();
        return error == null ? 0 : 1;
    }

    /// <summary>
    /// Null means that the script can go on. "machine2 cut" goes to the second machine as "cut"; a
    /// phrase whose first word names no machine goes to all of them as it stands.
    /// </summary>
    string? run(string phrase)
    {
        var words = phrase.Split(' ', 2);
        if (phrase == "expect same results") return compare();
        if (phrase == "expect same stage") return LastMoments.Compare(machines.Select(machine => machine.Stage));
        var who = words[0] == "all" ? machines : machines.Where(machine => "machine" + machine.Number == words[0]).ToArray();
        if (who.Length == 0) who = machines;
        else phrase = words.Length > 1 ? words[1] : "";
        foreach (var machine in who)
            switch (phrase)
            {
                case "cut": cable.Cut(machine.Number, machine.Number); break;
                // The last character is the number of the other end, so "cut machine3" gives 3.
                // One digit is enough for at most five machines.
                case var cut when cut.StartsWith("cut machine", StringComparison.Ordinal): cable.Cut(machine.Number, cut[^1] - '0'); break;
                case "mend": cable.Mend(machine.Number); break;
                // Begin gets the phrase with names of machines replaced by their codes, word by
                // word, where there is a code already. The loop below then steps until the phrase
                // is done.
                default: machine.Begin(string.Join(' ', phrase.Split(' ').Select(codeFor))); break;
            }
        while (who.Any(machine => machine.IsBusy)) step();
        // Looks at all machines and not only at those addressed, since an error may show in one
        // that merely stood by. The lowest number is told first.
        return machines.FirstOrDefault(machine => machine.Error != null) is { } stuck ? $"machine{stuck.Number}: {stuck.Error}" : null;
    }

    /// <summary>"machine1" in a command line stands for the code of its room.</summary>
    string codeFor(string word) => machines.FirstOrDefault(machine => "machine" + machine.Number == word)?.Code is { Length: > 0 } code ? code : word;

    /// <summary>
    /// When taking turns, a machine ends its step before the next one begins; otherwise all begin,
    /// and then all are waited for.
    /// </summary>
    void step()
    {
        Steps++;
        foreach (var machine in machines)
        {
            machine.Go();
            if (takesTurns) machine.WaitForStep();
        }
        if (!takesTurns)
            foreach (var machine in machines)
                machine.WaitForStep();
        // Carried only after the last machine has ended its step, so what arrives does not hang on
        // which was faster.
        cable.Carry(machines);
    }

    /// <summary>One alone can win these.</summary>
    static readonly string[] ALONE = ["ribbon_First_Blood", "ribbon_First", "ribbon_Sole_Survivor", "ribbon_Only_Dead"];

    static bool isImpossible(string song)
    {
        // Cuts the text into words, so that "ribbon_First" is not found within
        // "ribbon_First_Blood". A ribbon won by two players stands here twice, which is impossible
        // for those in ALONE.
        var won = song.Split(' ', ':', '+').Where(word => word == "ribbon_StrongFinish" || ALONE.Contains(word)).ToArray();
        return won.Any(ribbon => ALONE.Contains(ribbon) && won.Count(other => other == ribbon) > 1)
            || won.Contains("ribbon_StrongFinish") && (won.Contains("ribbon_Sole_Survivor") || won.Contains("ribbon_Only_Dead"))
            || song.Contains("ribbon_Dream_Team") && (song.Contains("ribbon_rankB") || song.Contains("ribbon_rankC"));
    }

    /// <summary>
    /// Machines without results are left out, but at least one must have some: none at all counts
    /// as a difference too.
    /// </summary>
    string? compare()
    {
        var results = machines.Select(machine => machine.Results()).OfType<string>().Distinct().ToArray();
        if (results.Length != 1) return "The results differ:\n" + string.Join('\n', results);
        // All are equal here, so looking at the first is enough. Its songs are parted by "; ".
        return results[0].Split("; ").FirstOrDefault(isImpossible) is { } song ? "Not all of this can be true:\n" + song : null;
    }
}
