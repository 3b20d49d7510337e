/*
 * Turns a track's notes into cues sorted by frame, then mixes them into stereo blocks. Play starts
 * the cues that fall into a block, renders a sample once per distinct Strike and disposes it when
 * the last cue that needs it has ended. Blocks must follow each other without gaps, since next
 * only moves forward and the place in each sample is worked out from the block's frame. Filter
 * applies the rides separately, with state of its own.
 */
using System.Numerics;

namespace Qvx.Engine;

/// <summary>Plays one track block by block. A note that sounds again is copied, not made again.</summary>
sealed class TrackPlayer : IDisposable
{
    /// <summary>
    /// Gain stays outside the Strike, so notes that differ only in loudness share a sample.
    /// </summary>
    readonly record struct Cue(int Frame, Strike Strike, float Gain);

    readonly Track track;
    readonly int rate;
    readonly Cue[] cues;
    readonly Dictionary<Strike, Sample> samples = [];
    /// <summary>
    /// Cues per Strike that have not ended yet; at zero its sample can go.
    /// </summary>
    readonly Dictionary<Strike, int> timesLeft = [];
    readonly List<(Strike Strike, Sample Sample, int Start, float Gain)> ringing = [];
    int next;
    StateFilter closing, opening;

    public TrackPlayer(Score score, Track track, uint seed, int rate, int warmUp)
    {
        this.track = track;
        this.rate = rate;
        var end = (int)(score.LengthMs * rate / 1000);
        var touch = track.Patch.Layers.Any(layer => layer.Touch > 0);
        // Hits of these roles take turns among three seeds, so that neighbours are not exact
        // copies.
        var variants = track.Role is Role.Hat or Role.Snare or Role.Percussion ? 3 : 1;
        var loud = MathF.Pow(10, track.Patch.Gain / 20);
        var list = new List<Cue>();
        var from = track.Notes.Length > 0 ? track.Notes[0].Pitch : 0;
        for (var i = 0; i < track.Notes.Length; i++)
        {
            var note = track.Notes[i];
            var start = score.MsAt(note.Beat);
            // Rounded to hundredths of a second so that nearly equal notes share a sample: 503 ms
            // becomes 0.5. Zero or less stays 0, anything else lasts at least 0.02.
            var seconds = note.Length <= 0 ? 0 : MathF.Max(0.02f, MathF.Round((float)(score.MsAt((double)note.Beat + note.Length) - start) / 10) / 100);
            // Rounded up to fifths, 0.5 to 0.6, to limit the number of samples; without a
            // touch-sensitive layer all notes share 1.
            var force = touch ? MathF.Ceiling(note.Velocity * 5) / 5 : 1;
            // The previous pitch enters the Strike only when the patch glides; otherwise it would
            // split equal notes into separate samples. Velocity is squared, so half of it gives a
            // quarter of the gain.
            var cue = new Cue(
                (int)(start * rate / 1000),
                new Strike(note.Pitch, track.Patch.Glide > 0 ? from : note.Pitch, seconds, force, seed * 7919 + (uint)(i % variants)),
                note.Velocity * note.Velocity * loud);
            list.Add(cue);
            // Notes near the end are queued again one song length earlier, so their tails reach
            // into the beginning. With end 480000 and warmUp 48000, a note at 470000 also starts
            // at -10000.
            if (cue.Frame >= end - warmUp) list.Add(cue with { Frame = cue.Frame - end });
            from = note.Pitch;
        }
        cues = [.. list.OrderBy(cue => cue.Frame)];
        foreach (var cue in cues) timesLeft[cue.Strike] = timesLeft.GetValueOrDefault(cue.Strike) + 1;
    }

