using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Pavement Confetti: stamp, stamp, stamp, until it flies. One large spade makes the first cut; from then on slabs of the pavement crack on the notes
/// and burst, and between them spades take aim.
/// </summary>
static class BreakTheGroundLevel
{
    const float TILE = 160;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = Entrances.Stands(Bodies.Drill) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro when section.FirstBar == 0:
                    level.FirstCut(start + 16);
                    script.On(section, Role.Lead, 6, slab, fromBar: 5);
                    break;
                case SectionKind.Verse:
                    // the drill waits for the drops
                    if (!isHard && turn > 0) script.Keep(section);
                    script.On(section, Role.Lead, script.Pick(16, 4), slab);
                    script.On(section, Role.Bass, script.Pick(8, 4), spade);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Bass, script.Pick(2, 1.5f), stamp);
                    break;
                case SectionKind.Drop:
                    if (turn % 2 == 0)
                    {
                        // on its first beat; the intro has cut there already
                        level.FirstCut(start + (turn == 0 ? 16 : 0), turn == 0 ? 380 : 900, 330, 6);
                        script.On(section, Role.Lead, turn == 0 ? 7 : script.Pick(8, 3), slab, fromBar: 1);
                        script.On(section, Role.Bass, turn == 0 ? script.Pick(8, 4) : script.Pick(8, 1.5f), spade);
                    }
                    else
                    {
                        script.On(section, Role.Lead, script.Pick(3, 1.5f), isHard ? duel : spade);
                        script.On(section, Role.Bass, script.Pick(5, 3), stamp);
                    }
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, script.Pick(5, 4), spade);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 5, slab);
                    break;
            }
        });
        // the last cut
        level.FirstCut(script.LastBar);
        return script.End(stamp);
    }

    // slabs lie side by side
    static float tile(float place, int most) => (Math.Clamp(MathF.Floor(place / TILE), 0, most) + 0.5f) * TILE;

    static void slab(LevelSheet level, Stroke s) => level.Slab(s.Beat, tile(s.AnyX, 7), tile(s.Y, 3) + 40, s.Size(100), s.Warn + 2);

    /// <summary>From the nearer side, at the height of the note.</summary>
    static void spade(LevelSheet level, Stroke s)
    {
        var isLeft = s.IsEven;
        level.Spade(s.Beat, isLeft ? 70 : LevelSheet.WIDTH - 70, Math.Clamp(s.AnyY, 50, 670), isLeft ? 0 : 180, 12 + s.Heat * 2, 130, s.Warn + 1);
    }

    /// <summary>One from either side.</summary>
    static void duel(LevelSheet level, Stroke s)
    {
        spade(level, s);
        spade(level, s with { Index = s.Index + 1, Elsewhere = (s.Elsewhere + 0.4f) % 1 });
    }

    /// <summary>A boot as wide as two slabs.</summary>
    static void stamp(LevelSheet level, Stroke s) => level.Beam(s.Beat, s.Index % 4 == 3 ? Side.UP : Side.DOWN, s.AnyX, s.Size(430), s.Warn);
}
