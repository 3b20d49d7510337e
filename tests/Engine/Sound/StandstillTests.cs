/*
 * Plays a song whose loudness rises evenly, so that a sample heard gives its place in the song.
 * Time is the field now, which pass moves on by milliseconds, calling ask for the device and step
 * for the game when they are due. Tests leave out one or both for a while and then compare
 * song.Time with heard. The constructor has already played two seconds, so expected times count
 * from 2.
 */
using System.Diagnostics;

namespace Qvx.Tests.Engine;

/// <summary>Game, sound device or the whole machine stand still for a while. Time passes by hand here, and each sample tells its place in the song.</summary>
public class StandstillTests : IDisposable
{
    const int BLOCK = 480, SECONDS = 20;
    const float LOUDEST = 0.8f;

    readonly Voice song;
    float[] block = new float[BLOCK * 2];
    long now = Stopwatch.Frequency * 1000, stepAt, askAt;
    double heard, largestMove;

    public StandstillTests()
    {
        Mixer.Reset();
        var clip = new SoundClip(Mixer.RATE, Mixer.RATE * SECONDS);
        for (var i = 0; i < clip.Frames; i++) clip.Left[i] = clip.Right[i] = LOUDEST * i / clip.Frames;
        clip.ReadyFrames = clip.Frames;
        song = new Voice(clip);
        (stepAt, askAt) = (now, now);
        pass(0.1);
        song.Play();
        pass(2);
        Assert.Equal(2, song.Time, 0.03);
    }

    public void Dispose() => Mixer.Reset();

    /// <summary>
    /// If the game is far behind, stepAt is first pulled up to one step before now, so a gap of 5
    /// seconds leads to one step and not to 300.
    /// </summary>
    void step()
    {
        var before = song.Time;
        Mixer.Advance(now);
        largestMove = Math.Max(largestMove, song.Time - before);
        stepAt = Math.Max(stepAt, now - Stopwatch.Frequency / 60) + Stopwatch.Frequency / 60;
    }

    /// <summary>
    /// The last sample divided by LOUDEST and multiplied by SECONDS is the place where the block
    /// ends; its length is then taken off. A last sample of 0.08 means 2 seconds, and 480 frames
    /// before that is 1.99.
    /// </summary>
    void ask()
    {
        var frames = block.Length / 2;
        Mixer.BeginAsk(now, frames);
        Mixer.Mix(block, now);
        // where the block begins; its end is at full volume in any case
        heard = block[^1] / LOUDEST * SECONDS - frames / (double)Mixer.RATE;
        askAt = now + Mixer.Ticks(frames);
    }

    void pass(double seconds, bool hasDevice = true)
    {
        for (var end = now + (long)(seconds * Stopwatch.Frequency); now < end; now += Stopwatch.Frequency / 1000)
        {
            if (hasDevice && now >= askAt) ask();
            if (now >= stepAt) step();
        }
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    // sound that comes late has much to fill up with
    [InlineData(false, 15)]
    [InlineData(true, 15)]
    public void After_the_machine_has_slept_the_song_goes_on_where_it_was(bool isGameFirst, int blocks)
    {
        // Moves the time without pass, so neither game nor device runs. The song must then be at 2
        // + 1 = 3, not at 8.
        now += 5 * Stopwatch.Frequency;
        if (isGameFirst) step();
        for (var i = 0; i < blocks; i++) ask();
        pass(1);
        Assert.Equal(3, song.Time, 0.05);
        Assert.Equal(song.Time, heard, 0.05);
        Assert.InRange(largestMove, 0, 0.03);
    }

    [Theory]
    [InlineData(BLOCK)]
    // some devices ask for little, and often
    [InlineData(96)]
    public void While_the_device_stands_still_the_game_goes_on_and_the_music_is_there_afterwards(int asked)
    {
        block = new float[asked * 2];
        pass(4, hasDevice: false);
        Assert.Equal(6, song.Time, 0.05);
        pass(0.5);
        Assert.Equal(6.5, song.Time, 0.05);
        Assert.Equal(song.Time, heard, 0.03);
    }

    [Fact]
    public void Neither_a_step_nor_a_block_allocates()
    {
        // The block is allocated before the count begins, and the run includes a stretch without a
        // device, so the ways in and out of a standstill are measured too.
        var before = GC.GetAllocatedBytesForCurrentThread();
        pass(0.5);
        pass(0.5, hasDevice: false);
        pass(0.5);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_song_that_was_paused_goes_on_where_it_was()
    {
        song.Pause();
        pass(3);
        song.Play();
        pass(0.1);
        Assert.Equal(2.1, song.Time, 0.05);
        Assert.Equal(song.Time, heard, 0.03);
    }

    [Fact]
    public void A_sound_begins_at_its_beginning_however_late_the_device_asks()
    {
        song.Stop();
        pass(0.1);
        song.Play();
        pass(0.05, hasDevice: false);
        // The device asks 50 ms after Play, and the first sample still has to be the song's first.
        ask();
        Assert.Equal(0, heard, 0.001);
        pass(0.1);
        Assert.Equal(heard, song.Time, 0.02);
    }
}
