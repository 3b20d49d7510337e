using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Quicksilver Bouquet: a kitchen in which nothing stays in its flask. Flasks boil over on long notes, others are lobbed in and break on the floor; in the
/// drops four of them turn in one, and the quicksilver rises when everybody needs a rest.
/// </summary>
static class FlowersOfMercuryLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Heat = isHard ? 3.2f : 1, Body = Entrances.Stands(Bodies.Bouquet) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    level.Flask(start + 12, 960, 560);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(4, 15), flask);
                    script.On(section, Role.Bass, 4, stalk);
                    for (var beat = start + 12; beat < end; beat += script.Pick(16, 12)) level.Lob(beat, 200 + beat % 3 * 60);
                    break;
                case SectionKind.Build:
                    level.Dropper(start + 4, end - 2, MID_X, MID_Y);
                    script.On(section, Role.Bass, script.Pick(3, 4), pomelo);
                    if (isHard) script.On(section, Role.Lead, 6 * script.Heat, stalk);
                    break;
                case SectionKind.Drop:
                    level.Flasks(start + 4, turn % 2 == 0 ? 1220 : 60, 70, 5, script.Pick(8, 12));
                    script.On(section, Role.Lead, 4, turn % 2 == 0 ? pomelo : bubble);
                    if (isHard) script.On(section, Role.Bass, 8 * script.Heat, garden, fromBar: 1);
                    else script.On(section, Role.Bass, 5, stalk);
                    for (var beat = start + 14; beat < end; beat += script.Pick(16, 8)) level.Lob(beat, 260);
                    break;
                case SectionKind.Break:
                    level.Quicksilver(start + 4, 672, hold: end - start - 6);
                    script.On(section, Role.Lead, 4, bubble);
                    break;
                case SectionKind.Outro:
                    level.Quicksilver(start + 6, 620, hold: 4);
                    script.On(section, Role.Lead, 5, bubble);
                    break;
            }
        });
        level.Flask(script.LastBar - 2, 1010, 570, hold: 2, breaks: true);
        return script.End(stalk);
    }

    /// <summary>It leans the way in which it boils over.</summary>
    static void flask(LevelSheet level, Stroke s) =>
        level.Flask(s.Beat, Math.Clamp(s.AnyX, 130, 1150), Math.Clamp(s.Y, 180, 600), s.AnyX < MID_X ? 30 : -30, s.Warn + 1, 3);

    static void pomelo(LevelSheet level, Stroke s)
    {
        ModelSide[] sides = [Side.DOWN, Side.LEFT, Side.UP, Side.RIGHT];
        var side = sides[s.Index % 4];
        // it is thrown on a note, too
        level.Pomelo(s.Beat, side, side.isHorizontal() ? s.AnyY : s.AnyX, s.Beat - level.Heard(s.Beat - s.Warn - 1));
    }

    static void bubble(LevelSheet level, Stroke s) => level.Bubble(s.Beat, s.AnyX, Math.Clamp(s.Y * 0.7f, 70, 500), 9, s.Index * 25, 7.5f, s.Warn + 1);

    /// <summary>Every other bed blooms, and a bar later those between.</summary>
    static void garden(LevelSheet level, Stroke s) => Entrances.Bite(Bodies.Bouquet)(level, s with { Warn = 3 });

    /// <summary>A whole one, or a bed of small ones.</summary>
    static void stalk(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.Body(s.Beat, Bodies.Bouquet, s.AnyX, warn: s.Warn);
        else Entrances.Grown(Bodies.Bouquet, 120, 3)(level, s);
    }
}
