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
        Assert.Equal("CD347EC5DCB5DBBFC032A62C1BB14377E3D40623E6BB76CBF4D41208DE0CEFD0", Convert.ToHexString(PASSPORT.publicKey));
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
                part[bit / 8] ^= (byte)(1 << bit % 8);
                Assert.False(Passport.isSigned(WORDS, key, SIGNATURE), $"bit {bit} of {part.Length * 8}");
                part[bit / 8] ^= (byte)(1 << bit % 8);
            }
    }

    /// <summary>Nothing that a stranger sends ends the game. Some keys, such as 1 and 0, would let one signature pass for any words.</summary>
    [Fact]
    public void WhateverElseComesIsRefused()
    {
        var random = new Random(1);
        byte[][] keys = [PASSPORT.publicKey.ToArray(), .. new[] { 0, 1, 31, 32, 33, 64 }.SelectMany(some)];
        byte[][] signatures = [.. new[] { 0, 1, 32, 63, 64, 65, 128 }.SelectMany(some), SIGNATURE[..^1], [.. SIGNATURE, 0]];
        foreach (var key in keys)
            foreach (var signature in signatures) Assert.False(Passport.isSigned(WORDS, key, signature));

        IEnumerable<byte[]> some(int length)
        {
            foreach (var first in new byte[] { 0, 1, 255 })
            {
                var same = new byte[length];
                if (first == 255) Array.Fill(same, first);
                else if (length > 0) same[0] = first;
                yield return same;
            }
            for (var i = 0; i < 8; i++)
            {
                var any = new byte[length];
                random.NextBytes(any);
                yield return any;
            }
        }
    }
}
