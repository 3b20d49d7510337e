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

    /// <summary>Four in a file, round the block.</summary>
    public static void Queue(LevelSheet level, Stroke s)
    {
        ModelSide[] round = [Side.RIGHT, Side.DOWN, Side.LEFT, Side.UP];
        var side = round[s.Index % 4];
        for (var guest = 0; guest < 4; guest++) level.Square(s.Beat + guest * 0.5f, side, side.isHorizontal() ? s.Y : s.X, 4.5f + s.Heat);
    }

    /// <summary>Something huge comes up for air.</summary>
    public static void Whale(LevelSheet level, Stroke s)
    {
        level.Ball(s.Beat, 140 + s.Pitch * 1000, HEIGHT - EDGE, 270 + (s.Elsewhere - 0.5f) * 30, 3.2f + s.Heat, s.Size(100));
        level.Hole(s.Beat + 1, 140 + (s.Pitch + 0.5f) % 1 * 1000, 130, 150, 0.4f, s.Warn, 1.5f);
    }

    /// <summary>It falls steeply and fast.</summary>
    public static void Meteor(LevelSheet level, Stroke s)
    {
        level.Ball(s.Beat, 40 + s.Pitch * 900, EDGE, 72, 7.5f + s.Heat, s.Size(30));
        if (s.Index % 3 == 2) level.Hole(s.Beat + 1, Math.Clamp(270 + s.Pitch * 900, 80, 1200), 640, 150, 0.8f, s.Warn, 1.5f);
    }

    /// <summary>Five sparks burst from one side, then the other.</summary>
    public static void Cheers(LevelSheet level, Stroke s)
    {
        for (var spark = -2; spark <= 2; spark++)
            level.Fly(s.Beat, s.IsEven, s.Y, 4.2f + s.Heat, 17, spark * 17);
    }

    /// <summary>Small courses and large ones.</summary>
    public static void Courses(LevelSheet level, Stroke s)
    {
        level.Hole(s.Beat, s.AnyX, s.Y, s.Size(s.Index % 3 == 2 ? 300 : 120), 0.5f, s.Warn, s.Index % 3 == 2 ? 2 : 1);
        level.Hole(s.Beat + 0.5f, WIDTH - s.AnyX, HEIGHT - s.Y, s.Size(110), 0.5f, s.Warn, 1);
    }

    /// <summary>A large one, and a small one that comes towards it. Now and then one runs on a rail across their way.</summary>
    public static void Saws(LevelSheet level, Stroke s)
    {
        level.Fly(s.Beat, s.IsEven, s.AnyY, 3.4f + s.Heat, s.Size(66), look: ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_6_ANIM);
        level.Fly(s.Beat, !s.IsEven, s.Y, 5 + s.Heat, s.Size(30), look: ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_6_ANIM);
        if (s.Index % 3 == 1) level.Saw(s.Beat, s.Beat + 8, 150 + (s.Elsewhere + 0.4f) % 1 * 980, MID_Y, 90, 250, 6);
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
            level.Bar(s.Beat + 0.5f, MID_X + cos * 250, MID_Y + sin * 250, angle + 14, 520, s.Size(170), s.Warn);
        }
    }

    /// <summary>Two wheels that turn against each other.</summary>
    public static void Gears(LevelSheet level, Stroke s)
    {
        level.Wheel(s.Beat, 340, 190 + s.Elsewhere * 340, 8, 150, 38, 0.9f, s.Warn, 2);
        level.Wheel(s.Beat, 940, 530 - s.Elsewhere * 340, 8, 150, 38, -0.9f, s.Warn, 2);
        level.Beam(s.Beat + 1, s.IsEven ? Side.DOWN : Side.UP, s.X, s.Size(190), s.Warn);
    }

    /// <summary>First a flower, then what it bites with.</summary>
    public static void Bloom(LevelSheet level, Stroke s)
    {
        float x = s.AnyX, y = Math.Clamp(s.Y, 130, 590);
        level.Hole(s.Beat, x, y, 110, 0.8f, s.Warn, 2);
        for (var tooth = 0; tooth < 5; tooth++) level.Bar(s.Beat + 1, x, y, tooth * 72 + s.Index * 20, 230 + 30 * s.Heat, s.Size(190), s.Warn);
    }

    /// <summary>It drags a tail.</summary>
    public static void Comet(LevelSheet level, Stroke s)
    {
        for (var part = 0; part < 4; part++) level.Fly(s.Beat + part * 0.25f, s.IsEven, s.Y, 5 + s.Heat, s.Size(42 - part * 8), (s.Elsewhere - 0.5f) * 34);
    }

    /// <summary>The ground opens and throws it up.</summary>
    public static void Confetti(LevelSheet level, Stroke s)
    {
        level.Hole(s.Beat, s.X, HEIGHT - 20, s.Size(230), 0, s.Warn, 1);
        for (var piece = -2; piece <= 2; piece++) level.Ball(s.Beat + 0.25f, s.X, HEIGHT - 60, 270 + piece * 19, 4.5f + s.Heat, 16);
    }

    /// <summary>Two dance, and now and then somebody passes behind them.</summary>
    public static void Dancers(LevelSheet level, Stroke s)
    {
        var (sin, cos) = MathF.SinCos(s.Index * 0.8f);
        foreach (var side in new[] { -1, 1 }) level.Hole(s.Beat, MID_X + side * cos * 360, MID_Y + side * sin * 220, s.Size(250), 0.3f, s.Warn, 1.25f);
        if (s.Index % 3 == 2) level.Shadow(s.Beat, EDGE, s.Y, 0, 4 + s.Heat, 58);
    }

    /// <summary>A body between two wings, behind everything.</summary>
    public static void Bats(LevelSheet level, Stroke s)
    {
        foreach (var wing in new[] { -1, 0, 1 })
            level.Shadow(
                s.Beat + Math.Abs(wing) * 0.25f, s.IsEven ? EDGE : WIDTH - EDGE, Math.Clamp(s.Y + wing * 58, 20, 700), s.IsEven ? 0 : 180,
                4.6f + s.Heat, wing == 0 ? 34 : 22);
    }

    /// <summary>A heavy ball rolls through at the height of the note.</summary>
    public static void Boulder(LevelSheet level, Stroke s) =>
        level.Fly(s.Beat, s.IsEven, Math.Clamp(s.Y, 90, 630), 3.6f + s.Heat, s.Size(84));
}
