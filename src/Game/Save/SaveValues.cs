using System.Globalization;

namespace Qvx.Game;

/// <summary>Reads saved tables: a missing key keeps what was there, a value of the wrong kind ends the reading.</summary>
public static class SaveValues
{
    public static bool flag(this Dictionary<string, object?> table, string key, bool usual) =>
        table.TryGetValue(key, out var value) ? FlashUtils.myParseBool(value) : usual;

    public static int whole(this Dictionary<string, object?> table, string key, int usual) =>
        table.TryGetValue(key, out var value) ? FlashUtils.myParseInt(value) : usual;

    public static string text(this Dictionary<string, object?> table, string key, string usual) =>
        table.TryGetValue(key, out var value) ? textOf(value) : usual;

    /// <summary>A share from 0 to 1; what is no number changes nothing.</summary>
    public static float share(this Dictionary<string, object?> table, string key, float usual) =>
        table.TryGetValue(key, out var value) && FlashUtils.myParseFloat(value) is var number && float.IsFinite(number) ? Math.Clamp(number, 0, 1) : usual;

    public static Dictionary<string, object?>? node(this Dictionary<string, object?> table, string key) => table.GetValueOrDefault(key) switch
    {
        null => null,
        Dictionary<string, object?> node => node,
        var other => throw new InvalidDataException($"\"{key}\" is {textOf(other)}"),
    };

    /// <summary>Some flags are written as digits, and only "1" is yes.</summary>
    public static bool digit(this Dictionary<string, object?> table, string key, bool usual) =>
        table.TryGetValue(key, out var value) ? textOf(value) == "1" : usual;

    public static string digit(bool flag) => flag ? "1" : "0";

    /// <summary>Points may exceed what a float holds exactly.</summary>
    public static uint points(this Dictionary<string, object?> table, string key, uint usual)
    {
        if (!table.TryGetValue(key, out var value)) return usual;
        var text = textOf(value);
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole)) return (uint)Math.Clamp(whole, 0, uint.MaxValue);
        return double.TryParse(text, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) ? (uint)Math.Clamp(number, 0, uint.MaxValue) : 0;
    }

    static string textOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
