using System.Globalization;

namespace Qvx.Engine;

/// <summary>How the window was when the program ended; the full size is 0 for a window.</summary>
readonly record struct WindowMemory(int Width, int Height, int FullWidth, int FullHeight, bool IsMaximised = false)
{
    const string NAME = "Window";
    const int SMALLEST = 160;

    public static WindowMemory? Read()
    {
        var numbers = Array.ConvertAll(Preferences.GetString(NAME).Split(' '),
            part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1);
        return numbers is [>= SMALLEST, >= SMALLEST, >= 0, >= 0, .. var rest] ? new(numbers[0], numbers[1], numbers[2], numbers[3], rest is [1]) : null;
    }

    public static void Write(in WindowMemory window)
    {
        if (Read() == window) return;
        var (width, height, fullWidth, fullHeight, isMaximised) = window;
        Preferences.Set(NAME, string.Create(CultureInfo.InvariantCulture, $"{width} {height} {fullWidth} {fullHeight} {(isMaximised ? 1 : 0)}"));
    }
}
