/*
 * Builds one table of contracts, keyed by document and symbol, when the class is first used. Read
 * walks an embedded text with a stack of open contracts: top rows become entries, indented rows go
 * through addChildren, and describe and threaten interpret the remaining words. Then the game's
 * static ICues fields are asked for what they add. Of and In only look up the finished table.
 */
using System.Globalization;
using System.Reflection;

namespace Qvx.Assets;

/// <summary>
/// What code relies on, symbol by symbol: the texts named Contracts.txt beside the art. A row is a clip and indented rows are its children:
/// <code>
/// # QVX_MAPCAVERN                             the document
/// MAP_CAVERN 20 640x480                       frames and size
///   nodeTop0..3 2 2000,800 +0,-200            four children in a row
///   birdMc 90 0,0 >200,0 *1.5 @land           goes somewhere, has a scale and a label
///   [okBtn]                                   a button
///   panelMc:9>'nameTxt'                       a text in a clip of nine frames
///   camSpot 100,200 =FX_CAM_SPOT              of a symbol that code looks for
///   nodeTop3 + nodeTop0                       a way between two nodes; "-" closes one
/// FX_PISTON 22 hurts:6-20                     by collision shapes; "links" and "parts" are other ways to hurt
/// ENEMY_BEAM strikes:BEAM                     code hits; the frames stand in the game
/// </code>
/// </summary>
static class Contracts
{
    /// <summary>Around texts and buttons.</summary>
    static readonly char[] MARKS = ['\'', '[', ']'];

    /// <summary>
    /// Static fields are set in the order they are written, and read() trims names with MARKS, so
    /// this has to stay below it.
    /// </summary>
    static readonly Dictionary<(string Document, string Symbol), Contract> ALL = read();

    public static Contract? Of(ModelFlashAnimation row) => Of(row.modelFla!, row.id!);
    public static Contract? Of(ModelFla document, string symbol) => ALL.GetValueOrDefault((document.id!, symbol));
    public static IEnumerable<(string Symbol, Contract Contract)> In(ModelFla document) =>
        ALL.Where(row => row.Key.Document == document.id).Select(row => (row.Key.Symbol, row.Value));

