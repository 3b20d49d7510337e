/*
 * Covers the black hole: how its circle grows, how it finds a place and whether it flashes. The
 * position comes from the spawn, is snapped to a grid if one is asked for, or is chosen by the
 * hole when neither coordinate is given. The growth is followed step by step through heroes at
 * rising distances.
 */
namespace Qvx.Tests.Hazards;

public class BlackHoleTests : HazardStage
{
    [Fact]
    public void A_hole_hurts_a_growing_circle_from_its_strike_on()
    {
        create<BlackHole>(at(entry(ModelSpawnEnum.BLACK_HOLE, 5000), 640, 360));
        TestHero middle = hero(0, 0), near = hero(89, 0), far = hero(180, 0), outside = hero(195, 0);
        step(4999);
        Assert.False(middle.isHit());
        step(5000);
        Assert.Equal((true, true, false), (middle.isHit(), near.isHit(), far.isHit()));
        for (var time = 5016; time < 6750; time += 16) step(time);
        Assert.Equal((true, false), (far.isHit(), outside.isHit()));
        // Called only to clear the hits gathered in the loop, so that the check after the next
        // step sees that step alone.
        middle.isHit();
        step(6750);
        Assert.False(middle.isHit());
    }

    [Fact]
    public void Holes_on_a_grid_find_cells_of_their_own()
    {
        var places = new HashSet<(float, float)>();
        for (var i = 0; i < 12; i++)
        {
            var onGrid = entry(ModelSpawnEnum.BLACK_HOLE, 5000, (ModelParamEnum.SIZE, "300"), (ModelParamEnum.PLACE_ON_GRID, "1"));
            onGrid.idInSong = i;
            onGrid.metaParams.getPosition()!.xUsed = onGrid.metaParams.getPosition()!.yUsed = false;
            var hole = create<BlackHole>(onGrid);
            // Grid points count from the top left corner of the view, (-640, -360). In steps of
            // 300 the view has 5 by 3 of them, enough for twelve holes without a repeat.
            Assert.Equal((0, 0), ((hole.px + 640) % 300, (hole.py + 360) % 300));
            Assert.True(places.Add((hole.px, hole.py)));
        }
    }

    [Theory]
    [InlineData("200", 0, -200)]
    [InlineData("0", 100, -60)]
    public void A_given_place_snaps_to_the_grid_if_there_is_one(string size, float x, float y)
    {
        // The place is (100, -60) in the world. It snaps down to multiples of 200 from the centre,
        // so 100 becomes 0 and -60 becomes -200. A size of 0 gives no grid and leaves it alone.
        var hole = create<BlackHole>(at(entry(ModelSpawnEnum.BLACK_HOLE, 5000, (ModelParamEnum.SIZE, size), (ModelParamEnum.PLACE_ON_GRID, "1")), 740, 300));
        Assert.Equal((x, y), (hole.px, hole.py));
    }

    [Theory]
    [InlineData("0", false, true)]
    [InlineData("1", false, false)]
    [InlineData("0", true, false)]
    public void The_white_flash_can_be_left_out(string dontFlash, bool isCalm, bool isFlashing)
    {
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = isCalm;
        var hole = create<BlackHole>(entry(ModelSpawnEnum.BLACK_HOLE, 5000, (ModelParamEnum.DONT_FLASH_WHITE, dontFlash)));
        Assert.Equal(isFlashing, ((MovieClip)hole.renderComponent!.animView.anim!.getChildByName("whiteAnimMc")!).isPlaying);
    }
}
