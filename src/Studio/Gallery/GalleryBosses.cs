/*
 * Turns each row of STAMP into a gallery page that spawns the boss through GalleryHazards.page and
 * then sends it words by way of Tell. The words of the second column come one step before the word
 * that the page is about, as some only make sense in a state that others have brought about.
 */
namespace Qvx.Studio;

/// <summary>What a boss does when its song says a word: a page each.</summary>
static class GalleryBosses
{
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
    /// STAMP has to stand above this field, since static fields are set in the order of the text
    /// and ConvertAll throws on null.
    /// </summary>
    public static readonly GalleryPage[] ALL = Array.ConvertAll(STAMP, page => show(page.Word, page.Before, page.Every));

    static GalleryPage show(string word, string before, int every)
    {
        var page = GalleryHazards.page(ModelSpawnEnum.BOSS_NEWGAME, word, 0, 0, every, ("y", "270"));
        // or it would begin to spray
        if (word is not ("punchGroundIn" or "punchGroundLoop_2")) page = page.Tell(1, "treeInGroundAnim");
        // For "endTower" this sends treeInGroundAnim at step 1, towerStart and twice goUpInstant
        // at step 3, and endTower itself at step 4. An empty string gives no words at all.
        foreach (var first in before.Split(' ', StringSplitOptions.RemoveEmptyEntries)) page = page.Tell(SOON - 1, first);
        // These pages share one spawn type and so one name from GalleryHazards.page; without a
        // name of its own, each saved picture would overwrite the last.
        return page.Tell(SOON, word) with { Name = "boss stamp " + word };
    }
}
