using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second boss: a knife that swims. It never bites twice in the same place, so it is safe where it has just been; until, at the very end, it does bite
/// there again. The wave that it pushes along is as wide as a third of the room.
/// </summary>
static class BarracudaLevel
{
    const string FISH = "boss2";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, TOP = 145, LOW = 585;
    /// <summary>Half of the water that it pushes along.</summary>
    const float WAVE = 155;
    /// <summary>Beats from the word to the bite, and to the way through the room.</summary>
    const float GAPES = 2, SWIMS = 2.6f;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        looksIn(level, isHard);
        lanes(level, isHard);
        column(level, isHard);
        rises(level);
        through(level, isHard);
        head(level, isHard);
        again(level, isHard);
        rain(level);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    static void enter(LevelSheet level, float beat) => level.Boss(beat, Spawn.BOSS_BARRACUDA, FISH);

    /// <summary>Whoever falls later meets it here anew; it waits out of sight.</summary>
    static void checkpoint(LevelSheet level, float beat)
    {
        level.Checkpoint(beat);
        enter(level, beat + 1);
        level.Tell(beat + 1.25f, FISH, "atk7");
    }

    /// <summary>Nobody sees how it gets there: the mark shows where it will be.</summary>
    static void bite(LevelSheet level, float beat, float y, string word = "atk1", float winds = GAPES)
    {
        level.Slide(beat - winds - 0.25f, FISH, MID_X, y, 0.2f);
        level.Mark(beat, Side.RIGHT, y, WAVE, 4);
        level.Tell(beat - winds, FISH, word);
    }

    /// <summary>One after the other.</summary>
    static void bites(LevelSheet level, float beat, float every, params ReadOnlySpan<float> lanes)
    {
        for (var i = 0; i < lanes.Length; i++) bite(level, beat + i * every, lanes[i]);
    }

    /// <summary>Its shadow snaps at an edge, and spits into the room.</summary>
    static void jaws(LevelSheet level, float start, params ReadOnlySpan<(float Beat, ModelSide Side)> jaws)
    {
        const float far = 150;
        foreach (var (beat, side) in jaws)
        {
            level.Jaw(start + beat, side);
            // its scales fly apart along the edge
            var (size, along) = side.isHorizontal() ? (LevelSheet.WIDTH, Side.DOWN) : (LevelSheet.HEIGHT, Side.RIGHT);
            level.Mark(start + beat + 0.5f, along, side.isLeft() || side.isUp() ? far : size - far, 105, 3.5f);
        }
    }

    /// <summary>To another side, while it is out of sight.</summary>
    static void turn(LevelSheet level, float beat, float degrees) => level.Swing(beat, FISH, MID_X, MID_Y, degrees, 0);

