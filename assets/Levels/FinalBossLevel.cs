using System.Globalization;
using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The climb: a tower without end, and a stapler that owns every house on the way up. They come down past the climbers, and the rent is due. It puts on its
/// crown and fights from the middle while the tower slides past, hangs above the climbers, and looks up at them from below, until it loses its hold.
/// Behind each checkpoint it begins anew, and its flowers grow anew.
/// </summary>
static class FinalBossLevel
{
    const string BOSS = "climber";
    /// <summary>Beats from the word to the burst of a flower.</summary>
    const float FLOWER = 3;
    const float STEPS_A_BEAT = 27.66f;
    /// <summary>How wide it is, where its middle is if nobody fits in beside it, and how fast it falls alone, in units a beat.</summary>
    const float HOUSE = 390, LEFT = 275, MID = LevelSheet.WIDTH / 2, RIGHT = LevelSheet.WIDTH - LEFT, FALLS = 100;
    /// <summary>A gap with room for two.</summary>
    const float WIDE = 370;
    /// <summary>Beats before a drop that the tower needs to be there again.</summary>
    const float REGROWS = 8;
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
        begin(level, level.Start(level["drop 3"]) - REGROWS + 0.5f, 2);
        below(level, level["drop 3"], isHard);
        hang(level, level["drop 4"], isHard, sways: true);
        garden(level);
        begin(level, level.Start(level["build 3"]) - 3.5f, 1);
        house(level, level.Start(level["build 3"]), MID, 1, 80);
        crown(level, level["build 3"]);
        if (isHard) flowers(level, level["build 3"], SELDOM, "jumpRandomBottom", 2);
        fight(level, level["drop 5"], isHard);
        below(level, level["drop 6"], isHard);
        sway(level, level.Start(level["drop 6"]) + 4, 360);
        house(level, level.Start(level["drop 6"]) + 19, 530, 2);
        fall(level);
        foreach (var beat in new[] { level.Start(level["drop 2"]) - 2, level.Start(level["drop 3"]) - REGROWS, level.Start(level["build 3"]) - 4 })
            level.Checkpoint(beat);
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
    static void begin(LevelSheet level, float beat, int speed, float shows = 0.5f)
    {
        level.Mark(beat + shows, Side.DOWN, MID, 200, 3);
        level.Boss(beat, Spawn.BOSS_FINAL_BOSS_1, BOSS);
        tell(level, beat, $"0.25 autoPlayIntro, 0.25 camSpeedQuick_{speed}");
        for (var i = 0; i < 18; i++) tell(level, beat + 0.5f + i * 0.25f, "0 introRandom");
    }

    /// <summary>Flowers that burst on these beats.</summary>
    static void flowers(LevelSheet level, Section section, string pattern, string how, int fromBar = 1, int bars = int.MaxValue)
    {
        foreach (var (_, beat) in level.Hits(section, pattern, fromBar, bars)) tell(level, beat - FLOWER, "0 " + how);
    }

    /// <summary>
    /// It comes down with the tower, and may fall on its own, in units a beat. From the beat on, when so much of it is to be seen, it hurts until it is below.
    /// </summary>
    static void house(LevelSheet level, float beat, float x, float speed, float falls = 10, float width = HOUSE, float seen = 0.2f)
    {
        const int warn = 3;
        float height = width * Bodies.Rented.Height / Bodies.Rented.Width, y = (seen - 0.5f) * height, tower = speed * STEPS_A_BEAT;
        level.Body(beat, Bodies.Rented, x, y - tower * warn, width, 90, falls, warn, (LevelSheet.HEIGHT + height / 2 - y) / (tower + falls));
    }

    /// <summary>House beside house, and one gap.</summary>
    static void row(LevelSheet level, float beat, float gap, float speed, float seen = 0.2f, float wide = 290)
    {
        foreach (var side in new[] { -1, 1 })
            for (var x = gap + side * (wide + HOUSE) / 2; x is > 0 and < LevelSheet.WIDTH; x += side * HOUSE) house(level, beat, x, speed, seen: seen);
    }

