/*
 * Supplies the text of debug panels for frame rate, version, memory and window. They share
 * FPSDisplay.RIGHT as their first layout number, so changing it affects all four. Each write reads
 * the current values, but the frame rate is also smoothed over earlier calls.
 */
using System.Globalization;
using System.Text;

namespace Qvx.Game;

public class FPSDisplay() : DebugDisplay(RIGHT, 20, 18)
{
    internal const float RIGHT = 1040;

    float deltaTime;

    protected override string write()
    {
        // Moves a tenth of the way to the newest frame time. It starts at 0, so at a steady 1/60
        // second the first reading is 600 fps and then sinks towards 60.
        deltaTime += (EngineTime.FrameSeconds - deltaTime) * 0.1f;
        return string.Create(CultureInfo.InvariantCulture, $"{1 / deltaTime:0.00} fps");
    }
}

public class VersionDisplay() : DebugDisplay(FPSDisplay.RIGHT, 46)
{
    protected override string write() => MainGame.VERSION;
}

/// <summary>In whole megabytes.</summary>
public class MemDisplay() : DebugDisplay(FPSDisplay.RIGHT, 66)
{
    readonly CompositeFormat originalString = CompositeFormat.Parse(
        "Total Reserved Mem: {0}MB\n- Allocated: {1}MB\n- Unused: {2}MB\nManaged heap: {3}MB\n- In use: {4}MB");
    readonly StringBuilder originalStringBuilder = new(300);
    readonly object?[] formatArgs = new object?[5];

    protected override string write()
    {
        var memory = Memory.Read();
        // The order must match the placeholders {0} to {4} in originalString; unused is what is
        // reserved but not allocated.
        ReadOnlySpan<long> bytes = [memory.Reserved, memory.Allocated, memory.Reserved - memory.Allocated, memory.HeapSize, memory.HeapUsed];
        // Whole-number division drops the rest, so 1 572 864 bytes show as 1.
        for (var i = 0; i < bytes.Length; i++) formatArgs[i] = bytes[i] / 1048576;
        return originalStringBuilder.Clear().AppendFormat(CultureInfo.InvariantCulture, originalString, formatArgs).ToString();
    }
}

public class ScreenDisplayInfo : DebugDisplay
{
    public static ScreenDisplayInfo? instance;

    public ScreenDisplayInfo() : base(FPSDisplay.RIGHT, 146) => instance = this;

    protected override string write()
    {
        var window = MetaScreenInfo.window;
        // Without a window this is false, and the sizes below print as 0.
        var isVSync = window?.IsVSync == true;
        // without the monitor's beat a picture comes with every step
        return string.Create(CultureInfo.InvariantCulture,
            $"Resolution : {window?.Width ?? 0} x {window?.Height ?? 0} @ {window?.RefreshRate ?? 0:0}Hz\n"
            + $"VSync Count : {(isVSync ? 1 : 0)}\nTargetFrame Rate : {(isVSync ? -1 : EngineTime.STEPS_PER_SECOND)}\n"
            + $"Display Index : {MetaScreenInfo.chosenMonitor}\n");
    }
}
