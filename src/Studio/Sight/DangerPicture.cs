namespace Qvx.Studio;

/// <summary>A picture as somebody reads it who wants to live: solid crimson hurts, pink lines say that it will, and so does whatever sleeps.</summary>
sealed class DangerPicture
{
    /// <summary>Dots of the view for one of the picture.</summary>
    public const float PART = 2.5f;
    public const int WIDTH = (int)(Canvas.WIDTH / PART), HEIGHT = (int)(Canvas.HEIGHT / PART);
    /// <summary>Rims, eyes and dark flats so near to crimson belong to it.</summary>
    const int REACH = 3;
    /// <summary>Nobody fits through so narrow a gap, twice as wide.</summary>
    const int GAP = 6;
    /// <summary>No rim is twice as wide.</summary>
    const int RIM = 4;

    public const int DOTS = WIDTH * HEIGHT;

    readonly bool[] isCrimson = new bool[DOTS], isMarked = new bool[DOTS], isBright = new bool[DOTS], isNear = new bool[DOTS], isFree = new bool[DOTS];

    /// <param name="place">Where in the picture a place of the view is shown.</param>
    public DangerPicture(PixelImage picture, Func<float, float, (float X, float Y)> place)
    {
        Picture = new PixelImage(WIDTH, HEIGHT);
        bool[] isThing = new bool[DOTS], isNotPale = new bool[DOTS], isFlat = new bool[DOTS];
        for (var dot = 0; dot < DOTS; dot++)
        {
            var (x, y) = place(dot % WIDTH * PART, dot / WIDTH * PART);
            var at = (Math.Clamp((int)(y / PART), 0, HEIGHT - 1) * WIDTH + Math.Clamp((int)(x / PART), 0, WIDTH - 1)) * 4;
            picture.Pixels.AsSpan(at, 4).CopyTo(Picture.Pixels.AsSpan(dot * 4));
            int red = picture.Pixels[at], green = picture.Pixels[at + 1], blue = picture.Pixels[at + 2];
            isCrimson[dot] = red > 110 && green * 4 < red && blue * 8 < red * 5 && blue >= green || isFlash(red, green, blue);
            isBright[dot] = isCrimson[dot] && red > 190;
            isNotPale[dot] = !isFlash(red, green, blue) || blue > 235;
            isThing[dot] = isCrimson[dot] || red > 215 && green > 195 && blue > 180 || isInk(red, green, blue);
            isMarked[dot] = isAsleep(red, green, blue)
                || red > 130 && green * 5 > red && green * 3 < red * 2 && blue > green && blue * 10 > red * 4 && blue * 10 < red * 8;
        }
        // a rim is pale; a whole flat of that colour looks harmless
        leaveWide(isNotPale, isFlat, RIM);
        for (var dot = 0; dot < DOTS; dot++) isCrimson[dot] &= !isFlat[dot];
        Grow(isCrimson, isNear, REACH);
        leaveWide(isThing, isFree, GAP);
    }

    /// <summary>What is free of something, and twice as wide as so much.</summary>
    static void leaveWide(bool[] something, bool[] free, int width)
    {
        var grown = new bool[DOTS];
        Grow(something, grown, width);
        // whatever is cut by the edge of the view goes on behind it
        for (var dot = 0; dot < DOTS; dot++)
            grown[dot] = !grown[dot] && dot % WIDTH >= width && dot % WIDTH < WIDTH - width && dot / WIDTH >= width && dot / WIDTH < HEIGHT - width;
        Grow(grown, free, width);
    }

    /// <summary>What strikes is white for a moment, and has a pale rim. Cream has less blue.</summary>
    static bool isFlash(int red, int green, int blue) => red > 225 && blue > 190 && blue >= green;

    /// <summary>Doors, windows and mouths; no ground is of quite that colour.</summary>
    static bool isInk(int red, int green, int blue) => Math.Abs(red - 7) <= 2 && Math.Abs(green - 35) <= 2 && Math.Abs(blue - 44) <= 2;

    /// <summary>Things of a song lie there dull and whole before they wake.</summary>
    static bool isAsleep(int red, int green, int blue) => red > 75 && green * 2 < red && blue > green && blue * 10 < red * 9;

    /// <summary>Small: what counts is colour.</summary>
    public static HostOptions Options => new() { IsOffscreen = true, Width = WIDTH, Height = HEIGHT };

    public PixelImage Picture { get; }
    public bool IsMarked(int dot) => isMarked[dot];
    /// <summary>Faces in a mark are darker.</summary>
    public bool IsBright(int dot) => isBright[dot];
    public bool IsSolid(int dot) => isNear[dot];
    /// <summary>Solid, or eyes, teeth, rims and signs: none of them is the ground on which one walks.</summary>
    public bool IsThing(int dot) => !isFree[dot];

    /// <summary>Without the colour that may lie over all of it for a moment, and as if nothing had pushed the camera.</summary>
    /// <param name="view">What places count from, in the world.</param>
    public static DangerPicture Take(Host host, (float X, float Y) view)
    {
        var cover = host.Canvas.Cover;
        host.Canvas.Cover = default;
        var picture = host.Window!.ReadPixels(host.Canvas);
        host.Canvas.Cover = cover;
        var pushed = CameraFlash.mainCamera.actorForTransform;
        return new DangerPicture(picture, (x, y) =>
        {
            var (onScreenX, onScreenY) = CameraFlash.mainCamera.toScreen(x + view.X, y + view.Y);
            return (onScreenX + pushed.px, onScreenY + pushed.py);
        });
    }

    /// <summary>With what hits outlined, and some dots green.</summary>
    public PixelImage Outlined(IReadOnlyCollection<HurtingShape> shapes, IEnumerable<int> dots)
    {
        const float line = 4;
        var copy = new PixelImage(WIDTH, HEIGHT);
        Picture.CopyTo(copy, 0, 0);
        for (var dot = 0; dot < DOTS; dot++)
            if (shapes.Select(shape => shape.DepthAt(dot % WIDTH * PART, dot / WIDTH * PART)).DefaultIfEmpty().Max() is > 0 and < line)
                (copy.Pixels[dot * 4], copy.Pixels[dot * 4 + 1]) = (0, 255);
        foreach (var dot in dots) copy.Pixels[dot * 4 + 1] = 255;
        return copy;
    }

    public static void Grow(bool[] from, bool[] to, int reach)
    {
        var rows = new bool[DOTS];
        spread(from, rows, 1, WIDTH, reach);
        spread(rows, to, WIDTH, HEIGHT, reach);
    }

    static void spread(bool[] from, bool[] to, int stride, int length, int reach)
    {
        for (var line = 0; line < DOTS / length; line++)
        {
            var first = stride == 1 ? line * length : line;
            var last = int.MinValue / 2;
            for (var i = 0; i < length + reach; i++)
            {
                if (i < length && from[first + i * stride]) last = i;
                if (i >= reach) to[first + (i - reach) * stride] = last >= i - 2 * reach;
            }
        }
    }
}
