using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// Sees to it that nobody can stand still until the song is over. It sends each strike where it has been quiet for longest, and in the end a few more to
/// the places that are left: on notes of the song, where it is loud, and each at a moment of its own.
/// </summary>
sealed class Watchman
{
    const int GOES = LogicStartLevel.INITIAL_REWIND_COUNT, MOST = 150, CHOICES = 7, PITCHES = 3, WIDE_CHOICES = 16, SAMPLE = 64, EVERY = 7;
    /// <summary>After a hit nothing hurts for a while. What strikes just as that ends may miss.</summary>
    const float FREE_MS = 1000f * HeroCooldown.RESPAWN / EngineTime.STEPS_PER_SECOND + 50;
    const float GOLDEN = 0.618f, LONG_MS = 9000, BAND = 210;
    /// <summary>Around a strike, what else hurts leaves less room.</summary>
    const float BEFORE_MS = 500, AFTER_MS = 900;

    /// <summary>A strike that could be sent, and what it would hurt if it fell on beat 0.</summary>
    readonly record struct Proposal(Attack Attack, Stroke Stroke, List<(int Cell, float From, float To)> Blows, bool IsWide);

    readonly LevelSheet level;
    readonly int lives;
    readonly float[] checkpoints;
    /// <summary>What is on its way then never strikes.</summary>
    readonly double[] sweeps;
    readonly List<double> sent = [];
    readonly List<(float From, float To)> kept = [];
    readonly RoomCells cells = new();
    readonly List<(float From, float To)>[] hits = [.. Enumerable.Range(0, RoomCells.COUNT).Select(_ => new List<(float, float)>())];
    readonly Dictionary<(Attack, int), List<Proposal>> known = [];
    readonly bool[] isStruck = new bool[RoomCells.COUNT];
    /// <summary>How many lives each cell takes so far; -1 where that is to be counted anew.</summary>
    readonly int[] tolls = new int[RoomCells.COUNT];

    public Watchman(LevelSheet level, int lives)
    {
        this.level = level;
        this.lives = lives;
        Array.Fill(tolls, -1);
        checkpoints = [.. level.Write().allCheckPoints.Select(entry => entry.getTimeline().time())];
        sweeps = [.. level.Since(0).Where(entry => entry.modelSpawn == Spawn.EFFECT_DELETEALL).Select(entry => (double)entry.getTimeline().time())];
    }

    /// <summary>From one beat to another nothing is sent: the only way out must stay one.</summary>
    public void Keep(float from, float to) => kept.Add((from, to));

    /// <summary>Writes a strike with its free place where it disturbs most.</summary>
    public void Place(Attack strike, Stroke stroke)
    {
        var (best, most) = (stroke, -1d);
        var ms = (float)level.Score.MsAt(stroke.Beat);
        for (var i = 0; i < CHOICES; i++)
        {
            var choice = stroke with { Elsewhere = (stroke.Index * GOLDEN + i / (float)CHOICES) % 1 };
            var before = level.Count;
            strike(level, choice);
            Array.Clear(isStruck);
            foreach (var entry in level.Since(before)) cells.Of(entry, (cell, _, _) => isStruck[cell] = true);
            level.Forget(before);
            var worth = 0d;
            for (var cell = 0; cell < hits.Length; cell++)
                if (isStruck[cell])
                {
                    var quiet = Math.Clamp((ms - lastBefore(hits[cell], ms)) / LONG_MS, 0, 4);
                    worth += quiet * quiet;
                }
            if (worth > most) (best, most) = (choice, worth);
        }
        write(strike, best);
    }

    static float lastBefore(List<(float From, float To)> times, float ms)
    {
        for (var i = times.Count - 1; i >= 0; i--)
            if (times[i].From < ms)
                return times[i].To;
        return 0;
    }

    void write(Attack strike, Stroke stroke)
    {
        var start = level.Count;
        strike(level, stroke);
        foreach (var entry in level.Since(start)) cells.Of(entry, note);
    }

