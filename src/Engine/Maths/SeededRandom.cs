namespace Qvx.Engine;

/// <summary>
/// The same numbers from the same seed on every machine. Seeding is as cheap as a draw, and neighbouring seeds give unrelated first draws:
/// the game seeds anew before each draw that all players of a room must share.
/// </summary>
public sealed class SeededRandom(int seed = 0)
{
    public static readonly SeededRandom Shared = new();

    ulong state = scatter(seed);

    public void Seed(int seed) => state = scatter(seed);

    /// <summary>The next number, from 0 up to but not including 1.</summary>
    public float Value() => (next() >> 40) * (1f / (1 << 24));

    /// <summary>A whole number from <paramref name="min"/> up to but not including <paramref name="max"/>.</summary>
    public int Range(int min, int max) => max <= min ? min : (int)(min + (long)((next() >> 32) * (ulong)((long)max - min) >> 32));

    static ulong scatter(int seed) => mix((uint)seed + 0x9E3779B97F4A7C15);

    ulong next() => mix(state += 0x9E3779B97F4A7C15);

    static ulong mix(ulong z)
    {
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
