namespace Qvx.Engine;

/// <summary>A note is for whoever plays. What stands before it is for developers.</summary>
public enum LogLevel { Debug, Info, Warning, Note, Error }

/// <summary>One line a message, to the console and to whoever listens; tests read <see cref="Recent"/>.</summary>
public static class Log
{
    const int KEPT = 500;
    static readonly Queue<(LogLevel Level, string Text)> recent = new();

    public static LogLevel Threshold { get; set; } = LogLevel.Info;
    public static event Action<LogLevel, string>? Written;

    public static void Debug(string text) => write(LogLevel.Debug, text);
    public static void Info(string text) => write(LogLevel.Info, text);
    public static void Warn(string text) => write(LogLevel.Warning, text);
    /// <summary>What a player can use.</summary>
    public static void Tell(string text) => write(LogLevel.Note, text);
    public static void Error(string text) => write(LogLevel.Error, text);

    /// <summary>The last messages of every level, oldest first.</summary>
    public static (LogLevel Level, string Text)[] Recent
    {
        get { lock (recent) return recent.ToArray(); }
    }

    public static void Clear()
    {
        lock (recent) recent.Clear();
    }

    static void write(LogLevel level, string text)
    {
        lock (recent)
        {
            if (recent.Count == KEPT) recent.Dequeue();
            recent.Enqueue((level, text));
            if (level >= Threshold) print(level, text);
        }
        Written?.Invoke(level, text);
    }

    static void print(LogLevel level, string text)
    {
        if (level == LogLevel.Note) Console.WriteLine(text);
        else (level >= LogLevel.Warning ? Console.Error : Console.Out).WriteLine($"{level}: {text}");
    }
}
