/*
 * Measures perceived loudness from raw samples. Each channel is filtered and cut into 100 ms
 * powers by hundredths, Blocks joins these into overlapping 400 ms powers, and the Integrated and
 * Lufs methods average such blocks and turn the mean into decibels. Powers stay linear until that
 * last step, because decibels cannot be averaged. Callers that need several figures from one clip
 * can keep the array from Blocks and pass slices of it.
 */
namespace Qvx.Studio;

/// <summary>How loud music feels, by the measure that broadcasters and music services agree on (ITU-R BS.1770-4).</summary>
public static class Loudness
{
    const double SILENCE = -70;

    /// <summary>Loudness of the whole in LUFS: quiet stretches do not count.</summary>
    public static double Integrated(SoundClip clip) => Integrated(Blocks(clip));

    public static double Integrated(ReadOnlySpan<double> blocks)
    {
        // The first mean leaves out near silence, and the second also what lies 10 dB below that
        // first mean, a tenth of its power: a first mean of -14 LUFS sets the gate at -24.
        var loud = mean(blocks, level(SILENCE));
        return lufs(mean(blocks, Math.Max(level(SILENCE), loud / 10)));
    }

    /// <summary>Power of every 400 ms, one each 100 ms.</summary>
    public static double[] Blocks(SoundClip clip)
    {
        var left = hundredths(clip.Left, clip.Rate);
        var right = hundredths(clip.Right, clip.Rate);
        // Ten hundredths give seven blocks. Fewer than four still give one, divided by 4 all the
        // same, so the missing time counts as silence.
        var blocks = new double[Math.Max(1, left.Length - 3)];
        for (var i = 0; i < blocks.Length; i++)
            for (var j = i; j < Math.Min(left.Length, i + 4); j++)
                blocks[i] += (left[j] + right[j]) / 4;
        return blocks;
    }

    public static double Lufs(ReadOnlySpan<double> blocks) => lufs(mean(blocks, 0));

    static double lufs(double power) => power <= 0 ? double.NegativeInfinity : -0.691 + 10 * Math.Log10(power);

    static double level(double lufs) => Math.Pow(10, (lufs + 0.691) / 10);

    static double mean(ReadOnlySpan<double> blocks, double gate)
    {
        double sum = 0;
        var count = 0;
        foreach (var block in blocks)
        {
            // A block exactly at the gate is left out, so a gate of 0 drops digital silence.
            if (block <= gate) continue;
            sum += block;
            count++;
        }
        return count == 0 ? 0 : sum / count;
    }

    /// <summary>Mean power of each 100 ms after the ear's weighting: a lift of the highs, then a cut of the lowest.</summary>
    static double[] hundredths(float[] samples, int rate)
    {
        var shelf = new Biquad(rate, 1681.974450955533, 0.7071752369554196, 3.999843853973347);
        var cut = new Biquad(rate, 38.13547087602444, 0.5003270373238773);
        var size = rate / 10;
        var powers = new double[Math.Max(1, samples.Length / size)];
        for (var i = 0; i < powers.Length; i++)
        {
            for (var j = i * size; j < Math.Min(samples.Length, (i + 1) * size); j++)
            {
                var heard = cut.Next(shelf.Next(samples[j]));
                powers[i] += heard * heard;
            }
            powers[i] /= size;
        }
        return powers;
    }

    struct Biquad
    {
        readonly double b0, b1, b2, a1, a2;
        double z1, z2;

        public Biquad(int rate, double hz, double q)
        {
            var k = Math.Tan(Math.PI * hz / rate);
            var scale = 1 + k / q + k * k;
            (b0, b1, b2) = (1, -2, 1);
            a1 = 2 * (k * k - 1) / scale;
            a2 = (1 - k / q + k * k) / scale;
        }

        public Biquad(int rate, double hz, double q, double shelfDb)
        {
            var k = Math.Tan(Math.PI * hz / rate);
            var high = Math.Pow(10, shelfDb / 20);
            var band = Math.Pow(high, 0.4996667741545416);
            var scale = 1 + k / q + k * k;
            b0 = (high + band * k / q + k * k) / scale;
            b1 = 2 * (k * k - high) / scale;
            b2 = (high - band * k / q + k * k) / scale;
            a1 = 2 * (k * k - 1) / scale;
            a2 = (1 - k / q + k * k) / scale;
        }

        public double Next(double x)
        {
            // Each call changes z1 and z2, so samples must come in order, one Biquad to a channel,
            // and a copy of the struct would go on with a state of its own.
            var y = b0 * x + z1;
            z1 = b1 * x - a1 * y + z2;
            z2 = b2 * x - a2 * y;
            return y;
        }
    }
}
