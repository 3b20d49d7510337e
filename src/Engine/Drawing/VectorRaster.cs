/*
 * Measures vector pictures and paints them with Skia, either into an image of their own or onto a
 * canvas that the caller has set up. The public Draw and Compose both prepare a surface over the
 * image's memory and end in the internal Draw, which goes through the shapes from back to front.
 * One paint is shared by all shapes of a picture, so each helper has to put back the style,
 * filter, blend mode or effect it sets. Bounds and the painting use the same stroke rules, which
 * keeps lines within the measured box.
 */
using System.Numerics;
using SkiaSharp;

namespace Qvx.Engine;

/// <summary>Turns vector pictures into pixels.</summary>
public static class VectorRaster
{
    /// <summary>So much of stripes and glows is left for eyes that cannot bear them: no two stripes differ by a tenth of full brightness then.</summary>
    public const float CALM = 0.35f;

    /// <summary>All that the picture covers, lines included, around its registration point.</summary>
    public static Box Bounds(VectorPicture picture, bool withGlow = true)
    {
        // The first shape replaces this instead of being united with it; otherwise the point 0,0
        // would be drawn into the bounds of a picture that lies elsewhere.
        var all = SKRect.Empty;
        foreach (var shape in picture.Shapes)
        {
            // A cut only takes away, so it cannot widen the picture.
            if (shape.Cut) continue;
            using var path = toPath(shape.Path);
            var bounds = path.TightBounds;
            if (hasOuterStroke(shape)) bounds.Union(strokeBounds(path, shape));
            // The blur is a Gaussian with GlowBlur as its sigma, and beyond three sigmas hardly
            // anything is left: a blur of 14 adds 42 units on each side.
            if (withGlow && shape.Glow >> 24 != 0) bounds.Union(SKRect.Inflate(path.TightBounds, shape.GlowBlur * 3, shape.GlowBlur * 3));
            if (shape.Within != null)
            {
                using var within = toPath(shape.Within);
                bounds.Intersect(within.TightBounds);
            }
            if (all.IsEmpty) all = bounds;
            else all.Union(bounds);
        }
        return new Box(all.Left, all.Top, all.Width, all.Height);
    }

    /// <summary>Corners can reach further out than half the line.</summary>
    static SKRect strokeBounds(SKPath path, VectorShape shape)
    {
        using var paint = new SKPaint();
        setStroke(paint, shape);
        // Skia turns the line into the outline of its area, so caps and mitred corners are
        // measured as they will be painted. Without such an outline the bare path has to do.
        using var outline = paint.GetFillPath(path);
        return outline?.TightBounds ?? path.TightBounds;
    }

    /// <summary>A single upright box that the canvas can draw by itself; null for all else.</summary>
    internal static SpriteBox? BoxOf(VectorPicture picture)
    {
        // A fill above 0x00FFFFFF has an alpha of at least 1, so a box without visible fill is
        // refused here.
        if (picture.Shapes is not [{ Cut: false, Fill: > 0x00FFFFFF, Within: null } shape]) return null;
        bool isMark = shape.Hatch >> 24 != 0 && shape.Stroke >> 24 != 0 && shape.DashOn > 0 && shape.StrokeInside;
        // Hatch and stroke are let through only together, as a mark; the combined alpha bits show
        // whether either of them is visible alone.
        if (!isMark && (shape.Hatch | shape.Stroke) >> 24 != 0) return null;
        using var path = toPath(shape.Path);
        if (!path.IsRect) return null;
        var bounds = path.TightBounds;
        return new SpriteBox(new Box(bounds.Left, bounds.Top, bounds.Width, bounds.Height), shape.Fill, isMark, shape.Glow, shape.GlowBlur);
    }

