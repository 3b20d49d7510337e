using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Spikes in the mirror: whatever shoots out of one wall comes out of the other one next. An arrow always tells the truth. In the end it says "run", and the
/// whole room fills up behind the players, to the right and back again.
/// </summary>
static class OnTheRunLevel
{
    const float WIDE = 80, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        var parts = score.Sections;
        // where nobody stands yet
        level.Spikes(level.Start(parts[0]) + 12, Side.LEFT, 150, 70, warn: 6, hold: 2);
        mirror(level, parts[1], isHard, false);
        halves(level, parts[2], isHard);
        teeth(level, parts[3], isHard);
        mirror(level, parts[4], true, isHard);
        mirror(level, parts[5], true, isHard);
        breath(level, parts[6]);
        teeth(level, parts[7], isHard);
        run(level, parts[8], isHard);
        run(level, parts[9], isHard);
        halves(level, parts[10], isHard);
        mirror(level, parts[11], true, isHard);
        close(level, parts[12]);

        foreach (var i in new[] { 3, 7, 10 }) level.Checkpoint(level.Start(parts[i]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Two bars from the left; two beats later the same two upside down from the right.</summary>
    static void mirror(LevelSheet level, Section part, bool isDense, bool isHard)
    {
        float[] heights = [120, 250, 180, 310, 90, 220];
        foreach (var (i, written) in level.Hits(part, isHard && isDense ? "x.......x......." : "x..............."))
        {
            var beat = level.Heard(written);
            var y = heights[(i + part.FirstBar) % heights.Length];
            void jaw()
            {
                level.Spikes(beat, Side.LEFT, y, isHard ? 92 : 80, hold: 1.5f, isSecondLook: i % 2 == 1);
                if (isDense) level.Spikes(beat, Side.LEFT, y + 250, isHard ? 92 : 80, hold: 1.5f);
                if (isHard) level.Spikes(beat, Side.RIGHT, y + 130, 70, hold: 1.5f);
            }
            if (i % 2 == 0) jaw();
            else level.MirrorX(() => level.MirrorY(jaw));
        }
        // in the mirror there is somebody else
        if (isDense)
            foreach (var (i, beat) in level.Hits(part, isHard ? "......x.......x." : "..............x."))
            {
                void look() => level.Body(level.Heard(beat), Bodies.Mirror, 20, 110 + i * 190 % 500, 190, 0, 150);
                if (i % 2 == 0) look();
                // whoever is good meets both, now and then
                if (i % 2 == 1 || isHard && i % 4 == 0) level.MirrorX(() => level.MirrorY(look));
            }
        // nobody waits between them
        foreach (var (i, beat) in level.Hits(part, isHard && isDense ? "....x.......x..." : "........x......."))
            level.Spikes(level.Heard(beat), i % 2 == 0 ? Side.UP : Side.DOWN, 100 + i * 430 % 1080, isHard ? 70 : 60, hold: 1, dances: 0);
    }

    /// <summary>The arrow points to the half that stays free.</summary>
    static void halves(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "................|x..............."))
        {
            var isUp = i % 2 == 0;
            level.Arrow(beat - 6, isUp ? Side.UP : Side.DOWN, hold: 5);
            for (var row = 0; row < 4; row++)
                foreach (var side in new[] { Side.LEFT, Side.RIGHT })
                    level.Spikes(beat, side, isUp ? LevelSheet.HEIGHT - (row + 0.5f) * WIDE : (row + 0.5f) * WIDE, warn: 5, hold: isHard ? 2.75f : 1);
            // a single one reaches into the free half
            if (isHard) level.Spikes(beat + 4, i % 4 < 2 ? Side.LEFT : Side.RIGHT, isUp ? 130 : 590, 75, hold: 1);
        }
    }

    /// <summary>One after the other they grow out of the floor, nearer and nearer; then a breath.</summary>
    static void teeth(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.......x......." : "x...............", bars: 3))
        {
            level.Spikes(beat, Side.DOWN, 70 + i * (isHard ? 80 : 160), 60, hold: 3);
            level.Spikes(beat, Side.UP, LevelSheet.WIDTH - 70 - i * (isHard ? 80 : 160), 60, hold: 3);
        }
    }

    /// <summary>Nothing but two mirrors that look for each other.</summary>
    static void breath(LevelSheet level, Section part)
    {
        level.Body(level.Start(part) + 4, Bodies.Mirror, 40, MID_Y - 150, 330, speed: 120);
        level.Body(level.Start(part) + 4, Bodies.Mirror, LevelSheet.WIDTH - 40, MID_Y + 150, 330, 180, 120);
    }

    /// <summary>Run! Column after column, a beat each, and all of them stay until everybody is at the other end.</summary>
    static void run(LevelSheet level, Section part, bool isHard)
    {
        const int bars = 4;
        var columns = isHard ? 13 : 11;
        for (var bar = 0; bar < part.Bars; bar += bars)
        {
            var start = level.Start(part) + bar * level.Score.BeatsPerBar;
            void chase()
            {
                level.Arrow(start - 3, Side.RIGHT, hold: 4);
                for (var column = 0; column < columns; column++)
                {
                    var beat = start + column;
                    level.Spikes(
                        beat, column % 2 == 0 ? Side.UP : Side.DOWN, (column + 0.5f) * WIDE, warn: 3, hold: start + columns + 0.5f - beat, dances: 0,
                        isSecondLook: column % 2 == 1);
                }
                // they are not alone
                for (var other = 0; other < (isHard ? 5 : 2); other++) level.Fly(start + 2 + other * 2, false, 90 + (other * 3 + bar) * 130 % 560, 5, 34);
            }
            if (bar / bars % 2 == 0) chase();
            else level.MirrorX(chase);
        }
    }

    /// <summary>Both walls bite at last, and leave a lane in the middle.</summary>
    static void close(LevelSheet level, Section part)
    {
        var beat = level.End(part) - 4;
        level.Arrow(beat - 7, Side.DOWN, y: 200, hold: 5);
        level.Arrow(beat - 7, Side.UP, y: 520, hold: 5);
        foreach (var y in new[] { 40, 120, 200, 520, 600, 680 })
            foreach (var side in new[] { Side.LEFT, Side.RIGHT }) level.Spikes(beat, side, y, warn: 6, hold: 2);
    }
}
