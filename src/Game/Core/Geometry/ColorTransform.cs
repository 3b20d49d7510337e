using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Qvx.Game;

/// <summary>Tint and alpha of a node. A channel of 0.5 leaves the art alone, more brightens, less darkens.</summary>
public class ColorTransform
{
    static readonly Color NEUTRAL = new(0.5f, 0.5f, 0.5f);
    static Vector128<float> HALF => Vector128.Create(0.5f);
    static Vector128<float> ALPHA => Vector128.Create(0, 0, 0, -1).AsSingle();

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
        // all four channels at once: the walk does this for every node on every step
        var own = Unsafe.BitCast<Color, Vector128<float>>(color);
        var above = Unsafe.BitCast<Color, Vector128<float>>(parent.concatColor);
        var tint = Vector128.Min(Vector128.Max(above - HALF + own, Vector128<float>.Zero), Vector128<float>.One);
        concatColor = Unsafe.BitCast<Vector128<float>, Color>(Vector128.ConditionalSelect(ALPHA, own * above, tint));
    }

    public void SetAlpha(float a) => color.A = a;
    public void clear() => color = NEUTRAL;
}
