using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// A queue round the block: tall people stand in line, and on each bar everybody shuffles one place on. Those who push throw bombs. At last the door opens,
/// a spot of light in a wall of noise, and all must fit into it.
/// </summary>
static class HypeLevel
{
    const float PLACE = 160, MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        var parts = score.Sections;
        queue(level, parts[1], isHard ? 2 : 1);
        queue(level, parts[2], isHard ? 4 : 2);
        pushing(level, parts[3], isHard);
        // who is new here sees one of them, until the bombs come
        if (isHard) queue(level, parts[3], 2);
        else queue(level, parts[3], 1, bars: 4);
        // who is new here queues for a while before anybody holds hands
        if (isHard) rings(level, parts[4], isHard);
        else queue(level, parts[4], 1, bars: 6);
        queue(level, parts[5], isHard ? 4 : 2);
        door(level, parts[6], isHard);
        band(level, parts[7], isHard);
        rings(level, parts[8], isHard);
        queue(level, parts[9], isHard ? 4 : 3, 0.1f);
        pushing(level, parts[9], isHard);
        door(level, parts[10], isHard);
        closing(level, level.End(parts[11]) - 4, isHard);

        foreach (var i in new[] { 4, 7, 9 }) level.Checkpoint(level.Start(parts[i]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>One place forward on each bar. Who is at the front goes to the end again.</summary>
    static void queue(LevelSheet level, Section part, int people, float from = 0.5f, int bars = int.MaxValue)
    {
        const int places = 8;
        foreach (var (i, beat) in level.Hits(part, "x...............", bars: bars))
            for (var who = 0; who < people; who++)
                level.Body(beat, Bodies.Guest, ((i + part.FirstBar + who * places / people) % places + from) * PLACE, hold: people > 1 ? 1.5f : 1);
    }

    /// <summary>A bomb over the heads, and a surge where it gets too narrow.</summary>
    static void pushing(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "x...............|................|................|................", fromBar: 1))
            level.Bomb(beat, LevelSheet.WIDTH - 20, 180 + i * 90);
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "................|................|x...............|................", fromBar: 2))
                level.Surge(beat, 320 + i * 420 % 700, 560, Side.DOWN, warn: 6);
    }

    /// <summary>They hold hands and close in: get into the middle, or dash through.</summary>
    static void rings(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "................|................|................|x...............", bars: part.Bars - 1))
            level.Ring(beat, MID_X, MID_Y, isHard ? 1.1f : 0.75f);
        foreach (var (i, beat) in level.Hits(
            part,
            isHard ? "x.......x.......|x...............|................|................"
                : "x...............|x...............|................|................"))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 160 + i * 370 % 960, 280, warn: 5);
    }

    /// <summary>Now! Everything is loud but one spot, and it moves on.</summary>
    static void door(LevelSheet level, Section part, bool isHard)
    {
        float[] heights = [300, 430, 430, 300];
        // from one to the next it is not too far to walk
        var aside = isHard ? 262 : 140;
        foreach (var (i, beat) in level.Hits(part, "................|x..............."))
        {
            var x = MID_X + (i % 2 == 0 ? -aside : aside);
            level.Island(beat, x, heights[i % heights.Length], isHard ? 127 : 160, warn: 7.5f, hold: 0.75f);
            level.Jerk(beat, Side.DOWN, 16);
            // the bouncer
            level.Pillar(beat + 4, isHard ? x : MID_X + (i % 3 - 1) * PLACE / 2, 20, hold: 0.75f);
        }
    }

    /// <summary>It shuts from both sides. On hard nobody is let in any more.</summary>
    static void closing(LevelSheet level, float beat, bool isHard)
    {
        if (isHard) level.Ring(beat, MID_X, MID_Y, 2);
        else
            for (var place = 2; place < 4; place++)
                foreach (var side in new[] { -1, 1 }) level.Pillar(beat, MID_X + side * place * PLACE, 20, warn: 6, hold: 2);
    }

    /// <summary>Somebody plays in the street: two boxes that fire where the tune tells them to.</summary>
    static void band(LevelSheet level, Section part, bool isHard)
    {
        float start = level.Start(part), length = part.Bars * level.Score.BeatsPerBar;
        level.Guns(start + 4, "low", 240, 540, size: 80, hold: length - 8);
        level.Guns(start + 4, "high", 1040, 180, size: 80, hold: length - 8);
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.......x......." : "x...............", fromBar: 2, bars: part.Bars - 4))
        {
            var isLow = i % 2 == 0;
            level.Fire(beat, isLow ? "low" : "high", i % 4 < 2 ? isLow ? Side.RIGHT : Side.LEFT : isLow ? Side.UP : Side.DOWN, warn: 3, hold: 2);
        }
    }
}
