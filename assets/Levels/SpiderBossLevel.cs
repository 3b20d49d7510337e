using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// Eight Left Feet: dividers that want to dance. They spin their web, hang in it and swing; they roll through it as a ball and shed little ones; and in the
/// drops the web itself is the floor, where every second cell is a wrong step.
/// </summary>
static class SpiderBossLevel
{
    const string SPIDER = "spider";

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        lesson(level);
        hang(level, level["verse 1"], isHard);
        wreck(level, level["build 1"], isHard);
        floor(level, level["drop 1"], isHard);
        ranks(level, level["drop 2"], isHard);
        wall(level, level["break 1"], isHard);
        roll(level, level["drop 3"], isHard);
        hang(level, level["verse 2"], isHard);
        wreck(level, level["build 2"], isHard);
        floor(level, level["drop 4"], isHard);
        roll(level, level["drop 5"], isHard);
        last(level, level["drop 6"], isHard);
        level.Hedge("verse 1", "drop 1", "drop 2", "break 1", "drop 3", "verse 2", "drop 4", "drop 5", "drop 6");
        foreach (var name in new[] { "drop 1", "drop 3", "drop 4" }) level.Checkpoint(level.Start(level[name]));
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
    static void web(LevelSheet level, Section section) => level.Web(level.Start(section) + 0.1f, level.End(section) + 40);

    /// <summary>In the middle, where a band tells of it.</summary>
    static void comeDown(LevelSheet level, float start)
    {
        level.Mark(start + 1.5f, Side.UP, LevelSheet.WIDTH / 2, 220, 4);
        level.Boss(start + 0.5f, Spawn.BOSS_SPIDER, SPIDER, 0);
    }

    /// <summary>It swings from the ceiling, while single cells snap and little ones fall in pairs.</summary>
    static void hang(LevelSheet level, Section verse, bool isHard)
    {
        var start = level.Start(verse);
        comeDown(level, start);
        foreach (var (_, beat) in level.Hits(verse, isHard ? "x.......x......." : "x...............|................", fromBar: 1)) level.Cell(beat);
        foreach (var (i, beat) in level.Hits(verse, isHard ? "........x......." : "........x.......|................", fromBar: 1))
            foreach (var side in new[] { -1, 1 })
                level.Dangle(beat, LevelSheet.WIDTH / 2 + side * (250 + i * 97 % 340), 16, 90, isHard ? 4 : 3);
        for (var bar = 2; bar < verse.Bars; bar += isHard ? 1 : 2) spin(level, start + bar * 4 + 1, bar / 2);
    }

    /// <summary>A ball on a thread, there and back.</summary>
    static void wreck(LevelSheet level, Section build, bool isHard)
    {
        var start = level.Start(build);
        level.Tell(start, SPIDER, "spin");
        level.Tell(start + 8, SPIDER, "spin");
        for (var bar = 1; bar < build.Bars; bar++)
            for (var side = -1; side <= 1; side += isHard ? 1 : 2)
                level.Spin(start + bar * 4, LevelSheet.WIDTH / 2 + side * 480, 560 - bar * 110, 130);
    }

    /// <summary>Every second cell, and then the others. The spider keeps time in the middle.</summary>
    static void floor(LevelSheet level, Section drop, bool isHard)
    {
        web(level, drop);
        var start = level.Start(drop);
        comeDown(level, start);
        // the sides belong to the hedge on the third beats
        var (round, steps) = (isHard ? 2 : 3, 0);
        for (var bar = 1; bar < drop.Bars; bar++)
            if (bar % round == round - 1) level.Weave(start + bar * 4, steps++ % 2 == 0 ? "quad1" : "quad2");
            else if (bar % round == 0) spin(level, start + bar * 4, bar / round + drop.FirstBar);
        foreach (var bar in new[] { 2, 4, 6 }) level.Tell(start + bar * 4, "web", "pulse");
        level.Tell(level.End(drop) - 3, SPIDER, "laughOut");
    }

