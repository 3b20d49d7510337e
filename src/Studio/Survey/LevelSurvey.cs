namespace Qvx.Studio;

/// <summary>
/// Judges a recorded level: whether everything warns, whether there is always a way out on foot, whether one can stand still and win,
/// and whether it flashes too much.
/// </summary>
sealed class LevelSurvey
{
    public const int SHORTEST_WARNING = 24, MOST_FLASHES = 3;
    const float LARGE_FLASH = 0.25f;
    /// <summary>So many cells are taken from each side, so whatever is narrower than 60 does not count as room.</summary>
    const int NARROW = 2;

    readonly StageRecord stage;
    readonly RoomCells[] danger;

    public LevelSurvey(StageRecord stage)
    {
        this.stage = stage;
        danger = new RoomCells[stage.Steps];
        var last = new RoomCells();
        for (var step = 0; step < stage.Steps; step++)
        {
            var now = new RoomCells();
            foreach (ref readonly var shape in stage.At(step)) now.Add(shape);
            // some attack every second step only
            danger[step] = new RoomCells();
            danger[step].Set(now);
            danger[step].Add(last);
            last = now;
        }
    }

    public StageRecord Stage => stage;
    public float MeanDanger => MeanDangerIn(0, stage.Steps);
    public float MeanDangerIn(int from, int to) =>
        to <= from ? 0 : (float)danger[from..to].Average(cells => cells.Count() / (double)(RoomCells.COLUMNS * RoomCells.ROWS));

    /// <summary>Whatever strikes sooner after it showed than somebody can react, unless it comes out of something that hurts already.</summary>
    public IEnumerable<(StageFigure Figure, int Steps)> Surprises()
    {
        for (var i = 0; i < stage.Figures.Count; i++)
        {
            var figure = stage.Figures[i];
            if (!figure.IsThrown && figure.FirstHurt < stage.Steps && figure.FirstHurt - figure.Shown < SHORTEST_WARNING
                && goesOn(i) && !comesOutOfDanger(i))
                yield return (figure, figure.FirstHurt - figure.Shown);
        }
    }

    // a blink of a step or two hits nobody who is not in it already
    bool goesOn(int index)
    {
        const int moments = 6, least = 3;
        var count = 0;
        for (var step = stage.Figures[index].FirstHurt; step < Math.Min(stage.Steps, stage.Figures[index].FirstHurt + moments); step++)
            foreach (ref readonly var shape in stage.At(step))
                if (shape.Figure == index)
                {
                    count++;
                    break;
                }
        return count >= least;
    }

    bool comesOutOfDanger(int index)
    {
        var step = stage.Figures[index].FirstHurt;
        var place = new RoomCells();
        foreach (ref readonly var shape in stage.At(step))
            if (shape.Figure == index)
                place.Add(shape);
        place.Keep(RoomCells.Whole());
        var all = place.Count();
        for (var before = Math.Max(0, step - 2); before <= step; before++)
            foreach (ref readonly var shape in stage.At(before))
                if (step - stage.Figures[shape.Figure].Shown >= SHORTEST_WARNING)
                {
                    var other = new RoomCells();
                    other.Add(shape);
                    other.Grow(true);
                    place.Remove(other);
                }
        return place.Count() * 2 <= all;
    }

