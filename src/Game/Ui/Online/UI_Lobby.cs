/*
 * Draws the lobby from the state of m_actorLevelLogic and the static circle, and keeps little of
 * its own. refreshAllButBanks decides which parts are visible and what they say; update looks
 * after what changes without a call, such as the seats, the code and the hold bar. The music loop
 * calls onBeat, which makes the parts and cards dance. Close plays the last stretch of the
 * timeline and destroys the screen at its end.
 */
namespace Qvx.Game;

/// <summary>Who is here, what comes next, and how friends find in.</summary>
public class UI_Lobby : UIBase
{
    public const int IDLE_FRAME = 70;
    const int CLOSING_FRAME = 127;
    const float COUNTDOWN = 30, DANCE = 5;
    const int KICK = 10, SAYS_COPIED_FOR = 150;

    readonly ActorMultiplayerLevelLogic m_actorLevelLogic;
    readonly LogicGotoFrame logicGoto;
    readonly ViewPlayerStatus[] cards;
    readonly ViewFakeDelay viewFakeDelay;
    public readonly LogicLobbyCoinGameplay logicCoinsGamePlay;
    /// <summary>
    /// Not counted down here; refreshAllButBanks just shows the value it finds.
    /// </summary>
    public float m_waitTimeLeft;
    int saysCopiedFor;
    /// <summary>
    /// The code that was last drawn. update compares it with the circle and redraws on a
    /// difference.
    /// </summary>
    string shownCode = "";

    public UI_Lobby(ActorMultiplayerLevelLogic actorMultiplayerLevelLogic) : base(ModelFlashAnimationEnum.UI_MAINMENU_LOBBY)
    {
        m_actorLevelLogic = actorMultiplayerLevelLogic;
        // Stays off until refreshAllButBanks has given it a bank and looked at the mode.
        logicCoinsGamePlay = addComponent(new LogicLobbyCoinGameplay { enabled = false });
        logicGoto = addComponent(new LogicGotoFrame(IDLE_FRAME, visual));
        // Stops the clip's own playing, so that logicGoto moves it.
        renderComponent!.animView.stop();
        putBelowHeroes();
        cards = ViewPlayerStatus.createAll(this);
        viewFakeDelay = new ViewFakeDelay(this, child("nextStepDelay")) { timeInSec = COUNTDOWN };
        actorMultiplayerLevelLogic.logicChallengeMusicLoop.callbackOnBeat = new Callback(onBeat);
        _ = new ViewButtonTuto(this, child("menuBtn>hostMc>okMc"));
        _ = new ViewButtonTuto(this, child("menuBtn>inviteMc>okMc"));
        registerPrompt(child("menuBtn>inviteMc"), () => lobby?.CheckInviteFriends());
        registerPrompt(child("menuBtn>hostMc"), () => lobby?.CheckStartGame());
        registerPrompt(child("menuBtn>backBtn"), () => m_actorLevelLogic.logicUIMultiplayerPause.askToQuit());
        menuBtn?.gotoAndStop(1);
        var isHard = MetaGameProgress.instance.modelGameDifficulty.isHard();
        child("headerMc")?.gotoAndStop(isHard ? 2 : 1);
        show("headerMc>diffTxtMc", isHard);
        refresh();
    }

