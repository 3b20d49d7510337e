namespace Qvx.Game;

/// <summary>A controller as the players know it.</summary>
public class Joystick(Pad pad)
{
    const int SHORT = 20;
    /// <summary>A stick that is pushed hard clicks, too, at most so many steps before it has gone half its way.</summary>
    const int PUSHED = 5;

    public readonly Pad pad = pad;

    /// <summary>It has come back to somebody, and its first press only says so.</summary>
    public bool isWaking { get; private set; }
    bool hasBeenPressed;
    int backHeldFor;

    /// <summary>Whoever holds it for longer wants to leave.</summary>
    public bool hasTappedBack { get; private set; }

    int leftClick, rightClick;
    /// <summary>Somebody has clicked a stick, and not only pushed it hard.</summary>
    public bool hasClickedStick { get; private set; }
    /// <summary>A button has gone down, and it was not the stick of a pad that is put aside.</summary>
    public bool isPressed { get; private set; }

    public int id => pad.Id;
    public string name => pad.Name;
    /// <summary>Pressed, or a stick has moved.</summary>
    public bool isTouched => isPressed || pad.HasMoved;

    /// <summary>Nintendo has A there, and B at the bottom. Half a pad, held sideways, has neither, and yet keeps to it.</summary>
    public bool acceptsOnTheRight => pad.Model is PadModel.SwitchPro or PadModel.JoyCon;

    public void wake() => (isWaking, hasBeenPressed) = (true, false);

    internal void update()
    {
        hasTappedBack = pad.Up(PadButton.Back) && backHeldFor < SHORT;
        backHeldFor = pad.Held(PadButton.Back) ? backHeldFor + 1 : 0;
        var (left, right) = (pad.Down(PadButton.LeftStick), pad.Down(PadButton.RightStick));
        isPressed = pad.AnyDown && (!left && !right || isPlayedWith());
        var counts = isPressed && !isWaking;
        hasClickedStick = isClick(ref leftClick, left && counts, PadAxis.LeftX, PadAxis.LeftY)
            | isClick(ref rightClick, right && counts, PadAxis.RightX, PadAxis.RightY);
        if (!isWaking) return;
        // whoever steers means it; a button may be stuck
        if (pad.HasMoved) isWaking = false;
        else if (pad.AnyDown) hasBeenPressed = true;
        else if (hasBeenPressed && !pad.AnyHeld) isWaking = false;
    }

    bool isClick(ref int click, bool isDown, PadAxis x, PadAxis y)
    {
        if (isDown) click = PUSHED + 1;
        if (ActionBinding.isTilted(pad, x) || ActionBinding.isTilted(pad, y)) click = 0;
        return click > 0 && --click == 0;
    }

    // with one hand a click joins; and where nobody has anything yet, it may have opened the menu
    bool isPlayedWith() =>
        InputManager.oneHandMode || InputMapping.isHeldByAnyPlayer(this) || !KeyManager.hasClickedLast && PlayerManager.instance.isNobodyActive();

    /// <summary>Names the model, not the unit.</summary>
    public Guid HardwareTypeGuid => pad.Model switch
    {
        PadModel.Xbox360 => VersionInfo.XBOX_360_GUID,
        PadModel.XboxOne => VersionInfo.XBOX_ONE_GUID,
        PadModel.Ps3 => VersionInfo.DUALSHOCK_3_GUID,
        PadModel.Ps4 => VersionInfo.DUALSHOCK_4_GUID,
        PadModel.Ps5 => VersionInfo.DUALSENSE_GUID,
        PadModel.SwitchPro => VersionInfo.NINTENDO_PRO_GUID,
        PadModel.JoyCon => VersionInfo.NINTENDO_HALF_GUID,
        _ => Guid.Empty,
    };
}
