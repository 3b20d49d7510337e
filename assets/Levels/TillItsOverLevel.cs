using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The last fight. The heroes come back with all that the lands can give, and shoot the stolen corners out of the press: first an arch of them, then a ring,
/// then what is left of it. It strikes everything at once, and only the friend who grows keeps them safe; but from there they must go out again to shoot.
/// The song goes round in three places until they are done; what strikes there is over before it leaps back.
/// </summary>
static class TillItsOverLevel
{
    const string PRESS = "press";
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;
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
        foreach (var bar in new[] { 35, 39 }) level.Flood(bar * 4, Side.DOWN, MID_X, 330, 4);
        foreach (var x in new[] { 215, LevelSheet.WIDTH - 215 }) level.Flood(37 * 4, Side.DOWN, x, 430, 4);
        foreach (var bar in new[] { 37, 41, 43 }) volley(level, bar);
        cuts(level, 41.5f, 3, isHard);
        foreach (var bar in new[] { 44, 45, 46, 46.5f, 47, 47.25f }) tell(level, bar, "pulse");
        shelter(level, 46.5f, SUN, 150, 6, isHard);
        tell(level, 48, "startRebound");
        call(level, 48, "startAtk");
        cuts(level, 48.75f, isHard ? 5 : 6, isHard);
        shelter(level, 51.5f, LETTER, 190, 6, isHard);
        tell(level, 50, "animMunchNoMove");
    }

    static void breakRing(LevelSheet level, bool isHard)
    {
        tell(level, 53, "killRest");
        tell(level, 53, "animMunch");
        level.Mark(54.3f * 4, Side.DOWN, MID_X, 330, 7);
        tell(level, 54, "createForegroundTillItsOverRound");
        // a part of it flies off with its arch, and another one with its ring
        call(level, 54.05f, "lazerAtk");
        tell(level, 54.1f, "animMunch");
        tell(level, 55, "startRebound");
        cuts(level, 57.5f, isHard ? 4 : 5, isHard);
        shelter(level, 61.5f, BOAT, 190, 6, isHard);
    }

    static void breakPress(LevelSheet level, bool isHard)
    {
        tell(level, 63, "killRest");
        call(level, 63.95f, "lazerAtk");
        tell(level, 64, "lastPhaseIntro");
        cuts(level, 67, 3, isHard);
        foreach (var bar in new[] { 67, 70, 73 }) tell(level, bar + 0.54f, "lastPhaseAtk");
        shelter(level, 69.75f, BOAT, 180, 5, isHard);
        shelter(level, 72.75f, LETTER, 180, 5, isHard);
        tell(level, 75, "goFaster");
        call(level, 76, "stopAtk");
        tell(level, 76, "gotoEnd");
        call(level, 80, "endSong");
    }

    static void shelter(LevelSheet level, float bar, float x, float size, float warn, bool isHard) =>
        level.Island(bar * 4, x, 480, isHard ? size * 0.85f : size, warn);

    /// <summary>Its blade comes down on every beat, upright and then lying. There is no time to walk far: that is what a dash is for.</summary>
    static void cuts(LevelSheet level, float from, int count, bool isHard)
    {
        for (var i = 0; i < count; i++)
        {
            if (isHard || i % 2 == 0) level.Beam(from * 4 + i, Side.DOWN, 400 + i * 170 % 510, 400, 1);
            if (isHard || i % 2 == 1) level.Beam(from * 4 + i, i % 4 == 1 ? Side.RIGHT : Side.LEFT, 330 + i * 70 % 260, 300, 1);
        }
    }
}
