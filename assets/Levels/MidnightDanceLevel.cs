using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Ghosts Get the Good Shoes: a ball at midnight. Little guests drift in and burst when the tune turns; a large one dances in the middle, and everybody has to
/// make room. Towards the end a sickle asks for the dance, and goes round and round.
/// </summary>
static class MidnightDanceLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Lives = Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE, Heat = isHard ? 3.1f : 2.97f };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    guests(level, start + 12, end, 8, isHard);
                    break;
                case SectionKind.Verse:
                    guests(level, start + 2, end, 4, isHard);
                    script.On(section, Role.Bass, script.Pick(2, 1.5f), step);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Lead, script.Pick(1.5f, 1), light);
                    break;
                case SectionKind.Drop:
                    if (turn % 2 == 0) level.Dancer(start + 2, end - 1, turn == 0 ? MID_X : turn == 2 ? 360 : 920, MID_Y, isHard ? 2 : 4);
                    else level.Sickle(start + 2, start + 6, end - 4, MID_X, turn == 1 ? 200 : 520);
                    // the first dance is slower
                    var pause = turn == 0 ? 2 : 1;
                    script.On(section, Role.Lead, script.Pick(1.5f, 1) * pause, turn % 2 == 0 ? light : step);
                    script.On(section, Role.Bass, script.Pick(3, 2) * pause, turn % 2 == 0 ? step : light);
                    for (var beat = start + 4; beat < end; beat += script.Pick(4, 2)) level.GhostOut(beat, MID_X, MID_Y);
                    break;
                case SectionKind.Break:
                    level.Sickle(start + 4, start + 10, end - 2, MID_X, MID_Y, drops: false);
                    guests(level, start + 6, end, 6, isHard);
                    break;
                case SectionKind.Outro:
                    level.Dancer(start + 2, end - 6, MID_X, MID_Y);
                    script.On(section, Role.Lead, 2, step);
                    break;
            }
        });
        return script.End(step, light);
    }

    /// <summary>From all sides, one after the other.</summary>
    static void guests(LevelSheet level, float from, float until, float every, bool isHard)
    {
        (float X, float Y)[] doors = [(-60, 200), (1340, 520), (300, -60), (980, 780), (-60, 560), (1340, 140), (900, -60), (360, 780)];
        var i = 0;
        for (var beat = from; beat < until - 4; beat += every, i++)
            for (var guest = 0; guest < (isHard ? 2 : 1); guest++)
                level.Ghost(beat, Math.Min(beat + 16, until), doors[(i + guest * 3) % 8].X, doors[(i + guest * 3) % 8].Y);
    }

    /// <summary>Two feet that tap where the note is.</summary>
    static void step(LevelSheet level, Stroke s)
    {
        for (var foot = 0; foot < 2; foot++)
            level.Beam(s.Beat + foot * 0.5f, s.IsEven ? Side.DOWN : Side.UP, (s.AnyX + foot * 170) % LevelSheet.WIDTH, s.Size(330), s.Warn);
    }

    /// <summary>Lamps above the floor cross their rays.</summary>
    static void light(LevelSheet level, Stroke s)
    {
        level.Ray(s.Beat, 160, 0, 90 - 70 * s.Swing(8), s.Size(310), s.Warn);
        level.Ray(s.Beat, LevelSheet.WIDTH - 160, 0, 90 + 70 * s.Elsewhere, s.Size(310), s.Warn);
    }
}
