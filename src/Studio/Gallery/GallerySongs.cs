/*
 * Turns three tables of words into pages, one for each word that a boss can be told. A row holds
 * the word, the words that must come before it, and the steps between pictures. Rows of STAMP pass
 * through show, which prepares that boss, and all rows end in tell, which queues the earlier
 * words, then the word itself, and names the page. A few pages for what the last boss throws are
 * written out at the end.
 */
namespace Qvx.Studio;

/// <summary>What a boss does when its song says a word: a page each.</summary>
static class GallerySongs
{
    /// <summary>
    /// The step at which the word is said. It leaves step 3 for the words before it and step 1 for
    /// the preparation in show, so a smaller number would mix up that order.
    /// </summary>
    const int SOON = 4;

    /// <summary>A word, what has to be said before it, and steps between two pictures.</summary>
    static readonly (string Word, string Before, int Every)[] STAMP =
    [
        ("punchGroundIn", "", 7), ("punchGroundLoop_2", "", 6), ("punchGroundOut", "", 16), ("lastPunch", "", 21),
            ("treeInGroundAnim", "punchGroundLoop_0", 14),
        ("beamFromTree", "punchGroundLoop_0 treeInGroundAnim", 18), ("towerStart", "", 8), ("goUp", "towerStart", 9), ("goUpQuick", "towerStart", 6),
        ("goUpInstant", "towerStart goUpInstant", 5), ("endTower", "towerStart goUpInstant goUpInstant", 12), ("fadeInWhite", "", 5),
        ("explodeInTriangles", "", 62), ("takeTriangle", "", 14), ("drinkTriangle", "", 20), ("transform1", "", 27), ("transform2", "", 37),
        ("part4BeatIntro", "", 7), ("part4Beat", "", 4), ("part4BeatToIdle", "", 10), ("part4Idle", "", 14), ("part4Muncher", "", 27), ("part4Jumper", "", 26),
        ("part4Bounce", "", 40), ("part4BounceOutToPipe", "", 12), ("part4AnimPipe", "", 12), ("part4PipeMove", "part4AnimPipe", 16),
        ("part4PipeStopMove", "part4AnimPipe part4PipeMove", 10), ("part4PipeShoot", "part4AnimPipe", 8),
            ("part4AnimPipeOut", "part4AnimPipe part4PipeShoot", 6),
        ("part4PipeDestroy", "part4AnimPipe part4PipeShoot", 8), ("part4PipeAnimCircleIn", "", 7), ("part4PipeAnimCircle", "part4PipeAnimCircleIn", 7),
        ("stopFxCircleRotate", "part4PipeAnimCircleIn part4PipeAnimCircle", 7),
            ("suckInAllEnemies", "part4PipeAnimCircle part4PipeAnimCircleIn stopFxCircleRotate", 26),
        ("playEndMushroom", "", 12), ("playCanonToEnd", "", 98),
    ];

    /// <summary>
    /// The middle column is split at spaces and said from left to right. For animPlaySelected,
    /// animSelect and animHasSelected are both said at step 3 and the word itself at step 4.
    /// </summary>
    static readonly (string Word, string Before, int Every)[] BAG =
    [
        ("shootTears", "", 8), ("shootOrb", "", 8), ("animSelect", "", 7), ("animHasSelected", "animSelect", 6),
        ("animPlaySelected", "animSelect animHasSelected", 32),
        ("animCrane", "", 36), ("animSaw", "", 30), ("animGear", "", 32), ("animCraneIntro", "", 44), ("animAtkRound", "", 250), ("animTired", "", 10),
    ];

    /// <summary>
    /// Apart from intro and mid themselves, each row begins its earlier words with one of the two,
    /// so the boss is brought into one of these states before anything else is asked of it.
    /// </summary>
    static readonly (string Word, string Before, int Every)[] LADLE =
    [
        ("intro", "", 7), ("mid", "", 8), ("idleBoss", "intro", 6), ("wiggle", "intro move_6", 9), ("wiggleBoss", "mid move_6", 9),
        ("wiggleBossFast", "mid move_6", 9),
        ("bump", "intro wiggle", 6), ("bumpBoss", "mid wiggleBoss", 8), ("goInWater", "intro", 14), ("goInWaterBoss", "mid", 13), ("goInWaterBoss2", "mid", 13),
        ("spawnLava", "intro", 8), ("laser", "mid", 7), ("fall", "mid laser", 26),
    ];

    /// <summary>
    /// Must stay below the three tables. Static fields are filled from top to bottom, so further up
    /// it would read them as null and Select would throw.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        .. STAMP.Select(page => show(page.Word, page.Before, page.Every)),
        .. BAG.Select(page => tell(GalleryHazards.page(ModelSpawnEnum.BOSS_CLOSE_TO_ME, page.Word, 0, 0, page.Every), "bag", page.Before, page.Word)),
        .. LADLE.Select(page =>
            tell(GalleryWater.inWater(ModelSpawnEnum.BOSS_VOLCAN, page.Word, page.Every, ("y", "660")), "ladle", page.Before, page.Word)),
        GalleryWater.inWater(ModelSpawnEnum.BOSS_VOLCAN_REOUND_ATK, "it bounces, stops and drops", 16).Tell(70, "stop").Tell(90, "drop"),
        GalleryWater.inWater(ModelSpawnEnum.BOSS_VOLCAN_BONE_ROUND, "a string of seals leaps", 27,
            ("x", "190"), ("y", "630"), ("size", "100"), ("splash", "true")),
        GalleryWater.inWater(ModelSpawnEnum.BOSS_VOLCAN_LAVA_PLATFORM, "a lid is thrown up", 8, ("y", "720")),
        GalleryWater.inWater(ModelSpawnEnum.BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED, "a lid warns, drips and bursts", 28, ("y", "300")),
    ];

    static GalleryPage tell(GalleryPage page, string boss, string before, string word)
    {
        // Removing empty entries makes an empty text give no words at all; otherwise the boss
        // would be told one empty word. Each Tell returns a page, so the result has to be kept.
        foreach (var first in before.Split(' ', StringSplitOptions.RemoveEmptyEntries)) page = page.Tell(SOON - 1, first);
        // Replaces the whole name that the page had, for example with "boss bag animSaw".
        return page.Tell(SOON, word) with { Name = $"boss {boss} {word}" };
    }

    /// <summary>
    /// Builds the page of the stamp boss and passes it to tell. The word treeInGroundAnim is said
    /// twice on its own page: at step 1 as preparation and, after punchGroundLoop_0 at step 3,
    /// again at step 4.
    /// </summary>
    static GalleryPage show(string word, string before, int every)
    {
        var page = GalleryHazards.page(ModelSpawnEnum.BOSS_NEWGAME, word, 0, 0, every, ("y", "270"));
        // or it would begin to spray
        if (word is not ("punchGroundIn" or "punchGroundLoop_2")) page = page.Tell(1, "treeInGroundAnim");
        return tell(page, "stamp", before, word);
    }
}
