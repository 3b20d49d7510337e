namespace Qvx.Assets;

/// <summary>What a song keeps for the end.</summary>
public sealed partial class Composer
{
    /// <summary>An octave above the tune, nothing may be shrill.</summary>
    static readonly Patch[] CROWNS = [Band.Strings, Voices.Calliope, Band.SuperSaw, Band.Brass, Voices.Dulcimer];

    /// <summary>The last drops have a voice that nobody has heard before, and a choir behind it; those before are played with a little less force.</summary>
    void finale()
    {
        const float HELD_BACK = 0.96f;
        const int HIGH = 76;
        var last = scenes.FindLastIndex(scene => scene.Kind == SectionKind.Drop);
        if (last < 0) return;
        var first = last - scenes[last].Round;
        var before = scenes[..first].Where(scene => scene.Kind == SectionKind.Drop).ToArray();
        if (before.Length == 0) return;
        foreach (var scene in before) song.Soften(start(scene.Section), end(scene.Section), HELD_BACK);

        Section[] ends = [.. scenes[first..(last + 1)].Select(scene => scene.Section)];
        var keys = tune.SelectMany(bar => bar.Split(' ')).Where(word => word.Length > 1).Select(word => Keys.Key(word.TrimEnd('!', '?'))).ToArray();
        var crowns = CROWNS.Where(patch => patch != brief.Lead && patch != brief.Soft && !style.Seconds.Contains(patch)).ToArray();
        sing(song.Part("crown", Role.Lead, dice.Pick(crowns), new Mix(-12.5f, Pan: 0.3f, Reverb: 0.3f, Echo: 0.1f, Duck: style.Pump * 0.4f)),
            tune, keys.Average() > HIGH ? -12 : 12, ends);
        song.Part("choir", Role.Pad, Band.Choir, new Mix(-19, Reverb: 0.4f, Duck: style.Pump), low: 64).Chords("x-------", ends);
    }
}
