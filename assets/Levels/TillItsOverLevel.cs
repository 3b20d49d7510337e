using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The last fight. The heroes come back with all that the lands can give, and shoot the stolen corners out of the press: first an arch of them, then a ring,
/// then what is left of it. It strikes everything at once, and only the friend who grows keeps them safe; but from there they must go out again to shoot.
/// In between stars dance in a row, and trip. The song goes round in three places until they are done; what strikes there is over before it leaps back.
/// </summary>
static class TillItsOverLevel
{
    const string PRESS = "press";
    const float MID_X = LevelSheet.WIDTH / 2;
    /// <summary>Where the friends stand who give shelter.</summary>
    const float SUN = MID_X, LETTER = MID_X - 270, BOAT = MID_X + 290;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        arrive(level);
        breakArch(level, isHard);
        breakRing(level, isHard);
        breakPress(level, isHard);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    static void tell(LevelSheet level, float bar, string words) => level.Tell(bar * 4, PRESS, words);
    static void call(LevelSheet level, float bar, string words) => level.TellAll(bar * 4, Spawn.FX_TILL_ITS_OVER, words);

    /// <summary>On the first beat of the great drop the press lands before them.</summary>
    static void arrive(LevelSheet level)
    {
        // the level has brought it already, but not for those who begin anew
        level.Boss(0.2f, Spawn.FX_TILL_ITS_OVER, "film");
        call(level, 26.9f, "playerAppear");
        level.Boss(27.5f * 4, Spawn.BOSS_FINAL_BOSS_3, PRESS);
        level.Mark(28 * 4, Side.DOWN, MID_X, 330, 4);
        level.Mark(29.4f * 4, Side.RIGHT, 110, 130, 4);
        // when the name of the song has gone
        tell(level, 30.6f, "animItsOverTxt");
        tell(level, 31.9f, "animItsNotOverTxt");
        // a first try: it feels that
        volley(level, 33);
        // and bites, again and again
        foreach (var bar in new[] { 32, 34, 36, 38, 40, 42 }) tell(level, bar + 0.84f, "animMunch");
    }

    static void volley(LevelSheet level, float bar)
    {
        call(level, bar, "startAtk");
        call(level, bar + 0.25f, "lazerAtk");
        call(level, bar + 0.3f, "stopAtk");
    }

    static void breakArch(LevelSheet level, bool isHard)
    {
        // out and in: it bites below itself, then beside itself, and there the heroes' light answers
        solo(level, 35 * 4, MID_X, 430);
        foreach (var x in new[] { 215, LevelSheet.WIDTH - 215 }) solo(level, 37 * 4, x, 430);
        foreach (var bar in new[] { 37, 41, 43 }) volley(level, bar);
        if (isHard) tripTwice(level, 39.25f * 4, true, 2.5f);
        else trip(level, 39 * 4, 4, true, 3, isHard);
        trip(level, 41.5f * 4, 4, false, 2.5f, isHard);
        if (isHard)
        {
            foreach (var bar in new[] { 31, 33.75f, 35.75f, 37.75f }) trip(level, bar * 4, 4, true, 2, isHard);
            tripTwice(level, 43.25f * 4, true, 2.5f);
        }
        foreach (var bar in new[] { 44, 45, 46, 46.5f, 47, 47.25f }) tell(level, bar, "pulse");
        shelter(level, 46.5f, SUN, 150, 6, isHard);
        if (isHard) trip(level, 47 * 4, 4, true, 2, isHard);
        tell(level, 48, "startRebound");
        call(level, 48, "startAtk");
        trip(level, 49.25f * 4, isHard ? 4 : 5, false, 2.5f, isHard);
        shelter(level, 51.5f, LETTER, 190, 6, isHard);
        tell(level, 50, "animMunchNoMove");
    }

    static void breakRing(LevelSheet level, bool isHard)
    {
        tell(level, 53, "killRest");
        tell(level, 53, "animMunch");
        if (isHard) trip(level, 53 * 4, 4, true, 2, isHard);
        level.Mark(54.3f * 4, Side.DOWN, MID_X, 330, 7);
        tell(level, 54, "createForegroundTillItsOverRound");
        // a part of it flies off with its arch, and another one with its ring
        call(level, 54.05f, "lazerAtk");
        tell(level, 54.1f, "animMunch");
        tell(level, 55, "startRebound");
        if (isHard) trip(level, 55 * 4, 4, false, 2, isHard);
        trip(level, 57.75f * 4, 4, true, 2.25f, isHard);
        if (isHard) trip(level, 59.5f * 4, 4, false, 2, isHard);
        shelter(level, 61.5f, BOAT, 190, 6, isHard);
    }

    static void breakPress(LevelSheet level, bool isHard)
    {
        tell(level, 63, "killRest");
        call(level, 63.95f, "lazerAtk");
        tell(level, 64, "lastPhaseIntro");
        foreach (var bar in new[] { 67, 73 }) tell(level, bar + 0.54f, "lastPhaseAtk");
        if (isHard)
        {
            trip(level, 62.5f * 4, 4, false, 2, isHard);
            tripTwice(level, 65 * 4, true, 2.5f);
        }
        else trip(level, 65 * 4, 4, true, 4, isHard);
        if (isHard) trip(level, 68.25f * 4, 4, true, 2, isHard);
        shelter(level, 69.75f, BOAT, 180, 6, isHard);
        trip(level, (isHard ? 70.75f : 71) * 4, 4, false, isHard ? 3 : 4, isHard);
        shelter(level, 72.75f, LETTER, 180, 4, isHard);
        tell(level, 75, "goFaster");
        call(level, 76, "stopAtk");
        tell(level, 76, "gotoEnd");
        call(level, 80, "endSong");
    }

    static void shelter(LevelSheet level, float bar, float x, float size, float warn, bool isHard) =>
        level.Island(bar * 4, x, 480, size * (isHard ? 0.92f : 1.06f), warn);

    /// <summary>They dance in a row, and each trips over the one before. Where one has fallen there is room.</summary>
    static void trip(LevelSheet level, float beat, int dancers, bool fromLeft, float warn, bool isHard)
    {
        const float height = 130, falls = 420, tumbles = 16;
        var wide = LevelSheet.WIDTH / dancers;
        for (var i = 0; i < dancers; i++)
            level.Body(
                beat + i, Bodies.DancingStar, ((fromLeft ? i : dancers - 1 - i) + 0.5f) * wide, height, wide * (isHard ? 0.95f : 0.9f), 90, falls, warn,
                turns: fromLeft ? tumbles : -tumbles);
    }

    /// <summary>Less than a bar later another row trips, towards where everybody has fled.</summary>
    static void tripTwice(LevelSheet level, float beat, bool fromLeft, float warn)
    {
        for (var row = 0; row < 2; row++) trip(level, beat + row * 3, 4, fromLeft, warn, true);
    }

    /// <summary>A large one has the floor to itself.</summary>
    static void solo(LevelSheet level, float beat, float x, float wide, float warn = 4) =>
        level.Body(beat, Bodies.DancingStar, x, LevelSheet.HEIGHT - Bodies.DancingStar.Height * wide / Bodies.DancingStar.Width / 2, wide, warn: warn, hold: 1);
}
