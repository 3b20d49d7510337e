/*
 * Checks the path from a score to sound: the times its grid gives, the samples rendered from it,
 * its stored form and how a clip fills up. The tests build a small one-track score or take one
 * from the score book. RenderNow's clip can be read at once, while Render's fills up over time, so
 * tests poll ReadyFrames before they read its samples.
 */
namespace Qvx.Tests.Synth;

public class ScoreTests
{
    /// <summary>
    /// At 120 beats a minute a beat lasts 500 ms, and the grid starts 250 ms in; the expected times
    /// below rest on these two numbers.
    /// </summary>
    static Score score(float swing = 0, int beatsPerBar = 4, bool loops = false, params Note[] notes) => new()
    {
        Name = "test", Bpm = 120, BeatsPerBar = beatsPerBar, OffsetMs = 250, Swing = swing, Loops = loops, TailMs = 500,
        Sections = [new("all", SectionKind.Drop, 0, 2, 1)],
        Tracks = [new Track(
            "click", Role.Snare,
            new Patch(new Layer { Wave = Wave.Saw, Attack = 0.0001f, Decay = 0.05f, Sustain = 0 })) { Notes = notes, Mix = new Mix(-6, Reverb: 0.3f) }],
    };

    /// <summary>
    /// A time is 250 + 500 * (bar * beatsPerBar + beat): bar 1, beat 2.5 in four-four is beat 6.5,
    /// so 3500 ms. Swing 1/3 moves beat 0.25 to a third of a beat, 166.7 ms instead of 125.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 0, 0, 250)]
    [InlineData(0, 4, 1, 2.5, 250 + 6.5 * 500)]
    [InlineData(0, 3, 2, 1, 250 + 7 * 500)]
    [InlineData(1 / 3f, 4, 1, 0.5, 250 + 4.5 * 500)] // swing leaves whole pairs alone
    [InlineData(1 / 3f, 4, 0, 0.25, 250 + 500 / 3.0)] // and moves the second half to the triplet
    public void BeatsHaveTimes(float swing, int beatsPerBar, int bar, float beat, double ms) =>
        Assert.Equal(ms, score(swing, beatsPerBar).MsAt(bar, beat), 0.05);

    [Fact]
    public void NotesSoundWhereTheGridSaysTheyDo()
    {
        var swung = score(0.3f, notes: [new(1.25f, 0, 69, 1), new(4.5f, 0, 69, 1)]);
        var clip = SongRenderer.RenderNow(swung);
        foreach (var beat in swung.Beats(Role.Snare))
        {
            // The 480 frames before a note must stay below a tenth of the peak in the 480 after
            // it, so a late or early start shows.
            var at = (int)(swung.MsAt(beat) * clip.Rate / 1000);
            Assert.True(loudest(clip, at - 480, at) < 0.1f * loudest(clip, at, at + 480), $"beat {beat} does not begin on its time");
        }
    }

    /// <summary>
    /// The range must hold at least one frame, as Max throws on an empty one.
    /// </summary>
    static float loudest(SoundClip clip, int from, int to) => clip.Left[from..to].Max(MathF.Abs);

    [Fact]
    public void TheSameScoreGivesTheSameSamplesAlsoFromItsFile()
    {
        var score = Assets.ScoreBook.Score("MISSING_SONG");
        var stored = ScoreFile.Read(ScoreFile.Write(score));

        var filling = SongRenderer.Render(stored);
        SoundClip once = SongRenderer.RenderNow(score), again = SongRenderer.RenderNow(stored);
        Assert.Equal(once.Left, again.Left);
        Assert.Equal(once.Right, again.Right);
        Assert.True(SpinWait.SpinUntil(() => filling.ReadyFrames == filling.Frames, TimeSpan.FromSeconds(20)));
        Assert.All(once.Left.Zip(once.Right).Index(), frame =>
        {
            // Both holds 16-bit samples, left and right by turns. One step is about 0.00003, so
            // the tolerance forgives rounding but no audible difference.
            Assert.Equal(frame.Item.First, filling.Both!.Samples[2 * frame.Index] / 32767f, 0.0001f);
            Assert.Equal(frame.Item.Second, filling.Both!.Samples[2 * frame.Index + 1] / 32767f, 0.0001f);
        });
        Assert.Equal(score.Sections, stored.Sections);
    }

    [Fact]
    public void ASongThatNobodyPlaysYetHasItsBeginningAndGetsTheRestInTime()
    {
        var score = Assets.ScoreBook.Score("MISSING_SONG");
        SoundClip whole = SongRenderer.Render(score), waiting = SongRenderer.Render(score);
        waiting.RestAfter(0.5);
        Assert.True(SpinWait.SpinUntil(
            () => whole.ReadyFrames == whole.Frames && waiting.ReadyFrames >= waiting.Rate / 2, TimeSpan.FromSeconds(20)));
        // The other clip is complete by now, so this one stopped by its limit and not for lack of
        // time. Playing it lifts the limit.
        Assert.InRange(waiting.ReadyFrames, waiting.Rate / 2, waiting.Frames - 1);
        var voice = new Voice(waiting);
        voice.Play();
        Assert.True(SpinWait.SpinUntil(() => waiting.ReadyFrames == waiting.Frames, TimeSpan.FromSeconds(20)));
        voice.Stop();
        Assert.Equal(whole.Both!.Samples, waiting.Both!.Samples);
    }

    /// <summary>The last note's echo must already be there when a loop begins, else every round has a hole.</summary>
    [Fact]
    public void LoopsBeginWithTheTailOfTheirEnd()
    {
        var late = new Note(7.5f, 0, 69, 1);
        // Beat 7.5 is half a beat before the end of the two bars; without looping its echo runs
        // out after the end and the start stays silent.
        Assert.Equal(0, loudest(SongRenderer.RenderNow(score(notes: late)), 0, 4800));
        var loop = SongRenderer.RenderNow(score(loops: true, notes: late));
        Assert.True(loudest(loop, 0, 4800) > 0.001f);
        // The last and first sample must nearly meet, or each round would click.
        Assert.True(MathF.Abs(loop.Left[^1] - loop.Left[0]) < 0.02f);
    }
}
