namespace Qvx.Assets;

/// <summary>Writes the attacks of a song that nobody has written by hand: an idea for each section, more of them in its storms, none where it rests.</summary>
static class Choreographer
{
    delegate void Idea(LevelSheet level, Section section, float energy, Dice dice);

    static readonly Idea[]
        CALM = [Ideas.Stairs, Ideas.Pools, Ideas.Shoal, Ideas.Rain, Ideas.Turrets, Ideas.Lighthouses, Ideas.Bloom],
        STRONG = [Ideas.Jaws, Ideas.Thirds, Ideas.Hands, Ideas.Keyhole, Ideas.Columns, Ideas.Lighthouses, Ideas.Crossing, Ideas.Bloom],
        BESIDE = [Ideas.Shoal, Ideas.Rain, Ideas.Ranks];

    /// <param name="strength">1 as it is meant; more for harder variants.</param>
    public static LevelSheet Write(Score score, int difficulty, float strength, double[] exactCheckpoints)
    {
        var level = new LevelSheet(score);
        var dice = new Dice(score.Name + " attacks");
        // a song goes through the ideas in an order of its own, so that neighbours and songs differ
        Queue<Idea> calm = shuffled(CALM, dice), strong = shuffled(STRONG, dice);
        foreach (var section in score.Sections)
        {
            var energy = Math.Clamp(section.Energy * (0.55f + 0.11f * difficulty) * strength, 0.05f, 1);
            // the first bars belong to the ear, and the last ones to whoever has made it
            if (section.Kind == SectionKind.Outro || section == score.Sections[0] && section.Bars < 8) continue;
            var ideas = section.Kind is SectionKind.Drop or SectionKind.Build ? strong : calm;
            var idea = ideas.Dequeue();
            ideas.Enqueue(idea);
            idea(level, section, energy, dice);
            if (energy > 0.62f && section.Kind == SectionKind.Drop) dice.Pick(BESIDE)(level, section, energy * 0.5f, dice);
        }
        Checkpoints(level, exactCheckpoints);
        return level;
    }

    static Queue<Idea> shuffled(Idea[] ideas, Dice dice)
    {
        var order = ideas.ToArray();
        for (var i = order.Length - 1; i > 0; i--)
        {
            var other = dice.Next(i + 1);
            (order[i], order[other]) = (order[other], order[i]);
        }
        return new Queue<Idea>(order);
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
