using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What flies, rolls, turns and opens.</summary>
static partial class Motifs
{
    const float EDGE = 12;

    /// <summary>Three abreast, from both sides by turns, and an order that is shouted across the field.</summary>
    public static void Ranks(LevelSheet level, Stroke s)
    {
        for (var soldier = -1; soldier <= 1; soldier++)
            level.Square(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, 110 + s.Elsewhere * 500 + soldier * 62, 4.5f + s.Heat);
        if (s.Index % 4 == 3) level.Beam(s.Beat, Side.DOWN, s.AnyX, s.Size(150), s.Warn);
    }

    /// <summary>It falls steeply and fast.</summary>
    public static void Meteor(LevelSheet level, Stroke s)
    {
        level.Ball(s.Beat, 40 + s.Pitch * 900, EDGE, 72, 7.5f + s.Heat, s.Size(30));
        if (s.Index % 3 == 2) level.Hole(s.Beat + 1, Math.Clamp(270 + s.Pitch * 900, 80, 1200), 640, 150, 0.8f, s.Warn, 1.5f);
    }

    /// <summary>A lace of wind from the left above, from the right below.</summary>
    public static void Lace(LevelSheet level, Stroke s)
    {
        for (var knot = 0; knot < 5; knot++)
            level.Fly(s.Beat + knot * 0.5f, s.IsEven, (s.IsEven ? 60 : 400) + s.Pitch * 260, 5 + s.Heat, 18, (knot % 2 * 2 - 1) * 9);
    }

    /// <summary>The middle beats, and the crust cracks.</summary>
    public static void Core(LevelSheet level, Stroke s)
    {
        level.Hole(s.Beat, MID_X, MID_Y, s.Size(190 + s.Pitch * 120), 0.6f, s.Warn, 1);
        for (var crack = 0; crack < 3; crack++)
        {
            var angle = s.Index * 37 + crack * 120;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            level.Bar(level.Heard(s.Beat + 0.5f), MID_X + cos * 250, MID_Y + sin * 250, angle + 14, 520, s.Size(170), s.Warn);
        }
    }

    /// <summary>Two wheels that turn against each other.</summary>
    public static void Gears(LevelSheet level, Stroke s)
    {
        level.Wheel(s.Beat, 340, 190 + s.Elsewhere * 340, 8, 150, 38, 0.9f, s.Warn, 2);
        level.Wheel(s.Beat, 940, 530 - s.Elsewhere * 340, 8, 150, 38, -0.9f, s.Warn, 2);
        level.Beam(level.Heard(s.Beat + 1), s.IsEven ? Side.DOWN : Side.UP, s.X, s.Size(190), s.Warn);
    }
}