    /// <summary>It grows, and the first ones jump.</summary>
    static void foot(LevelSheet level, bool isHard)
    {
        var (intro, verse) = (level["intro 1"], level["verse 1"]);
        begin(level, level.Start(intro) + 2, 1);
        tell(level, level.Start(verse), "0 camSpeed_2.5");
        flowers(level, verse, SELDOM, "jumpRandom", 2, isHard ? 8 : 1);
        foreach (var (_, beat) in level.Hits(verse, "....x.......x...")) tell(level, beat - 1, "0 jumpWallRandom");
        house(level, level.Start(verse) + 4, RIGHT, 2.5f);
        house(level, level.Start(verse) + 24, isHard ? LEFT : 480, 2.5f, seen: isHard ? 0.9f : 0.2f);
    }

    /// <summary>It comes up, puts on its crown, and cannot bear that nobody looks.</summary>
    static void crown(LevelSheet level, Section build)
    {
        level.Mark(level.Start(build) + 4, Side.DOWN, MID, 200, 3);
        tell(level, level.Start(build), "4 playCrown, 4 camSpeed_1");
        tell(level, level.End(build) - 8, "0 playCrown2, 4 camSpeed_0, 4 tweenSlideYSpeedTo_2");
    }

    /// <summary>The crown bursts into eight rays. Then it turns with every shot, always the same way round, and throws itself where it looks.</summary>
    static void fight(LevelSheet level, Section drop, bool isHard)
    {
        var start = level.Start(drop);
        level.Star(start, MID, LevelSheet.HEIGHT / 2, 8);
        tell(level, start, "-2 endCrown, -1 shootSpectrum");
        // one shot more each time
        for (var turn = 0; turn < 3; turn++)
        {
            var shots = Math.Min(4, turn + (isHard ? 4 : 2));
            for (var shot = 0; shot < shots; shot++) tell(level, start + 8 * turn + 8 - shots + shot, "0 shootLazer");
            tell(level, start + 8 * turn, isHard || turn < 2 ? "8 shootCannon, 10 cannonJump" : "8 shootCannon");
        }
        tell(level, start, "29 cannonOut");
        foreach (var (_, beat) in level.Hits(drop, "....x...........")) tell(level, beat - 1, "0 jumpWallRandomAwayFromBoss");
        house(level, start + 18, LEFT, 0, FALLS);
        if (!isHard) return;
        house(level, start + 26, RIGHT, 0, FALLS);
        if (drop == level["drop 1"]) flowers(level, drop, SELDOM, "jumpRandom", 2, 4);
    }

    /// <summary>From above, round and round like the hand of a clock, while the way goes on. Later the whole tower sways.</summary>
    static void hang(LevelSheet level, Section drop, bool isHard, bool sways = false)
    {
        var start = level.Start(drop);
        if (sways) begin(level, start + 0.5f, 3);
        else begin(level, start - 1.5f, 3, 2.5f);
        tell(level, start, "1 introRampUp, 1.25 rampUpLazerStart");
        for (var beat = 4f; beat < 28; beat += 2) tell(level, start + beat, "0 rampUpLazer");
        tell(level, start, "29 cannonOut");
        if (sways)
        {
            sway(level, start, 340);
            foreach (var (beat, x) in new[] { (4, RIGHT), (13, LEFT), (21, RIGHT) }) house(level, start + beat, x, 3, seen: beat == 4 && isHard ? 0.9f : 0.2f);
            if (isHard) foreach (var (beat, x) in new[] { (1, LEFT), (17, 820), (28, 500) }) house(level, start + beat, x, 3, 60);
        }
        else
            foreach (var (beat, gap) in isHard ? new[] { (1, 640), (7, 900), (13, 640), (19, 380) } : [(1, 640), (9, 490), (17, 640)])
                row(level, start + beat, gap, 3, beat == 9 ? 0.9f : 0.2f, isHard ? 290 : WIDE);
        if (isHard) flowers(level, drop, SELDOM, "jumpRandom", sways ? 2 : 6);
    }

    /// <summary>Its edges come in from the left, from the right and from the left again.</summary>
    static void sway(LevelSheet level, float start, int far) => tell(level, start, $"""
        1 tweenXSpeedTo_3, 1 setFlowerTowerTo_{far}, 5 setFlowerTowerTo_{-far}, 13 setFlowerTowerTo_{far}, 21 setFlowerTowerTo_0
        """);

