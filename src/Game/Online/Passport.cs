using System.Security.Cryptography;
using NSec.Cryptography;
using Key = NSec.Cryptography.Key;

namespace Qvx.Game;

/// <summary>
/// Who one is to friends. Whoever comes back proves it to any host, and no host can do the same with what it has been told: the secret itself
/// never leaves this machine.
/// </summary>
public sealed class Passport
{
    public const int KEY = 32, SIGNATURE = 64;

    static readonly Ed25519 CURVE = SignatureAlgorithm.Ed25519;

    readonly Key signer;
    readonly byte[] key;

    /// <summary>The same secret gives the same passport.</summary>
    public Passport(ReadOnlySpan<byte> secret)
    {
        signer = Key.Import(CURVE, SHA256.HashData(secret), KeyBlobFormat.RawPrivateKey);
        key = signer.PublicKey.Export(KeyBlobFormat.RawPublicKey);
        id = idOf(key);
    }

    public ulong id { get; }
    public ReadOnlySpan<byte> publicKey => key;

    public byte[] sign(byte[] words) => CURVE.Sign(signer, words);

    public static ulong idOf(ReadOnlySpan<byte> key) => BitConverter.ToUInt64(SHA256.HashData(key));

    public static bool isSigned(byte[] words, byte[] key, byte[] signature) =>
        PublicKey.TryImport(CURVE, key, KeyBlobFormat.RawPublicKey, out var judge) && CURVE.Verify(judge!, words, signature);
}
