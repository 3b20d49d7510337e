/*
 * Maps a progress value to a point between start and end, with one method per curve and all
 * sharing one signature. GetEasingFunction picks a method by its Ease entry through the functions
 * array, so that callers can keep the curve as a setting. The methods hold no state and scale a
 * curve that usually runs from 0 to 1 by end - start. The power, back and elastic families share
 * the private helpers power, powerInOut, overshoot and swing.
 */
namespace Qvx.Game;

/// <summary>Easing curves from a start to an end value. Only Linear and Spring keep to progress 0 … 1; the others run on beyond it.</summary>
public static class EasingFloat
{
    public delegate float Function(float start, float end, float value);

    /// <summary>
    /// The number of an entry is its index in functions, so a new curve has to be put at the same
    /// position in both lists.
    /// </summary>
    public enum Ease
    {
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        Linear, Spring,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    }

    const float PI = MathFlash.PI;
    /// <summary>
    /// With this amount the back curves leave the range by about a tenth of the change.
    /// </summary>
    const float OVERSHOOT = 1.70158f;
    /// <summary>
    /// Makes a half swing out by about a fifth of its own change, which is again a tenth of the
    /// whole.
    /// </summary>
    const float OVERSHOOT_IN_OUT = OVERSHOOT * 1.525f;
    const float PERIOD = 0.3f;

    // in the order of Ease
    static readonly Function[] functions =
    [
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        Linear, Spring,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    ];

    /// <summary>
    /// As uint a negative number becomes a huge one, so this one test sends undefined values on
    /// both sides to null.
    /// </summary>
    public static Function? GetEasingFunction(Ease easingFunction) =>
        (uint)easingFunction < functions.Length ? functions[(int)easingFunction] : null;

    public static float EaseInQuad(float start, float end, float value) => start + (end - start) * value * value;
    /// <summary>
    /// The product value * (value - 2) falls from 0 to -1, which the minus turns into a rise: at
    /// 0.5 it is -0.75, three quarters of the way.
    /// </summary>
    public static float EaseOutQuad(float start, float end, float value) => start - (end - start) * value * (value - 2);

    public static float EaseInOutQuad(float start, float end, float value)
    {
        float half = (end - start) / 2, u = value * 2;
        // u runs from 0 to 2, and each branch covers one half of the change. At u = 1 the second
        // gives -half * (0 - 1) = half, where the first one ends.
        return start + (u < 1 ? half * u * u : -half * ((u - 1) * (u - 3) - 1));
    }

    public static float EaseInCubic(float start, float end, float value) => start + (end - start) * power(value, 3);
    public static float EaseOutCubic(float start, float end, float value) => start + (end - start) * (power(value - 1, 3) + 1);
    public static float EaseInOutCubic(float start, float end, float value) => powerInOut(start, end, value, 3, 1);

    public static float EaseInQuart(float start, float end, float value) => start + (end - start) * power(value, 4);
    /// <summary>
    /// An even power of value - 1 is positive, so the signs are the reverse of the cubic form: at
    /// 0.5 it is 0.0625 - 1 = -0.9375, subtracted.
    /// </summary>
    public static float EaseOutQuart(float start, float end, float value) => start - (end - start) * (power(value - 1, 4) - 1);
    public static float EaseInOutQuart(float start, float end, float value) => powerInOut(start, end, value, 4, -1);

    public static float EaseInQuint(float start, float end, float value) => start + (end - start) * power(value, 5);
    public static float EaseOutQuint(float start, float end, float value) => start + (end - start) * (power(value - 1, 5) + 1);
    public static float EaseInOutQuint(float start, float end, float value) => powerInOut(start, end, value, 5, 1);

    /// <summary>
    /// Needs an exponent of at least 1, because result already starts with the first factor. The
    /// sign of a negative value survives odd exponents only.
    /// </summary>
    static float power(float value, int exponent)
    {
        var result = value;
        for (var i = 1; i < exponent; i++) result *= value;
        return result;
    }

    /// <summary>
    /// sign must be 1 for odd exponents and -1 for even ones, so that sign * power(u - 2, exponent)
    /// rises from -1 to 0 in the second half. At u = 1 that gives half * (-1 + 2) = half, which
    /// joins the first branch.
    /// </summary>
    static float powerInOut(float start, float end, float value, int exponent, float sign)
    {
        float half = (end - start) / 2, u = value * 2;
        return start + (u < 1 ? half * power(u, exponent) : half * (sign * power(u - 2, exponent) + 2));
    }

    public static float EaseInSine(float start, float end, float value) => start + (end - start) * (1 - MathFlash.cos(value * PI / 2));
    public static float EaseOutSine(float start, float end, float value) => start + (end - start) * MathFlash.sin(value * PI / 2);
    public static float EaseInOutSine(float start, float end, float value) => start - (end - start) / 2 * (MathFlash.cos(value * PI) - 1);

    /// <summary>
    /// There is no special case for the ends: at 0 the power is 2^-10, so the result lies about a
    /// thousandth of the way past start. EaseOutExpo stops short of end by the same share at 1.
    /// </summary>
    public static float EaseInExpo(float start, float end, float value) => start + (end - start) * MathFlash.pow(2, 10 * (value - 1));
    public static float EaseOutExpo(float start, float end, float value) => start + (end - start) * (1 - MathFlash.pow(2, -10 * value));

    public static float EaseInOutExpo(float start, float end, float value)
    {
        float half = (end - start) / 2, u = value * 2;
        // Both branches give half at u = 1, as 2^0 is 1 and 2 - 1 is 1 as well.
        return start + half * (u < 1 ? MathFlash.pow(2, 10 * (u - 1)) : 2 - MathFlash.pow(2, -10 * (u - 1)));
    }

