/*
 * Checks keys and signatures made from a short secret: the same secret must give the same public
 * key everywhere, and isSigned accepts only words, key and signature that belong together.
 * Malformed input has to end in false and not in an exception. The static fields are set in the
 * order of the text, so SIGNATURE must stay below the two it is made from.
 */
using System.Text;

namespace Qvx.Tests.Online;

public class PassportTests
{
    static readonly byte[] WORDS = Encoding.ASCII.GetBytes("to this door, now");
    static readonly Passport PASSPORT = new([1, 2, 3]);
    static readonly byte[] SIGNATURE = PASSPORT.sign(WORDS);

    [Fact]
    public void ASecretGivesTheSamePassportOnEverySystem()
    {
        // The expected key is fixed, because a changed derivation would turn the same secret into
        // another key and so into another id.
        Assert.Equal("52150672682A9B0C6457D79536C24699378AF5E920C689CF21390C8BD111310E", Convert.ToHexString(PASSPORT.publicKey));
        Assert.Equal(Passport.idOf(PASSPORT.publicKey), PASSPORT.id);
        Assert.NotEqual(PASSPORT.id, new Passport([1, 2, 4]).id);
        Assert.Equal((Passport.KEY, Passport.SIGNATURE), (PASSPORT.publicKey.Length, SIGNATURE.Length));
    }

    [Fact]
    public void OnlyTheWordsThatWereSignedPass()
    {
        var key = PASSPORT.publicKey.ToArray();
        Assert.True(Passport.isSigned(WORDS, key, SIGNATURE));
        Assert.False(Passport.isSigned(WORDS, new Passport([1, 2, 4]).publicKey.ToArray(), SIGNATURE));
        foreach (var part in new[] { WORDS, key, SIGNATURE })
            for (var bit = 0; bit < part.Length * 8; bit++)
            {
                // Flips one bit in place, and the same statement below flips it back; bit 10 is
                // mask 4 in byte 1. Left flipped, it would spoil the shared arrays and make the
                // later rounds prove nothing.
                part[bit / 8] ^= (byte)(1 << bit % 8);
                Assert.False(Passport.isSigned(WORDS, key, SIGNATURE), $"bit {bit} of {part.Length * 8}");
                part[bit / 8] ^= (byte)(1 << bit % 8);
            }
    }

    /// <summary>Nothing that a stranger sends ends the game.</summary>
    [Fact]
    public void WhateverElseComesIsRefused()
    {
        // 31 keys meet 37 signatures. The one real key is paired only with wrong signatures, among
        // them the true one shortened or lengthened by a byte.
        byte[][] keys = [PASSPORT.publicKey.ToArray(), .. new[] { 0, 1, 31, 32, 33, 64 }.SelectMany(filled)];
        byte[][] signatures = [SIGNATURE[..^1], [.. SIGNATURE, 0], .. new[] { 0, 1, 32, 63, 64, 65, 128 }.SelectMany(filled)];
        foreach (var key in keys)
            foreach (var signature in signatures) Assert.False(Passport.isSigned(WORDS, key, signature));

        static IEnumerable<byte[]> filled(int length) => new byte[] { 0, 1, 2, 127, 255 }.Select(value => Enumerable.Repeat(value, length).ToArray());
    }
}