    /// <summary>A body that moves to where nothing hurt a quarter of a second ago, faster than one can walk away, and where no mark lies.</summary>
    public IEnumerable<(StageFigure Figure, int Step)> Leaps()
    {
        const int before = 15, reach = 9, recent = 36, least = 150, body = 300;
        var marked = new int[stage.Figures.Count];
        Array.Fill(marked, -1000);
        RoomCells whole = RoomCells.Whole(), fresh = new(), near = new(), own = new();
        for (var step = before; step < stage.Steps; step++)
        {
            fresh.Set(danger[step]);
            fresh.Keep(whole);
            fresh.Remove(danger[step - before]);
            if (fresh.Count() < least) continue;
            near.Set(danger[step - before]);
            for (var i = 0; i < reach; i++) near.Grow(i % 2 == 0);
            fresh.Remove(near);
            if (fresh.Count() < least) continue;
            near.Clear();
            for (var i = Math.Max(0, step - recent); i < step; i += 3)
                foreach (ref readonly var mark in stage.MarksAt(i)) near.Add(mark);
            fresh.Remove(near);
            if (fresh.Count() < least) continue;
            foreach (var group in ofFigures(step))
            {
                var figure = stage.Figures[group.Key];
                // its first strike is judged by how long it was seen, and what is gone soon, too
                if (step - figure.FirstHurt < before || figure.LastHurt - figure.FirstHurt < body) continue;
                own.Clear();
                foreach (var shape in group) own.Add(shape);
                own.Keep(fresh);
                if (own.Count() >= least && step - marked[group.Key] > before) yield return (figure, step);
                if (own.Count() >= least) marked[group.Key] = step;
            }
        }
    }

    IEnumerable<IGrouping<int, HurtingShape>> ofFigures(int step) => stage.At(step).ToArray().GroupBy(shape => shape.Figure);

    /// <summary>Since when, for more than a second, hardly a place is free of marks and of what hurts: whoever reads them has nowhere to go.</summary>
    public IEnumerable<int> Crowds()
    {
        const float least = 0.1f;
        var announced = announcements();
        RoomCells whole = RoomCells.Whole(), taken = new(), free = new();
        var since = 0;
        for (var step = 0; step < stage.Steps; step++)
        {
            taken.Set(danger[step]);
            foreach (ref readonly var mark in stage.MarksAt(step)) taken.Add(mark);
            foreach (var (figure, from, place) in announced)
                if (step >= from && step < figure.FirstHurt)
                    taken.Add(place);
            free.Fill();
            free.Remove(taken);
            for (var i = 0; i < NARROW; i++) free.Shrink();
            for (var i = 0; i < NARROW; i++) free.Grow(true);
            free.Keep(whole);
            if (free.Count() >= least * RoomCells.Places) since = step + 1;
            else if (step - since == Host.STEPS_A_SECOND) yield return since;
        }
    }

    /// <summary>What each warned attack hits first, and since when one sees that.</summary>
    List<(StageFigure Figure, int From, RoomCells Place)> announcements()
    {
        const int first = 6;
        var all = new List<(StageFigure, int, RoomCells Place)>();
        var known = new Dictionary<int, int>();
        for (var step = 0; step < stage.Steps; step++)
            foreach (ref readonly var shape in stage.At(step))
            {
                var figure = stage.Figures[shape.Figure];
                if (step >= figure.FirstHurt + first || figure.Entry?.getTimeline() is not { } entry || !entry.hasWarningTime()) continue;
                if (known.TryAdd(shape.Figure, all.Count))
                    all.Add((figure, Math.Max(figure.Shown, step - (int)((stage.MsAt(step) - entry.timeWithWarning()) * Host.STEPS_A_SECOND / 1000)), new()));
                all[known[shape.Figure]].Place.Add(shape);
            }
        return all;
    }

    /// <summary>Steps at which nobody who only walks can be unhurt.</summary>
    public List<int> DeadEnds()
    {
        RoomCells whole = RoomCells.Whole(), alive = RoomCells.Whole();
        var steps = new List<int>();
        for (var step = 0; step < stage.Steps; step++)
        {
            if (step % 2 == 0) alive.Grow(step / 2 % 2 == 0);
            alive.Keep(whole);
            alive.Remove(danger[step]);
            if (alive.Count() > 0) continue;
            steps.Add(step);
            alive.Set(whole);
        }
        return steps;
    }

    /// <summary>The step at which nobody who walks on from this place can be unhurt, if there is one soon; for so many steps nothing hurts.</summary>
    public int? DeadEndFrom(int x, int y, int safe)
    {
        const int soon = 600;
        RoomCells whole = RoomCells.Whole(), alive = new();
        alive.Add(HurtingShape.Disc(0, x, y, RoomCells.CELL, 0, 0));
        for (var step = 0; step < Math.Min(stage.Steps, soon); step++)
        {
            if (step % 2 == 0) alive.Grow(step / 2 % 2 == 0);
            alive.Keep(whole);
            if (step >= safe) alive.Remove(danger[step]);
            if (alive.Count() == 0) return step;
        }
        return null;
    }

