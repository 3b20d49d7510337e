namespace Qvx.Studio;

/// <summary>
/// What somebody can do. The figures are assumptions around what is known of people: a choice takes them 350 to 450 ms, and they follow four things
/// at once.
/// </summary>
sealed record PlayerKind(string Name)
{
    /// <summary>Milliseconds until something new is noticed, and for each 100 px that it lies more than 150 px from the eyes.</summary>
    public required float Notices { get; init; }
    public required float Farther { get; init; }
    /// <summary>Part of all kinds of attack whose signs are understood.</summary>
    public required float Understands { get; init; }
    /// <summary>Milliseconds back from which others prolong a movement.</summary>
    public required float Prolongs { get; init; }
    /// <summary>Groups of things followed at once.</summary>
    public required float Attention { get; init; }
    /// <summary>Milliseconds between two thoughts, seconds that they look ahead, and how many ways they weigh.</summary>
    public required float Thinks { get; init; }
    public required float Ahead { get; init; }
    public required float Ways { get; init; }
    /// <summary>Twelfths of a second in danger that a dash is worth.</summary>
    public required float DashCosts { get; init; }
    // errors, as standard deviations: pixels, milliseconds of a strike, degrees of the stick, milliseconds of a dash
    public required float Place { get; init; }
    public required float Moment { get; init; }
    public required float Stick { get; init; }
    public required float Dash { get; init; }
    /// <summary>Times a minute that the mind is elsewhere for half a second.</summary>
    public required float Wanders { get; init; }

    public static readonly PlayerKind
        NEWCOMER = new("newcomer")
        {
            Notices = 420, Farther = 40, Understands = 0.4f, Prolongs = 200, Attention = 3, Thinks = 250, Ahead = 0.6f, Ways = 3, DashCosts = 0.9f,
            Place = 16, Moment = 100, Stick = 14, Dash = 100, Wanders = 4,
        },
        REGULAR = new("regular")
        {
            Notices = 330, Farther = 27, Understands = 0.85f, Prolongs = 170, Attention = 4, Thinks = 185, Ahead = 0.8f, Ways = 7, DashCosts = 0.45f,
            Place = 9, Moment = 50, Stick = 8, Dash = 50, Wanders = 1.5f,
        },
        MASTER = new("master")
        {
            Notices = 270, Farther = 15, Understands = 0.98f, Prolongs = 130, Attention = 6, Thinks = 135, Ahead = 1, Ways = 14, DashCosts = 0.2f,
            Place = 5, Moment = 25, Stick = 4, Dash = 25, Wanders = 0.5f,
        };

    public static readonly PlayerKind[] ALL = [NEWCOMER, REGULAR, MASTER];

    /// <summary>0 is a newcomer, 1 a regular, 2 a master; people grow in between.</summary>
    public static PlayerKind At(float level)
    {
        var from = ALL[Math.Min(1, (int)level)];
        var to = ALL[Math.Min(1, (int)level) + 1];
        var part = level - Math.Min(1, (int)level);
        float mix(Func<PlayerKind, float> of) => of(from) + (of(to) - of(from)) * part;
        return new("somebody")
        {
            Notices = mix(k => k.Notices), Farther = mix(k => k.Farther), Understands = mix(k => k.Understands), Prolongs = mix(k => k.Prolongs),
            Attention = mix(k => k.Attention), Thinks = mix(k => k.Thinks), Ahead = mix(k => k.Ahead), Ways = mix(k => k.Ways),
            DashCosts = mix(k => k.DashCosts), Place = mix(k => k.Place), Moment = mix(k => k.Moment), Stick = mix(k => k.Stick), Dash = mix(k => k.Dash),
            Wanders = mix(k => k.Wanders),
        };
    }
}
