/*
 * Keeps named numbers and texts in one dictionary, which is read from a JSON file at first use and
 * written back whole at each change. Getters and setters reach it through load, and Reset drops it
 * so that the next call reads the file again.
 */
namespace Qvx.Engine;

/// <summary>Small settings that belong to the machine, not to the save: one text file of names and values.</summary>
public static class Preferences
{
    const string FILE = "preferences.json";

    static Dictionary<string, object?>? values;

    static Dictionary<string, object?> load()
    {
        if (values != null) return values;
        try
        {
            var data = Storage.Player.Read(FILE);
            // Anything but an object at the top level becomes null here, and an empty dictionary
            // below.
            values = data == null ? [] : Json.Read(System.Text.Encoding.UTF8.GetString(data)) as Dictionary<string, object?>;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Tell($"Preferences cannot be read: {e.Message}");
        }
        // After a failed read this is empty, too, and the file is not tried again before Reset.
        return values ??= [];
    }

    /// <summary>
    /// Only a long counts as a number, which is why Set widens its int. A text under that name
    /// gives the fallback.
    /// </summary>
    public static int GetInt(string name, int fallback = 0) => load().GetValueOrDefault(name) is long number ? (int)number : fallback;
    public static string GetString(string name, string fallback = "") => load().GetValueOrDefault(name) as string ?? fallback;
    public static void Set(string name, int value) => set(name, (long)value);
    public static void Set(string name, string value) => set(name, value);

    static void set(string name, object value)
    {
        // Memory comes first: the new value holds for this run even if writing fails.
        load()[name] = value;
        try
        {
            Storage.Player.Write(FILE, System.Text.Encoding.UTF8.GetBytes(Json.Write(values, indented: true)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Tell($"Preferences cannot be written: {e.Message}");
        }
    }

    /// <summary>Forgets what was read, not what is stored.</summary>
    public static void Reset() => values = null;
}
