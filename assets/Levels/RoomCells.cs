using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>The view in cells: which ones an entry hurts, and when. The attacks say so themselves; a body is asked for its art.</summary>
sealed class RoomCells
{
    /// <summary>Heroes cannot come closer to the edge.</summary>
    const float BORDER = 25;
    public const int SIZE = 20, COLUMNS = ((int)LevelSheet.WIDTH - 40) / SIZE, ROWS = ((int)LevelSheet.HEIGHT - 40) / SIZE, COUNT = COLUMNS * ROWS;
    /// <summary>Heroes are no points.</summary>
    const float HERO = 1;
    /// <summary>What moves is looked at every few steps, and no longer than this.</summary>
    const int EVERY = 5, LONGEST = 600;
    /// <summary>What comes back later is another blow.</summary>
    const float APART_MS = 600, MS = 1000f / EngineTime.STEPS_PER_SECOND;

    readonly Foretold foretold = new();
    readonly (float From, float To)[] hurt = new (float, float)[COUNT];
    readonly List<int> cells = [];

    /// <summary>Calls for each cell with the times at which it begins and ends to hurt there, in milliseconds of the song.</summary>
    public void Of(MetaSpawn entry, Action<int, float, float> struck)
    {
        var strike = entry.getTimeline().time();
        if (entry.modelSpawn == Spawn.GIANT)
        {
            stand(entry, strike, struck);
            return;
        }
        foretold.threats.Clear();
        Reaches.foretell(entry, foretold);
        foreach (var threat in foretold.threats)
        {
            var moves = threat.Turns != 0 || threat.Slides != 0 || threat.Length == 0 && (threat.DX != 0 || threat.DY != 0);
            float to = MathF.Min(threat.To, LONGEST);
            if (!moves)
            {
                for (var cell = 0; cell < COUNT; cell++)
                    if (isIn(threat, cell, threat.From))
                        struck(cell, strike + threat.From * MS, strike + to * MS);
                continue;
            }
            for (var step = threat.From; step <= to; step += EVERY)
            {
                var (left, right, top, bottom) = threat.Length > 0 ? (0, COLUMNS - 1, 0, ROWS - 1) : around(threat, step);
                for (var row = top; row <= bottom; row++)
                    for (var column = left; column <= right; column++)
                        if (isIn(threat, row * COLUMNS + column, step))
                            note(row * COLUMNS + column, strike + step * MS, struck);
            }
            tellRest(struck);
        }
    }

    static bool isIn(Threat threat, int cell, float step) => threat.distanceTo(X(cell), Y(cell), step) < HERO;

    static float X(int cell) => BORDER + (cell % COLUMNS + 0.5f) * SIZE;
    static float Y(int cell) => BORDER + (cell / COLUMNS + 0.5f) * SIZE;

    static (int Left, int Right, int Top, int Bottom) around(Threat disc, float step)
    {
        float x = disc.X + disc.DX * step - BORDER, y = disc.Y + disc.DY * step - BORDER, reach = disc.Radius + HERO;
        return (Math.Max(0, (int)((x - reach) / SIZE)), Math.Min(COLUMNS - 1, (int)((x + reach) / SIZE)),
            Math.Max(0, (int)((y - reach) / SIZE)), Math.Min(ROWS - 1, (int)((y + reach) / SIZE)));
    }

    void stand(MetaSpawn entry, float strike, Action<int, float, float> struck)
    {
        var way = new GiantWay(entry.metaParams);
        var solids = Bodies.Of(entry.metaParams.getFlashAnimStr("customChoice")).Solids;
        var lasts = entry.getTimeline().outroAsNumber();
        var moves = way.SpeedX != 0 || way.SpeedY != 0 || way.Turns != 0;
        for (var since = 0f; since <= lasts; since += moves ? EVERY * MS : lasts + 1)
        {
            var (x, y, angle) = way.at(since, lasts - since);
            var (sin, cos) = StableMathF.SinCos(-angle * MathF.PI / 180);
            for (var cell = 0; cell < COUNT; cell++)
            {
                float dx = (X(cell) - x) / way.Size, dy = (Y(cell) - y) / way.Size;
                (dx, dy) = ((dx * cos - dy * sin) * way.Looks, dx * sin + dy * cos);
                if (!isSolid(solids, dx, dy)) continue;
                if (moves) note(cell, strike + since, struck);
                else struck(cell, strike, strike + lasts);
            }
        }
        tellRest(struck);
    }

    static bool isSolid(IReadOnlyList<Box> solids, float x, float y)
    {
        // no lambda: this is asked very often
        for (var i = 0; i < solids.Count; i++)
            if (x >= solids[i].X && x <= solids[i].X + solids[i].Width && y >= solids[i].Y && y <= solids[i].Y + solids[i].Height)
                return true;
        return false;
    }

    void note(int cell, float time, Action<int, float, float> struck)
    {
        if (hurt[cell].To == 0) cells.Add(cell);
        else if (time - hurt[cell].To > APART_MS) struck(cell, hurt[cell].From, hurt[cell].To);
        else
        {
            hurt[cell].To = time;
            return;
        }
        hurt[cell] = (time, time);
    }

    void tellRest(Action<int, float, float> struck)
    {
        foreach (var cell in cells)
        {
            struck(cell, hurt[cell].From, hurt[cell].To);
            hurt[cell] = default;
        }
        cells.Clear();
    }
}
