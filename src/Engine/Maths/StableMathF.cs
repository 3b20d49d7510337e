namespace Qvx.Engine;

/// <summary>
/// Stands in for the system's MathF where content is made: what is drawn or written there comes out the same on every machine, to the last bit.
/// </summary>
public static class StableMathF
{
    public const float PI = MathF.PI, Tau = MathF.Tau;

    public static float Sin(float x) => (float)StableMath.Sin(x);
    public static float Cos(float x) => (float)StableMath.Cos(x);
    public static (float Sin, float Cos) SinCos(float x) => (Sin(x), Cos(x));
    public static float Tan(float x) => (float)StableMath.Tan(x);
    public static float Atan2(float y, float x) => (float)StableMath.Atan2(y, x);
    public static float Pow(float x, float y) => (float)StableMath.Pow(x, y);

    // exact everywhere already
    public static float Sqrt(float x) => MathF.Sqrt(x);
    public static float Abs(float x) => MathF.Abs(x);
    public static float Min(float a, float b) => MathF.Min(a, b);
    public static float Max(float a, float b) => MathF.Max(a, b);
    public static float Floor(float x) => MathF.Floor(x);
    public static float Ceiling(float x) => MathF.Ceiling(x);
    public static float Round(float x) => MathF.Round(x);
    public static float Round(float x, int digits) => MathF.Round(x, digits);
    public static float CopySign(float x, float y) => MathF.CopySign(x, y);
    public static int Sign(float x) => MathF.Sign(x);
}
