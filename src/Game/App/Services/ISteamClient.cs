namespace Qvx.Game;

/// <summary>What the game needs of the platform's client library. Without one, the game runs on local services.</summary>
public interface ISteamClient
{
    event Action<bool>? OverlayActivated;
    /// <summary>The lobby and the friend who asks.</summary>
    event Action<ulong, ulong>? LobbyJoinRequested;

    string UserName { get; }
    ulong UserId { get; }
    string GameLanguage { get; }
    string BetaBranch { get; }

    bool FileExists(string name);
    byte[]? FileRead(string name);
    bool FileWrite(string name, byte[] data);
    bool FileDelete(string name);

    bool SetAchievement(string name);
    void StoreStats();
    void ClearAchievement(string name);
    void SetRichPresence(string key, string value);

    void OpenInviteOverlay(ulong lobbyId);
    void LeaveLobby(ulong lobbyId);
    Task<byte[]?> GetAuthTicket(TimeSpan longest);
    void CancelAuthTicket();
}
