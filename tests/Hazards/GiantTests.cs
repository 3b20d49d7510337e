using Qvx.Assets;
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Tests.Hazards;

/// <summary>Bodies of songs, and what those who write levels are told about attacks.</summary>
public class GiantTests : DrawnStage
{
    const float STEP = 1000 / 60f, MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    readonly LevelSheet level = new(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Drop, 0, 16, 1)] });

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
        var drum = write(() => level.Body(8, Bodies.Drum, 100, MID_Y, 200, speed: 100, hold: 4, comesBack: true));
        show(5000);
        Assert.Equal(300 - MID_X, drum.px, 1);
        show(5900);
        Assert.Equal(120 - MID_X, drum.px, 1);
    }

    public static TheoryData<string, Action<LevelSheet>> Attacks => new()
    {
        { "beam", level => level.Beam(8, Side.DOWN, 400, 300) },
        { "slab", level => level.Flood(8, Side.RIGHT, 200, 210) },
        { "ray", level => level.Ray(8, 100, 100, 30, 300) },
        { "bar", level => level.Bar(8, 300, 300, 20, 500, 300) },
        { "hole", level => level.Hole(8, 500, 300, 300) },
        { "ball", level => level.Ball(8, 40, 300, 15, 8, 60) },
        { "hand", level => level.Hand(8, MID_X, MID_Y, 40, 0.4f, 10, hold: 2) },
        { "sweep", level => level.Sweep(8, 730, MID_Y, 0, 6, 300) },
        { "rod", level => level.Rod(8, 640, 100, 60, 8, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1, 0.5f, 70, hold: 2) },
        { "deer", level => level.Body(8, Bodies.Deer, 500) },
        { "fox to the left", level => level.Body(8, Bodies.Fox, 1240, 300, 440, 180, 300) },
        { "arm", level => level.Body(8, Bodies.Leaf, MID_X, MID_Y, turn: 20, turns: 30, hold: 3) },
    };

    [Theory]
    [MemberData(nameof(Attacks))]
    public void Whoever_stands_where_an_attack_is_told_to_reach_is_hit(string name, Action<LevelSheet> write)
    {
        write(level);
        var told = new HashSet<int>();
        var cells = new RoomCells();
        foreach (var entry in level.Since(0)) cells.Of(entry, (cell, _, _) => told.Add(cell));
        Assert.InRange(told.Count, 20, RoomCells.COUNT * 2 / 3);
        var heroes = told.Where((_, i) => i % 9 == 0).Select(cell => (Cell: cell, Hero: hero(RoomCells.X(cell) - MID_X, RoomCells.Y(cell) - MID_Y))).ToArray();
        foreach (var entry in level.Since(0)) create<Spawn>(entry);
        for (var ms = 2000f; ms < 8000; ms += STEP) show(ms);
        var missed = heroes.Where(place => !place.Hero.isHit()).Select(place => $"{RoomCells.X(place.Cell)},{RoomCells.Y(place.Cell)}").ToArray();
        Assert.True(missed.Length <= heroes.Length / 20, $"{name}: {missed.Length} of {heroes.Length} are missed: {string.Join(" ", missed)}");
    }
}
