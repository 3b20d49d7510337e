namespace Qvx.Assets;

/// <summary>How the body of a song comes in on the first beat of a drop. There is always a place to be, and one sees it two bars before.</summary>
static class Entrances
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;
    const int PADS = 5, THIRDS = 3;
    const float THIRD = HEIGHT / THIRDS;

    /// <summary>They stand side by side and leave two places free; then they take off.</summary>
    public static Attack Launch(SongBody body, float speed = 300) => (level, s) =>
    {
        // nobody has to cross the room
        var free = 1 + (int)(s.Elsewhere * (PADS - 3));
        for (var pad = 0; pad < PADS; pad++)
            if (pad != free && pad != free + 1)
                level.Body(s.Beat, body, (pad + 0.5f) * WIDTH / PADS, way: 270, speed: speed, warn: s.Warn, isMarked: false);
    };

    /// <summary>One third of the room after another, a bar each.</summary>
    public static Attack Thirds(SongBody body) => (level, s) =>
    {
        var first = (int)(s.Elsewhere * THIRDS);
        for (var i = 0; i < THIRDS; i++)
            level.Body(s.Beat + i * level.Score.BeatsPerBar, body, ((first + i) % THIRDS + 0.5f) * WIDTH / THIRDS, warn: s.Warn, hold: 2);
    };

    /// <summary>Every other one, and a bar later those between: they show when the first ones strike, so there is room before each.</summary>
    public static Attack Bite(SongBody body) => (level, s) =>
    {
        var bar = level.Score.BeatsPerBar;
        for (var i = 0; i < PADS; i++)
            level.Body(s.Beat + (i % 2 == 0 ? 0 : bar), body, (i + 0.5f) * WIDTH / PADS, warn: i % 2 == 0 ? s.Warn : bar, hold: 1);
    };

    /// <summary>The whole line comes down, and two are missing.</summary>
    public static Attack Line(SongBody body) => (level, s) =>
    {
        const int pegs = 6;
        var missing = (int)(s.Elsewhere * (pegs / 2 - 0.01f));
        for (var peg = 0; peg < pegs; peg++)
            if (peg % (pegs / 2) != missing)
                level.Body(s.Beat, body, (peg + 0.5f) * WIDTH / pegs, 120, WIDTH / pegs, 90, 130, s.Warn);
    };

    /// <summary>A long one from each side, a carriage a beat. The third track is free.</summary>
    public static Attack Trains(SongBody body) => (level, s) =>
    {
        var free = (int)(s.Elsewhere * (THIRDS - 0.01f));
        train(level, s.Beat, body, (free + 1) % THIRDS, 4, true, s.Warn);
        train(level, s.Beat, body, (free + 2) % THIRDS, 4, false, s.Warn);
    };

    /// <summary>One with two carriages, on the track of the note.</summary>
    public static Attack Local(SongBody body) => (level, s) => train(level, s.Beat, body, (int)(s.Elsewhere * (THIRDS - 0.01f)), 2, s.IsEven, s.Warn);

    static void train(LevelSheet level, float beat, SongBody body, int track, int carriages, bool fromLeft, float warn)
    {
        var length = body.Width * THIRD / body.Height;
        for (var carriage = 0; carriage < carriages; carriage++)
        {
            // its nose looks in
            var x = length * (0.3f - 0.5f - carriage);
            level.Body(
                beat, body, fromLeft ? x : WIDTH - x, (track + 0.5f) * THIRD, length, fromLeft ? 0 : 180, length * 0.8f, warn, isMarked: carriage == 0);
        }
    }

    /// <summary>A scale over all keys. Two of each five rest: nobody has to cross the room.</summary>
    public static Attack Scale(SongBody body) => (level, s) =>
    {
        const int keys = 10, group = 5;
        var rest = (int)(s.Elsewhere * (group - 1.01f));
        for (var key = 0; key < keys; key++)
            if (key % group != rest && key % group != rest + 1)
                level.Body(s.Beat + (s.IsEven ? key : keys - 1 - key) * 0.5f, body, (key + 0.5f) * WIDTH / keys, width: WIDTH / keys, warn: s.Warn, hold: 2);
    };

    /// <summary>One lane after another, to and fro, a bar each.</summary>
    public static Attack Lanes(SongBody body, float speed, bool rolls = false) => (level, s) =>
    {
        var first = (int)(s.Elsewhere * (THIRDS - 0.01f));
        var width = body.Width * THIRD / body.Height;
        for (var i = 0; i < THIRDS; i++)
            run(level, s.Beat + i * level.Score.BeatsPerBar, body, ((first + i) % THIRDS + 0.5f) * THIRD, width, speed, i % 2 == 0, s.Warn, rolls);
    };

    /// <summary>They fly like geese, and one has stayed at home.</summary>
    public static Attack Flock(SongBody body, float width, float speed) => (level, s) =>
    {
        const int birds = 5;
        var missing = (int)(s.Elsewhere * (birds - 0.01f));
        for (var bird = 0; bird < birds; bird++)
        {
            // the wings come later than the head
            var x = width * (0.3f - Math.Abs(bird - birds / 2) * 0.55f);
            if (bird != missing)
                level.Body(s.Beat, body, s.IsEven ? x : WIDTH - x, (bird + 0.5f) * HEIGHT / birds, width, s.IsEven ? 0 : 180, speed, s.Warn);
        }
    };

    /// <summary>One above and one below dance past each other.</summary>
    public static Attack Dance(SongBody body, float speed, bool rolls = true, float wide = 300) => (level, s) =>
    {
        foreach (var isAbove in new[] { true, false })
            run(level, s.Beat, body, isAbove ? wide / 2 : HEIGHT - wide / 2, wide, speed, isAbove == s.IsEven, s.Warn, rolls);
    };

    /// <summary>Nine steps uphill, a beat each. Where it has been, it does not come again.</summary>
    public static Attack Steps(SongBody body) => (level, s) =>
    {
        for (var step = 0; step < THIRDS * THIRDS; step++)
            level.Body(
                s.Beat + step, body, (step % THIRDS + 0.5f) * WIDTH / THIRDS, HEIGHT - (step / THIRDS + 0.5f) * THIRD, WIDTH / THIRDS, warn: s.Warn,
                hold: 0.9f);
    };

    /// <summary>Two fronts advance, bow in the middle and go home; a row each is open.</summary>
    public static Attack Fronts(SongBody body) => (level, s) =>
    {
        const float beats = 4;
        var open = (int)(s.Elsewhere * (THIRDS - 0.01f));
        for (var row = 0; row < THIRDS; row++)
            foreach (var isLeft in new[] { true, false })
                if (row != (isLeft ? open : (open + 1) % THIRDS))
                    level.Body(
                        s.Beat, body, isLeft ? 40 : WIDTH - 40, (row + 0.5f) * THIRD, body.Width * THIRD / body.Height, isLeft ? 0 : 180, 480 / beats, s.Warn,
                        beats * 2, comesBack: true);
    };

    /// <summary>Two abreast, and then one between.</summary>
    public static Attack Joust(SongBody body, float speed) => (level, s) =>
    {
        var width = body.Width * THIRD / body.Height;
        foreach (var row in new[] { 0, 2 }) run(level, s.Beat, body, (row + 0.5f) * THIRD, width, speed, s.IsEven, s.Warn, false);
        run(level, s.Beat + 2 * level.Score.BeatsPerBar, body, MID_Y, width, speed, !s.IsEven, s.Warn, false);
    };

    /// <summary>It stands in the middle, and its hands are as long as the room: walk along.</summary>
    public static Attack Hands(SongBody body) => (level, s) =>
    {
        const float lasts = 8, turns = 0.28f;
        level.Body(s.Beat, body, MID_X, MID_Y, 330, warn: s.Warn, hold: lasts);
        level.Hand(s.Beat, MID_X, MID_Y, s.Elsewhere * 180, s.IsEven ? turns : -turns, 6, s.Warn, lasts);
    };

    // between the drops

    /// <summary>One alone, from the ceiling to the floor.</summary>
    public static Attack Stands(SongBody body) => (level, s) => level.Body(s.Beat, body, s.Elsewhere * WIDTH, warn: s.Warn + 1, hold: 1);

    /// <summary>The same, and the ground passes it on to both sides.</summary>
    public static Attack Lands(SongBody body) => (level, s) =>
    {
        Stands(body)(level, s);
        for (var wave = 1; wave < 4; wave++)
            foreach (var side in new[] { -1, 1 })
                if (s.Elsewhere * WIDTH + side * (80 + wave * 140) is > 0 and < WIDTH and var x)
                    level.Pillar(level.Heard(s.Beat + wave * 0.5f), x, 200 + wave * 110, s.Warn + 1, 0.5f);
    };

    /// <summary>Whoever came alone has brought somebody.</summary>
    public static Attack Two(Attack alone) => (level, s) =>
    {
        alone(level, s);
        alone(level, s with { Index = s.Index + 1, Elsewhere = (s.Elsewhere + 0.45f) % 1 });
    };

    /// <summary>Another one comes a bar later.</summary>
    public static Attack Followed(Attack alone) => (level, s) =>
    {
        alone(level, s);
        alone(level, s with { Index = s.Index + 1, Beat = s.Beat + level.Score.BeatsPerBar, Elsewhere = (s.Elsewhere + 0.45f) % 1 });
    };

    /// <summary>One alone crosses the room.</summary>
    public static Attack Runs(SongBody body, float width, float speed, bool rolls = false) => (level, s) =>
        run(level, s.Beat, body, s.AnyY, width, speed, s.IsEven, s.Warn, rolls);

    /// <summary>Small ones, at the height of the note.</summary>
    public static Attack Small(SongBody body, float width, float speed, bool rolls = false) => (level, s) =>
        run(level, s.Beat, body, Math.Clamp(s.Y, 60, HEIGHT - 60), width, speed, s.Elsewhere < 0.5f, s.Warn, rolls, false);

    /// <summary>Small ones side by side grow out of the floor, and out of the ceiling if they look the same there.</summary>
    public static Attack Grown(SongBody body, float width, int count, bool alsoHang = false) => (level, s) =>
    {
        var half = body.Height * width / body.Width / 2;
        for (var i = 0; i < count; i++)
            level.Body(s.Beat, body, (s.AnyX + i * WIDTH / count) % WIDTH, alsoHang && !s.IsEven ? half : HEIGHT - half, width, warn: s.Warn, hold: 1);
    };

    /// <summary>Two small ones take off, or come down.</summary>
    public static Attack Flies(SongBody body, float width, float speed, bool isUp) => (level, s) =>
    {
        var half = body.Height * width / body.Width / 2;
        for (var i = 0; i < 2; i++)
            level.Body(
                level.Heard(s.Beat + i), body, (s.X + i * WIDTH / 2) % WIDTH, isUp ? HEIGHT - half : half * 0.2f, width, isUp ? 270 : 90, speed, s.Warn,
                isMarked: false);
    };

    /// <summary>The key of the note goes down, and one that goes with it.</summary>
    public static Attack Played(SongBody body) => (level, s) =>
    {
        const int keys = 10;
        var key = (int)(s.Pitch * (keys - 0.01f));
        foreach (var struck in new[] { key, (key + 3 + s.Index % 4) % keys })
            level.Body(s.Beat, body, (struck + 0.5f) * WIDTH / keys, width: WIDTH / keys, warn: s.Warn, hold: Math.Clamp(s.Length, 0.5f, 1.5f));
    };

    /// <summary>Its nose looks in until it goes.</summary>
    static void run(
        LevelSheet level, float beat, SongBody body, float y, float width, float speed, bool fromLeft, float warn, bool rolls, bool isMarked = true)
    {
        var x = width * 0.1f;
        var turns = rolls ? speed / (width * MathF.PI) * (fromLeft ? 360 : -360) : 0;
        level.Body(beat, body, fromLeft ? x : WIDTH - x, y, width, fromLeft ? 0 : 180, speed, warn, turns: turns, isMarked: isMarked);
    }
}
