using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// Press any key to panic: one finger, two fingers, all of them. A stamp punches the ground, takes root in it, builds a tower of itself, drinks its own ink
/// and becomes a cannon. In the story it keeps whoever plays, and shoots them out of the land.
/// </summary>
static class NewGameLevel
{
    const string STAMP = "stamp", ALL_RAYS = "1 beamFromTree, 2 beamFromTree, 3 beamFromTree, 4 beamFromTree";
    const float MID_X = LevelSheet.WIDTH / 2, HOME = LevelSheet.HEIGHT / 2 - 90, KEY = 160;
    /// <summary>It is down half a beat after it was told.</summary>
    const float PUNCH = 0.5f;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        foreach (var name in new[] { "verse 1", "drop 2", "break 1", "drop 4", "drop 5" }) level.Checkpoint(level.Start(level[name]));
        punches(level, isHard);
        tree(level, isHard);
        tower(level, isHard);
        ink(level, isHard);
        beats(level, isHard);
        cannon(level, isHard);
        lastShot(level, isHard);
        return level;
    }

    /// <summary>Whoever comes back to a checkpoint finds it anew; the one that was there is gone in that moment.</summary>
    static void enter(LevelSheet level, float beat, params string[] words)
    {
        level.Mark(beat + 2.5f, Side.DOWN, MID_X, 170, 5.3f);
        level.Boss(beat, Spawn.BOSS_NEWGAME, STAMP, HOME);
        // or it would begin to spray
        if (words.Length > 0) level.Tell(beat, STAMP, "treeInGroundAnim");
        foreach (var word in words) level.Tell(beat, STAMP, word);
    }

    /// <summary>A key of a board of eight, from below or from above.</summary>
    static void key(LevelSheet level, float beat, int place, bool isLow, float length = 360, float warn = 4, float hold = 0.75f)
    {
        var outside = Bodies.Escape.Height / 2 - length;
        level.Body(
            level.Heard(beat), Bodies.Escape, (place + 0.5f) * KEY, isLow ? LevelSheet.HEIGHT + outside : -outside, warn: warn, hold: hold, goesWithView: true);
    }

    /// <summary>The same from edge to edge, for when the view moves.</summary>
    static void longKey(LevelSheet level, float beat, int place, float warn = 3, float hold = 0.75f) =>
        level.Body(level.Heard(beat), Bodies.Keycaps, (place + 0.5f) * KEY, warn: warn, hold: hold, goesWithView: true);

    /// <summary>On normal fewer keys are struck, and they stick.</summary>
    static float hold(bool isHard) => isHard ? 0.75f : 5;

    /// <summary>Fingers drum along the board, a key a beat. Behind them it is safe again.</summary>
    static void drum(LevelSheet level, float beat, params ReadOnlySpan<int> places)
    {
        for (var i = 0; i < places.Length; i++) longKey(level, beat + i, places[i], 2);
    }

    /// <summary>The space bar lies at the edge of the board, where no finger rests.</summary>
    static void space(LevelSheet level, float beat, params ReadOnlySpan<float> heights)
    {
        for (var i = 0; i < heights.Length; i++) level.Body(level.Heard(beat + i * 2), Bodies.SpaceBar, MID_X, heights[i], goesWithView: true);
    }

    /// <summary>Twice as large: no finger can miss it.</summary>
    static void largeSpace(LevelSheet level, float beat, float height) =>
        level.Body(level.Heard(beat), Bodies.SpaceBar, MID_X, height, 2 * Bodies.SpaceBar.Width, warn: 5, goesWithView: true);

    /// <summary>Balls fly off it all the time. It digs deeper with each punch, and the ground passes it on.</summary>
    static void punches(LevelSheet level, bool isHard)
    {
        enter(level, 6);
        foreach (var (i, beat) in level.Hits(level["intro 1"], isHard ? "x.......x......." : "x...............", fromBar: 2))
            key(level, beat, new[] { 1, 6, 2, 5 }[i], i % 2 == 0);
        var drop = level.Start(level["drop 1"]);
        level.Tell(drop - 2.5f, STAMP, "punchGroundIn");
        float[] blows = [0, 4, 8, 12, 16, 18, 20, 22, 24];
        for (var i = 0; i < blows.Length; i++) level.Tell(drop + blows[i] - PUNCH, STAMP, $"punchGroundLoop_{i % 5}");
        level.Tell(drop + 13.5f, STAMP, "punchGroundOut");
        foreach (var blow in isHard ? new[] { 4, 12, 20 } : [12]) level.Surge(drop + blow, MID_X, 660, Side.DOWN, 3);
        // one finger, two fingers, all of them
        (float Beat, int[] Keys, bool IsLow)[] panic =
        [
            (2, isHard ? [2] : [], true), (6, [5], false), (10, [1, 6], false), (14, [5], false), (18, isHard ? [0, 7] : [2], !isHard),
            (22, isHard ? [1, 6] : [], false), (24, [0, 2, 5, 7], false),
        ];
        foreach (var (beat, keys, isLow) in panic)
            foreach (var place in keys) key(level, drop + beat, place, isLow, hold: hold(isHard));
        // the last one takes root with the first beat of the verse
        level.Tell(drop + 26.85f, STAMP, "lastPunch");
    }

    /// <summary>Rays out of its crown, and the keys that are not in their way.</summary>
    static void tree(LevelSheet level, bool isHard)
    {
        var verse = level["verse 1"];
        enter(level, level.Start(verse) + 0.3f, "punchGroundLoop_0", "treeInGroundAnim");
        level.Act(verse, STAMP, "1 beamFromTree", fromBar: 1, bars: 2);
        int[] tune = isHard ? [1, 6, 0, 7, 2, 5, 1, 6, 0, 5, 2, 7] : [1, 6, 0, 7];
        foreach (var (i, beat) in level.Hits(verse, "x...............", fromBar: 2))
            foreach (var place in isHard ? new[] { i, i + 1 } : [i]) longKey(level, beat, tune[place % tune.Length]);
        if (isHard) drum(level, level.Start(verse) + 5, 0, 1, 2, 3);
        leaves(level, verse, isHard ? "..x...x...x...x." : "..x.............", isHard ? 6 : 5);
        var build = level["build 1"];
        space(level, level.Start(build) + 12, 60, 230);
        level.Act(build, STAMP, isHard ? ALL_RAYS : "1 beamFromTree, 3 beamFromTree", bars: isHard ? 3 : 2);
        foreach (var (i, beat) in level.Hits(build, isHard ? "x...x...x...x..." : "x.......x.......", bars: 3))
            foreach (var place in isHard ? new[] { i, i + 3 } : [i]) key(level, beat, place % 8, i % 2 == 0, 300, 4, 1.5f);
    }

    static void leaves(LevelSheet level, Section section, string pattern, float speed, int fromBar = 2)
    {
        foreach (var (i, beat) in level.Hits(section, pattern, fromBar))
            level.Square(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, 100 + i * 230 % 580, speed);
    }

    /// <summary>A floor every bar, then every half, and then the whole stack at once. What it stands on hurts nobody; its rays do.</summary>
    static void tower(LevelSheet level, bool isHard)
    {
        Section slow = level["drop 2"], quick = level["drop 3"];
        enter(level, level.Start(slow), "towerStart");
        level.Mark(level.Start(slow) + 2.6f, Side.DOWN, MID_X, 170, 1.4f);
        // its rays are there two beats after it was told, and a beat and a quarter when it is in a hurry
        level.Act(slow, STAMP, "3 goUp", bars: 7);
        // fewer rays, as keys stand beside it
        foreach (var bar in isHard ? [] : new[] { 2, 4 }) level.Tell(level.Start(quick) + bar * 4 + 2, STAMP, "goUp");
        foreach (var (i, beat) in level.Hits(slow, isHard ? "....x.......x..." : "....x...........|................", fromBar: 1))
            longKey(level, beat, new[] { 1, 6, 2, 5, 0, 7, 3, 4 }[i % 8], hold: hold(isHard));
        if (isHard)
        {
            drum(level, level.Start(slow) + 7, 7, 6, 5, 4);
            drum(level, level.Start(slow) + 17, 0, 1, 2, 3);
        }
        space(level, level.Start(slow) + 22, isHard ? [690, 200] : [690]);
        // the second time its rays come with the last note before the rest
        foreach (var beat in isHard ? new[] { 0.77f, 12.27f } : [])
        {
            level.Mark(level.Start(quick) + beat + 0.23f, Side.DOWN, MID_X, 170, 2);
            level.Tell(level.Start(quick) + beat, STAMP, "goUpQuick");
        }
        foreach (var (i, beat) in level.Hits(quick, "x...............", fromBar: 1, bars: isHard ? 5 : 4))
            foreach (var place in isHard ? [i % 2, 2 + i % 2, 4 + (i + 1) % 4, 5 + i % 3] : new[] { [2, 3], [6, 7], [0, 1], new[] { 4, 5 } }[i])
                longKey(level, beat, place, isHard ? 3 : 5, hold(isHard));
        space(level, level.Start(quick) + 5, 670, 150, 240, 660);
        // all fingers, before the view flies off
        for (var i = isHard ? 0 : 2; i < 4; i++) longKey(level, level.Start(quick) + 18 + i * 2, new[] { 6, 2, 5, 0 }[i], 4);
        level.Mark(level.Start(quick) + 24, Side.DOWN, MID_X, 170, 2);
        for (var beat = 24f; beat < 28; beat += 0.5f) level.Tell(level.Start(quick) + beat, STAMP, "goUpInstant");
        level.Tell(level.End(quick) - 3, STAMP, "endTower");
        level.Tell(level.End(quick) - 1.1f, STAMP, "fadeInWhite");
    }

    /// <summary>Three triangles of ink. It catches one of them, drinks, and drinks.</summary>
    static void ink(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["break 1"]);
        enter(level, start, "explodeInTriangles");
        // they spray at once, and what flies meets in the upper half
        foreach (var x in new[] { 215, 1065 }) level.Mark(start + 7, Side.DOWN, x, 130, 7);
        level.Mark(start + 7, Side.RIGHT, 210, 210, 7);
        level.Tell(start + 20, STAMP, "takeTriangle");
        level.Tell(start + 24, STAMP, "drinkTriangle");
        level.Tell(start + 44, STAMP, "transform1");
        // its new shape lands on the drop
        level.Tell(start + 53, STAMP, "transform2");
        if (isHard) leaves(level, level["build 2"], "x..x..x...x..x..", 8, 0);
        int[] tune = isHard ? [0, 5, 2, 7, 1, 6] : [0, 4, 7, 3, 6, 1];
        for (var i = 0; i < 14; i++)
        {
            // a finger for each, and now and then the thumb
            if (i % 4 == 3) largeSpace(level, start + 16 + i * 3, new[] { 320, 560, 110 }[i / 4]);
            else foreach (var place in isHard ? new[] { i, i + 3 } : [i])
                longKey(level, start + 16 + i * 3 - i % 2, tune[place % tune.Length], 4, hold(isHard || i < 6));
        }
        if (isHard)
        {
            drum(level, start + 32, 0, 1, 2, 3);
            drum(level, start + 45, 7, 6, 5, 4);
            drum(level, start + 53, 0, 1, 2, 3);
        }
        space(level, start + 59, 660, 400);
    }

    /// <summary>It beats, shakes the ceiling, hops, and rolls once around.</summary>
    static void beats(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 4"]);
        enter(level, start + 0.3f, "part4BeatIntro");
        for (var beat = 2; beat < 6; beat++)
        {
            level.Tell(start + beat, STAMP, "part4Beat");
            if (isHard) level.Star(start + beat, MID_X, LevelSheet.HEIGHT / 2, 6, beat * 14, 3);
        }
        // two moons go around it
        for (var moon = 0; moon < 2; moon++)
        {
            level.Hole(start + 3, MID_X + (moon == 0 ? -330 : 330), LevelSheet.HEIGHT / 2, 110, 0, 4, 8);
            level.Name("moon" + moon);
            level.Orbit(start + 3.5f, "moon" + moon, MID_X, LevelSheet.HEIGHT / 2, 1.2f, 8);
        }
        level.Tell(start + 6, STAMP, "part4BeatToIdle");
        space(level, start + 6, isHard ? [60, 660] : [60, 150, 660]);
        if (isHard) space(level, start + 18, 440);
        level.Tell(start + 8.5f, STAMP, "part4Idle");
        level.Tell(start + 12, STAMP, "part4Jumper");
        // where it comes down
        foreach (var (beat, x) in new[] { (14.3f, 340), (16.3f, 970), (18.3f, 640) }) level.Mark(start + beat, Side.DOWN, x, 150, 3.5f);
        level.Tell(start + 20, STAMP, "part4BeatToIdle");
        level.Tell(start + 21.9f, STAMP, "part4Bounce");
        // on normal they wait until it has landed
        int[] keys = isHard ? [7, 0, 6, 2, 5, 1] : [7, 2];
        var hits = isHard
            ? level.Hits(level["drop 4"], "x...x...x...x...|x...x...x.......", fromBar: 3, bars: 3)
            : level.Hits(level["drop 4"], "x.......x.......", fromBar: 5, bars: 1);
        foreach (var (i, beat) in hits)
            longKey(level, beat, keys[i % keys.Length], 4);
        if (isHard) drum(level, start + 24, 0, 1, 2, 3);
    }

    /// <summary>Shots a twelfth of a turn apart; what they leave stands until a ripple breaks it. Then it comes across the whole view.</summary>
    static void cannon(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 5"]);
        enter(level, start, "part4BounceOutToPipe");
        // good players see it rush back from the edge
        var aims = isHard ? 3 : 6;
        level.Mark(start + aims + 0.5f, Side.LEFT, LevelSheet.HEIGHT / 2, 170, 5);
        if (isHard) level.Mark(start + 7, Side.DOWN, MID_X, 150, 3);
        else level.Slide(start + 2.7f, STAMP, MID_X, LevelSheet.HEIGHT / 2, 3.3f, ModelEaseEnum.EASE_IN_OUT_SINE);
        level.Tell(start + aims, STAMP, "part4AnimPipe");
        for (var shot = 0; shot < (isHard ? 4 : 1); shot++) level.Tell(start + aims + 3 + shot, STAMP, "part4PipeShoot");
        // where it has said that it will shoot, or from anywhere
        level.Tell(start + aims + (isHard ? 4.5f : 6.2f), STAMP, "part4PipeMove");
        level.Tell(start + aims + (isHard ? 7.5f : 6.4f), STAMP, "part4PipeStopMove");
        level.Tell(start + aims + 8, STAMP, "part4AnimPipeOut");
        level.Tell(start + aims + 8.5f, STAMP, "part4PipeDestroy");
        // they also see it run across the view; for the others it comes back to the middle, or its squares would fly around nothing
        if (isHard) level.Tell(start + 12.2f, STAMP, "part4Muncher");
        else
        {
            level.Mark(start + 15.5f, Side.DOWN, MID_X, 170, 4);
            level.Tell(start + 15.5f, STAMP, "part4BeatIntro");
        }
        space(level, start + 16, 170, 650, 60);
        (int Beat, int Place)[] keys = isHard
            ? [(4, 1), (6, 6), (8, 7), (12, 2), (14, 7), (16, 0), (20, 2), (22, 7)]
            : [(4, 1), (9, 5), (14, 7), (16, 0), (18, 5), (20, 2)];
        foreach (var (beat, place) in keys) longKey(level, start + beat, place, 4, hold(isHard));
        if (isHard) drum(level, start + 16, 7, 6, 5, 4);
    }

    /// <summary>Squares all around, and in with them. Where no story is told they are gone at once, and the keys play on.</summary>
    static void lastShot(LevelSheet level, bool isHard)
    {
        float drop = level.Start(level["drop 5"]), end = level.End(level["drop 5"]);
        level.Tell(drop + 20.2f, STAMP, "part4PipeAnimCircleIn");
        level.Tell(drop + 20.2f, STAMP, "part4PipeAnimCircle");
        level.Tell(end - 9, STAMP, "stopFxCircleRotate");
        level.Tell(end - 8, STAMP, "suckInAllEnemies");
        for (var beat = 7; beat > 2; beat--) level.Tell(end - beat, STAMP, "addSuckSpeed");
        for (var i = 0; i < 4; i++) key(level, end - 8 + i * 2, new[] { 7, 0, 1, 6 }[i], i % 2 == 0);
        // all of them
        foreach (var place in isHard ? new[] { 0, 2, 3, 5, 7 } : [0, 3, 5, 7]) longKey(level, end - 1, place, 6);
        level.Tell(end - 1.5f, STAMP, "playEndMushroom");
        level.Tell(end, STAMP, "playCanonToEnd");
        // the stamp ends the level before that, in every mode
        level.CheckpointAt(level.Score.LengthMs - 1, 500);
    }
}
