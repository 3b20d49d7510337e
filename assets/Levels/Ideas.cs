using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What keeps a motif company in builds and between the drops.</summary>
static class Ideas
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;

    /// <summary>Two searchlights turn in opposite corners.</summary>
    public static readonly Idea Searchlights = new((level, s) =>
    {
        void shine()
        {
            var degrees = 2 + s.Swing(8) * 86;
            level.Ray(s.Beat, 0, 0, degrees, s.Size(190), s.Warn);
            level.Ray(s.Beat, WIDTH, HEIGHT, 180 + degrees, s.Size(190), s.Warn);
        }
        if (s.Elsewhere < 0.5f) shine();
        else level.MirrorX(shine);
    }, 2);

    /// <summary>Small squares in ranks with a gap that marches to and fro, a place a rank.</summary>
    public static readonly Idea Ranks = new((level, s) =>
    {
        const int places = 9, open = 2;
        var side = new[] { Side.LEFT, Side.RIGHT, Side.DOWN }[s.Turn % 3];
        var length = side.isHorizontal() ? HEIGHT : WIDTH;
        // it sets out from the middle
        var gap = (int)((s with { Index = s.Index + places / 2 }).Swing(places - open + 1) * (places - open) + 0.5f);
        for (var place = 0; place < places; place++)
            if (place < gap || place >= gap + open)
                level.Square(s.Beat, side, length * (place + 0.5f) / places, 3.6f + s.Heat);
    }, 3);

    /// <summary>Two beams come together from the edges, and part again.</summary>
    public static readonly Idea Jaws = new((level, s) =>
    {
        var isUpright = s.Turn % 2 == 0;
        float length = isUpright ? WIDTH : HEIGHT, reach = length * (0.03f + (s.Swing(5) + s.Elsewhere * 0.24f) * 0.34f);
        level.Beam(s.Beat, isUpright ? Side.DOWN : Side.RIGHT, reach, s.Size(220), s.Warn);
        level.Beam(s.Beat, isUpright ? Side.UP : Side.LEFT, length - reach, s.Size(220), s.Warn);
    }, 2);

    /// <summary>An upright beam and a lying one meet where the tune is.</summary>
    public static readonly Idea Crossing = new((level, s) =>
    {
        level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.UP, s.AnyX, s.Size(210), s.Warn);
        level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, s.Y, s.Size(210), s.Warn);
    }, 2, Role.Lead);

    /// <summary>Tiles of a floor come up where the bass is, and stay for a while.</summary>
    public static readonly Idea Tiles = new((level, s) =>
    {
        // what hits is round, and as wide as its tile
        const float tile = 160, wide = tile - 8, size = wide / 2 / BeamBase.BASE_BEAM_RADIUS * 100;
        for (var i = 0; i < 2; i++)
        {
            float column = (MathF.Floor(s.Elsewhere * 7.99f) + i * 3) % 8, row = (MathF.Floor(s.Pitch * 3.99f) + i) % 4;
            level.Bar(s.Beat, (column + 0.5f) * tile, HEIGHT - (row + 0.5f) * 180, 0, wide, size, s.Warn, 2);
        }
    }, 2);

    /// <summary>Something opens in the middle and throws petals of balls.</summary>
    public static readonly Idea Petals = new((level, s) =>
    {
        const float reach = 50;
        // they come out of it, and not faster than one sees them
        var (petals, speed) = s.Heat > 2.5f ? (5, 5.6f) : (3, 4.8f);
        var x = MID_X + (s.Turn % 3 - 1) * 160;
        level.Hole(s.Beat, x, MID_Y, 230, 0, s.Warn, 1.5f);
        for (var petal = 0; petal < petals; petal++)
        {
            var angle = s.Elsewhere * 360 / petals + petal * 360f / petals;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            level.Ball(s.Beat + 0.5f, x + cos * reach, MID_Y + sin * reach, angle, speed, 20);
        }
    }, 2);

    /// <summary>A star turns in the middle like the hands of a clock.</summary>
    public static readonly Idea Hands = new((level, s) => level.Star(s.Beat, MID_X, MID_Y, 4, s.Index * (s.Turn % 2 == 0 ? 22 : -22), s.Warn), 2);

    /// <summary>A broom sweeps above, the next one below; between them one changes the floor.</summary>
    public static readonly Idea Brooms = new((level, s) =>
    {
        // it moves from its warning on, and reaches to the left of its way
        float speed = 4 + s.Heat, way = speed * s.Warn * 60 / level.Score.Bpm * EngineTime.STEPS_PER_SECOND;
        void sweep() => level.Sweep(s.Beat, way + 10, MID_Y - 15, 0, speed, s.Size(170), s.Warn);
        if (s.IsEven) sweep();
        else level.MirrorY(() => level.MirrorX(sweep));
    }, 4, Role.Bass, 3.2f);

    /// <summary>Poles stand up from the floor and hang from the ceiling in turn, and fall over: the way leads past their knobs.
    /// They fall to the nearer side, because nobody outruns one.</summary>
    public static readonly Idea Poles = new((level, s) =>
        level.Pole(s.Beat, s.IsEven, s.AnyX, s.IsEven ? 330 : 390, s.Elsewhere > 0.5f, s.Heat > 2, s.Warn + 1), 4, Role.Bass, 2.4f);

    /// <summary>A square wakes up near one corner after another, turns, and shoots: for the quiet parts.</summary>
    public static readonly Idea Turrets = new((level, s) =>
    {
        var corner = (int)(s.Elsewhere * 3.99f);
        level.Corner(s.Beat, corner is 0 or 3 ? 250 : WIDTH - 250, corner < 2 ? 190 : HEIGHT - 190, 45, corner % 2 == 0 ? 7 : -7, s.Warn + 1, 1.25f);
    }, 8, Role.Lead, 3.5f);
}
