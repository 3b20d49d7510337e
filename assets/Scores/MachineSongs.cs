/*
 * Describes songs as data. A name, style, tempo and key go to the constructor of each Brief, and
 * its sections, chords and melodies follow as short strings in a notation of their own. ScoreBook
 * reads ALL when it is first used, files each Brief under its name, and passes it to
 * Composer.Write only when that song is asked for. The C# compiler can't check the strings, so a
 * slip in them can show only when the song is composed. The order of the entries doesn't matter
 * for finding a song, but its name has to be unlike every other in the book.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>Small computers and large machines.</summary>
static class MachineSongs
{
    /// <summary>
    /// Bar n of Tune lies over entry n of Chords, and bar n of Verse over entry n of VerseChords,
    /// so bars and chords are added or removed in pairs: eight and eight, five and five. A plain
    /// number is a major chord even in a minor key: the verse of CHEAT_CODES has g4 over 5m, then
    /// g#4 over 5. Notes are spelled as they sound, so the third of 5 in F# minor is written f5. In
    /// FINAL_BOSS tempo and OffsetMs belong together: 60000 / 130.1518 is 461 ms a beat, two beats
    /// are 922, and 178 + 922 = 1100.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Admiral of Small Squares: salutes from ship to ship, and three very small guns.
        new("CAPTAIN_PIXEL", Chip, 150, "C major")
        {
            // The counts add up to 84: six drops make 48, two verses 16, two builds 8, and intro,
            // break and outro 12. A drop 8 matches the eight bars of Tune. Verse has only five
            // bars: the fourth comes to rest on g4, and the fifth climbs g4, a4, b4 over the same
            // chord 5, like another ending to the same phrase. In the melodies a dash holds the
            // note before it and a dot is silence, so c6 - - - . . a5 - is a long note, a gap, and
            // a short note leading to the g5 of the next bar.
            Form = "intro 4, drop 8, verse 8, drop 8, verse 8, build 4, drop 8, break 4, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "1 4 5 1 1 4 5 1",
            Tune = """
                g5 g5 - e5 g5 - - . | a5 a5 - f5 a5 - - . | b5 b5 - g5 b5 a5 b5 - | c6 - - - . . a5 - |
                g5 g5 - e5 g5 - - . | a5 a5 - f5 a5 - - . | b5 a5 g5 f5 e5 d5 b4 d5 | c5 . c5 . c5 . . .
                """,
            VerseChords = "6m 4 2m 5 5",
            Verse = """
                c5 c5 - b4 a4 - - . | a4 a4 - g4 f4 - - . | f4 f4 - e4 d4 - f4 - | g4 - - - . . . . |
                g4 - a4 - b4 - - .
                """,
            Lead = SquareLead,
            Soft = ThinLead,
            Lift = 2,
            Without = [Role.Pad],
        },

        // Up, Up, Down, Breakfast: as it says.
        new("CHEAT_CODES", Chip, 160, "A minor")
        {
            Form = "intro 4, drop 8, drop 8, verse 8, build 2, drop 8, verse 8, build 2, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 6 3 7 1m 6 3 5",
            Tune = """
                a4 b4 c5 . c5 d5 e5 . | f5 e5 d5 . c5 - . . | e5 - g5 e5 - d5 c5 - | d5 - - - . . b4 - |
                a4 b4 c5 . c5 d5 e5 . | f5 e5 d5 . c5 - . . | e5 - g5 e5 - f5 g5 - | g#5 - - e5 - - . .
                """,
            VerseChords = "6 7 1m 5m 5",
            Verse = """
                a4 c5 . a4 c5 . a4 . | b4 d5 . b4 d5 . b4 . | c5 e5 . c5 e5 . c5 . | b4 - g4 - . . . . |
                b4 - g#4 - b4 - . .
                """,
            Lead = ThinLead,
            Soft = Kalimba,
            Without = [Role.Chords],
        },

        // Press Any Key to Panic: one finger, two fingers, all of them.
        new("NEW_GAME", Chip, 134.16f, "D minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8",
            Chords = "1m 1m 6 7 3 3 4m 5",
            Tune = """
                a5 . . . a5 . . . | a5 . a5 . a5 . a5 . | bb5 a5 bb5 a5 bb5 a5 g5 f5 | g5 - - - . . . . |
                f5 . . . f5 . . . | f5 . f5 . f5 . f5 . | g5 f5 g5 f5 g5 f5 e5 d5 | c#5 - - e5 - . g5 -
                """,
            VerseChords = "6 7 3 5 5",
            Verse = """
                f4 . . . f4 . . . | g4 . g4 . g4 . g4 . | a4 g4 a4 g4 a4 g4 f4 e4 | e4 - - - . . . . |
                e4 - - g4 - - a4 -
                """,
            Lead = SquareLead,
            Soft = MusicBox,
            Without = [Role.Pad],
            Shine = -4,
        },

        // Bathroom Floor Odyssey: a hero goes from tile to tile. The last one is wet.
        new("LAST_TILE", Chip, 142, "G major")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, drop 8, outro 4",
            Chords = "1 5 6m 4 1 5 4 5",
            Tune = """
                d5 . d5 e5 - d5 - . | f#5 . f#5 g5 - f#5 - . | g5 . g5 a5 - g5 - . | e5 - g5 - . . a5 - |
                b5 . b5 c6 - b5 - . | a5 . a5 b5 - a5 - . | g5 . g5 a5 - g5 e5 - | f#5 - a5 - d6 - . .
                """,
            VerseChords = "4 5 1 6m 5",
            Verse = """
                g4 . g4 a4 - g4 - . | a4 . a4 b4 - a4 - . | b4 . b4 d5 - b4 - . | g4 - e4 - . . . . |
                a4 - - f#4 - - . .
                """,
            Lead = Calliope,
            Soft = SquareLead,
            Without = [Role.Chords],
            Shine = -3,
        },

        // Checkmate in Neon: every piece moves twice, then one square aside. Check.
        new("VARDUM_UNLOCKED", Factory, 150, "F# minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 7 6 5 1m 7 6 5",
            Tune = """
                f#5 f#5 . a5 a5 . g#5 - | g#5 g#5 . b5 b5 . a5 - | a5 a5 . c#6 c#6 . b5 - | g#5 - - - . . g#5 - |
                f#5 f#5 . a5 a5 . g#5 - | g#5 g#5 . b5 b5 . a5 - | a5 - f#5 - a5 - b5 - | c#6! - - - f5! - . .
                """,
            VerseChords = "1m 6 7 5m 5",
            Verse = """
                a4 a4 . c#5 c#5 . b4 - | a4 a4 . f#4 f#4 . a4 - | g#4 g#4 . b4 b4 . a4 - | g#4 - - - . . . . |
                g#4 - - f4 - - . .
                """,
            Lead = Clavinet,
            Soft = Bell,
            Without = [Role.Pad, Role.Arp],
        },

        // Apple Core of the Earth: a drill, a half step deeper, and a bite.
        new("CORE", Factory, 123.18f, "B minor")
        {
            Form = "intro 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8",
            Chords = "1m b2 1m 7 1m b2 6 5",
            Tune = """
                f#5 . f#5 . f#5 g5 f#5 . | g5 . g5 . g5 - e5 . | f#5 . f#5 . f#5 g5 f#5 . | e5 - - c#5 - - . . |
                f#5 . f#5 . f#5 g5 f#5 . | g5 . g5 . g5 - c6 . | b5 - a5 - g5 - - . | a#5 - f#5 - . . . .
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                d5 . d5 . d5 e5 d5 . | c#5 . c#5 . c#5 d5 c#5 . | b4 . b4 . b4 c#5 b4 . | b4 - - a4 f#4 - . . |
                f#4 - a#4 - c#5 - e5 -
                """,
            Lead = Fuzz,
            Soft = Theremin,
            Without = [Role.Chords],
            Shine = -7,
        },

        // Landlord of Everything: he knocks, clears his throat and asks for more.
        new("FINAL_BOSS", Factory, 130.1518f, "C minor")
        {
            // the flowers of its tower count two beats as 922 ms, from 1,100 ms on
            OffsetMs = 178,
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 6 4m 5 1m 6 4m 5",
            Tune = """
                c5! . c5! c5! eb5 - d5 - | eb5 - - - d5 - c5 - | f5! . f5! f5! ab5 - g5 - | g5 - - . f5 - d5 - |
                c5! . c5! c5! eb5 - d5 - | eb5 - - - d5 - c5 - | ab5 - - g5 f5 - eb5 - | d5 - b4 - g4 - . .
                """,
            VerseChords = "4m 1m 5 1m 5",
            Verse = """
                ab4! . ab4 g4 ab4 - f4 - | g4! . g4 f4 g4 - eb4 - | f4 - eb4 - d4 - b3 - | c4 - - - . . . . |
                d4 - f4 - g4 - b4 -
                """,
            Lead = Hoover,
            Soft = Muted,
        },

        // Eight Left Feet: eight steps a bar, always two with the same one.
        new("SPIDER_BOSS", Factory, 156, "C# minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, verse 8, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "1m 6 1m 5 1m 6 4m 5",
            Tune = """
                c#5 c#5 e5 e5 d#5 d#5 c#5 c#5 | e5 - - - . . e5 - | e5 e5 g#5 g#5 f#5 f#5 e5 e5 | d#5 - - - . . d#5 - |
                c#5 c#5 e5 e5 d#5 d#5 c#5 c#5 | e5 - - c#5 - . e5 - | f#5 f#5 a5 a5 g#5 g#5 f#5 f#5 | g#5 . c6! . . . d#5 -
                """,
            VerseChords = "4m 1m 6 5 5",
            Verse = """
                a4 a4 g#4 g#4 f#4 f#4 . . | g#4 g#4 f#4 f#4 e4 e4 . . | a4 a4 g#4 g#4 e4 e4 . . | d#4 - - - . . . . |
                g#4 - - - c5 - - -
                """,
            Lead = Dulcimer,
            Soft = Clavinet,
            Without = [Role.Pad],
        },
    ];
}
