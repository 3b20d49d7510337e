namespace Qvx.Assets;

/// <summary>
/// Ghosts Get the Good Shoes: a ball at midnight. A ghost warms up, and shoes with somebody in them walk where it is not. In a drop ghosts leap from
/// corner to corner, and a chorus line stamps on every other place of the floor: one dances along, or is stepped on.
/// </summary>
static class MidnightDanceLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, LEFT = 165, RIGHT = 1115, TOP = 180, LOW = 540;

    static readonly (float X, float Y)[]
        ROUND = [(LEFT, TOP), (RIGHT, TOP), (RIGHT, LOW), (LEFT, LOW)],
        ACROSS = [(RIGHT, LOW), (LEFT, LOW), (LEFT, TOP), (RIGHT, TOP)];

    /// <summary>Somebody steps where nobody has danced.</summary>
    static readonly (float Beat, float X, float Y, bool IsToLeft)[] LONE =
    [
        (100, 1050, 180, false), (100, 1150, 440, true), (148, 0, 60, true), (148, 1050, 180, false), (179, 0, 60, true), (179, 1015, 500, false),
        (179, 1050, 60, true), (219, 1050, 180, false), (219, 1150, 440, true), (223, 0, 60, true), (223, 1050, 180, false), (227, 0, 60, true),
        (227, 1050, 60, true), (227, 1190, 540, true), (272, 245, 580, true), (272, 315, 220, false), (272, 980, 580, true), (272, 1085, 180, true),
        (276, 0, 60, true), (276, 245, 580, true), (276, 945, 500, false), (276, 1085, 220, true), (325.5f, 0, 620, true), (325.5f, 665, 220, false),
        (325.5f, 980, 580, true), (325.5f, 1085, 60, true), (330, 0, 620, true), (330, 315, 220, false), (330, 700, 500, true), (330, 1085, 60, true),
    ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        float start(string name) => level.Start(level[name]);
        float end(string name) => level.End(level[name]);
        foreach (var (verse, last) in new[] { ("verse 1", "verse 1"), ("verse 2", "build 1"), ("verse 3", "build 2") })
        {
            guests(level, start(verse) + 2, end(verse), isHard ? 5 : 6, isHard);
            // it warms up
            level.Waltz(start(verse) + 8, isHard ? start(verse) + 16 : end(last) - 2, 8, 7.6f, ACROSS);
            if (isHard)
                for (var beat = start(verse) + 18; beat < end(last) - 12; beat += 16) whirl(level, beat, isHard);
            walk(level, start(verse) + 8, end(last) - 2);
        }
        foreach (var name in new[] { "break 1", "break 2" })
        {
            level.Sickle(start(name) + 6, start(name) + 8, start(name) + 15, MID_X, MID_Y, drops: false);
            // somebody still hums
            foreach (var (beat, x, y) in new[] { (4, 565, 150), (7, 720, 150), (10, 890, 150), (14, 1205, 150) }) tap(level, start(name) + beat, x, y);
        }
        foreach (var name in new[] { "drop 1", "drop 2", "drop 3", "drop 4" })
        {
            whirl(level, start(name) + 4, isHard, isHard || name != "drop 1");
            if (isHard || name == "drop 4")
            {
                for (var i = 0; i < 2; i++) line(level, start(name) + 17 + i * 2, i);
                whirl(level, start(name) + 20, isHard);
            }
            else
                for (var i = 0; i < 6; i++) line(level, start(name) + 20 + i * 2, i);
            if (isHard && name != "drop 4") level.Sickle(start(name) + 8, start(name) + 12, end(name) - 2, MID_X, MID_Y);
        }
        // between two dances somebody steps where one could have sat them out
        (float X, float Y)[] sat = isHard ? [(1140, 190)] : [(130, 230), (580, 150), (900, 150), (290, 450), (1050, 450)];
        foreach (var (x, y) in sat) tap(level, start("drop 3") + 16, x, y, false, 440, 4, 3.5f);
        // it bows, and the guests go home
        var outro = start("outro 1");
        level.Waltz(outro + 4, outro + 24, 2, 2, (MID_X, LOW));
        for (var i = 0; i < 4; i++) line(level, outro + 8 + i * 4, i, 3);
        for (var i = 0; i < 5; i++) level.GhostOut(outro + 8 + i * 3, MID_X, MID_Y);
        foreach (var (beat, x, y, isToLeft) in LONE) tap(level, beat, x, y, isToLeft, 440);
        foreach (var name in new[] { "break 1", "break 2" }) level.Checkpoint(start(name));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Somebody in a good shoe.</summary>
    static void tap(LevelSheet level, float beat, float x, float y, bool isToLeft = false, float wide = 360, float warn = 3, float hold = 0.75f) =>
        level.Body(level.Heard(beat), Bodies.GoodShoe, x, y, wide, isToLeft ? 180 : 0, 12, warn, hold, isMarked: false);

    /// <summary>They leap from corner to corner, one right after the other; whoever is new meets one first.</summary>
    static void whirl(LevelSheet level, float beat, bool isHard, bool areTwo = true)
    {
        var takes = isHard ? 1.25f : 2;
        level.Waltz(beat, beat + 11, 4, takes, ROUND);
        if (areTwo) level.Waltz(beat + (isHard ? 1 : 1.5f), beat + 11, 4, takes, ACROSS);
    }

    /// <summary>A chorus line: every other place of the floor, and then those between. Twice they point inwards, and twice outwards.</summary>
    static void line(LevelSheet level, float beat, int turn, float warn = 2)
    {
        var isInwards = turn % 4 < 2;
        for (var place = 0; place < 8; place++)
            if ((place / 4 + place + turn) % 2 != 0)
                tap(level, beat, 160 + place % 4 * 320, 165 + place / 4 * 390, place % 4 > 1 == isInwards, 440, warn);
    }

    /// <summary>Step by step across the floor, and back: always where the ghost is not.</summary>
    static void walk(LevelSheet level, float from, float until)
    {
        const int steps = 5;
        for (var i = 0; from + i * 2 < until; i++)
        {
            var isBack = i % (2 * steps) >= steps;
            tap(level, from + i * 2, 140 + (isBack ? steps - 1 - i % steps : i % steps) * 250, i % 16 < 8 ? 160 : 560, isBack);
        }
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
