/*
 * Checks how high the water surfaces stand, where their slices lie, how waves and crashes pass,
 * and when water hurts. The constructor builds a gallery stand on a host without a window and lets
 * the host drive it, so that water has a scene in which RunSteps moves it. The tests then mostly
 * fix height and phase with at(), run some steps and read the slices or the height.
 */
using Qvx.Studio;

namespace Qvx.Tests.Levels;

/// <summary>Surfaces that look alike and round differently, and the water of songs, which hurts.</summary>
public sealed class WaterTests : IDisposable
{
    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly GalleryStand stand;

    public WaterTests()
    {
        stand = GalleryCommand.build(host);
        // Without this, RunSteps would not move the stand, and the water on it would stand still.
        host.Step = stand.step;
        stand.show(new GalleryPage("water", "", 1, _ => { }) { Art = ModelFlashAnimationEnum.EMPTY });
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Sets the phase by hand, so a height read before any step is exact. Gives back the same
    /// water, so it can be wrapped around a constructor.
    /// </summary>
    static T at<T>(T water, float py, float phase) where T : WaterSurface
    {
        water.py = py;
        water.waveRotate.rotY = phase;
        return water;
    }

    static float wave(float degrees, float height = 30) => MyMath.mySin(degrees) * height;

    [Fact]
    public void A_steep_wave_has_no_stairs()
    {
        var water = at(new FxWaterMap(null, false, 0, 0), 0, 0);
        (water.revolutionWidth, water.revolutionHeight) = (20, 60);
        host.RunSteps(300);
        // where two slices meet, both are as high
        for (var i = 50; i < 70; i++)
        {
            // Height of the left (-1) or right (1) edge of a slice, put through the matrix it is
            // drawn with, so that its tilt counts as well as its place.
            float edge(int slice, float side)
            {
                ref readonly var matrix = ref water.waterSlices[slice].renderComponent!.animView.anim!.transform.GetMatrix();
                return matrix.transformY(side * water.distBetweenSlice / 2, 0);
            }
            Assert.Equal(edge(i, 1), edge(i + 1, -1), 3f);
        }
    }

    /// <summary>Whole degrees and whole units here, the exact wave there; both count from the slice on the left.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(33, 2)]
    [InlineData(-1, -1)]
    [InlineData(-33, -3)]
    public void One_surface_counts_in_whole_units_and_the_other_does_not(float x, int slice)
    {
        const float py = 100.75f, phase = 20.75f;
        // Slices are 16 wide and counted downwards, so 33 lies in slice 2 and -33 in slice -3. For
        // 33, the first surface cuts 20.75 + 20 to 40 degrees and 100.75 + 19.28 to 120; the
        // second takes 20.75 + 10 as it is and comes to about 116.09.
        Assert.Equal(MathF.Truncate(py + wave(MathF.Truncate(phase + slice * 10))), at(new FxWater(null, true, 0, 0), py, phase).getHeightAt(x));
        Assert.Equal(py + wave(phase + slice * 5), at(new FxWaterMap(null, true, 0, 0), py, phase).getHeightAt(x), 0.001f);
    }

    [Fact]
    public void Slices_cover_the_view_or_the_bounds_and_nothing_else()
    {
        var everywhere = at(new FxWater(null, true, 0, 0), 100, 0);
        var map = at(new FxWaterMap(null, true, 0, 0), 100, 0);
        host.RunSteps(2);
        // towards zero from -740, and up to 740
        Assert.Equal((-736, 736), (everywhere.waterSlices[0].px, everywhere.waterSlices[^1].px));
        // 125 slices of 16 cover 2000 units from -1000 on. So 1200 lies outside and yields
        // float.MinValue, while 7 units beside a slice still belong to it.
        Assert.Equal((125, -1000), (map.waterSlices.Count, map.waterSlices[0].px));
        Assert.Equal(float.MinValue, map.getYat(1200));
        Assert.Equal(map.waterSlices[70].py, map.getYat(map.waterSlices[70].px + 7));
    }

    [Fact]
    public void A_crash_stirs_the_sea_once_and_leaves_it_as_it_was()
    {
        var map = at(new FxWaterMap(null, true, 0, 0), 100, 0);
        host.RunSteps(1);
        map.crashPlayer();
        host.RunSteps(2);
        // Comes while the first crash is still at work. If it took the stirred values for the
        // resting ones, the sea would not return to those below.
        map.crashPlayer();
        Assert.True(map.revolutionWidth > 30 && map.waveRotate.speedRotY > 40);
        host.RunSteps(60);
        Assert.Equal((5, 30, 1.5f, 0.5f), (map.revolutionWidth, map.revolutionHeight, map.waveRotate.speedRotY, map.waterRotate.speedRotY));
        Assert.Null(map.getComponent<LogicWaterCrash>());
    }

    [Fact]
    public void Waves_run_apart_and_are_forgotten_outside_the_view()
    {
        var map = at(new FxWaterMap(null, true, 0, 0), 100, 0);
        host.RunSteps(5);
        map.fakeWaveMedium(0, 1);
        host.RunSteps(12);
        float thrown(float x) => map.getSliceAt(x)!.posOnWaveMap;
        // Heights grow downwards, so below -5 means lifted. Both sides are thrown alike: the wave
        // runs from 0 to the left and to the right.
        Assert.True(thrown(190) < -5 && thrown(-190) < -5);
        host.RunSteps(100);
        Assert.Null(map.getComponent<LogicFxWaterMapWave>());
        // The wave itself is already gone; these steps let the slices come to rest.
        host.RunSteps(60);
        Assert.Equal(0, thrown(190), 1.5f);
    }

    /// <summary>Also far below the surface, but not in the depths that nobody sees.</summary>
    [Theory]
    [InlineData(-60, false)]
    [InlineData(20, true)]
    [InlineData(400, true)]
    [InlineData(600, false)]
    public void The_water_of_songs_hurts_below_its_surface(float depth, bool hurts)
    {
        // Without height the waves are flat, and the slices are set to -200 by hand, so depth is
        // measured from a level surface.
        var water = at(new FxSubstepWater(null, true, 0, 0) { revolutionHeight = 0 }, -200, 0);
        foreach (var slice in Enumerable.Range(0, 110)) water.getWaterSlice(slice).py = -200;
        var swimmer = new Actor();
        swimmer.setPos(3, -200 + depth);
        var circle = CollisionCircleComponent.addToActor(swimmer);
        circle.circleCol.radius = 8;
        var hits = 0;
        circle.callbackOnCollision = new Callback(() => hits++);
        // Hits on heroes are sought in this list, so a bare actor with a circle in it can be hurt
        // like one of them.
        Hero.allCollisionEnemy.push(circle);
        host.RunSteps(2);
        Assert.Equal(hurts, hits > 0);
    }

    [Fact]
    public void New_water_replaces_old_water_and_stands_at_its_height_when_its_time_has_come()
    {
        FxSubstepWaterSpawn rise(float y)
        {
            var entry = MetaSpawn.createInTime(ModelSpawnEnum.SUBSTEP_WATER, 500);
            entry.getTimeline().setWarning(500);
            entry.metaParams.setY((int)y);
            return (FxSubstepWaterSpawn)entry.createSpawn()!;
        }
        var old = rise(600);
        host.RunSteps(40);
        // Asked for 600, it comes to rest 360 higher, at 240.
        Assert.Equal(240, old.fxWater!.py, 1f);
        var water = rise(400);
        host.RunSteps(1);
        Assert.True(old.destroyed && old.fxWater.destroyed && !water.destroyed);
        // After one step the new water is still far below the 40 at which, by the same 360, it
        // would end: it rises by itself and does not take over the old height.
        Assert.InRange(water.fxWater!.py, 400, 470);
    }
}
