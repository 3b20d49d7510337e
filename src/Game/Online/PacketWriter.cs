/*
 * Builds one packet at a time in a growing buffer that is kept between packets: clear starts a
 * packet, the write methods append through next, and written shows what is there so far.
 */
using System.Buffers.Binary;
using System.Text;

namespace Qvx.Game;

/// <summary>Numbers in little-endian order, one after the other. It is used again for every packet.</summary>
public sealed class PacketWriter
{
    byte[] bytes = new byte[1024];

    public int length { get; private set; }
    /// <summary>
    /// A view into the buffer, not a copy: use it before the next clear or write, which may
    /// overwrite or replace the bytes beneath it.
    /// </summary>
    public ReadOnlySpan<byte> written => bytes.AsSpan(0, length);

    public PacketWriter clear()
    {
        // The old bytes stay in the buffer, so whoever calls next must fill all it gets.
        length = 0;
        return this;
    }

    Span<byte> next(int count)
    {
        if (length + count > bytes.Length) Array.Resize(ref bytes, Math.Max(bytes.Length * 2, length + count));
        length += count;
        return bytes.AsSpan(length - count, count);
    }

    /// <summary>
    /// Only the low eight bits are kept; writeText counts on that.
    /// </summary>
    public void writeByte(int value) => next(1)[0] = (byte)value;
    public void writeBool(bool value) => writeByte(value ? 1 : 0);
    public void writeUInt16(int value) => BinaryPrimitives.WriteUInt16LittleEndian(next(2), (ushort)value);
    public void writeInt32(int value) => BinaryPrimitives.WriteInt32LittleEndian(next(4), value);
    public void writeUInt64(ulong value) => BinaryPrimitives.WriteUInt64LittleEndian(next(8), value);
    public void writeFloat(float value) => BinaryPrimitives.WriteSingleLittleEndian(next(4), value);
    public void writeDouble(double value) => BinaryPrimitives.WriteDoubleLittleEndian(next(8), value);
    public void writeBytes(ReadOnlySpan<byte> value) => value.CopyTo(next(value.Length));

    /// <summary>The length comes first, seven bits a byte.</summary>
    public void writeText(string text)
    {
        var count = Encoding.UTF8.GetByteCount(text);
        var rest = (uint)count;
        // The high bit says that more bytes follow, lowest bits first: 300 becomes 0xAC, 0x02.
        for (; rest > 127; rest >>= 7) writeByte((int)(rest | 128));
        writeByte((int)rest);
        Encoding.UTF8.GetBytes(text, next(count));
    }
}
