using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// Eight Left Feet: dividers that want to dance. All their feet are left ones, so they step to the left, and where the wall is they leap out and come in again
/// on the right. Where they stamp, the web ripples. In the end one dances the round with them: the web strikes like a hand that goes round, and one walks
/// ahead of it, until they change their foot.
/// </summary>
static class SpiderBossLevel
{
    const string SPIDER = "spider", PARTNER = "partner";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, RIGHT = 1030, BESIDE = 920, LEFT = 250, WIDE = 250;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        lesson(level);
        tries(level, level["verse 1"], isHard);
        wreck(level, level["build 1"], BESIDE);
        web(level, level["drop 1"]);
        stamp(level, level["drop 1"], isHard, 280, isHard ? [5, 3, 4, 5, 3, 4, 5] : [4, 5, 3, 4, 5]);
        // it has just leapt out: others get a beat more
        foreach (var (beat, x) in new[] { (isHard ? 0 : 1, 600), (11, 680), (21, 560) }) burst(level, level.Start(level["drop 2"]) + beat, x, 360);
        if (isHard)
        {
            walkers(level, level.Start(level["drop 2"]) - 10, level.Start(level["drop 2"]), 2);
            ranks(level, level["drop 2"]);
            walkers(level, level.Start(level["drop 2"]) + 12, level.End(level["drop 2"]) - 8, 2);
        }
        wall(level, level["break 1"], isHard);
        roll(level, level["drop 3"], isHard);
        steps(level, level["verse 2"], isHard);
        again(level, level["build 2"], isHard);
        web(level, level["drop 4"], MID_X + 50, MID_Y - 30);
        stamp(level, level["drop 4"], isHard, 900, isHard ? [3, 4, 5, 3, 4, 5, 3, 4, 5] : [3, 4, 5, 3, 4, 5]);
        if (isHard) walkers(level, level.Start(level["drop 4"]) + 8, level.End(level["drop 4"]) - 4, 2);
        round(level, isHard);
        foreach (var name in new[] { "drop 1", "drop 3" }) level.Checkpoint(level.Start(level[name]));
        // on hard it comes down a bar earlier
        level.Checkpoint(level.Start(level["build 2"]) - (isHard ? 4 : 0));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>A web is spun, and a sign tells how to dance. Little ones try it, two by two.</summary>
    static void lesson(LevelSheet level)
    {
        var intro = level["intro 1"];
        level.Web(1, level.Start(level["drop 1"]) + 2, isShown: false);
        level.Tell(2, "web", "animShowCenter");
        level.Sign(8);
        foreach (var (i, beat) in level.Hits(intro, "x.x.............", fromBar: 4))
            level.Scuttle(beat, i / 2 % 2 == 0 ? 8 : LevelSheet.WIDTH - 8, 150 + i / 2 * 130 + i % 2 * 50, i / 2 % 2 == 0 ? 0 : 180, 4);
        level.Peek(level.End(intro) - 4);
    }

    /// <summary>Whoever starts again at a checkpoint finds the same web.</summary>
    static void web(LevelSheet level, Section section, float x = MID_X, float y = MID_Y) =>
        level.Web(level.Start(section) + 0.1f, level.End(section) + 40, x: x, y: y);

    /// <summary>On this beat it is there, and a band has told of it.</summary>
    static void comeDown(LevelSheet level, float beat, float x = MID_X, float y = 0)
    {
        level.Mark(beat, Side.UP, x, WIDE, 5);
        level.Boss(beat - 4, Spawn.BOSS_SPIDER, SPIDER, y, x);
    }

    static void stepTo(LevelSheet level, float beat, float x)
    {
        level.Mark(beat, Side.UP, x, WIDE, 6);
        level.Slide(beat - 4, SPIDER, x, 0, 4, ModelEaseEnum.EASE_IN_OUT_SINE);
    }

    /// <summary>It laughs, and leaps out through the ceiling.</summary>
    static void leave(LevelSheet level, float beat, float x = MID_X)
    {
        level.Tell(beat, SPIDER, "laughOut");
        level.Mark(beat + 3, Side.UP, x, WIDE, 3);
    }

    /// <summary>To the left, to the left, and out through the ceiling.</summary>
    static void stepsLeft(LevelSheet level, float start, float every)
    {
        comeDown(level, start, RIGHT);
        stepTo(level, start + every, MID_X);
        stepTo(level, start + 2 * every, LEFT);
        leave(level, start + 3 * every - 4, LEFT);
    }

    /// <summary>It shows how it bursts, and tries a first step.</summary>
    static void tries(LevelSheet level, Section verse, bool isHard)
    {
        var start = level.Start(verse);
        burst(level, start, 600, 320);
        comeDown(level, start + 15, RIGHT);
        stepTo(level, start + 24, BESIDE);
        if (!isHard) return;
        pairs(level, start + 24, LEFT, 2);
        burst(level, start + 17, 500, 200, PARTNER);
    }

