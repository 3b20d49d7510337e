using SDL;

namespace Qvx.Engine;

/// <summary>For what has to be said while the game has no picture: a box of the system.</summary>
public static class MessageBox
{
    /// <summary>The terminal from which the program was started. Windows gives it none, and neither does a desktop.</summary>
    static bool hasTerminal => !OperatingSystem.IsWindows() && !(Console.IsInputRedirected && Console.IsOutputRedirected && Console.IsErrorRedirected);

    /// <summary>In the terminal, and in a box where there is none.</summary>
    public static void Answer(string text)
    {
        Console.WriteLine(text);
        if (!hasTerminal) show(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, text);
    }

    /// <summary>Whatever else has been told.</summary>
    public static void Complain(string text) => show(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, text);

    static unsafe void show(SDL_MessageBoxFlags kind, string text)
    {
        try
        {
            SDL3.SDL_ShowSimpleMessageBox(kind, "QVX", text, null);
        }
        catch (Exception e)
        {
            // a system that lacks parts of itself may not even have boxes; the terminal has the text
            Log.Debug("No message box: " + e.Message);
        }
    }
}