    /// <summary>Adds what sounds in this block; false when nothing does.</summary>
    public bool Play(int at, Span<float> left, Span<float> right)
    {
        var end = at + left.Length;
        for (; next < cues.Length && cues[next].Frame < end; next++)
        {
            var cue = cues[next];
            if (!samples.TryGetValue(cue.Strike, out var sample)) samples[cue.Strike] = sample = Instrument.Render(track.Patch, cue.Strike, rate);
            ringing.Add((cue.Strike, sample, cue.Frame, cue.Gain));
        }
        // On false the spans keep their old content; otherwise it is overwritten, not added to.
        if (ringing.Count == 0) return false;
        left.Clear();
        right.Clear();
        // Backwards, so that removing an entry does not skip another.
        for (var i = ringing.Count - 1; i >= 0; i--)
        {
            var (strike, sample, start, gain) = ringing[i];
            // A block of 512 at frame 1000 with a cue at 1200 skips 200 and copies up to 312 from
            // the sample's start; the next block skips nothing and reads on from 312.
            var skip = Math.Max(0, start - at);
            var from = at + skip - start;
            var count = Math.Min(left.Length - skip, sample.Length - from);
            add(sample.Left.Slice(from, count), left[skip..], gain);
            add(sample.Right.Slice(from, count), right[skip..], gain);
            if (from + count < sample.Length) continue;
            ringing.RemoveAt(i);
            if (--timesLeft[strike] == 0 && samples.Remove(strike)) sample.Dispose();
        }
        // Drive works on the sum, so notes that sound together distort each other.
        if (track.Mix.Drive > 0)
        {
            Saturation.Run(left, track.Mix.Drive);
            Saturation.Run(right, track.Mix.Drive);
        }
        return true;
    }

    /// <summary>What did not ring out.</summary>
    public void Dispose()
    {
        foreach (var sample in samples.Values) sample.Dispose();
        samples.Clear();
    }

    /// <summary>The filters that a ride closes over the song.</summary>
    public void Filter(Span<float> left, Span<float> right, float beat)
    {
        // The resting values here and below lie beyond the thresholds, so a track without such
        // rides skips both filters.
        var low = At(Knob.LowPass, beat, 20000);
        if (low < 18000) sweep(ref closing, left, right, low, Engine.Filter.LowPass);
        var high = At(Knob.HighPass, beat, 20);
        if (high > 25) sweep(ref opening, left, right, high, Engine.Filter.HighPass);
    }

    /// <summary>Where a knob stands; cutoffs move evenly in octaves.</summary>
    public float At(Knob knob, float beat, float rest)
    {
        // Needs each knob's rides in order of beat. Before the first point its value holds, after
        // the last one that one's, and without any the given rest.
        Ride? before = null;
        foreach (var ride in track.Rides)
        {
            if (ride.Knob != knob) continue;
            if (ride.Beat > beat)
            {
                if (before is not { } start) return ride.Value;
                // The divisor is above zero, as start is not after beat and ride is. Halfway from
                // 200 to 3200 a cutoff stands at 800, not 1700.
                var part = (beat - start.Beat) / (ride.Beat - start.Beat);
                return knob is Knob.LowPass or Knob.HighPass
                    ? start.Value * MathF.Pow(ride.Value / start.Value, part)
                    : start.Value + (ride.Value - start.Value) * part;
            }
            before = ride;
        }
        return before?.Value ?? rest;
    }

    /// <summary>
    /// By reference, because a copy of the struct would lose its state after each block.
    /// </summary>
    void sweep(ref StateFilter filter, Span<float> left, Span<float> right, float hz, Filter kind)
    {
        filter.Tune(hz, 0.35f, rate);
        filter.Run(left, right, kind);
    }

    static void add(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        var i = 0;
        // Whole vectors first, the remainder one by one; the target must be at least as long as
        // the source.
        for (; i + Vector<float>.Count <= from.Length; i += Vector<float>.Count)
            (new Vector<float>(to[i..]) + new Vector<float>(from[i..]) * gain).CopyTo(to[i..]);
        for (; i < from.Length; i++) to[i] += from[i] * gain;
    }
}
