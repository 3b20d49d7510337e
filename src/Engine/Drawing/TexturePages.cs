using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>A place on a page.</summary>
readonly record struct PageRoom(Texture Texture, int X, int Y, int Width, int Height);

/// <summary>
/// Textures that grow in number as room is needed. Those of pictures are half as high as wide, unless something higher comes: less stays empty.
/// </summary>
sealed class TexturePages(GL gl, bool isGlyphs)
{
    /// <summary>So full a page gets without trouble.</summary>
    const float FULL = 0.85f;

    readonly List<(Texture Texture, RoomPacker Packer)> pages = [];
    readonly List<Texture> dropped = [];

    public int Count => pages.Count;

    public PageRoom Take(int width, int height, int pageSize)
    {
        foreach (var (texture, packer) in pages)
            if (!texture.IsLeaving && packer.TryTake(width, height, out var x, out var y)) return new PageRoom(texture, x, y, width, height);
        var pageHeight = isGlyphs || height > pageSize / 2 ? pageSize : pageSize / 2;
        pages.Add((new Texture(gl, pageSize, pageHeight, isGlyphs), new RoomPacker(pageSize, pageHeight)));
        return Take(width, height, pageSize);
    }

    public void GiveBack(in PageRoom room)
    {
        var texture = room.Texture;
        var index = pages.FindIndex(page => page.Texture == texture);
        if (index < 0) return;
        pages[index].Packer.GiveBack(room.X, room.Y, room.Width, room.Height);
        if (pages.Count > 1 && pages[index].Packer.IsEmpty) drop(index);
    }

    /// <summary>The pixels that each page holds tell which ones the others can do without, the emptiest first.</summary>
    public void LetGo(IReadOnlyDictionary<Texture, long> used)
    {
        long left = used.Values.Sum(), room = 0;
        foreach (var (texture, _) in pages.OrderByDescending(page => used.GetValueOrDefault(page.Texture)))
        {
            texture.IsLeaving = room > 0 && room * FULL >= left;
            room += (long)texture.Width * texture.Height;
        }
    }

    /// <summary>Pixels that wait for the next picture need not wait in memory.</summary>
    public void Upload()
    {
        foreach (var (texture, _) in pages) texture.Bind();
    }

    public void DropPatches()
    {
        foreach (var (texture, _) in pages) texture.DropPatches();
        foreach (var texture in dropped) texture.DropPatches();
    }

    public void Clear()
    {
        while (pages.Count > 0) drop(pages.Count - 1);
    }

    /// <summary>For a moment when no picture that uses them is still to be shown.</summary>
    public void DeleteDropped()
    {
        foreach (var texture in dropped) texture.Delete();
        dropped.Clear();
    }

    void drop(int index)
    {
        dropped.Add(pages[index].Texture);
        pages.RemoveAt(index);
    }
}
