/*
 * Lists songs as data for Composer.Write, each with a main melody and a separate one for the
 * verse. The constructor takes the name, style, tempo and key; the initialiser adds the order of
 * sections, the harmony and the notes, and then choices such as Lead and Soft. A choice that an
 * entry leaves out, such as Lift or Without, keeps the value Brief starts with. ScoreBook takes in
 * ALL when it is first used and holds on to the Brief objects themselves, so putting another
 * object into the array after that doesn't change what it plays.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>Warm ones that sway.</summary>
static class SunnySongs
{
    /// <summary>
    /// Count bars by their | and not by their steps: each Tune has eight bars for eight Chords, and
    /// each Verse five for five VerseChords. Steps may differ. CLEAR_MY_NAME has 12 to a bar
    /// throughout, for its groups of three, and the tunes of FIRST_CRUSH and FLOWERS_OF_MERCURY mix
    /// bars of 16 with bars of 8. A note with one dash therefore fills a quarter of an 8-step bar
    /// but an eighth of a 16-step one. Where a melody goes on to another line, the line ends in |,
    /// so that two bars don't run together; the last bar has none after it.
    /// </summary>
    public static readonly Brief[] ALL =
    [
        // Butterflies in Steel Boots: two heavy steps, one flutter.
        new("FIRST_CRUSH", Tropical, 112, "G major")
        {
            // The counts add up to 76: four drops make 32, three verses 24, two builds 8, and
            // intro, break and outro 12. The bars of Tune have 16, 16, 16, 8, 16, 16, 16 and 8
            // steps. The first is 4 + 4 for two long g5, 2 of silence, 1 + 1 for e5 g5 and 2 + 2
            // for a5 g5, so a step added to one note has to be taken from another. The chords set
            // out from 4, which is C in G major, and reach 1 only in the last two bars, where d6
            // b5 g5 spells the G chord downwards.
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, break 4, verse 8, build 4, drop 8, drop 8, drop 8, outro 4",
            Chords = "4 5 3m 6m 4 5 1 1",
            Tune = """
                g5 - - - g5 - - - . . e5 g5 a5 - g5 - | f#5 - - - f#5 - - - . . d5 f#5 g5 - f#5 - |
                d5 - - - d5 - - - . . b4 d5 e5 - d5 - | e5 - - - - - . . |
                g5 - - - g5 - - - . . e5 g5 a5 - g5 - | a5 - - - a5 - - - . . f#5 a5 b5 - a5 - | b5 - - - b5 - - - . . g5 b5 c6 - b5 - | d6 - b5 - g5 - . .
                """,
            VerseChords = "1 3m 4 5 5",
            Verse = """
                b4 - - b4 a4 - g4 - | b4 - - a4 f#4 - - . | g4 - - g4 a4 - b4 - | a4 - - - . . . . |
                a4 - - - . b4 c5 d5
                """,
            Lead = Kalimba,
            Soft = Whistle,
            Lift = 2,
            Shine = -5,
        },

        // Everybody Bring a Saw: to and fro, to and fro, and through.
        new("COOL_FRIENDS", Tropical, 106, "D major")
        {
            Form = "intro 4, drop 8, verse 8, build 2, drop 8, break 4, verse 8, build 2, drop 8, outro 4",
            Chords = "1 4 1 5 6m 4 5 1",
            Tune = """
                f#5 - a5 - f#5 - a5 f#5 | g5 - b5 - g5 - - . | f#5 - a5 - f#5 - a5 f#5 | e5 - - - . . c#5 - |
                d5 - f#5 - d5 - f#5 d5 | g5 - b5 - g5 - - . | a5 a5 a5 - g5 - e5 - | d5 - - - . . e5 -
                """,
            VerseChords = "2m 5 1 6m 5",
            Verse = """
                g4 - b4 - g4 - b4 g4 | e4 - g4 - e4 - . . | f#4 - a4 - f#4 - a4 f#4 | d4 - - - . . . . |
                e4 - g4 - a4 - c#5 -
                """,
            Lead = Accordion,
            Soft = Marimba,
            Without = [Role.Pad],
        },

        // Quicksilver Bouquet: every long note is slipped into.
        new("FLOWERS_OF_MERCURY", Tropical, 98, "B minor")
        {
            Form = "intro 4, verse 8, build 4, drop 8, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
            Chords = "4m 1m 6 7 4m 1m 6 5",
            Tune = """
                e5 f#5 g5 - - - - - f#5 - e5 - d5 - e5 - | d5 - - - . . b4 c#5 | d5 e5 f#5 - - - - - e5 - d5 - b4 - d5 - | c#5 - - - . . c#5 d5 |
                e5 f#5 g5 - - - - - f#5 - e5 - f#5 - g5 - | f#5 - - - . . f#5 g5 | a5 b5 a5 - - - g5 - f#5 - g5 - a5 - - - | a#5 - - - . . f#5 -
                """,
            VerseChords = "6 7 1m 1m 5",
            Verse = """
                b4 - d5 - b4 - - . | c#5 - e5 - c#5 - - . | d5 - c#5 - b4 - a4 - | f#4 - - - . . . . |
                a#4 - - - c#5 - d5 -
                """,
            Lead = Theremin,
            Soft = Harp,
            Without = [Role.Hat],
        },

        // Capsule Postcard: somebody far up rocks between two notes and then sees the earth rise.
        new("HOUSTON", Retro, 110, "A minor")
        {
            Form = "intro 8, verse 8, build 4, drop 8, break 8, build 4, drop 8, drop 8, outro 4",
            Chords = "6 7 1m 3 6 7 5 5",
            Tune = """
                c5 - - a4 c5 - d5 - | d5 - - b4 d5 - e5 - | e5 - - - - - d5 c5 | e5 - - g5 - - . . |
                c5 - - a4 c5 - d5 - | d5 - - b4 d5 - e5 - | e5 - - - - - f5 e5 | g#5 - - - - - . .
                """,
            VerseChords = "1m 4m 6 7 5",
            Verse = """
                e5 - - - c5 - d5 - | d5 - - c5 a4 - - . | c5 - - - a4 - b4 - | b4 - - - . . . . |
                d5 - - - b4 - - .
                """,
            Lead = SingingLead,
            Soft = Theremin,
            Shine = -7,
        },

        // Star Spill in Aisle Nine: the chime of the loudspeaker, and then it all runs down the shelf.
        new("MILKYWAYS", Retro, 118, "F major")
        {
            Form = "intro 4, verse 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, outro 4",
            Chords = "1 3m 4 5 1 3m 4 5",
            Tune = """
                a5 - - f5 - - c5 - | . c5 d5 e5 - d5 c5 - | d5 - - e5 f5 - g5 - | g5 - e5 - . . g5 - |
                a5 - - f5 - - c5 - | . c5 d5 e5 - d5 c5 - | d5 - f5 - bb5 a5 g5 f5 | e5 d5 c5 - . e5 g5 -
                """,
            VerseChords = "6m 4 1 5 5",
            Verse = """
                d5 c5 a4 - - a4 c5 - | d5 c5 bb4 - - bb4 c5 - | c5 bb4 a4 - - g4 a4 - | g4 - - - . . . . |
                g4 - bb4 - c5 - e5 -
                """,
            Lead = SuperSaw,
            Soft = Vibraphone,
        },

        // Rooftop Laundry Signals: a shirt waves, another waves back.
        new("CITY_SKIES", Retro, 102, "E major")
        {
            Form = "intro 8, verse 8, build 4, drop 8, verse 8, build 4, drop 8, drop 8, outro 8",
            Chords = "4 1 5 6m 4 1 5 5",
            Tune = """
                c#5 - e5 - - e5 f#5 - | g#5 - - f#5 e5 - - - | d#5 - f#5 - - f#5 g#5 - | e5 - - d#5 c#5 - - . |
                c#5 - e5 - - e5 f#5 - | g#5 - - a5 b5 - - . | b5 - a5 - f#5 - d#5 - | f#5 - - - . . d#5 -
                """,
            VerseChords = "6m 4 1 5 5",
            Verse = """
                c#5 - - c#5 - - b4 c#5 | c#5 - - b4 a4 - - . | b4 - - b4 - - a4 g#4 | f#4 - - - . . . . |
                b4 - - - . . a4 b4
                """,
            Lead = Strings,
            Soft = Whistle,
        },

        // Deer in the Server Room: a few steps on thin legs, then it stands quite still.
        new("DERIR", Groove, 108, "E minor")
        {
            Form = "intro 4, verse 8, build 2, drop 8, break 4, verse 8, build 2, drop 8, drop 8, outro 4",
            Chords = "1m 47 1m 47 6 7 1m 1m",
            Tune = """
                b4 . d5 e5 - - g5 - | e5 - - - . . . . | b4 . d5 e5 - - g5 a5 | g5 - - e5 . . . . |
                g5 . g5 a5 - - g5 - | f#5 . f#5 a5 - - f#5 - | e5 . d5 e5 - - d5 - | b4 - - - . . . a4
                """,
            VerseChords = "1m 4m 7 5m 5m",
            Verse = """
                e4 . g4 a4 - - b4 - | a4 - - - . . . . | f#4 . a4 b4 - - a4 - | f#4 - - - . . . . |
                b4 - - - . . a4 g4
                """,
            Lead = Pluck,
            Soft = Kalimba,
            Without = [Role.Pad],
            Shine = -6,
        },

        // The Triangle Was Framed: it says so in groups of three.
        new("CLEAR_MY_NAME", Groove, 96, "D minor")
        {
            Form = "intro 4, verse 8, verse 8, build 4, drop 8, break 4, build 4, drop 8, drop 8, outro 4",
            Chords = "1m 5m 6 4m 1m 5m 6 5",
            Tune = """
                f5 - - - - - f5 e5 f5 g5 f5 e5 | c5 - - - - - . . . a4 c5 d5 | d5 - - - - - d5 c5 d5 f5 d5 c5 | bb4 - - - - - . . . c5 d5 e5 |
                f5 - - - - - f5 e5 f5 g5 f5 e5 | c5 - - - - - . . . c5 d5 e5 | f5 - - e5 - - f5 - - g5 - - | a5 - - - - - . . . g5 - e5
                """,
            VerseChords = "6 4m 1m 5 5",
            Verse = """
                f4 - - - - - f4 g4 a4 - - - | bb4 - - - - - bb4 a4 g4 - - - | a4 - - - - - a4 g4 f4 - - - | e4 - - - - - . . . . . . |
                e4 - - - - - g4 - - a4 c5 d5
                """,
            Lead = SingingLead,
            Soft = Vibraphone,
        },
    ];
}