    /// <summary>The picture alone, cropped to its bounds.</summary>
    public static PixelImage Draw(VectorPicture picture, float scale = 1, uint background = 0)
    {
        var bounds = Bounds(picture);
        // Rounding up keeps the last partly covered pixel: 10.2 units at scale 2 give 21 pixels.
        // An empty picture still gets one pixel.
        var image = new PixelImage(Math.Max(1, (int)MathF.Ceiling(bounds.Width * scale)), Math.Max(1, (int)MathF.Ceiling(bounds.Height * scale)));
        unsafe
        {
            fixed (byte* pixels = image.Pixels)
            {
                using var surface = SKSurface.Create(
                    new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels, image.Width * 4);
                surface.Canvas.Clear(new SKColor(background));
                // The call made last acts on the points first: the corner of the bounds moves to
                // 0,0 in stage units, and only then is it scaled.
                surface.Canvas.Scale(scale);
                surface.Canvas.Translate(-bounds.X, -bounds.Y);
                Draw(surface.Canvas, picture);
            }
        }
        return image;
    }

    /// <summary>Several pictures on one ground, each where its matrix puts it.</summary>
    public static unsafe PixelImage Compose(int width, int height, uint ground, IEnumerable<(VectorPicture Picture, Matrix3x2 Place, float Alpha)> pictures)
    {
        var image = new PixelImage(width, height);
        fixed (byte* pixels = image.Pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels, width * 4);
            surface.Canvas.Clear(new SKColor(ground));
            foreach (var (picture, m, alpha) in pictures)
            {
                using var veil = new SKPaint { Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255)) };
                // The layer fades the picture as a whole, so overlapping shapes do not show
                // through each other. It also keeps a cut within its own picture, away from the
                // ground and the pictures before.
                surface.Canvas.SaveLayer(veil);
                // Matrix3x2 multiplies row vectors and SKMatrix takes its values row by row for
                // columns, so the two are transposed: M31, the shift along x, comes third.
                surface.Canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
                Draw(surface.Canvas, picture);
                surface.Canvas.Restore();
            }
        }
        return image;
    }

    /// <summary>
    /// The canvas keeps whatever transform the caller gave it, and each shape's clip ends with its
    /// own Restore.
    /// </summary>
    internal static void Draw(SKCanvas canvas, VectorPicture picture, bool isCalm = false)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var shape in picture.Shapes)
        {
            using var path = toPath(shape.Path);
            canvas.Save();
            if (shape.Within != null)
            {
                using var within = toPath(shape.Within);
                canvas.ClipPath(within, SKClipOperation.Intersect, true);
            }
            if (shape.Cut) cut(canvas, path, paint);
            else draw(canvas, path, shape, paint, isCalm ? CALM : 1);
            canvas.Restore();
        }
    }

    static void cut(SKCanvas canvas, SKPath path, SKPaint paint)
    {
        paint.Color = SKColors.Black;
        // DstOut lowers what is already there by the alpha of the source. Black counts only for
        // being opaque, and smooth edges cut partly.
        paint.BlendMode = SKBlendMode.DstOut;
        canvas.DrawPath(path, paint);
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    /// <summary>
    /// From back to front: glow, fill, hatch, line. Strength weakens only glow and hatch; fill and
    /// line keep their full alpha.
    /// </summary>
    static void draw(SKCanvas canvas, SKPath path, VectorShape shape, SKPaint paint, float strength)
    {
        if (shape.Glow >> 24 != 0)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shape.GlowBlur);
            paint.MaskFilter = blur;
            paint.Color = faded(shape.Glow, strength);
            canvas.DrawPath(path, paint);
            paint.MaskFilter = null;
        }
        if (shape.Fill >> 24 != 0)
        {
            paint.Color = new SKColor(shape.Fill);
            canvas.DrawPath(path, paint);
        }
        if (shape.Hatch >> 24 != 0) hatch(canvas, path, shape, paint, strength);
        if (shape.Stroke >> 24 != 0) stroke(canvas, path, shape, paint);
    }

    /// <summary>
    /// Only alpha shrinks, rounded down: 255 at a strength of 0.35 becomes 89.
    /// </summary>
    static SKColor faded(uint colour, float strength) => new SKColor(colour).WithAlpha((byte)((colour >> 24) * strength));

    static void hatch(SKCanvas canvas, SKPath path, VectorShape shape, SKPaint paint, float strength)
    {
        paint.Color = faded(shape.Hatch, strength);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = shape.HatchWidth;
        var bounds = path.Bounds;
        // Each line holds the points with the same x + y. For a distance of 14 measured across the
        // lines, that sum must grow by 14 times the root of 2, about 19.8.
        var spacing = shape.HatchSpacing * MathF.Sqrt(2);
        // Starting at a multiple of the spacing ties the stripes to the registration point, not to
        // the outline. With left 30, top 20 and no phase, 50 is rounded down to 39.6, and one step
        // back gives 19.8; that extra step fills the corner which a positive phase would leave
        // bare.
        var first = MathF.Floor((bounds.Left + bounds.Top) / spacing) * spacing + shape.HatchPhase % spacing - spacing;
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        // Both ends satisfy x + y = sum and overshoot the bounds by 4, so that the clip, not the
        // line's end, forms the edge.
        for (var sum = first; sum < bounds.Right + bounds.Bottom + spacing; sum += spacing)
            canvas.DrawLine(sum - bounds.Bottom - 4, bounds.Bottom + 4, sum - bounds.Top + 4, bounds.Top - 4, paint);
        canvas.Restore();
        paint.Style = SKPaintStyle.Fill;
    }

    static void stroke(SKCanvas canvas, SKPath path, VectorShape shape, SKPaint paint)
    {
        var outer = hasOuterStroke(shape);
        using var dash = shape.DashOn > 0 ? SKPathEffect.CreateDash([shape.DashOn, shape.DashOff], shape.DashPhase) : null;
        paint.Color = new SKColor(shape.Stroke);
        setStroke(paint, shape);
        // Half of a line on the path falls outside and is clipped away, so a width of 3 is drawn
        // as 6 to leave 3 inside. This must follow setStroke, which sets the plain width.
        if (!outer) paint.StrokeWidth *= 2;
        paint.PathEffect = dash;
        canvas.Save();
        if (!outer) canvas.ClipPath(path, SKClipOperation.Intersect, true);
        canvas.DrawPath(path, paint);
        canvas.Restore();
        // The paint outlives the dash, which is disposed when this method ends.
        paint.PathEffect = null;
        paint.Style = SKPaintStyle.Fill;
    }

    /// <summary>
    /// Used for measuring as well as painting; a change of caps or corners here reaches Bounds too.
    /// </summary>
    static void setStroke(SKPaint paint, VectorShape shape)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = shape.StrokeWidth;
        paint.StrokeCap = shape.StrokeRound ? SKStrokeCap.Round : SKStrokeCap.Butt;
        paint.StrokeJoin = shape.StrokeRound ? SKStrokeJoin.Round : SKStrokeJoin.Miter;
    }

    /// <summary>An open line has no inside.</summary>
    static bool hasOuterStroke(VectorShape shape) =>
        shape.Stroke >> 24 != 0 && (!shape.StrokeInside || !shape.Path.Verbs.Contains(PathVerb.Close));

    /// <summary>
    /// Points are one flat list that the verbs use up in order: a move, a quad and a close take 2,
    /// 4 and 0 numbers. Too few throw, and spare ones are ignored. The caller disposes the path.
    /// </summary>
    static SKPath toPath(VectorPath path)
    {
        using var result = new SKPathBuilder();
        var p = path.Points;
        var i = 0;
        foreach (var verb in path.Verbs)
            switch (verb)
            {
                case PathVerb.Move: result.MoveTo(p[i], p[i + 1]); i += 2; break;
                case PathVerb.Line: result.LineTo(p[i], p[i + 1]); i += 2; break;
                case PathVerb.Quad: result.QuadTo(p[i], p[i + 1], p[i + 2], p[i + 3]); i += 4; break;
                case PathVerb.Cubic: result.CubicTo(p[i], p[i + 1], p[i + 2], p[i + 3], p[i + 4], p[i + 5]); i += 6; break;
                case PathVerb.Close: result.Close(); break;
            }
        return result.Detach();
    }
}
