/*
 * Keeps a table from names to actors whose components write debug texts. create fills it with
 * everything off, setActive and toggle switch entries by name, and draw updates and paints the
 * ones that are on. The table is static and outlives scenes until reset clears it.
 */
namespace Qvx.Game;

/// <summary>What developers can have on the screen, by name. A name that nobody has does nothing.</summary>
public static class DebugDisplays
{
    static readonly Dictionary<string, Actor> displays = [];

    public static void reset()
    {
        foreach (var display in displays.Values) display.destroy();
        displays.Clear();
    }

    /// <summary>Creates them all, switched off.</summary>
    public static void create()
    {
        // Destroys the displays of an earlier call; add would otherwise just overwrite their
        // entries.
        reset();
        add("FrameRate", new FPSDisplay(), new VersionDisplay(), new MemDisplay(), new ScreenDisplayInfo());
        add("PlayerManagerDebugger", new PlayerManagerDebugger(), new PoolDebugger());
        add("OnScreenLog", new OnScreenLogQVX());
        add("NetworkDebugger", new NetworkingDebugView(), new DebugPacketVisualizer());
        add("AssetBundlesDebugger", new AssetBundleDebugger());
    }

    static void add(string name, params DebugDisplay[] texts)
    {
        var display = new Actor { enabled = false };
        foreach (var text in texts) display.addComponent(text);
        add(name, display);
    }

    /// <summary>
    /// A name already in use gets the new actor, and the old one is not destroyed here.
    /// </summary>
    public static void add(string name, Actor display) => displays[name] = display;
    public static bool isActive(string name) => displays.TryGetValue(name, out var display) && display.enabled;
    /// <summary>
    /// An unknown name counts as off, and setActive then ignores it.
    /// </summary>
    public static void toggle(string name) => setActive(name, !isActive(name));

    public static void setActive(string name, bool b)
    {
        if (displays.TryGetValue(name, out var display)) display.enabled = b;
    }

    /// <summary>On top of the finished picture; whatever is paused, they go on.</summary>
    public static void draw(Canvas canvas)
    {
        GizmoManager.instance.draw(canvas);
        foreach (var display in displays.Values)
        {
            if (!display.enabled) continue;
            // Updated right before drawing, so the text belongs to this picture and a display that
            // is off costs no update.
            display.update();
            // Components of another type are passed over, as an actor given to the public add may
            // hold them.
            foreach (var component in display.components) (component as DebugDisplay)?.draw(canvas);
        }
    }
}
