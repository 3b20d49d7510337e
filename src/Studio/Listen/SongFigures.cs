/*
 * Judges a song partly from its notes and partly from its sound. The constructor compares each
 * drop with the build right before it in the given clip, counts leaps and rubs in the score, and
 * renders the score twice more to set the tune against the chords. A figure that needs a section
 * the song lacks is NaN, which ToString and Summarise leave out. The clip must be a rendering of
 * the same score, since bars are turned into positions in it.
 */
using System.Globalization;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>What makes a song land, and its tune worth humming, in figures.</summary>
public sealed class SongFigures
{
    const float LOW_HZ = 120;

    /// <summary>dB by which drops are louder than the builds before them, altogether and below 120 Hz.</summary>
    public double Drop { get; }
    public double LowDrop { get; }
    /// <summary>Part of all steps of the tunes that are a fourth or wider.</summary>
    public double Leaps { get; }
    /// <summary>Part of the strong beats of the tunes on which another player is half a step beside them.</summary>
    public double Rubs { get; }
    /// <summary>dB between the tune and all chords together, in the drops.</summary>
    public double Tune { get; }

    public SongFigures(Score score, SoundClip clip)
    {
        // Pairs each section with its successor, so a drop counts here when a build comes directly
        // before it.
        var joints = score.Sections.Zip(score.Sections.Skip(1)).Where(pair => pair is ({ Kind: SectionKind.Build }, { Kind: SectionKind.Drop })).ToArray();
        if (joints.Length > 0)
        {
            var all = Loudness.Blocks(clip);
            Drop = joints.Average(pair => loud(score, all, pair.Second) - loud(score, all, pair.First));
            LowDrop = joints.Average(pair => low(score, clip, pair.Second) - low(score, clip, pair.First));
        }
        else Drop = LowDrop = double.NaN;
        Leaps = LeapsOf(score);
        Rubs = RubsOf(score);
        // Both are decibels, so the difference is a ratio of powers: lead at -18 and chords at -21
        // give +3. Without a drop both are NaN, and so is the result.
        Tune = solo(score, Role.Lead) - solo(score, Role.Chords, Role.Pad, Role.Arp);
    }

    public override string ToString()
    {
        var drop = double.IsNaN(Drop) ? "no build" : string.Create(CultureInfo.InvariantCulture,
            $"drop {Drop:+0.0;-0.0} dB, below {LOW_HZ} Hz {LowDrop:+0.0;-0.0} dB");
        var tune = double.IsNaN(Tune) ? "" : string.Create(CultureInfo.InvariantCulture, $"  tune {Tune:+0.0;-0.0} dB");
        return string.Create(CultureInfo.InvariantCulture, $"{drop}  leaps {Leaps * 100:0} %  rubs {Rubs * 100:0} %{tune}");
    }

    /// <summary>The mean of many songs, and the worst.</summary>
    public static void Summarise(TextWriter to, IReadOnlyList<(string Name, SongFigures Figures)> songs)
    {
        // The sign in worst puts the worst song first: 1 when small values are bad, -1 when large
        // ones are. Leaps of 0.2 and 0.5 become 20 and 50 %, sort as -50 and -20, and the song
        // with 50 % is named. Songs without a finite value stay out of the mean.
        void line(string what, Func<SongFigures, double> figure, int worst, double scale, string unit)
        {
            var all = songs.Select(song => (song.Name, Value: figure(song.Figures) * scale)).Where(song => double.IsFinite(song.Value))
                .OrderBy(song => song.Value * worst).ToArray();
            if (all.Length > 0)
                to.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{what,-28} {all.Average(song => song.Value),6:0.0} {unit}, worst {all[0].Value:0.0} {unit} ({all[0].Name})"));
        }
        line("drop against its build", song => song.Drop, 1, 1, "dB");
        line("the same below 120 Hz", song => song.LowDrop, 1, 1, "dB");
        line("leaps of a fourth or more", song => song.Leaps, -1, 100, "%");
        line("strong beats that rub", song => song.Rubs, -1, 100, "%");
        line("tune against all chords", song => song.Tune, 1, 1, "dB");
    }

