namespace Qvx.Assets;

/// <summary>
/// Salad Spinner of Doom: it stands in the room, and what is in it flies out on the notes. In the builds its crank goes faster and faster, and each drop
/// begins with three leaves that reach beyond the walls and turn: walk along.
/// </summary>
static class BladeBlasterLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    /// <summary>Beats until it begins to hurt, and of the leaves.</summary>
    const float COMES = 4, TURNS = 8;

    static readonly SongBody[] SALAD = [Bodies.Tomato, Bodies.Leaf, Bodies.Radish];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Heat = isHard ? 1.5f : 1, Body = Entrances.Runs(Bodies.Tomato, 250, isHard ? 120 : 90, true) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    stand(level, start + 8, end, MID_X, MID_Y);
                    break;
                case SectionKind.Verse:
                    // to the right, and then to the left
                    var half = (start + end) / 2;
                    stand(level, start, half, 950, 430);
                    stand(level, half, end, 330, 430);
                    script.On(section, Role.Lead, script.Pick(6, 4), (sheet, s) => toss(sheet, s, s.Beat < half ? 950 : 330, 430));
                    break;
                case SectionKind.Build:
                    stand(level, start, end, MID_X, MID_Y);
                    script.On(section, Role.Lead, script.Pick(4, 2), whirl);
                    break;
                case SectionKind.Drop:
                    spin(level, start, turn, isHard);
                    stand(level, start, end, MID_X, MID_Y);
                    script.Keep(start - COMES, start + TURNS);
                    script.On(section, Role.Lead, script.Pick(3, 2), (sheet, s) => toss(sheet, s, MID_X, MID_Y), fromBar: 2);
                    if (isHard || turn % 2 == 1) script.On(section, Role.Bass, script.Pick(8, 6), whirl, fromBar: 3);
                    break;
                case SectionKind.Break:
                    stand(level, start, end, MID_X, 560);
                    script.On(section, Role.Lead, 8, rolls);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 6, rolls);
                    break;
            }
        });
        spin(level, script.LastBar, 1, isHard);
        return script.End(rolls);
    }

    /// <summary>It is put down on the first beat, and taken away before it comes again.</summary>
    static void stand(LevelSheet level, float from, float until, float x, float y)
    {
        var name = "spinner" + from;
        level.Body(from, Bodies.Spinner, x, y, 330, warn: COMES, hold: until - from - COMES - 0.5f);
        level.Name(name);
        // the leaves grow out of it
        level.Front(from - COMES + 0.1f, name);
    }

    /// <summary>Three leaves turn around the middle.</summary>
    static void spin(LevelSheet level, float beat, int turn, bool isHard)
    {
        const int leaves = 3;
        var turns = (isHard ? 30 : 16) / level.BeatsFor(1);
        for (var leaf = 0; leaf < leaves; leaf++)
            level.Body(beat, Bodies.Leaf, MID_X, MID_Y, warn: TURNS, hold: TURNS, turn: 30 + leaf * 120, turns: turn % 2 == 0 ? turns : -turns);
    }

    /// <summary>A tomato, a leaf and a radish leave it, each to another side.</summary>
    static void toss(LevelSheet level, Stroke s, float x, float y)
    {
        const float reach = 150;
        for (var i = 0; i < SALAD.Length; i++)
        {
            // further round with each note
            var way = s.Index * 47 + (s.Elsewhere + i) * 360 / SALAD.Length;
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
            level.Body(s.Beat, SALAD[i], x + cos * reach, y + sin * reach, i == 1 ? 170 : 80, way, 70 + 20 * s.Heat, s.Warn, isMarked: false);
        }
    }

    /// <summary>Two short leaves stand out of it, further round with each note.</summary>
    static void whirl(LevelSheet level, Stroke s)
    {
        foreach (var side in new[] { 0, 180 })
            level.Body(s.Beat, Bodies.Leaf, MID_X, MID_Y, 420 + s.Pitch * 200, warn: s.Warn, turn: s.Index * 35 + side);
    }

    /// <summary>Something has fallen out, and rolls through the kitchen.</summary>
    static void rolls(LevelSheet level, Stroke s) => Entrances.Small(SALAD[s.IsEven ? 0 : 2], 130, 90, s.IsEven)(level, s);
}
