/*
 * Builds one machine within its own assemblies and hands back a table of delegates, by name,
 * through which it is steered from outside. Open makes the link, driver, walker and diary, and the
 * closures in the table share them along with the first error that was logged. Entries that read
 * the running game ask driver.IsOpen first, and otherwise answer null, an empty text or "closed".
 * "do" and "idle" go through attempt, so that a failure comes back as text.
 */
namespace Qvx.Studio;

/// <summary>
/// The only way into a machine. It has assemblies of its own, and so statics of its own; nothing but the types of .NET can cross.
/// </summary>
static class MachineDoor
{
    public static Dictionary<string, Delegate> Open(int number, string[] arguments, Action takeTurns, Action<int, byte[], bool> send)
    {
        Log.Threshold = LogLevel.Error;
        var link = new MachineLink(number, arguments.option("--line") ?? "", takeTurns, send);
        var options = DriveCommand.OptionsOf(arguments);
        // Shots of each machine go to a folder of their own, such as "machine2" below the given
        // one, so that equal names do not collide.
        var driver = new Driver(options with { Link = link, Shots = options.Shots == null ? null : Path.Combine(options.Shots, "machine" + number) });
        // whoever plays here by itself, and what it sees
        var (walker, diary) = (new Walker(arguments.number("--seed", 1) * 10 + number), new Diary());
        string? error = null;
        // Keeps the first error alone: once error is set, ??= leaves it, and lesser levels only
        // put null where null was.
        Log.Written += (level, text) => error ??= level == LogLevel.Error ? text : null;
        if (arguments.Contains("--soak")) driver.Stepped = diary.Look;
        return new()
        {
            ["walk"] = new Func<int, string>(still => walker.Next(driver, still)),
            ["news"] = new Func<string>(() => diary.News),
            ["diary"] = new Func<string>(diary.Report),
            ["room"] = new Func<string?>(() => driver.IsOpen ? MultiplayerRoom.Instance?.roomData.id : null),
            ["code"] = new Func<string>(() => driver.IsOpen && MultiplayerRoom.Instance != null ? SocketMatchmaker.Instance.circle.code : ""),
            ["error"] = new Func<string?>(() => error),
            ["do"] = new Func<string, string?>(phrase =>
            {
                if (phrase.StartsWith("start", StringComparison.Ordinal)) walker.SitDown();
                return attempt(() => driver.Do(phrase));
            }),
            ["idle"] = new Func<string?>(() => attempt(driver.Idle)),
            ["tick"] = new Action<double>(link.Tick),
            ["receive"] = new Action<byte[]>(link.Receive),
            ["results"] = new Func<string?>(() => driver.IsOpen ? Witness.Results() : null),
            ["stage"] = () => driver.IsOpen ? driver.Stage.Tell() : null,
            ["report"] = new Func<string>(() => driver.IsOpen ? Json.Write(driver.Witness.Report(), indented: true) : "closed"),
            ["close"] = new Action(() =>
            {
                // The last picture needs the driver, so it comes before Dispose.
                driver.Shot("end");
                driver.Dispose();
            }),
        };
    }

    /// <summary>
    /// Null means that it went well. A DriveException gives its bare message, anything else its
    /// whole text with the stack.
    /// </summary>
    static string? attempt(Action action)
    {
        try
        {
            action();
            return null;
        }
        catch (Exception e)
        {
            return e is DriveException ? e.Message : e.ToString();
        }
    }
}
