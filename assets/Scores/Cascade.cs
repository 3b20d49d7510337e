/*
 * Builds one slow song of 64 bars by hand. Write opens a Sheet, declares ten sections from spring
 * to evening with their length, strength and chords, then adds parts that name the sections they
 * play in, and last asks the sheet for the Score. The strength climbs to 0.9, falls to 0.15 in the
 * mist and reaches 1 in the sea. Three eight-bar melodies are constants, so several voices can
 * share them.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>Water that takes its time: a spring, a stream, a fall, and the sea. Harp figures run down all the way while the tune stays above them.</summary>
public static class Cascade
{
    /// <summary>
    /// Eight bars for the eight chords of HOME. The fourth bar rests on e5 because its chord is
    /// Asus4, which has no third; the last bar may go on to c#5, since the chord there is a plain
    /// A.
    /// </summary>
    const string RIVER = """
        f#5 - - - e5 - d5 - | b4 - - - - - a4 b4 | d5 - - - b4 - d5 - | e5 - - - - - - - |
        f#5 - - - a5 - f#5 - | d5 - - - - - e5 f#5 | g5 - f#5 - e5 - d5 - | e5 - - - c#5 - - -
        """;
    /// <summary>
    /// Made for the chords of UNDER, so it is sung in pool and white alone; a section that changes
    /// its chords needs the other tune too.
    /// </summary>
    const string DEEP = """
        b4 - - - d5 - - - | c#5 - - - a4 - - - | d5 - - - g5 - - - | f#5 - - - - - - - |
        e5 - - - g5 - - - | f#5 - - - d5 - - - | e5 - - - b4 - d5 - | c#5 - - - - - - -
        """;
    /// <summary>
    /// Sounds together with RIVER in the sea, and so meets it or stays above it: a5 over f#5 at the
    /// start, both on e5 in the fourth bar.
    /// </summary>
    const string SURFACE = """
        a5 - - - - - f#5 - | b5 - - - a5 - f#5 - | g5 - - - - - d5 - | e5 - - - a5 - - - |
        a5 - - - d6 - a5 - | b5 - - - - - a5 f#5 | g5 - a5 - b5 - g5 - | a5 - - - - - - -
        """;

    public static Score Write()
    {
        // The tail of six seconds outlasts the reverb of 3.6, so the last notes can die away.
        var song = new Sheet("CASCADE", bpm: 84)
        {
            TailMs = 6000,
            Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.5f, ReverbSeconds = 3.6f, DuckBeats = 1 }
        };
        const string HOME = "Dmaj9 Bm7 Gmaj7 Asus4 Dmaj9 Bm7 Gmaj7 A", UNDER = "Gmaj7 F#m7 Em7 D Em7 Bm7 Gmaj7 A";
        var spring = song.Section("spring", SectionKind.Intro, 4, 0.1f, "Dmaj9 Bm7 Gmaj7 Asus4");
        var stream = song.Section("stream", SectionKind.Verse, 8, 0.3f, HOME);
        var pool = song.Section("pool", SectionKind.Verse, 8, 0.4f, UNDER);
        var rapids = song.Section("rapids", SectionKind.Build, 4, 0.6f, "Em7 F#m7 Gmaj7 A");
        var fall = song.Section("fall", SectionKind.Drop, 8, 0.8f, HOME);
        var white = song.Section("white water", SectionKind.Drop, 8, 0.9f, UNDER);
        var mist = song.Section("mist", SectionKind.Break, 8, 0.15f, HOME);
        var edge = song.Section("edge", SectionKind.Build, 4, 0.6f, "Em7 F#m7 Gmaj7 A");
        var sea = song.Section("sea", SectionKind.Drop, 8, 1, HOME);
        var evening = song.Section("evening", SectionKind.Outro, 4, 0.1f, "Dmaj9 Bm7 Gmaj7 Dmaj9");

        // The pattern for rapids and edge has four bars, as they do. Its last bar is empty after
        // the third stroke, which leaves a gap before the big kick takes over in the drop.
        song.Part("kick", Role.Kick, SoftKick, new Mix(-1, Reverb: 0.05f))
            .Beat("x...............", stream).Beat("x.........x.....", pool)
                .Beat("x.......x.......|x.......x.......|x...x...x...x...|x...x...x.......", rapids, edge).GiveWay(rapids, edge);
        song.Part("big kick", Role.Kick, DeepKick, new Mix(-3, Reverb: 0.06f)).Beat("x.........x.....|x.....x...x.....", fall, white, sea);
        song.Part("snare", Role.Snare, BigSnare, new Mix(-10, Reverb: 0.45f)).Beat("........x.......", fall, white, sea).Fill("........x...x.xx", fall, sea);
        song.Part("finger", Role.Snare, Snap, new Mix(-10, Reverb: 0.5f)).Beat("........x.......", stream, pool);
        song.Part("sand", Role.Hat, Shaker, new Mix(-10, Pan: 0.3f, Reverb: 0.2f)).Beat("o,,oo,,oo,,oo,,o", pool, fall, white, sea);
        song.Part("spray", Role.Hat, Hat, new Mix(-10, Pan: -0.25f, Reverb: 0.2f)).Beat("..x...x...x..xx.", white, sea);
        song.Part("wave", Role.Percussion, Crash, new Mix(-14, Reverb: 0.5f)).Hit(0, fall, white, mist, sea);
        // Eight beats at 84 a minute last 5.71 seconds, just enough for a breath of 5.6. Another
        // tempo needs another length.
        song.Part("pull", Role.Effect, Inhale(5.6f), new Mix(-16, Reverb: 0.4f)).Into(8, rapids, edge);
        song.Part("depth", Role.Effect, Boom, new Mix(-8, Reverb: 0.3f)).Hit(0, fall, mist, sea, evening);

        song.Part("bass", Role.Bass, SubBass, new Mix(-4, Duck: 0.5f))
            .Figure("1-------", stream, evening).Figure("1-----5-", pool, rapids, edge).Figure("1----15-", fall, white, sea)
            .GiveWay(rapids, edge);
        // The filter opens from 300 to 1200 in the spring, and the stream starts at 1200, so the
        // sound doesn't jump between them.
        song.Part("pad", Role.Pad, WarmPad, new Mix(-14, Reverb: 0.5f, Duck: 0.35f))
            .Chords("x-------", spring, stream, pool, rapids, fall, white, mist, edge, sea, evening)
            .Ride(Knob.LowPass, 300, 1200, spring).Ride(Knob.LowPass, 1200, 5000, stream, pool).Ride(Knob.LowPass, 800, 20000, rapids, edge)
                .Ride(Knob.LowPass, 900, 1600, mist).Ride(Knob.LowPass, 3000, 300, evening)
                .Ride(Knob.Volume, -7, -3, 0, rapids, edge);
        song.Part("choir", Role.Pad, Choir, new Mix(-19, Reverb: 0.6f, Duck: 0.3f)).Chords("x-------", fall, white, sea);
        song.Part("horizon", Role.Pad, Brass, new Mix(-13, Reverb: 0.5f, Duck: 0.3f), low: 50).Chords("x-------", sea);
        // Twelve signs a bar make three notes a beat, sixteen make four. Fall and sea take
        // sixteen, so the water runs faster there at the same tempo.
        song.Part("harp", Role.Arp, Harp, new Mix(-11, Pan: 0.2f, Reverb: 0.35f, Echo: 0.25f), low: 57)
            .Figure("2085313.....|0853113.....", spring, mist, evening).Figure("208531085312", stream, pool)
                .Figure("2085320853108531", fall, sea).Figure("208532085310", rapids, white, edge)
                .Ride(Knob.Volume, -6, -1, 0, rapids, edge);
        song.Part("ripples", Role.Arp, Marimba, new Mix(-17, Pan: -0.4f, Reverb: 0.4f, Echo: 0.4f)).Figure("..8..0..5..8", pool, fall, sea);

        song.Part("tune", Role.Lead, Whistle, new Mix(-9, Reverb: 0.45f, Echo: 0.25f)).Line(RIVER, stream).Line(DEEP, pool);
        // The evening has four bars and ends on Dmaj9, so RIVER can't simply be cut short: its
        // fourth bar would stay on e5. This ending turns down to a4 and comes home on d5.
        song.Part("bells", Role.Lead, Tine, new Mix(-8, Reverb: 0.5f, Echo: 0.35f)).Line(RIVER, mist)
            .Line("f#5 - - - e5 - d5 - | b4 - - - - - a4 b4 | d5 - - - b4 - a4 - | d5 - - - - - - -", evening);
        song.Part("wide tune", Role.Lead, Strings, new Mix(-5, Reverb: 0.35f, Duck: 0.2f)).Line(RIVER, fall, sea).Line(DEEP, white);
        song.Part("high tune", Role.Lead, SingingLead, new Mix(-8.5f, Reverb: 0.4f, Echo: 0.3f)).Line(RIVER, fall).Line(SURFACE, sea).Line(DEEP, 12, white);
        return song.Score();
    }
}
