/*
 * Checks stage effects made for single songs, together with the camera, walls, bars and boss
 * pieces that go with them. Most tests create an effect through stage or create, steer it with
 * text messages through tell or with further spawn entries, and then step time and read camera,
 * heroes or pieces. The tests of boss triangles and junk build their objects directly and update
 * them by hand. What a message does often shows only after some frames, so the order of tell,
 * showAll and assert matters.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Effects;

/// <summary>Places that belong to one song, and the camera in them.</summary>
public class StageTests : DrawnStage
{
    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>
    /// Read anew from the main camera at each use, so it gives the place after the latest frame.
    /// </summary>
    static (float, float) view => (camera.px, camera.py);

    T stage<T>(ModelSpawn type) where T : Spawn => create<T>(at(entry(type, 1000), 640, 360));

    void tell<T>(T spawn, params ReadOnlySpan<string> words) where T : Spawn
    {
        foreach (var word in words) spawn.receiveMessage(word);
    }

    [Fact]
    public void Words_send_the_camera_through_the_honeycomb()
    {
        var comb = stage<FxDavezezStage>(ModelSpawnEnum.DAVEZEZ_STAGE);
        tell(comb, "ToRoom1");
        showAll(1000, 1160);
        Assert.Equal((20, 0), view);
        // a rewind leaves the camera alone, and the next word starts from where it stands
        comb.onStartRewind();
        showAll(1160, 1320);
        Assert.Equal((20, 0), view);
        // ToRoom2 first moves the camera in y alone, from (20, 0) to (20, 20) in 160 ms, although
        // the room lies at (1440, 1000), as the quick word shows.
        tell(comb, "ToRoom2");
        showAll(1320, 1480);
        Assert.Equal((20, 20), view);
        // Only the quick word moves the camera, and it does so without a frame in between. Unknown
        // words and rotate with a missing or useless value must pass without an exception.
        tell(comb, "ToRoom2Quick", "nonsense", "rotate_99", "rotate_x", "rotate");
        Assert.Equal((1440, 1000), view);
    }

    [Fact]
    public void The_older_honeycomb_stays_until_the_last_rooms_come()
    {
        // A second honeycomb gives way to the one already there, so it is the newcomer that is
        // destroyed at once. FxTryThisStage settles the same case the other way round.
        FxDavezezStage first = stage<FxDavezezStage>(ModelSpawnEnum.DAVEZEZ_STAGE), second = stage<FxDavezezStage>(ModelSpawnEnum.DAVEZEZ_STAGE);
        Assert.Equal((false, true), (first.destroyed, second.destroyed));
        tell(second, "ToRoom4", "rotateAll");
        Assert.Equal((0, 0), view);
        var end = stage<FxDavezezStageEnd>(ModelSpawnEnum.DAVEZEZ_STAGE_END);
        Assert.True(first.destroyed);
        tell(end, "fadeOut", "rotateSpeed_0.5");
        showAll(1000, 3400);
        // The fade begins at 1000 and the stage goes with its end, somewhere between 2400 and 2600
        // ms later.
        Assert.False(end.destroyed);
        showAll(3400, 3600);
        Assert.True(end.destroyed);
    }

    [Fact]
    public void One_column_of_rooms_strikes_at_its_time()
    {
        stage<FxDavezezStage>(ModelSpawnEnum.DAVEZEZ_STAGE);
        show(1000);
        // One hero for each column, 360 apart: x is -630, -270, 90 and 450.
        TestHero[] columns = [.. Enumerable.Range(0, 4).Select(i => hero((i - 1.5f) * 360 - 90, 0))];
        var message = entry(ModelSpawnEnum.DAVEZEZ_ROOM_MSG, 2000);
        message.getTimeline().setWarning(900);
        message.createSpawn();
        // Clears hits from the stage's first frame, so the next assert covers only the warning
        // time.
        foreach (var one in columns) one.isHit();
        showAll(1017, 1880);
        Assert.DoesNotContain(columns, one => one.isHit());
        showAll(1900, 2060);
        // Which column is struck is left open; the test holds as long as it is exactly one.
        Assert.Single(columns, one => one.isHit());
        showAll(2060, 2300);
        foreach (var one in columns) one.isHit();
        showAll(2300, 2400);
        Assert.DoesNotContain(columns, one => one.isHit());
    }

    [Fact]
    public void Blades_are_in_while_they_go_round()
    {
        // The difficulty is HARD only while the stage is created, so the blades have to be settled
        // at that moment and stay when it is NORMAL again.
        MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.HARD;
        var comb = stage<FxDavezezStage>(ModelSpawnEnum.DAVEZEZ_STAGE);
        MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
        // A net of 32 by 18 heroes, 40 px apart from (-620, -340) to (620, 340), covers the view,
        // so blades are found wherever they stand.
        TestHero[] all = [.. Enumerable.Range(0, 32 * 18).Select(i => hero(i % 32 * 40 - 620, i / 32 * 40 - 340))];
        showAll(1000, 1030);
        // Count reads every hero and so uses up all their hits. A search that stops at the first
        // match would leave old hits behind and spoil the assert on the turning blades.
        Assert.NotEqual(0, all.Count(one => one.isHit()));
        tell(comb, "rotateAll");
        // 95 steps at 60 a second last about 1583 ms, so the harmless time runs to about 2633;
        // from 2680 the blades must hurt again.
        showAll(1050, 1050 + 95 * 1000 / 60f);
        Assert.DoesNotContain(all, one => one.isHit());
        showAll(2680, 2800);
        Assert.Contains(all, one => one.isHit());
    }

    [Fact]
    public void Half_of_the_holes_open_in_turn()
    {
        // Here the newer stage wins and the older one is destroyed, so the orders below can reach
        // only one.
        FxTryThisStage older = stage<FxTryThisStage>(ModelSpawnEnum.TRY_THIS_STAGE), table = stage<FxTryThisStage>(ModelSpawnEnum.TRY_THIS_STAGE);
        Assert.Equal((true, false), (older.destroyed, table.destroyed));
        show(1000);
        var holes = table.logicBlackHole.list;
        Assert.Equal(12, holes.Count);
        for (var turn = 0; turn < 2; turn++)
        {
            order("by type_FxTryThisStage", 1000 + turn * 1000);
            showAll(1000 + turn * 1000, 1400 + turn * 1000);
            // The half changes with each order: the first opens holes 0, 2, 4 and so on, the
            // second 1, 3, 5. The strike is due 200 ms after the order, and 400 ms after it the
            // holes are still open.
            Assert.Equal(Enumerable.Range(0, 12).Select(i => i % 2 == turn), holes.Select(hole => hole.isStriking()));
            showAll(1400 + turn * 1000, 2000 + turn * 1000);
            Assert.DoesNotContain(holes, hole => hole.isStriking());
        }
        // what was ordered before a rewind is not served after it
        order("by type_FxTryThisStage", 3000);
        table.onRewindFinished();
        showAll(3000, 3500);
        Assert.DoesNotContain(holes, hole => hole.isStriking());

        // Shows the present frame first, then places an order whose strike comes 200 ms later,
        // with a warning of the same length, so the warning begins at once.
        void order(string target, float now)
        {
            show(now);
            var message = entry(ModelSpawnEnum.TRY_THIS_BLACK_HOLE_MSG, now + 200, (ModelParamEnum.TARGET, target), (ModelParamEnum.IS_HALF, "true"));
            message.getTimeline().setWarning(200);
            message.getTimeline().setOutro(300);
            message.createSpawn();
        }
    }

    [Fact]
    public void A_tunnel_is_full_of_frames_from_its_first_moment()
    {
        var meta = at(entry(ModelSpawnEnum.FX_INTO_THE_ZONE_BACK, 2000), 640, 360);
        var tunnel = create<FxIntoTheZoneBack>(meta);
        int frames() => scene.fxManager.actorList.Count(actor => actor is GameEffectPlayOnce { destroyed: false });
        // Counted before any frame is shown: the tunnel has to fill itself on creation, not piece
        // by piece.
        Assert.Equal(18, frames());
        showAll(1000, 1500);
        // The tunnel fades in from 1000 to its time at 2000, so halfway its alpha is about 0.5.
        Assert.InRange(tunnel.getAlpha(), 0.45f, 0.55f);
        showAll(1500, 3990);
        // Frames leave and come all the time, so the number may be off by one from 18.
        Assert.InRange(frames(), 17, 19);
        Assert.False(tunnel.destroyed);
        showAll(3990, 4040);
        Assert.Equal((true, 0), (tunnel.destroyed, frames()));
    }

    [Fact]
    public void A_bar_dances_through_its_poses()
    {
        var bar = create<LastTile_Spike>(at(entry(ModelSpawnEnum.LAST_TILE_SPIKE_BAR, 1000), 0, 360));
        showAll(1000, 1480);
        var goals = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            tell(bar, "dance", "dance_now");
            goals.Add(bar.logicGoto!.frame);
        }
        // Two poses take turns, at frames 90 and 100; five rounds show that the row starts over
        // after its end.
        Assert.Equal([90, 100, 90, 100, 90], goals);
    }

    [Fact]
    public void A_bar_without_art_hurts_nobody_and_ends()
    {
        var meta = at(entry(ModelSpawnEnum.LAST_TILE_SPIKE_BAR, 1000), 0, 360);
        // No art answers to this name, so the bar has nothing to show and must end by itself
        // without hurting anyone.
        meta.metaParams.getMetaParamStr("visual").setValue("NOTHING");
        var bar = create<LastTile_Spike>(meta);
        var someone = hero(-400, 0);
        showAll(1000, 1600);
        Assert.Equal((true, false), (bar.destroyed, someone.isHit()));
    }

    [Fact]
    public void Rows_of_a_wedge_get_longer_by_two()
    {
        var wedge = create<FxVardumCheckerSquareWall>(at(entry(
            ModelSpawnEnum.FX_VARDUM_CHECKER_WALL, 2000, (ModelParamEnum.SIDE_CHOICE, "up"), (ModelParamEnum.SIZE, "4"),
            (ModelParamEnum.BPM, "600")), 640, 360));
        // At 600 BPM a beat lasts 100 ms, so three rows are there by 1250, with 1, 3 and 5
        // squares. They stand 10 apart although the size is 4.
        showAll(1000, 1250);
        var inOrder = rows().OrderByDescending(square => square.py).ThenBy(square => square.px);
        Assert.Equal([0, -10, 0, 10, -20, -10, 0, 10, 20], inOrder.Select(square => square.px));
        // Taken in the order of creation: the tip comes first, and each later row stands 10
        // higher.
        Assert.Equal([0, -10, -20], rows().Select(square => square.py).Distinct());

        IEnumerable<Actor> rows() => wedge.allSquares.Select(held => held.target!);
    }

    [Fact]
    public void A_line_of_tiles_turns_and_turns_back()
    {
        var line = create<FxVardumCheckerSquare>(at(entry(
            ModelSpawnEnum.FX_VARDUM_CHECKER, 2000, (ModelParamEnum.SIDE_CHOICE, "right"), (ModelParamEnum.SIZE, "40"), (ModelParamEnum.BPM, "0")), 640, 360));
        // A BPM of 0 must not lead to a division by zero; the delay is then 1000 ms.
        Assert.Equal(1000, line.delay);
        tell(line, "turn");
        Assert.Equal(ModelSideEnum.DOWN, line.modelSide);
        // A turn goes a quarter clockwise and turn around a half: from DOWN to LEFT, and from
        // there to RIGHT.
        tell(line, "turn", "turn around");
        Assert.Equal(ModelSideEnum.RIGHT, line.modelSide);
    }

    [Fact]
    public void Triangles_of_a_boss_hurt_until_they_are_blue()
    {
        var triangle = new FxBoss2TriangleBlue(1, MathFlash.random);
        Assert.Equal(30, triangle.effectRotate2.rotX);
        var someone = hero(0, 0);
        UIBase.manager.update();
        Assert.True(someone.isHit());
        triangle.turnBlueWithRandomDelay();
        // The delay is random, but five updates must be enough for any draw of it.
        for (var i = 0; i < 5; i++) UIBase.manager.update();
        someone.isHit();
        UIBase.manager.update();
        Assert.Equal((true, false), (triangle.isBlue, someone.isHit()));
        // The triangle ends when its scene does. The flag is set back right after that one update,
        // so the scene counts as alive again for whatever comes later.
        scene.destroyed = true;
        UIBase.manager.update();
        scene.destroyed = false;
        Assert.True(triangle.destroyed);
    }

    [Theory]
    [InlineData(0, 59, true)]
    [InlineData(0, 61, false)]
    [InlineData(2, 119, true)]
    [InlineData(2, 121, false)]
    public void Junk_is_cut_where_a_saw_reaches_its_zone(float scale, float distance, bool isCut)
    {
        var map = new LogicMapIndustry_Part2();
        (map.mcTrailRef.x, map.mcTrailRef.y) = (60, 0);
        // The zone lies at the junk's place plus that of mcTrailRef: 40 + 60 = 100 in x and 50 + 0
        // in y. The saw is set at distance from there, and the rows put its reach at about 60 for
        // scale 0 and 120 for scale 2.
        var junk = new FxIndustryJunk(map, ModelFlashAnimationEnum.EMPTY, 40, 50);
        var saw = new LogicMapIndustry_Part2_OneSaw(null!, new MovieClip());
        saw.pos.setTo(100 + distance, 50);
        Assert.Equal(isCut, new LogicTrashCol(junk, new FlashSprite { scaleX = scale }).IsTouchingSaw(saw));
    }

    [Fact]
    public void Junk_that_a_saw_cuts_flashes_no_more_than_three_times_a_second()
    {
        var junk = new FxIndustryJunk(new LogicMapIndustry_Part2(), ModelFlashAnimationEnum.EMPTY, 0, 0);
        // Each flash is told by its own EffectFadeOut, so the set counts new flashes and not the
        // steps that an old one lasts.
        HashSet<EffectFadeOut> flashes = [];
        for (var step = 0; step < Host.STEPS_A_SECOND; step++)
        {
            // Asks for a flash on every step of a whole second; the junk itself has to hold back
            // all but three.
            junk.blink();
            flashes.Add(junk.getComponent<EffectFadeOut>()!);
            junk.update();
        }
        Assert.InRange(flashes.Count, 1, 3);
    }
}
