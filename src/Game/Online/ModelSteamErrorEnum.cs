/*
 * Maps the numbers of online failures to texts for players. Rows made by create pair a code with a
 * text and are collected in ALL, which getFromErrorCode searches. getRefusal and getHelp switch on
 * the constants instead and have texts for some codes: 14, a full room, has both, 12 has a refusal
 * but an empty help, and 16 has neither, so getRefusal gives null and its caller needs a fallback.
 * Of the refusals, only that for 22 goes back to the row, to have the code filled in.
 */
using static Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>What can go wrong online, and how players are told. "[x]" in the text is the code.</summary>
public class ModelSteamError(string id, int errorCode, TextInstance errorText) : ModelBase(id)
{
    public readonly int errorCode = errorCode;
    public readonly TextInstance errorText = errorText;

    /// <summary>
    /// Puts the code wherever "[x]" stands; a text without it comes back unchanged. The invariant
    /// culture makes 22 come out as "22" whatever the language settings are.
    /// </summary>
    public string getTextWithCode() => errorText.getText().Replace("[x]", errorCode.ToString(System.Globalization.CultureInfo.InvariantCulture));
}

public static class ModelSteamErrorEnum
{
    /// <summary>
    /// The rows below repeat these numbers as literals, so a change has to be made in both places.
    /// Otherwise getRefusal, which goes by the constants, and getFromErrorCode, which goes by the
    /// rows, would take one code for two different failures. 0 is a real code here, so it cannot
    /// serve as "no error".
    /// </summary>
    public const int
        ERROR_CODE_SERVER_DISCONNECTED = 0, ERROR_CODE_LOST_CONNECTION_WITH_HOST = 1, ERROR_CODE_ERROR_SETTING_LOBBY_DATA = 2,
        ERROR_CODE_ERROR_UPDATING_LOBBY_DATA = 3, ERROR_CODE_INVALID_STEAM_LOBBY = 4, ERROR_CODE_INVALID_NETCODE_VERSION = 5,
        ERROR_CODE_ERROR_JOINING_LOBBY = 6, ERROR_CODE_ERROR_ALREADY_IN_LOBBY = 7, ERROR_CODE_ERROR_CREATING_LOBBY = 8,
        ERROR_CODE_ERROR_SETTING_LOBBY_TYPE = 9, ERROR_CODE_ERROR_INVALID_FRIEND_ID = 10, ERROR_CODE_ERROR_GETTING_LOBBY_DATA = 11,
        ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST = 12, ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED = 13, ERROR_CODE_ERROR_JOINING_LOBBY_FULL = 14,
        ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED = 15, ERROR_CODE_ERROR_JOINING_LOBBY_BANNED = 16, ERROR_CODE_ERROR_JOINING_LOBBY_LIMITED = 17,
        ERROR_CODE_ERROR_JOINING_LOBBY_CLAN_DISABLED = 18, ERROR_CODE_ERROR_JOINING_LOBBY_COMMUNITY_BAN = 19,
        ERROR_CODE_ERROR_JOINING_LOBBY_BLOCKED = 20, ERROR_CODE_ERROR_JOINING_LOBBY_BLOCKED_MEMBER = 21,
        ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS = 22;

    /// <summary>
    /// The answer for an unknown code; -1 lies outside the codes 0 to 22. TextFactory is written
    /// out because a bare NULL would mean this very field and not the one from the static using.
    /// </summary>
    public static readonly ModelSteamError NULL = new("", -1, TextFactory.NULL);
    /// <summary>
    /// Has to be initialised after NULL, which it takes, and before the rows, which create adds to
    /// it; static fields run in the order they are written.
    /// </summary>
    public static readonly Catalogue<ModelSteamError> ALL = new(NULL);

