using static Qvx.Game.ModelFlashAnimationEnum;
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Breakfast After the End: everything in the kitchen still works. The toasters pop on the tune, the egg cooker fires along the table, and the radio on
/// the floor dances to it. The eggs are done after four minutes, and so is the world.
/// </summary>
static class BornSurvivorLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
    /// <summary>The game knows this moment.</summary>
    const double SUNRISE = 82_350;

    static readonly ModelFlashAnimation[] DANCES = [FX_EQUALIZER_BORN_SURVIVOR, FX_EQUALIZER_NATURAL_PREDATOR, FX_EQUALIZER_YOURE_BORN_SURVIVOR];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard, SUNRISE) { Body = Entrances.Stands(Bodies.EggCup) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    foreach (var (i, beat) in level.Hits(section, "x...............", fromBar: 1)) level.Dance(beat, DANCES[i % DANCES.Length]);
                    script.On(section, Role.Lead, 8, toast, fromBar: 4);
                    break;
                case SectionKind.Verse:
                    radio(level, section, turn);
                    script.On(section, Role.Lead, script.Pick(12, 3), toast);
                    script.On(section, Role.Bass, script.Pick(12, 8), egg);
                    break;
                case SectionKind.Build:
                    foreach (var (i, beat) in level.Hits(section, "x...............")) level.Dance(beat, DANCES[(i + turn) % DANCES.Length]);
                    script.On(section, Role.Lead, 6, toast);
                    break;
                case SectionKind.Drop:
                    radio(level, section, turn + 2);
                    Titles.Open(level, section, turn, Entrances.Thirds(Bodies.EggCup));
                    script.On(section, Role.Lead, script.Pick(8, 2), isHard ? twoSlices : toast, fromBar: 3);
                    if (isHard) script.On(section, Role.Bass, 8, toast, fromBar: 3);
                    if (turn % 2 == 0) eggs(level, section, turn / 2, isHard);
                    else script.On(section, Role.Bass, script.Pick(8, 6), egg, fromBar: 4);
                    break;
                case SectionKind.Break:
                    pan(level, section, isHard);
                    script.On(section, Role.Lead, 8, toast, fromBar: 2);
                    break;
                case SectionKind.Outro:
                    level.Dance(level.Start(section), FX_EQUALIZER_CLOSE);
                    break;
            }
        });
        // the last four slices at once
        for (var slice = 0; slice < 4; slice++) level.Piston(script.LastBar - 4, script.LastBar + 3, 150 + slice * 280, 724, -90, 150, 1, script.LastBar);
        return isHard ? script.End(rack) : script.End(toast, egg);
    }

    /// <summary>Out of a slot in the floor, and now and then out of the ceiling; high notes pop higher.</summary>
    static void toast(LevelSheet level, Stroke s)
    {
        var isFloor = s.Index % 3 != 2;
        level.Piston(s.Beat - s.Warn, s.Beat + 2, s.AnyX, isFloor ? 724 : -4, isFloor ? -90 : 90, 135 + s.Pitch * 60, 1, s.Beat);
    }

    /// <summary>Small ones boil over side by side.</summary>
    static readonly Attack egg = Entrances.Grown(Bodies.EggCup, 130, 2);

    static void twoSlices(LevelSheet level, Stroke s)
    {
        toast(level, s);
        toast(level, s with { Elsewhere = (s.Elsewhere + 0.3f) % 1 });
    }

    /// <summary>Two slices that nobody has ordered, as high as the room.</summary>
    static void rack(LevelSheet level, Stroke s)
    {
        for (var slice = 0; slice < 2; slice++)
            level.Piston(s.Beat - s.Warn, s.Beat + 2, Math.Clamp(s.AnyX, 90, 990) + slice * 200, 724, -90, 195, 1, s.Beat);
    }

    /// <summary>Along the table, from both ends by turns. Where it will fire is marked.</summary>
    static void eggs(LevelSheet level, Section section, int turn, bool isHard)
    {
        float start = level.Start(section), end = level.End(section);
        for (var side = 0; side < 2; side++)
        {
            var isLeft = side == 0;
            var (name, y) = ($"eggs{turn}{side}", isLeft ? 180 : 540);
            level.Cannon(start + 2, end - 2, name, isLeft ? -30 : LevelSheet.WIDTH + 30, y, isLeft ? 0 : 180, ENEMY_ROUND_SPIKES_12_ANIM);
            for (var beat = start + 8 + side * 6; beat < end - 4; beat += isHard ? 12 : 16)
            {
                // a little longer than the shot takes to come out
                level.Mark(beat + 0.25f, isLeft ? Side.LEFT : Side.RIGHT, y, 100, 4.25f);
                level.Tell(beat, name, "shoot");
            }
        }
    }

    /// <summary>A pan is turned in the middle of the table, and grows.</summary>
    static void pan(LevelSheet level, Section section, bool isHard)
    {
        float start = level.Start(section), end = level.End(section);
        level.Plus(start + 8, "pan", MID_X, MID_Y, isHard ? 220 : 180, 8);
        for (var beat = start + 12; beat < end - 4; beat += 8)
        {
            level.Tell(beat, "pan", "rotateAt_45");
            level.Tell(beat + 4, "pan", "expand");
        }
        level.Tell(end - 4, "pan", "fadeOut");
    }

    /// <summary>It only dances.</summary>
    static void radio(LevelSheet level, Section section, int turn)
    {
        var name = "radio" + level.Start(section);
        level.Equalizer(level.Start(section) - 2, level.End(section), name);
        level.Tell(level.Start(section), name, "ondulo_6");
        foreach (var (i, beat) in level.Hits(section, turn % 2 == 0 ? "....x.......x..." : "x.....x...x....."))
            level.Tell(beat, name, i % 4 == 3 ? "waveAt_20_80_2000" : "pulse_70");
    }
}
