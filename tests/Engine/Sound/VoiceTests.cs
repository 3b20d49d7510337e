/*
 * Calls the mixer by hand and compares the samples it gives with those of the clip. Mixer.Mix,
 * called through listen, moves on what is heard, while Mixer.Advance moves on the time of the
 * game; neither waits for real time, so a test can let one run ahead of the other. The mixer is
 * shared, so it is reset before and after each test. Where the sound has to change course, tests
 * let one block pass for the crossing and compare the next one. The last tests feed MusicClock
 * directly.
 */
using System.Diagnostics;

namespace Qvx.Tests.Engine;

/// <summary>What the mixer hands to the device, block by block.</summary>
public class VoiceTests : IDisposable
{
    const int BLOCK = 480;
    /// <summary>
    /// Left and right alternate, hence twice the frames; listen reads the left one only.
    /// </summary>
    readonly float[] heard = new float[BLOCK * 2];

    public VoiceTests() => Mixer.Reset();
    public void Dispose() => Mixer.Reset();

    // a slow wave: neighbouring samples differ by less than 0.02
    static SoundClip wave(int frames = 48000)
    {
        var clip = new SoundClip(Mixer.RATE, frames);
        for (var i = 0; i < frames; i++) clip.Left[i] = clip.Right[i] = 0.5f * MathF.Sin(i * 0.03f);
        clip.ReadyFrames = frames;
        return clip;
    }

    float[] listen(int blocks)
    {
        var all = new float[blocks * BLOCK];
        for (var block = 0; block < blocks; block++)
        {
            Mixer.Mix(heard);
            for (var i = 0; i < BLOCK; i++) all[block * BLOCK + i] = heard[i * 2];
        }
        return all;
    }

    /// <summary>
    /// A click is a leap between neighbouring samples, so the largest difference tells whether
    /// there was one.
    /// </summary>
    static float largestStep(float[] samples) => samples.Zip(samples.Skip(1), (a, b) => MathF.Abs(b - a)).Max();

    [Fact]
    public void PlainPlayIsTheClipItself()
    {
        var clip = wave();
        new Voice(clip).Play();
        Assert.Equal(clip.Left[..BLOCK], listen(1));
    }

