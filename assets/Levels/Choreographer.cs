namespace Qvx.Assets;

/// <summary>Writes the attacks of a song that nobody has written by hand: an idea for each section, more of them in its storms, none where it rests.</summary>
static class Choreographer
{
    delegate void Idea(LevelSheet level, Section section, float energy, Dice dice);

    static readonly Idea[]
        CALM = [Ideas.Stairs, Ideas.Pools, Ideas.Shoal, Ideas.Rain],
        STRONG = [Ideas.Jaws, Ideas.Thirds, Ideas.Hands, Ideas.Stairs, Ideas.Pools],
        BESIDE = [Ideas.Shoal, Ideas.Rain, Ideas.Ranks];

    /// <param name="strength">1 as it is meant; more for harder variants.</param>
    public static LevelSheet Write(Score score, int difficulty, float strength, double[] exactCheckpoints)
    {
        var level = new LevelSheet(score);
        var dice = new Dice(score.Name + " attacks");
        var last = -1;
        foreach (var section in score.Sections)
        {
            var energy = Math.Clamp(section.Energy * (0.55f + 0.11f * difficulty) * strength, 0.05f, 1);
            // the first bars belong to the ear, and the last ones to whoever has made it
            if (section.Kind == SectionKind.Outro || section == score.Sections[0] && section.Bars < 8) continue;
            var ideas = section.Kind is SectionKind.Drop or SectionKind.Build ? STRONG : CALM;
            var pick = dice.Next(ideas.Length);
            if (pick == last) pick = (pick + 1) % ideas.Length;
            last = pick;
            ideas[pick](level, section, energy, dice);
            if (energy > 0.62f && section.Kind == SectionKind.Drop) dice.Pick(BESIDE)(level, section, energy * 0.5f, dice);
        }
        Checkpoints(level, exactCheckpoints);
        return level;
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
