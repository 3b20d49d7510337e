/*
 * Compiles and links a vertex and a fragment shader, throwing with the driver's log if either step
 * fails. Call Use before setting uniforms, since the indexer only looks up a place and does not
 * select the program.
 */
using Silk.NET.OpenGL;

namespace Qvx.Engine;

sealed class ShaderProgram
{
    readonly GL gl;
    readonly uint id;
    readonly Dictionary<string, int> places = [];

    public ShaderProgram(GL gl, string corners, string pixels)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        uint first = compile(ShaderType.VertexShader, corners), second = compile(ShaderType.FragmentShader, pixels);
        gl.AttachShader(id, first);
        gl.AttachShader(id, second);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException("Shader: " + gl.GetProgramInfoLog(id));
        // A shader still attached is only marked here; it lives as long as the program needs it.
        gl.DeleteShader(first);
        gl.DeleteShader(second);
    }

    public void Use() => gl.UseProgram(id);

    /// <summary>Where a uniform lies.</summary>
    public int this[string name]
    {
        get
        {
            // An unknown name gives -1, which is kept too; OpenGL silently ignores uniforms set
            // there.
            if (!places.TryGetValue(name, out var place)) places.Add(name, place = gl.GetUniformLocation(id, name));
            return place;
        }
    }

    uint compile(ShaderType type, string source)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw new InvalidOperationException("Shader: " + gl.GetShaderInfoLog(shader));
        return shader;
    }
}
