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
    /// <summary>What the later drops bring instead of the motif.</summary>
    public Idea? Second { get; init; }
}

/// <summary>No two songs share more than one idea.</summary>
static class Plans
{
    static readonly Plan[] ALL =
    [
        new("CORRUPTED", Motifs.Glitch, 2, Slabs, Searchlights) { Heat = 0.3f, HardHeat = 0.42f, Second = SecondParts.Typed },
        new("ART_OF_WAR", Motifs.Ranks, 1, Ideas.Ranks, Jaws, Role.Snare) { Heat = 0.614f, HardHeat = 0.966f, Second = SecondParts.Salute },
        new("WICKED", Motifs.Tooth, 1, Columns, Crossing) { Heat = 0.33f, HardHeat = 2f },
        new("DERIR", Motifs.Antlers, 2, Searchlights, Crossing) { Heat = 0.411f, HardHeat = 1.08f },
        new("CAPTAIN_PIXEL", Motifs.Pixel, 1, Tiles, Ideas.Ranks) { Heat = 1.2f, HardHeat = 1.55f, Second = SecondParts.Broadside },
        new("DEEP_SUBSTEP", Motifs.Water, 4, Slabs, Petals, Role.Bass) { Heat = 1.03f, HardHeat = 1.07f },
        new("FIRST_CRUSH", Motifs.Wings, 2, Petals, Jaws) { Heat = 2.9f, HardHeat = 3.5f },
        new("HOUSTON", Motifs.Launch, 2, Searchlights, Columns) { Heat = 0.547f, HardHeat = 1.42f },
        new("HYPE", Motifs.Queue, 2, Ideas.Ranks, Frame) { Heat = 0.662f, HardHeat = 1.62f },
        new("LEGACY", Motifs.Key, 1, Columns, Hands) { Heat = 2.3f, HardHeat = 2.9f },
        new("CIRCUIT_WARDEN", Motifs.Knight, 2, Crossing, Frame) { Heat = 0.19f, HardHeat = 0.42f, Second = SecondParts.Portcullis },
        new("LUNAR_WHALE", Motifs.Whale, 4, Brooms, Petals) { Heat = 3.63f, HardHeat = 4f },
        new("MILKYWAYS", Motifs.Star, 2, Hands, Ideas.Ranks) { Heat = 1.9f, HardHeat = 2.1f, Second = SecondParts.Spill },
        new("HIDDEN_ARENA", Motifs.Teeth, 2, Jaws, Poles) { Heat = 2.7f, HardHeat = 3.81f },
        new("PAPER_DOLLS", Motifs.Scissors, 1.5f, Jaws, Crossing) { Heat = 2.85f, HardHeat = 3f },
        new("VARDUM_UNLOCKED", Motifs.Chess, 2, Tiles, Columns) { Heat = 2.53f, HardHeat = 2.88f },
        new("OUTER_SHOCK", Motifs.Meteor, 1, Poles, Slabs) { Heat = 1.27f, HardHeat = 1.54f, Second = SecondParts.Landing },
        new("VIVIVA", Motifs.Cheers, 1.5f, Hands, Petals) { Heat = 0.89f, HardHeat = 1.6f, Second = SecondParts.Spiral },
        new("INTO_THE_ZONE", Motifs.Lane, 4, Frame, Jaws) { Heat = 2.1f, HardHeat = 2.77f, Seconds = 2.2f, Second = SecondParts.Walls },
        new("LYCANTHROPY", Motifs.Claws, 1.5f, Brooms, Crossing) { Heat = 2.44f, HardHeat = 3.6f },
        new("CLEAR_MY_NAME", Motifs.Triangle, 2, Frame, Searchlights) { Heat = 2.6f, HardHeat = 4.4f },
        new("DAVEZEZ", Motifs.Hexagon, 2, Hands, Tiles) { Heat = 2.63f, HardHeat = 3.2f },
        new("CHEAT_CODES", Motifs.Cheat, 1, Slabs, Tiles) { Heat = 1.41f, HardHeat = 1.68f },
        new("TRY_THIS", Motifs.Courses, 1.5f, Petals, Frame) { Heat = 2.02f, HardHeat = 2.8f, Second = SecondParts.Cutlery },
        new("COOL_FRIENDS", Motifs.Saws, 2, Brooms, Poles, Role.Bass) { Heat = 2.5f, HardHeat = 3.67f },
        new("CITY_SKIES", Motifs.Laundry, 2, Columns, Brooms) { Heat = 0.43f, HardHeat = 2.05f },
        new("SKY_RUNNER", Motifs.Lace, 3, Poles, Searchlights) { Heat = 1.25f, HardHeat = 2.51f },
        new("CORE", Motifs.Core, 2, Hands, Slabs, Role.Bass) { Heat = 1.54f, HardHeat = 2.2f },
        new("ON_THE_RUN", Motifs.Mirror, 1, Jaws, Columns) { Heat = 1.82f, HardHeat = 2.28f },
        new("FOX", Motifs.Lights, 2, Searchlights, Jaws) { Heat = 2.5f, HardHeat = 2.85f },
        new("CRYSTAL_CITY", Motifs.Chandelier, 1.5f, Poles, Columns) { Heat = 1.35f, HardHeat = 1.91f, Second = SecondParts.Shade },
        new("WALTZ_OF_GEARS", Motifs.Gears, 3, Hands, Crossing, Role.Bass) { Heat = 1.55f, HardHeat = 1.95f },
        new("FIRST_BLOOM", Motifs.Bloom, 2, Petals, Ideas.Ranks) { Heat = 1.29f, HardHeat = 2.4f, Second = SecondParts.Wreath },
        new("BARRACUDA", Motifs.Bite, 2, Jaws, Slabs) { Heat = 2.17f, HardHeat = 2.42f },
        new("NEW_GAME", Motifs.Keys, 1, Tiles, Frame) { Heat = 1.83f, HardHeat = 3.93f, Second = SecondParts.Fingers },
        new("CLOSE_TO_ME", Motifs.Hug, 2, Jaws, Hands) { Heat = 3.2f, HardHeat = 4f },
        new("FINAL_BOSS", Motifs.House, 2, Slabs, Frame, Role.Bass) { Heat = 1.26f, HardHeat = 1.7f },
        new("BREAK_AND_BURN", Motifs.Match, 2, Columns, Petals) { Heat = 2.39f, HardHeat = 2.64f, Second = SecondParts.Explosion },
        new("TILL_ITS_OVER", Motifs.Comet, 2, Searchlights, Hands) { Heat = 4f, HardHeat = 4f, Second = SecondParts.Round },
        new("BREAK_THE_GROUND", Motifs.Confetti, 2, Columns, Slabs) { Heat = 2.04f, HardHeat = 2.21f },
        new("HALLS_OF_THE_TYRANT", Motifs.Echo, 3, Columns, Frame) { Heat = 2.88f, HardHeat = 3.46f },
        new("MIDNIGHT_DANCE", Motifs.Dancers, 1, Searchlights, Petals) { Heat = 1.65f, HardHeat = 2.13f },
        new("FLOWERS_OF_MERCURY", Motifs.Stalk, 1.5f, Petals, Poles) { Heat = 2.27f, HardHeat = 3.2f },
        new("CREATURES_OF_DUSK", Motifs.Bats, 1.5f, Brooms, Searchlights) { Heat = 2.24f, HardHeat = 4.48f },
        new("DEADLOCKED", Motifs.Trains, 4, Slabs, Crossing, Role.Bass) { Heat = 1.42f, HardHeat = 1.5f, Seconds = 2.3f },
        new("GRANITE", Motifs.Boulder, 2, Poles, Tiles, Role.Bass) { Heat = 3.7f, HardHeat = 3.8f },
        new("LIGHTSPEED", Motifs.Lightspeed, 1, Brooms, Ideas.Ranks) { Heat = 1.25f, HardHeat = 1.4f },
        new("BLADE_BLASTER", Motifs.Salad, 2, Hands, Brooms) { Heat = 1.83f, HardHeat = 2.62f },
        new("LAST_TILE", Motifs.Tile, 2, Tiles, Crossing) { Heat = 4f, HardHeat = 4f },
        new("INTERLACED", Motifs.Lines, 4, Brooms, Slabs) { Heat = 2f, HardHeat = 2.39f },
        new("BORN_SURVIVOR", Motifs.Sail, 2, Poles, Frame) { Heat = 1.3f, HardHeat = 2.1f },
        new("SPIDER_BOSS", Motifs.Spider, 2, Crossing, Ideas.Ranks) { Heat = 0.536f, HardHeat = 1.39f },
    ];

    static readonly Plan USUAL = new("", Motifs.Star, 2, Jaws, Crossing);

    public static Plan Of(string song) => Array.Find(ALL, plan => plan.Song == song) ?? USUAL;
}
