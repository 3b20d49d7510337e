/*
 * Describes the physical inputs of a controller as pairs of an input kind and a number.
 * ModelControllerButtonTypeEnum holds the kinds, ModelControllerMap names the button numbers, and
 * ModelControllerMapEnum joins both into named inputs that can be looked up by id or index. Both
 * catalogues fill themselves through create while their static fields initialise, so NULL and ALL
 * have to stay above the entries.
 */
namespace Qvx.Game;

public class ModelControllerButtonType(string id) : ModelBase(id);

public static class ModelControllerButtonTypeEnum
{
    /// <summary>
    /// Kind of the NULL button, so that an input without a kind still has an object to read.
    /// </summary>
    public static readonly ModelControllerButtonType NULL = new("");
    public static readonly Catalogue<ModelControllerButtonType> ALL = new(NULL);

    /// <summary>
    /// An axis or a hat gives two kinds, one for each direction, so half an axis can be handled
    /// like a button.
    /// </summary>
    public static readonly ModelControllerButtonType
        BUTTON = create("button"),
        AXIS_POSITIVE = create("axisPlus"),
        AXIS_NEGATIVE = create("axisNeg"),
        POV_X_POSITIVE = create("povXPlus"),
        POV_X_NEGATIVE = create("povXNeg"),
        POV_Y_POSITIVE = create("povYPlus"),
        POV_Y_NEGATIVE = create("povYNeg");

    public static ModelControllerButtonType create(string id) => ALL.add(new ModelControllerButtonType(id));
    public static ModelControllerButtonType getFromId(string? id) => ALL.getFromId(id);
    public static ModelControllerButtonType getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}

public static class ModelControllerMap
{
    /// <summary>
    /// Numbers that go into idBtn for inputs of kind BUTTON. They are device numbers, not places in
    /// the catalogue.
    /// </summary>
    public const int ACTION_BOT = 0, ACTION_RIGHT = 1, ACTION_LEFT = 2, ACTION_TOP = 3, LEFT_BUMPER = 4, RIGHT_BUMPER = 5,
        SELECT = 6, START = 7, LEFT_THUMB = 8, RIGHT_THUMB = 9;
}

public class ModelControllerButton(string id, ModelControllerButtonType modelButtonType, int idBtn) : ModelBase(id)
{
    /// <summary>
    /// Means something only together with modelButtonType: ACTION_BOT and LEFT_THUMB_RIGHT both
    /// carry 0, but one is a button and the other half an axis.
    /// </summary>
    public readonly int idBtn = idBtn;
    public readonly ModelControllerButtonType modelButtonType = modelButtonType;
}

public static class ModelControllerMapEnum
{
    /// <summary>
    /// The number is -1 because 0 is already a real button, ACTION_BOT.
    /// </summary>
    public static readonly ModelControllerButton NULL = new("", ModelControllerButtonTypeEnum.NULL, -1);
    public static readonly Catalogue<ModelControllerButton> ALL = new(NULL);

    /// <summary>
    /// The order here differs from the numbers: START (7) is registered before SELECT (6). Index
    /// and idBtn must not be swapped for each other.
    /// </summary>
    public static readonly ModelControllerButton
        ACTION_BOT = create("ActionBot", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.ACTION_BOT),
        ACTION_RIGHT = create("ActionRight", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.ACTION_RIGHT),
        ACTION_LEFT = create("ActionLeft", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.ACTION_LEFT),
        ACTION_TOP = create("ActionTop", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.ACTION_TOP),
        LEFT_BUMPER = create("leftBumper", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.LEFT_BUMPER),
        RIGHT_BUMPER = create("rightBumper", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.RIGHT_BUMPER),
        START = create("start", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.START),
        SELECT = create("select", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.SELECT),
        LEFT_THUMB = create("leftThumb", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.LEFT_THUMB),
        RIGHT_THUMB = create("rightThumb", ModelControllerButtonTypeEnum.BUTTON, ModelControllerMap.RIGHT_THUMB),
        LEFT_THUMB_UP = create("leftThumbUp", ModelControllerButtonTypeEnum.AXIS_NEGATIVE, 0),
        LEFT_THUMB_RIGHT = create("leftThumbRight", ModelControllerButtonTypeEnum.AXIS_POSITIVE, 0),
        LEFT_THUMB_DOWN = create("leftThumbDown", ModelControllerButtonTypeEnum.AXIS_POSITIVE, 0),
        LEFT_THUMB_LEFT = create("leftThumbLeft", ModelControllerButtonTypeEnum.AXIS_NEGATIVE, 0);

    public static ModelControllerButton create(string id, ModelControllerButtonType kind, int number) =>
        ALL.add(new ModelControllerButton(id, kind, number));

    public static ModelControllerButton getFromId(string? id) => ALL.getFromId(id);
    public static ModelControllerButton getFromIndex(int index) => ALL.getFromIndex(index);
    /// <summary>
    /// Gives the place in the catalogue, which getFromIndex takes back; for the device number read
    /// idBtn.
    /// </summary>
    public static int getIndexOf(ModelControllerButton button) => ALL.IndexOf(button);
    public static int getNum() => ALL.length;
}
