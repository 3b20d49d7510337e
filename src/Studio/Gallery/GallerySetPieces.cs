/*
 * Fills a table of pages for things that are spawned by their type, each with its warning, hold
 * time and parameters. The entries go through page, which leaves the building to GalleryEffects
 * and changes only the name. Tell is chained behind it and adds a word that the thing hears at a
 * given step. The times of an entry are milliseconds while the steps of Tell are counted at 60 a
 * second, so the two have to be converted before they are compared.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Studio;

/// <summary>Things that belong to one song, and what the song tells them to do.</summary>
static class GallerySetPieces
{
    /// <summary>
    /// Milliseconds, which is 60 steps. The earliest word in the table comes at step 70, so no
    /// thing is told anything before its warning is over.
    /// </summary>
    const int WARNING = 1000;

    /// <summary>
    /// Each word has to fall inside nine times the step number of its entry, or no picture shows
    /// what it does. The saws last 9 * 20 = 180 steps and are told to fade at 140, which leaves 40
    /// for the fading; the little ghost has 315 and bursts at 300.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        page(DAVEZEZ_INTRO, "cells light up together", 2000, 500, 18),
        page(DAVEZEZ_TRIANGLE_LINE, "stings; those between them come later", 2000, 1700, 25),
        page(DAVEZEZ_HEXAGON_END, "the last cell grows, and is open on one side", WARNING, 500, 85),
        page(DAVEZEZ_BLACK_HOLE, "a hole that grows up to a size", WARNING, 1750, 20),
        page(TRY_THIS_GRENADE, "it opens a hole and sends waves where it lands", 2000, 0, 19, ("modelSide", "left")),

        page(COOL_FRIENDS_SAW, "saws that float in the view", WARNING, 5000, 20).Tell(100, "animBump").Tell(140, "fadeOut"),
        page(COOL_FRIEND_BELT, "a belt with teeth", WARNING, 5000, 22).Tell(80, "playBelt").Tell(170, "fadeOut"),
        page(COOL_FRIEND_HUGE_SAW, "it breaks through the floor and rolls away", WARNING, 5000, 13, ("y", "720")),

        page(QOL_BOMB_GOLEM, "a flask that breaks on the floor", WARNING, 500, 18, ("x", "1280"), ("y", "300")),
        page(QOL_BOMB, "thrown across the view", 2000, 0, 19, ("modelSide", "down")),
        page(QOL_POTION, "it boils over, and breaks", WARNING, 1000, 16).Tell(110, "explode"),
        page(QOL_POTION_4, "it boils over on all sides, turns and falls", WARNING, 3000, 25).Tell(80, "rotate").Tell(150, "fall"),
        page(QOL_IMP, "it goes to the left and to the right", WARNING, 3000, 25).Tell(70, "left").Tell(120, "right").Tell(170, "wtf"),

        page(TELVO_CAULDRON, "it tips over and pours", WARNING, 2750, 26, ("x", "700"), ("y", "250")),
        page(TELVO_TRUMPET, "it blows once", WARNING, 1500, 16, ("shootOnceAuto", "true"), ("modelSide", "right"), ("spikes", "9")),
        page(TELVO_CROWN, "it floats, and goes round when it is told to", WARNING, 5000, 30).Tell(80, "move"),
        page(TELVO_SCEPTER, "the same, wider", WARNING, 5000, 30).Tell(80, "move"),
        page(TELVO_SCEPTER_THROW, "thrown straight across", 0, 0, 10, ("x", "0"), ("speed", "12"), ("rotOffset", "-5")),

        page(PLENU_SCYTHE, "it spins, goes round, and drops", WARNING, 1000, 28).Tell(70, "rotateSpeed_12").Tell(180, "goDown"),
        page(PLENU_LITTLE_GHOST, "it drifts in, and bursts", WARNING, 1000, 35, ("x", "100"), ("y", "100")).Tell(300, "explode"),
        page(PLENU_LITTLE_GHOST_OUT, "it circles away from the middle", WARNING, 1000, 16),
        page(PLENU_GHOST_DANCE, "it dances when it is told to", WARNING, 1000, 13).Tell(70, "dance"),

        page(ZUB_INTRO, "the first cut", 2000, 1000, 24),
        page(ZUB_ARROW, "it aims, and lunges", 2000, 0, 18, ("x", "200"), ("rotOffset", "-8")),
        page(ZUB_BLOCK_DESTROY, "it cracks, and bursts into spades", WARNING, 1600, 16),
        page(COD_TRAIL, "a ball on a way that widens", WARNING, 5000, 36),
        page(COD_SOLO_BALL, "it weaves, and throws others that speed up", WARNING, 5000, 30, ("rotSpeed", "2"), ("AmmoPerSec", "3")).Tell(130, "pulse"),
    ];

    /// <summary>
    /// The pairs are text even for numbers and truth values. An entry without pairs passes an empty
    /// array.
    /// </summary>
    static GalleryPage page(ModelSpawn type, string caption, float warning, float hold, int every, params (string Key, string Value)[] values)
    {
        var page = GalleryEffects.page(type, caption, warning, hold, every, values);
        // The record is copied, so the page that GalleryEffects made stays as it was. The exchange
        // relies on the word "effects" in that name, in small letters; without it the name would
        // stay unchanged.
        return page with { Name = page.Name.Replace("effects", "set piece") };
    }
}
