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
    /// <summary>The bars between which the song goes round.</summary>
    static readonly (float From, float To)[] ROUNDS = [(48.35f, 52.36f), (57.02f, 59.03f), (66.74f, 74.75f)];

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
        // when the name of the song has gone
        tell(level, 30.6f, "animItsOverTxt");
        tell(level, 31.9f, "animItsNotOverTxt");
        // a first try: it feels that
        foreach (var bar in new[] { 33, 35, 37, 39, 41, 43 }) volley(level, bar);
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
        // out and in: it bites below itself, and the heroes' light answers there
        foreach (var bar in new[] { 35, 37, 39, 41, 43 }) level.Flood(bar * 4, Side.DOWN, MID_X, 330, 3);
        strikes(level, 36, 44, isHard ? 1 : 2, beam);
        foreach (var bar in new[] { 44, 45, 46, 46.5f, 47, 47.25f }) tell(level, bar, "pulse");
        shelter(level, 46.5f, SUN, 130, 5, isHard);
        tell(level, 48, "startRebound");
        call(level, 48, "startAtk");
        strikes(level, 49.5f, 50, 1, beam);
        shelter(level, 51.5f, LETTER, 125, 6, isHard);
        tell(level, 50, "animMunchNoMove");
    }

    static void breakRing(LevelSheet level, bool isHard)
    {
        tell(level, 53, "killRest");
        tell(level, 54, "createForegroundTillItsOverRound");
        // a part of it flies off with its arch, and another one with its ring
        call(level, 54.05f, "lazerAtk");
        tell(level, 54.1f, "animMunch");
        tell(level, 55, "startRebound");
        shelter(level, 58.5f, BOAT, 125, 5.8f, isHard);
        strikes(level, 60, 63, isHard ? 1 : 2, star);
    }

    static void breakPress(LevelSheet level, bool isHard)
    {
        tell(level, 63, "killRest");
        call(level, 63.95f, "lazerAtk");
        tell(level, 64, "lastPhaseIntro");
        foreach (var bar in new[] { 67, 70, 73 }) tell(level, bar + 0.54f, "lastPhaseAtk");
        shelter(level, 69.75f, BOAT, 110, 4.5f, isHard);
        shelter(level, 72.75f, LETTER, 110, 4.5f, isHard);
        tell(level, 75, "goFaster");
        call(level, 76, "stopAtk");
        tell(level, 76, "gotoEnd");
        call(level, 80, "endSong");
    }

    static void shelter(LevelSheet level, float bar, float x, float size, float warn, bool isHard) =>
        level.Island(bar * 4, x, 480, isHard ? size * 0.85f : size, warn);

    /// <summary>Nothing may be under way when the song leaps back.</summary>
    static void strikes(LevelSheet level, float from, float to, float apart, Action<LevelSheet, float, int> strike)
    {
        var i = 0;
        for (var bar = from; bar < to; bar += apart)
            if (!Array.Exists(ROUNDS, round => bar - 1 < round.From && bar > round.From || bar - 1 < round.To && bar + 0.3f > round.To))
                strike(level, bar * 4, i++);
    }

    static void beam(LevelSheet level, float beat, int i)
    {
        level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 160 + i * 350 % 960, 300);
        level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, 440 + i * 130 % 240, 200);
    }

    static void star(LevelSheet level, float beat, int i) => level.Star(beat, i % 2 == 0 ? 260 : LevelSheet.WIDTH - 260, 520, 6, i * 17);
}
