/*
 * Keeps a colour together with a transform, an offset and a multiplier per channel, that blends
 * other colours towards it. SetTint derives the red, green and blue parts from the colour and its
 * alpha. concat changes only the transform, so afterwards it need not match the stored colour any
 * more.
 */
namespace Qvx.Game;

/// <summary>A colour with the multipliers and offsets that tint other colours towards it.</summary>
public class ColorVqz
{
    public static readonly ColorVqz white = new(1, 1, 1, 1);

    public float r, g, b, a;
    public float redOffset, redMultiplier;
    public float greenOffset, greenMultiplier;
    public float blueOffset, blueMultiplier;
    /// <summary>
    /// Starts at 1 here because the constructor only runs SetTint, which leaves the alpha pair
    /// alone.
    /// </summary>
    public float alphaOffset, alphaMultiplier = 1;

    public ColorVqz(float r, float g, float b, float a) => SetTint(r, g, b, a);

    /// <summary>
    /// Weights this colour by a and the colour it covers by 1 - a. With r = 1 and a = 0.25 the
    /// offset is 0.25 and the multiplier 0.75, so a red of 0.4 becomes 0.4 * 0.75 + 0.25 = 0.55.
    /// </summary>
    public void SetTint(float r, float g, float b, float a)
    {
        (this.r, this.g, this.b, this.a) = (r, g, b, a);
        (redOffset, greenOffset, blueOffset) = (r * a, g * a, b * a);
        redMultiplier = greenMultiplier = blueMultiplier = 1 - a;
    }

    public void copy(ColorVqz c)
    {
        // Only r, g, b and a last from this call. The derived values are overwritten next, since
        // concat may have changed those of c.
        SetTint(c.r, c.g, c.b, c.a);
        (redOffset, greenOffset, blueOffset, alphaOffset) = (c.redOffset, c.greenOffset, c.blueOffset, c.alphaOffset);
        (redMultiplier, greenMultiplier, blueMultiplier, alphaMultiplier) = (c.redMultiplier, c.greenMultiplier, c.blueMultiplier, c.alphaMultiplier);
    }

    public void concat(ColorVqz c)
    {
        redMultiplier *= c.redMultiplier;
        greenMultiplier *= c.greenMultiplier;
        blueMultiplier *= c.blueMultiplier;
        alphaMultiplier *= c.alphaMultiplier;
        redOffset += c.redOffset;
        greenOffset += c.greenOffset;
        blueOffset += c.blueOffset;
    }

    public void clear()
    {
        r = g = b = a = 0;
        redOffset = greenOffset = blueOffset = alphaOffset = 0;
        redMultiplier = greenMultiplier = blueMultiplier = alphaMultiplier = 1;
    }

    /// <summary>
    /// The comparisons are exact. A tint set with a = 0 gives offsets of 0 and multipliers of 1, so
    /// its colour alone does not count as tinted.
    /// </summary>
    public bool isTinted() =>
        redOffset != 0 || greenOffset != 0 || blueOffset != 0 || alphaOffset != 0 ||
        redMultiplier != 1 || greenMultiplier != 1 || blueMultiplier != 1 || alphaMultiplier != 1;

    public Color asColor() => new(r, g, b, a);

    public uint OffsetToUint() => combineRGB((uint)redOffset, (uint)greenOffset, (uint)blueOffset);
    /// <summary>
    /// The cast cuts off the fraction: a multiplier of 0.5 gives 127.5 and is stored as 127.
    /// </summary>
    public uint MultiplierToUint() => combineRGB((uint)(redMultiplier * 255), (uint)(greenMultiplier * 255), (uint)(blueMultiplier * 255));

    public static uint extractRed(uint c) => c >> 16 & 255;
    public static uint extractGreen(uint c) => c >> 8 & 255;
    public static uint extractBlue(uint c) => c & 255;
    /// <summary>
    /// Keeps the low 8 bits of each part, so 256 wraps to 0 instead of stopping at 255.
    /// </summary>
    public static uint combineRGB(uint r, uint g, uint b) => (r & 255) << 16 | (g & 255) << 8 | b & 255;
}
