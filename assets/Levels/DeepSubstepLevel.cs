namespace Qvx.Assets;

/// <summary>
/// The basement of the sea. The water stands as high as the bass, and every second bar it sinks and comes back; whoever hears where the bass goes
/// knows where there will be air. What strikes from above makes waves, and somebody down there carries a light.
/// </summary>
static class DeepSubstepLevel
{
    const float LOW = 655, WARN = 6;
    const string OFTEN = "................|............x...", RARELY = "................|................|................|............x...";

    // over the chords of the drops: the higher the bass, the higher the water
    static readonly float[] TIDE = [560, 420, 500, 330];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        leak(level, level["intro 1"], isHard);
        basement(level, level["verse 1"], isHard);
        climb(level, level["build 1"], isHard, isHard);
        tide(level, level["drop 1"], isHard);
        anchors(level, level["drop 2"], isHard);
        bubbles(level, level["break 1"], isHard);
        level.MirrorX(() => basement(level, level["verse 2"], isHard));
        climb(level, level["build 2"], isHard, true);
        level.MirrorX(() => anchors(level, level["drop 3"], isHard));
        flood(level, level["drop 4"], isHard);
        level.Sea(level.Start(level["outro 1"]), LOW);
        level.Dive(level.End(level["outro 1"]) - 8, LevelSheet.WIDTH / 2, 500, hold: 2);

        foreach (var name in new[] { "drop 1", "break 1", "drop 3" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>It drips, one drop a bar, further and further to the right.</summary>
    static void leak(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.......x......." : "x...............|................", fromBar: 2))
            level.Drip(beat, 40 + i * 390 % 1000);
    }

    /// <summary>There is a puddle now, and beams show what they do to it.</summary>
    static void basement(LevelSheet level, Section part, bool isHard)
    {
        float[] places = [90, 760, 480, 1040, 640, 60, 900, 240];
        level.Sea(level.Start(part), 640);
        foreach (var (i, beat) in level.Hits(part, "x...............", fromBar: 1)) level.Dive(beat, places[i], 240);
        foreach (var (i, beat) in level.Hits(part, isHard ? "........x...x..." : "........x.......", fromBar: 1))
            level.Dive(level.Heard(beat), places[(i + 3) % places.Length], 150);
        layers(level, part, OFTEN, isHard, 420, 180);
    }

    /// <summary>Step by step it comes up the stairs.</summary>
    static void climb(LevelSheet level, Section part, bool isHard, bool hasLayers)
    {
        foreach (var (i, beat) in level.Hits(part, "x...............|................")) level.Sea(beat, 580 - i * 70, WARN);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "........x.......", bars: 7)) level.Drip(beat, 1180 - i * 310 % 1060);
        if (hasLayers) layers(level, part, OFTEN, isHard, 300, 110);
    }

    /// <summary>The motif alone, and a beam in each bar that chases whoever rests in the air.</summary>
    static void tide(LevelSheet level, Section part, bool isHard)
    {
        rise(level, part);
        foreach (var (i, beat) in level.Hits(part, isHard ? "........x...x..." : "........x.......")) level.Dive(beat, 200 + i * 440 % 900, 190);
        layers(level, part, OFTEN, isHard, 90, 250);
    }

    static void rise(LevelSheet level, Section part)
    {
        foreach (var (i, beat) in level.Hits(part, "x...............|................")) level.Sea(beat, TIDE[i % TIDE.Length], WARN);
    }

    /// <summary>Nobody waits in one place until it is over: whoever lives here swims through one layer after another. On hard two pass each other.</summary>
    static void layers(LevelSheet level, Section part, string often, bool isHard, params float[] heights)
    {
        const float wide = 330, speed = 240;
        foreach (var (i, beat) in level.Hits(part, often, bars: part.Bars - (isHard ? 1 : 0)))
            for (var fish = i; fish < i + (isHard ? 2 : 1); fish++)
            {
                var isLeft = fish % 2 == 0;
                level.Body(
                    level.Heard(beat), Bodies.Angler, isLeft ? 50 : LevelSheet.WIDTH - 50, heights[fish % heights.Length], wide, isLeft ? 0 : 180, speed, 5);
            }
    }

    /// <summary>Anchors are dropped into a calm sea, and a wave runs to either side: up, and over it.</summary>
    static void anchors(LevelSheet level, Section part, bool isHard)
    {
        level.Sea(level.Start(part), LOW);
        float[] places = [200, 1080, 420, 860];
        // on hard its spray hurts, too
        var often = isHard ? "x...............|................|................|................" : "x...............|................";
        foreach (var (i, beat) in level.Hits(part, often)) level.Plunge(beat, places[i % places.Length]);
        layers(level, part, RARELY, false, 110, 290);
        if (!isHard) return;
        foreach (var (i, beat) in level.Hits(part, "x...............", fromBar: 1)) level.Dive(beat, 1000 - i * 330 % 760, 150);
    }

    /// <summary>The sea holds its breath; what it has swallowed comes up.</summary>
    static void bubbles(LevelSheet level, Section part, bool isHard)
    {
        level.Sea(level.Start(part), LOW);
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.......x......." : "x...........x...|........x.......", fromBar: 1))
        {
            level.Ball(beat, 160 + i * 370 % 980, LevelSheet.HEIGHT - 20, -90, 2.6f, 26 + i % 3 * 7);
        }
    }

    /// <summary>At last it stands so high that only the ceiling is left, twice.</summary>
    static void flood(LevelSheet level, Section part, bool isHard)
    {
        float[] heights = [500, 360, 440, 300];
        foreach (var (i, beat) in level.Hits(part, "x...............|................")) level.Sea(beat, heights[i], WARN + 2);
        foreach (var (i, beat) in level.Hits(part, isHard ? "........x...x..." : "........x.......")) level.Dive(beat, 1080 - i * 410 % 880, 210);
    }
}
