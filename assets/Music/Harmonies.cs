/*
 * Gives a song its chords, pads, arpeggios, guitars and voices, then cuts gaps into it and adds
 * the effects that join sections. Each method picks sections by kind, passes them to a part with a
 * pattern or a tune, and turns knobs over the same sections. Tunes go through sing, which fits
 * them to a section's bars. All choices come from one dice whose state moves on with each draw, so
 * an added, dropped or reordered draw changes all choices after it.
 */
namespace Qvx.Assets;

/// <summary>Who sings and who accompanies. The tune has the loudest voice of its register; something moves in every section.</summary>
public sealed partial class Composer
{
    /// <summary>
    /// The signs share a bar evenly, so in four beats "x-----x-" strikes on beat 0, holds for three
    /// beats and strikes again on beat 3.
    /// </summary>
    static readonly string[] HELD = ["x-------", "x---x---", "x-xx-xx-x-x-xx-x", "x-----x-"];

    void harmonies()
    {
        Section[] builds = all(SectionKind.Build), drops = all(SectionKind.Drop), verses = all(SectionKind.Verse), ends = all(SectionKind.Outro);
        // Drawn once, before the loop, so that all drops share one starting number and all verses
        // another; the scene passed to pick is what can vary the rhythm.
        int loud = dice.Next(9), calm = dice.Next(9);
        var chords = song.Part("chords", Role.Chords, dice.Pick(style.Chords), new Mix(-15, Pan: -0.1f, Reverb: 0.2f, Echo: 0.1f, Duck: style.Pump))
            .Chords(style.Beats == 3 ? "x.x.x." : "x.x.x.x.", builds).Chords("x-------", breaks(Pause.Keys));
        foreach (var scene in scenes)
            if (scene.Kind == SectionKind.Drop) chords.Chords(pick(style.ChordFull, loud, scene), scene.Section);
            else if (scene.Kind == SectionKind.Verse) chords.Chords(pick(style.ChordCalm, calm, scene), scene.Section);
        // A knob stays where its last ride left it. The flat ride at 20000 is therefore needed:
        // without it a drop after a build would stay at the build's 7000.
        chords.Ride(Knob.LowPass, 350, 7000, builds).Ride(Knob.LowPass, 1400, 9000, verses)
            .Ride(Knob.LowPass, 20000, 20000, drops).Ride(Knob.LowPass, 6000, 6000, breaks(Pause.Keys));
        // The third number is the rest value, set for the bar before and the bar after. The volume
        // climbs from -9 to -5 and then jumps to 0, which makes the next section land.
        chords.Ride(Knob.Volume, -9, -5, 0, builds);

        // One draw serves both pad parts: "pad" takes this index and "wide" the next, so with two
        // or more patches in the list they differ. With 8 and three patches they get 2 and 0.
        var pads = dice.Next(9);
        var pad = song.Part("pad", Role.Pad, style.Pads[pads % style.Pads.Length], new Mix(-20, Reverb: 0.45f, Duck: style.Pump * 0.8f))
            .Chords("x-------", [.. intros(Opening.Fog, Opening.Voice, Opening.Riff), .. all(SectionKind.Break), .. builds, .. ends,
                .. where(scene => scene.Kind == SectionKind.Verse && scene.Round + scene.Visit > 0)])
            .Ride(Knob.LowPass, 400, 3000, all(SectionKind.Intro)).Ride(Knob.LowPass, 700, 9000, builds).Ride(Knob.LowPass, 900, 4000, verses)
            .Ride(Knob.LowPass, 1200, 5000, all(SectionKind.Break)).Ride(Knob.LowPass, 4000, 300, ends);
        pad.Ride(Knob.Volume, -7, -3, 0, builds);
        // Drops stand on wider chords that open while they last.
        song.Part("wide", Role.Pad, style.Pads[(pads + 1) % style.Pads.Length], new Mix(-17, Reverb: 0.3f, Duck: style.Pump), low: 60)
            .Chords(dice.Pick(HELD), drops).Ride(Knob.LowPass, 2500, 16000, drops);

        // Works like the pads: sections in full get the figure after the one played elsewhere,
        // wrapping at the end of the list.
        int figures = dice.Next(9);
        var arp = song.Part("arp", Role.Arp, dice.Pick(style.Arps), new Mix(-17, Pan: 0.25f, Reverb: 0.2f, Echo: 0.3f, Duck: style.Pump * 0.6f))
            .Figure(style.ArpFigures[figures % style.ArpFigures.Length], [.. intros(Opening.Fog, Opening.Clockwork), .. breaks(Pause.Radio),
                .. where(scene => scene.Kind == SectionKind.Verse && scene.Round + scene.Visit > 0), .. builds, .. ends])
            .Figure(style.ArpFigures[(figures + 1) % style.ArpFigures.Length], full)
            .Ride(Knob.LowPass, 500, 9000, all(SectionKind.Intro)).Ride(Knob.LowPass, 1500, 9000, verses).Ride(Knob.LowPass, 3000, 18000, drops)
            .Ride(Knob.LowPass, 600, 9000, builds).Ride(Knob.LowPass, 900, 900, all(SectionKind.Break)).Ride(Knob.LowPass, 6000, 300, ends);
        arp.Ride(Knob.Volume, -7, -2, 0, builds);
        if (style.Guitars) guitars(drops, builds);
    }

