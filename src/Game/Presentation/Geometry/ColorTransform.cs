using System.Runtime.CompilerServices;

namespace Qvx.Game;

/// <summary>Tint and alpha of a node. A channel of 0.5 leaves the art alone, more brightens, less darkens.</summary>
public class ColorTransform
{
    static readonly Color NEUTRAL = new(0.5f, 0.5f, 0.5f);

    public Color color = NEUTRAL;
    /// <summary>With all that the parents add; the walk writes it.</summary>
    public Color concatColor = NEUTRAL;

    public void LoadFromColorTransform(in MetaColorTransform record)
    {
        color = new Color(record.getOknarR(), record.getOknarG(), record.getOknarB(), record.alpha);
        concatColor = color;
    }

    /// <summary>Tints add up around the neutral value, alphas multiply.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Concat(ColorTransform parent)
    {
        ref var above = ref parent.concatColor;
        concatColor = new Color(
            concatColorValue(color.R, above.R),
            concatColorValue(color.G, above.G),
            concatColorValue(color.B, above.B),
            color.A * above.A);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float concatColorValue(float own, float parent) => Math.Clamp(parent - 0.5f + own, 0, 1);

    public void SetAlpha(float a) => color.A = a;
    public void clear() => color = NEUTRAL;
}
