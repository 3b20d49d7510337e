/*
 * Keeps two separate states for a slot, whether it is empty, local or online and which control it
 * holds, and passes devices between the slot's input player and InputMapping.SystemPlayer, which
 * holds the free ones. A device comes in through take, which frees an old pad and goes on to
 * setController or setKeyboard; both make the slot local and raise the list event. ClearPlayer is
 * the way out. Questions about buttons and axes go to inputPlayer, so they follow whatever it has
 * been given.
 */
namespace Qvx.Game;

/// <summary>One of the four slots: who plays there, with which device, under which name.</summary>
public class MetaPlayer
{
    const int LONGEST_NAME = 16;

    public ModelPlayer modelPlayer;
    public ModelPlayerType modelPlayerType = ModelPlayerType.NONE;
    public ModelPlayerControlType modelPlayerControlType = ModelPlayerControlTypeEnum.NONE;
    public MetaOptionsControlPlayerActions metaActions;
    public MetaPlayerInfo metaPlayerInfo;
    readonly List<ModelControlAction> debugActionPressedThisFrame = [];
    public InputPlayer inputPlayer = null!;
    public int m_controllerId = -1;
    /// <summary>
    /// The keyboard has only opened the menu, or a finger has strayed over it. Until the game reacts to one of its keys, the next pad may take its place.
    /// </summary>
    internal bool isUnanswered;
    /// <summary>The pad that went out, until another one takes its place.</summary>
    internal string? lostPad;
    /// <summary>
    /// Once the keyboard helps out, isActive is true and nobody is waited for, yet lostPad stays,
    /// so the pad can still claim its place.
    /// </summary>
    internal bool waitsForPad => modelPlayerType.isLocal() && !isActive() && lostPad != null;
    public string playerName = "";
    public ulong clientId;
    public int onlinePlayerId;
    public uint onlinePlayerBp;
    public bool onlineLevelIsLoaded;
    readonly Dictionary<string, object?> saveData = [];

    static bool oneHandMode => InputManager.oneHandMode;

