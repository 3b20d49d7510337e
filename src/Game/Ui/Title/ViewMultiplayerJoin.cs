/*
 * Runs the row of four places where friends join and leave the party. ViewMultiplayerJoin asks
 * PlayerManager for newcomers on each update that allows it, sets the prompts and gives every
 * panel its target x. Each ViewMultiplayerPlayer glides there, shows the state of its slot and
 * asks its ViewPlayerLeave whether the button was held long enough. A panel that has finished
 * sliding out refreshes the join view again, which closes the gap. PlayerManager and InputManager
 * report changes through events, which destroy must unsubscribe.
 */
using Type = Qvx.Game.VersionInfo.ControllerType;

namespace Qvx.Game;

/// <summary>Who plays: friends join with a device that nobody has yet, and leave by holding a button.</summary>
public class ViewMultiplayerJoin : ViewBase
{
    const float GLYPHS_MS = 1500, BETWEEN_PLAYERS = 46;
    const int MUTED = 5;

    /// <summary>
    /// Indexed by the number of visible panels minus one. The first player always counts, so the
    /// index starts at 0; two panels give frame 31.
    /// </summary>
    static readonly int[] JOIN_FRAMES = [1, 31, 61, 75];

    public readonly LogicGotoFrame logicGoto, logicGotoJoin;
    public readonly ViewMultiplayerPlayer[] players = new ViewMultiplayerPlayer[4];
    readonly ViewButtonLooping m_JoinViewButtonLoop, m_LeaveViewButtonLoop;
    public Callback? callbackOnNewPlayer;
    /// <summary>
    /// The last friend seated by the latest check, or null when nobody came. Several can join in
    /// one check, and callbackOnNewPlayer runs for each.
    /// </summary>
    public MetaPlayer? newPlayer;

    public ViewMultiplayerJoin(UIBase screen, DisplayObject? visual) : base(screen, visual)
    {
        m_JoinViewButtonLoop = new ViewButtonLooping(screen, child("joinMc>okMc"));
        m_LeaveViewButtonLoop = new ViewButtonLooping(screen, child("joinMc>leaveMc>okMc"));
        UpdateAvailableControllerTypes();
        // The timer belongs to the screen and not to this view, which is why OnLoopTimer checks
        // destroyed.
        CallbackTimerEffect.addWaitCallFctToActor(screen, OnLoopTimer, GLYPHS_MS, false).isLoop = true;
        InputManager.ControllerAssignedToSystem += UpdateAvailableControllerTypes;
        InputManager.ControllerDisconnected += UpdateAvailableControllerTypes;
        logicGoto = screen.addComponent(new LogicGotoFrame(1, visualMc));
        for (var i = 0; i < players.Length; i++) players[i] = new ViewMultiplayerPlayer(screen, child($"P{i + 1}View"), ModelPlayerEnum.ALL[i]);
        PlayerManager.instance.PlayerListChanged += PlayerListChanged;
        logicGotoJoin = screen.addComponent(new LogicGotoFrame(1, child("joinMc")) { autoSetVisible = false });
        child("joinMc>textMc")?.gotoAndStop(1);
        refresh();
        logicGoto.quickGoto();
        logicGotoJoin.quickGoto();
    }

    public override void update()
    {
        base.update();
        // Nobody can join while the screen is deaf, a popup or menu lies over it, or the game is
        // for one player.
        if (screen!.takesInput() && !UIBase.hasAPopupOrMenuUI() && !MainGame.m_singlePlayerMode) checkForNewController();
    }

    public bool checkForNewController()
    {
        newPlayer = null;
        while (PlayerManager.instance.seatWhoeverJoins() is { } friend)
        {
            newPlayer = friend;
            callbackOnNewPlayer?.call();
        }
        if (newPlayer == null) return false;
        // the press that joins must not choose anything
        screen!.enableInput(false);
        screen.refresh();
        // Input comes back through onSetAsFirstPlayer after the short pause.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(screen, onSetAsFirstPlayer, MUTED, false);
        return true;
    }

    public void onSetAsFirstPlayer() => screen!.enableInput(true);

    public override void refresh()
    {
        base.refresh();
        // logicGotoJoin is set after the panels are made, so as long as it is null the row below
        // may still have empty places.
        if (logicGotoJoin == null || destroyed) return;
        ViewPlayerLeave.showKey(child("joinMc>leaveMc>okMc"));
        if (child("joinMc") is { } join) join.visible = !MainGame.m_singlePlayerMode;
        // The first player is never free, so the ids 2 to 4 give the frames 1 to 3. A full row
        // stays on 3.
        child("joinMc>textMc")?.gotoAndStop(getFirstUnused() is { } free ? free.playerId - 1 : 3);
        logicGotoJoin.frame = JOIN_FRAMES[getNumVisible() - 1];
        m_JoinViewButtonLoop.refresh();
        m_LeaveViewButtonLoop.refresh();
        // side by side without gaps
        for (var i = 1; i < players.Length; i++)
        {
            // Builds on the target of the panel before, not on where it is gliding now. With the
            // first at 100 and the second hidden, the targets are 146, 146 and 192: a hidden panel
            // takes no room.
            var before = i == 1 ? players[0].visual!.x : players[i - 1].xGoto;
            players[i].xGoto = before + (players[i - 1].isVisible() ? BETWEEN_PLAYERS : 0);
        }
    }

