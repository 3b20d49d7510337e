/*
 * Opens a private room through ask of LogicRoom and redraws the view on a timer. The two run
 * independently: begin opens the room, RefreshFriendList starts the redrawing. Each redraw sets
 * the timer for the next one, until Dispose removes it.
 */
namespace Qvx.Game;

public readonly record struct MetaFriend(string friendId, string friendName);

/// <summary>A room for those who know its code.</summary>
public class LogicOnlineWithFriends(ViewBase? view, Callback? criticalErrorCallback) : LogicRoom(criticalErrorCallback)
{
    const float REFRESH_EVERY = 5000;

    public List<MetaFriend>? friendList;
    CallbackTimerEffect? refreshFriendListTimer;

    public override void begin() => CreateFriendRoom(MetaGameProgress.instance.modelGameDifficulty);
    public void CreateFriendRoom(ModelGameDifficulty diff) => ask(request => request.createRoom(MultiplayerModeEnum.OnlineWithFriends, diff, true));

    /// <summary>Now, and again and again until <see cref="Dispose"/>.</summary>
    public void RefreshFriendList()
    {
        refreshFriendListTimer = CallbackTimerEffect.addWaitCallFctToActor(actor!, RefreshFriendList, REFRESH_EVERY, false);
        view?.refresh();
    }

    /// <summary>
    /// Null without a friend list, empty for an empty one. Of each entry only roomName is filled
    /// in.
    /// </summary>
    public List<BaseRoomData>? getAsFakeRoomData() => friendList?.ConvertAll(friend => new BaseRoomData { roomName = friend.friendName });

    public override void Dispose()
    {
        base.Dispose();
        refreshFriendListTimer?.destroyAndRemoveFromActor();
        refreshFriendListTimer = null;
    }
}
