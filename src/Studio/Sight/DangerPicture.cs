namespace Qvx.Studio;

/// <summary>A picture as somebody reads it who wants to live: solid crimson hurts, pink lines say that it will.</summary>
sealed class DangerPicture
{
    /// <summary>Dots of the view for one of the picture.</summary>
    public const int PART = 2;
    public const int WIDTH = Canvas.WIDTH / PART, HEIGHT = Canvas.HEIGHT / PART;
    /// <summary>Rims, eyes and dark flats so near to crimson belong to it.</summary>
    const int REACH = 4;

    public const int DOTS = WIDTH * HEIGHT;

    readonly bool[] isCrimson = new bool[DOTS], isHatched = new bool[DOTS], isNear = new bool[DOTS], isPale = new bool[DOTS];

    public DangerPicture(PixelImage picture)
    {
        Picture = picture;
        var pixels = picture.Pixels;
        for (int dot = 0, at = 0; dot < isCrimson.Length; dot++, at += 4)
        {
            int red = pixels[at], green = pixels[at + 1], blue = pixels[at + 2];
            isCrimson[dot] = red > 110 && green * 4 < red && blue * 8 < red * 5 && blue >= green;
            isPale[dot] = red > 215 && green > 195 && blue > 180;
            isHatched[dot] = red > 130 && green * 5 > red && green * 3 < red * 2 && blue > green && blue * 10 > red * 4 && blue * 10 < red * 8;
        }
        var rows = new bool[isNear.Length];
        spread(isCrimson, rows, 1, WIDTH);
        spread(rows, isNear, WIDTH, HEIGHT);
    }

    /// <summary>Small: what counts is colour.</summary>
    public static HostOptions Options => new() { IsOffscreen = true, Width = WIDTH, Height = HEIGHT };

    public PixelImage Picture { get; }
    public bool IsHatched(int dot) => isHatched[dot];
    public bool IsSolid(int dot) => isNear[dot];
    /// <summary>Solid, or eyes, teeth, rims and signs: none of them is the ground on which one walks.</summary>
    public bool IsThing(int dot) => isNear[dot] || isPale[dot];

    /// <summary>Without the colour that may lie over all of it for a moment.</summary>
    public static DangerPicture Take(Host host)
    {
        var cover = host.Canvas.Cover;
        host.Canvas.Cover = default;
        var picture = new DangerPicture(host.Window!.ReadPixels(host.Canvas));
        host.Canvas.Cover = cover;
        return picture;
    }

    static void spread(bool[] from, bool[] to, int stride, int length)
    {
        for (var line = 0; line < from.Length / length; line++)
        {
            var first = stride == 1 ? line * length : line;
            var last = int.MinValue / 2;
            for (var i = 0; i < length + REACH; i++)
            {
                if (i < length && from[first + i * stride]) last = i;
                if (i >= REACH && last >= i - 2 * REACH) to[first + (i - REACH) * stride] = true;
            }
        }
    }
}
