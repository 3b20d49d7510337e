using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// His Majesty's Echo: whatever a trumpet says on one side, a smaller one repeats on the other, and what a column shouts, lower ones answer. The glue pot
/// pours in the drops; in the breaks the crown and the scepter are found, and by the next drop they go round by themselves.
/// </summary>
static class HallsOfTheTyrantLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard)
        {
            Heat = isHard ? 3.4f : 0.6f, Body = Entrances.Stands(Bodies.Column).Early(isHard ? 0 : 3),
        };
        var shout = isHard ? pillar : pillar.Early(3);
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro when section.FirstBar == 0:
                    laugh(level, start + 4);
                    fanfare(level, start + 16, end, 16, isHard);
                    break;
                case SectionKind.Verse:
                    fanfare(level, start + 4, end, script.Pick(12, 8), isHard);
                    script.On(section, Role.Bass, script.Pick(24, 14), shout);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Lead, 14, scepter);
                    break;
                case SectionKind.Drop:
                    if (turn % 2 == 0)
                    {
                        level.Pot(start + 4, 900, 190);
                        level.Pot(start + 16, 380, 190);
                    }
                    else
                    {
                        level.Crown(start + 4, start + 8, end - 3, MID_X, 330);
                        if (isHard) level.Scepter(start + 4, start + 8, end - 3, MID_X, MID_Y);
                    }
                    script.On(section, Role.Lead, script.Pick(28, 18), turn % 2 == 0 || isHard ? scepter : shout);
                    if (isHard) script.On(section, Role.Bass, 16 * script.Heat, colonnade, fromBar: 1);
                    fanfare(level, start + 12, end, 16, isHard);
                    break;
                case SectionKind.Break:
                    level.Crown(start + 4, start + 16, end - 2, 420, MID_Y);
                    level.Scepter(start + 8, start + 20, end - 2, 700, MID_Y);
                    script.On(section, Role.Lead, 14, shout);
                    break;
                case SectionKind.Outro:
                    fanfare(level, start + 4, end, script.Pick(12, 8), isHard);
                    break;
            }
        });
        return script.End(shout);
    }

    /// <summary>Nobody has seen him, but everybody has heard him.</summary>
    static void laugh(LevelSheet level, float beat)
    {
        string[] echo = ["HA! HA! HA!", "ha! ha! ha!", "ha… ha…"];
        for (var i = 0; i < echo.Length; i++) level.Say(beat + i * 4, echo[i], 3);
    }

    /// <summary>A word, and its echo from the other side.</summary>
    static void fanfare(LevelSheet level, float from, float until, float every, bool isHard)
    {
        var i = 0;
        for (var beat = from; beat < until - 2; beat += every, i++)
        {
            var (side, y) = (i % 2 == 0 ? Side.RIGHT : Side.LEFT, 260 + i * 130 % 330);
            level.Trumpet(level.Heard(beat), side, y, isHard ? 14 : 6);
            if (beat + every / 2 < until - 1) level.Trumpet(level.Heard(beat + every / 2), side.getOpposite(), y - 60, isHard ? 10 : 3, 70);
        }
    }

    /// <summary>Every other one, and a bar later those between.</summary>
    static void colonnade(LevelSheet level, Stroke s) => Entrances.Bite(Bodies.Column)(level, s with { Warn = 5 });

    /// <summary>One of the columns of the hall shouts. The next ones answer, each lower than the one before.</summary>
    static readonly Attack pillar = (level, s) =>
    {
        for (var echo = 0; echo < 3; echo++)
        {
            var size = 1 - 0.25f * echo;
            level.Body(
                level.Heard(s.Beat + echo * 2), Bodies.Column, 80 + (s.Elsewhere * 1120 + echo * 370) % 1120,
                LevelSheet.HEIGHT - Bodies.Column.Height * size / 2 + 25, Bodies.Column.Width * size, warn: s.Warn);
        }
    };

    /// <summary>Thrown, and thrown back.</summary>
    static void scepter(LevelSheet level, Stroke s)
    {
        hurl(level, level.Heard(s.Beat), s.IsEven, Math.Clamp(s.Y, 60, 660), 5 + s.Heat * 1.2f);
        hurl(level, level.Heard(s.Beat + 2), !s.IsEven, Math.Clamp(s.AnyY, 60, 660), 4 + s.Heat * 1.2f);
    }

    static void hurl(LevelSheet level, float beat, bool isLeft, float y, float speed)
    {
        const float turns = 105;
        level.Mark(beat, isLeft ? Side.RIGHT : Side.LEFT, y, turns, 3);
        level.Hurl(beat, isLeft ? 0 : LevelSheet.WIDTH, y, isLeft ? 0 : 180, speed);
    }
}