    /// <summary>The heroes move about on this screen.</summary>
    void putBelowHeroes()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        // Among the back effects the screen lies in the world and not over it, so its place is
        // taken from the view of the camera.
        renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        setPos(view.x, view.y);
    }

    /// <summary>
    /// Looked up at every use and possibly null, so the prompts ask for it at the click and not
    /// when they are registered.
    /// </summary>
    LogicMultiplayerLobby? lobby => m_actorLevelLogic.logicMultiplayerLobby;
    MovieClip? menuBtn => child("menuBtn");
    MultiplayerModeEnum mode => (MultiplayerModeEnum)m_actorLevelLogic.mode;

    void show(string part, bool isVisible)
    {
        if (child(part) is { } clip && clip.visible != isVisible) clip.visible = isVisible;
    }

    /// <summary>
    /// Compares the target and not the current frame: true already while the screen comes in, false
    /// once Close has set the last frame.
    /// </summary>
    public bool IsInLobbyIdle() => logicGoto.frame == IDLE_FRAME;
    public bool isHost() => m_actorLevelLogic.IsHost();
    public bool hasToShowStartGameBtn() => mode != MultiplayerModeEnum.OnlineGlobalMatchmaking && isHost();

    public override void refresh()
    {
        base.refresh();
        // the actor refreshes before its parts are there
        if (m_actorLevelLogic == null || viewFakeDelay == null || destroyed) return;
        show("profileBtn", false);
        refreshAllButBanks();
    }

    public void refreshAllButBanks()
    {
        // Asked again each time, since the local player's card is found by who sits there now.
        logicCoinsGamePlay.viewBank = getBankOfLocalPlayer();
        logicCoinsGamePlay.enabled = mode == MultiplayerModeEnum.OnlineGlobalMatchmaking;
        show("menuBtn>hostMc", hasToShowStartGameBtn());
        var invites = lobby?.CanInviteFriends() == true;
        // Frame 1 offers invitations, frame 2 does not; a missing lobby counts as not. The jump is
        // made on a change alone.
        if (menuBtn is { } menu && menu.currentFrame != (invites ? 1 : 2)) menu.gotoAndStop(invites ? 1 : 2);
        writeOnce("menuBtn>inviteMc>okMc>cKeyMc>cKeyTxt", InputManager.GetKeyForCurrentLayout(Keyboard.C));
        if (getHeader() is { } header) writeOnce("headerMc>headerTxtMc>txt", header.getText());
        refreshCode();
        show("othersMc", m_actorLevelLogic.logicMeetStrangers is { isOtherVersionNear: true });
        var isStarted = m_actorLevelLogic.multiplayerRoom.roomData.isGameStarted;
        // A started game comes before the mode: whoever is here then reads that a song is on or
        // that it starts soon, even in global matchmaking.
        if (isStarted) setText(isSongOn ? TextFactory.LOBBY_WAITING_NEXT_SONG : TextFactory.LOBBY_STARTING_SOON);
        else if (mode == MultiplayerModeEnum.OnlineGlobalMatchmaking)
        {
            show("lobbyStatusMc", false);
            show("nextStepDelay", true);
            writeOnce("nextStepDelay>LOBBY_MATCH_STARTS_IN", TextFactory.LOBBY_MATCH_STARTS_IN.getText());
            // Rounded up, so 4.2 seconds show as 5 and 0 appears when the time is really over.
            viewFakeDelay.timeInSec = MathFlash.ceilInt(m_waitTimeLeft);
            viewFakeDelay.refresh();
        }
        else setText(isHost() ? TextFactory.NULL : TextFactory.LOBBY_STARTING_SOON);
        // Has to come last, for setText above turns the status line on, and a host with the start
        // button should not see it.
        if (hasToShowStartGameBtn()) show("lobbyStatusMc", false);
    }

    bool isSongOn => m_actorLevelLogic.multiplayerRoom.roomData.modelSongPlaying != ModelStoryCheckpointEnum.NULL.nId;

    /// <summary>
    /// A lost run goes before the mode. Null, for a mode not named here, leaves the header as it
    /// stands.
    /// </summary>
    TextInstance? getHeader() => m_actorLevelLogic.isAfterLoss ? TextFactory.LOBBY_RUN_LOST : mode switch
    {
        MultiplayerModeEnum.OnlineGlobalMatchmaking => TextFactory.AUTO_ONLINE_GLOBAL_MATCHMAKING,
        MultiplayerModeEnum.OnlineWithFriends => TextFactory.ONLINE_WITH_FRIENDS,
        MultiplayerModeEnum.OnlineWithCommunity => TextFactory.ONLINE_WITH_COMMUNITY,
        MultiplayerModeEnum.LocalWireless => TextFactory.LOCAL_WIRELESS,
        _ => null,
    };

    /// <summary>Ten letters in ten holes.</summary>
    void refreshCode()
    {
        var circle = ActorMultiplayerLevelLogic.circle;
        // Noted before drawing, so update does not ask for another refresh for the same code.
        var code = shownCode = circle.code;
        // with a full room nobody needs it, and without a host nobody has one
        show("codeMc", mode != MultiplayerModeEnum.OnlineGlobalMatchmaking && circle.host != null && LogicMultiplayerLobby.HasFreeSeat());
        show("codeMc>lettersMc", code != "");
        show("codeMc>nowhereMc", code == "");
        show("codeMc>lettersMc>nearMc", !circle.isOpenToOutside);
        // The third letter goes to char2Mc. An empty code writes nothing; its letters are hidden
        // above.
        for (var i = 0; i < code.Length; i++) writeOnce($"codeMc>lettersMc>char{i}Mc>txt", code[i].ToString());
    }

    /// <summary>Fields are asked every step; laying out the same letters again would cost.</summary>
    void writeOnce(string path, string text)
    {
        if (visual?.getChildByPath(path) is TextField field && field.text != text) field.text = text;
    }

    public void setText(TextInstance txt)
    {
        writeOnce("lobbyStatusMc>status_txt", txt.getText());
        // Status line and countdown swap places: this shows the first and hides the second, the
        // matchmaking branch does the reverse.
        show("lobbyStatusMc", true);
        show("nextStepDelay", false);
    }

    /// <summary>The code of the room can be pasted now.</summary>
    public void sayCopied()
    {
        // Counted in updates. Copying again starts the time anew.
        saysCopiedFor = SAYS_COPIED_FOR;
        ModelSoundEnum.playUIOkSound();
        if (child("menuBtn>inviteMc") is not { } invite) return;
        invite.gotoAndStop(2);
        EffectKickBackUI.addToActor(this, invite, 0, -KICK);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // The first test stops the count at 0, so the jump back to frame 1 happens once per copy.
        if (saysCopiedFor > 0 && --saysCopiedFor == 0) child("menuBtn>inviteMc")?.gotoAndStop(1);
        foreach (var card in cards) card.showSeat();
        // a network comes up, a router answers
        if (shownCode != ActorMultiplayerLevelLogic.circle.code) refreshAllButBanks();
        if (child("menuBtn>hostMc>holdMc") is { } hold && lobby != null) hold.scaleX = lobby.startPressed;
    }

    public void RefreshPlayerView(ModelPlayer modelPlayer) => ViewPlayerStatus.refresh(cards, modelPlayer);

    /// <summary>
    /// Falls back to the first card while no card belongs to the local main player, so there has to
    /// be at least one.
    /// </summary>
    public ViewBeatPointsBank getBankOfLocalPlayer() =>
        (Array.Find(cards, card => card.getMetaPlayer()?.isLocalMainPlayer() == true) ?? cards[0]).viewBank;

    void onBeat()
    {
        // A beat can still arrive after the screen is gone, as the music loop belongs to the level
        // logic.
        if (destroyed) return;
        foreach (var part in new[] { child("nextStepDelay"), child("lobbyStatusMc") })
            if (part != null)
                EffectKickBackUI.addToActor(this, part, 0, -DANCE);
        foreach (var card in cards) card.animDance();
        CameraFlash.mainCamera?.kickbackIfNoOtherKickback(90, KICK);
    }

    public void Close()
    {
        logicCoinsGamePlay.fadeAllCoin();
        enableInput(false);
        // Jumps to the closing part first, so that only the stretch from there to the last frame
        // is played.
        visual?.gotoAndStop(CLOSING_FRAME);
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(() => destroy());
    }
}
