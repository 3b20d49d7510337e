namespace Qvx.Game;

/// <summary>What developers can have on the screen, by name. A name that nobody has does nothing.</summary>
public static class DebugDisplays
{
    static readonly Dictionary<string, Actor> displays = [];

    public static void add(string name, Actor display) => displays[name] = display;
    public static bool isActive(string name) => displays.TryGetValue(name, out var display) && display.enabled;
    public static void toggle(string name) => setActive(name, !isActive(name));

    public static void setActive(string name, bool b)
    {
        if (displays.TryGetValue(name, out var display)) display.enabled = b;
    }
}
