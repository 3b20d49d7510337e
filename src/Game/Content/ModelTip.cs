/*
 * Builds the fixed list of loading-screen tips and looks them up by id or index. ModelTip pairs an
 * id with a text, and create appends each row to ALL while the static fields are being set up. A
 * lookup that finds nothing gives NULL, which is not itself a row of ALL.
 */
namespace Qvx.Game;

/// <summary>A piece of advice on the loading screens.</summary>
public class ModelTip(string id, TextInstance pText) : ModelBase(id)
{
    public readonly TextInstance text = pText;

    public string getText() => text.getText();

    /// <summary>Milliseconds that a tip stays on the screen.</summary>
    public int getTimeToWait() => 4000;
    public bool hasToShowBtn() => false;
}

public static class ModelTipEnum
{
    public static readonly ModelTip NULL = new("", TextFactory.NULL);
    /// <summary>
    /// Must stay between NULL and the tips: static fields are initialised from top to bottom, and
    /// create already needs this list.
    /// </summary>
    public static readonly Catalogue<ModelTip> ALL = new(NULL);

    public static readonly ModelTip
        TIP_2 = create(TextFactory.TIP_2),
        TIP_3 = create(TextFactory.TIP_3),
        TIP_4 = create(TextFactory.TIP_4),
        TIP_5 = create(TextFactory.TIP_5),
        TIP_6 = create(TextFactory.TIP_6),
        TIP_7 = create(TextFactory.TIP_7),
        TIP_8 = create(TextFactory.TIP_8),
        TIP_9 = create(TextFactory.TIP_9),
        TIP_10 = create(TextFactory.TIP_10),
        TIP_11 = create(TextFactory.TIP_11),
        TIP_12 = create(TextFactory.TIP_12),
        TIP_13 = create(TextFactory.TIP_13),
        TIP_14 = create(TextFactory.TIP_14),
        TIP_15 = create(TextFactory.TIP_15),
        TIP_16 = create(TextFactory.TIP_16),
        TIP_17 = create(TextFactory.TIP_17);

    /// <summary>
    /// The number in the id is the count of rows already in ALL, not the one in the field name:
    /// TIP_2 becomes tip0 and TIP_17 becomes tip15. Inserting or moving a tip shifts the ids behind
    /// it.
    /// </summary>
    static ModelTip create(TextInstance pText) => ALL.add(new ModelTip("tip" + ALL.length, pText));

    public static ModelTip getFromId(string? id) => ALL.getFromId(id);
    public static ModelTip getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
