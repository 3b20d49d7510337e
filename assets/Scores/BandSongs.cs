/*
 * Lists seven songs as plain data: each Brief gives a name, a Style, a tempo and a key, then the
 * form, the chords, two melodies and the voices Lead and Soft. Nothing is computed here, so the
 * strings have to agree with each other as they stand. Chords are degrees of the key, with m for
 * minor, and upright strokes cut the melodies into bars. The style, Rock for the first five songs
 * and Hall for the last two, brings rhythms and accompaniment; Without names roles a song leaves
 * out, and settings such as Lift or Shine belong to one song alone.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>Guitars, drums of war and a very large hall.</summary>
static class BandSongs
{
    /// <summary>
    /// In each song Chords has eight entries for the eight bars of Tune, and VerseChords five for
    /// the five bars of Verse; change them in pairs. Line breaks count as spaces, but a stroke too
    /// many makes an empty bar. The signs share their bar equally, so ART_OF_WAR can set bars of
    /// sixteen beside bars of eight. Notes after a bar's last rest can be a pick-up: in
    /// BLADE_BLASTER the bar "d#5 - - - . . d#5 -" has its last rest sixth of eight, so Tune.PickUp
    /// gives 2/8 = 0.25.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Spikes in the Mirror: two bars, and the same two upside down.
        new("ON_THE_RUN", Rock, 148, "E minor")
        {
            // The numbers are bars and add up to 84; with four beats a bar at 148 a minute that is
            // about 136 seconds. In E minor the degrees 1m, 7, 6 and 5 are Em, D, C and B. The 5
            // has no m, so it is major, and its third is the d#5 that opens the last bar of Tune.
            // The same holds elsewhere: in D minor, TILL_ITS_OVER sings b5 over 4 (G major) in its
            // tune, but bb4 over 4m (G minor) in its verse. A chord changed without its bar would
            // clash.
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, break 4, build 4, drop 8, drop 8, verse 8, drop 8, outro 4",
            Chords = "1m 7 1m 5 1m 7 6 5",
            Tune = """
                e5 - f#5 g5 - a5 b5 - | a5 - - f#5 - - . . | b5 - a5 g5 - f#5 e5 - | f#5 - - a5 - - . . |
                e5 - f#5 g5 - a5 b5 - | a5 - - f#5 - - . . | c6 - b5 a5 - g5 f#5 - | d#5 - - f#5 - - . .
                """,
            VerseChords = "6 7 1m 5m 5",
            Verse = """
                e4 - f#4 g4 - a4 - . | a4 - g4 f#4 - d4 - . | g4 - a4 b4 - a4 g4 . | f#4 - - - . . . . |
                f#4 - - a4 - - b4 -
                """,
            Lead = Fuzz,
            Soft = Dulcimer,
        },

        // Dance Till the Stars Trip: round and round, and the last step lands beside the beat.
        new("TILL_ITS_OVER", Rock, 110.05f, "D minor")
        {
            OffsetMs = 180,
            Form = "intro 8, verse 8, break 8, build 4, drop 8, verse 8, build 4, drop 8, verse 4, build 4, drop 16, break 8, outro 4",
            Rounds = [new(48, 4), new(56, 2, 2), new(65, 8, 2)],
            Lift = 2,
            Chords = "1m 3 7 4 1m 3 7 5",
            Tune = """
                d5 - e5 f5 - e5 f5 - | a5 - - g5 f5 - - . | e5 - f5 g5 - f5 g5 - | b5 - - a5 g5 - - . |
                a5 - a5 g5 - f5 g5 - | a5 - - c6 - - . . | g5 - f5 e5 - d5 e5 - | . e5 . c#5 - . . .
                """,
            VerseChords = "6 7 1m 4m 5",
            Verse = """
                d5 - c5 bb4 - a4 bb4 - | e5 - d5 c5 - bb4 c5 - | f5 - e5 d5 - c5 d5 - | d5 - - bb4 - - . . |
                c#5 - - e5 - - . .
                """,
            Lead = SuperSaw,
            Soft = Piano,
        },

        // The Harbor Bites Back: heave, ho, heave, ho. Snap, snap.
        new("BARRACUDA", Rock, 132.11f, "C minor")
        {
            Form = "intro 4, verse 8, drop 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8",
            Chords = "1m 1m 7 7 1m 1m 6 5",
            Tune = """
                c5 eb5 - c5 eb5 - f5 . | g5 - f5 - eb5 - . . | bb4 d5 - bb4 d5 - eb5 . | f5 - eb5 - d5 - . . |
                c5 eb5 - c5 eb5 - f5 . | g5 - f5 - eb5 - . . | ab5 - g5 - f5 - eb5 - | d5 . b4! b4! . . . .
                """,
            VerseChords = "1m 4m 7 1m 5",
            Verse = """
                eb4 g4 - eb4 g4 - ab4 . | ab4 - g4 - f4 - . . | d4 f4 - d4 f4 - g4 . | eb4 - - - . . . . |
                d4 - f4 - g4 - b4 -
                """,
            Lead = Accordion,
            Soft = Whistle,
            Without = [Role.Arp],
            Shine = -3,
        },

        // Salad Spinner of Doom: three leaves chase each other, faster than the bar.
        new("BLADE_BLASTER", Rock, 164, "E minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 6 7 5 1m 6 5 5",
            Tune = """
                e5 f#5 g5 e5 f#5 g5 e5 - | g5 - - f#5 e5 - . . | f#5 g5 a5 f#5 g5 a5 f#5 - | a5 - - g5 f#5 - . . |
                g5 a5 b5 g5 a5 b5 g5 - | c6 - - b5 g5 - . . | b5 a5 f#5 a5 f#5 d#5 f#5 - | d#5 - - - . . d#5 -
                """,
            VerseChords = "6 6 7 5m 5",
            Verse = """
                g4 a4 g4 e4 g4 - . . | g4 a4 g4 e4 g4 - . . | a4 b4 a4 f#4 a4 - . . | f#4 - - - . . . . |
                b4 - - a4 f#4 - d#4 -
                """,
            Lead = SquareLead,
            Soft = Clavinet,
            Without = [Role.Pad, Role.Arp],
        },

        // Breakfast After the End: the sun comes up all the same.
        new("BORN_SURVIVOR", Rock, 139.89f, "B minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, outro 4",
            Chords = "3 7 1m 6 3 7 6 5",
            Tune = """
                d5 - d5 e5 f#5 - - . | e5 - e5 d5 c#5 - - . | b4 - b4 c#5 d5 - - . | d5 - - - . . e5 - |
                f#5 - f#5 g5 a5 - - . | a5 - a5 g5 e5 - - . | d5 - e5 - f#5 - g5 - | f#5 - a#5 - - - . .
                """,
            VerseChords = "1m 6 3 7 5",
            Verse = """
                b4 - b4 c#5 d5 - - . | d5 - d5 c#5 b4 - - . | a4 - a4 b4 a4 - f#4 . | e4 - - - . . . . |
                f#4 - a#4 - c#5 - - .
                """,
            Lead = Brass,
            Soft = Guitar,
            Lift = 2,
        },

        // A Polite War of Drums: the tune drums too, and bows at the end.
        new("ART_OF_WAR", Hall, 104, "D minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, verse 8, break 4, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 7 3 7 1m 7 4m 5",
            Tune = """
                d5 - - d5 d5 - d5 - f5 - - - e5 - - - | e5 - - e5 e5 - e5 - g5 - - - e5 - - - | f5 - - f5 f5 - f5 - a5 - - - g5 - - - | g5 - - - - - . . |
                a5 - - a5 a5 - a5 - g5 - - - f5 - - - | g5 - - g5 g5 - g5 - f5 - - - e5 - - - | d5 - e5 - f5 - g5 - | e5 - - c#5 - - . .
                """,
            VerseChords = "1m 4m 1m 5 5",
            Verse = """
                a4 - - a4 a4 - g4 - | bb4 - - bb4 bb4 - a4 - | a4 - g4 - f4 - e4 - | e4 - - - . . . . |
                e4 - g4 - a4 - - .
                """,
            Lead = Brass,
            Soft = Whistle,
            Without = [Role.Hat, Role.Pad],
        },

        // His Majesty's Echo: it repeats what it is told, until it answers back.
        new("HALLS_OF_THE_TYRANT", Hall, 120, "G minor")
        {
            Form = "intro 8, verse 8, verse 8, build 4, drop 8, break 8, verse 8, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 1m 6 6 4m 4m 5 5",
            Tune = """
                g5! - a5! - bb5! - - - | g5? - a5? - bb5? - - - | bb5! - a5! - g5! - - - | bb5? - a5? - g5? - - - |
                g5! - f5! - eb5! - - - | g5? - f5? - eb5? - - - | f#5! - g5! - a5! - - - | c6? - bb5? - a5? - . .
                """,
            VerseChords = "1m 4m 7 5 5",
            Verse = """
                d5 - - - c5 - bb4 - | c5 - - - . . . . | c5 - bb4 - a4 - - - | a4 - - - . . . . |
                f#4 - - - a4 - - -
                """,
            Lead = Organ,
            Soft = Choir,
            Without = [Role.Hat, Role.Percussion],
        },
    ];
}
