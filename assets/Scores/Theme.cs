/*
 * Builds the title music in two arrangements from one plan. Plain and Guitars both call write,
 * which lays out the sections on a Sheet, adds the parts that play in them, and ends by turning
 * the sheet into a Score. The guitars flag swaps some instruments and levels and chooses between
 * the stabs and the guitar pair from power; tempo, sections, chords and melodies stay the same.
 * Sections come first because each part names the ones it plays in.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>The theme of the game: three notes that jump up and stay there. The menu plays it, and later again with guitars.</summary>
public static class Theme
{
    /// <summary>The title screen counts 29 steps a beat.</summary>
    public const float BPM = 3600 / 29f;

    /// <summary>
    /// Eight bars of eight slots, written over HOME: bar 1 climbs a4 c5 f5, the notes of its F
    /// chord. It is played in hello, leap, higher and roof, which all use HOME, so new chords there
    /// need new notes here.
    /// </summary>
    const string LEAP = """
        a4 c5 f5 - - - e5 f5 | g5 - - d5 - - - - | g4 b4 e5 - - - d5 e5 | e5 - - c5 - - - - |
        a4 c5 f5 - - - g5 a5 | b5 - a5 g5 - - d5 - | e5 - - g5 - - e5 - | c5 - - - - - . .
        """;
    /// <summary>
    /// Fits AWAY in the same way: bar 1 spells Am and bar 2 spells G. The stroller plays it as
    /// written and the whistler plays it in window with -12, so an edit is heard in both places.
    /// </summary>
    const string STROLL = """
        a4 - c5 - e5 - d5 c5 | b4 - d5 - g5 - - - | a4 - c5 - f5 - e5 f5 | e5 - - - b4 - - - |
        d5 - d5 e5 f5 - a5 - | g5 - - e5 - - b4 - | c5 - d5 - e5 - f5 - | g5 - - - d5 - - -
        """;
    /// <summary>
    /// The second voice to LEAP. It has the same rhythm slot for slot, and each note lies three to
    /// five semitones lower, as f4 does under a4. Change a note in LEAP and its partner here has to
    /// move too.
    /// </summary>
    const string BELOW = """
        f4 a4 c5 - - - c5 d5 | d5 - - b4 - - - - | e4 g4 b4 - - - b4 b4 | c5 - - a4 - - - - |
        f4 a4 c5 - - - e5 f5 | g5 - f5 d5 - - b4 - | c5 - - e5 - - c5 - | g4 - - - - - . .
        """;

    public static Score Plain() => write("MUSIC_QVXTHEME", guitars: false);

    public static Score Guitars() => write("MUSIC_QVXTHEME_GUITAR", guitars: true);

    /// <summary>
    /// Both arrangements run through here, so an edit outside the guitars choices changes the two
    /// of them. Each call starts a new Sheet under the given name.
    /// </summary>
    static Score write(string name, bool guitars)
    {
        // BPM is 3600 / 29f, about 124.14. The f matters: whole-number division would give 124,
        // and over the 240 beats of the 60 bars below that is about 129 milliseconds too long. An
        // EchoBeats of 0.75 comes to about 362 milliseconds at this tempo.
        var song = new Sheet(name, BPM) { Loops = true, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.35f, ReverbSeconds = 1.6f, DuckBeats = 0.6f } };
        const string HOME = "F G Em Am F G C C", AWAY = "Am G F Em Dm Em F G";
        // Four bars with the first half of HOME. The last section takes the second half, F G C C,
        // so the loop comes back from C to this F.
        var door = song.Section("door", SectionKind.Intro, 4, 0.3f, "F G Em Am");
        var hello = song.Section("hello", SectionKind.Verse, 8, 0.5f, HOME);
        var stroll = song.Section("stroll", SectionKind.Verse, 8, 0.6f, AWAY);
        var leap = song.Section("leap", SectionKind.Drop, 8, 0.9f, HOME);
        var higher = song.Section("higher", SectionKind.Drop, 8, 1, HOME);
        var window = song.Section("window", SectionKind.Break, 8, 0.3f, AWAY);
        var stairs = song.Section("stairs", SectionKind.Build, 4, 0.6f, "Dm Em F G");
        var roof = song.Section("roof", SectionKind.Drop, 8, 1, HOME);
        var home = song.Section("home", SectionKind.Outro, 4, 0.4f, "F G C C");
        // The three drops, which most of the drums, the bass and the lead share. The array is also
        // handed to power, so a section added here gets guitars as well.
        Section[] loud = [leap, higher, roof];

        song.Part("kick", Role.Kick, guitars ? PunchKick : DeepKick, new Mix(-3))
            .Beat("x...x...x...x...", [stroll, .. loud]).Beat("x.......x.......", hello).Beat("x...x...x...x...", stairs).GiveWay(stairs);
        // The pattern for stairs is four bars long, one for each bar of that section, and its hits
        // grow from 4 to 4, 8 and 16. A longer stairs needs a longer pattern.
        song.Part("clap", Role.Snare, guitars ? Snare : Clap, new Mix(guitars ? -6 : -5, Reverb: 0.15f))
            .Beat("....x.......x...", [stroll, .. loud]).Fill("....x..o.o..x.xx", [stroll, .. loud])
                .Beat("o...o...o...o...|o...o...o...o...|o.o.o.o.o.o.o.o.|xoxoxoxoxXxXxXxX", stairs).Rest(1, stairs)
                .Ride(Knob.Volume, -9, -3, 0, stairs);
        song.Part("snaps", Role.Percussion, Snap, new Mix(-9, Pan: 0.3f, Reverb: 0.25f)).Beat("....x.......x...", hello, window, home);
        song.Part("shaker", Role.Hat, Shaker, new Mix(-14, Pan: -0.3f)).Beat("xo,oxo,oxo,oxo,o", [hello, stroll, window, .. loud]);
        // The hits fall on slots 2, 6, 10 and 14, halfway between the kicks on 0, 4, 8 and 12.
        song.Part("hat", Role.Hat, OpenHat, new Mix(-10, Pan: 0.1f)).Beat("..x...x...x...x.", [.. loud]).Beat("..o...o...o...o.", stroll);
        song.Part("crash", Role.Percussion, Crash, new Mix(-12, Reverb: 0.3f)).Hit(0, [.. loud, window, home]);
        song.Part("inhale", Role.Effect, Inhale(2), new Mix(-14)).Into(4, hello, stroll, higher, stairs);

        song.Part("bass", Role.Bass, guitars ? FingerBass : PluckBass, new Mix(-5, Duck: 0.5f))
            .Figure("1..1..1...1.5.8.", [stroll, .. loud]).Figure("1--...1...1-....", hello).Figure("1.1.1.1.1.1.1.1.", stairs).Figure("1-------", home)
            .GiveWay(stairs);
        song.Part("floor", Role.Effect, SubBass, new Mix(-11, Duck: 0.5f), low: 31).Figure("1-------", loud);
        song.Part("keys", Role.Chords, Tine, new Mix(-14, Pan: -0.15f, Reverb: 0.2f))
            .Chords("x--x--x-", door, hello, stroll, leap, window, home).Chords("..x..x..|..x..xx.", higher, roof);
        song.Part("pad", Role.Pad, WarmPad, new Mix(-20, Reverb: 0.4f, Duck: 0.5f)).Chords("x-------", stroll, leap, higher, window, stairs, roof, home)
            .Ride(Knob.LowPass, 600, 9000, 20000, stairs).Ride(Knob.Volume, -6, -2, 0, stairs);
        song.Part("drops", Role.Arp, Marimba, new Mix(-15, Pan: 0.35f, Echo: 0.35f, Reverb: 0.2f))
            .Ride(Knob.Volume, -6, -2, 0, stairs).Figure("1.5.8.5.0.8.5.3.", door, window, stairs, home).Figure("..5.8.0...8.5.0.", hello, higher, roof);
        // Just one of the two is added. The guitars also play in stroll and stairs, where the
        // stabs are silent, so the arrangements differ outside the drops too.
        if (guitars) power(song, loud, stroll, stairs);
        else song.Part("stabs", Role.Chords, Stab, new Mix(-15, Reverb: 0.15f, Duck: 0.5f)).Chords("x--x--x-", [.. loud]);

        song.Part("whistler", Role.Lead, Whistle, new Mix(-11, Reverb: 0.3f, Echo: 0.25f)).Line(LEAP, hello).Line(STROLL, -12, window);
        song.Part("stroller", Role.Lead, guitars ? Guitar : Pluck, new Mix(-9, Reverb: 0.2f, Echo: 0.2f)).Line(STROLL, stroll);
        // Instrument and level both hang on the flag; change one and check the other. BELOW joins
        // in higher and roof but not in leap, so the first drop has this line alone.
        song.Part("lead", Role.Lead, guitars ? Brass : SuperSaw, new Mix(guitars ? -5 : -6.5f, Reverb: 0.2f, Echo: 0.18f, Duck: 0.3f)).Line(LEAP, [.. loud]);
        song.Part("second", Role.Lead, SingingLead, new Mix(-14, Pan: -0.25f, Reverb: 0.25f, Duck: 0.3f)).Line(BELOW, higher, roof);
        return song.Score();
    }

    /// <summary>Two guitars, one on each side, through glowing amplifiers.</summary>
    static void power(Sheet song, Section[] loud, Section stroll, Section stairs)
    {
        // The cast gives the list a type, without which foreach can't compile. Each pass adds its
        // own part called "guitar": pan -0.7 with low 40, then pan 0.7 with low 41, both with the
        // same figures.
        foreach (var side in (float[])[-0.7f, 0.7f])
            song.Part("guitar", Role.Chords, Guitar, new Mix(-21, Pan: side, Reverb: 0.1f, Duck: 0.25f, Drive: 0.9f), low: side < 0 ? 40 : 41)
                .Figure("1.1-1.1-1.1-1.11", loud).Figure("1---....1---....", stroll).Figure("11111111", stairs).GiveWay(stairs);
    }
}