    /// <summary>Where somebody can stand and win, in places of the view; the fewest hits that a place gets, too.</summary>
    public (List<(int X, int Y)> Places, int FewestHits) Camps()
    {
        var places = new List<(int, int)>();
        int lives = stage.IsBoss ? Hero.HERO_BOSS_NORMAL_DIFFICULTY_LIFE : Hero.HERO_NORMAL_DIFFICULTY_LIFE, fewest = int.MaxValue;
        for (var y = 3; y < RoomCells.ROWS - 2; y += 2)
            for (var x = 3; x < RoomCells.COLUMNS - 2; x += 2)
            {
                var hits = hitsOf(x, y, lives, out var hasWon);
                fewest = Math.Min(fewest, hits);
                if (hasWon) places.Add((x * RoomCells.CELL, y * RoomCells.CELL));
            }
        return (places, fewest);
    }

    /// <summary>Of somebody who has lives enough, in rows of places so many cells apart.</summary>
    public IEnumerable<(float From, float To, int[][] Hits)> HitsOfPlaces(int apart)
    {
        var from = 0f;
        foreach (var to in stage.Checkpoints)
        {
            var steps = Enumerable.Range(0, stage.Steps).Where(step => stage.MsAt(step) >= from && stage.MsAt(step) < to).ToArray();
            yield return (from, to, [.. Enumerable.Range(0, RoomCells.ROWS / apart).Select(row =>
                Enumerable.Range(0, RoomCells.COLUMNS / apart).Select(column => count(column * apart + apart / 2, row * apart + apart / 2, steps)).ToArray())]);
            from = to;
        }

        int count(int x, int y, int[] steps)
        {
            int hits = 0, free = 0;
            foreach (var step in steps)
                if (step >= free && danger[step][x, y])
                {
                    hits++;
                    free = step + HeroCooldown.RESPAWN;
                }
            return hits;
        }
    }

    int hitsOf(int x, int y, int lives, out bool hasWon)
    {
        int hits = 0, left = lives, goes = LogicStartLevel.INITIAL_REWIND_COUNT, free = 0, back = 0, checkpoint = 0;
        hasWon = false;
        for (var step = 0; step < stage.Steps; step++)
        {
            while (checkpoint < stage.Checkpoints.Length && stage.MsAt(step) >= stage.Checkpoints[checkpoint])
            {
                back = step;
                checkpoint++;
            }
            if (step < free || !danger[step][x, y]) continue;
            hits++;
            free = step + HeroCooldown.RESPAWN;
            if (--left > 0) continue;
            if (--goes == 0) return hits;
            left = lives;
            // the game protects until the checkpoint only; what strikes right behind it is not relied on
            (step, free) = (back, back + HeroCooldown.RESPAWN);
        }
        hasWon = true;
        return hits;
    }

    /// <summary>The most strikes over a quarter of the view within a second, and when.</summary>
    public (int Most, int Step) Flashes()
    {
        var struck = new Queue<int>();
        (int Most, int Step) worst = (0, 0);
        var flash = new RoomCells();
        // a wall that comes with a blow lights up the whole view
        var blows = stage.Figures.Where(figure => figure.Kind == nameof(Wall) && figure.Entry?.metaParams.getBool(ModelParamEnum.AUTO_SHAKE_CAM) == true)
            .Select(figure => figure.FirstHurt).ToHashSet();
        for (var step = 1; step < stage.Steps; step++)
        {
            flash.Set(danger[step]);
            flash.Remove(danger[step - 1]);
            if (flash.Count() < LARGE_FLASH * RoomCells.COLUMNS * RoomCells.ROWS && !blows.Contains(step)) continue;
            while (struck.Count > 0 && struck.Peek() <= step - Host.STEPS_A_SECOND) struck.Dequeue();
            struck.Enqueue(step);
            if (struck.Count > worst.Most) worst = (struck.Count, step);
        }
        return worst;
    }
}
