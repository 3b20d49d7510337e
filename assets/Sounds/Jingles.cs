/*
 * Writes short pieces of music as scores, where the other sound tables mix noises. Each method
 * here goes the same way: a Sheet sets tempo and metre, a Section sets bars and chords, Parts add
 * patterns to that section, and Score hands over the result. The section has to exist before the
 * parts, since each pattern is given the section it belongs to. Snap and Boom come from Band or
 * Kit here, not from the methods of those names in Noises, which is not imported.
 */
using static Qvx.Assets.Band;
using static Qvx.Assets.Kit;

namespace Qvx.Assets;

/// <summary>Sounds that are small pieces of music, on a grid of beats.</summary>
static class Jingles
{
    /// <summary>
    /// The table holds functions, so nothing is composed until an entry is called, and each call to
    /// a method of this class starts from a fresh Sheet. The two portal endings need a lambda
    /// because portalEnd takes arguments; their name stands twice, once as the key and once for the
    /// Sheet, and both must stay the same.
    /// </summary>
    public static readonly (string Name, Func<Score> Write)[] ALL =
    [
        ("MUSIC_DIE_NOT_OVER", Lament.Stinger),
        ("SFX_INTRO_LOOP", Title),
        ("SFX_BOAT_INTRO", Boat),
        ("SFX_YUB_VOLCANO_MUSIC_BRIDGE_TO_BOOMBASS", Bridge),
        ("SFX_YUB_VOLCANO_ZOLEM_MUSIC_PLANT_PANIC", PlantPanic),
        ("SFX_YUB_INDUSTRY_PART3_HAPPY_TIME_LOOP", HappyTime),
        ("SFX_MUSIC_PORTAL_LOOP", PortalLoop),
        ("SFX_MUSIC_PORTAL_END_1", () => portalEnd("SFX_MUSIC_PORTAL_END_1", "C#m")),
        ("SFX_MUSIC_PORTAL_END_2", () => portalEnd("SFX_MUSIC_PORTAL_END_2", "F#")),
    ];

    /// <summary>The theme waits behind the door: its beat, its bass, and the first two of its three notes.</summary>
    static Score Title()
    {
        // it starts 26 steps before the first letter falls
        var song = new Sheet("SFX_INTRO_LOOP", Theme.BPM) { Loops = true, OffsetMs = 26 * 1000 / 60f };
        // One chord for each of the 4 bars. The bass follows them by degree, but the melody below
        // names fixed pitches, so new chords here need new notes there.
        var all = song.Section("knock", SectionKind.Intro, 4, 0.5f, "F G Em Am");
        song.Part("kick", Role.Kick, DeepKick, new Mix(-3)).Beat("x...x...x...x...", all);
        song.Part("snap", Role.Snare, Snap, new Mix(-8, Reverb: 0.3f)).Beat("....x.......x...", all);
        song.Part("shaker", Role.Hat, Shaker, new Mix(-13, Pan: -0.3f)).Beat("xo,oxo,oxo,oxo,o", all);
        song.Part("bass", Role.Bass, PluckBass, new Mix(-6, Duck: 0.5f)).Figure("1..1..1...1.5.8.", all);
        // Each bar plays two notes and then rests for six of its eight places. The pair is the
        // third and fifth of the bar's chord: a4 c5 over F, b4 d5 over G, g4 b4 over Em, c5 e5
        // over Am.
        song.Part("notes", Role.Lead, Pluck, new Mix(-9, Reverb: 0.3f, Echo: 0.35f)).Line(
            "a4 c5 . . . . . . | b4 d5 . . . . . . | g4 b4 . . . . . . | c5 e5 . . . . . .", all);
        return song.Score();
    }

    /// <summary>A ship is ready: four bars for horns and a drum.</summary>
    static Score Boat()
    {
        // Eight bars of three beats make 24 beats, about 7.74 seconds at 186.
        var song = new Sheet("SFX_BOAT_INTRO", 186, beatsPerBar: 3);
        var all = song.Section("ahoy", SectionKind.Drop, 8, 1, "Dm Dm Bb C Dm Bb C Dm");
        // Six places fill a bar of three beats, so each is half a beat. The bar line makes this a
        // pattern of two bars, which goes round four times in the section.
        song.Part("drum", Role.Kick, DeepKick, new Mix(-3)).Beat("x.....|x..x..", all);
        song.Part("snare", Role.Snare, Snare, new Mix(-8, Reverb: 0.2f)).Beat("..x.x.", all);
        song.Part("bass", Role.Bass, FingerBass, new Mix(-5)).Figure("1.5.5.", all);
        song.Part("squeezebox", Role.Chords, Organ, new Mix(-13, Reverb: 0.2f)).Chords("..x.x.", all);
        song.Part("horns", Role.Lead, Brass, new Mix(-7, Reverb: 0.25f)).Line(
            "d4 f4 a4 | d5 - a4 | bb4 - d5 | c5 - - | a4 d5 f5 | d5 - f5 | g5 e5 c5 | d5 - -", all);
        return song.Score();
    }