    /// <summary>
    /// The codes 0 to 22 appear once each, though 7 to 11 come last. That order does not matter to
    /// getFromErrorCode as long as no two rows share a code.
    /// </summary>
    public static readonly ModelSteamError
        STEAM_SERVER_DICONNECTED = create("steamServerDisconnected", 0, ERROR_MSG_STEAM_SERVER_DISCONNECTED),
        LOST_CONNECTION_WITH_HOST = create("lostConnectionToHost", 1, ERROR_MSG_STEAM_LOST_CONNECTION_WITH_HOST),
        ERROR_SETTING_LOBBY_DATA = create("errorSettingLobbyData", 2, ERROR_MSG_STEAM_ERROR_SETTING_LOBBY_DATA),
        ERROR_UPDATING_LOBBY_DATA = create("errorUpdatingLobbyData", 3, ERROR_MSG_STEAM_ERROR_UPDATING_LOBBY_DATA),
        INVALID_STEAM_LOBBY = create("invalidSteamLobby", 4, ERROR_MSG_STEAM_ERROR_INVALID_LOBBY),
        INVALID_NETCODE_VERSION = create("invalidNetcodeVersion", 5, ERROR_MSG_STEAM_ERROR_INVALID_NETCODE_VERSION),
        ERROR_JOINING_LOBBY = create("errorJoiningLobby", 6, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY),
        ERROR_JOINING_LOBBY_DOESNT_EXIST = create("errorJoiningLobbyDoesntExist", 12, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_DOESNT_EXIST),
        ERROR_JOINING_LOBBY_NOT_ALLOWED = create("errorJoiningLobbyNotAllowed", 13, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_NOT_ALLOWED),
        ERROR_JOINING_LOBBY_FULL = create("errorJoiningLobbyFull", 14, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_FULL),
        ERROR_JOINING_LOBBY_UNEXPECTED = create("errorJoiningLobbyUnexpected", 15, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_UNEXPECTED),
        ERROR_JOINING_LOBBY_BANNED = create("errorJoiningLobbyBanned", 16, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_BANNED),
        ERROR_JOINING_LOBBY_LIMITED = create("errorJoiningLobbyLimited", 17, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_LIMITED),
        ERROR_JOINING_LOBBY_CLAN_DISABLED = create("errorJoiningLobbyClanDisabled", 18, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_CLAN_DISABLED),
        ERROR_JOINING_LOBBY_COMMUNITY_BAN = create("errorJoiningLobbyCommunityBan", 19, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_COMMUNITY_BAN),
        ERROR_JOINING_LOBBY_BLOCKED = create("errorJoiningLobbyBlocked", 20, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_BLOCKED_YOU),
        ERROR_JOINING_LOBBY_BLOCKED_MEMBER = create("errorJoiningLobbyBlockedMember", 21, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_BLOCKED_MEMBER),
        ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS = create("errorJoiningLobbyTooManyAttempts", 22, ERROR_MSG_STEAM_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS),
        ERROR_ALREADY_IN_LOBBY = create("errorAlreadyInLobby", 7, ERROR_MSG_STEAM_ERROR_ALREADY_IN_LOBBY),
        ERROR_CREATING_LOBBY = create("errorCreatingLobby", 8, ERROR_MSG_STEAM_ERROR_CREATING_LOBBY),
        ERROR_SETTING_LOBBY_TYPE = create("errorSettingLobbyType", 9, ERROR_MSG_STEAM_ERROR_SETTING_LOBBY_TYPE),
        ERROR_INVALID_FRIEND_ID = create("errorInvalidFriendId", 10, ERROR_MSG_STEAM_ERROR_INVALID_FRIEND_ID),
        ERROR_GETTING_LOBBY_DATA = create("errorGettingLobbyData", 11, ERROR_MSG_STEAM_ERROR_GETTING_LOBBY_DATA);

    static ModelSteamError create(string id, int code, TextInstance text) => ALL.add(new ModelSteamError(id, code, text));

    /// <summary>
    /// Compares row by row and, unlike the packet lookup, stays silent when nothing matches: 23
    /// gives NULL without a log line. Callers who must tell an unknown code from a known one
    /// compare with NULL.
    /// </summary>
    public static ModelSteamError getFromErrorCode(int code)
    {
        foreach (var row in ALL)
            if (row.errorCode == code)
                return row;
        return NULL;
    }

    /// <summary>Why one did not get into a room, in words for players; null when there is nothing better to say than that it failed.</summary>
    public static string? getRefusal(int code) => code switch
    {
        ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST => REFUSED_NOBODY_ANSWERS.getText(),
        ERROR_CODE_INVALID_STEAM_LOBBY => REFUSED_WRONG_CODE.getText(),
        ERROR_CODE_INVALID_NETCODE_VERSION => REFUSED_OTHER_VERSION.getText(),
        // where one can be entered, its panel says that it was wrong
        ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED => HELP_PASSWORD.getText(),
        ERROR_CODE_ERROR_JOINING_LOBBY_FULL => ERROR_MSG_ONLINE_ROOM_FULL.getText(),
        ERROR_CODE_ERROR_ALREADY_IN_LOBBY => REFUSED_ALREADY_IN.getText(),
        ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS => getFromErrorCode(code).getTextWithCode(),
        ERROR_CODE_ERROR_CREATING_LOBBY => REFUSED_NO_PORT.getText(),
        ERROR_CODE_LOST_CONNECTION_WITH_HOST => AUTO_LINE_LOST.getText(),
        _ => null,
    };

    /// <summary>What to do about it.</summary>
    public static string getHelp(int code) => code switch
    {
        ERROR_CODE_INVALID_NETCODE_VERSION => HELP_OTHER_VERSION.getText(),
        ERROR_CODE_ERROR_JOINING_LOBBY_FULL => HELP_ROOM_FULL.getText(),
        ERROR_CODE_ERROR_CREATING_LOBBY => HELP_NO_PORT.getText(),
        ERROR_CODE_LOST_CONNECTION_WITH_HOST => HELP_LINE_LOST.getText(),
        _ => "",
    };
}
