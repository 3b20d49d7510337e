/*
 * Writes the drum and bass parts of a song from the patterns of its style. The methods drums and
 * bass draw their pattern numbers once, create their parts, then go through the scenes: drops get
 * full patterns, verses calm ones. Builds, intros, breaks and outros are served outside those
 * loops. Both methods read the same style, dice and scenes, and leave their result in song.
 */
namespace Qvx.Assets;

/// <summary>Drums and bass: they carry the drop, and leave the build from below.</summary>
public sealed partial class Composer
{
    void drums()
    {
        // Decibels on top of the levels below: kick and snare take loud, hats, ghosts and ticks
        // take bright, the roll neither. With Drums at 1.5 the kick rises from -1.5 to 0.
        float loud = style.Drums, bright = loud + brief.Shine;
        int kicks = dice.Next(9), snares = dice.Next(9), hats = dice.Next(9), fills = dice.Next(9);
        Section[] builds = all(SectionKind.Build), drops = all(SectionKind.Drop), verses = all(SectionKind.Verse);
        var even = style.Beats == 3 ? "x.x.x." : "x...x...x...x...";
        var kick = song.Part("kick", Role.Kick, style.Kick, new Mix(-1.5f + loud)).Beat(even, [.. builds, .. intros(Opening.Drums)]);
        var snare = song.Part("snare", Role.Snare, dice.Pick(style.Snares), new Mix(-4.5f + loud, Reverb: 0.15f));
        var hat = song.Part("hat", Role.Hat, style.Hat, new Mix(-11 + bright, Pan: 0.15f))
            .Beat(style.HatCalm[0], [.. builds, .. intros(Opening.Drums, Opening.Riff), .. breaks(Pause.Radio)]);
        foreach (var scene in scenes)
        {
            var isDrop = scene.Kind == SectionKind.Drop;
            if (!isDrop && scene.Kind != SectionKind.Verse) continue;
            // In odd rounds of the Steps habit a drop changes pace instead of picking. otherStep
            // looks only at the first full snare: if it begins with "........x", the drop gets
            // four kicks, otherwise the half-time pair. Both answers have 16 steps, hence the test
            // for four beats.
            var (kicked, struck) = isDrop && habit == Habit.Steps && scene.Round % 2 == 1 && style.Beats == 4 ? otherStep()
                : (pick(isDrop ? style.KickFull : style.KickCalm, kicks, scene), pick(isDrop ? style.SnareFull : style.SnareCalm, snares, scene));
            kick.Beat(drummer.Phrase(kicked), scene.Section);
            snare.Beat(struck, scene.Section).Fill(pick(style.Fills, fills, scene), scene.Section);
            hat.Beat(pick(isDrop ? style.HatFull : style.HatCalm, hats, scene), scene.Section);
        }
        kick.GiveWay(builds);
        // A verse whose Round and Visit are both 0 stays without ghosts.
        song.Part("ghosts", Role.Percussion, Kit.TightSnare, new Mix(-8 + bright, Pan: 0.1f, Reverb: 0.2f)).Beat(drummer.Ghosts(), drops)
            .Beat(drummer.Ghosts(), where(scene => scene.Kind == SectionKind.Verse && scene.Round + scene.Visit > 0));
        var roll = song.Part("roll", Role.Snare, Kit.TightSnare, new Mix(-15, Reverb: 0.2f));
        foreach (var build in builds) roll.Beat(drummer.Roll(build.Bars), build);
        song.Part("open hat", Role.Hat, Kit.OpenHat, new Mix(-12 + bright, Pan: -0.2f, Reverb: 0.1f))
            .Beat(style.Beats == 3 ? "......|......|......|.....x" : "................|..............x.|................|......x.......x.", full);
        song.Part("ticks", Role.Percussion, dice.Pick(style.Ticks), new Mix(-14 + bright, Pan: -0.35f, Echo: 0.2f, Reverb: 0.15f))
            .Beat(drummer.Phrase(dice.Pick(style.TickBeats)), [.. intros(Opening.Drums, Opening.Clockwork, Opening.Riff), .. full, .. verses,
                .. breaks(Pause.Radio)]);
    }

    /// <summary>
    /// The floor names its low of 31 because Sheet.Part would give an Effect 55. Its Duck is at
    /// least 0.4, even where a Pump of 0.3 ducks the bass less.
    /// </summary>
    void bass()
    {
        int loud = dice.Next(9), calm = dice.Next(9);
        Section[] builds = all(SectionKind.Build);
        var bass = song.Part("bass", Role.Bass, dice.Pick(style.Basses), new Mix(-4, Duck: style.Pump))
            .Figure(style.Beats == 3 ? "1.1.1." : "1.1.1.1.", builds).Figure(style.BassCalm[0], [.. all(SectionKind.Outro), .. breaks(Pause.Deep)])
            .Figure(walk(pick(style.BassFull, loud, scenes[0])), intros(Opening.Riff));
        foreach (var scene in scenes)
            if (scene.Kind is SectionKind.Drop) bass.Figure(walk(pick(style.BassFull, loud, scene)), scene.Section);
            else if (scene.Kind is SectionKind.Verse) bass.Figure(pick(style.BassCalm, calm, scene), scene.Section);
        bass.GiveWay(builds);
        // The floor that opens under a drop.
        song.Part("floor", Role.Effect, Band.SubBass, new Mix(-11 + style.Floor, Duck: Math.Max(0.4f, style.Pump)), low: 31)
            .Figure("1-------", all(SectionKind.Drop));
    }

    /// <summary>Half as fast as before, or twice.</summary>
    (string Kick, string Snare) otherStep() =>
        style.SnareFull[0].StartsWith("........x") ? ("x...x...x...x...", "....x.......x...") : ("x.........x.....", "........x.......");

    /// <summary>Three bars of a figure, and a fourth that steps towards the next chord.</summary>
    string walk(string figure)
    {
        var one = figure.Split('|')[0];
        // The turn takes the place of the last beat: 4 of 16 steps, or 2 of 8. "1-----1---5---8-"
        // with "8.5." ends as "1-----1---5-8.5.".
        var turn = one.Length >= 12 ? dice.Pick(["8.5.", "5.3.", "5.8.", "3.5."]) : dice.Pick(["5.", "8.", "3."]);
        return $"{one}|{one}|{one}|{one[..^turn.Length]}{turn}";
    }
}
