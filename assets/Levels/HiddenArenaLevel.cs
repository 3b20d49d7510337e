using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Behind the Curtain, Teeth: somebody fights in the dark. The verses are whispers; the curtain moves, and what is behind it bites and leaves a
/// gap. In the drops a pinking wheel kicks across the room, tumbles in, leaps up, and at the end of each throws all it has.
/// </summary>
static class HiddenArenaLevel
{
    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = Entrances.Stands(Bodies.Curtain) };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 16, Titles.Curtain, fromBar: 2);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(16, 8), Titles.Bite);
                    script.On(section, Role.Bass, script.Pick(20, 16), Titles.Curtain);
                    if (turn > 0) script.On(section, Role.Snare, script.Pick(48, 40), tumble);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Bass, script.Pick(4, 3), uppercut);
                    break;
                case SectionKind.Drop:
                    Titles.Open(level, section, turn, Entrances.Thirds(Bodies.Curtain));
                    // on normal one thing at a time
                    if (turn % 2 == 0) script.On(section, Role.Snare, script.Pick(20, 20), kick, fromBar: 3);
                    else script.On(section, Role.Snare, script.Pick(40, 36), tumble, fromBar: 3);
                    if (isHard || turn % 2 != 0) script.On(section, Role.Lead, script.Pick(12, 10), turn % 3 == 2 ? uppercut : Titles.Bite, fromBar: 3);
                    level.Fireball(level.End(section) - 4);
                    // the curtain and the balls need all of the room
                    script.Keep(start - 4, start + 12);
                    script.Keep(level.End(section) - 8, level.End(section) + 4);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, 16, Titles.Curtain);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 16, kick);
                    break;
            }
        });
        // the last word
        for (var i = 0; i < 3; i++) level.Uppercut(script.LastBar, 250 + i * 390);
        // whoever is new here meets the fast ones in the drops
        return isHard ? script.End(kick, Titles.Bite) : script.End(Titles.Bite);
    }

    static void kick(LevelSheet level, Stroke s) => level.Kick(s.Beat, Math.Clamp(s.AnyY, 90, 630), s.Warn + 1);
    static void tumble(LevelSheet level, Stroke s) => level.Tumble(s.Beat, 100 + s.Pitch * 300);
    static void uppercut(LevelSheet level, Stroke s) => level.Uppercut(s.Beat, Math.Clamp(s.AnyX, 150, LevelSheet.WIDTH - 150), s.Warn);
}
