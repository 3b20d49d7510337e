/*
 * Computes where a movement from b to b + c stands at time t of its duration d. Often only one
 * direction of a curve is written out, and the other mirrors it as b + c minus that curve at d -
 * t. Many in-out forms join two halves at t = d / 2, each with half the change and half the
 * duration. Nothing here limits t to 0 … d; callers that need this do it themselves.
 */
namespace Qvx.Game;

/// <summary>Easing curves: time, start value, change, duration.</summary>
public static class Easing
{
    public const double PI_M2 = Math.PI * 2;
    public const double PI_D2 = Math.PI / 2;

    /// <summary>
    /// The division has no guard, so d must not be 0: with t also 0 the result is NaN.
    /// </summary>
    public static float easeLinear(float t, float b, float c, float d) => c * t / d + b;

    public static float easeInSine(float t, float b, float c, float d) => (float)(c - c * StableMath.Cos(t / d * PI_D2) + b);
    public static float easeOutSine(float t, float b, float c, float d) => (float)(c * StableMath.Sin(t / d * PI_D2) + b);
    /// <summary>
    /// The cosine falls from 1 to -1 over the duration, so the factor -c / 2 turns it into a rise
    /// from 0 to c; halfway it is 0 and gives c / 2.
    /// </summary>
    public static float easeInOutSine(float t, float b, float c, float d) => (float)(-c / 2 * (StableMath.Cos(Math.PI * t / d) - 1) + b);

    public static float easeInQuad(float t, float b, float c, float d) => easeInPower(2, t, b, c, d);
    public static float easeOutQuad(float t, float b, float c, float d) => easeOutPower(2, t, b, c, d);
    public static float easeInOutQuad(float t, float b, float c, float d) => easeInOutPower(2, t, b, c, d);

    public static float easeInCubic(float t, float b, float c, float d) => easeInPower(3, t, b, c, d);
    public static float easeOutCubic(float t, float b, float c, float d) => easeOutPower(3, t, b, c, d);
    public static float easeInOutCubic(float t, float b, float c, float d) => easeInOutPower(3, t, b, c, d);

    public static float easeInQuart(float t, float b, float c, float d) => easeInPower(4, t, b, c, d);
    public static float easeOutQuart(float t, float b, float c, float d) => easeOutPower(4, t, b, c, d);
    public static float easeInOutQuart(float t, float b, float c, float d) => easeInOutPower(4, t, b, c, d);

    public static float easeInQuint(float t, float b, float c, float d) => easeInPower(5, t, b, c, d);
    public static float easeOutQuint(float t, float b, float c, float d) => easeOutPower(5, t, b, c, d);
    public static float easeInOutQuint(float t, float b, float c, float d) => easeInOutPower(5, t, b, c, d);

    /// <summary>
    /// Multiplies the change by t / d once per power. For power 2, t = 1, b = 10, c = 8 and d = 4
    /// that is 8 * 0.25 * 0.25 = 0.5, so the result is 10.5.
    /// </summary>
    static float easeInPower(int power, float t, float b, float c, float d)
    {
        t /= d;
        var value = c;
        for (var i = 0; i < power; i++) value *= t;
        return value + b;
    }

    /// <summary>
    /// Takes what the in curve still has to go from the goal. With the numbers 2, t = 1, b = 10, c
    /// = 8 and d = 4 the in curve at 3 gives 4.5, and 18 - 4.5 = 13.5.
    /// </summary>
    static float easeOutPower(int power, float t, float b, float c, float d) => b + c - easeInPower(power, d - t, 0, c, d);

    /// <summary>
    /// The out half begins at b + c / 2, exactly where the in half ends, so the halves meet without
    /// a jump.
    /// </summary>
    static float easeInOutPower(int power, float t, float b, float c, float d) =>
        t < d / 2 ? easeInPower(power, t, b, c / 2, d / 2) : easeOutPower(power, t - d / 2, b + c / 2, c / 2, d / 2);

    /// <summary>
    /// The power is still 2^-10 at t = 0, about a thousandth of c, so the start is returned
    /// directly to be exact.
    /// </summary>
    public static float easeInExpo(float t, float b, float c, float d) => t == 0 ? b : (float)(c * StableMath.Pow(2, 10 * (t / d - 1)) + b);
    /// <summary>
    /// Here the same remainder would be missing at the end, hence the exact return at t = d.
    /// </summary>
    public static float easeOutExpo(float t, float b, float c, float d) => t == d ? b + c : (float)(c * (1 - StableMath.Pow(2, -10 * t / d)) + b);

    public static float easeInOutExpo(float t, float b, float c, float d) =>
        t < d / 2 ? easeInExpo(t, b, c / 2, d / 2) : easeOutExpo(t - d / 2, b + c / 2, c / 2, d / 2);

    /// <summary>
    /// Past t = d the root gets a negative number and the result is NaN.
    /// </summary>
    public static float easeInCircular(float t, float b, float c, float d) => -c * (MathF.Sqrt(1 - t / d * (t / d)) - 1) + b;
    public static float easeOutCircular(float t, float b, float c, float d) => b + c - easeInCircular(d - t, 0, c, d);

