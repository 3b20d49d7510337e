namespace Qvx.Assets;

/// <summary>How the body of a song comes in on the first beat of a drop. There is always a place to be, and one sees it two bars before.</summary>
static class Entrances
{
    const float WIDTH = LevelSheet.WIDTH;
    const int PADS = 5;

    /// <summary>They stand side by side and leave two places free; then they take off.</summary>
    public static Attack Launch(SongBody body) => (level, s) =>
    {
        var free = (int)(s.Elsewhere * (PADS - 1));
        for (var pad = 0; pad < PADS; pad++)
            if (pad != free && pad != free + 1)
                level.Body(s.Beat, body, (pad + 0.5f) * WIDTH / PADS, way: 270, speed: 260, warn: s.Warn, hold: 1.25f);
    };

    /// <summary>One third of the room after another, a bar each.</summary>
    public static Attack Thirds(SongBody body) => (level, s) =>
    {
        const int thirds = 3;
        var first = (int)(s.Elsewhere * thirds);
        for (var i = 0; i < thirds; i++)
            level.Body(s.Beat + i * level.Score.BeatsPerBar, body, ((first + i) % thirds + 0.5f) * WIDTH / thirds, warn: s.Warn, hold: 2);
    };

    /// <summary>One alone, where it has been quiet.</summary>
    public static Idea Alone(SongBody body) => new((level, s) => level.Body(s.Beat, body, s.AnyX, warn: s.Warn + 1, hold: 1), 4);

    /// <summary>Every other one, and a bar later those between.</summary>
    public static Attack Bite(SongBody body) => (level, s) =>
    {
        for (var i = 0; i < PADS; i++)
            level.Body(s.Beat + (i % 2 == 0 ? 0 : level.Score.BeatsPerBar), body, (i + 0.5f) * WIDTH / PADS, warn: s.Warn, hold: 1);
    };
}
