using System.Buffers.Binary;
using System.Text;

namespace Qvx.Game;

/// <summary>
/// Reads what peers send, who may send anything. It never reads past the end: whatever is missing or impossible marks the packet as broken,
/// and whoever decodes asks once, at the end.
/// </summary>
public sealed class PacketReader
{
    const int LONGEST_LENGTH = 5;
    static readonly UTF8Encoding strict = new(false, throwOnInvalidBytes: true);

    byte[] bytes = [];
    int start, end;

    public PacketReader() { }
    public PacketReader(ReadOnlySpan<byte> packet) => open(packet);

    public int position { get; private set; }
    public bool isBroken { get; private set; }
    public int left => end - position;

    /// <summary>Copies it: the line uses its buffers again.</summary>
    public PacketReader open(ReadOnlySpan<byte> packet)
    {
        if (bytes.Length < packet.Length) bytes = new byte[packet.Length];
        packet.CopyTo(bytes);
        (start, end) = (0, packet.Length);
        rewind();
        return this;
    }

    public void rewind() => (position, isBroken) = (start, false);
    public void fail() => isBroken = true;

    public ushort peekKind()
    {
        rewind();
        var kind = readUInt16();
        rewind();
        return kind;
    }

    ReadOnlySpan<byte> next(int count)
    {
        if (isBroken || count < 0 || count > left)
        {
            isBroken = true;
            return default;
        }
        position += count;
        return bytes.AsSpan(position - count, count);
    }

    public byte readByte() => next(1) is [var value] ? value : (byte)0;
    public bool readBool() => readByte() != 0;
    public ushort readUInt16() => next(2) is { Length: 2 } two ? BinaryPrimitives.ReadUInt16LittleEndian(two) : (ushort)0;
    public int readInt32() => next(4) is { Length: 4 } four ? BinaryPrimitives.ReadInt32LittleEndian(four) : 0;
    public ulong readUInt64() => next(8) is { Length: 8 } eight ? BinaryPrimitives.ReadUInt64LittleEndian(eight) : 0;
    public ReadOnlySpan<byte> readBytes(int count) => next(count);

    /// <summary>What is no number, or farther from 0 than that, breaks the packet.</summary>
    public float readFloat(float farthest) => within(next(4) is { Length: 4 } four ? BinaryPrimitives.ReadSingleLittleEndian(four) : 0, farthest);

    float within(float value, float farthest)
    {
        if (MathF.Abs(value) <= farthest) return value;
        isBroken = true;
        return 0;
    }

    public double readTime()
    {
        var value = next(8) is { Length: 8 } eight ? BinaryPrimitives.ReadDoubleLittleEndian(eight) : 0;
        if (double.IsFinite(value)) return value;
        isBroken = true;
        return 0;
    }

    public int readInt32(int least, int most)
    {
        var value = readInt32();
        if (value >= least && value <= most) return value;
        isBroken = true;
        return 0;
    }

    /// <summary>Of a list: as many as are allowed, and as can follow at all.</summary>
    public int readCount(int smallestEntry, int most) => readInt32(0, Math.Min(most, left / smallestEntry));

    public string readText(int longest)
    {
        var count = 0;
        for (var i = 0; i < LONGEST_LENGTH; i++)
        {
            var part = readByte();
            count |= (part & 127) << (7 * i);
            if (part < 128) break;
        }
        // a letter takes four bytes at most
        if (count > longest * 4) isBroken = true;
        try
        {
            return strict.GetString(next(count));
        }
        catch (DecoderFallbackException)
        {
            isBroken = true;
            return "";
        }
    }

    /// <summary>For a packet inside a packet: until <see cref="leave"/> nothing beyond its end can be read.</summary>
    public (int start, int end) enter(int length)
    {
        var outer = (start, end);
        if (length < 0 || length > left) isBroken = true;
        else (start, end) = (position, position + length);
        return outer;
    }

    public void leave((int start, int end) outer)
    {
        if (!isBroken) position = end;
        (start, end) = outer;
    }
}
