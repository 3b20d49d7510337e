/*
 * Six ready-made styles for Composer, most of them built on a kick on each beat. They belong to
 * the same class as the broken styles, so names must differ across both, and a style named like a
 * patch of Band or Kit would hide that patch in here. Composer draws patches and patterns from the
 * lists, which lets one style yield many songs. Lists with a single entry fix that choice.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>Straight music for the feet: four kicks a bar.</summary>
public static partial class Styles
{
    /// <summary>
    /// Must stand above the styles that use it: static fields are filled from top to bottom, and
    /// further up it would still be null, which makes the spread in House throw. Don't use it from
    /// another part of the class, since the order between parts is not defined. Techno, Disco and
    /// Party hold this very array, while a spread copies its entry.
    /// </summary>
    static readonly string[] FOUR = ["x...x...x...x..."];

    /// <summary>
    /// The first two full basses rest on steps 1, 5, 9 and 13, where the four kicks fall. walk
    /// breaks this in its fourth bar on purpose of the turn: "..11..11..11..18" with "8.5." becomes
    /// "..11..11..118.5.", which plays on step 13.
    /// </summary>
    public static readonly Style House = new()
    {
        Pump = 0.7f, Room = new() { EchoBeats = 0.75f, ReverbSeconds = 1.7f, DuckBeats = 0.65f },
        Kick = DeepKick, KickFull = [.. FOUR, "x...x...x...x..x"], KickCalm = [.. FOUR, "x.......x......."],
        Snares = [Clap], SnareFull = ["....x.......x..."], SnareCalm = ["....x.......x...", "............x..."],
        Hat = OpenHat, HatFull = ["..x...x...x...x."], HatCalm = ["..x...x...x...x.", "......x.......x."],
        Ticks = [Shaker, Conga, Rim], TickBeats = ["x.ox.ox.x.ox.oxo", "..x..x..x..x..x.", "xo,oxo,oxo,oxo,o"],
        Basses = [RoundBass, PluckBass], BassFull = ["..11..11..11..18", "..1...1...1..15.", "1.11.11.1.11.181"],
        BassCalm = ["..1...1...1...1.", "1..1..1...1.5..."],
        Chords = [Stab, Piano, Organ], ChordFull = ["x..x..x..x..x.x.", "..x..x....x..x..", "x--x--x-"], ChordCalm = ["x--x--x-", "..x...x."],
        Arps = [Pluck, Marimba], ArpFigures = ["1358531813585380", "8.5.3.5.8.5.0.5.", "1.5.8.5.3.5.8.0."],
    };

    /// <summary>
    /// Drops and verses share one kick pattern, so the contrast has to come from snare, hat and
    /// bass. Pump is 0.75, above the 0.4 minimum, so bass and floor duck alike. "11.181.115.18.11"
    /// with the turn "5.8." ends as "11.181.115.15.8.".
    /// </summary>
    public static readonly Style Techno = new()
    {
        Pump = 0.75f, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.55f, ReverbSeconds = 2.2f, DuckBeats = 0.7f }, Drums = 1,
        Kick = DeepKick, KickFull = FOUR, KickCalm = FOUR,
        Snares = [Clap, Rim], SnareFull = ["....x.......x...", "....x.......x..x"], SnareCalm = ["............x...", "...x......x....."],
        HatFull = ["x.x.x.x.x.x.x.x.", "..xo..xo..xo..xx"], HatCalm = ["..x...x...x...x."],
        Ticks = [Cowbell, Wood, Conga], TickBeats = ["...x..x...x..x..", "x..x..x..x..x.x.", "..x....x..x....."],
        Basses = [AcidBass], BassFull = ["11.181.115.18.11", "1.1181.1.1315181", "11181.1815.11.81"], BassCalm = ["1...1..1..1.....", "..1...1...1..8.."],
        Chords = [Stab], ChordFull = ["...x..x.........", "x..x..x........."], ChordCalm = ["x...............", "......x........."],
        Pads = [GlassPad, WarmPad], Arps = [ChipChord, Pluck], ArpFigures = ["1515185815151858", "13531353", "8.8.5.8.8.8.5.3."],
    };

    /// <summary>
    /// With one full kick, a second drop has no other to pick; variety comes from snare and bass.
    /// The calm hat hits the same steps as the full one, with "o" for "x", and being entry 0 it
    /// plays in builds too. The floor ducks by 0.4, the bass by 0.35.
    /// </summary>
    public static readonly Style Disco = new()
    {
        Rich = true, Pump = 0.35f, Swing = 0.08f, Room = new() { EchoBeats = 0.5f, EchoFeedback = 0.25f, ReverbSeconds = 1.2f, DuckBeats = 0.5f },
        Kick = PunchKick, KickFull = FOUR, KickCalm = ["x...x...x...x...", "x.....x.x......."],
        Snares = [Snare, Clap], SnareFull = ["....x.......x...", "....x..o....x..o"], SnareCalm = ["....x.......x..."],
        Hat = OpenHat, HatFull = ["..x...x...x...x."], HatCalm = ["..o...o...o...o."],
        Ticks = [Cowbell, Conga, Shaker], TickBeats = ["x.x.x.xxx.x.x.x.", "..xx..x...xx..x.", "xoxoxoxoxoxoxoxo"],
        Basses = [FingerBass, PluckBass], BassFull = ["1.8.1.8.1.8.5.8.", "1..81..81.8.5.7.", "1.1.8..1.5.7.8.."],
        BassCalm = ["1...1..1..5.7...", "1.......5......."],
        Chords = [Guitar, Tine, Piano], ChordFull = ["..xx..x...xx..x.", "x..x..x...x..x..", "..x..xx...x..xx."], ChordCalm = ["..x...x.", "x--x----"],
        Pads = [Strings], Arps = [Marimba, Pluck], ArpFigures = ["8.0.2...0.8.5...", "..8..0..2..0..8."],
        Seconds = [Brass, Strings],
    };

    /// <summary>
    /// Full and calm snares list the same two patterns, so a verse can sound the snare of a drop.
    /// The shaker is the hat here and is therefore left out of Ticks, where it would double itself.
    /// </summary>
    public static readonly Style Tropical = new()
    {
        Rich = true, Pump = 0.5f, Room = new() { EchoBeats = 0.75f, ReverbSeconds = 1.6f, DuckBeats = 0.5f },
        Kick = DeepKick, KickFull = ["x...x...x...x...", "x..x..x.x..x..x."], KickCalm = ["x.......x.......", "x......x..x....."],
        Snares = [Snap, Rim, Clap], SnareFull = ["...x..x....x..x.", "....x.......x..."], SnareCalm = ["...x..x....x..x.", "....x.......x..."],
        Hat = Shaker, HatFull = ["xoxoxoxoxoxoxoxo", "x.oox.oox.oox.oo"], HatCalm = ["x.o.x.o.x.o.x.o."],
        Ticks = [Conga, Wood], TickBeats = ["x..x..x...x.x...", "..x..x..x..x..xx"],
        Basses = [RoundBass, SubBass], BassFull = ["1--1--1-1--1--5-", "1-----1-5--1----"], BassCalm = ["1-------5-------", "1--1--5-"],
        Chords = [Marimba, Tine, Stab], ChordFull = ["x..x..x.x..x..x.", "..x..x..x..x..x."], ChordCalm = ["x--x--x-", "..x..x.."],
        Arps = [Marimba, Harp], ArpFigures = ["1.5.8.0.8.5.", "8..0..5..8..0.2.", "1358.53."],
        Seconds = [Harp, Marimba],
    };

    /// <summary>
    /// The closing "8888" of the first bass is heard in three bars of four: with "8.5." the last
    /// becomes "1111111111118.5.". The half-time snare among the calm ones has no say in a change
    /// of pace, as only the first full snare is tested.
    /// </summary>
    public static readonly Style Retro = new()
    {
        Pump = 0.4f, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.45f, ReverbSeconds = 2.4f, DuckBeats = 0.5f },
        Kick = PunchKick, KickFull = ["x...x...x...x...", "x.......x.x....."], KickCalm = ["x.......x......."],
        Snares = [BigSnare], SnareFull = ["....x.......x..."], SnareCalm = ["....x.......x...", "........x......."],
        Fills = ["....x.....x.xxxx", "....x...x..x..x.", "....x.......xxxx"],
        HatFull = ["x.x.x.x.x.x.x.x.", "xox.xox.xox.xoxo"], HatCalm = ["x...x...x...x..."],
        Ticks = [Cowbell, Clap], TickBeats = ["......x.......x.", "..x.....x.x....."],
        Basses = [PluckBass, RoundBass], BassFull = ["1111111111118888", "1.1.8.1.1.1.8.5.", "1181118111811585"], BassCalm = ["1.1.1.1.1.1.1.1.", "1-------"],
        Chords = [Stab, Brass], ChordFull = ["x-----x-x-------", "x--x----"], ChordCalm = ["x-------"],
        Pads = [WarmPad, Choir], Arps = [Pluck, ThinLead], ArpFigures = ["1358531813585380", "1585158515853853"],
    };

    /// <summary>
    /// The calm bass plays on steps 3, 7, 11 and 15, between the kicks and together with the hat.
    /// Moving it by a step or two would put it under the kick, where Pump at 0.7 presses it down
    /// hard.
    /// </summary>
    public static readonly Style Party = new()
    {
        Pump = 0.7f, Room = new() { EchoBeats = 0.5f, ReverbSeconds = 1.3f, DuckBeats = 0.5f }, Drums = 1,
        Kick = PunchKick, KickFull = [.. FOUR, "x...x...x..xx..."], KickCalm = FOUR,
        Snares = [Clap, Snare], SnareFull = ["....x.......x...", "..x...x...x...x."], SnareCalm = ["....x.......x..."],
        Hat = OpenHat, HatFull = ["..x...x...x...x."], HatCalm = ["..x...x...x...x."],
        Ticks = [Cowbell, Snap, Wood], TickBeats = ["x.x.xx.xx.x.xxxx", "x..x..x.x..x..x."],
        Basses = [PluckBass, RoundBass], BassFull = ["..1...1...1...1.", "..1..11...1..15."], BassCalm = ["..1...1...1...1."],
        Chords = [Piano, Stab, Organ], ChordFull = ["..x...x...x...x.", "x..x..x.x..x..x."], ChordCalm = ["..x...x."],
        Arps = [MusicBox, ChipChord], ArpFigures = ["1358135813583580", "8.0.8.5.8.0.2.0."],
    };
}
