/*
 * Five ready-made styles, mostly with kicks off the straight four, as plain data for Composer.
 * Each is built once and shared by all who read it, so a change to one of its arrays would reach
 * every later song. The order inside some lists matters: Composer takes entry 0 of HatCalm for
 * builds and some intros, entry 0 of BassCalm for outros and deep breaks, and entry 0 of SnareFull
 * to decide how a drop changes pace. None sets Beats, so the patterns are written for four beats.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>Music whose beat stumbles on purpose.</summary>
public static partial class Styles
{
    /// <summary>
    /// Drums = 1 inside the braces sets the decibels of the style, not this field of the same name;
    /// it lifts the kick from -1.5 to -0.5. The first full snare hits on step 5, so a drop that
    /// changes pace falls to half time.
    /// </summary>
    public static readonly Style Drums = new()
    {
        Pump = 0.6f, Drums = 1, Room = new() { EchoBeats = 1.5f, EchoFeedback = 0.35f, ReverbSeconds = 1.6f, DuckBeats = 0.6f },
        Kick = PunchKick, KickFull = ["x.........x.....", "x.x.......x.....", "x..x......x....."], KickCalm = ["x.........x.....", "x..............."],
        Snares = [TightSnare, Snare], SnareFull = ["....x..o.o..x..o", "....x.......x...", "....x..o....x.o."],
        SnareCalm = ["....x.......x...", "........x......."],
        Fills = ["....x..ox.x.xxxx", "....xx.x.xx.xxxx", "..x.x..xx..xx.xx"],
        HatFull = ["xoxoxoxoxoxoxoxo", "x.o.x.oox.o.x.oo"], HatCalm = ["x.o.x.o.x.o.x.o."],
        Ticks = [RideBell, Rim, Shaker], TickBeats = ["x...x...x...x...", "..x..x....x..x.."],
        Basses = [ReeseBass, GrowlBass], BassFull = ["1-----1---5---8-", "1--1--1-----8---", "1---1-1---1-5-8-"], BassCalm = ["1-------", "1-----5-"],
        Chords = [Stab, Tine], ChordFull = ["x..x..x...x.....", "x-----x---------"], ChordCalm = ["x-------", "..x---x-"],
        Arps = [Pluck, Bell, ChipChord], ArpFigures = ["1585358013585358", "1.5.8.0.8.5.3.5."],
    };

    /// <summary>
    /// The only full snare begins with "........x", so a drop that changes pace goes to four kicks
    /// here. The first full hat is two bars long, split by "|"; a bass figure written that way
    /// would lose its second bar in walk.
    /// </summary>
    public static readonly Style HalfTime = new()
    {
        Pump = 0.35f, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.45f, ReverbSeconds = 2.2f, DuckBeats = 0.5f },
        Kick = LongKick, KickFull = ["x.....x...x.....", "x..x......x..x..", "x......x..x....."], KickCalm = ["x.........x.....", "x..............."],
        Snares = [Clap, Snap, Snare], SnareFull = ["........x......."], SnareCalm = ["........x......."],
        Fills = ["........x.xxxxxx", "........x..x.x.x"],
        HatFull = ["x.x.x.x.x.xxx.x.|x.x.xxxxx.x.xoxo", "xox.xox.xxxxxox.", "x.xxx.x.x.x.xxxx"], HatCalm = ["x...x...x...x...", "x.x.x.x.x.x.x.x."],
        Ticks = [Rim, Wood, Snap], TickBeats = ["..x..x.......x..", "...x.......x..x."],
        Basses = [SubBass, GrowlBass], BassFull = ["1-----1---5-----", "1--1------1--8--"], BassCalm = ["1-------", "1---------5-----"],
        Chords = [Tine, Stab, Choir], ChordFull = ["x-------", "x--x----"], ChordCalm = ["x-------"],
        Pads = [Choir, WarmPad, GlassPad], Arps = [Bell, MusicBox, Pluck], ArpFigures = ["8.5.3.5.", "1..5..8.0..8..5.", "8.0.8.5.3.5.8..."],
    };

    /// <summary>
    /// Full and calm snares are the same pattern, so verse and drop differ by kick, hat and bass.
    /// Like HalfTime it doubles its pace when a drop changes step. Keep the eight leading dots of
    /// the snare, or otherStep will choose the slow pair instead.
    /// </summary>
    public static readonly Style Heavy = new()
    {
        Pump = 0.45f, Drums = 1.5f, Room = new() { EchoBeats = 0.75f, ReverbSeconds = 1.8f, DuckBeats = 0.4f },
        Kick = PunchKick, KickFull = ["x.....x.........", "x..x..........x.", "x.........x....."], KickCalm = ["x...............", "x.........x....."],
        Snares = [BigSnare], SnareFull = ["........x......."], SnareCalm = ["........x......."], Fills = ["........x.x.xxxx", "x..x..x.x.xxxxxx"],
        HatFull = ["x.x.x.x.x.x.x.x.", "..x...x...x.x.x."], HatCalm = ["..x...x...x...x."],
        Ticks = [Anvil, Rim], TickBeats = ["......x.........", "x.......x..x...."],
        Basses = [GrowlBass], BassFull = ["1--11-8-1---5-8-", "1-1-11--8-5-1---", "1---1-8-1-11..5-"], BassCalm = ["1-------", "1-----1-"],
        Chords = [Stab, Brass], ChordFull = ["x..x..x.........", "x-------"], ChordCalm = ["x-------"],
        Pads = [Choir, Strings], Arps = [ThinLead, Pluck], ArpFigures = ["1.5.8.5.3.5.8.0.", "1515858013135858"],
    };

    /// <summary>
    /// Swing works over whole beats here, not the usual half. The full basses have 8 steps, so walk
    /// swaps only the last two: "1.3.5.7." with "8." ends as "1.3.5.8.". Hat puts the ride in place
    /// of the closed hat, but the "open hat" part keeps its own patch.
    /// </summary>
    public static readonly Style Swing = new()
    {
        Swing = 0.3f, SwingBeats = 1, Rich = true, Pump = 0.3f, Room = new() { EchoBeats = 1, EchoFeedback = 0.2f, ReverbSeconds = 1.1f, DuckBeats = 0.4f },
        Kick = PunchKick, KickFull = ["x...x...x...x...", "x...x...x...x.x."], KickCalm = ["x.......x......."],
        Snares = [Snare, Clap], SnareFull = ["....x.......x...", "....x.....o.x..."], SnareCalm = ["....o.......o..."],
        Fills = ["....x...x.x.x.x.", "....x.x.x.x.xxxx"],
        Hat = RideBell, HatFull = ["x...x.x.x...x.x."], HatCalm = ["x...x.x.x...x.x."],
        Ticks = [Wood, Cowbell, Snap], TickBeats = ["..x...x...x...x.", "x.....x...x....."],
        Basses = [FingerBass], BassFull = ["1.3.5.7.", "1.5.8.5.", "1.3.5.3."], BassCalm = ["1...5...", "1...3..."],
        Chords = [Piano, Guitar, Organ], ChordFull = ["..x...x.", "..x..xx.", "x..x..x."], ChordCalm = ["..x...x."],
        Pads = [Strings], Arps = [Marimba, Piano], ArpFigures = ["8.5.3.5.", "8.0.5.8."],
        Seconds = [Brass, Strings],
    };

    /// <summary>
    /// SwingBeats stays at 0.5, unlike in Swing. The first calm bass also plays in outros and deep
    /// breaks, so swapping the two entries would put a single held note there.
    /// </summary>
    public static readonly Style Groove = new()
    {
        Rich = true, Swing = 0.12f, Pump = 0.35f, Drums = 0.5f, Room = new() { EchoBeats = 0.75f, ReverbSeconds = 1.4f, DuckBeats = 0.4f },
        Kick = PunchKick, KickFull = ["x..x..x...x.....", "x.x.....x.x..x..", "x......x..x..x.."], KickCalm = ["x.....x...x....."],
        Snares = [Snare, TightSnare], SnareFull = ["....x..o.o..x..o", "....x..o....x..."], SnareCalm = ["....x.......x..."],
        HatFull = ["x.xox.xox.xox.xo", "xoxxxoxoxoxxxoxo"], HatCalm = ["x.o.x.o.x.o.x.o."],
        Ticks = [Conga, Cowbell, Shaker], TickBeats = ["..x..xx...x..xx.", "x..x..x...x..x.."],
        Basses = [FingerBass, PluckBass], BassFull = ["1..1..8.5.7.8...", "1.1...78..1.5.7.", "1..8..1...5.7.1."], BassCalm = ["1.....1...5.....", "1-------"],
        Chords = [Tine, Organ, Guitar], ChordFull = ["..x..x....x..x..", "x..x....x..x...."], ChordCalm = ["x-------", "..x-..x-"],
        Arps = [Marimba, Pluck], ArpFigures = ["8..5..3.8..0..5.", "1.5.8...0.8.5..."],
    };
}