    /// <summary>
    /// Adds the same riff on both sides. GiveWay has to come last in the chain, because it removes
    /// notes already written: after it, a figure for the builds would fill the silence again. An
    /// 8-bar build loses its last 4 bars, a 3-bar build its last 2.
    /// </summary>
    void guitars(Section[] drops, Section[] builds)
    {
        var riff = dice.Pick(["1.1-1.1-1.1-1.11", "1-1-1-1-1-1-1-1-", "1--1--1-1--1--1-"]);
        foreach (var side in (float[])[-0.7f, 0.7f])
            song.Part("guitar", Role.Chords, Band.Guitar, new Mix(-26, Pan: side, Reverb: 0.08f, Duck: 0.2f, Drive: 0.9f), low: 40)
                .Figure(riff, drops).Figure("1---....1---....", where(scene => scene.Kind == SectionKind.Verse && scene.Visit > 0)).Figure("11111111", builds)
                .GiveWay(builds);
    }

    void melodies()
    {
        Section[] drops = all(SectionKind.Drop), verses = all(SectionKind.Verse), builds = all(SectionKind.Build);
        var lead = song.Part("lead", Role.Lead, brief.Lead, new Mix(style.Guitars ? -5 : -7, Reverb: 0.2f, Echo: 0.15f, Duck: style.Pump * 0.4f));
        sing(lead, tune, 0, full);
        if (habit == Habit.Trade)
        {
            // Four bars of rest keep both halves eight bars long. sing wraps by the number of
            // bars, so without them each voice would repeat its four bars and both would sing at
            // once.
            string[] nothing = [".", ".", ".", "."];
            sing(lead, [.. tune[..4], .. nothing], 0, fresh);
            sing(song.Part("other", Role.Lead, brief.Soft, new Mix(-6, Pan: 0.1f, Reverb: 0.25f, Echo: 0.2f, Duck: style.Pump * 0.4f)),
                [.. nothing, .. tune[4..]], 0, fresh);
        }
        else sing(lead, tune, 0, fresh);
        // The test for a following drop applies to all three kinds, not only to breaks. A 4-bar
        // build gets three resting bars and then the pick-up from the tune's last bar; a section
        // of one bar gets the pick-up alone.
        foreach (var scene in scenes.Where(scene => scene.Kind is SectionKind.Build or SectionKind.Intro or SectionKind.Break && leadsToDrop(scene.Section)))
            lead.Line(string.Join(" | ", Enumerable.Repeat(".", scene.Section.Bars - 1).Append(Tune.OnlyPickUp(tune[^1]))), scene.Lift, scene.Section);
        lead.Throw(0.5f, 0.45f, drops);

        // Without a drop to wait for, verses have the tune, and later somebody to sing it with.
        var soft = song.Part("soft", Role.Lead, brief.Soft, new Mix(-9, Reverb: 0.3f, Echo: 0.2f));
        sing(soft, verse, 0, verses);
        soft.Throw(0.5f, 0.5f, verses);
        sing(song.Part("humming", Role.Lead, dice.Pick(style.Seconds), new Mix(-17, Pan: -0.25f, Reverb: 0.4f)),
            Tune.Bars(Tune.Below(string.Join(" | ", verse), named(away))), 0, where(scene => scene.Kind == SectionKind.Verse && scene.Round + scene.Visit > 0));

        // Each case gives a voice, a shift in semitones and the bars to sing. Answer keeps bars 2,
        // 4, 6 and 8 of a tune of eight and rests in the others. Octave draws nothing from the
        // dice, so later draws depend on the case taken here.
        var (other, shift, bars) = company switch
        {
            Company.Octave => (Band.Bell, 12, tune),
            Company.Answer => (dice.Pick(style.Seconds), 0, tune.Select((bar, i) => i % 2 == 1 ? bar : ".").ToArray()),
            Company.Shadow => (dice.Pick(style.Seconds), -12, tune),
            _ => (dice.Pick(style.Seconds), 0, Tune.Bars(Tune.Below(string.Join(" | ", tune), named(home)))),
        };
        sing(song.Part("company", Role.Lead, other, new Mix(-14, Pan: -0.3f, Reverb: 0.25f, Echo: 0.1f, Duck: style.Pump * 0.4f)), bars, shift, full);

        var memory = song.Part("memory", Role.Lead, pause == Pause.Deep ? brief.Lead : brief.Soft, new Mix(-13, Pan: 0.15f, Reverb: 0.5f, Echo: 0.4f));
        sing(memory, tune, pause == Pause.Deep ? -12 : 0, breaks(Pause.Memory, Pause.Deep, Pause.Keys));
        // The resting bars make this a cycle of eight, so the phrase is heard once in eight bars
        // and not twice.
        sing(memory, [.. tune[..3], Tune.WithoutPickUp(tune[3]), ".", ".", ".", "."], 0, [.. intros(Opening.Fog, Opening.Voice), .. all(SectionKind.Outro)]);
        // Everybody but the lead stops for the last beats of a build. The lead is spared because
        // its pick-up into the drop lies in that last bar.
        foreach (var build in builds) song.Hush(end(build) - breath, end(build), part => part != lead);
    }

