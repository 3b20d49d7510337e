namespace Qvx.Game;

/// <summary>Keeps curious eyes off the save; it is no secret.</summary>
public static class SimpleCrypto
{
    /// <summary>Below 0x80, so that plain letters stay one byte long.</summary>
    const char MASK = (char)0x2A;

    /// <summary>Scrambles, and unscrambles what is scrambled.</summary>
    public static string EncryptDecryptXOR(string text) => string.Create(text.Length, text, (output, input) =>
    {
        for (var i = 0; i < output.Length; i++) output[i] = (char)(input[i] ^ MASK);
    });
}
