namespace Qvx.Game;

/// <summary>
/// Whoever waits alone in a lobby open to all looks for others who do the same, and goes to them. Only one of two has a reason to go.
/// </summary>
public class LogicMeetStrangers(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float LOOK_EVERY = 2000;

    float waited;

    bool isAlone => director.isInLobby && director.logicMultiplayerLobby!.IsInLobbyIdle && !director.logicUIMultiplayerPause.IsQuitPopupDisplayed
        && director.IsHost() && director.multiplayerRoom.roomState!.allClients.Count == 1;

    public override void update()
    {
        base.update();
        if (!isAlone) waited = 0;
        else if ((waited += GameSpeed.getDeltaTime()) >= LOOK_EVERY) look();
    }

    async void look()
    {
        waited = float.MinValue;
        var isSomebodyThere = await MainGame.instance.GetMatchMaker().IsSomebodyWaiting();
        waited = 0;
        if (isSomebodyThere && !destroyed && isAlone) director.GoToStrangers();
    }
}
