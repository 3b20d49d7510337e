/*
 * Holds nine songs as data; no method here builds or plays anything. A brief joins a name, a
 * style, a tempo in beats per minute and a key to strings in a small notation for form, harmony
 * and melody. Chords runs beside Tune, eight chords to eight bars, and VerseChords beside Verse,
 * five to five, so a bar added to one string needs a chord in the other. Harmony is written as
 * degrees of the key but melody as note names, so a song can't be moved to a new key by changing
 * the key alone: its tunes must be respelt too.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>Four kicks a bar, and everybody is up.</summary>
static class DanceSongs
{
    /// <summary>
    /// Bars are set off by pipes, and the pipe that ends the first line of a Tune matters: without
    /// it, bars four and five run together as sixteen tokens. That would not look odd, since a bar
    /// may be written finer: bar seven of CORRUPTED has sixteen tokens where its neighbours have
    /// eight. Figures may also cross the bar line. DAVEZEZ repeats a shape of six tokens, bb5 - a5
    /// g5 - ., so it starts at tokens 1, 7, 13 and 19, which is twice in bar one, then at the fifth
    /// token of bar two and the third of bar three.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Kind Regards, the Glitch: a polite letter, until a letter gets stuck. The level is learnt in rounds of four bars, each with a little more
        // music. What comes before a round is like it, because a round begins with the last breath of its neighbour.
        new("CORRUPTED", House, 138.6f, "A minor")
        {
            // Given in milliseconds, so it does not follow when the tempo changes, while lengths
            // counted in bars do. At 138.6 beats a minute a beat lasts 60000 / 138.6 = 432.9 ms,
            // which makes 805 ms about 1.86 beats, not a whole number. No other brief in this
            // table sets it. The form below adds up to 92 bars, or 368 beats at four to the bar,
            // about 159 seconds. Its two halves are joined with a plus, and the comma and space
            // that end the first half keep verse 4 and build 4 apart.
            OffsetMs = 805,
            Form = "intro 4, verse 4, verse 4, verse 4, verse 4, drop 4, drop 4, drop 4, drop 4, drop 4, drop 4, break 4, verse 4, "
                + "build 4, drop 4, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "1m 6 3 7 1m 6 3 5",
            Tune = """
                e5 - e5 d5 e5 - c5 - | c5 - c5 b4 c5 - . d5 | e5 - e5 f5 g5 - e5 - | d5 - - - . . b4 d5 |
                e5 - e5 d5 e5 - c5 - | c5 - c5 b4 c5 - . d5 | g5 - - - g5 - - - g5 - g5 - g5 g5 g5 g5 | g#5 - - - . . b4 d5
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                c5 - c5 b4 a4 - - . | b4 - b4 a4 g4 - - . | a4 - a4 b4 c5 - b4 a4 | a4 - - - . . . . |
                b4 - - g#4 - - . .
                """,
            Lead = SingingLead,
            Soft = Tine,
        },

        // Grandmother's Synthesizer: an old song that comes down the stairs, hand on the rail.
        new("LEGACY", House, 126, "C minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8",
            Chords = "1m 4m 7 3 6 4m 5 5",
            Tune = """
                g5 - - f5 eb5 - d5 - | c5 - - - . c5 d5 eb5 | f5 - - eb5 d5 - c5 - | bb4 - - - . bb4 c5 d5 |
                eb5 - - d5 c5 - d5 eb5 | f5 - - eb5 f5 - g5 ab5 | g5 - - - f5 - d5 - | b4 - - - . d5 eb5 f5
                """,
            VerseChords = "1m 7 6 5 5",
            Verse = """
                g4 - ab4 - g4 - eb4 - | f4 - g4 - f4 - d4 - | eb4 - f4 - eb4 - c4 - | d4 - - - . . . . |
                d4 - f4 - g4 - b4 -
                """,
            Lead = SuperSaw,
            Soft = Piano,
            Without = [Role.Arp],
            Shine = -4,
        },

        // Mind the Chandeliers: on tiptoe below a lot of glass, which begins to tremble.
        new("CRYSTAL_CITY", House, 124, "B minor")
        {
            Form = "intro 8, verse 8, build 8, drop 8, drop 8, break 8, build 8, drop 8, drop 8, outro 8",
            Chords = "6 7 1m 3 6 7 5 5",
            Tune = """
                b4 . d5 . b4 . d5 e5 | c#5 . e5 . c#5 . e5 f#5 | d5 . f#5 . d5 . f#5 g5 | a5 - - - f#5 - . . |
                b4 . d5 . b4 . d5 e5 | c#5 . e5 . c#5 . e5 f#5 | a#4 . c#5 . e5 . g5 . | f#5 - - - . . c#5 -
                """,
            VerseChords = "1m 5m 6 7 5",
            Verse = """
                b4 . d5 . b4 . a4 . | a4 . c#5 . a4 . f#4 . | g4 . b4 . g4 . a4 b4 | a4 - - - . . . . |
                a#4 - - - c#5 - . .
                """,
            Lead = Pluck,
            Soft = MusicBox,
            Without = [Role.Chords],
            Shine = 2,
        },

        // Petals, Then Teeth: four bars smell sweet, four bite.
        new("FIRST_BLOOM", House, 128, "D minor")
        {
            Form = "intro 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
            Chords = "3 7 1m 6 4m 4m 5 5",
            Tune = """
                c5 - - d5 f5 - g5 - | g5 - - e5 - - - . | d5 - - e5 f5 - a5 - | f5 - - d5 - - . . |
                bb5 bb5 . bb5 bb5 . a5 g5 | bb5 bb5 . bb5 bb5 . a5 g5 | a5 a5 . a5 bb5 . a5 g5 | e5 - c#5 - . . a4 -
                """,
            VerseChords = "6 4m 1m 5 5",
            Verse = """
                d5 - - c5 bb4 - - . | bb4 - - a4 g4 - - . | a4 - - g4 f4 - e4 d4 | e4 - - - . . . . |
                e4 - g4 - a4 - c#5 -
                """,
            Lead = Hoover,
            Soft = Harp,
        },

        // Queue Round the Block: everybody shuffles one place forward, and at last the door opens.
        new("HYPE", Party, 128, "F minor")
        {
            Form = "intro 4, verse 4, verse 4, verse 8, build 8, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 7 1m 1m 6 5",
            Tune = """
                f5 f5 f5 . f5 f5 g5 . | ab5 ab5 ab5 . ab5 ab5 g5 . | f5 f5 f5 . f5 f5 eb5 . | g5 - eb5 - . . eb5 - |
                f5 f5 f5 . f5 f5 g5 . | ab5 ab5 ab5 . ab5 ab5 g5 . | ab5 ab5 ab5 . ab5 bb5 c6 . | c6 - - bb5 g5 - e5 -
                """,
            VerseChords = "1m 6 4m 5 5",
            Verse = """
                c5 c5 c5 . c5 c5 bb4 . | ab4 ab4 ab4 . ab4 ab4 g4 . | bb4 bb4 bb4 . bb4 bb4 ab4 . | g4 - g4 - . . . . |
                g4 - bb4 - c5 - e5 -
                """,
            Lead = Brass,
            Soft = Clavinet,
            Lift = 1,
        },

        // Six-Sided Sunday: six steps go round and round and do not care where the bar begins.
        new("DAVEZEZ", Party, 136, "G minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 5 1m 1m 4m 5",
            Tune = """
                bb5 - a5 g5 - . bb5 - | a5 g5 - . bb5 - a5 g5 | - . g5 - f5 eb5 - . | f#5 - g5 a5 - - . . |
                bb5 - a5 g5 - . bb5 - | a5 g5 - . bb5 - a5 g5 | - . eb5 - d5 c5 - . | d5 - f#5 - a5 - . .
                """,
            VerseChords = "4m 7 1m 5 5",
            Verse = """
                g4 - f4 eb4 - . g4 - | f4 - g4 a4 - . f4 - | g4 - a4 bb4 - . g4 - | a4 - - - . . . . |
                f#4 - a4 - c5 - - .
                """,
            Lead = Calliope,
            Soft = Accordion,
            Without = [Role.Pad],
        },

        // Late for Yesterday: it runs, it stumbles, it misses the one.
        new("LIGHTSPEED", Party, 160, "B minor")
        {
            Form = "intro 2, verse 8, build 2, drop 8, drop 8, verse 8, build 2, drop 8, drop 8, break 4, build 4, drop 8, drop 8, drop 8, "
                + "outro 2",
            Chords = "1m 3 7 4m 1m 3 4m 5",
            Tune = """
                f#5 f#5 e5 f#5 - d5 - . | f#5 f#5 e5 f#5 - a5 - . | e5 e5 d5 e5 - c#5 - . | b4 - - - . b4 c#5 d5 |
                f#5 f#5 e5 f#5 - d5 - . | f#5 f#5 e5 f#5 - a5 - . | g5 g5 f#5 g5 f#5 e5 d5 b4 | . . c#5 - a#4 - . .
                """,
            VerseChords = "6 7 1m 5m 5",
            Verse = """
                b4 b4 a4 b4 - g4 - . | c#5 c#5 b4 c#5 - a4 - . | d5 d5 c#5 d5 - b4 - . | a4 - - - . . . . |
                a#4 - - - . c#5 d5 e5
                """,
            Lead = SuperSaw,
            Soft = Pluck,
            Lift = 2,
        },

        // Three Cheers for Spirals: three shouts, one turn, each a little higher.
        new("VIVIVA", Disco, 122, "F major")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "2m 5 1 6m 2m 5 1 5",
            Tune = """
                d5 . d5 . d5 - - . | e5 d5 e5 f5 e5 d5 c5 - | f5 . f5 . f5 - - . | a5 g5 a5 bb5 a5 g5 f5 - |
                g5 . g5 . g5 - - . | bb5 a5 bb5 c6 bb5 a5 g5 - | a5 . a5 . a5 - bb5 - | c6 - - - . . e5 -
                """,
            VerseChords = "1 6m 2m 5 5",
            Verse = """
                c5 . c5 . c5 - a4 - | a4 . a4 . a4 - f4 - | bb4 . bb4 . bb4 - a4 g4 | g4 - - - . . . . |
                c5 - - - . . bb4 c5
                """,
            Lead = Strings,
            Soft = Whistle,
            Lift = 2,
        },

        // Black Hole Tasting Menu: small bites, and then everything slides in.
        new("TRY_THIS", Disco, 116, "E minor")
        {
            Form = "intro 4, verse 4, verse 8, build 4, drop 8, verse 4, verse 8, build 4, drop 8, break 4, drop 8, drop 8, outro 4",
            Chords = "6 5 1m 1m 6 5 1m 1m",
            Tune = """
                . e5 g5 - g5 - f#5 g5 | a5 - - f#5 - - d#5 - | . e5 g5 - g5 - f#5 g5 | b5 - - g5 - - . . |
                . e5 g5 - g5 - f#5 g5 | a5 - - b5 - - a5 - | g5 - - f#5 - - f5 - | e5 - - - - . . .
                """,
            VerseChords = "4m 7 3 6 5",
            Verse = """
                . a4 c5 - c5 - b4 a4 | a4 - - f#4 - - . . | . g4 b4 - b4 - a4 g4 | g4 - - e4 - - . . |
                f#4 - a4 - b4 - d#5 -
                """,
            Lead = Talker,
            Soft = Tine,
            Without = [Role.Pad],
        },
    ];
}
