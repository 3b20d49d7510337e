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

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        drops(level, level["spring"], 2, isHard);
        stream(level, isHard);
        pool(level, isHard);
        closing(level, level["rapids"], true, isHard);
        // who comes from between the banks is in the middle
        fall(level, level["fall"], isHard ? [2, 4, 2, 3, 1, 3, 1, 2] : [2, 3, 4, 3, 2, 1, 2, 3], isHard);
        whiteWater(level, isHard);
        mist(level, isHard);
        closing(level, level["edge"], false, isHard);
        tide(level, isHard);
        drops(level, level["evening"], 0, isHard);

        foreach (var name in new[] { "pool", "fall", "mist", "sea" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Drops fall where the harp plays.</summary>
    static void drops(LevelSheet level, Section part, int fromBar, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.....x...x.x..." : "x.......x.......", fromBar, part.Bars - fromBar - 1))
            level.Ball(beat, 240 + i * 470 % 900, 10, 90, 2.4f, 30 + i % 3 * 8);
    }

    /// <summary>Broad currents, one a bar; each stays while the next is announced beside it.</summary>
    static void stream(LevelSheet level, bool isHard)
    {
        float[] places = [200, 520, 880, 1080, 760, 400, 640, 240];
        foreach (var (i, beat) in level.Hits(level["stream"], "x..............."))
            level.Body(beat, Bodies.Waterfall, places[i], hold: 2);
        // and another one across it
        if (isHard)
            foreach (var (i, beat) in level.Hits(level["stream"], "........x.......|................", fromBar: 1))
                level.Flood(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, 110 + i * 250 % 500, 170, warn: 4, hold: 2);
        foreach (var (i, beat) in level.Hits(level["stream"], isHard ? "......x.....x..." : "........x.......", fromBar: 4))
            level.Ball(beat, 12, 150 + i * 140 % 480, 0, 2.6f, 34);
    }

    /// <summary>Rings on still water. They grow for a long time.</summary>
    static void pool(LevelSheet level, bool isHard)
    {
        (float X, float Y)[] places = [(330, 260), (950, 460), (640, 200), (300, 520), (980, 220), (560, 500), (220, 300), (900, 420)];
        foreach (var (i, beat) in level.Hits(level["pool"], "x..............."))
        {
            level.Hole(beat, places[i].X, places[i].Y, isHard ? 240 : 190, isHard ? 1.2f : 0.9f, warn: 4, hold: 4);
            // a stone that skips all the way
            for (var skip = 0; isHard && skip < 5; skip++)
                level.Hole(
                    beat + 1.5f + skip * 0.5f, LevelSheet.WIDTH - places[i].X + (skip - 2) * 100, LevelSheet.HEIGHT - places[i].Y,
                    90 + skip * 20, 0.6f, warn: 4, hold: 1);
        }
    }

    /// <summary>The banks come closer with every bar.</summary>
    static void closing(LevelSheet level, Section part, bool isUpright, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", bars: 3))
        {
            float length = isUpright ? LevelSheet.WIDTH : LevelSheet.HEIGHT, reach = length * (0.12f + i * (isHard ? 0.052f : 0.045f));
            level.Flood(beat, isUpright ? Side.DOWN : Side.RIGHT, reach / 2, reach, warn: 3);
            level.Flood(beat, isUpright ? Side.UP : Side.LEFT, length - reach / 2, reach, warn: 3);
        }
    }

    /// <summary>A curtain of water with a gap of two columns.</summary>
    static void fall(LevelSheet level, Section part, int[] gaps, bool isHard)
    {
        // spray, where one is safe from the water
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "........x.......")) level.Ball(beat, (gaps[i] + 0.6f + i % 2 * 0.8f) * COLUMN, 10, 90, 3.4f, 26);
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            for (var column = 0; column < COLUMNS; column++)
                if (column < gaps[i] || column > gaps[i] + 1)
                    level.Body(beat, Bodies.Waterfall, (column + 0.5f) * COLUMN, hold: isHard ? 1.25f : 1.6f);
    }

    /// <summary>Foam rises and long logs drift across it.</summary>
    static void whiteWater(LevelSheet level, bool isHard)
    {
        var part = level["white water"];
        foreach (var (i, beat) in level.Hits(part, isHard ? "x..x..x...x..x.." : "x.....x...x....."))
            level.Ball(beat, 90 + i * 337 % 1100, LevelSheet.HEIGHT - 10, 270 + (i % 3 - 1) * 12, 3, 18 + i % 4 * 7);
        float[] heights = [180, 500, 320, 600, 130, 420, 560, 250];
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            level.Flood(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i], isHard ? 210 : 96, warn: 3, hold: isHard ? 2 : 1.5f);
        // a second log drifts after the first
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "........x.......|................"))
                level.Flood(beat, i % 2 == 0 ? Side.LEFT : Side.RIGHT, (heights[2 * i] + heights[2 * i + 1]) / 2, 110, warn: 3, hold: 2);
    }

    /// <summary>One can hardly see anything, and hardly anything is there.</summary>
    static void mist(LevelSheet level, bool isHard)
    {
        level.Breathe(level.Start(level["mist"]));
        foreach (var (i, beat) in level.Hits(level["mist"], "x...............|................"))
            level.Hole(beat, i % 2 == 0 ? 380 : 900, i < 2 ? 260 : 470, 260, 0.5f, warn: 6, hold: 5);
        foreach (var (i, beat) in level.Hits(level["mist"], isHard ? "....x.....x....." : "........x.......", fromBar: 2))
            level.Ball(beat, LevelSheet.WIDTH - 12, 130 + i * 230 % 460, 180, 2, 40);
    }

    /// <summary>The sea comes in, bar by bar, and goes out again; gulls cross above it.</summary>
    static void tide(LevelSheet level, bool isHard)
    {
        float[] heights = [110, 210, 310, 400, 460, 380, 250, 120];
        var part = level["sea"];
        // waterspouts, where there is sky left
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "........x......."))
                level.Body(beat, Bodies.Waterfall, 150 + i * 470 % 980, hold: 1);
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            level.Flood(beat, Side.RIGHT, LevelSheet.HEIGHT - heights[i] / 2, heights[i], warn: 3, hold: 2.8f);
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.x..x..x.x..x.." : "....x.......x..."))
            level.Ball(beat, i % 2 == 0 ? 12 : LevelSheet.WIDTH - 12, 60 + i * 83 % 170, i % 2 == 0 ? 0 : 180, 3.2f, 22);
    }
}
