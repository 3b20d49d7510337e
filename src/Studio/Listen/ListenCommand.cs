/*
 * Measures songs and sounds from their scores and prints the findings. run picks the way: all
 * songs, all sounds, several names on one picture, or name by name with the extras asked for.
 * Everything goes through find, which levels the score first, so what is measured is as loud as
 * Mastering makes it. The result is 2 for missing names, 1 for an unknown one and 0 otherwise; the
 * measurements themselves never fail the command.
 */
using System.Globalization;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Renders a song or a sound and says what a careful ear would notice.</summary>
static class ListenCommand
{
    public static int run(string[] args)
    {
        var names = args.names();
        if (names.Length == 0)
        {
            Console.Error.WriteLine("listen songs|sounds|NAME... [--out FILE.wav] [--picture FILE.png] [--tracks]");
            return 2;
        }
        // Only the first name is compared, and the options further down are not read on this way.
        if (names[0] == "songs") return songs([.. ScoreBook.Names]);
        if (names[0] == "sounds") return sounds(SoundBook.Names);
        // All names are checked before anything is rendered for output, so a typing error in the
        // last one does not cost the work on the others.
        if (names.FirstOrDefault(name => find(name) == null) is { } unknown)
        {
            Console.Error.WriteLine($"There is no song or sound named {unknown}");
            return 1;
        }
        // Many songs share a picture, one below the other: do they look like different songs?
        if (names.Length > 1 && args.option("--picture") is { } sheet)
        {
            Spectrogram.Sheet([.. names.AsParallel().AsOrdered().Select(name => (SongRenderer.RenderNow(find(name)!), find(name)!))]).SavePng(sheet);
            // Figures exist for songs only, so a list with even one sound in it gets just the
            // picture.
            return names.All(ScoreBook.Names.Contains) ? songs(names) : 0;
        }
        foreach (var name in names)
        {
            var score = find(name)!;
            var clip = SongRenderer.RenderNow(score);
            new SoundReport(clip).Print(Console.Out, name);
            if (score.Sections.Length > 1) sections(clip, score);
            if (ScoreBook.Names.Contains(name)) Console.WriteLine("  " + new SongFigures(score, clip));
            if (args.Contains("--tracks")) tracks(score);
            if (args.option("--out") is { } wav) WavFile.Write(wav, clip);
            if (args.option("--picture") is { } picture) Spectrogram.Draw(clip, score).SavePng(picture);
        }
        return 0;
    }

    /// <summary>
    /// Null means that neither book has the name; a name in both is taken as a song. This asks
    /// Mastering directly and does not use the trims that Levelling keeps.
    /// </summary>
    static Score? find(string name) =>
        ScoreBook.Names.Contains(name) ? Mastering.LevelSong(ScoreBook.Score(name)) : SoundBook.Names.Contains(name)
            ? Mastering.LevelSound(SoundBook.Score(name)) : null;

    static int songs(string[] names)
    {
        // Songs render in parallel but stay in the order of names. The array completes them all
        // before printing starts, and the summary needs the whole set anyway.
        var heard = names.AsParallel().AsOrdered().Select(name =>
        {
            var score = find(name)!;
            var clip = SongRenderer.RenderNow(score);
            return (Name: name, Report: new SoundReport(clip), Figures: new SongFigures(score, clip));
        }).ToArray();
        foreach (var (name, report, figures) in heard)
        {
            report.Print(Console.Out, name);
            Console.WriteLine("  " + figures);
        }
        SongFigures.Summarise(Console.Out, [.. heard.Select(song => (song.Name, song.Figures))]);
        return 0;
    }

    static int sounds(IEnumerable<string> names)
    {
        foreach (var (name, report) in names.AsParallel().AsOrdered().Select(name => (name, new SoundReport(SongRenderer.RenderNow(find(name)!)))))
            report.Print(Console.Out, name);
        return 0;
    }

    /// <summary>Each player alone: who is too loud, and who sits where another already is.</summary>
    static void tracks(Score score)
    {
        // Only the tracks are replaced, so each solo keeps the trim found for the whole song.
        // Levelled one by one, the players could no longer be compared for loudness.
        var solos = score.Tracks.AsParallel().AsOrdered()
            .Select(track => (track.Name, Report: new SoundReport(SongRenderer.RenderNow(score with { Tracks = [track] }))));
        foreach (var (name, report) in solos) report.Print(Console.Out, "  " + name);
    }

    static void sections(SoundClip clip, Score score)
    {
        var blocks = Loudness.Blocks(clip);
        foreach (var section in score.Sections)
        {
            // Blocks are counted as 100 ms each: a section from 8,000 to 16,000 ms takes blocks 80
            // to 159. The end is cut to what the clip has.
            int from = (int)(score.MsAt(section.FirstBar, 0) / 100), to = Math.Min(blocks.Length, (int)(score.MsAt(section.EndBar, 0) / 100));
            // A section that begins past the clip's end, or is too short to reach another block,
            // has nothing to measure.
            if (from >= to) continue;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"  bar {section.FirstBar,3}  {score.MsAt(section.FirstBar, 0) / 1000,6:0.0} s  {section.Kind,-6} {section.Name,-14} "
                + $"energy {section.Energy:0.0}  {Loudness.Lufs(blocks.AsSpan(from, to - from)):0.0} LUFS"));
        }
    }
}
