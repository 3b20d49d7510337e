using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Qvx.Game;

/// <summary>
/// What a boss does when its song says a word. Numbers follow the word after underscores, "Play_100".
/// <code>{ "Idle", boss => boss.pose(IDLE) }, { "Play", (boss, frame) => boss.view.gotoAndPlay(frame) }</code>
/// </summary>
public sealed class Messages<T> : IEnumerable where T : class
{
    readonly Dictionary<string, Func<T, string[], bool>> table = [];
    readonly HashSet<string> told = [];

    public IEnumerable<string> words => table.Keys;

    public void Add(string word, Action<T> deed) => table.Add(word, (boss, _) =>
    {
        deed(boss);
        return true;
    });

    /// <summary>All that follows the word; it may be too little.</summary>
    public void Add(string word, Action<T, string[]> deed) => Add(word, (boss, rest) =>
    {
        deed(boss, rest);
        return true;
    });

    public void Add(string word, Action<T, int> deed) => Add(word, (boss, rest) =>
    {
        if (rest.Length == 0 || !int.TryParse(rest[0], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)) return false;
        deed(boss, number);
        return true;
    });

    /// <summary>The usual number stands in for one that is missing.</summary>
    [OverloadResolutionPriority(1)]
    public void Add(string word, Action<T, float> deed, float usual = float.NaN) => Add(word, (boss, rest) =>
    {
        var number = rest.Length == 0 ? usual : FlashUtils.myParseFloat(rest[0]);
        if (!float.IsFinite(number)) return false;
        deed(boss, number);
        return true;
    });

    void Add(string word, Func<T, string[], bool> deed) => table.Add(word, (boss, parts) => deed(boss, parts[1..]));

    /// <summary>False for a word that is not in the table: messages to everybody reach those who have no use for them, too.</summary>
    public bool receive(T boss, string text)
    {
        var parts = text.Split('_');
        if (!table.TryGetValue(parts[0], out var deed)) return false;
        if (!deed(boss, parts) && told.Add(text)) Log.Warn($"{typeof(T).Name}: no number in \"{text}\"");
        return true;
    }

    /// <summary>For those who know no numbers: what follows an underscore is part of the word.</summary>
    public bool receiveWhole(T boss, string text) => table.ContainsKey(text) && receive(boss, text);

    IEnumerator IEnumerable.GetEnumerator() => table.GetEnumerator();
}
