using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>How a corner's colour meets the texture.</summary>
enum Paint : sbyte
{
    /// <summary>The texture's own colours, tinted.</summary>
    Picture,
    /// <summary>The texture says how much of the colour is seen.</summary>
    Glyph,
    /// <summary>The colour alone.</summary>
    Plain,
    /// <summary>The look of a warning: the texel says how far from the box's corner it is.</summary>
    Mark,
    /// <summary>The blurred edge of a box in the colour: the texel says how far it is blurred.</summary>
    Glow,
}

/// <summary>A corner of a quad. The edge values run from -1 to 1 across a shape whose edges the shader smooths, and are 0 elsewhere.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Vertex
{
    public const int SIZE = 20;

    public float X, Y;
    public ushort U, V;
    public uint Colour;
    public sbyte EdgeX, EdgeY;
    public Paint Paint;
    sbyte unused;
}
