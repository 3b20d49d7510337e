/*
 * Gathers recipes and jingles into one table, from a clip's name to the function that writes its
 * score. Score calls that function at each request; a name listed twice makes the static
 * constructor throw.
 */
namespace Qvx.Assets;

/// <summary>Every sound effect, by the name of its clip.</summary>
public static class SoundBook
{
    static readonly Dictionary<string, Func<Score>> SOUNDS = new();

    static SoundBook()
    {
        foreach (var bundle in (IEnumerable<(string, Recipe)[]>)[
            GenericSounds.ALL, GlitchSounds.ALL, ParadiseSounds.ALL, IslandSounds.ALL, IndustrySounds.ALL, TowerSounds.ALL,
            CavernSounds.ALL, FilmSounds.ALL])
            foreach (var (name, recipe) in bundle) SOUNDS.Add(name, () => recipe.Score(name));
        foreach (var (name, write) in Jingles.ALL) SOUNDS.Add(name, write);
    }

    public static IEnumerable<string> Names => SOUNDS.Keys;

    public static Score Score(string sound) => SOUNDS[sound]();
}
