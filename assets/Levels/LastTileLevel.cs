using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Bathroom Floor Odyssey: tiles come up in step with the tune, two by two across the floor; whole corners follow before a drop. In the drops brushes come
/// out of the walls and dance. The last tile is the one on which one stands.
/// </summary>
static class LastTileLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    const float TILE = 80;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard);
        var level = script.Level;
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, row, fromBar: 2);
                    break;
                case SectionKind.Verse:
                    walls(level, section);
                    script.On(section, Role.Lead, script.Pick(3, 2), row);
                    script.On(section, Role.Bass, script.Pick(5, 3), joint);
                    break;
                case SectionKind.Build:
                    corners(level, section, isHard);
                    break;
                case SectionKind.Drop:
                    walls(level, section);
                    script.On(section, Role.Bass, script.Pick(7, 4), soap);
                    script.On(section, Role.Lead, script.Pick(3, 2.5f), brush);
                    script.On(section, Role.Snare, script.Pick(3, 2), turn % 2 == 0 ? joint : row);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, script.Pick(4, 2), soap);
                    script.On(section, Role.Bass, 12, row, fromBar: 2);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 8, row);
                    break;
            }
        });
        level.Wedge(script.LastBar, Side.UP, MID_X, MID_Y, TILE, 0.5f, false);
        level.Wedge(script.LastBar, Side.DOWN, MID_X, MID_Y, TILE, 0.5f, false);
        return script.End(scrub, joint);
    }

    /// <summary>Two by two across the floor, at the height of the note.</summary>
    static void row(LevelSheet level, Stroke s)
    {
        if (s.Index % 3 < 2) level.Checkers(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, 0, Math.Clamp(s.Y, 80, 600), TILE, 0.5f, warn: s.Warn, hold: 2);
        else level.Checkers(s.Beat, Side.DOWN, Math.Clamp(s.AnyX, 80, 1200), 0, TILE, 0.5f, warn: s.Warn, hold: 2);
    }

    /// <summary>A brush comes out of a wall as high as the note, and scrubs to and fro.</summary>
    static void brush(LevelSheet level, Stroke s)
    {
        var isLeft = s.IsEven;
        level.SpikeBar(s.Beat, isLeft ? 0 : LevelSheet.WIDTH, Math.Clamp(s.Y, 60, 660), isLeft ? 0 : 180, 125, 2.5f, !isLeft, s.Beat + 1, s.Beat + 2);
        var x = Math.Clamp(s.AnyX, 80, 1200);
        level.SpikeBar(s.Beat + 1, x, s.Index % 4 < 2 ? 0 : LevelSheet.HEIGHT, s.Index % 4 < 2 ? 90 : 270, 110, 2);
    }

    /// <summary>A broad one, from wall to wall.</summary>
    static void scrub(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.SpikeBar(s.Beat, 0, Math.Clamp(s.Y, 60, 660), 0, 190, 1.5f);
        else level.SpikeBar(s.Beat, Math.Clamp(s.AnyX, 80, 1200), 0, 90, 190, 1.5f);
    }

    static void joint(LevelSheet level, Stroke s) =>
        level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.UP, MathF.Round(s.AnyX / TILE) * TILE, s.Size(260), s.Warn, 1);

    static void soap(LevelSheet level, Stroke s) =>
        level.Dart(s.Beat, s.IsEven ? 150 : 1130, Math.Clamp(s.AnyY, 90, 630), s.IsEven ? 0 : 180, 150, 0.16f + s.Heat * 0.04f, s.Warn);

    /// <summary>Nobody waits along the walls.</summary>
    static void walls(LevelSheet level, Section section)
    {
        level.Beam(level.Start(section) + 8, Side.DOWN, LevelSheet.WIDTH - 36, 420);
        level.Beam(level.Start(section) + 24, Side.UP, 36, 420);
    }

    /// <summary>Corner after corner is tiled; the middle stays free.</summary>
    static void corners(LevelSheet level, Section section, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, isHard ? "x...............|x.......x......." : "x...............", bars: section.Bars - 1))
        {
            var isLeft = i % 2 == 0;
            level.Wedge(beat, i % 4 < 2 ? Side.DOWN : Side.UP, isLeft ? 200 : 1080, 0, 60, 0.5f);
        }
    }
}
