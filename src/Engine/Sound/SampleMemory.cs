using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>
/// The samples of a song, outside of the collector's heap: nothing moves there, and songs that come and go would leave holes.
/// What is not written yet takes no memory. Whoever reads holds on to the object meanwhile.
/// </summary>
sealed unsafe class SampleMemory(int count)
{
    readonly short* first = (short*)NativeMemory.AllocZeroed((nuint)count, sizeof(short));

    public Span<short> Samples => new(first, count);

    ~SampleMemory() => NativeMemory.Free(first);
}
