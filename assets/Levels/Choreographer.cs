namespace Qvx.Assets;

/// <summary>
/// Writes the attacks of a song from its plan. The motif says itself once at the end of a long intro, owns the drops and has the last word; before each
/// drop everything rests for a moment.
/// </summary>
static class Choreographer
{
    const float REST_BARS = 0.75f;

    public static LevelSheet Write(Score score, bool isHard, double[] exactCheckpoints)
    {
        var plan = Plans.Of(score.Name);
        var level = new LevelSheet(score);
        var dice = new Dice(score.Name + " attacks");
        var heat = isHard ? plan.HardHeat : plan.Heat;
        var drops = 0;
        foreach (var section in score.Sections)
        {
            Passage passage(float share, float rest = 0) => new(score, section, heat * share, rest * score.BeatsPerBar, dice);
            switch (section.Kind)
            {
                case SectionKind.Intro when section == score.Sections[0]:
                    // the first bars belong to the ear
                    if (section.Bars >= 8) play(level, plan.Motif, plan, passage(0.5f, 1), section.FirstBar + section.Bars / 2);
                    break;
                case SectionKind.Build:
                    plan.InBuilds(level, passage(1, REST_BARS));
                    break;
                case SectionKind.Drop:
                    play(level, drops >= 2 && plan.Second != null ? plan.Second : plan.Motif, plan, passage(1), 0);
                    drops++;
                    break;
                case SectionKind.Break:
                    Ideas.Turrets(level, passage(0.8f));
                    plan.Between(level, passage(0.6f));
                    break;
                case SectionKind.Outro:
                    play(level, plan.Motif, plan, passage(0.5f, 2), 0);
                    lastBlow(level, plan, passage(1));
                    break;
                default:
                    plan.Between(level, passage(0.85f));
                    break;
            }
        }
        Checkpoints(level, exactCheckpoints);
        return level;
    }

    static void play(LevelSheet level, Motif motif, Plan plan, Passage passage, int fromBar)
    {
        foreach (var stroke in passage.Strokes(plan.Plays, plan.Apart))
            if (stroke.Beat >= fromBar * level.Score.BeatsPerBar)
                motif(level, stroke);
    }

    /// <summary>The motif and its picture in the mirror, on the first beat of the last bar.</summary>
    static void lastBlow(LevelSheet level, Plan plan, Passage passage)
    {
        var beat = passage.End - level.Score.BeatsPerBar;
        var stroke = new Stroke(0, beat, 0.15f, 1, level.BeatsFor(1.6f), 1);
        plan.Motif(level, stroke);
        level.MirrorX(() => plan.Motif(level, stroke with { Pitch = 0.85f }));
    }

    /// <summary>At the joints of the music, half a minute apart or more; the last one ends the song.</summary>
    public static void Checkpoints(LevelSheet level, params double[] exactly)
    {
        const double apart = 28_000, around = 12_000;
        var score = level.Score;
        double end = score.MsAt(score.Bars, 0), last = 0;
        var times = new List<double>(exactly);
        foreach (var section in score.Sections)
        {
            var start = score.MsAt(section.FirstBar, 0);
            if (start - last < apart || end - start < apart * 0.7 || exactly.Any(time => Math.Abs(time - start) < around)) continue;
            times.Add(last = start);
        }
        times.Add(end);
        foreach (var time in times.Order()) level.CheckpointAt(time);
    }
}
