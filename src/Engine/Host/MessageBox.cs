using SDL;

namespace Qvx.Engine;

/// <summary>For what has to be said while the game has no picture: a box of the system.</summary>
public static class MessageBox
{
    /// <summary>A desktop starts programs without one.</summary>
    static bool hasTerminal => !(Console.IsInputRedirected && Console.IsOutputRedirected && Console.IsErrorRedirected);

    /// <summary>Prints it, and shows a box to whoever cannot see that. A script that has asked gets none: nobody would close it.</summary>
    public static void Answer(string text, bool isAsked)
    {
        Console.WriteLine(text);
        // there no game can print
        if (OperatingSystem.IsWindows() || !isAsked && !hasTerminal) show(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, text);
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
