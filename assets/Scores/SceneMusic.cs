using static Qvx.Assets.Band;
using static Qvx.Assets.Styles;
using static Qvx.Assets.Voices;

namespace Qvx.Assets;

/// <summary>What plays while the story runs, rides, fights and says goodbye.</summary>
static class SceneMusic
{
    public static readonly Brief[] ALL =
    [
        // Missing Song: it stops where its best note was.
        new("MISSING_SONG", Chip, 120, "C major")
        {
            Loops = true,
            Form = "verse 8",
            Chords = "1 4 5 1 1 4 5 1",
            Tune = """
                e5 - f5 - g5 - . . | a5 - g5 f5 - - . . | g5 - f5 - d5 - . . | e5 - - - . . . . |
                e5 - f5 - g5 - . . | a5 - g5 f5 - - . . | g5 - a5 - b5 - . . | . . . . . . . .
                """,
            Lead = SquareLead,
            Soft = SquareLead,
        },

        // Pink at the Garden Gate: a skipping rhyme, sung by the wrong person.
        new("MUSIC_STORY_PARADISE_BOSS", Factory, 60000 / 473f, "D minor")
        {
            OffsetMs = 305,
            Form = "intro 11, verse 8, build 2, drop 6, drop 8, drop 8, drop 6, outro 4",
            Chords = "1m b2 1m 5 1m b2 4m 5",
            Tune = """
                f5 d5 f5 d5 . f5 a5 . | g5 eb5 g5 eb5 . g5 bb5 . | a5 f5 a5 f5 . e5 d5 . | e5 - - - . c#5 e5 - |
                f5 d5 f5 d5 . f5 a5 . | g5 eb5 g5 eb5 . g5 bb5 . | bb5 - a5 g5 - f5 d5 - | c#5 - - e5 - - . .
                """,
            Lead = Calliope,
            Soft = MusicBox,
        },

        // Going Down, Allegedly: three steps down, and yet.
        new("MUSIC_ELEVATOR_CAVERN", Heavy, 141.82f, "E minor")
        {
            Loops = true,
            Form = "intro 4, build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, outro 8",
            Chords = "1m 7 6 5 1m 7 6 5",
            Tune = """
                b5 a5 g5 . g5 f#5 e5 . | a5 g5 f#5 . f#5 e5 d5 . | g5 f#5 e5 . e5 d5 c5 . | d#5 - - - . . f#5 - |
                b5 a5 g5 . g5 f#5 e5 . | a5 g5 f#5 . f#5 e5 d5 . | c5 d5 e5 . e5 f#5 g5 . | a5 - - b5 - - . .
                """,
            Lead = SquareLead,
            Soft = Dulcimer,
        },

        // Floor Eleven, Lava: it counts the floors, louder and louder.
        new("MUSIC_ELEVATOR_VOLCAN", Factory, 140.8f, "C minor")
        {
            Loops = true,
            Form = "intro 4, drop 8, verse 8, build 4, drop 8, drop 8, build 4, outro 8",
            Chords = "1m 3 6 7 1m 3 4m 5",
            Tune = """
                c5 c5 . c5 d5 - - . | eb5 eb5 . eb5 f5 - - . | ab5 ab5 . ab5 g5 - - . | f5 - - d5 - - . . |
                c5 c5 . c5 d5 - - . | eb5 eb5 . eb5 f5 - - . | ab5 ab5 . ab5 bb5 - - . | b5 - - - b5! - . .
                """,
            Lead = Hoover,
            Soft = Muted,
        },

        // Overtime for Cogs: every wheel turns the next one, a size bigger.
        new("MUSIC_INDUSTRY_INTENSE", Factory, 140, "G minor")
        {
            Loops = true,
            Form = "intro 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8",
            Chords = "1m 4 1m 4 6 7 1m 5",
            Tune = """
                d5 f5 g5 - f5 - d5 . | e5 g5 c6 - g5 - e5 . | d5 f5 g5 - f5 - d5 . | e5 - g5 - . . e5 - |
                eb5 g5 bb5 - g5 - eb5 . | f5 a5 c6 - a5 - f5 . | g5 bb5 d6 - bb5 - g5 . | f#5 - a5 - . . . .
                """,
            Lead = Fuzz,
            Soft = Clavinet,
        },

        // Seven Lanes of Weather: seven notes side by side, and sunshine.
        new("MUSIC_RAINBOW_ROAD", Disco, 124, "C major")
        {
            Loops = true,
            Form = "intro 4, verse 8, drop 8, verse 8, break 8, drop 8, outro 4",
            Chords = "1 6m 4 5 1 6m 2m 5",
            Tune = """
                c5 d5 e5 f5 g5 a5 b5 - | c6 - - a5 - - . . | a5 - a5 g5 f5 - a5 - | g5 - f5 - e5 - d5 - |
                c5 d5 e5 f5 g5 a5 b5 - | c6 - - a5 - - . . | f5 - f5 e5 d5 - f5 - | g5 - - - . . d5 -
                """,
            Lead = Brass,
            Soft = Vibraphone,
        },

        // Wave Until You're Small: the hand goes to and fro, and every time it is further away.
        new("MUSIC_FRIEND_GOODBYE", Night, 72, "F major")
        {
            Loops = true,
            Form = "intro 2, verse 8, drop 8, break 4, drop 8, outro 2",
            Chords = "1 5 6m 4 1 5 4 1",
            Tune = """
                a5 - f5 - a5 - - - | g5 - e5 - g5 - - - | f5 - d5 - f5 - - - | d5 - - - f5 - g5 - |
                a5 - f5 - a5 - c6 - | g5 - e5 - g5 - - - | f5? - d5? - f5? - - - | f5? - - - - - . .
                """,
            Lead = Cello,
            Soft = MusicBox,
        },

        // Six Strings Against the Pink: six notes, and the last one is held against everything.
        new("MUSIC_LAST_BOSS_GUITAR", Rock, 92, "D minor")
        {
            Loops = true,
            Form = "intro 4, verse 8, drop 8, break 4, drop 8, outro 4",
            Chords = "1m 6 3 7 1m 6 4m 5",
            Tune = """
                d5 e5 f5 a5 g5 f5 - . | f5 - - - d5 - . . | c5 d5 f5 a5 g5 f5 - . | g5 - - - e5 - . . |
                d5 e5 f5 a5 g5 f5 - . | bb5 - - - a5 - . . | g5 a5 bb5 d6 bb5 g5 - . | a5 - - - c#6 - . .
                """,
            Lead = Fuzz,
            Soft = Guitar,
        },

        // Row, Row, Row Your Bass: a long pull, a short breath.
        new("MUSIC_BOAT_GAMEPLAY", Waltz, 186, "D minor")
        {
            Loops = true,
            Form = "intro 8, verse 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, drop 8, drop 8",
            Chords = "1m 1m 4m 1m 6 3 5 1m",
            Tune = """
                f5 - - - e5 - | d5 - - - . e5 | g5 - - - f5 - | f5 - - - . . |
                bb5 - - - a5 - | a5 - g5 - f5 - | e5 - f5 - e5 - | d5 - - . . e5
                """,
            Lead = Accordion,
            Soft = Whistle,
        },

        // One More Go, Go, Go: as it says, and then once more.
        new("MUSIC_CHALLENGE_LOOP", HalfTime, 158.68f, "A minor")
        {
            Loops = true,
            Form = "verse 8, drop 8, verse 8, break 4, drop 8, drop 8",
            Chords = "1m 6 7 1m 1m 6 7 5",
            Tune = """
                c5 d5 e5 . e5 . e5 . | c5 d5 f5 . f5 . f5 . | d5 e5 g5 . g5 . g5 . | e5 - d5 - c5 - . . |
                c5 d5 e5 . e5 . e5 . | c5 d5 f5 . f5 . f5 . | d5 e5 g5 . a5 . b5 . | b5 - g#5 - e5 - . .
                """,
            Lead = SuperSaw,
            Soft = Clavinet,
        },

        // Everyone Who Made This Dances: each is called forward and bows.
        new("MUSIC_CREDITS_PARTY", Party, 150, "C major")
        {
            Loops = true,
            Form = "build 4, drop 8, drop 8, verse 8, build 4, drop 8, drop 8, break 8, verse 8, build 4, drop 8, drop 8",
            Chords = "4 5 3m 6m 4 5 1 1",
            Tune = """
                a5 a5 . g5 a5 . c6 . | b5 b5 . a5 b5 . g5 . | g5 g5 . f5 g5 . b5 . | a5 - - - . . g5 - |
                a5 a5 . g5 a5 . c6 . | b5 b5 . a5 b5 . g5 . | e5 g5 . e5 g5 . a5 . | c6 - - - . . g5 -
                """,
            VerseChords = "6m 4 1 5 5",
            Verse = """
                c5 c5 . b4 c5 . a4 . | a4 a4 . g4 a4 . f4 . | g4 g4 . a4 g4 . e4 . | d4 - - - . . . . |
                g4 - a4 - b4 - d5 -
                """,
            Lead = Brass,
            Soft = Accordion,
            Lift = 2,
        },
    ];
}
