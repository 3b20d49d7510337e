/*
 * Describes eight songs, five in the Heavy style and three in HalfTime, in minor keys and between
 * 136 and 150 beats a minute. The array is filled once, when the class is initialised, and no
 * method works on it here. Name, style, tempo and key go in through the constructor and the rest
 * is set by property, so an entry may leave some out: WICKED sets no Shine and GRANITE no Lift.
 * Bare names such as Fuzz or HalfTime are found through the static usings, so these have to stay.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>What comes down slowly and with all its weight.</summary>
static class HeavySongs
{
    /// <summary>
    /// LUNAR_WHALE is in C# minor, so its plain 5 is G# major, whose third B# is written as c: c6
    /// in the last bar of Tune, c5 in the last of Verse. Bar four of its Verse begins with a dash,
    /// which prolongs the c#5 of bar three, so the two bars must stay together. BREAK_THE_GROUND
    /// has sixteen tokens in bar seven and eight in the others, so a token there lasts half as
    /// long. Without names roles, not strings: GRANITE drops the hat and still spells out all its
    /// chords and tunes.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Naughty Little Sawtooth: on tiptoe, with its tongue out.
        new("WICKED", Heavy, 140, "F minor")
        {
            // The first drop comes before any verse: intro 8 and build 4 put it 48 beats in, about
            // 20.6 seconds at 140 with four beats to the bar. The whole form is 76 bars, or 304
            // beats, about 130 seconds. The drops are as long as Tune, eight bars, so it fits
            // without a cut. Its last bar stands on the 5, C major in this key, and its notes g5
            // e5 c5 e5 spell that chord, which leads back to the F minor of bar one when one drop
            // follows another.
            Form = "intro 8, build 4, drop 8, verse 8, verse 8, build 4, drop 8, break 8, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 5 1m 1m 4m 5",
            Tune = """
                f5 . e5 f5 . ab5 - . | f5 . e5 f5 . c5 - . | db5 . c5 db5 . f5 - . | e5 - - - . . e5 - |
                f5 . e5 f5 . ab5 - . | f5 . e5 f5 . ab5 g5 ab5 | bb5 . a5 bb5 . ab5 - . | g5 . e5 . c5 . e5 .
                """,
            VerseChords = "1m 4m 5 1m 5",
            Verse = """
                c5 . b4 . c5 . ab4 . | db5 . c5 . db5 . bb4 . | c5 . bb4 . g4 . e4 . | f4 - - - . . . . |
                g4 - ab4 - bb4 - c5 -
                """,
            Lead = Hoover,
            Soft = Muted,
            Without = [Role.Pad],
        },

        // Basement of the Sea: it sinks, a bubble rises, it sinks.
        new("DEEP_SUBSTEP", Heavy, 142, "G minor")
        {
            Form = "intro 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, drop 8, drop 8, outro 4",
            Chords = "1m 6 4m 5 1m 6 4m 5",
            Tune = """
                d5 - - - - c5 bb4 - | bb4 - - - - a4 g4 - | g4 - a4 - bb4 - c5 - | d5 - - - . . eb5 - |
                d5 - - - - c5 bb4 - | bb4 - - - - a4 g4 - | g4 - bb4 - c5 - eb5 - | f#5 - - - . . eb5 -
                """,
            VerseChords = "1m 7 6 7 5",
            Verse = """
                g4 - a4 - bb4 - - - | a4 - - - - - . . | g4 - f4 - eb4 - - - | f4 - - - . . . . |
                f#4 - a4 - c5 - - .
                """,
            Lead = Theremin,
            Soft = Vibraphone,
            Shine = -9,
        },

        // Full Moon, Empty Fridge: a howl, and a second, hungrier one.
        new("LYCANTHROPY", Heavy, 150, "C minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 5 1m 1m 4m 5",
            Tune = """
                c5 d5 eb5 - - - - - | - - - d5 c5 - . . | c5 d5 eb5 - - - f5 - | d5 - - - . . d5 - |
                eb5 f5 g5 - - - - - | - - - f5 eb5 - . . | f5 g5 ab5 - - - g5 f5 | g5 - - f5 d5 - b4 -
                """,
            VerseChords = "1m 4m 6 5 5",
            Verse = """
                eb4 - - - g4 - f4 eb4 | f4 - - - - - . . | ab4 - - - c5 - bb4 ab4 | g4 - - - . . . . |
                g4 - ab4 - b4 - d5 -
                """,
            Lead = Talker,
            Soft = Cello,
            Without = [Role.Arp],
            Shine = -5,
        },

        // Pavement Confetti: stamp, stamp, stamp, until it flies.
        new("BREAK_THE_GROUND", Heavy, 146, "D minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 7 1m 1m 6 5",
            Tune = """
                d5! d5! . d5! . . f5 e5 | d5! d5! . d5! . . c5 - | d5! d5! . d5! . . f5 g5 | g5 - f5 e5 - - . . |
                d5! d5! . d5! . . f5 e5 | d5! d5! . d5! . . c5 - | f5 g5 a5 - bb5 - a5 - g5 - f5 - e5 - f5 - | e5 - c#5 - . . c#5 -
                """,
            VerseChords = "1m 7 6 5 5",
            Verse = """
                d4! d4 . d4 . . f4 e4 | e4! e4 . e4 . . g4 f4 | f4! f4 . f4 . . a4 g4 | e4 - - - . . . . |
                a4 - - - . . g4 e4
                """,
            Lead = Fuzz,
            Soft = Clavinet,
            Lift = 1,
        },

        // Slow Dance of Boulders: they lean to one side, then to the other.
        new("GRANITE", Heavy, 138, "A minor")
        {
            Form = "intro 8, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, outro 4",
            Chords = "1m 4m 6 5 1m 4m 5 1m",
            Tune = """
                e5 - - - e5 - - - | f5 - - - - - e5 d5 | c5 - - - c5 - - - | b4 - - - . . d5 - |
                e5 - - - e5 - - - | f5 - - - - - g5 f5 | e5 - - - g#5 - - - | a5 - - - . . g5 f5
                """,
            VerseChords = "6 4m 1m 5 5",
            Verse = """
                a4 - - - a4 - - - | a4 - - - - - g4 f4 | e4 - - - e4 - - - | e4 - - - . . . . |
                g#4 - - - b4 - - -
                """,
            Lead = Brass,
            Soft = Cello,
            Without = [Role.Hat],
            Shine = -5,
        },

        // Moonfed Leviathan: it calls, and the sea takes its time to answer.
        new("LUNAR_WHALE", HalfTime, 146, "C# minor")
        {
            Form = "intro 8, verse 8, break 4, build 4, drop 8, verse 8, break 8, build 8, drop 8, drop 8, outro 8",
            Chords = "1m 6 3 7 1m 6 4m 5",
            Tune = """
                g#5 - - - - - f#5 g#5 | e5 - - - - - - - | g#5 - - - b5 - a5 g#5 | f#5 - - - - - . . |
                g#5 - - - - - f#5 g#5 | c#6 - - - - - - - | a5 - - - g#5 - f#5 - | g#5 - - - c6 - . .
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                e5 - - - - - - - | d#5 - - - - - b4 - | c#5 - - - - - - - | - - - - . . . . |
                c5 - - - d#5 - . .
                """,
            Lead = Cello,
            Soft = Whistle,
            Without = [Role.Hat],
            Shine = -7,
        },

        // Hug of a Thousand Elbows: every third closes to a second.
        new("CLOSE_TO_ME", HalfTime, 140, "E minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, verse 8, break 8, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "6 3 7 1m 6 3 5 5",
            Tune = """
                c5 - e5 - d5 - - - | b4 - d5 - - - . . | d5 - f#5 - e5 - - - | e5 - g5 - - - . . |
                e5 - g5 - e5 - d5 - | d5 - - - . . b4 - | d#5 - f#5 - e5 - d#5 - | b4 - - - . . b4 -
                """,
            VerseChords = "4m 1m 6 5 5",
            Verse = """
                c5 - b4 - a4 - - - | b4 - a4 - g4 - - - | e4 - f#4 - g4 - - - | f#4 - - - . . . . |
                f#4 - a4 - - - b4 -
                """,
            Lead = Strings,
            Soft = MusicBox,
            Without = [Role.Arp],
            Shine = -3,
        },

        // Bat Traffic Control: they flit by in pairs, lower and lower, and are waved up again.
        new("CREATURES_OF_DUSK", HalfTime, 136, "F minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, drop 8, outro 4",
            Chords = "1m 5m 6 3 1m 5m 6 5",
            Tune = """
                ab5 g5 . ab5 g5 . f5 . | g5 f5 . g5 f5 . eb5 . | f5 eb5 . f5 eb5 . db5 . | eb5 - - - . . g5 - |
                ab5 g5 . ab5 g5 . f5 . | g5 f5 . g5 f5 . eb5 . | db5 eb5 . f5 g5 . ab5 . | g5 - - e5 - - . .
                """,
            VerseChords = "4m 1m 6 5 5",
            Verse = """
                db5 c5 . c5 bb4 . . . | c5 bb4 . bb4 ab4 . . . | ab4 bb4 . ab4 f4 . . . | g4 - - - . . . . |
                g4 - - e4 - - g4 -
                """,
            Lead = Dulcimer,
            Soft = Calliope,
            Shine = -6,
        },
    ];
}
