namespace Qvx.Game;

/// <summary>A size of the window.</summary>
public class MetaResolution
{
    const int USUAL_RATE = 60;

    public int refreshRate = USUAL_RATE, width = 1920, height = 1080;
    /// <summary>Sizes that differ in their rate alone are told apart.</summary>
    public bool showRefreshRatesToo;

    static Window? window => MetaScreenInfo.window;

    public MetaResolution() => copyFromCurrentResolution();

    public void copyFromCurrentResolution()
    {
        if (window != null) (width, height) = (window.Width, window.Height);
    }

    public void copyFromResolution(Resolution other) => (width, height, refreshRate) = (other.Width, other.Height, other.RefreshRate);
    public string getText() => $"{width}x{height}";
    public bool isEquals(Resolution other) => areEquals(new Resolution(width, height, refreshRate), other);
    public bool areEquals(Resolution a, Resolution b) => a.Width == b.Width && a.Height == b.Height && (!showRefreshRatesToo || a.RefreshRate == b.RefreshRate);

    /// <summary>What can be chosen, from small to large.</summary>
    public List<Resolution> getResArray()
    {
        var sizes = new List<Resolution>();
        foreach (var size in window?.Resolutions ?? [])
            if (!sizes.Exists(other => areEquals(size, other)))
                sizes.Add(size);
        return sizes;
    }

    public int getIndexOfResolutionInScreensArray() => getResArray().FindIndex(isEquals);
    public bool isResolutionValid() => getIndexOfResolutionInScreensArray() != -1;

    public void setResolutionMod(int steps)
    {
        var sizes = getResArray();
        var i = sizes.FindIndex(isEquals);
        if (i < 0) cleanToBestResolutionIfInvalid();
        else copyFromResolution(sizes[i + steps >= sizes.Count ? 0 : i + steps < 0 ? sizes.Count - 1 : i + steps]);
    }

    public void setNextResolution() => setResolutionMod(1);
    public void setPrevResolution() => setResolutionMod(-1);

    /// <summary>A machine without a list of sizes keeps the one it has.</summary>
    public void cleanToBestResolutionIfInvalid()
    {
        var sizes = getResArray();
        if (sizes.Count == 0 || sizes.Exists(isEquals)) return;
        refreshRate = USUAL_RATE;
        if (!sizes.Exists(isEquals)) copyFromResolution(sizes[^1]);
    }

    public bool isEqualsToCurrentScreenSettings() => window == null || (width, height) == (window.Width, window.Height);

    public Dictionary<string, object?> encode() => new() { ["width"] = width, ["height"] = height, ["refreshRate"] = refreshRate };

    public void decode(Dictionary<string, object?> table)
    {
        width = table.whole("width", width);
        height = table.whole("height", height);
        refreshRate = table.whole("refreshRate", refreshRate);
    }
}

/// <summary>A monitor by its number.</summary>
public class MetaScreenDisplay
{
    public int index;

    public bool isValid() => (uint)index < (uint)MetaScreenInfo.monitors;

    public void cleanIfInvalid()
    {
        if (isValid()) return;
        Log.Info("Invalid Display index, cleaned.");
        index = 0;
    }

    public void setIndexMod(int steps) =>
        index = index + steps >= MetaScreenInfo.monitors ? 0 : index + steps < 0 ? MetaScreenInfo.monitors - 1 : index + steps;
    public void setNextIndex() => setIndexMod(1);
    public void setPrevIndex() => setIndexMod(-1);

    public void applySettings()
    {
        cleanIfInvalid();
        Preferences.Set(MetaScreenInfo.OKNAR_MONITOR_KEY, index);
    }

    public Dictionary<string, object?> encode() => new() { ["index"] = index };
    public void decode(Dictionary<string, object?> table) => index = table.whole("index", index);
}

/// <summary>Size, full screen and monitor as chosen, until they are applied.</summary>
public class MetaScreenInfo
{
    public const string OKNAR_MONITOR_KEY = "OknarSelectMonitor";

