/*
 * Draws a clip column by column into one picture. For each x, column paints the spectrum around
 * that moment, graph the loudness below it and strip the colour of the section at the bottom, so
 * the three share one time axis. Draw runs the first two in parallel and the strip afterwards.
 * Sheet calls Draw for each song and copies a thinned-out version into a grid.
 */
namespace Qvx.Studio;

/// <summary>A song at a glance: time to the right, pitch upwards, brightness for power; below it loudness and sections.</summary>
static class Spectrogram
{
    const int WIDTH = 1600, HEIGHT = 560, GRAPH = 120, STRIP = 12, WINDOW = 8192;
    const double LOWEST = 30, HIGHEST = 20000, FLOOR_DB = -84;

    public static PixelImage Draw(SoundClip clip, Score score)
    {
        var image = new PixelImage(WIDTH, HEIGHT + GRAPH + STRIP);
        var blocks = Loudness.Blocks(clip);
        // Each worker has its own Fourier, handed on from column to column. Columns write to
        // different pixels and only read the clip and the blocks, so no lock is needed.
        Parallel.For(0, WIDTH, () => new Fourier(WINDOW), (x, _, fourier) =>
        {
            column(clip, fourier, image, x);
            graph(blocks, image, x);
            return fourier;
        }, _ => { });
        for (var x = 0; x < WIDTH; x++) strip(clip, score, image, x);
        return image;
    }

    /// <summary>Several songs in two columns, each as small as a stamp.</summary>
    public static PixelImage Sheet(IReadOnlyList<(SoundClip Clip, Score Score)> songs)
    {
        const int COLUMNS = 2, SHRINK = 2, GAP = 6;
        // Height is halved once more than width: 1600 by 692 becomes 800 by 173, which is why the
        // copy below takes every fourth row but every second column. Rows round up, so 5 songs
        // need 3.
        int width = WIDTH / SHRINK, height = (HEIGHT + GRAPH + STRIP) / SHRINK / 2, rows = (songs.Count + COLUMNS - 1) / COLUMNS;
        var sheet = new PixelImage(COLUMNS * (width + GAP), rows * (height + GAP));
        for (var song = 0; song < songs.Count; song++)
        {
            var image = Draw(songs[song].Clip, songs[song].Score);
            int left = song % COLUMNS * (width + GAP), top = song / COLUMNS * (height + GAP);
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                    for (var part = 0; part < 4; part++)
                        sheet.Pixels[((top + y) * sheet.Width + left + x) * 4 + part] = image.Pixels[(y * 2 * SHRINK * image.Width + x * SHRINK) * 4 + part];
        }
        return sheet;
    }

    static void column(SoundClip clip, Fourier fourier, PixelImage image, int x)
    {
        var centre = (long)(x + 0.5) * clip.Frames / WIDTH;
        var powers = new double[WINDOW / 2];
        fourier.Powers(i =>
        {
            // The window reaches half its length to either side, so near both ends of the song
            // part of it lies outside and reads as silence.
            var at = centre - WINDOW / 2 + i;
            return at < 0 || at >= clip.Frames ? 0 : (clip.Left[at] + clip.Right[at]) / 2;
        }, powers);
        for (var y = 0; y < HEIGHT; y++)
        {
            // Row y + 1 is the lower pitch, hence the lower edge. At 44100 Hz a bottom row is
            // narrower than one bin and is widened to one, while a top row spans about 43, of
            // which the strongest counts, so that a thin tone stays visible.
            double from = bin(clip, y + 1), to = Math.Max(bin(clip, y), from + 1);
            double power = 0;
            for (var i = (int)from; i < Math.Min(to, powers.Length); i++) power = Math.Max(power, powers[i]);
            // Music falls by some 4.5 dB an octave; lifting it back shows highs and lows alike.
            var db = 10 * Math.Log10(power + 1e-12) + 4.5 * Math.Log2(hz(y) / 1000);
            // Stretches -84 to -12 dB over the range 0 to 1, and heat clamps what lies beyond.
            paint(image, x, y, heat((db - FLOOR_DB) / (-12 - FLOOR_DB)));
        }
    }

    /// <summary>
    /// Equal steps in y are equal musical intervals: row 0 is 20000 Hz, row 280 about 775 and the
    /// bottom edge 30.
    /// </summary>
    static double hz(int y) => LOWEST * Math.Pow(HIGHEST / LOWEST, 1 - y / (double)HEIGHT);

    static double bin(SoundClip clip, int y) => hz(y) * WINDOW / clip.Rate;

    static void graph(double[] blocks, PixelImage image, int x)
    {
        var lufs = Loudness.Lufs(blocks.AsSpan(Math.Min(blocks.Length - 1, x * blocks.Length / WIDTH), 1));
        // -40 LUFS is the bottom and 0 the top, so -20 fills half. The minus infinity of a silent
        // block clamps to 0.
        var height = Math.Clamp((lufs + 40) / 40, 0, 1) * GRAPH;
        // The lighter lines fall on every 30th row, which is 10 dB.
        for (var y = 0; y < GRAPH; y++)
            paint(image, x, HEIGHT + y, GRAPH - y < height ? (90, 200, 190) : (y * 4 / GRAPH != (y + 1) * 4 / GRAPH) ? (70, 70, 90) : (20, 20, 30));
    }

    static void strip(SoundClip clip, Score score, PixelImage image, int x)
    {
        var bar = ((double)x / WIDTH * clip.Seconds * 1000 - score.OffsetMs) * score.Bpm / 60000 / score.BeatsPerBar;
        // Takes the first section that ends after this bar, so sections must be in order. Time
        // before the first bar falls to the first section, and time after the last gives -1,
        // painted black.
        var section = Array.FindIndex(score.Sections, section => bar < section.EndBar);
        var light = section < 0 ? 0 : (int)(60 + 195 * score.Sections[section].Energy);
        for (var y = 0; y < STRIP; y++) paint(image, x, HEIGHT + GRAPH + y, section % 2 == 0 ? (light, light / 3, light / 2) : (light / 3, light / 2, light));
    }

    /// <summary>
    /// Runs from black through blue and red to nearly white: red sets in at 0.2, green at 0.5, and
    /// blue fades before it returns above 0.85.
    /// </summary>
    static (int, int, int) heat(double x)
    {
        x = Math.Clamp(x, 0, 1);
        return (
            (int)(255 * Math.Clamp(x * 2 - 0.4, 0, 1)), (int)(255 * Math.Clamp(x * 1.8 - 0.9, 0, 1)),
            (int)(255 * (x < 0.45 ? x * 1.4 : Math.Clamp(1.3 - x * 1.5, 0, 1) + Math.Max(0, x - 0.85) * 6.6)));
    }

    static void paint(PixelImage image, int x, int y, (int R, int G, int B) colour)
    {
        // Four bytes a pixel, row by row. Blue alone is capped here, so callers must keep red and
        // green within 0 to 255.
        var at = (y * image.Width + x) * 4;
        (image.Pixels[at], image.Pixels[at + 1], image.Pixels[at + 2],
            image.Pixels[at + 3]) = ((byte)colour.R, (byte)colour.G, (byte)Math.Min(255, colour.B), 255);
    }
}
