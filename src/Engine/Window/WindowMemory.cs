using System.Globalization;

namespace Qvx.Engine;

/// <summary>How the window was when its size was chosen last, or when the program ended; the full size is 0 for a window.</summary>
readonly record struct WindowMemory(int Width, int Height, int FullWidth, int FullHeight, bool IsMaximised)
{
    const string NAME = "Window";
    const int SMALLEST = 160;

    public static WindowMemory? Read()
    {
        var numbers = Array.ConvertAll(Preferences.GetString(NAME).Split(' '),
            part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1);
        // four numbers are from a time when full screen was often blurred
        return numbers is [>= SMALLEST, >= SMALLEST, >= 0, >= 0, 0 or 1] ? new(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4] == 1) : null;
    }

    public static void Write(in WindowMemory window)
    {
        if (Read() == window) return;
        var (width, height, fullWidth, fullHeight, isMaximised) = window;
        Preferences.Set(NAME, string.Create(CultureInfo.InvariantCulture, $"{width} {height} {fullWidth} {fullHeight} {(isMaximised ? 1 : 0)}"));
    }
}
