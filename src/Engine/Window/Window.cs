using System.Numerics;

namespace Qvx.Engine;

public readonly record struct Resolution(int Width, int Height, int RefreshRate);

/// <summary>The game's window: a 1280 x 720 view, scaled to fit, with black bars where the shape differs.</summary>
public sealed class Window
{
    public int Width => 1280;
    public int Height => 720;
    public bool IsFullScreen => false;
    public bool HasFocus => true;
    public bool IsVSync { get; set; }
    public bool IsCursorVisible { get; set; }
    public int MonitorCount => 1;
    public int Monitor => 0;

    /// <summary>The sizes that the window's monitor offers, smallest first.</summary>
    public IReadOnlyList<Resolution> Resolutions => [];

    public void SetMode(int width, int height, bool fullScreen) { }
    public void MoveToMonitor(int index) { }

    /// <summary>From pixels of the window to the view.</summary>
    public Vector2 ToView(float x, float y) => new(x, y);

    /// <summary>What the window shows, black bars included.</summary>
    public PixelImage ReadPixels() => new(Width, Height);

    public static void OpenAddress(string address) { }
}
