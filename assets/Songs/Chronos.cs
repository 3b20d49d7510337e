/*
 * Writes the song CHRONOS by hand and returns it as a Score. Write first lays nine sections in
 * playing order on a Sheet, 84 bars or 168 seconds in all, then adds the parts, each naming the
 * sections it plays in, and last asks the sheet for the score. The three melodies are fixed notes,
 * so each one belongs to the chords of its sections. The two builds have no melody; drums, riser
 * and opening filters carry them into the drops.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>The first song: a clock ticks, somebody hums along, and in the end the whole town dances to it. Two beats a second, like a clock.</summary>
public static class Chronos
{
    /// <summary>
    /// Written over HOME, bar for bar. The last bar has c#5, the third of the A chord, which pulls
    /// back to the Dm at the start, so the tune can follow itself.
    /// </summary>
    const string HUM = """
        a4 - d5 - f5 - e5 d5 | d5 - - c5 bb4 - - - | a4 - c5 - f5 - g5 f5 | e5 - - d5 c5 - - - |
        a4 - d5 - f5 - a5 g5 | f5 - - d5 f5 - - - | g5 - f5 - d5 - e5 f5 | e5 - - c#5 a4 - - -
        """;
    /// <summary>
    /// For town only, whose second half has other chords than HOME. It ends on d5 over Dm, so it
    /// comes to rest where HUM leads on.
    /// </summary>
    const string HUM_HIGH = """
        a5 - d5 a5 - g5 f5 g5 | f5 - - d5 f5 - - - | a5 - c5 a5 - g5 f5 g5 | e5 - - g5 c6 - - - |
        bb5 - a5 g5 - f5 g5 a5 | a5 - - f5 d5 - - - | g5 - a5 bb5 - a5 g5 e5 | f5 - e5 - d5 - - -
        """;
    /// <summary>
    /// Four bars for the four chords of pendulum, Gm Dm Bb A; the c#5 in the last bar belongs to
    /// the A.
    /// </summary>
    const string ANSWER = """
        . . d5 d5 - c5 bb4 - | a4 - - - f4 - g4 a4 | . . d5 d5 - e5 f5 - | e5 - - - c#5 - a4 -
        """;

    public static Score Write()
    {
        // At 120 a beat is 500 milliseconds and a bar two seconds, so an EchoBeats of 0.75 comes
        // to 375 milliseconds.
        var song = new Sheet("CHRONOS", bpm: 120) { Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.42f, ReverbSeconds = 2, DuckBeats = 0.7f, Trim = 0 } };
        const string HOME = "Dm Bb F C Dm Bb Gm A";
        var clock = song.Section("clock", SectionKind.Intro, 8, 0.15f, HOME);
        var windUp = song.Section("wind up", SectionKind.Verse, 8, 0.4f, HOME);
        var ready = song.Section("ready", SectionKind.Build, 4, 0.6f, "Bb C Gm A");
        // Sixteen bars over eight chords, so the chords go round twice. HUM is eight bars long too
        // and covers half of the section.
        var dance = song.Section("dance", SectionKind.Drop, 16, 0.85f, HOME);
        var pendulum = song.Section("pendulum", SectionKind.Verse, 8, 0.5f, "Gm Dm Bb A");
        var midnight = song.Section("midnight", SectionKind.Break, 8, 0.15f, HOME);
        var again = song.Section("again", SectionKind.Build, 8, 0.7f, "Bb C Dm Dm Bb C Gm A");
        // Eight entries again, since Bb,C without a space is one entry: two chords that share the
        // seventh bar.
        var town = song.Section("town", SectionKind.Drop, 16, 1, "Dm Bb F C Gm Dm Bb,C Dm");
        var late = song.Section("late", SectionKind.Outro, 8, 0.2f, HOME);

        // Tick strikes on beats 1 and 3, tock on 2 and 4 from the other side, together once every
        // half second. Give both the same sections, or the clock limps.
        song.Part("tick", Role.Percussion, Wood, new Mix(-14, Pan: -0.25f, Reverb: 0.25f))
            .Beat("x.......x.......", clock, windUp, pendulum, midnight, late);
        song.Part("tock", Role.Percussion, Rim, new Mix(-16, Pan: 0.25f, Reverb: 0.25f))
            .Beat("....x.......x...", clock, windUp, pendulum, midnight, late);

        song.Part("kick", Role.Kick, DeepKick, new Mix(-3))
            .Beat("x.......x.......", windUp)
            .Beat("x...x...x...x...", ready, dance, again, town)
            .Beat("x.....x...x.....", pendulum)
            .Fill("x.x.x.x.xxxx....", ready).Fill("x...x...x.x.....", again).Rest(1, ready, again);
        song.Part("clap", Role.Snare, Clap, new Mix(-4, Reverb: 0.22f))
            .Beat("....x.......x...", dance, town)
            .Beat("........x.......", pendulum)
            .Fill("....x..x....x.xx", dance, pendulum);
        // One bar of pattern for each bar of the build, four for ready and eight for again. In
        // again the hits grow from 2 a bar to 12, and the last beat is left empty before the drop.
        song.Part("roll", Role.Snare, TightSnare, new Mix(-9, Reverb: 0.15f))
            .Beat("....o.......o...|....o.......o...|o...o...o...o...|o.o.o.o.xxxxX...", ready)
            .Beat("....o.......o...|....o.......o...|....o.......o...|....o...o...o.o.|o...o...o...o...|o...o...o...o...|o.o.o.o.o.o.o.o.|xxxxxxxxXXXX....", again);
        song.Part("hat", Role.Hat, Hat, new Mix(-10, Pan: 0.15f))
            .Beat("..x...x...x...x.", windUp, pendulum)
            .Beat("x,o,x,o,x,o,x,oo", dance, town, again);
        song.Part("open hat", Role.Hat, OpenHat, new Mix(-9, Pan: -0.1f, Reverb: 0.1f)).Beat("..x...x...x...x.", dance, town);
        song.Part("crash", Role.Percussion, Crash, new Mix(-11, Reverb: 0.3f)).Hit(0, dance, pendulum, town, late);
        song.Part("boom", Role.Effect, Boom, new Mix(-8, Reverb: 0.2f)).Hit(0, dance, midnight, town, late);
        // At 120 beats a minute, 15 beats last 7.5 seconds, the length given to Riser. A new tempo
        // breaks that match.
        song.Part("riser", Role.Effect, Riser(7.5f), new Mix(-15, Reverb: 0.3f)).Into(15, ready, again);

        song.Part("bass", Role.Bass, RoundBass, new Mix(-6, Duck: 0.75f))
            .Figure("1-......1-....5.", windUp);
        song.Part("low bass", Role.Bass, RoundBass, new Mix(-5, Duck: 0.8f))
            .Figure("1.11.11.1.11.181", dance, town)
            .Figure("1--...1-..5-..8.", pendulum)
            .Figure("1-1-1-1-1-1-1-1-", ready, again).Rest(1, ready, again);

        // The one part that plays in all nine sections. The filter ends clock at 2500, where the
        // ride for windUp begins, so there is no jump between them; keep such ends equal.
        song.Part("pad", Role.Pad, WarmPad, new Mix(-20, Reverb: 0.4f, Duck: 0.5f))
            .Chords("x-------", clock, windUp, ready, dance, pendulum, midnight, again, town, late)
            .Ride(Knob.LowPass, 500, 2500, clock).Ride(Knob.LowPass, 2500, 20000, windUp, ready).Ride(Knob.LowPass, 700, 20000, midnight, again).Ride(Knob.LowPass, 20000, 400, late);
        song.Part("stabs", Role.Chords, Stab, new Mix(-16, Reverb: 0.2f, Echo: 0.12f, Duck: 0.6f))
            .Chords("x--x--x-", dance, town).Chords("..x...x.", pendulum)
            .Chords("x.x.x.x.", ready, again).Ride(Knob.LowPass, 400, 20000, ready, again);
        song.Part("arp", Role.Arp, Pluck, new Mix(-17, Pan: 0.2f, Reverb: 0.2f, Echo: 0.35f, Duck: 0.4f))
            .Figure("1358531813585380", windUp, dance, again, town)
            .Ride(Knob.LowPass, 600, 8000, windUp, again);

        // The tune is handed from part to part: the music box has the quiet sections, the hum
        // takes windUp and pendulum, and the lead the two drops. No two of them share a section.
        song.Part("music box", Role.Lead, MusicBox, new Mix(-11, Reverb: 0.45f, Echo: 0.25f))
            .Line(HUM, clock, midnight, late);
        song.Part("hum", Role.Lead, SingingLead, new Mix(-10, Reverb: 0.25f, Echo: 0.25f)).Line(HUM, windUp).Line(ANSWER, pendulum);
        song.Part("lead", Role.Lead, SuperSaw, new Mix(-9, Reverb: 0.22f, Echo: 0.2f, Duck: 0.35f)).Line(HUM, dance).Line(HUM_HIGH, town);
        return song.Score();
    }
}
