namespace Qvx.Assets;

/// <summary>A note that strikes. Its place comes from its pitch, so that one sees the melody.</summary>
/// <param name="Index">Counts the strokes of the section.</param>
/// <param name="Pitch">0 is the lowest note that is heard here, 1 the highest.</param>
/// <param name="Length">In beats, until the next note at most.</param>
/// <param name="Heat">1 as it is meant; more for harder variants.</param>
readonly record struct Stroke(int Index, float Beat, float Pitch, float Length, float Warn, float Heat)
{
    const float GOLDEN = 0.618f;

    public bool IsEven => Index % 2 == 0;
    /// <summary>High notes strike high.</summary>
    public float Y => 645 - Pitch * 570;
    /// <summary>Low notes strike on the left, as on a keyboard.</summary>
    public float X => 90 + Pitch * 1100;
    /// <summary>Another place for whatever has two, never the same twice in a row.</summary>
    public float Elsewhere => (Index * GOLDEN + 0.2f) % 1;
    public float AnyX => 110 + Elsewhere * 1060;
    public float AnyY => 80 + Elsewhere * 560;
    /// <summary>The size of beams and balls grows a little with the heat.</summary>
    public float Size(float usual) => usual * (0.75f + 0.25f * Heat);
}
