/*
 * Maps each song to a numbered picture and groups the pictures into lands that are walked in a
 * circle. Scenery calls of for the first place of a song, then next each time the picture has to
 * change, and uses the enum's number as the frame to show. Both lookups depend only on the two
 * tables here, which are not changed after they are built.
 */
using static Qvx.Game.Place;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Game;

/// <summary>Where songs are played, in the order of the art's frames.</summary>
public enum Place
{
    /// <summary>
    /// Numbers count up from 1 and are cast straight to frames, so a place inserted in the middle
    /// shifts the picture of each one after it.
    /// </summary>
    Lagoon = 1, Horns, Harps, Organ, Drums, Record, Metronome, Beach, Crystals, Steps, Grove, Valves, Terrace, Falls, Harbor, Keys, Moonrise, Opera, Ballroom,
}

/// <summary>Each song has the place that fits its title, and visits the others of that land.</summary>
public static class Places
{
    /// <summary>
    /// Each place stands in exactly one land. A new one must be added here too, or next finds no
    /// land and throws.
    /// </summary>
    static readonly Place[][] LANDS =
    [
        [Lagoon, Harps], [Horns, Beach, Grove], [Organ, Crystals], [Drums, Steps], [Terrace, Falls, Harbor], [Record, Valves], [Metronome], [Keys], [Moonrise],
        [Opera], [Ballroom],
    ];

    /// <summary>
    /// A song entered twice raises no error: the later entry wins.
    /// </summary>
    static readonly Dictionary<ModelSoundTrack, Place> table = new()
    {
        [Track.CHRONOS] = Harps, [Track.MILKYWAYS] = Lagoon, [Track.CIRCUIT_WARDEN] = Valves, [Track.FIRST_BLOOM] = Horns, [Track.CORRUPTED] = Lagoon,
        [Track.CAPTAIN_PIXEL] = Beach, [Track.FIRST_CRUSH] = Grove, [Track.HOUSTON] = Metronome, [Track.LEGACY] = Organ, [Track.WICKED] = Steps,
        [Track.NEW_GAME] = Keys, [Track.ART_OF_WAR] = Drums, [Track.OUTER_SHOCK] = Steps, [Track.VIVIVA] = Terrace, [Track.CASCADE] = Falls,
        [Track.BARRACUDA] = Harbor, [Track.DEEP_SUBSTEP] = Crystals, [Track.CHEAT_CODES] = Valves, [Track.DERIR] = Steps, [Track.LYCANTHROPY] = Moonrise,
        [Track.COOL_FRIENDS] = Valves, [Track.LUNAR_WHALE] = Lagoon, [Track.DAVEZEZ] = Record, [Track.VARDUM_UNLOCKED] = Record,
        [Track.CLOSE_TO_ME] = Valves, [Track.INTO_THE_ZONE] = Record, [Track.CLEAR_MY_NAME] = Valves, [Track.TRY_THIS] = Record,
        [Track.FINAL_BOSS] = Metronome, [Track.BREAK_AND_BURN] = Opera, [Track.TILL_ITS_OVER] = Ballroom, [Track.FLYING_ROBOTS] = Record,
        [Track.INTERLACED] = Organ, [Track.LAST_TILE] = Crystals, [Track.BORN_SURVIVOR] = Steps, [Track.SPIDER_BOSS] = Crystals,
        [Track.PAPER_DOLLS] = Harps, [Track.HIDDEN_ARENA] = Drums, [Track.CITY_SKIES] = Metronome, [Track.SKY_RUNNER] = Beach, [Track.CORE] = Drums,
        [Track.ON_THE_RUN] = Steps, [Track.FOX] = Grove, [Track.CRYSTAL_CITY] = Crystals, [Track.WALTZ_OF_GEARS] = Record, [Track.HYPE] = Horns,
        [Track.BREAK_THE_GROUND] = Drums, [Track.HALLS_OF_THE_TYRANT] = Organ, [Track.MIDNIGHT_DANCE] = Metronome, [Track.FLOWERS_OF_MERCURY] = Horns,
        [Track.CREATURES_OF_DUSK] = Grove, [Track.DEADLOCKED] = Valves, [Track.GRANITE] = Steps, [Track.LIGHTSPEED] = Metronome, [Track.BLADE_BLASTER] = Record,
    };

    /// <summary>
    /// A song without an entry gets Harps.
    /// </summary>
    public static Place of(ModelSoundTrack track) => table.GetValueOrDefault(track, Harps);

    public static Place next(Place place)
    {
        // The remainder leads from the last place back to the first: Harbor has index 2 of 3, so
        // (2 + 1) % 3 gives 0, Terrace. A land of one place, such as Metronome, returns the same
        // place.
        var land = Array.Find(LANDS, land => Array.IndexOf(land, place) >= 0)!;
        return land[(Array.IndexOf(land, place) + 1) % land.Length];
    }
}
