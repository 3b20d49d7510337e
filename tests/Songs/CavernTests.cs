/*
 * Creates the hazards of the cavern one at a time, shows frames and checks where they are and whom
 * they have hit. The drops made through from strike at 2100, so a hero is asked with isHit before
 * that moment and again after it. The shaft of triangles is steered by words instead and moves the
 * shared main camera, which is why its test measures against the camera's bounds.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class CavernTests : DrawnStage
{
    const string SIDE = "modelSide";

    static MetaSpawn from(ModelSpawn type, string side, int x, int y)
    {
        var m = at(entry(type, 2100), x, y);
        m.metaParams.getMetaParamStr(SIDE).setValue(side);
        return m;
    }

    [Fact]
    public void a_drop_falls_slowly_at_first_and_cuts_where_it_lands()
    {
        var drop = create<CavernWaterDrop>(from(ModelSpawnEnum.WATER_DROP, "down", 640, 360));
        var target = hero(100, 0);
        var top = CameraFlash.mainCamera.boundsFOV.top - 50;
        Assert.Equal(top, drop.py);
        showAll(100, 1100);
        // The fall runs from 100 to 2100 and leads 410 down, to 360 below the top of the view. At
        // half the time the way covered is a half to the third power: 410 / 8, about 51.
        Assert.Equal(top + 410 / 8f, drop.py, 5.0);
        showAll(1100, 2090);
        Assert.False(target.isHit());
        showAll(2100, 2600);
        Assert.True(target.isHit());
        showAll(2600, 3600);
        Assert.True(drop.destroyed);
    }

    [Theory]
    [InlineData("down", 0, 300)]
    [InlineData("right", 560, 0)]
    public void a_huge_one_crosses_the_view_and_blades_hurt_all_that_is_between_them_and_the_edge(string side, float x, float y)
    {
        var drop = create<CavernWaterDropGolem>(from(ModelSpawnEnum.WATER_DROP_GOLEM, side, 640, 360));
        var (near, far) = (hero(x, y), hero(-x * 0.5f, -y * 0.7f));
        showAll(100, 1100);
        Assert.False(near.isHit());
        // as far again on its way as time is, to the third or the sixth
        var way = side == "down" ? (drop.py + 410) / 770 : (drop.px + 690) / 1330;
        // Half the time gives 1/64 downwards and 1/8 sideways. The way is 0 at the start and 1 at
        // the landing point; downwards these are y -410 and y 360.
        Assert.Equal(side == "down" ? 1 / 64f : 1 / 8f, way, 0.02);
        showAll(1100, 2050);
        // Whether the drop hit the far hero on its crossing is not checked, only what happens to
        // him after the landing.
        far.isHit();
        showAll(2101, 2600);
        Assert.Equal((true, false), (near.isHit(), far.isHit()));
        showAll(2600, 3700);
        Assert.True(drop.destroyed);
    }

    [Fact]
    public void the_first_triangle_has_two_numbers_and_lands_after_its_fall()
    {
        var row = create<CavernSpikes>(from(ModelSpawnEnum.CAVERN_SPIKES_FAST, "up", 640, 0));
        row.metaSpawn.getTimeline().setOutro(20_000);
        showAll(2100, 2300);
        var bunch = row.getComponent<LogicTriangleBunch>()!;
        Assert.Equal(9, bunch.triangleList.Count);
        Assert.Equal((false, true, true, false), (bunch.shootAt(-1), bunch.shootAt(0), bunch.shootAt(1), bunch.shootAt(9)));
        Assert.Equal(4, bunch.numFall);
        // Shots 0 and 1 were both accepted but set off one triangle, which the list holds under
        // both numbers.
        Assert.Single(bunch.triangleList.Distinct(), triangle => triangle.visual.isPlaying);

        row.logicListen.receiveMessage("triangle_5");
        var target = hero(bunch.triangleList[5].gotoPos.x + 105, 340);
        // 54 frames end at 3200, just before the landing.
        showAll(2300, 2300 + 54 * 1000 / 60f);
        Assert.False(target.isHit());
        showAll(3217, 3600);
        Assert.True(target.isHit());
    }

    [Fact]
    public void the_shaft_climbs_stops_quickly_and_lets_the_camera_go()
    {
        var camera = CameraFlash.mainCamera;
        var shaft = create<CavernTriangleGlowBunch>(entry(ModelSpawnEnum.CAVERN_TRIANGLE_GLOW_BUNCH, 100));
        Assert.Equal(8, shaft.listOfTriangles.Count);
        shaft.receiveMessage("speed_5");
        showAll(100, 100 + 505 * 1000 / 60f);
        Assert.Equal(-5, camera.physicComponent!.vy, 0.001);
        // Triangles that fall behind are used again, so the same eight still fill the view after
        // 505 frames.
        Assert.True(shaft.numReplaced > 5);
        Assert.All(shaft.listOfTriangles, triangle => Assert.InRange(triangle.py, camera.boundsFOV.top - 60, camera.boundsFOV.bottom + 6));
        shaft.receiveMessage("speed_0");
        showAll(9000, 9000 + 52 * 1000 / 60f);
        Assert.Equal(0, camera.physicComponent.vy, 0.001);

        shaft.receiveMessage("speed_2");
        showAll(10_000, 11_000);
        shaft.destroy();
        // Read after the shaft is gone: from here the camera must stand still.
        var y = camera.py;
        showAll(11_000, 11_200);
        Assert.Equal(y, camera.py, 0.01);
        Assert.Equal(0, count<CavernTriangleGlow>());
    }

    [Fact]
    public void triangles_fire_in_turn_and_at_the_other_wall()
    {
        var shaft = create<CavernTriangleGlowBunch>(entry(ModelSpawnEnum.CAVERN_TRIANGLE_GLOW_BUNCH, 100));
        foreach (var nothing in new[] { "triangle_8", "triangle_-1", "triangle", "triangle_2_appear", "triangle_2_loudly", "nonsense" })
            shaft.receiveMessage(nothing);
        Assert.Equal(0, count<RoundSpikes>());
        for (var i = 0; i < 9; i++) shaft.receiveMessage("triangleAny");
        // Nine shots over eight triangles: the turn comes round, and the first one fires twice.
        Assert.Equal([2, 1, 1, 1, 1, 1, 1, 1], shaft.listOfTriangles.Select(triangle => triangle.numShoot));
        // x is 0 in the middle between the walls, so a negative product means a pull towards the
        // opposite wall.
        Assert.All(scene.enemyManager.actorList.OfType<RoundSpikes>(), ball => Assert.True(ball.px * ball.physicComponent!.gravX < 0));
    }
}
