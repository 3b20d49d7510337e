using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Ghosts Get the Good Shoes: a ball at midnight. A ghost asks for a dance, and goes from corner to corner: whoever stays across the floor dances well.
/// Where it stamps, sparks fly. In between little guests drift in, somebody without feet taps, and a sickle would like to cut in.
/// </summary>
static class MidnightDanceLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, LEFT = 125, RIGHT = 1155, TOP = 185, LOW = 565;

    static readonly (float X, float Y)[]
        ROUND = [(LEFT, TOP), (RIGHT, TOP), (RIGHT, LOW), (LEFT, LOW)],
        ACROSS = [(RIGHT, LOW), (LEFT, LOW), (LEFT, TOP), (RIGHT, TOP)],
        SLOWLY = [(190, LOW), (190, LOW), (940, LOW), (940, LOW), (940, TOP), (940, TOP), (300, TOP), (300, TOP)];

    /// <summary>Somebody without feet taps where nobody has danced.</summary>
    static readonly (float Beat, float X)[] TAPS = [(146, 770), (178, 30), (184, 770), (263, 1170), (274, 230), (280, 450), (293, 1170), (303, 340)];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        float start(string name) => level.Start(level[name]);
        float end(string name) => level.End(level[name]);
        var sparks = isHard ? 24 : 20;
        foreach (var (verse, last) in new[] { ("verse 1", "verse 1"), ("verse 2", "build 1"), ("verse 3", "verse 3") })
        {
            guests(level, start(verse) + 2, end(verse), isHard ? 5 : 6, isHard);
            // it warms up
            level.Waltz(start(verse) + 8, end(last) - 2, 4, sparks, SLOWLY);
        }
        // there is a checkpoint: whoever falls later finds it dancing, too
        level.Waltz(start("build 2") + 2, end("build 2") - 1, 4, sparks, [SLOWLY[^1], .. SLOWLY]);
        foreach (var name in new[] { "break 1", "break 2" }) level.Sickle(start(name) + 6, start(name) + 8, start(name) + 15, MID_X, MID_Y, drops: false);
        foreach (var name in new[] { "drop 1", "drop 2", "drop 3", "drop 4" })
        {
            level.Waltz(start(name) + 4, end(name) - 1, 4, sparks, ROUND);
            // the other one walks ahead of it; on hard it comes at once, from across the floor
            level.Waltz(start(name) + (isHard ? 6 : 10), end(name) - 1, 4, sparks, ACROSS);
            if (isHard && name != "drop 4") level.Sickle(start(name) + 8, start(name) + 12, end(name) - 2, MID_X, MID_Y);
        }
        if (!isHard)
            foreach (var (beat, x) in TAPS) level.Beam(beat, Side.DOWN, x, 800);
        // it bows, and the guests go home
        level.Dancer(start("outro 1") + 4, start("outro 1") + 24, MID_X - 60, LOW, 2, sparks);
        for (var i = 0; i < 5; i++) level.GhostOut(start("outro 1") + 8 + i * 3, MID_X, MID_Y);
        foreach (var name in new[] { "break 1", "drop 3", "build 2" }) level.Checkpoint(start(name));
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
}
