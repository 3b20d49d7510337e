using SkiaSharp;

namespace Qvx.Engine;

/// <summary>The pixels of one sprite, made on any thread, with what its place on a page needs.</summary>
sealed class SpriteRaster
{
    const int MARGIN = 1;
    /// <summary>Rooms begin and end on whole pixels of the smallest level.</summary>
    const int GRID = 1 << (Texture.PICTURE_LEVELS - 1);
    /// <summary>In the middle of the first pixel of the smallest level: what was on the page before does not shine in.</summary>
    public const int INSET = GRID / 2;
    /// <summary>So much larger than its pixels a sprite still looks sharp.</summary>
    public const float SHARP = 1.3f;
    const int LONGEST_FINE_SIDE = 1024;
    /// <summary>Larger pictures, in pixels, keep about so many until somebody sees them: most of a document is never shown together.</summary>
    const float LARGE = 2_000, UNSEEN = 600, COARSEST = 0.125f;

    public required Sprite Sprite { get; init; }
    public required nint Pixels { get; init; }
    public required int PageSize { get; init; }
    public int Width { get; init; }
    public int Height { get; init; }
    public int RoomWidth => room(Width);
    public int RoomHeight => room(Height);
    public Box Quad { get; init; }
    public float DetailX { get; init; }
    public float DetailY { get; init; }
    public float SharpX { get; init; } = float.MaxValue;
    public float SharpY { get; init; } = float.MaxValue;

    public static SpriteRaster DrawUnseen(Sprite sprite, float scale)
    {
        var detail = UnseenDetail(sprite, scale);
        return Draw(sprite, scale, detail, detail);
    }

    public static float UnseenDetail(Sprite sprite, float scale)
    {
        var fineness = scale * sprite.Picture.Detail;
        var pixels = sprite.Bounds.Width * sprite.Bounds.Height * fineness * fineness;
        return pixels > LARGE ? Math.Max(COARSEST, MathF.Sqrt(UNSEEN / pixels)) : 1;
    }

    /// <summary>Scale is the window's; the details say how much finer to draw along x and y.</summary>
    public static SpriteRaster Draw(Sprite sprite, float scale, float detailX, float detailY)
    {
        // a full view fits a page at any window size
        var pageSize = scale > 1.5f ? 4096 : 2048;
        var bounds = sprite.Bounds;
        var x = along(bounds.Width, scale, sprite.Picture.Detail, detailX, pageSize, out var sharpX);
        // nothing makes a page higher than half its width
        var y = along(bounds.Height, scale, sprite.Picture.Detail, detailY, pageSize / 2, out var sharpY);

        int left = (int)MathF.Floor(bounds.X * x) - MARGIN, top = (int)MathF.Floor(bounds.Y * y) - MARGIN;
        int width = (int)MathF.Ceiling(bounds.Right * x) + MARGIN - left, height = (int)MathF.Ceiling(bounds.Bottom * y) + MARGIN - top;
        return new SpriteRaster
        {
            Sprite = sprite,
            Pixels = pixels(sprite.Picture, sprite.Atlas.IsCalm, x, y, left, top, room(width), room(height)),
            PageSize = pageSize,
            Width = width,
            Height = height,
            Quad = new Box(left / x, top / y, width / x, height / y),
            DetailX = detailX,
            DetailY = detailY,
            SharpX = sharpX,
            SharpY = sharpY,
        };
    }

    /// <summary>Pixels for a stage unit along one side: as wanted, unless the side would become too long.</summary>
    static float along(float length, float scale, float pictureDetail, float detail, int pageSize, out float sharp)
    {
        var normal = scale * pictureDetail;
        var longest = Math.Min(pageSize - 4 * GRID, detail > 1 ? Math.Max(length * normal, LONGEST_FINE_SIDE * scale) : pageSize);
        var result = Math.Min(normal * detail, longest / length);
        sharp = detail < 1 ? 0 : pictureDetail < 1 || result < normal * detail ? float.MaxValue : detail * SHARP * (detail * SHARP);
        return result;
    }

    /// <summary>With a clear strip around, which keeps neighbours out when the sprite is drawn small.</summary>
    static int room(int length) => (length + GRID - 1) / GRID * GRID + GRID;

    static unsafe nint pixels(VectorPicture picture, bool isCalm, float scaleX, float scaleY, int left, int top, int width, int height)
    {
        var size = width * height;
        var result = PixelBuffers.Rent((size + size / 4 + size / 16) * 4);
        using (var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), result, width * 4))
        {
            surface.Canvas.Clear();
            surface.Canvas.Translate(INSET - left, INSET - top);
            surface.Canvas.Scale(scaleX, scaleY);
            VectorRaster.Draw(surface.Canvas, picture, isCalm);
        }
        var level = (uint*)result;
        for (var i = 1; i < Texture.PICTURE_LEVELS; i++)
        {
            var next = level + width * height;
            halve(level, next, width, height);
            level = next;
            width /= 2;
            height /= 2;
        }
        return result;
    }

    /// <summary>Two channels at a time.</summary>
    static unsafe void halve(uint* from, uint* to, int width, int height)
    {
        const uint EVEN = 0x00FF00FF, ROUND = 0x00020002;
        for (var y = 0; y < height; y += 2, from += width)
            for (var x = 0; x < width; x += 2, from += 2)
            {
                uint a = from[0], b = from[1], c = from[width], d = from[width + 1];
                var even = ((a & EVEN) + (b & EVEN) + (c & EVEN) + (d & EVEN) + ROUND) >> 2 & EVEN;
                var odd = ((a >> 8 & EVEN) + (b >> 8 & EVEN) + (c >> 8 & EVEN) + (d >> 8 & EVEN) + ROUND) >> 2 & EVEN;
                *to++ = even | odd << 8;
            }
    }
}