    void note(int cell, float from, float to)
    {
        var times = hits[cell];
        var at = times.Count;
        while (at > 0 && times[at - 1].From > from) at--;
        times.Insert(at, (from, to));
        tolls[cell] = -1;
    }

    /// <summary>Says the song's ideas once more wherever somebody could still stand; where they reach too little, a slab does it.</summary>
    public void Walk(params Attack[] ideas) => Walk(null, ideas);

    /// <summary>The same, but the body of the song takes the place of slabs.</summary>
    public void Walk(Attack? body, params Attack[] ideas)
    {
        for (var round = 0; round < MOST; round++)
        {
            var quiet = new List<int>();
            for (var cell = 0; cell < hits.Length; cell++)
                if (livesTaken(cell) < livesNeeded)
                    quiet.Add(cell);
            if (quiet.Count == 0 || !send(quiet, round, body ?? slab, ideas)) return;
        }
    }

    /// <summary>Upright for the first two thirds of its choices, lying for the rest; the outermost reach over the edge.</summary>
    static void slab(LevelSheet level, Stroke s)
    {
        const float upright = 0.625f, edge = BAND / 4;
        float place(float share, float length) => edge + share * (length - 2 * edge);
        if (s.Elsewhere < upright) level.Flood(s.Beat, Side.DOWN, place(s.Elsewhere / upright, LevelSheet.WIDTH), BAND, s.Warn, 0.75f);
        else level.Flood(s.Beat, Side.RIGHT, place((s.Elsewhere - upright) / (1 - upright), LevelSheet.HEIGHT), BAND, s.Warn, 0.75f);
    }

    int livesTaken(int cell) => tolls[cell] < 0 ? tolls[cell] = livesTaken(hits[cell], default) : tolls[cell];

    /// <summary>Also of somebody who comes with fewer lives: who loses early goes back less far.</summary>
    int livesTaken(List<(float From, float To)> times, (float From, float To) more)
    {
        var taken = 0;
        for (var lost = 0; lost < lives / 2 + 1; lost++) taken += livesTaken(times, more, lives - lost);
        return taken;
    }

    int livesNeeded
    {
        get
        {
            var starts = lives / 2 + 1;
            return starts * lives * GOES - starts * (starts - 1) / 2;
        }
    }

    /// <summary>As the game counts for whoever stands still: after all lives back to the last checkpoint, and the third time it is over.</summary>
    int livesTaken(List<(float From, float To)> times, (float From, float To) more, int left)
    {
        int taken = 0, goes = GOES, first = 0;
        var free = 0f;
        while (true)
        {
            while (first < times.Count && times[first].To <= free) first++;
            var hit = more.To > free ? MathF.Max(more.From, free) : float.MaxValue;
            for (var i = first; i < times.Count && times[i].From < hit; i++)
                if (times[i].To > free)
                    hit = MathF.Min(hit, MathF.Max(times[i].From, free));
            if (hit == float.MaxValue) return taken;
            taken++;
            free = hit + FREE_MS;
            if (--left > 0) continue;
            if (--goes == 0) return taken;
            left = lives;
            first = 0;
            // the game protects until the checkpoint only; what strikes right behind it is not relied on
            free = FREE_MS;
            foreach (var checkpoint in checkpoints)
                if (checkpoint <= hit)
                    free = checkpoint + FREE_MS;
        }
    }

    bool send(List<int> quiet, int round, Attack wide, Attack[] ideas)
    {
        var isQuiet = new bool[RoomCells.COUNT];
        foreach (var cell in quiet) isQuiet[cell] = true;
        var proposals = new List<Proposal>();
        foreach (var attack in ideas.Append(wide))
        {
            var best = default(Proposal);
            var most = 0;
            foreach (var proposal in variants(attack, attack == wide, round % 2))
                if (proposal.Blows.Count(blow => isQuiet[blow.Cell]) is var count && count > most)
                    (best, most) = (proposal, count);
            if (most > 0) proposals.Add(best with { Blows = best.Blows.FindAll(blow => isQuiet[blow.Cell]) });
        }
        var warn = Warning;
        var (chosen, beat, worthMost) = (default(Proposal), 0f, 0f);
        // in the end there is no time left for each alone
        for (var apart = FREE_MS; apart > FREE_MS / 8 && worthMost == 0; apart /= 2)
            foreach (var moment in moments(warn, apart))
            {
                var room = new Lazy<float>(() => roomAt(moment));
                foreach (var proposal in proposals)
                    if (worthOf(proposal, moment, room) is var worth && worth > worthMost)
                        (chosen, beat, worthMost) = (proposal, moment, worth);
            }
        if (worthMost == 0) return false;
        sent.Add(level.Score.MsAt(beat));
        write(chosen.Attack, chosen.Stroke with { Beat = beat });
        return true;
    }

