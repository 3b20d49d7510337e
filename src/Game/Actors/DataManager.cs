namespace Qvx.Game;

public static class DataManager
{
    /// <summary>Null when the text is no JSON object.</summary>
    public static Dictionary<string, object?>? stringToDictionnary(string str) => Json.Read(str) as Dictionary<string, object?>;

    /// <summary>Nested dictionaries are copied, other values shared.</summary>
    public static Dictionary<string, object?> cloneDict(Dictionary<string, object?> original)
    {
        var clone = new Dictionary<string, object?>(original.Count);
        foreach (var (key, value) in original) clone[key] = value is Dictionary<string, object?> inner ? cloneDict(inner) : value;
        return clone;
    }
}
