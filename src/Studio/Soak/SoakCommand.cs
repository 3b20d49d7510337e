/*
 * Plays until the wanted hours are reached or too many faults have come, and returns 1 if there
 * was any fault, otherwise 0. Alone, it starts a new Driver for each evening and feeds it phrases
 * from one Walker, whose memory lasts through the run. With --machines a SoakRoom plays instead.
 * Both ways end in tell when something fails, which writes script to a file called name, so these
 * two have to be set before it is called.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Plays for hours by itself, through everything that there is. What goes wrong becomes a script that shows it again.</summary>
sealed class SoakCommand
{
    const int MOST_FAULTS = 50, EVENINGS = 5, LONGEST = 15 * 60 * Host.STEPS_A_SECOND, STANDSTILL = 2 * 60 * Host.STEPS_A_SECOND, PHRASE_MS = 60_000;

    readonly string folder;
    /// <summary>Steps; many kinds of people come by also in a short time.</summary>
    readonly int evening;
    /// <summary>"--shots DIR --every MS": pictures of every evening.</summary>
    readonly string? shots, every;
    readonly Diary diary = new();
    readonly Walker walker;
    readonly List<string> script = [];
    string name = "";
    /// <summary>Of the last evening; the same in every run with the same seed.</summary>
    object? checksum;
    int faults;

    SoakCommand(string[] args, int seed, double hours)
    {
        // One hour gives five evenings of 12 minutes; two hours would give 24 minutes each, which
        // is cut to 15.
        evening = Math.Min(LONGEST, (int)(hours * 3600 * Host.STEPS_A_SECOND / EVENINGS));
        folder = args.option("--out") ?? "soak";
        (shots, every) = (args.option("--shots"), args.option("--every") ?? "60000");
        walker = new Walker(seed);
    }

    public static int run(string[] args)
    {
        var seed = args.number("--seed", 1);
        var hours = double.TryParse(args.option("--hours"), CultureInfo.InvariantCulture, out var wanted) ? wanted : 1;
        var soak = new SoakCommand(args, seed, hours);
        var usual = Log.Threshold;
        Log.Threshold = LogLevel.Error;
        if (args.Contains("--machines")) soak.playOnline(args, seed, hours);
        else
        {
            // These hours are steps played, not time on the clock. The number in the title keeps
            // the files of the evenings apart.
            for (var i = 0; soak.diary.Hours < hours && soak.faults < MOST_FAULTS; i++) soak.play($"{seed}-{i}");
            Console.WriteLine(soak.diary.Report());
        }
        Log.Threshold = usual;
        Console.WriteLine($"{soak.faults} faults, checksum {soak.checksum}");
        return soak.faults == 0 ? 0 : 1;
    }

    void play(string title)
    {
        name = title;
        var line = walker.Begin();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{diary.Hours:0.0} h, {name}: {line}"));
        script.Clear();
        // The first line holds the start options. The picture options go to the driver only and
        // are not in the script.
        script.Add(line);
        string? error = null;
        // Once error is set it stays, so the first one logged is told. The loop notices it after
        // the phrase is done.
        void note(LogLevel level, string text) => error ??= level == LogLevel.Error ? text : null;
        Log.Written += note;
        Log.Written += diary.Hear;
        // what never comes back must not take its script with it
        using var watch = new Timer(_ =>
        {
            // This runs on a thread of the timer while the phrase still hangs on its own, so only
            // leaving the process ends it.
            tell("never comes back from: " + script[^1]);
            Environment.Exit(1);
        });
        try
        {
            using var driver = new Driver(DriveCommand.OptionsOf([.. line.Split(' '), .. pictures()]));
            driver.Stepped = diary.Look;
            var (news, since) = ("", 0);
            while (driver.Witness.Steps < evening && error == null)
            {
                // Written down before it is done, so a phrase that throws is the last line of its
                // script.
                script.Add(walker.Next(driver, driver.Witness.Steps - since));
                // Armed anew for each phrase and without repeat: the 60 seconds on the clock are
                // for one phrase, not for the evening.
                watch.Change(PHRASE_MS, Timeout.Infinite);
                driver.Do(script[^1]);
                if (diary.News != news) (news, since) = (diary.News, driver.Witness.Steps);
                else if (driver.Witness.Steps - since > STANDSTILL) error ??= "nothing new for two minutes: " + news;
            }
            // Not reached when something throws; checksum then keeps the value of an earlier
            // evening.
            checksum = driver.Witness.Report()["checksum"];
        }
        catch (Exception e)
        {
            error = e.ToString();
        }
        // If these stayed, Hear would be called twice for each warning of the next evening.
        Log.Written -= note;
        Log.Written -= diary.Hear;
        if (error != null) tell(error);
        // The driver is disposed by now, at the end of the try block, so memory is measured after
        // the evening has been closed.
        diary.Measure();
    }

    string[] pictures() => shots == null ? [] : ["--shots", Path.Combine(shots, name), "--every", every!];

    void playOnline(string[] args, int seed, double hours)
    {
        name = $"{seed}-online";
        var (machines, quality) = (args.option("--machines")!, args.option("--line") ?? "delay 75, jitter 30, loss 5");
        var room = new SoakRoom(["--machines", machines, "--line", quality], seed);
        room.Play(hours);
        script.Add($"--machines {machines} --line \"{quality}\"");
        script.AddRange(room.Script);
        if (room.Fault != null) tell(room.Fault);
        Console.WriteLine(room.Diary);
    }

    void tell(string why)
    {
        faults++;
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, name);
        File.WriteAllLines(file + ".txt", script);
        Console.WriteLine($"{name}: {why}\n    drive --script {file}.txt --shots {file}");
    }
}
