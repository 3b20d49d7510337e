namespace Qvx.Game;

/// <summary>Whoever was in a room when the game ended is asked whether to go back, if friends are still there. It waits for the main menu.</summary>
public class LogicBackToFriends : ActorComponent
{
    bool isSearching;

    static bool isMenuOpen => UIBase.manager.getFirst<UI_MainMenu02>() is { destroyed: false } menu && menu.takesInput();

    public static void beginIfNeeded()
    {
        if (LastRoom.read() != null) MainGame.dummyActor.addComponent(new LogicBackToFriends());
    }

    public override void update()
    {
        base.update();
        if (!isSearching && isMenuOpen) search();
    }

    async void search()
    {
        isSearching = true;
        var found = await SocketMatchmaker.Instance.findLastRoom();
        if (destroyed) return;
        if (found is not { } room) LastRoom.forget();
        // whoever has chosen something meanwhile is asked when he comes back to the menu
        else if (!isMenuOpen)
        {
            isSearching = false;
            return;
        }
        else UI_PopUpNew.createQuestionYesNo(
            TextFactory.BACK_TO_FRIENDS.getText(), string.Join(", ", room.names), "", new Callback(() => goTo(room.id)), new Callback(stay));
        destroyAndRemoveFromActor();
    }

    static void stay()
    {
        LastRoom.forget();
        MainGame.instance.GetMatchMaker().Dispose();
    }

    static void goTo(string room)
    {
        SteamManager.InvitedLobbyId = room;
        MainGame.instance.OnLobbyInviteAccepted();
    }
}
