/*
 * Holds six ready-made Style objects, each pairing instruments from Band and Kit with the rhythms
 * and figures they play, written as strings of signs. Kick, snare, hat, bass and chords carry a
 * Full and a Calm set of patterns, so a busy and a quiet passage can share their instruments. A
 * Brief names its style as its second argument, as BandSongs does with Rock and Hall. The fields
 * are readonly, but the objects behind them are shared: an edit here reaches each song in that
 * style, and a property left out keeps the default of Style.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>Music that paints a place: machines, halls, nights, toys.</summary>
public static partial class Styles
{
    /// <summary>
    /// The shortest reverb of the six, 0.8 seconds, keeps quick bass figures such as
    /// 1181118155815558, with a note on each of sixteen signs, from blurring.
    /// </summary>
    public static readonly Style Chip = new()
    {
        Pump = 0.15f, Floor = 3, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.3f, ReverbSeconds = 0.8f, DuckBeats = 0.3f },
        Kick = ChipKick, KickFull = ["x...x...x...x...", "x..x..x.x..x....", "x.....x.x......."], KickCalm = ["x.......x......."],
        Snares = [ChipSnare], SnareFull = ["....x.......x...", "....x..x....x.x."], SnareCalm = ["....x.......x..."],
        Hat = ChipHat, HatFull = ["x.x.x.x.x.x.x.x.", "xoxoxoxoxoxoxoxo"], HatCalm = ["..x...x...x...x."],
        Ticks = [Wood, ChipHat], TickBeats = ["x..x..x.x..x..x.", "..xx..xx..xx..xx"],
        Basses = [ChipBass, PluckBass], BassFull = ["1.8.1.8.1.8.5.8.", "1.1.8.1.5.5.8.5.", "1181118155815558"],
        BassCalm = ["1...8...1...5...", "1.......1......."],
        Chords = [ChipChord], ChordFull = ["x.x.x.x.", "x..x..x."], ChordCalm = ["x..x..x.", "x-------"],
        Pads = [GlassPad], Arps = [ThinLead, ChipChord], ArpFigures = ["1358135813581358", "1535853518535835"],
        Seconds = [ThinLead],
    };

    /// <summary>
    /// Pump is 0, so here the long reverb stands without the pumping that the other five ask for.
    /// The first ChordFull is x.xx four times over: a stroke, a gap and two quick strokes in each
    /// beat, while the hat marks just the four beats.
    /// </summary>
    public static readonly Style Hall = new()
    {
        Pump = 0, Room = new() { EchoBeats = 1, EchoFeedback = 0.15f, ReverbSeconds = 3.2f },
        Kick = SoftKick, KickFull = ["x.....x.x.......", "x...x...x.x.x..."], KickCalm = ["x...............", "x.......x......."],
        Snares = [Snare, BigSnare], SnareFull = ["..x.x...x.x.x.xx", "....x.......x..x"], SnareCalm = ["........x.......", "............x.xx"],
        Hat = Shaker, HatFull = ["x...x...x...x..."], HatCalm = ["x.......x......."],
        Ticks = [Tom, Anvil], TickBeats = ["x...............", "x.....x.....x..."],
        Basses = [RoundBass, ReeseBass], BassFull = ["1-1-1-1-", "1---1-5-"], BassCalm = ["1-------"],
        Chords = [ShortStrings, Brass], ChordFull = ["x.xxx.xxx.xxx.xx", "x..x..x.x..x..x."], ChordCalm = ["x-------", "x.x.x.x."],
        Pads = [Strings, Choir], Arps = [ShortStrings, Harp], ArpFigures = ["1535853518535835", "1.5.8.5.3.5.8.0."],
        Seconds = [Choir, Strings],
    };

    /// <summary>
    /// HatFull and HatCalm are given but no Hat, so the default hat of Style plays them. Anvil
    /// stands twice among the three Ticks, which gives it two places against one for Cowbell.
    /// </summary>
    public static readonly Style Factory = new()
    {
        Pump = 0.5f, Drums = 1.5f, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.4f, ReverbSeconds = 1.9f, DuckBeats = 0.4f },
        Kick = HardKick, KickFull = ["x...x...x...x...", "x...x..xx...x..."], KickCalm = ["x.......x......."],
        Snares = [BigSnare, TightSnare], SnareFull = ["....x.......x...", "....x.......x..x"], SnareCalm = ["............x..."],
        HatFull = ["..x...x...x...x.", "x.xxx.xxx.xxx.xx"], HatCalm = ["..x...x...x...x."],
        Ticks = [Anvil, Anvil, Cowbell], TickBeats = ["..x..x......x...", "x.....x....x....", "......x.....x..."],
        Basses = [AcidBass, GrowlBass, ReeseBass], BassFull = ["1.11.1.11.11.185", "11.11.11.11.1181", "1.1.1.1.1.1.5.8."],
        BassCalm = ["1.....1.........", "1-------"],
        Chords = [Stab, Brass], ChordFull = ["x..x............", "x.....x........."], ChordCalm = ["x-------"],
        Pads = [Choir, WarmPad], Arps = [ThinLead, Pluck], ArpFigures = ["1.1.8.1.5.1.3.1.", "1513151815131510"],
    };

    /// <summary>
    /// Calm isn't thinner throughout: the hat strikes eight times in HatCalm but four in HatFull,
    /// and ChordFull is one held chord where ChordCalm may strike twice. The drive of a full bar
    /// comes from kick and bass, such as 11111111.
    /// </summary>
    public static readonly Style Rock = new()
    {
        Guitars = true, Pump = 0.1f, Drums = 1, Room = new() { EchoBeats = 0.75f, EchoFeedback = 0.2f, ReverbSeconds = 1.3f, DuckBeats = 0.3f },
        Kick = PunchKick, KickFull = ["x.x...x.x.x.....", "x.....x.x.x.....", "x...x...x...x..."], KickCalm = ["x.......x......."],
        Snares = [Snare], SnareFull = ["....x.......x...", "....x.......x.x."], SnareCalm = ["....x.......x..."],
        Fills = ["....x.x.xxx.xxxx", "....xx..xx.xx.xx"],
        Hat = OpenHat, HatFull = ["x...x...x...x..."], HatCalm = ["x.o.x.o.x.o.x.o."],
        Ticks = [Cowbell, Shaker], TickBeats = ["x...x...x...x...", "xoxoxoxoxoxoxoxo"],
        Basses = [FingerBass], BassFull = ["11111111", "1.1-1.1-1.1-1.11"], BassCalm = ["1.......1.......", "1-------"],
        Chords = [Organ, Piano], ChordFull = ["x-------"], ChordCalm = ["x--x----", "x-------"],
        Arps = [Guitar, Harp], ArpFigures = ["1.5.8.0.8.5.3.5.", "1358.53."],
    };

    /// <summary>
    /// Fills repeats the one SnareFull pattern, so a fill brings no roll into the quiet. The arp
    /// figures have 8, 12 and 16 signs, which is two, three or four to a beat in a bar of four.
    /// </summary>
    public static readonly Style Night = new()
    {
        Rich = true, Pump = 0.25f, Room = new() { EchoBeats = 1.5f, EchoFeedback = 0.5f, ReverbSeconds = 3.8f, DuckBeats = 0.8f },
        Kick = SoftKick, KickFull = ["x.........x.....", "x.......x......."], KickCalm = ["x...............", "x..o............"],
        Snares = [Snap, Brush, Rim], SnareFull = ["........x......."], SnareCalm = ["........o......."], Fills = ["........x......."],
        Hat = Shaker, HatFull = ["x.o.x.o.x.o.x.o."], HatCalm = ["x...o...x...o..."],
        Ticks = [Wood, Rim], TickBeats = ["x.....x.........", "....x.......x..."],
        Basses = [SubBass], BassFull = ["1-----5-", "1-------"], BassCalm = ["1-------"],
        Chords = [Tine, GlassPad], ChordFull = ["x-------", "x---x---"], ChordCalm = ["x-------"],
        Pads = [WarmPad, GlassPad, Choir], Arps = [Harp, Bell, MusicBox], ArpFigures = ["1.5.8.0.", "1..5..8..0..", "8.5.3...0.8.5..."],
        Seconds = [GlassPad, Strings],
    };

    /// <summary>
    /// With three beats a bar, patterns have 6 signs, two a beat, or 12, four a beat; the sixteen
    /// signs of other styles wouldn't divide by three. Kick and bass take the first beat, snare and
    /// chords the second and third (..x.x.). The fill ..x.xxxxxxxx runs through the last two beats.
    /// </summary>
    public static readonly Style Waltz = new()
    {
        Beats = 3, Pump = 0.2f, Room = new() { EchoBeats = 1, EchoFeedback = 0.25f, ReverbSeconds = 2, DuckBeats = 0.4f },
        Kick = DeepKick, KickFull = ["x.....", "x....x"], KickCalm = ["x....."],
        Snares = [Clap, Rim], SnareFull = ["..x.x.", "..x.xo"], SnareCalm = ["..o.o."], Fills = ["..x.xxxxxxxx"],
        Hat = Hat, HatFull = ["xoxoxo", "x.xox."], HatCalm = ["x.o.o."],
        Ticks = [Anvil, Wood], TickBeats = ["x..x..", "x.x.x."],
        Basses = [PluckBass, FingerBass], BassFull = ["1.5.5.", "1..5.8"], BassCalm = ["1.....", "1--5--"],
        Chords = [ShortStrings, Piano], ChordFull = ["..x.x.", "..xxx."], ChordCalm = ["..x.x."],
        Pads = [Strings], Arps = [MusicBox, Marimba], ArpFigures = ["158058", "8.5.3.", "150585"],
        Seconds = [MusicBox, Strings],
    };
}
