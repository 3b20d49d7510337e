using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// What each song strikes with: one idea of its own, said once for a note. What it hits comes from the title, where it hits from the pitch.
/// Here: everything that is drawn with lines.
/// </summary>
static partial class Motifs
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;

    /// <summary>Three rays grow from the floor, like antlers. Where it is hot, somebody locks horns with them from the ceiling.</summary>
    public static void Antlers(LevelSheet level, Stroke s)
    {
        void grow()
        {
            for (var ray = -1; ray <= 1; ray++) level.Ray(s.Beat, s.X, HEIGHT, 270 + ray * (20 + s.Pitch * 16), s.Size(120), s.Warn);
        }
        grow();
        if (s.Heat > 2) level.MirrorX(() => level.MirrorY(grow));
    }

    /// <summary>Two wings, folded for high notes. Where it is hot, they beat so often that one sees them later, and they are slender.</summary>
    public static void Wings(LevelSheet level, Stroke s)
    {
        var fold = 16 + (1 - s.Pitch) * 56;
        var (upper, lower, warn) = s.Heat > 3 ? (60, 40, s.Warn - 1) : (190, 120, s.Warn);
        foreach (var side in new[] { -1, 1 })
        {
            level.Bar(s.Beat, s.AnyX, HEIGHT * 0.8f, 270 + side * fold, 520, s.Size(upper), warn);
            level.Bar(s.Beat, s.AnyX, HEIGHT * 0.8f, 270 + side * (fold + 24), 360, s.Size(lower), warn);
        }
    }

    /// <summary>A tower stands, and what it held takes off. Where it is hot, all is larger and the tower is quicker.</summary>
    public static void Launch(LevelSheet level, Stroke s)
    {
        var top = 590 - s.Pitch * 330;
        var (tower, warn, ball) = s.Heat > 2 ? (400, s.Warn - 1, 34) : (260, s.Warn, 28);
        level.Stake(s.Beat, true, s.AnyX, HEIGHT - top, s.Size(tower), warn, 1);
        level.Mark(s.Beat + 0.5f, Side.DOWN, s.AnyX, ball + 6, s.Warn);
        level.Ball(s.Beat + 0.5f, s.AnyX, top + 70, 270, 5 + s.Heat, ball);
    }

    /// <summary>Along, and then aside: a knight's move.</summary>
    public static void Knight(LevelSheet level, Stroke s)
    {
        float x = s.AnyX, y = s.Y;
        if (s.IsEven) level.Bar(s.Beat, -20, y, 0, x + 20, s.Size(190), s.Warn);
        else level.Bar(s.Beat, WIDTH + 20, y, 180, WIDTH + 20 - x, s.Size(190), s.Warn);
        level.Bar(level.Heard(s.Beat + 0.5f), x, y, s.Pitch > 0.5f ? 90 : 270, 420, s.Size(190), s.Warn);
    }

    /// <summary>A line, and what falls off it.</summary>
    public static void Laundry(LevelSheet level, Stroke s)
    {
        var y = 70 + (1 - s.Pitch) * 300;
        level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, y, s.Size(90), s.Warn);
        for (var shirt = 0; shirt < 3; shirt++)
            level.Body(s.Beat + 0.5f, Bodies.Shirt, (s.AnyX + shirt * WIDTH / 3) % WIDTH, y, s.Size(84), 90, 100 + 35 * s.Heat, s.Warn, isMarked: false);
    }

    /// <summary>Two lights from above meet where the note is. Where it is hot, they are quicker and stay on.</summary>
    public static void Lights(LevelSheet level, Stroke s)
    {
        var (size, warn, hold) = s.Heat > 3 ? (220, s.Warn - 1, 1.5f) : (150, s.Warn, 0.75f);
        float x = s.AnyX, y = s.Y;
        foreach (var corner in new[] { 0, WIDTH })
            level.Ray(s.Beat, corner, -30, MathF.Atan2(y + 30, x - corner) * 180 / MathF.PI, s.Size(size), warn, hold);
    }

    /// <summary>Three thin lines close together, gone at once.</summary>
    public static void Lightspeed(LevelSheet level, Stroke s)
    {
        for (var line = -1; line <= 1; line++)
            if (s.IsEven) level.Beam(s.Beat, Side.RIGHT, Math.Clamp(s.Y + line * 56, 10, 710), s.Size(70), s.Warn, 0.25f);
            else level.Beam(s.Beat, Side.DOWN, Math.Clamp(s.X + line * 56, 10, 1270), s.Size(70), s.Warn, 0.25f);
    }

    /// <summary>A star of five rays where the note is.</summary>
    public static void Star(LevelSheet level, Stroke s) => level.Star(s.Beat, s.AnyX, s.Y, 5, s.Index * 19, s.Warn);
}
