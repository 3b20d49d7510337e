namespace Qvx.Studio;

/// <summary>What looks like a fault and is meant, each with its reason.</summary>
static class Meant
{
    static readonly (string Song, string Kind, Sight What, string Why)[] ALL =
    [
    ];

    public static bool Is(string song, Fault fault) => Array.Exists(ALL, row => row.What == fault.What && row.Song == song && row.Kind == fault.Kind);
}
