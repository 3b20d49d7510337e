using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// A picture of ten lines: the odd ones first, then the even ones. Their shadows fall before they do. Lasers look for a signal in between, and in the end
/// the picture is built line by line until one is left, and in it everybody steps from column to column.
/// </summary>
static class InterlacedLevel
{
    const int LINES = 10;
    const float LINE = LevelSheet.HEIGHT / LINES, MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        var parts = score.Sections;
        single(level, parts[1], isHard);
        signal(level, parts[2], isHard);
        tuning(level, parts[3], isHard);
        field(level, parts[4], isHard);
        weave(level, parts[5], isHard);
        level.Cross(level.Start(parts[6]) + 8, MID_X, MID_Y, 45, 0.2f, warn: 7, hold: 4);
        tuning(level, parts[7], isHard);
        field(level, parts[8], isHard);
        picture(level, parts[9], isHard);
        if (isHard) lines(level, level.End(parts[10]) - 8, 0, isHard);
        lines(level, level.End(parts[10]) - 4, 1, isHard);

        foreach (var i in new[] { 3, 7 }) level.Checkpoint(level.Start(parts[i]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    static float middle(int line) => (line + 0.5f) * LINE;

    static void lines(LevelSheet level, float beat, int first, bool isHard, int every = 2)
    {
        for (var line = first; line < LINES; line += every)
            level.Flood(beat, first % 2 == 0 ? Side.RIGHT : Side.LEFT, middle(line), LINE * (isHard ? 0.74f : 0.46f), warn: 3.9f, hold: 0.75f);
    }

    /// <summary>One line at a time, an odd one and then its neighbour.</summary>
    static void single(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x...........x..." : "x..............."))
        {
            var line = (i / 2 * 6 + i % 2) % LINES;
            level.Flood(beat, Side.RIGHT, middle(line), LINE * 0.84f, hold: 1.3f);
            if (isHard) level.Flood(beat, Side.LEFT, middle((line + 4) % LINES), LINE * 0.84f, hold: 1.3f);
        }
    }

    /// <summary>Crosses look for a signal, and lines disturb it.</summary>
    static void signal(LevelSheet level, Section part, bool isHard)
    {
        (float X, float Y)[] places = [(360, 250), (920, 470), (920, 250), (360, 470)];
        foreach (var (i, beat) in level.Hits(part, "x...............|................"))
            level.Cross(beat, places[i % 4].X, places[i % 4].Y, i * 22.5f, isHard ? 0.45f : 0.25f, warn: 5, hold: 3);
        foreach (var (i, beat) in level.Hits(part, "................|x.......x......."))
            level.Flood(beat, Side.RIGHT, middle(i * 3 % LINES), LINE * 0.84f, hold: 1);
    }

    /// <summary>The hand of a dial turns once, slowly, and then it is quiet.</summary>
    static void tuning(LevelSheet level, Section part, bool isHard)
    {
        var length = part.Bars * level.Score.BeatsPerBar;
        level.Hand(level.Start(part) + 5, MID_X, MID_Y, 90, isHard ? 0.5f : 0.36f, warn: 5, hold: length - 9);
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "x...............|................", fromBar: 2, bars: part.Bars - 4))
                level.Fly(beat, i % 2 == 0, 120 + i * 170 % 480, 4, 26);
    }

    /// <summary>Odd, even, and a rest: a step aside is enough. Who is new here sees every fourth line.</summary>
    static void field(LevelSheet level, Section part, bool isHard)
    {
        const string strikes = "x...............", rests = "................";
        string[] bars = isHard ? [strikes, strikes, rests, strikes, strikes, rests, strikes, rests] : [strikes, strikes, rests, rests];
        foreach (var (i, beat) in level.Hits(part, string.Join('|', bars)))
            if (isHard) lines(level, beat, i % 2, isHard);
            else lines(level, beat, i % 4, isHard, 4);
    }

    /// <summary>Lines lie, columns stand, and what they weave has holes.</summary>
    static void weave(LevelSheet level, Section part, bool isHard)
    {
        const int columns = 8;
        const float column = LevelSheet.WIDTH / columns;
        foreach (var (i, beat) in level.Hits(part, "x...............|................"))
        {
            // who is new here meets one after the other
            if (isHard || i % 2 == 0) lines(level, beat, isHard ? i % 2 : i / 2 % 2, isHard);
            if (!isHard && i % 2 == 0) continue;
            for (var at = i / 2 % 2; at < columns; at += 2)
                level.Flood(beat + 4, i % 2 == 0 ? Side.DOWN : Side.UP, (at + 0.5f) * column, column * (isHard ? 0.8f : 0.7f), warn: 3.9f);
            if (isHard) level.Fly(beat + 2, i % 2 == 0, middle(i % 2 == 0 ? 3 : 6), 5, 20);
        }
    }

    /// <summary>Line by line, from above and below, until one is free. Then the columns come.</summary>
    static void picture(LevelSheet level, Section part, bool isHard)
    {
        const int half = 4, columns = 6;
        const float column = LevelSheet.WIDTH / columns;
        float start = level.Start(part), bars = 4 * level.Score.BeatsPerBar;
        for (var time = 0; time < part.Bars / 4; time++, start += bars)
        {
            var end = start + bars - 2.5f;
            for (var line = 0; line < half; line++)
            {
                level.Flood(start + line, Side.RIGHT, middle(line), LINE * 1.01f, warn: 3.5f, end - start - line);
                level.Flood(start + line, Side.LEFT, middle(LINES - 1 - line), LINE * 1.01f, warn: 3.5f, end - start - line);
            }
            for (var blow = 0; blow < (isHard ? 2 : 1 + time); blow++)
                for (var at = blow; at < columns; at += 2)
                    level.Beam(start + 7 + blow * (isHard ? 3 : 4), Side.DOWN, (at + 0.5f) * column, isHard ? 600 : 400, warn: 4, hold: 0.75f);
        }
    }
}
