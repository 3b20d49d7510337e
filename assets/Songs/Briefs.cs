/*
 * Lists, as plain data, what each generated soundtrack should be: a name, a style, a tempo, a key
 * and a form. Music that goes round is mostly made through the small helper loop, which turns
 * Loops on; levels and the one boss piece are made with new, so they can set OffsetMs and leave
 * Loops at its default. No melody or chords are given here, unlike in SwingSongs, which repeats
 * four of these songs with their notes written out. CHRONOS and the two title themes have no
 * entry, as Chronos and Theme build their scores directly.
 */
using static Qvx.Assets.Styles;

namespace Qvx.Assets;

/// <summary>
/// What the composer is told for each soundtrack that is not written by hand.
/// Odd tempos put a bar line where the game waits for one: a checkpoint, the end of a fight, a drop.
/// </summary>
static class Briefs
{
    /// <summary>
    /// Forms shared by several looping pieces, so an edit here reshapes each piece that uses them.
    /// A form is a list of section kinds with their length in bars, split by commas: WALK adds up
    /// to 40 bars and DANCE to 48. The difference is the drop: WALK has none and stays even, while
    /// DANCE has three. At four beats to a bar, DANCE is 192 beats, which at the 124 beats a minute
    /// of MUSIC_RAINBOW_ROAD last about 93 seconds.
    /// </summary>
    const string WALK = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4", DANCE = "intro 4, verse 8, drop 8, verse 8, break 8, drop 8, outro 4";

    /// <summary>
    /// Fills in Form and Loops so that a looping entry fits in one call. It has no argument for
    /// OffsetMs, and an initializer can't follow a method call, so a looping piece that needs an
    /// offset has to be made with new and set Loops = true itself. The form goes in as given,
    /// whether it is WALK, DANCE or a text of its own.
    /// </summary>
    static Brief loop(string name, Style style, float bpm, string key, string form) => new(name, style, bpm, key) { Form = form, Loops = true };

    /// <summary>
    /// Names are the keys to keep steady; tempos and forms carry the timing.
    /// MUSIC_STORY_PARADISE_BOSS writes its tempo as 60000 / 473f, so a beat lasts 473 milliseconds
    /// and four beats 1892. Without the f the division gives 126, a beat of about 476 milliseconds,
    /// and its 53 bars would drift by more than half a second. Its sections of 11, 2 and 6 bars are
    /// part of the same timing, so don't round them to 8. Where a form is joined from two texts,
    /// the first must end in a comma and a space, or "build 4" and "drop 8" run together.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        loop("MISSING_SONG", Chip, 120, "C major", "verse 8"),

        // Maps, menus and scenes.
        loop("MUSIC_STORY_PARADISE", Tropical, 104, "F major", DANCE),
        new("MUSIC_STORY_PARADISE_BOSS", Factory, 60000 / 473f, "D minor") { OffsetMs = 305,
            Form = "intro 11, verse 8, build 2, drop 6, drop 8, drop 8, drop 6, outro 4" },
        loop("MUSIC_STORY_AMBIANCE_TUTO", Night, 92, "F major", WALK),
        loop("MUSIC_STORY_AMBIANCE_PRE_PARADISE", Night, 100, "A minor", WALK),
        loop("MUSIC_STORY_AMBIANCE_PARADISE_BROKEN", HalfTime, 120, "C minor", WALK),
        loop("MUSIC_STORY_AMBIANCE_VOLCAN_PART1_ENTER", Night, 76, "D minor", WALK),
        loop("MUSIC_ELEVATOR_CAVERN", Heavy, 141.82f, "E minor", "intro 4, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, outro 8"),
        loop("MUSIC_ELEVATOR_VOLCAN", Factory, 140.8f, "C minor", "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, build 4, outro 8"),
        loop("MUSIC_INDUSTRY", Groove, 100, "G minor", WALK),
        loop("MUSIC_CAVERN", Night, 88, "E minor", WALK),
        loop("MUSIC_VOLCANO", HalfTime, 125.39f, "C minor", DANCE),
        loop("MUSIC_INDUSTRY_INTENSE", Factory, 140, "G minor", "intro 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8"),
        loop("MUSIC_RAINBOW_ROAD", Disco, 124, "C major", DANCE),
        loop("MUSIC_FRIEND_GOODBYE", Night, 72, "F major", "intro 2, verse 8, drop 8, break 4, drop 8, outro 2"),
        loop("MUSIC_LAST_BOSS_GUITAR", Rock, 92, "D minor", "intro 4, verse 8, drop 8, break 4, drop 8, outro 4"),
        loop("MUSIC_BOAT_GAMEPLAY", Waltz, 186, "D minor", "intro 8, verse 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, drop 8"),
        loop("MUSIC_ISLAND_AMBIENCE", Tropical, 90, "G major", WALK),
        loop("MUSIC_CHALLENGE_LOOP", HalfTime, 158.68f, "A minor", "verse 8, drop 8, verse 8, break 4, drop 8, drop 8"),
        loop(
            "MUSIC_CREDITS_PARTY", Party, 150, "C major",
            "build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8"),
        loop("MUSIC_YORVPELAXIN_PORTAL", Night, 70, "F# minor", WALK),

