/*
 * Measures rendering music and sounds from scores, where songs become playable bit by bit while
 * they render.
 */
using System.Diagnostics;
using Qvx.Assets;

namespace Qvx.Studio;

static class SynthFigures
{
    public static readonly BenchCommand.Figure[] ALL =
    [
        new("song.render", "ms for a song of three minutes on one core", () => render(clip => clip.Frames)),
        new("song.first", "ms until its first 5 seconds can play", () => render(clip => 5 * clip.Rate)),
        new("sound.render", "ms for a hit", () => BenchCommand.MedianMs(() => SongRenderer.RenderNow(SoundBook.Score("SFX_HIT_1")))),
    ];

    static double render(Func<SoundClip, int> wanted)
    {
        var score = ScoreBook.Score("CASCADE");
        // Each run polls until the wanted frames are ready and notes the time. It then waits for
        // the rest, so that two renders do not overlap. The third of five sorted times is the
        // median.
        return Enumerable.Range(0, 5).Select(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            var clip = SongRenderer.Render(score);
            while (clip.ReadyFrames < wanted(clip)) Thread.Sleep(1);
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            while (clip.ReadyFrames < clip.Frames) Thread.Sleep(1);
            return time;
        }).Order().ElementAt(2);
    }
}
