using Silk.NET.OpenGL;
using SkiaSharp;

namespace Qvx.Engine;

/// <summary>A glyph's pixels on a page; the box lies around its place on the baseline, in those pixels.</summary>
readonly record struct GlyphImage(Texture? Texture, Box Box, ushort U0, ushort V0, ushort U1, ushort V1)
{
    public GlyphQuad At(float x, float y, float scale) =>
        new(Texture, new Box(x + Box.X * scale, y + Box.Y * scale, Box.Width * scale, Box.Height * scale), U0, V0, U1, V1);
}

/// <summary>A glyph of a text; without a texture there is nothing to see.</summary>
readonly record struct GlyphQuad(Texture? Texture, Box Quad, ushort U0, ushort V0, ushort U1, ushort V1);

/// <summary>Glyphs rasterised when first seen, at the size they are seen at.</summary>
sealed class GlyphPages(GL gl)
{
    const int PAGE_SIZE = 2048, MAX_PAGES = 4;
    const int MARGIN = 1;
    const float SMALL = 64, LARGEST = 600;

    readonly TexturePages pages = new(gl, true);
    readonly Dictionary<(FontFace Face, ushort Glyph, float Size), GlyphImage> images = [];

    static int lastGeneration;

    /// <summary>Changes when all glyphs were thrown away, and is another one for every window.</summary>
    public int Generation { get; private set; } = ++lastGeneration;

    /// <summary>
    /// In steps of the magnification, so that a growing text does not need new glyphs on every frame.
    /// Small letters get twice the pixels: halved again, they look the same wherever they stand between two pixels.
    /// </summary>
    public static float SizeFor(float normal, float squaredMagnification)
    {
        var steps = MathF.Ceiling(MathF.Log2(squaredMagnification) - 0.1f);
        var size = steps == 0 ? normal : normal * MathF.Pow(2, steps / 2);
        return size <= SMALL ? size * 2 : Math.Min(size, LARGEST);
    }

    /// <summary>Starts afresh when sizes and letters long gone fill too many pages.</summary>
    public void StartPicture()
    {
        pages.DeleteDropped();
        if (pages.Count <= MAX_PAGES) return;
        pages.Clear();
        images.Clear();
        Generation = ++lastGeneration;
    }

    public GlyphImage Get(FontFace face, ushort glyph, float size)
    {
        if (!images.TryGetValue((face, glyph, size), out var image)) images.Add((face, glyph, size), image = draw(face, glyph, size));
        return image;
    }

    GlyphImage draw(FontFace face, ushort glyph, float size)
    {
        using var outline = face.Outline(glyph, size);
        if (outline == null) return default;
        var bounds = outline.TightBounds;
        int left = (int)MathF.Floor(bounds.Left) - MARGIN, top = (int)MathF.Floor(bounds.Top) - MARGIN;
        int width = (int)MathF.Ceiling(bounds.Right) + MARGIN - left, height = (int)MathF.Ceiling(bounds.Bottom) + MARGIN - top;
        var room = pages.Take(width, height, PAGE_SIZE);
        room.Texture.Put(new TexturePatch(room.X, room.Y, width, height, pixels(outline, left, top, width, height)));
        const int UNIT = 65536 / PAGE_SIZE;
        return new GlyphImage(room.Texture, new Box(left, top, width, height), (ushort)(room.X * UNIT), (ushort)(room.Y * UNIT),
            (ushort)Math.Min(ushort.MaxValue, (room.X + width) * UNIT), (ushort)Math.Min(ushort.MaxValue, (room.Y + height) * UNIT));
    }

    static nint pixels(SKPath outline, int left, int top, int width, int height)
    {
        var result = PixelBuffers.Rent(width * height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul), result, width);
        using var paint = new SKPaint { IsAntialias = true };
        surface.Canvas.Clear();
        surface.Canvas.Translate(-left, -top);
        surface.Canvas.DrawPath(outline, paint);
        return result;
    }
}
