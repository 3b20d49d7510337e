using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second boss: a knife that swims. It never bites twice in the same place. Its wave takes the next one, so it is safe where it has just been; until,
/// at the very end, it does bite there again.
/// </summary>
static class BarracudaLevel
{
    const string FISH = "boss2";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, TOP = 120, LOW = 600, OVER = 235, UNDER = 475;
    /// <summary>Beats from the word to the bite, and to the way through the room.</summary>
    const float GAPES = 2, SWIMS = 2.6f;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        looksIn(level);
        lanes(level, isHard);
        columns(level, isHard);
        rises(level);
        through(level, isHard);
        head(level, isHard);
        again(level, isHard);
        rain(level);
        level.Checkpoint(level.Start(level["break 1"]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    static void enter(LevelSheet level, float beat) => level.Boss(beat, Spawn.BOSS_BARRACUDA, FISH);

    /// <summary>Nobody sees how it gets there: the mark shows where it will be.</summary>
    static void bite(LevelSheet level, float beat, float y, string word = "atk1", float winds = GAPES)
    {
        level.Slide(beat - winds - 0.25f, FISH, MID_X, y, 0.2f);
        level.Mark(beat, Side.RIGHT, y + 20, 105, 4);
        level.Tell(beat - winds, FISH, word);
    }

    /// <summary>Out of the floor, or of the ceiling.</summary>
    static void leap(LevelSheet level, float beat, float x, string word = "atk1", float winds = GAPES)
    {
        level.Slide(beat - winds - 0.25f, FISH, x, MID_Y, 0.2f);
        level.Mark(beat, Side.DOWN, x, 105, 4);
        level.Tell(beat - winds, FISH, word);
    }

    /// <summary>One after the other.</summary>
    static void bites(LevelSheet level, float beat, float every, params ReadOnlySpan<float> lanes)
    {
        for (var i = 0; i < lanes.Length; i++) bite(level, beat + i * every, lanes[i]);
    }

    static void leaps(LevelSheet level, float beat, float every, params ReadOnlySpan<float> columns)
    {
        for (var i = 0; i < columns.Length; i++) leap(level, beat + i * every, columns[i]);
    }

    /// <summary>The water that it pushes along.</summary>
    static void wave(LevelSheet level, float beat, float place, ModelSide? towards = null) => level.Flood(beat, towards ?? Side.RIGHT, place, 240, 5, 0.75f);

    static void waves(LevelSheet level, Section section, params ReadOnlySpan<(float Beat, float Place)> places)
    {
        foreach (var (beat, place) in places) wave(level, level.Start(section) + beat, place);
    }

    /// <summary>To another side, while it is out of sight.</summary>
    static void turn(LevelSheet level, float beat, float degrees) => level.Swing(beat, FISH, MID_X, MID_Y, degrees, 0);

    /// <summary>It has the whole room to itself.</summary>
    static void looksIn(LevelSheet level)
    {
        var start = level.Start(level["verse 1"]);
        level.Mark(start + 7, Side.RIGHT, MID_Y + 20, 105, 4);
        enter(level, start + 4);
        // it even shows its tail
        level.Tell(start + 9.5f, FISH, "animFlipReverse");
        level.Mark(start + 11, Side.RIGHT, MID_Y + 20, 105, 3);
        level.Tell(start + 12, FISH, "animFlipNormal");
        bites(level, start + 16, 4, MID_Y, TOP, LOW, OVER);
    }

    static void lanes(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 1"]);
        bites(level, start, 4, LOW, MID_Y, TOP, UNDER);
        turn(level, start + 13.75f, 180);
        bites(level, start + 16, 4, OVER, LOW - 10, MID_Y, TOP - 20);
        if (isHard) waves(level, level["drop 1"], (6, OVER), (10, LOW), (18, TOP), (26, UNDER));
    }

    static void columns(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 2"]);
        turn(level, start - 2.25f, 270);
        leaps(level, start, 4, 1060, 740, 420, 100);
        turn(level, start + 13.75f, 180);
        if (isHard)
        {
            leaps(level, start + 16, 4, 260, 1180);
            turn(level, start + 21.75f, 90);
            level.Slide(start + 21.5f, FISH, MID_X, MID_Y, 0.2f);
            level.Mark(start + 24.5f, Side.DOWN, 800, 120, 4);
            level.Tell(start + 22, FISH, "atk2");
            waves(level, level["drop 2"], (6, LOW), (10, TOP), (18, MID_Y), (28, LOW));
        }
        else leaps(level, start + 16, 4, 260, 580, 900, 1180);
        level.Tell(level.End(level["drop 2"]) - 0.75f, FISH, "atk7");
    }

    /// <summary>A breath. It comes up slowly, and one sees it.</summary>
    static void rises(LevelSheet level)
    {
        var start = level.Start(level["break 1"]);
        enter(level, start + 0.5f);
        level.Tell(start + 1, FISH, "atk4Rise");
        level.Act(level["break 1"], FISH, "1 smallBeat", fromBar: 1);
        wave(level, start + 11, 130, Side.DOWN);
    }

    /// <summary>Right through the room, from every side.</summary>
    static void through(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["verse 2"]) + 10;
        float[] lanes = [MID_Y, TOP, LOW, OVER, UNDER, TOP - 20], columns = isHard ? [] : [200, 1020, 420, 800];
        for (var i = 0; i < lanes.Length + columns.Length; i++)
        {
            var beat = start + i * 4;
            if (i > 0) turn(level, beat - SWIMS - 0.4f, i == lanes.Length ? 90 : 180);
            if (i < lanes.Length) bite(level, beat, lanes[i], "atk4", SWIMS);
            else leap(level, beat, columns[i - lanes.Length], "atk4", SWIMS);
        }
        // behind it, where somebody might still be standing
        waves(level, level["verse 2"], (-1, 340), (1, 580), (3, 390), (7, 605), (12, 95), (16, 95), (20, 605), (33, 335), (38, 155), (42, 95));
        wave(level, start - 12, 1150, Side.DOWN);
        if (!isHard) return;
        snaps(level);
        waves(level, level["verse 2"], (19, 520));
        foreach (var (beat, x) in new[] { (4, 220), (11, 340), (22, 900) }) wave(level, level.Start(level["verse 2"]) + beat, x, Side.DOWN);
    }

    /// <summary>From both edges, and what it bites off flies on.</summary>
    static void snaps(LevelSheet level)
    {
        var build = level.Start(level["build 1"]);
        turn(level, build + 0.75f, 180);
        level.Slide(build + 0.5f, FISH, MID_X, MID_Y, 0.2f);
        level.Mark(build + 3, Side.RIGHT, MID_Y + 20, 105, 4);
        level.Tell(build + 1, FISH, "atk3FlipNormal");
        level.Tell(build + 3, FISH, "atk3");
        level.Tell(build + 3.5f, FISH, "atk3NoWarning");
        level.Tell(build + 4, FISH, "atk3Beat");
        level.Tell(build + 8, FISH, "atk3Beat");
        level.Tell(build + 10, FISH, "atk3FlipReverse");
    }

    /// <summary>Only the head and three slices: they sway, bars grow on both sides, and the head spits on the beat.</summary>
    static void head(LevelSheet level, bool isHard)
    {
        var drop = level["drop 3"];
        var start = level.Start(drop);
        enter(level, start + 0.5f);
        level.Mark(start + 4, Side.DOWN, 1090, 190, 3);
        level.Mark(start + 4, Side.RIGHT, 560, 140, 3);
        level.Tell(start + 4, FISH, "atk4Lazer");
        level.Tell(start + 6, FISH, "atk4SpinHead");
        level.Mark(start + 20, Side.DOWN, 150, 190, 4);
        level.Tell(start + 18, FISH, "atk4SpectrumGoToLeft");
        level.Act(drop, FISH, isHard ? "1 atk4LazerShoot, 3 atk4LazerShoot" : "1 atk4LazerShoot", fromBar: 2, bars: 4);
        level.Act(drop, FISH, "2.5 atk4SpectrumPulseLow", fromBar: 2, bars: 2);
        level.Act(drop, FISH, "2.5 atk4SpectrumPulse", fromBar: 4, bars: 2);
        level.Tell(start + 24, FISH, "atk4SpectrumStopSpectrum");
        level.Tell(start + 27, FISH, "atk4SpectrumGoToCenter");
        level.Tell(start + 28, FISH, "atk4SpectrumGoDown");
    }

    /// <summary>Three more, and then the last place once again. Nobody expects that, but the mark tells.</summary>
    static void again(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 4"]);
        level.Tell(start, FISH, "atk4GoRight");
        if (isHard) drill(level, start);
        else bites(level, start + 8, 4, MID_Y, LOW, TOP, TOP);
        waves(level, level["drop 4"], (5, 605), (11, 575), (15, 215));
        wave(level, start + 20, 605, Side.DOWN);
        level.Slide(start + 24, FISH, MID_X, MID_Y, 0.25f);
        level.Mark(start + 28, Side.DOWN, 965, 120, 4);
        level.Tell(start + 27, FISH, "atk3Fall");
    }

    /// <summary>Through the page. Snakes come out of it, in three directions, and holes stay.</summary>
    static void drill(LevelSheet level, float start)
    {
        level.Mark(start + 5, Side.DOWN, MID_X, 200, 4);
        level.Tell(start + 5, FISH, "atk6");
        level.Tell(start + 16.5f, FISH, "atk4GoRight");
        bite(level, start + 22, TOP);
    }

    /// <summary>It is through the page, and the sea falls back in drops. They end the song before its last checkpoint does.</summary>
    static void rain(LevelSheet level)
    {
        const string drops = "rain";
        var outro = level["outro 1"];
        var start = level.Start(outro);
        level.Rain(start, drops);
        level.Act(outro, drops, "1 beat1, 3 beat2", bars: 3);
        level.Tell(start + 4, drops, "bossOutroCreateBack");
        level.Tell(start + 12, drops, "beat3");
        level.Tell(start + 16, drops, "beat3");
    }
}
