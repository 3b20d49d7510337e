namespace Qvx.Game;

/// <summary>Nobody can stop a song for all: the pause key asks whether to quit, and the song goes on meanwhile.</summary>
public class LogicUIMultiplayerPause(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const int TO_BLACK = 30;

    UI_PopUpNew? m_QuitPopup;
    bool isPressed;

    public bool IsQuitPopupDisplayed => m_QuitPopup != null;

    public override void update()
    {
        base.update();
        if (inputPause()) askToQuit();
    }

    /// <summary>Where a long press of the same key starts the run, only a short one asks.</summary>
    public bool inputPause()
    {
        var isDone = InputManager.inputPause() || InputManager.inputOptions();
        var start = ModelControlActionEnum.UI_START_ONLINE_GAME;
        // it may be the first touch of all
        var isHeld = director.isInLobby && director.IsHost()
            && (PlayerManager.instance.isActionDownByAnyPlayer(start) || InputManager.IsActionDownBySystemPlayer(start));
        if (isHeld)
        {
            isPressed |= isDone;
            return false;
        }
        // the press that began the run has been answered
        isDone |= isPressed && director.isInLobby;
        isPressed = false;
        return isDone;
    }

    public bool canPause() => !UIBase.manager.hasInstanceOf<UI_PopUpNew>()
        && (director.isInLobby ? director.logicMultiplayerLobby!.IsInLobbyIdle : !director.logicPlayers.isAllHeroDead());

    public void askToQuit()
    {
        if (canPause()) pause();
    }

    public void pause()
    {
        m_QuitPopup = UI_PopUpNew.createQuitMultiplayer(new Callback(onYes), new Callback(onCancel), true);
        HeroControl.PAUSE_CONTROL = true;
    }

    void onYes()
    {
        onCancel();
        leave();
    }

    void onCancel()
    {
        m_QuitPopup = null;
        HeroControl.PAUSE_CONTROL = false;
    }

    public void HideQuitPopup()
    {
        m_QuitPopup?.destroy();
        if (m_QuitPopup != null) onCancel();
    }

    bool isInRoom => MultiplayerRoom.Instance == director.multiplayerRoom;

    void leave() => EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(toTitleScreen));

    // the room may have gone on to its next scene meanwhile
    void toTitleScreen()
    {
        if (isInRoom) (ActorNormalLevelLogic.getNormalLevelLogic() ?? director).LeaveToMainMenu();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        var isLeaving = m_QuitPopup is { isYes: true } && isInRoom;
        // whoever is called away while the question is open must be able to move in the next scene
        HideQuitPopup();
        if (isLeaving) leave();
    }
}

/// <summary>Friends come through the lobby, never into a song through a button here.</summary>
public class LogicListenForMultiplayerJoin(ActorMultiplayerLevelLogic director) : ActorComponent
{
    public readonly ActorMultiplayerLevelLogic actorMultiplayerLevelLogic = director;

    public void onPlayerJoinedRoom(MetaMultiplayerPacket packet) { }
}
