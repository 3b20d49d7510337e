/*
 * Writes one piece of 112 bars at 174 beats a minute. Write first lays out ten sections in playing
 * order, with their kind, length and chords, then adds the parts, which name the sections they
 * play in, and last asks the Sheet for the Score. The sections must come first because the parts
 * and Soften take them as arguments. Three constant tunes of eight bars serve the lead parts, so a
 * section of sixteen bars has room for two rounds. The Sheet is local to the call, so a second
 * call starts from nothing.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>A thousand small machines start, lose their way, dream, and come back as a swarm. Fast and dense, but always in step.</summary>
public static class FlyingRobots
{
    /// <summary>
    /// Fits the chords of HOME bar for bar: the d#5 in bars four and eight is the third of B major,
    /// and the a5 and c6 in bar seven belong to A minor. Change HOME and these bars need a new
    /// look.
    /// </summary>
    const string MARCH = """
        e5 . e5 g5 . e5 b5 - | a5 . g5 e5 . c5 d5 - | d5 . d5 f#5 . d5 a5 - | g5 . f#5 d#5 . b4 d#5 - |
        e5 . e5 g5 . e5 b5 - | c6 . b5 g5 . e5 g5 - | a5 . a5 c6 . b5 a5 - | b5 - a5 f#5 - d#5 b4 -
        """;
    /// <summary>
    /// Written on SLEEP, not on HOME: bar three lies over G, and bar seven falls from f#5 to d#5
    /// over B. It has one to three notes a bar where MARCH has five, which is what makes it slow at
    /// the same tempo.
    /// </summary>
    const string DREAM = """
        b4 - - - e5 - - - | g5 - - - e5 - d5 - | d5 - - - - - b4 - | a4 - - - - - - - |
        c5 - - - e5 - g5 - | a5 - - - e5 - c5 - | f#5 - - - - - d#5 - | b4 - - - - - - -
        """;
    /// <summary>
    /// Uses the same chords as MARCH, so the two can change places. It strikes six notes a bar
    /// until the last, which has four and holds its d#6.
    /// </summary>
    const string SWARM = """
        e5 e5 . g5 e5 . b5 g5 | e5 e5 . c6 b5 . g5 e5 | f#5 f#5 . a5 f#5 . d6 a5 | b5 b5 . a5 f#5 . d#5 f#5 |
        e5 e5 . g5 e5 . b5 g5 | c6 c6 . b5 g5 . e5 g5 | a5 a5 . c6 e6 . c6 a5 | b5 - f#5 b5 d#6 - - -
        """;

    public static Score Write()
    {
        // Echo and duck are counted in beats and follow the tempo: at 174, 1.5 beats is 517 ms and
        // 0.6 beats is 207 ms. The reverb is in seconds and stays as it is.
        var song = new Sheet("FLYING_ROBOTS", bpm: 174) { Room = new() { EchoBeats = 1.5f, EchoFeedback = 0.35f, ReverbSeconds = 1.5f, DuckBeats = 0.6f } };
        // Eight chords, one to a bar, so a section of sixteen bars goes round them twice.
        const string HOME = "Em C D B Em C Am B", SLEEP = "Em C G D C Am B B";
        var boot = song.Section("boot", SectionKind.Intro, 8, 0.2f, HOME);
        var march = song.Section("march", SectionKind.Verse, 16, 0.55f, HOME);
        var countdown = song.Section("countdown", SectionKind.Build, 8, 0.7f, "C D Em Em C D B B");
        var flight = song.Section("flight", SectionKind.Drop, 16, 0.9f, HOME);
        var formation = song.Section("formation", SectionKind.Drop, 8, 1, HOME);
        var dream = song.Section("dream", SectionKind.Break, 16, 0.2f, SLEEP);
        var alarm = song.Section("alarm", SectionKind.Build, 8, 0.75f, "C D Em Em C D B B");
        var swarm = song.Section("swarm", SectionKind.Drop, 16, 1, HOME);
        var homeward = song.Section("homeward", SectionKind.Drop, 8, 0.9f, HOME);
        var landing = song.Section("landing", SectionKind.Outro, 8, 0.25f, HOME);
        // Gathers the four drops, so that parts for the loud music take one array. A new drop has
        // to be added here too, or the kick, the snare and the stabs, among others, will leave it
        // out.
        Section[] loud = [flight, formation, swarm, homeward];

        // Sixteen characters fill a bar. An x at places 0 and 10, counted from zero, strikes on
        // beat one and halfway through beat three. The pipe in the drop pattern makes it two bars
        // long.
        song.Part("kick", Role.Kick, PunchKick, new Mix(-2))
            .Beat("x.........x.....", march).Beat("x.........x.....|x..x......x.....", loud).Beat("x...x...x...x...", countdown, alarm)
                .GiveWay(countdown, alarm);
        // The long pattern has eight bars, as many as the countdown and the alarm. Its hits per
        // bar go 2, 2, 6, 8, 8, 8, 16, and then the last bar strikes eight times and leaves half a
        // bar empty just before the drop. If either section changes length, that gap no longer
        // meets the drop.
        song.Part("snare", Role.Snare, TightSnare, new Mix(-3, Reverb: 0.12f))
            .Beat("....x..,.,..x..,", march).Beat("....x..o.o..x..o", loud).Fill("....x..ox.x.xxxx", [march, .. loud])
            .Beat(
                "....x.......x...|....x.......x...|..x.x.x...x.x.x.|x.x.x.x.x.x.x.x.|x.x.x.x.x.x.x.x.|x.x.x.x.x.x.x.x.|xxxxxxxxxxxxxxxx|XXXXXXXX........",
                countdown, alarm)
            .Ride(Knob.Volume, -9, -4, 0, countdown, alarm);
        song.Part("hat", Role.Hat, Hat, new Mix(-9, Pan: 0.2f)).Beat("x.o.x.o.x.o.x.oo", march, countdown, alarm).Beat("xoxoxoxoxoxoxoxo", loud);
        song.Part("ride", Role.Hat, RideBell, new Mix(-12, Pan: -0.25f)).Beat("x...x...x...x...", formation, swarm);
        song.Part("clicks", Role.Percussion, Rim, new Mix(-14, Pan: -0.4f, Echo: 0.4f)).Beat("x..x..x...x.....", boot, dream, landing);
        song.Part("crash", Role.Percussion, Crash, new Mix(-11, Reverb: 0.2f)).Hit(0, [march, dream, landing, .. loud]);
        song.Part("boom", Role.Effect, Boom, new Mix(-8, Reverb: 0.2f)).Hit(0, flight, dream, swarm, landing);
        song.Part("riser", Role.Effect, Riser(5.5f), new Mix(-15, Reverb: 0.2f)).Into(16, boot).Into(18, countdown, alarm);

        // Shares the low notes with the motor: the bass has the four drops, the motor has the
        // march, both builds and the dream, and no section has both. In the formation it strikes
        // in groups of 3+3+3+3+2+2 sixteenths, which fill the bar.
        song.Part("bass", Role.Bass, ReeseBass, new Mix(-5, Duck: 0.7f)).Figure("1-----1---5---8-", flight, swarm, homeward)
            .Figure("1--1--1--1--1-8-", formation);
        song.Part("motor", Role.Bass, PluckBass, new Mix(-6, Duck: 0.5f)).Figure("1.1.8.1.1.8.1.8.", march)
            .Figure("1.1.1.1.1.1.1.1.", countdown, alarm).Figure("1-------", dream).GiveWay(countdown, alarm);
        song.Part("floor", Role.Effect, SubBass, new Mix(-11, Duck: 0.7f), low: 31).Figure("1-------", loud);
        // Digits are used instead of note names, so one figure serves the march and the alarm
        // although their chords differ. The filter opens from 300 to 8000 in the boot and closes
        // the same way back in the landing. The ride over the march has equal ends, so it holds
        // the filter at 20000 and does not sweep.
        song.Part(
            "gears", Role.Arp, ChipChord,
            new Mix(-16, Pan: 0.35f, Echo: 0.2f, Duck: 0.3f)).Figure("1585358013585358", [boot, march, alarm, landing, .. loud])
            .Ride(Knob.LowPass, 300, 8000, boot).Ride(Knob.LowPass, 20000, 20000, march).Ride(Knob.LowPass, 500, 20000, alarm)
                .Ride(Knob.LowPass, 8000, 300, landing).Ride(Knob.Volume, -6, -2, 0, alarm);
        song.Part("stabs", Role.Chords, Stab, new Mix(-13, Reverb: 0.2f, Duck: 0.5f)).Chords("x..x..x...x.....", loud)
            .Chords("x.x.x.x.", countdown, alarm).Ride(Knob.LowPass, 400, 9000, 20000, countdown, alarm).Ride(Knob.Volume, -9, -5, 0, countdown, alarm);
        song.Part("pad", Role.Pad, GlassPad, new Mix(-16, Reverb: 0.5f)).Chords("x-------", boot, dream, landing);
        song.Part("sky", Role.Pad, Strings, new Mix(-19, Reverb: 0.4f, Duck: 0.5f)).Chords("x-------", formation, swarm);

        // Rests in the formation, where the many robots and the small robots have the march. No
        // part has a tune in the boot, the countdown, the alarm or the landing.
        song.Part("robot", Role.Lead, SquareLead, new Mix(-10, Reverb: 0.12f, Echo: 0.2f)).Line(MARCH, march, flight, homeward).Line(SWARM, swarm);
        song.Part("many robots", Role.Lead, SuperSaw, new Mix(-8, Reverb: 0.18f, Duck: 0.3f)).Line(MARCH, formation, flight)
            .Line(SWARM, swarm).Line(MARCH, homeward);
        song.Part("small robots", Role.Lead, ThinLead, new Mix(-15, Pan: -0.3f, Echo: 0.3f)).Line(MARCH, 12, formation, homeward);
        song.Part("dreamer", Role.Lead, Bell, new Mix(-10, Reverb: 0.45f, Echo: 0.35f)).Line(DREAM, dream);
        song.Part("second dreamer", Role.Lead, Whistle, new Mix(-13, Reverb: 0.4f)).Line(DREAM, dream);
        song.Part("robots' choir", Role.Pad, Choir, new Mix(-18, Reverb: 0.4f, Duck: 0.5f), low: 64).Chords("x-------", swarm, homeward);
        // Soften is given beats, so the bar numbers are multiplied first. Flight and formation are
        // neighbours, and one span covers both: bars 32 to 56 counted from zero, or beats 128 to
        // 224 at four to the bar. A section put between them would fall inside the span as well.
        song.Soften(flight.FirstBar * song.BeatsPerBar, formation.EndBar * song.BeatsPerBar, 0.94f);
        return song.Score();
    }
}