    static Dictionary<(string, string), Contract> read()
    {
        var all = new Dictionary<(string, string), Contract>();
        var assembly = Assembly.GetExecutingAssembly();
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.EndsWith("Contracts.txt", StringComparison.Ordinal)))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            foreach (var (document, symbol, contract) in Read(reader)) all.Add((document, symbol), contract);
        }
        // Scenes come after the texts, so that they join the contract a row has made, or start an
        // empty one where there is no row. The other way round, Add above would throw on the key,
        // as it does for a symbol with two top rows.
        foreach (var scene in scenes())
        {
            var key = (scene.row.modelFla!.id!, scene.row.id!);
            if (!all.TryGetValue(key, out var contract)) all.Add(key, contract = new Contract());
            contract.Ask(scene);
        }
        return all;
    }

    /// <summary>Scenes are tables of the game, each in a static field of its own.</summary>
    static IEnumerable<ICues> scenes() =>
        from type in typeof(ICues).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
        where typeof(ICues).IsAssignableFrom(field.FieldType)
        select (ICues)field.GetValue(null)!;

    public static List<(string Document, string Symbol, Contract Contract)> Read(TextReader text)
    {
        var all = new List<(string, string, Contract)>();
        var document = "";
        // The contracts that lead to the current row, by depth. A row at depth 1 cuts this back to
        // the top contract, which then is its parent; a row that skips a level throws.
        var open = new List<Contract>();
        while (text.ReadLine() is { } line)
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (words[0] == "#")
            {
                document = words[1];
                continue;
            }
            var depth = (line.Length - line.TrimStart().Length) / 2;
            open.RemoveRange(depth, open.Count - depth);
            // A way belongs to the contract above it and opens no level. It is tested before
            // children, or it would become a child named after its first node.
            if (words.Length == 3 && words[1] is "+" or "-") open[^1].Ways.Add((words[0], words[2], words[1] == "+"));
            else if (depth > 0) open.Add(addChildren(open[^1], words));
            else
            {
                var contract = new Contract();
                foreach (var word in words.Skip(1)) describe(contract, word);
                all.Add((document, words[0], contract));
                open.Add(contract);
            }
        }
        return all;
    }

    static Contract addChildren(Contract parent, string[] words)
    {
        var path = words[0].Split('>');
        foreach (var step in path[..^1])
        {
            var name = step.Split(':');
            // A step that is known already is reused, so several rows that begin with panelMc>
            // fill one clip.
            var known = parent.Children.Find(one => one.Name == name[0].Trim(MARKS));
            var holder = known?.Clip ?? new Contract();
            if (name.Length > 1) holder.Frames = (int)number(name[1]);
            if (known == null) parent.Children.AddRange(Names(name[0]).Select(name => child(name, holder)));
            parent = holder;
        }
        var last = path[^1].Split(':');
        var clip = new Contract { Frames = last.Length > 1 ? (int)number(last[1]) : 1 };
        (float X, float Y) apart = (0, 0);
        var place = new Contract.Child("", clip);
        // The first sign decides before the comma does, because "+0,-200" and ">200,0" have
        // commas, too.
        foreach (var word in words.Skip(1))
        {
            if (word[0] == '+') apart = pair(word[1..]);
            else if (word[0] == '>') place = place with { Goal = pair(word[1..]) };
            else if (word[0] == '*') place = place with { Scale = number(word[1..]) };
            else if (word[0] == '=') place = place with { Mark = word[1..] };
            else if (word.Contains(',')) place = place with { X = pair(word).X, Y = pair(word).Y, IsPlaced = true };
            else describe(clip, word);
        }
        // With "2000,800 +0,-200" nodeTop0..3 stand at y 800, 600, 400 and 200. They share one
        // clip, so rows indented below count for all four.
        foreach (var name in Names(last[0]))
        {
            var known = child(name, clip);
            parent.Children.Add(place with { Name = known.Name, IsText = known.IsText, IsButton = known.IsButton });
            place = place with { X = place.X + apart.X, Y = place.Y + apart.Y };
        }
        return clip;
    }

    static Contract.Child child(string name, Contract clip) =>
        new(name.Trim(MARKS), clip) { IsText = name[0] == '\'', IsButton = name[0] == '[' };

    /// <summary>"player1..4Mc" are four.</summary>
    static IEnumerable<string> Names(string name)
    {
        var dots = name.IndexOf("..", StringComparison.Ordinal);
        if (dots < 0) return [name];
        // In "player1..4Mc" both ends widen over the digits, which leaves 1 and 4 between "player"
        // and "Mc". Leading zeros are lost, since the numbers are written anew.
        int from = dots, to = dots + 2;
        while (from > 0 && char.IsDigit(name[from - 1])) from--;
        while (to < name.Length && char.IsDigit(name[to])) to++;
        int first = (int)number(name[from..dots]), last = (int)number(name[(dots + 2)..to]);
        return Enumerable.Range(first, last - first + 1).Select(i => name[..from] + i + name[to..]);
    }

    static void describe(Contract contract, string word)
    {
        // A lower case letter means a danger, and one that Danger does not have throws. Of the
        // rest, "640x480" is a size and a lone number the frames.
        if (word[0] == '@') contract.Labels.Add(word[1..]);
        else if (char.IsLower(word[0])) threaten(contract, word.Split(':'));
        else if (word.Split('x') is [var width, var height]) (contract.Width, contract.Height) = (number(width), number(height));
        else contract.Frames = (int)number(word);
    }

    static void threaten(Contract contract, string[] words)
    {
        contract.Danger |= Enum.Parse<Danger>(words[0], ignoreCase: true);
        if (words.Length == 1) return;
        // A name such as BEAM is a field of AttackFrames; "6-20" is none and is read as a span
        // below.
        if (typeof(AttackFrames).GetField(words[1])?.GetValue(null) is AttackFrames attack)
        {
            (contract.Strike, contract.End) = (attack.strike, attack.outro - 1);
            // A longer count earlier in the row is kept, but a count after this word replaces the
            // result.
            contract.Frames = Math.Max(contract.Frames, attack.outro + 1);
            return;
        }
        var span = words[1].Split('-');
        // "6-20" sets both ends, while "6-" leaves End as it was. The dash is needed either way.
        contract.Strike = (int)number(span[0]);
        if (span[1] != "") contract.End = (int)number(span[1]);
    }

    static (float X, float Y) pair(string word) => (number(word[..word.IndexOf(',')]), number(word[(word.IndexOf(',') + 1)..]));
    static float number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
