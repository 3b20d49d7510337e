namespace Qvx.Game;

/// <summary>Copies of lists that callbacks may change while they are walked, used again and again.</summary>
static class TempList<T>
{
    static readonly Stack<List<T>> spare = new();

    public static List<T> take(List<T> source)
    {
        var list = spare.TryPop(out var used) ? used : [];
        list.AddRange(source);
        return list;
    }

    public static void giveBack(List<T> list)
    {
        list.Clear();
        spare.Push(list);
    }
}