    ModelPlayer? getFirstUnused() => Array.Find(players, player => !player.isVisible())?.modelPlayer;
    public int getNumVisible() => players.Count(player => player.isVisible());

    public void UpdateAvailableControllerTypes()
    {
        // Joining shows the devices of the system player, leaving those of the local players.
        show(m_JoinViewButtonLoop, InputManager.GetSystemPlayerControllerTypes());
        show(m_LeaveViewButtonLoop, PlayerManager.instance.GetLocalPlayersControllerTypes());
    }

    internal static void show(ViewButtonLooping loop, List<Type> types)
    {
        // Without a device there would be nothing to draw, so the prompt falls back to one pad.
        loop.UpdateControllerTypes(types.Count == 0 ? [Type.xbox360] : types.ConvertAll(glyphOf));
        loop.refresh();
    }

    /// <summary>Two pads of one family share their buttons.</summary>
    internal static Type glyphOf(Type type) => type == Type.PS4 && !VersionInfo.InputJapanInvert ? Type.PS3 : type;

    public void OnLoopTimer()
    {
        if (destroyed) return;
        m_JoinViewButtonLoop.DisplayNext();
        m_LeaveViewButtonLoop.DisplayNext();
    }

    public void PlayerListChanged()
    {
        UpdateAvailableControllerTypes();
        screen!.refresh();
    }

    public void Enable() => setEnabled(true);
    public void Disable() => setEnabled(false);

    void setEnabled(bool b)
    {
        enabled = b;
        // The panels carry their own enabled flag, so they have to be switched along with the row.
        foreach (var player in players) player.enabled = b;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The event sources outlive this view and would go on calling it, and keep it in memory.
        InputManager.ControllerAssignedToSystem -= UpdateAvailableControllerTypes;
        InputManager.ControllerDisconnected -= UpdateAvailableControllerTypes;
        PlayerManager.instance.PlayerListChanged -= PlayerListChanged;
    }
}

/// <summary>One player's place in the row: their shape, their device, and how long they still hold the button to leave.</summary>
public class ViewMultiplayerPlayer : ViewBase
{
    public const int ACTIVE_FRAME = 30;
    const int HIDDEN = 1;
    const float GLIDE = 0.2f, FADE = 0.1f;

    public readonly ModelPlayer modelPlayer;
    public readonly LogicGotoFrame logicGoto;
    public readonly FlashAnimationView heroShape;
    public readonly ViewPlayerLeave leaveView;
    readonly List<LogicAlphaOnOff> fades = [];
    /// <summary>
    /// Where the panel should stand. The join view writes it and update glides towards it.
    /// </summary>
    public float xGoto;
    /// <summary>
    /// Where the clip stood before anything moved it; destroy puts it back there.
    /// </summary>
    readonly float xStart;

    MetaPlayer slot => PlayerManager.instance.getFromModel(modelPlayer)!;

    public ViewMultiplayerPlayer(UIBase screen, DisplayObject? visual, ModelPlayer player) : base(screen, visual)
    {
        modelPlayer = player;
        xGoto = xStart = visualRaw?.x ?? 0;
        // the row decides where it stands
        if (visualRaw != null) visualRaw.updateInternal = false;
        logicGoto = screen.addComponent(new LogicGotoFrame(HIDDEN, visualMc));
        // A clip without ShapeMc gets an empty sprite, so the rest of the code can use heroShape
        // without asking.
        heroShape = new FlashAnimationView((DisplayObjectContainer?)child("ShapeMc") ?? new FlashSprite("nowhere"));
        heroShape.setAnim(ModelFlashAnimationEnum.HERO_SHAPE);
        Utils.setColorOknar(heroShape.anim, player.color);
        leaveView = new ViewPlayerLeave(screen, child("leaveAnimMc"), player);
        foreach (var name in new[] { "ShapeMc", "pMc" })
            if (child(name) is { } part) fades.Add(screen.addComponent(new LogicAlphaOnOff(part) { easeSpeed = FADE }));
        refresh();
        logicGoto.quickGoto();
    }