    static void pairs(LevelSheet level, float beat, float x, int count)
    {
        for (var i = 0; i < count; i++)
            foreach (var side in new[] { -1, 1 })
                level.Dangle(beat + i * 4, x + side * (60 + i * 80), 16, 90, 4);
    }

    static void steps(LevelSheet level, Section verse, bool isHard)
    {
        var start = level.Start(verse);
        // good players meet it nearer to their midst
        if (isHard) burst(level, start, 770, 320);
        else burst(level, start, 900, 200);
        stepsLeft(level, start + 14, 6);
        if (!isHard) return;
        pairs(level, start + 22, RIGHT, 2);
        walkers(level, start + 12, start + 28, 4);
        burst(level, start + 17, 780, 400, PARTNER);
    }

    /// <summary>A ball on a thread. It draws back for a bar, and then swings through the room on the next first beats.</summary>
    static void wreck(LevelSheet level, Section build, float x)
    {
        var start = level.Start(build);
        level.Tell(start, SPIDER, "spin");
        level.Mark(start + 4, Side.RIGHT, 390, 170, 5);
        leave(level, start + 14, x);
    }

    /// <summary>Where it stamps, the web ripples, ring by ring.</summary>
    static void stamp(LevelSheet level, Section drop, bool isHard, float partnerX, params ReadOnlySpan<int> rings)
    {
        var start = level.Start(drop);
        comeDown(level, start + 4, y: 30);
        var apart = isHard ? 2 : 4;
        for (var i = 0; i < rings.Length; i++) ring(level, level.End(drop) - 4 - (rings.Length - 1 - i) * apart, rings[i], isHard ? 1 : 1.5f);
        leave(level, level.End(drop) - 3);
        // good players meet both who dance here
        if (isHard) burst(level, start, partnerX, 200, PARTNER);
    }

    static void ring(LevelSheet level, float beat, int ring, float hold = 1.5f)
    {
        for (var i = 0; i < WebArt.CELLS; i++) cell(level, beat, ring * WebArt.CELLS + i, hold);
    }

    /// <summary>Only what can be seen.</summary>
    static void cell(LevelSheet level, float beat, int cell, float hold)
    {
        const float seen = 60;
        var (x, y) = WebArt.PlaceOf(cell);
        if (MathF.Abs(x) < MID_X + seen && MathF.Abs(y) < MID_Y + seen) level.CellAt(beat, cell, 4, hold);
    }

    /// <summary>Another web, which does not hang quite where the others do: nobody stands between the same cells until the end.</summary>
    static void again(LevelSheet level, Section build, bool isHard)
    {
        web(level, build, MID_X - 50, MID_Y + 30);
        var start = level.Start(build);
        if (isHard)
        {
            comeDown(level, start - 1);
            wreck(level, build, MID_X);
            burst(level, start, 900, 360, PARTNER);
        }
        else burst(level, start, 860, 340);
        foreach (var (beat, at) in new[] { (2, 4), (6, 5), (10, isHard ? 2 : 3), (14, isHard ? 3 : 2) }) ring(level, start + beat, at);
        // and where neither web has cells
        level.Spin(start + 4, MID_X + 50, MID_Y - 30, 180);
        level.Spin(start + 14, MID_X - 50, MID_Y + 30, 180);
    }

    /// <summary>It laughs here, and rolls up where it is. When it stops for the second time, it will burst.</summary>
    static void burst(LevelSheet level, float beat, float x, float y, string who = SPIDER)
    {
        level.Mark(beat + 3, Side.UP, x, 220, 4);
        level.Boss(beat + 1, Spawn.BOSS_SPIDER_LAUGH_IN, who, y, x);
        level.Tell(beat + 5, who, "stop");
        level.Tell(beat + 5.5f, who, "spinAtk");
        level.Tell(beat + 7.6f, who, "stop");
        level.Tell(beat + 10, who, "destroy");
    }

    /// <summary>Little ones fall in rows that leave one place free.</summary>
    static void ranks(LevelSheet level, Section section)
    {
        // as irregular as a web: equal threads would be stripes
        float[] threads = [50, 160, 340, 450, 630, 740, 920, 1030, 1220];
        int[] gaps = [4, 1, 6, 3, 0, 5, 2];
        for (var row = 0; row < section.Bars - 1; row++)
            for (var place = 0; place < threads.Length; place++)
                if (place != gaps[row] && place != gaps[row] + 1)
                    level.Dangle(level.Start(section) + 4 + row * 4, threads[place], 16, 90, 4);
    }