    /// <summary>The tower bends, and whoever is outside of it is outside for good.</summary>
    static void tunnel(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        tell(level, level.Start(verse), $"""
            0 tweenWidthToSmallTunnel, 0 tweenXSpeedTo_{(isHard ? 3 : 2)}, 8 {(isHard ? "setFlowerTowerRight" : "setFlowerTowerTo_400")},
            13 setFlowerTowerLeft, 20 setFlowerTowerTo_100, 24 setFlowerTowerCenter, 26 tweenWidthSpeedTo_3, 26 tweenWidthTo_0
            """);
        // not while it bends
        if (isHard) flowers(level, verse, "........x.......", "jumpRandomUp", 6, 1);
        house(level, level.Start(verse) + 3, 400, 3, width: 300);
        house(level, level.Start(verse) + 23, MID + 40, 3, width: 170);
    }

    /// <summary>The edges of the tower are steps.</summary>
    static void landing(LevelSheet level, bool isHard)
    {
        var build = level["build 2"];
        begin(level, level.Start(build) - 3.5f, 2);
        tell(level, level.Start(build), """
            1 tweenWidthToQuick_-60, 4 setFlowerTowerToQuick_220, 8 setFlowerTowerToQuick_-220, 12 setFlowerTowerToQuick_110, 16 setFlowerTowerToQuick_-110,
            16 tweenWidthToQuick_0
            """);
        // one step more, back to the middle
        if (isHard) tell(level, level.Start(build), "20 setFlowerTowerQuick");
        if (isHard) flowers(level, build, SELDOM, "jumpRandom", 1, 5);
        foreach (var (beat, gap) in isHard ? new[] { (0, 400), (6, 600), (13, 800) } : [(0, 400), (10, 670)])
            row(level, level.Start(build) + beat, gap, 2, beat == 0 && isHard ? 0.9f : 0.2f);
    }

    /// <summary>Three rays at once, to one side of straight up and then to the other. Its eye opens before it bursts.</summary>
    static void below(LevelSheet level, Section drop, bool isHard)
    {
        var start = level.Start(drop);
        var isLast = drop == level["drop 6"];
        tell(level, start, "0 tweenSlideYSpeedToQuick_0, 0 camSpeed_2, 0 introRampDown, 2.25 rampDown, 24 rampDownLazerStart");
        level.Mark(start + 1, Side.UP, MID, 180, 3);
        if (isHard)
        {
            tell(level, start, "20 rampDownJump");
            level.Mark(start + 21.5f, Side.UP, MID, 230, 3.5f);
            row(level, start + 9, 520, 2, wide: WIDE);
            // between its own bursts
            foreach (var beat in isLast ? new[] { 2, 18 } : [10, 18]) tell(level, start + beat - FLOWER, "0 jumpRandomUp");
        }
        // on normal nothing bursts right before its last leap
        foreach (var beat in isHard || !isLast ? new[] { 4, 12, 26 } : [4, 12])
        {
            tell(level, start + beat, $"{(isHard ? 0 : -1)} rampDownSelect, 3 rampDownLazer, 4 rampDownEyeAnim, 5 rampDownExplode");
            if (isHard && beat != 12) tell(level, start + beat, "4 rampDownIntro");
        }
    }

    /// <summary>Nobody but flowers, which clap.</summary>
    static void garden(LevelSheet level)
    {
        var pause = level["break 1"];
        tell(level, level.Start(pause), "1 resetFlowers");
        for (var i = 0; i < 12; i++) tell(level, level.Start(pause) + 2 + i * 0.5f, "0 introRandom");
        flowers(level, pause, "x...............", "jumpRandom", 2);
        foreach (var (_, beat) in level.Hits(pause, "....x.......x...", bars: 3)) tell(level, beat - 1, "0 jumpWallRandom");
    }

    /// <summary>It has held on to everything but itself. Then there is only the way up.</summary>
    static void fall(LevelSheet level)
    {
        var end = level.Start(level["outro 1"]);
        level.Mark(end + 1.5f, Side.UP, MID, 230, 3.5f);
        tell(level, end, "0 rampDownJumpEnd, 4 rampDownEnd, 4 stopAutoPlayIntro, 5 hideAllFlowers, 5 camSpeed_8");
    }
}
