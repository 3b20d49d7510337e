namespace Qvx.Game;

/// <summary>The rows of one catalogue in their fixed order. A search without a match gives the null row.</summary>
public class Catalogue<T>(T nullRow) : VectorFlash<T> where T : ModelBase
{
    readonly Dictionary<string, T> byId = [];

    /// <summary>A second row with a known id keeps its place but is never found by id.</summary>
    public T add(T row, string duplicateMessage = "Duplicate ID!")
    {
        if (!byId.TryAdd(row.id!, row)) Log.Error(duplicateMessage);
        push(row);
        return row;
    }

    public T getFromId(string? id) => id != null && byId.TryGetValue(id, out var row) ? row : nullRow;
    public T getFromIndex(int index) => (uint)index < (uint)length ? this[index] : nullRow;
}
