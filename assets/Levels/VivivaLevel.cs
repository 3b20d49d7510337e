using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Three Cheers for Spirals: a spiked circle in the middle of a party. It cheers three times, and each time throws a ring of balls; then something is drawn
/// in from far away, and it turns. Whatever wheels and rods there are go to it.
/// </summary>
static class VivivaLevel
{
    const string CIRCLE = "circle";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = Entrances.Runs(Bodies.Snail, isHard ? 380 : 300, 130) };
        var level = script.Level;
        level.Spikes(2, CIRCLE, MID_X, MID_Y);
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            switch (section.Kind)
            {
                case SectionKind.Verse:
                    level.Tell(start + 0.5f, CIRCLE, "stopMove");
                    spirals(level, section, isHard);
                    script.Keep(section);
                    script.On(section, Role.Lead, script.Pick(8, 5), spark);
                    break;
                case SectionKind.Build:
                    for (var beat = 4; beat < 16; beat += isHard ? 2 : 4) level.Charge(start + beat, CIRCLE);
                    break;
                case SectionKind.Drop:
                    level.Tell(start + 0.5f, CIRCLE, turn % 2 == 0 ? "move" : "moveFast");
                    cheers(level, section, isHard);
                    script.On(section, Role.Bass, script.Pick(16, 8), turn % 2 == 0 ? ray : spark);
                    break;
                case SectionKind.Break:
                    script.Keep(section);
                    level.Tell(start + 0.5f, CIRCLE, "stopMove");
                    for (var bar = 2; bar < section.Bars; bar += isHard ? 1 : 2) level.Charge(start + bar * 4, CIRCLE);
                    break;
            }
        });
        level.Tell(script.LastBar - 8, CIRCLE, "stopMove");
        for (var cheer = 0; cheer < 3; cheer++) level.Tell(script.LastBar - 4 + cheer, CIRCLE, "shoot");
        // so late that nobody falls after it has gone
        level.Tell(script.LastBar + 1.5f, CIRCLE, "fadeToDestroy");
        return script.End(ray, spark);
    }

    /// <summary>Three on the beat, every second bar; the bar between belongs to the turn.</summary>
    static void cheers(LevelSheet level, Section drop, bool isHard)
    {
        foreach (var (_, beat) in level.Hits(
            drop, isHard ? "x...x...x.......|x..............." : "x...x...x.......|................")) level.Tell(beat, CIRCLE, "shoot");
        for (var bar = 3; bar < drop.Bars; bar += 2) level.Charge(level.Start(drop) + bar * 4, CIRCLE);
    }

    /// <summary>Wheels and rods come in at the sides, and are drawn to the middle.</summary>
    static void spirals(LevelSheet level, Section verse, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(verse, isHard ? "x...............|x..............." : "x...............|................", fromBar: 1))
            if (i % 2 == 0) level.Wheel(beat, i % 4 == 0 ? 120 : LevelSheet.WIDTH - 120, 130 + i * 130 % 460, 7, 210, 36, i % 4 == 0 ? 0.9f : -0.9f, hold: 5);
            else
                level.Propeller(
                    beat, i % 4 == 1 ? 160 : LevelSheet.WIDTH - 160, MID_Y, i * 40, 6, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_2, 0.7f, hold: 5);
    }

    static void spark(LevelSheet level, Stroke s)
    {
        for (var i = -1; i <= 1; i++) level.Fly(s.Beat, s.IsEven, s.Y, 4 + s.Heat, 20, i * 15);
    }

    static void ray(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.Beam(s.Beat, Side.DOWN, s.AnyX, s.Size(200), s.Warn);
        else level.Beam(s.Beat, Side.RIGHT, s.AnyY, s.Size(200), s.Warn);
    }
}
