namespace Qvx.Game;

/// <summary>A small generator with its own state, for sequences that are replayed from a stored seed.</summary>
public class RandomGenerator
{
    uint m_seed;
    uint m_numGen;

    public RandomGenerator()
    {
        m_seed = (uint)(MathFlash.random() * 2147483648f);
        // 0 would yield 0 for ever
        if (m_seed == 0) m_seed = 1;
    }

    public uint seed
    {
        get => m_seed;
        set
        {
            m_seed = value;
            m_numGen = 0;
        }
    }

    public uint numGen => m_numGen;

    public void setNumGen(uint originalSeed, uint numGenToSet)
    {
        m_seed = originalSeed;
        for (var i = 0u; i < numGenToSet; i++) step();
        m_numGen = numGenToSet;
    }

    public uint gen()
    {
        m_numGen++;
        return step();
    }

    public uint nextInt() => gen();
    public double nextDouble() => gen() / 2147483647.0;

    /// <summary>A whole number from min to max, both included.</summary>
    public uint nextIntRange(float min, float max)
    {
        min -= 0.4999f;
        max += 0.4999f;
        return unchecked((uint)(long)Math.Round(nextDouble() * (max - min) + min));
    }

    public double nextDoubleRange(float min, float max) => nextDouble() * (max - min) + min;

    // the product wraps at 32 bits, stored seeds depend on it
    uint step() => m_seed = unchecked(m_seed * 16807) % 2147483647;
}
