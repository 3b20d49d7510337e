using System.Globalization;

namespace Qvx.Studio;

/// <summary>Plays levels and says what is wrong with them; in several processes, because the game is one to each.</summary>
static class SurveyCommand
{
    /// <summary>Before each problem, so that it stands out from what the game tells.</summary>
    public const string PROBLEM = "! ";
    /// <summary>There the only way out is a dash, now and then.</summary>
    const string TEACHES_DASH = nameof(ModelSoundTrackEnum.CORRUPTED);

    /// <summary>What bubbles up, comes in from the edge or parts from something larger.</summary>
    public static readonly HashSet<string> SEEN_COMING =
        [nameof(ModelFlashAnimationEnum.FX_QOL_BUBBLE), nameof(QOL_BombGolem), nameof(CODSoloTrail), nameof(TryThisGrenade), nameof(VivivaCircle),
            nameof(Bomb), nameof(RingShrink), nameof(RedAmmo)];

    public static int run(string[] args)
    {
        GameStatics.init();
        bool onlyProblems = args.Contains("--problems");
        int part = args.number("--part", 0), parts = args.number("--parts", 1), at = 0;
        foreach (var level in LevelNames.Pick(args.names()))
            foreach (var isHard in new[] { false, true })
            {
                if (at++ % parts != part) continue;
                var survey = new LevelSurvey(StageRecord.Play(level, isHard));
                if (!onlyProblems) Console.WriteLine(figures(survey));
                if (!onlyProblems) tellLeaps(survey);
                if (!onlyProblems) tellUnheard(survey.Stage);
                if (!onlyProblems) tellCalmParts(survey);
                if (args.Contains("--places")) tellPlaces(survey);
                foreach (var problem in Problems(survey)) Console.WriteLine($"{PROBLEM}{survey.Stage.Name}: {problem}");
                if (IdleFriends.Win(level, isHard)) Console.WriteLine($"{PROBLEM}{survey.Stage.Name}: four friends who touch nothing win");
                foreach (var problem in Rewinds.Problems(level, isHard, survey.Stage)) Console.WriteLine($"{PROBLEM}{survey.Stage.Name}: {problem}");
            }
        return 0;
    }

    /// <summary>For whoever works on a fight. What a body shows before it moves, its art alone tells, so this is no problem by itself.</summary>
    static void tellLeaps(LevelSurvey survey)
    {
        foreach (var kind in survey.Leaps().GroupBy(leap => leap.Figure.Kind))
            Console.WriteLine($"  {kind.Key} is suddenly where no mark lies: " + string.Join(", ", kind.Select(leap =>
                string.Create(CultureInfo.InvariantCulture, $"{survey.Stage.MsAt(leap.Step) / 1000:0.0} s"))));
    }

