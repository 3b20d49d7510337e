/*
 * Blurs the view in place with a chain of ever smaller textures. Apply copies the view into the
 * first at half size, passes it down to the smallest and up again, and draws the first back over
 * the view. The framebuffer bound at the call counts as the screen and is bound again at the end.
 * Scissor test and blending are left on whatever they were before, while program, vertex array and
 * texture stay changed, so a caller must bind its own again.
 */
using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>Blurs what the view shows so far: shrinks it, smears it on the way down and again on the way up.</summary>
sealed unsafe class Blur(GL gl)
{
    /// <summary>
    /// The last level has a sixteenth of the view's sides, hence the division by 1 &lt;&lt; LEVELS:
    /// a radius of 12 becomes 0.75 texels, which are 12 window pixels there.
    /// </summary>
    const int LEVELS = 4;

    readonly ShaderProgram smear = new(gl, Shaders.VIEW_CORNERS, Shaders.BLUR_PIXELS);
    readonly uint[] textures = new uint[LEVELS], targets = new uint[LEVELS];
    int width, height;

    /// <summary>The radius is in pixels of the window.</summary>
    public void Apply(Viewport view, float radius, uint nothing)
    {
        if (width != view.Width || height != view.Height) resize(view.Width, view.Height);
        gl.GetInteger(GetPName.DrawFramebufferBinding, out var screen);
        // The scissor rectangle is meant for the window and would cut off the copy and the passes
        // into the smaller targets.
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.Blend);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, (uint)screen);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, targets[0]);
        gl.BlitFramebuffer(view.X, view.Y, view.X + view.Width, view.Y + view.Height, 0, 0, side(width, 0), side(height, 0),
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);

        smear.Use();
        gl.BindVertexArray(nothing);
        // each pass reaches as far in its own pixels, which are larger the smaller the picture
        var reach = radius / (1 << LEVELS);
        for (var level = 1; level < LEVELS; level++) pass(level - 1, level, reach);
        // On the way up each pass overwrites what the way down left in its target, which needs
        // blending off.
        for (var level = LEVELS - 1; level > 0; level--) pass(level, level - 1, reach);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)screen);
        gl.Viewport(view.X, view.Y, (uint)view.Width, (uint)view.Height);
        gl.Enable(EnableCap.ScissorTest);
        draw(0, reach);
        gl.Enable(EnableCap.Blend);
    }

    void pass(int from, int to, float reach)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, targets[to]);
        gl.Viewport(0, 0, (uint)side(width, to), (uint)side(height, to));
        draw(from, reach);
    }

    void draw(int from, float reach)
    {
        gl.BindTexture(TextureTarget.Texture2D, textures[from]);
        gl.Uniform2(smear["reach"], reach / side(width, from), reach / side(height, from));
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    /// <summary>
    /// Level 0 is already halved: 1280 gives 640, 320, 160 and 80. At least 1 remains, as a texture
    /// without a side could not be drawn into.
    /// </summary>
    static int side(int length, int level) => Math.Max(1, length >> (level + 1));

    void resize(int newWidth, int newHeight)
    {
        (width, height) = (newWidth, newHeight);
        gl.GetInteger(GetPName.DrawFramebufferBinding, out var screen);
        for (var level = 0; level < LEVELS; level++)
        {
            // Names are made once; later sizes only replace the storage behind them.
            if (textures[level] == 0) (textures[level], targets[level]) = (gl.GenTexture(), gl.GenFramebuffer());
            gl.BindTexture(TextureTarget.Texture2D, textures[level]);
            gl.TexImage2D(
                TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)side(width, level), (uint)side(height, level), 0, PixelFormat.Rgba,
                PixelType.UnsignedByte, null);
            // The default filter expects mipmaps, and without them the texture could not be
            // sampled.
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, targets[level]);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, textures[level], 0);
        }
        // Apply reads this binding next and takes it for the screen.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)screen);
    }
}
