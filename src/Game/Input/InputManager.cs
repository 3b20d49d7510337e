/*
 * Answers what screens ask about input, by joining the players' own devices with those of the
 * system player; inputDisabled makes the answers no. Init must run first, since it builds the
 * players in InputMapping and listens for pads that come and go. In a step InputMapping.update
 * fills the action states, then screens ask, and update at the end settles whether the interface
 * shows the keyboard or a pad. The device handlers tell PlayerManager and the listeners of the
 * events, and reset drops those listeners.
 */
namespace Qvx.Game;

/// <summary>The device with which somebody asks to join.</summary>
public readonly record struct InputSource(ModelPlayerControlType controlType, int controllerId)
{
    /// <summary>Somebody has used it, and it has not been pulled out since.</summary>
    public bool isThere => controlType.isKey() || InputMapping.getJoystick(controllerId) != null;
}

/// <summary>
/// What screens ask for: has anybody confirmed, gone back, navigated? While a slot uses the keyboard only the
/// players' own devices count; otherwise the devices that nobody has yet count, too.
/// </summary>
public static partial class InputManager
{
    const string NAVIGATE_UP = "NavigateUp", NAVIGATE_DOWN = "NavigateDown", NAVIGATE_LEFT = "NavigateLeft", NAVIGATE_RIGHT = "NavigateRight";

    static readonly ModelControlAction[] DISCONNECT_ALL =
    [
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_1,
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_2,
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_3,
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_4,
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_5,
        ModelControlActionEnum.UI_SECRET_DISCONNECT_ALL_6,
    ];

    public static bool hasUsedKeyboardLast = true;
    public static Joystick? lastControllerTypeUsed;
    /// <summary>On while something lies over the game that takes all input.</summary>
    public static bool inputDisabled;

    /// <summary>With the number of the player who lost the device.</summary>
    public static event Action<int>? PlayerControllerDisconnected;
    public static event Action? ControllerDisconnected, ControllerAssignedToSystem;

    internal static bool oneHandMode => MetaGameProgress.instance.metaOptions.metaOptionsSettings.oneHandMode;
    internal static bool isEitherHalfHeard => oneHandMode || PlayerManager.scene == null || UIBase.hasAMenuUI();

    /// <summary>
    /// As soon as a player uses the keyboard this is false, whatever an unclaimed pad does, and
    /// only local can still say yes.
    /// </summary>
    static bool system(ModelControlAction action) => !PlayerManager.instance.IsAnyPlayerUsingKeyboard() && IsActionDoneBySystemPlayer(action);
    static bool systemHeld(ModelControlAction action) => !PlayerManager.instance.IsAnyPlayerUsingKeyboard() && IsActionDownBySystemPlayer(action);
    static bool local(ModelControlAction action) => PlayerManager.instance.isActionDoneByAnyPlayer(action);
    static bool localHeld(ModelControlAction action) => PlayerManager.instance.isActionDownByAnyPlayer(action);

    static bool anybody(ModelControlAction action) => !inputDisabled && (system(action) || local(action));

    /// <summary>Either half of a pad steers, also where nobody has a device yet.</summary>
    static bool anybody(ModelControlAction action, ModelControlAction oneHand) => anybody(action) || isEitherHalfHeard && anybody(oneHand);

    static bool anybodyHolds(ModelControlAction action) => !inputDisabled && (systemHeld(action) || localHeld(action));
    static bool anybodyHolds(ModelControlAction action, ModelControlAction oneHand) => anybodyHolds(action) || isEitherHalfHeard && anybodyHolds(oneHand);

    /// <summary>
    /// The devices have been asked before the call, as the argument is worked out first. The flag
    /// is set also when the answer is no; questions without this wrapper, such as inputPause, leave
    /// it alone.
    /// </summary>
    static bool isAnswered(bool answer)
    {
        PlayerManager.instance.hasAsked = true;
        return answer;
    }

