using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// The tutorial. Each of its rounds of four bars says one thing, and says it again until somebody has fetched the triangle: whoever has understood
/// is through at once. Everything has struck and gone before a round begins anew; for its first bar heroes stand still.
/// They stand at the left, in the middle: a mark lies right over them, or well beside.
/// </summary>
static class CorruptedLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score)
    {
        var level = new LevelSheet(score);
        gate(level, round(0));
        lanes(level, round(1));
        rain(level, round(2));
        halves(level, round(4));
        steps(level, round(5));
        comb(level, round(6));
        clock(level, round(8));
        street(level, round(10));
        allTogether(level, round(16));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;

        float round(int number) => number * 4 * score.BeatsPerBar;
    }

    /// <summary>What is hatched will be solid on the next beat. It stands in the way, twice, and goes.</summary>
    static void gate(LevelSheet level, float start)
    {
        level.Beam(start + 8, Side.DOWN, MID_X, 220, warn: 5, hold: 1.5f);
        level.Beam(start + 14, Side.DOWN, MID_X, 220, warn: 4, hold: 1);
    }

    /// <summary>This time it lies on the way, where one stands: step aside.</summary>
    static void lanes(LevelSheet level, float start)
    {
        level.Beam(start + 8, Side.RIGHT, MID_Y, 220, warn: 5, hold: 1.5f);
        foreach (var y in new[] { 130, 590 }) level.Beam(start + 14, Side.LEFT, y, 220, warn: 4, hold: 1);
    }

    /// <summary>Some things come flying. They are slow, and one sees them from afar.</summary>
    static void rain(LevelSheet level, float start)
    {
        float[] heights = [360, 160, 560, 300];
        for (var i = 0; i < heights.Length; i++) level.Ball(start + 4 + i * 2, LevelSheet.WIDTH - 20, heights[i], 180, 3.2f, 38);
    }

    /// <summary>Half of the room, and then the other half.</summary>
    static void halves(LevelSheet level, float start)
    {
        letters(level, start + 8, 150, warn: 7, hold: 1);
        letters(level, start + 14, LevelSheet.HEIGHT - 200, warn: 4.5f, hold: 0.75f);
    }

    /// <summary>Two of them are as wide as the room.</summary>
    static void letters(LevelSheet level, float beat, float y, float warn = 4, float hold = 2)
    {
        foreach (var x in new[] { MID_X / 2, MID_X * 1.5f }) level.Body(beat, Bodies.Letter, x, y, MID_X, warn: warn, hold: hold);
    }

    /// <summary>The first drop walks towards whoever walks, a beam every second beat.</summary>
    static void steps(LevelSheet level, float start)
    {
        for (var i = 0; i < 5; i++) level.Beam(start + 6 + i * 2, Side.DOWN, 1080 - i * 185, 130, warn: 4);
    }

    /// <summary>No way round: dash.</summary>
    static void comb(LevelSheet level, float start) => level.SpikeWall(start + 3, 60, 3);

    /// <summary>Three hands turn on the beat. Walk with them, or dash.</summary>
    static void clock(LevelSheet level, float start)
    {
        for (var i = 0; i < 3; i++) level.Star(start + 6 + i * 4, MID_X, MID_Y, 3, 30 + i * 20, warn: 4, hold: 0.75f);
    }

    /// <summary>What was learnt, side by side.</summary>
    static void street(LevelSheet level, float start)
    {
        level.Beam(start + 6, Side.RIGHT, MID_Y, 160);
        level.Beam(start + 11, Side.DOWN, MID_X, 160);
        level.Beam(start + 15, Side.LEFT, MID_Y, 160, hold: 0.5f);
        for (var i = 0; i < 3; i++) level.Ball(start + 5 + i * 4, LevelSheet.WIDTH - 20, i % 2 == 0 ? 150 : 570, 180, 3.4f, 34);
    }

    /// <summary>The rest of the song: eight bars of beams, eight of letters and balls, a comb to dash through, and eight of hands.</summary>
    static void allTogether(LevelSheet level, float start)
    {
        const int part = 32;
        float[] places = [300, 900, 640, 1080, 200, 760];
        for (var i = 0; i < places.Length; i++) level.Beam(start + 8 + i * 4, i % 2 == 0 ? Side.DOWN : Side.UP, places[i], 150);

        for (var i = 0; i < 3; i++) letters(level, start + part + 10 + i * 8, i % 2 == 0 ? 85 : LevelSheet.HEIGHT - 85);
        for (var i = 0; i < 4; i++) level.Ball(start + part + 8 + i * 5, LevelSheet.WIDTH - 20, 360 + (i % 3 - 1) * 190, 180, 3.6f, 32);

        level.SpikeWall(start + 2 * part, 60, 4);

        for (var i = 0; i < 5; i++) level.Star(start + 2 * part + 12 + i * 4, MID_X, MID_Y, 3, i * 20, warn: 4, hold: 1);
        // the letter ends politely
        level.Beam(start + 3 * part + 4, Side.DOWN, MID_X, 300, warn: 4, hold: 2);
    }
}
