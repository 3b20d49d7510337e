/*
 * Works out the figures of one clip in the constructor and keeps them for Print. One pass over the
 * frames gathers the peak and the channel powers, from which crest, correlation and body follow,
 * while loudness comes from Loudness and the bands from a series of spectra. Most values are
 * powers turned into decibels by db, whose small addend holds silence at -150 dB.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>What can be said about a sound without ears.</summary>
public sealed class SoundReport
{
    /// <summary>
    /// Edges in Hz. The highest must not pass half the sample rate, because bands turns it into an
    /// index into SIZE / 2 powers.
    /// </summary>
    static readonly (string Name, double From, double To)[] BANDS =
        [("sub", 25, 60), ("bass", 60, 150), ("low mid", 150, 400), ("mid", 400, 1200), ("high mid", 1200, 4000), ("high", 4000, 9000), ("air", 9000, 18000)];

    const double SHORT = 10;

    public double Seconds { get; }
    public double Lufs { get; }
    public double PeakDb { get; }
    public double TruePeakDb { get; }
    public double CrestDb { get; }
    /// <summary>1 is mono, 0 is as wide as two rooms, below 0 something cancels out on one loudspeaker.</summary>
    public double Correlation { get; }
    public IReadOnlyList<(string Name, double Db)> Bands { get; }
    /// <summary>When nine tenths of the sound are over: a blow without a body is gone at once.</summary>
    public double BodyMs { get; }

    public SoundReport(SoundClip clip)
    {
        Seconds = clip.Seconds;
        // A short sound is as loud as its loudest moment, not as the silence after it.
        Lufs = Seconds < SHORT ? Loudness.Lufs([Loudness.Blocks(clip).Max()]) : Loudness.Integrated(clip);
        double peak = 0, left = 0, right = 0, both = 0;
        for (var i = 0; i < clip.Frames; i++)
        {
            double l = clip.Left[i], r = clip.Right[i];
            peak = Math.Max(peak, Math.Max(Math.Abs(l), Math.Abs(r)));
            left += l * l;
            right += r * r;
            both += l * r;
        }
        PeakDb = db(peak * peak);
        TruePeakDb = db(Math.Pow(Math.Max(truePeak(clip.Left), truePeak(clip.Right)), 2));
        // Peak over the mean power of the two channels: a full-scale sine on both has a peak of 0
        // dB and a mean of -3, so a crest of 3.
        CrestDb = PeakDb - db((left + right) / 2 / clip.Frames);
        // Equal channels give 1, opposite ones -1. The addend keeps silence from dividing zero by
        // zero.
        Correlation = both / Math.Sqrt(left * right + 1e-20);
        Bands = bands(clip);
        BodyMs = body(clip, left + right);
    }

    static double body(SoundClip clip, double all)
    {
        var at = 0;
        // The second argument must be this same sum over the whole clip. An even tone of one
        // second stops at 900 ms, and silence at 0, as the loop never starts.
        for (double sum = 0; at < clip.Frames && sum < 0.9 * all; at++) sum += (double)clip.Left[at] * clip.Left[at] + (double)clip.Right[at] * clip.Right[at];
        return at * 1000.0 / clip.Rate;
    }

    public void Print(TextWriter to, string name) => to.WriteLine(string.Create(CultureInfo.InvariantCulture,
        $"{name,-28} {Seconds,7:0.00} s {Lufs,6:0.0} LUFS  peak {PeakDb:0.0} true {TruePeakDb:0.0} dB  crest {CrestDb:0.0}  width {Correlation:0.00}  "
        + $"{(Seconds < SHORT ? $"body {BodyMs:0} ms  " : "")}{string.Join(" ", Bands.Select(band => $"{band.Name} {band.Db:0}"))}"));

    static double db(double power) => 10 * Math.Log10(power + 1e-15);

    /// <summary>The wave between the samples, at four times the rate.</summary>
    static double truePeak(float[] samples)
    {
        const int TAPS = 12;
        var peak = 0f;
        // Each part shifts the reading point by a quarter of a sample. Part 0 gives back the
        // samples themselves, so the later parts start with the plain peak already known.
        for (var part = 0; part < 4; part++)
        {
            var taps = new float[TAPS];
            for (var i = 0; i < TAPS; i++)
            {
                // Distance of this tap from the reading point, in samples: tap 5 is at 0 in part 0
                // and at -0.25 in part 1. The cosine in the next step fades the sinc out towards
                // both ends.
                var x = i - TAPS / 2 + 1 - part / 4.0;
                taps[i] = (float)((x == 0 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x)) * (0.5 + 0.5 * Math.Cos(Math.PI * x / (TAPS / 2 + 0.5))));
            }
            for (var at = 0; at + TAPS <= samples.Length; at++)
            {
                // Saves the sum where the sample is well below the peak so far: with a peak of
                // 0.9, those under 0.54 are passed over.
                if (Math.Abs(samples[at + TAPS / 2 - 1]) < peak * 0.6f) continue;
                var sum = 0f;
                for (var i = 0; i < TAPS; i++) sum += samples[at + i] * taps[i];
                peak = Math.Max(peak, Math.Abs(sum));
            }
        }
        return peak;
    }

    static (string, double)[] bands(SoundClip clip)
    {
        const int SIZE = 4096;
        var fourier = new Fourier(SIZE);
        double[] powers = new double[SIZE / 2], sums = new double[BANDS.Length];
        // Windows overlap by half in short clips. Long ones are sampled at about 400 places, so
        // the time taken hardly grows with length.
        var stride = Math.Max(SIZE / 2, clip.Frames / 400);
        for (var at = 0; at < clip.Frames; at += stride)
        {
            var from = at;
            fourier.Powers(i => from + i < clip.Frames ? (clip.Left[from + i] + clip.Right[from + i]) / 2 : 0, powers);
            for (var band = 0; band < BANDS.Length; band++)
                for (var i = (int)(BANDS[band].From * SIZE / clip.Rate); i < BANDS[band].To * SIZE / clip.Rate; i++)
                    sums[band] += powers[i];
        }
        var all = sums.Sum();
        // Each band is a share of the sum of the bands, not an absolute level: a tenth of it reads
        // -10 dB.
        return BANDS.Select((band, i) => (band.Name, db(sums[i] / all))).ToArray();
    }
}
