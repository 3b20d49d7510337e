/*
 * Turns one entry of a level into spans of time in which grid cells hurt, and hands these to a
 * callback. Giants are rebuilt from their solid boxes along their way; other entries are foretold
 * as threats and measured against the middles of cells. What stands still is reported at once,
 * while what moves is sampled, its moments joined into spans and the open ones told at the end.
 * The buffers are reused between calls, so the callback must not call back into the same instance.
 */
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>The view in cells: which ones an entry hurts, and when. The attacks say so themselves; a body is asked for its art.</summary>
sealed class RoomCells
{
    /// <summary>Heroes cannot come closer to the edge.</summary>
    const float BORDER = 25;
    /// <summary>
    /// Cells are numbered row by row, so a cell is row * COLUMNS + column; the division drops a
    /// last cell that would not fit whole.
    /// </summary>
    public const int SIZE = 20, COLUMNS = ((int)LevelSheet.WIDTH - 40) / SIZE, ROWS = ((int)LevelSheet.HEIGHT - 40) / SIZE, COUNT = COLUMNS * ROWS;
    /// <summary>Heroes are no points.</summary>
    const float HERO = 1;
    /// <summary>Right beside a body one may be lucky.</summary>
    const float EDGE = 5;
    /// <summary>What moves is looked at every few steps, and no longer than this.</summary>
    const int EVERY = 5, LONGEST = 600;
    /// <summary>What comes back later is another blow.</summary>
    const float APART_MS = 600, MS = 1000f / EngineTime.STEPS_PER_SECOND;

    readonly Foretold foretold = new();
    /// <summary>
    /// The open span of a cell; a To of 0 means that none is open.
    /// </summary>
    readonly (float From, float To)[] hurt = new (float, float)[COUNT];
    /// <summary>
    /// Cells with an open span, so that telling the rest need not search the whole grid.
    /// </summary>
    readonly List<int> cells = [];
    readonly bool[] isSolid = new bool[COUNT];
    readonly List<int> solid = [];

