namespace Qvx.Game;

/// <summary>
/// Whoever waits alone in a lobby open to all looks for others who do the same, and goes to them. Only one of two has a reason to go.
/// </summary>
public class LogicMeetStrangers(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float LOOK_EVERY = 2000;

    float waited;
    /// <summary>Somebody else waits alone, too, and neither can go to the other.</summary>
    public bool isOtherVersionNear { get; private set; }

    bool isAlone => director.isInLobby && director.logicMultiplayerLobby!.IsInLobbyIdle && !director.logicUIMultiplayerPause.IsQuitPopupDisplayed
        && director.IsHost() && director.multiplayerRoom.roomState!.allClients.Count == 1;

    public override void update()
    {
        base.update();
        if (!isAlone) (waited, isOtherVersionNear) = (0, false);
        else if ((waited += GameSpeed.getDeltaTime()) >= LOOK_EVERY) look();
    }

    async void look()
    {
        waited = float.MinValue;
        var isSomebodyThere = await MainGame.instance.GetMatchMaker().IsSomebodyWaiting();
        waited = 0;
        isOtherVersionNear = isAlone && ActorMultiplayerLevelLogic.circle.foundOfOtherVersion
            .Exists(room => room.mode is MultiplayerModeEnum.OnlineGlobalMatchmaking or MultiplayerModeEnum.None);
        if (isSomebodyThere && !destroyed && isAlone) director.GoToStrangers();
    }
}
