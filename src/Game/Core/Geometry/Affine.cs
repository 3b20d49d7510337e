using System.Runtime.CompilerServices;

namespace Qvx.Game;

/// <summary>A flat matrix, y up, applied to column vectors: x' = m00 x + m01 y + m03, y' = m10 x + m11 y + m13.</summary>
public struct Affine
{
    public float m00, m01, m03;
    public float m10, m11, m13;

    public static readonly Affine identity = new() { m00 = 1, m11 = 1 };

    public static Affine translation(float x, float y) => new() { m00 = 1, m11 = 1, m03 = x, m13 = y };

    /// <summary>The parent acts last.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void multiply(in Affine parent, in Affine child, out Affine result)
    {
        result.m00 = parent.m00 * child.m00 + parent.m01 * child.m10;
        result.m01 = parent.m00 * child.m01 + parent.m01 * child.m11;
        result.m03 = parent.m00 * child.m03 + parent.m01 * child.m13 + parent.m03;
        result.m10 = parent.m10 * child.m00 + parent.m11 * child.m10;
        result.m11 = parent.m10 * child.m01 + parent.m11 * child.m11;
        result.m13 = parent.m10 * child.m03 + parent.m11 * child.m13 + parent.m13;
    }

    public readonly float transformX(float x, float y) => m00 * x + m01 * y + m03;
    public readonly float transformY(float x, float y) => m10 * x + m11 * y + m13;
}
