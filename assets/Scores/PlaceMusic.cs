/*
 * Describes looping background music as data for Composer.Write. Each piece gives one melody and
 * one row of chords, with no separate verse melody, although its form asks for verses too.
 * ScoreBook enters the pieces in its table by name, and composes one when that name is asked for.
 * Styles and instruments are written bare, so a word such as Night or Kalimba has to be a static
 * member of one of the three classes imported here. Tempo is in beats a minute and may be a
 * fraction, which then needs the f suffix, as in 125.39f.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>What a place hums by itself. All of it goes round.</summary>
static class PlaceMusic
{
    /// <summary>
    /// Eight bars of Tune stand over eight Chords, with eight steps to a bar. The last chord
    /// decides how the phrase joins its own start: eight pieces end on 5, which pulls back to 1,
    /// and MUSIC_ISLAND_AMBIENCE and MUSIC_YORVPELAXIN_PORTAL end at home, on 1 and 1m. In a minor
    /// key that 5 is still a major chord, so the melody over it takes the raised seventh: g#5 in A
    /// minor, c#5 in D minor, d#5 in E minor. A bar may open with a dash, as the second of
    /// MUSIC_INDUSTRY does: it goes on holding the g5 of the bar before.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Where the Green Hums: nobody there, and everything hums.
        new("MUSIC_STORY_PARADISE", Tropical, 104, "F major")
        {
            // Set on each piece here, because its end has to run back into its start. The Form
            // adds up to 48, and a loop puts intro 4 straight after outro 4. The phrase turns in
            // the same way: its last bar closes with g5 bb5 over 5, a C chord in F major, and the
            // first bar answers with a5 over 1, an F chord. Read both ends together before
            // changing either of them. There is no Verse and no VerseChords, so for verse 8 this
            // Brief has just the one Tune and its Chords to offer.
            Loops = true,
            Form = "intro 4, verse 8, drop 8, verse 8, break 8, drop 8, outro 4",
            Chords = "1 6m 2m 5 1 6m 4 5",
            Tune = """
                a5 - a5 - - g5 f5 - | f5 - - - . d5 f5 - | g5 - g5 - - f5 d5 - | e5 - - - . c5 e5 - |
                f5 - f5 - - g5 a5 - | a5 - - - . a5 bb5 - | bb5 - a5 - g5 - f5 - | g5 - - - . g5 bb5 -
                """,
            Lead = Whistle,
            Soft = Kalimba,
        },

        // First Light, Square Shadows: the sun gets up slowly, one corner after another.
        new("MUSIC_STORY_AMBIANCE_TUTO", Night, 92, "F major")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1 4 6m 5 1 4 2m 5",
            Tune = """
                c5 - - - d5 - f5 - | f5 - - - - - d5 - | d5 - - - f5 - a5 - | g5 - - - - - . . |
                a5 - - - g5 - f5 - | f5 - - - d5 - - - | d5 - f5 - g5 - bb5 - | g5 - - - - - . .
                """,
            Lead = Strings,
            Soft = Harp,
        },

        // Nearly There, Mind the Moss: two steps, one slip.
        new("MUSIC_STORY_AMBIANCE_PRE_PARADISE", Night, 100, "A minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m 7 6 7 1m 7 4m 5",
            Tune = """
                e5 - c5 - - - d5 e5 | d5 - b4 - - - . . | c5 - a4 - - - b4 c5 | b4 - d5 - - - . . |
                e5 - c5 - - - d5 e5 | g5 - - - - - . . | f5 - e5 - d5 - f5 - | e5 - - - g#5 - . .
                """,
            Lead = Whistle,
            Soft = Kalimba,
        },

        // Where the Green Stopped: what hummed before, in minor and with holes in it.
        new("MUSIC_STORY_AMBIANCE_PARADISE_BROKEN", HalfTime, 120, "C minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m 6 4m 5 1m 6 4m 5",
            Tune = """
                eb5 - eb5 - - d5 c5 - | c5 - - - . . . . | f5 - f5 - - eb5 c5 - | d5 - - - . . . . |
                eb5 - eb5 - - d5 c5 - | c5 - - - . . . . | f5 - - - - eb5 . . | d5 - - - b4 - . .
                """,
            Lead = Theremin,
            Soft = Vibraphone,
        },

        // Warm Soles: one foot, then quickly the other.
        new("MUSIC_STORY_AMBIANCE_VOLCAN_PART1_ENTER", Night, 76, "D minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m 4m 6 5 1m 4m 6 5",
            Tune = """
                d5 - . . f5 - . . | g5 - - - - - f5 - | f5 - . . d5 - . . | e5 - - - - - . . |
                d5 - . . f5 - . . | bb5 - - - - - a5 g5 | f5 - - - e5 - d5 - | c#5 - - - - - . .
                """,
            Lead = Cello,
            Soft = Piano,
        },

        // The Night Shift Breathes: in, and out.
        new("MUSIC_INDUSTRY", Groove, 100, "G minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m 47 1m 47 6 7 1m 5",
            Tune = """
                d5 - f5 - g5 - - - | - - - - f5 - e5 - | d5 - f5 - g5 - - - | - - bb5 - g5 - - . |
                g5 - - f5 - - eb5 - | f5 - - g5 - - a5 - | bb5 - - - a5 - g5 - | f#5 - - - - - . .
                """,
            Lead = Cello,
            Soft = Clavinet,
        },

        // Drip, Said the Dark: and after a while, again.
        new("MUSIC_CAVERN", Night, 88, "E minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m 6 3 7 1m 6 4m 5",
            Tune = """
                b5 . . . . . g5 . | . . e5 . . . g5 . | b5 . . . . . a5 . | . . f#5 . . . . . |
                g5 . . . . . f#5 . | . . e5 . . . g5 . | a5 . . . g5 . e5 . | d#5 - - - - - . .
                """,
            Lead = Bell,
            Soft = Vibraphone,
        },

        // Crab Parliament: a motion to move sideways is carried.
        new("MUSIC_ISLAND_AMBIENCE", Tropical, 90, "G major")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1 4 1 5 1 4 5 1",
            Tune = """
                b4 c5 b4 c5 - d5 - . | e5 d5 e5 c5 - - . . | d5 e5 d5 e5 - g5 - . | f#5 e5 f#5 d5 - - . . |
                b4 c5 b4 c5 - d5 - . | e5 d5 e5 g5 - - . . | a5 . a5 . a5 - f#5 - | g5 - - - . . . .
                """,
            Lead = Accordion,
            Soft = Marimba,
        },

        // The Mountain Has Opinions: short ones, and nobody contradicts.
        new("MUSIC_VOLCANO", HalfTime, 125.39f, "C minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, drop 8, verse 8, break 8, drop 8, outro 4",
            Chords = "1m 1m 4m 1m 6 6 4m 5",
            Tune = """
                c5 - c5 eb5 - - d5 - | c5 - - - . . eb5 - | f5 - f5 ab5 - - g5 - | eb5 - - - . . g5 - |
                ab5 - ab5 g5 - - f5 - | eb5 - - - . . eb5 - | f5 - f5 g5 - - ab5 - | g5 - - - g5! - . .
                """,
            Lead = Brass,
            Soft = Cello,
        },

        // Door Without a House: it opens a half step and closes again.
        new("MUSIC_YORVPELAXIN_PORTAL", Night, 70, "F# minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, verse 8, break 8, verse 8, outro 4",
            Chords = "1m b2 1m b2 6 4m 5 1m",
            Tune = """
                c#5 - - - - - - - | d5 - - - b4 - - - | c#5 - - - a4 - - - | b4 - - - d5 - - - |
                f#5 - - - - - e5 - | d5 - - - - - b4 - | c#5 - - - f5 - - - | f#5 - - - . . . .
                """,
            Lead = Choir,
            Soft = Theremin,
        },
    ];
}
