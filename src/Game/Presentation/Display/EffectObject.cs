namespace Qvx.Game;

/// <summary>Blurs all that lies behind it.</summary>
public class EffectObject : DisplayObject
{
    public EffectObject() : base(DisplayKind.Effect) => name = "Blur";

    public void Destroy() => parent?.removeChild(this);
}
