/*
 * Offers maths in floats under short names, plus random draws from a table. The curved functions
 * are computed in double by StableMath and then narrowed to float. Init or refill must fill the
 * table before random is called, since until then it holds zeros; the table and its index are
 * shared by all callers.
 */
namespace Qvx.Game;

/// <summary>Single-precision maths with the same bits on every machine, and the random table for what only this machine sees.</summary>
public static class MathFlash
{
    public const float PI = 3.1415927f;
    public const float E = 2.718281f;

    static readonly float[] RANDOMS = new float[10_000];
    static int _randomIndex;
    static bool isInit;

    /// <summary>Fills the random table, once a run.</summary>
    public static void Init()
    {
        if (isInit) return;
        isInit = true;
        refill();
    }

    /// <summary>For runs that are to be repeated: all further draws follow from the shared seed.</summary>
    public static void refill()
    {
        _randomIndex = 0;
        for (var i = 0; i < RANDOMS.Length; i++) RANDOMS[i] = SeededRandom.Shared.Range(0, 100_000) * 0.00001f;
    }

    /// <summary>
    /// Clears only the flag and the index: the old numbers stay in the table until the next Init
    /// draws new ones.
    /// </summary>
    internal static void reset()
    {
        isInit = false;
        _randomIndex = 0;
    }

    public static float random()
    {
        // Steps before it reads, so the first draw after a refill takes place 1 and place 0 comes
        // last. After 10,000 draws the same numbers return in the same order.
        if (++_randomIndex == RANDOMS.Length) _randomIndex = 0;
        return RANDOMS[_randomIndex];
    }

    /// <summary>Exact halves go to the even neighbour.</summary>
    public static float round(float n)
    {
        // 2.5 becomes 2 and 3.5 becomes 4. Other values go to the nearest whole number away from
        // or towards zero: 2.7 gives floor(3.2) = 3, and -2.7 gives ceiling(-3.2) = -3.
        if (Math.Abs((double)n % 1) == 0.5) return MathF.Round(n);
        return n >= 0 ? MathF.Floor(n + 0.5f) : MathF.Ceiling(n - 0.5f);
    }

    public static float floor(float n) => MathF.Floor(n);
    public static float ceil(float n) => MathF.Ceiling(n);
    public static double ceil(double n) => Math.Ceiling(n);
    /// <summary>
    /// Floors before the cast, because a cast alone cuts towards zero: -1.5 gives -2, not -1.
    /// </summary>
    public static int floorInt(float n) => (int)MathF.Floor(n);
    public static int ceilInt(float n) => (int)MathF.Ceiling(n);
    public static int ceilInt(object n) => throw new NotImplementedException();

    /// <summary>
    /// A comparison with NaN is false, so b is returned: min(NaN, 3) is 3, but min(3, NaN) is NaN.
    /// The order of arguments therefore matters, as in max.
    /// </summary>
    public static float min(float a, float b) => a < b ? a : b;
    public static float max(float a, float b) => a > b ? a : b;
    public static double max(double a, double b) => a > b ? a : b;
    public static double Min(double a, double b) => a < b ? a : b;
    public static int minInt(int a, int b) => a < b ? a : b;
    public static float abs(float n) => MathF.Abs(n);
    public static float Abs(float n) => MathF.Abs(n);
    /// <summary>
    /// The int becomes a float first, so int.MinValue does not overflow, but above 16,777,216 the
    /// last digits can be lost.
    /// </summary>
    public static float Abs(int n) => MathF.Abs(n);

    public static float sqrt(float n) => MathF.Sqrt(n);
    public static float pow(float a, float b) => (float)StableMath.Pow(a, b);
    public static float exp(float n) => (float)StableMath.Exp(n);
    public static float log(float n) => (float)StableMath.Log(n);
    public static float sin(float radians) => (float)StableMath.Sin(radians);
    public static float cos(float radians) => (float)StableMath.Cos(radians);
    public static float tan(float radians) => (float)StableMath.Tan(radians);
    public static float asin(float n) => (float)StableMath.Asin(n);
    public static float acos(float n) => (float)StableMath.Acos(n);
    public static float atan(float n) => (float)StableMath.Atan(n);
    public static float atan2(float dy, float dx) => (float)StableMath.Atan2(dy, dx);
}
