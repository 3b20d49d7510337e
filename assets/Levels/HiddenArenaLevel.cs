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
        var script = new Script(score, isHard) { Body = isHard ? Entrances.Stands(Bodies.Curtain) : stands };
        Attack curtain = isHard ? Titles.Curtain : peek, bite = isHard ? Titles.Bite : nibble;
        var level = script.Level;
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 16, curtain, fromBar: 2);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(24, 8), bite);
                    script.On(section, Role.Bass, script.Pick(32, 16), curtain);
                    if (isHard && turn > 0) script.On(section, Role.Snare, 40, tumble);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Bass, script.Pick(6, 3), uppercut);
                    break;
                case SectionKind.Drop:
                    Titles.Open(level, section, turn, isHard ? Entrances.Thirds(Bodies.Curtain) : thirds);
                    // on normal one thing at a time
                    if (turn % 2 == 0) script.On(section, Role.Snare, script.Pick(32, 20), isHard ? kick : slowKick, fromBar: 3);
                    else script.On(section, Role.Snare, script.Pick(80, 36), tumble, fromBar: 3);
                    if (isHard || turn % 2 != 0) script.On(section, Role.Lead, script.Pick(12, 10), turn % 3 == 2 ? uppercut : bite, fromBar: 3);
                    // all that it has, but not while the next curtain comes
                    if (!level.Score.Sections.Any(next => next.Kind == SectionKind.Drop && next.FirstBar == section.EndBar))
                        level.Fireball(level.End(section) - 4);
                    // the curtain and the balls need all of the room
                    script.Keep(start - 4, start + script.Pick(20, 12));
                    script.Keep(level.End(section) - 8, level.End(section) + 4);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, 16, curtain);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 16, isHard ? kick : bite);
                    break;
            }
        });
        // the last word
        for (var i = 0; i < 3; i++) level.Uppercut(script.LastBar, 250 + i * 390);
        // whoever is new here meets the fast ones in the drops
        return isHard ? script.End(kick, bite) : script.End(bite);
    }

    // on normal the curtain is smaller and ends above the floor, and it and the teeth are seen a second sooner

    static void stands(LevelSheet level, Stroke s) => small(level, s.Beat, s.Elsewhere * LevelSheet.WIDTH, s.Warn + 3);
    static void peek(LevelSheet level, Stroke s) => small(level, s.Beat, 130 + s.Elsewhere * (LevelSheet.WIDTH - 260), s.Warn + 3);
    static void nibble(LevelSheet level, Stroke s) => Titles.Bite(level, s with { Warn = s.Warn + 2 }, 420);

    /// <summary>One third of the room after another. Each stays closed for a moment, with time to walk before the next.</summary>
    static void thirds(LevelSheet level, Stroke s)
    {
        const int count = 3;
        var first = (int)(s.Elsewhere * count);
        for (var i = 0; i < count; i++)
            small(level, s.Beat + i * 2 * level.Score.BeatsPerBar, ((first + i) % count + 0.5f) * LevelSheet.WIDTH / count, s.Warn, hold: 3);
    }

    static void small(LevelSheet level, float beat, float x, float warn, float hold = 1)
    {
        const float size = 0.75f;
        level.Body(beat, Bodies.Curtain, x, LevelSheet.HEIGHT / 2 * size, Bodies.Curtain.Width * size, warn: warn, hold: hold);
    }

    static void kick(LevelSheet level, Stroke s) => level.Kick(s.Beat, Math.Clamp(s.AnyY, 90, 630), s.Warn + 1);
    static void slowKick(LevelSheet level, Stroke s) => kick(level, s with { Warn = s.Warn + 3 });
    static void tumble(LevelSheet level, Stroke s) => level.Tumble(s.Beat, 100 + s.Pitch * 300);
    static void uppercut(LevelSheet level, Stroke s) => level.Uppercut(s.Beat, Math.Clamp(s.AnyX, 150, LevelSheet.WIDTH - 150), s.Warn);
}
