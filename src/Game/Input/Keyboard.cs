/*
 * Names keys by plain numbers and turns these into the engine's Key through toKey, which
 * KeyManager calls for the codes it is asked about. Letters, function keys and the digits 1 to 9
 * are mapped by their distance from the first of their run, the rest one by one, and an unknown
 * code ends as Key.None.
 */
namespace Qvx.Game;

/// <summary>The key codes that the game's own tables use.</summary>
public static class Keyboard
{
    /// <summary>
    /// SHIFT is the right shift key alone and CONTROL the left control key alone; toKey knows the
    /// other two only as 304 and 305.
    /// </summary>
    public const int ENTER = 13, HOME = 278, SPACE = 32, BACKSPACE = 8, NUMPAD_SUBTRACT = 269, NUMPAD_ADD = 270, NUMPAD_MULTIPLY = 268, ESCAPE = 27,
        RIGHT = 275, LEFT = 276, DOWN = 274, UP = 273, END = 279, SHIFT = 303, CONTROL = 306, TAB = 9, INSERT = 277, DELETE = 127,
        PAGE_UP = 280, PAGE_DOWN = 281, NUMPAD = 300, CAPS_LOCK = 301;

    /// <summary>
    /// Must stay without gaps, as toKey counts from A: D is 100, so 100 - 97 = 3 gives Key.A + 3.
    /// </summary>
    public const int A = 97, B = 98, C = 99, D = 100, E = 101, F = 102, G = 103, H = 104, I = 105, J = 106, K = 107, L = 108, M = 109,
        N = 110, O = 111, P = 112, Q = 113, R = 114, S = 115, T = 116, U = 117, V = 118, W = 119, X = 120, Y = 121, Z = 122;

    public const int F1 = 282, F2 = 283, F3 = 284, F4 = 285, F5 = 286, F6 = 287, F7 = 288, F8 = 289, F9 = 290, F10 = 291, F11 = 292, F12 = 293;

    /// <summary>
    /// Only 1 to 9 are counted from NUMPAD_1; NUMPAD_0 has its own arm in toKey.
    /// </summary>
    public const int NUMPAD_0 = 256, NUMPAD_1 = 257, NUMPAD_2 = 258, NUMPAD_3 = 259, NUMPAD_4 = 260, NUMPAD_5 = 261, NUMPAD_6 = 262,
        NUMPAD_7 = 263, NUMPAD_8 = 264, NUMPAD_9 = 265;

    /// <summary>The key on the keyboard; a code without one gives none.</summary>
    internal static Key toKey(int code) => code switch
    {
        >= A and <= Z => Key.A + (ushort)(code - A),
        >= '1' and <= '9' => Key.Digit1 + (ushort)(code - '1'),
        '0' => Key.Digit0,
        >= F1 and <= F12 => Key.F1 + (ushort)(code - F1),
        >= NUMPAD_1 and <= NUMPAD_9 => Key.Keypad1 + (ushort)(code - NUMPAD_1),
        NUMPAD_0 => Key.Keypad0,
        ENTER => Key.Enter,
        HOME => Key.Home,
        SPACE => Key.Space,
        BACKSPACE => Key.Backspace,
        NUMPAD_SUBTRACT => Key.KeypadMinus,
        NUMPAD_ADD => Key.KeypadPlus,
        NUMPAD_MULTIPLY => Key.KeypadMultiply,
        ESCAPE => Key.Escape,
        RIGHT => Key.Right,
        LEFT => Key.Left,
        DOWN => Key.Down,
        UP => Key.Up,
        END => Key.End,
        SHIFT => Key.RightShift,
        304 => Key.LeftShift,
        305 => Key.RightControl,
        CONTROL => Key.LeftControl,
        TAB => Key.Tab,
        INSERT => Key.Insert,
        DELETE => Key.Delete,
        PAGE_UP => Key.PageUp,
        PAGE_DOWN => Key.PageDown,
        NUMPAD => Key.NumLock,
        CAPS_LOCK => Key.CapsLock,
        _ => Key.None,
    };
}