    /// <summary>
    /// After the last section there may be nothing; null is not a drop, so the answer is then
    /// false.
    /// </summary>
    bool leadsToDrop(Section section) => after(section)?.Kind == SectionKind.Drop;

    string[] named(string[] numbers) => [.. numbers.Select(number => scale.Chord(number))];

    /// <summary>Each section goes on where the one before it stopped. A pick-up that leads nowhere is left out.</summary>
    void sing(Part part, string[] bars, int shift, Section[] where)
    {
        foreach (var scene in scenes.Where(scene => where.Contains(scene.Section)))
        {
            // Starts at the scene's own bar and wraps: from bar 6 of a tune of eight, four bars
            // are 6, 7, 0 and 1. The array is new, so changing its last bar leaves the tune as it
            // was.
            var line = Enumerable.Range(scene.Bar, scene.Section.Bars).Select(bar => bars[bar % bars.Length]).ToArray();
            // A pick-up stays only when the next scene is of the same kind and can carry the tune
            // on.
            if (after(scene.Section)?.Kind != scene.Kind) line[^1] = Tune.WithoutPickUp(line[^1]);
            part.Line(string.Join(" | ", line), shift + scene.Lift, scene.Section);
        }
    }

    float start(Section section) => section.FirstBar * style.Beats;
    /// <summary>
    /// The end is the first beat after the section: with four beats to a bar, EndBar 16 gives 64.
    /// </summary>
    float end(Section section) => section.EndBar * style.Beats;

