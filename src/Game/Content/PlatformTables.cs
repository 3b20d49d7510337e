/*
 * Holds two separate tables: console errors with a code and a text, and the names of player
 * statistics. In both, create builds a row, adds it to ALL and returns it for the static field, so
 * ALL has to be initialised above those fields. Errors are searched by code and statistics by id,
 * and a miss gives the NULL_ row of the table.
 */
namespace Qvx.Game;

/// <summary>An error that a console's online service reports.</summary>
public class ModelPS4Error(string id, int errorCode, TextInstance errorText) : ModelBase(id)
{
    /// <summary>
    /// The errorCode on the right is the constructor parameter, which hides the field inside an
    /// initialiser.
    /// </summary>
    public readonly int errorCode = errorCode;
    public readonly TextInstance errorText = errorText;
}

public static class ModelPS4ErrorEnum
{
    public static readonly ModelPS4Error NULL_ = new("", -1, TextFactory.NULL);
    public static readonly Catalogue<ModelPS4Error> ALL = new(NULL_);

    public static readonly ModelPS4Error
        KICKOUT_ACTION = create("kickoutAction", 2, TextFactory.ERROR_MSG_PS4_KICKOUT_ACTION),
        SERVER_INTERNAL = create("serverInternal", 6, TextFactory.ERROR_MSG_PS4_SERVER_INTERNAL),
        CONNECTION_ERROR = create("connectionError", 7, TextFactory.ERROR_MSG_PS4_CONNECTION_ERROR),
        SIGNED_OUT = create("signedOut", 8, TextFactory.ERROR_MSG_PS4_SIGNED_OUT),
        SYSTEM_ERROR = create("systemError", 9, TextFactory.ERROR_MSG_PS4_SYSTEM_ERROR),
        CONTEXT_ERROR = create("contextError", 10, TextFactory.ERROR_MSG_PS4_CONTEXT_ERROR);

    public static ModelPS4Error create(string id, int code, TextInstance text) => ALL.add(new ModelPS4Error(id, code, text));

    /// <summary>
    /// Walks ALL from the front, so the first row with the code wins: 7 gives CONNECTION_ERROR,
    /// while 3 matches no row above and gives NULL_.
    /// </summary>
    public static ModelPS4Error getFromErrorCode(int code)
    {
        foreach (var row in ALL)
            if (row.errorCode == code)
                return row;
        return NULL_;
    }
}

/// <summary>A statistic that a streaming platform keeps.</summary>
public class ModelStadiaGamerStat(string id) : ModelBase(id);

public static class ModelStadiaGamerStatEnum
{
    public static readonly ModelStadiaGamerStat NULL_ = new("");
    public static readonly Catalogue<ModelStadiaGamerStat> ALL = new(NULL_);

    public static readonly ModelStadiaGamerStat
        BEAT_POINTS = create("beat_points"),
        DEATH_COUNT = create("death_count"),
        NUMBER_CHALLENGE = create("number_challenge"),
        NUMBER_RESCUE = create("number_rescue"),
        LEVELS_PLAYED = create("levels_played");

    /// <summary>
    /// A name used twice logs this message, yet the new row is still added and returned; getFromId
    /// goes on giving the first one.
    /// </summary>
    public static ModelStadiaGamerStat create(string name) => ALL.add(new ModelStadiaGamerStat(name), "Duplicate ID");
    public static ModelStadiaGamerStat getFromId(string? id) => ALL.getFromId(id);
}
