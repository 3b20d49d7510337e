/*
 * Paints simple patterns of light and dark dots and checks what FlashMeter and StripeMeter make of
 * them. Both meters remember earlier pictures, so each case takes a new one and calls Look once
 * for each picture, in order.
 */
using Qvx.Studio;

namespace Qvx.Tests.Studio;

/// <summary>Pictures that everybody can judge, for the two that look for light that hurts.</summary>
public class LightTests
{
    const float DARK = 0.02f, LIGHT = 0.3f;

    /// <summary>
    /// A period of 10 steps flashes six times a second, one of 20 three times. The last two rows
    /// keep the fast period, but are too narrow or too weak to count.
    /// </summary>
    [Theory]
    [InlineData(10, 0.5f, LIGHT, 6)]
    [InlineData(20, 0.5f, LIGHT, 3)]
    [InlineData(10, 0.2f, LIGHT, 0)]
    [InlineData(10, 0.5f, 0.1f, 0)]
    public void Flashes_are_counted_that_are_broad_and_strong(int period, float part, float light, int expected)
    {
        var meter = new FlashMeter();
        var dots = new float[FlashMeter.WIDTH * FlashMeter.HEIGHT];
        var most = 0;
        // Two seconds are sure to hold a full one, and the highest count on the way is what
        // matters.
        for (var step = 0; step < 2 * Host.STEPS_A_SECOND; step++)
        {
            // a field is a third as wide and high as the picture
            for (var i = 0; i < dots.Length; i++)
                dots[i] = i % FlashMeter.WIDTH < FlashMeter.WIDTH / 3 * part && i / FlashMeter.WIDTH < FlashMeter.HEIGHT / 3
                    && step % period >= period / 2 ? light : DARK;
            most = Math.Max(most, meter.Look(dots));
        }
        Assert.Equal(expected, most);
    }

    [Fact]
    public void Whatever_moves_through_the_picture_is_no_flash()
    {
        var meter = new FlashMeter();
        var dots = new float[FlashMeter.WIDTH * FlashMeter.HEIGHT];
        for (var step = 0; step < 2 * Host.STEPS_A_SECOND; step++)
        {
            // The pattern moves by 3 dots a step, so a dot lights up again after about 11 steps,
            // nearly as often as in the fastest case above. Yet about half of the picture is light
            // at any time.
            for (var i = 0; i < dots.Length; i++) dots[i] = (i + step * 3) % 32 < 16 ? LIGHT : DARK;
            Assert.Equal(0, meter.Look(dots));
        }
    }

    /// <summary>
    /// After the name and the pattern come the two answers expected: whether stripes stand, and
    /// whether they move. Moving ones count as both.
    /// </summary>
    public static TheoryData<string, Func<int, int, int, bool>, bool, bool> Patterns => new()
    {
        { "upright", (x, _, _) => x % 20 < 10, true, false },
        { "lying", (_, y, _) => y % 20 < 6, true, false },
        { "leaning, and moving", (x, y, look) => (x + y + look * 5) % 20 < 10, true, true },
        { "rows of squares", (x, y, _) => x % 24 < 12 && y % 24 < 12, true, false },
        { "five pairs", (x, _, _) => x % 115 < 55, false, false },
        { "shown for a moment", (x, _, look) => look % 3 == 0 && x % 20 < 10, false, false },
        { "as broad as they like", (x, _, _) => "##.####...#.###.....#.#####..#...####.#....##.....#"[x * 50 / StripeMeter.WIDTH] == '#', false, false },
        { "over a third", (x, y, _) => y < StripeMeter.HEIGHT / 3 && x % 20 < 10, false, false },
    };

    [Theory, MemberData(nameof(Patterns), DisableDiscoveryEnumeration = true)]
    public void Stripes_are_found_that_come_regularly(string name, Func<int, int, int, bool> isLight, bool isStanding, bool isMoving)
    {
        var meter = new StripeMeter();
        var dots = new float[StripeMeter.WIDTH * StripeMeter.HEIGHT];
        var (standing, moving) = (0, 0);
        // Each look replaces the result of the one before, so the verdict is that of the twelfth.
        for (var look = 0; look < 12; look++)
        {
            for (var i = 0; i < dots.Length; i++) dots[i] = isLight(i % StripeMeter.WIDTH, i / StripeMeter.WIDTH, look) ? LIGHT : DARK;
            (standing, moving) = meter.Look(dots);
        }
        // The comparison with the limit binds tighter than ==, so this holds the expected answer
        // against "more than the limit".
        Assert.True(isStanding == standing > StripeMeter.MOST_STANDING, $"{name}: {standing} % stand");
        Assert.True(isMoving == moving > StripeMeter.MOST_MOVING, $"{name}: {moving} % move");
    }
}
