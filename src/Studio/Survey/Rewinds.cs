using System.Globalization;

namespace Qvx.Studio;

/// <summary>
/// Falls in every part of a song, and compares what follows the rewind with the first time: nothing strikes unannounced, what stood there stands there
/// again, and whoever comes back finds a way out. In each part everybody falls twice, as some things outlast a rewind as they were then: right after its
/// checkpoint, which somebody far to the right reaches early, and at its end.
/// </summary>
static class Rewinds
{
    /// <summary>Milliseconds before the next checkpoint. Heroes that begin on the left reach it a little later.</summary>
    const float LAST_FALL = 1500;
    const float HALF_A_STEP = 500f / Host.STEPS_A_SECOND;
    const int LONGEST = 60 * 1200, RIGHT_EDGE = 30;
    /// <summary>Cells of the view that something may be moved by, and how many more must differ for how many steps.</summary>
    const int SHAKE = 2, LEAST_CELLS = 4, LONG_MISSING = 300, LONG_NEW = 120;

    /// <summary>There the view travels on, or something large wanders and begins its way anew: only what there is must be the same, not where.</summary>
    static readonly HashSet<string> WANDERS =
        [nameof(ModelSoundTrackEnum.VIVIVA), nameof(ModelSoundTrackEnum.TRY_THIS), nameof(ModelSoundTrackEnum.DAVEZEZ),
            nameof(ModelSoundTrackEnum.LYCANTHROPY)];

    public static IEnumerable<string> Problems(ModelStoryCheckpoint level, bool isHard, StageRecord first) =>
        PlayAgain(level, isHard, first).SelectMany(part => Compare(first, part.Again, part.Checkpoint)).Distinct();

    /// <summary>Each part of the song as it is after a rewind.</summary>
    static IEnumerable<(StageRecord Again, float Checkpoint)> PlayAgain(ModelStoryCheckpoint level, bool isHard, StageRecord first)
    {
        using var host = new Host(new HostOptions { HasWindow = false, Width = Canvas.WIDTH, Height = Canvas.HEIGHT });
        var game = new PlayedLevel(host, level, isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL, 1, 1, true);
        var isOver = () => game.IsOver || game.Steps > LONGEST;
        while (!isOver() && game.MusicMs <= 0) step();
        // a level that leaves by itself gives its song back
        var song = level.metaSong;
        var from = 0f;
        foreach (var next in first.Checkpoints)
        {
            var part = play(() => game.MusicMs >= next - LAST_FALL);
            if (from > 0) yield return (part, from);
            if (!fall()) break;
            part = play(() => isReached(next));
            yield return (part, from);
            if (next == first.Checkpoints[^1] || !fall()) break;
            from = next;
        }
        VersionInfo.DEBUG_NoHitHero = false;

        StageRecord play(Func<bool> isDone)
        {
            var record = new StageRecord { Name = first.Name, Track = first.Track, Rating = first.Rating, IsBoss = first.IsBoss };
            CollisionCircleComponent.witness = record;
            while (!isOver() && !isDone())
            {
                record.BeginStep();
                step();
                record.EndStep(game.MusicMs);
            }
            CollisionCircleComponent.witness = null;
            record.MarkThrown(song);
            return record;
        }

        bool isReached(float checkpoint)
        {
            if (checkpoint == first.Checkpoints[^1]) return game.MusicMs >= checkpoint - ModelSpawnEnum.CHECKPOINT.getWarningDefault();
            if (CheckPoint.getCheckPoint() != null && GameScene.instance.heroManager.getFirst<Hero>() is { } hero)
                hero.px = CameraFlash.mainCamera.boundsFOV.right - RIGHT_EDGE;
            return ActorNormalLevelLogic.getNormalLevelLogic()?.logicCheckPoint.lastCheckPoint == (int)checkpoint;
        }

        // false where the song is over already
        bool fall()
        {
            if (isOver() || ActorNormalLevelLogic.getNormalLevelLogic() is not { } director) return false;
            director.logicRewindMusic.infiniteRewind = true;
            foreach (var hero in GameScene.instance.heroManager.actorList.OfType<Hero>().ToArray()) director.logicPlayers.heroDead(hero);
            var isRewinding = director.logicRewindMusic.isRewinding();
            while (!isOver() && director.logicRewindMusic.isRewinding()) step();
            return isRewinding;
        }

        void step()
        {
            VersionInfo.DEBUG_NoHitHero = true;
            // some attacks lie elsewhere in another room
            MyMath.setRoomSeed(first.Room);
            game.Step();
        }
    }

    /// <summary>What differs after a rewind to a checkpoint.</summary>
    public static IEnumerable<string> Compare(StageRecord first, StageRecord again, float checkpoint)
    {
        var back = string.Create(CultureInfo.InvariantCulture, $"after a fall back to {checkpoint / 1000:0.0} s ");
        var survey = new LevelSurvey(again);
        foreach (var kind in survey.Surprises().Where(surprise => surprise.Figure.FirstHurt >= HeroCooldown.REWIND).GroupBy(surprise => surprise.Figure.Kind))
            if (!SurveyCommand.SEEN_COMING.Contains(kind.Key))
                yield return $"{back}{kind.Count()} {kind.Key} strike without a warning, the first {after(kind.First().Figure.FirstHurt)}";
        if (survey.DeadEndFrom(LogicPlayers.BEGINS_AT, Canvas.HEIGHT / 2, HeroCooldown.REWIND) is { } end)
            yield return $"{back}whoever begins anew finds no way out on foot {after(end)}";

        Dictionary<int, (int Steps, int First)> missing = [], fresh = [];
        var there = 1;
        for (var step = HeroCooldown.REWIND; step < again.Steps - 1; step++)
        {
            while (there < first.Steps - 2 && first.MsAt(there) < again.MsAt(step) - HALF_A_STEP) there++;
            foreach (var figure in onlyHere(first, there, again, step)) note(missing, figure, step);
            foreach (var figure in onlyHere(again, step, first, there)) note(fresh, figure, step);
        }
        foreach (var (figure, found) in missing.Where(figure => figure.Value.Steps >= LONG_MISSING))
            yield return $"{back}{first.Figures[figure].Kind} is missing {after(found.First)}";
        foreach (var (figure, found) in fresh.Where(figure => figure.Value.Steps >= LONG_NEW))
            yield return $"{back}{again.Figures[figure].Kind} hurts where nothing did the first time, {after(found.First)}";

        string after(int step) => string.Create(CultureInfo.InvariantCulture, $"at {again.MsAt(step) / 1000:0.0} s");

        static void note(Dictionary<int, (int Steps, int First)> figures, int figure, int step) =>
            figures[figure] = figures.TryGetValue(figure, out var known) ? (known.Steps + 1, known.First) : (1, step);
    }

    static IEnumerable<int> onlyHere(StageRecord one, int step, StageRecord other, int otherStep)
    {
        var figures = one.OnlyHere(step, other, otherStep, SHAKE, LEAST_CELLS);
        return WANDERS.Contains(one.Track) ? figures.Where(figure => !other.Hurts(otherStep, one.Figures[figure].Kind)) : figures;
    }
}
