namespace Qvx.Assets;

/// <summary>A note that strikes. One place comes from its pitch, so that one sees the melody; the other one goes where it has been quiet.</summary>
/// <param name="Index">Counts the strokes of the section.</param>
/// <param name="Pitch">0 is the lowest note that is heard here, 1 the highest.</param>
/// <param name="Length">In beats, until the next note at most.</param>
/// <param name="Heat">1 as it is meant; more for harder variants.</param>
/// <param name="Turn">Another number for each section.</param>
readonly record struct Stroke(int Index, float Beat, float Pitch, float Length, float Warn, float Heat, int Turn = 0)
{
    /// <summary>From 0 to 1, like the pitch.</summary>
    public float Elsewhere { get; init; }

    public bool IsEven => Index % 2 == 0;
    /// <summary>High notes strike high.</summary>
    public float Y => 665 - Pitch * 610;
    /// <summary>Low notes strike on the left, as on a keyboard.</summary>
    public float X => 50 + Pitch * 1180;
    public float AnyX => 50 + Elsewhere * 1180;
    public float AnyY => 55 + Elsewhere * 610;

    /// <summary>Beams and balls grow a little with the heat.</summary>
    public float Size(float usual) => usual * (0.8f + 0.2f * Heat);

    /// <summary>There and back again, in so many steps: 0 to 1.</summary>
    public float Swing(int steps) => (Index / steps % 2 == 0 ? Index % steps : steps - 1 - Index % steps) / (steps - 1f);
}

delegate void Attack(LevelSheet level, Stroke stroke);

static class Attacks
{
    /// <summary>The same, but one sees it so many beats sooner.</summary>
    public static Attack Early(this Attack strike, float beats) => (level, s) => strike(level, s with { Warn = s.Warn + beats });
}

/// <summary>A strike, the part whose notes it follows, and how many beats and seconds it keeps between two of them.</summary>
sealed record Idea(Attack Strike, float Apart, Role Plays = Role.Bass, float Seconds = 0);
