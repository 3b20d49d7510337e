namespace Qvx.Studio;

/// <summary>How bright each dot of a picture is for eyes, from 0 to 1.</summary>
static class Brightness
{
    /// <summary>A difference that counts, unless even the darker side is as bright as this.</summary>
    public const float CHANGE = 0.1f, BRIGHT = 0.8f;

    static readonly float[] RED = shares(0.2126f), GREEN = shares(0.7152f), BLUE = shares(0.0722f);

    static float[] shares(float share) => [.. Enumerable.Range(0, 256).Select(value => share * MathF.Pow(value / 255f, 2.2f))];

    public static void Read(PixelImage picture, float[] dots)
    {
        var pixels = picture.Pixels;
        for (int dot = 0, i = 0; dot < dots.Length; dot++, i += 4) dots[dot] = RED[pixels[i]] + GREEN[pixels[i + 1]] + BLUE[pixels[i + 2]];
    }
}
