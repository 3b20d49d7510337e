/*
 * Computes sines, logarithms, powers and their inverses by shrinking each argument to a small
 * range, summing a fixed series there, and undoing the shrinking. Sin and Cos share toQuarter and
 * two series; Atan and Log share oddSeries, with opposite signs. Asin and Acos go through Atan2,
 * and Pow through wholePower or through Exp and Log. There is no state, so calls may come in any
 * order and from any thread.
 */
namespace Qvx.Engine;

/// <summary>
/// Sines, powers and their kin from plain double arithmetic, which is exact everywhere.
/// The system's own functions differ in the last bits from machine to machine, and players of one room must agree on all of them.
/// </summary>
public static class StableMath
{
    const double HALF_PI = Math.PI / 2;
    // few enough bits that a million times it is exact, and what is missing
    const double HALF_PI_HIGH = 1.57079632673412561417;
    const double HALF_PI_LOW = 6.07710050650619224932e-11;
    /// <summary>
    /// High and low part together hold ln 2 more precisely than one double can.
    /// </summary>
    const double LN2_HIGH = 0.6931471805599453;
    const double LN2_LOW = 2.3190468138462996e-17;
    const double LN10 = 2.302585092994046;
    const double SQRT2 = 1.4142135623730951;

    public static double Sin(double x)
    {
        // With x = 2 the nearest quarter turn is 1 and r is 0.4292; cos(0.4292) = 0.9093 is
        // sin(2). Quarters 2 and 3 repeat 0 and 1 with the sign turned.
        var r = toQuarter(x, out var quarter);
        var value = (quarter & 1) == 0 ? sinSeries(r) : cosSeries(r);
        return (quarter & 2) == 0 ? value : -value;
    }

    public static double Cos(double x)
    {
        var r = toQuarter(x, out var quarter);
        var value = (quarter & 1) == 0 ? cosSeries(r) : sinSeries(r);
        return quarter is 1 or 2 ? -value : value;
    }

    public static double Tan(double x) => Sin(x) / Cos(x);

    /// <summary>
    /// The product stays accurate near 1, where 1 - x * x would lose digits. Beyond 1 the root is
    /// NaN, and so is the result.
    /// </summary>
    public static double Asin(double x) => Atan2(x, Math.Sqrt((1 - x) * (1 + x)));
    public static double Acos(double x) => Atan2(Math.Sqrt((1 - x) * (1 + x)), x);

    public static double Atan(double x)
    {
        if (double.IsNaN(x)) return x;
        // This recurs only once, since 1 / x is then smaller than 1; for an infinite x it is 0.
        if (Math.Abs(x) > 1) return (x > 0 ? HALF_PI : -HALF_PI) - Atan(1 / x);
        // halving the angle twice leaves so little that a dozen terms are exact
        var t = x / (1 + Math.Sqrt(1 + x * x));
        t /= 1 + Math.Sqrt(1 + t * t);
        return 4 * oddSeries(t, -1);
    }

    public static double Atan2(double y, double x)
    {
        if (double.IsNaN(x) || double.IsNaN(y)) return double.NaN;
        if (double.IsInfinity(x) && double.IsInfinity(y)) return Atan2(Math.Sign(y), Math.Sign(x));
        // Dividing by the larger one keeps the ratio within 1, and takes care of x = 0 unless both
        // are zero.
        if (Math.Abs(y) > Math.Abs(x)) return (y > 0 ? HALF_PI : -HALF_PI) - Atan(x / y);
        if (x > 0) return Atan(y / x);
        var back = double.IsNegative(y) ? -Math.PI : Math.PI;
        if (x < 0) return Atan(y / x) + back;
        // Only two zeros get here, and their signs decide.
        return double.IsNegative(x) ? back : y;
    }

