using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>Pixels on their way to a texture: each level half as large as the one before. The room goes back afterwards.</summary>
readonly record struct TexturePatch(int X, int Y, int Width, int Height, nint Pixels);

/// <summary>A texture that takes patches at any time and hands them to the driver when it is next drawn with.</summary>
sealed class Texture(GL gl, int width, int height, bool isGlyphs)
{
    /// <summary>Pictures are kept at full, half and quarter size, so that small ones do not flicker.</summary>
    public const int PICTURE_LEVELS = 3;

    readonly List<TexturePatch> patches = [];
    uint id;

    public int Width => width;
    public int Height => height;
    /// <summary>Takes nothing more: what is on it moves to others.</summary>
    public bool IsLeaving { get; set; }
    int levels => isGlyphs ? 1 : PICTURE_LEVELS;
    int bytesAPixel => isGlyphs ? 1 : 4;

    public void Put(TexturePatch patch) => patches.Add(patch);

    public void Bind()
    {
        if (id == 0) create();
        gl.BindTexture(TextureTarget.Texture2D, id);
        foreach (var patch in patches) upload(patch);
        patches.Clear();
    }

    public void DropPatches()
    {
        foreach (var patch in patches) PixelBuffers.Return(patch.Pixels);
        patches.Clear();
    }

    public void Delete()
    {
        DropPatches();
        if (id != 0) gl.DeleteTexture(id);
        id = 0;
    }

    unsafe void create()
    {
        id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, id);
        for (var level = 0; level < levels; level++)
            gl.TexImage2D(TextureTarget.Texture2D, level, isGlyphs ? InternalFormat.R8 : InternalFormat.Rgba8,
                (uint)(width >> level), (uint)(height >> level), 0, isGlyphs ? PixelFormat.Red : PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, levels - 1);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(isGlyphs ? GLEnum.Linear : GLEnum.LinearMipmapLinear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    unsafe void upload(in TexturePatch patch)
    {
        var at = (byte*)patch.Pixels;
        for (var level = 0; level < levels; level++)
        {
            int width = patch.Width >> level, height = patch.Height >> level;
            gl.TexSubImage2D(TextureTarget.Texture2D, level, patch.X >> level, patch.Y >> level, (uint)width, (uint)height,
                isGlyphs ? PixelFormat.Red : PixelFormat.Rgba, PixelType.UnsignedByte, at);
            at += width * height * bytesAPixel;
        }
        PixelBuffers.Return(patch.Pixels);
    }
}
