/*
 * Draws one frame of a canvas with OpenGL. The constructor compiles the shaders and records the
 * corner layout and a fixed index buffer in a vertex array. Paint then clears, uploads the
 * vertices once, runs the batches in order and lays the cover over the result. Quads read the
 * uploaded corners, while danger areas and cover use one triangle whose corners the shader makes
 * up. Programs and vertex arrays stay bound afterwards, so each drawing method binds its own.
 */
using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>The part of the window that shows the view, in pixels from the bottom left.</summary>
readonly record struct Viewport(int X, int Y, int Width, int Height);

/// <summary>Hands what a canvas took down to the driver: one upload of corners, then a draw call for each batch.</summary>
sealed unsafe class CanvasPainter
{
    const float HATCH = 0.85f;

    /// <summary>Indices have 16 bits.</summary>
    const int QUADS_A_CALL = 16_384;

    readonly GL gl;
    readonly ShaderProgram quads, cover, danger;
    readonly Blur blur;
    /// <summary>
    /// The vertex array in nothing has no attributes; the core profile needs one bound even when
    /// corners come from gl_VertexID.
    /// </summary>
    readonly uint corners, cornerBuffer, nothing;

    public CanvasPainter(GL gl)
    {
        this.gl = gl;
        // rows of pixels follow each other without gaps, both ways
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        quads = new ShaderProgram(gl, Shaders.QUAD_CORNERS, Shaders.QUAD_PIXELS);
        cover = new ShaderProgram(gl, Shaders.VIEW_CORNERS, Shaders.COVER_PIXELS);
        danger = new ShaderProgram(gl, Shaders.VIEW_CORNERS, Shaders.DANGER_PIXELS);
        blur = new Blur(gl);
        nothing = gl.GenVertexArray();
        corners = gl.GenVertexArray();
        // Bound first, because the vertex array records the attributes and the index buffer set
        // below.
        gl.BindVertexArray(corners);
        cornerBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, cornerBuffer);
        // Places must match QUAD_CORNERS. Normalised values arrive as 0 to 1; the three signed
        // bytes at 16 arrive unscaled, so an edge of -1 or a paint of 4 keeps its value.
        attribute(0, 2, VertexAttribPointerType.Float, false, 0);
        attribute(1, 2, VertexAttribPointerType.UnsignedShort, true, 8);
        attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, 12);
        attribute(3, 3, VertexAttribPointerType.Byte, false, 16);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices(), BufferUsageARB.StaticDraw);
    }

    public void Paint(Canvas canvas, Viewport view)
    {
        gl.Viewport(view.X, view.Y, (uint)view.Width, (uint)view.Height);
        // A clear heeds the scissor but not the viewport: without it the whole window turns black,
        // with it only the view gets the ground colour.
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(view.X, view.Y, (uint)view.Width, (uint)view.Height);
        var ground = Tint.Rgb(canvas.Background);
        gl.ClearColor(ground.Red / 255f, ground.Green / 255f, ground.Blue / 255f, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);

        gl.Enable(EnableCap.Blend);
        // Colours are already multiplied by alpha, so the source counts in full.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        upload(canvas.Vertices);
        // Uniforms go to the program in use and stay with it, so they are set once here for all
        // quad batches.
        quads.Use();
        gl.Uniform1(quads["slide"], canvas.MarkSlide);
        gl.Uniform1(quads["strength"], canvas.AreMarksCalm ? VectorRaster.CALM : 1);
        gl.Uniform1(quads["pixel"], (float)Canvas.WIDTH / view.Width);
        foreach (ref readonly var batch in canvas.Batches)
            switch (batch.Effect)
            {
                case Effect.Blur: blur.Apply(view, batch.Value * view.Width / Canvas.WIDTH, nothing); break;
                case Effect.Danger: drawDanger(canvas, (int)batch.Value, view); break;
                default: draw(batch); break;
            }
        if (canvas.Cover.Alpha > 0) drawCover(canvas.Cover);
    }

    /// <summary>Given anew each time, so that the driver need not wait for the last picture.</summary>
    void upload(ReadOnlySpan<Vertex> vertices)
    {
        if (vertices.IsEmpty) return;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, cornerBuffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertices.Length * Vertex.SIZE), null, BufferUsageARB.StreamDraw);
        gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, vertices);
    }

    void draw(in Batch batch)
    {
        quads.Use();
        gl.BindVertexArray(corners);
        batch.Texture?.Bind();
        // A batch of 20,000 quads takes two calls, of 16,384 and 3,616 quads; the base vertex
        // moves on by 65,536 corners, so the same indices serve again.
        for (var done = 0; done < batch.QuadCount; done += QUADS_A_CALL)
            gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)Math.Min(QUADS_A_CALL, batch.QuadCount - done) * 6,
                DrawElementsType.UnsignedShort, null, (batch.FirstQuad + done) * 4);
    }

    void drawCover(Tint colour)
    {
        cover.Use();
        gl.Uniform4(cover["colour"], colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f, colour.Alpha / 255f);
        drawView();
    }

    void drawDanger(Canvas canvas, int count, Viewport view)
    {
        // Each Box goes over as four floats: x, y, width, height. The shader has room for 8, so
        // count must not exceed that.
        var areas = canvas.DangerAreas[..count];
        danger.Use();
        fixed (Box* first = areas) gl.Uniform4(danger["areas"], (uint)areas.Length, (float*)first);
        gl.Uniform1(danger["count"], areas.Length);
        gl.Uniform1(danger["phase"], canvas.DangerPhase);
        gl.Uniform1(danger["hatching"], canvas.IsDangerCalm ? HATCH * VectorRaster.CALM : HATCH);
        gl.Uniform1(danger["pixel"], (float)Canvas.WIDTH / view.Width);
        drawView();
    }

    void drawView()
    {
        gl.BindVertexArray(nothing);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void attribute(uint place, int count, VertexAttribPointerType type, bool isNormalised, int offset)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, count, type, isNormalised, Vertex.SIZE, (void*)offset);
    }

    static ushort[] indices()
    {
        var result = new ushort[QUADS_A_CALL * 6];
        // Quad 0 gets 0, 1, 2, 2, 1, 3 and quad 1 gets 4, 5, 6, 6, 5, 7. The last index is 16,383
        // * 4 + 3 = 65,535, the most a ushort holds.
        for (var i = 0; i < result.Length; i++) result[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 0 => 0, 1 => 1, 2 => 2, 3 => 2, 4 => 1, _ => 3 });
        return result;
    }
}
