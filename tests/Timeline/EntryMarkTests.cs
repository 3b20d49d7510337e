/*
 * Checks the marks that announce things entering at the edge of the screen: which entries need
 * one, where it stands and when it goes. The song's position is the clock that decides its end.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Timeline;

public class EntryMarkTests : HazardStage
{
    [Theory]
    [InlineData(12, 300, true)]
    [InlineData(1270, 300, true)]
    [InlineData(640, 10, true)]
    [InlineData(640, 300, false)]
    public void What_flies_in_at_the_edge_needs_a_mark_and_what_is_seen_coming_does_not(int x, int y, bool isNeeded) =>
        Assert.Equal(isNeeded, EntryMark.isNeededBy(at(entry(ModelSpawnEnum.ROUND_SPIKES, 5000), x, y)));

    [Fact]
    public void A_mark_stands_where_the_thing_will_come_and_goes_when_it_does()
    {
        music.position = 4200;
        var mark = new EntryMark();
        // The entry's place counts from the corner of the camera's view, so the mark at (0, 300)
        // stands at that corner plus 300 down.
        mark.initWithMetaspawn(at(entry(ModelSpawnEnum.SQUARE, 5000), 0, 300));
        scene.startNewChildren();
        Assert.Equal((CameraFlash.mainCamera.boundsFOV.x, CameraFlash.mainCamera.boundsFOV.y + 300), (mark.px, mark.py));
        // The mark must outlive the last step before 5000, the entry's time, and be gone shortly
        // after it.
        run(4900, 4990, 15);
        Assert.False(mark.destroyed);
        run(5000, 5030, 15);
        Assert.True(mark.destroyed);
    }
}
