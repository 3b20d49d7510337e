using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Six-Sided Sunday: a walk through a honeycomb. Some sides of its rooms are blades, and go round to the next side every few bars; with the bars one column
/// of rooms strikes. In the verses the camera walks on, and at the end the last rooms turn around whoever has got there.
/// </summary>
static class DavezezLevel
{
    const int SIDES = 6;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var last = score.Sections.Last(section => section.Kind == SectionKind.Drop);
        // nobody goes back from the last rooms
        var script = new Script(score, isHard, score.MsAt(last.FirstBar, 0));
        var level = script.Level;
        var place = "";
        level.Honeycomb(0.5f);
        level.Cells(12, 6);
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            if (section == last) level.LastRooms(start + 1, level.End(section) + 4, isHard ? 0.16f : 0.1f);
            else if (section.Kind == SectionKind.Verse) place = turn == 0 ? "ToRoom0" : "ToRoom2";
            else if (section.Kind == SectionKind.Break) place = "ToRoom3";
            // whoever starts again at a checkpoint must be sent, too
            if (place != "" && section.FirstBar < last.FirstBar) level.Travel(start + 0.1f, place);
            if (section.Bars >= 8) stragglers(level, start, place);
            switch (section.Kind)
            {
                case SectionKind.Verse:
                    rooms(level, section, turn == 0 || !isHard ? "x...............|................" : "x...............", 1);
                    if (isHard) turns(level, section, 8);
                    if (turn > 0) script.On(section, Role.Lead, script.Pick(16, 16), crumb);
                    break;
                case SectionKind.Build:
                    if (section.FirstBar > 0) turns(level, section, isHard ? 2 : 4);
                    script.On(section, Role.Bass, script.Pick(6, 4), side);
                    break;
                case SectionKind.Drop when section == last:
                    turns(level, section, 4);
                    // where the last rooms push whoever only stands
                    foreach (var bar in new[] { 4, 7 }) level.Beam(start + bar * score.BeatsPerBar, Side.UP, 560, 250);
                    script.On(section, Role.Lead, script.Pick(10, 7), side);
                    break;
                case SectionKind.Drop:
                    for (var beat = start + 12; beat < level.End(section); beat += 16) level.Stings(beat, turn % 2 == 0 ? 90 : 630);
                    turns(level, section, isHard ? 2 : 4);
                    if (isHard) rooms(level, section, "x...............|x.......x.......", 0, 3);
                    else rooms(level, section, "x...............|................", 0);
                    script.On(section, Role.Lead, script.Pick(8, 9), turn % 2 == 0 || !isHard ? side : crumb);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Lead, script.Pick(10, 8), nectar);
                    rooms(level, section, "x...............|................", 0);
                    break;
                case SectionKind.Outro:
                    // the last room opens, and everybody has to get into it
                    level.LastCell(start + 1);
                    script.On(section, Role.Lead, 8, side);
                    break;
            }
        });
        // the comb is cut in its three ways, and then once more
        for (var way = 0; way < SIDES / 2; way++) level.Hexagons(script.LastBar - 4, LevelSheet.WIDTH / 2, LevelSheet.HEIGHT / 2, way * 60, way == 1);
        for (var i = 0; i < SIDES / 2; i++) level.Beam(script.LastBar, Side.DOWN, 200 + i * 440, 300);
        return level;
    }

    static void rooms(LevelSheet level, Section section, string pattern, int fromBar, float warn = 4)
    {
        foreach (var (_, beat) in level.Hits(section, pattern, fromBar)) level.Rooms(beat, warn);
    }

    static void turns(LevelSheet level, Section section, int everyBars)
    {
        for (var bar = everyBars / 2; bar < section.Bars; bar += everyBars) level.Turn((section.FirstBar + bar) * level.Score.BeatsPerBar);
    }

    /// <summary>Whoever lets the camera push them is struck at that edge.</summary>
    static void stragglers(LevelSheet level, float start, string place)
    {
        foreach (var bar in new[] { 3, 6 }) level.Beam(start + bar * level.Score.BeatsPerBar, Side.UP, 36, 420);
        if (place == "ToRoom2") level.Beam(start + 4 * level.Score.BeatsPerBar, Side.RIGHT, 36, 420);
    }

    /// <summary>One of the three ways in which a comb can be cut.</summary>
    static void side(LevelSheet level, Stroke s)
    {
        if (s.Index % 3 == 0) level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.UP, s.X, s.Size(340), s.Warn);
        else level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, s.AnyY, s.Size(340), s.Warn);
    }

    static void nectar(LevelSheet level, Stroke s) => level.Nectar(s.Beat, s.AnyX, s.Y, s.Size(120), s.Size(230), s.Warn, 2);

    static void crumb(LevelSheet level, Stroke s) => level.Fly(s.Beat, s.IsEven, s.AnyY, 4.4f, 24);
}
