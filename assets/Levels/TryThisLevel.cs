/*
 * Turns the sections of a score into attacks on a table of holes. Write hands Script a callback
 * that runs for the sections: openings, mills and wipes are placed there by hand, while knife,
 * fork and crumb answer the strokes of the notes. A string captured by the callback carries the
 * table's place from one section to the next. After the sections everything opens once more and
 * the table fades.
 */
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Black Hole Tasting Menu: a long table. Holes wander over its plates; with each course half of them open, before a drop all of them. Between the courses
/// the cutlery is passed along, and crumbs fly.
/// </summary>
static class TryThisLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard) { Body = Entrances.Runs(Bodies.Cloche, 340, 170) };
        var level = script.Level;
        var place = "";
        level.Table(0.5f);
        level.LayTable(1);
        script.Play((section, turn) =>
        {
            // Only a verse sets the place, so the sections after it serve the same one again until
            // the next verse. On turn 0 it is empty, and nothing is served.
            float start = level.Start(section), end = level.End(section);
            if (section.Kind == SectionKind.Verse) place = turn < 1 ? "" : turn < 2 ? "ToRoom1" : "ToRoom2Slow";
            if (place != "") level.Serve(start + 0.1f, place);
            switch (section.Kind)
            {
                case SectionKind.Verse:
                    courses(
                        level, section,
                        isHard ? "x...............|x...............|................" : "x...............|................|................", 1);
                    script.On(section, Role.Lead, script.Pick(14, 12), knife);
                    break;
                case SectionKind.Build:
                    script.On(section, Role.Bass, script.Pick(8, 5), fork);
                    // It opens on the beat where the build ends, so the warning runs while the
                    // build still plays.
                    level.Open(level.End(section), isAll: true, warn: 6, hold: 1.5f);
                    break;
                case SectionKind.Drop:
                    courses(level, section, isHard ? "........x......." : "........x.......|................|................", 0);
                    script.On(section, Role.Lead, script.Pick(10, 8), turn % 2 == 0 ? knife : fork);
                    script.On(section, Role.Snare, script.Pick(8, 6), crumb);
                    level.Mill(start + 18, turn % 2 == 0 ? Side.LEFT : Side.RIGHT, 360, 6);
                    if (isHard) level.Mill(end - 2, Side.UP, 640, 6);
                    // On even turns the lower edge is swept first and the upper one 16 beats
                    // later; on odd turns the other way round.
                    wipe(level, start + 8, turn % 2 == 0);
                    wipe(level, start + 24, turn % 2 == 1);
                    break;
                case SectionKind.Break:
                    // A little later than the place served above, so that this one comes last.
                    level.Serve(start + 0.2f, "playLastRoomIntro");
                    taste(level, start, end, turn);
                    script.On(section, Role.Lead, 6, crumb);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 6, crumb);
                    break;
            }
        });
        // the bill
        level.Open(script.LastBar, isAll: true, warn: 6, hold: 2);
        level.Serve(script.LastBar + 2, "fadeOut");
        return script.End(knife, fork);
    }

    /// <summary>One that nobody has ordered wanders by itself.</summary>
    static void taste(LevelSheet level, float start, float end, int turn)
    {
        var name = "taste" + turn;
        level.Taste(start + 2, name, MID_X, MID_Y, 240, 300, 160);
        // In a break of 32 beats it opens at 10, 18 and 26; the bound leaves more than 2 beats
        // before it fades at the end.
        for (var beat = start + 10; beat < end - 2; beat += 8) level.Open(beat, true, 4, 2, name);
        level.Tell(end, name, "fadeOut");
    }

    static void courses(LevelSheet level, Section section, string pattern, int fromBar)
    {
        // Four signs make a beat: an x in the ninth place opens two beats into its bar.
        foreach (var (_, beat) in level.Hits(section, pattern, fromBar)) level.Open(beat, warn: 6);
    }

    /// <summary>Nobody hides at the edge of the table.</summary>
    static void wipe(LevelSheet level, float beat, bool isBelow) => level.Beam(beat, Side.RIGHT, isBelow ? LevelSheet.HEIGHT - 36 : 36, 480);

    /// <summary>One broad blade, where the note is.</summary>
    static void knife(LevelSheet level, Stroke s) => level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, Math.Clamp(s.Y, 60, 660), s.Size(400), s.Warn, 1);

    /// <summary>Three prongs from above, with room between them.</summary>
    static void fork(LevelSheet level, Stroke s)
    {
        // Leaves room for the outer prongs, 130 to each side: a stroke at 50 moves to 170, with
        // prongs at 40, 170 and 300.
        var x = Math.Clamp(s.AnyX, 170, LevelSheet.WIDTH - 170);
        for (var prong = -1; prong <= 1; prong++) level.Beam(s.Beat, Side.DOWN, x + prong * 130, s.Size(200), s.Warn);
    }

    static void crumb(LevelSheet level, Stroke s) => level.Fly(s.Beat, s.IsEven, s.AnyY, 4 + s.Heat, 24);
}
