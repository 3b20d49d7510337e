/*
 * Holds the written music and sounds against what the game and the ear ask of them. Some tests
 * only read scores: names, sections, forms and notes. Others render a score to a clip with
 * SongRenderer and measure that, songs only after Mastering.LevelSong has set their level.
 * Loudness cuts a clip into blocks of 100 ms, which is why times appear as block numbers in
 * several tests.
 */
using Qvx.Assets;
using Qvx.Studio;

namespace Qvx.Tests.Synth;

public class MusicTests
{
    [Fact]
    public void EverySoundtrackHasMusic()
    {
        // Reads the rows by reflection, so a new one without a score fails, and so does a score
        // without a row.
        var rows = typeof(ModelSoundTrackEnum).GetFields()
            .Where(field => field.FieldType == typeof(ModelSoundTrack) && field.Name != "NULL").Select(field => field.Name);
        Assert.Equal(rows.Order(), ScoreBook.Names.Order());
    }

    [Fact]
    public void TheGameFindsItsSoundsInTheirBundles()
    {
        var all = SoundBundles.ALL.ToArray();
        Assert.Equal(all.Length, all.DistinctBy(entry => (entry.Bundle, entry.Asset)).Count());
        // Both lists keep duplicates, so a sound that lies in two sfx bundles fails as well as one
        // that lies in none.
        Assert.Equal(SoundBook.Names.Order(), all.Where(entry => entry.Bundle.StartsWith("sfx/")).Select(entry => entry.Asset).Order());
        var hit = all.Single(entry => entry.Bundle == "sfx/generic" && entry.Asset == "SFX_HIT_1");
        Assert.IsAssignableFrom<SoundClip>(AssetReaders.read(ScoreFile.KIND, hit.Bytes()));
    }

    [Theory]
    [InlineData("C major", "C D E F G A B")]
    [InlineData("D minor", "D E F G A Bb C")]
    public void AKeyHasItsSevenNotes(string key, string notes) =>
        Assert.Equal(notes, string.Join(' ', "1234567".Select(number => new Scale(key).Chord($"{number}"))));

    /// <summary>Scenes and checkpoints wait for these moments, so the music must have a joint there.</summary>
    [Theory]
    [InlineData("CORE", 62_350)]
    [InlineData("PAPER_DOLLS", 93_450)]
    [InlineData("BORN_SURVIVOR", 82_350)]
    [InlineData("FIRST_BLOOM", 60_000)]
    [InlineData("NEW_GAME", 128_800)]
    [InlineData("BARRACUDA", 109_000)]
    [InlineData("MUSIC_CREDITS_PARTY", 6_400)]
    [InlineData("MUSIC_CHALLENGE_LOOP", 12_100)]
    [InlineData("MUSIC_STORY_PARADISE_BOSS", 40_000)]
    [InlineData("MUSIC_STORY_PARADISE_BOSS", 100_600)]
    [InlineData("CORRUPTED", 28_452)]
    [InlineData("CORRUPTED", 111_568)]
    [InlineData("MUSIC_ELEVATOR_CAVERN", 88_000)]
    [InlineData("MUSIC_ELEVATOR_VOLCAN", 75_000)]
    public void SectionsMeetTheMomentsThatTheGameWaitsFor(string track, double ms)
    {
        var score = ScoreBook.Score(track);
        // Only the end of a section counts, and it may miss the moment by less than 60 ms either
        // way.
        Assert.Contains(score.Sections, section => Math.Abs(score.MsAt(section.EndBar, 0) - ms) < 60);
    }

