namespace Qvx.Engine;

/// <summary>
/// A box of one colour, perhaps with a glow, or the mark of what will be hit. It needs no texture: however long and thin it is made,
/// its edges stay sharp, and glow, dashes and hatch keep their size.
/// </summary>
sealed record SpriteBox(Box Box, uint Colour, bool IsMark, uint Glow, float GlowBlur);

/// <summary>One picture of an atlas. The object stays the same when its atlas is drawn anew for another window size.</summary>
public sealed class Sprite
{
    internal Sprite(SpriteAtlas atlas, VectorPicture picture)
    {
        Atlas = atlas;
        Picture = picture;
        Bounds = VectorRaster.Bounds(picture);
        Quad = Bounds;
        Plain = VectorRaster.BoxOf(picture);
    }

    /// <summary>Where the picture lies around its registration point, in stage units; lines and glow included.</summary>
    public Box Bounds { get; }

    internal SpriteAtlas Atlas { get; }
    internal VectorPicture Picture { get; }

    /// <summary>Null for whatever needs a texture.</summary>
    internal SpriteBox? Plain { get; }

    /// <summary>Null until the pixels are there.</summary>
    internal Texture? Texture => room.Texture;
    /// <summary>What the pixels cover: a little more than the bounds.</summary>
    internal Box Quad { get; private set; }
    internal ushort U0, V0, U1, V1;

    /// <summary>Squares of the largest magnifications along x and y that the pixels still look sharp at.</summary>
    internal float SharpX = float.MaxValue, SharpY = float.MaxValue;
    /// <summary>How much finer than normal the pixels are.</summary>
    internal float DetailX = 1, DetailY = 1;
    /// <summary>The step in which somebody last saw it.</summary>
    internal long SeenAt;
    PageRoom room;

    internal int Pixels => room.Width * room.Height;

    internal void Place(SpriteRaster raster, TexturePages pages)
    {
        Release(pages);
        room = pages.Take(raster.RoomWidth, raster.RoomHeight, raster.PageSize);
        room.Texture.Put(new TexturePatch(room.X, room.Y, raster.RoomWidth, raster.RoomHeight, raster.Pixels));
        Quad = raster.Quad;
        // a page's right and bottom ends would be 65536
        int unitX = 65536 / room.Texture.Width, unitY = 65536 / room.Texture.Height;
        int x = room.X + SpriteRaster.INSET, y = room.Y + SpriteRaster.INSET;
        U0 = (ushort)(x * unitX);
        V0 = (ushort)(y * unitY);
        U1 = (ushort)Math.Min(ushort.MaxValue, (x + raster.Width) * unitX);
        V1 = (ushort)Math.Min(ushort.MaxValue, (y + raster.Height) * unitY);
        (DetailX, DetailY) = (raster.DetailX, raster.DetailY);
        SharpX = raster.SharpX;
        SharpY = raster.SharpY;
    }

    internal void Release(TexturePages pages)
    {
        if (room.Texture != null) pages.GiveBack(room);
        room = default;
    }

    /// <summary>Asks for finer pixels, once the sprite is seen larger than they allow.</summary>
    internal void Sharpen(float squareX, float squareY) => Atlas.Sharpen(this, MathF.Sqrt(squareX), MathF.Sqrt(squareY));
}
