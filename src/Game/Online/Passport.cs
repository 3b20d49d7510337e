using System.Security.Cryptography;

namespace Qvx.Game;

/// <summary>
/// Who one is to friends. Whoever comes back proves it to any host, and no host can do the same with what it has been told: the secret itself
/// never leaves this machine.
/// </summary>
sealed class Passport
{
    public const int KEY = 64, SIGNATURE = 64;

    readonly ECDsa signer;
    readonly byte[] key;

    /// <summary>The same secret gives the same passport.</summary>
    public Passport(ReadOnlySpan<byte> secret)
    {
        var number = SHA256.HashData(secret);
        // it must be smaller than the order of the curve
        number[0] &= 127;
        signer = ECDsa.Create(new ECParameters { Curve = ECCurve.NamedCurves.nistP256, D = number });
        var point = signer.ExportParameters(false).Q;
        key = [.. point.X!, .. point.Y!];
        id = idOf(key);
    }

    public ulong id { get; }
    public ReadOnlySpan<byte> publicKey => key;

    public byte[] sign(byte[] words) => signer.SignData(words, HashAlgorithmName.SHA256);

    public static ulong idOf(ReadOnlySpan<byte> key) => BitConverter.ToUInt64(SHA256.HashData(key));

    public static bool isSigned(byte[] words, byte[] key, byte[] signature)
    {
        try
        {
            var point = new ECPoint { X = key[..(KEY / 2)], Y = key[(KEY / 2)..] };
            using var judge = ECDsa.Create(new ECParameters { Curve = ECCurve.NamedCurves.nistP256, Q = point });
            return judge.VerifyData(words, signature, HashAlgorithmName.SHA256);
        }
        catch (CryptographicException)
        {
            // no point of the curve
            return false;
        }
    }
}
