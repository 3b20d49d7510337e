/*
 * Keeps an image as a plain byte array and borrows Skia for scaling and PNG encoding. Both go
 * through bitmap, which copies the array into a new SKBitmap that the caller must dispose.
 */
using SkiaSharp;

namespace Qvx.Engine;

/// <summary>Pixels in memory: red, green, blue, alpha, a byte each; colour premultiplied by alpha; rows from the top.</summary>
public sealed class PixelImage(int width, int height)
{
    public int Width => width;
    public int Height => height;
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>0xAARRGGBB, as stored.</summary>
    public uint this[int x, int y]
    {
        get
        {
            // With a width of 10, pixel (2, 1) starts at byte 48. Only the array's bounds are
            // checked: an x equal to width reads the next row's first pixel.
            var i = (y * width + x) * 4;
            return (uint)(Pixels[i + 3] << 24 | Pixels[i] << 16 | Pixels[i + 1] << 8 | Pixels[i + 2]);
        }
    }

    /// <summary>Into a larger picture.</summary>
    public void CopyTo(PixelImage sheet, int x, int y)
    {
        // Replaces what the sheet holds, without blending. The image must fit, since a row that is
        // too long runs on into the sheet's next row.
        for (var row = 0; row < height; row++) Pixels.AsSpan(row * width * 4, width * 4).CopyTo(sheet.Pixels.AsSpan(((y + row) * sheet.Width + x) * 4));
    }

    public PixelImage Resized(int newWidth, int newHeight)
    {
        using var pixels = bitmap();
        using var resized = pixels.Resize(new SKSizeI(newWidth, newHeight), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var result = new PixelImage(newWidth, newHeight);
        resized.GetPixelSpan().CopyTo(result.Pixels);
        return result;
    }

    public void SavePng(string path)
    {
        // The folder is null only when the path is a root; an existing file is overwritten.
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        using var pixels = bitmap();
        pixels.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    unsafe SKBitmap bitmap()
    {
        var result = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Pixels.CopyTo(new Span<byte>((void*)result.GetPixels(), Pixels.Length));
        return result;
    }
}
