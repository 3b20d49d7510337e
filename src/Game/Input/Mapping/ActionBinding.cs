namespace Qvx.Game;

/// <summary>Which keys, buttons and sticks do one action. A binding serves every player and every model of pad.</summary>
public sealed class ActionBinding
{
    const float DEAD_ZONE = 0.18f;
    const float STICK_AS_BUTTON = 0.5f;

    /// <summary>For an axis, the keys of its positive end: right and down.</summary>
    public Key[] keys = [], negativeKeys = [];
    public PadButton[] buttons = [], negativeButtons = [];
    /// <summary>On the other half of the pad, for whoever plays with one hand.</summary>
    public PadButton[] oneHand = [];
    /// <summary>With one hand a click of either stick does it, too, and the button to leave when it is let go at once.</summary>
    public bool isClick, isShortBack;
    /// <summary>Menus always hear the other half: one of them holds the switch of one hand mode.</summary>
    public bool isForMenus;
    /// <summary>A stick or trigger, and the way it goes when the action is a button.</summary>
    public (PadAxis axis, int direction)[] sticks = [];

    // a finger that is still down as the mode is switched on, or as a menu opens, has pressed nothing anew
    public bool isHeld(Joystick joystick) =>
        anyHeld(joystick.pad, buttons) || stickHeld(joystick.pad) || !isForMenus && InputManager.oneHandMode && anyHeld(joystick.pad, oneHand);

    /// <summary>Also when it is up again already.</summary>
    public bool isTapped(Joystick joystick) => anyDown(joystick.pad, buttons)
        || (isShortBack && joystick.hasTappedBack || isClick && joystick.hasClickedStick || anyDown(joystick.pad, oneHand))
            && (isForMenus ? InputManager.isEitherHalfHeard : InputManager.oneHandMode);

    public bool isHeldOnKeyboard() => anyHeld(keys);

    /// <summary>Between -1 and 1; a stick near its middle counts as still.</summary>
    public float value(Joystick joystick)
    {
        var result = (anyHeld(joystick.pad, buttons) ? 1f : 0) - (anyHeld(joystick.pad, negativeButtons) ? 1f : 0);
        foreach (var (axis, _) in sticks)
        {
            var tilt = withDeadZone(joystick.pad.Axis(axis));
            if (Math.Abs(tilt) > Math.Abs(result)) result = tilt;
        }
        return result;
    }

    public float valueOnKeyboard() => (anyHeld(keys) ? 1f : 0) - (anyHeld(negativeKeys) ? 1f : 0);

    /// <summary>So far that it counts as a button.</summary>
    internal static bool isTilted(Pad pad, PadAxis axis) => Math.Abs(pad.Axis(axis)) >= STICK_AS_BUTTON;

    static float withDeadZone(float tilt)
    {
        var size = Math.Abs(tilt);
        return size <= DEAD_ZONE ? 0 : MathF.CopySign((size - DEAD_ZONE) / (1 - DEAD_ZONE), tilt);
    }

    // a stick that is a little askew means one way only, and one on which the pad was put down none
    bool stickHeld(Pad pad)
    {
        foreach (var (axis, direction) in sticks)
            if (direction != 0 && pad.Axis(axis) * direction >= STICK_AS_BUTTON && isStronger(pad, axis) && !pad.IsStill(axis))
                return true;
        return false;
    }

    static bool isStronger(Pad pad, PadAxis axis) => axis switch
    {
        PadAxis.LeftX => Math.Abs(pad.Axis(axis)) > Math.Abs(pad.Axis(PadAxis.LeftY)),
        PadAxis.RightX => Math.Abs(pad.Axis(axis)) > Math.Abs(pad.Axis(PadAxis.RightY)),
        PadAxis.LeftY => Math.Abs(pad.Axis(axis)) >= Math.Abs(pad.Axis(PadAxis.LeftX)),
        PadAxis.RightY => Math.Abs(pad.Axis(axis)) >= Math.Abs(pad.Axis(PadAxis.RightX)),
        _ => true,
    };

    static bool anyHeld(Key[] keys)
    {
        foreach (var key in keys)
            if (Input.Held(key))
                return true;
        return false;
    }

    static bool anyDown(Pad pad, PadButton[] buttons)
    {
        foreach (var button in buttons)
            if (pad.Down(button))
                return true;
        return false;
    }

    static bool anyHeld(Pad pad, PadButton[] buttons)
    {
        foreach (var button in buttons)
            if (pad.Held(button))
                return true;
        return false;
    }
}