    /// <summary>Who leaves a verse to the others, from one to the next.</summary>
    static readonly Role[][] VERSES =
    [
        [Role.Hat, Role.Kick, Role.Chords], [Role.Pad, Role.Arp], [Role.Percussion, Role.Hat, Role.Arp], [Role.Chords, Role.Pad, Role.Percussion], [Role.Kick],
    ];

    /// <summary>Something new every eight bars, something missing every sixteenth.</summary>
    void gaps()
    {
        // No row of VERSES names Lead or Bass, so tune and bass line stay in every verse,
        // whichever row is drawn.
        var first = dice.Next(VERSES.Length);
        foreach (var scene in scenes.Where(scene => scene.Kind == SectionKind.Verse))
            song.Hush(start(scene.Section), end(scene.Section), part => pick(VERSES, first, scene).Contains(part.Role));
        foreach (var scene in scenes.Where(scene => scene.Kind == SectionKind.Drop))
        {
            song.Hush(start(scene.Section), end(scene.Section), part => brief.Without.Contains(part.Role));
            // Bars are halved as whole numbers: 8 bars from bar 16 have their middle at beat 80 in
            // four beats, and 5 bars split after the second.
            var middle = (scene.Section.FirstBar + scene.Section.Bars / 2) * style.Beats;
            // The first drop of a row starts thin and fills at its middle. Guitars play as
            // Role.Chords, so they wait too.
            if (habit == Habit.Stairs && scene.Round == 0)
                song.Hush(start(scene.Section), middle, part => part.Role is Role.Hat or Role.Chords or Role.Arp);
            // Half a bar of silence under the lead; 2f keeps the fraction, 1.5 beats in a waltz.
            if (habit == Habit.Stops) song.Hush(middle - style.Beats / 2f, middle, part => part.Role is not Role.Lead);
            // Rounds count from 0, so the second and fourth lose the last beat.
            if (scene.Round % 2 == 1)
                song.Hush(end(scene.Section) - 1, end(scene.Section), part => part.Role is Role.Kick or Role.Bass or Role.Chords or Role.Pad);
        }
    }

    /// <summary>What joins the sections.</summary>
    void gestures()
    {
        Section[] builds = all(SectionKind.Build), rests = all(SectionKind.Break), ends = all(SectionKind.Outro);
        song.Part("crash", Role.Percussion, Kit.Crash, new Mix(-12 + brief.Shine, Reverb: 0.25f)).Hit(0, [.. all(SectionKind.Drop), .. rests, .. ends]);
        song.Part("boom", Role.Effect, Kit.Boom, new Mix(-6, Reverb: 0.2f)).Hit(0, [.. fresh, .. rests]);
        // A riser's patch has its climb in seconds built in, so each length of build needs a patch
        // of its own.
        foreach (var bars in builds.Select(build => build.Bars).Distinct())
        {
            // Ends where the hush before the drop begins. At 120 beats a minute, 30 beats become
            // 15 seconds; the patch gets the seconds and the note the beats, and both must span
            // the same time.
            var beats = bars * style.Beats - breath;
            song.Part("riser", Role.Effect, Kit.Riser(beats * 60 / brief.Bpm), new Mix(-21, Reverb: 0.2f))
                .Hit(beats, [.. builds.Where(build => build.Bars == bars)]);
        }
        // Patch and note both last one bar, and the note ends with its section. Builds are left
        // out, as they have the riser.
        song.Part("inhale", Role.Effect, Kit.Inhale(style.Beats * 60 / brief.Bpm), new Mix(-17))
            .Into(style.Beats, [.. all(SectionKind.Verse, SectionKind.Intro), .. rests]);
    }
}
