using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// Sees to it that nobody can stand still until the song is over. It sends each strike where it has been quiet for longest, and in the end a few beams to
/// the places that are left.
/// </summary>
sealed class Watchman
{
    const int CELL = 20, COLUMNS = 64, ROWS = 36, GOES = 3, MOST = 150, CHOICES = 7, PITCHES = 3, ENOUGH = 4, ABREAST = 2;
    /// <summary>After a hit nothing hurts for a while.</summary>
    const float FREE_MS = 2050, REACH = 1600, HERO = 2;
    const float GOLDEN = 0.618f, LONG_MS = 9000, BAND = 210;

    readonly LevelSheet level;
    readonly int lives;
    readonly double[] checkpoints;
    /// <summary>What is on its way then never strikes.</summary>
    readonly double[] sweeps;
    readonly List<double> sent = [];
    readonly List<(float From, float To)> kept = [];
    readonly List<double>[] hits = [.. Enumerable.Range(0, COLUMNS * ROWS).Select(_ => new List<double>())];
    readonly bool[] isStruck = new bool[COLUMNS * ROWS];

    public Watchman(LevelSheet level, int lives)
    {
        this.level = level;
        this.lives = lives;
        checkpoints = [.. level.Write().allCheckPoints.Select(entry => (double)entry.getTimeline().time())];
        sweeps = [.. level.Since(0).Where(entry => entry.modelSpawn == Spawn.EFFECT_DELETEALL).Select(entry => (double)entry.getTimeline().time())];
    }

    /// <summary>From one beat to another nothing is sent: the only way out must stay one.</summary>
    public void Keep(float from, float to) => kept.Add((from, to));

    /// <summary>Writes a strike with its free place where it disturbs most.</summary>
    public void Place(Attack strike, Stroke stroke)
    {
        var (best, most) = (stroke, -1d);
        var ms = level.Score.MsAt(stroke.Beat);
        for (var i = 0; i < CHOICES; i++)
        {
            var choice = stroke with { Elsewhere = (stroke.Index * GOLDEN + i / (float)CHOICES) % 1 };
            var before = level.Count;
            strike(level, choice);
            Array.Clear(isStruck);
            foreach (var entry in level.Since(before)) each(entry, (cell, _) => isStruck[cell] = true);
            level.Forget(before);
            var worth = 0d;
            for (var cell = 0; cell < hits.Length; cell++)
                if (isStruck[cell])
                {
                    var quiet = Math.Clamp((ms - hits[cell].LastOrDefault()) / LONG_MS, 0, 4);
                    worth += quiet * quiet;
                }
            if (worth > most) (best, most) = (choice, worth);
        }
        var start = level.Count;
        strike(level, best);
        foreach (var entry in level.Since(start)) note(entry);
    }

    /// <summary>Says the song's ideas once more wherever somebody could still stand; where they reach too little, a slab does it.</summary>
    public void Walk(params Attack[] ideas) => Walk(null, ideas);

    /// <summary>The same, but the body of the song takes the place of slabs.</summary>
    public void Walk(SongBody? body, params Attack[] ideas)
    {
        var quiet = new bool[hits.Length];
        for (var round = 0; round < MOST; round++)
        {
            var count = 0;
            for (var cell = 0; cell < hits.Length; cell++)
                if (quiet[cell] = hasWon(hits[cell])) count++;
            if (count == 0) return;
            send(quiet, round, body, ideas);
        }
    }

    /// <summary>As the game counts: after all lives back to the last checkpoint, and the third time it is over.</summary>
    bool hasWon(List<double> times)
    {
        int left = lives, goes = GOES;
        var free = 0d;
        for (var i = 0; i < times.Count; i++)
        {
            if (times[i] < free) continue;
            free = times[i] + FREE_MS;
            if (--left > 0) continue;
            if (--goes == 0) return false;
            left = lives;
            var back = checkpoints.LastOrDefault(time => time <= times[i]);
            free = back + FREE_MS;
            i = times.FindIndex(time => time >= back) - 1;
        }
        return true;
    }