    /// <summary>It climbs along the left wall, and reaches far into the room.</summary>
    static void wall(LevelSheet level, Section pause, bool isHard)
    {
        var start = level.Start(pause);
        level.Boss(start + 1, Spawn.BOSS_SPIDER_BOSS_LEFT, SPIDER);
        foreach (var (i, beat) in level.Hits(pause, isHard ? "x.......x.......|x..............." : "x...............", fromBar: 1))
            level.Dangle(beat, LevelSheet.WIDTH - 16, 120 + i * 190 % 500, 180, 3);
        level.Sway(start + 2, level.End(pause) - 4);
        level.Tell(level.End(pause) - 3, SPIDER, "disappear");
    }

    /// <summary>It comes down, laughs, and rolls. For good players it stops halfway, and then sheds twice as many.</summary>
    static void roll(LevelSheet level, Section drop, bool isHard)
    {
        web(level, drop);
        var start = level.Start(drop);
        level.Mark(start + 2, Side.UP, MID_X, 220, 5);
        level.Boss(start + 0.5f, Spawn.BOSS_SPIDER_LAUGH_IN, SPIDER);
        // it curls up where it is, and then rolls
        level.Tell(start + 4, SPIDER, "stop");
        level.Tell(start + 5, SPIDER, "spinAtk");
        level.Tell(start + 6.75f, SPIDER, "duplicate");
        if (isHard)
        {
            level.Tell(start + 14, SPIDER, "stop");
            level.Tell(start + 16, SPIDER, "duplicate");
            foreach (var (beat, at) in new[] { (9, 5), (12, 4), (20, 4), (23, 3), (26, 5) }) ring(level, start + beat, at);
            walkers(level, start + 8, start + 28, 2);
        }
        var end = start + (isHard ? 28 : 13);
        level.Tell(end - 3, SPIDER, "stop");
        level.Tell(end, SPIDER, "destroy");
        if (!isHard) foreach (var i in new[] { 3, 4 }) ring(level, end + i * 3, i);
    }

    /// <summary>They stand in the middle, and the web goes round them; then they change their foot, and it goes the other way. In the end they burst.</summary>
    static void round(LevelSheet level, bool isHard)
    {
        web(level, level["drop 5"]);
        float start = level.Start(level["drop 5"]), turn = level.Start(level["drop 6"]), end = level.End(level["drop 6"]);
        level.Mark(start + 3, Side.UP, MID_X, 220, 5);
        level.Boss(start + 1, Spawn.BOSS_SPIDER_LAUGH_IN, SPIDER);
        if (isHard)
        {
            foreach (var at in new[] { 3, 5 }) ring(level, start + 5, at);
            // at a walk first, and then faster
            hand(level, start + 8, start + 12, 2, 1.5f, 1);
            hand(level, start + 12, turn, 1.5f, 1.5f, 1, 11);
        }
        else hand(level, start + 8, turn, 3, 0.75f, 1);
        // where somebody could still stand
        if (!isHard) foreach (var (x, y) in new[] { (40, 670), (885, 235) }) level.Spin(start + 7, x, y);
        level.Tell(turn, SPIDER, "stop");
        foreach (var at in isHard ? new[] { 3, 5 } : [4, 5]) ring(level, turn + 3, at);
        if (isHard)
        {
            hand(level, turn + 6, turn + 12, 2, 1.5f, -1, 8);
            hand(level, turn + 12, end - 6, 1.5f, 1.5f, -1, 5);
        }
        else hand(level, turn + 6, end - 4, 2, 0.5f, -1);
        if (!isHard) foreach (var at in new[] { 1, 2, 3 }) ring(level, end - 1, at, 0.75f);
        if (isHard) walkers(level, turn + 18, end - 8, 4);
        level.Tell(end - 4, SPIDER, "spinAtk");
        level.Tell(end - 1, SPIDER, "stop");
        level.Tell(end, SPIDER, "destroy");
        level.Tell(end, "web", "animDisappearCenterReverse");
        level.Sign(end + 2);
    }

    /// <summary>Little ones cross the floor, from the left and from the right in turn.</summary>
    static void walkers(LevelSheet level, float from, float until, float every)
    {
        for (var i = 0; from + i * every < until; i++)
            level.Scuttle(from + i * every, i % 2 == 0 ? 8 : LevelSheet.WIDTH - 8, 90 + i * 230 % 540, i % 2 == 0 ? 0 : 180, 4);
    }

    /// <summary>A row of cells from the middle to the edge strikes on both sides, and then the next one.</summary>
    static void hand(LevelSheet level, float from, float until, float every, float hold, int way, int spoke = 9)
    {
        for (var beat = from; beat < until; beat += every, spoke = (spoke + way + WebArt.CELLS) % WebArt.CELLS)
            for (var hand = 0; hand < 2; hand++)
                for (var ring = 0; ring < WebArt.RINGS; ring++)
                    cell(level, beat, ring * WebArt.CELLS + (spoke + hand * WebArt.CELLS / 2 + WebArt.CELLS - ring % 2) % WebArt.CELLS, hold);
    }
}