    public MetaPlayer(ModelPlayer row)
    {
        modelPlayer = row;
        SetInputPlayerByModelPlayer(row);
        metaPlayerInfo = new MetaPlayerInfo(row);
        metaActions = new MetaOptionsControlPlayerActions(row);
        if (!row.isFirstPlayer() || VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18)
            || VersionInfo.isVersionType(VersionInfo.VersionType.PromoZOQEast18))
            return;
        modelPlayerType = ModelPlayerType.LOCAL;
        playerName = shorten(SteamManager.UserName ?? "Player 1");
    }

    /// <summary>
    /// A snapshot for rearranging the slots: it shares modelPlayer, metaActions and inputPlayer
    /// with the other, while metaPlayerInfo is made anew and the debug presses and saveData start
    /// empty. Clearing the other one later leaves the control, name and ids noted here.
    /// </summary>
    public MetaPlayer(MetaPlayer other)
    {
        modelPlayer = other.modelPlayer;
        modelPlayerType = other.modelPlayerType;
        modelPlayerControlType = other.modelPlayerControlType;
        metaActions = other.metaActions;
        metaPlayerInfo = new MetaPlayerInfo(other.metaPlayerInfo);
        inputPlayer = other.inputPlayer;
        m_controllerId = other.m_controllerId;
        lostPad = other.lostPad;
        isUnanswered = other.isUnanswered;
        takeOnlineIdentityOf(other);
    }

    internal void takeOnlineIdentityOf(MetaPlayer other)
    {
        playerName = other.playerName;
        clientId = other.clientId;
        onlinePlayerId = other.onlinePlayerId;
        onlinePlayerBp = other.onlinePlayerBp;
        onlineLevelIsLoaded = other.onlineLevelIsLoaded;
    }

    /// <summary>
    /// Cuts to 13 characters and adds three dots, so the result has at most 16: a name of 16 stays
    /// whole, one of 17 loses its last four.
    /// </summary>
    internal static string shorten(string name) => name.Length > LONGEST_NAME ? name[..(LONGEST_NAME - 3)] + "..." : name;

    public void SetInputPlayerByModelPlayer(ModelPlayer row) => inputPlayer = InputMapping.getPlayer(row.playerId - 1);

    /// <summary>False when there is none.</summary>
    internal bool take(InputSource device)
    {
        if (!device.isThere) return false;
        // setController frees only a keyboard, so a pad that is exchanged for another must go back
        // here, before its number is overwritten.
        if (hasAController()) unassignController(false);
        if (device.controlType.isKey()) setKeyboard();
        else setController(device.controllerId);
        return true;
    }

    public void setController(int controllerId)
    {
        // Must come before the control type changes: afterwards hasKeyboard would be false, and
        // the keyboard would not go back. It raises the list event itself, so listeners may see
        // the slot without a control for a moment.
        unassignKeyboard();
        m_controllerId = controllerId;
        InputMapping.giveJoystick(inputPlayer, controllerId);
        UpdateControllerMapping();
        modelPlayerControlType = ModelPlayerControlTypeEnum.CONTROLLER;
        modelPlayerType = ModelPlayerType.LOCAL;
        // setKeyboard has no such line: ownerOf still finds the slot by lostPad while the keyboard
        // fills in.
        lostPad = null;
        if (isFirstPlayer()) VersionInfo.setControllerTypeBasedOnController(inputPlayer.joysticks.Find(joystick => joystick.id == controllerId));
        PlayerManager.TriggerPlayerListChangedEvent();
    }

    public void setKeyboard()
    {
        if (hasAController()) unassignController(false);
        InputMapping.giveKeyboard(inputPlayer);
        UpdateKeyboardMapping();
        modelPlayerControlType = ModelPlayerControlTypeEnum.KEY;
        modelPlayerType = ModelPlayerType.LOCAL;
        if (isFirstPlayer()) MainGame.instance?.SetControllerTypeByPlatform();
        PlayerManager.TriggerPlayerListChangedEvent();
    }

    /// <summary>Names the control only; no device moves.</summary>
    public void setControlType(ModelPlayerControlType row)
    {
        if (row.isKey())
        {
            metaActions.setKeyBoardDefaultsOfModelPlayer(PlayerManager.instance.getFirstPlayerWithoutKeyboard());
            inputPlayer.hasKeyboard = true;
        }
        modelPlayerControlType = row;
    }

    public void unassignController(bool fallbackToHandheld)
    {
        // Comes before the number is reset, or -1 would be handed over. Call it only for a slot
        // with a pad: with a keyboard it would set the control to none, and unassignKeyboard would
        // then return early and keep the keyboard.
        InputMapping.giveJoystick(InputMapping.SystemPlayer, m_controllerId);
        m_controllerId = -1;
        modelPlayerControlType = ModelPlayerControlTypeEnum.NONE;
        PlayerManager.TriggerPlayerListChangedEvent();
    }

    public void unassignKeyboard()
    {
        if (!hasKeyboard()) return;
        isUnanswered = false;
        InputMapping.giveKeyboard(InputMapping.SystemPlayer);
        modelPlayerControlType = ModelPlayerControlTypeEnum.NONE;
        PlayerManager.TriggerPlayerListChangedEvent();
    }

    public void UpdateControllerMapping()
    {
        if (!VersionInfo.InputJapanInvert) return;
        inputPlayer.setMapEnabled("MenuNav", "Default", false);
        inputPlayer.setMapEnabled("MenuNav", "ConfirmInvert", true);
        inputPlayer.setMapEnabled("Assignment", "Default", false);
        inputPlayer.setMapEnabled("Assignment", "ConfirmInvert", true);
    }

    public void UpdateKeyboardMapping() => inputPlayer.setKeyboardLayout(MetaGameProgress.instance.metaOptions.metaOptionsSettings.currentKBLayout.id);

    /// <summary>
    /// Empties the slot and frees its device. A slot that is already empty is left before lostPad
    /// is reset, so a place kept by letGoOfFriendsWithoutPad outlives another call.
    /// </summary>
    public void ClearPlayer()
    {
        if (modelPlayerType.isOnline())
        {
            modelPlayerType = ModelPlayerType.NONE;
            onlinePlayerBp = 0;
            onlineLevelIsLoaded = false;
        }
        else if (modelPlayerType.isLocal())
        {
            // Set before the devices go, since their release raises the list event and the slot
            // already counts as empty by then.
            modelPlayerType = ModelPlayerType.NONE;
            if (hasAController()) unassignController(false);
            unassignKeyboard();
        }
        else return;
        lostPad = null;
        onlinePlayerId = 0;
        clientId = 0;
        playerName = "";
    }

    /// <summary>
    /// Counts pads only, so a local slot that plays with the keyboard alone is emptied as well.
    /// </summary>
    public void ClearLocalPlayerIfNoController()
    {
        if (modelPlayerType.isLocal() && inputPlayer.joysticks.Count == 0) ClearPlayer();
    }

    /// <summary>
    /// Fills an empty slot only; on a taken one it does nothing and reports nothing. It raises no
    /// list event, so the caller has to.
    /// </summary>
    public void SetOnlinePlayer(string name, ulong clientId, int playerId, uint bp, bool isLevelLoaded)
    {
        if (!modelPlayerType.isNone()) return;
        modelPlayerType = ModelPlayerType.ONLINE;
        playerName = name;
        this.clientId = clientId;
        onlinePlayerId = playerId;
        onlinePlayerBp = bp;
        onlineLevelIsLoaded = isLevelLoaded;
    }

    public void SetLocalByControllerId(int controllerId)
    {
        if (inputPlayer.holds(controllerId)) setController(controllerId);
    }

    public bool hasAController() => modelPlayerControlType.isController();
    public bool hasKeyboard() => modelPlayerControlType.isKey();
    public int getControllerId() => hasAController() ? m_controllerId : -1;
    /// <summary>
    /// Asks for a control, not for a person: a local slot whose pad went out is not active.
    /// </summary>
    public bool isActive() => !modelPlayerControlType.isNone();

    public bool isActionDone(ModelControlAction action) =>
        VersionInfo.isDebug && debugActionPressedThisFrame.Contains(action) || inputPlayer.getButtonDown(action.id!);

    public bool isActionDown(ModelControlAction action) => inputPlayer.getButton(action.id!);
    public bool isDashingInput() => isActionDone(ModelControlActionEnum.DASH) || oneHandMode && isActionDone(ModelControlActionEnum.DASH_ALT);
    public bool isDisplayTagsInputDown() => isActionDown(ModelControlActionEnum.DISPLAY_TAGS);
    public bool isFireworkInput() => false;
    public float getAxisOfAction(ModelControlAction action) => inputPlayer.getAxis(action.id!);

    /// <summary>Whoever plays with one hand may use the other half of the controls.</summary>
    public float getAxis(ModelControlAction main, ModelControlAction oneHand) =>
        getAxisOfAction(main) is var value && value == 0 && oneHandMode ? getAxisOfAction(oneHand) : value;

    public bool isDisconnectInput() => isActive() && isActionDown(ModelControlActionEnum.UI_DISCONNECT);

    public bool isAnyButtonDownOrAxisUsed() => inputPlayer.getAnyButton() || inputPlayer.isSteering();

    public bool canRemap() => hasKeyboard();
    public bool isKnownController() => true;
    public bool isControllerActive() => true;
    /// <summary>
    /// Goes by the one shared controller type and not by this slot's pad, so the slots do not
    /// differ here.
    /// </summary>
    public int getFrameOfKnownController() => InputManager.getFrameOfControllerPlatform(VersionInfo.controllerType);

    public VersionInfo.ControllerType GetControllerTypeForCurrent() =>
        hasAController() && inputPlayer.joysticks.Count > 0
            ? VersionInfo.GetControllerTypeByJoystick(inputPlayer.joysticks[0])
            : VersionInfo.ControllerType.Keyboard;

    /// <summary>
    /// Does not ask for the slot's own type: with slot 1 as the first local player, an empty or
    /// online slot 2 is a guest here too, which is why isAlone also asks for a device or a lost
    /// pad. With no local player it is false.
    /// </summary>
    public bool isLocalGuestPlayer() => PlayerManager.instance.GetFirstLocalPlayer() is { } first && first != this;
    public bool isLocalMainPlayer() => PlayerManager.instance.GetFirstLocalPlayer() == this;
    public bool isFirstPlayer() => modelPlayer.isFirstPlayer();

    public void RumbleController(float strength, float timeInSeconds) => rumble(strength, strength, timeInSeconds);

    public void RumbleController(float strength, float timeInSeconds, float leftRatio, float rightRatio)
    {
        // Limited before the ratios are applied: strength 2 with a left ratio of 0.5 gives 0.5,
        // where 2 * 0.5 would come out as full strength.
        strength = Utils.minMax(strength, 0, 1);
        rumble(strength * Utils.minMax(leftRatio, 0, 1), strength * Utils.minMax(rightRatio, 0, 1), timeInSeconds);
    }

    void rumble(float left, float right, float seconds)
    {
        if (!MetaGameProgress.instance.metaOptions.metaOptionsSettings.rumbleEnabled || !hasAController() || VersionInfo.DEBUG_DisableRumble) return;
        foreach (var joystick in inputPlayer.joysticks) joystick.pad.Rumble(Utils.minMax(left, 0, 1), Utils.minMax(right, 0, 1), seconds);
    }

    public void DEBUG_ByPassAction(ModelControlAction action)
    {
        if (!debugActionPressedThisFrame.Contains(action)) debugActionPressedThisFrame.Add(action);
    }

    /// <summary>
    /// Until this is called, a debug press keeps counting in isActionDone, however many frames go
    /// by.
    /// </summary>
    public void DEBUG_ClearByPassInput() => debugActionPressedThisFrame.Clear();

    public Dictionary<string, object?> Encode() => saveData;
    public void Decode(Dictionary<string, object?>? map) { }
}
