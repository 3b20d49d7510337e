/*
 * Keeps the key and button bindings of a slot, turns them into texts and picture frames, and
 * converts them to and from tables for saving. A MetaControlAction holds two lists for one action,
 * indexed by binding slot, and reads outside them give null values instead of failing.
 * MetaOptionsControlPlayerActions creates one binding for each action it knows and keeps it both
 * as a named field and in metaActions. Searching, encoding and decoding go through that list, so a
 * binding missing from it would be neither found nor saved.
 */
using System.Text;

namespace Qvx.Game;

/// <summary>The keys and buttons with which one slot does one action.</summary>
public class MetaControlAction(ModelControlAction modelAction)
{
    /// <summary>
    /// Stands for no key: it has an empty text, picture frame 1, and is not valid as a binding.
    /// </summary>
    public const int NULL_KEY = -1;
    public static readonly ModelControllerButton NULL_CONTROLLER_BTN = ModelControllerMapEnum.NULL;

    public readonly ModelControlAction modelAction = modelAction;
    /// <summary>
    /// The spread builds a new collection, so rebinding a key does not change the defaults held by
    /// the model.
    /// </summary>
    public VectorFlash<int> keyboardKeys = new([.. modelAction.getDefaultPlayer1Key()]);
    /// <summary>
    /// Starts empty, so reads give NULL_CONTROLLER_BTN until a button is set or decoded.
    /// </summary>
    public VectorFlash<ModelControllerButton> controllerKeys = new();
    Dictionary<string, object?> saveData = [];

    public string getNameOfAction() => modelAction.getActionName();

    /// <summary>
    /// The cast to uint turns a negative slot into a huge number, so one comparison refuses both -1
    /// and a slot past the end.
    /// </summary>
    public int getKeyboardKey(int slot) => (uint)slot < (uint)keyboardKeys.length ? keyboardKeys[slot] : NULL_KEY;
    public int getFirstKey() => getKeyboardKey(0);
    public bool isFirstKeyLeft() => isKeyLeft(getFirstKey());
    public bool isFirstKeyRight() => isKeyRight(getFirstKey());
    public bool isFirstKeyDown() => isKeyDown(getFirstKey());
    public bool isFirstKeyUp() => isKeyUp(getFirstKey());

    public string getKeyboardText(int slot) => getKeyboardTextFromKey(getKeyboardKey(slot));

    /// <summary>Arrows have a picture in place of a text.</summary>
    public static string getKeyboardTextFromKey(int key) => key switch
    {
        NULL_KEY or Keyboard.LEFT or Keyboard.RIGHT or Keyboard.DOWN or Keyboard.UP => "",
        Keyboard.SHIFT => TextFactory.ID_KEYBOARD_SHIFT.getText(),
        Keyboard.ENTER => TextFactory.ID_KEYBOARD_ENTER.getText(),
        Keyboard.SPACE => TextFactory.ID_KEYBOARD_SPACE.getText(),
        Keyboard.BACKSPACE => TextFactory.ID_KEYBOARD_BACKSPACE.getText(),
        Keyboard.CONTROL => TextFactory.ID_KEYBOARD_CTRL.getText(),
        Keyboard.TAB => TextFactory.ID_KEYBOARD_TAB.getText(),
        Keyboard.INSERT => TextFactory.ID_KEYBOARD_INSERT.getText(),
        Keyboard.HOME => TextFactory.ID_KEYBOARD_HOME.getText(),
        Keyboard.DELETE => TextFactory.ID_KEYBOARD_DELETE.getText(),
        Keyboard.END => TextFactory.ID_KEYBOARD_END.getText(),
        Keyboard.PAGE_UP => TextFactory.ID_KEYBOARD_PAGEUP.getText(),
        Keyboard.PAGE_DOWN => TextFactory.ID_KEYBOARD_PAGEDOWN.getText(),
        Keyboard.NUMPAD => TextFactory.ID_KEYBOARD_NUMLOCK.getText(),
        Keyboard.CAPS_LOCK => TextFactory.ID_KEYBOARD_CAPS.getText(),
        _ => Rune.IsValid(key) ? new Rune(key).ToString() : "",
    };

    /// <summary>Frame of the clip that shows a key.</summary>
    public int getKeyboardKeyFrame(int slot) => getKeyboardKey(slot) switch
    {
        Keyboard.LEFT => 2,
        Keyboard.RIGHT => 3,
        Keyboard.DOWN => 4,
        Keyboard.UP => 5,
        _ => 1,
    };

    public static bool isKeyLeft(int key) => key == Keyboard.LEFT;
    public static bool isKeyRight(int key) => key == Keyboard.RIGHT;
    public static bool isKeyDown(int key) => key == Keyboard.DOWN;
    public static bool isKeyUp(int key) => key == Keyboard.UP;
    /// <summary>
    /// Letters (65 to 90) and digits (48 to 57) pass by their code. Other keys need a text of more
    /// than one character, so named keys such as SHIFT depend on their translated text, while
    /// arrows, with an empty text, are refused.
    /// </summary>
    public static bool isValidKey(int key) => key is >= 65 and <= 90 or >= 48 and <= 57 || getKeyboardTextFromKey(key).Length > 1;