    public static float easeInOutCircular(float t, float b, float c, float d) =>
        t < d / 2 ? easeInCircular(t, b, c / 2, d / 2) : easeOutCircular(t - d / 2, b + c / 2, c / 2, d / 2);

    public static float easeInBounce(float t, float b, float c, float d) => b + c - easeOutBounce(d - t, 0, c, d);

    /// <summary>
    /// Four parabolas joined together: the first reaches the goal at t / d = 1 / 2.75, and the
    /// later ones dip to 0.75, 0.9375 and 0.984375 of c before they return to it. At half the
    /// duration the value is b + 0.765625 * c.
    /// </summary>
    public static float easeOutBounce(float t, float b, float c, float d)
    {
        t /= d;
        if (t < 1 / 2.75f) return c * 7.5625f * t * t + b;
        // The assignment moves t to the middle of this arc. Operands are evaluated from left to
        // right, so the second t is already the shifted one.
        if (t < 2 / 2.75f) return c * (7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f) + b;
        if (t < 2.5f / 2.75f) return c * (7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f) + b;
        return c * (7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f) + b;
    }

    public static float easeInOutBounce(float t, float b, float c, float d) =>
        t < d / 2 ? easeInBounce(t, b, c / 2, d / 2) : easeOutBounce(t - d / 2, b + c / 2, c / 2, d / 2);

    /// <summary>Goes back by the overshoot s before it starts.</summary>
    public static float easeInBack(float t, float b, float c, float d, float s) => c * (t /= d) * t * ((s + 1) * t - s) + b;
    /// <summary>
    /// Runs past the goal and comes back to it. With s = 1, c = 27, d = 3 and t = 2 easeInBack
    /// gives -1, so the result is b + 28. An s of 0 leaves a plain cubic curve.
    /// </summary>
    public static float easeOutBack(float t, float b, float c, float d, float s) => b + c - easeInBack(d - t, 0, c, d, s);

    /// <summary>
    /// Each half moves only c / 2 and would swing out half as far with the same s. The larger s
    /// makes up for this: for s = 1.70158 the swing is again about a tenth of c.
    /// </summary>
    public static float easeInOutBack(float t, float b, float c, float d, float s) =>
        t < d / 2 ? easeInBack(t, b, c / 2, d / 2, s * 1.525f) : easeOutBack(t - d / 2, b + c / 2, c / 2, d / 2, s * 1.525f);

    public static float easeInElastic(float t, float b, float c, float d, float a, float p) => b + c - easeOutElastic(d - t, 0, c, d, a, p);

    public static float easeOutElastic(float t, float b, float c, float d, float a, float p)
    {
        if (t == 0) return b;
        if (t == d) return b + c;
        // The order counts: shiftOf may replace amplitude through the ref, and the next line needs
        // the replaced value. A p of 0 selects a period of 0.3 of the duration.
        double period = p == 0 ? d * 0.3 : p, amplitude = a, shift = shiftOf(c, period, ref amplitude);
        return (float)(amplitude * StableMath.Pow(2, -10 * t / d) * StableMath.Sin((t - shift) * PI_M2 / period) + c + b);
    }

    /// <summary>
    /// An amplitude of 0 makes shiftOf use c itself.
    /// </summary>
    public static float easeInOutElastic(float t, float b, float c, float d) => easeInOutElastic(t, b, c, d, 0, 0);

    /// <summary>The period is always 0.45 of the duration: the menus are tuned to it, whatever they pass as p.</summary>
    public static float easeInOutElastic(float t, float b, float c, float d, float a, float p)
    {
        if (t == 0) return b;
        var time = t / (d / 2.0);
        if (time == 2) return b + c;
        double period = 0.45 * d, amplitude = a, shift = shiftOf(c, period, ref amplitude);
        // Moves time from 0 … 2 to -1 … 1, so that the wave grows up to the middle and fades after
        // it. At 0 the wave is -c / 2, and both b - wave and b + c + wave give b + c / 2.
        time -= 1;
        var wave = 0.5 * amplitude * StableMath.Pow(2, time < 0 ? 10 * time : -10 * time) * StableMath.Sin((time * d - shift) * PI_M2 / period);
        return (float)(time < 0 ? b - wave : b + c + wave);
    }

    // an amplitude below the change would not reach the goal
    static double shiftOf(double change, double period, ref double amplitude)
    {
        // The shift makes the sine cancel the change at the start of the wave. With change 10,
        // amplitude 20 and period 12 the arcsine of 0.5 is a twelfth of a turn, so the shift is 1.
        // The test also keeps the argument of the arcsine within -1 … 1.
        if (amplitude > 0 && Math.Abs(change) <= amplitude) return period / PI_M2 * StableMath.Asin(change / amplitude);
        amplitude = change;
        // A quarter period puts the sine at -1 at the start, which fits an amplitude equal to the
        // change.
        return period / 4;
    }
}