    /// <summary>Whoever looks for one hand mode with the left hand must get out of a wrong page. Elsewhere in menus the same press opens the options.</summary>
    static bool hasTappedBackOnPage() => !inputDisabled && InputMapping.joysticks.Exists(joystick => joystick.hasTappedBack) && isPage;
    /// <summary>
    /// The &amp;&amp; binds tighter than the ||: a menu is enough anywhere, while a popup or the
    /// story selection counts only when there is no scene.
    /// </summary>
    static bool isPage =>
        UIBase.hasAMenuUI() || PlayerManager.scene == null && (UIBase.hasAPopupUI() || UIBase.manager.hasInstanceOf<UI_MainMenu_StorySelect>());

    // a trigger alone takes no place, and must not choose for whoever has one
    public static bool inputOk() =>
        isAnswered(anybody(ModelControlActionEnum.UI_CONFIRM) || !inputDisabled && oneHandMode && local(ModelControlActionEnum.UI_CONFIRM_ALT));
    /// <summary>Where there is only one way on, a click anywhere takes it, too.</summary>
    public static bool inputContinue() => inputOk() || !inputDisabled && KeyManager.IsMousePressed();
    /// <summary>
    /// The second action counts only in one hand mode. The tapped back button is looked for on
    /// every joystick, whoever holds it, so it works even while a player at the keyboard shuts out
    /// the system player.
    /// </summary>
    public static bool inputBack() =>
        isAnswered(anybody(ModelControlActionEnum.UI_BACK) || oneHandMode && anybody(ModelControlActionEnum.UI_BACK_ALT) || hasTappedBackOnPage());
    public static bool inputPause() => anybody(ModelControlActionEnum.UI_PAUSE);
    /// <summary>
    /// The O key is read by its code and not as an action, so neither the holder of the keyboard
    /// nor its layout matters, and inputDisabled has to be tested once more.
    /// </summary>
    public static bool inputOptions() => anybody(ModelControlActionEnum.UI_OPTIONS) || !inputDisabled && KeyManager.IsKeyPressed(Keyboard.O);
    public static bool inputUiUp() => anybody(ModelControlActionEnum.UP, ModelControlActionEnum.UP_ALT);
    public static bool inputUiDown() => anybody(ModelControlActionEnum.DOWN, ModelControlActionEnum.DOWN_ALT);
    public static bool inputUiLeft() => anybody(ModelControlActionEnum.LEFT, ModelControlActionEnum.LEFT_ALT);
    public static bool inputUiRight() => anybody(ModelControlActionEnum.RIGHT, ModelControlActionEnum.RIGHT_ALT);
    public static bool inputUiUpHeld() => anybodyHolds(ModelControlActionEnum.UP, ModelControlActionEnum.UP_ALT);
    public static bool inputUiDownHeld() => anybodyHolds(ModelControlActionEnum.DOWN, ModelControlActionEnum.DOWN_ALT);
    public static bool inputUiLeftHeld() => anybodyHolds(ModelControlActionEnum.LEFT, ModelControlActionEnum.LEFT_ALT);
    public static bool inputUiRightHeld() => anybodyHolds(ModelControlActionEnum.RIGHT, ModelControlActionEnum.RIGHT_ALT);
    public static bool inputPrevious() => anybody(ModelControlActionEnum.UI_PREVIOUS);
    public static bool inputNext() => anybody(ModelControlActionEnum.UI_NEXT);
    public static bool inputAddRemoveSongPlaylist() => !inputDisabled && local(ModelControlActionEnum.UI_ADD_REMOVE_SONG_PLAYLIST);
    public static bool inputDiscordAccept() => !inputDisabled && local(ModelControlActionEnum.UI_DISCORD_ACCEPT_JOIN);
    public static bool inputDiscordDecline() => !inputDisabled && local(ModelControlActionEnum.UI_DISCORD_DECLINE_JOIN);

    public static bool inputSecretSkip() =>
        !inputDisabled && !VersionInfo.isVersionType(VersionInfo.VersionType.PromoJEQ18) && local(ModelControlActionEnum.UI_SECRET_SKIP_ACTION);

    public static bool inputSecretDisconnectAll() => !inputDisabled && PlayerManager.instance.isActionListDownByAnyPlayer(DISCONNECT_ALL);

