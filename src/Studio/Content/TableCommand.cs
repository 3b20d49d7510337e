/*
 * Finds the catalogues by reflection, so a new one is listed without a change here. run collects
 * the types that rowsOf can read, picks one by its name, and prints its rows in the order of ALL.
 * Each line joins the field name that members found for the row with the text that describe makes
 * of its fields.
 */
using System.Reflection;

namespace Qvx.Studio;

/// <summary>Prints a catalogue: a row a line, with all its simple fields.</summary>
static class TableCommand
{
    public static int run(string[] args)
    {
        GameStatics.init();
        var tables = typeof(ModelBase).Assembly.GetTypes()
            .Where(type => type.Name.StartsWith("Model", StringComparison.Ordinal) && rowsOf(type) != null).OrderBy(type => type.Name)
            .ToArray();
        // "Fla" and "ModelFlaEnum" both name the same table, in upper or lower case.
        if (args.Length == 0
            || Array.Find(tables, type => type.Name.Equals(args[0], StringComparison.OrdinalIgnoreCase)
                || type.Name.Equals($"Model{args[0]}Enum", StringComparison.OrdinalIgnoreCase)) is not { } table)
        {
            Console.Error.WriteLine("table NAME, one of:");
            foreach (var type in tables) Console.Error.WriteLine($"  {type.Name["Model".Length..].Replace("Enum", "")}");
            return 2;
        }
        var names = members(table);
        var place = 0;
        foreach (var row in rowsOf(table)!) Console.WriteLine($"{place++,4}  {names.GetValueOrDefault(row, "-"),-40} {row.id,-40} {describe(row)}");
        return 0;
    }

    /// <summary>
    /// The array is asked for by reflection because the type of ALL is not known here; null, when
    /// the field or its toArray is missing, keeps the type out of the list.
    /// </summary>
    static ModelBase[]? rowsOf(Type table) =>
        table.GetField("ALL", BindingFlags.Public | BindingFlags.Static)?.GetValue(null) is { } rows
            ? rows.GetType().GetMethod("toArray")?.Invoke(rows, null) as ModelBase[] : null;

    static Dictionary<ModelBase, string> members(Type table)
    {
        // Rows are told apart by reference, so two with equal contents keep their own names; of
        // two fields with the same row, the first found wins.
        var names = new Dictionary<ModelBase, string>(ReferenceEqualityComparer.Instance);
        foreach (var field in table.GetFields(BindingFlags.Public | BindingFlags.Static))
            if (field.GetValue(null) is ModelBase row)
                names.TryAdd(row, field.Name);
        return names;
    }

    static string describe(ModelBase row) =>
        string.Join("  ", row.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.Name != "id")
            .Select(field => (field.Name, Text: textOf(field.GetValue(row)))).Where(field => field.Text != "")
            .Select(field => $"{field.Name}={field.Text}"));

    /// <summary>
    /// Another row gives only its id, so rows that refer to each other cannot lead in circles. An
    /// empty text makes describe leave the field out.
    /// </summary>
    static string textOf(object? value) => value switch
    {
        null => "",
        ModelBase row => row.id ?? "",
        string text => text,
        ValueType number => Convert.ToString(number, System.Globalization.CultureInfo.InvariantCulture) ?? "",
        IEnumerable<ModelBase> rows => string.Join(",", rows.Select(row => row.id)),
        _ => "",
    };
}
