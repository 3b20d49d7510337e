namespace Qvx.Assets;

/// <summary>What the bodies of a few songs do because of their titles.</summary>
static class Titles
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT;

    /// <summary>GRANITE: it rolls through at the height of the note, and takes its time.</summary>
    public static void Roll(LevelSheet level, Stroke s) => Entrances.Small(Bodies.Boulder, 170, 110, true)(level, s);

    /// <summary>GRANITE: two couples, one above and one below. They meet in the middle, and dance home again.</summary>
    public static void SlowDance(LevelSheet level, Stroke s)
    {
        const float wide = 470, beats = 4;
        foreach (var isAbove in new[] { true, false })
        {
            var fromLeft = isAbove == s.IsEven;
            level.Body(
                s.Beat, Bodies.Boulders, fromLeft ? 60 : WIDTH - 60, isAbove ? 140 : HEIGHT - 140, wide, fromLeft ? 0 : 180, 110, s.Warn, beats * 2,
                comesBack: true);
        }
    }

    /// <summary>CREATURES_OF_DUSK: it waves the small ones through, and nobody passes where it stands.</summary>
    public static void Control(LevelSheet level, Stroke s) =>
        level.Body(s.Beat, Bodies.Bat, 250 + s.Elsewhere * 780, s.IsEven ? 170 : HEIGHT - 170, 560, warn: s.Warn, hold: 6);

    /// <summary>HIDDEN_ARENA: teeth from above and below leave a gap at the height of the note.</summary>
    public static void Bite(LevelSheet level, Stroke s) => Bite(level, s, 560);

    public static void Bite(LevelSheet level, Stroke s, float wide)
    {
        const float gap = 120;
        float half = Bodies.Jaw.Height * wide / Bodies.Jaw.Width / 2, y = Math.Clamp(s.Y, gap + half, HEIGHT - gap - half);
        level.Body(s.Beat, Bodies.Jaw, s.AnyX, y - gap - half, wide, warn: s.Warn, hold: 0.75f);
        level.Body(s.Beat, Bodies.Jaw, s.AnyX, y + gap + half, wide, warn: s.Warn, hold: 0.75f, turn: 180);
    }

    /// <summary>HIDDEN_ARENA: it moves, and stays open for a moment.</summary>
    public static void Curtain(LevelSheet level, Stroke s) =>
        level.Body(s.Beat, Bodies.Curtain, 130 + s.Elsewhere * (WIDTH - 260), warn: s.Warn + 1, hold: 3);

    /// <summary>How a drop of a level by hand opens: the song's own body alone, announced two bars before.</summary>
    public static void Open(LevelSheet level, Section drop, int turn, Attack entrance) =>
        entrance(level, new Stroke(turn, level.Start(drop), 0.5f, 1, 2 * level.Score.BeatsPerBar, 1, turn) { Elsewhere = (0.3f + turn * 0.382f) % 1 });
}
