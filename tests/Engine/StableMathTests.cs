/*
 * Compares StableMath with the system's Math, and pins down its exact bits so that the same input
 * gives the same result on each machine. FUNCTIONS pairs the functions of one argument, and
 * samples supplies odd values followed by seeded random ones, so each run sees the same numbers.
 * The last test checks that SeededRandom spreads its draws evenly.
 */
namespace Qvx.Tests.Engine;

public class StableMathTests
{
    static readonly (string Name, Func<double, double> Ours, Func<double, double> Theirs)[] FUNCTIONS =
    [
        ("sin", StableMath.Sin, Math.Sin), ("cos", StableMath.Cos, Math.Cos), ("tan", StableMath.Tan, Math.Tan),
        ("asin", StableMath.Asin, Math.Asin), ("acos", StableMath.Acos, Math.Acos), ("atan", StableMath.Atan, Math.Atan),
        ("exp", StableMath.Exp, Math.Exp), ("log", StableMath.Log, Math.Log), ("log10", StableMath.Log10, Math.Log10),
    ];

    static readonly double[] ODD =
        [0, -0.0, 1, -1, 2, 8, 1000, 1e-30, 1e30, double.PositiveInfinity, double.NegativeInfinity, double.NaN, Math.PI, Math.PI / 2, 3.1415927f];

    /// <summary>
    /// A quarter of the random values lies within 1 of zero, where asin and acos are defined, a
    /// quarter within 10, and half within 2000.
    /// </summary>
    static IEnumerable<double> samples()
    {
        var random = new SeededRandom(1);
        return ODD.Concat(Enumerable.Range(0, 20_000).Select(i => (random.Value() - 0.5) * (i % 4 == 0 ? 2 : i % 4 == 1 ? 20 : 4000)));
    }

    /// <summary>
    /// Equals is used because it takes NaN as equal to NaN, which == does not. The error is
    /// relative, but below 0.01 it becomes a fixed 1e-13, so results near zero are not held to an
    /// impossible measure.
    /// </summary>
    static bool isNear(double expected, double actual) =>
        expected.Equals(actual) || Math.Abs(expected - actual) <= 1e-11 * Math.Max(Math.Abs(expected), 0.01);

    [Fact]
    public void Agrees_with_the_system_to_far_below_single_precision()
    {
        // NaN is compared too, since both exclusions are false for it.
        foreach (var (name, ours, theirs) in FUNCTIONS)
            foreach (var x in samples())
                // close to a pole or far out, a hair more or less of the angle is a lot of the result
                if (!(name == "tan" && Math.Abs(theirs(x)) > 1000) && !(Math.Abs(x) > 1e10))
                    Assert.True(isNear(theirs(x), ours(x)), $"{name}({x}) = {theirs(x)}, not {ours(x)}");
    }

    [Fact]
    public void Angles_and_powers_agree_in_every_quadrant_and_corner()
    {
        var values = ODD.Concat([0.5, -2.5, -8, 3, -3]).ToArray();
        foreach (var a in values)
            foreach (var b in values)
            {
                Assert.True(isNear(Math.Atan2(a, b), StableMath.Atan2(a, b)), $"atan2({a}, {b}) = {Math.Atan2(a, b)}, not {StableMath.Atan2(a, b)}");
                Assert.True(isNear(Math.Pow(a, b), StableMath.Pow(a, b)), $"pow({a}, {b}) = {Math.Pow(a, b)}, not {StableMath.Pow(a, b)}");
            }
    }

    [Fact]
    public void Every_machine_gets_the_same_bits()
    {
        ulong sum = 0;
        // Multiplying by 31 makes the order count, and the sum simply wraps. A single changed bit,
        // another sample or a new order in FUNCTIONS gives another number below.
        void mix(double value) => sum = sum * 31 + BitConverter.DoubleToUInt64Bits(value);
        foreach (var x in samples().Where(x => Math.Abs(x) < 1e9 && x != 0))
        {
            foreach (var (_, ours, _) in FUNCTIONS)
                if (!double.IsNaN(ours(x)))
                    mix(ours(x));
            mix(StableMath.Atan2(x, 3));
            mix(StableMath.Pow(Math.Abs(x), 1.3));
        }
        Assert.Equal(14986024703174420009, sum);
    }

    [Fact]
    public void Neighbouring_seeds_draw_evenly()
    {
        var buckets = new int[10];
        var random = new SeededRandom();
        for (var seed = -50_000; seed < 50_000; seed++)
        {
            random.Seed(seed);
            // Takes only the first draw after each seed, so seeds in a row must not give similar
            // values. 100,000 seeds in 10 buckets make 10,000 each, give or take 4 percent.
            buckets[(int)(random.Value() * 10)]++;
        }
        Assert.All(buckets, count => Assert.InRange(count, 9_600, 10_400));

        random.Seed(7);
        var draws = Enumerable.Range(0, 1000).Select(_ => random.Range(-2, 3)).ToArray();
        // The lower bound can be drawn and the upper one can't: 3 must be missing.
        Assert.Equal([-2, -1, 0, 1, 2], draws.Distinct().Order());
    }
}
