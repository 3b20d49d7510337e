using System.Security.Cryptography;
using System.Text;

namespace Qvx.Game;

/// <summary>
/// The bytes of a save: the length of its text in groups of seven bits, the scrambled text, and a sum over both. Older builds ignore the sum, and write none.
/// </summary>
public static class SaveFile
{
    public static byte[] write(string text)
    {
        using var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream, Encoding.UTF8)) writer.Write(SimpleCrypto.EncryptDecryptXOR(text));
        var bytes = stream.ToArray();
        return [.. bytes, .. SHA256.HashData(bytes)];
    }

    /// <summary>Without a length that fits, the whole block is text.</summary>
    public static string read(byte[] bytes) => SimpleCrypto.EncryptDecryptXOR(Encoding.UTF8.GetString(bytes.AsSpan(counted(bytes) ?? Range.All)));

    /// <summary>Some of it has changed since it was written, even if it can still be read.</summary>
    public static bool isDamaged(byte[] bytes)
    {
        if (counted(bytes) is not { } text) return false;
        var sum = bytes.AsSpan(text.End.Value);
        return sum.Length >= SHA256.HashSizeInBytes && !sum[..SHA256.HashSizeInBytes].SequenceEqual(SHA256.HashData(bytes.AsSpan(0, text.End.Value)));
    }

    /// <summary>Where the text stands.</summary>
    static Range? counted(byte[] bytes)
    {
        long length = 0;
        for (var i = 0; i < Math.Min(bytes.Length, 5); i++)
        {
            length |= (long)(bytes[i] & 0x7F) << 7 * i;
            if (bytes[i] >= 0x80) continue;
            return length <= bytes.Length - i - 1 ? (i + 1)..(i + 1 + (int)length) : null;
        }
        return null;
    }
}
