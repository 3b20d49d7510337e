namespace Qvx.Engine;

enum Effect : byte { None, Blur, Danger }

/// <summary>Quads that the driver draws in one go, or an effect on all below.</summary>
record struct Batch
{
    public Effect Effect;
    /// <summary>The blur's radius, or how many areas are in danger.</summary>
    public float Value;
    /// <summary>Null when all its quads are plain.</summary>
    public Texture? Texture;
    public int FirstQuad;
    public int QuadCount;
}