    public override void refresh()
    {
        base.refresh();
        // leaveView is set late in the constructor; until then the panel isn't ready to be
        // refreshed.
        if (leaveView == null || destroyed) return;
        // The first player's panel doesn't slide in or out here, since that place is always taken.
        if (!modelPlayer.isFirstPlayer())
        {
            var frame = slot.modelPlayerType.isNone() ? HIDDEN : ACTIVE_FRAME;
            // Only at the moment the panel starts to leave. Until it arrives isVisible stays true,
            // so the row keeps its room and must be laid out again afterwards.
            if (frame == HIDDEN && logicGoto.frame != HIDDEN) logicGoto.callbackOnReach = new Callback(onHidden);
            logicGoto.frame = frame;
        }
        // The keyboard wins over a controller; with neither, the clip shows frame 1.
        child("controlsMc")?.gotoAndStop(slot.hasKeyboard() ? 2 : slot.hasAController() ? 3 : 1);
        heroShape.gotoAndStop(slot.metaPlayerInfo.GetShape().frame);
    }

    /// <summary>A panel that still slides out counts.</summary>
    public bool isVisible() => modelPlayer.isFirstPlayer() || logicGoto.frame != HIDDEN || !logicGoto.isOnFrame();

    void onHidden() => screen!.getComponent<ViewMultiplayerJoin>()?.refresh();

    public override void update()
    {
        base.update();
        if (visual == null) return;
        // A fifth of the remaining way for each update: 100 becomes 80, then 64.
        visual.x += (xGoto - visual.x) * GLIDE;
        // Leave comes last because asking it also fills the meter, which may happen only while the
        // button is held.
        if (!MainGame.m_singlePlayerMode && screen!.takesInput() && slot.isDisconnectInput() && leaveView.Leave()) leave();
        foreach (var fade in fades) fade.isOn = !leaveView.isVisible();
    }

    void leave()
    {
        // The first player gives up the devices but keeps the place; anybody else is disconnected
        // altogether.
        if (modelPlayer.isFirstPlayer())
        {
            slot.unassignKeyboard();
            slot.unassignController(false);
            screen!.refresh();
        }
        else PlayerManager.instance.disconnectPlayer(modelPlayer);
    }

    public override void destroy()
    {
        if (destroyed) return;
        // Done before the base lets go, because the next view on this clip takes its x as the
        // starting place.
        if (visual != null) visual.x = xStart;
        base.destroy();
        heroShape.destroy();
    }
}

/// <summary>Fills while a player holds the button to leave.</summary>
public class ViewPlayerLeave : ViewBase
{
    const int FULL = 100;
    const float FORGIVES_MS = 100;

    readonly ModelPlayer modelPlayer;
    readonly ViewButtonLooping? prompt;
    readonly SimpleTimerTimeBased resetTimer;

    public ViewPlayerLeave(Actor actor, DisplayObject? visual, ModelPlayer player) : base(actor, visual)
    {
        modelPlayer = player;
        if (child("okMc") is { } button) prompt = new ViewButtonLooping(actor, button);
        // Leave restarts it on every held step, so it completes only after the button has been
        // released for 100 ms.
        resetTimer = SimpleTimerTimeBased.addToActor(FORGIVES_MS, actor);
        if (visualMc == null) return;
        visualMc.visible = false;
        visualMc.gotoAndStop(1);
    }

    public bool isVisible() => visualMc?.visible == true;

    /// <summary>What is printed on the key to leave depends on the keyboard.</summary>
    internal static void showKey(MovieClip? prompt)
    {
        // An empty name for the key leaves the label as it is.
        if (InputManager.GetKeyForCurrentLayout(Keyboard.C) is { Length: > 0 } key && prompt?.getChildByPath("cKeyMc>cKeyTxt") is TextField label)
            label.text = key;
    }

    /// <summary>For every step that the button is held; true when the player leaves.</summary>
    public bool Leave()
    {
        resetTimer.reset();
        if (visualMc == null) return false;
        // From frame 1, 99 calls bring the meter to 100. The next call hides it, rewinds it and
        // returns true, so a full hold takes 100 calls.
        visualMc.visible = visualMc.currentFrame < FULL;
        if (visualMc.visible) visualMc.nextFrame();
        // whoever comes back begins anew
        else visualMc.gotoAndStop(1);
        return !visualMc.visible;
    }

    public override void refresh()
    {
        base.refresh();
        var slot = PlayerManager.instance.getFromModel(modelPlayer)!;
        if (slot.isActive()) prompt?.UpdateControllerTypes([ViewMultiplayerJoin.glyphOf(slot.GetControllerTypeForCurrent())]);
        prompt?.refresh();
        showKey(child("okMc"));
        // The clip holds a meter for each of the four players, and only the one of this player may
        // show.
        for (var i = 1; i <= 4; i++)
            if (child($"P{i}Meter") is { } meter) meter.visible = i == modelPlayer.playerId;
    }

    public override void update()
    {
        base.update();
        // After the grace time the meter runs back one frame for each update and disappears at
        // frame 1, so a short slip costs only a part of the hold.
        if (!resetTimer.isCompleted() || visualMc is not { visible: true } meter) return;
        meter.prevFrame();
        meter.visible = meter.currentFrame > 1;
    }
}
