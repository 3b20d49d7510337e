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
    /// <summary>What keeps the song's idea company in verses is never hotter than this: they rest from the drops.</summary>
    public float VerseHeat { get; init; } = float.MaxValue;
    /// <summary>What the later drops bring instead of the motif.</summary>
    public Idea? Second { get; init; }
    /// <summary>How what no other song has opens a drop, and how it comes alone.</summary>
    public Attack? Entrance { get; init; }
    public Attack? Alone { get; init; }
    /// <summary>How it comes on hard, if not alone.</summary>
    public Attack? HardAlone { get; init; }
    /// <summary>And how in the drops of hard, where verses and breaks are for resting.</summary>
    public Attack? HardInDrops { get; init; }
    /// <summary>On hard the entrance returns in the middle of the drop.</summary>
    public bool ComesAgain { get; init; }
    /// <summary>Beats by which whoever plays on normal sees everything sooner.</summary>
    public float Early { get; init; }
    /// <summary>So many bars more before and after an entrance in which nothing else sets off: for what takes long to cross the room.</summary>
    public int Clears { get; init; }

    public Plan OnNormal() => Early == 0 ? this : this with
    {
        Strike = Strike.Early(Early),
        Alone = Alone?.Early(Early),
        InBuilds = InBuilds with { Strike = InBuilds.Strike.Early(Early) },
        Between = Between with { Strike = Between.Strike.Early(Early) },
    };
}

