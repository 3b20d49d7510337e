/*
 * Connects the game to a chat client through IDiscordClient, which a factory passed to the
 * constructor creates from the application id. Once initialize has succeeded, setPresence sends
 * the current activity, update pumps the callbacks, and a join from outside is decoded, kept for
 * GetRoomToJoin and announced by event.
 */
namespace Qvx.Game;

public record DiscordJoinRequestInfo(string userName, long userId, PixelImage? avatarImage);

/// <summary>What the game needs of the chat client's library.</summary>
public interface IDiscordClient
{
    event Action<DiscordJoinRequestInfo>? JoinRequested;
    event Action<string>? Joined;

    void RegisterSteam(uint applicationId);
    void UpdateActivity(in MetaRichPresence data, string? joinSecret, Action<int> result);
    void Reply(long userId, bool accept, Action<int> result);
    void RunCallbacks();
    void Dispose();
}

/// <summary>Shows the game in the chat client and lets friends join from there. The slot stays empty in the release.</summary>
public class DiscordRichPresence(Func<long, IDiscordClient> start) : IRichPresence
{
    const char MASK = (char)0x5A;

    bool m_Initialized;
    string m_AppId = "0", m_OtherId = "0";
    IDiscordClient? m_Discord;
    string? m_RoomToJoin;

    public event Action<DiscordJoinRequestInfo>? JoinRequestReceived;
    public event Action<string>? ActivityJoined;

    public void initialize(string appId, string otherId)
    {
        // Set only at the very end, so a failed attempt can be repeated while a finished one is
        // never doubled.
        if (m_Initialized) return;
        (m_AppId, m_OtherId) = (appId, otherId);
        try
        {
            m_Discord = start(FlashUtils.myParseLong(appId));
        }
        catch (Exception e)
        {
            Log.Error("ERROR : Calling discord Constructor :: " + e.Message);
            return;
        }
        try
        {
            m_Discord.RegisterSteam(FlashUtils.myParseUInt(otherId));
        }
        catch (Exception e)
        {
            // A client that could not register is given up whole; the null field turns the other
            // methods into no-ops.
            m_Discord.Dispose();
            m_Discord = null;
            Log.Error("ERROR : Calling discord Activity Manager RegisterSteam :: " + e.Message);
            return;
        }
        m_Discord.JoinRequested += request => JoinRequestReceived?.Invoke(request);
        m_Discord.Joined += join;
        m_Initialized = true;
    }

    void join(string secret)
    {
        // Kept as well as announced, since a join may come before anybody listens to the event;
        // SteamManager.start collects it then.
        m_RoomToJoin = EncryptDecryptSecret(secret);
        if (m_RoomToJoin != null) ActivityJoined?.Invoke(m_RoomToJoin);
    }

    public void setPresence(MetaRichPresence data)
    {
        // Tries again with the ids of the last initialize, so a client that failed to start
        // earlier can still connect.
        if (!m_Initialized) initialize(m_AppId, m_OtherId);
        m_Discord?.UpdateActivity(data, EncryptDecryptSecret(data.m_partyId), result => Log.Info($"DISCORD : Update Activity {result}"));
    }

    public void update()
    {
        // An exception from the callbacks is logged and goes no further, so it cannot break the
        // caller's update.
        try
        {
            m_Discord?.RunCallbacks();
        }
        catch (Exception e)
        {
            Log.Debug("Discord: " + e.Message);
        }
    }

    /// <summary>Gives the room once.</summary>
    public string? GetRoomToJoin()
    {
        var room = m_RoomToJoin;
        m_RoomToJoin = null;
        return room;
    }

    public void AcceptJoinRequest(long userId) => m_Discord?.Reply(userId, true, result => Log.Info($"DISCORD : Accept Invite Result : {result}"));
    public void DeclineJoinRequest(long userId) => m_Discord?.Reply(userId, false, result => Log.Info($"DISCORD : Decline Invite Result : {result}"));

    /// <summary>Twice gives the text back.</summary>
    public static string? EncryptDecryptSecret(string? aSecret) =>
        string.IsNullOrEmpty(aSecret) ? null : string.Create(aSecret.Length, aSecret, (to, from) =>
        {
            // XOR with one constant undoes itself: 'A' (0x41) becomes 0x1B, and 0x1B becomes 0x41
            // again. The length stays the same.
            for (var i = 0; i < to.Length; i++) to[i] = (char)(from[i] ^ MASK);
        });
}
