/*
 * Holds the faults that a sight check accepts, so that only new ones are reported. SightRecord
 * asks Is with the track of its stage: Problems drops a fault that has a row here, and add still
 * keeps it in Faults but saves no picture of it. A row hides its kind of fault for the whole song,
 * whatever the moment, measure or difficulty. A row that stays after its cause is gone would
 * therefore also hide the next fault of that sort.
 */
namespace Qvx.Studio;

/// <summary>What looks like a fault and is none, or is known: each with its reason. Whoever mends one takes its row out.</summary>
static class Meant
{
    /// <summary>
    /// Reasons that several rows share. Is never compares them, so their wording may change freely.
    /// </summary>
    const string LINE = "it is drawn in along a line, and pale from afar", STUCK = "the ground in which the stamp is stuck lies over what comes out of it";
    /// <summary>
    /// Put before the reason where the fault is real and only waits; rows without it are meant to
    /// stay as they are.
    /// </summary>
    const string OPEN = "known, and still to be mended: ";

    /// <summary>
    /// The order of rows is of no account. Kind has to equal the kind that the recording gives a
    /// figure, and nameof makes a renamed class change its row with it. Crimson that hurts nobody
    /// belongs to no figure, so its rows carry HARMLESS, the same constant that SightRecord puts
    /// into such a fault.
    /// </summary>
    static readonly (string Song, string Kind, Sight What, string Why)[] ALL =
    [
        ("FIRST_BLOOM", nameof(RoundSpikes), Sight.Unseen, LINE),
        ("FIRST_BLOOM", nameof(RoundSpikes), Sight.Beside, LINE),
        ("VIVIVA", nameof(RoundSpikes), Sight.Unseen, LINE),
        ("VIVIVA", nameof(RoundSpikes), Sight.Beside, LINE),
        ("VIVIVA", nameof(RoundSpikes), Sight.Unmarked, LINE),
        ("FIRST_BLOOM", nameof(Boss1), Sight.Beside, OPEN + "on hard, at the end, between its handles"),
        ("FIRST_BLOOM", HARMLESS, Sight.Harmless, "a head without blades hurts nobody: its beams and lasers do"),
        ("NEW_GAME", nameof(BombShockwavePart), Sight.Beside, STUCK),
        ("NEW_GAME", nameof(BombShockwavePart), Sight.Unmarked, STUCK),
        ("NEW_GAME", nameof(RoundSpikes), Sight.Unmarked, "on hard only the barrel tells where the cannon shoots"),
        ("NEW_GAME", nameof(Giant), Sight.Beside, "who has lost fades away in front of it"),
        ("INTERLACED", nameof(LazerRotate), Sight.Unmarked, "its mark turns with it"),
        ("FINAL_BOSS", nameof(BossFinalFlower), Sight.Unseen, OPEN + "at the edge of the view the hedge hits a little beside its flowers"),
        ("BARRACUDA", nameof(PyramidSnake), Sight.Unseen, "when it bursts, holes open in front of its tail"),
        ("BARRACUDA", nameof(PyramidSnakePart), Sight.Unseen, "when it bursts, holes open in front of its tail"),
        ("HYPE", nameof(RingShrink), Sight.Unmarked, "rings close in from the edges, and are seen coming"),
        ("HYPE", nameof(SquareCornerAmmo), Sight.Unseen, "small squares that turn in front of each other"),
        ("MIDNIGHT_DANCE", nameof(PlenuLittleGhost), Sight.Beside, "a ghost is pale inside"),
        ("DAVEZEZ", nameof(FxDavezezStage), Sight.Beside, "the title of the song lies over its first bars"),
        ("DAVEZEZ", nameof(FxDavezezStage), Sight.Unmarked, "its bars turn all the time"),
        ("TRY_THIS", nameof(BombShockwavePart), Sight.Beside, "splashes of the bomb fly in front of it"),
        ("HALLS_OF_THE_TYRANT", nameof(Giant), Sight.Beside, "trumpets that still sleep lie in front of it"),
        ("HALLS_OF_THE_TYRANT", nameof(BeamOnCamEdge), Sight.Beside, "trumpets that still sleep lie in front of it"),
        ("MIDNIGHT_DANCE", nameof(Giant), Sight.Beside, "ghosts that still sleep fly in front of it"),
        ("CLEAR_MY_NAME", nameof(BeamOnCamEdge), Sight.Beside, "the friend's blue triangles stand in front of it"),
        ("BORN_SURVIVOR", nameof(Giant), Sight.Beside, "cannons stand in front of it"),
        ("BORN_SURVIVOR", nameof(FxPiston), Sight.Beside, "cannons stand in front of it"),
        ("BORN_SURVIVOR", HARMLESS, Sight.Harmless, "marks that lie on each other look solid for a moment"),
        ("BLADE_BLASTER", nameof(Giant), Sight.Beside, "it has green leaves"),
        ("COOL_FRIENDS", nameof(VedoRoruvevBelt), Sight.Beside, "the huge saw sleeps in front of it"),
        ("FLOWERS_OF_MERCURY", nameof(BlackHole), Sight.Beside, "splashes of the bomb fly in front of it"),
        ("LAST_TILE", nameof(FxSquareAppearPreParadise), Sight.Unseen, "the player stands on it"),
        ("SPIDER_BOSS", nameof(BossSpider), Sight.Unseen, "the sign of a checkpoint hangs in front of it"),
        ("BREAK_AND_BURN", nameof(Giant), Sight.Beside, "crumbs of a snake fly in front of it"),
        ("BREAK_AND_BURN", nameof(BossFinal2Caterpillar), Sight.Unseen, "crumbs of a snake fly in front of it"),
        ("TILL_ITS_OVER", nameof(BombShockwavePart), Sight.Unmarked, "the friend in the middle stands in front of its mark"),
        ("FLOWERS_OF_MERCURY", nameof(Giant), Sight.Beside, "the checkpoint sign hangs in front of it"),
        ("VIVIVA", nameof(VivivaAmmo), Sight.Unseen, "the player stands on it"),
    ];

    /// <summary>The name of a card that hurts nobody.</summary>
    public const string HARMLESS = "something crimson";

    /// <summary>
    /// All three must be equal, case included. In NEW_GAME a Giant that is Beside is hushed at 10 s
    /// as at 90 s, but a Giant that is Unseen there is still told, and so is one that is Beside in
    /// a song without such a row. Comparing whole faults would not do, as they also hold time and
    /// measure.
    /// </summary>
    public static bool Is(string song, Fault fault) => Array.Exists(ALL, row => row.What == fault.What && row.Song == song && row.Kind == fault.Kind);
}
