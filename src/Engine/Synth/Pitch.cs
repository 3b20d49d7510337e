namespace Qvx.Engine;

/// <summary>Semitones and Hz; 69 is the A of 440 Hz.</summary>
public static class Pitch
{
    public static float Ratio(float semitones) => MathF.Exp(semitones * (0.6931472f / 12));

    public static float Hz(float key) => 440 * Ratio(key - 69);
}
