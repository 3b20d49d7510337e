/*
 * Runs a clip of 200 frames on the clock of a song, 60 frames to the second. The test moves
 * music.position by hand and updates the driver after each move, so the clip's progress depends on
 * no real time.
 */
using Qvx.Tests.Presentation;

namespace Qvx.Tests.Timeline;

public class ClipOnMusicTests : SongStage
{
    const int FRAMES = 200;

    /// <summary>
    /// xUnit makes a new instance for each case, so the clip starts at frame 1 each time.
    /// </summary>
    readonly MovieClip clip = TestDocument.show(new TestDocument().add("CLIP", [.. Enumerable.Range(1, FRAMES).Select(i => "a" + i)]));

    /// <summary>A scene on the clock of a song ends, whatever becomes of the song.</summary>
    [Theory]
    [InlineData("it plays on")]
    [InlineData("it begins anew")]
    [InlineData("it stops")]
    public void a_clip_on_a_songs_clock_reaches_its_end(string song)
    {
        var ends = 0;
        // From 599 000 the position wraps to 0 at step 60, in the middle of the clip.
        var from = song == "it begins anew" ? 599_000f : 5000;
        music.position = from;
        var driver = LogicGotoFrameSyncWithMusic.play(new Actor(), clip, music, () => ends++);
        // Two updates more than there are frames show that the end is reported once and not again.
        for (var i = 1; i <= FRAMES + 2; i++)
        {
            var last = clip.currentFrame;
            if (song != "it stops" || i < 50) music.position = (from + i * 1000 / 60f) % 600_000;
            else if (i == 50) music.stop();
            driver.update();
            Assert.InRange(clip.currentFrame, last, last + 2);
        }
        Assert.Equal((FRAMES, 1), (clip.currentFrame, ends));
    }

    [Fact]
    public void without_music_it_waits()
    {
        var driver = new LogicGotoFrameSyncWithMusic(clip) { frame = FRAMES };
        for (var i = 0; i < 100; i++) driver.update();
        Assert.Equal(1, clip.currentFrame);
    }
}