    /// <summary>It has the whole room to itself.</summary>
    static void looksIn(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["verse 1"]);
        enter(level, start + 2);
        swims(level, start + 5);
        if (isHard) tail(level, start + 13);
        // the others get a rest before the drop
        bites(level, start + (isHard ? 20 : 16), 4, LOW, MID_Y, TOP);
    }

    /// <summary>It comes back the wrong way round, and thinks better of it.</summary>
    static void tail(LevelSheet level, float beat)
    {
        level.Tell(beat, FISH, "atk7");
        level.Slide(beat + 0.1f, FISH, MID_X, MID_Y, 0.2f);
        level.Mark(beat + 1, Side.DOWN, 1010, 270, 4);
        level.Tell(beat + 0.5f, FISH, "animFlipReverse");
        level.Tell(beat + 2.5f, FISH, "animFlipNormal");
    }

    /// <summary>Slowly from where it lies to the other side. It has a look at everybody.</summary>
    static void swims(LevelSheet level, float beat)
    {
        level.Mark(beat, Side.RIGHT, MID_Y, 90, 5);
        level.Tell(beat, FISH, "atk3");
        level.Slide(beat, FISH, MID_X - 1700, MID_Y, 8, ModelEaseEnum.EASE_LINEAR);
    }

    /// <summary>Every third of the room in turn, first from the right, then from the left.</summary>
    static void lanes(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 1"]);
        bites(level, start, 4, LOW, MID_Y, TOP, LOW);
        turn(level, start + 13.75f, 180);
        bites(level, start + 16, 4, MID_Y, TOP, LOW, MID_Y);
        turn(level, start + 29.75f, 180);
        bites(level, start + 32, 4, TOP, LOW, MID_Y, TOP, LOW);
        bite(level, start + 52, TOP);
        // on hard the harbour bites, too
        if (isHard) jaws(level, start, (27, Side.RIGHT), (38, Side.LEFT), (51, Side.RIGHT), (56, Side.RIGHT), (59, Side.LEFT));
    }

    /// <summary>It lies there like the hand of a clock, and goes round once. The middle is safe.</summary>
    static void hand(LevelSheet level, float beat)
    {
        const float hold = 14;
        level.Slide(beat - 4, FISH, MID_X, MID_Y, 0.2f);
        level.Mark(beat - 2, Side.RIGHT, MID_Y + 20, 105, 4);
        level.Tell(beat - 3.5f, FISH, "atk3FlipNormal");
        level.Tell(beat - 1.25f, FISH, "atk3");
        level.Swing(beat, FISH, MID_X, MID_Y, -360, hold);
        level.Tell(beat + hold, FISH, "atk3FlipReverse");
    }

    /// <summary>Out of the floor, once, before it lets everybody breathe. On hard it leaps, and falls back.</summary>
    static void column(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 2"]);
        checkpoint(level, start + 23);
        if (isHard)
        {
            level.Slide(start + 26, FISH, MID_X - 160, MID_Y, 0.2f);
            level.Mark(start + 29, Side.DOWN, MID_X - 50, 215, 4);
            level.Tell(start + 26.5f, FISH, "atk2");
            return;
        }
        const float x = 300;
        turn(level, start + 24.5f, 90);
        level.Slide(start + 26.75f, FISH, x, MID_Y, 0.2f);
        level.Mark(start + 29, Side.DOWN, x, WAVE, 4);
        level.Tell(start + 29 - GAPES, FISH, "atk1");
    }

    /// <summary>A breath. It comes up slowly, and one sees it.</summary>
    static void rises(LevelSheet level)
    {
        var start = level.Start(level["break 1"]);
        enter(level, start + 7);
        level.Tell(start + 7.25f, FISH, "atk4Rise");
        level.Act(level["break 1"], FISH, "1 smallBeat", fromBar: 2);
    }

    /// <summary>It swims through the room. Then it goes round, and on hard it bites from the other side instead.</summary>
    static void through(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["verse 2"]);
        swims(level, start + 12);
        if (!isHard)
        {
            hand(level, start + 33);
            return;
        }
        bite(level, start + 25, MID_Y, "atk4", SWIMS);
        turn(level, start + 27.5f, 180);
        bites(level, start + 31, 4, LOW, TOP);
        jaws(level, start, (4, Side.LEFT), (6, Side.RIGHT), (20, Side.UP), (28, Side.LEFT), (35, Side.DOWN), (39, Side.UP), (42, Side.DOWN));
        snaps(level, start + 40);
    }

    /// <summary>It lies across the room and snaps on the first beat of two bars. What it bites off flies on.</summary>
    static void snaps(LevelSheet level, float beat)
    {
        turn(level, beat - 3.1f, 180);
        level.Slide(beat - 3.1f, FISH, MID_X, MID_Y, 0.2f);
        level.Mark(beat - 2, Side.RIGHT, MID_Y + 20, 150, 4);
        level.Mark(beat + 4, Side.RIGHT, MID_Y + 20, 150, 3);
        level.Tell(beat - 2.75f, FISH, "atk3FlipNormal");
        level.Tell(beat - 1, FISH, "atk3");
        // it holds its breath
        level.Tell(beat - 0.5f, FISH, "atk3NoWarning");
        level.Tell(beat, FISH, "atk3Beat");
        level.Tell(beat + 4, FISH, "atk3Beat");
        level.Tell(beat + 6, FISH, "atk3FlipReverse");
    }

    /// <summary>Only the head and three slices: they sway, bars grow on both sides, and the head spits on the beat.</summary>
    static void head(LevelSheet level, bool isHard)
    {
        var drop = level["drop 3"];
        var start = level.Start(drop);
        checkpoint(level, start);
        // the bars flash through the whole room once
        level.Mark(start + 5, Side.DOWN, 1090, 190, 4);
        level.Mark(start + 5, Side.RIGHT, 500, 200, 4);
        level.Tell(start + 5, FISH, "atk4Lazer");
        level.Tell(start + 6, FISH, "atk4SpinHead");
        level.Mark(start + (isHard ? 19 : 23), Side.RIGHT, 500, 200, 5);
        if (isHard)
        {
            level.Mark(start + 20, Side.DOWN, 150, 190, 4);
            level.Tell(start + 14, FISH, "atk4SpectrumGoToLeft");
        }
        else level.Slide(start + 12, FISH, 140, MID_Y, 12);
        level.Act(drop, FISH, isHard ? "1 atk4LazerShoot, 3 atk4LazerShoot" : "1 atk4LazerShoot", fromBar: 2, bars: 4);
        // on hard the upper bars grow too, until it sets out
        if (isHard) level.Act(drop, FISH, "2.5 atk4SpectrumPulse", fromBar: 2, bars: 1);
        level.Act(drop, FISH, "2.5 atk4SpectrumPulseLow", fromBar: isHard ? 3 : 2, bars: isHard ? 3 : 4);
        if (isHard) jaws(level, start, (25, Side.DOWN), (29, Side.LEFT));
        level.Tell(start + 23, FISH, "atk4SpectrumStopSpectrum");
        level.Tell(start + 24.5f, FISH, "atk4SpectrumGoToCenter");
        // there it lies for a moment, and sinks
        level.Mark(start + 28.5f, Side.RIGHT, MID_Y, 130, 4);
        level.Mark(start + 29, Side.DOWN, MID_X, 150, 4);
        level.Tell(start + 28, FISH, "atk4SpectrumGoDown");
    }

    /// <summary>Three more, or through the page, and then the last place once again. Nobody expects that, but the mark tells.</summary>
    static void again(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 4"]);
        level.Tell(start, FISH, "atk4GoRight");
        if (isHard)
        {
            // snakes come out of it in three directions, and holes stay; up there only one of them leads through the room
            level.Mark(start + 5, Side.DOWN, MID_X, 200, 4);
            level.Tell(start + 5, FISH, "atk6");
            level.Slide(start + 5.5f, FISH, MID_X, 100, 3);
            level.Mark(start + 11.75f, Side.DOWN, MID_X, 300, 4);
            bites(level, start + 20, 4, LOW, LOW);
            jaws(level, start, (6, Side.LEFT), (8, Side.RIGHT), (30, Side.UP));
        }
        else bites(level, start + 8, 4, LOW, TOP, LOW, LOW);
        level.Slide(start + 26.5f, FISH, MID_X + 150, MID_Y, 0.25f);
        level.Mark(start + 28, Side.DOWN, 1115, 120, 4);
        level.Tell(start + 27, FISH, "atk3Fall");
    }

    /// <summary>It is through the page, and the sea falls back in drops. They end the song before its last checkpoint does.</summary>
    static void rain(LevelSheet level)
    {
        const string drops = "rain";
        var outro = level["outro 1"];
        var start = level.Start(outro);
        level.Rain(start, drops);
        level.Act(outro, drops, "1 beat1, 3 beat2", bars: 2);
        level.Tell(start + 2, drops, "bossOutroCreateBack");
        level.Tell(start + 12, drops, "beat3");
        level.Tell(start + 16, drops, "beat3");
    }
}
