using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Bat Traffic Control: they come in pairs, each the other's picture, and swing wider and wider. One that is larger waves them through and throws sparks;
/// searchlights look for all of them.
/// </summary>
static class CreaturesOfDuskLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Heat = isHard ? 5.2f : 3.3f };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    pair(level, start + 16, end - 1, 9, 5);
                    break;
                case SectionKind.Verse:
                    pair(level, start + 2, end - 1, 6 + turn * 2, 11);
                    script.On(section, Role.Bass, script.Pick(3, 2), searchlight);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Lead, script.Pick(2, 1), flit);
                    break;
                case SectionKind.Drop:
                    if (turn % 2 == 0) level.Weaver(start + 4, end - 2, isHard ? 2.4f : 1.7f, isHard ? 3 : 2, 60, 4, start + 12, start + 20, start + 28);
                    pair(level, start + 2, end - 1, 5 + turn, 9);
                    script.On(section, Role.Lead, script.Pick(3, 2), turn % 2 == 0 ? searchlight : flit);
                    break;
                case SectionKind.Break:
                    pair(level, start + 2, end - 1, 4, 7, 2, 1);
                    script.On(section, Role.Lead, 6, searchlight);
                    // one flies home behind everybody
                    for (var beat = start + 4; beat < end - 8; beat += 8) level.Shadow(beat, LevelSheet.WIDTH, 130 + beat % 3 * 200, 180, 4, 34);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 5, flit);
                    break;
            }
        });
        return script.End(searchlight);
    }

    static void pair(LevelSheet level, float beat, float until, float speedX, float speedY, float wide = 3, float high = 1.7f)
    {
        level.Swarm(beat, until, speedX, speedY, wide, high);
        level.MirrorX(() => level.Swarm(beat, until, speedX, speedY, wide, high));
    }

    static void flit(LevelSheet level, Stroke s)
    {
        for (var wing = -1; wing <= 1; wing++)
            level.Fly(s.Beat + Math.Abs(wing) * 0.5f, s.IsEven, Math.Clamp(s.Y, 100, 620) + wing * 66, 5.6f, wing == 0 ? 32 : 24);
    }

    static void searchlight(LevelSheet level, Stroke s)
    {
        var isLeft = s.AnyX < MID_X;
        level.Ray(s.Beat, isLeft ? 0 : LevelSheet.WIDTH, LevelSheet.HEIGHT, isLeft ? -8 - s.Pitch * 70 : 188 + s.Pitch * 70, s.Size(320), s.Warn);
        if (s.IsEven) level.Beam(s.Beat, Side.DOWN, s.AnyX, s.Size(340), s.Warn);
    }
}
