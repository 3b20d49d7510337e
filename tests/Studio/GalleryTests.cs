using Qvx.Studio;

namespace Qvx.Tests.Studio;

public class GalleryTests
{
    public static TheoryData<string> Names => [.. GalleryPage.ALL.Select(page => page.Name)];

    /// <summary>Each behaviour in a whole scene, at full speed, held still, and in the fastest rewind.</summary>
    [Theory, MemberData(nameof(Names))]
    public void every_page_runs_at_any_speed(string name)
    {
        var stand = GalleryCommand.build(new Host(new HostOptions { HasWindow = false }));
        var page = Array.Find(GalleryPage.ALL, page => page.Name == name)!;
        stand.show(page);
        foreach (var speed in new[] { 1, 0, -20, 1 })
        {
            GameSpeed.speed = speed;
            for (var i = 0; i < page.Length / 2; i++) stand.step();
            Assert.True(float.IsFinite(stand.piece.px + stand.piece.py + CameraFlash.mainCamera.px));
        }
    }
}
