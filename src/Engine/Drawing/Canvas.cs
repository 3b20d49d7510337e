using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>
/// Takes down one picture of the 1280 x 720 view, in painter's order, y down. The window shows the last picture taken down.
/// Without a window the same calls are only counted.
/// </summary>
public sealed class Canvas
{
    public const int WIDTH = 1280, HEIGHT = 720;
    public const int MAX_DANGER = 8;
    const int NEAR = 160;

    /// <summary>Texels of a mark count stage units from its corner: so many fit, and a margin in front of the corner.</summary>
    internal const float MARK_UNITS = 8192, MARK_MARGIN = 16;
    /// <summary>Stripes of a mark come back to where they were after so many units along its side.</summary>
    const float MARK_PERIOD = 19.79899f;

    /// <summary>Both the sliding and the breathing of the danger marks are back at their start after so many steps.</summary>
    const float DANGER_ROUND = 840;

    readonly GlyphPages? glyphs;
    readonly List<Batch> batches = [];
    readonly Box[] danger = new Box[MAX_DANGER];
    Vertex[] vertices = [];
    int used;
    /// <summary>The batch that takes the next quad.</summary>
    Batch current;

    internal Canvas(GlyphPages? glyphs = null) => this.glyphs = glyphs;

    [MemberNotNullWhen(false, nameof(glyphs))]
    bool isBlind => glyphs == null || IsKept;

    /// <summary>The last picture stays, whatever is drawn meanwhile.</summary>
    public bool IsKept { get; set; }

    /// <summary>0xRRGGBB.</summary>
    public uint Background { get; set => field = IsKept ? field : value; }

    /// <summary>A plain colour over everything; alpha 0 shows nothing.</summary>
    public Tint Cover { get; set => field = IsKept ? field : value; }

    public int SpriteCount { get; private set; }
    public int TextCount { get; private set; }

