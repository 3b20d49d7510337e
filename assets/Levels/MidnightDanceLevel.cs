using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Ghosts Get the Good Shoes: a ball at midnight. A ghost asks for a dance, and goes from corner to corner: whoever stays across the floor dances well. In
/// between little guests drift in, somebody without feet taps, and a sickle would like to cut in.
/// </summary>
static class MidnightDanceLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, LEFT = 125, RIGHT = 1155, TOP = 200, LOW = 547;

    static readonly (float X, float Y)[]
        ROUND = [(LEFT, TOP), (RIGHT, TOP), (RIGHT, LOW), (LEFT, LOW)],
        ACROSS = [(RIGHT, LOW), (LEFT, LOW), (LEFT, TOP), (RIGHT, TOP)];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        float start(string name) => level.Start(level[name]);
        foreach (var name in new[] { "verse 1", "verse 2", "verse 3" })
        {
            guests(level, start(name) + 2, level.End(level[name]), isHard ? 4 : 6, isHard);
            taps(level, start(name) + 4, level.End(level[name]) - 2, name == "verse 1" ? 6 : isHard ? 3 : 4);
        }
        foreach (var name in new[] { "build 1", "build 2" }) taps(level, start(name) + 2, level.End(level[name]) - 4, 3);
        foreach (var name in new[] { "break 1", "break 2" }) level.Sickle(start(name) + 6, start(name) + 8, start(name) + 15, MID_X, MID_Y, drops: false);
        level.Waltz(start("drop 1") + 2, level.End(level["drop 1"]) - 1, 4, ROUND);
        level.Waltz(start("drop 2") + 2, level.End(level["drop 3"]) - 1, 4, ROUND);
        level.Waltz(start("drop 3") + 4, level.End(level["drop 3"]) - 1, 4, ACROSS);
        level.Waltz(start("drop 4") + 2, level.End(level["drop 4"]) - 1, 4, ROUND);
        level.Waltz(start("drop 4") + 4, level.End(level["drop 4"]) - 1, 4, ACROSS);
        if (isHard) level.Sickle(start("drop 4") + 12, start("drop 4") + 16, start("drop 4") + 28, MID_X, MID_Y);
        // it bows, and the guests go home
        level.Dancer(start("outro 1") + 4, start("outro 1") + 24, MID_X, MID_Y);
        for (var i = 0; i < 5; i++) level.GhostOut(start("outro 1") + 8 + i * 3, MID_X, MID_Y);
        foreach (var name in new[] { "break 1", "break 2" }) level.Checkpoint(start(name));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>From all sides, one after the other.</summary>
    static void guests(LevelSheet level, float from, float until, float every, bool isHard)
    {
        (float X, float Y)[] doors = [(-60, 200), (1340, 520), (300, -60), (980, 780), (-60, 560), (1340, 140), (900, -60), (360, 780)];
        var i = 0;
        for (var beat = from; beat < until - 4; beat += every, i++)
            for (var guest = 0; guest < (isHard ? 2 : 1); guest++)
                level.Ghost(beat, Math.Min(beat + 16, until), doors[(i + guest * 3) % 8].X, doors[(i + guest * 3) % 8].Y);
    }

    /// <summary>Two feet, one after the other; one can stand between them.</summary>
    static void taps(LevelSheet level, float from, float until, float every)
    {
        float[] places = [30, 990, 480, 860, 320, 130, 870, 560, 180, 640];
        var i = 0;
        for (var beat = from; beat < until; beat += every, i++)
            for (var foot = 0; foot < 2; foot++)
                level.Beam(beat + foot, i % 2 == 0 ? Side.DOWN : Side.UP, places[i % places.Length] + foot * 260, 560);
    }
}