    /// <summary>Calls for each cell with the times at which it begins and ends to hurt there, in milliseconds of the song.</summary>
    public void Of(MetaSpawn entry, Action<int, float, float> struck)
    {
        var strike = entry.getTimeline().time();
        if (entry.modelSpawn == Spawn.GIANT)
        {
            stand(entry, strike, struck);
            return;
        }
        // The list is reused, and threats of the entry before would otherwise be reported again.
        foretold.threats.Clear();
        SpawnFactories.foretell(entry, foretold);
        foreach (var threat in foretold.threats)
        {
            // For a threat with a length, DX and DY alone do not count as movement.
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
                // Only a disc can be narrowed down to the cells around it; anything long is tested
                // against the whole grid.
                var (left, right, top, bottom) = threat.Length > 0 ? (0, COLUMNS - 1, 0, ROWS - 1) : around(threat, step);
                for (var row = top; row <= bottom; row++)
                    for (var column = left; column <= right; column++)
                        if (isIn(threat, row * COLUMNS + column, step))
                            note(row * COLUMNS + column, strike + step * MS, struck);
            }
            // Told threat by threat, or the spans of two different ones would run together.
            tellRest(struck);
        }
    }

    static bool isIn(Threat threat, int cell, float step) => threat.distanceTo(X(cell), Y(cell), step) < HERO;

    /// <summary>
    /// Cell 0 has its middle at 25 + 0.5 * 20 = 35.
    /// </summary>
    public static float X(int cell) => BORDER + (cell % COLUMNS + 0.5f) * SIZE;
    public static float Y(int cell) => BORDER + (cell / COLUMNS + 0.5f) * SIZE;

    /// <summary>
    /// Bounds are inclusive. For a disc well outside the view, the clamping leaves the first bound
    /// beyond the last, and the loops do nothing.
    /// </summary>
    static (int Left, int Right, int Top, int Bottom) around(Threat disc, float step)
    {
        float x = disc.X + disc.DX * step - BORDER, y = disc.Y + disc.DY * step - BORDER, reach = disc.Radius + HERO;
        return (Math.Max(0, (int)((x - reach) / SIZE)), Math.Min(COLUMNS - 1, (int)((x + reach) / SIZE)),
            Math.Max(0, (int)((y - reach) / SIZE)), Math.Min(ROWS - 1, (int)((y + reach) / SIZE)));
    }

    void stand(MetaSpawn entry, float strike, Action<int, float, float> struck)
    {
        const float every = 7 * MS, graze = 120;
        var way = new GiantWay(entry.metaParams);
        var solids = Bodies.Of(entry.metaParams.getFlashAnimStr("customChoice")).Solids;
        var lasts = entry.getTimeline().outroAsNumber();
        var moves = way.SpeedX != 0 || way.SpeedY != 0 || way.Turns != 0;
        Array.Clear(isSolid);
        // What stands still gets a single pass, as the step is longer than its stay.
        for (var since = 0f; since <= lasts; since += moves ? every : lasts + 1)
        {
            var (x, y, angle) = way.at(since, lasts - since);
            // what rolls is round
            var isTurned = angle != 0 && way.SpeedX == 0;
            foreach (var box in solids)
            {
                // Looking left mirrors a box about the giant's place: one from 10 to 40 then
                // reaches from -40 to -10.
                if (isTurned) addTurned(box, x, y, angle, way.Size);
                else addBox(x + (way.Looks < 0 ? -box.X - box.Width : box.X) * way.Size, y + box.Y * way.Size, box.Width * way.Size, box.Height * way.Size);
            }
            foreach (var cell in solid)
            {
                // Only the listed marks are taken back, which leaves the array clean for the next
                // moment.
                isSolid[cell] = false;
                if (moves) note(cell, strike + since, struck);
                else struck(cell, strike, strike + lasts);
            }
            solid.Clear();
        }
        // what only touches may miss
        tellRest((cell, from, to) =>
        {
            if (to - from >= graze) struck(cell, from, to);
        });
    }

    void addBox(float x, float y, float width, float height)
    {
        // The right and bottom bounds are exclusive, and a box no wider than twice EDGE covers
        // nothing.
        int left = first(x + EDGE, COLUMNS), right = first(x + width - EDGE, COLUMNS), top = first(y, ROWS), bottom = first(y + height, ROWS);
        for (var row = top; row < bottom; row++)
            for (var column = left; column < right; column++)
                add(row * COLUMNS + column);
    }

    /// <summary>The first cell whose middle lies beyond a place.</summary>
    static int first(float place, int cells) => Math.Clamp((int)MathF.Ceiling((place - BORDER) / SIZE - 0.5f), 0, cells);

    void addTurned(Box box, float x, float y, float angle, float size)
    {
        var (sin, cos) = StableMathF.SinCos(angle * MathF.PI / 180);
        // along its middle line, a cell at a time
        for (var along = 0f; along <= box.Width * size; along += SIZE)
            for (var across = 0f; across <= box.Height * size; across += SIZE)
            {
                float dx = box.X * size + along, dy = box.Y * size + across;
                float column = (x + dx * cos - dy * sin - BORDER) / SIZE, row = (y + dx * sin + dy * cos - BORDER) / SIZE;
                // Checked before the cast, which would round -0.5 up into cell 0.
                if (column >= 0 && column < COLUMNS && row >= 0 && row < ROWS) add((int)row * COLUMNS + (int)column);
            }
    }

    /// <summary>
    /// Boxes overlap and turned samples can share a cell, but it must be listed once per moment.
    /// </summary>
    void add(int cell)
    {
        if (isSolid[cell]) return;
        isSolid[cell] = true;
        solid.Add(cell);
    }

    /// <summary>
    /// Times for a cell must come in rising order. After 1000 and 1080, a moment at 1900 is 820
    /// later, so 1000 to 1080 is told and a new span opens at 1900.
    /// </summary>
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
            // Back to no open span, as the next threat or giant expects.
            hurt[cell] = default;
        }
        cells.Clear();
    }
}