    /// <summary>Pixels of the window for a stage unit.</summary>
    internal float Scale { get; set; } = 1;
    /// <summary>How far the stripes of all marks have moved along.</summary>
    internal float MarkSlide { get; private set; }
    internal bool AreMarksCalm { get; private set; }
    /// <summary>How large dashes, stripes and glows are: they grow with the camera, not with what wears them.</summary>
    float markScale = 1;
    internal float DangerPhase { get; private set; }
    internal bool IsDangerCalm { get; private set; }
    internal ReadOnlySpan<Box> DangerAreas => danger;
    internal ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, used);

    /// <summary>Starts the next picture.</summary>
    public void Clear()
    {
        SpriteCount = TextCount = 0;
        if (IsKept) return;
        used = 0;
        batches.Clear();
        current = default;
        glyphs?.StartPicture();
    }

    /// <summary>The matrix takes stage units around the sprite's registration point to the view.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 matrix, Tint tint)
    {
        SpriteCount++;
        if (isBlind) return;
        var quad = sprite.Quad;
        float ax = matrix.M11 * quad.Width, ay = matrix.M12 * quad.Width;
        float bx = matrix.M21 * quad.Height, by = matrix.M22 * quad.Height;
        var x = quad.X * matrix.M11 + quad.Y * matrix.M21 + matrix.M31;
        var y = quad.X * matrix.M12 + quad.Y * matrix.M22 + matrix.M32;
        if (isFarOutside(x, ax, bx, WIDTH) || isFarOutside(y, ay, by, HEIGHT)) return;
        if (sprite.Plain is { } plain)
        {
            draw(plain, matrix, tint);
            return;
        }
        if (sprite.Texture is not { } texture) return;
        sprite.SeenAt = EngineTime.Steps;
        var squareX = matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12;
        var squareY = matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22;
        if (squareX > sprite.SharpX || squareY > sprite.SharpY) sprite.Sharpen(squareX, squareY);
        drawTexture(texture, x, y, ax, ay, bx, by, sprite.U0, sprite.V0, sprite.U1, sprite.V1, tint.Packed, Paint.Picture);
    }

    void draw(SpriteBox plain, in Matrix3x2 matrix, Tint tint)
    {
        var box = plain.Box;
        float ax = matrix.M11 * box.Width, ay = matrix.M12 * box.Width;
        float bx = matrix.M21 * box.Height, by = matrix.M22 * box.Height;
        var x = box.X * matrix.M11 + box.Y * matrix.M21 + matrix.M31;
        var y = box.X * matrix.M12 + box.Y * matrix.M22 + matrix.M32;
        if (plain.IsMark) drawMark(x, y, ax, ay, bx, by, tint.Packed);
        else
        {
            if (plain.Glow >> 24 != 0) drawGlow(x, y, ax, ay, bx, by, tint.Over(plain.Glow), plain.GlowBlur);
            drawBox(x, y, ax, ay, bx, by, tint.Over(plain.Colour));
        }
    }

    /// <summary>Most of a map is. What comes into the view in a moment is drawn, and has its fine pixels then.</summary>
    static bool isFarOutside(float at, float a, float b, float length) =>
        at + Math.Max(0, a) + Math.Max(0, b) < -NEAR || at + Math.Min(0, a) + Math.Min(0, b) > length + NEAR;

    /// <summary>The corners are those of the sprite's bounds, anywhere in the view.</summary>
    public void Draw(Sprite sprite, Vector2 topLeft, Vector2 topRight, Vector2 bottomLeft, Vector2 bottomRight, Tint tint)
    {
        SpriteCount++;
        if (isBlind) return;
        Box quad = sprite.Quad, bounds = sprite.Bounds;
        if (sprite.Plain == null && sprite.Texture == null || bounds.Width <= 0 || bounds.Height <= 0) return;
        sprite.SeenAt = EngineTime.Steps;
        if (sprite.SharpX == 0) sprite.Sharpen(1, 1);
        float left = (quad.X - bounds.X) / bounds.Width, right = (quad.Right - bounds.X) / bounds.Width;
        float top = (quad.Y - bounds.Y) / bounds.Height, bottom = (quad.Bottom - bounds.Y) / bounds.Height;
        var to = take(sprite.Texture);
        for (var i = 0; i < 4; i++)
        {
            var u = (i & 1) == 0 ? left : right;
            var corner = Vector2.Lerp(Vector2.Lerp(topLeft, topRight, u), Vector2.Lerp(bottomLeft, bottomRight, u), i < 2 ? top : bottom);
            to[i] = new Vertex
            {
                X = corner.X,
                Y = corner.Y,
                U = (i & 1) == 0 ? sprite.U0 : sprite.U1,
                V = i < 2 ? sprite.V0 : sprite.V1,
                Colour = sprite.Plain is { } plain ? tint.Over(plain.Colour) : tint.Packed,
                Paint = sprite.Plain != null ? Paint.Plain : Paint.Picture,
            };
        }
    }

    /// <summary>Glyphs have no colour of their own, so the tint is the text's colour.</summary>
    public void Draw(TextLayout text, in Matrix3x2 matrix, Tint colour)
    {
        TextCount++;
        if (isBlind) return;
        var square = Math.Max(matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12, matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22);
        if (square <= 0) return;
        foreach (ref readonly var glyph in text.Glyphs(glyphs, GlyphPages.SizeFor(text.Size * Scale, square)))
        {
            if (glyph.Texture is not { } texture) continue;
            drawTexture(texture,
                glyph.Quad.X * matrix.M11 + glyph.Quad.Y * matrix.M21 + matrix.M31, glyph.Quad.X * matrix.M12 + glyph.Quad.Y * matrix.M22 + matrix.M32,
                glyph.Quad.Width * matrix.M11, glyph.Quad.Width * matrix.M12, glyph.Quad.Height * matrix.M21, glyph.Quad.Height * matrix.M22,
                glyph.U0, glyph.V0, glyph.U1, glyph.V1, colour.Packed, Paint.Glyph);
        }
    }

    public void Line(Vector2 from, Vector2 to, float width, Tint colour)
    {
        if (isBlind) return;
        var along = to - from;
        var length = along.Length();
        if (length <= 0) return;
        var across = new Vector2(-along.Y, along.X) * (width / length);
        var start = from - across / 2;
        drawBox(start.X, start.Y, along.X, along.Y, across.X, across.Y, colour.Packed);
    }

    public void Rectangle(Box box, Tint colour)
    {
        if (!isBlind) drawBox(box.X, box.Y, box.Width, 0, 0, box.Height, colour.Packed);
    }

    /// <summary>Three corners a triangle.</summary>
    public void Triangles(ReadOnlySpan<Vector2> corners, Tint colour)
    {
        if (isBlind) return;
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            var to = take(null);
            // the fourth corner folds the second half of the quad away
            for (var j = 0; j < 4; j++)
                to[j] = new Vertex { X = corners[i + Math.Min(j, 2)].X, Y = corners[i + Math.Min(j, 2)].Y, Colour = colour.Packed, Paint = Paint.Plain };
        }
    }

    /// <summary>The stripes of marks move by so much. Calm ones are faint, and stand still.</summary>
    public void Marks(float scale, float speed, bool isCalm)
    {
        markScale = scale;
        AreMarksCalm = isCalm;
        if (!isCalm) MarkSlide = (MarkSlide + speed) % MARK_PERIOD;
    }

    /// <summary>Blurs all that was drawn so far.</summary>
    public void Blur(float radius = 12)
    {
        if (!isBlind) addEffect(Effect.Blur, radius);
    }

    /// <summary>
    /// Marks up to 8 rectangles of the view as about to be hit. At speed 0 the marks stand still.
    /// Calm ones hardly show their stripes, whose width is what eyes take worst.
    /// </summary>
    public void Danger(ReadOnlySpan<Box> areas, float speed, bool isCalm = false)
    {
        if (isBlind || areas.IsEmpty) return;
        areas = areas[..Math.Min(areas.Length, MAX_DANGER)];
        areas.CopyTo(danger);
        DangerPhase = (DangerPhase + speed) % DANGER_ROUND;
        IsDangerCalm = isCalm;
        addEffect(Effect.Danger, areas.Length);
    }

    internal ReadOnlySpan<Batch> Batches
    {
        get
        {
            close();
            return CollectionsMarshal.AsSpan(batches);
        }
    }

    void addEffect(Effect effect, float value)
    {
        close();
        batches.Add(new Batch { Effect = effect, Value = value });
    }

    void close()
    {
        if (current.QuadCount > 0) batches.Add(current);
        current = new Batch { FirstQuad = used / 4 };
    }

    /// <summary>Four corners of the next quad, in the order top left, top right, bottom left, bottom right.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Span<Vertex> take(Texture? texture)
    {
        if (texture != null && texture != current.Texture) changeTexture(texture);
        if (used + 4 > vertices.Length) Array.Resize(ref vertices, Math.Max(4096, vertices.Length * 2));
        current.QuadCount++;
        used += 4;
        return vertices.AsSpan(used - 4, 4);
    }

    void changeTexture(Texture texture)
    {
        if (current.Texture != null) close();
        current.Texture = texture;
    }

    void drawTexture(
        Texture texture, float x, float y, float ax, float ay, float bx, float by, ushort u0, ushort v0, ushort u1, ushort v1, uint colour,
        Paint paint)
    {
        var to = take(texture);
        to[0] = new Vertex { X = x, Y = y, U = u0, V = v0, Colour = colour, Paint = paint };
        to[1] = new Vertex { X = x + ax, Y = y + ay, U = u1, V = v0, Colour = colour, Paint = paint };
        to[2] = new Vertex { X = x + bx, Y = y + by, U = u0, V = v1, Colour = colour, Paint = paint };
        to[3] = new Vertex { X = x + ax + bx, Y = y + ay + by, U = u1, V = v1, Colour = colour, Paint = paint };
    }

    void drawBox(float x, float y, float ax, float ay, float bx, float by, uint colour) =>
        drawAround(x, y, ax, ay, bx, by, 0.5f / Scale, new Vertex { Colour = colour, Paint = Paint.Plain });

    /// <summary>A glow is as wide around a long thin beam as around a short thick one.</summary>
    void drawGlow(float x, float y, float ax, float ay, float bx, float by, uint colour, float blur)
    {
        blur = Math.Clamp(blur * markScale, 1, byte.MaxValue);
        drawAround(x, y, ax, ay, bx, by, 3 * blur, new Vertex { Colour = colour, Paint = Paint.Glow, U = (ushort)(blur * 256) });
    }

    void drawMark(float x, float y, float ax, float ay, float bx, float by, uint tint)
    {
        var half = 0.5f / Scale;
        if (!drawAround(x, y, ax, ay, bx, by, half, new Vertex { Colour = tint, Paint = Paint.Mark })) return;
        var to = vertices.AsSpan(used - 4, 4);
        ushort near = texel(-half), right = texel(MathF.Sqrt(ax * ax + ay * ay) + half), bottom = texel(MathF.Sqrt(bx * bx + by * by) + half);
        // stripes rise to the right in mirrored boxes, too
        var isMirrored = ax * by < ay * bx;
        for (var i = 0; i < 4; i++)
        {
            to[i].U = (i & 1) == 0 ? near : right;
            to[i].V = i < 2 == isMirrored ? bottom : near;
        }
    }

    ushort texel(float units) => (ushort)Math.Clamp((units / markScale + MARK_MARGIN) * (ushort.MaxValue / MARK_UNITS), 0, ushort.MaxValue);

    /// <summary>A box that is larger all around, for the shader to smooth its edges in.</summary>
    bool drawAround(float x, float y, float ax, float ay, float bx, float by, float more, Vertex corner)
    {
        var a = MathF.Sqrt(ax * ax + ay * ay);
        var b = MathF.Sqrt(bx * bx + by * by);
        if (a <= 0 || b <= 0) return false;
        float moreA = more / a, moreB = more / b;
        x -= ax * moreA + bx * moreB;
        y -= ay * moreA + by * moreB;
        ax *= 1 + 2 * moreA;
        ay *= 1 + 2 * moreA;
        bx *= 1 + 2 * moreB;
        by *= 1 + 2 * moreB;
        var to = take(null);
        to[0] = corner with { X = x, Y = y, EdgeX = -1, EdgeY = -1 };
        to[1] = corner with { X = x + ax, Y = y + ay, EdgeX = 1, EdgeY = -1 };
        to[2] = corner with { X = x + bx, Y = y + by, EdgeX = -1, EdgeY = 1 };
        to[3] = corner with { X = x + ax + bx, Y = y + ay + by, EdgeX = 1, EdgeY = 1 };
        return true;
    }
}
