using System.Diagnostics;

namespace Qvx.Game;

/// <summary>Lines of the log that say in which picture they were written.</summary>
public static class DebugFxUtils
{
    public static void log(string log, bool doBreak) => write(Log.Info, log, doBreak);
    public static void logW(string log, bool doBreak) => write(Log.Warn, log, doBreak);
    public static void logE(string log, bool doBreak) => write(Log.Error, log, doBreak);

    static void write(Action<string> level, string log, bool doBreak)
    {
        level($"{EngineTime.Frames} - {log}");
        if (doBreak && Debugger.IsAttached) Debugger.Break();
    }
}