    /// <summary>The clock of the game is a little off what is heard. A loop takes that along, or it would stumble.</summary>
    [Fact]
    public void ASoundThatLeapsBackKeepsItsBeat()
    {
        var clip = wave();
        var voice = new Voice(clip);
        voice.Play();
        listen(21);
        // 21 blocks of 10 ms have been heard, but 12 steps make only 0.2 seconds. The jump by 0.1
        // goes from what is heard: block 21 minus 10 is 11, one block crosses over, and block 12
        // follows. From the game's time it would have been 11.
        for (var i = 0; i < 12; i++) Mixer.Advance();
        Assert.Equal(0.2, voice.Time, 0.001);
        voice.Time -= 0.1;
        // one block to cross over
        listen(1);
        Assert.Equal(clip.Left[(12 * BLOCK)..(13 * BLOCK)], listen(1));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-0.7f)]
    public void PackedSongsSoundTheSame(float speed)
    {
        float[] play(SoundClip clip)
        {
            // Removes the voice of the call before, which would otherwise sound along.
            Mixer.Reset();
            new Voice(clip) { Speed = speed, Time = 0.5 }.Play();
            return listen(4);
        }
        var packed = SoundClip.Packed(Mixer.RATE, 48000);
        packed.Add(wave().Left, wave().Right);
        Assert.All(play(wave()).Zip(play(packed)), pair => Assert.Equal(pair.First, pair.Second, 0.0001f));
    }

    [Fact]
    public void ASoundThatIsStillMadeLosesNothingOfItsBeginning()
    {
        var clip = SoundClip.Packed(Mixer.RATE, 48000);
        var voice = new Voice(clip);
        voice.Play();
        // While no frame is ready, steps must not move the voice on, or the beginning would be
        // skipped once the samples come.
        for (var i = 0; i < 3; i++) Mixer.Advance();
        Assert.All(listen(2), sample => Assert.Equal(0, sample));
        clip.Add(wave().Left, wave().Right);
        Assert.All(wave().Left.Zip(listen(1)), pair => Assert.Equal(pair.First, pair.Second, 0.0001f));
        Assert.Equal(0, voice.Time);
    }

    [Fact]
    public void NothingThatTheGameDoesClicks()
    {
        var voice = new Voice(wave()) { IsLooping = true };
        voice.Play();
        var all = new List<float>(listen(3));
        void after(Action change, int blocks = 2)
        {
            change();
            all.AddRange(listen(blocks));
        }
        after(() => voice.Speed = 0.5f);
        after(() => voice.Speed = 0);
        after(() => voice.Speed = -1);
        after(() => voice.Time = 0.6);
        after(() => voice.Volume = 0.2f);
        after(voice.Pause);
        after(voice.Play);
        after(voice.Stop);
        // The wave itself changes by at most 0.5 * 0.03 = 0.015 from sample to sample. The upper
        // limit leaves room for fades, and the lower one makes sure that something was heard.
        Assert.InRange(largestStep([.. all]), 0.001f, 0.03f);
        Assert.Equal(0, Mixer.Voices);
    }

    [Fact]
    public void BackwardsIsTheClipReversed()
    {
        var clip = wave();
        var voice = new Voice(clip) { Speed = -1 };
        voice.Time = 0.5;
        voice.Play();
        listen(1);
        var back = listen(1);
        // Half a second is frame 24000. The first block covers the 480 frames down from there and
        // is dropped, so the second starts at 23520 and goes down.
        Assert.All(Enumerable.Range(0, BLOCK), i => Assert.Equal(clip.Left[24000 - BLOCK - i], back[i], 0.001f));
    }

    [Fact]
    public void ManyLoudVoicesNeverExceedFullScale()
    {
        // The 64 waves run in step and would add up to 32, yet the result has to stay loud and
        // within 1.
        for (var i = 0; i < 64; i++) new Voice(wave()).Play();
        Assert.InRange(listen(4).Max(MathF.Abs), 0.9f, 1);
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(1, -1, 0)]
    [InlineData(0.5f, 0, 1.5)]
    [InlineData(4, 0, 0)]
    public void WithoutADeviceTimePassesByStepsAlone(float speed, double from, double expected)
    {
        // a loop of four seconds, two seconds of steps
        var voice = new Voice(SoundClip.Silent(1000, 4000)) { IsLooping = true, Speed = speed, Time = from < 0 ? 1 : from };
        // The rows are rewritten here. The first becomes a standstill at 1. The second starts at 1
        // and runs backwards, ending at 0 instead of going round to 3. The third starts at 0.5 and
        // adds 1. The fourth runs 8 seconds, twice round the loop, back to 0.
        if (from < 0) voice.Speed = -speed;
        if (speed == 1 && from == 1) voice.Speed = 0;
        if (speed == 0.5f) voice.Time = 0.5;
        voice.Play();
        for (var i = 0; i < 120; i++) Mixer.Advance();
        Assert.Equal(expected, voice.Time, 6);
    }

    [Fact]
    public void AStepBetweenAJumpAndItsSoundKeepsThePlace()
    {
        var voice = new Voice(wave());
        voice.Play();
        for (var i = 0; i < 2; i++)
        {
            voice.Time = 0.5;
            // the mixer has taken its order, and the step comes before the samples
            var now = Stopwatch.GetTimestamp();
            voice.take(now);
            voice.Advance(true, now);
            // The tolerance is smaller than a step of 0.0167, so a lost step fails as well as a
            // lost jump.
            Assert.Equal(0.5 + 1 / 60.0, voice.Time, 0.01);
        }
    }

    [Fact]
    public void WhileTheGameStandsStillNothingSoundsAndThenAllGoesOnWhereItStood()
    {
        var clip = wave();
        var voice = new Voice(clip) { Time = 0.25 };
        voice.Play();
        listen(5);
        Mixer.Hold();
        listen(1);
        Assert.Equal(0, listen(50).Max(MathF.Abs));
        Mixer.Advance();
        listen(1);
        // The block just heard started at voice.Time, so the next one starts a block later.
        var at = (int)Math.Round(voice.Time * Mixer.RATE) + BLOCK;
        Assert.Equal(clip.Left[at..(at + BLOCK)], listen(1));
    }

    [Fact]
    public void StepsThatNobodyHearsMoveTheSoundOnInSilence()
    {
        var clip = wave();
        var voice = new Voice(clip);
        var brief = new Voice(wave(4800));
        voice.Play();
        brief.Play();
        Mixer.Advance();
        listen(1);
        for (var i = 0; i < 30; i++) Mixer.Skip();
        // One step that was heard and 30 skipped ones. The brief clip lasts only 0.1 seconds and
        // has to end although nobody hears it.
        Assert.Equal(31 / 60.0, voice.Time, 0.001);
        Assert.False(brief.IsPlaying);
        // whatever was heard dies away within a block
        listen(1);
        Assert.Equal(0, listen(5).Max(MathF.Abs));
        Mixer.Advance();
        listen(1);
        var at = (int)Math.Round(voice.Time * Mixer.RATE) + BLOCK;
        Assert.Equal(clip.Left[at..(at + BLOCK)], listen(1));
    }

    [Fact]
    public void TheClockRunsEvenlyThroughUnevenBlocks()
    {
        var clock = new MusicClock();
        var dice = new Random(1);
        double last = 0, worst = 0;
        for (var i = 0; i < 36000; i++)
        {
            // what is heard jumps by up to 10 ms around the truth, and the device's second is a little longer than ours
            var truth = i / 60.0 * 0.9998 + 0.02;
            clock.Step(1, truth + dice.NextDouble() * 0.01);
            var move = clock.Time - last;
            last = clock.Time;
            Assert.True(move >= 0);
            // The first ten seconds are for settling. After that each move may differ from a step
            // by half a millisecond, although what is heard jumps by up to ten.
            if (i > 600) worst = Math.Max(worst, Math.Abs(move - 1 / 60.0));
        }
        Assert.InRange(worst, 0, 0.0005);
        // The jumps average 5 ms, which added to the 0.02 gives 0.025. Over ten minutes the slower
        // device falls back by 0.12 seconds, and the clock has to go along.
        Assert.Equal(35999 / 60.0 * 0.9998 + 0.025, clock.Time, 0.005);
    }

    [Fact]
    public void TheClockWaitsForSoundThatStalledAndFollowsSoundThatRanAhead()
    {
        var clock = new MusicClock { Time = 10 };
        clock.Step(1, 9.5);
        // The clock never runs backwards here: sound half a second behind makes it wait, while
        // sound half a second ahead is followed at once.
        Assert.Equal(10, clock.Time);
        clock.Step(1, 10.5);
        Assert.Equal(10.5, clock.Time, 6);
    }
}
