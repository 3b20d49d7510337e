/*
 * Lists the sets of sound effects and finds them by id or index through one catalogue. The static
 * fields fill it as they are initialised, and each set derives its bundle path from its id, so
 * "tower" lies at "sfx/tower".
 */
namespace Qvx.Game;

/// <summary>A set of sound effects that is loaded together.</summary>
public class ModelBundle(string id) : ModelBase(id)
{
    public string getPath() => "sfx/" + id;
}

public static class ModelBundleEnum
{
    public static readonly ModelBundle NULL_ = new("");
    /// <summary>
    /// Must stand above the sets: static fields are initialised in textual order, and create adds
    /// to it.
    /// </summary>
    public static readonly Catalogue<ModelBundle> ALL = new(NULL_);

    public static readonly ModelBundle
        GENERIC = create("generic"),
        INDUSTRY = create("industry"),
        ISLAND = create("island"),
        PARADISE = create("paradise"),
        TOWER = create("tower"),
        TUTO = create("tuto"),
        VOLCANO = create("volcano"),
        YORVPELAXIN = create("yorvpelaxin");

    static ModelBundle create(string id) => ALL.add(new ModelBundle(id));

    public static ModelBundle getFromId(string? id) => ALL.getFromId(id);
    public static ModelBundle getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
