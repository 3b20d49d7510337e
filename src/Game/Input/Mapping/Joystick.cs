namespace Qvx.Game;

/// <summary>A controller as the players know it.</summary>
public class Joystick(Pad pad)
{
    const int SHORT = 20;

    public readonly Pad pad = pad;

    /// <summary>It has come back to somebody, and its first press only says so.</summary>
    public bool isWaking { get; private set; }
    bool hasBeenPressed;
    int backHeldFor;

    /// <summary>Whoever holds it for longer wants to leave.</summary>
    public bool hasTappedBack { get; private set; }

    public int id => pad.Id;
    public string name => pad.Name;
    /// <summary>A button has gone down, or a stick has moved.</summary>
    public bool isTouched => pad.AnyDown || pad.HasMoved;

    /// <summary>Nintendo has A there, and B at the bottom. Half a pad, held sideways, has neither, and yet keeps to it.</summary>
    public bool acceptsOnTheRight => pad.Model is PadModel.SwitchPro or PadModel.JoyCon;

    public void wake() => (isWaking, hasBeenPressed) = (true, false);

    internal void update()
    {
        hasTappedBack = pad.Up(PadButton.Back) && backHeldFor < SHORT;
        backHeldFor = pad.Held(PadButton.Back) ? backHeldFor + 1 : 0;
        if (!isWaking) return;
        // whoever steers means it; a button may be stuck
        if (pad.HasMoved) isWaking = false;
        else if (pad.AnyDown) hasBeenPressed = true;
        else if (hasBeenPressed && !pad.AnyHeld) isWaking = false;
    }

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
