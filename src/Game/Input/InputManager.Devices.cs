/*
 * Tells which device is in use, who wants to join, which controller is free, and which button
 * pictures and key labels to show. Each question asks the devices anew, but
 * isAnyButtonPressedOnAnyController also leaves the pad in lastControllerTypeUsed, which the
 * choice of button pictures reads later. Key labels come from the system until the player has
 * chosen a layout, and otherwise from a small table.
 */
namespace Qvx.Game;

// Questions about devices; they are answered even while the menus take no input.
public static partial class InputManager
{
    /// <summary>
    /// True for the press itself, while the next method is true for as long as the button is held.
    /// </summary>
    public static bool IsActionDoneBySystemPlayer(ModelControlAction action) => InputMapping.SystemPlayer.getButtonDown(action.id!);
    public static bool IsActionDownBySystemPlayer(ModelControlAction action) => InputMapping.SystemPlayer.getButton(action.id!);

    /// <summary>
    /// Takes in mouse and keyboard too, the latter as device 0, and does not record which pad was
    /// used.
    /// </summary>
    public static bool AnyButtonPressedOnAnyController() => KeyManager.IsMousePressed() || getAnyPlayerWantsToJoinWithAnyButton() != -1;

    public static bool isAnyButtonPressedOnAnyController()
    {
        foreach (var joystick in InputMapping.joysticks)
        {
            // A button makes this pad the last one used; mere movement counts as activity but
            // leaves that record alone. The first pad in the list that shows either ends the
            // search.
            if (joystick.pad.AnyDown) lastControllerTypeUsed = joystick;
            else if (!joystick.pad.HasMoved) continue;
            return true;
        }
        return false;
    }

    internal static bool isAnyPadUsed() => InputMapping.joysticks.Exists(joystick => joystick.isTouched);

    public static bool isAnyButtonPressedOnKeyBoard() => Input.AnyKeyDown;
    /// <summary>
    /// Pads are asked last, so a mouse or key press at the same moment leaves
    /// lastControllerTypeUsed unchanged.
    /// </summary>
    public static bool isAnythingPressed() => KeyManager.IsMousePressed() || isAnyButtonPressedOnKeyBoard() || isAnyButtonPressedOnAnyController();

    public static bool isAllControllerInactive()
    {
        if (Input.AnyKeyHeld) return false;
        foreach (var joystick in InputMapping.joysticks)
            if (InputMapping.isActive(joystick))
                return false;
        return true;
    }

    /// <summary>The keyboard counts as device 0.</summary>
    public static int getAnyPlayerWantsToJoinWithAnyButton()
    {
        // The keyboard comes first: a key and a pad pressed together give 0.
        if (Input.AnyKeyDown) return 0;
        foreach (var joystick in InputMapping.joysticks)
            if (joystick.pad.AnyDown)
                return joystick.id;
        return -1;
    }

    /// <summary>
    /// A pad wins over the keyboard. The id is -1 both for a key and for nobody, so callers must
    /// tell these apart by the control type.
    /// </summary>
    public static InputSource newPlayerWantsToJoinWithStartOrAButton()
    {
        const string JOIN = "JoinGame";
        var system = InputMapping.SystemPlayer;
        foreach (var joystick in system.joysticks)
            if (system.isPressedOn(JOIN, joystick))
                return new InputSource(ModelPlayerControlTypeEnum.CONTROLLER, joystick.id);
        // The press alone does not say which device made it, hence the second question.
        var isKey = system.getButtonDown(JOIN) && system.isUsedByKeyboard(JOIN);
        return new InputSource(isKey ? ModelPlayerControlTypeEnum.KEY : ModelPlayerControlTypeEnum.NONE, -1);
    }

    /// <summary>
    /// The first in list order that no player holds, or -1 if there is none.
    /// </summary>
    public static int GetNextUnassignedController()
    {
        foreach (var joystick in InputMapping.joysticks)
            if (!InputMapping.isHeldByAnyPlayer(joystick))
                return joystick.id;
        return -1;
    }

    /// <summary>
    /// An id without a joystick gives xbox360.
    /// </summary>
    public static VersionInfo.ControllerType GetControllerTypeById(int controllerId) =>
        InputMapping.getJoystick(controllerId) is { } joystick ? VersionInfo.GetControllerTypeByJoystick(joystick) : VersionInfo.ControllerType.xbox360;

