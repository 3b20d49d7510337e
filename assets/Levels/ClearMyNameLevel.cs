using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// The Triangle Was Framed: a drawer full of set squares, far below. Things drop by threes; triangles hang from the ceiling and fall out of their row; and
/// at last one climbs through a shaft whose walls accuse each other.
/// </summary>
static class ClearMyNameLevel
{
    const string ROW = "row", SHAFT = "shaft";
    const int SPEED = 3, SETS_OFF = 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var climb = score.Sections.Last(section => section.Kind == SectionKind.Drop);
        // nobody goes back from the shaft
        var script = new Script(score, isHard, score.MsAt(climb.FirstBar, 0)) { Body = Entrances.Runs(Bodies.Portrait, 330, 190) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    level.Drop(start + 12, 500, 250);
                    break;
                case SectionKind.Verse:
                    drops(level, section, turn, isHard);
                    if (turn > 0 || isHard) script.On(section, Role.Bass, script.Pick(8, 4), slit);
                    break;
                case SectionKind.Build when turn == 0:
                    level.Creep(level.End(section), level.End(section) + 32, Side.UP, ROW, section.Bars * 4);
                    level.Crash(level.End(section) - 3, 640);
                    break;
                case SectionKind.Drop when section == climb:
                    enter(level, start);
                    walls(level, section, isHard);
                    script.Keep(section);
                    break;
                case SectionKind.Drop:
                    if (turn == 1)
                    {
                        level.Teeth(start + 2, level.End(section), Side.UP, ROW);
                        level.Crash(start + 16, 400, isOnWall: true);
                    }
                    // the accused takes the stand
                    level.Triangle(start + 16, 1040, turn == 0 ? 250 : 470, 6, script.Pick(2, 4));
                    falls(level, section, isHard);
                    if (isHard)
                        foreach (var (i, beat) in level.Hits(section, "x...............|................", fromBar: 1)) level.Crash(beat, 250 + i * 430 % 860);
                    script.On(section, Role.Lead, script.Pick(8, 4), slit);
                    break;
                case SectionKind.Break:
                    for (var i = 0; i < 3; i++) level.Prism(start + i, 640, 180 + i * 180, i * 60, start + 6, start + 10, start + 14);
                    break;
                case SectionKind.Build:
                    level.Crash(start + 6, 300);
                    level.Crash(start + 12, 980);
                    break;
                case SectionKind.Outro:
                    level.Tell(start, SHAFT, "speed_0");
                    break;
            }
        });
        for (var i = 0; i < 3; i++) level.Beam(script.LastBar, Side.DOWN, 220 + i * 420, 300);
        return script.End(drop, slit);
    }

    /// <summary>Three in a row, each where the last one was not.</summary>
    static void drops(LevelSheet level, Section verse, int turn, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(verse, isHard ? "x...x...x......." : "x...x...x.......|................"))
        {
            var (group, place) = (i / 3 + turn, i % 3);
            level.Drop(beat, 160 + (place * 420 + group * 170) % 980, 130 + (place + group) % 3 * 230, isFromLeft: group % 3 == 2);
        }
    }

    /// <summary>Out of the row in threes, from one side to the other and back; on hard in pairs.</summary>
    static void falls(LevelSheet level, Section drop, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(drop, isHard ? "x...x...x......." : "x.......x.......", fromBar: 1))
        {
            level.Fall(beat, ROW, i * 3 % 8);
            if (isHard) level.Fall(beat, ROW, (i * 3 + 4) % 8);
        }
    }

    static void enter(LevelSheet level, float start)
    {
        level.Shaft(start + 0.1f, SHAFT);
        for (var i = 0; i < 8; i++) level.Tell(start + 0.5f + i * 0.25f, SHAFT, $"triangle_{i}_appear");
        level.Tell(start + SETS_OFF, SHAFT, $"speed_{SPEED}");
    }

    /// <summary>One after the other, three in a bar.</summary>
    static void walls(LevelSheet level, Section drop, bool isHard)
    {
        foreach (var (_, beat) in level.Hits(drop, isHard ? "x...x...x...x..." : "x...x...x.......", fromBar: 1)) level.Tell(beat, SHAFT, "triangleAny");
        // nobody rests at the bottom: what lies in the shaft comes down while it warns
        for (var bar = 2; bar < drop.Bars; bar++)
        {
            var way = climbed(level, bar * 4) - climbed(level, bar * 4 - 4);
            level.Beam(level.Start(drop) + bar * 4, bar % 2 == 1 ? Side.RIGHT : Side.LEFT, LevelSheet.HEIGHT - 50 - way, 420);
        }
        // nor along the walls
        for (var bar = 2; bar < drop.Bars; bar += isHard ? 1 : 3)
            level.Beam(level.Start(drop) + bar * 4 + 2, Side.UP, isHard ? 160 + bar % 3 * 480 : bar % 2 == 0 ? 1120 : 160, 420);
    }

    /// <summary>How far the camera is so many beats after the shaft has begun: it takes five seconds to its full speed.</summary>
    static float climbed(LevelSheet level, float beats)
    {
        const float faster = 0.01f * EngineTime.STEPS_PER_SECOND, until = SPEED / faster;
        var seconds = MathF.Max(0, (beats - SETS_OFF) * 60 / (float)level.Score.Bpm);
        var atFullSpeed = MathF.Max(0, seconds - until);
        seconds -= atFullSpeed;
        return (faster * seconds * seconds / 2 + SPEED * atFullSpeed) * EngineTime.STEPS_PER_SECOND;
    }

    static void drop(LevelSheet level, Stroke s) => level.Drop(s.Beat, s.AnyX, s.Y, s.IsEven, s.Warn);

    static void slit(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.Beam(s.Beat, Side.RIGHT, s.Y, s.Size(280), s.Warn);
        else level.Beam(s.Beat, Side.DOWN, s.AnyX, s.Size(280), s.Warn);
    }
}
