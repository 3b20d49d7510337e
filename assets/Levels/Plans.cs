using static Qvx.Assets.Ideas;

namespace Qvx.Assets;

/// <summary>
/// What a song does to its players: a motif of its own that strikes on the notes of a part, one idea in the builds and one between the drops.
/// </summary>
/// <param name="Apart">Beats between two strikes of the motif, at least.</param>
sealed record Plan(string Song, Attack Strike, float Apart, Idea InBuilds, Idea Between, Role Plays = Role.Lead)
{
    public Idea Motif => new(Strike, Apart, Plays, Seconds);
    /// <summary>Between two strikes of the motif, however hot it is.</summary>
    public float Seconds { get; init; }
    /// <summary>How much of everything there is, on normal and on hard.</summary>
    public float Heat { get; init; } = 1;
    public float HardHeat { get; init; } = 1.5f;
    /// <summary>What the later drops bring instead of the motif; for songs that new players meet first.</summary>
    public Idea? Second { get; init; }
}

/// <summary>No two songs share more than one idea.</summary>
static class Plans
{
    static readonly Plan[] ALL =
    [
        new("CORRUPTED", Motifs.Glitch, 2, Slabs, Searchlights),
        new("ART_OF_WAR", Motifs.Ranks, 1, Ideas.Ranks, Jaws, Role.Snare),
        new("WICKED", Motifs.Tooth, 1, Columns, Crossing),
        new("DERIR", Motifs.Antlers, 2, Searchlights, Crossing),
        new("CAPTAIN_PIXEL", Motifs.Pixel, 1, Tiles, Ideas.Ranks),
        new("DEEP_SUBSTEP", Motifs.Water, 4, Slabs, Petals, Role.Bass),
        new("FIRST_CRUSH", Motifs.Wings, 2, Petals, Jaws),
        new("HOUSTON", Motifs.Launch, 2, Searchlights, Columns),
        new("HYPE", Motifs.Queue, 2, Ideas.Ranks, Frame),
        new("LEGACY", Motifs.Key, 1, Columns, Hands),
        new("CIRCUIT_WARDEN", Motifs.Knight, 2, Crossing, Frame),
        new("LUNAR_WHALE", Motifs.Whale, 4, Brooms, Petals),
        new("MILKYWAYS", Motifs.Star, 2, Hands, Ideas.Ranks),
        new("HIDDEN_ARENA", Motifs.Teeth, 2, Jaws, Poles),
        new("PAPER_DOLLS", Motifs.Scissors, 1.5f, Jaws, Crossing),
        new("VARDUM_UNLOCKED", Motifs.Chess, 2, Tiles, Columns),
        new("OUTER_SHOCK", Motifs.Meteor, 1, Poles, Slabs),
        new("VIVIVA", Motifs.Cheers, 1.5f, Hands, Petals),
        new("INTO_THE_ZONE", Motifs.Lane, 4, Frame, Jaws) { Seconds = 2.2f },
        new("LYCANTHROPY", Motifs.Claws, 1.5f, Brooms, Crossing),
        new("CLEAR_MY_NAME", Motifs.Triangle, 2, Frame, Searchlights),
        new("DAVEZEZ", Motifs.Hexagon, 2, Hands, Tiles),
        new("CHEAT_CODES", Motifs.Cheat, 1, Slabs, Tiles),
        new("TRY_THIS", Motifs.Courses, 1.5f, Petals, Frame),
        new("COOL_FRIENDS", Motifs.Saws, 2, Brooms, Poles, Role.Bass),
        new("CITY_SKIES", Motifs.Laundry, 2, Columns, Brooms),
        new("SKY_RUNNER", Motifs.Lace, 3, Poles, Searchlights),
        new("CORE", Motifs.Core, 2, Hands, Slabs, Role.Bass),
        new("ON_THE_RUN", Motifs.Mirror, 1, Jaws, Columns),
        new("FOX", Motifs.Lights, 2, Searchlights, Jaws),
        new("CRYSTAL_CITY", Motifs.Chandelier, 1.5f, Poles, Columns),
        new("WALTZ_OF_GEARS", Motifs.Gears, 3, Hands, Crossing, Role.Bass),
        new("FIRST_BLOOM", Motifs.Bloom, 2, Petals, Ideas.Ranks),
        new("BARRACUDA", Motifs.Bite, 2, Jaws, Slabs),
        new("NEW_GAME", Motifs.Keys, 1, Tiles, Frame),
        new("CLOSE_TO_ME", Motifs.Hug, 2, Jaws, Hands),
        new("FINAL_BOSS", Motifs.House, 2, Slabs, Frame, Role.Bass),
        new("BREAK_AND_BURN", Motifs.Match, 2, Columns, Petals),
        new("TILL_ITS_OVER", Motifs.Comet, 2, Searchlights, Hands),
        new("BREAK_THE_GROUND", Motifs.Confetti, 2, Columns, Slabs),
        new("HALLS_OF_THE_TYRANT", Motifs.Echo, 3, Columns, Frame),
        new("MIDNIGHT_DANCE", Motifs.Dancers, 1, Searchlights, Petals),
        new("FLOWERS_OF_MERCURY", Motifs.Stalk, 1.5f, Petals, Poles),
        new("CREATURES_OF_DUSK", Motifs.Bats, 1.5f, Brooms, Searchlights),
        new("DEADLOCKED", Motifs.Trains, 4, Slabs, Crossing, Role.Bass),
        new("GRANITE", Motifs.Boulder, 2, Poles, Tiles, Role.Bass),
        new("LIGHTSPEED", Motifs.Lightspeed, 1, Brooms, Ideas.Ranks),
        new("BLADE_BLASTER", Motifs.Salad, 2, Hands, Brooms),
        new("LAST_TILE", Motifs.Tile, 2, Tiles, Crossing),
        new("INTERLACED", Motifs.Lines, 4, Brooms, Slabs),
        new("BORN_SURVIVOR", Motifs.Sail, 2, Poles, Frame),
        new("SPIDER_BOSS", Motifs.Spider, 2, Crossing, Ideas.Ranks),
    ];

    static readonly Plan USUAL = new("", Motifs.Star, 2, Jaws, Crossing);

    public static Plan Of(string song) => Array.Find(ALL, plan => plan.Song == song) ?? USUAL;
}
