/*
 * Holds eight songs as data, four in the Drums style at 170 to 176 beats a minute and four in
 * Techno at 126 to 138. Nothing is computed here: ALL is the one member, and its briefs share no
 * strings, so one can be changed without touching the rest. Inside a brief the strings do lean on
 * one another. The melody is spelt to fit the chord of its bar, so a changed degree in Chords or
 * VerseChords calls for a look at the same bar of Tune or Verse.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>What runs, and what counts while it runs.</summary>
static class FastSongs
{
    /// <summary>
    /// Degrees count within the key of the brief, and a trailing m makes the chord minor. A plain 5
    /// in a minor key therefore has a raised third: in D minor it is A major, and the c#6 in bar
    /// eight of HIDDEN_ARENA is that third. INTERLACED is in F# minor, where the 5 is C# major and
    /// its third, E#, is spelt f5 and f4; these are not slips for f#. A dash carries a note on,
    /// across the bar line too: the b5 of BREAK_AND_BURN fills bar seven and holds through the
    /// first half of bar eight.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Behind the Curtain, Teeth: whispers come nearer. Snap.
        new("HIDDEN_ARENA", Drums, 174, "D minor")
        {
            // Fourteen sections of eight bars make 112 bars, or 448 beats at four to the bar,
            // about 154 seconds at 174. Eight bars is also the length of Tune, so a drop has room
            // for it exactly once; a shorter drop would not hold it all. Verse is different: it
            // has five bars against a section of eight, the fourth ending in empty tokens and the
            // fifth standing on the 5 chord. The marks ? and ! belong to the note before them. Put
            // a space in front of one and the bar has nine tokens instead of eight.
            Form = "intro 8, verse 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, drop 8, drop 8, drop 8, drop 8, outro 8",
            Chords = "1m 6 4m 5 1m 6 4m 5",
            Tune = """
                d5? - e5? - f5? - - - | f5? - - e5? f5? - . . | g5 - a5 - bb5 - - - | . a5! a5! . a5! - . . |
                d5? - e5? - f5? - - - | f5? - - e5? f5? - . . | g5 - a5 - bb5 - d6 - | . c#6! c#6! . a5! - e5 -
                """,
            VerseChords = "1m 1m 6 5 5",
            Verse = """
                d5? - e5? - f5? - - - | f5? - e5? - d5? - . . | d5? - e5? - f5? - - - | e5? - - - . . . . |
                a4! . a4! . c#5! - . .
                """,
            Lead = Hoover,
            Soft = Whistle,
            Without = [Role.Arp],
        },

        // Doormat for Meteors: three times something lands on it. It gets up.
        new("OUTER_SHOCK", Drums, 170, "A minor")
        {
            Form = "intro 8, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8, drop 8, "
                + "outro 8",
            Chords = "1m 7 6 1m 1m 7 6 5",
            Tune = """
                a5 - g5 e5 - - . . | g5 - e5 d5 - - . . | f5 - d5 c5 - - . . | e5 e5 . e5 - - . . |
                a5 - g5 e5 - - . . | g5 - e5 d5 - - . . | c5 - d5 - e5 - f5 - | e5 - g#5 - - - . .
                """,
            VerseChords = "6 7 1m 5m 5",
            Verse = """
                c5 - a4 - . . c5 - | b4 - g4 - . . b4 - | a4 - c5 - - - b4 a4 | g4 - - - . . . . |
                b4 - - - . d5 e5 g#5
                """,
            Lead = SuperSaw,
            Soft = Tine,
        },

        // Shoelaces Made of Wind: it runs up the hill, and just before the top it trips.
        new("SKY_RUNNER", Drums, 172, "F major")
        {
            Form = "intro 8, verse 8, build 4, drop 8, drop 8, verse 8, build 8, drop 8, drop 8, break 8, build 4, drop 8, drop 8, drop 8, "
                + "outro 4",
            Chords = "1 5 2m 4 1 5 4 5",
            Tune = """
                c5 - d5 f5 - g5 a5 - | g5 - - - e5 - . . | d5 - f5 g5 - a5 bb5 - | bb5 - a5 g5 f5 - . . |
                c5 - d5 f5 - g5 a5 - | g5 - - a5 bb5 - - . | d6 - c6 bb5 - a5 g5 - | g5 - - - . e5 . d5
                """,
            VerseChords = "6m 4 1 5 5",
            Verse = """
                d5 - - c5 - a4 - . | bb4 - - g4 - f4 - . | a4 - bb4 - c5 - a4 . | g4 - - - . . . . |
                g4 - a4 - bb4 - - .
                """,
            Lead = SingingLead,
            Soft = Dulcimer,
            Lift = 2,
        },

        // Matchbox Opera: a great voice in a small box holds its last note until it burns.
        new("BREAK_AND_BURN", Drums, 176, "C minor")
        {
            Form = "intro 8, drop 8, drop 8, verse 8, verse 8, build 8, drop 8, drop 8, break 8, verse 8, build 8, drop 8, drop 8, drop 8, "
                + "outro 8",
            Chords = "1m 4m 5 1m 6 4m 5 5",
            Tune = """
                g5 - - g5 ab5 - g5 f5 | ab5 - - - - - g5 f5 | g5 - - f5 d5 - b4 - | c5 - - - . . d5 - |
                eb5 - - eb5 ab5 - g5 ab5 | c6 - - - - - bb5 ab5 | b5 - - - - - - - | - - - - . . d5 f5
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                c5 - - c5 bb4 - ab4 - | d5 - - d5 c5 - bb4 - | eb5 - - d5 c5 - - - | c5 - - bb4 g4 - . . |
                b4 - - - d5 - f5 -
                """,
            Lead = Talker,
            Soft = Cello,
        },

        // The Fuse Box Has a Knight: a fanfare in a very small castle.
        new("CIRCUIT_WARDEN", Techno, 134, "E minor")
        {
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, verse 8, break 4, build 4, drop 8, drop 8, outro 8",
            Chords = "1m 1m 7 1m 1m 1m 6 5",
            Tune = """
                e5 - e5 f#5 g5 - e5 . | g5 - g5 a5 b5 - - . | a5 - a5 g5 f#5 - d5 . | e5 - - - . . d5 - |
                e5 - e5 f#5 g5 - e5 . | g5 - g5 a5 b5 - - . | c6 - b5 a5 g5 - e5 . | f#5 - d#5 - . . d#5 -
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                g4 - g4 a4 g4 - e4 . | a4 - a4 b4 a4 - f#4 . | b4 - b4 a4 b4 - g4 . | e4 - - - . . . . |
                b4 - - - . . d#5 -
                """,
            Lead = Brass,
            Soft = Calliope,
            Without = [Role.Hat],
        },

        // Elbows In, Eyes Wide: it hardly dares to move, and then it stares.
        new("INTO_THE_ZONE", Techno, 130, "C minor")
        {
            Form = "intro 8, verse 8, verse 8, build 8, drop 8, break 4, verse 8, build 4, drop 8, drop 8, outro 8",
            Chords = "1m 1m 6 7 1m 1m 4m 5",
            Tune = """
                eb5 eb5 . eb5 d5 . eb5 . | eb5 eb5 . eb5 d5 . c5 . | eb5 eb5 . eb5 f5 . eb5 . | f5 - - - . . d5 - |
                eb5 eb5 . eb5 d5 . eb5 . | eb5 eb5 . eb5 f5 . g5 . | ab5 ab5 . ab5 g5 . ab5 . | b5 - - - - - . .
                """,
            VerseChords = "1m 6 1m 5 5",
            Verse = """
                g4 g4 . ab4 g4 . g4 . | ab4 ab4 . bb4 ab4 . ab4 . | g4 g4 . ab4 g4 . eb4 . | d4 - - - . . . . |
                d4 - - g4 - - b4 -
                """,
            Lead = ThinLead,
            Soft = Bell,
            Without = [Role.Chords],
            Shine = -5,
        },

        // Two Trains, One Biscuit: one comes from above, one from below, and they meet in the middle.
        new("DEADLOCKED", Techno, 138, "D minor")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, drop 8, verse 8, break 4, build 8, drop 8, drop 8, outro 8",
            Chords = "1m 1m 7 7 6 6 5 5",
            Tune = """
                a5 a5 . a5 a5 . a5 . | d5 d5 . d5 d5 . d5 . | g5 g5 . g5 g5 . g5 . | e5 e5 . e5 e5 . e5 . |
                f5 f5 . f5 f5 . f5 . | f5 f5 f5 f5 f5 - - . | e5 - f5 - e5 - d5 - | c#5 - - e5 - . g5 -
                """,
            VerseChords = "1m 6 4m 5 5",
            Verse = """
                a4 a4 . a4 . . g4 . | f4 f4 . f4 . . g4 . | g4 g4 . g4 . . f4 . | e4 - - - . . . . |
                e4 - e4 . g4 - g4 .
                """,
            Lead = Fuzz,
            Soft = Muted,
            Without = [Role.Arp, Role.Pad],
        },

        // Odd Lines First: bar one has the odd steps, bar two the even ones, and bar three is the picture.
        new("INTERLACED", Techno, 126, "F# minor")
        {
            Form = "intro 4, verse 8, verse 8, build 8, drop 8, drop 8, break 4, build 8, drop 8, drop 8, outro 4",
            Chords = "1m 6 1m 7 1m 6 1m 5",
            Tune = """
                f#5 . g#5 . a5 . g#5 . | . a5 . g#5 . f#5 . e5 | f#5 a5 g#5 g#5 a5 f#5 g#5 e5 | g#5 - - e5 - - . . |
                f#5 . g#5 . a5 . g#5 . | . a5 . g#5 . f#5 . e5 | f#5 a5 g#5 g#5 a5 f#5 g#5 e5 | f5 - g#5 - c#6 - . .
                """,
            VerseChords = "6 7 1m 5m 5",
            Verse = """
                a4 . f#4 . a4 . f#4 . | . b4 . g#4 . b4 . g#4 | a4 . b4 . c#5 . b4 . | g#4 - - - . . . . |
                g#4 - - f4 - - g#4 -
                """,
            Lead = Pluck,
            Soft = Kalimba,
            Without = [Role.Pad],
        },
    ];
}
