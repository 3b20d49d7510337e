/*
 * Fixed values for who sits in a slot and for what steers a player. ModelPlayerType keeps its
 * three instances itself, with no table, while the control types are rows of a Catalogue and can
 * be found by id or position. Both are told apart with isEquals, wrapped in small methods that
 * answer yes or no.
 */
namespace Qvx.Game;

/// <summary>Who sits in a slot: nobody, a player of this machine, or one of another.</summary>
public class ModelPlayerType(string id) : ModelBase(id)
{
    public static readonly ModelPlayerType NONE = new("None"), LOCAL = new("Local"), ONLINE = new("Online");

    public bool isLocal() => isEquals(LOCAL);
    public bool isOnline() => isEquals(ONLINE);
    public bool isNone() => isEquals(NONE);

    /// <summary>
    /// Whatever is neither local nor online, NONE among them, has the null reward type.
    /// </summary>
    public ModelPlayerRewardType getRewardType() =>
        isLocal() ? ModelPlayerRewardTypeEnum.LOCAL_PLAYER : isOnline() ? ModelPlayerRewardTypeEnum.ONLINE_PLAYER : ModelPlayerRewardTypeEnum.NULL;
}

public class ModelPlayerControlType(string id, TextInstance name) : ModelBase(id)
{
    public readonly TextInstance name = name;

    public string getText() => name.getText();
    public override string toString() => getText();
    public bool isNone() => isEquals(ModelPlayerControlTypeEnum.NONE);
    public bool isKey() => isEquals(ModelPlayerControlTypeEnum.KEY);
    public bool isController() => isEquals(ModelPlayerControlTypeEnum.CONTROLLER);
}

public static class ModelPlayerControlTypeEnum
{
    /// <summary>
    /// Not the same as NONE: this is the null row of the table, while NONE is added to ALL with an
    /// id and text of its own.
    /// </summary>
    public static readonly ModelPlayerControlType NULL = new("", TextFactory.NULL);
    public static readonly Catalogue<ModelPlayerControlType> ALL = new(NULL);

    public static readonly ModelPlayerControlType
        NONE = create("none", TextFactory.CONTROLLER_TYPE_NONE),
        KEY = create("key", TextFactory.CONTROLLER_TYPE_KEY),
        CONTROLLER = create("controller", TextFactory.CONTROLLER_TYPE_CONTROLLER),
        AI = create("ai", TextFactory.NULL);

    public static ModelPlayerControlType create(string id, TextInstance text) => ALL.add(new ModelPlayerControlType(id, text));
    public static ModelPlayerControlType getFromId(string? id) => ALL.getFromId(id);
    public static ModelPlayerControlType getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
