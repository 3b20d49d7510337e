namespace Qvx.Engine;

/// <summary>
/// What a colour channel does to a picture: 0.5 leaves it, 0 makes it black, 1 white. Alpha is opacity.
/// For text, lines and plain shapes, which have no colour of their own, the channels are the colour itself.
/// </summary>
public readonly record struct Tint(uint Packed)
{
    public static readonly Tint NEUTRAL = new(0.5f, 0.5f, 0.5f, 1);

    public Tint(float red, float green, float blue, float alpha)
        : this(channel(red) | channel(green) << 8 | channel(blue) << 16 | channel(alpha) << 24) { }

    /// <summary>A plain colour from 0xRRGGBB.</summary>
    public static Tint Rgb(uint rgb, float alpha = 1) =>
        new(rgb >> 16 & 255 | rgb & 0xFF00 | (rgb & 255) << 16 | channel(alpha) << 24);

    public byte Red => (byte)Packed;
    public byte Green => (byte)(Packed >> 8);
    public byte Blue => (byte)(Packed >> 16);
    public byte Alpha => (byte)(Packed >> 24);

    /// <summary>What the tint makes of a plain 0xAARRGGBB colour.</summary>
    internal uint Over(uint argb) =>
        shift(argb >> 16 & 255, Red) | shift(argb >> 8 & 255, Green) << 8 | shift(argb & 255, Blue) << 16 | ((argb >> 24) * Alpha + 127) / 255 << 24;

    static uint shift(uint channel, int tint) =>
        (uint)Math.Clamp((int)channel + (tint - 128) * 255 / (tint > 128 ? 127 : 128), 0, 255);

    static uint channel(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
