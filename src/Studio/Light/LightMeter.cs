/*
 * Samples the picture of a running game and passes it to two meters: a small one to FlashMeter,
 * and every so often a full one to StripeMeter. The highest values are kept per place, as Witness
 * names it, with the time they occurred. When a folder for shots is given, a new worst value above
 * its limit also saves pictures. Look must be called once after every step, since all times are
 * counted from its calls; Report comes at the end.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Looks at every picture of a game, and keeps the worst of each place: a song, or a map with its scenes.</summary>
/// <param name="every">Steps between two pictures: 3 sees less, in less time.</param>
/// <param name="withSongs">Or only what lies between them.</param>
sealed class LightMeter(string? shots, int every = 1, bool withSongs = true)
{
    sealed class Worst
    {
        public int Value;
        public string At = "";
    }

    sealed class Place
    {
        public readonly Worst Flashes = new(), Standing = new(), Moving = new();
        /// <summary>
        /// One value above its limit is enough. Exactly 3 flashes, 40 % standing or 25 % moving
        /// still pass.
        /// </summary>
        public bool IsTooMuch => Flashes.Value > FlashMeter.MOST || Standing.Value > StripeMeter.MOST_STANDING || Moving.Value > StripeMeter.MOST_MOVING;
    }

    const int COLUMNS = 10;

    readonly FlashMeter flashes = new();
    readonly StripeMeter stripes = new();
    readonly float[] few = new float[FlashMeter.WIDTH * FlashMeter.HEIGHT], many = new float[StripeMeter.WIDTH * StripeMeter.HEIGHT];
    readonly Dictionary<string, Place> places = [];
    readonly Queue<PixelImage> second = new();
    int steps;

    public bool IsTooMuch => places.Values.Any(place => place.IsTooMuch);

    public static HostOptions Options => new() { IsOffscreen = true, Width = StripeMeter.WIDTH, Height = StripeMeter.HEIGHT };

    /// <summary>After each step. Flashes are broad: a small picture tells, and is painted in less time.</summary>
    public void Look(Host host)
    {
        // Steps are counted even when the picture is skipped, so the times stay right. With every
        // at 3, steps 3, 6 and 9 are looked at.
        if (++steps % every != 0 || !withSongs && Witness.Level != null) return;
        var small = host.Window!.ReadPixels(host.Canvas, StripeMeter.WIDTH / FlashMeter.WIDTH);
        Brightness.Read(small, few);
        var name = Witness.Place;
        if (!places.TryGetValue(name, out var place)) places[name] = place = new Place();
        if (shots != null)
        {
            // Queued before the flashes are judged, so the sheet ends with the picture that raised
            // the count and is never empty.
            second.Enqueue(small);
            if (second.Count > Host.STEPS_A_SECOND) second.Dequeue();
        }
        if (isWorse(place.Flashes, flashes.Look(few, every), FlashMeter.MOST)) sheetOf(second).SavePng(Path.Combine(shots!, name + "-flashes.png"));
        // StripeMeter takes three looks for half a second, so it needs one every 12 steps. Here
        // steps is already a multiple of every, so a divisor of 12, such as 3, keeps that rhythm.
        if (steps % StripeMeter.EVERY != 0) return;
        var picture = host.Window.ReadPixels(host.Canvas);
        Brightness.Read(picture, many);
        var (standing, moving) = stripes.Look(many);
        if (isWorse(place.Standing, standing, StripeMeter.MOST_STANDING)) show("standing");
        if (isWorse(place.Moving, moving, StripeMeter.MOST_MOVING)) show("moving");

        void show(string kind)
        {
            picture.SavePng(Path.Combine(shots!, $"{name}-{kind}.png"));
            marked(picture).SavePng(Path.Combine(shots!, $"{name}-{kind}-marked.png"));
        }
    }

    /// <summary>Worth a picture, too.</summary>
    bool isWorse(Worst worst, int value, int most)
    {
        // An equal value changes nothing, so the time stays that of the first occurrence.
        if (value <= worst.Value) return false;
        worst.Value = value;
        var seconds = Witness.Level == null ? steps / (double)Host.STEPS_A_SECOND : Witness.MusicMs / 1000;
        worst.At = string.Create(CultureInfo.InvariantCulture, $"{seconds:0.0} s");
        // True only if there is a folder, which is why callers may use shots without a check. A
        // later, worse picture of the same place replaces the file.
        return shots != null && value > most;
    }

    public void Report(TextWriter output)
    {
        foreach (var (name, place) in places)
            output.WriteLine($"{name,-28} {place.Flashes.Value,2} flashes a second ({place.Flashes.At}), stripes over {place.Standing.Value,2} % "
                + $"({place.Standing.At}), moving over {place.Moving.Value,2} % ({place.Moving.At}){(place.IsTooMuch ? ": TOO MUCH" : "")}");
    }

    /// <summary>The second before, picture by picture.</summary>
    static PixelImage sheetOf(IEnumerable<PixelImage> second)
    {
        var pictures = second.ToArray();
        var (width, height) = (pictures[0].Width, pictures[0].Height);
        // Rows are rounded up: 41 pictures take five rows of ten, the last with one picture.
        // Picture 23 goes to column 3, row 2, both counted from 0.
        var sheet = new PixelImage(width * COLUMNS, height * ((pictures.Length + COLUMNS - 1) / COLUMNS));
        for (var i = 0; i < pictures.Length; i++) pictures[i].CopyTo(sheet, i % COLUMNS * width, i / COLUMNS * height);
        return sheet;
    }

    /// <summary>Green where the meter sees stripes.</summary>
    PixelImage marked(PixelImage picture)
    {
        // A copy, so that the marks do not touch the picture passed in. It must be as large as the
        // stripe meter's, since IsStriped takes the same coordinates.
        var result = new PixelImage(picture.Width, picture.Height);
        picture.CopyTo(result, 0, 0);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (stripes.IsStriped(x, y))
                    result.Pixels[(y * picture.Width + x) * 4 + 1] = 255;
        return result;
    }
}
