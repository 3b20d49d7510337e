namespace Qvx.Assets;

/// <summary>The recipe of every sound effect, by its asset name.</summary>
public static class SoundBook
{
    public static IEnumerable<string> Names => [];

    public static Score Score(string sound) => new() { Name = sound, Bpm = 60, BeatsPerBar = 1, Sections = [new("all", SectionKind.Drop, 0, 1, 1)] };
}
