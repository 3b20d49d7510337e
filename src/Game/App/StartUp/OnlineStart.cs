namespace Qvx.Game;

/// <summary>
/// The way into a room without menus: --room opens one for friends, --public enters any that is open to all, both with --hard for a hard run;
/// +connect_lobby CODE enters that of a friend.
/// With --name NAME friends read that. With --loopback nothing leaves this machine.
/// </summary>
public static class OnlineStart
{
    static bool isHard, isPublic;

    public static bool isLoopback { get; private set; }

    public static readonly StartVariant variant = new("Room", VersionInfo.VersionType.Normal, _ => UI_SeizureWarning.createTo(new Callback(open)));

    static void open()
    {
        MetaGameProgress.instance.modelGameDifficulty = isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL;
        _ = new UI_MatchMakingWaiting(isPublic ? UI_Matchmaking_Mode.Global : UI_Matchmaking_Mode.Friends);
    }

    /// <summary>Whether the arguments ask for a room.</summary>
    public static bool read(string[] arguments)
    {
        isHard = arguments.Contains("--hard");
        isLoopback = arguments.Contains("--loopback");
        isPublic = arguments.Contains("--public");
        return isPublic || arguments.Contains("--room");
    }
}
