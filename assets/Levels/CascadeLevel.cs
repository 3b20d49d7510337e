using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Water that takes its time. Nothing here is fast; the shapes are wide, stay long, and leave a way that moves with the harp.
/// The waterfall is a curtain with a gap that wanders, and in the last chorus the tide rises until only the sky is left, and falls again.
/// </summary>
static class CascadeLevel
{
    const int COLUMNS = 6;
    const float COLUMN = LevelSheet.WIDTH / COLUMNS;

    public static LevelSheet Normal(Score score)
    {
        var level = new LevelSheet(score);
        drops(level, level["spring"], 2);
        stream(level);
        pool(level);
        closing(level, level["rapids"], true);
        fall(level, level["fall"], [0, 1, 2, 3, 4, 3, 2, 1]);
        whiteWater(level);
        mist(level);
        closing(level, level["edge"], false);
        tide(level);
        drops(level, level["evening"], 0);

        foreach (var name in new[] { "pool", "fall", "mist", "sea" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Drops fall where the harp plays.</summary>
    static void drops(LevelSheet level, Section part, int fromBar)
    {
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", fromBar, part.Bars - fromBar - 1))
            level.Ball(beat, 240 + i * 470 % 900, 10, 90, 2.4f, 30 + i % 3 * 8);
    }

    /// <summary>Broad currents, one a bar; each stays while the next is announced beside it.</summary>
    static void stream(LevelSheet level)
    {
        float[] places = [200, 520, 880, 1080, 760, 400, 640, 240];
        foreach (var (i, beat) in level.Hits(level["stream"], "x..............."))
            level.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, places[i], 180, warn: 4, hold: 2);
        foreach (var (i, beat) in level.Hits(level["stream"], "........x.......", fromBar: 4)) level.Ball(beat, 12, 150 + i * 140, 0, 2.6f, 34);
    }

    /// <summary>Rings on still water. They grow for a long time.</summary>
    static void pool(LevelSheet level)
    {
        (float X, float Y)[] places = [(330, 260), (950, 460), (640, 200), (300, 520), (980, 220), (560, 500), (220, 300), (900, 420)];
        foreach (var (i, beat) in level.Hits(level["pool"], "x...............")) level.Hole(beat, places[i].X, places[i].Y, 190, 0.9f, warn: 4, hold: 4);
    }

    /// <summary>The banks come closer with every bar.</summary>
    static void closing(LevelSheet level, Section part, bool isUpright)
    {
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", bars: 3))
        {
            float length = isUpright ? LevelSheet.WIDTH : LevelSheet.HEIGHT, reach = length * (0.12f + i * 0.045f);
            level.Flood(beat, isUpright ? Side.DOWN : Side.RIGHT, reach / 2, reach, warn: 3);
            level.Flood(beat, isUpright ? Side.UP : Side.LEFT, length - reach / 2, reach, warn: 3);
        }
    }

    /// <summary>A curtain of water with a gap of two columns.</summary>
    static void fall(LevelSheet level, Section part, int[] gaps)
    {
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            for (var column = 0; column < COLUMNS; column++)
                if (column < gaps[i] || column > gaps[i] + 1)
                    level.Flood(beat, Side.DOWN, (column + 0.5f) * COLUMN, COLUMN * 0.96f, warn: 3, hold: 1.6f);
    }

    /// <summary>Foam rises and long logs drift across it.</summary>
    static void whiteWater(LevelSheet level)
    {
        var part = level["white water"];
        foreach (var (i, beat) in level.Hits(part, "x.....x...x....."))
            level.Ball(beat, 90 + i * 337 % 1100, LevelSheet.HEIGHT - 10, 270 + (i % 3 - 1) * 12, 3, 18 + i % 4 * 7);
        float[] heights = [180, 500, 320, 600, 130, 420, 560, 250];
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            level.Flood(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i], 96, warn: 3, hold: 1.5f);
    }

    /// <summary>One can hardly see anything, and hardly anything is there.</summary>
    static void mist(LevelSheet level)
    {
        foreach (var (i, beat) in level.Hits(level["mist"], "x...............|................"))
            level.Hole(beat, i % 2 == 0 ? 380 : 900, i < 2 ? 260 : 470, 260, 0.5f, warn: 6, hold: 5);
        foreach (var (i, beat) in level.Hits(level["mist"], "........x.......", fromBar: 2))
            level.Ball(beat, LevelSheet.WIDTH - 12, 130 + i * 230 % 460, 180, 2, 40);
    }

    /// <summary>The sea comes in, bar by bar, and goes out again; gulls cross above it.</summary>
    static void tide(LevelSheet level)
    {
        float[] heights = [110, 210, 310, 400, 460, 380, 250, 120];
        var part = level["sea"];
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            level.Flood(beat, Side.RIGHT, LevelSheet.HEIGHT - heights[i] / 2, heights[i], warn: 3, hold: 2.8f);
        foreach (var (i, beat) in level.Hits(part, "....x.......x..."))
            level.Ball(beat, i % 2 == 0 ? 12 : LevelSheet.WIDTH - 12, 60 + i * 83 % 170, i % 2 == 0 ? 0 : 180, 3.2f, 22);
    }
}
