/*
 * Covers the number helpers: rounding, the random sources, the angle tables and the Easing curves.
 * Much of it guards repeatability, since draws made through MyMath.randomFromMetaSpawn must come
 * out the same for the same room seed, spawn and offset, whatever else was drawn in between. The
 * constructor resets the static state before each test case, because the random table and the room
 * seed are shared by the whole process.
 */
namespace Qvx.Tests.App;

public class MathsTests
{
    public MathsTests() => GameStatics.reset();

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1.5f, 2)]
    [InlineData(-1.5f, -2)]
    [InlineData(2.4999f, 2)]
    [InlineData(0.49999997f, 1)]
    [InlineData(-7.6f, -8)]
    public void Rounds_halves_to_even(float n, float expected) => Assert.Equal(expected, MathFlash.round(n));

    [Fact]
    public void The_random_table_goes_round()
    {
        GameStatics.reset();
        // the room seed took entry 1
        var draws = Enumerable.Range(0, 20_000).Select(_ => MathFlash.random()).ToArray();
        // The second 10,000 draws repeat the first, so the table wraps without skipping an entry.
        // The count of distinct values below rules out a much shorter cycle.
        Assert.Equal(draws[..10_000], draws[10_000..]);
        Assert.All(draws, draw => Assert.InRange(draw, 0, 0.99999f));
        Assert.True(draws.Distinct().Count() > 9_000);
    }

    /// <summary>
    /// The tables hold two entries per degree: -90 is 270 degrees, entry 540, and 10.4 * 2 = 20.8
    /// is cut to 20. Adding 360 to -1e-9 rounds to exactly 360 in a float, so that result has to
    /// wrap to 0 once more. Infinity and NaN fall back to entry 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-90, 540)]
    [InlineData(719.9f, 719)]
    [InlineData(10.4f, 20)]
    [InlineData(-1e-9f, 0)]
    [InlineData(360_000_000, 0)]
    [InlineData(float.PositiveInfinity, 0)]
    [InlineData(float.NaN, 0)]
    public void Every_angle_has_a_place_in_the_tables(float deg, int index) => Assert.Equal(index, MyMath.getIndex(deg));

    [Fact]
    public void Table_sines_are_exact_where_the_game_needs_them()
    {
        // Compared without tolerance: a computed sine of pi in floats is slightly off zero, the
        // table entry must not be.
        Assert.Equal((0, 1, 1), (MyMath.mySin(180), MyMath.myCos(360), MyMath.mySin(90)));
        var point = MyMath.rotate(new Point(3, 4), 90);
        Assert.Equal((-4, 3), (MathF.Round(point.x, 1), MathF.Round(point.y, 1)));
        Assert.Equal(-90, MyMath.GetRotation(0, 0, 0, 5), 0.0001);
    }

    [Fact]
    public void Shared_draws_depend_on_room_spawn_and_offset_alone()
    {
        MyMath.setRoomSeed(4711);
        var spawn = new MetaSpawn(ModelSpawnEnum.SQUARE) { idInSong = 12 };
        var draw = MyMath.randomFromMetaSpawn(spawn, 3);
        // Drawing for a spawn also hands the value to the formula parser, so random(1) returns the
        // same number.
        Assert.Equal(draw, FlashUtils.getResultOfFormula("random(1)"));
        // Draws from the other two sources must not shift the result for the spawn.
        MathFlash.random();
        SeededRandom.Shared.Value();
        Assert.Equal(draw, MyMath.randomFromMetaSpawn(spawn, 3));
        Assert.Equal(MyMath.randomFromMetaSpawn(spawn, -1), MyMath.randomFromMetaSpawn(spawn, 10));

        Assert.NotEqual(draw, MyMath.randomFromMetaSpawn(spawn, 4));
        spawn.randomOffset = 1;
        Assert.NotEqual(draw, MyMath.randomFromMetaSpawn(spawn, 3));
        // Put back so that the room seed is the only input that differs in the last comparison.
        spawn.randomOffset = 0;
        MyMath.setRoomSeed(90_000);
        Assert.NotEqual(draw, MyMath.randomFromMetaSpawn(spawn, 3));
    }

    [Fact]
    public void A_replayed_generator_continues_where_it_was()
    {
        var generator = new RandomGenerator { seed = 1 };
        // The well-known minimal standard generator: each value is the last one times 16807,
        // modulo 2^31 - 1, so seed 1 gives 16807 and then 16807 * 16807 = 282475249.
        uint[] expected = [16807, 282475249, 1622647863, 947787490, 1578127215];
        Assert.Equal(expected, expected.Select(_ => generator.gen()));

        var replayed = new RandomGenerator();
        replayed.setNumGen(1, 3);
        // setNumGen(1, 3) stands after three draws from seed 1, so the next is the fourth value.
        // Tuple items are evaluated left to right, which reads numGen before gen() moves on.
        Assert.Equal((3u, expected[3]), (replayed.numGen, replayed.gen()));

        generator.seed = 0;
        // Zero times any factor stays zero, so a seed of 0 yields nothing else.
        Assert.Equal((0u, 0u), (generator.gen(), generator.gen()));
    }

    [Fact]
    public void Ranges_include_both_ends()
    {
        var generator = new RandomGenerator { seed = 5 };
        Assert.Equal([0, 1, 2, 3], Enumerable.Range(0, 200).Select(_ => (int)generator.nextIntRange(0, 3)).Distinct().Order());
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(2u, generator.nextIntRange(2, 2)));
        // The result is unsigned; a negative bound comes back only through the cast to int.
        Assert.Equal(-1, (int)generator.nextIntRange(-1, -1));
    }

    [Fact]
    public void Every_curve_leads_from_the_start_to_the_goal()
    {
        var curves = typeof(Easing).GetMethods().Where(method => method.Name.StartsWith("ease")).ToArray();
        // Curves are found by reflection, so adding, removing or renaming one fails here until the
        // count is adjusted.
        Assert.Equal(32, curves.Length);
        foreach (var curve in curves)
        {
            float at(float t)
            {
                // Time, start 10, change 5, duration 8, then two extras for curves that take more
                // parameters; the slice below cuts the list to what each one accepts.
                object[] arguments = [t, 10f, 5f, 8f, 6f, 2f];
                return (float)curve.Invoke(null, arguments[..curve.GetParameters().Length])!;
            }
            Assert.Equal(10, at(0), 0.01);
            Assert.Equal(15, at(8), 0.01);
            if (curve.Name.Contains("InOut") && !curve.Name.Contains("Elastic")) Assert.Equal(12.5, at(4), 0.01);
        }
        // A quarter of the way squared is 1/16 of the change of 5.
        Assert.Equal(10 + 5 / 16f, Easing.easeInQuad(2, 10, 5, 8));
        Assert.Equal(Easing.easeInOutElastic(3, 0, 4, 8, 5, 1), Easing.easeInOutElastic(3, 0, 4, 8, 5, 9));
    }
}