        // Levels. The first one is learnt in rounds of four bars, each with a little more music.
        new("CORRUPTED", House, 138.6f, "A minor")
        {
            OffsetMs = 755,
            Form = "intro 4, verse 4, verse 4, break 4, verse 4, drop 4, drop 4, break 4, drop 4, verse 4, drop 4, break 4, verse 4, build 4, drop 4, build 4, drop 8, drop 8, drop 8, outro 4",
        },
        new("ART_OF_WAR", Hall, 104, "D minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, break 4, build 4, drop 8, drop 8, outro 4",
        },
        new("WICKED", Heavy, 140, "F minor")
        {
            Form = "intro 8, build 4, drop 8, verse 8, verse 8, build 4, drop 8, break 8, drop 8, drop 8, outro 4",
        },
        new("DERIR", Groove, 108, "E minor")
        {
            Form = "intro 4, verse 8, build 2, drop 8, break 4, verse 8, build 2, drop 8, drop 8, outro 4",
        },
        new("CAPTAIN_PIXEL", Chip, 150, "C major")
        {
            Form = "intro 4, drop 8, verse 8, drop 8, verse 8, build 4, drop 8, break 4, build 4, drop 8, drop 8, drop 8, outro 4",
        },
        new("DEEP_SUBSTEP", Heavy, 142, "G minor")
        {
            Form = "intro 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, drop 8, drop 8, outro 4",
        },
        new("FIRST_CRUSH", Tropical, 112, "G major")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, break 4, verse 8, build 4, drop 8, drop 8, drop 8, outro 4",
        },
        new("HOUSTON", Retro, 110, "A minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
        },
        new("HYPE", Party, 128, "F minor")
        {
            Form = "intro 4, verse 4, verse 4, verse 8, build 8, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, outro 4",
        },
        new("LEGACY", House, 126, "C minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8",
        },
        new("CIRCUIT_WARDEN", Techno, 134, "E minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, verse 8, break 4, build 4, drop 8, drop 8, outro 8",
        },
        new("LUNAR_WHALE", HalfTime, 146, "C# minor")
        {
            Form = "intro 8, verse 8, break 4, build 4, drop 8, verse 8, break 8, build 8, drop 8, drop 8, outro 8",
        },
        new("MILKYWAYS", Retro, 118, "F major")
        {
            Form = "intro 4, verse 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, outro 4",
        },
        new("HIDDEN_ARENA", Drums, 174, "D minor")
        {
            Form = "intro 8, verse 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, drop 8, drop 8, drop 8, drop 8, outro 8",
        },
        new("PAPER_DOLLS", Swing, 123.275f, "G minor") { Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, verse 8, drop 8, drop 8, outro 4" },
        new("VARDUM_UNLOCKED", Factory, 150, "F# minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
        },
        new("OUTER_SHOCK", Drums, 170, "A minor")
        {
            Form = "intro 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, "
                + "drop 8, drop 8, drop 8, outro 8",
        },
        new("VIVIVA", Disco, 122, "F major")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, drop 8, drop 8, outro 4",
        },
        new("INTO_THE_ZONE", Techno, 130, "C minor")
        {
            Form = "intro 8, verse 8, verse 8, build 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8",
        },
        new("LYCANTHROPY", Heavy, 150, "C minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, outro 4",
        },
        new("CLEAR_MY_NAME", Groove, 96, "D minor")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
        },
        new("DAVEZEZ", Party, 136, "G minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
        },
        new("CHEAT_CODES", Chip, 160, "A minor")
        {
            Form = "intro 4, drop 8, drop 8, verse 8, build 2, drop 8, verse 8, build 2, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
        },
        new("TRY_THIS", Disco, 116, "E minor")
        {
            Form = "intro 4, verse 4, verse 8, build 4, drop 8, verse 4, verse 8, build 4, drop 8, break 4, drop 8, drop 8, outro 4",
        },
        new("COOL_FRIENDS", Tropical, 106, "D major")
        {
            Form = "intro 4, drop 8, verse 8, build 2, drop 8, break 4, verse 8, build 2, drop 8, outro 4",
        },
        new("CITY_SKIES", Retro, 102, "E major")
        {
            Form = "intro 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, outro 8",
        },
        new("SKY_RUNNER", Drums, 172, "F major")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, break 8, build 4, "
                + "drop 8, drop 8, drop 8, outro 4",
        },
        new("CORE", Factory, 123.18f, "B minor") { Form = "intro 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8" },
        new("ON_THE_RUN", Rock, 148, "E minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, verse 8, drop 8, outro 4",
        },
        new("FOX", Swing, 138, "A minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, drop 8, outro 4",
        },
        new("CRYSTAL_CITY", House, 124, "B minor")
        {
            Form = "intro 8, verse 8, build 8, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8",
        },
        new("WALTZ_OF_GEARS", Waltz, 168, "D minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8, drop 8, drop 8, outro 8",
        },
        new("FIRST_BLOOM", House, 128, "D minor") { Form = "intro 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4" },
        new("BARRACUDA", Rock, 132.11f, "C minor") { Form = "intro 4, verse 8, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8" },
        new("NEW_GAME", Chip, 134.16f, "D minor") { Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8" },
        new("CLOSE_TO_ME", HalfTime, 140, "E minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, verse 8, break 8, build 4, drop 8, drop 8, drop 8, outro 4",
        },
        new("FINAL_BOSS", Factory, 140, "C minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
        },
        new("BREAK_AND_BURN", Drums, 176, "C minor")
        {
            Form = "intro 8, drop 8, drop 8, verse 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, "
                + "drop 8, drop 8, drop 8, outro 8",
        },
        new("TILL_ITS_OVER", Rock, 110.05f, "D minor")
        {
            OffsetMs = 180, Form = "intro 8, verse 8, build 4, drop 8, break 8, verse 8, build 4, drop 8, build 8, drop 16, drop 8, outro 4",
        },
        new("BREAK_THE_GROUND", Heavy, 146, "D minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 4",
        },
        new("HALLS_OF_THE_TYRANT", Hall, 120, "G minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, break 8, verse 8, build 4, drop 8, drop 8, outro 4",
        },
        new("MIDNIGHT_DANCE", Swing, 130, "C minor")
        {
            Form = "intro 4, verse 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, outro 8",
        },
        new("FLOWERS_OF_MERCURY", Tropical, 98, "B minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
        },
        new("CREATURES_OF_DUSK", HalfTime, 136, "F minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, drop 8, outro 4",
        },
        new("DEADLOCKED", Techno, 138, "D minor")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, drop 8, verse 8, break 4, build 8, drop 8, drop 8, outro 8",
        },
        new("GRANITE", Heavy, 138, "A minor")
        {
            Form = "intro 8, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, outro 4",
        },
        new("LIGHTSPEED", Party, 160, "B minor")
        {
            Form = "intro 2, verse 8, build 2, drop 8, drop 8, verse 8, build 2, drop 8, drop 8, break 4, build 4, "
                + "drop 8, drop 8, drop 8, outro 2",
        },
        new("BLADE_BLASTER", Rock, 164, "E minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
        },
        new("LAST_TILE", Chip, 142, "G major")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, drop 8, outro 4",
        },
        new("INTERLACED", Techno, 126, "F# minor")
        {
            Form = "intro 4, verse 8, verse 8, build 8, drop 8, drop 8, break 4, build 8, drop 8, drop 8, outro 4",
        },
        new("BORN_SURVIVOR", Rock, 139.89f, "B minor") { Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, outro 4" },
        new("SPIDER_BOSS", Factory, 156, "C# minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, verse 8, build 4, drop 8, drop 8, drop 8, outro 4",
        },
    ];
}
