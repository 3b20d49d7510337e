using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>Takes the place of the screen for pictures that nobody watches: exactly as large as asked for, on every driver.</summary>
sealed class PictureTarget
{
    public PictureTarget(GL gl, int width, int height)
    {
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, gl.GenRenderbuffer());
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Rgba8, (uint)width, (uint)height);
        gl.GetInteger(GetPName.RenderbufferBinding, out var pixels);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, gl.GenFramebuffer());
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, RenderbufferTarget.Renderbuffer, (uint)pixels);
    }
}