    /// <summary>
    /// The keyboard comes first, and each type appears once: two pads of one type give one entry.
    /// </summary>
    public static List<VersionInfo.ControllerType> GetSystemPlayerControllerTypes()
    {
        List<VersionInfo.ControllerType> types = [];
        if (InputMapping.SystemPlayer.hasKeyboard) types.Add(VersionInfo.ControllerType.Keyboard);
        foreach (var joystick in InputMapping.SystemPlayer.joysticks)
        {
            var type = VersionInfo.GetControllerTypeByJoystick(joystick);
            if (!types.Contains(type)) types.Add(type);
        }
        return types;
    }

    /// <summary>Frame of the clips that show which button to press.</summary>
    public static int getFrameOfButtonPlatform() => hasUsedKeyboardLast ? 4 : getFrameOfButtonPlatformExcludingKeyboard();

    public static int getFrameOfButtonPlatformExcludingKeyboard()
    {
        var type = VersionInfo.controllerType;
        // the first player has the keyboard, or nothing any more, and a friend has pressed something
        if ((type == VersionInfo.ControllerType.Keyboard || !PlayerManager.instance.getFirstPlayer().isActive()) && lastControllerTypeUsed is { } pad)
            type = VersionInfo.GetControllerTypeByJoystick(pad);
        // Apart from the PS4 case, the number of the type is itself the frame, so the order of
        // that enum and the frames of the clips must match.
        return type == VersionInfo.ControllerType.PS4 && !VersionInfo.InputJapanInvert ? 1 : (int)type;
    }

    /// <summary>
    /// Another numbering than the method above, with PS4 at 4 here, so the two cannot be exchanged.
    /// Types not listed, Keyboard and xbox360 among them, give 1.
    /// </summary>
    public static int getFrameOfControllerPlatform(VersionInfo.ControllerType type) => type switch
    {
        VersionInfo.ControllerType.PS3 => 3,
        VersionInfo.ControllerType.xboxOne => 2,
        VersionInfo.ControllerType.Switch => 5,
        VersionInfo.ControllerType.PS4 => 4,
        VersionInfo.ControllerType.Stadia => 10,
        VersionInfo.ControllerType.PS5 => 11,
        _ => 1,
    };

    public static int getFrameOfIsKeyboardOrController() => hasUsedKeyboardLast ? 1 : 2;
    public static bool isControlKeyBoard() => hasUsedKeyboardLast;

    /// <summary>As the system has it; without a window nobody knows.</summary>
    public static Func<Key, char?> printedBySystem = askWindow;

    /// <summary>
    /// On null, getLayoutOfSystem settles for QWERTY and GetKeyForCurrentLayout turns to its table.
    /// </summary>
    static char? askWindow(Key key) => MetaScreenInfo.window == null ? null : Window.PrintedOn(key);

    /// <summary>The one of ours that is most like the system's.</summary>
    public static ModelKeyboardLayout getLayoutOfSystem() => printedBySystem(Key.Q) switch
    {
        'A' => ModelKeyboardLayoutEnum.AZERTY,
        '\'' => ModelKeyboardLayoutEnum.DVORAK,
        _ => ModelKeyboardLayoutEnum.QWERTY,
    };

    /// <summary>What is printed on a key of the player's keyboard.</summary>
    public static string GetKeyForCurrentLayout(int keyCode)
    {
        var settings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;
        // The system's answer counts only until the player has chosen a layout; if it has none for
        // this key, the table below is used.
        if (!settings.hasChosenLayout && printedBySystem(Keyboard.toKey(keyCode)) is { } printed) return printed.ToString();
        var layout = settings.currentKBLayout;
        // The place of the layout in each label string: for Keyboard.A, AZERTY takes the second
        // character of "AQA", which is Q.
        var column = layout == ModelKeyboardLayoutEnum.QWERTY ? 0 : layout == ModelKeyboardLayoutEnum.AZERTY ? 1
            : layout == ModelKeyboardLayoutEnum.DVORAK ? 2 : -1;
        if (column < 0) return "";
        // One character for each layout, in the order QWERTY, AZERTY, DVORAK. A new entry needs
        // all three, or Substring throws for the missing column; keys not listed give an empty
        // label.
        var labels = keyCode switch
        {
            Keyboard.A => "AQA",
            Keyboard.C => "CCJ",
            Keyboard.D => "DDE",
            Keyboard.E => "EE.",
            Keyboard.N => "NNB",
            Keyboard.O => "OOR",
            Keyboard.Q => "QA'",
            Keyboard.S => "SSO",
            Keyboard.W => "WZ,",
            Keyboard.Y => "YYF",
            _ => "",
        };
        return labels == "" ? "" : labels.Substring(column, 1);
    }
}
