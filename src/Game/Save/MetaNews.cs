/*
 * Reads dotted versions and decides whether the news of an update has to be shown. MetaNews
 * compares the version last played, taken from the save, with NEWS_SINCE, keeps the answer in
 * isNewUpdateAnimRequired and then takes over the running version. The version it writes is always
 * the running one.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>A version as in 1.6.30.</summary>
public class MetaVersionBuild
{
    public string version;
    public int major = 1, minor, build;

    public MetaVersionBuild(string text)
    {
        version = text;
        init();
    }

    void init()
    {
        var parts = version.Split('.');
        // Parts that are absent keep the value they had: a new "1.6" ends up as 1, 6 and 0.
        major = getNumber(parts[0]);
        if (parts.Length > 1) minor = getNumber(parts[1]);
        if (parts.Length > 2) build = getNumber(parts[2]);
    }

    /// <summary>
    /// Ignores anything but digits, so "30b" gives 30. No digits, or a number beyond int, gives
    /// int.MinValue, which compares as older than any real number.
    /// </summary>
    public static int getNumber(string part) =>
        int.TryParse(string.Concat(part.Where(char.IsAsciiDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : int.MinValue;

    public Dictionary<string, object?> encode() => new() { ["version"] = version };

    public void decode(Dictionary<string, object?>? table)
    {
        // init leaves absent parts alone, so without this "1.6" read over "1.5.3" would keep build
        // 3.
        clear();
        if (table == null || !table.ContainsKey("version")) return;
        version = table.text("version", version);
        init();
    }

    public void clear()
    {
        version = "1";
        (major, minor, build) = (1, 0, 0);
    }

    public void copy(MetaVersionBuild other) => decode(other.encode());
    public string getStrNoBuilds() => $"{major}.{minor}";
    /// <summary>
    /// Going from 1.6.2 to 1.6.30 does not count as newer, while 1.9 to 2.0 does.
    /// </summary>
    public bool isNewerIgnoreBuilds(MetaVersionBuild v) => major > v.major || major == v.major && minor > v.minor;
    public bool isEquals(MetaVersionBuild v) => (major, minor, build) == (v.major, v.minor, v.build);
}

/// <summary>Whether the news of an update are still to be shown.</summary>
public class MetaNews
{
    /// <summary>
    /// Whoever last played 1.5 gets the news; whoever last played 1.6 does not.
    /// </summary>
    const string NEWS_SINCE = "1.6";

    public static readonly MetaVersionBuild CURRENT_VERSION = new(MainGame.VERSION);

    public bool isNewUpdateAnimRequired;
    public readonly MetaVersionBuild metaVersionLastPlayed = new(NEWS_SINCE);
    public readonly MetaVersionBuild metaVersionNewUpdateAnim = new(NEWS_SINCE);

    public Dictionary<string, object?> encode() => new() { ["metaVersionLastPlayed"] = CURRENT_VERSION.encode() };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        if (table.ContainsKey("metaVersionLastPlayed")) metaVersionLastPlayed.decode(table.node("metaVersionLastPlayed"));
        // Must come before the copy, which overwrites the version it compares with.
        isNewUpdateAnimRequired = shouldPlayNewAnim();
        metaVersionLastPlayed.copy(CURRENT_VERSION);
    }

    public bool shouldPlayNewAnim() => metaVersionNewUpdateAnim.isNewerIgnoreBuilds(metaVersionLastPlayed);
    public string getCrntVersionText() => CURRENT_VERSION.getStrNoBuilds();
}
