/*
 * Steps number tweens by hand, one update() at a time, and compares the values they pass through
 * with worked sequences. Start, goal and callback are set first, then the updates follow. The
 * automatic tween is stepped through its actor, which must hold no component afterwards.
 */
namespace Qvx.Tests.Components;

public class TweenNumberTests
{
    [Theory]
    [InlineData(0, 10, new float[] { 2, 4, 6, 10, 10 })]
    [InlineData(9, 10, new float[] { 7, 10 })]
    [InlineData(11, 10, new float[] { 10 })]
    public void A_number_walks_and_jumps_the_last_bit(float from, float to, float[] expected)
    {
        var reached = 0;
        var tween = new TweenNumberComponent { value = from, gotoValue = to, callbackOnReach = new Callback(() => reached++) };
        // Select is lazy, so the updates run while Assert.Equal walks the sequence, and the
        // arrivals are counted afterwards. In the first row the fifth update comes after arrival
        // and must not call back again.
        Assert.Equal(expected, expected.Select(_ =>
        {
            tween.update();
            return tween.value;
        }));
        Assert.Equal(1, reached);
    }

    [Fact]
    public void What_is_set_on_arrival_is_called_at_the_next_arrival()
    {
        var arrivals = "";
        var tween = new TweenNumberComponent { gotoValue = 1 };
        tween.callbackOnReach = new Callback(() =>
        {
            arrivals += "a";
            tween.gotoValue = 5;
            // A tween that cleared its callback after calling it would lose this new one, and the
            // b with it.
            tween.callbackOnReach = new Callback(() => arrivals += "b");
        });
        for (var i = 0; i < 6; i++) tween.update();
        Assert.Equal(("ab", 5), (arrivals, tween.value));
    }

    [Fact]
    public void Easing_out_covers_a_part_of_the_rest()
    {
        var tween = new TweenEaseOutNumberComponent { gotoValue = 1, ease = 0.1f };
        var steps = 0;
        // Ends only on an exact landing. The rest is 0.9^43 = 0.0108, then 0.9^44 = 0.0097, which
        // fits a jump below one hundredth.
        for (; tween.value != 1; steps++) tween.update();
        Assert.Equal(44, steps);
    }

    [Fact]
    public void Easing_in_starts_slowly()
    {
        var tween = new TweenEaseInNumberComponent { ease = 0.25f };
        tween.startingPos.x = 10;
        tween.gotoPos.x = 26;
        tween.reset();
        var way = new float[5];
        for (var i = 0; i < way.Length; i++)
        {
            tween.update();
            way[i] = tween.valuePos.x;
        }
        // Of the way of 16, 16 * (0.25n)^2 is done after n updates: 1, 4, 9, 16.
        Assert.Equal([11, 14, 19, 26, 26], way);
    }

    [Theory]
    [InlineData(4, "0 2 4 6 8 done")]
    [InlineData(0, "8 done")]
    [InlineData(2.5f, "0 3.2 6.4 8 done")]
    public void An_automatic_tween_hands_on_its_values_and_leaves(float duration, string expected)
    {
        var seen = new List<string>();
        var actor = new Actor();
        AutoTweenNumberComponent.addToActor(actor, 0, 8, duration, value => seen.Add(value.ToString())).onCompleteDel = () => seen.Add("done");
        // Duration counts updates: 8 / 2.5 gives steps of 3.2, and the third stops at 8 instead of
        // 9.6.
        for (var i = 0; i < 10; i++) actor.update();
        Assert.Equal(expected, string.Join(' ', seen));
        Assert.Empty(actor.components);
    }
}
