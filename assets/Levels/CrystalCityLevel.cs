using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>
/// Mind the Chandeliers: they hang where the tune is, until they come down. Before each drop strings of beads do; in the quiet part a single crystal
/// sweeps the hall, and frost grows on a window.
/// </summary>
static class CrystalCityLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        // whoever is new here sees them sway for longer
        var chandelier = falls.Early(isHard ? 0 : 2);
        var script = new Script(score, isHard) { Body = Entrances.Stands(Bodies.Chandelier) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 4, crystal, fromBar: 3);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(6, 2.5f), chandelier);
                    script.On(section, Role.Bass, script.Pick(3, 2), crystal);
                    break;
                case SectionKind.Build:
                    beads(level, section, isHard);
                    break;
                case SectionKind.Drop:
                    script.On(section, Role.Lead, script.Pick(4, 1.5f), turn % 2 == 0 || !isHard ? chandelier : twins);
                    script.On(section, Role.Snare, script.Pick(3, 2), turn % 2 == 0 && !isHard ? crystal : mobile);
                    break;
                case SectionKind.Break:
                    var start = level.Start(section);
                    // around the whole hall, and whoever waits in the middle sees the window freeze
                    level.Diamond(start + 8, MID_X, MID_Y, 520, 250, 1.5f, 1.5f, 150, 8, section.Bars * script.BeatsPerBar - 12);
                    level.Fractal(start + 16, MID_X, MID_Y + 50, 200, warn: 8, hold: script.Pick(4, 8));
                    script.On(section, Role.Lead, script.Pick(6, 2), crystal, fromBar: 1);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 6, chandelier);
                    break;
            }
        });
        // all lights on, and one place is in the shade
        level.Island(script.LastBar, MID_X, 420, 110, 8);
        script.Keep(script.LastBar - 8, script.LastBar);
        return script.End(lustre);
    }

    /// <summary>It hangs from the ceiling, larger for low notes, and comes down.</summary>
    static readonly Attack falls = (level, s) =>
    {
        var width = 160 - s.Pitch * 40;
        level.Body(
            s.Beat, Bodies.Chandelier, Math.Clamp(s.AnyX, 90, 1190), Bodies.Chandelier.Height * width / Bodies.Chandelier.Width / 2, width, 90, 120, s.Warn);
    };

    /// <summary>Two at once.</summary>
    static void twins(LevelSheet level, Stroke s)
    {
        falls(level, s);
        falls(level, s with { Elsewhere = (s.Elsewhere + 0.3f) % 1 });
    }

    static void crystal(LevelSheet level, Stroke s) =>
        level.Piece(s.Beat, s.AnyX, s.Y, ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, 200 + s.Pitch * 60, 1, s.Warn, 1.5f);

    /// <summary>Two arms turn, and their beads dance.</summary>
    static void mobile(LevelSheet level, Stroke s) =>
        level.Propeller(s.Beat, Math.Clamp(s.AnyX, 260, 1020), Math.Clamp(s.Y, 200, 520), s.Index * 50, 4, ENEMY_APPEAR_ROUND_SPIKES_8,
            s.IsEven ? 0.6f : -0.6f, 64, 14, s.Warn, 3);

    /// <summary>Three strings side by side, down to the floor.</summary>
    static void lustre(LevelSheet level, Stroke s)
    {
        for (var chain = -1; chain <= 1; chain++)
            level.Rod(s.Beat, Math.Clamp(s.AnyX, 80, 1200) + chain * 72, -4, 90, 12, ENEMY_APPEAR_ROUND_SPIKES_9, 0, 66, warn: s.Warn, hold: 1);
    }

    /// <summary>Curtains of beads come down, nearer and nearer to the middle.</summary>
    static void beads(LevelSheet level, Section section, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, "x...............", bars: section.Bars - 1))
        {
            var reach = 70 + i * (isHard ? 62 : 54);
            level.Strand(beat, reach, -10, 90, 18, 26, 38, 0.125f, hold: 2);
            level.Strand(beat, LevelSheet.WIDTH - reach, -10, 90, 18, 26, 38, 0.125f, hold: 2, look: ENEMY_DNA_PARTICLE_2_ANIM);
        }
    }
}
