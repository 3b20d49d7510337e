/*
 * Writes attacks with a LevelSheet, creates their spawns and moves the music frame by frame to see
 * where they are, what they hit and how they are layered. The first tests follow single bodies at
 * chosen moments. The table of rows then feeds two checks: that heroes placed in the cells
 * RoomCells reports for an attack do get hit, and that no foretelling kind of spawn is absent from
 * the table. Levels count from the left edge and the top, scenes from the middle, so MID_X and
 * MID_Y are subtracted wherever the two meet.
 */
using Qvx.Assets;
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Tests.Hazards;

/// <summary>Bodies of songs, and what those who write levels are told about attacks.</summary>
public class GiantTests : DrawnStage
{
    const float STEP = 1000 / 60f, MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, GRID = MID_X - 300;

    /// <summary>
    /// At 120 beats a minute a beat lasts 500 ms, so what is written for beat 8 strikes at 4000.
    /// Each test has an instance of its own and starts with an empty level.
    /// </summary>
    readonly LevelSheet level = new(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Drop, 0, 16, 1)] });

    /// <summary>
    /// Takes the last entry of the level, so the action has to write the wanted body last.
    /// </summary>
    Giant write(Action write)
    {
        write();
        return create<Giant>(level.Since(0)[^1]);
    }

    [Fact]
    public void It_hurts_where_the_music_is_and_ends_when_all_of_it_has_left_the_view()
    {
        // 800 a second, from the left edge
        var train = write(() => level.Body(8, Bodies.Train, 0, MID_Y, 400, speed: 400));
        TestHero near = hero(100 - MID_X, 0), far = hero(1000 - MID_X, 0), beside = hero(100 - MID_X, 200);
        showAll(2000, 3900);
        Assert.False(near.isHit());
        // At 10 ms past the beat the train is at 8 and reaches the near hero. Reading isHit also
        // clears the count, so the next check sees only new hits: at 5250 the train is at 1250 *
        // 0.8 = 1000, over the far hero.
        show(4010);
        Assert.Equal((true, false, false), (near.isHit(), far.isHit(), beside.isHit()));
        // a jump of the music takes it along
        show(5250);
        Assert.Equal((false, true, 1000 - MID_X), (near.isHit(), far.isHit(), MathF.Round(train.px)));
        show(5840);
        Assert.False(train.destroyed);
        showAll(5860, 6400);
        Assert.True(train.destroyed);
    }

    [Fact]
    public void A_polite_one_goes_home_again()
    {
        // Four beats are split into two out and two back. At 5000 two have passed: 100 + 2 * 100 =
        // 300. At 5900 it is 3.8 beats, with 0.2 left of the way home: 100 + 0.2 * 100 = 120.
        var drum = write(() => level.Body(8, Bodies.Drum, 100, MID_Y, 200, speed: 100, hold: 4, comesBack: true));
        show(5000);
        Assert.Equal(300 - MID_X, drum.px, 1);
        show(5900);
        Assert.Equal(120 - MID_X, drum.px, 1);
    }

    [Fact]
    public void Scissors_stand_open_until_the_beat_then_close_and_open_again()
    {
        // The turn of -50 is spread over the one beat and mirrored afterwards. Half a beat in, at
        // 4250, it is 30 - 25 = 5; at 0.8 of the beat the way back leaves 30 - 0.2 * 50 = 20.
        var blade = write(() => level.Body(8, Bodies.Blade, 400, MID_Y, turn: 30, turns: -50, hold: 1, comesBack: true));
        foreach (var (ms, degrees) in new[] { (3000, 30), (4250, 5), (4400, 20) })
        {
            show(ms);
            Assert.Equal(degrees, blade.renderComponent!.animView.rotation, 0.5f);
        }
    }

    [Fact]
    public void One_that_is_announced_where_another_strikes_stands_behind_it()
    {
        // Beat 8 is 4000 and beat 12 is 6000, so at 4100 the first strikes while the next is still
        // only announced.
        Giant first = write(() => level.Body(8, Bodies.Waterfall, 400)), next = write(() => level.Body(12, Bodies.Waterfall, 400));
        show(4100);
        var layers = CameraFlashContainers.instance;
        Assert.Same(layers.ammoVisual, first.renderComponent!.animView.anim!.parent);
        Assert.Same(layers.announcedBodyVisual, next.renderComponent!.animView.anim!.parent);
    }

    [Fact]
    public void Its_mark_hides_no_other_whoever_comes_first()
    {
        // Strikes fall at 4500, 4750, 4000 and 5000, and at 3900 all are still to come. The later
        // one strikes, the further back it must lie, whatever the order of creation. The list is
        // handed to the sort in nearly the reverse order, so equal depths would not pass by luck.
        Giant first = write(() => level.Body(9, Bodies.Waterfall, 400)), next = write(() => level.Body(9.5f, Bodies.Waterfall, 400));
        level.Beam(8, Side.DOWN, 400, 300);
        var beam = create<Beam>(level.Since(0)[^1]);
        var last = write(() => level.Body(10, Bodies.Waterfall, 400));
        show(3900);
        Assert.Equal([last, next, first, beam], new Spawn[] { beam, first, next, last }.OrderBy(spawn => depthOf(spawn.renderComponent!.animView.anim!)));

        // counted from the back
        static (int, int) depthOf(DisplayObject clip) => (below(clip.parent!), below(clip));
        // Counts the siblings before a node, so the first child of a parent is 0.
        static int below(DisplayObject node) => node.prevSibling is { } other ? below(other) + 1 : 0;
    }

    /// <summary>
    /// Each row strikes from beat 8, which the fixed times of the test below rely on. A new kind of
    /// attack that is foretold needs a row here.
    /// </summary>
    static readonly (string Name, Action<LevelSheet> Write)[] rows =
    [
        ("beam", level => level.Beam(8, Side.DOWN, 400, 300)),
        ("slab", level => level.Flood(8, Side.RIGHT, 200, 210)),
        ("ray", level => level.Ray(8, 100, 100, 30, 300)),
        ("bar", level => level.Bar(8, 300, 300, 20, 500, 300)),
        ("hole", level => level.Hole(8, 500, 300, 300)),
        ("ball", level => level.Ball(8, 40, 300, 15, 8, 60)),
        ("hand", level => level.Hand(8, MID_X, MID_Y, 40, 0.4f, 10, hold: 2)),
        ("sweep", level => level.Sweep(8, 730, MID_Y, 0, 6, 300)),
        ("rod", level => level.Rod(8, 640, 100, 60, 8, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1, 0.5f, 70, hold: 2)),
        ("deer", level => level.Body(8, Bodies.Deer, 500)),
        ("fox to the left", level => level.Body(8, Bodies.Fox, 1240, 300, 440, 180, 300)),
        ("arm", level => level.Body(8, Bodies.Leaf, MID_X, MID_Y, turn: 20, turns: 30, hold: 3)),
        ("star", level => level.Star(8, MID_X, MID_Y, 5)),
        ("cross", level => level.Cross(8, MID_X, MID_Y, 20)),
        ("propeller", level => level.Propeller(8, 640, 300, 60, 5, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1, 0.5f, 70, hold: 2)),
        ("pillar", level => level.Pillar(8, 500, 200)),
        ("block", level => level.Block(8, 500, 300)),
        ("shadow", level => level.Shadow(8, 40, 300, 15, 8, 60)),
        ("square", level => level.Square(8, Side.RIGHT, 300, 10)),
        ("piece", level => level.Piece(8, 500, 300, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1, 90)),
        ("line", level => level.Line(8, GRID, 300, 0, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, every: 0.25f)),
        ("line on the grid", level => level.Line(
            8, GRID, 300, 0, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, every: 0.25f, isFloored: true)),
        ("checkers", level => level.Checkers(8, Side.RIGHT, 0, 300, every: 0.1f)),
        ("piston", level => level.Piston(8, 16, 300, 300, 20, 100, 2, 10)),
        ("bar of spikes", level => level.SpikeBar(8, 300, 300, 20)),
        ("whale", level => level.Whale(8, 640, 300, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1)),
        ("girder", level => level.Girder(8, 640, 300)),
        ("drop", level => level.Drop(8, 640, 300)),
        ("spin", level => level.Spin(8, 640, 300)),
        ("kick", level => level.Kick(8, 300)),
        ("uppercut", level => level.Uppercut(8, 640)),
    ];

    public static TheoryData<string, Action<LevelSheet>> Attacks
    {
        get
        {
            var data = new TheoryData<string, Action<LevelSheet>>();
            foreach (var (name, write) in rows) data.Add(name, write);
            return data;
        }
    }

    [Theory]
    [MemberData(nameof(Attacks))]
    public void Whoever_stands_where_an_attack_is_told_to_reach_is_hit(string name, Action<LevelSheet> write)
    {
        write(level);
        var told = new HashSet<int>();
        var cells = new RoomCells();
        foreach (var entry in level.Since(0)) cells.Of(entry, (cell, _, _) => told.Add(cell));
        // Fewer than four cells would prove little, and more than two thirds of the room would
        // make nearly any hit count as right.
        Assert.InRange(told.Count, 4, RoomCells.COUNT * 2 / 3);
        // Large areas are thinned to every ninth cell: 270 cells give 30 heroes.
        var some = told.Count > 100 ? 9 : 1;
        var heroes = told.Where((_, i) => i % some == 0)
            .Select(cell => (Cell: cell, Hero: hero(RoomCells.X(cell) - MID_X, RoomCells.Y(cell) - MID_Y))).ToArray();
        // what ends a block is written beside it
        var spawns = level.Since(0).Where(entry => entry.modelSpawn != ModelSpawnEnum.WARNING).Select(create<Spawn>).ToArray();
        for (var ms = level.Since(0)[0].getTimeline().timeWithWarning(); ms < 8000; ms += STEP)
        {
            // a piston waits for a word
            if (ms is > 4020 and < 4020 + STEP) spawns[0].receiveMessage("expand");
            show(ms);
        }
        // Nobody asked before this, so one hit at any moment of the run is enough.
        var missed = heroes.Where(place => !place.Hero.isHit()).Select(place => $"{RoomCells.X(place.Cell)},{RoomCells.Y(place.Cell)}").ToArray();
        // a board of checkers leaves every other square free
        var most = name == "checkers" ? heroes.Length * 2 / 3 : Math.Max(1, heroes.Length / 8);
        Assert.True(missed.Length <= most, $"{name}: {missed.Length} of {heroes.Length} are missed: {string.Join(" ", missed)}");
    }

    [Fact]
    public void Every_attack_that_tells_in_advance_is_among_them()
    {
        foreach (var (_, write) in rows) write(level);
        // What is left after taking away the written kinds is named in the failure.
        Assert.Empty(SpawnFactories.foretelling.Except(level.Since(0).Select(entry => entry.modelSpawn.id!)));
    }
}
