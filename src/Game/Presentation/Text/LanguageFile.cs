/*
 * Turns the keys and texts of a language into bytes and back: one count, then the keys, then the
 * texts, an order that write and read must share.
 */
using System.Text;

namespace Qvx.Game;

/// <summary>The texts of a language as bytes.</summary>
public static class LanguageFile
{
    public const string KIND = "language";

    public static byte[] write(MetaLanguageAsset language)
    {
        using var stream = new MemoryStream();
        using (var file = new BinaryWriter(stream, Encoding.UTF8))
        {
            file.Write(language.keys.Length);
            // Only the number of keys is stored, so there must be exactly as many texts.
            foreach (var text in language.keys.Concat(language.texts)) file.Write(text);
        }
        return stream.ToArray();
    }

    public static MetaLanguageAsset read(byte[] data)
    {
        using var file = new BinaryReader(new MemoryStream(data), Encoding.UTF8);
        var count = file.ReadCount();
        string[] many() => [.. Enumerable.Range(0, count).Select(_ => file.ReadString())];
        return new MetaLanguageAsset { keys = many(), texts = many() };
    }
}
