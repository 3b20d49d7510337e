using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>Room for pixels on their way to a texture. It is needed for a moment only, which is too short for the collector to notice.</summary>
static unsafe class PixelBuffers
{
    public static nint Rent(int bytes) => (nint)NativeMemory.Alloc((nuint)bytes);
    public static void Return(nint pixels) => NativeMemory.Free((void*)pixels);
}
