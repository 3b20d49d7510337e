/*
 * Steps a FadeGUI by hand and compares its colour, its Cover and the number of callbacks that have
 * run. xUnit builds the class anew for each test, so the fade and the count begin fresh. A test
 * sets a fade, lets steps run fixedUpdate, then reads the result.
 */
namespace Qvx.Tests.App;

public class FadeGUITests
{
    static readonly Color WHITE = new(1, 1, 1), BLACK = new(0, 0, 0), CLEAR = new(0, 0, 0, 0);

    readonly FadeGUI fade = new();
    int ended;

    void steps(int count)
    {
        for (var i = 0; i < count; i++) fade.fixedUpdate();
    }

    Callback end() => new(() => ended++);

    [Fact]
    public void Fades_in_a_line_and_stays_when_it_ends_opaque()
    {
        // After 15 of 30 steps alpha is 0.5, and after 29 the callback has not run; ten more pass
        // the end, yet it runs once.
        fade.FadeFromTo(30, CLEAR, BLACK, end());
        steps(15);
        Assert.Equal(0.5, fade.getColor().A, 0.0001);
        steps(14);
        Assert.Equal(0, ended);
        steps(10);
        Assert.Equal((1, 255), (ended, fade.Cover.Alpha));

        fade.FadeToNothing(2, null);
        steps(1);
        Assert.Equal(128, fade.Cover.Alpha);
        steps(1);
        Assert.Equal(default, fade.Cover);
    }

    /// <summary>
    /// At the end 0.2 of 255, which is 51, is hidden, while 0.3 gives 76.5 and shows as 77.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0)]
    [InlineData(0.3f, 77)]
    public void Hides_when_it_ends_nearly_clear(float alpha, int shown)
    {
        fade.FadeFromTo(0, WHITE, WHITE with { A = alpha }, null);
        Assert.Equal(255, fade.Cover.Alpha);
        steps(1);
        Assert.Equal(shown, fade.Cover.Alpha);
    }

    [Fact]
    public void A_disabled_fade_waits_and_a_new_one_forgets_the_old_callback()
    {
        fade.FadeFromTo(4, CLEAR, WHITE, end());
        steps(1);
        fade.Disable();
        steps(10);
        Assert.Equal((0.25f, default), (fade.getColor().A, fade.Cover));
        fade.Enable();
        fade.FadeTo(1, BLACK, null);
        steps(5);
        Assert.Equal(0, ended);
    }

    [Fact]
    public void The_callback_may_begin_the_next_fade_from_nothing()
    {
        // Step one ends the first fade and begins the second, step two brings that to half of 255,
        // step three ends it.
        fade.FadeFromTo(1, WHITE, CLEAR, new Callback(() => fade.FadeFromTo(2, CLEAR, WHITE, end())));
        steps(2);
        Assert.Equal(128, fade.Cover.Alpha);
        steps(1);
        Assert.Equal(1, ended);
    }
}