    /// <summary>
    /// The root is defined only for values from -1 to 1; beyond that the result is NaN.
    /// </summary>
    public static float EaseInCirc(float start, float end, float value) => start - (end - start) * (MathF.Sqrt(1 - value * value) - 1);
    public static float EaseOutCirc(float start, float end, float value) => start + (end - start) * MathF.Sqrt(1 - (value - 1) * (value - 1));

    public static float EaseInOutCirc(float start, float end, float value)
    {
        float half = (end - start) / 2, u = value * 2;
        // Here the roots allow values from -0.5 to 1.5, since u may go one unit beyond 0 … 2.
        return start + (u < 1 ? -half * (MathF.Sqrt(1 - u * u) - 1) : half * (MathF.Sqrt(1 - (u - 2) * (u - 2)) + 1));
    }

    public static float Linear(float start, float end, float value) => start + (end - start) * Math.Clamp(value, 0, 1);

    public static float Spring(float start, float end, float value)
    {
        // The clamp also keeps 1 - t from going negative, as it is the base of a fractional power
        // below.
        var t = Math.Clamp(value, 0, 1);
        // The sine swings faster as t grows while the power of 1 - t damps it to nothing at t = 1,
        // where only t remains and the result is end. This local hides the swing method, which
        // serves the elastic curves.
        var swing = MathFlash.sin(t * PI * (0.2f + 2.5f * t * t * t)) * MathFlash.pow(1 - t, 2.2f) + t;
        return start + (end - start) * swing * (1 + 1.2f * (1 - t));
    }

    public static float EaseInBounce(float start, float end, float value)
    {
        var c = end - start;
        // Plays the out bounce backwards: at 0.5 it has covered 0.765625 of c, so 0.234375 of c is
        // left here.
        return start + (c - EaseOutBounce(0, c, 1 - value));
    }

    public static float EaseOutBounce(float start, float end, float value)
    {
        var c = end - start;
        // The first arc falls freely onto the goal at 1 / 2.75; the next three shift value to
        // their own middle and rebound by a quarter, a sixteenth and a sixty-fourth of c.
        if (value < 1 / 2.75f) return start + c * (7.5625f * value * value);
        if (value < 2 / 2.75f) return start + c * (7.5625f * (value -= 1.5f / 2.75f) * value + 0.75f);
        if (value < 2.5 / 2.75) return start + c * (7.5625f * (value -= 2.25f / 2.75f) * value + 0.9375f);
        return start + c * (7.5625f * (value -= 2.625f / 2.75f) * value + 0.984375f);
    }

    public static float EaseInOutBounce(float start, float end, float value)
    {
        var c = end - start;
        // Each half runs a whole bounce at double speed and half height. At 0.25 the in bounce
        // stands at 0.234375 of c, so the result is start + 0.1171875 * c.
        return value < 0.5f
            ? start + EaseInBounce(0, c, value * 2) * 0.5f
            : start + EaseOutBounce(0, c, value * 2 - 1) * 0.5f + c * 0.5f;
    }

    public static float EaseInBack(float start, float end, float value) => start + (end - start) * overshoot(value, OVERSHOOT, -1);
    public static float EaseOutBack(float start, float end, float value) => start + (end - start) * (overshoot(value - 1, OVERSHOOT, 1) + 1);

    public static float EaseInOutBack(float start, float end, float value)
    {
        float half = (end - start) / 2, u = value * 2;
        return start + half * (u < 1 ? overshoot(u, OVERSHOOT_IN_OUT, -1) : overshoot(u - 2, OVERSHOOT_IN_OUT, 1) + 2);
    }

    /// <summary>
    /// With sign -1 and u from 0 to 1 the factor is negative at first, which pulls the curve back
    /// behind its start, and reaches 1 at u = 1. With sign 1 and u from -1 to 0 it runs from -1
    /// through positive values to 0, so the callers add 1 or 2.
    /// </summary>
    static float overshoot(float u, float amount, float sign) => u * u * ((amount + 1) * u + sign * amount);

    public static float EaseInElastic(float start, float end, float value)
    {
        // Without this return the fading wave would still leave a small offset from start.
        if (value == 0) return start;
        var c = end - start;
        return value == 1 ? start + c : start - c * MathFlash.pow(2, 10 * (value - 1)) * swing(value - 1);
    }

    public static float EaseOutElastic(float start, float end, float value)
    {
        if (value == 0) return start;
        var c = end - start;
        // At 1 the wave has not quite died out, hence the exact goal there. At 0.15 swing is 1 and
        // the power about 0.354, so the curve overshoots the goal by about 35 percent of c.
        return value == 1 ? start + c : start + c * MathFlash.pow(2, -10 * value) * swing(value) + c;
    }

    public static float EaseInOutElastic(float start, float end, float value)
    {
        if (value == 0) return start;
        var c = end - start;
        if (value * 2 == 2) return start + c;
        // u runs from -1 to 1 and the wave is strongest in the middle. swing(0) is -1, so both
        // branches give start + c / 2 there.
        var u = value * 2 - 1;
        return u < 0
            ? start - 0.5f * c * MathFlash.pow(2, 10 * u) * swing(u)
            : start + 0.5f * c * MathFlash.pow(2, -10 * u) * swing(u) + c;
    }

    /// <summary>
    /// One full swing takes PERIOD of t, and the shift by a quarter of it makes swing(0) = -1, on
    /// which the joins of the elastic curves rest.
    /// </summary>
    static float swing(float t) => MathFlash.sin((t - PERIOD / 4) * 2 * PI / PERIOD);
}
