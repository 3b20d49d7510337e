/*
 * Pins the easing curves of EasingFloat to known values. GetEasingFunction turns an Ease value
 * into a delegate that takes start, end and the fraction of the way, and the theory samples it at
 * four fractions. A second test fixes what happens outside the normal input: fractions above 1 and
 * an Ease value without a curve.
 */
using static Qvx.Game.EasingFloat;

namespace Qvx.Tests.Components;

public class EasingTests
{
    // value at a quarter, the middle and three quarters of the way from 0 to 1
    [Theory]
    [InlineData(Ease.EaseInQuad, 0.0625f, 0.25f, 0.5625f)]
    [InlineData(Ease.EaseOutQuad, 0.4375f, 0.75f, 0.9375f)]
    [InlineData(Ease.EaseInOutQuad, 0.125f, 0.5f, 0.875f)]
    [InlineData(Ease.EaseInCubic, 0.015625f, 0.125f, 0.421875f)]
    [InlineData(Ease.EaseOutCubic, 0.578125f, 0.875f, 0.984375f)]
    [InlineData(Ease.EaseInOutCubic, 0.0625f, 0.5f, 0.9375f)]
    [InlineData(Ease.EaseInQuart, 0.00390625f, 0.0625f, 0.31640625f)]
    [InlineData(Ease.EaseOutQuart, 0.68359375f, 0.9375f, 0.99609375f)]
    [InlineData(Ease.EaseInOutQuart, 0.03125f, 0.5f, 0.96875f)]
    [InlineData(Ease.EaseInQuint, 0.0009765625f, 0.03125f, 0.2373047f)]
    [InlineData(Ease.EaseOutQuint, 0.7626953f, 0.96875f, 0.9990234f)]
    [InlineData(Ease.EaseInOutQuint, 0.015625f, 0.5f, 0.984375f)]
    [InlineData(Ease.EaseInSine, 0.0761205f, 0.2928932f, 0.6173166f)]
    [InlineData(Ease.EaseOutSine, 0.3826834f, 0.7071068f, 0.9238795f)]
    [InlineData(Ease.EaseInOutSine, 0.1464466f, 0.5f, 0.8535534f)]
    [InlineData(Ease.EaseInExpo, 0.0055243f, 0.03125f, 0.1767767f)]
    [InlineData(Ease.EaseOutExpo, 0.8232233f, 0.96875f, 0.9944757f)]
    [InlineData(Ease.EaseInOutExpo, 0.015625f, 0.5f, 0.984375f)]
    [InlineData(Ease.EaseInCirc, 0.0317542f, 0.1339746f, 0.3385622f)]
    [InlineData(Ease.EaseOutCirc, 0.6614378f, 0.8660254f, 0.9682458f)]
    [InlineData(Ease.EaseInOutCirc, 0.0669873f, 0.5f, 0.9330127f)]
    [InlineData(Ease.Linear, 0.25f, 0.5f, 0.75f)]
    [InlineData(Ease.Spring, 0.6633367f, 1.0510158f, 0.9863451f)]
    [InlineData(Ease.EaseInBounce, 0.0273438f, 0.234375f, 0.5273438f)]
    [InlineData(Ease.EaseOutBounce, 0.4726563f, 0.765625f, 0.9726563f)]
    [InlineData(Ease.EaseInOutBounce, 0.1171875f, 0.5f, 0.8828125f)]
    [InlineData(Ease.EaseInBack, -0.0641366f, -0.0876975f, 0.1825903f)]
    [InlineData(Ease.EaseOutBack, 0.8174097f, 1.0876975f, 1.0641366f)]
    [InlineData(Ease.EaseInOutBack, -0.0996818f, 0.5f, 1.0996818f)]
    [InlineData(Ease.EaseInElastic, -0.0055243f, -0.015625f, 0.0883883f)]
    [InlineData(Ease.EaseOutElastic, 0.9116117f, 1.015625f, 1.0055243f)]
    [InlineData(Ease.EaseInOutElastic, -0.0078125f, 0.5f, 1.0078125f)]
    public void Curves_pass_their_points(Ease ease, float quarter, float half, float threeQuarters)
    {
        // The lookup can return null, as the last test shows, so each row also proves that its
        // curve is wired up.
        var curve = GetEasingFunction(ease)!;
        Assert.Equal(quarter, curve(0, 1, 0.25f), 0.00001f);
        Assert.Equal(half, curve(0, 1, 0.5f), 0.00001f);
        Assert.Equal(threeQuarters, curve(0, 1, 0.75f), 0.00001f);
        // The range 10 to 20 shows that the second argument is the end and not the distance. The
        // tolerance is wider here because an exponential curve of the form 1 - 2^(-10t) stops just
        // short: at t = 1 it gives 0.99902, which is 19.990 on this range.
        Assert.Equal(20, curve(10, 20, 1), 0.02f);
    }

    [Fact]
    public void Most_curves_run_on_beyond_their_end()
    {
        // Linear is clamped and stays at 10, the quadratic goes on to 10 * 1.5 * 1.5 = 22.5, and
        // the circular curve takes the root of 1 - 2.25, which is NaN. Callers that may overshoot
        // have to limit the fraction themselves.
        Assert.Equal((10, 22.5f, true), (Linear(0, 10, 1.5f), EaseInQuad(0, 10, 1.5f), float.IsNaN(EaseInCirc(0, 1, 1.5f))));
        Assert.Null(GetEasingFunction((Ease)32));
    }
}
