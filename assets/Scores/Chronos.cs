/*
 * Builds one song of 84 bars, which at two seconds a bar lasts 168 seconds before its echoes.
 * Write declares eleven sections on a Sheet, gathers the drops and the builds into arrays, adds
 * the rhythm, then the harmony, then the melodies, and returns the finished Score. The tune HUM
 * comes back in most sections with other voices, and near the end the whole song moves up by two
 * semitones.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>
/// The first song: a clock ticks, somebody hums along, and in the end the whole town dances until it strikes twelve. Two beats a second, like a
/// clock.
/// </summary>
public static class Chronos
{
    /// <summary>
    /// ABOVE is HOME two semitones higher, chord by chord: Dm becomes Em, Bb becomes C, A becomes
    /// B. Melodies over it are therefore shifted by 2, and the two strings must change together.
    /// </summary>
    const string HOME = "Dm Bb F C Dm Bb Gm A", ABOVE = "Em C G D Em C Am B";

    const string HUM = """
        a4 - d5 - f5 - e5 d5 | d5 - - c5 bb4 - - - | a4 - c5 - f5 - g5 f5 | e5 - - d5 c5 - - - |
        a4 - d5 - f5 - a5 g5 | f5 - - d5 f5 - - - | g5 - f5 - d5 - e5 f5 | e5 - - c#5 a4 - - -
        """;
    /// <summary>
    /// Follows the chords of town, not HOME: its fifth bar starts on bb5 over Gm, and in the
    /// seventh, where Bb,C puts two chords into one bar, it turns to e5 and g5 for the C.
    /// </summary>
    const string CALL = """
        a5 - d5 a5 - g5 f5 g5 | f5 - - d5 f5 - - - | a5 - c5 a5 - g5 f5 g5 | e5 - - g5 c6 - - - |
        bb5 - a5 g5 - f5 g5 a5 | a5 - - f5 d5 - - - | f5 - g5 f5 - e5 g5 e5 | f5 - e5 - d5 - - -
        """;
    const string PENDULUM = """
        . . d5 d5 - c5 bb4 - | a4 - - - f4 - g4 a4 | . . d5 d5 - e5 f5 - | e5 - - - c#5 - a4 -
        """;

    public static Score Write()
    {
        var song = new Sheet("CHRONOS", bpm: 120) { Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.42f, ReverbSeconds = 2, DuckBeats = 0.7f } };
        var clock = song.Section("clock", SectionKind.Intro, 8, 0.1f, HOME);
        var windUp = song.Section("wind up", SectionKind.Verse, 8, 0.4f, HOME);
        var ready = song.Section("ready", SectionKind.Build, 4, 0.6f, "Bb C Gm A");
        var dance = song.Section("dance", SectionKind.Drop, 8, 0.8f, HOME);
        var whirl = song.Section("whirl", SectionKind.Drop, 8, 0.9f, HOME);
        var pendulum = song.Section("pendulum", SectionKind.Verse, 8, 0.45f, "Gm Dm Bb A");
        var midnight = song.Section("near midnight", SectionKind.Break, 8, 0.1f, HOME);
        var again = song.Section("once more", SectionKind.Build, 8, 0.7f, "Bb C Dm Dm Bb C Gm A");
        var town = song.Section("the whole town", SectionKind.Drop, 8, 0.95f, "Dm Bb F C Gm Dm Bb,C Dm");
        var towers = song.Section("all the towers", SectionKind.Drop, 8, 1, ABOVE);
        var twelve = song.Section("twelve", SectionKind.Outro, 8, 0.15f, ABOVE);
        // Several parts take these arrays whole, so a section added here gets kick, pad and stabs
        // at once. The melodies name their sections singly and have to be added by hand.
        Section[] drops = [dance, whirl, town, towers], builds = [ready, again];

        // Falls on beats one and three, and the tock below on two and four, so the clock sounds
        // each half second from alternating sides. Both need the same sections, or it limps.
        song.Part("tick", Role.Percussion, Wood, new Mix(-11, Pan: -0.25f, Reverb: 0.25f)).Beat("x.......x.......", clock, windUp, pendulum, midnight, twelve);
        song.Part("tock", Role.Percussion, Rim, new Mix(-14, Pan: 0.25f, Reverb: 0.25f)).Beat("....x.......x...", clock, windUp, pendulum, midnight, twelve);
        song.Part("kick", Role.Kick, DeepKick, new Mix(-3))
            .Beat("x.......x.......", windUp).Beat("x...x...x...x...", [.. builds, .. drops]).Beat("x.....x...x.....", pendulum)
            .Fill("x...x...x.x.x.x.", whirl).GiveWay(builds);
        song.Part("clap", Role.Snare, Clap, new Mix(-4, Reverb: 0.22f))
            .Beat("....x.......x...", drops).Beat("........x.......", pendulum).Fill("....x..x....x.xx", [.. drops, pendulum]);
        // Each pattern is as long as its section, four bars and eight. The strokes thicken, in the
        // long one from 2 a bar to 4, 8 and 12, and the last bar falls silent at its end to make
        // room for the drop.
        song.Part("roll", Role.Snare, TightSnare, new Mix(-14, Reverb: 0.15f))
            .Beat("....o.......o...|....o.......o...|o...o...o...o...|o.o.o.o.xxxxX...", ready)
            .Beat(
                "....o.......o...|....o.......o...|....o.......o...|....o...o...o.o.|o...o...o...o...|o...o...o...o...|o.o.o.o.o.o.o.o.|xxxxxxxxXXXX....",
                again);
        song.Part("hat", Role.Hat, Hat, new Mix(-10, Pan: 0.15f)).Beat("..x...x...x...x.", windUp, pendulum).Beat("x,o,x,o,x,o,x,oo", [again, .. drops]);
        song.Part("open hat", Role.Hat, OpenHat, new Mix(-9, Pan: -0.1f, Reverb: 0.1f)).Beat("..x...x...x...x.", whirl, town, towers);
        song.Part("toms", Role.Percussion, Tom, new Mix(-9, Reverb: 0.2f)).Toms("............0123", dance, town).Toms("........00112233", pendulum);
        song.Part("crash", Role.Percussion, Crash, new Mix(-11, Reverb: 0.3f)).Hit(0, [pendulum, twelve, .. drops]);
        song.Part("boom", Role.Effect, Boom, new Mix(-8, Reverb: 0.2f)).Hit(0, dance, midnight, town, towers, twelve);
        // At 120 a minute 15 beats last exactly the 7.5 seconds of the riser; the inhale below
        // fits 1.9 seconds into the 2 of its four beats.
        song.Part("riser", Role.Effect, Riser(7.5f), new Mix(-20, Reverb: 0.3f)).Into(15, builds);
        song.Part("inhale", Role.Effect, Inhale(1.9f), new Mix(-15, Reverb: 0.2f)).Into(4, clock, windUp, town);

        song.Part("bass", Role.Bass, RoundBass, new Mix(-5, Duck: 0.8f))
            .Figure("1-......1-....5.", windUp).Figure("..11..11..11..18", dance, town).Figure("1.11.11.1.11.181", whirl, towers)
            .Figure("1--...1-..5-..8.", pendulum).Figure("1-1-1-1-1-1-1-1-", builds).GiveWay(builds);
        song.Part("floor", Role.Effect, SubBass, new Mix(-11, Duck: 0.8f), low: 31).Figure("1-------", drops);
        song.Part("pad", Role.Pad, WarmPad, new Mix(-18, Reverb: 0.4f, Duck: 0.5f))
            .Chords("x-------", [clock, windUp, pendulum, midnight, twelve, .. builds, .. drops])
            .Ride(Knob.LowPass, 400, 2500, clock).Ride(Knob.LowPass, 2500, 20000, windUp, ready)
                .Ride(Knob.LowPass, 600, 20000, midnight, again).Ride(Knob.LowPass, 8000, 300, twelve).Ride(Knob.Volume, -6, -2, 0, builds);
        song.Part("stabs", Role.Chords, Stab, new Mix(-15, Reverb: 0.2f, Echo: 0.12f, Duck: 0.6f))
            .Chords("x--x--x-", drops).Chords("..x...x.", pendulum).Chords("x.x.x.x.", builds).Ride(Knob.LowPass, 350, 9000, 20000, builds)
            .Ride(Knob.Volume, -11, -7, 0, builds);
        song.Part("wheels", Role.Arp, Pluck, new Mix(-17, Pan: 0.25f, Reverb: 0.2f, Echo: 0.35f, Duck: 0.4f))
            .Figure("1358531813585380", windUp, whirl, again, towers).Ride(Knob.LowPass, 500, 20000, windUp, again).Ride(Knob.Volume, -7, -2, 0, again);

        song.Part("music box", Role.Lead, MusicBox, new Mix(-9, Reverb: 0.45f, Echo: 0.25f)).Line(HUM, clock, midnight).Line(HUM, 2, twelve);
        song.Part("hum", Role.Lead, SingingLead, new Mix(-10, Reverb: 0.25f, Echo: 0.25f)).Line(HUM, windUp).Line(PENDULUM, pendulum);
        song.Part("lead", Role.Lead, SuperSaw, new Mix(-8, Reverb: 0.22f, Echo: 0.2f, Duck: 0.35f)).Line(HUM, dance, whirl).Line(CALL, town)
            .Line(HUM, 2, towers);
        // Tune.Below picks a chord tone three to nine semitones under each note, near the one
        // before. Over Dm the opening a4 gets f4, d5 keeps f4, and f5 gets a4. For the towers the
        // same voice is shifted by 2 like the tune, which works because ABOVE is HOME shifted.
        song.Part("second", Role.Lead, Brass, new Mix(-15, Pan: -0.3f, Reverb: 0.25f, Duck: 0.3f))
            .Line(Tune.Below(HUM, HOME.Split(' ')), whirl).Line(Tune.Below(HUM, HOME.Split(' ')), 2, towers);
        // An octave above the lead: 12 semitones, and the 2 of ABOVE.
        song.Part("sky", Role.Lead, Bell, new Mix(-17, Pan: 0.3f, Reverb: 0.4f, Echo: 0.3f)).Line(HUM, 14, towers);
        // Two strokes a bar for six bars make the twelve strokes of midnight, one second apart.
        // The two empty bars fill up the eight of the section and let the bell fade.
        song.Part("tower bell", Role.Effect, Bell, new Mix(-9, Reverb: 0.6f)).Line(
            "e3 - e3 - | e3 - e3 - | e3 - e3 - | e3 - e3 - | e3 - e3 - | e3 - e3 - | . . . . | . . . .", twelve);
        return song.Score();
    }
}
