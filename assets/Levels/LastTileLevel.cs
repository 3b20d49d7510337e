using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Bathroom Floor Odyssey: tiles come up in step with the tune, two by two across the floor; whole corners follow before a drop. In the drops brushes come
/// out of the walls and dance. Somebody crosses all that in a bath with a sail, and the crew swims. The last tile is the one on which one stands.
/// </summary>
static class LastTileLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    const float TILE = 80;

    static readonly Attack tub = Entrances.Runs(Bodies.Tub, 420, 170), duck = Entrances.Small(Bodies.Duck, 140, 130);

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = tub };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, duck, fromBar: 2);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(10, 5), row);
                    script.On(section, Role.Lead, script.Pick(10, 4), duck);
                    script.On(section, Role.Bass, script.Pick(24, 16), tub);
                    break;
                case SectionKind.Build:
                    corners(level, section, isHard);
                    break;
                case SectionKind.Drop:
                    Titles.Open(level, section, turn, Entrances.Lanes(Bodies.Tub, 190));
                    script.Keep(level.Start(section) - 8, level.Start(section) + 8);
                    script.On(section, Role.Bass, script.Pick(8, 3), duck, fromBar: 2);
                    script.On(section, Role.Lead, script.Pick(8, 4), turn % 2 == 0 ? brush : row, fromBar: 3);
                    script.On(section, Role.Snare, script.Pick(20, 8), tub, fromBar: 4);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, script.Pick(6, 4), duck);
                    script.On(section, Role.Bass, 16, tub, fromBar: 2);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 8, row);
                    break;
            }
        });
        level.Wedge(script.LastBar, Side.UP, MID_X, MID_Y, TILE, 0.5f, false);
        level.Wedge(script.LastBar, Side.DOWN, MID_X, MID_Y, TILE, 0.5f, false);
        return script.End(duck);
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

    /// <summary>Corner after corner is tiled; the middle stays free.</summary>
    static void corners(LevelSheet level, Section section, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, isHard ? "x..............." : "x...............|................", bars: section.Bars - 2))
        {
            var isLeft = i % 2 == 0;
            level.Wedge(beat, i % 4 < 2 ? Side.DOWN : Side.UP, isLeft ? 200 : 1080, 0, isHard ? 60 : 42, 0.5f, warn: isHard ? 4 : 6);
        }
    }
}
