using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>
/// One note as samples; a mono sample has the same ones on both sides. A song makes thousands and is soon done with each,
/// so their memory is not left to the collector.
/// </summary>
sealed unsafe class Sample : IDisposable
{
    readonly float* left, right;

    public Sample(int length, bool isStereo)
    {
        Length = length;
        left = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));
        right = isStereo ? (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float)) : left;
    }

    public int Length { get; }
    public Span<float> Left => new(left, Length);
    public Span<float> Right => new(right, Length);

    /// <summary>Once, and nobody reads it afterwards.</summary>
    public void Dispose()
    {
        if (right != left) NativeMemory.Free(right);
        NativeMemory.Free(left);
    }
}
