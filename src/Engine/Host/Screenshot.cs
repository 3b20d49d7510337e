namespace Qvx.Engine;

/// <summary>Pictures of whatever runs on a host, without a display.</summary>
public static class Screenshot
{
    /// <summary>Start sets the host's step. Two steps are the least that shows enlarged sprites sharp.</summary>
    public static PixelImage Take(Action<Host> start, int steps = 2, int width = Canvas.WIDTH, int height = Canvas.HEIGHT)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true, Width = width, Height = height });
        start(host);
        host.RunSteps(steps);
        return host.Window!.ReadPixels(host.Canvas);
    }
}
