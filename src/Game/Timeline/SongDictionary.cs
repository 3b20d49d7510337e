using System.Globalization;

namespace Qvx.Game;

/// <summary>Reads of the dictionary form of songs. Whatever JSON made of a value, it is read through its text.</summary>
static class SongDictionary
{
    public static Dictionary<string, object?>? child(this Dictionary<string, object?> dictionary, string key) =>
        dictionary.GetValueOrDefault(key) as Dictionary<string, object?>;

    /// <summary>Null when the key is absent. A truth value reads "True" or "False".</summary>
    public static string? text(this Dictionary<string, object?> dictionary, string key) =>
        dictionary.GetValueOrDefault(key) is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;
}