    void send(bool[] quiet, int round, SongBody? body, Attack[] ideas)
    {
        var warn = level.BeatsFor(1.3f);
        var (idea, best, most) = (ideas[0], default(Stroke), 0);
        foreach (var attack in ideas)
            for (var i = 0; i < CHOICES * PITCHES; i++)
            {
                var stroke = new Stroke(round, 100, (i / CHOICES + 0.5f) / PITCHES, 1, warn, 1, round) { Elsewhere = (i % CHOICES + 0.5f) / CHOICES };
                if (reached(quiet, level => attack(level, stroke)) is var count && count > most) (idea, best, most) = (attack, stroke, count);
            }
        var (isUpright, place, wide) = body != null ? widest(quiet, body) : widest(quiet);
        Action<LevelSheet, float> write = most * ENOUGH > wide
            ? (level, beat) => idea(level, best with { Beat = beat })
            : body != null ? (level, beat) => level.Body(beat, body, place, warn: warn)
            : (level, beat) => level.Flood(beat, isUpright ? Side.DOWN : Side.RIGHT, place, BAND, warn, 0.75f);
        reached(quiet, level => write(level, 100));
        var moment = momentFor(quiet, warn, round, body != null);
        sent.Add(level.Score.MsAt(moment));
        var start = level.Count;
        write(level, moment);
        foreach (var entry in level.Since(start)) note(entry);
    }

    /// <summary>How many quiet places this would disturb; <see cref="isStruck"/> tells which.</summary>
    int reached(bool[] quiet, Action<LevelSheet> write)
    {
        var before = level.Count;
        write(level);
        Array.Clear(isStruck);
        foreach (var entry in level.Since(before)) each(entry, (cell, _) => isStruck[cell] = true);
        level.Forget(before);
        var count = 0;
        for (var cell = 0; cell < quiet.Length; cell++)
            if (quiet[cell] && isStruck[cell])
                count++;
        return count;
    }

    /// <summary>The slab with most quiet places in it.</summary>
    static (bool IsUpright, float Place, int Count) widest(bool[] quiet)
    {
        const int wide = (int)BAND / CELL;
        var best = (IsUpright: true, Place: 0f, Count: 0);
        foreach (var isUpright in new[] { true, false })
            for (var from = 0; from <= (isUpright ? COLUMNS : ROWS) - wide; from++)
            {
                var count = 0;
                for (var cell = 0; cell < quiet.Length; cell++)
                    if (quiet[cell] && (isUpright ? cell % COLUMNS : cell / COLUMNS) - from is >= 0 and < wide)
                        count++;
                if (count > best.Count) best = (isUpright, (from + wide / 2f) * CELL, count);
            }
        return best;
    }

    /// <summary>Where the body of the song reaches most of them.</summary>
    (bool IsUpright, float Place, int Count) widest(bool[] quiet, SongBody body)
    {
        var best = (IsUpright: true, Place: 0f, Count: 0);
        for (var x = 2 * CELL; x < LevelSheet.WIDTH; x += 2 * CELL)
            if (reached(quiet, level => level.Body(100, body, x)) is var count && count > best.Count)
                best = (true, x, count);
        return best;
    }

    /// <summary>Long after the last hit there, and away from what else was sent: on a second beat, or the half after the third.</summary>
    float momentFor(bool[] quiet, float warn, int round, bool hasBody)
    {
        var score = level.Score;
        float beat = warn + 1;
        var best = double.MinValue;
        for (var bar = (int)(warn / score.BeatsPerBar) + 1; bar < score.Bars - 1; bar++)
        {
            var candidate = bar * score.BeatsPerBar + (round % 2 == 0 ? 1 : 2.5f);
            var ms = score.MsAt(candidate);
            // a row of them would leave no way out
            if (hasBody && sent.Count(time => Math.Abs(time - ms) < FREE_MS) >= ABREAST) continue;
            if (kept.Any(time => candidate > time.From && candidate < time.To)) continue;
            if (sweeps.Any(sweep => sweep <= ms && sweep >= score.MsAt(candidate - warn))) continue;
            var worth = sent.Count == 0 ? 0 : 2 * Math.Min(LONG_MS, sent.Min(time => Math.Abs(time - ms)));
            var (pause, places) = (0d, 0);
            for (var cell = 0; cell < quiet.Length; cell += 7)
                if (quiet[cell] && isStruck[cell])
                {
                    pause += Math.Min(LONG_MS, hits[cell].Count == 0 ? LONG_MS : hits[cell].Min(time => Math.Abs(time - ms)));
                    places++;
                }
            worth += 2 * pause / Math.Max(1, places);
            if (worth > best) (best, beat) = (worth, candidate);
        }
        return beat;
    }

