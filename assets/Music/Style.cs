namespace Qvx.Assets;

/// <summary>
/// A way to make music: who plays and what they like to play. Of every list a song takes its own choice.
/// Full patterns are for the drops, calm ones for verses; the second drop takes another pick of the full ones.
/// </summary>
public sealed record Style
{
    public int Beats { get; init; } = 4;
    public float Swing { get; init; }
    public float SwingBeats { get; init; } = 0.5f;
    public Room Room { get; init; } = new();
    /// <summary>How deep the kick presses bass and chords down.</summary>
    public float Pump { get; init; } = 0.5f;
    /// <summary>Chords with sevenths and ninths.</summary>
    public bool Rich { get; init; }

    public required Patch Kick { get; init; }
    public required string[] KickFull { get; init; }
    public required string[] KickCalm { get; init; }
    public required Patch[] Snares { get; init; }
    public required string[] SnareFull { get; init; }
    public required string[] SnareCalm { get; init; }
    public string[] Fills { get; init; } = ["....x..x....x.xx", "....x...xoxoxxxx", "....x.......xxxx"];
    public Patch Hat { get; init; } = Kit.Hat;
    public required string[] HatFull { get; init; }
    public required string[] HatCalm { get; init; }
    /// <summary>A colour of its own: cowbell, congas, anvils.</summary>
    public required Patch[] Ticks { get; init; }
    public required string[] TickBeats { get; init; }

    public required Patch[] Basses { get; init; }
    public required string[] BassFull { get; init; }
    public required string[] BassCalm { get; init; }
    public required Patch[] Chords { get; init; }
    public required string[] ChordFull { get; init; }
    public required string[] ChordCalm { get; init; }
    public Patch[] Pads { get; init; } = [Band.WarmPad, Band.GlassPad, Band.Strings];
    public required Patch[] Arps { get; init; }
    public required string[] ArpFigures { get; init; }

    /// <summary>Who joins the tune when it has been heard.</summary>
    public Patch[] Seconds { get; init; } = [Band.SingingLead, Band.ThinLead];
    /// <summary>Guitars in the chorus, driven hard.</summary>
    public bool Guitars { get; init; }
    /// <summary>dB that the deepest layer of a drop has more than in other styles.</summary>
    public float Floor { get; init; }
    /// <summary>dB by which drums stand out.</summary>
    public float Drums { get; init; }
}
