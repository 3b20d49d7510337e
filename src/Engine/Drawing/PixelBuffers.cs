using System.Buffers;

namespace Qvx.Engine;

/// <summary>Room for pixels on their way to a texture. Small ones are kept for the next time; large ones are not worth their memory.</summary>
static class PixelBuffers
{
    const int KEPT = 1 << 16;

    public static byte[] Rent(int bytes) => bytes <= KEPT ? ArrayPool<byte>.Shared.Rent(bytes) : GC.AllocateUninitializedArray<byte>(bytes);

    public static void Return(byte[] pixels)
    {
        if (pixels.Length <= KEPT) ArrayPool<byte>.Shared.Return(pixels);
    }
}