    /// <summary>Lanterns go on one after the other until the music of the mountain begins, 11.484 seconds later.</summary>
    static Score Bridge()
    {
        // The tempo is worked out from the time to fill: 6 bars of 4 beats are 24 beats, and 24 *
        // 60000 / 11484 gives about 125.4 beats a minute. The 24 has to follow if the number of
        // bars changes, or the next music no longer meets the end. The tail of 1.5 seconds lets
        // the bells ring on past that point.
        var song = new Sheet("SFX_YUB_VOLCANO_MUSIC_BRIDGE_TO_BOOMBASS", 24 * 60000 / 11484f) { TailMs = 1500 };
        var lamps = song.Section("lanterns", SectionKind.Build, 6, 0.6f, "Cm Ab Fm Cm Ab G");
        song.Part("lanterns", Role.Lead, Bell, new Mix(-9, Reverb: 0.4f, Echo: 0.3f)).Line(
            "c5 - - - eb5 - - - | c5 - - - ab4 - - - | f5 - - - ab5 - - - | g5 - - - eb5 - c5 - | ab5 - g5 - eb5 - c5 - | b4 - d5 - g5 - b5 -",
            lamps);
        // The low-pass rides from 400 to 20000 over the section, so the held chords begin dull and
        // open up as the lanterns go on.
        song.Part("pad", Role.Pad, Choir, new Mix(-15, Reverb: 0.5f)).Chords("x-------", lamps).Ride(Knob.LowPass, 400, 20000, lamps);
        song.Part("bass", Role.Bass, SubBass, new Mix(-6)).Figure("1-------", lamps);
        // Three bars without a kick, then 2, 4 and 8 strokes to a bar. The last beat of the sixth
        // bar stays empty, a short gap before the next music.
        song.Part("kick", Role.Kick, LongKick, new Mix(-4)).Beat(
            "................|................|................|x.......x.......|x...x...x...x...|x.x.x.x.xxxx....", lamps);
        song.Part("riser", Role.Effect, Riser(3.6f), new Mix(-14, Reverb: 0.2f)).Into(8, lamps);
        return song.Score();
    }

    /// <summary>
    /// A chase of eight bars at 168, about 11.4 seconds, that plays once. Cm and Db push against
    /// each other, a semitone apart, until two bars of G.
    /// </summary>
    static Score PlantPanic()
    {
        var song = new Sheet("SFX_YUB_VOLCANO_ZOLEM_MUSIC_PLANT_PANIC", 168);
        var run = song.Section("run", SectionKind.Drop, 8, 0.9f, "Cm Db Cm Db Cm Db G G");
        song.Part("drum", Role.Kick, PunchKick, new Mix(-4)).Beat("x...x...x...x...", run);
        song.Part("snare", Role.Snare, TightSnare, new Mix(-8)).Beat("..x...x...x...xx", run);
        song.Part("bass", Role.Bass, FingerBass, new Mix(-5)).Figure("1.5.1.5.", run);
        song.Part("strings", Role.Chords, ShortStrings, new Mix(-11, Reverb: 0.25f)).Chords("x.xxx.xxx.xxx.xx", run);
        // Eight notes to a bar and eight bars, to match the section. The string is joined from two
        // pieces, and the bar line at the end of the first keeps bars four and five apart.
        song.Part("feet", Role.Lead, Marimba, new Mix(-8, Reverb: 0.2f)).Line(
            "c5 eb5 d5 c5 b4 c5 d5 eb5 | db5 f5 eb5 db5 c5 db5 eb5 f5 | g5 f5 eb5 d5 c5 d5 eb5 f5 | ab5 f5 db5 f5 ab5 - . . | "
            + "c6 b5 c6 g5 eb5 g5 c6 - | db6 c6 db6 ab5 f5 ab5 db6 - | b5 d6 b5 g5 f5 d5 b4 g4 | g5 - - - . . . .",
            run);
        return song.Score();
    }

