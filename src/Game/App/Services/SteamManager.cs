/*
 * Holds the one platform client and the invitation that online play acts on. start takes the
 * client or runs without it, looks for an invitation on the command line and then in the chat
 * client, and sets a first language. Later invitations, from the overlay or the chat client, store
 * the lobby id and then call the registered callback. Without a client the other methods do
 * nothing or return null or zero.
 */
namespace Qvx.Game;

/// <summary>The client's life, its overlay, and invitations to a lobby.</summary>
public static class SteamManager
{
    static ISteamClient? client;
    static Callback? inviteGameCallback;
    static ulong? m_currentSteamLobby;
    static LocalUser? user;

    /// <summary>The lobby to join; start-up and online play read it.</summary>
    public static string InvitedLobbyId = "";
    public static bool IsOverlayDisplayed { get; private set; }
    public static bool Initialized => client != null;
    public static string? UserName => client?.UserName ?? user?.Name;
    internal static ISteamClient? Client => client;

    public static void RegisterInviteLobbyCallback(Callback inviteLobbyCallback) => inviteGameCallback = inviteLobbyCallback;

    /// <summary>Without a client the invitation comes from the command line, and name and language from the system.</summary>
    public static void start(ISteamClient? steamClient, string[] arguments, LocalUser? localUser = null)
    {
        // Guards only against a second start over a live client, whose events would otherwise be
        // subscribed twice; reset clears the field.
        if (client != null) throw new InvalidOperationException("Tried to Initialize the SteamAPI twice in one session!");
        (client, user) = (steamClient, localUser);
        // Text without a recognisable room code is kept as it is.
        if (CommandLine.textAfter(arguments, CommandLine.CONNECT_ARG) is { } invitation) InvitedLobbyId = RoomCode.Find(invitation) ?? invitation;
        if (ExternalAPIManager.richPresence is DiscordRichPresence discord)
        {
            discord.ActivityJoined += OnDiscordActivityJoin;
            // The command line wins. GetRoomToJoin is then not even called, so the room stays with
            // the chat client.
            if (InvitedLobbyId == "" && discord.GetRoomToJoin() is { Length: > 0 } room)
            {
                Log.Info("Got room id from discord");
                InvitedLobbyId = room;
            }
        }
        if (client == null)
        {
            Log.Info("No platform client: save, achievements and name are local");
            speak(ModelLanguageEnum.getFromSystem(localUser?.Languages ?? [], language => language.canBeWritten()));
            return;
        }
        client.LobbyJoinRequested += OnInviteRequested;
        client.OverlayActivated += OnGameOverlayActivated;
        speak(ModelLanguageEnum.getFromSteamAPICode(client.GameLanguage));
    }

    // until the save says which one was chosen
    static void speak(ModelLanguage language)
    {
        // A language that is unknown or cannot be written leaves the current one in place.
        if (!language.isNull && language.canBeWritten()) TextFactory.CRNT_LANG = language;
    }

    /// <summary>
    /// Input is off exactly as long as the overlay is open, so that keys typed there do not also
    /// steer the game.
    /// </summary>
    public static void OnGameOverlayActivated(bool active) => IsOverlayDisplayed = InputManager.inputDisabled = active;

    public static void OnInviteRequested(ulong lobbyId, ulong friendId)
    {
        // Must be stored before the callback, because MainGame reads it there to join. The
        // invariant culture keeps the digits plain on every system.
        InvitedLobbyId = lobbyId.ToString(System.Globalization.CultureInfo.InvariantCulture);
        inviteGameCallback?.call();
    }

    public static void OnDiscordActivityJoin(string roomId)
    {
        Log.Info("Steam:OnDiscordActivityJoin, roomdId = " + roomId);
        InvitedLobbyId = roomId;
        inviteGameCallback?.call();
    }

    public static void QuitSteamLobby()
    {
        // The lobby is forgotten even without a client, so a second call does nothing.
        if (m_currentSteamLobby is { } lobby) client?.LeaveLobby(lobby);
        m_currentSteamLobby = null;
    }

    public static void OpenInviteOverlay()
    {
        if (m_currentSteamLobby is { } lobby) client?.OpenInviteOverlay(lobby);
    }

    /// <summary>
    /// Null without a client or when no ticket is given, with ten seconds passed as the longest
    /// wait. The bytes 0x0A 0xFF become "0aff".
    /// </summary>
    public static async Task<string?> GetAuthTicket() =>
        client != null && await client.GetAuthTicket(TimeSpan.FromSeconds(10)) is { } ticket ? Convert.ToHexStringLower(ticket) : null;

    public static void CancelAuthTicket() => client?.CancelAuthTicket();
    public static ulong GetSteamUserId() => client?.UserId ?? 0;

    internal static void reset()
    {
        client = null;
        user = null;
        inviteGameCallback = null;
        m_currentSteamLobby = null;
        InvitedLobbyId = "";
        IsOverlayDisplayed = false;
    }
}
