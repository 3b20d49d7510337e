using System.Text;

namespace Qvx.Engine;

/// <summary>Nothing is wrong with the game: its message says what the machine lacks, and what to do.</summary>
public sealed class CannotStartException(string message) : Exception(message);

/// <summary>Keeps what is known about a crash in a file, and tells the player where.</summary>
public static class CrashReport
{
    const string NAME = "crash.txt";

    /// <summary>What the player reads above the place of the report, in their language.</summary>
    public static Func<string> Message { get; set; } = () => "The game had to stop. What is known about it:";

    /// <summary>Runs the program; the result is its exit code.</summary>
    public static int Guard(Action program)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Write(e.ExceptionObject);
        try
        {
            program();
            return 0;
        }
        catch (CannotStartException e)
        {
            Log.Error(e.Message);
            // such boxes do not break lines themselves
            MessageBox.Complain(e.Message.Replace(". ", ".\n").Replace("。", "。\n"));
            return 1;
        }
        catch (Exception e)
        {
            Write(e);
            MessageBox.Complain($"{Message()}\n{Storage.Player.PathOf(NAME)}");
            return 1;
        }
    }

    public static void Write(object exception)
    {
        var lines = Log.Recent.Select(entry => $"{entry.Level}: {entry.Text}");
        var report = $"{exception}\n\n{Environment.OSVersion}, .NET {Environment.Version}\n\n{string.Join('\n', lines)}\n";
        try
        {
            Storage.Player.Write(NAME, Encoding.UTF8.GetBytes(report));
            Log.Error($"The game has crashed. What is known about it: {Storage.Player.PathOf(NAME)}\n{exception}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The game has crashed, and no report could be written ({e.Message})\n{exception}");
        }
    }
}
