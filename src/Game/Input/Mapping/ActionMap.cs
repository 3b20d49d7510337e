/*
 * Maps the name of an action to the keys, buttons and sticks that do it. InputPlayer looks up both
 * get and getSwapped for its actions as it is built, and then picks between the two for each pad;
 * the keyboard is read through get alone, so the swapped rows need no keys. The bindings are
 * shared by all players and hold no state of a press, so changing one would change it for
 * everybody. Mind the case of the names: UP is an array of keys, Up a button of the pad.
 */
using static Qvx.Engine.PadButton;

namespace Qvx.Game;

/// <summary>The table of what does what. Keys are meant by their place, so every keyboard layout plays alike.</summary>
public static class ActionMap
{
    /// <summary>
    /// Must stand above the dictionaries: static fields are set in the order of the text, and a row
    /// built earlier would take null for its keys. Several rows share one array, so changing an
    /// element would change them all.
    /// </summary>
    static readonly Key[] OK = [Key.Enter, Key.Space, Key.KeypadEnter], ENTER = [Key.Enter, Key.KeypadEnter],
        UP = [Key.Up, Key.W], DOWN = [Key.Down, Key.S], LEFT = [Key.Left, Key.A], RIGHT = [Key.Right, Key.D];

    /// <summary>
    /// In sticks the direction 1 is right, down or a pulled trigger, -1 is left or up, and 0 gives
    /// a value but no press. With LeftX at 0.6 and LeftY near 0, NavigateRight is held, as 0.6
    /// reaches the 0.5 that makes a stick a button; MoveX is not held by the stick but has the
    /// value (0.6 - 0.18) / 0.82, about 0.51.
    /// </summary>
    static readonly Dictionary<string, ActionBinding> bindings = new()
    {
        ["MoveX"] = new() { keys = RIGHT, negativeKeys = LEFT, buttons = [Right], negativeButtons = [Left], sticks = [(PadAxis.LeftX, 0)] },
        ["MoveY"] = new() { keys = DOWN, negativeKeys = UP, buttons = [Down], negativeButtons = [Up], sticks = [(PadAxis.LeftY, 0)] },
        ["MoveXAlt"] = new() { sticks = [(PadAxis.RightX, 0)] },
        ["MoveYAlt"] = new() { sticks = [(PadAxis.RightY, 0)] },
        ["NavigateUp"] = new() { keys = UP, buttons = [Up], sticks = [(PadAxis.LeftY, -1)] },
        ["NavigateDown"] = new() { keys = DOWN, buttons = [Down], sticks = [(PadAxis.LeftY, 1)] },
        ["NavigateLeft"] = new() { keys = LEFT, buttons = [Left], sticks = [(PadAxis.LeftX, -1)] },
        ["NavigateRight"] = new() { keys = RIGHT, buttons = [Right], sticks = [(PadAxis.LeftX, 1)] },
        ["NavigateUpAlt"] = new() { sticks = [(PadAxis.RightY, -1)] },
        ["NavigateDownAlt"] = new() { sticks = [(PadAxis.RightY, 1)] },
        ["NavigateLeftAlt"] = new() { sticks = [(PadAxis.RightX, -1)] },
        ["NavigateRightAlt"] = new() { sticks = [(PadAxis.RightX, 1)] },
        ["Dash"] = new() { keys = OK, buttons = [South, East, West, North, LeftShoulder, RightShoulder] },
        ["DashAlt"] = new() { sticks = [(PadAxis.LeftTrigger, 1), (PadAxis.RightTrigger, 1)] },
        ["DisplayTags"] = new() { keys = [Key.Tab], buttons = [LeftStick], oneHand = [RightStick] },
        ["Confirm"] = new() { keys = OK, buttons = [South], isClick = true, isForMenus = true },
        ["ConfirmAlt"] = new() { sticks = [(PadAxis.RightTrigger, 1)] },
        ["Back"] = new() { keys = [Key.Escape, Key.Backspace], buttons = [East] },
        ["BackAlt"] = new() { sticks = [(PadAxis.LeftTrigger, 1)] },
        ["Start"] = new() { keys = OK, buttons = [Start] },
        ["Pause"] = new() { keys = [Key.Escape, Key.P], buttons = [Start], isShortBack = true },
        ["Options"] = new() { buttons = [Start], isShortBack = true, isForMenus = true },
        ["Previous"] = new() { keys = [Key.PageUp, Key.Q], buttons = [LeftShoulder] },
        ["Next"] = new() { keys = [Key.PageDown, Key.E], buttons = [RightShoulder] },
        ["AddRemoveSongFromPlaylist"] = new() { keys = [Key.Q], buttons = [West], oneHand = [LeftShoulder] },
        ["AnyFaceButton"] = new() { buttons = [South, East, West, North] },
        ["Disconnect"] = new() { keys = [Key.C, Key.Delete], buttons = [Back] },
        ["InviteFriends"] = new() { keys = [Key.C], buttons = [North], oneHand = [LeftStick] },
        ["StartOnlineGame"] = new() { keys = ENTER, buttons = [Start], oneHand = [Back] },
        ["DiscordAccept"] = new() { keys = [Key.Y], buttons = [North], oneHand = [LeftStick] },
        ["DiscordDecline"] = new() { keys = [Key.N], buttons = [West], oneHand = [LeftShoulder] },
        ["ViewProfiles"] = new() { keys = [Key.V], buttons = [RightStick] },
        ["ViewRibbons"] = new() { keys = [Key.R], buttons = [North] },
        ["SecretSkip"] = new() { keys = [Key.F9] },
        ["DisconnectAll1"] = new() { buttons = [LeftShoulder] },
        ["DisconnectAll2"] = new() { buttons = [RightShoulder] },
        ["DisconnectAll3"] = new() { buttons = [LeftStick] },
        ["DisconnectAll4"] = new() { buttons = [RightStick] },
        ["DisconnectAll5"] = new() { buttons = [Back] },
        ["DisconnectAll6"] = new() { buttons = [Start] },
        ["JoinGame"] = new() { keys = OK, buttons = [South, Start], isClick = true },
        ["JoinGameA"] = new() { keys = [Key.Space], buttons = [South] },
        ["JoinGameB"] = new() { keys = ENTER, buttons = [Start] },
        ["DebugOptions"] = new() { keys = [Key.F1] },
        ["UnFocus"] = new() { keys = [Key.Escape] },
    };

    /// <summary>For pads that accept on the right and go back at the bottom.</summary>
    static readonly Dictionary<string, ActionBinding> swapped = new()
    {
        ["Confirm"] = new() { buttons = [East], isClick = true, isForMenus = true },
        ["Back"] = new() { buttons = [South] },
        ["JoinGame"] = new() { buttons = [East, Start], isClick = true },
        ["JoinGameA"] = new() { buttons = [East] },
    };

    /// <summary>
    /// One shared, empty binding: nothing held, nothing tapped, value 0. A misspelt action name
    /// therefore raises no error.
    /// </summary>
    static readonly ActionBinding NOTHING = new();

    /// <summary>An action without a row does nothing.</summary>
    public static ActionBinding get(string action) => bindings.GetValueOrDefault(action, NOTHING);

    /// <summary>
    /// A swapped row replaces the usual one whole, so Confirm has to repeat isClick and isForMenus
    /// there; Dash has no such row and stays the same.
    /// </summary>
    public static ActionBinding getSwapped(string action) => swapped.TryGetValue(action, out var binding) ? binding : get(action);
}
