namespace Qvx.Assets;

/// <summary>
/// Writes the attacks of a song from its plan. The motif shows itself once at the end of a long intro, owns the drops and has the last word; before each
/// drop everything rests for a moment.
/// </summary>
static class Choreographer
{
    const float REST_BARS = 0.75f;
    /// <summary>Before an entrance nothing else is sent for a bar, and for this long.</summary>
    const float ALONE_SECONDS = 1.3f;
    const int ENTRANCE_BARS = 2, VISIT_BARS = 4, HARD_VISIT_BARS = 2;

    public static LevelSheet Write(Score score, bool isHard, int lives)
    {
        var plan = Plans.Of(score.Name);
        if (!isHard) plan = plan.OnNormal();
        var level = new LevelSheet(score);
        checkpoints(level, plan.Entrance != null ? ENTRANCE_BARS + 1 : 0, []);
        var watchman = new Watchman(level, lives);
        var dice = new Dice(score.Name + " attacks");
        var isBoss = lives > Hero.HERO_NORMAL_DIFFICULTY_LIFE;
        var heat = isHard ? plan.HardHeat : plan.Heat;
        var alone = isHard ? plan.HardAlone ?? plan.Alone : plan.Alone;
        var aloneInDrops = isHard ? plan.HardInDrops ?? alone : alone;
        // where it is hot, and against a boss, one thing at a time is not enough
        var company = Math.Max(0, heat - 1) + (isBoss ? 0.5f : 0);
        if (company < 0.25f) company = 0;
        int drops = 0, visits = 0;
        foreach (var section in score.Sections)
        {
            var turn = dice.Next(60);
            // the body has the first bars of a drop for itself, and as many to announce itself
            var opens = plan.Entrance != null && section.Kind == SectionKind.Drop ? ENTRANCE_BARS + plan.Clears : 0;
            var isBeforeDrop = score.Sections.FirstOrDefault(next => next.FirstBar == section.EndBar)?.Kind == SectionKind.Drop;
            var rests = plan.Entrance != null && isBeforeDrop ? ENTRANCE_BARS + plan.Clears : 0;
            // on hard it may come once more, and again everything else makes way
            var isAgain = isHard && plan.ComesAgain && section.Kind == SectionKind.Drop;
            float returns = level.Start(section) + VISIT_BARS * score.BeatsPerBar, isOver = returns + opens * score.BeatsPerBar;
            void play(Idea idea, float share, float rest = 0, int fromBar = 0)
            {
                foreach (var stroke in new Passage(score, section, heat * share, Math.Max(rest, rests) * score.BeatsPerBar, turn).Strokes(idea))
                {
                    var makesWay = isAgain && stroke.Beat >= returns - score.BeatsPerBar && stroke.Beat < isOver;
                    if (stroke.Beat >= (section.FirstBar + fromBar) * score.BeatsPerBar && !makesWay) watchman.Place(idea.Strike, stroke);
                }
            }
            // the entrance, announced two bars before
            void enter(int index, float start)
            {
                watchman.Place(plan.Entrance!, new Stroke(index, start, 0.5f, 1, ENTRANCE_BARS * score.BeatsPerBar, 1, turn));
                watchman.Keep(start - Math.Max(score.BeatsPerBar, level.BeatsFor(ALONE_SECONDS)), start + opens * score.BeatsPerBar);
            }
            // the body alone, on the first beat of every fourth bar; in the drops of hard of every second
            void visit(int fromBar)
            {
                var isDrop = section.Kind == SectionKind.Drop;
                if ((isDrop ? aloneInDrops : alone) is not { } body) return;
                var apart = isHard && isDrop ? HARD_VISIT_BARS : VISIT_BARS;
                for (var bar = fromBar; bar < section.Bars - rests; bar += apart)
                    watchman.Place(body, new Stroke(visits++, level.Start(section) + bar * score.BeatsPerBar, 0.5f, 1, level.BeatsFor(1.5f), 1, turn));
            }
            switch (section.Kind)
            {
                case SectionKind.Intro when section == score.Sections[0]:
                    // the first bars belong to the ear
                    if (section.Bars >= 8) play(plan.Motif, 0.5f, 1, section.Bars / 2);
                    break;
                case SectionKind.Build:
                    play(plan.InBuilds, 1, REST_BARS);
                    break;
                case SectionKind.Drop:
                    if (plan.Entrance != null) enter(drops, level.Start(section));
                    if (isAgain) enter(drops + 1, returns);
                    else visit(VISIT_BARS);
                    play(drops++ >= 2 && plan.Second != null ? plan.Second : plan.Motif, 1, 0, opens);
                    if (company > 0) play(drops % 2 == 0 ? plan.Between : plan.InBuilds, company / heat, 0, opens);
                    break;
                case SectionKind.Break:
                    visit(0);
                    if (plan.Alone != null) break;
                    play(plan.Between, 0.4f);
                    play(Ideas.Turrets, 0.8f);
                    break;
                case SectionKind.Outro:
                    play(plan.Motif, 0.5f, 2);
                    lastBlow(level, plan);
                    break;
                default:
                    visit(0);
                    play(plan.Between, 0.45f);
                    if (company > 0.4f) play(plan.InBuilds, Math.Min(0.4f * company, plan.VerseHeat) / heat);
                    break;
            }
        }
        watchman.Walk(plan.Alone, plan.Motif.Strike, plan.Between.Strike, plan.InBuilds.Strike);
        return level;
    }

    /// <summary>The motif and its picture in the mirror, on the first beat of the last bar.</summary>
    static void lastBlow(LevelSheet level, Plan plan)
    {
        var stroke = new Stroke(0, (level.Score.Bars - 1) * level.Score.BeatsPerBar, 0.15f, 1, level.BeatsFor(1.6f), 1) { Elsewhere = 0.2f };
        plan.Motif.Strike(level, stroke);
        level.MirrorX(() => plan.Motif.Strike(level, stroke));
    }

    /// <summary>At the joints of the music, half a minute apart or more; the last one ends the song.</summary>
    public static void Checkpoints(LevelSheet level, params double[] exactly) => checkpoints(level, 0, exactly);

    // whoever comes back must still see what opens the drop announced
    static void checkpoints(LevelSheet level, int barsBeforeDrops, double[] exactly)
    {
        const double apart = 28_000, around = 12_000;
        var score = level.Score;
        double end = score.MsAt(score.Bars, 0), last = 0;
        var times = new List<double>(exactly);
        foreach (var section in score.Sections)
        {
            var start = score.MsAt(section.FirstBar - (section.Kind == SectionKind.Drop ? barsBeforeDrops : 0), 0);
            if (start - last < apart || end - start < apart * 0.7 || exactly.Any(time => Math.Abs(time - start) < around)) continue;
            times.Add(last = start);
        }
        times.Add(end);
        foreach (var time in times.Order()) level.CheckpointAt(time);
    }
}
