using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Scissor Etiquette: a pair of scissors with a bow tie opens, snips on the beat, and opens again. It parts those who hold hands, couple by couple; before a
/// drop it cuts along a line, and on the first beat of the drop through a chain as long as the room. Then it takes a bow.
/// </summary>
static class PaperDollsLevel
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = tall };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, cut, fromBar: 4);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Bass, 16, part);
                    script.On(section, Role.Lead, script.Pick(8, 4), isHard ? slit : cut, fromBar: 2);
                    break;
                case SectionKind.Build:
                    line(level, section, turn, isHard);
                    break;
                case SectionKind.Drop:
                    // not right after another drop
                    if (turn is 0 or 2 or 3)
                    {
                        Titles.Open(level, section, turn, isHard ? chain : slowChain);
                        script.Keep(level.Start(section) - 8, level.Start(section) + 6);
                    }
                    script.On(section, Role.Lead, script.Pick(5, 3), isHard ? slit : snap, fromBar: 2);
                    if (isHard) script.On(section, Role.Snare, 4, folded, fromBar: 3);
                    script.On(section, Role.Bass, script.Pick(16, 6), isHard ? hurry : part, fromBar: 3);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Bass, 8, part);
                    // it rests before it goes on
                    if (!isHard) script.Keep(level.Start(section), level.Start(section) + 20);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 8, cut);
                    break;
            }
        });
        // three bow at the end
        foreach (var x in new[] { 206, MID_X, 1074 }) snip(level, script.LastBar, x, MID_Y - 60, 1.1f, 0, 6);
        return script.End(cut, part);
    }

    /// <summary>It stands open, snips on the beat with a small bow, and opens again.</summary>
    static void snip(LevelSheet level, float beat, float x, float y, float size, float leans, float warn)
    {
        const float open = 30, shut = 5, hold = 1.5f, bows = 8;
        foreach (var (half, side) in new[] { (Bodies.Blade, -1), (Bodies.OtherBlade, 1) })
            level.Body(
                beat, half, x, y, half.Width * size, warn: warn, hold: hold, turn: leans + side * open, turns: (bows - side * (open - shut)) / hold * 2,
                comesBack: true);
    }

    /// <summary>Where the note is, and never twice from the same side.</summary>
    static void cut(LevelSheet level, Stroke s) => snip(level, s.Beat, s.AnyX, s.Y, 0.62f, s.Index * 75 % 360, s.Warn);

    /// <summary>The same with a wider mouth, where it is loud.</summary>
    static void snap(LevelSheet level, Stroke s) => snip(level, s.Beat, s.AnyX, s.Y, 0.85f, s.Index * 75 % 360, s.Warn);

    /// <summary>What is cut out of folded paper is there twice.</summary>
    static void folded(LevelSheet level, Stroke s)
    {
        foreach (var side in new[] { -1, 1 })
            snip(level, s.Beat, MID_X + side * (s.AnyX - MID_X), s.Y, 1.1f, side * s.Index * 75 % 360, s.Warn);
    }

    /// <summary>Along a dashed line, right through the room: from the left, from the right, from the floor.</summary>
    static void slit(LevelSheet level, Stroke s)
    {
        const float edge = 130, size = 0.62f;
        var (x, y, leans, towards) = (s.Index % 3) switch
        {
            0 => (edge, s.Y, 90, Side.RIGHT),
            1 => (WIDTH - edge, s.Y, -90, Side.LEFT),
            _ => (s.AnyX, HEIGHT - edge, 0, Side.UP),
        };
        snip(level, s.Beat, x, y, size, leans, s.Warn);
        level.Beam(s.Beat, towards, towards.isHorizontal() ? y : x, 200, s.Warn);
    }

    /// <summary>From the ceiling to the floor.</summary>
    static void tall(LevelSheet level, Stroke s) => snip(level, s.Beat, s.AnyX, MID_Y + 50, 1.15f, 0, s.Warn + 1);

    /// <summary>Two couples hold hands. It cuts between them, and they go their ways.</summary>
    static void part(LevelSheet level, Stroke s) => part(level, s, 110);
    static void hurry(LevelSheet level, Stroke s) => part(level, s, 220);

    static void part(LevelSheet level, Stroke s, float speed)
    {
        const float doll = 130;
        float x = 330 + s.Elsewhere * (WIDTH - 660), y = s.IsEven ? 150 : HEIGHT - 150;
        row(level, s, x, y, doll, 2, 0, speed);
        snip(level, s.Beat, x, y, 0.55f, s.IsEven ? 180 : 0, s.Warn);
    }

    /// <summary>Six hold hands all across the room. Those on one side are let down, the others go up.</summary>
    static void chain(LevelSheet level, Stroke s) => chain(level, s, 130);
    static void slowChain(LevelSheet level, Stroke s) => chain(level, s, 90);

    static void chain(LevelSheet level, Stroke s, float speed)
    {
        row(level, s, MID_X, MID_Y, WIDTH / 6, 3, s.IsEven ? 90 : -90, speed);
        snip(level, s.Beat, MID_X, MID_Y, 0.8f, s.IsEven ? 0 : 180, s.Warn);
    }

    /// <summary>So many on each side; those on the right leave in a direction, the others the opposite way.</summary>
    static void row(LevelSheet level, Stroke s, float x, float y, float width, int count, float way, float speed)
    {
        for (var doll = 0; doll < count; doll++)
            foreach (var side in new[] { -1, 1 })
                level.Body(s.Beat, Bodies.Doll, x + side * (doll + 0.5f) * width, y, width, side > 0 ? way : way + 180, speed, s.Warn);
    }

    /// <summary>Along a line, step by step.</summary>
    static void line(LevelSheet level, Section section, int turn, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, isHard ? "x.......x......." : "x...............", bars: section.Bars - 1))
            snip(level, beat, 160 + i * (isHard ? 190 : 380), turn % 2 == 0 ? 480 : 240, 0.62f, 90, 4);
    }
}
