/*
 * Builds three looping scores around one melody: a sad one, a happy one and a short one of eight
 * bars. Sad sets up its own sheet and parts, while Happy and Stinger get theirs from glad, add
 * sections, hand these to band for the accompaniment and write the brass on top. The order is the
 * same in all three: sheet, sections, parts, and Score last. Each call makes a new Sheet, so the
 * scores share nothing but the constants.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>One tune in two lights: in minor it mourns a lost game, in major it refuses to. Its beat lasts 611 ms either way.</summary>
public static class Lament
{
    /// <summary>
    /// The f keeps the fraction: 60000 / 611f is about 98.2. As whole numbers it would give 98, a
    /// beat of 612.2 ms, and eight bars of four beats would end about 40 ms late.
    /// </summary>
    const float BPM = 60000 / 611f;
    const string SAD = """
        g4 - - eb5 - - d5 c5 | c5 - - - ab4 - - - | f4 - ab4 c5 - - bb4 ab4 | g4 - - - b4 - - - |
        g4 - - g5 - - f5 eb5 | eb5 - - c5 - - eb5 - | d5 - c5 - ab4 - c5 - | b4 - - - - - . .
        """;
    /// <summary>
    /// Bars one to seven keep the rhythm of SAD and turn its eb, ab and bb into e, a and b. Bar
    /// eight differs: SAD lets b4 die away, while this one climbs b4, d5, g5 through the G chord
    /// and so leads back to the C of bar one.
    /// </summary>
    const string GLAD = """
        g4 - - e5 - - d5 c5 | c5 - - - a4 - - - | f4 - a4 c5 - - b4 a4 | g4 - - - b4 - - - |
        g4 - - g5 - - f5 e5 | e5 - - c5 - - e5 - | d5 - c5 - a4 - c5 - | b4 - - d5 - - g5 -
        """;
    /// <summary>
    /// Has its notes in the same places as GLAD, each below its partner, so the two brasses move
    /// together. A change of rhythm in one is needed in the other.
    /// </summary>
    const string GLAD_SECOND = """
        e4 - - c5 - - b4 g4 | a4 - - - e4 - - - | c4 - f4 a4 - - g4 f4 | d4 - - - g4 - - - |
        e4 - - e5 - - d5 c5 | c5 - - a4 - - c5 - | a4 - a4 - f4 - a4 - | g4 - - b4 - - d5 -
        """;

    /// <summary>The game is over: a music box and an empty hall.</summary>
    public static Score Sad()
    {
        // Thirty bars of four beats at 611 ms last about 73 seconds. The echo of 1.5 beats comes
        // to 917 ms.
        var song = new Sheet("MUSIC_GAMEOVER", BPM) { Loops = true, Room = new() { EchoBeats = 1.5f, EchoFeedback = 0.4f, ReverbSeconds = 3.2f } };
        const string HOME = "Cm Ab Fm G Cm Ab Fm G";
        var fall = song.Section("fall", SectionKind.Intro, 2, 0.3f, "Cm");
        var empty = song.Section("empty", SectionKind.Verse, 8, 0.15f, HOME);
        var memory = song.Section("memory", SectionKind.Verse, 8, 0.35f, HOME);
        var almost = song.Section("almost", SectionKind.Drop, 8, 0.55f, "Ab Bb Cm Eb Ab Bb G G");
        // Ends on G, which leads back to the Cm that the fall opens with.
        var ash = song.Section("ash", SectionKind.Outro, 4, 0.1f, "Cm Fm Cm G");

        song.Part("boom", Role.Kick, Boom, new Mix(-5, Reverb: 0.35f)).Hit(0, fall, memory, almost);
        song.Part("fall", Role.Effect, Downfall, new Mix(-17, Reverb: 0.5f)).Hit(0, fall);
        // Two strokes three sixteenths apart, or 458 ms. The pair comes once a bar in the empty
        // and ash sections and twice in the two between, so the pulse doubles while the tempo
        // stays.
        song.Part("heart", Role.Percussion, SoftKick, new Mix(-5)).Beat("x..o............", empty, ash).Beat("x..o....x..o....", memory, almost);
        song.Part("brush", Role.Snare, Brush, new Mix(-10, Reverb: 0.4f)).Beat("........x.......", memory, almost);
        // The first filter ride ends at 3500 and the next begins there. Since memory runs straight
        // into almost, unequal values would make the sound jump at the border.
        song.Part("strings", Role.Pad, Strings, new Mix(-18, Reverb: 0.5f)).Chords("x-------", fall, memory, almost, ash)
            .Ride(Knob.LowPass, 500, 3500, memory).Ride(Knob.LowPass, 3500, 20000, almost);
        song.Part("glass", Role.Pad, GlassPad, new Mix(-21, Reverb: 0.5f)).Chords("x-------", empty, ash);
        song.Part("cello", Role.Bass, RoundBass, new Mix(-9, Reverb: 0.15f)).Figure("1-------", memory, ash).Figure("1---5---", almost);
        song.Part("piano", Role.Arp, Piano, new Mix(-12, Pan: -0.2f, Reverb: 0.35f)).Figure("1.5.8.5.", empty, ash)
            .Figure("1.5.8.0.", memory).Figure("15805853", almost);
        song.Part("music box", Role.Lead, MusicBox, new Mix(-6, Pan: 0.1f, Reverb: 0.45f, Echo: 0.3f)).Line(SAD, empty, memory);
        // Doubles the music box in the memory, then carries the tune alone. The last section
        // before the ash has its own chords, so SAD would not fit there and a separate line is
        // written out. The pipe at the end of the first half of the string keeps bars four and
        // five apart.
        song.Part("voice", Role.Lead, Whistle, new Mix(-9, Reverb: 0.5f, Echo: 0.3f)).Line(SAD, memory)
            .Line(
                "eb5 - - - c5 - eb5 - | f5 - - - d5 - f5 - | g5 - - - - - f5 eb5 | g5 - - - bb5 - - - | "
                + "c6 - - bb5 ab5 - g5 - | f5 - - - d5 - f5 - | g5 - - - - - - - | b4 - - - - - . .",
                almost);
        return song.Score();
    }

    /// <summary>Not over at all: the same tune on a sunny day.</summary>
    public static Score Happy()
    {
        var song = glad("MUSIC_GAMEOVER_HAPPY");
        const string HOME = "C Am F G";
        var jump = song.Section("jump", SectionKind.Drop, 8, 0.8f, HOME);
        var run = song.Section("run", SectionKind.Drop, 8, 0.9f, HOME);
        // The one section of this song that is off the C Am F G round, hence its own line for the
        // whistler below and its place as the light section in band.
        var wave = song.Section("wave", SectionKind.Break, 8, 0.5f, "F G Em Am F G C G");
        var back = song.Section("back", SectionKind.Drop, 8, 1, HOME);
        var over = song.Section("over the hills", SectionKind.Drop, 8, 1, HOME);
        band(song, [jump, run, back, over], wave);
        song.Part("brass", Role.Lead, Brass, new Mix(-8, Reverb: 0.2f)).Line(GLAD, jump, run, back, over);
        song.Part("second brass", Role.Lead, Brass, new Mix(-13, Pan: -0.3f, Reverb: 0.2f)).Line(GLAD_SECOND, run, over);
        song.Part("whistler", Role.Lead, Whistle, new Mix(-10, Reverb: 0.3f, Echo: 0.2f)).Line(GLAD, 12, over)
            .Line(
                "a4 - c5 - f5 - e5 f5 | g5 - - d5 - - - - | g4 - b4 - e5 - d5 e5 | c5 - - - - - a4 b4 | "
                + "c5 - c5 d5 f5 - a5 - | g5 - - f5 - - d5 - | e5 - - g5 - - e5 - | d5 - - - g4 - - -",
                wave);
        return song.Score();
    }

    /// <summary>Eight bars of it that go round while the game over is undone.</summary>
    public static Score Stinger()
    {
        // Eight bars of four beats at 611 ms make a loop of about 19.6 seconds, just one pass of
        // GLAD.
        var song = glad("MUSIC_DIE_NOT_OVER");
        // Four chords for eight bars: they go round twice, as they do under GLAD in the longer
        // song.
        var all = song.Section("not over", SectionKind.Drop, 8, 1, "C Am F G");
        band(song, [all], all);
        song.Part("brass", Role.Lead, Brass, new Mix(-8, Reverb: 0.2f)).Line(GLAD, all);
        song.Part("second brass", Role.Lead, Brass, new Mix(-13, Pan: -0.3f, Reverb: 0.2f)).Line(GLAD_SECOND, all);
        return song.Score();
    }

    /// <summary>
    /// Keeps the two happy scores alike in tempo, swing and room. The echo of 0.75 beats is 458 ms,
    /// half of what Sad uses, and the reverb is less than half as long.
    /// </summary>
    static Sheet glad(string name) =>
        new(name, BPM) { Loops = true, Swing = 0.2f, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.3f, ReverbSeconds = 1.3f, DuckBeats = 0.5f } };

    /// <summary>
    /// Adds its parts to the sheet it is given and returns nothing, so the sections must already
    /// exist and Score must come afterwards. It writes no lead; the caller does that. Kick, snare,
    /// crash and guitar go to the full sections alone.
    /// </summary>
    static void band(Sheet song, Section[] full, Section light)
    {
        song.Part("kick", Role.Kick, PunchKick, new Mix(-3)).Beat("x..x..x.x..x....", full);
        song.Part("snare", Role.Snare, Snare, new Mix(-6, Reverb: 0.15f)).Beat("....x..o....x..o", full).Fill("....x..ox.xxxoxx", full);
        song.Part("clap", Role.Percussion, Clap, new Mix(-8, Reverb: 0.2f)).Beat("....x.......x...", full).Beat("....x.......x...", light);
        song.Part("tambourine", Role.Hat, Shaker, new Mix(-11, Pan: 0.3f)).Beat("xox,xox,xox,xoxo", full).Beat("x.o.x.o.x.o.x.o.", light);
        song.Part("crash", Role.Percussion, Crash, new Mix(-13, Reverb: 0.2f)).Hit(0, full);
        song.Part("bass", Role.Bass, FingerBass, new Mix(-4, Duck: 0.3f)).Figure("1..1..5.8..5..3.", full).Figure("1---....5---....", light);
        // Eight characters to the bar here, so places 2 and 6 are beats two and four. The second
        // bar adds a stroke and shifts the first of its closing pair ahead of beat four.
        song.Part("piano", Role.Chords, Piano, new Mix(-10, Pan: -0.2f, Reverb: 0.15f)).Chords("..x...x.|..x..xx.", full).Chords("x--x--x-", light);
        // Sixteen characters to the bar: places 2, 6, 10 and 14 fall halfway between the beats and
        // so answer the piano.
        song.Part("guitar", Role.Chords, Guitar, new Mix(-13, Pan: 0.45f, Reverb: 0.1f)).Chords("..x...x...x...xx", full);
        song.Part("bells", Role.Arp, MusicBox, new Mix(-15, Pan: 0.2f, Reverb: 0.3f, Echo: 0.3f)).Figure("8.5.0.5.8.5.0.2.", full).Figure("8.5.0.2.", light);
    }
}