/// <summary>No two songs share more than one idea.</summary>
static class Plans
{
    static readonly Plan[] ALL =
    [
        new("ART_OF_WAR", Motifs.Ranks, 1, Ideas.Ranks, small(Bodies.Drum, 110, 150), Role.Snare)
        {
            Heat = 0.614f, HardHeat = 1.95f, Second = SecondParts.Salute,
            Entrance = Entrances.Fronts(Bodies.Drum), Alone = Entrances.Runs(Bodies.Drum, 250, 170),
            HardAlone = Entrances.Two(Entrances.Runs(Bodies.Drum, 250, 170)),
        },
        new("WICKED", Entrances.Grown(Bodies.Tooth, 110, 3, true), 1, Jaws, Crossing)
        {
            Heat = 0.33f, HardHeat = 3.5f, VerseHeat = 0.2f, ComesAgain = true,
            Entrance = Entrances.Bite(Bodies.Tooth), Alone = Entrances.Stands(Bodies.Tooth),
        },
        new("DERIR", Motifs.Antlers, 2, Searchlights, new(Entrances.Grown(Bodies.Deer, 110, 2), 2, Role.Lead))
        {
            Heat = 0.411f, HardHeat = 2.4f,
            Entrance = Entrances.Thirds(Bodies.Deer), Alone = Entrances.Stands(Bodies.Deer),
        },
        new("CAPTAIN_PIXEL", Motifs.Pixel, 1, Tiles, small(Bodies.Ship, 150, 150))
        {
            Heat = 0.9f, HardHeat = 4.2f, Second = SecondParts.Broadside,
            Entrance = Entrances.Lanes(Bodies.Ship, 210), Alone = Entrances.Runs(Bodies.Ship, 330, 190),
        },
        new("FIRST_CRUSH", Motifs.Wings, 2, Petals, new(Entrances.Grown(Bodies.Boot, 130, 2), 4, Role.Lead))
        {
            Heat = 1.2f, HardHeat = 10f, VerseHeat = 1.5f,
            Entrance = Entrances.Thirds(Bodies.Boot), Alone = Entrances.Stands(Bodies.Boot),
        },
        new("HOUSTON", Motifs.Launch, 2, Searchlights with { Seconds = 0.7f }, new(Entrances.Flies(Bodies.Rocket, 66, 210, true), 4, Role.Lead))
        {
            Heat = 0.4f, HardHeat = 4.4f, VerseHeat = 1.2f, Seconds = 0.4f,
            Entrance = Entrances.Launch(Bodies.Rocket), Alone = Entrances.Stands(Bodies.Rocket),
            HardAlone = Entrances.Lands(Bodies.Rocket),
            HardInDrops = Entrances.Launch(Bodies.Rocket, 120),
        },
        new("LEGACY", Entrances.Played(Bodies.Key), 1, Crossing, Ideas.Hands)
        {
            Heat = 0.6f, HardHeat = 3.8f, Second = SecondParts.Levels,
            Entrance = Entrances.Scale(Bodies.Key), Alone = Entrances.Stands(Bodies.Key),
        },
        new("CIRCUIT_WARDEN", Motifs.Knight, 2, Crossing, small(Bodies.Knight, 190, 190))
        {
            Heat = 0.24f, HardHeat = 1.24f, Second = SecondParts.Portcullis,
            Entrance = Entrances.Joust(Bodies.Knight, 210), Alone = Entrances.Runs(Bodies.Knight, 390, 210),
        },
        new("MILKYWAYS", Motifs.Star, 2, Ideas.Hands, small(Bodies.Star, 120, 150, true))
        {
            Heat = 1.35f, HardHeat = 4.2f, Second = SecondParts.Spill,
            Entrance = Entrances.Lanes(Bodies.Trolley, 190), Alone = Entrances.Runs(Bodies.Trolley, 330, 170),
        },
        new("OUTER_SHOCK", Motifs.Meteor, 1, Poles, new(Entrances.Flies(Bodies.Meteor, 90, 170, false), 4, Role.Lead))
        {
            Heat = 0.5f, HardHeat = 3.2f, Second = SecondParts.Landing,
            Entrance = Entrances.Thirds(Bodies.Meteor), Alone = Entrances.Stands(Bodies.Meteor),
            HardAlone = Entrances.Lands(Bodies.Meteor),
        },
        new("CITY_SKIES", Motifs.Laundry, 2, Brooms, small(Bodies.Shirt, 120, 150))
        {
            Heat = 0.6f, HardHeat = 2f, Seconds = 0.7f,
            Entrance = Entrances.Line(Bodies.Shirt), Alone = Entrances.Runs(Bodies.Shirt, 280, 220),
            HardInDrops = Entrances.Two(Entrances.Runs(Bodies.Shirt, 230, 220)),
        },
        new("SKY_RUNNER", Motifs.Lace, 3, Poles, small(Bodies.Shoe, 130, 130))
        {
            Heat = 1.1f, HardHeat = 4f,
            Entrance = Entrances.Steps(Bodies.Shoe), Alone = Entrances.Runs(Bodies.Shoe, 280, 180),
        },
        new("CORE", Motifs.Core, 2, Ideas.Hands, small(Bodies.Apple, 110, 130), Role.Bass)
        {
            Heat = 0.9f, HardHeat = 3f, Clears = 1,
            Entrance = Entrances.Dance(Bodies.Apple, 130, rolls: false, wide: 280), Alone = Entrances.Runs(Bodies.Apple, 250, 150),
        },
        new("FOX", Motifs.Lights, 2, Searchlights with { Seconds = 1.2f }, small(Bodies.Fox, 190, 180))
        {
            Heat = 1.4f, HardHeat = 5f, Seconds = 0.5f, Clears = 1,
            Entrance = Entrances.Lanes(Bodies.Fox, 260), Alone = Entrances.Runs(Bodies.Fox, 460, 210),
            HardInDrops = Entrances.Followed(Entrances.Runs(Bodies.Fox, 640, 190)),
        },
        new("WALTZ_OF_GEARS", Motifs.Gears, 3, Ideas.Hands, small(Bodies.OilCan, 150, 100), Role.Bass)
        {
            Heat = 0.35f, HardHeat = 1.8f,
            Entrance = Entrances.Dance(Bodies.Gear, 110, wide: 240), Alone = Entrances.Runs(Bodies.Gear, 170, 110, true),
        },
        new("DEADLOCKED", Entrances.Local(Bodies.Train), 5, Crossing, small(Bodies.Train, 190, 190), Role.Bass)
        {
            Heat = 1f, HardHeat = 2.9f, Seconds = 1.7f, Clears = 1,
            Entrance = Entrances.Trains(Bodies.Train), Alone = Entrances.Runs(Bodies.Train, 420, 230),
        },
        new("GRANITE", Titles.Roll, 2, small(Bodies.Boulders, 210, 90), small(Bodies.Boulder, 130, 100, true), Role.Bass)
        {
            Heat = 1.8f, HardHeat = 3.6f,
            Entrance = Titles.SlowDance, Alone = Entrances.Runs(Bodies.Boulders, 420, 110),
        },
        new("LIGHTSPEED", Motifs.Lightspeed, 1, Brooms, small(Bodies.Clock, 120, 160))
        {
            Heat = 0.3f, HardHeat = 1.5f, Seconds = 0.3f, Clears = 1, Early = 2,
            Entrance = Entrances.Hands(Bodies.Clock), Alone = Entrances.Runs(Bodies.Clock, 240, 150),
        },
    ];

    /// <summary>Small ones of the song's own, on the notes of its tune.</summary>
    static Idea small(SongBody body, float width, float speed, bool rolls = false) => new(Entrances.Small(body, width, speed, rolls), 4, Role.Lead);

    static readonly Plan USUAL = new("", Motifs.Star, 2, Jaws, Crossing);

    public static Plan Of(string song) => Array.Find(ALL, plan => plan.Song == song) ?? USUAL;
}
