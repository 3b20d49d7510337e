using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Everybody Bring a Saw: a workshop. Boards come down where the bass is, and four friends hang about wherever there is room. The belt below runs to and fro
/// with the verses; in the drops somebody very large comes up through the floor.
/// </summary>
static class CoolFriendsLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = Entrances.Runs(Bodies.Saw, 260, 170, true) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Verse:
                    level.Belt(start + 4, end - 1, script.Pick(6, 8), script.Pick(10, 8));
                    // whoever else comes waits for the drops
                    script.Keep(section);
                    if (section.Bars >= 8) level.Friends(start + 12, end - 2, MID_X, 110);
                    script.On(section, Role.Bass, 5, board);
                    break;
                case SectionKind.Build:
                    // one that stays on its rail, upright where nobody very large will come
                    level.Saw(start + 2, end + script.Pick(4, 16), turn % 2 == 0 ? 1130 : 150, MID_Y, reach: 230, beats: 8);
                    script.On(section, Role.Bass, script.Pick(3, 2), jigsaw);
                    break;
                case SectionKind.Drop:
                    // and now it hardly ever rests
                    level.Belt(start + 2, end - 1, 12, 4);
                    for (var beat = start + 4; beat < end - 8; beat += script.Pick(24, 16))
                    {
                        // on normal it first leaves by the near side
                        var isRight = turn % 2 == 0;
                        level.HugeSaw(beat, isRight ? 1000 : 280, isRight == (!isHard && beat == start + 4), hold: 7);
                        script.Keep(beat - 4, beat + 8);
                    }
                    if (section.Bars >= 8) level.Friends(start + 8, end - 2, turn % 4 == 0 ? 130 : LevelSheet.WIDTH - 130, 250, 90);
                    script.On(section, Role.Lead, script.Pick(10, 4), jigsaw);
                    script.On(section, Role.Bass, script.Pick(10, 7), board);
                    break;
                case SectionKind.Break:
                    level.Friends(start + 4, start + 16, MID_X, MID_Y, every: 2);
                    level.Friends(start + 16, end - 1, MID_X, MID_Y, 90, 2);
                    script.On(section, Role.Lead, script.Pick(8, 6), board);
                    break;
                case SectionKind.Outro:
                    script.Keep(section);
                    script.On(section, Role.Lead, 6, jigsaw);
                    break;
            }
        });
        // they leave, and the large one with them
        level.HugeSaw(script.LastBar - 2, MID_X, true, hold: 4);
        return script.End(board);
    }

    /// <summary>Cut off a plank: along the grain, or across.</summary>
    static void board(LevelSheet level, Stroke s)
    {
        if (s.Index % 3 == 2) level.Beam(s.Beat, Side.DOWN, s.AnyX, s.Size(260), s.Warn);
        else level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, s.AnyY, s.Size(220), s.Warn);
    }

    /// <summary>To, and fro, and through: a small blade from either side.</summary>
    static void jigsaw(LevelSheet level, Stroke s) => level.Fly(s.Beat, s.IsEven, s.Y, 4 + s.Heat * 0.6f, 30);
}
