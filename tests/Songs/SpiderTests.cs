/*
 * Tests the spider bosses, their little ones, the web of cells behind them and the camera sway,
 * each made alone on a bare stage. Most spawns come from at100, which starts them at 100 with no
 * warning and a long outro, so that they stay until a word, a successor or the test itself ends
 * them. Time is moved on with show and showAll, and hits are read from a hero placed on the spot
 * in question.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class SpiderTests : DrawnStage
{
    static MetaSpawn at100(ModelSpawn type, float outro = 100_000)
    {
        var made = at(entry(type, 100), 640, 360);
        made.getTimeline().setWarning(0);
        made.getTimeline().setOutro(outro);
        return made;
    }

    SpiderBG web() => create<SpiderBG>(at100(ModelSpawnEnum.SPIDER_BG));
    static int cells(SpiderBG web, ModelFlashAnimation look) => web.lists.Count(cell => cell.animView.modelAnim.isEquals(look));

    [Theory]
    [InlineData("BossSpider")]
    [InlineData("BossSpiderLaughIn")]
    [InlineData("BossSpiderWalkLeft")]
    [InlineData("SpiderBG")]
    [InlineData("SpiderCam")]
    public void the_newest_takes_the_place_of_the_one_before(string id)
    {
        // Each call creates a spawn of the same kind, and the second has to clear away the first
        // by itself, as the test destroys nothing.
        Spawn make() => at100(ModelSpawnEnum.getFromId(id)).createSpawn()!;
        var first = make();
        showAll(100, 300);
        var second = make();
        showAll(300, 400);
        Assert.Equal((true, false), (first.destroyed, second.destroyed));
    }

    [Theory]
    [InlineData(false, 8, 1)]
    [InlineData(true, 10, 2)]
    public void it_rolls_in_the_view_and_bursts_into_thirty_five(bool isHardcore, float speed, int atOnce)
    {
        var m = at100(ModelSpawnEnum.BOSS_SPIDER_LAUGH_IN);
        m.metaParams.getMetaParamStr("hardcore").setValue(isHardcore ? "true" : "false");
        var boss = create<BossSpiderLaughIn>(m);
        boss.receiveMessage("stop");
        boss.receiveMessage("duplicate");
        boss.receiveMessage("spinAtk");
        Assert.Equal((speed, speed), velocityOf(boss));
        // Stops at the very frame in which the first little one appears, so the next line counts
        // what is shed at once and not what has gathered since. The limit of 3000 ends the loop if
        // none comes.
        for (var time = 100f; count<SpiderLittle>() == 0 && time < 3000; time += 1000 / 60f) show(time);
        Assert.Equal(atOnce, count<SpiderLittle>());
        showAll(3000, 9000);
        var view = CameraFlash.mainCamera.boundsFOV;
        // For 6000 more it rolls on at the same speed and must still be at least 80 inside each
        // border, so it has to turn back there.
        Assert.InRange(boss.px, view.left + 80, view.right - 80);
        Assert.InRange(boss.py, view.top + 80, view.bottom - 80);

        // Remembers the ones shed while rolling, so that only those from the burst are counted
        // below.
        var before = scene.enemyManager.actorList.ToHashSet();
        boss.receiveMessage("destroy");
        var shed = scene.enemyManager.actorList.OfType<SpiderLittle>().Where(little => !before.Contains(little)).ToArray();
        // The speed is worked out from two components and is rarely exact, hence the rounding.
        // Twenty at 4 and fifteen at 6 make the thirty-five.
        Assert.Equal((20, 15), (shed.Count(little => MathF.Round(little.physicComponent!.getVelocitySpeed(), 2) == 4),
            shed.Count(little => MathF.Round(little.physicComponent!.getVelocitySpeed(), 2) == 6)));
        Assert.True(boss.destroyed);
    }

    [Fact]
    public void a_little_one_rests_on_its_thread_and_then_falls_along_it()
    {
        var m = at(entry(ModelSpawnEnum.SPIDER_LITTLE_ROPE, 2100, (ModelParamEnum.ROTATION_OFFSET, "90"), (ModelParamEnum.SPEED, "3")), 640, 100);
        var little = create<SpiderLittleRope>(m);
        var y = little.py;
        showAll(100, 2090);
        Assert.Equal(y, little.py);
        // Nine and a half steps end between two frames, so rounding can neither add nor drop one:
        // ten frames are shown.
        showAll(2100, 2100 + 9.5f * 1000 / 60);
        // 0.3 more each step
        Assert.Equal(0.3 * 55, little.py - y, 0.31 * 11);
        // A rotation of 90 points straight down, so nothing may be left sideways.
        Assert.Equal(0, little.physicComponent!.vx, 0.001);
    }

    [Fact]
    public void both_halves_of_the_web_are_all_of_it()
    {
        var spider = web();
        spider.receiveMessage("instantShow");
        spider.receiveMessage("quad1");
        showAll(100, 600);
        // Kept as a list of cells and not as a number, so that the end can show that the second 36
        // are others than these.
        var half = spider.lists.FindAll(cell => !cell.isIdle);
        Assert.Equal(36, half.Count);
        showAll(600, 3600);
        spider.receiveMessage("quad2");
        showAll(3600, 4000);
        Assert.Equal(36, cells(spider, ModelFlashAnimationEnum.BG_BOSS_SPIDER_WARNING));
        Assert.True(half.TrueForAll(cell => cell.isIdle));
    }

    [Fact]
    public void a_cell_hurts_from_its_strike_on_and_an_old_order_cuts_a_new_warning_short()
    {
        var spider = web();
        var cell = spider.lists[40];
        var target = hero(spider.px + cell.visual.x, spider.py + cell.visual.y);
        cell.setWarningDefault();
        showAll(100, 1100);
        cell.setWarningDefault();
        // The first order was given at 100 and the second at 1100. The hit between 1560 and 1700
        // is about 1500 after the first but only about 500 after the second, so it is the first
        // order that strikes.
        showAll(1100, 1560);
        Assert.False(target.isHit());
        showAll(1560, 1700);
        Assert.True(target.isHit());
        showAll(1700, 2700);
        // The answer is dropped on purpose: up to 2700 the cell may still hurt, and only the time
        // from there to 5000 has to be free of hits.
        target.isHit();
        showAll(2700, 5000);
        Assert.False(target.isHit());

        cell.setWarning(0, 1000);
        show(5000);
        show(5017);
        Assert.True(target.isHit(), "without a warning it strikes at once");
    }

    [Fact]
    public void random_cells_are_idle_ones_in_the_view()
    {
        var spider = web();
        // Eighty orders leave at most 70 cells busy, so some of them find no cell to take and must
        // pass without harm.
        for (var i = 0; i < 80; i++) spider.setWarningToRandom(1000, 1000);
        show(100);
        var busy = spider.lists.FindAll(cell => !cell.isIdle);
        Assert.InRange(busy.Count, 40, 70);
        Assert.All(busy, cell => Assert.True(CameraFlash.mainCamera.IsPosInFieldOfView(spider.px + cell.visual.x, spider.py + cell.visual.y, 0, 0)));
    }

    [Fact]
    public void the_camera_stays_where_the_sway_left_it()
    {
        var camera = CameraFlash.mainCamera;
        var sway = create<SpiderCam>(at100(ModelSpawnEnum.SPIDER_CAM, 4000));
        showAll(100, 3000);
        var x = camera.px;
        // The camera must have moved clearly first, or staying where it is would prove nothing.
        Assert.True(x > 50);
        // Ends the sway at 3000, well before its outro would be over, so the camera is caught in
        // the middle of the movement.
        sway.destroy();
        Assert.Equal(x, camera.px);
        showAll(3000, 3500);
        Assert.Equal(x, camera.px);
    }
}