    static double loud(Score score, double[] blocks, Section section)
    {
        // Block i covers 400 ms from i * 100 ms, so the last three starts would reach into the
        // next section. From 8000 to 16000 ms the blocks are 80 to 156, and the last ends at
        // 16000. A very short section still gets one block, for which from must lie inside the
        // array.
        int from = (int)(score.MsAt(section.FirstBar, 0) / 100), to = Math.Min(blocks.Length, (int)(score.MsAt(section.EndBar, 0) / 100) - 3);
        return Loudness.Lufs(blocks.AsSpan(from, Math.Max(1, to - from)));
    }

    /// <summary>Power of what is left of a section below 120 Hz.</summary>
    static double low(Score score, SoundClip clip, Section section)
    {
        int frame(int bar) => Math.Min(clip.Frames, (int)(score.MsAt(bar, 0) * clip.Rate / 1000));
        int from = frame(section.FirstBar), to = frame(section.EndBar);
        var mono = new float[to - from];
        for (var i = 0; i < mono.Length; i++) mono[i] = clip.Left[from + i] + clip.Right[from + i];
        // The second pass filters the result of the first, for a steeper fall above 120 Hz, and
        // gets a new filter so that it does not start from the state left at the section's end.
        for (var pass = 0; pass < 2; pass++)
        {
            var filter = new StateFilter();
            filter.Tune(LOW_HZ, 0.28f, clip.Rate);
            filter.Run(mono, Filter.LowPass);
        }
        // The small addend keeps silence at -120 dB instead of minus infinity. The channels were
        // added, not averaged, which raises every section alike and cancels out when two are
        // subtracted.
        return 10 * Math.Log10(mono.Sum(sample => (double)sample * sample) / mono.Length + 1e-12);
    }

    public static double LeapsOf(Score score)
    {
        const int FOURTH = 5;
        // Neighbours are paired within one track, in the order of its notes. A rest of a bar or
        // more ends the phrase, so the step across it is no leap: in four beats, a note from 0 to
        // 1 and the next at 5 are not counted, with the next at 4.5 they are.
        var steps = leads(score).SelectMany(lead => lead.Notes.Zip(lead.Notes.Skip(1)))
            .Where(pair => pair.Second.Beat - pair.First.Beat - pair.First.Length < score.BeatsPerBar)
            .Select(pair => pair.Second.Pitch - pair.First.Pitch).ToArray();
        return steps.Count(step => Math.Abs(step) >= FOURTH) / (double)Math.Max(1, steps.Length);
    }

    public static double RubsOf(Score score)
    {
        // Pitches of the accompanying players by strong beat. A beat on which none of them sounds
        // yields an empty group, not an exception.
        var others = score.Tracks.Where(track => track.Role is Role.Bass or Role.Chords or Role.Pad or Role.Arp).SelectMany(track => track.Notes)
            .SelectMany(note => Sheet.StrongBeats(note, score.BeatsPerBar).Select(beat => (beat, note.Pitch))).ToLookup(at => at.beat, at => at.Pitch);
        var sung = leads(score).SelectMany(lead => lead.Notes).SelectMany(note => Sheet.StrongBeats(note, score.BeatsPerBar).Select(beat => (beat, note.Pitch)))
            .GroupBy(at => at.beat, at => at.Pitch).ToArray();
        // A beat counts once, however many pitches clash on it: 2 rubbing beats of 16 give 0.125.
        // Without any sung beat the result is 0.
        return sung.Count(beat => beat.Any(pitch => others[beat.Key].Any(other => Keys.Rub(pitch, other)))) / (double)Math.Max(1, sung.Length);
    }

    static IEnumerable<Track> leads(Score score) => score.Tracks.Where(track => track.Role == Role.Lead);

    static double solo(Score score, params Role[] roles)
    {
        var drops = score.Sections.Where(section => section.Kind == SectionKind.Drop).ToArray();
        if (drops.Length == 0) return double.NaN;
        // The kick is heard through the others: they duck below it.
        var tracks = score.Tracks.Select(track => roles.Contains(track.Role) ? track : track with { Mix = track.Mix with { Volume = -120 } });
        // A fixed trim replaces the song's own, so that both calls are rendered at the same
        // setting and can be subtracted.
        var blocks = Loudness.Blocks(SongRenderer.RenderNow(score with { Tracks = [.. tracks], Room = score.Room with { Trim = -12 } }));
        return drops.Average(drop => loud(score, blocks, drop));
    }
}