    /// <summary>For whoever wants nobody to win by standing still: how often each place of the view is hit between two checkpoints.</summary>
    static void tellPlaces(LevelSurvey survey)
    {
        const int apart = 8;
        Console.WriteLine("  standing still wins at " + string.Join(" ", survey.Camps().Places));
        foreach (var (from, to, hits) in survey.HitsOfPlaces(apart))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {from / 1000:0} to {to / 1000:0} s"));
            foreach (var row in hits) Console.WriteLine("    " + string.Join(" ", row.Select(count => $"{count,2}")));
        }
    }

    static string figures(LevelSurvey survey)
    {
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{survey.Stage.Name,-28} {survey.Stage.Steps / 60} s, hurts in {survey.MeanDanger:0.0%}, "
                + $"stand still: {survey.Camps().FewestHits} hits, flashes {survey.Flashes().Most}, {offBeat(survey.Stage):0%} of strikes off the beat, "
                + $"{onNoNote(survey.Stage):0%} on no note");
    }

    /// <summary>A verse or a break in which more of the room hurts than in the drops on average, by eighths of the song.</summary>
    static void tellCalmParts(LevelSurvey survey)
    {
        const int parts = 8;
        var stage = survey.Stage;
        var score = Qvx.Assets.ScoreBook.Score(stage.Track);
        var eighths = Enumerable.Range(0, parts).Select(part =>
        {
            int from = stage.Steps * part / parts, to = stage.Steps * (part + 1) / parts;
            var kind = Enumerable.Range(from, to - from).GroupBy(step => kindAt(score, stage.MsAt(step))).MaxBy(group => group.Count())!.Key;
            // an eighth may hold the end of a drop, too
            var own = Enumerable.Range(from, to - from).Where(step => kindAt(score, stage.MsAt(step)) == kind);
            return (Kind: kind, From: stage.MsAt(from) / 1000, Danger: own.Average(step => survey.MeanDangerIn(step, step + 1)));
        }).ToArray();
        var drops = eighths.Where(part => part.Kind == Engine.SectionKind.Drop).Select(part => part.Danger).DefaultIfEmpty(1).Average();
        var calm = eighths.Where(part => part.Kind is Engine.SectionKind.Verse or Engine.SectionKind.Break && part.Danger > drops).ToArray();
        if (calm.Length == 0) return;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  more dangerous than the drops ({drops:0.0%}): ")
            + string.Join(", ", calm.Select(part => string.Create(
                CultureInfo.InvariantCulture,
                $"the {part.Kind.ToString().ToLowerInvariant()} from {part.From:0} s on ({part.Danger:0.0%})"))));
    }

    static Engine.SectionKind kindAt(Engine.Score score, float ms) =>
        (Array.FindLast(score.Sections, section => score.MsAt(section.FirstBar, 0) <= ms) ?? score.Sections[0]).Kind;

    /// <summary>Of the moments at which something that the song has sent begins to hurt: 3 % are wanted at most.</summary>
    static float onNoNote(StageRecord stage)
    {
        var strikes = strikesOf(stage).Select(strike => (strike.Ms, strike.IsHeard)).Distinct().ToArray();
        return strikes.Length == 0 ? 0 : strikes.Count(strike => !strike.IsHeard) / (float)strikes.Length;
    }

    static void tellUnheard(StageRecord stage)
    {
        foreach (var kind in strikesOf(stage).Where(strike => !strike.IsHeard).GroupBy(strike => strike.Kind))
            Console.WriteLine($"  {kind.Key} strikes on no note: " + string.Join(", ", kind.Select(strike => strike.Ms).Distinct().Select(ms =>
                string.Create(CultureInfo.InvariantCulture, $"{ms / 1000:0.0} s"))));
    }

    /// <summary>A slab of pavement is solid while it cracks, and bursts on its note; a wall slams in on its note, and hurts once it is there.</summary>
    static float struckAt(StageRecord stage, StageFigure figure)
    {
        const int cracks = 40;
        return figure.Kind switch
        {
            nameof(Zub_BlockDestroy) => stage.MsAt(Math.Min(stage.Steps - 1, figure.FirstHurt + cracks)),
            nameof(Wall) => figure.Entry!.getTimeline().time(),
            _ => stage.MsAt(figure.FirstHurt),
        };
    }

    static IEnumerable<(string Kind, float Ms, bool IsHeard)> strikesOf(StageRecord stage)
    {
        const float near = 50;
        var score = Qvx.Assets.ScoreBook.Score(stage.Track);
        var notes = score.Beats(Enum.GetValues<Engine.Role>()).Select(beat => score.MsAt(beat)).ToArray();
        foreach (var figure in stage.Figures)
            if (figure.Entry?.modelSpawn.isNull == false && figure.Entry.getTimeline().hasWarningTime() && figure.LastHurt >= 0
                && struckAt(stage, figure) is var ms)
                yield return (figure.Kind, ms, notes.Any(note => Math.Abs(note - ms) < near));
    }

    /// <summary>Of the moments at which something strikes; a quarter is wanted.</summary>
    static float offBeat(StageRecord stage)
    {
        var score = Qvx.Assets.ScoreBook.Score(stage.Track);
        var beats = Enumerable.Range(0, score.Bars * score.BeatsPerBar + 1).Select(beat => (float)Math.Round(score.MsAt(beat))).ToHashSet();
        var strikes = stage.Figures.Where(figure => figure.Entry?.modelSpawn.isNull == false && figure.LastHurt >= 0)
            .Select(figure => figure.Entry!.getTimeline().time()).Distinct().ToArray();
        return strikes.Length == 0 ? 0 : strikes.Count(time => !beats.Contains(time)) / (float)strikes.Length;
    }

    public static IEnumerable<string> Problems(LevelSurvey survey)
    {
        var stage = survey.Stage;
        foreach (var kind in survey.Surprises().GroupBy(surprise => surprise.Figure.Kind))
        {
            if (SEEN_COMING.Contains(kind.Key)) continue;
            var first = kind.First();
            yield return $"{kind.Count()} {kind.Key} strike without a warning, the first at {time(first.Figure.FirstHurt)} after {first.Steps} steps";
        }
        foreach (var (bundle, ms) in stage.LoadedLate)
            yield return string.Create(CultureInfo.InvariantCulture, $"{bundle} is loaded at {ms / 1000:0.0} s, in the middle of the song");
        if (!stage.Name.StartsWith(TEACHES_DASH, StringComparison.Ordinal) && survey.DeadEnds() is { Count: > 0 } dead)
            yield return "no way out on foot at " + string.Join(", ", dead.Select(time).Distinct().Take(8));
        if (survey.Crowds().Select(time).ToArray() is { Length: > 0 } crowds)
            yield return "for more than a second hardly a place is free of marks: " + string.Join(", ", crowds);
        if (survey.Camps().Places is { Count: > 0 } camps)
            yield return $"standing still wins at {camps.Count} places, such as {camps[camps.Count / 2]}";
        if (survey.Flashes() is { Most: > LevelSurvey.MOST_FLASHES } flashes) yield return $"{flashes.Most} flashes within a second at {time(flashes.Step)}";

        string time(int step) => string.Create(CultureInfo.InvariantCulture, $"{stage.MsAt(step) / 1000:0.0} s");
    }
}
