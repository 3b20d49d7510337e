/*
 * Measures what drawing costs below the display tree: sprites, texts, atlas loading and the first
 * picture of a new process. withSprites and withTexts take the measuring function as an argument,
 * because it has to run while their host is still open. All their inputs are built beforehand, so
 * the measured action only clears the canvas and draws.
 */
using System.Diagnostics;
using System.Numerics;

namespace Qvx.Studio;

public static class DrawingFigures
{
    const int SPRITES = 10_000, ATLASES = 4;

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("sprites.submit", "ms for 10000 tinted sprites over 4 atlases", () => withSprites(draw => BenchCommand.MedianMs(draw))),
        new("sprites.bytes", "bytes for the same", () => withSprites(draw => BenchCommand.Bytes(draw))),
        new("texts.bytes", "bytes for 100 steady texts", () => withTexts(draw => BenchCommand.Bytes(draw))),
        new("atlas.load", "ms until 100 pictures of a new document can be drawn", loadAtlas),
        new("start.picture", "ms from the start of the program to its first picture, saved", firstPicture),
    ];

    static double withSprites(Func<Action, double> measure)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        var pages = new AtlasPages[ATLASES];
        // Each AtlasPages holds the same pictures, which forces the sprites to come from four
        // separate atlases.
        for (var i = 0; i < ATLASES; i++) pages[i] = new AtlasPages(host.Window!.Gl);
        var sprites = pages.Select(page => page.Add(TestCardArt.PICTURES)).Select(atlas => atlas[TestCardArt.SPIKES]).ToArray();
        foreach (var page in pages) page.Finish();
        var places = new Matrix3x2[SPRITES];
        for (var i = 0; i < SPRITES; i++) places[i] = Matrix3x2.CreateRotation(i) * Matrix3x2.CreateTranslation(i % 1280, i % 720);
        return measure(() =>
        {
            // Without clearing, each call would add its sprites to those of the call before.
            host.Canvas.Clear();
            // Integer division gives each atlas one run of 2500 sprites: 2499 * 4 / 10000 is 0 and
            // 2500 * 4 / 10000 is 1. The atlas thus changes three times a call.
            for (var i = 0; i < SPRITES; i++) host.Canvas.Draw(sprites[i * ATLASES / SPRITES], places[i], new Tint(0.4f, 0.5f, i * 0.0001f, 1));
        });
    }

    static double withTexts(Func<Action, double> measure)
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        // The layouts are kept between calls, so work done only on a first draw falls into the
        // warm-up.
        var texts = Enumerable.Range(0, 100).Select(i => new TextLayout { Text = $"a line of text, number {i}" }).ToArray();
        return measure(() =>
        {
            host.Canvas.Clear();
            foreach (var text in texts) host.Canvas.Draw(text, Matrix3x2.Identity, Tint.NEUTRAL);
        });
    }

    static double loadAtlas()
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        var pictures = Enumerable.Range(0, 100).Select(i => TestCardArt.PICTURES[i % TestCardArt.PICTURES.Length]).ToArray();
        return BenchCommand.MedianMs(() =>
        {
            var atlas = host.Atlases.Add(pictures);
            host.Atlases.Finish();
            // Released inside the timed action, so each call loads into the same state as the
            // last.
            atlas.Dispose();
        }, 20, 5);
    }

    static double firstPicture()
    {
        var file = Path.Combine(Path.GetTempPath(), "first-picture.png");
        var times = new List<double>();
        for (var i = 0; i < 5; i++)
        {
            var start = Stopwatch.GetTimestamp();
            // Runs this same assembly as a new process, so runtime start, compiling and exit are
            // all in the time. It needs dotnet on the search path.
            using var program = Process.Start(new ProcessStartInfo("dotnet", [typeof(DrawingFigures).Assembly.Location, "testcard", "--shot", file]))!;
            program.WaitForExit();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        File.Delete(file);
        // Index 5 / 2 = 2 is the middle of five sorted times, so one slow first run does not
        // decide the result.
        return times.Order().ElementAt(times.Count / 2);
    }
}
