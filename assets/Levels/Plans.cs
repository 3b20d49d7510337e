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
    /// <summary>How what no other song has opens a drop, and how it comes alone.</summary>
    public Attack? Entrance { get; init; }
    public Attack? Alone { get; init; }
}

/// <summary>No two songs share more than one idea.</summary>
static class Plans
{
    static readonly Plan[] ALL =
    [
        new("ART_OF_WAR", Motifs.Ranks, 1, Ideas.Ranks, Jaws, Role.Snare) { Heat = 0.614f, HardHeat = 0.966f, Second = SecondParts.Salute },
        new("WICKED", Motifs.Tooth, 1, Columns, Crossing) { Heat = 0.33f, HardHeat = 2f },
        new("DERIR", Motifs.Antlers, 2, Searchlights, Crossing)
        {
            Heat = 0.411f, HardHeat = 1.08f,
        },
        new("CAPTAIN_PIXEL", Motifs.Pixel, 1, Tiles, Ideas.Ranks) { Heat = 1.2f, HardHeat = 1.55f, Second = SecondParts.Broadside },
        new("FIRST_CRUSH", Motifs.Wings, 2, Petals, Jaws) { Heat = 2.9f, HardHeat = 3.5f },
        new("HOUSTON", Motifs.Launch, 2, Searchlights, Columns)
        {
            Heat = 0.547f, HardHeat = 1.42f,
            Entrance = Entrances.Launch(Bodies.Rocket), Alone = Entrances.Alone(Bodies.Rocket).Strike,
        },
        new("LEGACY", Motifs.Key, 1, Columns, Hands) { Heat = 2.3f, HardHeat = 2.9f },
        new("CIRCUIT_WARDEN", Motifs.Knight, 2, Crossing, Frame) { Heat = 0.19f, HardHeat = 0.42f, Second = SecondParts.Portcullis },
        new("MILKYWAYS", Motifs.Star, 2, Hands, Ideas.Ranks) { Heat = 1.9f, HardHeat = 2.1f, Second = SecondParts.Spill },
        new("PAPER_DOLLS", Motifs.Scissors, 1.5f, Jaws, Crossing) { Heat = 2.85f, HardHeat = 3f },
        new("OUTER_SHOCK", Motifs.Meteor, 1, Poles, Entrances.Alone(Bodies.Meteor))
        {
            Heat = 1.27f, HardHeat = 1.54f, Second = SecondParts.Landing,
            Entrance = Entrances.Thirds(Bodies.Meteor), Alone = Entrances.Alone(Bodies.Meteor).Strike,
        },
        new("CITY_SKIES", Motifs.Laundry, 2, Columns, Brooms) { Heat = 0.43f, HardHeat = 2.05f },
        new("SKY_RUNNER", Motifs.Lace, 3, Poles, Searchlights) { Heat = 1.25f, HardHeat = 2.51f },
        new("CORE", Motifs.Core, 2, Hands, Slabs, Role.Bass) { Heat = 1.54f, HardHeat = 2.2f },
        new("FOX", Motifs.Lights, 2, Searchlights, Jaws) { Heat = 2.5f, HardHeat = 2.85f },
        new("WALTZ_OF_GEARS", Motifs.Gears, 3, Hands, Crossing, Role.Bass) { Heat = 1.55f, HardHeat = 1.95f },
        new("DEADLOCKED", Motifs.Trains, 4, Slabs, Crossing, Role.Bass) { Heat = 1.42f, HardHeat = 1.5f, Seconds = 2.3f },
        new("GRANITE", Motifs.Boulder, 2, Poles, Tiles, Role.Bass) { Heat = 3.7f, HardHeat = 3.8f },
        new("LIGHTSPEED", Motifs.Lightspeed, 1, Brooms, Ideas.Ranks) { Heat = 1.25f, HardHeat = 1.4f },
        new("BLADE_BLASTER", Motifs.Salad, 2, Hands, Brooms) { Heat = 1.83f, HardHeat = 2.62f },
    ];

    static readonly Plan USUAL = new("", Motifs.Star, 2, Jaws, Crossing);

    public static Plan Of(string song) => Array.Find(ALL, plan => plan.Song == song) ?? USUAL;
}