    /// <summary>Nobody rests under its legs, or beside its head: two at a time.</summary>
    static void spin(LevelSheet level, float beat, int turn)
    {
        (float X, float Y)[] places = [(390, 590), (880, 600), (470, 230), (810, 230), (640, 620), (640, 110)];
        for (var i = 0; i < 2; i++)
        {
            var (x, y) = places[(turn * 2 + i) % places.Length];
            level.Spin(beat, x, y, 140);
        }
    }

    /// <summary>Little ones fall in a row that leaves one place free, and loose cells snap between the rows.</summary>
    static void ranks(LevelSheet level, Section drop, bool isHard)
    {
        const int places = 9;
        foreach (var (i, beat) in level.Hits(drop, "x...............|................", fromBar: 1))
        {
            var gap = 1 + i * 3 % (places - 3);
            for (var place = 0; place < places; place++)
                if (place != gap && place != gap + 1)
                    level.Dangle(beat, (place + 0.5f) * LevelSheet.WIDTH / places, 16, 90, 3);
        }
        const string rest = "................", step = "x...............";
        foreach (var (i, beat) in level.Hits(drop, isHard ? $"{rest}|{step}" : $"{rest}|{step}|{rest}|{rest}"))
            level.Weave(beat, i % 2 == 0 ? "random2" : "random1");
        foreach (var bar in new[] { 3, 6 }) level.Peek(level.Start(drop) + bar * 4);
    }

    /// <summary>It climbs along the left wall, and reaches far into the room.</summary>
    static void wall(LevelSheet level, Section pause, bool isHard)
    {
        var start = level.Start(pause);
        level.Boss(start + 1, Spawn.BOSS_SPIDER_BOSS_LEFT, SPIDER);
        foreach (var (i, beat) in level.Hits(pause, isHard ? "x.......x......." : "x...............", fromBar: 1))
            level.Dangle(beat, LevelSheet.WIDTH - 16, 120 + i * 190 % 500, 180, 3);
        level.Sway(start + 2, level.End(pause) - 4);
        level.Tell(level.End(pause) - 3, SPIDER, "disappear");
    }

    /// <summary>It comes down, laughs, and rolls. For good players it stops halfway, and then sheds twice as many.</summary>
    static void roll(LevelSheet level, Section drop, bool isHard)
    {
        web(level, drop);
        var start = level.Start(drop);
        level.Mark(start + 2, Side.UP, LevelSheet.WIDTH / 2, 220, 5);
        level.Boss(start + 0.5f, Spawn.BOSS_SPIDER_LAUGH_IN, SPIDER);
        level.Tell(start + 4.5f, SPIDER, "spinAtk");
        if (isHard)
        {
            level.Tell(start + 14, SPIDER, "stop");
            level.Tell(start + 16, SPIDER, "duplicate");
        }
        level.Tell(start + 25, SPIDER, "stop");
        level.Tell(start + 28, SPIDER, "destroy");
        for (var i = 0; i < 3; i++) spin(level, start + 9 + i * (isHard ? 6 : 7), i);
        // and its two front legs come down
        if (isHard) foreach (var x in new[] { 450, 830 }) level.Beam(start + 26, Side.DOWN, x, 480);
        level.Beam(start + 18, Side.LEFT, 270, 480);
    }

    /// <summary>All of it at once, one after the other.</summary>
    static void last(LevelSheet level, Section drop, bool isHard)
    {
        web(level, drop);
        var start = level.Start(drop);
        comeDown(level, start);
        string[] steps = isHard ? ["quad1", "quad2", "random2", "quad1"] : ["quad1", "random2", "quad2"];
        for (var i = 0; i < steps.Length; i++) level.Weave(start + 4 + i * (isHard ? 7 : 10), steps[i]);
        level.Tell(start + 16, SPIDER, "spin");
        level.Tell(level.End(drop) - 3, SPIDER, "laughOut");
        level.Tell(level.End(drop), "web", "animDisappearCenterReverse");
        level.Beam(start + 20, Side.RIGHT, 680, 480);
        if (isHard) level.Peek(start + 16);
        else spin(level, start + 12, 1);
        level.Sign(level.End(drop) + 2);
    }
}