    /// <summary>
    /// A cheerful loop of eight bars at 132, about 14.5 seconds. It closes on G, which leads back
    /// to the C of the first bar.
    /// </summary>
    static Score HappyTime()
    {
        var song = new Sheet("SFX_YUB_INDUSTRY_PART3_HAPPY_TIME_LOOP", 132) { Loops = true };
        var all = song.Section("happy", SectionKind.Verse, 8, 0.7f, "C Am F G C Em F G");
        song.Part("kick", Role.Kick, SoftKick, new Mix(-2)).Beat("x...x...x...x...", all);
        song.Part("claps", Role.Snare, Clap, new Mix(-7, Reverb: 0.2f)).Beat("....x.......x...", all);
        song.Part("bass", Role.Bass, PluckBass, new Mix(-6)).Figure("1...5...1...5...", all);
        song.Part("ukulele", Role.Chords, Harp, new Mix(-10, Pan: -0.2f)).Chords("x.xx.xx.", all);
        // The tune names fixed pitches for the eight chords above, so the two have to be changed
        // together. Its last two places are rests, a breath before the loop comes round.
        song.Part("whistle", Role.Lead, Whistle, new Mix(-8, Reverb: 0.25f)).Line(
            "g4 c5 e5 - d5 c5 e5 - | c5 - a4 - - - . . | f4 a4 c5 - d5 c5 a4 - | b4 - g4 - - - . . | "
            + "g4 c5 e5 - g5 e5 c5 - | b4 - e5 - - - d5 c5 | a4 c5 f5 - e5 d5 c5 - | d5 - b4 - g4 - . .",
            all);
        return song.Score();
    }

    /// <summary>
    /// The waiting music of the portal: eight slow bars, about 21.3 seconds. The C# at the end
    /// pulls back to the F#m at the start, so the seam of the loop sounds like a cadence.
    /// </summary>
    static Score PortalLoop()
    {
        // At 90 beats a minute an echo of 1.5 beats comes back after exactly one second; another
        // tempo changes that time too.
        var song = new Sheet("SFX_MUSIC_PORTAL_LOOP", 90) { Loops = true, Room = new() { ReverbSeconds = 3.5f, EchoBeats = 1.5f, EchoFeedback = 0.5f } };
        var all = song.Section("portal", SectionKind.Break, 8, 0.4f, "F#m D F#m D Bm D C#m C#");
        song.Part("pad", Role.Pad, Choir, new Mix(-11, Reverb: 0.6f)).Chords("x-------", all);
        song.Part("bass", Role.Bass, SubBass, new Mix(-6)).Figure("1-------", all);
        song.Part("pulse", Role.Kick, SoftKick, new Mix(-4)).Beat("x..o............", all);
        // The bells strike on places 1, 4 and 7 of eight, a lilt of 3 + 3 + 2 over the still pad.
        song.Part("bells", Role.Arp, Bell, new Mix(-12, Reverb: 0.5f, Echo: 0.4f)).Figure("8..5..0.", all);
        return song.Score();
    }

    /// <summary>
    /// Closes the portal music on a single chord, held for two bars. It keeps the loop's tempo of
    /// 90; C#m is a chord of the loop, and F# is its home chord turned to major.
    /// </summary>
    static Score portalEnd(string name, string chord)
    {
        // Two bars at 90 last 5.33 seconds. The tail of 4000 ms equals the 4 seconds of reverb, so
        // the room can die away before the sound is cut; lengthen both together.
        var song = new Sheet(name, 90) { TailMs = 4000, Room = new() { ReverbSeconds = 4 } };
        var end = song.Section("end", SectionKind.Outro, 2, 0.8f, chord);
        song.Part("choir", Role.Pad, Choir, new Mix(-9, Reverb: 0.6f)).Chords("x-------", end);
        song.Part("strings", Role.Pad, Strings, new Mix(-11, Reverb: 0.5f)).Chords("x-------", end);
        song.Part("boom", Role.Kick, Boom, new Mix(-5, Reverb: 0.3f)).Hit(0, end);
        song.Part("bells", Role.Arp, Bell, new Mix(-11, Reverb: 0.5f, Echo: 0.4f)).Figure("1.3.5.8.|0.8.5.3.", end);
        return song.Score();
    }
}
