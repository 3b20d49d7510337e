/*
 * Holds the data for four songs as briefs: style, tempo, key and form, plus chords and melody
 * written out note by note. There is no logic here; the array is built once, when the class is
 * first used, and each entry stands on its own. The names, styles, tempos, keys and forms equal
 * those of the same four songs in Briefs.ALL, so a change to one of these on either side makes the
 * two lists disagree. What this list adds is the music itself: Chords with Tune, VerseChords with
 * Verse, the Lead and Soft instruments, and the roles named in Without.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>Soft paws, scissors and shoes.</summary>
static class SwingSongs
{
    /// <summary>
    /// Melody and chords are matched bar by bar. Each Tune has eight bars between its | signs for
    /// the eight entries of Chords, and each Verse has five bars for the five entries of
    /// VerseChords. A bar holds eight slots in the Swing songs and six in the Waltz, where a dot or
    /// a dash takes up a slot just as a note does. Count the slots again after every edit.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Scissor Etiquette: snip, snip, and a bow.
        new("PAPER_DOLLS", Swing, 123.275f, "G minor")
        {
            // The numbers are bars, here 84 in all; at four beats to a bar and 123.275 beats a
            // minute that is about 163 seconds. Chords count from the key: in G minor, 5 is D
            // major, whose third is f#, so bar 3 of Tune has f#5 and not f5. A new key means
            // writing the notes anew, since they are absolute.
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, verse 8, drop 8, drop 8, outro 4",
            Chords = "1m 4m 5 1m 1m 4m 5 1m",
            Tune = """
                bb5 . bb5 . . g5 a5 g5 | g5 . g5 . . eb5 f5 eb5 | f#5 . f#5 . . d5 eb5 d5 | g5 - - - . . a5 - |
                bb5 . bb5 . . g5 a5 g5 | g5 . g5 . . eb5 f5 eb5 | f#5 - g5 - a5 - c6 - | bb5 . g5 . . . a5 -
                """,
            VerseChords = "6 4m 1m 5 5",
            Verse = """
                bb4 . bb4 . . a4 g4 . | g4 . g4 . . f4 eb4 . | d4 . d4 . . eb4 f4 . | f#4 - - - . . . . |
                a4 . c5 . . . a4 -
                """,
            Lead = Accordion,
            Soft = Vibraphone,
            Without = [Role.Arp],
            Shine = -4,
        },

        // Ginger Burglar: soft paws, one creaking board, and off over the fence.
        new("FOX", Swing, 138, "A minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, drop 8, outro 4",
            Chords = "1m 1m 4m 5 1m 1m 4m 5",
            Tune = """
                a4 . c5 . d#5 - e5 . | e5 - d#5 e5 . . c5 . | d5 . f5 . g#5 - a5 . | g#5 - e5 . . . c5 . |
                a4 . c5 . d#5 - e5 . | e5 - d#5 e5 . . g5 . | a5 - g5 f5 - e5 d5 - | b4 - . . e5! e5! . .
                """,
            VerseChords = "4m 4m 1m 5 5",
            Verse = """
                a4 . f4 . a4 - g#4 a4 | a4 . f4 . d4 . . . | c5 . a4 . c5 - b4 c5 | b4 - g#4 . . . . . |
                e4 - g#4 . b4 . c5 .
                """,
            Lead = Muted,
            Soft = Whistle,
            Without = [Role.Pad, Role.Arp],
        },

        // Ghosts Get the Good Shoes: taps without feet.
        new("MIDNIGHT_DANCE", Swing, 130, "C minor")
        {
            Form = "intro 4, verse 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, outro 8",
            Chords = "1m 4m 1m 5 1m 4m 6 5",
            Tune = """
                g5 . g5 g5 . g5 f#5 g5 | ab5 - - . . f5 - . | g5 . g5 g5 . g5 f#5 g5 | d5 - - . . f5 - . |
                g5 . g5 g5 . g5 f#5 g5 | ab5 - - . . c6 - . | c6 . bb5 ab5 . g5 f5 eb5 | d5 . . . b4 . . .
                """,
            VerseChords = "6 4m 1m 5 5",
            Verse = """
                eb5 . eb5 eb5 . d5 c5 . | c5 . c5 c5 . bb4 ab4 . | g4 . g4 g4 . ab4 g4 . | g4 - - - . . . . |
                b4 . . d5 . . f5 .
                """,
            Lead = Clavinet,
            Soft = Calliope,
            Without = [Role.Pad],
        },

        // Oil Can Minuet: three graceful steps, a turn, and a squeak.
        new("WALTZ_OF_GEARS", Waltz, 168, "D minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8, drop 8, drop 8, outro 8",
            Chords = "1m 7 3 5 1m 6 5 1m",
            Tune = """
                d5 - - e5 f5 - | e5 - - f5 g5 - | f5 - - g5 a5 - | g5 - e5 - . . |
                d5 - - e5 f5 - | f5 - - g5 bb5 - | a5 bb5 a5 g5 e5 - | d5 - . . d6 .
                """,
            VerseChords = "6 3 4m 5 5",
            Verse = """
                d5 - - c5 d5 - | c5 - - bb4 a4 - | bb4 - - a4 g4 - | a4 - . . . . |
                a4 - . . c#5 -
                """,
            Lead = Calliope,
            Soft = MusicBox,
            Without = [Role.Pad],
        },
    ];
}
