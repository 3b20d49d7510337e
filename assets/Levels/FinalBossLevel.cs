using System.Globalization;
using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The climb: stairs without end, and a stapler that wants everybody to stay. It puts on its crown and fights from the middle while the tower slides past,
/// hangs above the climbers, and looks up at them from below, until it loses its hold. Behind each checkpoint it begins anew, and its flowers grow anew.
/// </summary>
static class FinalBossLevel
{
    const string BOSS = "climber";
    /// <summary>Beats from the word to the burst of a flower.</summary>
    const float FLOWER = 3;
    const float STEPS_A_BEAT = 27.66f;
    /// <summary>Where they fall down, one after the other.</summary>
    static readonly float[] STAIRS = [200, 880, 640, 390, 1080];
    /// <summary>Every second bar.</summary>
    const string SELDOM = "x...............|................";

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        foot(level, isHard);
        crown(level, level["build 1"]);
        fight(level, level["drop 1"], isHard);
        hang(level, level["drop 2"], isHard);
        tunnel(level, isHard);
        landing(level, isHard);
        below(level, level["drop 3"], isHard);
        hang(level, level["drop 4"], isHard);
        garden(level);
        begin(level, level.Start(level["build 3"]) + 0.5f, 1);
        crown(level, level["build 3"]);
        fight(level, level["drop 5"], isHard);
        below(level, level["drop 6"], isHard);
        fall(level);
        foreach (var name in new[] { "drop 2", "build 2", "drop 4", "build 3" }) level.Checkpoint(level.Start(level[name]));
        // nobody rests below the ceiling
        foreach (var name in new[] { "verse 1", "drop 1", "drop 2", "verse 2", "build 2", "drop 3", "drop 4", "break 1", "drop 5", "drop 6" })
            level.Flood(level.Start(level[name]) + 15, Side.RIGHT, 60, 130);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>"0 endCrown, 1.5 cannonJump": beats from here.</summary>
    static void tell(LevelSheet level, float start, string script)
    {
        foreach (var line in script.Split(','))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            level.Tell(start + float.Parse(words[0], CultureInfo.InvariantCulture), BOSS, words[1]);
        }
    }

    /// <summary>The view is at the foot of the tower again, and flowers come out one after the other.</summary>
    static void begin(LevelSheet level, float beat, int speed)
    {
        level.Mark(beat + 0.5f, ModelSideEnum.DOWN, LevelSheet.WIDTH / 2, 200, 3);
        level.Boss(beat, Spawn.BOSS_FINAL_BOSS_1, BOSS);
        tell(level, beat, $"0.25 autoPlayIntro, 0.25 camSpeedQuick_{speed}");
        for (var i = 0; i < 18; i++) tell(level, beat + 0.5f + i * 0.25f, "0 introRandom");
    }

    /// <summary>Flowers that burst on these beats.</summary>
    static void flowers(LevelSheet level, Section section, string pattern, string how, int fromBar = 1, int bars = int.MaxValue)
    {
        foreach (var (_, beat) in level.Hits(section, pattern, fromBar, bars)) tell(level, beat - FLOWER, "0 " + how);
    }

    /// <summary>A piece of the stairs after the other falls down.</summary>
    static void slabs(LevelSheet level, Section section, string pattern, int fromBar = 1, params float[] places)
    {
        foreach (var (i, beat) in level.Hits(section, pattern, fromBar)) level.Flood(beat, Side.DOWN, places[i % places.Length], 300, 5);
    }

    /// <summary>Rungs come down with the tower, and are at these heights when they strike.</summary>
    static void rungs(LevelSheet level, Section section, string pattern, int fromBar, float speed, params float[] places)
    {
        const int warn = 4;
        foreach (var (i, beat) in level.Hits(section, pattern, fromBar))
            level.Flood(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, places[i % places.Length] - speed * warn * STEPS_A_BEAT, 140, warn);
    }

    /// <summary>It grows, and the first ones jump.</summary>
    static void foot(LevelSheet level, bool isHard)
    {
        var (intro, verse) = (level["intro 1"], level["verse 1"]);
        begin(level, level.Start(intro) + 2, 1);
        tell(level, level.Start(verse), "0 camSpeed_2.5");
        flowers(level, verse, isHard ? "x.......x......." : SELDOM, "jumpRandom");
        foreach (var (_, beat) in level.Hits(verse, "....x.......x...")) tell(level, beat - 1, "0 jumpWallRandom");
        slabs(level, verse, "........x.......", 1, STAIRS);
    }

    /// <summary>It comes up, puts on its crown, and cannot bear that nobody looks.</summary>
    static void crown(LevelSheet level, Section build)
    {
        level.Mark(level.Start(build) + 4, Side.DOWN, LevelSheet.WIDTH / 2, 150, 3);
        tell(level, level.Start(build), "4 playCrown, 4 camSpeed_1");
        tell(level, level.End(build) - 8, "0 playCrown2, 4 camSpeed_0, 4 tweenSlideYSpeedTo_2");
        slabs(level, build, "x...............", 1, 200, 1080);
    }

    /// <summary>In the middle, and everywhere: it turns with every shot, and throws itself where it looks.</summary>
    static void fight(LevelSheet level, Section drop, bool isHard)
    {
        var start = level.Start(drop);
        tell(level, start, "0 endCrown, 1 cannonJump");
        foreach (var beat in new[] { 4, 12, 20 })
        {
            tell(level, start + beat, isHard ? "0 shootLazer, 1 shootLazer, 2 shootLazer, 3 shootLazer" : "0 shootLazer, 2 shootLazer");
            tell(level, start + beat, "4 shootCannon, 6 cannonJump");
        }
        tell(level, start + 28, "0 shootSpectrum, 2.5 cannonOut");
        slabs(level, drop, "x...............|................", 2, 200, 1080);
        rungs(level, drop, "................|x...............", 1, 0, 110, 610);
        foreach (var (_, beat) in level.Hits(drop, "....x...........")) tell(level, beat - 1, "0 jumpWallRandomAwayFromBoss");
    }

    /// <summary>From above, round and round, while the way goes on.</summary>
    static void hang(LevelSheet level, Section drop, bool isHard)
    {
        var start = level.Start(drop);
        begin(level, start + 0.5f, 3);
        tell(level, start, "1 introRampUp, 1.25 rampUpLazerStart");
        for (var beat = 4f; beat < 28; beat += isHard ? 2 : 3) tell(level, start + beat, "0 rampUpLazer");
        tell(level, start, "29 cannonOut");
        flowers(level, drop, isHard ? "x.......x......." : "x...............", "jumpRandomBottom", 2);
        slabs(level, drop, "........x.......", 1, STAIRS);
        rungs(level, drop, "x...............", 2, 3, 600, 380);
    }

    /// <summary>The tower bends, and whoever is outside of it is outside for good.</summary>
    static void tunnel(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        tell(level, level.Start(verse), $"""
            0 tweenWidthToSmallTunnel, 0 tweenXSpeedTo_{(isHard ? 3 : 2)}, 8 setFlowerTowerRight, 13 setFlowerTowerLeft, 20 setFlowerTowerTo_100,
            24 setFlowerTowerCenter, 26 tweenWidthSpeedTo_3, 26 tweenWidthTo_0
            """);
        flowers(level, verse, isHard ? "x.......x......." : "x...............", "jumpRandomUp", 2);
    }

    /// <summary>The edges of the tower are steps.</summary>
    static void landing(LevelSheet level, bool isHard)
    {
        var build = level["build 2"];
        begin(level, level.Start(build) + 0.5f, 2);
        tell(level, level.Start(build), """
            1 tweenWidthToQuick_-60, 4 setFlowerTowerToQuick_80, 8 setFlowerTowerQuick, 12 setFlowerTowerToQuick_-80, 16 setFlowerTowerQuick,
            16 tweenWidthToQuick_0
            """);
        flowers(level, build, isHard ? "x.......x......." : SELDOM, "jumpRandom", 2, 5);
        slabs(level, build, "........x.......", 1, STAIRS);
    }

    /// <summary>Three rays at once, to one side of straight up and then to the other. Its eye opens before it bursts.</summary>
    static void below(LevelSheet level, Section drop, bool isHard)
    {
        var start = level.Start(drop);
        tell(level, start, "0 tweenSlideYSpeedToQuick_0, 0 camSpeed_2, 0 introRampDown, 2.25 rampDown, 20 rampDownJump, 25 rampDownLazerStart");
        level.Mark(start + 20, Side.DOWN, LevelSheet.WIDTH / 2, 180, 3);
        foreach (var beat in new[] { 4, 12, 26 })
        {
            tell(level, start + beat, "0 rampDownSelect, 3 rampDownLazer, 4 rampDownEyeAnim, 5 rampDownExplode");
            if (isHard) tell(level, start + beat, "4 rampDownIntro");
        }
        slabs(level, drop, "x...............|................", 1, 390, 890);
        rungs(level, drop, "................|x...............", 1, 2, 250, 360);
    }

    /// <summary>Nobody but flowers, which clap.</summary>
    static void garden(LevelSheet level)
    {
        var pause = level["break 1"];
        tell(level, level.Start(pause), "1 resetFlowers");
        for (var i = 0; i < 12; i++) tell(level, level.Start(pause) + 2 + i * 0.5f, "0 introRandom");
        flowers(level, pause, "x...............", "jumpRandom", 2);
        foreach (var (_, beat) in level.Hits(pause, "....x.......x...")) tell(level, beat - 1, "0 jumpWallRandom");
    }

    /// <summary>It has held on to everything but itself. Then there is only the way up.</summary>
    static void fall(LevelSheet level)
    {
        var end = level.Start(level["outro 1"]);
        tell(level, end, "0 rampDownJumpEnd, 4 rampDownEnd, 4 stopAutoPlayIntro, 5 hideAllFlowers, 5 camSpeed_8");
    }
}