    void note(MetaSpawn entry) => each(entry, (cell, time) =>
    {
        var at = hits[cell].BinarySearch(time);
        hits[cell].Insert(at < 0 ? ~at : at, time);
    });

    /// <summary>Nearly everything strikes along a line; what flies crosses its places one after another, which is near enough.</summary>
    static void each(MetaSpawn entry, Action<int, double> struck)
    {
        var m = entry.metaParams;
        float x = m.getPosition()?.xAsNumber() ?? 0, y = m.getPosition()?.yAsNumber() ?? 0, size = sizeOf(m);
        var row = entry.modelSpawn;
        if (row == Spawn.BEAM_ON_CAMEDGE || row == Spawn.WALL)
        {
            var radius = row == Spawn.WALL ? 82 * size / 100 : 12.5f * size / 100;
            if (m.getSide().isHorizontal()) line(struck, entry, -100, y, 0, radius);
            else line(struck, entry, x, -100, 90, radius);
        }
        else if (row == Spawn.BEAM_FROMANYWHERE) line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET), 12.5f * size / 100);
        else if (row == Spawn.BEAM_BORDERLESS)
            line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET), 12.5f * size / 100, m.getNumber(ModelParamEnum.HEIGHT) - 25 * size / 100);
        else if (row == Spawn.BEAM_GROUP)
        {
            var rays = (int)m.getNumber(ModelParamEnum.NUM_SPIKES);
            for (var ray = 0; ray < rays; ray++) line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET) + 360 / rays * ray, 12.5f);
        }
        else if (row == Spawn.LASER_4)
            for (var ray = 0; ray < 4; ray++) line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET) + 90 * ray, 12.5f);
        else if (row == Spawn.BOMB_SHOCKWAVE) line(struck, entry, x, y, 90, 50);
        else if (row == Spawn.BLACK_HOLE) line(struck, entry, x, y, 0, size / 2, 0);
        else if (row == Spawn.SQUARE_APPEAR_STAY) line(struck, entry, x, y, 0, size / 4, 0);
        else if (row == Spawn.ROUND_SPIKES || row == Spawn.ROUND_SPIKES_UNDER) line(struck, entry, x, y, m.getNumber(ModelParamEnum.DIRECTION), size * 0.8f);
        else if (row == Spawn.SQUARE) line(struck, entry, x, y, m.getSide().getAngle(), 10);
        else if (row == Spawn.FX_SQUARE_APPEAR_STAY_PREPARADISE && Bodies.Of(m.getFlashAnimStr("customChoice", ModelFlashAnimation.NULL_).id) is { } body)
            stand(struck, entry, body, x, y, size / LevelSheet.HEIGHT);
        else if (row == Spawn.FX_SQUARE_APPEAR_STAY_PREPARADISE) line(struck, entry, x, y, 0, size * 0.45f, 0);
        else if (row == Spawn.FX_LINE_ROUND_SPIKES)
            line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET), size * 0.4f, (m.getNumber(ModelParamEnum.NUM) - 1) * size);
        else if (row == Spawn.FX_SQUARE_LINE || row == Spawn.FX_SQUARE_LINE_ROUNDED)
        {
            var (sin, cos) = MathF.SinCos(m.getNumber(ModelParamEnum.ROTATION_OFFSET) * MathF.PI / 180);
            for (var way = 0f; way < m.getNumber(ModelParamEnum.LIMIT) * size * 1.1f; way += size * 1.1f)
                line(struck, entry, x + way * cos, y + way * sin, 0, size * 0.45f, 0);
        }
        else if (row == Spawn.LAST_TILE_SPIKE_BAR)
            line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET), 0.4f * size, 7.5f * size);
        else if (row == Spawn.FX_VARDUM_CHECKER)
        {
            if (m.getSide().isHorizontal()) line(struck, entry, 0, y, 0, size * 0.5f);
            else line(struck, entry, x, 0, 90, size * 0.5f);
        }
        else if (row == Spawn.LUNAR_WHALE) line(struck, entry, x - 110, y, 0, 75, 150);
        else if (row == Spawn.LUNAR_WHALE_BAR) line(struck, entry, 0, y, 0, 28);
        else if (row == Spawn.WATER_DROP) line(struck, entry, x, y, 0, 138, 0);
        else if (row == Spawn.SPIDER_WEB_ATK) line(struck, entry, x, y, 0, 0.95f * size, 0);
        else if (row == Spawn.REZADER_KICK) line(struck, entry, x, y, 180, 95);
        else if (row == Spawn.REZADER_UPPERCUT) line(struck, entry, x, y, 270, 128);
        else if (row == Spawn.FX_PISTON) line(struck, entry, x, y, m.getNumber(ModelParamEnum.ROTATION_OFFSET), size * 0.45f, size * 3.5f);
    }

    static void stand(Action<int, double> struck, MetaSpawn entry, SongBody body, float x, float y, float scale)
    {
        double time = entry.getTimeline().time();
        for (var cell = 0; cell < COLUMNS * ROWS; cell++)
        {
            float dx = ((cell % COLUMNS + 0.5f) * CELL - x) / scale, dy = ((cell / COLUMNS + 0.5f) * CELL - y) / scale;
            var half = CELL / 2 / scale;
            if (body.Solids.Any(box => dx >= box.X + half && dx <= box.X + box.Width - half && dy >= box.Y && dy <= box.Y + box.Height)) struck(cell, time);
        }
    }

    static float sizeOf(MetaSpawnParamGroup m) => m.hasParam(ModelParamEnum.SIZE) ? m.getNumber(ModelParamEnum.SIZE) : 100;

    static void line(Action<int, double> struck, MetaSpawn entry, float x, float y, float degrees, float radius, float length = REACH)
    {
        double time = entry.getTimeline().time();
        length = MathF.Max(0, length);
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var flies = entry.modelSpawn != Spawn.BLACK_HOLE && entry.metaParams.hasParam(ModelParamEnum.SPEED);
        var speed = flies ? entry.metaParams.getNumber(ModelParamEnum.SPEED) : 0;
        float endX = x + cos * length, endY = y + sin * length;
        int left = cellOf(MathF.Min(x, endX) - radius, COLUMNS), right = cellOf(MathF.Max(x, endX) + radius, COLUMNS);
        int top = cellOf(MathF.Min(y, endY) - radius, ROWS), bottom = cellOf(MathF.Max(y, endY) + radius, ROWS);
        for (var row = top; row <= bottom; row++)
            for (var column = left; column <= right; column++)
            {
                float dx = (column + 0.5f) * CELL - x, dy = (row + 0.5f) * CELL - y, along = Math.Clamp(dx * cos + dy * sin, 0, length);
                dx -= along * cos;
                dy -= along * sin;
                // only what covers the whole cell counts
                if (dx * dx + dy * dy > (radius - HERO) * (radius - HERO)) continue;
                var arrives = time + (speed > 0 ? along / speed * 1000 / EngineTime.STEPS_PER_SECOND : 0);
                struck(row * COLUMNS + column, arrives);
            }
    }

    static int cellOf(float place, int cells) => (int)Math.Clamp(place / CELL, 0, cells - 1);
}
