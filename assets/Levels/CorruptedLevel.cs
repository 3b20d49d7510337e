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

    /// <summary>There is mail. It is slow, and one sees it from afar.</summary>
    static void rain(LevelSheet level, float start)
    {
        float[] heights = [360, 160, 560, 300];
        for (var i = 0; i < heights.Length; i++) mail(level, start + 4 + i * 2, heights[i], 3.2f, 38);
    }

    static void mail(LevelSheet level, float beat, float y, float speed, float size) =>
        level.Ball(beat, LevelSheet.WIDTH - 20, y, 180, speed, size, ModelFlashAnimationEnum.ENEMY_LETTER);

    /// <summary>Half of the room, and then the other half.</summary>
    static void halves(LevelSheet level, float start)
    {
        letters(level, start + 8, 150, warn: 7, hold: 1);
        letters(level, start + 14, LevelSheet.HEIGHT - 200, warn: 5.5f, hold: 0.5f);
    }

    /// <summary>Two of them are as wide as the room; what has slipped out of them reaches over the edge.</summary>
    static void letters(LevelSheet level, float beat, float y, float warn = 4, float hold = 2)
    {
        foreach (var x in new[] { MID_X / 2, MID_X * 1.5f }) level.Body(beat, Bodies.Letter, x, y, MID_X * 1.1f, warn: warn, hold: hold);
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
        for (var i = 0; i < 3; i++) mail(level, start + 5 + i * 4, i % 2 == 0 ? 150 : 570, 3.4f, 34);
    }

    /// <summary>
    /// The rest of the song: somebody writes a letter, line by line down the room. Then letters of all sizes, a comb to dash through, and the hands of a
    /// letter.
    /// </summary>
    static void allTogether(LevelSheet level, float start)
    {
        const int part = 32;
        for (var i = 0; i < 3; i++) level.Body(start + 16 + i * 6, Bodies.Line, MID_X, 110 + i * 250, warn: 6, hold: 1);

        for (var i = 0; i < 3; i++) letters(level, start + part + 10 + i * 8, i % 2 == 0 ? 85 : LevelSheet.HEIGHT - 85);
        float[] heights = [170, 430, 320, 550];
        for (var i = 0; i < heights.Length; i++) mail(level, start + part + 2 + i * 4, heights[i], 3.6f, 32);

        level.SpikeWall(start + 2 * part, 50, 4);

        for (var i = 0; i < 5; i++) level.Star(start + 2 * part + 12 + i * 4, MID_X, MID_Y, 3, i * 20, warn: 4, hold: 1);
        level.Body(start + 2 * part + 12, Bodies.Letter, MID_X, MID_Y, 210, warn: 8, hold: 17);
        // signed, sealed, and polite to the end
        level.Body(start + 3 * part + 4, Bodies.Letter, MID_X, MID_Y, 480, warn: 10, hold: 4);
    }
}
