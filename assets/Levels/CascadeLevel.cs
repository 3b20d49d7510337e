using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Water that takes its time. Nothing here is fast; the shapes are wide, stay long, and leave a way that moves with the harp.
/// The waterfall is a curtain with a gap that wanders, and in the last chorus the tide rises until only the sky is left, and falls again.
/// </summary>
static class CascadeLevel
{
    const int COLUMNS = 6;
    const float COLUMN = Stage.WIDTH / COLUMNS;

    public static Stage Normal(Score score)
    {
        var stage = new Stage(score);
        drops(stage, stage["spring"], 2);
        stream(stage);
        pool(stage);
        closing(stage, stage["rapids"], true);
        fall(stage, stage["fall"], [0, 1, 2, 3, 4, 3, 2, 1]);
        whiteWater(stage);
        mist(stage);
        closing(stage, stage["edge"], false);
        tide(stage);
        drops(stage, stage["evening"], 0);

        foreach (var name in new[] { "pool", "fall", "mist", "sea" }) stage.Checkpoint(stage.Start(stage[name]));
        stage.Checkpoint(score.Bars * score.BeatsPerBar);
        return stage;
    }

    /// <summary>Drops fall where the harp plays.</summary>
    static void drops(Stage stage, Section part, int fromBar)
    {
        foreach (var (i, beat) in stage.Hits(part, "x.......x.......", fromBar, part.Bars - fromBar - 1)) stage.Ball(beat, 240 + i * 470 % 900, 10, 90, 2.4f, 30 + i % 3 * 8);
    }

    /// <summary>Broad currents, one a bar; each stays while the next is announced beside it.</summary>
    static void stream(Stage stage)
    {
        float[] places = [200, 520, 880, 1080, 760, 400, 640, 240];
        foreach (var (i, beat) in stage.Hits(stage["stream"], "x...............")) stage.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, places[i], 180, warn: 4, hold: 2);
        foreach (var (i, beat) in stage.Hits(stage["stream"], "........x.......", fromBar: 4)) stage.Ball(beat, 12, 150 + i * 140, 0, 2.6f, 34);
    }

    /// <summary>Rings on still water. They grow for a long time.</summary>
    static void pool(Stage stage)
    {
        (float X, float Y)[] places = [(330, 260), (950, 460), (640, 200), (300, 520), (980, 220), (560, 500), (220, 300), (900, 420)];
        foreach (var (i, beat) in stage.Hits(stage["pool"], "x...............")) stage.Hole(beat, places[i].X, places[i].Y, 190, 0.9f, warn: 4, hold: 4);
    }

    /// <summary>The banks come closer with every bar.</summary>
    static void closing(Stage stage, Section part, bool isUpright)
    {
        foreach (var (i, beat) in stage.Hits(part, "x.......x.......", bars: 3))
        {
            float length = isUpright ? Stage.WIDTH : Stage.HEIGHT, reach = length * (0.12f + i * 0.045f);
            stage.Flood(beat, isUpright ? Side.DOWN : Side.RIGHT, reach / 2, reach, warn: 3);
            stage.Flood(beat, isUpright ? Side.UP : Side.LEFT, length - reach / 2, reach, warn: 3);
        }
    }

    /// <summary>A curtain of water with a gap of two columns.</summary>
    static void fall(Stage stage, Section part, int[] gaps)
    {
        foreach (var (i, beat) in stage.Hits(part, "x..............."))
            for (var column = 0; column < COLUMNS; column++)
                if (column < gaps[i] || column > gaps[i] + 1)
                    stage.Flood(beat, Side.DOWN, (column + 0.5f) * COLUMN, COLUMN * 0.96f, warn: 3, hold: 1.6f);
    }

    /// <summary>Foam rises and long logs drift across it.</summary>
    static void whiteWater(Stage stage)
    {
        var part = stage["white water"];
        foreach (var (i, beat) in stage.Hits(part, "x.....x...x.....")) stage.Ball(beat, 90 + i * 337 % 1100, Stage.HEIGHT - 10, 270 + (i % 3 - 1) * 12, 3, 18 + i % 4 * 7);
        float[] heights = [180, 500, 320, 600, 130, 420, 560, 250];
        foreach (var (i, beat) in stage.Hits(part, "x...............")) stage.Flood(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i], 96, warn: 3, hold: 1.5f);
    }

    /// <summary>One can hardly see anything, and hardly anything is there.</summary>
    static void mist(Stage stage)
    {
        foreach (var (i, beat) in stage.Hits(stage["mist"], "x...............|................")) stage.Hole(beat, i % 2 == 0 ? 380 : 900, i < 2 ? 260 : 470, 260, 0.5f, warn: 6, hold: 5);
        foreach (var (i, beat) in stage.Hits(stage["mist"], "........x.......", fromBar: 2)) stage.Ball(beat, Stage.WIDTH - 12, 130 + i * 230 % 460, 180, 2, 40);
    }

    /// <summary>The sea comes in, bar by bar, and goes out again; gulls cross above it.</summary>
    static void tide(Stage stage)
    {
        float[] heights = [110, 210, 310, 400, 460, 380, 250, 120];
        var part = stage["sea"];
        foreach (var (i, beat) in stage.Hits(part, "x...............")) stage.Flood(beat, Side.RIGHT, Stage.HEIGHT - heights[i] / 2, heights[i], warn: 3, hold: 2.8f);
        foreach (var (i, beat) in stage.Hits(part, "....x.......x..."))
            stage.Ball(beat, i % 2 == 0 ? 12 : Stage.WIDTH - 12, 60 + i * 83 % 170, i % 2 == 0 ? 0 : 180, 3.2f, 22);
    }
}