    float Warning => level.BeatsFor(1.3f);

    /// <summary>The same strike at many places.</summary>
    List<Proposal> variants(Attack attack, bool isWide, int index)
    {
        const float later = 100;
        if (known.TryGetValue((attack, index), out var all)) return all;
        known[(attack, index)] = all = [];
        var start = (float)level.Score.MsAt(later);
        var choices = isWide ? WIDE_CHOICES : CHOICES;
        for (var i = 0; i < choices * (isWide ? 1 : PITCHES); i++)
        {
            var stroke = new Stroke(index, later, (i / choices + 0.5f) / PITCHES, 1, Warning, 1, index) { Elsewhere = (i % choices + 0.5f) / choices };
            var before = level.Count;
            attack(level, stroke);
            var blows = new List<(int, float, float)>();
            foreach (var entry in level.Since(before)) cells.Of(entry, (cell, from, to) => blows.Add((cell, from - start, to - start)));
            level.Forget(before);
            all.Add(new(attack, stroke, blows, isWide));
        }
        return all;
    }

    /// <summary>Beats on which somebody plays, if anybody does, and nothing else is sent.</summary>
    IEnumerable<float> moments(float warn, float apart)
    {
        var score = level.Score;
        var last = (score.Bars - 1) * score.BeatsPerBar;
        var notes = score.Beats(Role.Lead, Role.Bass, Role.Snare);
        if (notes.Length == 0) notes = [.. Enumerable.Range(0, (int)last).Select(beat => (float)beat)];
        foreach (var beat in notes)
        {
            if (beat <= warn + 1 || beat >= last || beat % 0.5f != 0) continue;
            var ms = score.MsAt(beat);
            if (sent.Any(time => Math.Abs(time - ms) < apart)) continue;
            if (kept.Any(time => beat > time.From && beat < time.To)) continue;
            if (sweeps.Any(sweep => sweep <= ms && sweep >= score.MsAt(beat - warn))) continue;
            yield return beat;
        }
    }

    /// <summary>How many lives it would take of those who stand there; more where the music is loud, less where there is little room left.</summary>
    float worthOf(Proposal proposal, float beat, Lazy<float> room)
    {
        const float calm = 0.5f, own = 3;
        var ms = (float)level.Score.MsAt(beat);
        var taken = 0;
        var every = Math.Max(1, proposal.Blows.Count / SAMPLE);
        for (var i = 0; i < proposal.Blows.Count; i += every)
        {
            var (cell, from, to) = proposal.Blows[i];
            taken += livesTaken(hits[cell], (ms + from, ms + to)) - livesTaken(cell);
        }
        if (taken <= 0) return 0;
        // the song's own ideas first
        return taken * every * (proposal.IsWide ? 1 : own) * room.Value * room.Value
            * (calm + level.Score.SectionAt((int)(beat / level.Score.BeatsPerBar)).Energy);
    }

    /// <summary>The share of the view in which nothing else hurts around a beat.</summary>
    float roomAt(float beat)
    {
        var ms = (float)level.Score.MsAt(beat);
        var crowd = 0;
        for (var cell = 0; cell < RoomCells.COUNT; cell += EVERY)
            foreach (var (from, to) in hits[cell])
                if (from < ms + AFTER_MS && to > ms - BEFORE_MS)
                {
                    crowd++;
                    break;
                }
        return 1 - crowd * EVERY / (float)RoomCells.COUNT;
    }
}
