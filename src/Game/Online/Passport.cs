using NBitcoin.Secp256k1;
using SHA256 = System.Security.Cryptography.SHA256;

namespace Qvx.Game;

/// <summary>
/// Who one is to friends. Whoever comes back proves it to any host, and no host can do the same with what it has been told: the secret itself
/// never leaves this machine. It asks nothing of the system: what signs there is not on every machine.
/// </summary>
public sealed class Passport
{
    public const int KEY = 32, SIGNATURE = 64;

    readonly ECPrivKey signer;
    readonly byte[] key;

    /// <summary>The same secret gives the same passport.</summary>
    public Passport(ReadOnlySpan<byte> secret)
    {
        signer = ECPrivKey.Create(SHA256.HashData(secret));
        key = signer.CreateXOnlyPubKey().ToBytes();
        id = idOf(key);
    }

    public ulong id { get; }
    public ReadOnlySpan<byte> publicKey => key;

    public byte[] sign(byte[] words) => signer.SignBIP340(SHA256.HashData(words)).ToBytes();

    public static ulong idOf(ReadOnlySpan<byte> key) => BitConverter.ToUInt64(SHA256.HashData(key));

    public static bool isSigned(byte[] words, byte[] key, byte[] signature) =>
        ECXOnlyPubKey.TryCreate(key, out var judge) && SecpSchnorrSignature.TryCreate(signature, out var signed) &&
        judge.SigVerifyBIP340(signed, SHA256.HashData(words));
}
