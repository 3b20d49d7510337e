namespace Qvx.Tests.Presentation;

static class TestGame
{
    /// <summary>A stage without a window.</summary>
    public static KarvoskFlashManager start() => new(new Host(new HostOptions { HasWindow = false }));
}
