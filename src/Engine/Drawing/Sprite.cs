namespace Qvx.Engine;

/// <summary>One picture of an atlas. The object stays the same when its atlas is drawn anew for another window size.</summary>
public sealed class Sprite
{
    /// <summary>Where the quad lies around the picture's registration point, in stage units; lines and glow included.</summary>
    public Box Bounds { get; internal set; }
}
