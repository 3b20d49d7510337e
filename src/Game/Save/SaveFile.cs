using System.Text;

namespace Qvx.Game;

/// <summary>The bytes of a save: the length of its text in groups of seven bits, then the scrambled text.</summary>
public static class SaveFile
{
    public static byte[] write(string text)
    {
        using var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream, Encoding.UTF8)) writer.Write(SimpleCrypto.EncryptDecryptXOR(text));
        return stream.ToArray();
    }

    /// <summary>Without a length that fits, the whole block is text.</summary>
    public static string read(byte[] bytes) => SimpleCrypto.EncryptDecryptXOR(counted(bytes) ?? Encoding.UTF8.GetString(bytes));

    static string? counted(byte[] bytes)
    {
        long length = 0;
        for (var i = 0; i < Math.Min(bytes.Length, 5); i++)
        {
            length |= (long)(bytes[i] & 0x7F) << 7 * i;
            if (bytes[i] >= 0x80) continue;
            return length <= bytes.Length - i - 1 ? Encoding.UTF8.GetString(bytes, i + 1, (int)length) : null;
        }
        return null;
    }
}
