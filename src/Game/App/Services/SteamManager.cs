namespace Qvx.Game;

public static class SteamManager
{
    public static string InvitedLobbyId = "";

    public static void RegisterInviteLobbyCallback(Callback callback) { }
}