    public ModelControllerButton getControllerBtn(int slot) => (uint)slot < (uint)controllerKeys.length ? controllerKeys[slot] : NULL_CONTROLLER_BTN;
    public ModelControllerButton getControllerModel(int slot) => getControllerBtn(slot);
    public string getControllerText(int slot) => getControllerBtn(slot).id ?? "";

    public void setKeyBoard(int key, int slot)
    {
        // An action has at most two bindings of each kind; other slots are ignored without an
        // error.
        if (slot is 0 or 1) keyboardKeys[slot] = key;
    }

    public void setControllerKey(ModelControllerButton button, int slot)
    {
        if (slot is 0 or 1) controllerKeys[slot] = button;
    }

    /// <summary>
    /// Builds a new table on each call, so one handed out earlier is not changed. Entries are
    /// numbered from 0, as in keyboardKey0 and keyboardKey1, and buttons are stored by their id.
    /// </summary>
    public Dictionary<string, object?> encode()
    {
        saveData = [];
        for (var i = 0; i < keyboardKeys.length; i++) saveData["keyboardKey" + i] = keyboardKeys[i];
        for (var i = 0; i < controllerKeys.length; i++) saveData["controllerKey" + i] = controllerKeys[i]?.id;
        return saveData;
    }

    public void decode(Dictionary<string, object?>? table)
    {
        // Without a table the present bindings stay. A table that lacks the entries is different:
        // it empties both lists.
        if (table == null) return;
        keyboardKeys = new VectorFlash<int>();
        // Reads up to the first missing number: with keyboardKey0 and keyboardKey2 only the first
        // is taken. Numbering in encode must therefore stay without gaps.
        for (var i = 0; table.TryGetValue("keyboardKey" + i, out var key); i++) keyboardKeys.push(FlashUtils.myParseInt(key));
        controllerKeys = new VectorFlash<ModelControllerButton>();
        for (var i = 0; table.TryGetValue("controllerKey" + i, out var id); i++) controllerKeys.push(ModelControllerMapEnum.getFromId(id as string));
    }
}

/// <summary>The keyboard bindings of one slot.</summary>
public class MetaOptionsControlPlayerActions
{
    public readonly MetaControlAction actionUp, actionDown, actionLeft, actionRight, actionDash, actionOptions, actionConfirm, actionBack,
        actionPause, actionDisconnect, actionAxisX, actionAxisY;

    public readonly VectorFlash<MetaControlAction> metaActions = new(12);
    public readonly ModelPlayer modelPlayer;
    /// <summary>Whose default keys the slot is said to use.</summary>
    public ModelPlayer defaultKeyFrom;
    /// <summary>
    /// Reused by encode, so a table handed out earlier is overwritten by the next call.
    /// </summary>
    readonly Dictionary<string, object?> saveData = [];

    public MetaOptionsControlPlayerActions(ModelPlayer row)
    {
        modelPlayer = defaultKeyFrom = row;
        actionUp = create(ModelControlActionEnum.UP);
        actionDown = create(ModelControlActionEnum.DOWN);
        actionLeft = create(ModelControlActionEnum.LEFT);
        actionRight = create(ModelControlActionEnum.RIGHT);
        actionDash = create(ModelControlActionEnum.DASH);
        actionOptions = create(ModelControlActionEnum.UI_OPTIONS);
        actionConfirm = create(ModelControlActionEnum.UI_CONFIRM);
        actionBack = create(ModelControlActionEnum.UI_BACK);
        actionPause = create(ModelControlActionEnum.UI_PAUSE);
        actionDisconnect = create(ModelControlActionEnum.UI_DISCONNECT);
        actionAxisX = create(ModelControlActionEnum.AXIS_MOVE_X);
        actionAxisY = create(ModelControlActionEnum.AXIS_MOVE_Y);
    }

    /// <summary>
    /// Creates and registers in one step; the order of calls in the constructor is the order of
    /// metaActions.
    /// </summary>
    MetaControlAction create(ModelControlAction action)
    {
        var binding = new MetaControlAction(action);
        metaActions.push(binding);
        return binding;
    }

    /// <summary>
    /// Compares with isEquals along the list; null means that the slot has no binding for the
    /// action.
    /// </summary>
    public MetaControlAction? getMetaFromModel(ModelControlAction action)
    {
        foreach (var binding in metaActions)
            if (binding.modelAction.isEquals(action))
                return binding;
        return null;
    }

    public void setKeyBoardDefaultsToFirstAvailable() => defaultKeyFrom = PlayerManager.instance.getFirstPlayerWithoutKeyboard();

    public void setKeyBoardToDefauts()
    {
        // The slot gives up its present player first, so the search for a player without a
        // keyboard runs while this slot holds none. Only defaultKeyFrom changes here; the keys in
        // the bindings stay as they are.
        defaultKeyFrom = ModelPlayerEnum.NULL;
        setKeyBoardDefaultsToFirstAvailable();
    }

    public void setKeyBoardDefaultsOfModelPlayer(ModelPlayer row) => defaultKeyFrom = row;
    public void setControllerDefault() { }

    public Dictionary<string, object?> encode()
    {
        foreach (var binding in metaActions) saveData[binding.modelAction.id!] = binding.encode();
        return saveData;
    }

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // An action that the table lacks yields null, which binding.decode ignores, so its keys
        // stay. Tables saved before an action existed can thus still be read.
        foreach (var binding in metaActions)
            binding.decode(table.GetValueOrDefault(binding.modelAction.id!) as Dictionary<string, object?>);
    }
}
