/*
 * Builds the sheet for one song by giving a callback to the script, which runs it with a section
 * and a turn number. The section's kind picks the patterns: mirrored swarms and a weaver are
 * written straight to the level, while small and large bats go through the script on the lead and
 * bass roles. Both routes fill the same sheet, which is handed back once the script is ended.
 */
namespace Qvx.Assets;

/// <summary>
/// Bat Traffic Control: they come in pairs, each the other's picture, and swing wider and wider. One with headphones shows where nobody passes, and waves the
/// others through on their lanes; a larger one weaves between them all.
/// </summary>
static class CreaturesOfDuskLevel
{
    static readonly Attack small = Entrances.Small(Bodies.Bat, 150, 150);

    public static LevelSheet Write(Score score, bool isHard)
    {
        // whoever is new here has more time, and more room
        var large = isHard ? Entrances.Runs(Bodies.Bat, 400, 175) : Entrances.Runs(Bodies.Bat, 330, 130).Early(2);
        // The large attack has to exist before the script, as it is the script's body and is also
        // used by name in the verses, drops and breaks.
        var script = new Script(score, isHard) { Heat = isHard ? 4.2f : 1.2f, Body = large };
        var level = script.Level;
        script.Play((section, turn) =>
        {
            float start = level.Start(section), end = level.End(section);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 6, small, fromBar: 2);
                    pair(level, start + 16, end - 1, 9, 5);
                    break;
                case SectionKind.Verse:
                    // Later verses swing faster sideways: 6, then 8, then 10.
                    pair(level, start + 2, end - 1, 6 + turn * 2, 11);
                    script.On(section, Role.Lead, script.Pick(6, 12), small);
                    script.On(section, Role.Bass, 40, large);
                    if (isHard && turn > 0) level.Weaver(start + 8, end - 2, 1.5f, 1, 60, 4, start + 16, start + 24);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Lead, script.Pick(3, 5), small);
                    break;
                case SectionKind.Drop:
                    Titles.Open(level, section, turn, Titles.Control);
                    // Even turns bring the weaver, odd ones a pair whose first speed grows with
                    // the turn: 6 on turn 1, 8 on turn 3.
                    if (turn % 2 == 0) level.Weaver(start + 8, end - 2, isHard ? 2.4f : 1.5f, isHard ? 2.5f : 1, 60, 4, start + 16, start + 24);
                    else pair(level, start + 2, end - 1, 5 + turn, 9);
                    script.On(section, Role.Lead, script.Pick(5, 3), small, fromBar: 2);
                    // Only the second choice depends on the turn: 28 beside the weaver, 9 beside
                    // the pair.
                    script.On(section, Role.Bass, turn % 2 == 0 ? script.Pick(40, 28) : script.Pick(40, 9), large, fromBar: 3);
                    break;
                case SectionKind.Break:
                    pair(level, start + 2, end - 1, 4, 7, 2, 1);
                    script.On(section, Role.Lead, script.Pick(16, 30), large);
                    // one flies home behind everybody
                    for (var beat = start + 4; beat < end - 8; beat += 8) level.Shadow(beat, LevelSheet.WIDTH, 130 + beat % 3 * 200, 180, 4, 34);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 6, small);
                    break;
            }
        });
        return script.End(small);
    }

    static void pair(LevelSheet level, float beat, float until, float speedX, float speedY, float wide = 3, float high = 1.7f)
    {
        level.Swarm(beat, until, speedX, speedY, wide, high);
        // Same arguments as above, so both halves stay each other's picture; change one call and
        // the other must follow.
        level.MirrorX(() => level.Swarm(beat, until, speedX, speedY, wide, high));
    }
}
