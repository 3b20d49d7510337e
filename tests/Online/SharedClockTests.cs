/*
 * Feeds SharedClock with made-up question and answer times and expects its offset to follow the
 * quickest exchange, unless the clocks have jumped.
 */
namespace Qvx.Tests.Online;

public class SharedClockTests
{
    /// <summary>The host is this much ahead; each answer takes a way there and another back.</summary>
    static void ask(SharedClock clock, double at, double ahead, double there, double back) => clock.learn(at, at + there + ahead, at + there + back);

    /// <summary>
    /// Reckoned from the middle of each round trip, the answers give 5080, 4999 and 4555, so only
    /// the one that took 22 ms lies within the tolerance of 1.
    /// </summary>
    [Fact]
    public void The_quickest_answer_counts_however_unevenly_others_come()
    {
        var clock = new SharedClock();
        ask(clock, 0, 5000, 180, 20);
        ask(clock, 1000, 5000, 10, 12);
        ask(clock, 2000, 5000, 10, 900);
        Assert.Equal(5000, clock.offset, 1.0);
    }

    /// <summary>
    /// The second answer took 200 ms against 20, yet an offset of 5000 cannot fit it; its middle
    /// gives 24980, which is within 21.
    /// </summary>
    [Fact]
    public void Whoever_slept_without_counting_the_time_believes_the_next_answer()
    {
        var clock = new SharedClock();
        ask(clock, 0, 5000, 10, 10);
        ask(clock, 1000, 25_000, 80, 120);
        Assert.Equal(25_000, clock.offset, 21.0);
    }
}