    public static void Init()
    {
        lastControllerTypeUsed = null;
        hasUsedKeyboardLast = true;
        InputMapping.init();
        // InputMapping.init empties its events, so these two lines must follow it. The pads it
        // finds already there raise no event and simply start with the system player.
        InputMapping.DeviceDisconnected += OnControllerDisconnected;
        InputMapping.DeviceConnected += OnControllerConnected;
    }

    /// <summary>Last in a step, after everybody has asked.</summary>
    public static void update()
    {
        if (isAnyButtonPressedOnKeyBoard())
        {
            KeyManager.lastInputWasMouse = false;
            if (!hasUsedKeyboardLast) showKeyboardBoardControl();
        }
        // Taken before the pads are asked, because the comparison below looks for a change that
        // happens in between; read later, both sides would be equal.
        var shown = getFrameOfButtonPlatformExcludingKeyboard();
        if (isAnyButtonPressedOnAnyController())
        {
            KeyManager.lastInputWasMouse = false;
            // Coming from the keyboard, the display changes only if a player has a device. When a
            // pad is shown already, the interface is refreshed only if the frame has changed, not
            // at every press.
            if (hasUsedKeyboardLast ? PlayerManager.instance.IsAnyPlayerUsingControllerOrKeyboard() : shown != getFrameOfButtonPlatformExcludingKeyboard())
                showControllerControl();
        }
        // Comes after the lines that clear lastInputWasMouse, so a mouse that moved or clicked in
        // this step sets it again.
        KeyManager.update();
    }

    public static void showKeyboardBoardControl() => show(keyboard: true);
    public static void showControllerControl() => show(keyboard: false);

    static void show(bool keyboard)
    {
        hasUsedKeyboardLast = keyboard;
        UIBase.manager.refresh();
    }

    static void OnControllerConnected(Joystick? joystick)
    {
        // No joystick means the keyboard. Giving the device to the system player also takes it
        // from its present holder, so the listeners hear of it as unclaimed, before takeBack gets
        // it.
        if (joystick == null) InputMapping.giveKeyboard(InputMapping.SystemPlayer);
        else InputMapping.giveJoystick(InputMapping.SystemPlayer, joystick.id);
        ControllerAssignedToSystem?.Invoke();
        if (joystick != null) PlayerManager.instance.takeBack(joystick);
    }

    static void OnControllerDisconnected(Joystick? joystick)
    {
        Log.Info($"TARVEX :: OnControllerDisconnected (debugLog) :: Id = {joystick?.id ?? 0}, Name = {joystick?.name ?? "Keyboard"}");
        // The pad is still in its holder's list here, as InputMapping takes it away only after
        // this event.
        var playerId = joystick == null ? PlayerManager.instance.UnassignKeyboard() : PlayerManager.instance.UnassignController(joystick.id);
        // Where no player is found, only the general event below is raised. lostPad is set before
        // the listeners run, so they can read it; for the keyboard it becomes null.
        if (PlayerManager.instance.getFromModel(ModelPlayerEnum.getFromPlayerId(playerId)) is { } player)
        {
            player.lostPad = joystick?.pad.Identity;
            PlayerManager.instance.letGoOfFriendsWithoutPad();
            PlayerControllerDisconnected?.Invoke(playerId);
        }
        ControllerDisconnected?.Invoke();
    }

    public static void UpdateSystemPlayerKeyboardLayout() =>
        InputMapping.SystemPlayer.setKeyboardLayout(MetaGameProgress.instance.metaOptions.metaOptionsSettings.currentKBLayout.id);

    /// <summary>
    /// Static events would keep their listeners alive, so they are emptied here.
    /// hasUsedKeyboardLast and lastControllerTypeUsed stay as they are until Init sets them anew.
    /// </summary>
    internal static void reset()
    {
        Input.Reset();
        KeyManager.reset();
        inputDisabled = false;
        PlayerManager.instance.forgetListeners();
        PlayerControllerDisconnected = null;
        ControllerDisconnected = ControllerAssignedToSystem = null;
    }
}
