/*
 * Measures frequency power with an in-place radix-2 transform, so the size must be a power of two.
 * The constructor fills the tables once; calls to Powers share one work buffer and must not
 * overlap.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>Power of the frequencies in a window of samples.</summary>
public sealed class Fourier
{
    readonly int size;
    readonly Complex[] turns, work;
    readonly double[] window;

    public int Size => size;

    public Fourier(int size)
    {
        this.size = size;
        work = new Complex[size];
        turns = new Complex[size / 2];
        window = new double[size];
        for (var i = 0; i < size / 2; i++) turns[i] = Complex.FromPolarCoordinates(1, -Math.Tau * i / size);
        for (var i = 0; i < size; i++) window[i] = 0.5 - 0.5 * Math.Cos(Math.Tau * i / size);
    }

    /// <summary>A sine of full volume gives about 1 in its bin.</summary>
    public void Powers(Func<int, float> sample, double[] powers)
    {
        var bits = BitOperations.Log2((uint)size);
        for (var i = 0; i < size; i++)
        {
            var to = 0;
            // Reversed bits give the order the in-place passes need: with size 8, sample 1 lands
            // at 4.
            for (var bit = 0; bit < bits; bit++) to |= (i >> bit & 1) << bits - 1 - bit;
            work[to] = sample(i) * window[i];
        }
        for (var half = 1; half < size; half *= 2)
            for (var start = 0; start < size; start += half * 2)
                for (var i = 0; i < half; i++)
                {
                    // Shorter spans stride further through the one table: with size 8 and half 2,
                    // every second turn.
                    var far = work[start + i + half] * turns[i * (size / 2 / half)];
                    work[start + i + half] = work[start + i] - far;
                    work[start + i] += far;
                }
        // A full sine leaves size / 4 in its bin, halved once by its mirror bin and once by the
        // window.
        for (var i = 0; i < powers.Length; i++) powers[i] = Math.Pow(work[i].Magnitude * 4 / size, 2);
    }
}