    /// <summary>Null when the game runs without one.</summary>
    public static Window? window;

    public readonly MetaResolution metaResolution = new();
    public readonly MetaScreenDisplay metaScreenDisplay = new();
    public bool isFullscreen;
    public int monitorIndex;

    /// <summary>The window opens on it at the next start.</summary>
    public static int chosenMonitor => Preferences.GetInt(OKNAR_MONITOR_KEY);
    internal static int monitors => window?.MonitorCount ?? 1;

    public MetaScreenInfo() => copyFromCurrentScreen();

    public void copyFromCurrentScreen()
    {
        isFullscreen = window is { IsFullScreen: true };
        metaResolution.copyFromCurrentResolution();
        monitorIndex = chosenMonitor;
        seen = sizeOf(window);
    }

    (int Width, int Height) seen;

    static (int Width, int Height) sizeOf(Window? window) => window == null ? default : (window.Width, window.Height);

    /// <summary>Whoever pulls at the window's edge has chosen. True if it is another one than before.</summary>
    public bool followWindow()
    {
        if (sizeOf(window) == seen) return false;
        copyFromCurrentScreen();
        return true;
    }

    /// <summary>Another size can be chosen afterwards; the window's own would blur a full screen.</summary>
    public void toggleFullscreen()
    {
        isFullscreen = !isFullscreen;
        if (window != null) (metaResolution.width, metaResolution.height) = window.SizeFor(isFullscreen);
    }

    public void nextMonitor(int steps) => monitorIndex = monitors < 2 ? 0 : ((monitorIndex + steps) % monitors + monitors) % monitors;
    public bool isMonitorValid() => (uint)monitorIndex < (uint)monitors;
    /// <summary>Another monitor is used from the next start on.</summary>
    public bool isMonitorChanged() => monitorIndex != chosenMonitor;
    public void cleanToBestResolutionIfInvalid() => metaResolution.cleanToBestResolutionIfInvalid();

    /// <summary>What was chosen on this machine, by hand or on the command line, goes before what a save brings along.</summary>
    public void takeSaved()
    {
        if (window is { IsChosen: true }) copyFromCurrentScreen();
        // a window may have any size, a full screen only those of the monitor
        else if (isFullscreen) cleanToBestResolutionIfInvalid();
    }

    public bool isEqualsToCurrentScreenSettings(bool vSyncEnabled) =>
        window == null || isFullscreen == window.IsFullScreen && metaResolution.isEqualsToCurrentScreenSettings()
            && vSyncEnabled == window.WantsVSync && !isMonitorChanged();

    public void applySettings(bool vSyncEnabled)
    {
        if (window != null)
        {
            window.SetMode(metaResolution.width, metaResolution.height, isFullscreen);
            window.IsVSync = vSyncEnabled;
        }
        if (isMonitorValid()) Preferences.Set(OKNAR_MONITOR_KEY, monitorIndex);
    }

    public void applySettingsIfDifferent(bool vSyncEnabled)
    {
        if (!isEqualsToCurrentScreenSettings(vSyncEnabled)) applySettings(vSyncEnabled);
    }

    public Dictionary<string, object?> encode() => new()
    {
        ["isFullscreen"] = isFullscreen,
        ["metaResolution"] = metaResolution.encode(),
        ["metaScreenDisplay"] = metaScreenDisplay.encode(),
    };

    public void decode(Dictionary<string, object?> table)
    {
        isFullscreen = table.flag("isFullscreen", isFullscreen);
        if (table.GetValueOrDefault("metaResolution") is Dictionary<string, object?> resolution) metaResolution.decode(resolution);
        if (table.GetValueOrDefault("metaScreenDisplay") is not Dictionary<string, object?> display) return;
        metaScreenDisplay.decode(display);
        metaScreenDisplay.cleanIfInvalid();
    }
}
