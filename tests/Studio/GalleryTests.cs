/*
 * Runs each page of the gallery without a window and checks how attack shapes are outlined. The
 * constructor resets the static state of the game before each test, as the pages and GameSpeed
 * share it.
 */
using Qvx.Studio;

namespace Qvx.Tests.Studio;

public class GalleryTests
{
    public GalleryTests() => GameStatics.reset();

    public static TheoryData<string> Names => [.. GalleryPage.ALL.Select(page => page.Name)];

    /// <summary>Each behaviour in a whole scene, at full speed, held still, and in the fastest rewind.</summary>
    [Theory, MemberData(nameof(Names))]
    public void every_page_runs_at_any_speed(string name)
    {
        var stand = GalleryCommand.build(new Host(new HostOptions { HasWindow = false }));
        var page = Array.Find(GalleryPage.ALL, page => page.Name == name)!;
        stand.show(page);
        // Each speed lasts half a page, and the sum turns infinite or NaN as soon as one of the
        // places does.
        foreach (var speed in new[] { 1, 0, -20, 1 })
        {
            GameSpeed.speed = speed;
            for (var i = 0; i < page.Length / 2; i++) stand.step();
            Assert.True(float.IsFinite(stand.piece.px + stand.piece.py + CameraFlash.mainCamera.px));
        }
    }

    [Fact]
    public void circles_that_attack_on_every_second_step_are_outlined_all_the_time()
    {
        var shapes = new GalleryShapes();
        var attacker = new Actor();
        // Measures how wide the outline is: a radius of 10 and a length of 50 give 10 + 50 + 10 =
        // 70.
        float drawn()
        {
            float left = 0, right = 0;
            shapes.draw((from, _, _, _) => (left, right) = (MathF.Min(left, from.X), MathF.Max(right, from.X)));
            return right - left;
        }
        shapes.circle(attacker, 0, 0, 10, 50, 0);
        Assert.Equal([70, 70, 0], new[] { drawn(), drawn(), drawn() });
        shapes.circle(attacker, 0, 0, 10, 0, 0);
        drawn();
        // If the older circle lingered beside the new one, the width would be 20 and not 10.
        shapes.circle(attacker, 0, 0, 5, 0, 0);
        Assert.Equal(10, drawn());
    }
}
