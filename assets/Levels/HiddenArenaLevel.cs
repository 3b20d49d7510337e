using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Behind the Curtain, Teeth: somebody fights in the dark. The verses are whispers, with teeth that leave a gap; in the drops a pinking wheel kicks across the
/// room, tumbles in, leaps up, and at the end of each throws all it has.
/// </summary>
static class HiddenArenaLevel
{
    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard);
        var level = script.Level;
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, uppercut, fromBar: 4);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(4, 3), Motifs.Teeth);
                    if (turn > 0) script.On(section, Role.Snare, script.Pick(24, 14), tumble);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Bass, script.Pick(4, 3), uppercut);
                    break;
                case SectionKind.Drop:
                    if (turn % 2 == 0) script.On(section, Role.Snare, script.Pick(11, 6), kick);
                    else script.On(section, Role.Snare, script.Pick(20, 10), tumble);
                    script.On(section, Role.Lead, script.Pick(8, 6), turn % 2 == 0 ? uppercut : Motifs.Teeth);
                    level.Fireball(level.End(section) - 4);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, script.Pick(20, 10), tumble);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 16, kick);
                    break;
            }
        });
        // the last word
        for (var i = 0; i < 3; i++) level.Uppercut(script.LastBar, 250 + i * 390);
        // whoever is new here meets the fast ones in the drops
        return isHard ? script.End(kick, uppercut, Motifs.Teeth) : script.End(uppercut, Motifs.Teeth);
    }

    static void kick(LevelSheet level, Stroke s) => level.Kick(s.Beat, Math.Clamp(s.AnyY, 90, 630), s.Warn + 1);
    static void tumble(LevelSheet level, Stroke s) => level.Tumble(s.Beat, 100 + s.Pitch * 300);
    static void uppercut(LevelSheet level, Stroke s) => level.Uppercut(s.Beat, Math.Clamp(s.AnyX, 150, LevelSheet.WIDTH - 150), s.Warn);
}