    [Theory]
    [InlineData("CHRONOS")]
    [InlineData("CASCADE")]
    [InlineData("FLYING_ROBOTS")]
    [InlineData("MUSIC_QVXTHEME")]
    [InlineData("MUSIC_GAMEOVER")]
    public void SongsWrittenByHandAreLoudEnoughAndBreathe(string track)
    {
        var score = Mastering.LevelSong(ScoreBook.Score(track));
        var clip = SongRenderer.RenderNow(score);
        var report = new SoundReport(clip);
        Assert.InRange(report.Lufs, -15, -13);
        Assert.InRange(report.PeakDb, -6, -1);
        Assert.InRange(report.Correlation, 0.3, 0.95);

        var blocks = Loudness.Blocks(clip);
        // A beat lasts 60000 / Bpm ms, or 600 / Bpm blocks: 8 bars of 4 beats at 120 make 160
        // blocks. Four are taken off, so the measure ends 0.4 s before the section does.
        double loud(Section section) =>
            Loudness.Lufs(blocks.AsSpan((int)(score.MsAt(section.FirstBar, 0) / 100), (int)(section.Bars * score.BeatsPerBar * 600 / score.Bpm) - 4));
        // The section with the most energy has to be more than 2 louder than the one with the
        // least, or the song does not breathe.
        Assert.True(loud(score.Sections.MaxBy(section => section.Energy)!) > loud(score.Sections.MinBy(section => section.Energy)!) + 2);
    }

    /// <summary>Also after a build of two bars, and from a small computer.</summary>
    [Theory]
    [InlineData("WICKED")]
    [InlineData("COOL_FRIENDS")]
    [InlineData("LAST_TILE")]
    [InlineData("LYCANTHROPY")]
    public void ADropLandsBecauseItsBuildGivesWay(string track)
    {
        var score = Mastering.LevelSong(ScoreBook.Score(track));
        var clip = SongRenderer.RenderNow(score);
        // talking voices and saws swing to one side more than to the other
        Assert.InRange(clip.Left.Average(), -0.001f, 0.001f);
        var figures = new SongFigures(score, clip);
        Assert.True(figures.Drop > 6 && figures.LowDrop > 11, figures.ToString());
        Assert.True(figures.Tune > 0, figures.ToString());
    }

    [Fact]
    public void TunesCanBeSung()
    {
        var songs = ScoreBook.Names.Select(name => (Name: name, Score: ScoreBook.Score(name))).ToArray();
        // Leaps are limited on average only, and from below as well, so a single song may have
        // more of them; rubs are limited in each song.
        Assert.InRange(songs.Average(song => SongFigures.LeapsOf(song.Score)), 0.01, 0.08);
        Assert.All(songs, song => Assert.True(SongFigures.RubsOf(song.Score) < 0.09, song.Name));
    }

    /// <summary>In none of the drops that came before something else.</summary>
    [Fact]
    public void TheEndHasAVoiceThatNobodyHasHeard()
    {
        foreach (var score in ScoreBook.Names.Select(ScoreBook.Score).Where(score => !score.Loops))
        {
            var drops = score.Sections.Where(section => section.Kind == SectionKind.Drop).ToArray();
            // A drop counts as earlier only if something else lies between it and the end. With
            // drops in bars 0 to 8, 16 to 24 and 24 to 32, the first has 24 bars of drops in a
            // span of 32 and counts; the second has 16 in 16 and belongs to the end. Without any
            // drops the query never reaches drops[^1].
            var before = drops.Where((drop, i) => drops[i..].Sum(next => next.Bars) < drops[^1].EndBar - drop.FirstBar).ToArray();
            if (before.Length > 0) Assert.True(score.Tracks.Any(track => plays(track, drops[^1]) && !before.Any(drop => plays(track, drop))), score.Name);

            // Only notes that begin within the drop count, not those held over from before it.
            bool plays(Track track, Section drop) =>
                track.Notes.Any(note => note.Beat >= drop.FirstBar * score.BeatsPerBar && note.Beat < drop.EndBar * score.BeatsPerBar);
        }
    }

    /// <summary>The last notes before a drop are the tune's own, and nobody else's.</summary>
    [Fact]
    public void ThePickUpSoundsAlone()
    {
        var score = ScoreBook.Score("FIRST_BLOOM");
        var build = score.Sections.First(section => section.Kind == SectionKind.Build);
        var end = build.EndBar * score.BeatsPerBar;
        // True for a note that is heard in the last beat before the drop. One that stops just as
        // this beat begins is left out, with a hundredth of a beat to spare for rounding.
        bool sounds(Note note) => note.Beat < end && note.Beat + note.Length > end - 0.99f;
        Assert.Equal(["lead"], score.Tracks.Where(track => track.Notes.Any(sounds)).Select(track => track.Name));
    }