    public static double Exp(double x)
    {
        if (double.IsNaN(x)) return x;
        if (x > 709.79) return double.PositiveInfinity;
        if (x < -745.2) return 0;
        // For x = 1 this is 1 and r is 0.3069; the series gives 1.3591, and doubling that once
        // gives 2.7183.
        var halvings = Math.Round(x / LN2_HIGH);
        var r = x - halvings * LN2_HIGH - halvings * LN2_LOW;
        double sum = 1, term = 1;
        for (var i = 1; i < 16; i++) sum += term *= r / i;
        return Math.ScaleB(sum, (int)halvings);
    }

    public static double Log(double x)
    {
        if (double.IsNaN(x) || x < 0) return double.NaN;
        if (x == 0) return double.NegativeInfinity;
        if (double.IsInfinity(x)) return x;
        var exponent = Math.ILogB(x);
        var m = Math.ScaleB(x, -exponent);
        // Keeps m between about 0.707 and 1.414, where the series converges fast: 3 is first 1.5
        // times 2, then 0.75 times 4.
        if (m > SQRT2)
        {
            m /= 2;
            exponent++;
        }
        return exponent * LN2_HIGH + (2 * oddSeries((m - 1) / (m + 1), 1) + exponent * LN2_LOW);
    }

    public static double Log10(double x) => Log(x) / LN10;

    public static double Pow(double x, double y)
    {
        if (y == 0 || x == 1) return 1;
        if (double.IsNaN(x) || double.IsNaN(y)) return double.NaN;
        var isWhole = Math.Floor(y) == y;
        // From 2^53 on every double is even.
        var isOdd = isWhole && Math.Abs(y) < 9007199254740992 && y % 2 != 0;
        if (double.IsInfinity(y))
        {
            var size = Math.Abs(x);
            return size == 1 ? 1 : size > 1 == y > 0 ? double.PositiveInfinity : 0;
        }
        if (isWhole && Math.Abs(y) <= 64) return wholePower(x, (int)y);
        // A negative base has no real power here, but minus infinity goes on by its size.
        if (x < 0 && !isWhole && !double.IsInfinity(x)) return double.NaN;
        var value = Exp(y * Log(Math.Abs(x)));
        return isOdd && double.IsNegative(x) ? -value : value;
    }

    static double wholePower(double x, int y)
    {
        double value = 1;
        // Squares x for each binary digit of y: for 5, which is 101, x and x^4 are multiplied.
        for (var left = Math.Abs(y); left > 0; left >>= 1)
        {
            if ((left & 1) != 0) value *= x;
            x *= x;
        }
        return y < 0 ? 1 / value : value;
    }

    // the angle's distance from the nearest quarter turn, and which quarter that is
    static double toQuarter(double x, out int quarter)
    {
        // Written as a negation so that NaN gets in here as well; NaN and infinity both end as
        // NaN.
        if (!(Math.Abs(x) < 1e6)) x %= 4 * HALF_PI;
        var turns = Math.Round(x * (1 / HALF_PI));
        // The mask also works for negative turns: -1 becomes 3.
        quarter = (int)turns & 3;
        return x - turns * HALF_PI_HIGH - turns * HALF_PI_LOW;
    }

    static double sinSeries(double r)
    {
        var s = r * r;
        return r + r * s * (-1.0 / 6 + s * (1.0 / 120 + s * (-1.0 / 5040 + s * (1.0 / 362880 + s * (-1.0 / 39916800 + s * (1.0 / 6227020800))))));
    }

    static double cosSeries(double r)
    {
        var s = r * r;
        return 1
            + s * (-1.0 / 2 + s * (1.0 / 24 + s * (-1.0 / 720 + s * (1.0 / 40320 + s * (-1.0 / 3628800 + s * (1.0 / 479001600 + s * (-1.0 / 87178291200)))))));
    }

    // t + sign t^3/3 + t^5/5 + ..., summed from the small end
    static double oddSeries(double t, int sign)
    {
        // With sign -1 this is the arctangent, with 1 the inverse hyperbolic tangent, half the
        // logarithm of (1 + t) / (1 - t).
        double square = sign * t * t, sum = 0;
        for (var i = 25; i >= 1; i -= 2) sum = sum * square + 1.0 / i;
        return t * sum;
    }
}
