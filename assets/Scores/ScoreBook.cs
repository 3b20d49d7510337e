/*
 * Finds the music for a track name and writes it on request. SONGS maps each name to a function:
 * some are entered by hand, and the static constructor adds one for each Brief in COMPOSED. Score
 * runs that function and puts the track name on the result. It keeps no score, so a second call
 * runs the function again.
 */
namespace Qvx.Assets;

/// <summary>The music of every soundtrack, by the name of its row in the catalogue.</summary>
public static class ScoreBook
{
    /// <summary>
    /// Names have to match exactly, capitals included. Two names may share a writer, as CHRONOS and
    /// CHRONOS_WITH_TEXT do, because Score sets the Name afterwards.
    /// </summary>
    static readonly Dictionary<string, Func<Score>> SONGS = new()
    {
        ["CHRONOS"] = Chronos.Write,
        ["CHRONOS_WITH_TEXT"] = Chronos.Write,
        ["CASCADE"] = Cascade.Write,
        ["FLYING_ROBOTS"] = FlyingRobots.Write,
        ["MUSIC_QVXTHEME"] = Theme.Plain,
        ["MUSIC_QVXTHEME_GUITAR"] = Theme.Guitars,
        ["MUSIC_GAMEOVER"] = Lament.Sad,
        ["MUSIC_GAMEOVER_HAPPY"] = Lament.Happy,
    };

    /// <summary>
    /// A new list of briefs has to be entered here, or Names and Score won't know its songs.
    /// </summary>
    static readonly Brief[][] COMPOSED =
    [
        HeavySongs.ALL, FastSongs.ALL, DanceSongs.ALL, SunnySongs.ALL, SwingSongs.ALL, BandSongs.ALL, MachineSongs.ALL, PlaceMusic.ALL, SceneMusic.ALL,
    ];

    /// <summary>
    /// Field initialisers run before this body, so both tables are filled by now. Add throws on a
    /// name that is already there, and then the whole class fails to initialise, instead of one
    /// song quietly replacing another.
    /// </summary>
    static ScoreBook()
    {
        // Each turn of the loop has its own brief for the lambda to keep, and nothing is composed
        // until that lambda is called.
        foreach (var brief in COMPOSED.SelectMany(briefs => briefs)) SONGS.Add(brief.Name, () => Composer.Write(brief));
    }

    public static IEnumerable<string> Names => SONGS.Keys;

    public static Score Score(string track)
    {
        // This stays outside the try, so an unknown name comes out as a KeyNotFoundException and
        // isn't taken for a slip in a song.
        var write = SONGS[track];
        try
        {
            // The writer has to run inside the try, since bad notation can only come to light
            // here.
            return write() with { Name = track };
        }
        catch (Exception slip)
        {
            // The first exception goes along as the inner one, so its type and stack trace aren't
            // lost behind the track name.
            throw new InvalidDataException($"{track}: {slip.Message}", slip);
        }
    }
}