    /// <summary>
    /// The first bar has eight places and its last rest is followed by two of them: 2 / 8 = 0.25.
    /// The second ends with a rest, so nothing leads on. In the third five places follow, which is
    /// too many.
    /// </summary>
    [Theory]
    [InlineData("e5 - - - . . e5 -", 0.25f, "e5 - - - . . . .", ". . . . . . e5 -")]
    [InlineData("g5 . e5 . c5 . e5 .", 0, "g5 . e5 . c5 . e5 .", ". . . . . . . .")]
    [InlineData("a5 - . g5 f5 - e5 -", 0, "a5 - . g5 f5 - e5 -", ". . . . . . . .")] // too long to lead anywhere: it belongs to the bar
    public void WhatFollowsTheLastRestLeadsOn(string bar, float length, string without, string only)
    {
        Assert.Equal(length, Tune.PickUp(bar));
        Assert.Equal(without, Tune.WithoutPickUp(bar));
        Assert.Equal(only, Tune.OnlyPickUp(bar));
    }

    /// <summary>Loops of places may share a form; songs that one plays may not.</summary>
    [Fact]
    public void NoTwoSongsHaveTheSameForm()
    {
        // A form is the row of kinds and lengths, such as "Build8 Drop16"; tempo and notes make no
        // difference to it.
        var forms = ScoreBook.Names.Where(name => name != "CHRONOS_WITH_TEXT").Select(ScoreBook.Score).Where(score => !score.Loops)
            .Select(score => string.Join(' ', score.Sections.Select(section => $"{section.Kind}{section.Bars}")));
        Assert.Empty(forms.GroupBy(form => form).Where(form => form.Count() > 1).Select(form => form.Key));
    }

    [Fact]
    public void EverySoundIsHeardAndEnds()
    {
        Parallel.ForEach(SoundBook.Names, name =>
        {
            var clip = SongRenderer.RenderNow(SoundBook.Score(name));
            // Broken samples are looked for first, because Max passes over NaN and the peak would
            // not show them.
            Assert.All([clip.Left, clip.Right], side => Assert.DoesNotContain(side, sample => !float.IsFinite(sample)));
            var peak = clip.Left.Max(MathF.Abs);
            Assert.True(peak is > 0.03f and < 1, $"{name} peaks at {peak}");
            Assert.True(clip.Seconds is > 0.1 and < 24, $"{name} lasts {clip.Seconds} s");
        });
    }

    /// <summary>The game starts this sound so that its climax meets the picture.</summary>
    [Theory]
    [InlineData("SFX_YUB_LEVEL_COMPLETE_TUTO")]
    [InlineData("SFX_YUB_LEVEL_COMPLETE_CHALLENGE")]
    public void AWonLevelBurstsOpenAfterFourSecondsAndATenth(string name)
    {
        var powers = Loudness.Blocks(SongRenderer.RenderNow(SoundBook.Score(name)));
        // Blocks 40 to 44 begin 4.0 to 4.4 s into the sound. The second check asks for a sudden
        // burst: block 41 must have more than three times the power of the one half a second
        // before.
        Assert.InRange(Array.IndexOf(powers, powers.Max()), 40, 44);
        Assert.True(powers[41] > 3 * powers[36]);
    }

    /// <summary>By definition of the unit, a 1 kHz tone of -23 dB on both sides measures -23.</summary>
    [Fact]
    public void LoudnessIsMeasuredAsEverybodyMeasuresIt()
    {
        var clip = new SoundClip(48000, 48000 * 3);
        // The amplitude is 10^(-23/20), about 0.071. 997 shares no factor with 48000, so within a
        // second no sample falls on the same point of the wave twice.
        for (var i = 0; i < clip.Frames; i++) clip.Left[i] = clip.Right[i] = (float)(Math.Pow(10, -23 / 20.0) * Math.Sin(Math.Tau * 997 * i / 48000));
        Assert.Equal(-23, Loudness.Integrated(clip), 0.1);
    }
}
