/*
 * Lists the keyboard layouts and steps through them in either direction, wrapping at both ends of
 * the catalogue.
 */
namespace Qvx.Game;

public class ModelKeyboardLayout(string id) : ModelBase(id)
{
    /// <summary>
    /// Only the NULL layout is hidden.
    /// </summary>
    public bool isVisible() => !isNull;
    public override string toString() => id ?? "";
}

public static class ModelKeyboardLayoutEnum
{
    public static readonly ModelKeyboardLayout NULL = new("");
    public static readonly Catalogue<ModelKeyboardLayout> ALL = new(NULL);

    public static readonly ModelKeyboardLayout QWERTY = create("qwerty"), AZERTY = create("azerty"), DVORAK = create("dvorak");

    public static ModelKeyboardLayout create(string id) => ALL.add(new ModelKeyboardLayout(id));
    public static ModelKeyboardLayout getFromId(string? id) => ALL.getFromId(id);
    public static ModelKeyboardLayout getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getIdOfModel(ModelKeyboardLayout layout) => ALL.IndexOf(layout);

    /// <summary>The layout that many steps away, round and round.</summary>
    public static ModelKeyboardLayout getNext(ModelKeyboardLayout layout, int step)
    {
        if (step == 0) return layout;
        // The remainder keeps the sign of the left side, so stepping back can go below zero. With
        // a length of 3, index 0 and step -1 give -1, and the next line lifts it to 2.
        var i = (getIdOfModel(layout) + step) % ALL.length;
        return ALL[i < 0 ? i + ALL.length : i];
    }
}
