using static Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>Tells why somebody is not in a room: the reason is the heading, and what helps stands below.</summary>
public static class RoomNotice
{
    const string SENTENCE_ENDS = ".。";

    /// <summary>With a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    public static void tell(int code)
    {
        if (ModelSteamErrorEnum.getRefusal(code) is { } reason)
        {
            // what follows the first sentence helps already
            var end = reason.IndexOfAny(SENTENCE_ENDS.ToCharArray()) + 1;
            if (end == 0) end = reason.Length;
            var help = reason[end..].Trim();
            tell(reason[..end], help == "" ? ModelSteamErrorEnum.getHelp(code) : help, "");
        }
        else
        {
            var row = ModelSteamErrorEnum.getFromErrorCode(code);
            tell(ERROR_MSG_GENERIC_ONLINE.getText(), row.isNull ? ERROR_MSG_ONLINE_ERROR_JOINING.getText() : row.getTextWithCode(),
                ERROR_MSG_ONLINE_TRY_AGAIN_GENERIC.getText());
        }
    }

    public static void tellTimeout() =>
        tell(ERROR_MSG_GENERIC_ONLINE.getText(), ERROR_MSG_ONLINE_JOIN_TIMEOUT.getText(), ERROR_MSG_ONLINE_TRY_AGAIN_GENERIC.getText());

    static void tell(string header, string first, string second) => UI_PopUpNewOkOnly.createQuestionOkOnly(header, first, second, null);
}
